/**
 * Engineers at work for some days: they make jobs in cellars, go from job to job and from user to user, on devices that
 * die and with a service that refuses. Whatever happens, a change that a device has confirmed is at the service, or the
 * device says that it has something to send.
 */
import { inspStatus, synchTypeName, tableIdent, tableLookup } from '#config'
import type { Row, SynchType } from '#engines/sync/answers.ts'
import { Books } from '../sync/books.ts'
import { jobTable, type Table, tableOf } from '../sync/tables.ts'
import { Device } from './device.ts'
import { type Kind, kinds, makeRecord } from './kinds.ts'
import { Line, ticks } from './line.ts'
import { type Random, random } from './random.ts'

const steps = 80
const jobs = [1001, 1002]
const filterID = 1
const users = ['ann@example.com', 'ben@example.com']

const jobOf = (inspectionID: number) => ({
  inspectionID,
  inspectionName: `Job ${inspectionID}`,
  inspectionJobDataID: `details of ${inspectionID}`,
})

/** Remembers every value that ever reached the service. */
class Ledger extends Books {
  readonly arrived = new Set<unknown>()

  override put(table: Table, row: Row, job?: number): Row {
    for (const value of Object.values(row)) this.arrived.add(value)
    return super.put(table, row, job)
  }
}

/** The last value that a device has confirmed for a field. */
interface Change {
  kind: Kind
  record: string
  value: string
  /** Kept in the key-value store, whose last entries a killed browser loses. */
  isListed: boolean
  step: number
}

class Engineer {
  readonly device: Device
  private readonly chance: Random
  private readonly books: Ledger
  private readonly changes = new Map<string, Change>()
  /** The key-value store as it was after the last steps. */
  private written: { step: number; entries: Map<string, string> }[] = []
  private step = 0

  constructor(name: string, books: Ledger, seed: number) {
    this.books = books
    this.chance = random(seed)
    // A die of its own: how often the line throws hangs on the machine, and what the engineer does must not.
    const weather = random(seed + 0.5)
    this.device = new Device(name, () => new Line(books, weather))
  }

  private get app() {
    return this.device.app
  }

  async start(): Promise<void> {
    await this.device.start({ deviceID: this.device.name, userName: this.chance.pick(users), newinspection: '' })
    await this.enter(this.chance.pick(jobs))
    this.written = [{ step: -1, entries: this.device.entries }]
  }

  /** Does one thing, and returns what is wrong then. */
  async act(step: number): Promise<string[]> {
    this.step = step
    this.letTimePass()
    const { chance, device } = this
    const dice = chance.below(100)
    const value = `v${device.name}.${step}`
    if (dice < 15) await this.make(value)
    else if (dice < 50) await this.change(value)
    else if (dice < 66)
      void device.synchronise(chance.pick([synchTypeName.csMinuteSynchCall, synchTypeName.csSimpleSynchCall]))
    else if (dice < 72) await ticks(chance.below(60))
    else if (dice < 76) device.line.isUp = !device.line.isUp
    else if (dice < 78) Object.assign(device.line, { loss: chance.pick([0, 0.2, 0.5]), pace: chance.pick([12, 60]) })
    else if (dice < 82) await this.openOtherTab(value)
    else if (dice < 84) await device.reload()
    else if (dice < 86) await this.kill()
    else if (dice < 89) this.changeService()
    else if (dice < 93) await this.leave(() => this.enter(chance.pick(jobs)))
    else if (dice < 97) await this.leave(() => this.found(value))
    else await this.changeUser()
    this.written = [...this.written.slice(-3), { step, entries: device.entries }]
    return this.check()
  }

  /** Every step is a minute: nobody wants a new job sent twice within seconds. */
  private letTimePass(): void {
    void this.app.store.setStore('lastNewJobSync', null)
  }

  private async make(value: string): Promise<void> {
    const kind = this.chance.pick(kinds)
    const id = `${kind.make} ${value}`
    await makeRecord(this.app, kind, id, value)
    this.note(kind, id, kind.fields[0], value)
  }

  private async change(value: string, among: readonly Kind[] = kinds): Promise<void> {
    const kind = this.chance.pick(among)
    const field = this.chance.pick(kind.fields)
    const rows = await this.rowsOf(tableOf(kind.iTable))
    if (rows.length === 0) return
    const id = String(this.chance.pick(rows)[tableOf(kind.iTable).sID])
    if (await this.app.records[kind.edit](id, { [field]: value } as object)) this.note(kind, id, field, value)
  }

  private rowsOf({ sStorageType, sStore }: Table): Promise<Row[]> | Row[] {
    const { getIDBStoreInclEmptyP, getLocalStore } = this.app.store
    return sStorageType === 'database' ? getIDBStoreInclEmptyP(sStore) : (getLocalStore(sStore) ?? [])
  }

  private note(kind: Kind, id: string, field: string, value: string): void {
    const isListed = tableOf(kind.iTable).sStorageType !== 'database'
    this.changes.set(`${id} ${field}`, { kind, record: id, value, isListed, step: this.step })
  }

