import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { goTo, openReport } from './condition-report.ts'
import { storedRows } from './demo-job.ts'

interface Instrument {
  timodel: string
  statusCode: string
  clusterID: number
}
const register = (page: Page): Promise<Instrument[]> =>
  page.evaluate(() => JSON.parse(localStorage.masterTestInstrument ?? '[]'))
const named = async (page: Page, model: string) => (await register(page)).find(({ timodel }) => timodel === model)

/** The menu of a phone is folded. */
async function openRegister(page: Page, code: 'TI' | 'TIA' = 'TI'): Promise<void> {
  await page.evaluate((name) => document.querySelector<HTMLElement>(`#navButtonBar .changePage${name}`)?.click(), code)
  await page.locator(`#JsPlaceHolder${code === 'TI' ? 46 : 154} table`).waitFor()
}

async function act(page: Page, model: string, action: string): Promise<void> {
  const row = page.locator('tr.ti-link', { hasText: model })
  await row.locator('[data-menu="actions"]').click()
  await row.locator(`.${action}`).click()
}

test.each([1440, 390])(
  'an instrument is added in the cellar, edited, archived and deleted, at %i pixels',
  async (width) => {
    const { page, offline, screenshot } = await openApp({ user: 'owner', width, height: 844 })
    await openReport(page)
    await openRegister(page)
    const rows = page.locator('tr.ti-link')
    await expect.poll(() => rows.count()).toBe(2)
    await screenshot(`register-${width}`)

    await offline(true)
    await page.locator('.display-new-ti-modal').click()
    await page.locator('#ti-name-focus').fill('Loop & "Z"')
    await screenshot(`register-new-${width}`)
    await page.locator('.new-ti-submit').click()
    const serial = page.locator('#JsPlaceHolder47 [id*="*tiserialNo*"]')
    await serial.fill('SN 7')
    await page.locator('#JsPlaceHolder47 input.date[id*="*tiCalibrationDate*"]').fill('01/02/2026')
    await page.locator('#JsPlaceHolder47 [id*="*tiassetNo*"]').fill('12')
    await screenshot(`register-details-${width}`)
    await page.locator('.jsShowAllContact').click()
    const colleague = page.locator('#contactUsersOutput .select-contact').last()
    const label = await colleague.innerText()
    await colleague.click()
    const holder = page.locator('#JsPlaceHolder47 [id*="*tiissuedToID*"]')
    await expect.poll(() => holder.inputValue()).not.toBe('')
    expect(label).toContain(await holder.inputValue())
    await screenshot(`register-details-${width}`)
    await page.locator('.closeTI:visible').first().click()
    await expect.poll(() => rows.count()).toBe(3)
    const row = page.locator('tr.ti-link', { hasText: 'Loop & "Z"' })
    await expect.poll(() => row.locator('input.date').inputValue()).toBe('01/02/2026')
    await screenshot(`register-three-${width}`)
    const issuedTo = row.locator('[id*="*tiissuedToID*"]')
    const before = await issuedTo.innerText()
    await issuedTo.click()
    await page.locator('#contactUsersOutput .select-contact').first().click()
    await expect.poll(() => issuedTo.innerText()).toBe('Ellen Marsh')
    expect(before).not.toBe('Ellen Marsh')

    await act(page, 'Loop & "Z"', 'archive-button')
    await expect.poll(() => rows.count()).toBe(2)
    await openRegister(page, 'TIA')
    await act(page, 'Loop & "Z"', 'delete-button')
    await page.getByRole('button', { name: 'Yes' }).click()
    await expect.poll(() => rows.count()).toBe(0)
  },
)

test('the service has a word in the deletion of an instrument that it knows', async () => {
  const { page, offline } = await openApp({ user: 'owner' })
  await openReport(page)
  await openRegister(page)
  const remove = async () => {
    await act(page, 'KZR5300', 'delete-button')
    await page.getByRole('button', { name: 'Yes' }).click()
  }
  await offline(true)
  await remove()
  await page.getByRole('button', { name: 'Yes' }).waitFor({ state: 'detached' })
  await page.locator('#wait-mask:not(.loading)').waitFor({ state: 'attached' })
  expect((await named(page, 'KZR5300'))?.statusCode).toBe('A')

  await offline(false)
  await remove()
  await page.getByText('It is used in').waitFor()
  await page.getByRole('button', { name: 'Yes' }).click()
  await expect.poll(async () => (await named(page, 'KZR5300'))?.statusCode).toBe('P')
})

test('a list of instruments adds the one that it lacks, and offers it for other tests', async () => {
  const { page, offline } = await openApp({ user: 'owner' })
  await openReport(page)
  await offline(true)
  await goTo(page, 'Inspector Details')
  const list = (field: string) => page.locator(`select[id*="*${field}*"]`)
  const chosen = (field: string) => list(field).locator('option:checked').textContent()
  await expect.poll(() => chosen('inspectorTIInsRes')).toBe('Tarvex KZR5300 - 10482213')
  await list('inspectorTIInsRes').selectOption({ label: 'Add test instrument' })
  await page.locator('button.cancel-ti-button:visible').last().click()
  await expect.poll(() => chosen('inspectorTIInsRes')).toBe('Tarvex KZR5300 - 10482213')

  await list('inspectorTILoop').selectOption('')
  await list('inspectorTIInsRes').selectOption({ label: 'Add test instrument' })
  await page.locator('#ti-model-id-focus').selectOption({ label: 'Tarvex KZR5300' })
  await page.locator('.new-ti-submit').click()
  await expect.poll(() => chosen('inspectorTIInsRes')).toBe('Tarvex KZR5300')
  await list('inspectorTIContinuity').selectOption({ label: 'Tarvex KZR5300' })
  await expect.poll(() => chosen('inspectorTILoop')).toBe('Tarvex KZR5300')
  const id = await list('inspectorTILoop').inputValue()
  const links = { inspectorTIInsRes: id, inspectorTIContinuity: id, inspectorTILoop: id }
  await expect.poll(() => storedRows(page, 'inspection')).toContainEqual(expect.objectContaining(links))
  await offline(false)
  await page.reload()
  for (const field of ['inspectorTIInsRes', 'inspectorTIContinuity', 'inspectorTILoop'])
    await expect.poll(() => chosen(field)).toBe('Tarvex KZR5300')
})
