/*
 * Times four waits of a user in the browser and exports them as one list, each with a run that
 * gets a device from open and returns milliseconds. Two runs hand a timing function to the page,
 * so that clock and DOM are on the same side and no round trip to the driver is counted; the other
 * two take the driver's clock around a login, a download and a file input. Functions given to
 * page.evaluate travel as text, so they may use their argument and browser globals, but nothing
 * from this module.
 */
import type { Browser, Page } from 'playwright'
import { openDevice } from './device.ts'
import type { Measure } from './measure.ts'
import { chooseType } from './new-job.ts'
import { slowLine } from './slow-line.ts'

type Row = Record<string, unknown>

/** The lists stand and the welcome is read. */
async function showJobs(page: Page): Promise<void> {
  await page.getByText('Welcome to Orvanta').waitFor()
  await page.evaluate(() =>
    localStorage.setItem('viewedPopups', JSON.stringify(['welcome', 'navmenu', 'boards', 'cct', 'myprofile'])),
  )
  await page.click('#help-popup-modal .btn-blue')
  await page.locator('tr[id="inspection*1001"] .nameCell').waitFor()
}

/** From the click until the first form of the job has its values, in ms. Nothing is counted that a test driver adds. */
const timeFirstForm = (button: string) =>
  new Promise<number>((done) => {
    // The clock starts before the click, so the work that the click does at once is counted too.
    const start = performance.now()
    // Looks once per frame. A frame callback runs before the paint, so the time is taken in a
    // timer, which normally comes after the form has been drawn.
    const look = () =>
      document.querySelector('#JsPlaceHolder14') && !document.querySelector('.filling')
        ? setTimeout(() => done(performance.now() - start))
        : requestAnimationFrame(look)
    document.querySelector<HTMLElement>(button)?.click()
    requestAnimationFrame(look)
  })

const newJob: Measure = {
  what: 'New job, offline: from its name to its first form',
  unit: 'ms',
  promised: 500,
  promisedSlowed: 500,
  rounds: 3,
  run: async ({ open }) => {
    const { page, offline } = await open({ user: 'owner' })
    await showJobs(page)
    // The signal goes only after the lists stand, because they are loaded through it.
    await offline(true)
    await chooseType(page)
    await page.fill('#inspection-name-focus', 'Mill Lane')
    return page.evaluate(timeFirstForm, '.new-inspection-submit')
  },
}

/** From the click until the dialog offers the kinds of jobs, in ms. */
const timeDialog = () =>
  new Promise<number>((done, fail) => {
    const start = performance.now()
    // The same look per frame, but with an end: after 5000 ms the promise is rejected, and the
    // round fails with a reason instead of a number.
    const look = () => {
      if (document.querySelector('.btn-job-group-type')) setTimeout(() => done(performance.now() - start))
      else if (performance.now() - start > 5000) fail(new Error('the dialog did not open'))
      else requestAnimationFrame(look)
    }
    document.querySelector<HTMLElement>('.display-new-inspection-modal')?.click()
    requestAnimationFrame(look)
  })

const firstVisit: Measure = {
  what: 'New job, signal lost just after the first login: its dialog',
  unit: 'ms',
  promised: 500,
  promisedSlowed: 500,
  rounds: 3,
  run: async ({ open }) => {
    const { page, offline } = await open({ user: 'owner' })
    await page.locator('.display-new-inspection-modal').first().waitFor()
    // Here the signal goes as soon as the button stands, without waiting for the welcome or the
    // list of jobs as showJobs does.
    await offline(true)
    return page.evaluate(timeDialog)
  },
}

const slowStart: Measure = {
  what: 'First visit at 400 kbit/s and 300 ms: from the login to the list of jobs',
  unit: 'ms',
  promised: 12_000,
  rounds: 3,
  run: async ({ open }) => {
    const { context, standin } = await open()
    // The rate is in bytes per second: 50,000 times 8 bits are the 400 kbit/s of the title.
    const line = await slowLine(standin.address, { rate: 50_000, delay: 300 })
    // The first device only lends its browser and its service. The second one gets the same
    // service with the address replaced, so that its traffic takes the slow line.
    const device = await openDevice(context.browser() as Browser, { ...standin, address: line.address })
    try {
      // The device is open by now, so what its opening took is not counted.
      const start = Date.now()
      await device.login('owner')
      await device.page.locator('tr.inspection-link').first().waitFor()
      return Date.now() - start
    } finally {
      await device.context.close()
      line.close()
    }
  },
}

