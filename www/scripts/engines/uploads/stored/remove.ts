import { appCall } from '#cloud'
import { getLocalStore } from '#store'
import { phrases } from '#texts'
import { askService, attempt } from '../failure.ts'
import { prepare, sendChanges } from '../prepare.ts'
import { giveUp, uploadsTo } from '../under-way.ts'
import { fileOfButton } from './files.ts'
import { clearedFields } from './keep.ts'
import { changeOwner, findBlobFileName, ownerIDs, placeOf } from './place.ts'
import { showFile } from './show.ts'

/** All that follows a click on a button whose id ends in the code of a file. */
export async function deleteFile(cnt: Element): Promise<void> {
  const file = fileOfButton(cnt)
  if (!file) return
  await attempt('deleteFile', async () => {
    const place = placeOf(file, cnt)
    if (!(await findBlobFileName(place))) return
    const uploads = uploadsTo(place)
    const action = phrases.ActionDeleteAnImage
    await prepare(cnt, {
      action,
      occasion: 'deleteFile',
      occasionInProfile: 'deleteimageedtprofilemodal',
      label: 'File - delete',
    })
    const { number, guid } = ownerIDs(place)
    giveUp(uploads)
    // The record goes first: a blob that nobody names does no harm, a name without its blob spoils the report.
    await changeOwner(place, {
      ...clearedFields(file.field, file.isPicture),
      ...(file.thumbnail && clearedFields(file.thumbnail.field, true)),
    })
    // The button goes with the file.
    cnt.parentElement?.querySelector<HTMLElement>('.clickUploadControl')?.focus()
    if (!place.isUser) showFile(place)
    const params = {
      sContainer: file.container,
      iDeleteID: number,
      gDeleteID: guid,
      iInspection: getLocalStore('inspectionID'),
      iTable: file.iTable,
      ...(place.isUser && { bGetPrivatePersonRecordFromUserID: true }),
    }
    await askService({ kind: appCall, method: 'DeleteBlob', params }, action)
    if (place.isUser) showFile(place)
    else await sendChanges('File - after delete')
  })
}
