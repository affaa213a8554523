/*
 * Plays the synchronisation of a whole app against a service held in memory, with a line between
 * them that can be cut, refuse, fall silent or alter its answers. A test plants rows in the books,
 * starts a device, edits through its records or store and calls synchronise; then it compares what
 * the service holds with what the device holds and still counts as unsent. The books and the list
 * of requests are shared by the helpers and replaced before each test, so all devices of one test
 * talk to the same service. Runs that are not awaited at once let edits, cuts and key changes fall
 * in the middle of an upload.
 */
import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest'
import { synchTypeName } from '#config'
import type { Row, SynchResult, SynchType, UploadResult } from '#engines/sync/answers.ts'
import { Books } from '../sync/books.ts'
import { jobTable, tableOf } from '../sync/tables.ts'
import { Device } from './device.ts'
import { Line, ticks } from './line.ts'
import { random } from './random.ts'

// Runs once while the module loads, before any test, so that what the app logs does not drown the
// test report.
for (const level of ['log', 'info', 'debug', 'warn', 'error', 'time', 'timeEnd'] as const)
  vi.spyOn(console, level).mockImplementation(() => {})

/**
 * Stands for the service. A second device started in the same test gets the same books, which is
 * how a colleague's changes reach the first one.
 */
let books: Books
/**
 * Holds one entry for each upload that the line reports, so the length of an entry is the size of
 * that upload. Tests also poll it to learn that a row has left the device.
 */
let requests: Row[][]

async function start(settings: Record<string, unknown> = {}): Promise<Device> {
  // The callback looks up the variable when it is called, so a test may assign an empty list
  // halfway and count from there. Spreading copies the list of rows, not the rows themselves.
  const device = new Device('1001', () => new Line(books, random(1), (rows) => requests.push([...rows])))
  // The settings are spread last and win over the defaults: -2 stands for a job that has no id
  // from the service yet, null for no open job.
  await device.start({ deviceID: '1001', userName: 'ann@example.com', inspectionID: 1001, ...settings })
  return device
}

/**
 * Without a job it reads the shelf that belongs to no single job, as for tables 3 and 42; records
 * within a job need its id as well.
 */
const online = (iTable: number, job?: number): Row[] => [...books.shelf(tableOf(iTable), job).rows.values()]

beforeEach(() => {
  books = new Books()
  requests = []
  // The job that start opens by default has to exist at the service before a device asks for it.
  books.turn(jobTable)
  books.put(jobTable, { inspectionID: 1001, inspectionName: 'Mill Lane' })
})

// Follows a job from its own negative id to the positive one of the service, with a board and an
// observation that still carry -2 when the run begins.
it('gives a job made without a signal its id and sends its records under it', async () => {
  const { app, synchronise } = await start({ inspectionID: -2 })
  const { records, store } = app
  await store.setStore('inspection', [records.inspection({ inspectionID: -2, inspectionName: 'New job' })])
  await store.setStore('board', [records.board({ boardID: 'b1', inspectionID: -2 })])
  void store.setStore('observation', [records.observation({ observationGUID: 'o1', obsInspectionID: -2 })])
  // Not awaited, so that the forty edits below are spread over the run, before and after the job
  // gets its id.
  const running = synchronise()
  // Typed while the job is on its way, into a field that was drawn under the old id.
  for (let i = 0; i < 40; i++) {
    await ticks(2)
    // Goes on using -2 on purpose: an edit under the old id has to end up in the record with the
    // new one. The last of the forty writes C39, the value looked for at the end.
    await records.editinspectionLocal(-2, { inspectionContractRef: `C${i}` })
  }
  expect(await running).toBe(true)

  const id = store.getLocalStore('inspectionID') as number
  expect(id).toBeGreaterThan(0)
  expect(online(6, id)).toMatchObject([{ boardID: 'b1', inspectionID: id }])
  expect(online(4, id)).toMatchObject([{ obsInspectionID: id }])
  // The record under the old id stays in the database, marked D, instead of disappearing.
  expect(await store.getIDBStoreFromPrimaryKeyP('inspection', -2)).toMatchObject({ inspectionStatus: 'D' })
  // Edits typed after the job was uploaded can't have gone with the first run, so a second one is
  // needed before the service can hold C39.
  await synchronise()
  // Matching against a list of one also proves that the service got the job once; Mill Lane is
  // filtered out by its name.
  expect(online(3).filter((job) => job.inspectionName === 'New job')).toMatchObject([{ inspectionContractRef: 'C39' }])
  expect(await store.getIDBStoreFromPrimaryKeyP('inspection', id)).toMatchObject({ inspectionContractRef: 'C39' })
})

