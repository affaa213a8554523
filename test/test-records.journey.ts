import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { polarisationTest } from '../standin/seeds/tester-results.ts'
import { openApp } from './app.ts'
import { type Row, storedRows } from './demo-job.ts'
import { faults } from './faults.ts'
import {
  addTest,
  createInsulationJob,
  field,
  leaveCellar,
  openTest,
  openTestsOf,
  printReport,
  row,
} from './insulation-job.ts'

const answer = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const expectTests = (page: Page, names: string[]) =>
  expect.poll(() => page.locator('#JsPlaceHolder156 .nameCell').allTextContents()).toEqual(names)
const backToTests = (page: Page) => page.locator('.backtoTestsTable:visible').click()
const storedTest = async (page: Page, name: string): Promise<Row> =>
  (await storedRows(page, 'test')).find(({ testName }) => testName === name) ?? {}

test('a new insulation job gets its asset, test and observation in the cellar, and reaches the office', async () => {
  const { page, offline, device, screenshot, standin } = await openApp({ user: 'owner', width: 390, height: 844 })
  const name = "L1 & L2 <earth>'s"
  await createInsulationJob({ page, standin })
  await offline(true)
  await page.locator('.display-newlink-asset-modal').click()
  await page.fill('#asset-name-focus', 'Feeder')
  await page.click('.new-asset-submit, .newlink-asset-submit')
  await row(page, 'Feeder').locator('[id$="*Test"]').click()

  await addTest(page, 'L1')
  await page.getByText('This test holds no result').waitFor()
  await field(page, 'testName').fill(name)
  await field(page, 'testDate').fill('03/02/2026')
  await field(page, 'testTime').fill('09:15')
  await field(page, 'testStatus').selectOption('Fail')
  await field(page, 'instrumentID').selectOption({ label: 'Tarvex KZR5300 10482213' })
  await page.locator('.jsUseMyContact').click()
  await expect.poll(() => field(page, 'personID').inputValue()).toBe('Ellen Marsh')
  expect(await page.locator('#tleFormHeader').textContent()).toBe(name)
  await screenshot('tests-form')
  await field(page, 'testNotes').fill('0.4 megohms')
  await page.reload()
  await expect.poll(() => field(page, 'testNotes').inputValue()).toBe('0.4 megohms')

  await backToTests(page)
  await addTest(page, name.toUpperCase())
  await answer(page, 'No')
  await page.fill('#test-name-focus', 'Mistake')
  await page.dblclick('.new-test-submit')
  await backToTests(page)
  await expectTests(page, [name, 'Mistake'])
  await row(page, 'Mistake').locator('.delete-button').click()
  await answer(page, 'Yes')
  await expectTests(page, [name])

  // The first visit makes the observation, the second only shows it.
  for (const shown of ['+', '1']) {
    await row(page, name).locator('[id$="*Observation"]', { hasText: shown }).click()
    await expect.poll(() => page.locator('#JsPlaceHolder99 textarea').inputValue()).toBe(name)
    await screenshot('tests-observation')
    await backToTests(page)
  }
  await expectTests(page, [name])
  expect(await faults(page)).toEqual([])
  await screenshot('tests-list')

  await leaveCellar(page, offline)
  const office = await device({ user: 'engineer', width: 1440, height: 900 })
  await openTestsOf(office.page, 'Pump house', 'Feeder')
  await expectTests(office.page, [name])
  await expect.poll(() => row(office.page, name).innerText()).toMatch(/03\/02\/2026 09:15\s+Fail\s+0.4 megohms\s+1/)
  await office.screenshot('tests-list-office')
  await openTest(office.page, name)
  await expect.poll(() => field(office.page, 'personID').inputValue()).toBe('Ellen Marsh')
  expect(await field(office.page, 'instrumentID').locator('option:checked').textContent()).toContain('KZR5300')
})

test("a tester's result is drawn, corrected and printed", async () => {
  const app = await openApp({ width: 1440, height: 900, seeds: { insulation: true } })
  const { page, offline, screenshot, standin } = app
  const name = 'Stator to earth'
  const lastReading = () => page.locator('.hv-readings tbody tr').last().locator('td').allTextContents()
  const graph = page.locator('.cntlGraphCanvas canvas')
  const look = async (at: string) => {
    expect(await faults(page), at).toEqual([])
    await screenshot(`tests-${at}`)
  }
  await app.context.clock.install()
  await app.login('owner')
  await openTestsOf(page, 'Saltmere pumping station', 'Pump motor 1')
  await expectTests(page, [name, 'Winding U to V'])
  await offline(true)
  await openTest(page, name)
  await expect.poll(lastReading).toEqual(['10:00', '5080', '0.4211', '12.06', '16.88', 'H, S(10s)', 'Y'])
  await expect.poll(async () => (await storedTest(page, name)).testType).toBe('PI')
  const before = await storedTest(page, name)

  await page.getByRole('button', { name: 'Correction chart' }).click()
  await page.locator('tr[aria-current]', { hasText: '25 °C to below 30 °C' }).waitFor()
  await look('factors')
  await answer(page, 'OK')
  await field(page, 'tempCorrectionFactor').fill('2')
  await expect.poll(lastReading).toContain('24.12')
  await expect.poll(async () => (await storedTest(page, name)).resultsJSON).toContain('24.12]')
  expect((await storedTest(page, name)).oGraph).not.toBe(before.oGraph)
  expect(await graph.getAttribute('aria-label')).toBe('GOhms, GOhms Temp corr.')
  await graph.evaluate((canvas) => canvas.scrollIntoView({ block: 'center' }))
  await look('result')
  await page.getByRole('radio', { name: 'Current' }).check()
  expect(await graph.getAttribute('aria-label')).toBe('uA')

  // A colleague repeats the test while this device shows it.
  await leaveCellar(page, offline)
  const repeated = { resultsJSON: JSON.stringify(polarisationTest(0.5, '2026-02-03')) }
  standin.switches?.changeRow(1, 44, String(before.testID), repeated, Number(before.inspectionID))
  await page.bringToFront()
  await page.clock.fastForward(60_000)
  await expect.poll(lastReading).toEqual(expect.arrayContaining(['482.6', '965.2']))

  await backToTests(page)
  await openTest(page, 'Winding U to V')
  await expect.poll(lastReading).toEqual(expect.arrayContaining(['74.01', '73.81', '73.91', 'Pass']))
  await graph.evaluate((canvas) => canvas.scrollIntoView({ block: 'center' }))
  await look('ohmmeter')

  const report = await printReport(app)
  expect(report.toString('latin1').match(/Width 1200\s+\/Height 400/g)).toHaveLength(2)
})
