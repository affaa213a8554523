import { type Handler, on } from '../base/index.ts'
import { offerUploads } from '../content/index.ts'
import type { UploadKind } from './kinds.ts'
import { deleteFile } from './stored/remove.ts'
import { rotateImage } from './stored/rotate.ts'
import { handleFileUpload } from './upload.ts'

/** A picker needs nothing but its class. The pictures of assets are started by the rooms that know which asset is meant. */
const pickers: Readonly<Record<string, UploadKind>> = {
  jsImageUpload: 'obs',
  jsAddUpload: 'add',
  jsRegUpload: 'reg',
  jsSigUpload: 'sig',
  jsExtUpload: 'ext',
  jsGcoiUpload: 'gcoi',
  jsImportUpload: 'imp',
  jsCSVUpload: 'csv',
  jsXMLUpload: 'xml',
}

/** The button has the id of its picker and one part more. */
function clickUploadControl({ id }: Element): void {
  const picker = id.slice(0, id.lastIndexOf('*'))
  ;(document.getElementById(`${picker}*mod`) ?? document.getElementById(picker))?.click()
}

const clicks: readonly [selector: string, handler: Handler][] = [
  ['.clickUploadControl', (_event, button) => clickUploadControl(button)],
  ['.deleteFile, .deleteFileSigAdmin', (_event, button) => void deleteFile(button)],
  ['.rotateLeft, .rotateLeftSigAdmin', (_event, button) => void rotateImage(button, '90')],
  ['.rotateRight, .rotateRightSigAdmin', (_event, button) => void rotateImage(button, '-90')],
]

/** Pictures, signatures, documents and files to import. */
export function joinUploads(): void {
  offerUploads()
  for (const [mark, kind] of Object.entries(pickers))
    on('change', `.${mark}`, (_event, picker) => void handleFileUpload(picker as HTMLInputElement, kind))
  for (const [selector, handler] of clicks) on('click', selector, handler)
}
