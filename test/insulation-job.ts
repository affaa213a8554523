import type { Locator, Page } from 'playwright'
import { regionConst } from '#ground/config/region-ids.ts'
import { goTo } from './condition-report.ts'
import { show } from './demo-job.ts'
import type { Device } from './device.ts'
import { arrive, create } from './new-job.ts'

export const rows = (page: Page): Locator => page.locator('table[data-kind] > tbody > tr')
export const row = (page: Page, name: string): Locator =>
  rows(page).filter({ has: page.getByText(name, { exact: true }) })

export async function leaveCellar(page: Page, offline: Device['offline']): Promise<void> {
  const line = (text: string) => page.locator('.sync-state', { hasText: text }).first().waitFor({ state: 'attached' })
  await line('to send')
  await offline(false)
  await line('All sent')
}

export async function createInsulationJob(page: Page): Promise<void> {
  await arrive(page)
  // The kinds of job follow the company's region.
  await show(page, { regionID: regionConst.UKHV })
  await create(page, 'DCIR', 'Pump house')
  // A new job whose first sending is cut off waits for the next minute.
  await page.waitForFunction(() => Number(localStorage.inspectionID) > 0)
  await goTo(page, 'Assets and Tests')
}
