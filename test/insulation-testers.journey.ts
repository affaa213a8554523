import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { storedRows } from './demo-job.ts'
import { faults } from './faults.ts'
import { addTest, openTestsOf, printReport } from './insulation-job.ts'
import { pdfText } from './pdf-text.ts'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

test('a running test on the cable draws its graph, which the report prints', async () => {
  const app = await openApp({ width: 1440, height: 900, hasTesters: true, seeds: { insulation: true } })
  const { page, standin, screenshot } = app
  const { q9 } = standin.testers
  q9.switchOn()
  await app.login('owner')
  await openTestsOf(page, 'Saltmere pumping station', 'Pump motor 1')
  await addTest(page, 'Cable L1')
  await page.getByText('This test holds no result').waitFor()

  await press(page, 'Get test data')
  await screenshot('insulation-ways')
  await press(page, 'By cable')
  await press(page, q9.name)
  await page.getByText('Press TEST for 3 seconds').waitFor()
  await screenshot('insulation-connected')
  expect(await faults(page)).toEqual([])
  q9.keys['Run a test']()
  const graph = page.locator('.cntlGraphCanvas canvas')
  await expect.poll(() => graph.getAttribute('aria-label')).toBe('GOhms')
  await page.waitForTimeout(1500)
  await screenshot('insulation-running')
  await page.click('#announced button')
  await page.getByText('Stream Complete').waitFor()
  await press(page, 'Yes')
  const lastReading = () => page.locator('.hv-readings tbody tr').last().locator('td').allTextContents()
  await expect.poll(lastReading).toEqual(['01:00', '1000', '0.001', '1', '-', 'H', 'Y'])
  await graph.evaluate((canvas) => canvas.scrollIntoView({ block: 'center' }))
  await screenshot('insulation-ended')
  const stored = (await storedRows(page, 'test')).find(({ testName }) => testName === 'Cable L1')
  expect(stored?.instrumentID).toBeTruthy()

  const report = await printReport(app)
  // The tests that came with the job have never been opened, so they have no pictures.
  expect(report.toString('latin1').match(/Width 1200\s+\/Height 400/g)).toHaveLength(1)
  expect(await pdfText(report)).toMatch(/Cable L1.*Q9-1/)
})

test('the memory of a tester comes over Bluetooth, and the user takes one of its results', async () => {
  const app = await openApp({ width: 390, height: 844, hasTesters: true, seeds: { insulation: true } })
  const { page, standin, screenshot } = app
  const { qvb, q9 } = standin.testers
  qvb.switchOn()
  await app.login('owner')
  await openTestsOf(page, 'Saltmere pumping station', 'Pump motor 1')
  await addTest(page, 'Cable L2')
  const byBluetooth = async () => {
    await press(page, 'Get test data')
    await press(page, 'By Bluetooth')
  }
  const kind = page.locator('.jsTestType')
  await kind.fill('Polarisation')
  await byBluetooth()
  expect(await kind.inputValue()).toBe('Polarisation')
  await screenshot('insulation-request')
  await press(page, 'Connect to a test instrument')
  await press(page, qvb.name)
  await page.getByText('Tests available').waitFor()
  await page.getByLabel('TIMED INSULATION #1').check()
  await screenshot('insulation-list')
  expect(await faults(page)).toEqual([])
  await press(page, 'Import test results')
  const summary = page.locator('.hv-summary')
  await expect.poll(() => summary.innerText()).toMatch(/Leakage current\s+1.2µA\s+Voltage\s+500V/)
  await summary.scrollIntoViewIfNeeded()
  await screenshot('insulation-single-values')
  expect(await faults(page)).toEqual([])

  // The page is left in the middle of a running test.
  q9.switchOn()
  await byBluetooth()
  await page.getByText('overwrite').waitFor()
  await press(page, 'Yes')
  await press(page, 'Connect to a test instrument')
  await press(page, q9.name)
  await page.getByText('Press TEST for 3 seconds').waitFor()
  await screenshot('insulation-connected-phone')
  q9.keys['Run a test']()
  await page.locator('.cntlGraphCanvas canvas').waitFor()
  await page.waitForTimeout(2000)
  await page.reload()
  await page.locator('#announced button', { hasText: 'has stopped sending before the end' }).click()
  await press(page, 'OK')
  await expect.poll(() => summary.innerText()).toContain('500V')
  await press(page, 'Get test data')
  await press(page, 'Results on this device (4)')
  await press(page, 'Yes')
  await page.getByLabel('Q9-1:123456789 IR').waitFor()
  await screenshot('insulation-list-part')
})
