import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { tableIdent } from '#config'
import { setLink } from '../standin/sync/members.ts'
import { jobTable, tableOf } from '../standin/sync/tables.ts'
import { openApp } from './app.ts'
import { arrive } from './new-job.ts'
import { insertIntoPhone } from './phone.ts'

const row = (page: Page, name: string) => page.locator('tr[id^="inspection*"]', { hasText: name })
/** While a list is drawn anew it has no rows. */
const isGone = (page: Page, name: string) =>
  expect.poll(async () => [await row(page, name).count(), await row(page, 'Fenwick').count()]).toEqual([0, 1])
const line = (page: Page) => page.locator('.sync-state').first().textContent()
const voltage = (page: Page) => page.locator('#JsPlaceHolder [id*="*installationNomVoltU0*"]').first()

async function minute(page: Page): Promise<void> {
  await page.bringToFront()
  await page.clock.fastForward(60_000)
}

async function open(page: Page, name: string): Promise<void> {
  await row(page, name).locator('.nameCell').click()
  await page.locator('#JsPlaceHolder14').waitFor()
}

/** On a phone the menu opens first; the same button counts once in half a second. */
async function fromMenu(page: Page, entry: string): Promise<void> {
  await page.clock.runFor(600)
  await page.click('#mobileShowNav')
  await page.click(entry)
}

async function close(page: Page): Promise<void> {
  await fromMenu(page, '.closeJob')
  await page.locator('tr[id^="inspection*"]').first().waitFor()
}

async function measure(page: Page, reading: string): Promise<void> {
  await fromMenu(page, '.gen85')
  await page.locator('#JsPlaceHolder85').waitFor()
  await voltage(page).fill(reading)
}

async function choose(page: Page, name: string, entry: string): Promise<void> {
  await row(page, name).locator('[data-menu=actions]').click()
  await row(page, name).locator(`.${entry}`).click()
}

test('what an engineer measures without a signal arrives, whatever the office does with his jobs meanwhile', {
  timeout: 300_000,
}, async () => {
  const office = await openApp({ user: 'owner' })
  const { standin } = office
  const books = standin.service.books(1)
  const [ellen, tom] = standin.service.accounts.users
  if (!ellen || !tom) throw new Error('The company has not been seeded')
  const everyone = String(ellen.groups[0])
  standin.service.accounts.company(1)?.groups.push({ groupID: 'north', groupName: 'North' })
  books.group(jobTable, true)
  for (const id of books.shelf(jobTable).rows.keys()) setLink(books, jobTable, Number(id), everyone, true, ellen)
  const idOf = (name: string) =>
    Number(
      [...books.shelf(jobTable).rows.values()].find((job) => String(job.inspectionName).startsWith(name))?.inspectionID,
    )
  const move = (name: string, from: string, to: string) => {
    setLink(books, jobTable, idOf(name), to, true, ellen)
    setLink(books, jobTable, idOf(name), from, false, ellen)
  }
  const measured = (name: string) =>
    [...books.shelf(tableOf(tableIdent.ciInspectionJobDataTable), idOf(name)).rows.values()].map(
      ({ installationNomVoltU0 }) => installationNomVoltU0,
    )
  await arrive(office.page)

  const phone = await office.device({ width: 390 })
  const { page } = phone
  await insertIntoPhone(phone.context)
  await phone.context.clock.install()
  await page.reload()
  await phone.login('engineer')
  await arrive(page)
  for (const name of ['17 Orchard Close', 'Unit 4']) {
    await open(page, name)
    await page.waitForFunction(() => localStorage.getItem('newinspection') === '""')
    await close(page)
  }
  await phone.offline(true)
  await open(page, '17 Orchard Close')
  await measure(page, '231')
  await close(page)
  await open(page, 'Unit 4')
  await measure(page, '232')
  await close(page)

  // One goes to another group, the other is approved.
  move('Unit 4', everyone, 'north')
  const desk = office.page
  await choose(desk, '17 Orchard Close', 'approve-button')
  await row(desk, '17 Orchard Close').waitFor({ state: 'detached' })
  await desk.click('.lists .changePageF')
  await choose(desk, '17 Orchard Close', 'approved-button')
  await row(desk, '17 Orchard Close').waitFor({ state: 'detached' })

  // The signal starts a run itself. A minute's run beside it would write the job's file while the job leaves.
  await phone.offline(false)
  await expect.poll(() => measured('Unit 4')).toEqual(['232'])
  await isGone(page, 'Unit 4')
  await expect.poll(() => line(page)).toBe('1 other job is not sent yet')

  // His role does not open approved jobs.
  await page.locator('.lists .changePageC').click()
  await row(page, '17 Orchard Close').getByText('Open to send').waitFor()
  await phone.screenshot('job-approved-with-work-left')
  await open(page, '17 Orchard Close')
  await expect.poll(() => measured('17 Orchard')).toEqual(['231'])
  await close(page)
  await expect.poll(() => line(page)).toContain('All sent')

  // He joins the group that has the job now, and leaves it again.
  tom.groups = [everyone, 'north']
  await page.reload()
  await page.locator('.lists .changePageO').click()
  await minute(page)
  await row(page, 'Unit 4').waitFor()
  tom.groups = [everyone]
  await row(page, 'Unit 4').locator('.nameCell').click()
  await page.locator('#empty-modal').getByText('no longer shared with your user groups').waitFor()
  await phone.screenshot('job-no-longer-shared')
  await page.click('#btnAlertOK')
  await row(page, 'Fenwick').waitFor()
  await minute(page)
  await isGone(page, 'Unit 4')
  expect(measured('Unit 4')).toEqual(['232'])
})
