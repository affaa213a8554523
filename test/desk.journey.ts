import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { goTo, openReport } from './condition-report.ts'
import { storedRows } from './demo-job.ts'

/** What an office worker does with both hands on the keys. */
function keysOf(page: Page) {
  const { keyboard } = page
  const hasFocus = (selector: string) => page.evaluate((wanted) => document.activeElement?.matches(wanted), selector)
  return {
    press: (key: string) => keyboard.press(key),
    type: (text: string) => keyboard.type(text),
    /** The focus arrives by itself, as after a page was drawn. */
    arrives: (selector: string) => expect.poll(() => hasFocus(selector)).toBe(true),
    async goTo(selector: string, key = 'Tab') {
      await page.locator(selector).first().waitFor({ state: 'attached' })
      for (let i = 0; i < 60 && !(await hasFocus(selector)); i += 1) await keyboard.press(key)
      expect(await hasFocus(selector), `${selector} is reached with ${key}`).toBe(true)
    },
  }
}

const row = 'table[data-kind="inspection"] tbody td'

test('jobs are found, corrected and closed from the keyboard alone; quick typing loses no digit', async () => {
  const { page } = await openApp({ user: 'owner', width: 1440, height: 900 })
  const { press, type, arrives, goTo } = keysOf(page)
  await arrives('#dismissHelpPopupBtn')
  await page.evaluate(() => localStorage.setItem('viewedPopups', '["welcome","navmenu","boards","cct"]'))
  await press('Enter')
  await arrives(row)

  const open = async (name: string) => {
    await goTo('#jobPageSearchInputName', 'Shift+Tab')
    await type(name)
    await press('Enter')
    await expect.poll(() => page.locator('table[data-kind="inspection"] tbody tr').count()).toBe(1)
    await arrives(row)
    await press('Enter')
    await arrives('#tleFormHeader')
  }
  const close = async () => {
    await goTo('a.closeJob', 'Shift+Tab')
    await press('Enter')
    await arrives(row)
  }

  for (const [name, reference] of [
    ['orchard', 'PO 4711'],
    ['harbour', 'PO 4712'],
  ] as const) {
    await open(name)
    await goTo('[id*="*inspectionContractRef*"]')
    await type(reference)
    await close()
  }
  const jobs = await storedRows(page, 'inspection')
  expect(jobs.map((job) => job.inspectionContractRef).filter(Boolean)).toEqual(['PO 4711', 'PO 4712'])

  await open('unit 4')
  await goTo('.gen90', 'Shift+Tab')
  await press('Enter')
  await arrives('table[data-kind="board"] td')
  await goTo('td:has([data-th="Circuits"])', 'ArrowRight')
  await press('Enter')
  await arrives('table[data-kind="circuit"] td')
  await goTo('td:has([id*="*circuitNumOfPoints*"])', 'ArrowRight')
  // Points, live conductor, protective conductor, device, its type and rating, without a look at the screen.
  for (const value of ['31', '6', '4', '61009', 'c', '20']) {
    await type(value)
    await press('Enter')
  }
  const circuit = async () =>
    (await storedRows(page, 'circuit')).find(({ circuitNumOfPoints }) => circuitNumOfPoints === '31')
  await expect.poll(async () => (await circuit())?.circuitOPDRating).toBe('20')
  expect(await circuit()).toMatchObject({
    circuitCondCsaLive: '6',
    circuitCondCsaCpc: '4',
    circuitOPDBSEN: '61009',
    circuitOPDTypeNo: 'C',
  })
  // The reading that the circuit has is above what its new device permits.
  await press('Escape')
  await goTo('#announced button')
  await press('Enter')
  await arrives('#empty-modal')
  await goTo('.decline-auto-obs')
  await press('Enter')
  await arrives('table[data-kind="circuit"] td')
  await press('Escape')
  await close()

  await goTo('button[data-menu="actions"]')
  for (const key of ['Enter', 'ArrowDown', 'ArrowDown', 'Enter']) await press(key)
  await expect.poll(() => page.getByText('Unit 4, Tannery Yard').count()).toBe(0)
  await arrives(row)
})

