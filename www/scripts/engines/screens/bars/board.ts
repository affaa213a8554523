import { byId, html, type Markup } from '#base'
import { blockID, boardFormTypeAssocType, htmlPage } from '#config'
import { isOffered } from '#content'
import { getLocalStore } from '#store'
import { blockName, csBack, csBoardsList, csEVUnits, phrases, usefulPhrases } from '#texts'
import { findBoardTypeFromLocalStorage } from '../draw/blocks-of-page.ts'
import { jobTypeHas } from '../place.ts'
import { blocksOfUnit, rcdBlock } from '../unit-blocks.ts'
import { button, fillSlot, hasClassicTester, showTesterButtons, testerButton } from './button.ts'

/** A part of the board. Units with a single circuit open it in a form of its own. */
interface Part {
  block: number
  label: string
  mark: string
  text: string
  title: string
}

const { iConnectionUnit, iLighting, iAncillarySupply, iEVChargingPoint, iInverter, iCombinerBox } =
  boardFormTypeAssocType

/** What the one circuit of a unit is called. */
const circuitNames: Readonly<Record<number, () => string>> = {
  [iAncillarySupply]: () => blockName.csAncSupplyDetails,
  [iConnectionUnit]: () => blockName.csConnUnitDetails,
  [iLighting]: () => blockName.csLightingUnitDetails,
  [iEVChargingPoint]: () => blockName.csEVUnitDetails,
}

const isSolarUnit = (kind: number): boolean => kind === iInverter || kind === iCombinerBox

function circuitsOf(kind: number): Part {
  const { circuits, hasOneCircuit } = blocksOfUnit(kind)
  return {
    block: circuits,
    label: 'Circuits',
    mark: hasOneCircuit ? 'gen131sm brd-sub-menu' : 'gen131sm',
    text: circuitNames[kind]?.() ?? (isSolarUnit(kind) ? phrases.Strings : usefulPhrases.Circuits),
    title: usefulPhrases.GoToCircuits,
  }
}

/** The parts of a board or unit, as its sub-menu shows them. */
function partsOfBoard(kind: number): Part[] {
  const { details, hasOneCircuit } = blocksOfUnit(kind)
  return [
    {
      block: details,
      label: 'Board Details',
      mark: `gen${details}sm`,
      text: usefulPhrases.Details,
      title: usefulPhrases.GoToBoard,
    },
    circuitsOf(kind),
    ...(hasOneCircuit || isSolarUnit(kind)
      ? []
      : [
          {
            block: rcdBlock(),
            label: 'RCDs',
            mark: 'gen39sm',
            text: usefulPhrases.RCDs,
            title: usefulPhrases.GoToRCDs,
          },
        ]),
    ...(jobTypeHas('bJobTypeMEWM')
      ? []
      : [
          {
            block: blockID.iObservationTable,
            label: 'Board Observations',
            mark: 'gen99sm',
            text: usefulPhrases.obs,
            title: usefulPhrases.GoToObservations,
          },
        ]),
  ].filter(({ block }) => isOffered(block))
}

/** Sub-menu button of the part to which a block belongs. */
const markOf: Readonly<Record<number, string>> = {
  129: 'gen129sm',
  130: 'gen130sm',
  131: 'gen131sm',
  172: 'gen131sm',
  132: 'gen131sm',
  142: 'gen131sm',
  146: 'gen131sm',
  126: 'gen131sm',
  127: 'gen131sm',
  128: 'gen131sm',
  137: 'gen131sm',
  39: 'gen39sm',
  19: 'gen39sm',
  173: 'gen39sm',
  155: 'gen155sm',
  156: 'gen156sm',
  157: 'gen157sm',
  99: 'gen99sm',
  60: 'gen99sm',
}

const partButton = ({ block, label, mark, text, title }: Part): Markup => {
  const active = mark.startsWith(markOf[getLocalStore('currentBlock') ?? -1] ?? '-') ? 'active' : ''
  return button(`Gen*${block}*${label}`, `general-menu ${mark} ${active}`, text, title)
}

/** Titles without a place for the sub-menu take it beside the way back. */
function fillHeader(back: Markup | undefined, ...menu: (Markup | false)[]): void {
  if (byId('brdsubheaderMenu')) {
    fillSlot('btnDivTop', back)
    fillSlot('brdsubheaderMenu', ...menu)
  } else fillSlot('btnDivTop', back, ...menu)
}

const backButton = (mark: string, to: string, title = to): Markup =>
  html`<button type="button" id="closeBrdTop" class="btn ${mark}" title="${title}"><i class="icon-back"></i><span><span class="back-to">${csBack}</span> ${to}</span></button>`

export function ButtonsBoardPage(): void {
  const kind = findBoardTypeFromLocalStorage()
  const list = kind === iEVChargingPoint ? csEVUnits : isSolarUnit(kind) ? usefulPhrases.Units : csBoardsList
  const current = getLocalStore('currentBlock')
  const takesResults =
    hasClassicTester() &&
    (current === blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails || current === blockID.iRCDDetails)
  fillHeader(
    backButton('closeBrd', list, usefulPhrases.ReturnToBoardList),
    ...partsOfBoard(kind).map(partButton),
    takesResults && !jobTypeHas('bJobTypeMEWS') && testerButton('kzrTop'),
  )
  showTesterButtons(takesResults)
}

const observations = (): Part => ({
  block: blockID.iObservationTable,
  label: 'Asset Observations',
  mark: 'gen99sm',
  text: usefulPhrases.obs,
  title: usefulPhrases.GoToObservations,
})
const assetPart = (block: number, label: string, text: string): Part => ({
  block,
  label,
  mark: `gen${block}sm`,
  text,
  title: text,
})

export function ButtonsAssetsPage(): void {
  const page = getLocalStore('sPage')
  if (page === htmlPage.csTestResults)
    fillHeader(
      backButton('backtoAssetsTable', phrases.HVAssets),
      partButton(assetPart(blockID.iAsset, 'Asset Details', usefulPhrases.Details)),
      partButton(assetPart(blockID.iTestTable, 'Tests', phrases.HVTests)),
      partButton(observations()),
    )
  else if (page === htmlPage.csTest)
    fillHeader(
      backButton('backtoTestsTable', phrases.HVTests),
      partButton(assetPart(blockID.iTestResult, 'Test', usefulPhrases.Details)),
      partButton(observations()),
    )
}

/** An asset of the company, looked at outside a job. */
export const HVNavButtons = (): void => fillHeader(backButton('backtoALLAssetsTable', phrases.HVAssets))
