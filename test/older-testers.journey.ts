/*
 * Takes readings from an older tester in both ways it offers: one at a time into the circuit whose
 * button was pressed, and all at once from its memory into a chosen board. The tester is paired
 * once from the menu, and both ways use that pairing. The page is checked first, then the tables
 * of the service, because a reading counts only when it has arrived there.
 */
import { expect, test } from 'vitest'
import { tableIdent } from '#config'
import { tableOf } from '../standin/sync/tables.ts'
import { openApp } from './app.ts'
import { goTo, openReport } from './condition-report.ts'
import { insertIntoPhone } from './phone.ts'

test('an older tester fills the circuit whose button was pressed, then its memory fills a board', async () => {
  const app = await openApp({ width: 390, height: 844, hasTesters: true })
  const { page, context, standin } = app
  const tester = standin.testers.kzrClassic
  tester.switchOn()
  await insertIntoPhone(context)
  // The page was opened before the context was prepared, so it has to load again to notice.
  await page.reload()
  await app.login('owner')
  await openReport(page)

  const menu = page.locator('#KZRbtnBrowserSmall')
  await menu.tap()
  await page.getByText(tester.name).tap()
  await expect.poll(() => menu.textContent()).toContain('paired')

  await goTo(page, 'Boards')
  await page.locator('.cell-link[id$="*Circuit"]').last().tap()
  const row = page.locator('#JsPlaceHolder131 tbody tr').nth(1)
  const reading = row.locator('[id*="*circuitMaxMeasEarthFaultLoopImp*"]')
  // Read before the button is pressed: if the circuit already showed 0.35, the check after saving
  // would prove nothing.
  const before = await reading.textContent()
  await row.locator('.connectBt').tap()
  await page.getByText('Saved: Loop L-E - 0.35Ohms').waitFor()
  expect(before).not.toBe('0.35')
  await expect.poll(() => reading.textContent()).toBe('0.35')
  await page.getByRole('button', { name: 'Close', exact: true }).last().tap()

  await menu.tap()
  await page.getByText('Read stored data').tap()
  await page.getByText('Job Number 1').tap()
  await page.getByRole('button', { name: 'Select', exact: true }).tap()
  const board = page.getByLabel('Board Number 1')
  // The tester knows only a board number, so the user says which board of the job it stands for.
  await board.selectOption({ label: 'DB2' })
  await page.getByRole('button', { name: 'Select', exact: true }).tap()
  await page.getByText('Your data has been uploaded.').waitFor()

  // What came from the tester is with the service, too.
  const sent = (table: number) => [...standin.service.books(1).shelf(tableOf(table), 1001).rows.values()]
  // Circuits refer to their board by id, so DB2 is looked up by name first.
  const boardID = sent(tableIdent.ciBoardTable).find(({ boardName }) => boardName === 'DB2')?.boardID
  // Number and phase alone could fit circuits of several boards; the board id makes the match
  // certain.
  const named = (number: string) =>
    sent(tableIdent.ciCircuitTable).find(
      (each) => each.boardID === boardID && each.circuitPhase === 'L1' && each.circuitNo === number,
    )
  // A circuit that has not arrived yet is undefined and is asked for again. Only the named fields
  // are compared. In the next check the greater-than sign is expected in its HTML form, as the
  // service holds it.
  await expect.poll(() => named('1')).toMatchObject({ circuitMaxMeasEarthFaultLoopImp: '0.35' })
  await expect
    .poll(() => named('2'))
    .toMatchObject({ circuitInsResPhaseEarth: '&gt;299MΩ', circuitInsResTestVoltage: '500' })
})
