/** How many characters a cell shows, where that is told sooner than the cell is drawn. */
import type { CellKind, ControlDefinition } from '#content'
import { usefulPhrases } from '#texts'
import type { Row } from '../kind.ts'
import { addressLines, typeOfJob } from './values.ts'

type Length = (row: Row, column: ControlDefinition) => number

export const lengthOf = (value: unknown): number => String(value ?? '').length

const own: Length = (row, { entryField }) => lengthOf(row[entryField])
const of =
  (...fields: readonly string[]): Length =>
  (row) =>
    fields.reduce((sum, field) => sum + lengthOf(row[field]), 0)
/** Every row has the same button. */
const alike: Length = () => 1

export const lengths: Partial<Record<CellKind, Length>> = {
  actions: alike,
  button: alike,
  label: own,
  jobAddress: of('installationName', ...addressLines.map((line) => `installation${line}`)),
  jobType: (row) => lengthOf(typeOfJob(row)?.jobAbbrShort),
  certificateNumber: (row, column) =>
    own(row, column) ? own(row, column) + lengthOf(row.inspectionIssueNo) : usefulPhrases.offlineFile.length,
  applianceImage: alike,
  applianceName: of('assetName'),
  applianceVerdict: of('testStatus'),
  applianceDate: own,
}
