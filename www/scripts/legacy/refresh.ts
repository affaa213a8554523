/** Shows on the open block what an upload brought. */
import { blockID, ciLogError, csAfterUploadSaveCall } from '#config'
import { findBlock } from '#content'
import { checkBlockSaved } from '#forms'
import { fillBlockData, fillTableData } from '#screens'
import { CreateMessageLogLocal } from '#store'
import { iCctDetSummary } from './cell-editors.ts'
import { getStore } from './store.ts'

/** Blocks of the older edition with the tables that they show. Where a block has a successor, that one stands here. */
const shown: readonly (readonly [blocks: readonly number[], tables: readonly number[]])[] = [
  [[blockID.iclientDetails], [0]],
  [[blockID.iinstallationDetails], [1, 3]],
  [[blockID.iExtentLimitations, blockID.iInspectionSummary], [3]],
  [[blockID.iSupplyEarthingMain], [1, 31]],
  [
    [blockID.iSupplyEarthingAdditional, blockID.iMeansEarthing],
    [1, 5],
  ],
  [
    [blockID.iBoardDetailsandTestResults, blockID.iBoardList],
    [6, 8, 12],
  ],
  [[blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary], [6, 8, 12]],
  [[blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails], [6, 8, 12]],
  [[iCctDetSummary], [8, 12]],
  [[blockID.iRCDDetails, blockID.iRcdDetSummary], [12]],
  [[blockID.idesignerDetails], [11, 21, 22]],
  [[blockID.iconstructorDetails], [15, 21, 22]],
  [[blockID.iauthoriserDetails], [25, 21, 22]],
  [[blockID.iinspectorDetails], [2, 21, 22, 23]],
  [[blockID.iTOC], [3, 1, 11, 15]],
  [[blockID.iPersonSummary], [21, 22]],
  [[blockID.iPersonDetails], [22]],
  [[blockID.iTestInstrumentSummary, blockID.iTestInstrumentDetails], [23]],
  [[blockID.iCircuitMasterSummary, blockID.iCircuitMasterDetails], [24]],
  [
    [blockID.ilightingDetails, blockID.ifireDetails],
    [1, 21],
  ],
  [[blockID.ilightingObs, blockID.iObservationDetails, blockID.ifireObs], [4]],
  [
    [blockID.iSITable, blockID.iObservationTable],
    [32, 4, 31],
  ],
]

/** These show something of every table. */
const ofWholeJob: readonly number[] = [blockID.iElectricalDangerReport, blockID.iPreviewReport]

async function refreshOlder(iBlock: number, iTable: number): Promise<void> {
  if (
    ofWholeJob.includes(iBlock) ||
    shown.some(([blocks, tables]) => blocks.includes(iBlock) && tables.includes(iTable))
  )
    await fillBlockData(iBlock, false)
}

async function refreshLater(iBlock: number, iTable: number): Promise<void> {
  const block = findBlock(iBlock)
  if (!block?.requiredTables?.includes(iTable)) return
  if (block.sBlockType === 'Details') await fillBlockData(iBlock, false)
  if (block.sBlockType === 'Table') await fillTableData(iBlock)
}

export const refreshOf = (older: boolean) => (older ? refreshOlder : refreshLater)

/** What the user is typing is stored first. */
export async function redraw(older: boolean, iTable: number): Promise<void> {
  const iBlock = getStore<number>('currentBlock')
  try {
    await checkBlockSaved(csAfterUploadSaveCall)
  } catch (error) {
    CreateMessageLogLocal({
      iLogType: ciLogError,
      sDetails: 'onUploadTableOfflineData Save',
      sDetails2: `Save | Table: ${iTable} | Error: ${error}`,
    })
  }
  if (iBlock !== null) await refreshOf(older)(iBlock, iTable)
}
