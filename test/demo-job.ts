import type { Page } from 'playwright'

export type Row = Record<string, unknown>

/** In the page: every row of a table of the record database. */
export const rowsOf = (name: string): Promise<Row[]> =>
  new Promise((done) => {
    const opening = indexedDB.open('newDatabase')
    opening.onsuccess = () => {
      const reading = opening.result.transaction(name).objectStore(name).getAll()
      reading.onsuccess = () => {
        done(reading.result)
        opening.result.close()
      }
    }
  })

export const storedRows = (page: Page, store: string): Promise<Row[]> => page.evaluate(rowsOf, store)

/** Sets what the screens go by and draws the page anew. */
export async function show(page: Page, keys: Row): Promise<void> {
  await page.evaluate((values) => {
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value))
  }, keys)
  await page.reload()
}

/** Opens a section of the service's demonstration job after a first login, its tables still to come. */
export async function openDemoJob(page: Page, currentBlock: number): Promise<Row> {
  // The welcome is the last thing that a first login brings.
  await page.getByText('Welcome to Orvanta').waitFor()
  const job = (await storedRows(page, 'inspection')).find(({ inspectionID }) => inspectionID === 1001) ?? {}
  const { inspectionID, inspectionName, inspectionJobDataID, filterID } = job
  await show(page, {
    ...{ inspectionID, inspectionName, inspectionJobDataID, filterID, newinspection: inspectionID },
    ...{ sPage: 'general', currentBlock, viewedPopups: ['navmenu', 'boards', 'cct'] },
  })
  return job
}
