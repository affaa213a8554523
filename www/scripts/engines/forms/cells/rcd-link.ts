import { htmlEscape } from '#base'
import { blockID } from '#config'
import { moveToBlockFromModal } from '#screens'
import { setStore } from '#store'

/** Leaves the editor for the page of an RCD. */
export function openRCD(link: HTMLElement): void {
  void setStore('rcdid', link.id)
  void setStore('rcdname', htmlEscape(link.dataset.value ?? ''))
  void moveToBlockFromModal(blockID.iRCDDetails)
}
