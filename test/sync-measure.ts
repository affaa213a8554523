import type { Browser } from 'playwright'
import { type Device, openDevice } from './device.ts'
import { countRows, type Measure } from './measure.ts'

const contacts = 10_000

/** Gives every contact of the device another town, as edits do: with a new stamp and the table's counter moved on. */
const moveContacts = (table: number) =>
  new Promise<void>((done, fail) => {
    const rows = JSON.parse(localStorage.getItem('tickCountTable') ?? '[]')
    const row = rows.find((one: { dbTableID: number }) => one.dbTableID === table)
    row.browserTicker = row.serverTicker + 1
    const opening = indexedDB.open('newDatabase')
    opening.onsuccess = () => {
      const transaction = opening.result.transaction('masterPerson', 'readwrite')
      const walk = transaction.objectStore('masterPerson').openCursor()
      walk.onsuccess = () => {
        const cursor = walk.result
        if (!cursor) return
        cursor.update({ ...cursor.value, town: 'Larkspur', updateTicker: row.browserTicker })
        cursor.continue()
      }
      transaction.oncomplete = () => {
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

async function waitFor(what: string, isSo: () => Promise<boolean>): Promise<void> {
  const deadline = Date.now() + 60_000
  while (!(await isSo())) {
    if (Date.now() > deadline) throw new Error(`${what} took more than a minute`)
    await new Promise((resolve) => setTimeout(resolve, 50))
  }
}

/** Milliseconds that the minute synchronisation takes to bring the contacts beyond the given counter. */
async function synchronise({ page }: Device, beyond: number): Promise<number> {
  await page.bringToFront()
  const begun = Date.now()
  await page.clock.fastForward(60_000)
  await waitFor('the synchronisation', async () => (await page.evaluate(counterOf, contactTable)) > beyond)
  return Date.now() - begun
}

export const syncMeasure: Measure = {
  what: `${contacts.toLocaleString('en')} changed rows up to the service and down to another device`,
  unit: 'ms',
  promised: 10_000,
  promisedSlowed: 15_000,
  rounds: 1,
  run: async ({ open, slowdown }) => {
    const first = await open({ seeds: { contacts } })
    const second = await openDevice(first.context.browser() as Browser, first.standin, { slowdown })
    for (const device of [first, second]) {
      await device.context.clock.install()
      await device.login('owner')
      await waitFor('the download', async () => (await device.page.evaluate(countRows, 'masterPerson')) >= contacts)
      // The dialog of the download closes some seconds after the last row.
      await device.page.waitForTimeout(8000)
    }
    const known = await second.page.evaluate(counterOf, contactTable)
    await first.page.evaluate(moveContacts, contactTable)
    const up = await synchronise(first, known)
    return up + (await synchronise(second, known))
  },
}
