import type { Locator, Page } from 'playwright'
import { expect } from 'vitest'
import { arrive } from './new-job.ts'

/** In ms: a second tap within this time counts as a slip. */
const repeatTime = 500
let last = { entry: '', at: 0 }

export async function footer(page: Page, entry: string): Promise<void> {
  if (entry === last.entry) await page.waitForTimeout(Math.max(0, last.at + repeatTime - Date.now()))
  await page.locator(`[id^="menuItem${entry}*"]`).click()
  last = { entry, at: Date.now() }
}

/** The control of a field of the test page. */
export const field = (page: Page, name: string): Locator => page.locator(`.save-control-JSON[id*="*${name}*"]`)

export const verdict = (page: Page, word: string): Promise<void> =>
  expect.poll(() => page.locator('#patOverallStatus').textContent()).toBe(word)

export async function type(page: Page, name: string, text: string): Promise<void> {
  await field(page, name).fill(text)
  await field(page, name).press('Enter')
}

/** From the list of jobs, after the first login. */
export async function openApplianceJob(page: Page, name = 'Office appliances, Kestrel House'): Promise<void> {
  await arrive(page)
  await page.getByText(name).first().click()
  await page.waitForURL('**/main_PAT*')
  await page.locator('#JsPlaceHolder14').waitFor()
}
