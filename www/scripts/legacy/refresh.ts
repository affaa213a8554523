/** Shows on the open block what an upload brought. */
import { blockID, ciLogError, csAfterUploadSaveCall } from '#config'
import { findBlock } from '#content'
import { checkBlockSaved } from '#forms'
import { fillBlockData, fillTableData } from '#screens'
import { CreateMessageLogLocal } from '#store'
import { iCctDetSummary } from './cell-editors.ts'
import { getStore } from './store.ts'
import { tableStringLookup } from './tables.ts'

/** What the older edition's blocks show. Where a block has a successor, that one stands here. */
const shown: readonly (readonly [stores: string, ...blocks: number[]])[] = [
  ['client', blockID.iclientDetails],
  ['installation inspection', blockID.iinstallationDetails],
  ['inspection', blockID.iExtentLimitations, blockID.iInspectionSummary],
  ['installation scheduleInspection', blockID.iSupplyEarthingMain],
  ['installation inspectionResult', blockID.iSupplyEarthingAdditional, blockID.iMeansEarthing],
  ['board circuit rcd', blockID.iBoardDetailsandTestResults, blockID.iBoardList],
  [
    'board circuit rcd',
    blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary,
    blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails,
  ],
  ['circuit rcd', iCctDetSummary],
  ['rcd', blockID.iRCDDetails, blockID.iRcdDetSummary],
  ['designer masterAddress masterPerson', blockID.idesignerDetails],
  ['constructor masterAddress masterPerson', blockID.iconstructorDetails],
  ['authoriser masterAddress masterPerson', blockID.iauthoriserDetails],
  ['inspector masterAddress masterPerson masterTestInstrument', blockID.iinspectorDetails],
  ['inspection installation designer constructor', blockID.iTOC],
  ['masterAddress masterPerson', blockID.iPersonSummary],
  ['masterPerson', blockID.iPersonDetails],
  ['masterTestInstrument', blockID.iTestInstrumentSummary, blockID.iTestInstrumentDetails],
  ['circuitMaster', blockID.iCircuitMasterSummary, blockID.iCircuitMasterDetails],
  ['installation masterAddress', blockID.ilightingDetails, blockID.ifireDetails],
  ['observation', blockID.ilightingObs, blockID.iObservationDetails, blockID.ifireObs],
  ['phrase observation scheduleInspection', blockID.iSITable, blockID.iObservationTable],
]

/** These show something of every table. */
const ofWholeJob: readonly number[] = [blockID.iElectricalDangerReport, blockID.iPreviewReport]

/**
 * Turns the table's number into the name of its store, then looks for a row of the list above that
 * has both this store and the open block. A circuit upload while iBoardList is open matches 'board
 * circuit rcd' and fills the block again.
 */
async function refreshOlder(iBlock: number, iTable: number): Promise<void> {
  const store = tableStringLookup(iTable)?.sStore ?? ''
  // Splitting compares whole names. A plain text search would find "inspection" inside
  // "inspectionResult" and fill iMeansEarthing for the wrong table.
  const isShown = shown.some(([stores, ...blocks]) => blocks.includes(iBlock) && stores.split(' ').includes(store))
  if (isShown || ofWholeJob.includes(iBlock)) await fillBlockData(iBlock, false)
}

/**
 * Here the block itself names the tables it needs, so the list above plays no part. An unknown
 * block, or one that names no tables, is left as it is.
 */
async function refreshLater(iBlock: number, iTable: number): Promise<void> {
  const block = findBlock(iBlock)
  if (!block?.requiredTables?.includes(iTable)) return
  // Blocks of any type but these two stay untouched, even when the table is among those they need.
  if (block.sBlockType === 'Details') await fillBlockData(iBlock, false)
  if (block.sBlockType === 'Table') await fillTableData(iBlock)
}

/**
 * Only picks the function; nothing is drawn until the result is called with a block and a table.
 */
export const refreshOf = (older: boolean) => (older ? refreshOlder : refreshLater)

/** What the user is typing is stored first. */
export async function redraw(older: boolean, iTable: number): Promise<void> {
  // Read before the save is awaited, so the block filled afterwards is the one that was open when
  // the redraw began.
  const iBlock = getStore<number>('currentBlock')
  try {
    await checkBlockSaved(csAfterUploadSaveCall)
  } catch (error) {
    // A failed save is logged and goes no further, and the block is still filled. An error from
    // the filling itself lies outside this try and reaches the caller.
    CreateMessageLogLocal({
      iLogType: ciLogError,
      sDetails: 'onUploadTableOfflineData Save',
      sDetails2: `Save | Table: ${iTable} | Error: ${error}`,
    })
  }
  // With no open block there is nothing to fill, though the save above has run all the same.
  if (iBlock !== null) await refreshOf(older)(iBlock, iTable)
}
