/** Rows of the job's assets and of the company's register. */
import { htmlEscape } from '#base'
import { blockID, htmlPage } from '#config'
import { mayDelete } from '#installation'
import { checkForPageRedirect } from '#platform'
import { editAssetLocal } from '#records'
import { MoveToBlock, openJobType, RefreshPage } from '#screens'
import { setPageLoaded } from '#shell'
import { setStore } from '#store'
import { clickedColumn } from '#tables'
import { deleteTest } from '#test-records'
import { fill, phrases } from '#texts'
import { copyAsset } from './copy-asset.ts'
import { choosePicture } from './picture.ts'
import { addCopy, type ClickedRow, mayDeleteRow, type RowAction, rowHandler, takeOffList } from './row.ts'
import { status } from './statuses.ts'

/** The asset's tests and its links to jobs stay as they are. */
const setStatusOf = (assetID: string, statusCode: string): Promise<void> =>
  takeOffList(assetID, 'editAssetLocal', () => editAssetLocal(assetID, { statusCode }))

/**
 * Archive, restore and delete write the same field, and the former status is not kept. Restoring
 * therefore gives the current status whether the asset was archived or deleted.
 */
const archiveAsset = (assetID: string) => setStatusOf(assetID, status.archived)
const restoreAsset = (assetID: string) => setStatusOf(assetID, status.current)
const deleteAsset = (assetID: string) => setStatusOf(assetID, status.deleted)

/** By the clicked column; the name leads to the asset's form. */
const counts: Readonly<Record<string, number>> = { Observation: blockID.iObservationTable, Test: blockID.iTestTable }

async function openAsset({ id, name, testID, target }: ClickedRow): Promise<unknown> {
  // The click may land on an element inside the link, so the link around it is looked up first.
  // Without one, the clicked element itself stands for the column.
  const clicked = target.closest('.detailLink') ?? target
  // The keys are stored only after this check, so a click that stops here leaves the open asset as
  // it was.
  if (!checkForPageRedirect(clicked)) return setPageLoaded()
  void setStore('testID', testID)
  void setStore('assetID', id)
  void setStore('assetName', htmlEscape(name))
  // A click in the column "Test" leads to iTestTable; a column that `counts` does not list leads
  // to iAsset.
  const block = counts[clickedColumn(clicked)] ?? blockID.iAsset
  return MoveToBlock(block, RefreshPage, openJobType() ? { page: htmlPage.csTestResults } : {})
}

/**
 * Two different deletions: 'delete-button' deletes the row's test record and leaves the register
 * alone, while 'asset-delete-button' sets the status in the register and leaves the job's link
 * alone.
 */
export const assetActions: Readonly<Record<string, RowAction>> = {
  'delete-button': async ({ name, testID }) =>
    (await mayDelete(fill(phrases.RemoveAssetFromJob, name))) && deleteTest(testID),
  'asset-delete-button': async (row) => (await mayDeleteRow(row)) && deleteAsset(row.id),
  'asset-archive-button': ({ id }) => archiveAsset(id),
  'asset-restore-button': ({ id }) => restoreAsset(id),
  'asset-copy-button': ({ id }) => addCopy('copyAsset', () => copyAsset(id)),
  assetImage: choosePicture,
}

export const assetLinkClick = rowHandler(assetActions, openAsset)
