import type { BrowserContext, Page } from 'playwright'
import { expect, test } from 'vitest'
import { frame } from '../standin/testers/index.ts'
import { openApp } from './app.ts'
import { openReport } from './condition-report.ts'
import { storedRows } from './demo-job.ts'
import { loop } from './loop-frame.ts'

/** Opens where the other tab stands, and warns of it. */
async function anotherTab(context: BrowserContext): Promise<Page> {
  const page = await context.newPage()
  await page.goto('/users/main.html')
  await page.click('#btnAlertOK')
  return page
}

async function openCircuits(page: Page, board: string): Promise<void> {
  await page.locator('#sideMenuDiv').getByText('Boards', { exact: true }).click()
  await page.locator('#JsPlaceHolder90').getByText(board, { exact: true }).first().click()
  await page.locator('#subHeaderSection').getByText('Circuits').click()
  await page.locator('#JsPlaceHolder131 tbody tr').first().waitFor()
}

async function openJob(page: Page, name: string): Promise<void> {
  await page.locator('.closeJob:visible').click()
  await page.locator('tr[id^="inspection*"]', { hasText: name }).locator('.nameCell').click()
  await expect.poll(() => page.textContent('#tleHeader')).toContain(name)
}

test('two tabs work side by side on one job; one whose job has gone says so and saves nothing more', async () => {
  const { page, context, standin } = await openApp({ user: 'owner', hasTesters: true })
  const { w3 } = standin.testers
  const measure = (ohms: string, circuit: number) => w3.send(frame(loop(`${ohms} Ω`, { circuit, phase: 1 })))
  w3.switchOn()
  await openReport(page)
  await openCircuits(page, 'DB1')
  await page.locator('#KZRbtnBrowserLarge').click()
  await page.locator('.kzr-connect-btn-browser:visible').first().click()
  await page.getByRole('button', { name: w3.name }).click()
  await page.locator('#KZRbtnBrowserLarge', { hasText: /\bconnected/ }).waitFor()

  const other = await anotherTab(context)
  await openCircuits(other, 'DB3')
  const readings = async () => {
    const boards = new Map((await storedRows(other, 'board')).map((board) => [board.boardID, board.boardName]))
    const circuits = await storedRows(other, 'circuit')
    return circuits
      .filter(({ circuitNo }) => Number(circuitNo) > 70)
      .map((circuit) => [boards.get(circuit.boardID), circuit.circuitMaxMeasEarthFaultLoopImp])
  }
  measure('0.31', 71)
  await expect.poll(readings).toEqual([['DB1', '0.31']])

  // The next reading belongs to a job that is no longer on the device.
  await openJob(other, '17 Orchard Close')
  await page.getByText('This job is no longer open on this device').waitFor()
  measure('0.42', 72)
  const reasons = async () =>
    (await storedRows(other, 'testDeviceResult')).map(({ inspectionID, result }) => [
      inspectionID,
      (result as { nothingSavedReason?: string }).nothingSavedReason,
    ])
  await expect.poll(reasons).toContainEqual([1001, expect.stringContaining('a job that is no longer open')])
  await page.click('#btnAlertOK')
  await expect.poll(() => page.textContent('#tleHeader')).toContain('17 Orchard Close')
  expect(await readings()).toEqual([])
})

test('what a tab was sending when it was closed, and what was written in it meanwhile, goes with the other one', async () => {
  const { page, context, standin, login } = await openApp()
  await context.clock.install()
  await login('owner')
  await openReport(page)
  const other = await anotherTab(context)
  const write = async (field: string, text: string) => {
    await page.locator(`#JsPlaceHolder14 [id*="*${field}*"]`).fill(text)
    await page.keyboard.press('Tab')
    await expect.poll(async () => (await storedRows(page, 'inspection')).map((job) => job[field])).toContain(text)
  }

  await write('inspectionPurpose', 'Sent in vain')
  const method = 'UploadV7InspectionTableData'
  standin.switches?.rules.push({ method, status: 500, delay: 20_000, times: 1 })
  const sending = page.waitForRequest(`**/${method}`)
  // A minute would pass in both tabs, and the other one could be the first to send.
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await sending
  await write('inspectionContractRef', 'A 47')
  await page.close()

  await other.bringToFront()
  const sent = async () => {
    await other.clock.fastForward(60_000)
    const job = standin.service.books(1).job(1001)
    return [job?.inspectionPurpose, job?.inspectionContractRef]
  }
  await expect.poll(sent, { interval: 3000 }).toEqual(['Sent in vain', 'A 47'])
})
