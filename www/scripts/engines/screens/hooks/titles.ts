import { html, type Markup, raw } from '#base'
import { blockID, boardObsTable, filterObject, filterTexts, htmlPage } from '#config'
import type { BlockHooks } from '#content'
import { getLocalStore } from '#store'
import {
  altName,
  blockName,
  helpIcon,
  htmlWords,
  layoutHTML,
  phrases,
  reportText,
  usefulJoins,
  usefulPhrases,
} from '#texts'
import { plainTitle, subMenuTitle } from '../draw/titles.ts'
import { jobTypeHas, openJobType, selectedName } from '../place.ts'

const onBoardPage = (): boolean => getLocalStore('sPage') === htmlPage.csBoard
const boardName = (): string => selectedName('boardName')

const jobTypeTexts = () => filterObject(filterTexts, 'filterID', getLocalStore('filterID'))

/** Headings that the job type words: the title, and its help behind an icon. */
function titleOfJobType(block: number): Markup | string {
  const own = openJobType()?.blocks.findLast((entry) => entry.blockID === block)
  return own ? plainTitle(own.header, own.helpText && helpIcon(own.helpText)) : ''
}

/** A part of a board stands under the board's name; in a job with one circuit it has its own. */
const partOfBoard = (own: () => string, part: () => string): BlockHooks => ({
  fNameFunction: () => (onBoardPage() ? boardName() : own()),
  fBoardSubNameFunction: () => (jobTypeHas('bJobTypeMEWS') ? '' : `${own()}${usefulJoins.csColonSpace}${part()}`),
})

function conditionTitle(): string {
  if (jobTypeHas('bJobTypeInstallation') || jobTypeHas('bJobTypeMEWM') || jobTypeHas('bJobTypeMEWS'))
    return altName.csCommentsOnExisting
  return jobTypeHas('bJobTypeInspection') ? altName.csConditionOfInstallation : ''
}

/** Room for the list from which another supply of the job is chosen. */
const supplyTitle = (): Markup =>
  html`${raw(layoutHTML.csTitlePrefix)}${
    jobTypeHas('bJobTypeSolar') ? reportText.TransformerSupply : blockName.csSupplyAndEarthing
  }${raw(layoutHTML.csTitleSupplyAndEartingPostfix)}`

const observationTitles: Readonly<Record<string, () => Markup>> = {
  general: () => plainTitle(altName.csInstallationObservations),
  generalpat: () => plainTitle(altName.csInstallationObservations),
  boardDetails: () => subMenuTitle(boardName()),
  testresults: () => subMenuTitle(selectedName('assetName')),
  test: () => subMenuTitle(selectedName('testName')),
  obssumm: () =>
    html`${raw(layoutHTML.csTitlePrefix)}${jobTypeTexts()?.sObsSummaryTitle ?? altName.csObservationSummary}${raw(layoutHTML.csTitleEICRAllObstitlePostfixSub)}`,
}

const assetName = (): string => {
  const page = getLocalStore('sPage')
  if (page === htmlPage.csTestResults) return selectedName('assetName')
  return page === htmlPage.csTest ? selectedName('testName') : htmlWords.TestResults
}

const listTitle = (id: string) => (): Markup => plainTitle(html`<span id="${id}"></span>`)

const previewTitle = (): Markup =>
  html`${raw(layoutHTML.csPreviewReportTitlePrefix)}${reportText.PreviewReport_2}${raw(layoutHTML.csPreviewReportTitlePostfix)}`

const circuitPart = (): string => `${usefulPhrases.csCircuit}${usefulJoins.csSpace}${selectedName('circuitName')}`

export const titleHooks: Readonly<Record<number, BlockHooks>> = {
  [blockID.iInspectionSummary]: { fNameFunction: conditionTitle },
  [blockID.iSupplyEarthingMain]: { fNamePlusHTML: supplyTitle },
  [blockID.iSupplyEarthingAdditional]: { fNamePlusHTML: supplyTitle },
  [blockID.iSupplyEarthingTEIC]: { fNamePlusHTML: supplyTitle },
  [blockID.iBoardList]: {
    fNameFunction: () =>
      jobTypeHas('bJobTypeSolar') ? phrases.Units : (jobTypeTexts()?.sUnitTypeName ?? altName.csBoards),
  },
  [blockID.iBoardDetailsandTestResults]: { fNameFunction: boardName },
  [blockID.iUnitDetails]: { fNameFunction: boardName },
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary]: { fNameFunction: boardName },
  [blockID.iCircuitSummaryTEIC]: { fNameFunction: boardName },
  [blockID.iStringDetails]: { fNameFunction: boardName },
  [blockID.iRcdDetSummary]: {
    fNameFunction: () => (onBoardPage() ? boardName() : phrases.RCDDetailsAndTestRes),
  },
  [blockID.iRCDSummaryTEIC]: { fNameFunction: boardName },
  [blockID.iRCDDetails]: partOfBoard(
    () => blockName.csRCDDetails,
    () => selectedName('rcdname'),
  ),
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails]: partOfBoard(() => blockName.csCircuitDetails, circuitPart),
  [blockID.iStringDetailsPage]: partOfBoard(
    () => blockName.csStringTable,
    () => selectedName('circuitName'),
  ),
  [blockID.iCircuitDetailsEVChargingPoint]: { fNameFunction: boardName },
  [blockID.iCircuitDetailsPellmarLighting]: { fNameFunction: boardName },
  [blockID.iCircuitDetailsPellmarAncillarySupplies]: { fNameFunction: boardName },
  [blockID.iCircuitDetailsPellmarConnection]: { fNameFunction: boardName },
  [blockID.iObservationDetails]: {
    fNameFunction: () =>
      getLocalStore('obsTable') === boardObsTable ? boardName() : blockName.csScheduleObservationDetails,
  },
  [blockID.iObsTable]: { fNamePlusHTML: () => observationTitles[getLocalStore('sPage') ?? '']?.() ?? '' },
  [blockID.iEVChecklist]: { fNamePlusHTML: () => titleOfJobType(blockID.iEVChecklist) },
  [blockID.iSITable]: { fNamePlusHTML: () => titleOfJobType(blockID.iSITable) },
  [blockID.iPreviewReport]: { fNamePlusHTML: previewTitle },
  [blockID.iPATTestGroupList]: { fNamePlusHTML: previewTitle },
  [blockID.iAsset]: { fNameFunction: () => selectedName('assetName') || htmlWords.AssetDetails },
  [blockID.iTestTable]: { fNameFunction: assetName },
  [blockID.iTestResult]: { fNameFunction: assetName },
  [blockID.iPATAssetTable]: { fNamePlusHTML: listTitle('asset180-list-title') },
  [blockID.iPATTestGroupTable]: { fNamePlusHTML: listTitle('testgroup183-list-title') },
}
