import { byId } from '#base'
import { page } from '#config'
import { clearMarker } from '#records'
import { traced } from '#store'
import { saveControlDataLocal, storedField } from '../save/write.ts'
import { showValue } from '../show-value.ts'
import { type Target, targetOf } from '../target.ts'
import { forgetTypedInDialogs, isOfDialog } from '../typed.ts'

/** What the cell of the open editor held before a save in the background stored half a reading. */
let before: { id: string; target: Target; value: Promise<unknown> } | undefined

/** To be called before such a save: the database answers in the order in which it was asked. */
export function rememberCell({ id, classList }: HTMLElement): void {
  if (!classList.contains('kitecontrol') || before?.id === id) return
  const target = targetOf(id)
  before = { id, target, value: storedField(target) }
}

/** The user has confirmed the editor's value. */
export const forgetCell = (): void => {
  before = undefined
}

async function takeBack(): Promise<void> {
  if (!before) return
  const { target, value } = before
  before = undefined
  const held = await value.catch(traced('takeBack'))
  if (await saveControlDataLocal(target, held || clearMarker)) showValue(target, held)
}

/**
 * However the dialog was closed, what was typed in it and not confirmed reaches no record: nothing is left to be saved
 * before the next step, to be restored after a reload, or in the record from a save in the background.
 */
export function dropUnconfirmed(dialog: HTMLElement): void {
  const edited = page.saveCntFocus
  if (edited && (dialog.contains(edited) || isOfDialog(edited))) page.saveCntFocus = undefined
  // Another dialog may have taken its place already.
  if (dialog.hidden) byId('genModalControl')?.replaceChildren()
  forgetTypedInDialogs()
  void takeBack()
}
