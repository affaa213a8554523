/*
 * Runs record makers, change routines and edit routines against the store itself, which is emptied
 * and set up again before each test. The value rules come first, then the makers, then the edits,
 * which put rows into the store, edit them by id and read them back. Reads go through
 * getLocalStore or through the database, depending on which of the two the case is about. Device
 * id, counters and offline ids live in that same store, so a test sets what it needs before it
 * makes a record.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { keyValue } from '#platform'
import * as store from '#store'
import * as records from './index.ts'

const { getLocalStore, setStore } = store
const unsaved = () => getLocalStore('lsDataNotSaved')
/**
 * One mock serves the whole file, so its calls have to be cleared before each test or the counts
 * would add up.
 */
const alerts = vi.fn()

// The order matters: clearing the key-value entries also removes the device id, so it is set
// afterwards, and new records read it from there.
beforeEach(async () => {
  keyValue.clear()
  await store.deleteDatabase()
  await store.createIDBStores()
  setStore('deviceID', '1001')
  alerts.mockClear()
  store.storeAsks.displayAlertMessage.answer(alerts)
})

describe('what a given value makes of a field', () => {
  // Only null as a text, the empty text and undefined give way to the default. Zero and false are
  // real values although they are falsy, and "*|*" stays plain text because a new record has
  // nothing to clear.
  it.each([
    ['null', 3, 3],
    ['', 3, 3],
    [undefined, 3, 3],
    [0, 3, 0],
    [false, true, false],
    [' ', 'x', ' '],
    ['*|*', 'x', '*|*'],
  ])('new record: %j with default %j is %j', (value, initial, result) => {
    expect(records.setValue(value, initial)).toBe(result)
    // Holds for the rows that fall back to the default too, since setValue marks before it looks
    // at the value.
    expect(unsaved()).toBe(true)
  })

  // The last column is the unsaved flag, where null means it was never written. "5" over 5 sets no
  // flag because the comparison is loose, yet the text is returned. An empty text over "abc" keeps
  // "abc" but still sets the flag, as the two differ.
  it.each([
    ['*|*', 'abc', '', true],
    ['', 'abc', 'abc', true],
    [undefined, null, null, null],
    ['5', 5, '5', null],
    ['null', 'abc', 'null', true],
    [0, 7, 0, true],
  ])('change: %j over %j is %j', (value, old, result, marked) => {
    expect(records.updateValue(value, old)).toBe(result)
    expect(unsaved()).toBe(marked)
  })

  it('refuses to empty a field that has a default, and says so', () => {
    expect(records.updateValue('*|*', 'Kitchen', 'Unnamed')).toBe('Unnamed')
    // The check is for a falsy result, so the number 0 counts as emptying the field just as "*|*"
    // does, and brings the second alert.
    expect(records.updateValue(0, 7, 'Unnamed')).toBe('Unnamed')
    expect(alerts).toHaveBeenCalledTimes(2)
    expect(alerts.mock.calls[0]?.[0].sMessage).toContain('Unnamed')
  })

  it('drops what fails the type test on both sides', () => {
    // Both values fail the test and become the default, here undefined. They are then equal, and
    // without a default the value is returned before any alert.
    expect(records.updateValue('x', 'y', undefined, () => false)).toBeUndefined()
  })
})

it('keeps the fields that forms add to a kind, and no other unknown ones', () => {
  const circuit = records.circuit({ circuitID: 'c', extraLux: '300', typo: 'x' } as object)
  expect(circuit).toMatchObject({ extraLux: '300' })
  expect(circuit).not.toHaveProperty('typo')
  // The change must also note the added field by name in changedFields, and nothing besides it.
  expect(records.changecircuit(circuit, { extraLux: '430' } as object)).toMatchObject({
    extraLux: '430',
    changedFields: ['extraLux'],
  })
})

// The service reads rows by these names, and lists them in this order.
it.each([
  [
    'inspection',
    194,
    { 0: 'inspectionID', 33: 'authoriserPostcode', 122: 'designerSignaturePermission', 193: 'additionTicker' },
  ],
  ['inspectionJobData', 195, { 22: 'inspectioDesignerDepartures', 86: 'fan_GeneralCondition', 194: 'additionTicker' }],
  ['board', 109, { 0: 'boardID', 35: 'statusCode', 108: 'solarExtSupplyEarthElectrRes' }],
  ['circuit', 117, { 3: 'rcdid', 46: 'circuitOPDRatingD', 116: 'circuitSolarOrientation' }],
  ['rcd', 28, { 0: 'rcdid', 24: 'statusCode', 27: 'additionTicker' }],
  ['supply', 104, { 70: 'SupplyConnectionDetails', 103: 'additionTicker' }],
  ['circuitMaster', 37, { 13: 'circuitSetInsRes' }],
  ['asset', 48, { 37: 'product' }],
  ['test', 50, { 30: 'resultsJSON' }],
  ['testDeviceResult', 99, { 39: 'Results', 98: 'passFail' }],
] as const)('%s has %i fields in wire order', (kind, count, places) => {
  // Object.keys gives text keys in the order they were written, so the field list itself sets the
  // wire order. Places count from 0: the last of 194 fields is 193.
  const names = Object.keys(records.recordFields[kind])
  expect(names).toHaveLength(count)
  for (const [place, name] of Object.entries(places)) expect(names[Number(place)]).toBe(name)
})

