import type { Locator, Page } from 'playwright'
import { expect, test } from 'vitest'
import { tableIdent } from '#config'
import { openApp } from './app.ts'
import { goTo, jobHasCome } from './condition-report.ts'
import { filesAreKept } from './files-kept.ts'
import { chooseType } from './new-job.ts'
import { becomeOldestSafari } from './oldest-safari.ts'
import { closeTips } from './tips.ts'

const field = (page: Page, name: string) => page.locator(`#JsPlaceHolder [id*="*${name}*"]`).first()
const line = (page: Page) => page.locator('#header .sync-state')
const job = (page: Page) => page.locator('tr[id^="inspection*"]', { hasText: '12 Mill Lane' })

async function arrive(page: Page): Promise<void> {
  await closeTips(page)
  await page.locator('.GDPR-banner button').tap()
  // The first job moves up to where it stood. After a key a tap on it is no second one.
  await page.keyboard.press('Shift')
}

test('a phone that dies in the cellar loses no letter, and sends all of it once the signal is back', async () => {
  const app = await openApp({ width: 390, height: 844 })
  const { page: first, context, standin } = app
  await context.clock.install()
  await becomeOldestSafari(context)
  await app.login('owner')
  await arrive(first)
  await filesAreKept({ page: first })
  await app.offline(true)

  await chooseType(first)
  await first.fill('#inspection-name-focus', '12 Mill Lane')
  await first.keyboard.press('Enter')
  await first.locator('#JsPlaceHolder14').waitFor()
  await goTo(first, 'Client Details')
  await field(first, 'clientName').tap()
  await first.keyboard.type('Ada Byr')
  await first.close()

  const page = await context.newPage()
  await page.goto('/users/main.html')
  await expect.poll(() => field(page, 'clientName').inputValue()).toBe('Ada Byr')
  await expect.poll(() => line(page).textContent()).toMatch(/^Offline, \d changes to send$/)

  // The address book is offered once.
  await goTo(page, 'Boards')
  await page.getByRole('button', { name: 'No', exact: true }).tap()
  await goTo(page, 'Boards')
  await page.getByRole('button', { name: 'New board' }).tap()
  await page.locator('.new-board-submit').tap()
  await page.getByText('Add single-phase circuits').tap()
  await page.locator('.new-circuits-submit').tap()
  const reading = page.locator('[id*="*circuitInsResPhaseEarth*"]').first()
  await reading.tap()
  await page.locator('.gen-beyond-range').tap()
  await page.keyboard.type('999')
  await page.locator('#saveGenControl').tap()
  await expect.poll(() => reading.textContent()).toBe('>999')

  // Upstairs the service stumbles first. Nobody is interrupted for it, and the next minute tries again.
  standin.switches?.rules.push({ method: 'ReturnTickCountTables', status: 500, times: 1 })
  await app.offline(false)
  await expect.poll(() => line(page).textContent()).toContain('Not sent yet')
  expect(await page.locator('.dialog').filter({ visible: true }).count()).toBe(0)
  await page.bringToFront()
  await page.clock.fastForward(60_000)
  await expect.poll(() => line(page).textContent()).toContain('All sent')

  const office = await app.device({ user: 'engineer', width: 390, height: 844 })
  await arrive(office.page)
  await expect.poll(() => job(office.page).count()).toBe(1)
  await job(office.page).locator('.nameCell').tap()
  await office.page.locator('#JsPlaceHolder14').waitFor()
  await goTo(office.page, 'Client Details')
  await expect.poll(() => field(office.page, 'clientName').inputValue()).toBe('Ada Byr')
  await goTo(office.page, 'Boards')
  await office.page.getByText('DB 001').tap()
  await office.page.getByRole('button', { name: 'Circuits', exact: true }).tap()
  await expect.poll(() => office.page.locator('[id*="*circuitInsResPhaseEarth*"]').first().textContent()).toBe('>999')
})

test('what a colleague measures shows on the phone of a user who has closed a tip and entered a reading', async () => {
  const app = await openApp({ width: 390, height: 844 })
  const { page, context, standin } = app
  await context.clock.install()
  await app.login('owner')
  await arrive(page)
  await page.locator('tr[id^="inspection*"]', { hasText: 'Unit 4' }).locator('.nameCell').tap()
  await page.locator('#JsPlaceHolder14').waitFor()
  await jobHasCome(page)
  await goTo(page, 'Boards')
  await page.locator('tr.board-link [id$="*Circuit"]').first().tap()
  const [own, other] = [0, 1].map((row) =>
    page.locator('tr.circuit-link').nth(row).locator('[id*="*circuitMaxMeasEarthFaultLoopImp*"]'),
  ) as [Locator, Locator]
  await own.tap()
  await page.locator('#genModalControl input').fill('0.21')
  await page.locator('#saveGenControl').tap()
  await expect.poll(() => own.textContent()).toBe('0.21')

  const key = (await other.getAttribute('id'))?.split('*')[6] as string
  standin.switches?.changeRow(1, tableIdent.ciCircuitTable, key, { circuitMaxMeasEarthFaultLoopImp: '0.43' }, 1001)
  const minute = () => page.clock.fastForward(60_000)
  await expect.poll(() => minute().then(() => other.textContent()), { interval: 3000 }).toBe('0.43')
})

test('a session that ran out takes nobody by surprise and keeps his work', async () => {
  const app = await openApp({ user: 'owner', width: 390, height: 844 })
  const { page, standin } = app
  await arrive(page)
  await page.locator('tr[id^="inspection*"]', { hasText: 'Unit 4' }).locator('.nameCell').tap()
  await page.locator('#JsPlaceHolder14').waitFor()
  await jobHasCome(page)
  await app.offline(true)
  await field(page, 'inspectionPurpose').fill('Written in the cellar')
  // The tap that ends the typing opens the menu.
  await page.locator('.mobile-menu-btn').tap()
  await page.waitForFunction(() => !localStorage.typedNotSaved)
  await page.locator('#mastHead').getByText('Help', { exact: true }).tap()
  await page.locator('#mastHead').getByText('FAQs', { exact: true }).tap()
  await page.locator('#JsPlaceHolder119').waitFor()
  await page.locator('.mobile-menu-open').waitFor({ state: 'detached' })

  standin.switches?.rules.push({ method: 'IsTokenValid', status: 401, times: 1 })
  await app.offline(false)
  await page.getByText('Your login has expired').waitFor()
  await app.login('owner')
  const sent = () => standin.service.books(1).job(1001)?.inspectionPurpose
  await expect.poll(sent, { timeout: 20_000 }).toBe('Written in the cellar')
})
