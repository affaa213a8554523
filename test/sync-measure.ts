import { countRows, type Measure, waitFor } from './measure.ts'
import { openUnwatched, type UnwatchedPage } from './unwatched-page.ts'

const contacts = 10_000

/** Gives every contact of the device another town, as edits do: with a new stamp and the table's counter moved on. */
const moveContacts = (table: number) =>
  new Promise<void>((done, fail) => {
    const counters = () => {
      const rows = JSON.parse(localStorage.getItem('tickCountTable') ?? '[]')
      return { rows, row: rows.find((one: { dbTableID: number }) => one.dbTableID === table) }
    }
    const updateTicker = counters().row.serverTicker + 1
    const opening = indexedDB.open('newDatabase')
    opening.onsuccess = () => {
      const transaction = opening.result.transaction('masterPerson', 'readwrite')
      const walk = transaction.objectStore('masterPerson').openCursor()
      walk.onsuccess = () => {
        const cursor = walk.result
        if (!cursor) return
        cursor.update({ ...cursor.value, town: 'Larkspur', updateTicker })
        cursor.continue()
      }
      transaction.oncomplete = () => {
        // The app may have written the counters of other tables meanwhile.
        const { rows, row } = counters()
        row.browserTicker = updateTicker
        localStorage.setItem('tickCountTable', JSON.stringify(rows))
        opening.result.close()
        done()
      }
      transaction.onabort = () => fail(transaction.error)
    }
  })

/** The service's counter of a table as the device last saw it; 0 while the table is under way. */
const counterOf = (table: number) => {
  const rows = JSON.parse(localStorage.getItem('tickCountTable') ?? '[]')
  const row = rows.find((one: { dbTableID: number }) => one.dbTableID === table)
  return row && !row.synchInProgress ? Number(row.serverTicker) : 0
}

const contactTable = 22

/** Milliseconds until a device that has its signal back has brought the contacts beyond the given counter. */
async function synchronise(device: UnwatchedPage, beyond: number): Promise<number> {
  const begun = Date.now()
  await device.evaluate(() => void dispatchEvent(new Event('online')))
  await waitFor('the synchronisation', async () => (await device.evaluate(counterOf, contactTable)) > beyond)
  return Date.now() - begun
}

export const syncMeasure: Measure = {
  what: `${contacts.toLocaleString('en')} changed rows up to the service and down to another device`,
  unit: 'ms',
  promised: 10_000,
  promisedSlowed: 15_000,
  rounds: 1,
  run: async ({ open, slowdown }) => {
    const { context, standin } = await open({ seeds: { contacts } })
    const device = () => openUnwatched(context, standin, { slowdown })
    const [first, second] = [await device(), await device()]
    for (const one of [first, second]) {
      await one.login()
      await waitFor('the download', async () => (await one.evaluate(countRows, 'masterPerson')) >= contacts)
      // The dialog of the download closes some seconds after the last row.
      await new Promise((resolve) => setTimeout(resolve, 8000))
      // The synchronisation of every minute, which a page in the background leaves out, would come in between.
      await one.evaluate(() => void Object.assign(document, { hasFocus: () => false }))
    }
    const known = await second.evaluate(counterOf, contactTable)
    await first.evaluate(moveContacts, contactTable)
    return (await synchronise(first, known)) + (await synchronise(second, known))
  },
}
