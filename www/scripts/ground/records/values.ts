/** The value rules of records: what a given value makes of a field. "*|*" clears a field that a change names. */
import { setValueNC, updateValueNC } from '#base'
import { getLocalStore, setStore, storeAsks } from '#store'
import { errAlert, fill } from '#texts'

export const clearMarker = '*|*'

/** Tells the jobs room that the device holds work that its job file does not. */
export function markUnsaved(): void {
  // Downloads make thousands of records, and a write takes far longer than a look.
  if (getLocalStore('lsDataNotSaved') !== true) void setStore('lsDataNotSaved', true)
}

export function setValue<T>(value: unknown, valDefault: T): T {
  markUnsaved()
  return setValueNC(value, valDefault)
}

/** The new value of a changed field, without the side effects. */
export const changedValue = (newValue: unknown, oldValue: unknown): unknown =>
  newValue === clearMarker ? '' : updateValueNC(newValue, oldValue)

/** Compared by value, so that the text 5 over the number 5 is no change. */
// biome-ignore lint/suspicious/noDoubleEquals: texts of controls stand beside numbers of the service
export const differs = (a: unknown, b: unknown): boolean => a != b

/** With a default the field cannot be emptied: it takes the default and the user is told. */
export function updateValue(
  newValue: unknown,
  oldValue: unknown,
  sDefault?: string,
  fTestType?: (value: unknown) => boolean,
): unknown {
  const tested = (value: unknown) => (fTestType && value && !fTestType(value) ? sDefault : value)
  const given = tested(newValue)
  const old = tested(oldValue)
  if (differs(given, old)) markUnsaved()
  const value = changedValue(given, old)
  if (value || !sDefault) return value
  storeAsks.displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleError,
    sMessage: fill(errAlert.csAlertBlank, sDefault),
  })
  return sDefault
}
