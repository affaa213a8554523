/*
 * Checks the store modules through their common index: key-value entries, change counters, the
 * log, the record database, downloads of missing tables and rules between records. Before a case
 * both storages are emptied and the database is made anew, while two mocks take the place of the
 * alert and of the download. A full or damaged device is imitated by spying on keyValue.set or on
 * the methods of IDBObjectStore, so the store's own recovery runs unchanged. Cases still share
 * module state, such as the rule registered near the end, and the last case has to stay last.
 */
import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest'
import { page } from '#config'
import { followKeys, keyValue } from '#platform'
import { databaseName, useConnection } from './connection.ts'
import * as store from './index.ts'

// The cases bring bare records and keys of their own.
const { getAnyStore, getLocalStore, getStoreP, setAnyStore: setStore, storeAsks } = store

const alert = vi.fn()
const downloadTable = vi.fn()

beforeEach(async () => {
  alert.mockReset()
  downloadTable.mockReset()
  storeAsks.displayAlertMessage.answer(alert)
  storeAsks.downloadTable.answer(downloadTable)
  // Puts the rows away under their table's name, as a download must be before it can be found on
  // the device. A table write takes its records from an array; anything else counts as no records.
  storeAsks.onReturnDetails.answer(async (answer, sStore) => {
    await setStore(sStore, answer)
    return answer
  })
  page.errorStoreList = []
  keyValue.clear()
  // One case leaves the database at a version above the present one, and IndexedDB refuses to open
  // a database at a lower version than it has. Deleting it first gives the next case the present
  // version and empty stores.
  await store.deleteDatabase()
  await store.createIDBStores()
  // Creating stores writes log entries itself. They go last, so that a case counts only its own.
  store.removeLocalStore('inspectionLog')
})

const logs = () => (getLocalStore('inspectionLog') ?? []).map((entry) => entry.log_Details2)

