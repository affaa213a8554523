import { beforeEach, describe, expect, it, vi } from 'vitest'
import { type TableName, tableLookup } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { download } from '../sync/answer.ts'
import { Books } from '../sync/books.ts'
import { jobTable, type Table, tableOf } from '../sync/tables.ts'
import { Device } from './device.ts'
import { Line } from './line.ts'
import { random } from './random.ts'

for (const level of ['log', 'info', 'debug', 'warn', 'error', 'time', 'timeEnd'] as const)
  vi.spyOn(console, level).mockImplementation(() => {})

let books: Books

/** Files rows as if another device had sent them. */
function file(table: Table, rows: readonly Row[], job?: number): void {
  books.turn(table, job)
  for (const row of rows) books.put(table, row, job)
}

async function start(settings: Record<string, unknown> = {}): Promise<Device> {
  const device = new Device('1001', () => new Line(books, random(1)))
  await device.start({ deviceID: '1001', userName: 'ann@example.com', inspectionID: 1001, ...settings })
  return device
}

beforeEach(() => {
  books = new Books()
  file(jobTable, [{ inspectionID: 1001, inspectionName: 'Mill Lane' }])
})

describe('a table that the device lacks', () => {
  it('comes with the first read, for everybody who asks', async () => {
    file(tableOf(22), [{ personID: 'p1', name: 'A. Smith', statusCode: 'A' }])
    const { getStoreP, getTickCountTable } = (await start()).app.store
    const reads = await Promise.all([getStoreP('masterPerson', 'data'), getStoreP('masterPerson', 'data')])
    expect(reads).toMatchObject([[{ name: 'A. Smith' }], [{ name: 'A. Smith' }]])
    expect(getTickCountTable(22)).toMatchObject({ browserTicker: 1, serverTicker: 1, synchInProgress: false })
  })

  it.each([
    ['circuit', 8, 'circuitID'],
    ['rcd', 12, 'rcdid'],
  ] as const)('leaves a %s alone that was made while it was on its way', async (kind, iTable, key) => {
    file(tableOf(iTable), [{ [key]: 'theirs', boardID: 'b', statusCode: 'A' }], 1001)
    const { app, synchronise } = await start()
    const { getStoreP, setStore } = app.store
    const reading = getStoreP(kind, 'data')
    void setStore(kind, [app.records[kind]({ [key]: 'mine', boardID: 'b' } as object)])
    await reading
    const ids = (rows: readonly Row[]) => rows.map((row) => row[key]).sort()
    expect(ids(await getStoreP(kind, 'data'))).toEqual(['mine', 'theirs'])
    await synchronise()
    expect(ids([...books.shelf(tableOf(iTable), 1001).rows.values()])).toEqual(['mine', 'theirs'])
  })
})

it('finds a contact by what he has, not by the fields that his device left out', async () => {
  file(tableOf(22), [{ personID: 'p1', name: 'A. Smith', statusCode: 'A' }])
  const { app, synchronise } = await start()
  await app.store.getStoreP('masterPerson', 'data')
  file(tableOf(22), [{ personID: 'p2', name: 'B. Jones', statusCode: 'A' }])
  await synchronise()
  const find = (value: string) =>
    app.store.getIDBStoreFromKeyP('masterPerson', [{ column: ['name', 'tradingTitle', 'address1'], value }], [])
  expect(await find('smith')).toMatchObject([{ personID: 'p1' }])
  expect(await find('jones')).toMatchObject([{ personID: 'p2' }])
})

it('brings an asset that has left the register to a device whose job uses it, and takes what is changed there', async () => {
  const [assets, tests] = [tableOf(42), tableOf(44)]
  file(
    assets,
    ['used', 'unused'].map((assetID) => ({ assetID, assetName: 'Pump', statusCode: 'D', clusterID: 1 })),
  )
  file(tests, [{ testID: 'link', testName: 'LINK', assetID: 'used', inspectionID: 1001, statusCode: 'L' }], 1001)
  const { app, synchronise } = await start()
  expect(await app.store.getStoreP('asset', 'data')).toMatchObject([{ assetID: 'used', assetName: 'Pump' }])
  await app.records.editAssetLocal('used', { serialNo: 'SN 7' })
  await synchronise()
  expect(books.shelf(assets).rows.get('used')).toMatchObject({ serialNo: 'SN 7', statusCode: 'D' })
})

