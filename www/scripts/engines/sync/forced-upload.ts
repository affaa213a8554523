/** A repair tool: every row of the ticked tables goes up, whatever its stamps say. */
import { ciLogModify, tableIdent } from '#config'
import { closeEmptyModal, openDialog } from '#shell'
import { getLocalStore, logEntry, storeAsks } from '#store'
import { csOKButton, errAlert, fill, inEnglish } from '#texts'
import { syncTable } from './tables.ts'
import { uploadTableData } from './upload.ts'

const boxes = (): HTMLInputElement[] => [...document.querySelectorAll<HTMLInputElement>('input[name="cblUpload"]')]

export const uploadTablesModalClick = (): Promise<void> => openDialog('upload-tables-modal')

export function resetUploadTablesModal(): void {
  for (const box of boxes()) box.checked = false
}

/** The dialog closes when everything arrived; after a failure it stays as it was, ready for another try. */
export async function uploadTablesBtnClick(): Promise<void> {
  const iInspection = getLocalStore('inspectionID')
  const sUserName = getLocalStore('userName')
  logEntry('uploadTablesBtnClick', `inspection: ${iInspection} | User: ${sUserName}`, ciLogModify)
  const ticked = boxes().flatMap((box) => (box.checked ? Number(box.value) : []))
  const run = { synchType: 'forcedUpload', iInspection, sUserName }
  const tables = [...ticked, tableIdent.ciInspectionLogTable].flatMap((iTable) => syncTable(iTable) ?? [])
  const ends = await Promise.allSettled(tables.map((table) => uploadTableData(run, table, true)))
  const failed = tables.flatMap(({ sTable }, place) => (ends[place]?.status === 'rejected' ? sTable : [])).join(', ')
  if (failed) {
    storeAsks.displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: fill(errAlert.csAlertSynchError, inEnglish(`syncing ${failed} data`, failed), failed),
      sButton: csOKButton,
    })
    return
  }
  resetUploadTablesModal()
  await closeEmptyModal()
}
