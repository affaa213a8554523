import { type TableRow, tableLookup } from '#config'
import { changeinspectionLog, inspectionLog } from '#store'
import * as edits from './edits.ts'
import type { Values } from './kind.ts'
import * as kinds from './kinds.ts'

/** What code that works on any table calls: to it records are plain named values. */
interface TableFunctions {
  iTable: TableRow['iTable']
  sStore: TableRow['sStore']
  fStore?: (values?: Values, bRecordFromServer?: boolean) => Values
  /**
   * Takes the record's id and the changed values. Group links take item id and group id in place of the one id,
   * schedule outcomes job id and schedule item id.
   */
  fEditRoutine?: (...args: (string | number | null | Values)[]) => Promise<Values | undefined>
  fchangeRoutine?: (record: Values, values: Values) => Values
}

/** Constructor, edit routine, change routine. */
const routines: Record<string, readonly unknown[]> = {
  inspection: [kinds.inspection, edits.editinspectionLocal, kinds.changeinspection],
  inspectionGroup: [kinds.inspectionGroup, edits.editinspectionGroupLocal, kinds.changeinspectionGroup],
  observation: [kinds.observation, edits.editObservationLocal, kinds.changeobservation],
  board: [kinds.board, edits.editboardLocal, kinds.changeboard],
  circuit: [kinds.circuit, edits.editcircuitLocal, kinds.changecircuit],
  rcd: [kinds.rcd, edits.editRCDLocal, kinds.changercd],
  masterPerson: [kinds.masterPerson, edits.editMasterPersonLocal, kinds.changemasterPerson],
  masterPersonGroup: [kinds.masterPersonGroup, edits.editmasterPersonGroupLocal, kinds.changemasterPersonGroup],
  masterTestInstrument: [
    kinds.masterTestInstrument,
    edits.editMasterTestInstrumentLocal,
    kinds.changemasterTestInstrument,
  ],
  masterTestInstrumentGroup: [
    kinds.masterTestInstrumentGroup,
    edits.editmasterTestInstrumentGroupLocal,
    kinds.changemasterTestInstrumentGroup,
  ],
  circuitMaster: [kinds.circuitMaster, edits.editcircuitMasterLocal, kinds.changecircuitMaster],
  circuitMasterGroup: [kinds.circuitMasterGroup, edits.editcircuitMasterGroupLocal, kinds.changecircuitMasterGroup],
  scheduleInspection: [kinds.scheduleInspection, edits.editScheduleInspectionLocal, kinds.changeScheduleInspection],
  phrase: [kinds.phrase],
  inspectionLog: [inspectionLog, undefined, changeinspectionLog],
  supply: [kinds.supply, edits.editSupplyLocal, kinds.changeSupply],
  inspectionJobData: [kinds.inspectionJobData, edits.editinspectionJobDataLocal, kinds.changeinspectionJobData],
  asset: [kinds.asset, edits.editAssetLocal, kinds.changeAsset],
  assetGroup: [kinds.assetGroup, edits.editAssetGroup, kinds.changeAssetGroup],
  test: [kinds.test, edits.editTestLocal, kinds.changeTest],
  site: [kinds.masterSite, edits.editSiteLocal, kinds.changeSite],
  location: [kinds.masterLocation, edits.editLocationLocal, kinds.changeLocation],
  companyTestGroup: [kinds.masterCompanyTestGroup, edits.editCompanyTestGroupLocal, kinds.changeCompanyTestGroup],
  companyAtomicTest: [kinds.masterCompanyAtomicTest, edits.editCompanyAtomicTestLocal, kinds.changeCompanyAtomicTest],
}

/** In the order of `tableLookup`; the log of instrument results is reached by name only. */
export const tableFunctionLookup = tableLookup
  .filter(({ sStore }) => sStore !== 'testDeviceResult')
  .map(({ iTable, sStore }) => {
    const [fStore, fEditRoutine, fchangeRoutine] = routines[sStore] ?? []
    return { iTable, sStore, fStore, fEditRoutine, fchangeRoutine } as TableFunctions
  })
