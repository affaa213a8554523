/** Three devices work on one job, with everything that goes wrong on the way. */

import { synchTypeName } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { planOf, resultsOf } from '#features/appliance/results/document.ts'
import { updateOverallStatus } from '#features/appliance/results/status.ts'
import { type MasterCompanyAtomicTest, type Test, valueNamed } from '#records'
import { Books } from '../sync/books.ts'
import { jobTable, type Table, tableOf } from '../sync/tables.ts'
import { Device } from './device.ts'
import { applianceTest, fileTestGroup, type Kind, kinds, makeRecord, measure } from './kinds.ts'
import { Line, ticks } from './line.ts'
import { type Random, random } from './random.ts'

const job = 1001
const steps = 100

/**
 * One value that a device has written, kept so that lost can look for it in the books. For
 * measurements the field is a path such as resultsJSON.class1Bond.
 */
interface Edit {
  device: string
  iTable: number
  id: string
  field: string
  value: string
}

/**
 * A row without a statusCode counts as live.
 */
const isLive = (row: Row): boolean => row.statusCode !== 'D'

interface Course {
  /** What went wrong, in words. */
  faults: string[]
}

/**
 * Plays one seeded course and returns its faults as sentences; an empty list means that all checks
 * passed. Work picks the steps, then the devices settle, and three checks read the result: compare
 * for equal rows, lost for vanished edits, misjudged for statuses.
 */
export async function run(seed: number): Promise<Course> {
  const chance = random(seed)
  const books = new Books()
  books.turn(jobTable)
  books.put(jobTable, { inspectionID: job, inspectionName: 'Mill Lane', statusCode: 'A' })
  fileTestGroup(books)
  // The lines and Work draw from the same random source, so one more draw anywhere shifts what
  // follows for a given seed.
  const devices = ['1001', '1002', '1003'].map((name) => new Device(name, () => new Line(books, chance)))
  for (const device of devices) {
    await device.start({ inspectionID: job, deviceID: device.name, userName: 'ann@example.com' })
    await device.app.store.getStoreP('companyAtomicTest', 'check')
  }
  const work = new Work(chance, devices)
  if (chance.chance(0.2)) await work.stock(chance.pick(devices))
  for (let step = 0; step < steps; step++) await work.step(step)

  // The weather clears, and everybody synchronises until nobody has news for the others.
  await ticks(200)
  for (const { line } of devices) Object.assign(line, { isUp: true, loss: 0 })
  // The devices go one after another, so 1001 hears what 1003 sent only in the next round. A
  // single round would leave differences that compare reports.
  for (let round = 0; round < 4; round++) for (const device of devices) await device.synchronise()
  return { faults: [...(await compare(books, devices)), ...work.lost(books), ...misjudged(books)] }
}

class Work {
  private readonly chance: Random
  private readonly devices: readonly Device[]
  private readonly edits: Edit[] = []
  private readonly made: { kind: Kind; id: string }[] = []
  private readonly dropped = new Set<string>()

  constructor(chance: Random, devices: readonly Device[]) {
    this.chance = chance
    this.devices = devices
  }

  /**
   * The bounds are cumulative: a dice from 45 to 54 measures, for instance, which is ten in a
   * hundred. The value carries the step number, so v12 can only come from step 12 and lost can
   * tell such edits apart.
   */
  async step(count: number): Promise<void> {
    const { chance } = this
    const device = chance.pick(this.devices)
    const value = `v${count}`
    const dice = chance.below(100)
    if (dice < 20) await this.make(device, value)
    else if (dice < 45) await this.change(device, value)
    else if (dice < 55) await this.measure(device, count)
    else if (dice < 60) await this.remove(device)
    else if (dice < 82)
      void device.synchronise(chance.pick([synchTypeName.csMinuteSynchCall, synchTypeName.csSimpleSynchCall]))
    else if (dice < 90) await ticks(chance.below(60))
    else if (dice < 93) device.line.isUp = !device.line.isUp
    else if (dice < 96) device.line.loss = chance.pick([0, 0.2, 0.5])
    else await device.reload()
  }

  /** More assets than go in one request. */
  async stock({ app }: Device): Promise<void> {
    const ids = Array.from({ length: 130 }, (_, i) => `asset ${i}`)
    const rows = ids.map((assetID) => app.records.asset({ assetID, clusterID: -1, statusCode: 'O' }))
    await app.store.setStore('asset', rows)
    // Only the first 20 become candidates for later steps. None is noted as an edit, so lost
    // expects nothing of them until a step changes one. The index ties this to the order of kinds:
    // kinds[6] has to be the one that edits assets.
    for (const id of ids.slice(0, 20)) this.made.push({ kind: kinds[6], id })
  }

  private async make(device: Device, value: string): Promise<void> {
    const kind = this.chance.pick(kinds)
    const id = `${kind.make} ${value}`
    await makeRecord(device.app, kind, id, value)
    this.made.push({ kind, id })
    this.note(device, kind, id, kind.fields[0], value)
  }

  private note({ name }: Device, { iTable }: Kind, id: string, field: string, value: string): void {
    this.edits.push({ device: name, iTable, id, field, value })
  }

