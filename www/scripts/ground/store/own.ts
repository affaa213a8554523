/**
 * All pages of the browser share the key-value store, and another one may open other records there at any moment. So a
 * page goes by the values that it found when it started or has written itself, and leaves them there for the next page.
 */
import { keyValue } from '#platform'
import { asks } from './asks.ts'
import { NotSaved } from './failure.ts'
import { JobPlaceKeys, PlaceKeys } from './keys.ts'
import { registryRow } from './registry.ts'

const ofJob = new Set(Object.keys(new JobPlaceKeys()))
/** Tells the jobs apart: it stays when the service gives the job another id. */
const jobKey: keyof JobPlaceKeys = 'inspectionJobDataID'

/** Empty until the page has started. */
const own = new Map<string, string | null>()
/** Other pages have written them since. */
const moved = new Set<string>()
/** On the lists of jobs and of the company the open job is that of the device. */
let showsJob = false

const isOwn = (key: string): boolean => own.has(key) && (showsJob || !ofJob.has(key))
const isSameJob = (): boolean => own.get(jobKey) === keyValue.get(jobKey)

function take(keys: Iterable<string>): void {
  for (const key of keys) own.set(key, keyValue.get(key))
}

function write(key: string, text: string | null): void {
  if (text === null) keyValue.remove(key)
  else keyValue.set(key, text)
}

let isClosed = false

/** From here on the page writes nothing. */
export const closeLocalStore = (): void => {
  isClosed = true
}

/** The key-value store as this page sees it. */
export const pageValues: typeof keyValue = {
  ...keyValue,
  get: (key) => (isOwn(key) ? (own.get(key) ?? null) : keyValue.get(key)),
  set(key, text) {
    if (isClosed) return
    if (own.has(key)) own.set(key, text)
    keyValue.set(key, text)
  },
  remove(key) {
    if (own.has(key)) own.set(key, null)
    keyValue.remove(key)
  },
  clear() {
    own.clear()
    showsJob = false
    keyValue.clear()
  },
}

/** From here on the page goes by its own values. Whoever leaves it takes them along. */
export function takePlace(): void {
  take([...Object.keys(new PlaceKeys()), ...ofJob])
  addEventListener('storage', ({ key }) => {
    // Without a key: the device was emptied, and stays so.
    if (key === null) moved.clear()
    else if (own.has(key)) moved.add(key)
  })
  addEventListener('pagehide', () => {
    if (hasLostJob()) return
    for (const key of moved) if (isSameJob() || !ofJob.has(key)) write(key, own.get(key) ?? null)
  })
}

/**
 * For every page that is set up. It comes into a job that another page has opened with the records of that page; one
 * that has lost its own job stays without until it starts anew.
 */
export function showJob(isShown: boolean): void {
  if (own.size === 0) return
  if (isShown && !showsJob && !isSameJob()) take(ofJob)
  showsJob = isShown
}

export const showsOpenJob = (): boolean => showsJob

/** Another page has put another job's tables in the place of those that this one shows. */
export const hasLostJob = (): boolean => showsJob && !isSameJob()

/**
 * Throws before a page that shows the former job writes into the other one. What the service answers for the list of
 * jobs finds its place by itself; a user's edit would go to the job that is open now.
 */
export function refuseOtherJob(sStore: string, isEdit = false): void {
  if (!hasLostJob()) return
  const row = registryRow(sStore)
  const isOfJob = row?.sTableType === 'inspection' && row.sAddType !== 'noAdd'
  if (!isOfJob && !(isEdit && row?.sID === 'inspectionID')) return
  if (asks.leaveJob.answered) asks.leaveJob()
  throw new NotSaved(sStore)
}
