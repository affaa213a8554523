import { beforeEach, expect, test } from 'vitest'
import { filterType, tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { recordFields } from '#records'
import { Books } from './books.ts'
import { copyJob } from './copy-job.ts'
import { jobTable, type Table, tableOf } from './tables.ts'

const { ciBoardTable, ciCircuitTable, ciInspectionJobDataTable, ciObservationTable, ciRCDTable } = tableIdent
const kinds = [
  [ciInspectionJobDataTable, recordFields.inspectionJobData],
  [ciBoardTable, recordFields.board],
  [ciCircuitTable, recordFields.circuit],
  [ciRCDTable, recordFields.rcd],
  [tableIdent.ciSupplyTable, recordFields.supply],
  [tableIdent.ciTestTable, recordFields.test],
  [tableIdent.ciScheduleInspectionTable, recordFields.scheduleInspection],
  [ciObservationTable, recordFields.observation],
] as const
const by = { userID: 'ann', groups: [] }
let books: Books

const filled = (blank: object, more: Row): Row => ({
  ...Object.fromEntries(Object.keys(blank).map((field) => [field, `${field} of 1001`])),
  statusCode: 'A',
  ...more,
})

/** A job with something in every field of every record. */
beforeEach(() => {
  books = new Books()
  books.turn(jobTable)
  const job = { inspectionID: 1001, inspectionStatus: 'C', inspectionUCN: 'EICR-001001', inspectionIssueNo: 1 }
  books.put(jobTable, filled(recordFields.inspection, { ...job, filterID: 0 }))
  for (const [id, blank] of kinds) {
    const table = tableOf(id)
    books.turn(table, 1001)
    const resultsJSON = JSON.stringify({ class2Ins: '200', class2Inslimit: '2', riskAssessmentVisual: '6 months' })
    const own = { boardID: 'id of board', ...('resultsJSON' in blank && { resultsJSON }) }
    books.put(table, filled(blank, { [table.sID]: `id of ${table.sStore}`, ...own }), 1001)
  }
})

const copy = (withResults: boolean, reissue: boolean, filterID: number | null = null): ((table: Table) => Row[]) => {
  const source = books.job(1001) as Row
  const id = copyJob(books, by, source, { name: 'Barn & yard', filterID, withResults, reissue })
  return (table) => (table === jobTable ? [books.job(id) as Row] : [...books.shelf(table, id).rows.values()])
}
const filledFields = (rows: Row[]): string[] =>
  rows.flatMap((row) => Object.keys(row).filter((field) => String(row[field]).endsWith('of 1001')))

/** What readings, verdicts, their dates and signatures are called, whatever the form says of them. */
const ofTheDay =
  /ZsMeas|MeasEarth|MaxMeas|ImpAll|ImpRing|InsRes[PN]|TestL\d|TestZ|TestI$|LoopImp|FaultCurr|ElectrRes$|opTimes|OpTimes|OperatingTime|RampI|TouchV|Polarity|CondContCk|testButton|TestButton|Result$|resultsJSON|Graph$|testStatus|Satisfactory|overallAssessment|BECP(?!.*Specify)/
const dates =
  /^(inspectionDate|inspectionDateOfReview|previousInspectionDate|referenceDocument_PrevInspService.*|testDate|boardDate|supplyDate|circuitWorkDate)$/
const signed = /SignaturePermission|SignOffDate/

test('a copy without results is an installation that nobody has tested yet', () => {
  const rowsOf = copy(false, false)
  const kept = [jobTable, ...kinds.map(([id]) => tableOf(id))].flatMap((table) => filledFields(rowsOf(table)))
  expect(kept.filter((field) => [ofTheDay, dates, signed].some((names) => names.test(field)))).toEqual([])
  expect(rowsOf(tableOf(ciObservationTable))).toEqual([])
  expect(rowsOf(tableOf(tableIdent.ciScheduleInspectionTable))).toEqual([])
  // How it is built goes along.
  expect(kept).toEqual(
    expect.arrayContaining(['clientName', 'installationNomVoltU0', 'circuitMaxZsPerm', 'rcdopCurrent', 'boardName']),
  )
  expect(rowsOf(tableOf(tableIdent.ciTestTable))).toMatchObject([
    { resultsJSON: '{"riskAssessmentVisual":"6 months"}', testStatus: null },
  ])
  expect(rowsOf(jobTable)).toMatchObject([{ inspectionName: 'Barn &amp; yard', inspectionStatus: 'O' }])
  const [board] = rowsOf(tableOf(ciBoardTable))
  expect(board?.boardID).not.toBe('id of board')
  expect(rowsOf(tableOf(ciCircuitTable))).toMatchObject([{ boardID: board?.boardID }])
})

test.each([
  ['another certificate', false, [], { inspectionUCN: 'EICR-001002', inspectionIssueNo: null }],
  [
    'the next issue of the same one',
    true,
    expect.arrayContaining(['inspectorSignaturePermission']),
    { inspectionUCN: 'EICR-001001', inspectionIssueNo: 2 },
  ],
])('a copy with its results as %s', (_, reissue, signatures, job) => {
  const rowsOf = copy(true, reissue)
  expect(filledFields(rowsOf(tableOf(ciRCDTable)))).toContain('rcdopTimesAtl')
  expect(rowsOf(tableOf(ciObservationTable))).toHaveLength(1)
  expect(filledFields(rowsOf(jobTable)).filter((field) => signed.test(field))).toEqual(signatures)
  expect(rowsOf(jobTable)).toMatchObject([job])
})

test('a job that is issued again gives issues that can be told apart, each named by its type', () => {
  const { iEICFilter, iEICRFilter } = filterType
  const issues = [iEICFilter, null, iEICFilter].map((type) => copy(true, true, type)(jobTable)[0] as Row)
  expect(issues.map(({ inspectionUCN, inspectionIssueNo }) => `${inspectionUCN}-${inspectionIssueNo}`)).toEqual([
    'EIC-001001-2',
    'EICR-001001-3',
    'EIC-001001-4',
  ])
  // The first issue may have had another type when numbers kept the name of the first one.
  Object.assign(books.job(1001) as Row, { filterID: iEICFilter })
  expect(copy(true, true)(jobTable)).toMatchObject([{ inspectionUCN: 'EIC-001001', inspectionIssueNo: 5 }])
  const filed = books.put(jobTable, { ...issues[0], filterID: iEICRFilter })
  expect(filed.inspectionUCN).toBe('EICR-001001')
})

test.each([
  ['its maker', 'ann', true],
  ['another user', 'bob', false],
  ['somebody without an account', null, true],
])('what becomes of the approval of %s on a re-issue, also where signing is not strict', (_, user, stays) => {
  const personID = 'inspectorPersonID of 1001'
  books.put(tableOf(tableIdent.ciMasterPersonTable), { personID, privateUserID: user })
  const [job] = copy(true, true)(jobTable)
  expect(Boolean(job?.inspectorSignaturePermission)).toBe(stays)
})
