/*
 * Measures how quickly long tables answer: the lists of jobs and appliances, one changed reading
 * among many circuits, and a search in the contacts. Each measure opens the app with many rows,
 * waits until they are stored on the device, brings up the table and then times it inside the
 * page, so that the way between test and browser does not count. The functions handed to evaluate
 * run in the page and can use nothing of this module but what they get as their argument.
 */
import type { Page } from 'playwright'
import { openDemoJob, type Row, show, storedRows } from './demo-job.ts'
import type { Bench, Measure } from './measure.ts'
import { arrive } from './new-job.ts'

/**
 * More rows than asked for are fine, since a store may hold others already. The store is read at
 * least once and then every 250 ms until the minute is over.
 */
export async function waitForRows(page: Page, store: string, count: number): Promise<void> {
  const deadline = Date.now() + 60_000
  while ((await storedRows(page, store)).length < count) {
    if (Date.now() > deadline) throw new Error(`the records of ${store} did not arrive within a minute`)
    await page.waitForTimeout(250)
  }
}

/**
 * A row whose key is already in the store is replaced, any other is added. The promise waits for
 * the whole transaction and not for the single puts, so whoever reads next finds all rows.
 */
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

interface List {
  link: string
  block: number
  rows: number
}

interface Opening {
  /** Ms until rows fill the screen and the lowest of them has opened its menu at a tap. */
  answer: number
  /** Ms of the longest block of the page until the last row is there. */
  block: number
}

/**
 * Opens a list by its link and takes both figures from that one opening. The observers stand
 * before the click, so nothing that the click sets off is missed. The answer is taken before the
 * wait for the last row, so a list may go on filling after it has answered.
 */
const timeList = async ({ link, block, rows }: List): Promise<Opening> => {
  const blocks: number[] = []
  // Browsers report a task as long only from 50 ms on, so shorter ones never appear among the
  // blocks.
  const watch = (entries: PerformanceEntryList) => blocks.push(...entries.map(({ duration }) => duration))
  const observer = new PerformanceObserver((list) => watch(list.getEntries()))
  observer.observe({ type: 'longtask' })
  // A finger stays about as long on what it taps; the time counts from its leaving.
  const opener = document.querySelector<HTMLElement>(link)
  // The app may already act when the finger comes down, and a click made by script brings no such
  // event of its own.
  opener?.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
  await new Promise((done) => setTimeout(done, 80))
  const start = performance.now()
  const frame = () => new Promise((done) => requestAnimationFrame(done))
  // Looks once per frame and gives up 10 s after the start of the whole opening, not of this wait.
  const until = async <Found>(what: string, find: () => Found | null | undefined | false): Promise<Found> => {
    for (;;) {
      const found = find()
      if (found) return found
      if (performance.now() - start > 10_000) throw new Error(`after 10 s the list has no ${what}`)
      await frame()
    }
  }
  const list = `#JsPlaceHolder${block} tbody > tr`

  // Asking in every frame would have the page draw frames that nobody sees.
  const listed = new Promise<void>((done) => {
    const watcher = new MutationObserver(() => {
      if (!document.querySelector(list)) return
      watcher.disconnect()
      done()
    })
    watcher.observe(document.body, { childList: true, subtree: true })
  })
  opener?.click()
  await listed
  // A page may have a bar at its lower edge.
  const heights = Array.from({ length: 16 }, (_, i) => innerHeight - 10 * (i + 1))
  // The heights go up from the lower edge in steps of 10 px: in a window of 900 px from 890 to
  // 740. The first that hits a row of the list gives the lowest row in sight, and a bar of up to
  // about 150 px is stepped over.
  const lowest = await until('row at the lower edge', () =>
    heights.map((y) => document.elementFromPoint(innerWidth / 2, y)?.closest(list)).find(Boolean),
  )
  const button = lowest.querySelector<HTMLElement>('.dropdown-toggle')
  button?.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
  button?.click()
  await until('open menu', () => lowest.querySelector('.dropdown.open [role="menuitem"]'))
  // The frame in which it opened is painted.
  await new Promise((done) => setTimeout(done))
  const answer = performance.now() - start
  // Rows must not be larger than what the list really shows, or this wait runs into its 10 s.
  await until('last row', () => document.querySelectorAll(list).length >= rows)
  await frame()
  // The task that added the last rows has to end before it can be reported. What the observer
  // holds by then but has not handed over is fetched with takeRecords.
  await new Promise((done) => setTimeout(done, 100))
  watch(observer.takeRecords())
  // The 0 covers an opening without any long task, where the maximum of nothing would be
  // -Infinity.
  return { answer, block: Math.max(0, ...blocks) }
}

