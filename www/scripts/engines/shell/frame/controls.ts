import { addDateButtons } from './date-picker.ts'
import { fitTexts } from './text-heights.ts'

/** Readies the controls of a redrawn page. Runs at every release of the page and adds nothing twice. */
export function initControls(): void {
  addDateButtons()
  fitTexts()
}
