/**
 * Engineers at work for some days: they make jobs in cellars, go from job to job and from user to user, keep jobs in
 * files and open those of colleagues, on devices that die and with a service that refuses. Whatever happens, a change
 * that a device has confirmed or taken from a file is at the service, or the device says that it has something to send.
 */
import {
  csUserRoleAddressManager,
  csUserRoleCertificateSignOff,
  csUserRoleUser,
  inspStatus,
  synchTypeName,
  tableIdent,
  tableLookup,
} from '#config'
import type { Row, SynchType } from '#engines/sync/answers.ts'
import { Books } from '../sync/books.ts'
import { type Member, setLink } from '../sync/members.ts'
import { jobTable, type Table, tableOf } from '../sync/tables.ts'
import { Device } from './device.ts'
import type { JobFile } from './hand.ts'
import { type Kind, kinds, makeRecord } from './kinds.ts'
import { Line, ticks } from './line.ts'
import { type Random, random } from './random.ts'

const steps = 80
const jobs = [1001, 1002]
const filterID = 1
const companyID = 7
const users = ['ann@example.com', 'ben@example.com'] as const
/** User groups: the engineers begin in the first one, with all jobs. */
const groups = ['town', 'country'] as const
const engineer = [csUserRoleUser, csUserRoleAddressManager]

const jobOf = (inspectionID: number) => ({
  inspectionID,
  inspectionName: `Job ${inspectionID}`,
  inspectionJobDataID: `details of ${inspectionID}`,
})

interface Typed {
  kind: Kind
  record: string
  field: string
  /** The job's details record, which keeps its id wherever the job goes; nothing for a record of the company. */
  job: string | null
}

/** Remembers every value that ever reached the service. */
class Ledger extends Books {
  readonly arrived = new Set<unknown>()
  /** What the engineers have typed, by its value. */
  readonly typed = new Map<unknown, Typed>()
  /** What took the place of a value before that was sent: a colleague may hold the older one from a file. */
  readonly replaced = new Map<unknown, string>()

  knows(value: unknown): boolean {
    const next = this.replaced.get(value)
    return this.arrived.has(value) || (next !== undefined && this.knows(next))
  }

  override put(table: Table, row: Row, job?: number): Row {
    for (const value of Object.values(row)) this.arrived.add(value)
    return super.put(table, row, job)
  }
}

/** The last value that a device has confirmed for a field. */
interface Change extends Typed {
  value: string
}

class Engineer {
  readonly device: Device
  private readonly chance: Random
  private readonly books: Ledger
  private readonly changes = new Map<string, Change>()
  /** The key-value store as it was after the last steps. */
  private written: Map<string, string>[] = []
  private step = 0
  colleagues: readonly Engineer[] = []
  /** Lives on while pages come and go. */
  readonly member: Member = {
    userID: 'u1',
    groups: groups.slice(0, 1),
    roles: [...engineer, csUserRoleCertificateSignOff],
  }

  constructor(name: string, books: Ledger, seed: number) {
    this.books = books
    this.chance = random(seed)
    // A die of its own: how often the line throws hangs on the machine, and what the engineer does must not.
    const weather = random(seed + 0.5)
    const settings = { user: users[0], userID: 'ann', companyID, device: name }
    this.device = new Device(name, () => Object.assign(new Line(books, weather), { settings, member: this.member }))
  }

  private get app() {
    return this.device.app
  }

  async start(): Promise<void> {
    await this.device.start({
      deviceID: this.device.name,
      userName: this.chance.pick(users),
      companyID,
      newinspection: '',
    })
    await this.enter(this.chance.pick(jobs))
    this.written = [this.device.entries]
  }

  /** The signal of a new phone goes after its first login, before the service has said anything about its user. */
  async startNew(): Promise<void> {
    await this.device.start({})
    this.device.line.isUp = false
    await this.app.session.logIn('ann', users[0])
    await this.app.jobs.createJob(`First of ${this.device.name}`, filterID, false)
    this.written = [this.device.entries]
  }

