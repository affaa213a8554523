/*
 * Plays two pages of one browser against each other in a single window. Before each test the page
 * takes job A and its place as its own; the test then writes over the shared storage and checks
 * what the page still shows, what it refuses to write and what it leaves behind on `pagehide`.
 */
import { beforeEach, describe, expect, it, onTestFinished } from 'vitest'
import * as store from '#store'

/** As another page of the browser does it. */
function otherPage(values: store.KeyValues): void {
  for (const [key, value] of Object.entries(values)) {
    localStorage.setItem(key, JSON.stringify(value))
    // A browser sends `storage` only to the other pages, so the page under test has to be told by
    // hand.
    dispatchEvent(new StorageEvent('storage', { key }))
  }
}

const place = { sPage: 'boardDetails', personID: 'p1', filterID: 0, boardID: 'b1' } as const
const elsewhere = { sPage: 'allassets', personID: 'p2', filterID: 30, boardID: 'b2' } as const

const names = ['sPage', 'personID', 'filterID', 'boardID'] as const
const shown = () => Object.fromEntries(names.map((key) => [key, store.getLocalStore(key)]))
/**
 * Reads past the page's own values, to see what the next page would find.
 */
const left = () => Object.fromEntries(names.map((key) => [key, JSON.parse(localStorage.getItem(key) ?? 'null')]))

beforeEach(async () => {
  localStorage.clear()
  await store.createIDBStores()
  store.setKeys({ inspectionJobDataID: 'A', inspectionID: -2, ...place })
  // Copies the keys stored just before, and `showJob` does nothing until it has.
  store.takePlace()
  store.showJob(true)
  onTestFinished(store.clearLocalStore)
})

it('a page stays with what it shows, and takes it along to the next one', () => {
  otherPage(elsewhere)
  expect(shown()).toEqual(place)
  dispatchEvent(new PageTransitionEvent('pagehide'))
  expect(left()).toEqual(place)
})

describe('another page opens another job', () => {
  it.each<[what: string, write: () => Promise<unknown>]>([
    ['a circuit', () => store.setStore('circuit', [{ circuitID: 'c1' } as never])],
    ['the observations', () => store.setStore('observation', [])],
    ['the job itself', () => store.updateIDBStoreRecord('inspection', (job) => job, 7, {})],
  ])('a page that shows the one before no longer writes %s', async (_what, write) => {
    // The same job, with its id from the service.
    otherPage({ inspectionID: 1001 })
    // Still accepted: jobs are compared by `inspectionJobDataID`, which is still A.
    await write()
    otherPage({ inspectionJobDataID: 'B' })
    await expect(write()).rejects.toThrow()
    dispatchEvent(new PageTransitionEvent('pagehide'))
    expect(localStorage.getItem('inspectionJobDataID')).toBe('"B"')
  })

  it('a list of the company keeps its own record, and leads into that job', () => {
    store.showJob(false)
    otherPage({ inspectionJobDataID: 'B', ...elsewhere })
    expect(shown()).toEqual({ ...elsewhere, sPage: place.sPage, personID: place.personID })
    // Coming from a list, the page takes over job B's keys, so its own job matches the stored one
    // again.
    store.showJob(true)
    expect(shown()).toMatchObject({ filterID: elsewhere.filterID, boardID: elsewhere.boardID })
    expect(store.hasLostJob()).toBe(false)
  })
})
