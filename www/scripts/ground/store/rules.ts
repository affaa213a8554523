/** Rules between records. They hold whoever writes, because they are settled in the transaction of the write itself. */
import { changesOf, keepArrived, takeArrived } from './arrivals.ts'
import { readRows } from './batches.ts'
import type { Change } from './change.ts'
import { answer, hasStore, isDatabaseOpen, type StoreOf, transact } from './connection.ts'
import { readEntry, writeEntry } from './entries.ts'
import { NotSaved, tellNotSaved } from './failure.ts'
import { issue } from './issue.ts'
import type { RecordOf, StoreName } from './keys.ts'
import { registryRow } from './registry.ts'

type Row = Record<string, unknown>

/** What a rule may do while the transaction lives, which ends when anything else is awaited. */
export interface RuleTables {
  read<Name extends StoreName>(sStore: Name): Promise<RecordOf<Name>[]>
  /** One record of the record database. */
  find<Name extends StoreName>(sStore: Name, id: IDBValidKey): Promise<RecordOf<Name> | undefined>
  change<Name extends StoreName>(
    sStore: Name,
    records: readonly RecordOf<Name>[],
    by: (record: RecordOf<Name>) => unknown,
  ): Promise<void>
}

export interface Rule {
  /** All that it looks at. */
  tables: readonly StoreName[]
  settle(changes: readonly Change[], tables: RuleTables): Promise<void>
}

const rules = new Set<Rule>()
export const keepRule = (rule: Rule): void => void rules.add(rule)

const listeners = new Set<(changes: readonly Change[]) => void>()
/** Tells of changed records in the tables that rules look at, once they are stored. */
export const onStored = (listener: (changes: readonly Change[]) => void): void => void listeners.add(listener)

const rulesOf = (sStore: string): Rule[] => [...rules].filter(({ tables }) => (tables as string[]).includes(sStore))

/** Takes a copy of the record from before the change, and the record as it is now. */
export type Note = (before: Row | undefined, after: Row) => void

const remade = new WeakSet<object>()

/** For a record that takes over values of an example, whole: nobody has typed them for it. To the rules it is new. */
export function asNew<Rec extends object>(record: Rec): Rec {
  remade.add(record)
  return record
}

const noteIn =
  (changes: Change[], sStore: string, more?: Partial<Change>): Note =>
  (held, after) => {
    const before = remade.has(after) ? undefined : held
    if (!before || Object.keys(after).some((field) => after[field] !== before[field]))
      changes.push({ sStore: sStore as StoreName, before, after, ...more })
  }

const isListed = (sStore: string): boolean => registryRow(sStore)?.sStorageType === 'keyValue'
const readList = (sStore: string): Row[] => (readEntry(sStore) as Row[] | null) ?? []

/** Read and written in one turn. */
function putListed(sStore: string, record: Row): void {
  const key = registryRow(sStore)?.sID ?? ''
  const list = readList(sStore)
  const isSame = (row: Row): boolean => row[key] === record[key]
  writeEntry(sStore, list.some(isSame) ? list.map((row) => (isSame(row) ? record : row)) : [...list, record])
}

async function settle(own: readonly Rule[], changes: Change[], storeOf: StoreOf): Promise<void> {
  const tables: RuleTables = {
    async read<Name extends StoreName>(sStore: Name) {
      if (isListed(sStore)) return readList(sStore) as unknown as RecordOf<Name>[]
      return hasStore(sStore) ? readRows<RecordOf<Name>>(storeOf(sStore)) : []
    },
    find: async (sStore, id) => (hasStore(sStore) ? answer(storeOf(sStore).get(id)) : undefined),
    change: (sStore, records, by) =>
      issue(records, (record) => {
        const before = { ...record }
        by(record)
        noteIn(changes, sStore, { followed: true })(before as Row, record as Row)
        if (!isListed(sStore)) return storeOf(sStore).put(record)
        putListed(sStore, record as Row)
        return undefined
      }),
  }
  for (const rule of own) await rule.settle([...changes], tables)
}