  /** What the page asks every minute until it has an answer. */
  private async askAgain(): Promise<void> {
    if (this.app.store.getLocalStore('bLogin')) await this.app.session.startPage()
  }

  /** Does one thing, and returns what is wrong then. */
  async act(step: number): Promise<string[]> {
    this.step = step
    this.letTimePass()
    await this.askAgain()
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
    else if (dice < 91) await this.enter(chance.pick(jobs))
    else if (dice < 93) await this.save()
    else if (dice < 95) await this.openFileOf(chance.pick(this.colleagues))
    else if (dice < 98) await this.app.jobs.createJob(value, filterID, device.line.isUp)
    else await this.changeUser()
    this.written = [...this.written.slice(-3), device.entries]
    return this.check()
  }

  /** Every step is a minute: nobody wants a new job sent twice within seconds. */
  private letTimePass(): void {
    void this.app.store.setStore('lastNewJobSync', null)
  }

  /** What can be worked on: without an open job only the company's records. */
  private get kinds(): readonly Kind[] {
    if (this.app.store.getLocalStore('inspectionID')) return kinds
    return kinds.filter(({ iTable }) => tableOf(iTable).sTableType === 'company')
  }

  private async make(value: string): Promise<void> {
    const kind = this.chance.pick(this.kinds)
    const id = `${kind.make} ${value}`
    await makeRecord(this.app, kind, id, value)
    this.note(kind, id, kind.fields[0], value)
  }

  private async change(value: string, among = this.kinds): Promise<void> {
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
    const isOfCompany = tableOf(kind.iTable).sTableType === 'company'
    const job = isOfCompany ? null : this.app.store.getLocalStore('inspectionJobDataID')
    const before = this.changes.get(`${id} ${field}`)
    if (before) this.books.replaced.set(before.value, value)
    this.books.typed.set(value, { kind, record: id, field, job })
    this.answerFor(value)
  }

  private answerFor(value: string): void {
    const typed = this.books.typed.get(value) as Typed
    this.changes.set(`${typed.record} ${typed.field}`, { ...typed, value })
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
    const touched = this.kinds.filter(({ iTable }) => running.some(({ dbTableID }) => dbTableID === iTable))
    await this.change(value, touched.length > 0 ? touched : this.kinds)
  }