describe('a record', () => {
  it('of a service row keeps its own tickers, or takes the service counter', () => {
    store.editTickCountTable({ dbTableID: 42, browserTicker: 120, serverTicker: 120 })
    const row = { additionTicker: 57, updateTicker: 60, deviceID: '1002', clusterID: 4 }
    // With true the row counts as coming from the service. The supply keeps its ticker 57, while
    // the asset takes 120 from the counter set above and keeps only its updateTicker of 60.
    expect(records.supply(row, true)).toMatchObject(row)
    expect(records.asset(row, true)).toMatchObject({ ...row, additionTicker: 120 })
  })

  it('made on the device takes counter, device and defaults, not the given ticker', () => {
    // The given ticker 99 is ignored: the first draw from an empty store is 1, and the device id
    // is the one set before each test.
    expect(records.observation({ obsInspectionID: 7, additionTicker: 99 })).toMatchObject({
      observationID: -1,
      obsOutOfScope: false,
      statusCode: 'A',
      deviceID: '1001',
      additionTicker: 1,
      updateTicker: null,
    })
    expect(records.asset({ colour: 'red' } as object)).not.toHaveProperty('colour')
  })

  it('of a contact leaves out of the message what was never set, yet has the field', () => {
    const person = records.masterPerson({ name: 'A. Smith' })
    // The key exists with the value undefined, which JSON.stringify leaves out, whereas null is
    // written. That is why address2 appears in the message and mobile does not.
    expect(Object.keys(person)).toContain('mobile')
    expect(JSON.parse(JSON.stringify(person))).not.toHaveProperty('mobile')
    expect(JSON.parse(JSON.stringify(person))).toMatchObject({ address2: null, clusterID: -1 })
  })

  it('keeps its key through changes where callers pass whole records', () => {
    const board = records.board({ boardID: 'b1' })
    const changed = records.changeboard(board, { boardID: 'b2', boardName: 'DB1', boardComments: '*|*' })
    // The change works on the object passed in and returns it, so whoever holds the board sees the
    // new values.
    expect(changed).toBe(board)
    expect(changed).toMatchObject({ boardID: 'b1', boardName: 'DB1', boardComments: '', updateTicker: 1 })
    // A supply, unlike a board, does take a new key from the change.
    expect(records.changeSupply(records.supply({ supplyID: 's1' }), { supplyID: 's2' }).supplyID).toBe('s2')
  })

  it('takes the fan readings under both of their names', () => {
    expect(records.inspectionJobData({ Fan_generalCondition: 'Good' } as object).fan_GeneralCondition).toBe('Good')
    expect(records.inspectionJobData({ fan_GeneralCondition: 'Good' }, true).fan_GeneralCondition).toBe('Good')
  })

  it('tells the menus of the first EV charging point only', () => {
    const redraw = vi.fn()
    records.recordsAsks.CreateboardNavMenu.answer(redraw)
    // The text "4" does not count as an EV board, only the number 4 does. Of the two boards that
    // follow, just the first asks for a redraw.
    records.board({ boardFormTypeAssoc: '4' })
    expect(getLocalStore('jobHasEVBoard')).toBeNull()
    records.board({ boardFormTypeAssoc: 4 })
    records.board({ boardFormTypeAssoc: 4 })
    expect(redraw).toHaveBeenCalledTimes(1)
  })

  it('of the open job renews the edition that screens read', () => {
    setStore('inspectionID', 12)
    // Job 13 is not the open job 12, so its edition must not reach the entry that screens read.
    records.inspection({ inspectionID: 13, regCompliedWith: 'other' }, true)
    expect(getLocalStore('regCompliedWith')).toBeNull()
    records.inspection({ inspectionID: 12, regCompliedWith: 'BS 7671:2018' }, true)
    expect(getLocalStore('regCompliedWith')).toBe('BS 7671:2018')
  })
})