describe('key-value entries', () => {
  // Numeric text comes back as a number, '56' as 56. Under inspectionID the number -1 reads as
  // null, yet the text '-1' reads as -1. Zero and an empty list are values and must not be taken
  // for missing.
  it.each([
    ['currentBlock', 56, 56],
    ['currentBlock', '56', 56],
    ['inspectionID', '-1', -1],
    ['inspectionID', -1, null],
    ['filterID', 0, 0],
    ['filterID', '', ''],
    ['sPage', 'jobs', 'jobs'],
    ['list', [], []],
    ['gone', undefined, null],
  ])('reads %s %j as %j', (key, value, read) => {
    // Needs no await: writeKey reaches writeEntry before its first await, so the entry stands as
    // soon as the call returns.
    setStore(key, value)
    expect(getAnyStore(key)).toEqual(read)
  })

  // DE without quotes is not JSON, so reading has to fall back on the text as it stands.
  it('reads entries that were written plain', () => {
    keyValue.set('Lang', 'DE')
    expect(getLocalStore('Lang')).toBe('DE')
  })

  it('are there again when the browser was ended before it had written them down', async () => {
    // Plays the end of the browser: with a follower that does nothing, the clear() below empties
    // the key-value store while the copies in the database keep b1. It runs again at the end so
    // that later cases are not followed.
    const stopFollowing = () => followKeys(() => {})
    onTestFinished(stopFollowing)
    await store.restoreKeys()
    await setStore('boardID', 'b1')
    stopFollowing()
    keyValue.clear()
    // The log of before has taken the space.
    for (let entry = 0; entry < 4; entry++) store.CreateMessageLogLocal({ sDetails2: 'long' })
    const write = keyValue.set
    const full = vi.spyOn(keyValue, 'set').mockImplementation((key, text) => {
      // Refuses boardID while the log has more than three entries. The loop above has written
      // four, so b1 can only come back if restoring drops log entries and tries again.
      if (key === 'boardID' && logs().length > 3) throw new Error('full')
      write(key, text)
    })
    onTestFinished(() => full.mockRestore())
    expect([await store.restoreKeys(), getLocalStore('boardID')]).toEqual([true, 'b1'])
    // Nothing is left to bring back the second time, which the result must tell apart from a
    // restore that did something.
    expect(await store.restoreKeys()).toBe(false)
  })

  it('with findings that a full device will not keep are told of once, and copied as soon as there is room', async () => {
    onTestFinished(() => followKeys(() => {}))
    await store.restoreKeys()
    const finding = { observationID: 'o1', observationText: 'Loose terminal' }
    // Every alert notes how far the page was scrolled.
    alert.mockImplementation(() => void setStore('previousBlockPos', [{ blockID: 99, BlockPos: 7 }]))
    // Only writes to the database fail here; the key-value store still takes the finding. The
    // write below therefore resolves, and the alert about the missing copy has to be waited for.
    const put = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
      throw new DOMException('', 'QuotaExceededError')
    })
    await setStore('observation', [finding])
    await vi.waitFor(() => expect(alert).toHaveBeenCalled())
    put.mockRestore()
    // A write of another key, now that there is room, must also bring along the copy of the
    // finding that failed before.
    await setStore('boardID', 'b1')
    followKeys(() => {})
    keyValue.clear()
    await store.restoreKeys()
    // The alert itself writes previousBlockPos, whose copy fails too. If that led to another
    // alert, the two would go on calling each other; the count of 1 shows that they do not.
    expect([getLocalStore('observation'), alert.mock.calls.length]).toEqual([[finding], 1])
  })

  it('keep what another page writes while this one starts', async () => {
    onTestFinished(() => followKeys(() => {}))
    await store.restoreKeys()
    await setStore('boardID', 'b1')
    keyValue.remove('copiedAt')
    // Held without await, so that b2 is written while the restore is still under way. The b1 among
    // the copies must not replace it.
    const start = store.restoreKeys()
    await setStore('boardID', 'b2')
    expect([await start, getLocalStore('boardID')]).toEqual([false, 'b2'])
  })

  it('gives offline jobs ids that count down', () => {
    // The text '-5' is not counted on from: the id given is -2. The number -3 further down is
    // handed out as it is.
    setStore('nextID', '-5')
    expect(store.getNextID('test')).toBe(-2)
    setStore('nextID', -3)
    expect(store.getNextID('test')).toBe(-3)
    expect(logs()).toHaveLength(1)
  })

  it('drops old log entries before it refuses a reading, and tells the user when nothing helps', async () => {
    for (let entry = 0; entry < 8; entry++) store.CreateMessageLogLocal({ sDetails2: `entry ${entry}` })
    const write = keyValue.set
    vi.spyOn(keyValue, 'set').mockImplementation((key, text) => {
      if (key === 'rcd' && (getLocalStore('inspectionLog') ?? []).length > 3) throw new Error('full')
      if (text.includes('too long')) throw new Error('full')
      write(key, text)
    })
    await setStore('rcd', [{ rcdid: 'a' }])
    // Eight entries end as two, though three would have been few enough, so they are not dropped
    // one at a time; halving gives 8, 4 (still refused), 2. The slice skips the nine characters
    // that the log puts before the text.
    expect(logs().map((text) => text?.slice(9, 16))).toEqual(['entry 6', 'entry 7'])
    expect(alert).not.toHaveBeenCalled()
    await expect(setStore('rcd', ['too long'])).rejects.toThrow(store.NotSaved)
    // An alert notes this itself.
    await setStore('previousBlockPos', ['too long'])
    // Once for rcd, which no dropping of entries could help. The refused previousBlockPos adds
    // none and does not reject either, because an alert writes that key itself.
    expect(alert).toHaveBeenCalledOnce()
    expect(getLocalStore('rcd')).toEqual([{ rcdid: 'a' }])
    vi.restoreAllMocks()
  })
})

