/** The value rules with their side effects, for code that sets its fields one by one. */
import { setValueNC } from '#base'
import { storeAsks } from '#store'
import { errAlert, fill } from '#texts'
import { changedValue, differs, markUnsaved } from './values.ts'

export function setValue<T>(value: unknown, valDefault: T): T {
  markUnsaved()
  return setValueNC(value, valDefault)
}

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