describe('an edit', () => {
  it('of a circuit keeps two quick changes', async () => {
    await setStore('circuit', [records.circuit({ circuitID: 'c1', boardID: 'b1' })])
    // Both edits start before either has finished. If each wrote back a copy read at its own
    // start, the later write would lose the other's field.
    const [first] = await Promise.all([
      records.editcircuitLocal('c1', { circuitImpAllCircR1R2: '0.31' }),
      records.editcircuitLocal('c1', { circuitPolarity: 'Y' }),
    ])
    expect(first?.circuitImpAllCircR1R2).toBe('0.31')
    expect(await store.getIDBStoreFromPrimaryKeyP('circuit', 'c1')).toMatchObject({
      circuitImpAllCircR1R2: '0.31',
      circuitPolarity: 'Y',
    })
  })

  it('of an RCD stands when the call returns and leaves the others alone', () => {
    setStore('rcd', [records.rcd({ rcdid: 'r1' }), records.rcd({ rcdid: 'r2', rcdname: 'RCD002' })])
    // Deliberately not awaited: the next line reads at once, so the list must already be changed
    // when the call returns.
    void records.editRCDLocal('r1', { rcdopTimesAtl: '24' })
    expect(getLocalStore('rcd')).toMatchObject([{ rcdopTimesAtl: '24' }, { rcdname: 'RCD002', rcdopTimesAtl: null }])
  })

  it('of a schedule outcome finds the row by job and item, also as texts', async () => {
    // Both rows share item 9, so only job and item together pick the right one. The ids are stored
    // as numbers and asked for as texts.
    setStore('scheduleInspection', [
      records.scheduleInspection({ inspectionID: 1, scheduleItemID: 9 }),
      records.scheduleInspection({ inspectionID: 2, scheduleItemID: 9 }),
    ])
    await records.editScheduleInspectionLocal('2', '9', { statusCode: 'D' })
    expect(getLocalStore('scheduleInspection')).toMatchObject([{ statusCode: 'A' }, { statusCode: 'D' }])
  })

  it('of a group link changes the one link of that item and group', async () => {
    await setStore('masterPersonGroup', [
      records.masterPersonGroup({ personID: 'p1', groupID: 'g1', statusCode: 'A' }),
      records.masterPersonGroup({ personID: 'p1', groupID: 'g2', statusCode: 'A' }),
    ])
    await records.editmasterPersonGroupLocal('p1', 'g2', { statusCode: 'D' })
    const links = await store.getIDBStoreP('masterPersonGroup')
    // Sorted because the order in which the database returns the links is not what is tested.
    expect(links.map(({ groupID, statusCode }) => `${groupID} ${statusCode}`).sort()).toEqual(['g1 A', 'g2 D'])
  })

  it('of a job still reaches it after the service gave it its id', async () => {
    await setStore('inspection', [records.inspection({ inspectionID: 120 }, true)])
    // Maps the id given offline to the one from the service, so a caller that still holds -2
    // reaches job 120.
    setStore('deviceOfflineIDs', [{ offlineID: -2, onlineID: 120 }])
    expect(await records.editinspectionLocal(-2, { inspectionName: 'Mill' })).toMatchObject({ inspectionID: 120 })
  })

  it('of an item of its schedule does, too, and so do new records', async () => {
    setStore('deviceOfflineIDs', [{ offlineID: -2, onlineID: 120 }])
    const item = records.scheduleInspection({ inspectionID: -2, scheduleItemID: 9 })
    await setStore('scheduleInspection', [item])
    expect(await records.editScheduleInspectionLocal(-2, 9, { outcomeID: 4 })).toMatchObject({ inspectionID: 120 })
    const made = [records.board, records.supply, records.test].map((make) => make({ inspectionID: -2 }))
    expect(made.map(({ inspectionID }) => inspectionID)).toEqual([120, 120, 120])
    // An observation names its job in obsInspectionID, so that field needs the same translation.
    expect(records.observation({ obsInspectionID: -2 })).toMatchObject({ obsInspectionID: 120 })
  })

  it('of a record that is not there writes nothing', async () => {
    expect(await records.editboardLocal('none', { boardName: 'x' })).toBeUndefined()
    expect(await records.editObservationLocal('none', { observationText: 'x' })).toBeUndefined()
    expect(await store.countIDBStoreP('board')).toBe(0)
    // Null rather than an empty list: a failed edit must not even create the entry.
    expect(getLocalStore('observation')).toBeNull()
  })
})

it('names routines for every table in registry order', () => {
  const functions = Object.fromEntries(records.tableFunctionLookup.map((row) => [row.sStore, row]))
  expect(functions.site?.fchangeRoutine).toBe(records.changeSite)
  expect(functions.phrase?.fEditRoutine).toBeUndefined()
  expect(functions.testDeviceResult).toBeUndefined()
  // Counts the rows of the table lookup without testDeviceResult. A table that has no routines
  // would still get its row, with all three undefined.
  expect(records.tableFunctionLookup).toHaveLength(25)
})