// The stamp is one above serverTicker unless browserTicker is already ahead: 5 and 5 give 6, 3 and
// 7 give 8, but 6 and 5 stay at 6, so changes between two syncs share a stamp. During a sync the
// answer is -1, the counter stays at 3 and only the flag records the change.
it.each([
  ['no row yet', {}, 1, { browserTicker: 1, serverTicker: 0 }],
  ['counters equal', { browserTicker: 5, serverTicker: 5 }, 6, { browserTicker: 6 }],
  ['changed since the last sync', { browserTicker: 6, serverTicker: 5 }, 6, { browserTicker: 6 }],
  ['service ahead', { browserTicker: 3, serverTicker: 7 }, 8, { browserTicker: 8 }],
  [
    'being synchronised',
    { browserTicker: 3, serverTicker: 3, synchInProgress: true },
    -1,
    { browserTicker: 3, dataAddedDuringSync: true },
  ],
])('stamps a change: %s', (_, row, ticker, after) => {
  store.editTickCountTable({ dbTableID: 6, ...row })
  expect(store.getsetCurrentTickCount(6)).toBe(ticker)
  expect(store.getTickCountTable(6)).toMatchObject(after)
})

describe('the log', () => {
  it('keeps what the service must see, with the job and without secrets', () => {
    const print = vi.spyOn(console, 'warn').mockImplementation(() => {})
    // Set before logging, because the entry takes the number of the open job from this key.
    setStore('inspectionID', 7)
    const item = store.CreateMessageLogLocal({
      sDetails: 'login',
      iConsoleLogType: 6,
      logObject: { user: 'kim', newPassword: 'hunter2', answer: { authenticationToken: 'abc' } },
    })
    expect(getLocalStore('inspectionLog')).toMatchObject([{ inspectionLogID: item?.keyValue, inspectionID: 7 }])
    expect(JSON.stringify(print.mock.calls)).toContain('kim')
    // The name kim must still be printed, so the object is not simply left out. The secrets are
    // looked for by field at any depth: one lies at the top, the other inside answer.
    expect(JSON.stringify(print.mock.calls)).not.toMatch(/hunter2|abc"/)
    store.CreateMessageLogLocal({ bOnlyInConsoleLogs: true })
    store.deleteinspectionLogLocalSub(item?.keyValue as string)
    // Empty for two reasons at once: the console-only message never became an entry, and the first
    // one was deleted by the keyValue it was given.
    expect(logs()).toEqual([])
  })
})

describe('the record database', () => {
  const boards = [{ boardID: 'b', n: 2 }, { boardID: 'a', n: 1 }, { boardID: 'c' }]

  it('puts records by key and reads them in key order', async () => {
    await setStore('board', boards)
    await setStore('board', [{ boardID: 'b', n: 3 }])
    // The limit of 2 counts in key order, so a and b come although b was written first. The second
    // put replaced b whole, which is why the count below is still three.
    expect(await store.getIDBStoreP('board', 2)).toEqual([
      { boardID: 'a', n: 1 },
      { boardID: 'b', n: 3 },
    ])
    expect(await store.countIDBStoreP('board')).toBe(3)
    expect(await store.getIDBStoreFromPrimaryKeyP('board', 'x')).toBeUndefined()
    // An empty store is a failure for getIDBStoreP, with the empty list attached, but a plain
    // empty list for getIDBStoreInclEmptyP. Callers have to choose between them.
    await expect(store.getIDBStoreP('circuit')).rejects.toMatchObject({ sStore: 'circuit', data: [] })
    expect(await store.getIDBStoreInclEmptyP('circuit')).toEqual([])
  })

  it('keeps one link between an item and a group', async () => {
    const link = { personID: 'p', groupID: 'g' }
    await setStore('masterPersonGroup', [link, { personID: 'p', groupID: 'other' }])
    await setStore('masterPersonGroup', [{ ...link, statusCode: 'D' }])
    // In key order the link to g now stands behind the other one, so writing it again gave it a
    // new generated key. The old link must be gone, or there would be three.
    expect(await store.getIDBStoreInclEmptyP('masterPersonGroup')).toMatchObject([
      { groupID: 'other' },
      { groupID: 'g', statusCode: 'D' },
    ])
  })

  it('goes on after a refused record, and rejects when nothing was kept', async () => {
    await setStore('masterPerson', [
      { personID: '1', privateUserID: 'u' },
      { personID: '2', privateUserID: 'u' },
      { privateUserID: 'no key' },
      { personID: '3', privateUserID: '' },
      { personID: '4', privateUserID: '' },
    ])
    // Record 2 repeats a privateUserID that has to be unique, and the third has no key. Two
    // failures out of five leave the others in place and are joined in one log line, without an
    // alert.
    const kept = await store.getIDBStoreP('masterPerson')
    expect(kept.map(({ personID }) => personID)).toEqual(['1', '3', '4'])
    expect(logs().filter((text) => text?.includes('error setting store: masterPerson'))).toHaveLength(1)
    expect(alert).not.toHaveBeenCalled()
    // One failure out of one record: nothing was kept, so writeTable rejects and the user is told.
    await expect(setStore('masterPerson', [{ personID: '5', privateUserID: 'u' }])).rejects.toThrow(store.NotSaved)
    expect(alert).toHaveBeenCalledOnce()
  })

  it('keeps both of two edits made at once', async () => {
    await setStore('circuit', [{ circuitID: 'c' }])
    const change = <Record>(record: Record, params: object): Record => ({ ...record, ...params })
    // Both edits start from the same record. If each read it before either had written, the later
    // write would lose zs or r1r2.
    await Promise.all([
      store.updateIDBStoreRecord('circuit', change, 'c', { zs: '0.4' }),
      store.updateIDBStoreRecord('circuit', change, 'c', { r1r2: '0.2' }),
    ])
    expect(await store.getIDBStoreFromPrimaryKeyP('circuit', 'c')).toEqual({ circuitID: 'c', zs: '0.4', r1r2: '0.2' })
    expect(await store.updateIDBStoreRecord('circuit', change, 'gone', {})).toBeUndefined()
  })

  it.each([2, 200])('brings records in beside the others: %i changed, removed and new ones each', async (count) => {
    // With the number in front, untouched records lie between the others in key order: '0
    // changed', '0 left', '0 removed'. A merge that runs across the keys meets them and must pass
    // them over.
    const ids = (...sorts: string[]) => sorts.flatMap((sort) => Array.from({ length: count }, (_, i) => `${i} ${sort}`))
    const rows = (sort: string, was?: boolean) =>
      ids(sort).map((boardID) => ({ boardID, ...(was !== undefined && { was }) }))
    await setStore('board', [...rows('left'), ...rows('changed'), ...rows('removed')])
    // Returning null removes a record. The flag was records whether the row handed over belongs to
    // its key; for a new key there is no row, so it becomes false.
    await store.mergeIDBStoreP('board', ids('changed', 'removed', 'new'), (row, key) =>
      String(key).endsWith('removed') ? null : ({ boardID: key, was: row?.boardID === key } as never),
    )
    const kept = await store.getIDBStoreP('board')
    expect(new Set(kept)).toEqual(new Set([...rows('left'), ...rows('changed', true), ...rows('new', false)]))
  })

  it('what the list of jobs shows follows every way in which jobs are written', async () => {
    const job = (inspectionID: number, inspectionName: string) => ({ inspectionID, inspectionName, clientName: 'Ash' })
    // Joins all fields of a row, so that a clientName carried into the list would show up as Ash.
    const names = async () =>
      (await store.getIDBStoreInclEmptyP('inspectionBrief')).map((row) => Object.values(row).join(' '))
    // Each job then takes another way: 1 is updated, 2 deleted, 3 removed by a merge and 4 changed
    // by it. A way that forgot the list would leave an old name behind.
    await setStore('inspection', [job(1, 'Mill'), job(2, 'Barn'), job(3, 'Farm'), job(4, 'Shop')])
    await store.updateIDBStoreRecord('inspection', (row) => ({ ...row, inspectionName: 'Mill Lane' }), 1, {})
    await store.deleteIDBStoreRecord('inspection', 2)
    await store.mergeIDBStoreP('inspection', [3, 4], (row, key) =>
      key === 3 ? null : row && { ...row, inspectionName: 'Shop 2' },
    )
    expect(await names()).toEqual(['1 Mill Lane', '4 Shop 2'])
    await store.clearIDBStoreP('inspection')
    expect(await names()).toEqual([])
  })

  // A second connection, as another page would hold it. With a higher version it succeeds only
  // once the store has closed its own connection.
  const openAgain = (version?: number): Promise<IDBDatabase> =>
    new Promise((resolve, reject) => {
      const request = indexedDB.open(databaseName, version)
      request.onsuccess = () => resolve(request.result)
      request.onerror = () => reject(request.error)
    })

  it('opens a database that the browser has closed, and writes once more', async () => {
    const database = await openAgain()
    useConnection(database)
    // Closing from script fires no close event, so the store still believes in this connection. It
    // learns otherwise when a transaction cannot be started, and must then open anew and repeat
    // the write.
    database.close()
    await setStore('board', boards)
    expect(await store.countIDBStoreP('board')).toBe(3)
  })

  it('makes the stores anew when the user has cleared the data of the site', async () => {
    const database = await openAgain()
    useConnection(database)
    await new Promise((resolve) => {
      indexedDB.deleteDatabase(databaseName).onsuccess = resolve
    })
    // The deletion could only succeed after the connection was closed. Handing the closed one back
    // makes the next write find neither a working connection nor a database, so the stores must be
    // created on the way.
    useConnection(database)
    await setStore('board', boards)
    expect(await store.countIDBStoreP('board')).toBe(3)
  })

  it('lets go when another page upgrades, and says that a change was not kept', async () => {
    const newer = await openAgain(store.IDBCurrentVersion + 1)
    expect(store.isDatabaseOpen()).toBe(false)
    await expect(setStore('board', boards)).rejects.toThrow(store.NotSaved)
    expect(alert).toHaveBeenCalledOnce()
    // A connection left open would hold up the deletion before the next case.
    newer.close()
  })

  it('goes on with what an update has left that was taken back', async () => {
    await setStore('board', boards)
    const newer = await openAgain(store.IDBCurrentVersion + 1)
    newer.close()
    // The database stays at the higher version, which cannot be opened with the present number.
    // Opening has to accept what is there.
    await store.createIDBStores()
    await store.deleteIDBStoreRecord('board', boards[0]?.boardID ?? '')
    expect(await store.countIDBStoreP('board')).toBe(2)
  })

  // In the first row the list holds only number and name. In the second no room is left for such a
  // store, so the list has to be answered with the whole jobs, clientName included.
  it.each([
    ['', { inspectionID: 7, inspectionName: 'Mill' }],
    [' on a full device', { inspectionID: 7, inspectionName: 'Mill', clientName: 'Ash' }],
  ])('keeps every record through an upgrade%s, also where a table gets other indexes', async (full, listed) => {
    await store.deleteDatabase()
    const older = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open(databaseName, store.IDBCurrentVersion - 1)
      request.onupgradeneeded = () => {
        request.result.createObjectStore('circuit', { keyPath: 'circuitID' }).put({ circuitID: 'c', zs: '0.4' })
        const people = request.result.createObjectStore('masterPerson', { keyPath: 'personID' })
        // No index exists yet, so two contacts may share u. The unique index of the new layout
        // refuses the second, and putBack keeps that error from undoing the upgrade. Null is no
        // valid key, so contact 3 is left out of the index but stays in the store.
        for (const personID of ['1', '2', '3']) people.put({ personID, privateUserID: personID === '3' ? null : 'u' })
        const jobs = request.result.createObjectStore('inspection', { keyPath: 'inspectionID' })
        jobs.put({ inspectionID: 7, inspectionName: 'Mill', clientName: 'Ash' })
      }
      request.onsuccess = () => resolve(request.result)
    })
    older.close()
    const { put } = IDBObjectStore.prototype
    const writing = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (this: IDBObjectStore, row) {
      const request = put.call(this, row)
      // Aborting the upgrade undoes all of it, as running out of space would. It can only succeed
      // in another attempt without room for briefs, where createBriefs deletes such a store and
      // makes none.
      if (full && this.name.endsWith('Brief')) request.onsuccess = () => this.transaction.abort()
      return request
    })
    await store.createIDBStores()
    writing.mockRestore()
    expect(await store.getIDBStoreP('circuit')).toEqual([{ circuitID: 'c', zs: '0.4' }])
    // Two contacts of one user have no place any more.
    expect((await store.getIDBStoreP('masterPerson')).map(({ personID }) => personID)).toEqual(['1', '3'])
    expect(await store.getIDBStoreFromIndexP('masterPerson', 'u', 'privateUserIDIndex')).toHaveLength(1)
    expect(await store.getIDBStoreP('inspectionBrief')).toEqual([listed])
    await store.updateIDBStoreRecord('inspection', (row) => ({ ...row, inspectionName: 'Barn' }), 7, {})
    expect(await store.getIDBStoreP('inspectionBrief')).toEqual([{ ...listed, inspectionName: 'Barn' }])
  })

  it('is deleted as soon as its last reader has ended', async () => {
    const reader = await openAgain()
    const deletion = store.deleteDatabase()
    // This reader ignores the request to close, so the deletion stays blocked until the timer ends
    // it. The promise must wait for that instead of failing.
    setTimeout(() => reader.close(), 50)
    await deletion
    expect((await indexedDB.databases()).map(({ name }) => name)).not.toContain(databaseName)
  })

  it('moves the boards of an older version out of the key-value store, once', async () => {
    // Without the noted version the device looks like one whose boards still lie in the key-value
    // store. Afterwards the version is noted again, so the move is not repeated.
    store.removeLocalStore('IDBCurrentVersion')
    keyValue.set('board', JSON.stringify(boards))
    await store.createIDBStores()
    expect(await store.countIDBStoreP('board')).toBe(3)
    expect([getLocalStore('board'), getLocalStore('IDBCurrentVersion')]).toEqual([null, store.IDBCurrentVersion])
  })

  // A term is met by one of its fields, and a field that the record lacks counts as met: uprn
  // finds all three. A field that is there but null does not. Among the exclusions, true drops
  // contact 2, while the false of contact 3 is passed over.
  it.each<[string, store.SearchTerm[], store.Exclusion[], string[]]>([
    ['a word in any of the fields', [{ column: ['name', 'town'], value: 'york' }], [], ['1', '2']],
    ['an escaped apostrophe', [{ column: ['name'], value: "o'neil" }], [], ['3']],
    ['a field that the record lacks', [{ column: ['uprn'], value: 'x' }], [], ['1', '2', '3']],
    [
      'every term',
      [
        { column: ['name'], value: 'york' },
        { column: ['town'], value: 'hull' },
      ],
      [],
      ['1'],
    ],
    [
      'exclusions',
      [],
      [
        { column: 'statusCode', value: 'D' },
        { column: 'privatePerson', value: true },
      ],
      ['3'],
    ],
  ])('searches: %s', async (_, terms, exclusions, found) => {
    await setStore('masterPerson', [
      { personID: '1', name: 'York Ltd', town: 'Hull', statusCode: 'D' },
      { personID: '2', name: 'Kim', town: 'New York', privatePerson: true },
      { personID: '3', name: 'O&#39;Neil', town: null, privatePerson: false },
    ])
    const rows = await store.getIDBStoreFromKeyP('masterPerson', terms, exclusions)
    expect(rows.map(({ personID }) => personID)).toEqual(found)
    // Without a limit the search reaches the end of the store, which is when the tally is written.
    expect(getLocalStore('resultTally')).toBe(found.length)
  })

  it('searches what was read while the user typed, unless it has changed since', async () => {
    const reading = vi.spyOn(IDBObjectStore.prototype, 'getAll')
    const search = () => store.getIDBStoreFromKeyP('masterPerson', [{ column: ['name'], value: 'kim' }], [])
    await setStore('masterPerson', [{ personID: '1', name: 'Kim' }])
    store.readAhead('masterPerson', 'typing')
    await vi.waitFor(() => expect(reading).toHaveBeenCalled())
    // Forgets the read made ahead, so that a getAll counted from here on belongs to the search
    // itself.
    reading.mockClear()
    expect(await search()).toHaveLength(1)
    expect(reading).not.toHaveBeenCalled()

    store.readAhead('masterPerson', 'typing')
    // The write makes the rows read ahead out of date. Used all the same, they would lack
    // Kimberley and give one result.
    await setStore('masterPerson', [{ personID: '2', name: 'Kimberley' }])
    expect(await search()).toHaveLength(2)
    reading.mockRestore()
  })
})

