/** Phones show their number keys for a reading. What those lack has keys of its own in the editor. */

/** Kept among the readings, yet a word. */
const inWords = 'rcdFixedAdjustable'
/** Testers often give these as more than they can measure, such as ">999". */
const oftenBeyondRange = /^(circuitInsRes|rcdopTimes)/

export function offerReadingKeys(control: HTMLElement, field: string, isReading: boolean): void {
  const hasDigits = isReading && control instanceof HTMLInputElement && field !== inWords
  if (hasDigits) control.inputMode = 'decimal'
  const isOffered = hasDigits && oftenBeyondRange.test(field)
  document.querySelector('.gen-beyond-range')?.classList.toggle('hide', !isOffered)
}

/** The number that is typed already stays, and the keyboard stays open for the one to come. */
export function startBeyondRange(): void {
  const control = document.querySelector<HTMLInputElement>('#genModalControl > input')
  if (!control) return
  control.value = `>${control.value.match(/\d.*/)?.[0] ?? ''}`
  control.dispatchEvent(new Event('input', { bubbles: true }))
  control.focus()
  control.setSelectionRange(1, control.value.length)
}
