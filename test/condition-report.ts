import type { Page } from 'playwright'
import { expect } from 'vitest'
import { arrive } from './new-job.ts'

/** All tables of the job that was opened are on the device. */
export const jobHasCome = (page: Page): Promise<void> =>
  expect.poll(() => page.evaluate(() => localStorage.newinspection)).toBe('""')

/** Opens the demonstration company's condition report from the list of jobs; all its tables are on the device then. */
export async function openReport(page: Page): Promise<void> {
  await arrive(page)
  await page.getByText('Unit 4, Tannery Yard').first().click()
  await page.locator('#JsPlaceHolder14').waitFor()
  await jobHasCome(page)
}

/** To a section of the job, from the menu at its side or, on a phone, above it. */
export async function goTo(page: Page, section: string): Promise<void> {
  if (await page.locator('#mobileShowNav').isVisible()) await page.locator('#mobileShowNav').click()
  await page.locator('#sideMenuDiv').getByText(section, { exact: true }).click()
}