/** The same list is judged by its answer and by its longest block. */
const listMeasures = (
  what: string,
  rounds: number,
  openings: (bench: Bench) => Promise<Opening[]>,
): readonly Measure[] => [
  {
    what: `${what}: a row of the first screenful answers`,
    unit: 'ms',
    promised: 300,
    promisedSlowed: 300,
    rounds,
    // This measure and the next each do the openings for themselves, so their figures come from
    // different runs.
    run: async (bench) => (await openings(bench)).map(({ answer }) => answer),
  },
  {
    what: `${what}: longest block until the last row`,
    unit: 'ms',
    promised: 200,
    promisedSlowed: 200,
    rounds,
    run: async (bench) => (await openings(bench)).map(({ block }) => block),
  },
]

const jobs = 1000

const jobList = listMeasures(`List of ${jobs.toLocaleString('en')} jobs`, 3, async ({ open }) => {
  const { page } = await open({ user: 'owner', seeds: { jobs } })
  await page.getByText('Welcome to Orvanta').waitFor()
  await waitForRows(page, 'inspection', jobs)
  const openings: Opening[] = []
  // The list is shown once without being timed. Each timed opening then starts from another page,
  // block 119, and comes back by the link.
  await show(page, { viewedPopups: ['welcome', 'navmenu'] })
  await page.locator('#JsPlaceHolder56 tbody > tr').first().waitFor()
  for (let i = 0; i < 3; i += 1) {
    await page.evaluate(() => document.querySelector<HTMLElement>('.changePageFAQ')?.click())
    await page.locator('#JsPlaceHolder119').waitFor()
    // What the change of page still has to do should be over before the watch for long tasks
    // begins.
    await page.waitForTimeout(600)
    openings.push(await page.evaluate(timeList, { link: '.changePageO', block: 56, rows: jobs }))
  }
  return openings
})

const appliances = 1000

const applianceList = listMeasures(`List of ${appliances.toLocaleString('en')} appliances`, 1, async ({ open }) => {
  const { page } = await open({ user: 'owner', seeds: { appliances } })
  await arrive(page)
  await page.getByText('School appliances').first().click()
  await page.waitForURL('**/main_PAT*')
  await waitForRows(page, 'test', appliances)
  const openings: Opening[] = []
  for (let i = 0; i < 5; i += 1) {
    // The id holds an asterisk, which a plain id selector would not take; the link below is put in
    // an attribute selector for the same reason.
    await page.evaluate(() => document.getElementById('menuItemDetails*14')?.click())
    await page.locator('#JsPlaceHolder14').waitFor()
    await page.waitForTimeout(600)
    openings.push(await page.evaluate(timeList, { link: '[id="menuItemList*"]', block: 180, rows: appliances }))
  }
  return openings
})

/** Ms from the new text of a cell until the page is laid out again, its row judged anew. */
const timeCell = async (at: number) => {
  // The position counts all cells of this field in the document from 0.
  const cell = document.querySelectorAll('[id*="*circuitMaxMeasEarthFaultLoopImp*"]')[at]
  if (!cell) throw new Error('the table has no such cell')
  const start = performance.now()
  // The cell at 3 gets 9.3, the one at 999 gets 9.999. Each has to be a failing reading, as the
  // check at the end relies on it.
  cell.textContent = `9.${at}`
  // Observers of the document are called before the code goes on after this line. Asking for the
  // rectangle then forces the layout, so both fall into the measured time.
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
    // Only a circuit with a value in circuitMaxZsPerm will do as the pattern for the copies. All
    // of them keep its boardID, so they land on one board.
    const [circuit = {}] = (await storedRows(page, 'circuit')).filter(({ circuitMaxZsPerm }) => circuitMaxZsPerm)
    const copies = Array.from({ length: circuits }, (_, i) => ({
      ...circuit,
      circuitID: `way ${i}`,
      circuitNo: `${i}`,
    }))
    await putRows(page, 'circuit', copies)
    await show(page, { sPage: 'boardDetails', currentBlock: 131, boardID: circuit.boardID })
    // Counted from 0, this is the thousandth row. It lies far below the screen, so being in the
    // document is enough.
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

/** From the click on the search until only what was found is shown, in ms. */
const timeSearch = (term: string) =>
  new Promise<number>((done, fail) => {
    const start = performance.now()
    const look = () => {
      const rows = [...document.querySelectorAll('#JsPlaceHolder42 tbody > tr')]
      // The term has to be in lower case, as only the text of the rows is lowered. An empty table
      // does not count as found, although every() would be true for it.
      const isFound = rows.length > 0 && rows.every((row) => row.textContent?.toLowerCase().includes(term))
      // The timeout lets the frame with the result be painted before the clock is read.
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
    // Typing stays outside the figure, which starts at the click on the search button. Each term
    // must be found among the seeded contacts, or the search fails after 10 s.
    for (const term of ['kit joyce', 'alma gale', 'femi holt', 'cora baines', 'hugh ingram']) {
      // As fast as a quick hand types on a phone.
      await page.fill('#contactPageSearchInput', '')
      await page.locator('#contactPageSearchInput').pressSequentially(term, { delay: 100 })
      figures.push(await page.evaluate(timeSearch, term))
    }
    return figures
  },
}

export const tableMeasures: readonly Measure[] = [...jobList, ...applianceList, oneCell, contactSearch]
