/*
 * Times the app in a browser against its promises and gathers the checks in one list. The rows
 * written here open a device on their bench, then take the figure from a function run inside the
 * page, from the clock of the test, or from the sizes of built scripts. Functions handed to the
 * page are sent as text, so they can use their argument and the page's globals but nothing of this
 * module. Figures are raw; judging them against the promise is left to whoever runs the list.
 */
import { readFileSync } from 'node:fs'
import { gzipSync } from 'node:zlib'
import { filesAreKept } from './files-kept.ts'
import { jobMeasures } from './job-measures.ts'
import { countRows, type Measure, waitFor } from './measure.ts'
import { openStoredJob } from './open-job.ts'
import { syncMeasure } from './sync-measure.ts'
import { tableMeasures } from './table-measures.ts'
import { testerMeasures } from './tester-measures.ts'
import { openUnwatched } from './unwatched-page.ts'

/** Longest stretch in which the page could not answer, in ms. Call it before the work and again after it. */
const watchBlocks = () => {
  const page = window as unknown as { longestBlock: number }
  page.longestBlock = 0
  // Long tasks are reported from about 50 ms on, so a page whose tasks are all shorter keeps its
  // 0.
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) page.longestBlock = Math.max(page.longestBlock, duration)
  }).observe({ type: 'longtask', buffered: true })
}

/** Clicks, and tells how many ms pass until the page shows what it leads to. */
const timeMove = ([click, shown]: [click: string, shown: string]) =>
  new Promise<number>((done) => {
    // The clock starts before the click, so what the click handlers do at once is counted too.
    const start = performance.now()
    const look = () =>
      document.querySelector(shown) && !document.querySelector('.filling')
        ? setTimeout(() => done(performance.now() - start))
        : requestAnimationFrame(look)
    document.querySelector<HTMLElement>(click)?.click()
    requestAnimationFrame(look)
  })

/**
 * timeEdit repeats this id as 1001, because it runs in the page and cannot see the constant.
 * Change both together.
 */
const job = { inspectionID: 1001, inspectionName: 'Unit 4, Tannery Yard', filterID: 0 }

/** A round trip of moves within the open job, or out of it and back. */
const moves =
  (...steps: [click: string, shown: string][]): Measure['run'] =>
  async ({ open }) => {
    const { page } = await open({ user: 'owner' })
    await openStoredJob(page, job)
    const figures: number[] = []
    // Three laps on one page, strictly one step after another: three steps give nine figures, two
    // give six. The last step must end where the first begins, or the second lap finds nothing to
    // click.
    for (const step of [...steps, ...steps, ...steps]) figures.push(await page.evaluate(timeMove, step))
    return figures
  }

/** Types into a text box of the job and tells how many ms pass until the device holds the text. */
const timeEdit = async (text: string): Promise<number> => {
  const boxes = document.querySelectorAll<HTMLInputElement>('#JsPlaceHolder14 input[type=text][id*="*3*inspection"]')
  // offsetParent is null for a box that is not displayed, so the choice falls on one a user could
  // type into.
  const box = [...boxes].find(({ readOnly, disabled, offsetParent }) => !readOnly && !disabled && offsetParent)
  if (!box) throw new Error('the page shows no text box of the job')
  // The id is cut at its asterisks and its third part names the field: a*b*c*3*inspection gives c.
  const field = box.id.split('*')[2] ?? ''
  const answer = <T>(request: IDBRequest<T>) =>
    new Promise<T>((done, fail) => {
      request.onsuccess = () => done(request.result)
      request.onerror = () => fail(request.error)
    })
  const [database] = await indexedDB.databases()
  const opened = await answer(indexedDB.open(database?.name ?? ''))
  // Each question opens a transaction of its own, since an IndexedDB transaction ends by itself
  // once no request is pending.
  const stored = () => answer(opened.transaction('inspection').objectStore('inspection').get(1001))

  box.focus()
  // Opening the database and focusing the box are done by now and stay out of the figure.
  const start = performance.now()
  box.value = text
  // A value set by script raises no events, so both that typing and leaving the box would cause
  // are sent by hand.
  box.dispatchEvent(new InputEvent('input', { bubbles: true }))
  box.dispatchEvent(new Event('change', { bubbles: true }))
  while ((await stored())?.[field] !== text)
    if (performance.now() - start > 5000) throw new Error(`${field} was not stored`)
  const passed = performance.now() - start
  opened.close()
  return passed
}

