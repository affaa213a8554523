import type { Locator, Page } from 'playwright'
import { expect } from 'vitest'

/** In ms, on a busy machine. */
export const soon = { timeout: 15_000 }

export const footer = (page: Page, entry: string): Promise<void> => page.locator(`[id^="menuItem${entry}*"]`).click()

/** The control of a field of the test page. */
export const field = (page: Page, name: string): Locator => page.locator(`.save-control-JSON[id*="*${name}*"]`)

export const verdict = (page: Page, word: string): Promise<void> =>
  expect.poll(() => page.locator('#patOverallStatus').textContent(), soon).toBe(word)

export async function type(page: Page, name: string, text: string): Promise<void> {
  await field(page, name).fill(text)
  await field(page, name).press('Enter')
}

/** From the list of jobs, with tips and the question for cookies out of the way. */
export async function openApplianceJob(page: Page, name = 'Office appliances, Kestrel House'): Promise<void> {
  await page.getByText('Welcome to Orvanta').waitFor()
  await page.evaluate(() => {
    // biome-ignore lint/suspicious/noDocumentCookie: the page keeps its own consent this way
    document.cookie = 'cookieconsent=true;path=/'
    localStorage.setItem('viewedPopups', JSON.stringify(['welcome', 'navmenu']))
  })
  await page.reload()
  await page.getByText(name).first().click()
  await page.waitForURL('**/main_PAT*')
  await page.locator('#JsPlaceHolder14').waitFor()
}
