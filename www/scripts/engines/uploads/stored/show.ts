import { blobAddress } from '#config'
import { noPicture } from '#content'
import { showValue } from '#forms'
import { isInProfileDialog, showInSummary } from '../profile-dialog.ts'
import { storedFiles } from './files.ts'
import { isStillShown, type Place, shownSignature } from './place.ts'

/** A dialog shows its own picture above that of the page. */
export function pictureOf({ file, control }: Place): HTMLImageElement | null {
  const mark = file === storedFiles.ai ? 'IMGWithAddBUTTON' : `*${file.field}File*2*`
  return (control.closest('#empty-modal') ?? document).querySelector(`img[id*="${mark}"]:not(td img)`)
}

/** Shows what the owner has now: a blob and the name under which it was chosen, or nothing. */
export function showFile(place: Place, blobFileName = '', fileName = ''): void {
  const { file, control, owner } = place
  if (!file.isPicture) showValue({ table: file.iTable, field: `${file.field}FileOrig`, recordID: owner }, fileName)
  if (!file.isPicture || !isStillShown(place)) return
  const address = blobFileName ? blobAddress(file.container, blobFileName) : undefined
  const picture = pictureOf(place)
  picture?.setAttribute('src', address ?? noPicture)
  if (place.isUser) shownSignature()?.replaceChildren(blobFileName)
  if (isInProfileDialog(control)) showInSummary(file.container, address, picture?.alt ?? '')
}
