/*
 * Checks how the tables behave under the hand: boards and circuits worked with the keyboard alone,
 * a reading entered in the last row on a phone, and a long list whose rows arrive in portions. The
 * keyboard test is one long walk in which each step starts from the cell where the one before left
 * the focus, so steps cannot be moved or dropped singly. What was typed is checked in the cells
 * and, for some of it, in the database of the page.
 */
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { goTo, openReport } from './condition-report.ts'
import { openDemoJob, storedRows } from './demo-job.ts'
import { arrive } from './new-job.ts'
import { waitForRows } from './table-measures.ts'

test('a board is opened and readings are entered from the keyboard alone', async () => {
  const { page, screenshot } = await openApp({ user: 'owner', width: 1440, height: 900 })
  const { keyboard } = page
  /** The cell that has the focus: its row, counted from 1, its field and its text. */
  const focused = () =>
    page.evaluate(() => {
      // The field is the third part of the id between asterisks: 'cell*7*Circuit' would give
      // 'Circuit'. With the focus outside a table body there is no row, and the result is empty.
      const cell = document.activeElement
      const row = cell?.closest<HTMLTableRowElement>('tbody > tr')
      return row && [row.sectionRowIndex + 1, cell?.querySelector('[id]')?.id.split('*')[2], cell?.textContent?.trim()]
    })
  // The focus may move a moment after the key, so the cell is asked for until it fits.
  const at = (...cell: (number | string)[]) => expect.poll(focused).toEqual(cell)
  // Looks before each press, so it presses nothing if the place is already reached. After 40
  // presses it gives up silently, and the next expectation is what fails.
  const pressUntil = async (key: string, isThere: () => Promise<boolean>) => {
    for (let i = 0; i < 40 && !(await isThere()); i += 1) await keyboard.press(key)
  }
  const editorIsOpen = () => page.locator('#genModalControl input').isVisible()

  await openDemoJob(page, 90)
  await expect.poll(() => storedRows(page, 'circuit').then(({ length }) => length)).toBeGreaterThan(0)
  await at(1, 'Board', 'DB1')
  await keyboard.press('Enter')
  const circuits = page.locator('#subHeaderSection').getByText('Circuits')
  await circuits.waitFor()
  await pressUntil('Tab', () => circuits.evaluate((tab) => tab.contains(document.activeElement)))
  await keyboard.press('Enter')

  await at(1, 'Circuit', '1L1')
  await keyboard.press('ArrowDown')
  await at(2, 'Circuit', '1L2')
  const reading = 'circuitImpAllCircR1R2'
  await pressUntil('ArrowRight', async () => (await focused())?.[1] === reading)

  await keyboard.press('Enter')
  // Typing has to wait for the editor, as keys typed on the cell itself are a way of entry of
  // their own, tested further down.
  await expect.poll(editorIsOpen).toBe(true)
  await keyboard.type('0.47')
  await screenshot('tables-editor')
  await keyboard.press('Enter')
  // The next reading is at hand.
  await at(2, 'circuitImpAllCircR2', '')
  await keyboard.press('ArrowLeft')
  await at(2, reading, '0.47')

  await keyboard.press('Enter')
  await expect.poll(editorIsOpen).toBe(true)
  // Escape has to throw the 9 away and give the focus back to the same cell with its old reading.
  await keyboard.type('9')
  await keyboard.press('Escape')
  await expect.poll(editorIsOpen).toBe(false)
  await at(2, reading, '0.47')

  // Readings of one kind are typed one below the other, without a look at the screen.
  await keyboard.type('1.21')
  // The arrow both keeps 1.21 and goes to the same field one row below. Enter after 1.25 goes to
  // the next field of the row instead, hence the step back to the left.
  await keyboard.press('ArrowDown')
  await keyboard.type('1.25')
  await keyboard.press('Enter')
  await at(3, 'circuitImpAllCircR2', '')
  await keyboard.press('ArrowLeft')
  await at(3, reading, '1.25')
  await keyboard.press('ArrowUp')
  await at(2, reading, '1.21')

  await page.reload()
  // The cell that had the focus is found again after a reload, and also after the focus has left
  // the table and come back with Tab.
  await at(2, reading, '1.21')
  await keyboard.press('Shift+Tab')
  await keyboard.press('Tab')
  await at(2, reading, '1.21')

  // Those of one circuit are typed one beside the other, and again when they are measured again.
  const ring = ['circuitImpRingFinalCircR1', 'circuitImpRingFinalCircRn', 'circuitImpRingFinalCircR2cpc']
  const stored = async () => (await storedRows(page, 'circuit')).map((circuit) => ring.map((field) => circuit[field]))
  // The second round types over readings that are already there. If the keys were added to the old
  // text instead of replacing it, 0.45 would not come out again. Enter ends each round one field
  // to the right of the ring, from where the next one walks back.
  for (const round of ['first', 'second']) {
    await pressUntil('ArrowLeft', async () => (await focused())?.[1] === ring[0])
    await keyboard.type('0.45')
    await keyboard.press('Tab')
    await keyboard.type('0.46')
    await keyboard.press('Tab')
    await keyboard.type('0.70')
    await keyboard.press('Enter')
    await at(2, reading, '1.21')
    expect(await stored(), round).toContainEqual(['0.45', '0.46', '0.70'])
  }

  // So are sizes, also one that the list does not hold.
  await pressUntil('ArrowLeft', async () => (await focused())?.[1] === 'circuitCondCsaLive')
  await keyboard.type('7.5')
  await keyboard.press('Tab')
  await keyboard.type('4')
  await keyboard.press('Enter')
  // Having left the second size, the focus stands on a field that already has a value.
  await at(2, 'circuitOPDBSEN', '60898')
  const sizes = (await storedRows(page, 'circuit')).map((circuit) => [
    circuit.circuitCondCsaLive,
    circuit.circuitCondCsaCpc,
  ])
  expect(sizes).toContainEqual(['7.5', '4'])
})

