import { blockID } from '#config'

/** Tables in which a value can also go into every empty field of its column. */
const circuitTables: readonly (number | null)[] = [
  blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary,
  blockID.iCircuitSummaryTEIC,
  blockID.iStringDetails,
]
const rcdTables: readonly (number | null)[] = [blockID.iRcdDetSummary, blockID.iRCDSummaryTEIC]
export const hasFillAll = (block: number | null): boolean => circuitTables.includes(block) || rcdTables.includes(block)

interface Columns {
  template?: number
  rcd?: number
  issuedTo?: number
}

/** Columns whose editor is made when it opens, by the place of their control in the block. */
const columns: Record<number, Columns> = {
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary]: { template: 2, rcd: 3 },
  [blockID.iCircuitSummaryTEIC]: { template: 1, rcd: 2 },
  [blockID.iTestInstrumentSummary]: { issuedTo: 10 },
  [blockID.iTestInstrumentSummaryArchived]: { issuedTo: 10 },
}

const columnOf =
  (kind: keyof Columns) =>
  (block: number): number | undefined =>
    columns[block]?.[kind]
export const iCircuitDefaultCol = columnOf('template')
export const ciRCDColumn = columnOf('rcd')
export const iTIIssuedToCol = columnOf('issuedTo')