test.each([1440, 820])('a slow device loses no letter that is typed at once, %i pixels wide', async (width) => {
  const { page } = await openApp({ user: 'owner', width, height: 900, slowdown: 6 })
  await openReport(page)
  const types = async (opener: string, text: string, control: string) => {
    await page.locator(opener).first().click()
    await page.keyboard.type(text)
    await expect.poll(() => page.locator(control).inputValue()).toMatch(new RegExp(`${text}$`))
    await page.locator('.dialog [data-dismiss="modal"]:visible').last().click()
    await page.locator('#empty-modal').waitFor({ state: 'hidden' })
  }
  await goTo(page, 'Boards')
  await types('.display-new-board-modal', 'Riser', '#board-name-focus')
  await page.locator('tr.board-link [id$="*Circuit"]').first().click()
  await types('tr.circuit-link [id*="*circuitNumOfPoints*"]', '31', '#genModalControl input')
  await types('.addCct', '23', '#circuit-no-focus')

  // The choice of an RCD fills the form again, while the user is in its next field.
  await page.locator('tr.circuit-link a').first().click()
  const rcd = page.locator('select.ddlCircuitRCD')
  await expect.poll(() => rcd.locator('option').count()).toBeGreaterThan(2)
  const name = page.locator('#JsPlaceHolder [id*="*circuitDesignation*"]').first()
  await expect.poll(() => name.inputValue()).toBe('Lighting, offices')
  const chosen = await rcd.inputValue()
  const ids = await rcd.locator('option').evaluateAll((all) => all.map((option) => (option as HTMLOptionElement).value))
  await rcd.selectOption(ids.find((id) => id.length === 36 && id !== chosen) ?? null)
  await name.focus()
  await page.keyboard.press('End')
  await page.keyboard.type(' and the stairs to the roof', { delay: 40 })
  const names = async () => (await storedRows(page, 'circuit')).map(({ circuitDesignation }) => circuitDesignation)
  await expect.poll(names).toContain('Lighting, offices and the stairs to the roof')
})

test('whoever fills in a board and a circuit with the Tab key finds each value where it belongs', async () => {
  const { page, offline } = await openApp({ user: 'owner', width: 1440, height: 900 })
  await openReport(page)
  /** From the field that has the focus. */
  const fill = async (...values: string[]) => {
    for (const value of values) {
      await page.keyboard.type(value, { delay: 30 })
      await page.keyboard.press('Tab')
    }
  }
  const hasEntry = (list: string, text: string) =>
    page.locator(`${list} option`, { hasText: text }).first().waitFor({ state: 'attached' })
  const board = async (name: string) =>
    (await storedRows(page, 'board')).find(({ boardName, inspectionID }) => boardName === name && inspectionID === 1001)

  await goTo(page, 'Boards')
  await page.locator('tr.board-link', { hasText: 'DB2' }).locator('.nameCell').click()
  await hasEntry('.ddlBoardSupply', 'DB3')
  await page.focus('.ddlBoardSupplyType')
  await fill('Supply')
  await expect.poll(async () => (await board('DB2'))?.boardSupplyType).toBe(2)
  await page.focus('.ddlBoardSupplyType')
  await fill('Another', 'DB3')
  await hasEntry('.ddlCircuitSupply', '1L1')
  await fill('1', '60947')
  const feeding = (await board('DB3'))?.boardID
  const first = (await storedRows(page, 'circuit')).find((row) => row.boardID === feeding && row.circuitPhase === 'L1')
  await expect
    .poll(() => board('DB2'))
    .toMatchObject({
      boardSupplyType: 3,
      boardSupplySource: feeding,
      boardCircuitSupplySource: first?.circuitID,
      boardMainSwitchBSEN: expect.stringContaining('60947'),
    })

  await goTo(page, 'Boards')
  await page.locator('tr.board-link [id$="*Circuit"]').first().click()
  await page.locator('tr.circuit-link a').first().click()
  await hasEntry('.ddlCircuitRCD', 'RCBO 4')
  await expect.poll(() => page.inputValue('#JsPlaceHolder [id*="*circuitNumOfPoints*"]')).toBe('14')
  await offline(true)
  await page.focus('#JsPlaceHolder [id*="*circuitReferenceMethod*"]')
  await fill('', '9', '2.5', '1.5', '60898', 'B', '10')
  const goesOn = fill('6', '0.4', '4.1', 'RCBO 4', '', 'N', '', '0.31', '0.32')
  await offline(false)
  await goesOn
  const circuit = async () =>
    (await storedRows(page, 'circuit')).find(({ circuitDesignation }) => circuitDesignation === 'Lighting, offices')
  await expect.poll(circuit).toMatchObject({
    ...{ circuitNo: '1', circuitNumOfPoints: '9', circuitCondCsaLive: '2.5', circuitCondCsaCpc: '1.5' },
    ...{ circuitOPDBSEN: '60898', circuitOPDRating: '10', circuitMaxZsPerm: '4.1', rcdid: expect.stringMatching(/./) },
    ...{ circuitImpRingFinalCircR1: '0.31', circuitImpRingFinalCircRn: '0.32' },
  })
})