it('learns the id of a new job also after another page has opened another job', async () => {
  const { app, synchronise, line } = await start({ inspectionID: -2, inspectionJobDataID: 'details' })
  const { records, store } = app
  await store.setStore('inspection', [records.inspection({ inspectionID: -2, inspectionName: 'New job' })])
  // Has to be stubbed before takePlace and showJob, so that a listener added through the global
  // name goes nowhere.
  vi.stubGlobal('addEventListener', vi.fn())
  store.takePlace()
  store.showJob(true)
  // Runs when an answer is on its way back, that is, after the new job was sent and before its id
  // is taken in. Writing to the key-value store directly, past this page's store, plays the other
  // page.
  line.revise = (result) => {
    app.keyValue.set('inspectionJobDataID', 'details of another')
    return result
  }
  await synchronise()
  // The page has lost its job, yet the record under -2 is marked D: the id was taken in although
  // the keys already spoke of another job.
  expect(store.hasLostJob()).toBe(true)
  expect(await store.getIDBStoreFromPrimaryKeyP('inspection', -2)).toMatchObject({ inspectionStatus: 'D' })
})

it('shows the schedule of the edition that was chosen last, here or by a colleague', async () => {
  const { app, synchronise } = await start({ regCompliedWith: 'first' })
  const { records, store } = app
  await store.setStore('inspection', [records.inspection({ inspectionID: 1001, regCompliedWith: 'first' })])
  const running = synchronise()
  // Waits for the first upload to leave, so that the choice of the second edition falls while the
  // run is under way.
  while (requests.length === 0) await ticks(1)
  await records.editinspectionLocal(1001, { regCompliedWith: 'second' })
  const shown = new Set()
  // Samples the shown edition during the rest of the run. It starts after the edit, so a single
  // 'first' in the set would mean that an answer had put the old choice back for a moment.
  const look = setInterval(() => shown.add(store.getLocalStore('regCompliedWith')), 0)
  await running
  clearInterval(look)
  expect([...shown]).toEqual(['second'])

  books.turn(jobTable)
  // Takes over the row as the service has it and changes one field, so that the colleague's
  // edition is the sole difference the next run can bring.
  books.put(jobTable, { ...online(3)[0], regCompliedWith: 'third' })
  await synchronise()
  expect(store.getLocalStore('regCompliedWith')).toBe('third')
})

it('refuses a second run of a new job within ten seconds, not after the clock was set back', async () => {
  const { app, synchronise, line } = await start({ inspectionID: -2 })
  await app.store.setStore('inspection', [app.records.inspection({ inspectionID: -2 })])
  line.isUp = false
  // Three seconds ago lies within the ten, so the job has to keep its -2.
  void app.store.setStore('lastNewJobSync', Date.now() - 3000)
  expect(await synchronise()).toBe(false)
  expect(app.store.getLocalStore('inspectionID')).toBe(-2)
  line.isUp = true
  // An hour ahead gives an age of -3,600,000 ms. That is below ten seconds too, so a bare
  // comparison would hold the job back for an hour; the run is expected to go ahead.
  void app.store.setStore('lastNewJobSync', Date.now() + 3_600_000)
  expect(await synchronise()).toBe(true)
  expect(app.store.getLocalStore('inspectionID')).toBeGreaterThan(0)
})

it('sends a new job once when two want to, and both learn how it went', async () => {
  const { app, synchronise } = await start({ inspectionID: -2 })
  await app.store.setStore('inspection', [app.records.inspection({ inspectionID: -2, inspectionName: 'New job' })])
  // Both calls are made before either is awaited, so the second meets the first at work. Two
  // separate uploads would leave two jobs of the same name at the service.
  const ends = [synchronise(synchTypeName.csMinuteSynchCall), synchronise(synchTypeName.csChangeJobSynchCall)]
  expect(await Promise.all(ends)).toEqual([true, true])
  expect(online(3).filter((job) => job.inspectionName === 'New job')).toHaveLength(1)
})

