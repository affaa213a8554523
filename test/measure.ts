import type { Standin } from '../standin/server.ts'
import type { AppOptions } from './app.ts'
import type { Device } from './device.ts'

export interface Bench {
  /** The built app on a fresh service; both end after the round. */
  open(options?: AppOptions): Promise<Device & { standin: Standin }>
  /** Folder of the built app. */
  app: string
  /** How many times slower than this machine the devices are. */
  slowdown: number
}

/** One promise to the user and how it is checked. Rooms add their own rows. */
export interface Measure {
  what: string
  unit: 'ms' | 'kB'
  promised: number
  /** On a mid-range phone. */
  promisedSlowed?: number
  /** Rounds, of which the median counts. */
  rounds: number
  /** One round: one figure, or several of the same kind. */
  run(bench: Bench): Promise<number | number[]>
}

/** Rows of a store in the record database, counted in the page. */
export const countRows = (store: string) =>
  new Promise<number>((done) => {
    void indexedDB.databases().then(([database]) => {
      if (!database?.name) return done(0)
      const opening = indexedDB.open(database.name)
      opening.onsuccess = () => {
        const { result } = opening
        if (!result.objectStoreNames.contains(store)) return done(0)
        const counting = result.transaction(store).objectStore(store).count()
        counting.onsuccess = () => {
          done(counting.result)
          result.close()
        }
      }
      opening.onerror = () => done(0)
    })
  })

/** Asks every 50 ms. A document that is being left fails to answer: the next one is asked again. */
export async function waitFor(what: string, isSo: () => Promise<boolean>): Promise<void> {
  const deadline = Date.now() + 60_000
  while (!(await isSo().catch(() => false))) {
    if (Date.now() > deadline) throw new Error(`${what} took more than a minute`)
    await new Promise((resolve) => setTimeout(resolve, 50))
  }
}
