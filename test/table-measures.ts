import type { Page } from 'playwright'
import { openDemoJob, type Row, show, storedRows } from './demo-job.ts'
import type { Measure } from './measure.ts'
import { arrive } from './new-job.ts'

export async function waitForRows(page: Page, store: string, count: number): Promise<void> {
  const deadline = Date.now() + 60_000
  while ((await storedRows(page, store)).length < count) {
    if (Date.now() > deadline) throw new Error(`the records of ${store} did not arrive within a minute`)
    await page.waitForTimeout(250)
  }
}

export const putRows = (page: Page, store: string, rows: Row[]) =>
  page.evaluate(
    ([name, records]) =>
      new Promise<void>((done, fail) => {
        const opening = indexedDB.open('newDatabase')
        opening.onsuccess = () => {
          const writing = opening.result.transaction(name, 'readwrite')
          for (const record of records) writing.objectStore(name).put(record)
          writing.oncomplete = () => {
            opening.result.close()
            done()
          }
          writing.onabort = () => fail(writing.error)
        }
      }),
    [store, rows] as const,
  )

/** Opens a list and tells how many ms pass until it has its rows and the page can answer. */
const timeList = ({ link, block, rows }: { link: string; block: number; rows: number }) =>
  new Promise<number>((done, fail) => {
    const start = performance.now()
    const look = () => {
      const shown = document.querySelectorAll(`#JsPlaceHolder${block} tbody > tr`).length
      if (shown >= rows) setTimeout(() => done(performance.now() - start))
      else if (performance.now() - start > 10_000) fail(new Error(`the list has ${shown} rows, not ${rows}`))
      else requestAnimationFrame(look)
    }
    document.querySelector<HTMLElement>(link)?.click()
    requestAnimationFrame(look)
  })

const jobs = 1000

const longList: Measure = {
  what: `List of ${jobs.toLocaleString('en')} jobs drawn`,
  unit: 'ms',
  promised: 300,
  promisedSlowed: 300,
  rounds: 3,
  run: async ({ open }) => {
    const { page } = await open({ user: 'owner', seeds: { jobs } })
    await page.getByText('Welcome to Orvanta').waitFor()
    await waitForRows(page, 'inspection', jobs)
    const stored = await storedRows(page, 'inspection')
    await putRows(
      page,
      'inspection',
      stored.map((job) => ({ ...job, inspectionStatus: 'O' })),
    )
    const figures: number[] = []
    await show(page, { viewedPopups: ['welcome', 'navmenu'] })
    await page.locator('#JsPlaceHolder56 tbody > tr').first().waitFor()
    for (let i = 0; i < 3; i += 1) {
      await page.evaluate(() => document.querySelector<HTMLElement>('.changePageFAQ')?.click())
      await page.locator('#JsPlaceHolder119').waitFor()
      await page.waitForTimeout(600)
      figures.push(await page.evaluate(timeList, { link: '.changePageO', block: 56, rows: jobs }))
    }
    return figures
  },
}

const appliances = 1000

const applianceList: Measure = {
  what: `List of ${appliances.toLocaleString('en')} appliances drawn`,
  unit: 'ms',
  promised: 300,
  promisedSlowed: 300,
  rounds: 1,
  run: async ({ open }) => {
    const { page } = await open({ user: 'owner', seeds: { appliances } })
    await arrive(page)
    await page.getByText('School appliances').first().click()
    await page.waitForURL('**/main_PAT*')
    await waitForRows(page, 'test', appliances)
    const figures: number[] = []
    for (let i = 0; i < 5; i += 1) {
      await page.evaluate(() => document.getElementById('menuItemDetails*14')?.click())
      await page.locator('#JsPlaceHolder14').waitFor()
      await page.waitForTimeout(600)
      figures.push(await page.evaluate(timeList, { link: '[id="menuItemList*"]', block: 180, rows: appliances }))
    }
    return figures
  },
}

/** Ms from the new text of a cell until the page is laid out again, its row judged anew. */
const timeCell = async (at: number) => {
  const cell = document.querySelectorAll('[id*="*circuitMaxMeasEarthFaultLoopImp*"]')[at]
  if (!cell) throw new Error('the table has no such cell')
  const start = performance.now()
  cell.textContent = `9.${at}`
  await Promise.resolve()
  document.body.getBoundingClientRect()
  const passed = performance.now() - start
  if (!cell.closest('.reading-fail')) throw new Error('the failing reading was not marked')
  return passed
}

const circuits = 1000

const oneCell: Measure = {
  what: `One reading changed in a table of ${circuits.toLocaleString('en')} circuits`,
  unit: 'ms',
  promised: 12,
  promisedSlowed: 16,
  rounds: 1,
  run: async ({ open }) => {
    const { page } = await open({ user: 'owner' })
    await openDemoJob(page, 90)
    await waitForRows(page, 'circuit', 10)
    const [circuit = {}] = (await storedRows(page, 'circuit')).filter(({ circuitMaxZsPerm }) => circuitMaxZsPerm)
    const copies = Array.from({ length: circuits }, (_, i) => ({
      ...circuit,
      circuitID: `way ${i}`,
      circuitNo: `${i}`,
    }))
    await putRows(page, 'circuit', copies)
    await show(page, { sPage: 'boardDetails', currentBlock: 131, boardID: circuit.boardID })
    await page
      .locator('tr.circuit-link')
      .nth(circuits - 1)
      .waitFor({ state: 'attached' })
    const figures: number[] = []
    for (const at of [3, 40, 180, 500, 999]) {
      await page.waitForTimeout(300)
      figures.push(await page.evaluate(timeCell, at))
    }
    return figures
  },
}

/** Searches the address book and tells how many ms pass until only what was found is shown. */
const timeSearch = (term: string) =>
  new Promise<number>((done, fail) => {
    const box = document.querySelector<HTMLInputElement>('#contactPageSearchInput')
    if (!box) return fail(new Error('the address book has no search'))
    box.value = term
    const start = performance.now()
    const look = () => {
      const rows = [...document.querySelectorAll('#JsPlaceHolder42 tbody > tr')]
      const isFound = rows.length > 0 && rows.every((row) => row.textContent?.toLowerCase().includes(term))
      if (isFound) setTimeout(() => done(performance.now() - start))
      else if (performance.now() - start > 10_000) fail(new Error(`${rows.length} rows do not all hold ${term}`))
      else requestAnimationFrame(look)
    }
    document.querySelector<HTMLElement>('.contactPageSearchButton')?.click()
    requestAnimationFrame(look)
  })

const contacts = 5000

const contactSearch: Measure = {
  what: `${contacts.toLocaleString('en')} contacts searched`,
  unit: 'ms',
  promised: 200,
  promisedSlowed: 300,
  rounds: 1,
  run: async ({ open }) => {
    const { page } = await open({ user: 'owner', seeds: { contacts } })
    await page.getByText('Welcome to Orvanta').waitFor()
    await waitForRows(page, 'masterPerson', contacts)
    await show(page, { viewedPopups: ['welcome', 'navmenu'], sPage: 'persons', currentBlock: 42 })
    await page.locator('#JsPlaceHolder42 tbody > tr').first().waitFor()
    const figures: number[] = []
    for (const term of ['kit joyce', 'alma gale', 'femi holt', 'cora baines', 'hugh ingram']) {
      await page.waitForTimeout(600)
      figures.push(await page.evaluate(timeSearch, term))
    }
    return figures
  },
}

export const tableMeasures: readonly Measure[] = [longList, applianceList, oneCell, contactSearch]