it('sends assets by the hundred until none is left', async () => {
  const { app, synchronise } = await start()
  const assets = Array.from({ length: 250 }, (_, i) => app.records.asset({ assetID: `a${i}`, clusterID: -1 }))
  await app.store.setStore('asset', assets)
  expect(await synchronise()).toBe(true)
  // 250 assets make uploads of 100, 100 and 50. The filter looks at the first row, which leaves
  // out uploads of other tables and empty ones.
  expect(requests.filter((rows) => rows[0]?.assetID).map((rows) => rows.length)).toEqual([100, 100, 50])
  expect(online(42)).toHaveLength(250)
})

it('keeps what the service refuses, tells the user once and sends it again', async () => {
  const { app, synchronise, line } = await start()
  const alerts = vi.fn()
  app.store.storeAsks.displayAlertMessage.answer(alerts)
  await app.store.setStore('board', [app.records.board({ boardID: 'b1', inspectionID: 1001 })])
  // Stays in force for two runs: the user may be told once over both, and the second must still
  // report failure, because the board has not arrived.
  line.refusal = 'UserNotDataOwner'
  await synchronise()
  // Who is about to leave the job has to know.
  expect(await synchronise(synchTypeName.csChangeJobSynchCall)).toBe(false)
  expect(alerts).toHaveBeenCalledTimes(1)
  expect(online(6, 1001)).toEqual([])
  // Nothing is edited after the refusal ends, so the board can arrive now only if the device had
  // kept it as unsent.
  line.refusal = undefined
  await synchronise()
  expect(online(6, 1001)).toMatchObject([{ boardID: 'b1' }])
})

it('finds and sends an edit whose counter another page has written over', async () => {
  books.turn(tableOf(6), 1001)
  books.put(tableOf(6), { boardID: 'b1', boardComments: 'old', statusCode: 'A' }, 1001)
  const { app, synchronise } = await start()
  await synchronise()
  // Kept before the edit and put back after it: the record then holds the new text while the
  // counters know nothing of it, as when another page saves its older copy.
  const counters = app.keyValue.get('tickCountTable') as string
  await app.records.editboardLocal('b1', { boardComments: 'typed last' })
  app.keyValue.set('tickCountTable', counters)
  // This edit and the new person come after the counters were put back, so theirs survive. The
  // three changes are board, job and person; the person belongs to no job, hence one beside it.
  await app.records.editinspectionLocal(1001, { inspectionContractRef: 'C39' })
  await app.store.setStore('masterPerson', [app.records.masterPerson({ personID: 'p1' })])
  expect(await app.unsentWork()).toEqual({ changes: 3, besideJob: 1, jobs: [1001], jobsLeft: [] })
  await synchronise()
  expect(online(6, 1001)).toMatchObject([{ boardComments: 'typed last' }])
  expect(await app.unsentWork()).toEqual({ changes: 0, besideJob: 0, jobs: [], jobsLeft: [] })
})

it('finds and sends a link to a group whose counter another page has written over', async () => {
  const { app, synchronise } = await start()
  // Stored with a ticker of 9 that no counter speaks of, and in a table whose rows have two keys,
  // a person and a group.
  const link = { personID: 'p1', groupID: 'g1', updateTicker: 9 }
  await app.store.setStore('masterPersonGroup', [link as never])
  await synchronise()
  // The link goes out renumbered: its ticker 9 has become 1, and it has been given an id of 1.
  expect(requests.flat()).toContainEqual({ ...link, updateTicker: 1, id: 1 })
})

