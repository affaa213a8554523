/** A repair tool: every row of the ticked tables goes up, whatever its stamps say. */
import { ciLogModify, tableIdent } from '../config/index.ts'
import { closeEmptyModal, openDialog } from '../shell/index.ts'
import { CreateMessageLogLocal, getLocalStore } from '../store/index.ts'
import { syncTable } from './tables.ts'
import { uploadTable } from './upload.ts'

const boxes = (): HTMLInputElement[] => [...document.querySelectorAll<HTMLInputElement>('input[name="cblUpload"]')]

export const uploadTablesModalClick = (): Promise<void> => openDialog('upload-tables-modal')

export function resetUploadTablesModal(): void {
  for (const box of boxes()) box.checked = false
}

/** The dialog closes when everything arrived; after a failure it stays as it was, ready for another try. */
export async function uploadTablesBtnClick(): Promise<void> {
  const iInspection = getLocalStore('inspectionID')
  const sUserName = getLocalStore<string>('userName')
  CreateMessageLogLocal({
    iLogType: ciLogModify,
    sDetails: 'uploadTablesBtnClick',
    sDetails2: `inspection: ${iInspection} | User: ${sUserName}`,
  })
  const ticked = boxes().flatMap((box) => (box.checked ? Number(box.value) : []))
  const run = { synchType: 'forcedUpload', iInspection, sUserName }
  const uploads = [...ticked, tableIdent.ciInspectionLogTable].flatMap((iTable) => {
    const table = syncTable(iTable)
    return table ? uploadTable(run, table, true) : []
  })
  try {
    await Promise.all(uploads)
  } catch {
    // The upload has logged it.
    return
  }
  resetUploadTablesModal()
  await closeEmptyModal()
}
