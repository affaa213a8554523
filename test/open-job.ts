import type { Page } from 'playwright'

interface StoredJob {
  inspectionID: number
  inspectionName: string
  filterID: number
  [field: string]: unknown
}

/** Puts a job on the device and opens it, as the jobs list does, without asking the service. */
export async function openStoredJob(page: Page, job: StoredJob): Promise<void> {
  await page.waitForFunction(() => document.querySelector('#tleHeader')?.textContent)
  await page.evaluate(async (record) => {
    const [database] = await indexedDB.databases()
    await new Promise<void>((done, fail) => {
      const opening = indexedDB.open(database?.name ?? '')
      opening.onerror = () => fail(opening.error)
      opening.onsuccess = () => {
        const writing = opening.result.transaction('inspection', 'readwrite')
        writing.objectStore('inspection').put(record)
        writing.oncomplete = () => {
          opening.result.close()
          done()
        }
      }
    })
    const keys = {
      inspectionID: record.inspectionID,
      inspectionName: record.inspectionName,
      filterID: record.filterID,
      sPage: 'general',
      currentBlock: 14,
      // Tips and the question for cookies have tests of their own.
      viewedPopups: ['welcome', 'navmenu', 'boards', 'cct', 'myprofile', 'companyprofile'],
    }
    // biome-ignore lint/suspicious/noDocumentCookie: the page keeps its own consent this way
    document.cookie = 'cookieconsent=true;path=/'
    for (const [key, value] of Object.entries(keys)) localStorage.setItem(key, JSON.stringify(value))
  }, job)
  await page.reload()
  await page.locator('#JsPlaceHolder14').waitFor()
}
