import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { openDemoJob, show, storedRows } from './demo-job.ts'

const field = (page: Page, name: string) => page.locator(`#JsPlaceHolder [id*="*${name}*"]`).first()

test('what is typed on a form is there after the page was lost', async () => {
  const { page, offline } = await openApp({ user: 'owner' })
  const { inspectionID, inspectionName } = await openDemoJob(page, 2)
  const extent = field(page, 'inspectionExtent')
  await expect.poll(() => extent.inputValue()).toContain('Fixed wiring')
  const boards = () => storedRows(page, 'board').then(({ length }) => length)
  await expect.poll(boards).toBe(3)

  await offline(true)
  const typed = 'Riser & <b>loft</b>, "north" side'
  await extent.click()
  await page.keyboard.press('Control+A')
  await page.keyboard.type(typed)
  await offline(false)
  // No other control was touched: the page goes with the last letter.
  await page.reload()
  await expect.poll(() => extent.inputValue()).toBe(typed)

  // A name is stored when it has been checked, at the latest when its form is opened again.
  await show(page, { currentBlock: 14 })
  const name = field(page, 'inspectionName')
  await expect.poll(() => name.inputValue()).toBe(inspectionName)
  // The device's calendar opens at its own field, which lies over the button.
  const placeOf = (selector: string) => page.locator(selector).first().boundingBox()
  expect(await placeOf('.calendar')).toEqual(await placeOf('.open-calendar'))
  await name.fill('Tannery Yard, west wing')
  await page.reload()
  await expect.poll(() => name.inputValue()).toBe('Tannery Yard, west wing')
  const stored = async () =>
    (await storedRows(page, 'inspection')).find((job) => job.inspectionID === inspectionID)?.inspectionName
  await expect.poll(stored).toBe('Tannery Yard, west wing')

  // The list comes when the user turns to it; a choice shows by its name on the next day, too.
  await show(page, { currentBlock: 1 })
  const previous = page.locator('.jsPreviousInspection')
  await previous.waitFor()
  await previous.focus()
  await previous.selectOption('17 Orchard Close')
  const chosen = async () => (await storedRows(page, 'inspectionJobData'))[0]?.previousInspectionID
  await expect.poll(chosen).toBe(1002)
  await page.reload()
  await expect.poll(() => previous.locator(':checked').textContent()).toBe('17 Orchard Close')
})
