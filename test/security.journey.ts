import { readFileSync } from 'node:fs'
import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import type { Standin } from '../standin/server.ts'
import { openApp } from './app.ts'
import { goTo, openReport } from './condition-report.ts'
import { faults } from './faults.ts'
import { arrive } from './new-job.ts'
import { closeTips } from './tips.ts'
import { follow, walkSeeds, walks } from './walks.ts'

/** Markup that tells when it runs, a button by its id, what ends an attribute, and what means something to ids, templates and patterns. */
const hostile = `<img src=x onerror=ran()><a id=x>"'*|*{0}$&`

/** Ids, states and codes decide what a record is; everything else is somebody's text. */
const fixed = /ID$|GUID|Date$|Status|Code|Ticker|regCompliedWith|^product$|^resultsJSON$/
const codes = /^(PAT|LINK|CLASS\d|LEAD)$/
const isText = (value: unknown): value is string =>
  typeof value === 'string' && /[a-z]/i.test(value) && !/^[\da-f-]{36}$/.test(value)

/** The texts of the company, its staff and its jobs, as another device or a broken service could send them. */
async function poison({ service, switches }: Standin): Promise<void> {
  const { companyTables, jobTable, jobTables } = await import('../standin/sync/tables.ts')
  const books = service.books(1)
  const jobs = [...books.shelf(jobTable).rows.values()]
  const shelves = [
    ...companyTables.map((table) => books.shelf(table)),
    ...jobTables.flatMap((table) => jobs.map((job) => books.shelf(table, Number(job.inspectionID)))),
  ]
  for (const row of shelves.flatMap(({ rows }) => [...rows.values()]))
    for (const [field, value] of Object.entries(row))
      if (isText(value) && !fixed.test(field) && !codes.test(value)) row[field] = `${value.slice(0, 6)}${hostile}`
  for (const user of service.accounts.users) Object.assign(user, { forename: hostile, phone: hostile })
  const news = { title: `News ${hostile}`, body: `<b>Bold</b> ${hostile}` }
  switches?.rules.push({
    method: 'GetHomePageText',
    answer: { displayText: [{ lang: 'EN', homePageText: news }] },
  })
}

/** Notes markup that came alive, wherever it stood and however shortly. */
async function watch(page: Page): Promise<string[]> {
  const alive: string[] = []
  await page.exposeFunction('ran', (where = 'somewhere') => void alive.push(where))
  await page.addInitScript(() => {
    const { ran } = window as unknown as { ran(where: string): void }
    const planted = 'img[src="x"], #x'
    new MutationObserver((records) => {
      for (const node of records.flatMap(({ addedNodes }) => [...addedNodes])) {
        if (!(node instanceof Element)) continue
        const found = node.matches(planted) ? node : node.querySelector(planted)
        if (found) ran(found.parentElement?.outerHTML ?? 'alone')
      }
    }).observe(document, { childList: true, subtree: true })
  })
  return alive
}

/** In ms. The same button counts once in that time. */
const halfSecond = 500

const dialog = (page: Page) => page.locator('#empty-modal')

/** Opens a dialog, gives its text and leaves it without an answer. */
async function look(page: Page, open: () => Promise<unknown>): Promise<string> {
  await open()
  await dialog(page).waitFor()
  const text = await dialog(page).innerText()
  const ways = ['#btnCnfFail', '#btnAlertOK', '[data-dismiss]'].map((way) => `#empty-modal ${way}`).join()
  await page.locator(ways).filter({ visible: true }).last().click()
  await dialog(page).waitFor({ state: 'hidden' })
  return text
}

/** The editor of every column, opened from the first row. */
async function openEditors(page: Page): Promise<void> {
  const cells = page.locator('#simpleBlock tbody tr').first().locator('.kitepara')
  await cells.first().waitFor()
  const count = await cells.count()
  expect(count).toBeGreaterThan(5)
  for (let i = 0; i < count; i++) await look(page, () => cells.nth(i).click())
}