  private async change(device: Device, value: string): Promise<void> {
    if (this.made.length === 0) return
    const { kind, id } = this.chance.pick(this.made)
    const field = this.chance.pick(kind.fields)
    // The record may have been made on another device and not have arrived here yet, so the edit
    // is noted only if the call reports success.
    if (await device.app.records[kind.edit](id, { [field]: value } as object)) this.note(device, kind, id, field, value)
  }

  private async measure(device: Device, count: number): Promise<void> {
    const tests = this.made.filter(({ kind }) => kind === applianceTest)
    if (tests.length === 0) return
    const { id } = this.chance.pick(tests)
    const key = this.chance.pick(['class1Bond', 'class1Ins', 'riskAssessmentVisual', 'visualPlug'])
    const text = key === 'visualPlug' ? this.chance.pick(['P', 'F']) : String(count / 100)
    // What measure returns is noted rather than the text that was typed, so lost looks for the
    // stored form. At step 37 a number is typed as 0.37.
    const stored = await measure(device.app, id, key, text)
    if (stored !== undefined) this.note(device, applianceTest, id, `resultsJSON.${key}`, String(stored))
  }

  private async remove(device: Device): Promise<void> {
    if (this.made.length === 0) return
    const { kind, id } = this.chance.pick(this.made)
    if (await device.app.records[kind.edit](id, { statusCode: 'D' } as object)) this.dropped.add(id)
  }

  /** A field ends with the last thing that somebody wrote into it: what others did to the record takes nothing back. */
  lost(books: Books): string[] {
    // Holds the latest edit of each device for each record and field. If 1001 writes v12 and then
    // v40, and 1002 writes v25, both v40 and v25 are accepted, as either may have reached the
    // books last, but v12 is a fault.
    const last = new Map<string, Map<string, Edit>>()
    for (const edit of this.edits) {
      const place = `${edit.id} ${edit.field}`
      last.set(place, (last.get(place) ?? new Map()).set(edit.device, edit))
    }
    return [...last].flatMap(([place, edits]) => {
      const [{ iTable, id, field }] = edits.values() as unknown as [Edit]
      const end = valueNamed(shelf(books, tableOf(iTable)).get(id) ?? {}, field)
      const isKept = this.dropped.has(id) || [...edits.values()].some(({ value }) => value === end)
      return isKept ? [] : `${place} ends as ${end} after ${[...edits.values()].map(({ value }) => value)}`
    })
  }
}

/** Appliances whose status is not what their results say. */
function misjudged(books: Books): string[] {
  const all = [...shelf(books, tableOf(50)).values()] as unknown as MasterCompanyAtomicTest[]
  const tests = [...shelf(books, tableOf(applianceTest.iTable)).values()].filter(isLive) as unknown as Test[]
  return tests.flatMap((test) => {
    const results = resultsOf(test) ?? {}
    if (Object.keys(results).length === 0) return []
    // The status is worked out anew from the results in the books, so a status that came from one
    // device and results that came from another show up if they disagree.
    const status = updateOverallStatus(results, planOf(test, all))
    return status === test.testStatus ? [] : [`${test.testID} is ${test.testStatus} with ${test.resultsJSON}`]
  })
}

/**
 * Tables of the company are looked up without a job number, the others under the job of this
 * course.
 */
const shelf = (books: Books, table: Table): Map<string, Row> =>
  books.shelf(table, table.sTableType === 'company' ? undefined : job).rows

/** Contacts travel without the fields that were never set: one without a value is as good as none. */
const valuesOf = (row: Row) =>
  Object.entries(row)
    .filter(([, value]) => value !== null && value !== undefined)
    .sort()

/**
 * Rows with the same id fold into one entry, which compare uses to find duplicates: three live
 * rows and a size of two mean that one is there twice. Fields are sorted before they become text,
 * so their order makes no difference.
 */
const keyed = (table: Table, rows: readonly Row[]): Map<string, string> =>
  new Map(rows.filter(isLive).map((row) => [String(row[table.sID]), JSON.stringify(valuesOf(row))]))

async function compare(books: Books, devices: readonly Device[]): Promise<string[]> {
  const faults: string[] = []
  for (const { iTable } of kinds) {
    const table = tableOf(iTable)
    const online = keyed(table, [...shelf(books, table).values()])
    for (const { name, app } of devices) {
      const { getIDBStoreInclEmptyP, getLocalStore } = app.store
      const rows =
        table.sStorageType === 'database'
          ? await getIDBStoreInclEmptyP(table.sStore)
          : (getLocalStore(table.sStore) ?? [])
      const local = keyed(table, rows)
      if (local.size !== rows.filter(isLive).length) faults.push(`${name} has a ${table.sStore} twice`)
      // Going through the ids of both sides also finds records that only one of them has. Deleted
      // rows are gone from both maps by now, so a record deleted on one side and absent on the
      // other counts as equal.
      for (const id of new Set([...online.keys(), ...local.keys()]))
        if (online.get(id) !== local.get(id))
          faults.push(`${id} differs on ${name}: ${local.get(id)} and online ${online.get(id)}`)
    }
  }
  return faults
}
