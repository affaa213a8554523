/*
 * Runs both editions through the same tests against a faked service, with the real store, shell
 * and sync code around them. A test fills the store with keep, sets the service's answers by
 * method name, runs an operation and then checks the store and the recorded requests. Because an
 * answer is a function that runs while the request is open, it can also play the user who edits or
 * changes the job in the middle of an upload. Store, answers, requests and alerts are emptied
 * before each test, but the two edition objects live through all tests of their block.
 */
import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'

/**
 * vi.mock is moved above the imports, so the functions that its factory uses have to be created by
 * vi.hoisted. Only the two fill functions are replaced; the rest of the screens module stays real.
 */
const drawn = vi.hoisted(() => ({ fillBlockData: vi.fn(), fillTableData: vi.fn() }))
vi.mock('#screens', async (original) => ({ ...(await original<object>()), ...drawn }))

import { joinCloud } from '#cloud'
import { synchTypeName } from '#config'
import { joinShell } from '#shell'
import { clearLocalStore, storeAsks, writeEntry } from '#store'
import { joinSync } from '#sync'
import { createEdition } from './edition.ts'
import { getStore, type Row } from './store.ts'

/** What the service answers by method, and what it was sent. */
const answers = new Map<string, (sent: Row) => unknown>()
const requests: { method: string; sent: Row }[] = []
/**
 * Gives the bodies sent to one method, oldest first, so index 1 is the upload of the second run.
 */
const sentTo = (method: string): Row[] => requests.filter((one) => one.method === method).map(({ sent }) => sent)
const told = vi.fn()

// Joins the real rooms once for the whole file. Alerts are the exception: they go to a mock, so
// that tests can read their text.
beforeAll(() => {
  joinCloud()
  joinShell()
  joinSync()
  storeAsks.displayAlertMessage.answer(told)
  // The method is what follows the last slash of the address. The request is recorded before its
  // answer runs, so an answer can count itself among the requests. A method without an answer gets
  // status 503, which is how tests make a call fail. An answer of undefined is sent as null,
  // because Response.json cannot serialise undefined.
  vi.stubGlobal('fetch', async (address: string, { body }: { body: string }) => {
    const method = address.slice(address.lastIndexOf('/') + 1)
    const sent = JSON.parse(body) as Row
    requests.push({ method, sent })
    const answer = answers.get(method)
    return answer ? Response.json((await answer(sent)) ?? null) : new Response('', { status: 503 })
  })
})

/**
 * Reads the stored row, not a result of the edition, and does not create a missing one as
 * getTickCountTable would.
 */
const counter = (iTable: number): Row | undefined =>
  getStore<Row[]>('tickCountTable')?.find(({ dbTableID }) => dbTableID === iTable)
const first = (key: string): Row | undefined => getStore<Row[]>(key)?.[0]
const keep = (entries: Row): void => {
  for (const [key, value] of Object.entries(entries)) writeEntry(key, value)
}

// Each test starts with job 815 open and no counters. The device id 17 is what new records must
// carry.
beforeEach(() => {
  clearLocalStore()
  answers.clear()
  requests.length = 0
  told.mockReset()
  keep({ deviceID: '17', inspectionID: 815, filterID: 2, userName: 'kim' })
})

const { csSimpleSynchCall, csChangeJobSynchCall } = synchTypeName
/**
 * Builds the service's list of counters for a job: ticks(815, [6, 8]) says that table 6 stands at
 * 8.
 */
const ticks = (inspectionID: number, ...tables: [dbTableID: number, tickCount: number][]) => ({
  inspectionID,
  inspectionTickCount: tables.map(([dbTableID, tickCount]) => ({ dbTableID, tickCount })),
})

