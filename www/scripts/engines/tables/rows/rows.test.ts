/*
 * Tests how table rows are chosen, joined, named and sorted. The tests of boards, circuits, RCDs
 * and observations fill the stores and go through `tableKinds` by way of `load`; those of jobs,
 * filters, names and supplies hand plain data straight to the functions. The records at the top
 * are shared and form a chain: DB2 is fed by circuit c3 of DB1, which RCD r1 protects. Changing
 * one of them alters several expectations.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import {
  blockID,
  boardFormTypeAssocType,
  filterType,
  guidEmpty,
  iSupplyTypeboard,
  iSupplyTypeMain,
  reportType,
} from '#config'
import type { ScheduleItemRow } from '#content'
import { board, circuit, observation, rcd, scheduleInspection, supply } from '#records'
import { createIDBStores, setStore } from '#store'
import { count } from '../cells/buttons.ts'
import type { Cell } from '../cells/cell.ts'
import type { Request, Row, TableType } from '../kind.ts'
import { supplyOf } from './boards.ts'
import { protectionOf } from './circuits.ts'
import { filterByLists, filterGroups, filterTableByIncludeList, filterTests } from './filters.ts'
import { tableKinds } from './index.ts'
import { chooseJobs, type JobChoice } from './jobs.ts'
import { createListElement, getParentRCDFromReferenceArray } from './names.ts'
import { findMatchingOutcomeData } from './outcomes.ts'
import { chooseItems, type ScheduleChoice } from './schedule.ts'
import { byId } from './stores.ts'

/**
 * DB1 comes first in the stored array but is expected second, so the order of the rows has to come
 * from sorting.
 */
const db1 = board({ boardID: 'b1', boardName: 'DB1', boardDisplayOrder: 2, inspectionID: 7 })
/**
 * The spaces around the name are expected to be gone from the row.
 */
const db2 = board({
  boardID: 'b2',
  boardName: ' DB2 ',
  inspectionID: 7,
  boardSupplyType: iSupplyTypeboard,
  boardSupplySource: 'b1',
  boardCircuitSupplySource: 'c3',
})
/**
 * Stored out of order, with "10" ahead of "2", so neither stored order nor plain text order gives
 * the expected result. The circuits also cover the cases of `rcdid`: a known RCD, an unknown one,
 * `guidEmpty` and none. The deleted one must not be listed or counted.
 */
const ways = [
  circuit({ circuitID: 'c3', boardID: 'b1', circuitNo: '3', circuitPhase: 'L1', rcdid: 'r1' }),
  circuit({ circuitID: 'c10', boardID: 'b1', circuitNo: '10', circuitPhase: 'L1', circuitWorkCheck: true }),
  circuit({ circuitID: 'c2b', boardID: 'b1', circuitNo: '2', circuitPhase: 'L2', rcdid: 'gone' }),
  circuit({ circuitID: 'c2a', boardID: 'b1', circuitNo: '2', circuitPhase: 'L1', rcdid: guidEmpty }),
  circuit({ circuitID: 'old', boardID: 'b1', circuitNo: '1', statusCode: 'D' }),
  circuit({ circuitID: 'c1', boardID: 'b2', circuitNo: '1', circuitImpRingFinalCircR1AOC: true }),
]
const mainRCD = rcd({ rcdid: 'r1', boardID: 'b1', rcdname: 'Main RCD' })

/**
 * Fills in the parts of a request that these tests leave open and returns the rows alone, so
 * `bdName` goes unchecked. The id must have the type that is stored, since circuits and RCDs
 * compare it with `===`.
 */
const load = async (tableType: TableType, iID: string | number | null = null, iBlock = 0): Promise<Row[]> => {
  const request: Request = { tableType, iID, iBlock, tableName: '', tableClass: '', iDetailBlock: null }
  return (await tableKinds[tableType].load(request)).rows
}

