import { blockID } from '#config'
import { findBlock } from '#content'
import { getLocalStore } from '#store'
import { showHideInJobMenu } from './side-menu.ts'

/** Lists and documents that use the whole height end at the window's edge. */
const withoutFooter = (block: number | null): boolean =>
  block === blockID.iPreviewReport || findBlock(block ?? -1)?.hideFooter === true

const expandControl = (): HTMLElement | null => document.getElementById('tableExpladInner')
const isExpanded = (): boolean => expandControl()?.getAttribute('aria-pressed') === 'true'

/** A table fills the window, or with `expand` its place on the page. All that is hidden the style sheet knows. */
export function expandOrContactMainDetailsBlock(expand: boolean): void {
  expandControl()?.setAttribute('aria-pressed', String(!expand))
  for (const id of ['mainForm', 'simpleBlock']) document.getElementById(id)?.classList.toggle('expanded', !expand)
}

export const turnFullScreen = (): void => expandOrContactMainDetailsBlock(isExpanded())

/** Puts the frame around a redrawn page in order. All heights and places are the style sheet's. */
export function checkSetBlockViewportLayout(): void {
  const frame = document.getElementById('mainForm')
  // In an open job a phone held sideways keeps its height for the form.
  const isInJob = !document.getElementById('formDiv')?.classList.contains('formDiv-100width')
  frame?.classList.toggle('display-noheader', isInJob && Number.isInteger(getLocalStore('filterID')))
  document.getElementById('footer')?.classList.toggle('hide', withoutFooter(getLocalStore('currentBlock')))
  showHideInJobMenu(getLocalStore('pinMenu'))
  // A page that is drawn has a new control: the full screen ends with the old one, not with each value that is entered.
  expandOrContactMainDetailsBlock(!isExpanded())
}
