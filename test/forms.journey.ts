import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openApp } from './app.ts'

type Row = Record<string, unknown>

/** Every row of a table of the record database, read in the page. */
const rows = (page: Page, store: string): Promise<Row[]> =>
  page.evaluate(async (name) => {
    const [database] = await indexedDB.databases()
    return new Promise<Row[]>((done) => {
      const opening = indexedDB.open(database?.name ?? '')
      opening.onsuccess = () => {
        const reading = opening.result.transaction(name).objectStore(name).getAll()
        reading.onsuccess = () => {
          done(reading.result)
          opening.result.close()
        }
      }
    })
  }, store)

/** Shows a block of the job, as its menus do. */
async function show(page: Page, keys: Row): Promise<void> {
  await page.evaluate((values) => {
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value))
  }, keys)
  await page.reload()
}

const field = (page: Page, name: string) => page.locator(`#JsPlaceHolder [id*="*${name}*"]`).first()

test('what is typed on a form is there after the page was lost', async () => {
  const { page, offline } = await openApp({ user: 'owner' })
  // The welcome is the last thing that a first login brings.
  await page.getByText('Welcome to Orvanta').waitFor()
  const job = (await rows(page, 'inspection')).find(({ inspectionID }) => inspectionID === 1001) ?? {}
  const { inspectionID, inspectionName, inspectionJobDataID, filterID } = job
  const ofJob = { inspectionID, inspectionName, inspectionJobDataID, filterID, newinspection: inspectionID }
  await show(page, { ...ofJob, viewedPopups: ['navmenu', 'boards', 'cct'], sPage: 'general', currentBlock: 2 })

  const extent = field(page, 'inspectionExtent')

  await expect.poll(() => extent.inputValue(), { timeout: 20_000 }).toContain('Fixed wiring')
  await expect.poll(async () => (await rows(page, 'board').catch(() => [])).length, { timeout: 20_000 }).toBe(3)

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
  await name.fill('Tannery Yard, west wing')
  await page.reload()
  await expect.poll(() => name.inputValue()).toBe('Tannery Yard, west wing')
  const stored = async () => (await rows(page, 'inspection')).find((each) => each.inspectionID === inspectionID)
  await expect.poll(async () => (await stored())?.inspectionName).toBe('Tannery Yard, west wing')
})
