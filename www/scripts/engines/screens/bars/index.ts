import { byId } from '#base'
import { blockID, htmlPage } from '#config'
import type { BlockEntry } from '#content'
import { getLocalStore } from '#store'
import { nameJobList } from '../menus/job-lists.ts'
import { isApplianceJob, jobTypeHas, openJobType } from '../place.ts'
import { ButtonsAssetsPage, ButtonsBoardPage, HVNavButtons } from './board.ts'
import { ButtonsStd, ButtonsSupplyAndEarthing } from './next.ts'
import { ButtonsPreviewReport } from './preview.ts'
import { ButtonscircuitDefault, ButtonsObsCloseDelete, ButtonsPsn, ButtonsTI } from './record.ts'
import { ButtonsfireTable, ButtonsLtgTable, ButtonsSITable } from './schedule.ts'

type Bar = () => void

const openPage = (): string => getLocalStore('sPage') ?? ''
const byPage =
  (bars: Readonly<Record<string, Bar>>): Bar =>
  () =>
    bars[openPage()]?.()

/** Parts of a board stand on the board's page, or in the order of a job that has one circuit. */
const ofBoard: Bar = () => (openPage() === htmlPage.csBoard ? ButtonsBoardPage() : ButtonsStd())
const boardList: Bar = () => (jobTypeHas('bJobTypeMEWS') ? ButtonsStd() : ButtonsBoardPage())

const schedule = byPage({
  general: ButtonsSITable,
  evchecklist: ButtonsSITable,
  inspsched: ButtonsSITable,
  lighting: ButtonsLtgTable,
  fdace: ButtonsLtgTable,
  lightinginsp: ButtonsLtgTable,
  fire: ButtonsfireTable,
  faninsp: ButtonsfireTable,
  firealarm: ButtonsfireTable,
  solarinsp: ButtonsfireTable,
  firealarmacc: ButtonsfireTable,
  firealarmmod: ButtonsfireTable,
})

const observations = byPage({
  general: ButtonsStd,
  obssumm: ButtonsStd,
  fdace: ButtonsStd,
  boardDetails: ButtonsBoardPage,
  testresults: ButtonsAssetsPage,
  test: ButtonsAssetsPage,
})

/** The appliance-test page has its buttons in its own menu. */
const preview: Bar = () => {
  if (isApplianceJob()) byId('page-title-wrapper')?.classList.add('hide')
  else ButtonsPreviewReport()
}

const bars: Readonly<Record<number, Bar>> = {
  [blockID.ijobsList]: () => nameJobList(blockID.ijobsList),
  [blockID.iJobsForApproval]: () => nameJobList(blockID.iJobsForApproval),
  [blockID.iJobsApproved]: () => nameJobList(blockID.iJobsApproved),
  [blockID.iJobsArchived]: () => nameJobList(blockID.iJobsArchived),
  [blockID.iSupplyEarthingMain]: ButtonsSupplyAndEarthing,
  [blockID.iSupplyEarthingAdditional]: ButtonsSupplyAndEarthing,
  [blockID.iSupplyEarthingTEIC]: ButtonsSupplyAndEarthing,
  [blockID.iBoardDetailsandTestResults]: ofBoard,
  [blockID.iUnitDetails]: ofBoard,
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary]: ofBoard,
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails]: ofBoard,
  [blockID.iCircuitDetailsPellmarLighting]: ofBoard,
  [blockID.iCircuitDetailsPellmarAncillarySupplies]: ofBoard,
  [blockID.iCircuitDetailsPellmarConnection]: ofBoard,
  [blockID.iCircuitDetailsEVChargingPoint]: ofBoard,
  [blockID.iStringDetails]: ofBoard,
  [blockID.iStringDetailsPage]: ofBoard,
  [blockID.iCircuitSummaryTEIC]: ofBoard,
  [blockID.iRCDDetails]: ofBoard,
  [blockID.iRcdDetSummary]: boardList,
  [blockID.iRCDSummaryTEIC]: boardList,
  [blockID.iSITable]: schedule,
  [blockID.iEVChecklist]: schedule,
  [blockID.iObsTable]: observations,
  [blockID.iObservationDetails]: ButtonsObsCloseDelete,
  [blockID.ilightingObs]: ButtonsObsCloseDelete,
  [blockID.ifireObs]: ButtonsObsCloseDelete,
  [blockID.iPersonDetails]: ButtonsPsn,
  [blockID.iTestInstrumentDetails]: ButtonsTI,
  [blockID.iCircuitMasterDetails]: ButtonscircuitDefault,
  [blockID.iAsset]: () => (openJobType() ? ButtonsAssetsPage() : HVNavButtons()),
  [blockID.iTestTable]: ButtonsAssetsPage,
  [blockID.iTestResult]: ButtonsAssetsPage,
  [blockID.iPreviewReport]: preview,
  [blockID.iPATTestGroupList]: preview,
}

/** The buttons of a block, drawn with its frame so that nothing on the page moves when they come. */
export function drawButtons({ blockID: block }: BlockEntry): void {
  const inOrder = openJobType()?.blockNavOrder.some((entry) => entry.blockID === block || entry.altBlockID === block)
  const bar = bars[block] ?? (inOrder ? ButtonsStd : undefined)
  bar?.()
}
