import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { goTo, openReport } from './condition-report.ts'
import { storedRows } from './demo-job.ts'
import { filesAreKept } from './files-kept.ts'
import { arrive, create } from './new-job.ts'

const cell = (page: Page, circuit: number, field: string) =>
  page.locator(`tr.circuit-link:nth-child(${circuit}) [id*="*${field}*"]`).first()

/** Types into the editor that a cell opens. */
async function enter(page: Page, circuit: number, field: string, reading: string): Promise<void> {
  await cell(page, circuit, field).click()
  await page.locator('#genModalControl input').fill(reading)
  await page.locator('#saveGenControl').click()
  await expect.poll(() => cell(page, circuit, field).textContent()).toBe(reading)
}

test.each([1440, 390])('in the cellar a board gets its circuits, an RCD and readings, at %i pixels', async (width) => {
  const { page, offline, screenshot } = await openApp({ user: 'owner', width, height: 844 })
  await openReport(page)
  await filesAreKept({ page })
  await offline(true)
  await goTo(page, 'Boards')
  await page.locator('.display-new-board-modal').click()
  const name = page.locator('#board-name-focus')
  await expect.poll(() => name.inputValue()).toBe('DB 001')
  await name.fill('Lift & "A"')
  await page.locator('.new-board-submit').click()
  await page.getByLabel('Add single-phase circuits').check()
  await page.locator('#circuit-no-1phase-focus-batch').selectOption('9')
  await page.locator('.new-circuits-submit').click()
  const rows = page.locator('tr.circuit-link')
  await expect.poll(() => rows.count()).toBe(9)

  await page.waitForFunction(() => localStorage.circuitLastNo === '9')
  await page.locator('.addCct').click()
  await expect.poll(() => page.locator('#circuit-no-focus').inputValue()).toBe('10')
  await page.locator('#select-rcd-id-focus').selectOption({ label: 'Add RCD' })
  await page.locator('.new-circuit-submit').click()
  await expect.poll(() => rows.count()).toBe(10)
  await expect.poll(() => cell(page, 10, 'rcdid').textContent()).toBe('RCD001')

  await enter(page, 1, 'circuitImpAllCircR1R2', '0.44')
  await enter(page, 10, 'circuitInsResPhaseEarth', '>999')
  await screenshot(`installation-${width}`)

  await offline(false)
  await page.reload()
  await expect.poll(() => rows.count()).toBe(10)
  await expect.poll(() => cell(page, 1, 'circuitImpAllCircR1R2').textContent()).toBe('0.44')
  expect(await cell(page, 10, 'circuitInsResPhaseEarth').textContent()).toBe('>999')
  expect(await cell(page, 10, 'rcdid').textContent()).toBe('RCD001')
  await page.locator('.closeBrd').click()
  await page.getByRole('link', { name: 'Lift & "A"' }).waitFor()
})

test('a circuit is on the certificate of minor works with its first detail, also if its user marks it just then', async () => {
  const { page } = await openApp({ user: 'owner' })
  await arrive(page)
  await create(page, 'MEW', 'Mill Lane')
  await goTo(page, 'Boards')
  await page.locator('.display-new-board-modal').click()
  await page.locator('.new-board-submit').click()
  await page.getByLabel('Add single-phase circuits').check()
  await page.locator('#circuit-no-1phase-focus-batch').selectOption('3')
  await page.locator('.new-circuits-submit').click()
  await enter(page, 2, 'circuitImpAllCircR1R2', '0.44')
  await expect.poll(() => cell(page, 2, 'circuitWorkCheck').isChecked()).toBe(true)

  await page.locator('tr.circuit-link .nameCell').first().click()
  const field = (name: string) => page.locator(`#JsPlaceHolder132 [id*="*${name}*"]`).first()
  const mark = field('circuitWorkCheck')
  await field('circuitWorkDescription').fill('Fused spur')
  await mark.click()
  const marks = async () =>
    (await storedRows(page, 'circuit')).map((row) => [row.circuitNo, row.circuitWorkCheck]).sort()
  await expect.poll(marks).toEqual([
    ['1', true],
    ['2', true],
    ['3', null],
  ])
  expect(await mark.isChecked()).toBe(true)
})