const tables = ['board', 'circuit', 'inspectionJobData', 'supply', 'test']

/** Every row of the job's tables, and its lists. */
const readJob = async (stores: string[]) => {
  const database = await new Promise<IDBDatabase>((done) => {
    const opening = indexedDB.open('newDatabase')
    opening.onsuccess = () => done(opening.result)
  })
  // One transaction per table. Promise.all keeps the order of the stores and getAll the order of
  // the keys, so equal contents give equal text.
  const rowsOf = (store: string) =>
    new Promise<unknown[]>((done) => {
      const reading = database.transaction(store).objectStore(store).getAll()
      reading.onsuccess = () => done(reading.result)
    })
  const rows = await Promise.all(stores.map(rowsOf))
  database.close()
  // Two jobs are equal when these strings are equal, so the order of the fields within a row
  // counts as well.
  return JSON.stringify([rows, ...['rcd', 'observation', 'scheduleInspection'].map((key) => localStorage.getItem(key))])
}

/** Makes the open job a large one, from copies of its own first records. */
const enlarge = async ([boards, circuits]: [number, number]) => {
  const database = await new Promise<IDBDatabase>((done) => {
    const opening = indexedDB.open('newDatabase')
    opening.onsuccess = () => done(opening.result)
  })
  const multiply = (store: string, count: number, change: (row: Row, i: number) => Row) =>
    new Promise<void>((done, fail) => {
      const transaction = database.transaction(store, 'readwrite')
      const holder = transaction.objectStore(store)
      const reading = holder.getAll()
      reading.onsuccess = () => {
        // Begins at the number of rows that are there: with 3 boards and a count of 50 it adds
        // numbers 3 to 49. The puts are made inside the callback, while the transaction is still
        // active.
        for (let i = reading.result.length; i < count; i += 1) holder.put(change({ ...reading.result[0] }, i))
      }
      // Waits for the whole transaction, not for the last put, so the rows are committed before
      // the next step reads them.
      transaction.oncomplete = () => done()
      transaction.onabort = () => fail(transaction.error)
    })
  await multiply('board', boards, (row, i) => ({ ...row, boardID: `board ${i}`, boardName: `DB ${i}` }))
  // Spreads the circuits over 50 board numbers: circuit 57 names board 7, and so does circuit 107.
  await multiply('circuit', circuits, (row, i) => ({ ...row, circuitID: `circuit ${i}`, boardID: `board ${i % 50}` }))
  database.close()
}

const file: Measure = {
  what: 'Job with 50 boards and 1,000 circuits saved to its file and loaded again, equal in every field',
  unit: 'ms',
  promised: 2000,
  rounds: 3,
  run: async ({ open }) => {
    const { page, offline } = await open({ user: 'owner' })
    await showJobs(page)
    await page.locator('tr[id="inspection*1001"] .nameCell').click()
    await page.waitForFunction(() => localStorage.getItem('newinspection') === '""')
    await page.evaluate(enlarge, [50, 1000] as [number, number])
    await offline(true)
    const before = await page.evaluate(readJob, tables)

    await page.click('#jobButton')
    const saveStart = Date.now()
    // The wait for the download is set up before the click, or a quick one could be missed.
    const [download] = await Promise.all([page.waitForEvent('download'), page.click('.save-job-file')])
    // The path is given once the download has finished, so the writing of the file belongs to the
    // time.
    const path = await download.path()
    const saved = Date.now() - saveStart

    // A second press of the same button within half a second counts as a slip of the hand.
    await page.waitForTimeout(600)
    await page.click('#jobButton')
    await page.click('#navButtonBar .open-job-file')
    const input = page.locator('#import-local-job-name')
    await input.waitFor()
    // Holds the node itself, because the page drawn anew has one with the same id. Loading has
    // ended when this node has left the document and nothing is being filled.
    const form = await page.locator('#JsPlaceHolder14').elementHandle()
    const loadStart = Date.now()
    await input.setInputFiles(path)
    // The same page is drawn anew, from the records of the file.
    await page.waitForFunction((old) => !old?.isConnected && !document.querySelector('.filling'), form)
    const loaded = Date.now() - loadStart
    // Compared after the clock has stopped. A difference throws, so a quick but incomplete load
    // never yields a time.
    if ((await page.evaluate(readJob, tables)) !== before) throw new Error('the loaded job differs from the saved one')
    // The pause and the clicks between saving and loading are in neither part of the sum.
    return saved + loaded
  },
}

export const jobMeasures: readonly Measure[] = [newJob, firstVisit, slowStart, file]