const contacts = 10_000

export const measures: Measure[] = [
  {
    what: 'A field edit stored on the device',
    unit: 'ms',
    promised: 50,
    promisedSlowed: 50,
    rounds: 3,
    run: async ({ open }) => {
      const { page } = await open({ user: 'owner' })
      await openStoredJob(page, job)
      const figures: number[] = []
      // Five different texts, because timeEdit stops as soon as the stored field equals its text:
      // a repeated one would be found at once and measure nothing.
      for (const text of ['first', 'second', 'third', 'fourth', 'fifth'])
        figures.push(await page.evaluate(timeEdit, text))
      return figures
    },
  },
  {
    what: 'Form page of a job drawn',
    unit: 'ms',
    promised: 100,
    promisedSlowed: 100,
    rounds: 3,
    run: moves(['.next-btn', '#JsPlaceHolder0'], ['.next-btn', '#JsPlaceHolder1'], ['.gen14', '#JsPlaceHolder14']),
  },
  {
    what: 'Page switch, out of the job and back',
    unit: 'ms',
    promised: 200,
    rounds: 3,
    run: moves(['.changePageFAQ', '#JsPlaceHolder119'], ['.changePageJ', '#JsPlaceHolder14']),
  },
  {
    what: 'Later visit without a connection, until the page answers',
    unit: 'ms',
    promised: 1000,
    rounds: 3,
    run: async ({ open }) => {
      const device = await open()
      // The files must be on the device before the connection goes, or the login page could not
      // load at all.
      await filesAreKept(device)
      await device.offline(true)
      // The clock of the test, not of the page: performance.now starts again with each document.
      const start = Date.now()
      await device.page.goto('/login.html')
      await device.page.locator('#moveToOnlineLogin').waitFor()
      return Date.now() - start
    },
  },
  {
    what: 'Scripts of the login page, compressed',
    unit: 'kB',
    promised: 150,
    rounds: 1,
    run: async ({ open, app }) => {
      const device = await open()
      await device.page.waitForLoadState('networkidle')
      const scripts = await device.page.evaluate(() =>
        performance
          .getEntriesByType('resource')
          .map(({ name }) => new URL(name).pathname)
          .filter((path) => path.endsWith('.js')),
      )
      // The set counts a script once even if it was fetched twice. Sizes come from the built
      // files, compressed here, not from what went over the wire.
      const sizes = [...new Set(scripts)].map((path) => gzipSync(readFileSync(app + path)).length)
      return sizes.reduce((sum, size) => sum + size, 0) / 1024
    },
  },
  {
    what: `${contacts.toLocaleString('en')} downloaded rows stored: longest block of the page`,
    unit: 'ms',
    promised: 200,
    promisedSlowed: 200,
    rounds: 3,
    run: async ({ open, slowdown }) => {
      const { context, standin } = await open({ seeds: { contacts } })
      const device = await openUnwatched(context, standin, { slowdown, before: watchBlocks })
      await device.login()
      await waitFor('the download', async () => (await device.evaluate(countRows, 'masterPerson')) >= contacts)
      // What follows the storing counts, too: the dialog of the download closes some seconds after the last row.
      await new Promise((resolve) => setTimeout(resolve, 8000))
      // 0 means that no long task was seen; undefined means that watchBlocks never ran in this
      // document, which must not pass for a good figure.
      const longest = await device.evaluate(() => (window as unknown as { longestBlock?: number }).longestBlock)
      if (longest === undefined) throw new Error('nobody watched the page')
      return longest
    },
  },
  ...jobMeasures,
  ...tableMeasures,
  ...testerMeasures,
  syncMeasure,
]
