import { byId } from '#base'
import { blockID, boardFormTypeAssocType, type Mark, tableName } from '#config'
import type { BlockHooks } from '#content'
import { faultsOf } from '#records'
import { ifJoined, isPellmarLogin } from '#shell'
import { countIDBStoreP, getIDBStoreFromPrimaryKeyP, getIDBStoreInclEmptyP, getLocalStore, trace } from '#store'
import { isPostAmendment2 } from '#texts'
import { asks } from '../asks.ts'
import { hasClassicTester } from '../bars/button.ts'
import { findBoardTypeFromLocalStorage } from '../draw/blocks-of-page.ts'
import { jobTypeHas } from '../place.ts'
import { rowOf, showRows } from '../profile/rows.ts'

const showParent = (id: string, shown: boolean): void => {
  byId(id)?.parentElement?.classList.toggle('hide', !shown)
}

/** Fields that the first amendment asked for and later editions no longer have. */
function hideFieldsOfFirstAmendment(): void {
  showRows('.jsAmendment1Only', !isPostAmendment2(getLocalStore('regCompliedWith')))
}

/** Shows or hides the parts of a form that carry a mark: controls by class, headings by a word of their id. */
function showParentOrParentParent(mark: Mark, shown: boolean): void {
  for (const control of document.querySelectorAll(`.${mark}`)) rowOf(control)?.classList.toggle('hide', !shown)
  for (const title of document.querySelectorAll(`[id~="${mark}"]`))
    title.parentElement?.classList.toggle('hide', !shown)
}

const { iDistributionBoard, iEVChargingPoint, iInverter, iCombinerBox } = boardFormTypeAssocType
const solar = { hidden: ['jsEVCert', 'jsBoard'], shown: [] } as const

/** Parts of the board's form by the kind of unit. */
const partsOf: Readonly<Record<number, { hidden: readonly Mark[]; shown: readonly Mark[] }>> = {
  [iDistributionBoard]: { hidden: ['jsSolar', 'jsEVCert'], shown: ['jsBoard'] },
  [iInverter]: solar,
  [iCombinerBox]: solar,
  [iEVChargingPoint]: { hidden: ['jsSolar', 'jsBoard'], shown: ['jsEVCert'] },
}

function showPartsOfUnit(): void {
  const kind = findBoardTypeFromLocalStorage()
  const { hidden = [], shown = [] } = partsOf[kind] ?? {}
  for (const mark of hidden) showParentOrParentParent(mark, false)
  for (const mark of shown) showParentOrParentParent(mark, true)
  if (kind === iDistributionBoard && jobTypeHas('bJobTypeTEIC')) showParentOrParentParent('jsNonTEIC', false)
}

/** Readings between all conductors are one customer's; minor works have no test results of the board at all. */
function showBoardTestResults(): void {
  const minorWorks = jobTypeHas('bJobTypeMEWM')
  showRows('.jsTI, .jsShowAllContact', !minorWorks)
  showParent('jsTILbl', !minorWorks)
  showParent('jsTNLbl', !minorWorks)
  const extended = isPellmarLogin() && (!minorWorks || jobTypeHas('bJobTypeSolar'))
  showRows('.brdTestResultsExt', extended)
  for (const label of document.querySelectorAll('.brdTestResultsLbl'))
    label.parentElement?.classList.toggle('hide', !extended)
  for (const part of [1, 2, 3, 4]) showParent(`brdTestResultsTitle${part}`, extended)
}

/** What a board's form shows is known before its values are, so the form takes its shape at once. */
function shapeBoardForm(): void {
  // One customer points with them at the field for the next result of a linked tester.
  const readsTester = hasClassicTester() || (isPellmarLogin() && Boolean(getLocalStore('macKZR')))
  for (const button of document.querySelectorAll('.kzr-vers')) button.classList.toggle('hide', !readsTester)
  showBoardTestResults()
  showPartsOfUnit()
}

async function fillBoardLists(block: number, areaID: string): Promise<void> {
  try {
    const boards = await getIDBStoreInclEmptyP(tableName.csBoardTable)
    ifJoined(asks.returnBrdUnitAreaDDLList, block, boards, areaID, false, true)
  } catch (error) {
    trace(`fBlockDataFillFunction blockID: ${block}`, String(error))
  }
  ifJoined(asks.fillTIDDL, block)
  ifJoined(asks.fillContactField, block)
  await Promise.all([
    ifJoined(asks.fillSupplyDDL, block, 'ddlMainSupply', getLocalStore('inspectionID')),
    ifJoined(asks.fillBoardCircuitDDLs, block, 'ddlBoardSupply', 'ddlCircuitSupply', getLocalStore('boardID')),
  ])
  ifJoined(asks.ddlboardSupplyTypeChange)
  ifJoined(asks.getLastcircuitLocal)
}