it.each(['asset', 'masterTestInstrument'] as const)('takes away the %s that was deleted elsewhere', async (sStore) => {
  const table = tableOf(tableLookup.find((row) => row.sStore === sStore)?.iTable)
  file(
    table,
    ['gone', 'stays'].map((id) => ({ [table.sID]: id, statusCode: 'A' })),
  )
  const { getStoreP, storeAsks } = (await start()).app.store
  await getStoreP(sStore, 'data')
  file(table, [{ [table.sID]: 'gone', statusCode: 'D' }])
  await storeAsks.onReturnDetails(download(books, { userID: 'u1', groups: [] }, table, 1001), sStore)
  expect((await getStoreP<TableName>(sStore, 'data')).map((row) => row[table.sID])).toEqual(['stays'])
})

it('gives a site induction its comment boxes once', async () => {
  const { app } = await start({ filterID: 19, observation: [] })
  const { asks } = await import('#engines/sync/asks.ts')
  const { setDefaultStorage } = await import('#engines/sync/downloads/default-observations.ts')
  const add = vi.fn()
  asks.addNewObservationLocal.answer(add)
  setDefaultStorage('scheduleInspection')
  expect(add.mock.calls.map(([{ ischeduleItem }]) => ischeduleItem)).toEqual(
    Array.from({ length: 11 }, (_, i) => 400 + i),
  )
  void app.store.setAnyStore('observation', [{}])
  setDefaultStorage('scheduleInspection')
  expect(add).toHaveBeenCalledTimes(11)
})

it('takes the items of a group that the user left, but never his own unsent work', async () => {
  const link = (personID: string, groupID: string) => ({ personID, groupID, statusCode: 'A' })
  file(
    tableOf(22),
    ['both', 'left', 'edited'].map((personID) => ({ personID, statusCode: 'A' })),
  )
  file(tableOf(38), [link('both', 'g1'), link('both', 'g2'), link('left', 'g1'), link('edited', 'g1')])
  const { app } = await start({ userGroupList: [{ groupID: 'g1' }, { groupID: 'g2' }] })
  await app.store.getStoreP('masterPerson', 'data')
  await app.store.getStoreP('masterPersonGroup', 'data')
  await app.records.editMasterPersonLocal('edited', { town: 'Leeds' })
  const { removeGroupFromUser } = await import('#engines/sync/groups.ts')
  const { syncTable } = await import('#engines/sync/tables.ts')
  await removeGroupFromUser(['g1'], [syncTable(22), syncTable(38)] as never)
  const people = await app.store.getIDBStoreP('masterPerson')
  expect(people.map(({ personID }) => personID).sort()).toEqual(['both', 'edited'])
})

it.each([
  ['masterPerson', 'editMasterPersonLocal', ['edited', 'stays']],
  // Its list is written before anybody can change it.
  ['masterTestInstrument', 'editMasterTestInstrumentLocal', ['stays']],
] as const)('takes items of %s away, but none that the user has just changed', async (sStore, edit, left) => {
  const table = tableOf(tableLookup.find((row) => row.sStore === sStore)?.iTable)
  file(
    table,
    ['edited', 'gone', 'stays'].map((id) => ({ [table.sID]: id, statusCode: 'A' })),
  )
  const { records, store } = (await start()).app
  await store.getStoreP(sStore, 'data')
  const { removeItems } = await import('#engines/sync/items.ts')
  const removing = removeItems(table as never, ['edited', 'gone'])
  await Promise.all([removing, records[edit]('edited', { statusCode: 'X' })])
  expect((await store.getStoreP<TableName>(sStore, 'data')).map((row) => row[table.sID])).toEqual(left)
})

it("leaves nothing of the last user's open job to be sent by the next one", async () => {
  const ids = { circuitID: 'c1', rcdid: 'r1', boardID: 'b1' }
  for (const iTable of [8, 12]) file(tableOf(iTable), [{ ...ids, statusCode: 'A' }], 1001)
  const { app } = await start()
  for (const sStore of ['circuit', 'rcd'] as const) expect(await app.store.getStoreP(sStore, 'data')).toHaveLength(1)
  await app.jobs.clearUser()
  expect(await app.unsentWork()).toEqual({ changes: 0, besideJob: 0, jobs: [], jobsLeft: [] })
})
