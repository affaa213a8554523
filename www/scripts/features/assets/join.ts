/*
 * Connects the asset feature to the rest of the program. Nothing is connected on import:
 * `joinAssets` does it all when called. It registers the blocks, a store rule, the row clicks, the
 * search bars and the dialogs, answers what the screens and forms ask for, and finally binds the
 * table of events, in which a selector leads to its handler.
 */
import { on, takesEnter } from '#base'
import { blockID } from '#config'
import { joinFeature } from '#content'
import { formsAsks, InsertItemsToDll } from '#forms'
import { screensAsks } from '#screens'
import { registerDialogs } from '#shell'
import { keepRule } from '#store'
import { onRowClick, setFilterBar } from '#tables'
import { applianceActions, PATassetLinkClick, PATTestGroupLinkClick, testGroupActions } from './appliance-rows.ts'
import { assetActions, assetLinkClick } from './asset-rows.ts'
import { returnObsAssetList, returnObsTestList } from './choices.ts'
import { CheckClientAndTestForPATJob } from './client.ts'
import { confirmLinkDialog, createAssetBtnClick, newLinkAssetModalClick } from './dialog.ts'
import { fillAssetChooser, onListChanged, onOwnerChanged } from './dialog-lists.ts'
import { resultKeepsAsset } from './result-keeps-asset.ts'
import { searchBar, searchedLists, searchFrom, showSearched, tellWhenCut } from './search.ts'
import { GetAtomicTestsForTestGroup } from './test-groups.ts'

type Act = (event: Event, element: HTMLElement) => unknown

/**
 * The cast also serves the `select` of an observation's asset, which has a `value` just as an
 * input has.
 */
const textOf = (control: HTMLElement): string => (control as HTMLInputElement).value

/**
 * What an act returns is dropped where the events are bound, so `&&` can stand for a condition.
 * Typing in a search box does not search by itself: that waits for Enter or the button. Only a box
 * that has become empty searches at once, which brings the full list back.
 */
const events: readonly [type: string, selector: string, act: Act][] = [
  // Searches
  ['click', '.assetSearchButton', showSearched],
  ['keydown', '.assetSearch', (event, box) => takesEnter(event) && searchFrom(box)],
  ['input', '.assetSearch', (_event, box) => textOf(box) === '' && searchFrom(box)],

  // Adding to the job
  ['click', '.display-newlink-asset-modal', newLinkAssetModalClick],
  ['click', '.new-asset-submit', createAssetBtnClick],
  ['click', '.newlink-asset-submit', confirmLinkDialog],
  ['change', '[name="rad-asset"], #chkShowAll', fillAssetChooser],
  ['change', '#assetOwner-focus', onOwnerChanged],
  ['change', '#assetDetails select', (_event, list) => onListChanged(list)],

  // The place of an observation
  [
    'change',
    '.ddlObsAsset',
    async (_event, list) => InsertItemsToDll(await returnObsTestList(textOf(list)), '.ddlObsTest'),
  ],
]

function joinLists(): void {
  // The button that opens the link dialog is named beside the row actions because its click is
  // handled in `events`.
  onRowClick('asset', assetLinkClick, [...Object.keys(assetActions), 'display-newlink-asset-modal'])
  onRowClick('allassets', assetLinkClick, Object.keys(assetActions))
  onRowClick('pattesttable', PATassetLinkClick, [...Object.keys(applianceActions), 'display-newlink-patasset-modal'])
  onRowClick('pattestgrouptable', PATTestGroupLinkClick, Object.keys(testGroupActions))
  // The bar is given as a function, so its labels are read when it is drawn and not while joining.
  for (const list of searchedLists) setFilterBar([list], () => searchBar(list))
}

/** The company's assets and appliances, its test groups, and the lists of them. */
export function joinAssets(): void {
  // The current and the archived register share one routine, which adds a note above the list once
  // the tally reaches the maximum number of rows shown.
  const register = { fBlockDataFillFunction: tellWhenCut }
  joinFeature('assets', { [blockID.iAllAssetsTable]: register, [blockID.iAllAssetsTableArchived]: register })
  keepRule(resultKeepsAsset)
  joinLists()
  // The bodies are imported only when this function is called. The names must match the keys of
  // `dialogs` in that module.
  registerDialogs(['new-asset-modal', 'newlink-asset-modal'], () => import('./dialog-bodies.ts'))
  // This feature imports from the screens and forms, so they get its routines as answers;
  // importing them from there would make a circle.
  screensAsks.CheckClientAndTestForPATJob.answer(CheckClientAndTestForPATJob)
  screensAsks.GetAtomicTestsForTestGroup.answer(GetAtomicTestsForTestGroup)
  screensAsks.returnObsAssetList.answer(returnObsAssetList)
  formsAsks.returnObsTestList.answer(returnObsTestList)
  for (const [type, selector, act] of events) on(type, selector, (event, element) => void act(event, element))
}
