import {
  assetsObsTable,
  blockID,
  boardObsTable,
  generalObsTable,
  htmlPage,
  inspStatus,
  mewSingleObsTable,
  obsSummTable,
  testsObsTable,
} from '#config'
import { getLocalStore, type KeyOf } from '#store'
import type { TableParams } from '../asks.ts'
import { jobTypeHas } from '../place.ts'

interface Source {
  /** Key with the record whose rows are shown. */
  parent?: KeyOf<string | number>
  name: string
  look: string
  type: string
  detail?: number
}

const striped = 'table-striped sortable'
const wide = 'sortable full-width-table'
const circuits = (detail: number): Source => ({
  parent: 'boardID',
  name: 'circuit',
  look: `${striped} newTable`,
  type: 'circuit',
  detail,
})
const rcds: Source = { ...circuits(blockID.iRCDDetails), name: 'rcd', type: 'rcd' }
const ofJob = (name: string, type: string, detail?: number, look = striped): Source => ({
  parent: 'inspectionID',
  name,
  look,
  type,
  ...(detail !== undefined && { detail }),
})
const ofCompany = (name: string, type: string, detail: number): Source => ({ name, look: striped, type, detail })
const contacts = ofCompany('person', 'person', blockID.iPersonDetails)
const instruments = ofCompany('ti', 'ti', blockID.iTestInstrumentDetails)
const schedule = ofJob('scheduleitem', 'scheduleItem', undefined, wide)
const assets = ofCompany('allassets', 'allassets', blockID.iAsset)

const sources: Readonly<Record<number, Source>> = {
  [blockID.iBoardList]: ofJob('board', 'board', blockID.iBoardDetailsandTestResults),
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary]: circuits(
    blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails,
  ),
  [blockID.iCircuitSummaryTEIC]: circuits(blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails),
  [blockID.iStringDetails]: circuits(blockID.iStringDetailsPage),
  [blockID.iRcdDetSummary]: rcds,
  [blockID.iRCDSummaryTEIC]: rcds,
  [blockID.iEVChecklist]: schedule,
  [blockID.iSITable]: schedule,
  [blockID.iPersonSummary]: contacts,
  [blockID.iPersonPositionSummary]: contacts,
  [blockID.iTestInstrumentSummary]: instruments,
  [blockID.iTestInstrumentSummaryArchived]: instruments,
  [blockID.iCircuitMasterSummary]: ofCompany('circuit-default', 'circuitDefault', blockID.iCircuitMasterDetails),
  [blockID.iTestTable]: ofJob('testtable', 'test', blockID.iTestResult),
  [blockID.iAssetTable]: ofJob('testtable', 'asset', blockID.iAsset),
  [blockID.iAllAssetsTable]: assets,
  [blockID.iAllAssetsTableArchived]: assets,
  [blockID.iPATAssetTable]: ofJob('pattesttable', 'pattesttable', blockID.iPATTest),
  [blockID.iPATTestGroupTable]: {
    ...ofCompany('pattestgrouptable', 'pattestgrouptable', blockID.iPATTestGroupDetail),
    parent: 'companyTestGroupID',
  },
}

const observationsOn: Readonly<Record<string, readonly [kind: number, parent: KeyOf<string | number>]>> = {
  [htmlPage.csBoard]: [boardObsTable, 'boardID'],
  [htmlPage.csTest]: [testsObsTable, 'testID'],
  [htmlPage.csTestResults]: [assetsObsTable, 'assetID'],
  [htmlPage.csObsSumm]: [obsSummTable, 'inspectionID'],
}

/** Which observations the open page lists, and of which record. */
export function observationKind(): readonly [kind?: number, parent?: KeyOf<string | number>] {
  const page = getLocalStore('sPage') ?? ''
  if (page === htmlPage.csGeneral)
    return [jobTypeHas('bJobTypeMEWS') ? mewSingleObsTable : generalObsTable, 'inspectionID']
  return observationsOn[page] ?? []
}

const paramsOf = (iBlock: number, { parent, name, look, type, detail }: Source): TableParams => ({
  iID: parent === undefined ? null : getLocalStore(parent),
  iBlock,
  tableName: name,
  // Appended to the class of every table.
  tableClass: ` ${look}`,
  tableType: type,
  iDetailBlock: detail ?? null,
})

export function tableParams(iBlock: number): TableParams | undefined {
  if (iBlock === blockID.iObservationTable) {
    const [, parent] = observationKind()
    return paramsOf(iBlock, {
      name: 'obsInspection',
      look: 'table-hover sortable full-width-table',
      type: 'observation',
      ...(parent && { parent }),
    })
  }
  const source = sources[iBlock]
  return source && paramsOf(iBlock, source)
}

/** Jobs lists by the status of their jobs. */
export const jobListStatus: Readonly<Record<number, string>> = {
  [blockID.iJobDetails]: inspStatus.csOpeninspection,
  [blockID.iArchiveDetails]: inspStatus.csArchivedinspection,
  [blockID.iForApprovalJobs]: inspStatus.csForApprovalinspection,
  [blockID.iApprovedJobs]: inspStatus.csCompleteinspection,
}
