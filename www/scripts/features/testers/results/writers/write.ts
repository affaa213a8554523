/** Puts results into a record, the way typed values get there, and shows them where the page has the record open. */
import { tableIdent } from '#config'
import { showValue, storedText } from '#forms'
import {
  circuit,
  editboardLocal,
  editcircuitLocal,
  editinspectionJobDataLocal,
  editRCDLocal,
  editSupplyLocal,
  type Values,
} from '#records'
import type { ResultTable } from '../frames/types.ts'

type Edit = (id: string, values: Values) => Promise<object | undefined>

export const records: Readonly<Record<ResultTable, { iTable: number; edit: Edit }>> = {
  circuit: { iTable: tableIdent.ciCircuitTable, edit: editcircuitLocal },
  rcd: { iTable: tableIdent.ciRCDTable, edit: editRCDLocal },
  board: { iTable: tableIdent.ciBoardTable, edit: editboardLocal },
  supply: { iTable: tableIdent.ciSupplyTable, edit: editSupplyLocal },
  inspectionJobData: { iTable: tableIdent.ciInspectionJobDataTable, edit: editinspectionJobDataLocal },
}

export interface ProcessedResult {
  result: string
  storageDataType: string
  /** Id of the control or cell that shows the field. */
  targetCell?: string
  /** How the test was made: the user looks for its reading. */
  isSetting?: true
}

/** Values as records hold them. */
const valuesOf = (results: readonly ProcessedResult[]): Values =>
  Object.fromEntries(
    results.filter(({ result }) => result).map(({ storageDataType, result }) => [storageDataType, storedText(result)]),
  )

interface StoreRequest {
  table: ResultTable
  edtItemID: string
  processedResults: readonly ProcessedResult[]
  /** Status "D": it is reinstated. */
  edtItemDeleted?: boolean
  /** What a circuit that does not exist yet begins with. */
  newCircuit?: Values | undefined
}

/**
 * Settles when the device has kept the results, with the cell that gets the focus in a table. Rejects when it has not;
 * the page then still shows what is stored.
 */
export async function processTranslatedBTResultsAddToOrvanta(request: StoreRequest): Promise<string | undefined> {
  const { table, edtItemID, edtItemDeleted, newCircuit, processedResults } = request
  const { iTable, edit } = records[table]
  const values = valuesOf(processedResults)
  const stored = newCircuit
    ? editcircuitLocal(edtItemID, values, circuit({ ...newCircuit, circuitID: edtItemID }))
    : edit(edtItemID, { ...values, ...(edtItemDeleted && { statusCode: 'A' }) })
  if (!(await stored)) throw new Error(`There is no ${table} ${edtItemID}`)
  for (const [field, value] of Object.entries(values)) showValue({ table: iTable, field, recordID: edtItemID }, value)
  return processedResults[1]?.targetCell ?? processedResults.find(({ targetCell }) => targetCell)?.targetCell
}