describe('boards and circuits', () => {
  // Runs before each test of this group, so a test may store other records without putting these
  // back.
  beforeEach(async () => {
    await createIDBStores()
    await setStore('board', [db1, db2, board({ boardID: 'b3', boardName: 'Old', statusCode: 'D' })])
    await setStore('circuit', ways)
    await setStore('supply', [supply({ supplyID: 's1', supplyName: 'Generator' })])
    await setStore('rcd', [mainRCD])
    await setStore('observation', [observation({ observationGUID: 'o1', obsBoardID: 'b1' })])
  })

  it('lists live boards by their order, with what belongs to them', async () => {
    // DB1 counts c3, c10, c2b and c2a but not the deleted circuit, which makes 4; only c10 has
    // `circuitWorkCheck`, hence 1 on the certificate. The match also fixes the number of rows, so
    // the deleted board "Old" cannot slip in.
    expect(await load('board', 7)).toMatchObject([
      { boardName: 'DB2', cctCount: 1, rcdCount: 0, obsCount: 0, supplyName: 'DB1 3L1' },
      { boardName: 'DB1', cctCount: 4, rcdCount: 1, obsCount: 1, cctOnCertCount: 1 },
    ])
  })

  it('tells the strings of an inverter from the circuits of a board', async () => {
    const inverter = boardFormTypeAssocType.iInverter
    // The expectation below still has b1 and b2: storing this board adds to those already there.
    await setStore('board', [board({ boardID: 'pv', boardName: 'INV 001', boardFormTypeAssoc: inverter })])
    // `count` gets only the parts of a cell that are given here, hence the cast. If it comes to
    // read another part, the type checker will not notice that it is absent.
    const shown = (row: Row) =>
      count({
        row,
        recordID: String(row.boardID),
        column: { buttonRoutine: 'Circuit', entryField: 'cctCount', displayText: '' },
        table: { offers: () => true },
      } as unknown as Cell).toString()
    // When the attribute is absent the noun is undefined, so the comparison fails with a readable
    // difference instead of an exception.
    const nouns = (await load('board', 7)).map((row) => [row.boardID, /data-th="(\w+)"/.exec(shown(row))?.[1]])
    // Turned into an object so that the order of the rows does not matter.
    expect(Object.fromEntries(nouns)).toEqual({ pv: 'Strings', b1: 'Circuits', b2: 'Circuits' })
  })

  it('sorts circuits by number and phase and names their RCDs', async () => {
    const rows = await load('circuit', 'b1')
    // The two empty names arise differently: c2b points to an RCD that does not exist, while c10
    // has none and DB1 has no RCD ahead of it to show instead.
    expect(rows.map((row) => [row.circuitID, (row.rcdid as { name: string }).name])).toEqual([
      ['c2a', 'N/A'],
      ['c2b', ''],
      ['c3', 'Main RCD'],
      ['c10', ''],
    ])
    // Fed through a protected circuit: that RCD shows, and the circuit still has none of its own.
    expect(await load('circuit', 'b2')).toMatchObject([
      { rcdid: { sValue: '', name: 'DB1 - Main RCD' }, circuitImpRingFinalCircR1: 'X' },
    ])
  })

  it('lists with each RCD the circuits that it protects', async () => {
    // Circuit c1 of DB2 lies behind the same RCD but is not listed, because only a circuit's own
    // `rcdid` counts.
    expect(await load('rcd', 'b1')).toMatchObject([{ protectedCircuits: [{ sValue: 'c3', name: '3L1' }] }])
  })
})

// The cases cover the main supply with and without a named source, a supply from another board,
// and two that end as "None": a source that is not found and an unknown supply type.
it.each([
  [{ boardSupplyType: iSupplyTypeMain, boardMainSupplySource: guidEmpty }, 'Main supply'],
  [{ boardSupplyType: iSupplyTypeMain, boardMainSupplySource: 's1' }, 'Generator'],
  [{ boardSupplyType: iSupplyTypeboard, boardSupplySource: 'b1', boardCircuitSupplySource: 'c3' }, 'DB1 3L1'],
  [{ boardSupplyType: iSupplyTypeboard, boardSupplySource: 'gone', boardCircuitSupplySource: 'gone' }, 'None'],
  [{ boardSupplyType: 'what' }, 'None'],
])('a board with %o is supplied from "%s"', (row, shown) => {
  // The maps are built by hand in the shape that `load` would pass, so no store is needed.
  const sources = {
    supplies: byId([supply({ supplyID: 's1', supplyName: 'Generator' })], 'supplyID'),
    boards: byId([db1], 'boardID'),
    circuits: byId(ways, 'circuitID'),
  }
  expect(supplyOf(row, sources)).toBe(shown)
})

it('an RCD that was deleted leaves a circuit without one', () => {
  // The upstream name is passed but must not appear: the circuit does hold an id, even though
  // nothing is found for it.
  expect(protectionOf('gone', byId([mainRCD], 'rcdid'), 'DB1 - Main RCD')).toEqual({ sValue: '', name: '' })
  // Circuit c3 is found and live, but its RCD is not in the map. The result must then be empty,
  // not "DB1 - " with nothing behind it. The type is spelled out because an empty array gives none
  // to infer.
  const from = {
    circuits: byId(ways, 'circuitID'),
    boards: byId([db1], 'boardID'),
    rcds: byId<typeof mainRCD>([], 'rcdid'),
  }
  expect(getParentRCDFromReferenceArray(db2, from)).toBe('')
})

