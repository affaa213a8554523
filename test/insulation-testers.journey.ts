import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { storedRows } from './demo-job.ts'
import { faults } from './faults.ts'
import { addTest, openTestsOf, printReport } from './insulation-job.ts'
import { pdfText } from './pdf-text.ts'

/** In ms, on a busy machine. */
const soon = { timeout: 40_000 }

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
  await expect.poll(() => graph.getAttribute('aria-label'), soon).toBe('GOhms')
  await page.waitForTimeout(1500)
  await screenshot('insulation-running')
  await page.getByText('Stream Complete').waitFor(soon)
  await press(page, 'Yes')
  const lastReading = () => page.locator('.hv-readings tbody tr').last().locator('td').allTextContents()
  await expect.poll(lastReading, soon).toEqual(['01:00', '1000', '0.001', '1', '-', 'H', 'Y'])
  await graph.evaluate((canvas) => canvas.scrollIntoView({ block: 'center' }))
  await screenshot('insulation-ended')
  const stored = (await storedRows(page, 'test')).find(({ testName }) => testName === 'Cable L1')
  expect(stored?.instrumentID).toBeTruthy()

  const report = await printReport(app)
  // The tests that came with the job have never been opened, so they have no pictures.
  expect(report.toString('latin1').match(/Width 1200\s+\/Height 400/g)).toHaveLength(1)
  expect(await pdfText(report)).toMatch(/Cable L1.*Q9-1/)
})
