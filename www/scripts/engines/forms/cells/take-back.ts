import { clearMarker } from '#records'
import { traced } from '#store'
import { saveControlDataLocal, storedField } from '../save/write.ts'
import { showValue } from '../show-value.ts'
import { type Target, targetOf } from '../target.ts'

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

/** The editor was closed without Done: the record has its value back. */
export async function takeBack(): Promise<void> {
  if (!before) return
  const { target, value } = before
  before = undefined
  const held = await value.catch(traced('takeBack'))
  if (await saveControlDataLocal(target, held || clearMarker)) showValue(target, held)
}
