/** Adds an asset to the open job: a new one, or one of the register. */
import { htmlEscape } from '#base'
import { modalIDs } from '#config'
import { mayUseName, perform } from '#forms'
import { RefreshPage } from '#screens'
import { closeEmptyModal, displayAlertMessage, once, openDialog } from '#shell'
import { countIDBStoreP, getLocalStore, setStore } from '#store'
import { setCurrentActiveRowToStore } from '#tables'
import { csOKButton, errAlert, fill, phrases } from '#texts'
import { addNewAssetLocal, addNewLINKTestLocal } from './add.ts'
import { testsOfJob } from './choices.ts'
import { choosesExisting, chosen, GetOwnerForNewAsset, typed } from './dialog-lists.ts'
import { testStatus } from './statuses.ts'

/** An empty register has nothing to choose from. */
export async function newLinkAssetModalClick(): Promise<void> {
  // A count that fails is taken as 0, so the user gets the dialog for a new asset and not a list
  // that may stay empty.
  const isEmpty = (await countIDBStoreP('asset').catch(() => 0)) === 0
  await openDialog(isEmpty ? modalIDs.newAssetModal : modalIDs.newLinkAssetModal, {
    callback: () => void GetOwnerForNewAsset(),
  })
}

function refuse(sMessage: string): void {
  displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage, sButton: csOKButton })
}

/**
 * The new row is made the active one and the id is stored before the list is drawn anew, so the
 * redraw comes last.
 */
async function onAssetAdded(assetID: string): Promise<void> {
  setCurrentActiveRowToStore(getLocalStore('currentBlock'), assetID, true)
  void setStore('assetID', assetID)
  await closeEmptyModal()
  await RefreshPage()
}

/**
 * `perform` answers only whether the work succeeded, so the id is carried out of the callback in a
 * variable. After a failure `onAssetAdded` is not reached, and neither the active row nor the
 * stored asset changes.
 */
async function add(routine: string, work: () => Promise<string>): Promise<void> {
  let assetID = ''
  const isAdded = await perform(routine, async () => {
    assetID = await work()
  })
  if (isAdded) await onAssetAdded(assetID)
}

async function createAsset(): Promise<void> {
  // `typed` has trimmed the text, so a name of nothing but spaces is refused as blank.
  const name = htmlEscape(typed('asset-name'))
  if (!name) return refuse(fill(errAlert.csAlertBlank, phrases.HVAssetName))
  // Read before the question, whose Yes closes the dialog.
  const values = {
    owner: htmlEscape(typed('assetOwner')),
    assetNo: htmlEscape(typed('assetNo')),
    serialNo: htmlEscape(typed('assetSerialNo')),
    assetType: htmlEscape(chosen('assetType')),
    site: htmlEscape(chosen('assetloc1')),
    area: htmlEscape(chosen('assetloc2')),
    position: htmlEscape(chosen('assetloc3')),
  }
  // The name is compared in its escaped form, the same one that is stored. Without consent nothing
  // is added.
  if (!(await mayUseName({ sTable: 'newasset', dupName: name }, phrases.HVanAssetcalled))) return
  await add('addNewAssetLocal', () => addNewAssetLocal(name, values))
}

async function linkChosenAsset(): Promise<void> {
  const assetID = typed('assetsddl')
  if (!assetID) return refuse(phrases.ChooseTheAssetFirst)
  // An asset gets one link in a job. If the job already links assets 5 and 8, choosing 8 is
  // refused and choosing 9 goes on.
  const links = await testsOfJob(testStatus.link)
  if (links.some((link) => link.assetID === assetID)) return refuse(phrases.AssetIsInTheJob)
  // `add` needs the id of the asset for the active row, so the work answers that and not what the
  // link's routine gives back.
  await add('addNewLINKTestLocal', async () => {
    await addNewLINKTestLocal(getLocalStore('inspectionID'), assetID)
    return assetID
  })
}

export const createAssetBtnClick = once(createAsset)
/**
 * The radio buttons are read at the click, not when the dialog opens, so the last choice decides
 * between a link and a new asset.
 */
export const confirmLinkDialog = once(() => (choosesExisting() ? linkChosenAsset() : createAsset()))
