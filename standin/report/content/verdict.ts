import { filterType, tableIdent } from '#config'
import { blocksOfJobType, printedColumns } from '#content'
import { failing } from '#engines/forms/rules/failing.ts'
import type { Row } from '#engines/sync/answers.ts'
import { faultsOf } from '#forms'
import { phrases } from '#texts'
import type { Verdict } from '../parts.ts'
import { countTests } from './appliances.ts'
import { wholeJob } from './forms.ts'
import { codeOf, countCodes } from './observations.ts'
import { answersOf } from './schedule.ts'
import type { Source } from './source.ts'

/** The choice that says so, and the record that keeps it. */
const choices: readonly (readonly [field: string, record: (source: Source) => Row | undefined])[] = [
  ['overallAssessment', wholeJob],
  [
    'supplySatisfactory',
    ({ records, supplyID }) => records(tableIdent.ciSupplyTable).find((row) => row.supplyID === supplyID),
  ],
]

/** A schedule without codes says "No" of what is not in order. */
const unsafe = ['C1', 'C2', 'FI', 'N']

function ofTests(source: Source): Verdict | undefined {
  const { passed, failed, open } = countTests(source)
  if (passed + failed + open === 0) return undefined
  const tone = failed > 0 ? 'bad' : open > 0 ? 'hint' : 'good'
  return {
    label: phrases.TestResults,
    text: { bad: `${failed} failed`, hint: 'Not finished', good: 'All passed' }[tone],
    tone,
    more: [`${passed} passed`, `${failed} failed`, ...(open ? [`${open} not finished`] : [])].join('   '),
  }
}

/** A certificate without a verdict of its own still tells at once what stands in red further on. */
function ofReadings({ records }: Source): Verdict | undefined {
  const boards = new Set(records(tableIdent.ciBoardTable).map(({ boardID }) => boardID))
  const count = (rows: readonly Row[]): number =>
    rows
      .map((row): Row => ({ ...row, ...faultsOf(row) }))
      .flatMap((row) => Object.values(failing).filter((fails) => fails(row))).length
  const ofBoards = [tableIdent.ciCircuitTable, tableIdent.ciRCDTable]
    .flatMap((table) => records(table))
    .filter(({ boardID }) => boards.has(boardID))
  const ofSupplies = [tableIdent.ciInspectionJobDataTable, tableIdent.ciSupplyTable].flatMap((table) => records(table))
  const [onBoards, onSupplies] = [count(ofBoards), count(ofSupplies)]
  if (onBoards + onSupplies === 0) return undefined
  const text = `${onBoards + onSupplies} not in order`
  return { label: phrases.TestResults, text, tone: 'bad', more: onBoards > 0 ? 'See the boards' : '' }
}

/** Nothing for a job type that states none. */
export function verdictOf(source: Source): Verdict | undefined {
  const { jobType } = source
  if (jobType === filterType.iPATFilter || jobType === filterType.iDCIRFilter) return ofTests(source)
  const columns = blocksOfJobType(jobType).flatMap(({ blockID }) => printedColumns(blockID, jobType))
  for (const [field, recordOf] of choices) {
    const [column, record] = [columns.find(({ name }) => name === field), recordOf(source)]
    if (!column || !record) continue
    const value = record[field]
    const isBad = column.isBad(value) || value === 'No'
    const readings = ofReadings(source)
    const outcomes = [...source.findings, ...answersOf(source)]
    // With such outcomes or readings nothing is satisfactory, whatever was chosen. Of a finding without a code nobody
    // has said yet how dangerous it is.
    const isOpen = source.findings.some(({ outcomeID }) => !Number(outcomeID))
    const isGood = value && !readings && !isOpen && !outcomes.some((row) => unsafe.includes(codeOf(row.outcomeID)))
    const tone = isBad ? 'bad' : isGood ? 'good' : 'warn'
    const more = [countCodes(outcomes), readings?.text].filter(Boolean).join('   ')
    return { label: column.head, text: column.text(value) || 'Not stated', tone, more }
  }
  return ofReadings(source)
}
