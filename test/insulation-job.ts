import type { Locator, Page } from 'playwright'
import { expect } from 'vitest'
import { regionConst } from '#ground/config/region-ids.ts'
import type { App } from './app.ts'
import { goTo } from './condition-report.ts'
import type { Device } from './device.ts'
import { arrive, create } from './new-job.ts'

export const rows = (page: Page): Locator => page.locator('table[data-kind] > tbody > tr')
export const row = (page: Page, name: string): Locator =>
  rows(page).filter({ has: page.getByText(name, { exact: true }) })

export async function leaveCellar(page: Page, offline: Device['offline']): Promise<void> {
  const line = (text: string) =>
    expect.poll(() => page.locator('.sync-state', { hasText: text }).count()).toBeGreaterThan(0)
  await line('to send')
  await offline(false)
  await line('All sent')
}

export async function createInsulationJob({ page, standin }: Pick<App, 'page' | 'standin'>): Promise<void> {
  // The kinds of job follow the company's region.
  const company = standin.service.accounts.company(1)
  if (company) company.regionID = regionConst.UKHV
  await arrive(page)
  await page.waitForFunction((region) => localStorage.regionID === String(region), regionConst.UKHV)
  await create(page, 'DCIR', 'Pump house')
  // A new job whose first sending is cut off waits for the next minute.
  await page.waitForFunction(() => Number(localStorage.inspectionID) > 0)
  await goTo(page, 'Assets and Tests')
}

export const field = (page: Page, name: string): Locator => page.locator(`[id*="*${name}*"]`).first()

export async function openTestsOf(page: Page, job: string, asset: string): Promise<void> {
  await arrive(page)
  await page.getByText(job).first().click()
  await page.locator('#JsPlaceHolder14').waitFor()
  await goTo(page, 'Assets and Tests')
  await row(page, asset).locator('[id$="*Test"]').click()
}

export async function openTest(page: Page, name: string): Promise<void> {
  await row(page, name).locator('.nameCell').click()
  await expect.poll(() => field(page, 'testName').inputValue()).toBe(name)
}

export async function addTest(page: Page, name: string): Promise<void> {
  await page.locator('.display-new-test-modal').click()
  await page.fill('#test-name-focus', name)
  await page.keyboard.press('Enter')
}

/** The open job's report as a PDF. */
export async function printReport({ page, context, standin }: App): Promise<Buffer> {
  await context.addCookies([{ name: 'editProfilePopup', value: 'true', url: standin.address }])
  await goTo(page, 'Preview Report')
  await page.getByLabel('Report', { exact: true }).selectOption({ index: 0 })
  await page.locator('#previewReportTop').dispatchEvent('click')
  const address = await page.locator('iframe.embedPDF').getAttribute('src', { timeout: 90_000 })
  return (await page.request.get(address ?? '')).body()
}