  /** Its page start takes the marks of running uploads for those of a page that is gone, and the user types on. */
  private async openOtherTab(value: string): Promise<void> {
    void this.device.synchronise()
    await ticks(this.chance.below(60))
    const counters = this.app.store.getLocalStore('tickCountTable') ?? []
    const running = counters.filter(({ synchInProgress }) => synchInProgress)
    // Written by another page: this one does not hear of it.
    this.app.keyValue.set(
      'tickCountTable',
      JSON.stringify(counters.map((counter) => ({ ...counter, synchInProgress: false }))),
    )
    const touched = kinds.filter(({ iTable }) => running.some(({ dbTableID }) => dbTableID === iTable))
    await this.change(value, touched.length > 0 ? touched : kinds)
  }

  private async kill(): Promise<void> {
    const { step, entries } = this.chance.pick(this.written)
    for (const [place, change] of this.changes) if (change.isListed && change.step > step) this.changes.delete(place)
    await this.device.reload(entries)
  }

  /** The service takes nothing, answers some rows in a way of its own, has lost sight of the job, or is well again. */
  private changeService(): void {
    const { line } = this.device
    const { chance } = this
    const dice = chance.below(5)
    line.refusal = dice === 0 ? chance.pick(['NoUpdate', 'UserNotDataOwner']) : undefined
    line.passesOver =
      dice === 1
        ? () => (chance.chance(0.3) ? chance.pick(['Conflict', 'NewKind' as SynchType]) : undefined)
        : undefined
    line.hidesJob = dice === 2
  }

  /** As the app does: another job takes the place of this one when the service has all of it. */
  private async leave(next: () => Promise<void>): Promise<void> {
    if (await this.app.jobs.sendOpenJob('test')) await next()
  }

  private async open(inspection: Row): Promise<void> {
    await this.app.jobs.clearinspection()
    void this.app.store.setStore('newinspection', Number(inspection.inspectionID))
    await this.app.jobs.setLocalValues({ inspection: { filterID, ...inspection } })
  }

  private async enter(inspectionID: number): Promise<void> {
    await this.open(jobOf(inspectionID))
    const { getStoreP, setStore } = this.app.store
    const tables = tableLookup.filter(({ sTableType }) => sTableType === 'inspection')
    const fetched = await Promise.allSettled(tables.map(({ sStore }) => getStoreP(sStore, 'check')))
    if (fetched.every(({ status }) => status === 'fulfilled')) void setStore('newinspection', '')
  }

  /** A new job: the signal may be gone before the service hears of it. */
  private async found(inspectionName: string): Promise<void> {
    const { jobs, store } = this.app
    const inspectionID = store.getNextID('test')
    void store.setStore('nextID', inspectionID - 1)
    await this.open({
      inspectionID,
      inspectionName,
      inspectionJobDataID: `details ${inspectionName}`,
      jobType: 'newOfflineInsp',
    })
    await jobs.createNewLocalinspection()
  }

  /** The next one finds a device with nothing of the last one's, or has to leave it to him. */
  private async changeUser(): Promise<void> {
    await this.device.synchronise()
    const unsent = await this.app.unsentWork()
    if (unsent.changes > 0 || unsent.jobs.length > 0) return
    await this.app.jobs.clearUser()
    void this.app.store.setStore('userName', this.chance.pick(users))
    await this.enter(this.chance.pick(jobs))
    this.written = []
  }

  /** Changes that the service never got. */
  private missing(): Change[] {
    return [...this.changes.values()].filter(({ value }) => !this.books.arrived.has(value))
  }

  private async check(): Promise<string[]> {
    const { changes } = await this.app.unsentWork()
    const missing = this.missing()
    const records = new Set(missing.map(({ record }) => record))
    if (records.size <= changes) return []
    const named = missing.map(({ record, value }) => `${record}: ${value}`)
    return [`after step ${this.step} ${this.device.name} has ${changes} to send, and lacks ${named.join(', ')}`]
  }

  /** The weather clears, and the service is well again. */
  async end(): Promise<string[]> {
    Object.assign(this.device.line, { isUp: true, loss: 0, refusal: undefined, passesOver: undefined, hidesJob: false })
    await ticks(200)
    for (let round = 0; round < 4; round++) {
      this.letTimePass()
      await this.device.synchronise()
    }
    return this.missing().map(({ record, value }) => `${this.device.name} never sent ${value} of ${record}`)
  }
}

/** What went wrong, in words. */
export async function run(seed: number): Promise<string[]> {
  const chance = random(seed)
  const books = new Ledger()
  for (const inspectionID of jobs) {
    books.turn(jobTable)
    const job = jobOf(inspectionID)
    books.put(jobTable, { ...job, inspectionStatus: inspStatus.csOpeninspection, filterID })
    books.put(tableOf(tableIdent.ciInspectionJobDataTable), job, inspectionID)
  }
  const engineers = ['1001', '1002'].map((name) => new Engineer(name, books, seed + Number(name)))
  for (const engineer of engineers) await engineer.start()
  for (let step = 0; step < steps; step++) {
    const faults = await chance.pick(engineers).act(step)
    if (faults.length > 0) return faults
  }
  return (await Promise.all(engineers.map((engineer) => engineer.end()))).flat()
}
