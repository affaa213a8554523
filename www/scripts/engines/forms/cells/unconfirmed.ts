import { byId } from '#base'
import { page } from '#config'
import { forgetTypedInDialogs, isOfDialog } from '../typed.ts'

/**
 * Only the user's own step takes a value out of the editor of a cell: half of "1.62" would pass. Until then its text is
 * kept for the editor alone.
 */
export const isUnconfirmed = ({ classList }: HTMLElement): boolean => classList.contains('kitecontrol')

/** However the dialog was closed, nothing that was typed in it is left to be saved later, or to be shown again. */
export function dropUnconfirmed(dialog: HTMLElement): void {
  const edited = page.saveCntFocus
  if (edited && (dialog.contains(edited) || isOfDialog(edited))) page.saveCntFocus = undefined
  // Another dialog may have taken its place already.
  if (dialog.hidden) byId('genModalControl')?.replaceChildren()
  forgetTypedInDialogs()
}
