import { beforeEach, describe, expect, test } from 'vitest'
import { tableIdent } from '#config'
import type { Row, UploadRequest } from '#engines/sync/answers.ts'
import { download, tickCounts } from './answer.ts'
import { Books } from './books.ts'
import { type Member, setLink } from './members.ts'
import { tableOf } from './tables.ts'
import { upload } from './upload.ts'

const contacts = tableOf(tableIdent.ciMasterPersonTable)
const engineer: Member = { userID: 'engineer', groups: ['north'], roles: ['AddressManager'] }
const other = { userID: 'other', groups: ['south'] }
let books: Books

const send = (tableID: number, rows: Row[], [browser, server]: [number, number], inspectionID = 0, deviceID = '1001') =>
  upload(books, engineer, {
    oUploadIDs: { inspectionID, tableID, deviceID, userName: '', groupID: null, taskDescription: '' },
    offlineRows: rows,
    offlineTickCount: { dbTableID: tableID, browserTicker: browser, serverTicker: server },
  } satisfies UploadRequest)

const kinds = (result: ReturnType<typeof upload>) => result.synchList?.map((one) => `${one.SynchType} ${one.KeyValue}`)

beforeEach(() => {
  books = new Books()
})

describe('a table of the company', () => {
  // The service holds A and B from its turn 4 and C, changed on turn 6.
  beforeEach(() => {
    books.turn(contacts, undefined, 4)
    for (const personID of ['A', 'B', 'C']) books.put(contacts, { personID, name: personID })
    books.turn(contacts, undefined, 6)
    books.put(contacts, { personID: 'C', name: 'Carol' })
  })

  test.each<[string, string[], [number, number], number, string[]]>([
    ['a device in step sends one change', ['A'], [7, 6], 8, ['Update A']],
    ['a new row is added', ['D'], [7, 6], 8, ['Add D']],
    ['a device behind also gets what others changed', ['A'], [5, 4], 7, ['Update A', 'Update C']],
    ['a device that saw nothing gets all as new', [], [0, 0], 6, ['Add A', 'Add B', 'Add C']],
    ['nothing sent moves no counter', [], [6, 6], 6, []],
    ['a counter ahead of the service is taken over', [], [9, 6], 9, []],
    ['a forged counter is not', ['A'], [2 ** 31 - 1, 2 ** 31 - 1], 7, ['Conflict A', 'Add B', 'Add C']],
    ['a row that another device changed since is answered, not overwritten', ['C'], [5, 4], 7, ['Conflict C']],
  ])('%s', (_case, sent, counters, tickCount, expected) => {
    const result = send(
      contacts.iTable,
      sent.map((personID) => ({ personID, name: 'sent' })),
      counters,
    )
    expect(result.tickCount).toBe(tickCount)
    expect(kinds(result)).toEqual(expected)
    // A row above the counter would be uploaded again on every run.
    expect(result.synchList?.every(({ onlineRow }) => Number(onlineRow?.updateTicker) <= tickCount)).toBe(true)
  })

  test('a deleted row reaches the devices that know it and no new one', () => {
    send(contacts.iTable, [{ personID: 'A', statusCode: 'D' }], [7, 6])
    expect(kinds(send(contacts.iTable, [], [6, 6]))).toEqual(['Update A'])
    expect((download(books, engineer, contacts, null).masterPersons as Row[]).map((row) => row.personID)).toEqual([
      'B',
      'C',
    ])
  })
})