test('on a phone a reading that was entered in the last row stays in sight', async () => {
  const { page } = await openApp({ user: 'owner', width: 390, height: 640 })
  await openReport(page)
  await goTo(page, 'Boards')
  await page.locator('tr.board-link [id$="*Circuit"]').first().click()
  const reading = page.locator('tr.circuit-link').last().locator('[id*="*circuitImpAllCircR2*"]')
  await reading.waitFor()
  // Tells whether the area is scrolled at all and how high the cell stands on the screen.
  const place = () =>
    reading.evaluate((cell) => {
      const area = document.getElementById('simpleBlock') as HTMLElement
      return [area.scrollTop > 0, cell.getBoundingClientRect().top]
    })
  // Any distance beyond the end scrolls just to the end, which brings the last row into sight.
  await page.evaluate(() => document.getElementById('simpleBlock')?.scrollTo(0, 10_000))
  await reading.click()
  const before = await place()
  await page.locator('#genModalControl input').fill('0.31')
  await page.locator('#saveGenControl').click()
  await expect.poll(() => reading.textContent()).toBe('0.31')
  // The comparison waits until the dialog is gone, since only then does the page have its final
  // place.
  await page.locator('#empty-modal').waitFor({ state: 'hidden' })
  // Were the area not scrolled, an unchanged height would prove nothing.
  expect(before[0]).toBe(true)
  expect(await place()).toEqual(before)
})

/** Opens the list of jobs and tells between which heights one of its rows stood until all of them were there. */
const followRow = async ({ id, count }: { id: string; count: number }) => {
  document.querySelector<HTMLElement>('.changePageO')?.click()
  const tops: number[] = []
  let first = 0
  for (;;) {
    await new Promise((done) => requestAnimationFrame(done))
    const rows = document.querySelectorAll('#JsPlaceHolder56 tbody > tr').length
    const row = document.getElementById(id)
    if (!row) continue
    // Keeps how many rows there were when the followed one first appeared.
    first ||= rows
    tops.push(row.getBoundingClientRect().top)
    // At least six frames are measured, even if all rows are there at once. The count has to be
    // met exactly for the loop to end.
    if (rows === count && tops.length > 5) return { first, top: Math.min(...tops), bottom: Math.max(...tops) }
  }
}

test.each([390, 1440])('nothing moves while the rows of a long list come, at %i px', async (width) => {
  const { page } = await openApp({ user: 'owner', width, height: 900, slowdown: 4, seeds: { jobs: 1200 } })
  await arrive(page)
  await waitForRows(page, 'inspection', 1200)
  await page.reload()
  const rows = page.locator('#JsPlaceHolder56 tbody > tr')
  // The list shows only jobs with the status O, so its length is counted from the store and not
  // taken from the 1200 seeded ones.
  const count = (await storedRows(page, 'inspection')).filter((job) => job.inspectionStatus === 'O').length
  await expect.poll(() => rows.count()).toBe(count)
  const names = await rows.locator('.nameCell').allTextContents()
  const far = rows.nth(200)
  await far.scrollIntoViewIfNeeded()
  await far.locator('.dropdown-toggle').last().click()
  const id = (await far.getAttribute('id')) ?? ''

  await page.evaluate(() => document.querySelector<HTMLElement>('.changePageFAQ')?.click())
  await page.locator('#JsPlaceHolder119').waitFor()
  await page.waitForTimeout(600)
  const { first, top, bottom } = await page.evaluate(followRow, { id, count })
  // The followed row has to come before the last ones, or there would have been no later rows that
  // could move it.
  expect(first).toBeLessThan(count)
  expect(top).toBeGreaterThan(0)
  // One pixel is left for rounding.
  expect(bottom - top).toBeLessThanOrEqual(1)
  expect(await rows.locator('.nameCell').allTextContents()).toEqual(names)
})