describe.each([
  ['min', false],
  ['minX', true],
])('edition %s', (_name, older) => {
  // This runs while the tests are being collected, before beforeAll and beforeEach. Building an
  // edition must therefore not need the joined rooms or anything in the store.
  const edition = createEdition(older)
  const { board, circuit, editboardLocal, editcircuitLocal, synchinspection } = edition

  // The first number is for the later edition, the second for the older. Both include the three
  // stamps deviceID, additionTicker and updateTicker: scheduleInspection has 4 fields of its own
  // and so 7 in all.
  test.each([
    ['inspection', 48, 48],
    ['installation', 101, 100],
    ['inspectionResult', 72, 72],
    ['inspector', 30, 29],
    ['authoriser', 24, 23],
    ['client', 22, 21],
    ['constructor', 22, 21],
    ['designer', 37, 36],
    ['board', 31, 31],
    ['circuit', 48, 48],
    ['rcd', 18, 18],
    ['observation', 23, 23],
    ['scheduleInspection', 7, 7],
    ['masterAddress', 33, 30],
    ['masterPerson', 26, 23],
    ['circuitMaster', 21, 21],
    ['masterTestInstrument', 19, 19],
    ['phrase', 13, 13],
  ] as const)('a new %s has the fields that the service knows, and no others', (kind, later, earlier) => {
    // No kind knows extraNote, so a record that copied its parameters would have one key too many.
    // The stamp is 1 because a table without counters starts at 0.
    const record: Row = edition[kind]({ extraNote: 'x' })
    expect(Object.keys(record)).toHaveLength(older ? earlier : later)
    expect(record).toMatchObject({ deviceID: '17', additionTicker: 1 })
  })

  test('a record is stamped anew by every change, and a mark clears a field', () => {
    // With both counters at 5 the next stamp is 6. The 57 passed in below must give way to it, and
    // the edit that follows gets 6 as well, since no upload has come between.
    keep({ tickCountTable: [{ dbTableID: 6, browserTicker: 5, serverTicker: 5, synchInProgress: false }] })
    keep({ board: [board({ boardID: 'a', boardName: 'Cellar', additionTicker: 57 }), board({ boardID: 'b' })] })
    expect(first('board')).toMatchObject({ clusterID: -1, statusCode: 'A', additionTicker: 6, updateTicker: null })
    // Three rules in one edit: the key stays "a" although "c" is given, the mark *|* clears the
    // name, and an empty text leaves boardType as it was. A cleared field holds null in the older
    // edition and an empty text in the later.
    expect(editboardLocal('a', { boardID: 'c', boardName: '*|*', boardType: '' })).toEqual(first('board'))
    expect(first('board')).toMatchObject({
      boardID: 'a',
      boardName: older ? null : '',
      boardType: null,
      updateTicker: 6,
    })
    expect(getStore('board')).toHaveLength(2)
    // An id that no row has gives undefined.
    expect(editboardLocal('z', { boardName: 'Attic' })).toBeUndefined()
  })

  test('ids of controls are texts: the older edition finds the number all the same', () => {
    // The stored ids are numbers and the edits below pass the text "7". Boards match only in the
    // older edition, RCDs in both, and test instruments in neither.
    keep({ board: [{ boardID: 7 }], rcd: [{ rcdid: 7 }], masterTestInstrument: [{ testInstrumentID: 7 }] })
    expect(Boolean(editboardLocal('7', {}))).toBe(older)
    expect(Boolean(edition.editRCDLocal('7', {}))).toBe(true)
    expect(Boolean(edition.editMasterTestInstrumentLocal('7', {}))).toBe(false)
  })

  test('a contact keeps a name, and two quick edits of an address both stay', async () => {
    keep({ masterPerson: [edition.masterPerson({ personID: 'p', name: 'Ann' })] })
    // An edit without values leaves no stamp in the older edition, while the later one stamps all
    // the same.
    expect(edition.editMasterPersonLocal('p', {})?.updateTicker).toBe(older ? undefined : 1)
    // A contact cannot lose its name: the clearing mark puts "Name" there and tells the user once.
    expect(edition.editMasterPersonLocal('p', { name: '*|*' })).toMatchObject({ name: 'Name', updateTicker: 1 })
    expect(told).toHaveBeenCalledOnce()

    keep({ masterAddress: [edition.masterAddress({ addressID: 'a' })] })
    // Neither edit waits for the other. If both read the list first and wrote it later, the second
    // would put back a row without the town.
    await Promise.all([
      edition.editMasterAddressLocal('a', { town: 'York' }),
      edition.editMasterAddressLocal('a', { county: 'Yorkshire' }),
    ])
    expect(first('masterAddress')).toMatchObject({ town: 'York', county: 'Yorkshire' })
  })

  test('a template fills a circuit, which gets an RCBO; without a template the circuit is cleared', async () => {
    // The template says nothing about circuitRingFinalCircuit, which is true in the circuit below.
    // Copying must clear it, not keep the old value.
    const template = { circuitMasterID: 't', circuitOPDBSEN: '61009', circuitOPDRating: '32', circuitInsRes: '>200' }
    keep({
      circuitMaster: [edition.circuitMaster(template)],
      circuit: [
        circuit({ circuitID: 'c', boardID: 'b', circuitNo: 3, circuitPhase: 'L1', circuitRingFinalCircuit: true }),
      ],
    })
    const copy = (iMasterID: string | null) =>
      edition.setMasterDetailsLocal({ sMasterTable: 'circuit', iMasterID, sSlaveTable: 'circuit', iSlaveID: 'c' })
    await copy('t')
    // The name is built from the circuit: number 3 padded to 03, phase L1, then RCBO. The rating
    // comes from the template.
    expect(first('rcd')).toMatchObject({ boardID: 'b', rcdname: '03L1RCBO', rcdrating: '32' })
    expect(first('circuit')).toMatchObject({
      circuitMasterID: 't',
      rcdid: first('rcd')?.rcdid,
      circuitInsResPhaseEarth: '>200',
      circuitInsResPhasePhase: 'N/A',
      circuitRingFinalCircuit: older ? null : '',
    })
    // An id that is not found changes nothing, unlike null, which clears the circuit.
    await copy('not on the device')
    expect(first('circuit')?.circuitMasterID).toBe('t')
    await copy(null)
    // Clearing empties what the template had filled, but the link to the RCBO stays.
    expect(first('circuit')).toMatchObject({ circuitOPDRating: older ? null : '', rcdid: first('rcd')?.rcdid })
  })

  test('contacts and roles are copied both ways, each under its own key', async () => {
    const contact = { personID: 'p', name: 'Ann', position: 'Owner' }
    // The contact has no town and the client has one. The second contact is there to receive a
    // copy.
    keep({
      masterPerson: [edition.masterPerson(contact), edition.masterPerson({ personID: 'q' })],
      constructor: edition.constructor({}),
      client: edition.client({ clientTown: 'Leeds' }),
    })
    const copy = (sMasterTable: string, iMasterID: string, sSlaveTable: string, iSlaveID: string) =>
      edition.setMasterDetailsLocal({ sMasterTable, iMasterID, sSlaveTable, iSlaveID })
    // The slave id is empty because a job has just one record of each role. The contact's id lands
    // in constructorPersonID, not in the role's own key.
    await copy('Person', 'p', 'constructor', '')
    expect(getStore('constructor')).toMatchObject({ constructorPersonID: 'p', constructorPosition: 'Owner' })
    await copy('Person', 'p', 'client', '')
    // One name fills two fields of the client. Its town survives, as the contact has none to give;
    // a circuit's template would have cleared it.
    expect(getStore('client')).toMatchObject({ clientName: 'Ann', clientUndertakenFor: 'Ann', clientTown: 'Leeds' })
    await copy('constructor', '', 'Person', 'q')
    // The second contact takes the name but keeps its key "q", though the constructor carries "p"
    // from the first copy.
    expect(getStore<Row[]>('masterPerson')?.map(({ personID, name }) => [personID, name])).toEqual([
      ['p', 'Ann'],
      ['q', 'Ann'],
    ])
  })

  test('the editors of summary tables list what the device holds, as text', () => {
    // The name holds both a tag and an encoded ampersand. It must be decoded once and then
    // escaped, so that the option reads as plain text.
    keep({ boardID: 'b', rcd: [edition.rcd({ rcdid: 'r', boardID: 'b', rcdname: '<img src=x> &amp; Co' })] })
    const made = document.createElement('div')
    // The control comes as markup, so it is parsed in a detached element to see the options as a
    // browser would. Here the first number is a number and the second a text, further down the
    // reverse: both forms must work.
    made.innerHTML = edition.getRuvoControl(28, '16')?.keyName ?? ''
    expect([...made.querySelectorAll('option')].map(({ textContent }) => textContent)).toEqual([
      '',
      '<img src=x> & Co',
      'N/A',
      'Add RCD',
    ])
    keep({ masterPerson: [edition.masterPerson({ personID: 'p', name: 'Ann' })] })
    expect(edition.getRuvoControl('46', 10)?.keyName).toContain('<option class="outcome-select" value="p">Ann</option>')
    // A table without such a control gives null, not an empty control.
    expect(edition.getRuvoControl(9999, 0)).toBeNull()
  })

  test('an edit goes up, and one that is made meanwhile goes with the next run', async () => {
    // Three boards against a server counter of 5: "a" gets stamp 6 from the edit below and must go
    // up, "b" with 3 is already known there, and "c" was deleted before the service ever gave it
    // an id, so it is not sent despite its stamp of 6.
    keep({
      tickCountTable: [{ dbTableID: 6, browserTicker: 5, serverTicker: 5, synchInProgress: false }],
      board: [
        { boardID: 'a', clusterID: 1, boardName: 'Cellar', additionTicker: 2 },
        { boardID: 'b', clusterID: 2, boardName: 'Attic', additionTicker: 3 },
        { boardID: 'c', clusterID: -1, statusCode: 'D', additionTicker: 6 },
      ],
    })
    editboardLocal('a', { boardName: 'Vault' })
    answers.set('ReturnTickCountTables', () => ticks(815, [6, 8], [12, 9]))
    answers.set('UploadboardData', () => {
      // The user changes "b" while the upload is open, and the answer then brings the service's
      // own row for "b" with the old name. The device must take the id 22 from it and keep the new
      // name.
      editboardLocal('b', { boardName: 'Loft' })
      const online = (row: Row) => JSON.stringify(row)
      return {
        tableID: 6,
        tickCount: 9,
        synchList: [
          {
            synchType: 'Update',
            keyValue: 'b',
            onlineRowJSON: online({ boardID: 'b', clusterID: 22, boardName: 'Attic' }),
          },
          { synchType: 'ReplaceID', keyValue: 'a', keyOther: '11' },
          { synchType: 'Add', keyValue: 'd', onlineRowJSON: online({ boardID: 'd', clusterID: 4 }) },
          { synchType: 'Update', keyValue: 'a' },
        ],
      }
    })
    // One saved file belongs to the open job and one to another. A run that succeeds removes only
    // the first. Block 90 is the one on screen, which has to be redrawn afterwards.
    keep({ savedFileData: [{ inspectionID: 815 }, { inspectionID: 4 }], currentBlock: 90 })
    expect(await synchinspection(csSimpleSynchCall, 'test')).toBe(true)
    expect(getStore('savedFileData')).toEqual([{ inspectionID: 4 }])
    // The list of boards is a table today, and was filled like a form.
    expect(older ? drawn.fillBlockData : drawn.fillTableData).toHaveBeenCalledWith(...(older ? [90, false] : [90]))
    const [upload] = sentTo('UploadboardData')
    expect(upload).toMatchObject({ oUploadIDs: { inspectionID: 815, userName: 'kim', tableID: 6 } })
    expect(upload?.offlineRows).toEqual([expect.objectContaining({ boardName: 'Vault' })])
    // The answer sets the server's counter to 9. The edit held during the upload is then stamped 9
    // + 1 = 10, which puts it above the server and so into the next run.
    expect(counter(6)).toMatchObject({ browserTicker: 10, serverTicker: 9, synchInProgress: false })
    expect(getStore('board')).toMatchObject([
      { boardID: 'a', clusterID: 11, boardName: 'Vault' },
      { boardID: 'b', clusterID: 22, boardName: 'Loft', updateTicker: 10 },
      { boardID: 'c' },
      { boardID: 'd' },
    ])
    // Only the held edit goes up now: "a" still has stamp 6, which no longer exceeds 9.
    await synchinspection(csSimpleSynchCall, 'test')
    expect(sentTo('UploadboardData')[1]?.offlineRows).toMatchObject([{ boardName: 'Loft' }])
  })

  test('neither a job record nor a table that had nothing to send loses an edit', async () => {
    // The circuit's stamp 2 is below the server's 5, so the first upload of this table carries no
    // rows. An edit made during it must survive all the same.
    keep({
      tickCountTable: [{ dbTableID: 8, browserTicker: 5, serverTicker: 5, synchInProgress: false }],
      circuit: [{ circuitID: 'c', boardID: 'b', additionTicker: 2 }],
    })
    keep({ client: { clientID: 4, clientName: 'Ann' } })
    edition.editclientLocal({ clientTown: 'Leeds' })
    answers.set('UploadclientData', () => {
      // This request is already recorded, so a length of 1 means the first upload. The answer
      // returns the town as it was sent, and must not overwrite the one typed meanwhile.
      if (sentTo('UploadclientData').length === 1) edition.editclientLocal({ clientTown: 'York' })
      const onlineRowJSON = JSON.stringify({ clientID: 4, clientName: 'Ann', clientTown: 'Leeds' })
      return { tableID: 0, tickCount: 7, synchList: [{ synchType: 'Update', keyValue: 4, onlineRowJSON }] }
    })
    answers.set('ReturnTickCountTables', () => ticks(815, [8, 7], [0, 7]))
    answers.set('UploadcircuitData', ({ offlineRows }) => {
      // Edits only while an empty list is being sent, so the second run, which carries the row,
      // does not cause a third.
      if ((offlineRows as Row[]).length === 0) editcircuitLocal('c', { circuitMaxZsPerm: '1.37' })
      return { tableID: 8, tickCount: 7 }
    })
    await synchinspection(csSimpleSynchCall, 'test')
    await synchinspection(csSimpleSynchCall, 'test')
    expect(sentTo('UploadcircuitData').map(({ offlineRows }) => offlineRows)).toMatchObject([
      [],
      [{ circuitMaxZsPerm: '1.37' }],
    ])
    expect(sentTo('UploadclientData')[1]?.offlineRow).toMatchObject({ clientTown: 'York' })
  })

  test('an answer that comes after another job was opened leaves that job alone', async () => {
    keep({ board: [board({ boardID: 'a' })], masterPerson: [edition.masterPerson({ personID: 'p' })] })
    answers.set('ReturnTickCountTables', () => ({
      ...ticks(815, [6, 8]),
      companyTickCount: [{ dbTableID: 22, tickCount: 8 }],
    }))
    // Opens job 816 with its own boards before the answer for job 815 is returned. Both uploads
    // are answered this way, one for a table of the job and one for a table of the company.
    const answer = (tableID: number) => () => {
      keep({ inspectionID: 816, board: [{ boardID: 'of 816' }] })
      return { tableID, tickCount: 8, synchList: [{ synchType: 'Add', keyValue: 'x', onlineRowJSON: '{}' }] }
    }
    answers.set('UploadboardData', answer(6))
    answers.set('UploadmasterPersonData', answer(22))
    await synchinspection(csSimpleSynchCall, 'test')
    expect(getStore('board')).toEqual([{ boardID: 'of 816' }])
    // The late answer must not raise the counter, but the flag has to fall, or later edits would
    // go on getting -1 as their stamp.
    expect(counter(6)).toMatchObject({ serverTicker: 0, synchInProgress: false })
    // Contacts belong to the company and not to the job, so their answer still counts and its row
    // is added.
    expect(getStore('masterPerson')).toHaveLength(2)
  })

  test('a job made on the device gets its id first, then the rest follows under it', async () => {
    const roles = {
      clientID: 21,
      installationID: 22,
      inspectorID: 23,
      designerID: 24,
      constructorID: 25,
      authoriserID: 26,
    }
    // A negative id marks a job that the service does not know yet. The board carries the same id
    // and has to follow when it changes.
    keep({
      inspectionID: -2,
      inspection: edition.inspection({ inspectionID: -2 }),
      board: [board({ boardID: 'a', inspectionID: -2 })],
    })
    keep({
      client: edition.client({}),
      constructor: edition.constructor({}),
      inspectionResult: edition.inspectionResult({}),
    })
    // Repeats whichever job id was asked for, so the same answer fits the run under -2 and the one
    // under 5310.
    answers.set('ReturnTickCountTables', ({ iInspection }) => ticks(Number(iInspection), [6, 0]))
    const replace = { synchType: 'ReplaceID - NewInt', keyValue: -2, keyOther: 5310 }
    // The new id is in this answer, but a tick count of -1 means that the upload failed, so the
    // job has to keep -2.
    answers.set('UploadinspectionData', () => ({ tableID: 3, tickCount: -1, synchList: [replace] }))
    await synchinspection(csSimpleSynchCall, 'test')
    expect(getStore('inspectionID')).toBe(-2)

    const job = { ...replace, onlineRowJSON: JSON.stringify(roles) }
    answers.set('UploadinspectionData', () => ({ tableID: 3, tickCount: 4, synchList: [job] }))
    answers.set('UploadboardData', () => ({ tableID: 6, tickCount: 4 }))
    await synchinspection(csSimpleSynchCall, 'test')
    // The rest of the job is sent by a second run that the first does not await, so the test has
    // to wait for its request.
    await vi.waitFor(() => expect(sentTo('UploadboardData')).toHaveLength(1))
    expect(sentTo('UploadboardData')[0]).toMatchObject({
      oUploadIDs: { inspectionID: 5310 },
      offlineRows: [{ boardID: 'a', inspectionID: 5310 }],
    })
    expect(getStore('inspection')).toMatchObject({ inspectionID: 5310, ...roles })
    // The id of a role is stored twice, in its record and under a key of its own, and both must be
    // set.
    expect([getStore('constructor'), getStore('constructorID')]).toMatchObject([{ constructorID: 25 }, 25])
  })

  test('a refusal is told as text, and only a job that is left waits for a failed run', async () => {
    keep({ circuitMaster: [edition.circuitMaster({ circuitMasterID: 't' })] })
    answers.set('ReturnTickCountTables', () => ({
      inspectionID: -1,
      companyTickCount: [{ dbTableID: 24, tickCount: 1 }],
    }))
    // The name contains a tag, which must reach the alert escaped. The count of -1 goes with the
    // refusal.
    const refusal = { synchType: 'NoUpdate', keyValue: 't', keyName: '<img src=x>', keyOther: 'Locked' }
    answers.set('UploadcircuitMasterData', () => ({ tableID: 24, tickCount: -1, synchList: [refusal] }))
    await synchinspection(csSimpleSynchCall, 'test')
    expect(told.mock.lastCall?.[0].sMessage).toContain('&lt;img src=x&gt; Locked')
    // Without an answer the upload now gets 503. A simple run still resolves to true, but a run
    // before a change of job resolves to false, which lets the caller stay in the job.
    answers.delete('UploadcircuitMasterData')
    expect(await synchinspection(csSimpleSynchCall, 'test')).toBe(true)
    expect(await synchinspection(csChangeJobSynchCall, 'test')).toBe(false)
  })

  test('missing tables come from the service; what the user added meanwhile stays', async () => {
    answers.set('ReturnInspTableDetails', ({ iTable }) => {
      // The user adds an RCD while that table is being fetched. The empty list in the answer must
      // not replace it.
      if (iTable === 12) keep({ rcd: [{ rcdid: 'new' }] })
      // One answer holds the members of all tables, and each download picks out its own.
      const rows = { boards: [{ boardID: 'a', additionTicker: 3 }], rcds: [], circuits: [], client: { clientID: 4 } }
      return { tickCount: 57, observations: [], inspectionLogs: [], scheduleInspections: [], ...rows }
    })
    answers.set('ReturnInspectionDetails', () => ({ tickCount: 57, inspection: { inspectionID: 815 } }))
    answers.set('ReturnPreviousinspectionDetails', () => [])
    expect(await edition.downloadinspectionP(815)).toBe(true)
    // The older edition stores the row as it came. The later builds a board from it, which adds
    // defaults such as clusterID -1 and leaves out the addition stamp.
    expect(first('board')).toEqual(
      older ? { boardID: 'a', additionTicker: 3 } : expect.objectContaining({ clusterID: -1 }),
    )
    expect('additionTicker' in (first('board') as Row)).toBe(older)
    // After a download both counters stand at the service's 57, so nothing counts as changed on
    // the device.
    expect(counter(6)).toMatchObject({ browserTicker: 57, serverTicker: 57 })
    expect([getStore('client'), getStore('rcd')]).toEqual([{ clientID: 4 }, [{ rcdid: 'new' }]])

    // One text needs decoding, one belongs to an item of the schedule and one is deleted. The list
    // offered for search gives the second its number in front, leaves out the third and is sorted,
    // so "1.1 - a" comes first.
    const phrases = [
      { phraseText: 'b &amp; c' },
      { phraseText: 'a', scheduleItemID: 1 },
      { phraseText: 'd', statusCode: 'D' },
    ]
    // Only the phrases, table 32, get a usable answer. The alert names one table that did not
    // come, and downloadUserP resolves nevertheless.
    answers.set('ReturnCompTableDetails', ({ iTable }) => (iTable === 32 ? { tickCount: 1, phrases } : undefined))
    await edition.downloadUserP()
    expect(told.mock.lastCall?.[0].sMessage).toContain('masterTestInstrument')
    // The first failure ends the wait in downloadUserP while other downloads go on, so the phrases
    // may arrive later.
    await vi.waitFor(() => expect(getStore('phraseList')).toEqual(['1.1 - a', 'b & c']))
  })

  test('the dialogs send the ticked tables whole and show what the device lacks', async () => {
    keep({ inspectionName: 'Mill <1>', board: [board({ boardID: 'a' })], inspectionLog: [] })
    // Written after the board was made with stamp 1, which is below 5. An ordinary run would leave
    // that board out, but the dialog has to send it.
    keep({ tickCountTable: [{ dbTableID: 6, browserTicker: 5, serverTicker: 5, synchInProgress: false }] })
    await edition.downloadedTablesModalClick()
    expect(document.getElementById('downloadedTablesHeader')?.textContent).toContain('Mill <1>')
    const boxes = (name: string) => [...document.querySelectorAll<HTMLInputElement>(`[name="${name}"]`)]
    // The dialog has 17 boxes, and just one is ticked because the device holds that table.
    expect(boxes('cblUploaded').map(({ checked }) => checked)).toEqual([true, ...Array(16).fill(false)])

    answers.set('UploadboardData', () => ({ tableID: 6, tickCount: 5 }))
    answers.set('UploadinspectionLogData', () => ({ tableID: 29, tickCount: 5 }))
    await edition.uploadTablesModalClick()
    for (const box of boxes('cblUpload')) box.checked = box.value === '6'
    document.querySelector<HTMLElement>('.upload-tables-submit')?.click()
    // The boxes are cleared only after all uploads have succeeded; after a failure they would stay
    // ticked.
    await vi.waitFor(() => expect(boxes('cblUpload').some(({ checked }) => checked)).toBe(false))
    expect(sentTo('UploadboardData')[0]?.offlineRows).toHaveLength(1)
    // The button is that of the page's own dialog, whose sync must not answer too.
    expect(requests.map(({ method }) => method)).toEqual(['UploadboardData', 'UploadinspectionLogData'])
  })
})

test('the activity log counts as being sent for ten minutes at most', () => {
  // The clock has to be faked before the flag is raised, as the timer that lowers it starts there.
  // The finally block gives the real clock back even when a check fails.
  vi.useFakeTimers()
  try {
    const edition = createEdition(false)
    // Only the later edition has this operation. The check is for the compiler, which sees a union
    // of both results.
    if ('setSynchInProgress' in edition) edition.setSynchInProgress(29, true)
    expect(counter(29)?.synchInProgress).toBe(true)
    // 600,000 ms are the ten minutes after which the flag falls without any answer from the
    // service.
    vi.advanceTimersByTime(600_000)
    expect(counter(29)?.synchInProgress).toBe(false)
  } finally {
    vi.useRealTimers()
  }
})
