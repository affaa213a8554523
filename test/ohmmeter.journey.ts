/*
 * Follows measurements from an instrument to where they have to arrive: the test on the page, the
 * files sent to the service and the printed report. The instruments belong to the service's test
 * double and are switched on before login; the page then connects to them by name. The ohmmeter
 * test takes one result by Bluetooth and one from a file, and prints the report last because it
 * must hold both. The earth tester test downloads stored results at phone width and imports one.
 */
import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import type { Standin } from '../standin/server.ts'
import { openApp } from './app.ts'
import { type Row, storedRows } from './demo-job.ts'
import { faults } from './faults.ts'
import { addTest, openTestsOf, printReport } from './insulation-job.ts'
import { pdfText } from './pdf-text.ts'

/**
 * The exact name matters: Download or Yes must not match a longer label that contains it.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const lastReading = (page: Page) => page.locator('.hv-readings tbody tr').last().locator('td').allTextContents()
const graph = (page: Page) => page.locator('.cntlGraphCanvas canvas')
const backToTests = (page: Page) => page.locator('.backtoTestsTable:visible').click()
/**
 * Without a test of that name the result is an empty row, so a check on a field fails as a plain
 * undefined.
 */
const storedTest = async (page: Page, name: string): Promise<Row> =>
  (await storedRows(page, 'test')).find(({ testName }) => testName === name) ?? {}

/**
 * Expects an open test, and an instrument that is switched on, since the last press picks it by
 * its name.
 */
async function connect(page: Page, name: string): Promise<void> {
  await press(page, 'Get test data')
  await press(page, 'By Bluetooth')
  await press(page, 'Connect to a test instrument')
  await press(page, name)
}

/** The files that the service has, each by its name and number of lines. */
const filed = ({ switches }: Standin): string[] =>
  (switches?.requests ?? [])
    .filter(({ method }) => method === 'UploadHVTestFiles')
    .flatMap(({ body }) => body.HVStreamedfileData as { fileName: string; fileData: string }[])
    .map(({ fileName, fileData }) => `${fileName} ${fileData.trim().split('\n').length}`)

const day = '2026-02-03'
const header = `${day}\t09:10:00\tBond 7\tZYQU7W\t1.1\t1.1\t123456789\t00.00.00.0000\t00.01.04\t2025-08-27`
/**
 * Three rows, a second apart, from 09:10:00 to 09:10:02. The resistance is written in ohms: 0.49
 * becomes 0.49e-3, and the page is expected to show 0.49 again.
 */
const readings = ['0.51', '0.5', '0.49'].map((milliohms, i) =>
  [
    day,
    `09:10:0${i}`,
    'Bolted',
    '',
    '10',
    '9.9',
    '',
    '9.9',
    `${milliohms}e-3`,
    '',
    `${milliohms}e-3`,
    'N',
    '',
    '',
    'Pass',
    '',
  ].join('\t'),
)

test('readings of the ohmmeter reach their tests, the report and the service', async () => {
  const app = await openApp({ width: 1440, height: 900, hasTesters: true, seeds: { insulation: true } })
  const { page, standin, screenshot } = app
  const { zyqu } = standin.testers
  zyqu.switchOn()
  await app.login('owner')
  await openTestsOf(page, 'Saltmere pumping station', 'Pump motor 1')
  await addTest(page, 'Joint 1')
  await page.getByText('This test holds no result').waitFor()

  await connect(page, zyqu.name)
  await page.getByText('ZYQU7w status: connected').waitFor()
  await screenshot('ohmmeter-connected')
  zyqu.keys['Run a test']()
  // A canvas has no text to read, so its label tells that the graph is being drawn.
  await expect.poll(() => graph(page).getAttribute('aria-label')).toContain('Forward Resistance')
  // Gives the running measurement time to draw something before the picture is taken; no check
  // depends on it.
  await page.waitForTimeout(1500)
  await screenshot('ohmmeter-running')
  expect(await faults(page)).toEqual([])
  await page.click('#announced button')
  await page.getByText('Stream Complete').waitFor()
  await screenshot('ohmmeter-question')
  // The result is taken over only after this answer, so the last reading is looked for afterwards.
  await press(page, 'Yes')
  await expect.poll(() => lastReading(page)).toEqual(expect.arrayContaining(['13:43:51', '74.01']))
  await screenshot('ohmmeter-ended')
  expect((await storedTest(page, 'Joint 1')).instrumentID).toBeTruthy()
  // Compares the whole list: exactly one file of 14 lines has been sent so far.
  expect(filed(standin)).toEqual(['HIGHNOISE__2018-10-23__15-27-05.txt 14'])

  await backToTests(page)
  await addTest(page, 'Joint 2')
  await page.getByText('This test holds no result').waitFor()
  await press(page, 'Get test data')
  await press(page, 'Import a file')
  await screenshot('ohmmeter-file')
  // The header and the three readings make the 4 lines that the service is later expected to have.
  const text = [header, ...readings, ''].join('\r\n')
  await page.setInputFiles('#processZYUQ7wFile', { name: 'A.txt', mimeType: 'text/plain', buffer: Buffer.from(text) })
  // The last row of the file is the last row on the page: 09:10:02 with 0.49.
  await expect.poll(() => lastReading(page)).toEqual(expect.arrayContaining(['09:10:02', '0.49', 'Pass']))
  await screenshot('ohmmeter-imported')
  expect(await faults(page)).toEqual([])

  zyqu.switchOff()
  await page.getByText('ZYQU7w status: disconnected').waitFor()
  // The name is made of the imported content, not of A.txt: Bolted, the day and the time of the
  // first reading, with dashes for the colons. The file sent earlier is still in the list, so this
  // one only has to be among them.
  await expect.poll(() => filed(standin)).toContain('BOLTED__2026-02-03__09-10-00.txt 4')
  // Once the files are with the service, the page keeps no copy under this key.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('HVStreamedfileData'))).toBeNull()
  const report = await pdfText(await printReport(app))
  for (const text of ['Joint 1', 'HIGHNOISE', '74.01', 'Joint 2', 'BOLTED', '0.49']) expect(report).toContain(text)
})

test('results of the earth tester are downloaded, and one of them chosen', async () => {
  const app = await openApp({ width: 390, height: 844, hasTesters: true, seeds: { insulation: true } })
  const { page, standin, screenshot } = app
  const { hwn } = standin.testers
  hwn.switchOn()
  await app.login('owner')
  await openTestsOf(page, 'Saltmere pumping station', 'Pump motor 1')
  await addTest(page, 'Earth rod')
  await page.getByText('This test holds no result').waitFor()
  await connect(page, hwn.name)
  await page.getByText('To prepare the HWN57R').waitFor()
  await screenshot('earth-tester-connected')
  await press(page, 'Download')
  // Results are told apart by their kind and time; this one is the 0.52 expected in the summary.
  await page.getByText('Ohms 01/02/2024 10:15').click()
  await screenshot('earth-tester-results')
  expect(await faults(page)).toEqual([])
  await press(page, 'Import test results')
  // Label and figure stand in separate places, so any white space, a line break included, may lie
  // between them.
  await expect.poll(() => page.locator('.hv-summary').innerText()).toMatch(/Resistance\s+0.52/)
  await screenshot('earth-tester-test')
})