it('gives no job the boards of the next one, when the browser was ended before it had written its keys down', async () => {
  const details = (id: number) => ({ inspectionID: id, inspectionJobDataID: `d${id}`, inspectionName: `Job ${id}` })
  for (const id of [1001, 1002]) {
    books.put(jobTable, { ...details(id), filterID: 1, statusCode: 'A' })
    books.put(tableOf(41), details(id), id)
    // The next job has seen more changes: its rows look new to the counters of the first.
    books.turn(tableOf(6), id, id - 1000)
    books.put(tableOf(6), { boardID: `board of ${id}`, inspectionID: id, statusCode: 'A' }, id)
  }
  const device = await start({ inspectionID: null })
  // Changes jobs in the order that matters here: the old one is cleared before the values of the
  // next are set, and then the tables are read one after another.
  const open = async (id: number): Promise<void> => {
    const { jobs, store } = device.app
    await jobs.clearinspection()
    await jobs.setLocalValues({ inspection: { ...details(id), filterID: 1 } })
    for (const table of ['inspection', 'inspectionJobData', 'board'] as const) await store.getStoreP(table, 'check')
  }
  await open(1001)
  await device.synchronise()
  // Taken while 1001 is open and handed to reload later, so the keys fall back to the first job
  // while the database already holds the edited board of the second.
  const { entries } = device
  await open(1002)
  await device.app.records.editboardLocal('board of 1002', { boardComments: 'typed last' })
  await device.reload(entries)
  await device.synchronise()
  // Goes through device.app again instead of a variable taken earlier, because the reload comes in
  // between.
  expect(device.app.store.getLocalStore('inspectionID')).toBe(1002)
  // The danger is here: with the keys of 1001 and the rows of 1002, a run could file the second
  // job's board under the first.
  expect(online(6, 1001).map(({ boardID }) => boardID)).toEqual(['board of 1001'])
  expect(online(6, 1002)).toMatchObject([{ boardComments: 'typed last' }])
})

it('knows a new job by the id that it has got, when the browser was ended before it had written that down', async () => {
  const device = await start({ inspectionID: -2, inspectionJobDataID: 'd1' })
  const { records, store } = device.app
  await store.setStore('inspection', [records.inspection({ inspectionID: -2, inspectionJobDataID: 'd1' })])
  await store.setStore('inspectionJobData', [records.inspectionJobData({ inspectionJobDataID: 'd1' })])
  // Taken before the run, so these keys still say -2. After the reload the new id has to come from
  // what the database holds.
  const { entries } = device
  await device.synchronise()
  const id = store.getLocalStore('inspectionID')
  expect(id).toBeGreaterThan(0)
  await device.reload(entries)
  // Without a signal: what is typed now would go into a file of the old id, which counts as sent.
  expect(device.app.store.getLocalStore('inspectionID')).toBe(id)
})

it('shows no job as whole that was giving way to the next one when the browser was ended', async () => {
  for (const iTable of [6, 41]) books.turn(tableOf(iTable), 1001)
  books.put(tableOf(41), { inspectionJobDataID: 'd1' }, 1001)
  books.put(tableOf(6), { boardID: 'b1', statusCode: 'A' }, 1001)
  const device = await start({ inspectionJobDataID: 'd1', newinspection: '' })
  await device.synchronise()
  const { entries } = device
  await device.app.jobs.clearinspection()
  // The database now has a board of 1002 while the keys about to be restored name 1001. Showing no
  // job at all is the expected way out, since neither of them is whole.
  await device.app.store.setStore('board', [{ boardID: 'b2', inspectionID: 1002 } as never])
  await device.reload(entries)
  expect(device.app.store.getLocalStore('inspectionID')).toBeNull()
})

it('takes nothing back that another device wrote after an answer got lost', async () => {
  books.turn(tableOf(6), 1001)
  books.put(tableOf(6), { boardID: 'b1', boardComments: 'old', statusCode: 'A' }, 1001)
  // Two devices on the same books, started one after the other; both fetch the old text before
  // either of them writes.
  const [cellar, office] = [await start(), await start({ deviceID: '1002' })]
  const write = async ({ app, synchronise }: Device, boardComments: string) => {
    await app.records.editboardLocal('b1', { boardComments })
    await synchronise()
  }
  await cellar.synchronise()
  await office.synchronise()
  const sending = write(cellar, 'first')
  // Cuts the line only once the row has left, so the service may have the text while the cellar
  // can't know it.
  while (!requests.flat().some((row) => row.boardComments === 'first')) await ticks(1)
  cellar.line.isUp = false
  await sending
  cellar.line.isUp = true
  await write(office, 'later')
  // The cellar still has 'first' without an answer. Sending it again as a fresh edit would wipe
  // out 'later', so both sides are checked for the office's text.
  await cellar.synchronise()
  expect(online(6, 1001)).toMatchObject([{ boardComments: 'later' }])
  expect(await cellar.app.store.getIDBStoreFromPrimaryKeyP('board', 'b1')).toMatchObject({ boardComments: 'later' })
})