describe('a table that the device lacks', () => {
  it('is downloaded once for everybody who asks, and then found here', async () => {
    const answer = { sType: 'WS', result: [{ boardID: 'a' }] }
    // The delay keeps the first download running while the second caller asks, so that the two
    // must share it.
    downloadTable.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 100, answer)))
    const both = await Promise.all([getStoreP('board', 'data'), getStoreP('board', 'check')])
    expect(both).toEqual([[{ boardID: 'a' }], 'downloaded'])
    expect(downloadTable).toHaveBeenCalledOnce()
    expect(downloadTable).toHaveBeenCalledWith('ReturnInspTableDetails', { iInspection: null, iTable: 6 }, 240_000)
    expect(await getStoreP('board', 'check')).toBe('local')
  })

  it('is not asked for without a job when it belongs to one', async () => {
    expect(await getStoreP('circuit', 'check')).toBe('Noinspection')
    expect(await getStoreP('circuit', 'data')).toEqual([])
    expect(downloadTable).not.toHaveBeenCalled()
  })

  it('is empty when all tables of the open job are here', async () => {
    await setStore('inspectionID', 1001)
    await setStore('newinspection', '')
    expect(await getStoreP('board', 'data')).toEqual([])
    expect(downloadTable).not.toHaveBeenCalled()
  })

  it('does not fill with the records of a job that was left meanwhile', async () => {
    await setStore('inspectionID', 1001)
    downloadTable.mockImplementation(async (_route, { iInspection }) => {
      // The job changes while its table is on the way. The rows for 1001 must be dropped and the
      // table asked for again, which the names made from the request show.
      await setStore('inspectionID', 1002)
      return { sType: 'WS', result: [{ boardID: `of ${iInspection}` }] }
    })
    expect(await getStoreP('board', 'data')).toEqual([{ boardID: 'of 1002' }])
  })

  it('is tried twice, then given up until the list of failures is emptied', async () => {
    downloadTable.mockRejectedValue({})
    await expect(getStoreP('board', 'data')).rejects.toBe('board')
    // The first ask costs two downloads. The next one, with the failure still listed, adds just
    // one.
    expect(downloadTable).toHaveBeenCalledTimes(2)
    await expect(getStoreP('board', 'data')).rejects.toBe('board')
    expect(downloadTable).toHaveBeenCalledTimes(3)
  })

  it('is not taken for missing when it cannot be read', async () => {
    await setStore('board', [{ boardID: 'a' }])
    vi.spyOn(IDBObjectStore.prototype, 'getAll').mockImplementation(() => {
      throw new Error('damaged')
    })
    // A read that fails is no sign of an empty table, so no download may start in its place.
    await expect(getStoreP('board', 'data')).rejects.toBe('board')
    vi.restoreAllMocks()
    expect(downloadTable).not.toHaveBeenCalled()
  })
})