/** Readings of a broken ring are shown as the fault mark; the record keeps the mark apart from the reading. */
export async function markRingFaults(): Promise<void> {
  const id = getLocalStore('circuitID')
  if (!id) return
  const circuit = await getIDBStoreFromPrimaryKeyP(tableName.csCircuitTable, id).catch(() => undefined)
  for (const [reading, fault] of Object.entries(faultsOf(circuit ?? {}))) {
    const input = document.querySelector<HTMLInputElement>(`input.saveControl[id*="*${reading}*"]`)
    if (input) input.value = fault
  }
}

/** The share of the permitted Zs that the job asks for, behind the limit: "80%". */
async function showZsScale(): Promise<void> {
  await ifJoined(asks.GetMaxZsScaleForSupply)
  const scale = Number.parseFloat(String(getLocalStore('supplyMaxZsScale')))
  const unit = document.querySelector('[id^="1*8*circuitMaxZsPerm*0*132"] ~ span')
  if (Number.isNaN(scale) || scale === 1 || !unit || unit.nextElementSibling?.matches('.zs-scale')) return
  const label = Object.assign(document.createElement('sub'), { className: 'zs-scale' })
  label.textContent = `\u00a0${Math.round(scale * 100)}%`
  unit.after(label)
}

function shapeCircuitForm(): Promise<void> {
  const minorWorks = jobTypeHas('bJobTypeMEWS') || jobTypeHas('bJobTypeMEWM')
  if (!minorWorks) {
    showParent('mew', false)
    showRows('.mew', false)
  }
  return showZsScale()
}

async function fillCircuitLists(): Promise<void> {
  ifJoined(asks.fillCircuitDesignationDDL, blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails)
  ifJoined(asks.fillCircuitRCDDDL, blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails)
  await markRingFaults()
}

const chooseSupply = (): void => {
  ifJoined(asks.CreateSupplySelectList, 'selectSupplyAndEarthing', 'selectSupplyAndEarthingLabel')
}

/** There is nothing to choose while the main supply is the only one. */
async function fillMainSupply(): Promise<void> {
  ifJoined(asks.ddlMeansOfEarthingChange)
  if ((await countIDBStoreP(tableName.csSupplyTable).catch(() => 0)) > 0) chooseSupply()
}

function fillFurtherSupply(): void {
  ifJoined(asks.ddlMeansOfEarthingChange)
  chooseSupply()
}

/** The dialog for a new circuit proposes the next number. */
const numbersCircuits: BlockHooks = { fBlockFillFunction: () => void ifJoined(asks.getLastcircuitLocal) }

export const installationHooks: Readonly<Record<number, BlockHooks>> = {
  [blockID.iSupplyEarthingMain]: { fBlockDataFillFunction: fillMainSupply },
  [blockID.iSupplyEarthingAdditional]: { fBlockDataFillFunction: fillFurtherSupply },
  [blockID.iSupplyEarthingTEIC]: { fBlockDataFillFunction: fillFurtherSupply },
  [blockID.iBoardDetailsandTestResults]: {
    fBlockFillFunction: shapeBoardForm,
    fBlockDataFillFunction: () => fillBoardLists(blockID.iBoardDetailsandTestResults, '1*6*boardArea*0*129*1'),
  },
  [blockID.iUnitDetails]: {
    fBlockDataFillFunction: () => fillBoardLists(blockID.iUnitDetails, '1*6*boardArea*0*130*2'),
  },
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails]: {
    fBlockFillFunction: shapeCircuitForm,
    fBlockDataFillFunction: fillCircuitLists,
  },
  [blockID.iCircuitDetailsEVChargingPoint]: { fBlockFillFunction: hideFieldsOfFirstAmendment },
  [blockID.iRCDDetails]: { fBlockFillFunction: hideFieldsOfFirstAmendment },
  [blockID.iRcdDetSummary]: { fBlockFillFunction: hideFieldsOfFirstAmendment },
  [blockID.iRCDSummaryTEIC]: { fBlockFillFunction: hideFieldsOfFirstAmendment },
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary]: numbersCircuits,
  [blockID.iCircuitSummaryTEIC]: numbersCircuits,
  [blockID.iStringDetails]: numbersCircuits,
}