function tell(changes: readonly Change[]): void {
  if (changes.length > 0) for (const listener of listeners) listener(changes)
}

/** Whether the records that are written in this turn come whole from elsewhere. */
let isArriving = false

/**
 * For rows that come whole from elsewhere: from the service, or a job's file. They come table by table, so the rules
 * wait for `settleArrived`.
 */
export function arriving<T>(write: () => T): T {
  isArriving = true
  try {
    return write()
  } finally {
    isArriving = false
  }
}

/** Without a rule that looks at the table there is nothing to note. */
type Work<T> = (store: IDBObjectStore, note: Note | undefined) => T | Promise<T>

/** Writes to a table of the record database, together with what the rules make of it. */
export async function writeRows<T>(sStore: string, work: Work<T>): Promise<T> {
  const own = rulesOf(sStore)
  if (own.length === 0) return transact(sStore, 'readwrite', (store) => work(store, undefined))
  const changes: Change[] = []
  const note = noteIn(changes, sStore, isArriving ? { arrived: true } : undefined)
  if (isArriving) {
    const done = await transact(sStore, 'readwrite', (store) => work(store, note))
    keepArrived(changes.filter(({ before }) => before))
    return done
  }
  const beside = own.flatMap(({ tables }) => tables)
  const done = await transact(
    sStore,
    'readwrite',
    async (store, storeOf) => {
      // It may run again, on a connection that the browser had closed.
      changes.length = 0
      const result = await work(store, note)
      if (changes.length > 0) await settle(own, changes, storeOf)
      return result
    },
    beside,
  )
  tell(changes)
  return done
}

const noStore: StoreOf = (sStore) => {
  throw new Error(`${sStore} is in the record database`)
}

async function settleAlone(
  own: readonly Rule[],
  changes: Change[],
  arrivals: ReturnType<typeof takeArrived> = [],
): Promise<void> {
  const [first, ...beside] = own.flatMap(({ tables }) => tables).filter(hasStore)
  if (changes.length + arrivals.length === 0 || (first && !isDatabaseOpen())) return
  const work = async (storeOf: StoreOf) => {
    if (arrivals.length > 0) changes.push(...(await changesOf(arrivals, storeOf)))
    if (changes.length > 0) await settle(own, changes, storeOf)
  }
  try {
    // Rules between lists of the key-value store need no transaction: they are settled in the turn of the write.
    await (first ? transact(first, 'readwrite', (_store, storeOf) => work(storeOf), beside) : work(noStore))
  } catch (cause) {
    if (!(cause instanceof NotSaved)) tellNotSaved(first ?? '', cause)
  }
  tell(changes)
}

/** For a table of the key-value store, before it is written: gives what has to follow then. */
export function changesOfList(sStore: string, list: unknown): () => Promise<void> {
  const own = rulesOf(sStore)
  const key = registryRow(sStore)?.sID
  if (own.length === 0 || !key || !Array.isArray(list)) return async () => {}
  const held = new Map(((readEntry(sStore) as Row[] | null) ?? []).map((row) => [row[key], row]))
  const changes: Change[] = []
  const note = noteIn(changes, sStore, isArriving ? { arrived: true } : undefined)
  for (const row of list as Row[]) note(held.get(row[key]), row)
  if (!isArriving) return () => settleAlone(own, changes)
  keepArrived(changes)
  return async () => {}
}

/** To be called when all tables have come. Answers whether the rules have changed records. */
export async function settleArrived(): Promise<boolean> {
  const changes: Change[] = []
  const ruled = new Set<string>([...rules].flatMap(({ tables }) => tables))
  await settleAlone(
    [...rules],
    changes,
    takeArrived((sStore) => ruled.has(sStore)),
  )
  return changes.some(({ followed }) => followed)
}