it.each([
  ['the record database', 6, 'board', 'boardID'],
  ['the key-value store', 12, 'rcd', 'rcdid'],
] as const)('passes over nothing that %s had no space for', async (_, iTable, sStore, key) => {
  const { app, synchronise } = await start()
  books.turn(tableOf(iTable), 1001)
  books.put(tableOf(iTable), { [key]: 'r1', statusCode: 'A' }, 1001)
  const noSpace = () => {
    throw new DOMException('No space', 'QuotaExceededError')
  }
  // Picked up before the spy is set, because the replacement calls it for the other keys; looked
  // up later, it would call itself without end.
  const { set } = app.keyValue
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(noSpace)
  // Fails for the one key under test, so counters and other keys can still be written. That makes
  // a counter that runs ahead of its rows possible, which is what the test looks for.
  vi.spyOn(app.keyValue, 'set').mockImplementation((name, text) => (name === sStore ? noSpace() : set(name, text)))
  await synchronise()
  await ticks(200)
  // The counter has to stay at 0: had it moved on, the next run would not ask for the row again
  // and the device would go without it.
  expect(app.store.getTickCountTable(iTable)).toMatchObject({ serverTicker: 0, synchInProgress: false })
  // Brings back the real put and set, so the second run has space and must fetch the row that the
  // first could not keep.
  vi.restoreAllMocks()
  await synchronise()
  expect(await app.store.getStoreP(sStore, 'data')).toMatchObject([{ [key]: 'r1' }])
})

/** A board that both sides know, and a device that has it. */
async function withBoard(): Promise<Device> {
  books.turn(tableOf(6), 1001)
  for (const boardID of ['b1', 'b2']) books.put(tableOf(6), { boardID, boardComments: 'old', statusCode: 'A' }, 1001)
  const device = await start()
  // The first run brings both boards to the device, so a later edit changes a record known on both
  // sides instead of making a new one.
  await device.synchronise()
  return device
}

it.each([
  ['in the record database', 6, 'editboardLocal', 'board', 'boardID', 'boardComments'],
  ['in the key-value store', 12, 'editRCDLocal', 'rcd', 'rcdid', 'rcdname'],
] as const)('sends what was edited %s during an upload whose flag another page took away', async (...given) => {
  const [, iTable, edit, sStore, key, field] = given
  books.turn(tableOf(iTable), 1001)
  for (const id of ['r1', 'r2']) books.put(tableOf(iTable), { [key]: id, [field]: 'old', statusCode: 'A' }, 1001)
  const { app, synchronise } = await start()
  await synchronise()
  await app.records[edit]('r1', { [field]: 'sent' } as object)
  const running = synchronise()
  while (!requests.flat().some((row) => row[field] === 'sent')) await ticks(1)
  // Takes the flag away while the upload is under way, as a page with an older copy of the
  // counters would do.
  app.store.editTickCountTable({ dbTableID: iTable, synchInProgress: false })
  // Three cases follow: the row that is on its way, a row beside it and a new one. None may be
  // taken for sent when the answer to 'sent' arrives, so three changes have to remain.
  await app.records[edit]('r1', { [field]: 'newer' } as object)
  await app.records[edit]('r2', { [field]: 'beside' } as object)
  // The list in the key-value store is replaced as a whole, so its present rows are passed along;
  // the database takes the new record by itself.
  await app.store.setStore(sStore, [
    ...(sStore === 'rcd' ? (app.store.getLocalStore(sStore) ?? []) : []),
    app.records[sStore]({ [key]: 'r3', [field]: 'made' } as object),
  ] as never)
  await running
  expect(await app.unsentWork()).toMatchObject({ changes: 3, jobs: [1001] })
  await synchronise()
  expect(online(iTable, 1001).map((row) => row[field])).toEqual(['newer', 'beside', 'made'])
  expect(await app.unsentWork()).toMatchObject({ changes: 0, jobs: [] })
})

