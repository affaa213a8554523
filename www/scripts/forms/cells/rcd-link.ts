import { htmlEscape } from '../../base/index.ts'
import { blockID } from '../../config/index.ts'
import { moveToBlockFromModal } from '../../screens/index.ts'
import { setStore } from '../../store/index.ts'

/** Leaves the editor for the page of an RCD. */
export function openRCD(link: HTMLElement): void {
  void setStore('rcdid', link.id)
  void setStore('rcdname', htmlEscape(link.dataset.value ?? ''))
  void moveToBlockFromModal(blockID.iRCDDetails)
}
