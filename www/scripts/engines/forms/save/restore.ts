import { csInputChangeSaveCall } from '#config'
import { findValueFromControl } from '../entry-types.ts'
import { typedText } from '../typed.ts'
import { showReason } from './reason.ts'
import { saveControlByClass } from './save.ts'

/**
 * Shows again what was typed into a control before the app went off or the device refused it, and saves it now.
 * What still cannot be saved says why.
 */
export function restoreTyped(control: HTMLElement): void {
  const text = typedText(control.id)
  if (text === undefined) return
  ;(control as HTMLInputElement).value = text
  const reading = findValueFromControl(control)
  if (reading && 'refused' in reading) showReason(control, reading.refused)
  else void saveControlByClass(control, undefined, csInputChangeSaveCall)
}