describe('a job made on a device', () => {
  const boards = tableIdent.ciBoardTable
  const make = (deviceID?: string) =>
    send(
      tableIdent.ciInspectionTable,
      [{ inspectionID: -2, inspectionName: 'Barn', filterID: 0 }],
      [1, 0],
      -2,
      deviceID,
    )

  test('gets one id, also when the request is repeated; another device gets its own', () => {
    const [first] = make().synchList ?? []
    expect(first).toMatchObject({ SynchType: 'ReplaceID', KeyValue: -2, KeyOther: 1001 })
    expect(first?.onlineRow).toMatchObject({ inspectionID: 1001, inspectionUCN: 'EICR-001001' })
    expect(make().synchList?.[0]?.KeyOther).toBe(1001)
    expect(make('1002').synchList?.[0]?.KeyOther).toBe(1002)
  })

  test('keeps what the office wrote while the answer to its first upload was lost', () => {
    make()
    const edited = { inspectionID: 1001, inspectionName: 'Barn', clientName: 'Ada' }
    send(tableIdent.ciInspectionTable, [edited], [2, 2], 0, '1002')
    const again = [{ inspectionID: -2, inspectionName: 'Barn, south wall', filterID: 0 }]
    const [answer] = send(tableIdent.ciInspectionTable, again, [1, 0], -2).synchList ?? []
    expect(answer?.onlineRow).toMatchObject({
      inspectionID: 1001,
      inspectionName: 'Barn, south wall',
      clientName: 'Ada',
    })
  })

  test('takes its records under the new id, and refuses them under an unknown one', () => {
    make()
    const stored = send(boards, [{ boardID: 'DB1', inspectionID: -2 }], [1, 0], 1001)
    expect(stored.synchList?.[0]?.onlineRow).toMatchObject({ boardID: 'DB1', inspectionID: 1001, clusterID: 1 })
    expect(send(boards, [{ boardID: 'DB2' }], [1, 0], 4711)).toMatchObject({
      tickCount: -1,
      synchList: [{ SynchType: 'offlineRowsError', KeyValue: 'DB2' }],
    })
  })

  test('is counted with all its tables once the service knows it', () => {
    expect(tickCounts(books, engineer, -2)).toMatchObject({ inspectionID: -2, inspectionTickCount: [] })
    make()
    expect(tickCounts(books, engineer, 1001).inspectionTickCount).toHaveLength(9)
    expect(tickCounts(books, engineer, 1001).companyTickCount).toHaveLength(15)
    expect(tickCounts(books, engineer, null).inspectionID).toBe(0)
  })
})

test('what a group shares is seen by its members only, and a new item joins the group of its maker', () => {
  books.group(contacts, true)
  send(contacts.iTable, [{ personID: 'A' }], [1, 0])
  const seenBy = (member: typeof engineer) => (download(books, member, contacts, null).masterPersons as Row[]).length
  expect([seenBy(engineer), seenBy(other)]).toEqual([1, 0])
  setLink(books, contacts, 'A', 'south', true, engineer)
  setLink(books, contacts, 'A', 'north', false, engineer)
  expect([seenBy(engineer), seenBy(other)]).toEqual([0, 1])
})

test('a restart keeps rows, counters and the ids of new jobs', () => {
  const kept = new Map<string, string>()
  const shelving = {
    read: (name: string) => JSON.parse(kept.get(name) ?? 'null') ?? undefined,
    write: (name: string, value: unknown) => void kept.set(name, JSON.stringify(value)),
  }
  books = new Books(shelving)
  const job = [{ inspectionID: -2, filterID: 0 }]
  send(tableIdent.ciInspectionTable, job, [1, 0], -2)
  books.save()
  books = new Books(shelving)
  expect(send(tableIdent.ciInspectionTable, job, [1, 0], -2)).toMatchObject({
    tickCount: 3,
    synchList: [{ SynchType: 'ReplaceID', KeyOther: 1001 }],
  })
})

test('the register is handed out without a look into every job, unless an asset has left it', () => {
  const [jobs, assets] = [tableOf(tableIdent.ciInspectionTable), tableOf(tableIdent.ciAssetTable)]
  const read: string[] = []
  books = new Books({ read: (name) => void read.push(name), write: () => {} })
  books.put(jobs, { inspectionID: 1001 })
  const looks = (statusCode: string) => {
    books.put(assets, { assetID: 'pump', statusCode })
    download(books, engineer, assets, null)
    return read.includes('job 1001')
  }
  expect([looks('O'), looks('D')]).toEqual([false, true])
})

test('what somebody did in a job while he saw it arrives, and shows him nothing of the others', () => {
  const [jobs, boards] = [tableOf(tableIdent.ciInspectionTable), tableOf(tableIdent.ciBoardTable)]
  books.group(jobs, true)
  books.put(jobs, { inspectionID: 1001 })
  setLink(books, jobs, 1001, 'north', true, engineer)
  tickCounts(books, engineer, 1001)
  setLink(books, jobs, 1001, 'south', true, engineer)
  setLink(books, jobs, 1001, 'north', false, engineer)
  books.turn(boards, 1001)
  books.put(boards, { boardID: 'theirs' }, 1001)

  expect(tickCounts(books, engineer, 1001)).toMatchObject({ inspectionID: 1001 })
  expect(kinds(send(boards.iTable, [{ boardID: 'his' }], [1, 0], 1001))).toEqual(['Add his'])
  expect(kinds(send(jobs.iTable, [{ inspectionID: 1001 }], [2, 1], 1001))).toEqual(['Update 1001'])
  expect(download(books, engineer, boards, 1001)).toMatchObject({ tickCount: -1, boards: [] })
  // A colleague who has never had it open has no work on it.
  expect(tickCounts(books, { ...engineer, userID: 'colleague' }, 1001)).toMatchObject({ inspectionID: 0 })
})