it('does not call a job sent that the service no longer lists', async () => {
  const { app, synchronise, line } = await withBoard()
  await app.records.editboardLocal('b1', { boardComments: 'typed in the cellar' })
  // The edit can't reach a job that the service leaves out, so whoever leaves the job must hear
  // false and the change must go on counting.
  line.hidesJob = true
  expect(await synchronise(synchTypeName.csChangeJobSynchCall)).toBe(false)
  expect(await app.unsentWork()).toMatchObject({ changes: 1, jobs: [1001] })
})

/** Every result of the table as another service might answer it. */
const answering =
  (tableID: number, revise: (result: SynchResult) => SynchResult) =>
  (answer: UploadResult): UploadResult =>
    answer.tableID === tableID ? { ...answer, synchList: (answer.synchList ?? []).map(revise) } : answer

describe('a result without a row', () => {
  it.each([
    ['Conflict', 1],
    ['a kind that nobody knows', 1],
    ['NoAdd', 0],
  ])('%s leaves %i rows to send', async (SynchType, changes) => {
    const { app, synchronise, line } = await withBoard()
    await app.records.editboardLocal('b1', { boardComments: 'new' })
    // Strips each board result down to its kind and key. After NoAdd nothing is left to send and
    // the run counts as a success; the other two kinds keep the edit and report failure.
    line.revise = answering(6, ({ KeyValue }) => ({ SynchType: SynchType as SynchType, KeyValue }))
    expect(await synchronise(synchTypeName.csChangeJobSynchCall)).toBe(changes === 0)
    expect(await app.unsentWork()).toMatchObject({ changes })
  })

  it('gives a new job its id all the same', async () => {
    const { app, synchronise, line } = await start({ inspectionID: -2 })
    await app.store.setStore('inspection', [app.records.inspection({ inspectionID: -2, inspectionName: 'New job' })])
    await app.store.setStore('board', [app.records.board({ boardID: 'b1', inspectionID: -2 })])
    // Removes the row from the results for the job, except from the one that carries the new id,
    // so that the id can't be learnt from the others.
    line.revise = answering(3, ({ onlineRow, ...result }) =>
      result.SynchType === 'ReplaceID' ? result : { ...result, onlineRow },
    )
    // Saved under -2 before the run. Afterwards the same entry must bear the new id and keep -2
    // beside it.
    app.store.addJobToSavedFileData({ inspectionID: -2, jobName: null }, 'job.txt', new Date(), true)
    expect(await synchronise(synchTypeName.csChangeJobSynchCall)).toBe(true)
    const id = app.store.getLocalStore('inspectionID') as number
    expect(id).toBeGreaterThan(0)
    // A job that was left before the answer came is found by it, with its file.
    expect(app.store.savedFiles()).toMatchObject([{ inspectionID: id, offlineInspectionID: -2 }])
    expect(online(6, id)).toMatchObject([{ boardID: 'b1' }])
  })
})

it('takes an observation under the key that the service gave it, with what was typed meanwhile', async () => {
  const { app, synchronise, line } = await start()
  void app.store.setStore('observation', [app.records.observation({ observationGUID: 'mine', obsInspectionID: 1001 })])
  line.revise = answering(4, (result) => {
    // Typed under the old key after the row was sent and before its answer is taken in, so the
    // device has to carry the text over to the new key.
    void app.records.editObservationLocal('mine', { observationText: 'typed' })
    return { ...result, SynchType: 'ReplaceID', onlineRow: { ...result.onlineRow, observationGUID: 'theirs' } }
  })
  await synchronise()
  expect(app.store.getLocalStore('observation')).toMatchObject([
    { observationGUID: 'theirs', observationID: 1, observationText: 'typed' },
  ])
  // The pair of keys is kept, so that 'mine' can still be traced to 'theirs'. The text typed
  // meanwhile was not in the upload and remains as one change.
  expect(app.store.getLocalStore('deviceOfflineIDs')).toEqual([{ iTable: 4, offlineID: 'mine', onlineID: 'theirs' }])
  expect(await app.unsentWork()).toMatchObject({ changes: 1 })
})