test('what others have written stays text on every page and in every dialog', { timeout: 240_000 }, async () => {
  const app = await openApp({ width: 1440 })
  const { page } = app
  await poison(app.standin)
  const alive = await watch(page)
  await page.reload()
  await page.getByRole('heading', { name: 'News' }).waitFor()
  await app.login('owner')
  await closeTips(page)
  await page.locator('.GDPR-banner button').click()

  const job = page.locator('tr[id^="inspection*"]', { hasText: 'Unit 4' })
  for (const entry of ['archive-button', 'copy-button', 'reissue-button', 'change-type-button']) {
    await page.waitForTimeout(halfSecond)
    await job.locator('[data-menu=actions]').click()
    await look(page, () => job.locator(`.${entry}`).click())
  }
  await page.locator('#navCustomerButtonBar .dropdown-toggle').click()
  expect(await page.locator('#navCustomerButtonBar .profile-menu').innerText()).toContain('<img src=x')
  await page.keyboard.press('Escape')

  await job.locator('.nameCell').click()
  await page.locator('#JsPlaceHolder14').waitFor()
  expect(await page.locator('#tleHeader').innerText()).toContain(`Unit 4${hostile}`)
  const sections = await page.locator('#sideMenuDiv .general-menu:not(.hide)').allInnerTexts()
  expect(sections.length).toBeGreaterThan(8)
  for (const section of sections) {
    await goTo(page, section.replace(/^\d+\s*/, ''))
    await page.locator('.filling').waitFor({ state: 'detached' })
  }

  await page.waitForTimeout(halfSecond)
  await goTo(page, 'Boards')
  const board = page.locator('#simpleBlock tbody tr').nth(1)
  expect(await look(page, () => board.locator('.delete-button').click())).toContain(`DB2${hostile}`)
  expect(await look(page, () => board.locator('[id$="*SupplyBoard"]').click())).toContain(`DB2${hostile}`)
  await board.locator('.nameCell').click()
  for (const part of ['Circuits', 'RCDs']) {
    await page.getByRole('button', { name: part, exact: true }).click()
    await openEditors(page)
    await look(page, () => page.locator('#simpleBlock tbody .delete-button').first().click())
  }
  await page.getByRole('button', { name: 'Circuits', exact: true }).click()
  await look(page, () => page.getByRole('button', { name: 'New circuit' }).click())

  await goTo(page, 'All Observations')
  const finding = page.locator('#simpleBlock tbody tr').first()
  for (const way of ['.jsSelectLocation', '.jsSelectSI', '.jsObsTextSearch', '.jsDeleteObs'])
    await look(page, () => finding.locator(way).click())

  // The service names what it refuses.
  const refused = { SynchType: 'NoUpdate', KeyValue: 1001, KeyName: hostile, KeyOther: hostile }
  const Result = JSON.stringify({ tableID: 3, tickCount: -1, synchList: [refused] })
  app.standin.switches?.rules.push({
    method: 'PollUploadFinished',
    answer: { Passed: true, Progress: hostile, Result },
  })
  await goTo(page, 'Client Details')
  await page.locator('#JsPlaceHolder0 [id*="*clientTradingTitle*"]').fill(hostile)
  expect(await look(page, () => goTo(page, 'Close job'))).toContain(hostile)

  expect(alive, 'markup that came alive').toEqual([])
})

test('no log, file, address or backup holds a password or the token of a session', async () => {
  const app = await openApp()
  const { page, context, standin } = app
  const written: string[] = []
  const isLogin = (address: string): boolean => address.endsWith('/login')
  page.on('console', (message) => {
    written.push(message.text())
    for (const part of message.args())
      part.jsonValue().then(
        (value) => written.push(JSON.stringify(value) ?? ''),
        () => {},
      )
  })
  page.on('request', (request) => {
    written.push(request.url())
    if (!isLogin(request.url())) written.push(request.postData() ?? '')
  })
  await context.clock.install()

  const mistyped = 'Mistyped-1'
  await page.fill('#userName', standin.logins[0]?.userName ?? '')
  await page.fill('#password', mistyped)
  await page.click('.loginBtn')
  await page.locator('#btnAlertOK').click()
  await page.waitForTimeout(halfSecond)
  await app.login('owner')
  await openReport(page)
  const token = await page.evaluate(() => JSON.parse(localStorage.authToken))

  // The first minute at the page sends the log and a backup of the open job.
  await page.bringToFront()
  await page.clock.fastForward(60_000)
  const sent = (method: string) => standin.switches?.requests.some((request) => request.method === method)
  await expect.poll(() => sent('UploadLocalStorage') && sent('UploadV7InspectionLogGuidData')).toBe(true)

  await app.offline(true)
  await goTo(page, 'Close job')
  await page.locator('#jobButton').click()
  const [download] = await Promise.all([page.waitForEvent('download'), page.click('.save-job-file')])
  written.push(readFileSync(await download.path(), 'utf8'))

  const stored = await page.evaluate(() => Object.entries(localStorage).filter(([key]) => key !== 'authToken'))
  written.push(JSON.stringify(stored), page.url())
  for (const secret of [mistyped, standin.logins[0]?.password ?? '', token])
    expect(written.filter((text) => text.includes(secret)).map((text) => text.slice(0, 200))).toEqual([])
})

test('names stay text along the ways through assets, appliances and the administration, which everybody can use', async () => {
  const app = await openApp({ width: 1440, seeds: walkSeeds })
  const { page } = app
  await poison(app.standin)
  const alive = await watch(page)
  await page.reload()
  await app.login('owner')
  await arrive(page)
  const named: number[] = []
  for (const walk of walks)
    for await (const block of follow(page, walk)) {
      if ((await page.locator('#JsPlaceHolder').innerText()).includes('<img src=x')) named.push(block)
      expect(await faults(page), `block ${block}`).toEqual([])
    }
  expect(named).toEqual(expect.arrayContaining([180, 183, 159, 156, 160]))
  expect(alive).toEqual([])
})
