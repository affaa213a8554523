/** The value rules of records: what a given value makes of a field. "*|*" clears a field that a change names. */
import { updateValueNC } from '#base'
import { getLocalStore, setStore } from '#store'

export const clearMarker = '*|*'

/** Tells the jobs room that the device holds work that its job file does not. */
export function markUnsaved(): void {
  // Downloads make thousands of records, and a write takes far longer than a look.
  if (getLocalStore('lsDataNotSaved') !== true) void setStore('lsDataNotSaved', true)
}

/** The new value of a changed field, without the side effects. */
export const changedValue = (newValue: unknown, oldValue: unknown): unknown =>
  newValue === clearMarker ? '' : updateValueNC(newValue, oldValue)

/** Compared by value, so that the text 5 over the number 5 is no change. */
// biome-ignore lint/suspicious/noDoubleEquals: texts of controls stand beside numbers of the service
export const differs = (a: unknown, b: unknown): boolean => a != b