  private async kill(): Promise<void> {
    await this.device.reload(this.chance.pick(this.written))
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

  /** Opens a job as the jobs list does. One that was left without a signal comes from its file. */
  private async enter(inspectionID: number): Promise<void> {
    const { jobs, store } = this.app
    const listed = await store.getIDBStoreFromPrimaryKeyP('inspection', inspectionID)
    // No list shows it.
    if ((listed ?? this.books.job(inspectionID))?.inspectionStatus === inspStatus.csDeletedinspection) return
    const job = listed ?? jobOf(inspectionID)
    this.device.hand.pick = () => {
      const name = store.savedFiles()?.find((file) => file.inspectionID === inspectionID)?.jobFileName
      return this.load(this.device.hand.files.findLast((file) => file.name === name))
    }
    await jobs.openinspection({ inspection: { filterID, ...job, jobType: undefined } })
    await this.device.hand.picking
    if (store.getLocalStore('newinspection') !== inspectionID) return
    const tables = tableLookup.filter(({ bDoNotDownload }) => !bDoNotDownload)
    const fetched = await Promise.allSettled(tables.map(({ sStore }) => store.getStoreP(sStore, 'check')))
    if (fetched.every(({ status }) => status === 'fulfilled')) void store.setStore('newinspection', '')
  }

  private async save(): Promise<void> {
    if (this.app.store.getLocalStore('inspectionID')) await this.app.jobs.makeTextFile('Full')
  }

  private async load(file: JobFile | undefined): Promise<void> {
    if (file) await this.app.jobs.readFileFromLocalStorage(await file.content.text())
  }

  /** Whoever opens a colleague's job from a file brings its changes to the service, too. */
  private async openFileOf({ device: { hand } }: Engineer): Promise<void> {
    if (hand.files.length === 0) return
    const file = this.chance.pick(hand.files)
    const own = this.device.hand
    own.insists = true
    own.pick = () => this.load(file)
    await this.app.jobs.openinspection({ inspection: { jobType: 'inspFile' } })
    await own.picking
    own.insists = false
    for (const { iTable } of kinds)
      for (const row of await this.rowsOf(tableOf(iTable)))
        for (const value of Object.values(row)) if (this.books.typed.has(value)) this.answerFor(String(value))
  }

  /** The next one finds a device with nothing of the last one's, or has to leave it to him. */
  private async changeUser(): Promise<void> {
    // His own login is not done yet.
    if (this.app.store.getLocalStore('bLogin')) return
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
    return [...this.changes.values()].filter(({ value }) => !this.books.knows(value))
  }

  private async check(): Promise<string[]> {
    const { store, unsentWork } = this.app
    const { changes, jobs } = await unsentWork()
    // A job that the office has deleted comes back for the work in its file, when a run has brought all tables.
    const files = store.savedFiles()?.filter((file) => file.jobFileHasUnsavedData) ?? []
    const ids = [...jobs, ...files.map(({ inspectionID }) => inspectionID)]
    const waiting = await Promise.all(ids.map((id) => store.getIDBStoreFromPrimaryKeyP('inspection', id)))
    const inFiles = waiting.map((job) => job?.inspectionJobDataID ?? null)
    const openJob = store.getLocalStore('inspectionJobDataID')
    const missing = this.missing().filter(({ job }) => job === null || job === openJob || !inFiles.includes(job))
    const records = new Set(missing.map(({ record }) => record))
    if (records.size <= changes) return []
    const named = missing.map(({ record, value }) => `${record}: ${value}`)
    return [`after step ${this.step} ${this.device.name} has ${changes} to send, and lacks ${named.join(', ')}`]
  }

  private async synchronise(): Promise<void> {
    for (let round = 0; round < 4; round++) {
      this.letTimePass()
      await this.askAgain()
      await this.device.synchronise()
    }
  }

  /** The weather clears, and the service is well again. */
  async end(): Promise<string[]> {
    Object.assign(this.device.line, { isUp: true, loss: 0, refusal: undefined, passesOver: undefined, hidesJob: false })
    await ticks(200)
    await this.app.syncGroups()
    await this.synchronise()
    for (const id of (await this.app.unsentWork()).jobs) {
      await this.enter(id)
      await this.synchronise()
    }
    return this.missing().map(({ record, value }) => `${this.device.name} never sent ${value} of ${record}`)
  }
}

/** Values that stand in another record than the one that they were typed into. */
function misplaced(books: Ledger): string[] {
  const jobIDs = [...books.shelf(jobTable).rows.values()].map((job) => Number(job.inspectionID))
  return kinds.flatMap(({ iTable }) => {
    const table = tableOf(iTable)
    const places = table.sTableType === 'company' ? [undefined] : jobIDs
    return places.flatMap((id) =>
      [...books.shelf(table, id).rows.values()].flatMap((row) =>
        Object.entries(row).flatMap(([field, value]) => {
          const typed = books.typed.get(value)
          const isHere =
            !typed ||
            (typed.field === field &&
              typed.record === row[table.sID] &&
              (id === undefined || typed.job === books.job(id)?.inspectionJobDataID))
          return isHere ? [] : [`${value} of ${typed.record} is the ${field} of ${row[table.sID]} in job ${id}`]
        }),
      ),
    )
  })
}

const clerk: Member = { userID: 'office', groups }
const statuses = [
  ...[inspStatus.csOpeninspection, inspStatus.csForApprovalinspection],
  ...[inspStatus.csCompleteinspection, inspStatus.csArchivedinspection],
]

/** The office tidies up and moves jobs on: it knows of what has reached the service, and of nothing else. */
class Office {
  private readonly books: Ledger
  /** By the job's details record: what the service had when the job was deleted. */
  private readonly deleted = new Map<unknown, ReadonlySet<unknown>>()

  constructor(books: Ledger) {
    this.books = books
  }