it('keeps a refused change of a record that others have changed meanwhile', async () => {
  const { app, synchronise, line } = await withBoard()
  await app.records.editboardLocal('b1', { boardComments: 'mine' })
  books.turn(tableOf(6), 1001)
  // Others changed the location and left the comments at 'old', so the two edits touch different
  // fields and both can be kept.
  books.put(tableOf(6), { boardID: 'b1', boardComments: 'old', boardLocation: 'theirs', statusCode: 'A' }, 1001)
  line.passesOver = () => 'NoUpdate'
  await synchronise()
  expect(await app.store.getIDBStoreFromPrimaryKeyP('board', 'b1')).toMatchObject({
    boardComments: 'mine',
    boardLocation: 'theirs',
  })
  line.passesOver = undefined
  await synchronise()
  expect(online(6, 1001)[0]).toMatchObject({ boardComments: 'mine', boardLocation: 'theirs' })
})

it('ends when the service sees a conflict again and again', async () => {
  const { app, synchronise, line } = await withBoard()
  await app.records.editboardLocal('b1', { boardComments: 'mine' })
  // Answers each upload of the board with a conflict and a differing row, so sending again can't
  // settle it.
  line.revise = answering(6, (result) => ({
    ...result,
    SynchType: 'Conflict',
    onlineRow: { ...result.onlineRow, boardComments: 'theirs' },
  }))
  // Drops the requests made while the board was fetched; the limit of ten is meant for this run
  // alone.
  requests = []
  // An ordinary run ends with true although one change is left. The limit on uploads shows that it
  // gave up instead of going round.
  expect(await synchronise()).toBe(true)
  expect(requests.filter((rows) => rows[0]?.boardID).length).toBeLessThan(10)
  expect(await app.unsentWork()).toMatchObject({ changes: 1 })
})

it('does not take what another run has in hand for sent, when it must know', async () => {
  const { app, synchronise, line } = await start()
  await app.store.setStore('board', [app.records.board({ boardID: 'b1', inspectionID: 1001 })])
  line.refusal = 'NoUpdate'
  // Plays another run that has the boards in hand. It lets go later without having sent them, so
  // the waiting call has to find out for itself and answer false.
  app.store.editTickCountTable({ dbTableID: 6, synchInProgress: true })
  const sending = synchronise(synchTypeName.csChangeJobSynchCall)
  await ticks(200)
  app.store.editTickCountTable({ dbTableID: 6, synchInProgress: false })
  expect(await sending).toBe(false)
})

it.each<[what: string, begin: (device: Device) => unknown, inspectionID: number]>([
  ['the last run', () => {}, 1001],
  ['a run that was under way', ({ synchronise }) => synchronise(synchTypeName.csMinuteSynchCall), 1001],
  ['the run that gives a new job its id', ({ synchronise }) => synchronise(synchTypeName.csMinuteSynchCall), -2],
])('holds nobody in a job when %s gets no answer, and sends the next one', async (_, begin, inspectionID) => {
  // Fakes timeouts and the clock and nothing else. ticks is awaited below without advancing them,
  // so it must not depend on setTimeout.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] })
  onTestFinished(() => void vi.useRealTimers())
  const device = await start({ inspectionID })
  const { records, store, jobs } = device.app
  await store.setStore('inspection', [records.inspection({ inspectionID })])
  await store.setStore('board', [records.board({ boardID: 'b1', inspectionID })])
  // A new job has to get its id before its records can go, so there the silence falls on the job
  // table; otherwise it falls on the boards.
  const silent = inspectionID < 0 ? jobTable : tableOf(6)
  device.line.silent = silent.sWSRoutine
  void begin(device)
  // Gives the earlier run time to get stuck in the silence before somebody wants to leave.
  await ticks(200)
  let sent: boolean | undefined
  const leave = device.synchronise(synchTypeName.csChangeJobSynchCall).then((answer) => (sent = answer))
  // Lets up to forty seconds pass on the faked clock, one at a time, with real work in between. A
  // wait without end would leave sent undefined, which the check for false catches.
  for (let second = 0; second < 40 && sent === undefined; second++) {
    await ticks(100)
    await vi.advanceTimersByTimeAsync(1000)
  }
  expect(sent).toBe(false)
  await leave
  if (silent === jobTable) return

  device.line.silent = undefined
  books.put(jobTable, { inspectionID: 1002 })
  await jobs.clearinspection()
  void store.setStore('inspectionID', 1002)
  await store.setStore('board', [records.board({ boardID: 'b2', inspectionID: 1002 })])
  // The last run needs real timeouts, as nobody moves the faked clock on from here.
  vi.useRealTimers()
  await device.synchronise()
  expect(online(6, 1002)).toMatchObject([{ boardID: 'b2' }])
})