describe('a rule between records', () => {
  let isBroken = false
  let seen: unknown
  /** Supplies are counted in the name of their board. */
  store.keepRule({
    tables: ['supply', 'board'],
    // Reading and changing go through the functions handed in, which tie them to the write that
    // caused the call: if settle throws, that write and the rule's own changes are undone
    // together.
    async settle(changes, { read, change }) {
      seen = changes
      // The body of describe runs before the first case, so the rule is also in force for the
      // board writes of the cases above. Without this return it would rename their boards.
      if (!changes.some(({ sStore }) => sStore === 'supply')) return
      const supplies = await read('supply')
      await change('board', await read('board'), (board) => Object.assign(board, { boardName: `${supplies.length}` }))
      if (isBroken) throw new Error('broken')
    },
  })
  const names = async () => (await store.getIDBStoreInclEmptyP('board')).map(({ boardName }) => boardName)

  it.each([
    ['a new record', () => setStore('supply', [{ supplyID: 's2' }]), '2'],
    [
      'a changed one',
      () => store.updateIDBStoreRecord('supply', (row) => Object.assign(row, { supplyName: 'x' }), 's1', undefined),
      '1',
    ],
    ['several', () => store.mergeIDBStoreP('supply', ['s1'], (row) => row && { ...row, supplyName: 'y' }), '1'],
    [
      'rows from elsewhere, which wait for the others',
      () => store.arriving(() => setStore('supply', [{ supplyID: 's2' }])),
      '0',
    ],
  ])('holds after %s', async (_write, write, expected) => {
    // Brought in as arriving, so the rule does not run yet and the board can start at 0. A
    // different number can then only come from the write under test.
    await store.arriving(() => setStore('supply', [{ supplyID: 's1' }]))
    await setStore('board', [{ boardID: 'b', boardName: '0' }])
    await write()
    expect(await names()).toEqual([expected])
  })

  it('finds what has arrived as the user has left it since', async () => {
    await setStore('board', [{ boardID: 'b', boardName: '0' }])
    await store.arriving(() => setStore('board', [{ boardID: 'b', boardName: 'Cellar' }]))
    await store.updateIDBStoreRecord('board', (row) => Object.assign(row, { boardTestZ: '0.35' }), 'b', undefined)
    seen = []
    await store.settleArrived()
    const now = { boardName: 'Cellar', boardTestZ: '0.35' }
    // The reading entered since stands on both sides, so the only difference left is the one that
    // arrived: boardName from 0 to Cellar.
    expect(seen).toMatchObject([{ sStore: 'board', before: { ...now, boardName: '0' }, after: now, arrived: true }])
  })

  it('leaves the space for readings, and the log, to the user when a long table has arrived', async () => {
    const boards = (boardName: string) => Array.from({ length: 3000 }, (_, i) => ({ boardID: `${i}`, boardName }))
    await setStore('board', boards('Cellar'))
    await setStore('inspectionLog', [{ inspectionLogID: 'a' }, { inspectionLogID: 'b' }])
    const write = keyValue.set
    vi.spyOn(keyValue, 'set').mockImplementation((key, text) => {
      // As one JSON text the 3000 boards come to about 113,000 characters and would be refused.
      // What has arrived must be remembered in another way, and without dropping log entries to
      // make room.
      if (text.length > 100_000) throw new Error('full')
      write(key, text)
    })
    await store.arriving(() => setStore('board', boards('Attic')))
    await store.arriving(() => setStore('board', boards('Cellar').slice(0, 900)))
    vi.restoreAllMocks()
    expect(getLocalStore('inspectionLog')).toHaveLength(2)
    await store.settleArrived()
    // The 900 boards that arrive a second time are counted again, 3000 + 900, although they return
    // to their old name.
    expect(seen).toHaveLength(3900)
  })

  it('undoes the write when it cannot be kept', async () => {
    await setStore('board', [{ boardID: 'b', boardName: '0' }])
    isBroken = true
    await expect(setStore('supply', [{ supplyID: 's1' }])).rejects.toThrow(store.NotSaved)
    isBroken = false
    // The rule had already renamed the board when it threw, so this name has to be rolled back
    // along with the supply.
    expect(await names()).toEqual(['0'])
    expect(await store.getIDBStoreInclEmptyP('supply')).toEqual([])
  })
})

// Last: a page that has emptied the device writes nothing any more.
it('an emptied device stays empty, though the browser was ended before it had written that down', async () => {
  await store.deleteDatabase()
  await store.stayEmpty()
  // As the browser has them still.
  keyValue.set('copiedAt', '1')
  keyValue.set('userName', '"ellen"')
  await store.createIDBStores()
  onTestFinished(() => followKeys(() => {}))
  // True although nothing came back: the restore made the key-value store match the emptied
  // database by removing what the browser still had.
  expect([await store.restoreKeys(), getLocalStore('userName')]).toEqual([true, null])
})