  remove(inspectionID: number): void {
    const job = this.books.job(inspectionID) as Row
    this.books.turn(jobTable)
    this.books.put(jobTable, { ...job, inspectionStatus: inspStatus.csDeletedinspection, deviceID: 'office' })
    this.deleted.set(job.inspectionJobDataID, new Set(this.books.arrived))
  }

  /** Users see jobs by their groups from now on. */
  share(): void {
    this.books.group(jobTable, true)
    for (const inspectionID of jobs) setLink(this.books, jobTable, inspectionID, groups[0], true, clerk)
  }

  /** For approval, approved, archived, or open again. */
  moveOn(inspectionID: number, inspectionStatus: string): void {
    if (!this.lists(inspectionID)) return
    this.books.turn(jobTable)
    this.books.put(jobTable, { ...this.books.job(inspectionID), inspectionStatus, deviceID: 'office' })
  }

  handOver(inspectionID: number, to: string): void {
    if (!this.lists(inspectionID)) return
    for (const group of [to, ...groups]) setLink(this.books, jobTable, inspectionID, group, group === to, clerk)
  }

  lists(inspectionID: number): boolean {
    return this.books.job(inspectionID)?.inspectionStatus !== inspStatus.csDeletedinspection
  }

  /** Work that went into a job which is on no list any more. */
  lost(): string[] {
    return [...this.books.shelf(jobTable).rows.values()].flatMap((job) => {
      const known = this.deleted.get(job.inspectionJobDataID)
      if (!known || job.inspectionStatus !== inspStatus.csDeletedinspection) return []
      const isLost = (value: unknown): boolean =>
        this.books.typed.get(value)?.job === job.inspectionJobDataID && !known.has(value)
      return [...this.books.arrived]
        .filter(isLost)
        .map((value) => `${value} is in ${job.inspectionName}, which is deleted`)
    })
  }
}

/** What went wrong, in words. */
export async function run(seed: number, isQuiet = false): Promise<string[]> {
  const chance = random(seed)
  // A die of its own, so that courses of quiet days stay as they are.
  const fate = random(seed + 0.25)
  const books = new Ledger()
  const office = new Office(books)
  for (const inspectionID of jobs) {
    books.turn(jobTable)
    const job = jobOf(inspectionID)
    books.put(jobTable, { ...job, inspectionStatus: inspStatus.csOpeninspection, filterID })
    books.put(tableOf(tableIdent.ciInspectionJobDataTable), job, inspectionID)
  }
  const engineers = ['1001', '1002'].map((name) => new Engineer(name, books, seed + Number(name)))
  for (const engineer of engineers) {
    engineer.colleagues = engineers.filter((one) => one !== engineer)
    await (!isQuiet && fate.chance(0.3) ? engineer.startNew() : engineer.start())
  }
  const desk = random(seed + 0.75)
  if (!isQuiet && desk.chance(0.7)) office.share()
  if (!isQuiet) for (const { member } of engineers) if (desk.chance(0.5)) Object.assign(member, { roles: engineer })
  for (let step = 0; step < steps; step++) {
    if (!isQuiet && desk.chance(0.05)) office.moveOn(desk.pick(jobs), desk.pick(statuses))
    if (!isQuiet && desk.chance(0.05)) office.handOver(desk.pick(jobs), desk.pick(groups))
    // Whoever is in another group for a moment never hears of a job that was deleted meanwhile.
    if (!isQuiet && desk.chance(0.05) && jobs.every((id) => office.lists(id)))
      Object.assign(desk.pick(engineers).member, { groups: [desk.pick(groups)] })
    if (!isQuiet && desk.chance(0.1)) await desk.pick(engineers).device.app.syncGroups()
    if (!isQuiet && fate.chance(0.03)) {
      for (const { device } of engineers) await device.line.rest()
      office.remove(fate.pick(jobs))
    }
    if (!isQuiet && fate.chance(0.02)) await fate.pick(engineers).device.updateAndBack()
    const faults = await chance.pick(engineers).act(step)
    if (faults.length > 0) return faults
  }
  const missing: string[] = []
  for (const engineer of engineers) missing.push(...(await engineer.end()))
  return [...missing, ...misplaced(books), ...office.lost()]
}