// The second contact has no name, so its property number leads and is not repeated after the "@";
// the address line follows instead. In the third the blank name counts as none, and with no number
// either only the town is left. The first shows that HTML entities are decoded and that a trading
// title keeps the address line out.
it.each([
  [
    { name: 'Ann Bell', tradingTitle: 'Mill &amp; Co', address1: '1 Way', postcode: 'AB1' },
    'Ann Bell @ Mill & Co, AB1',
  ],
  [{ uprn: '100', address1: '1 Way' }, '100 @ 1 Way'],
  [{ name: ' ', town: 'Wexcombe' }, 'Wexcombe'],
  [{ email: 'a@b.example' }, 'a@b.example'],
  [{}, ''],
])('the contact %o is called "%s"', (person, label) => expect(createListElement(person)).toBe(label))

describe('jobs', () => {
  // The defaults describe an open job that can be listed, so each case below names only what
  // departs from that.
  const job = (
    inspectionID: number,
    inspectionName: string,
    inspectionStatus: string | null = 'O',
    filterID: number | null = 0,
  ) => ({
    inspectionID,
    inspectionName,
    inspectionStatus,
    filterID,
  })
  // Job 2 has no status and counts as open. Job 4 has no `filterID` and must not turn up in any
  // case. Alpha before beta, hence [2, 1], shows that sorting ignores case.
  const jobs = [job(1, 'beta'), job(2, 'Alpha', null), job(3, 'Closed', 'C'), job(4, 'Half', 'O', null)]
  const open: JobChoice = { status: 'O', filters: [] }
  const search = (value: string) => [{ column: ['inspectionName'], value }]

  // In the search of another list, jobs have no `assetName`, which lets them all pass before
  // `inspectionName` is compared with "x". Offline, job 9 has no file and is not among the jobs,
  // yet it is added as the open job; with status A it stays out of the list of open jobs.
  it.each<[string, JobChoice, unknown[]]>([
    ['open jobs with those without a status', open, [2, 1]],
    ['approved jobs', { ...open, status: 'C' }, [3]],
    ['a search', { ...open, filters: search('alp') }, [2]],
    [
      'a search of another list',
      { ...open, filters: [{ column: ['assetName', 'inspectionName'], value: 'x' }] },
      [2, 1],
    ],
    ['only files, in the cellar', { ...open, offline: { files: ['1.txt'], openJob: undefined } }, [1]],
    ['the open job besides', { ...open, offline: { files: ['1.txt'], openJob: job(9, 'Open') } }, [1, 9]],
    ['no open job of another status', { ...open, offline: { files: [], openJob: job(9, 'Open', 'A') } }, []],
  ])('%s', (_what, choice, ids) => expect(chooseJobs(jobs, choice).map((row) => row.inspectionID)).toEqual(ids))

  it('names the groups of the user, in the order of the links', () => {
    const link = (groupID: number, statusCode: string) => ({ inspectionID: 1, groupID, statusCode })
    // Links 2 and 1 keep their order and give "South, North". Link 3 is deleted, and group 4 is
    // not among the named ones, so neither adds a name or a comma.
    const groups = {
      of: [link(2, 'A'), link(1, 'A'), link(3, 'D'), link(4, 'A')] as never,
      named: [
        { groupID: 1, groupName: 'North' },
        { groupID: 2, groupName: 'South' },
        { groupID: 3, groupName: 'Gone' },
      ],
    }
    // Index 1 is job 1, since job 2, "Alpha", sorts ahead of it.
    expect(chooseJobs(jobs, { ...open, groups })[1]).toMatchObject({ inspectionGroupList: 'South, North' })
  })
})

it('the searches of the lists differ in what a missing or empty field means', () => {
  const rows = [
    { a: 'Lamp', b: '' },
    { a: 'Kettle', b: 'lamp' },
  ]
  const filters = [{ column: ['a'], value: 'lamp' }]
  // Neither row has a field `c`, so this filter stands for a search left over from another list
  // and must hide nothing.
  const foreign = [{ column: ['c'], value: 'lamp' }]
  expect(filterTests(rows, filters)).toEqual([rows[0]])
  expect(filterTests(rows, foreign)).toEqual(rows)
  expect(filterTableByIncludeList(rows, foreign)).toEqual(rows)
  // The first group has no description, so only its short name takes part.
  expect(filterGroups(rows, [{ column: ['a', 'b'], value: 'LAMP' }])).toEqual([rows[0]])
})

