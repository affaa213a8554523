import { setPageLoaded } from '#shell'
import { setStore } from '#store'
import { handleFileUpload } from '#uploads'
import type { ClickedRow } from './row.ts'
import { showSearched } from './search.ts'

async function upload(picker: HTMLInputElement, assetID: string): Promise<void> {
  void setStore('assetID', assetID)
  if (await handleFileUpload(picker, 'ast')) await showSearched()
}

/** One picker for each choice, outside the table: rows may be drawn anew while the camera is open. */
export function choosePicture({ id }: ClickedRow): void {
  document.querySelector('.upload-PAT-thumb')?.remove()
  const picker = Object.assign(document.createElement('input'), {
    type: 'file',
    accept: 'image/*',
    className: 'upload-PAT-thumb takes-photo hide',
  })
  picker.addEventListener('change', () => void upload(picker, id))
  document.body.append(picker)
  setPageLoaded()
  picker.click()
}