it.each([
  ['who leaves a job waits while the service tells that it is at work', synchTypeName.csChangeJobSynchCall, true, true],
  [
    'who leaves a job does not wait long for a service that tells nothing',
    synchTypeName.csChangeJobSynchCall,
    false,
    false,
  ],
  ['a report waits for a service that takes its time', synchTypeName.csWholeJobSynchCall, false, true],
])('%s', async (_, synchType, isTold, isSent) => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] })
  onTestFinished(() => void vi.useRealTimers())
  const device = await start({ inspectionID: 1001 })
  await device.app.store.setStore('board', [device.app.records.board({ boardID: 'b1', inspectionID: 1001 })])
  // The service needs sixty seconds, and isTold decides whether the device hears of it meanwhile.
  // The loop allows two hundred, enough for a patient run to finish and for an impatient one to
  // give up.
  device.line.effort = { seconds: 60, isTold }
  let sent: boolean | undefined
  void device.synchronise(synchType).then((answer) => (sent = answer))
  for (let second = 0; second < 200 && sent === undefined; second++) {
    await ticks(100)
    await vi.advanceTimersByTimeAsync(1000)
  }
  expect(sent).toBe(isSent)
})

it('sends a photo that is chosen while a report waits for the id of its job', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] })
  onTestFinished(() => void vi.useRealTimers())
  const { app, synchronise } = await start({ inspectionID: -2 })
  await app.store.setStore('inspection', [app.records.inspection({ inspectionID: -2 })])
  const { filesUnderWay } = await import('#engines/shell/session/files-under-way.ts')
  const sent: boolean[] = []
  void synchronise(synchTypeName.csWholeJobSynchCall).then((answer) => sent.push(answer))
  filesUnderWay.add({ fileName: 'loft.jpg', iTable: 4 })
  // Started while the report still waits for the id, with the file already listed as under way.
  // Both have to end with true, so neither may block the other.
  void synchronise(synchTypeName.csUploadSynchCall).then((answer) => sent.push(answer))
  for (let second = 0; second < 60 && sent.length < 2; second++) {
    await ticks(100)
    await vi.advanceTimersByTimeAsync(1000)
  }
  // The list belongs to the module and would outlast this test, so it is emptied before the check
  // that may fail.
  filesUnderWay.clear()
  expect(sent).toEqual([true, true])
})

it('does not fill another job with the records of the one that was left', async () => {
  const { app, synchronise } = await start()
  books.turn(tableOf(12), 1001)
  books.put(tableOf(12), { rcdid: 'r1', rcdname: 'RCD001', statusCode: 'A' }, 1001)
  const running = synchronise()
  // Far enough for the run to be under way for 1001 and short enough for its answer to be
  // outstanding when the job changes; the test depends on this balance.
  await ticks(25)
  void app.store.setStore('inspectionID', 1002)
  // Emptied for job 1002. A row found here afterwards would be r1, which belongs to the job that
  // was left.
  void app.store.setStore('rcd', [])
  await running
  expect(app.store.getLocalStore('rcd')).toEqual([])
})

it('counts the work in a file as sent once a run has brought it to the service', async () => {
  const { app, synchronise, line } = await start()
  const { records, store } = app
  const edit = (boardName: string) => store.setStore('board', [records.board({ boardID: 'b1', boardName })])
  const save = () => store.addJobToSavedFileData({ inspectionID: 1001, jobName: null }, 'job.txt', new Date(), true)
  const isUnsent = () => store.savedFiles()?.[0]?.jobFileHasUnsavedData
  await edit('DB1')
  save()
  // Without a signal the work stays on the device, so the file has to go on counting as unsent.
  line.isUp = false
  await synchronise()
  expect(isUnsent()).toBe(true)
  line.isUp = true
  await synchronise()
  // Polls, because the mark on the file may change a little after the run has ended.
  await expect.poll(isUnsent).toBe(false)
})