it('boards keep to the lists above them, until no board is in the chosen area any more', () => {
  const rows = [{ boardArea: 'Barn', boardFormTypeAssoc: 0 }, { boardArea: 'Yard' }]
  // `inputID` has to be set: `filterByLists` passes over a filter without one.
  const chosen = (value: string) => [{ column: ['boardArea'], value, inputID: 'boardsPageSearchArea' }]
  expect(filterByLists(rows, chosen('Barn'))).toEqual([rows[0]])
  // No row is in "Attic", so the choice is dropped and both boards stay.
  expect(filterByLists(rows, chosen('Attic'))).toEqual(rows)
})

describe('schedule of inspections', () => {
  // The sort order falls as the id rises, from 9 for item 1 to 5 for item 5. Expected ids
  // therefore run from high to low, which the stored order would not give.
  const item = (scheduleItemID: number, more: Partial<ScheduleItemRow> = {}): ScheduleItemRow => ({
    scheduleItemID,
    scheduleItemGroupID: 1,
    scheduleItemNo: '1.01',
    scheduleItemDescription: '',
    outcome: 0,
    reportTypeID: reportType.iEICRReport,
    amendment: null,
    companyID: null,
    scheduleItemSortOrder: 10 - scheduleItemID,
    scheduleItemHelpID: null,
    statusCode: 'A',
    ...more,
  })
  // Each item after the first differs from it in one property, besides id and sort order, so a
  // wrong result points to the rule that failed.
  const items = [
    item(1),
    item(2, { scheduleItemGroupID: 2 }),
    item(3, { amendment: 2 }),
    item(4, { companyID: 1600 }),
    item(5, { reportTypeID: reportType.iEICReport }),
  ]
  const choice: ScheduleChoice = {
    page: 'inspsched',
    report: reportType.iEICRReport,
    hidden: [],
    company: null,
    list: null,
  }

  // Item 3 belongs to edition 2 and appears only when that list is asked for; asking for edition
  // 6, which has no items, falls back to the base list. The charging checklist lets in the other
  // report's item 5 and the company's item 4, but still not item 3.
  it.each<[string, Partial<ScheduleChoice>, number[]]>([
    ['the base list', {}, [2, 1]],
    ['the list of the edition', { list: 2 }, [3]],
    ['the base list where the edition has none', { list: 6 }, [2, 1]],
    ['without a hidden section', { hidden: ['2'] }, [1]],
    ['the items of a company with its own', { company: 1600 }, [4]],
    ['every report on the charging checklist', { page: 'evchecklist' }, [5, 4, 2, 1]],
  ])('%s', (_what, more, ids) =>
    expect(chooseItems(items, { ...choice, ...more }).map((row) => row.scheduleItemID)).toEqual(ids),
  )

  it('an item with observations shows theirs, else the last outcome kept for it', async () => {
    // The observation of item 2 is deleted, so that item has to fall back to its kept outcome,
    // while item 1 has a live one that hides the outcome kept for it.
    await setStore('observation', [
      observation({ observationGUID: 'a', scheduleItemID: 1, obsInspectionID: 7, outcomeID: 2 }),
      observation({ observationGUID: 'b', scheduleItemID: 2, obsInspectionID: 7, statusCode: 'D' }),
    ])
    const kept = (scheduleItemID: number, outcomeID: number) =>
      scheduleInspection({ scheduleItemID, outcomeID, inspectionID: 7 })
    // Item 2 is kept twice; the later entry, with outcome 7, is the one expected.
    await setStore('scheduleInspection', [kept(1, 1), kept(2, 1), kept(2, 7)])
    expect(findMatchingOutcomeData(1, 7)).toMatchObject({ obsList: [{ observationGUID: 'a' }], si: null })
    expect(findMatchingOutcomeData(2, 7)).toMatchObject({ obsList: [], si: { outcomeID: 7 } })
    // Outcomes belong to one job: under job 8 the same item has nothing, and the answer is an
    // empty list with null rather than undefined.
    expect(findMatchingOutcomeData(2, 8)).toEqual({ obsList: [], si: null })
  })
})

// Having nothing to list must give an empty array, neither null nor a rejection, under both
// filters.
it.each([
  [blockID.iObservationTable, filterType.iEICRFilter],
  [blockID.iSITable, filterType.iVIRFilter],
])('a store that is empty gives table %i no rows', async (iBlock, filterID) => {
  await setStore('filterID', filterID)
  // The schedule test above stores a live observation of job 7, the job asked for here, so the
  // list is emptied first.
  await setStore('observation', [])
  expect(await load('observation', 7, iBlock)).toEqual([])
})
