/** Every letter is kept on the device at once, though a reading is judged only when it is complete. */
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { type Control, fieldOf } from './controls.ts'
import { type Open, openNow } from './open.ts'

export interface Typed extends Open {
  field: string
  text: string
}

const key = 'PATtypedNotSaved'

export const allTyped = (): Typed[] => getLocalStore(key) ?? []

export const typedIn = (control: Control): Typed => ({ ...openNow(), field: fieldOf(control), text: control.value })

const isFor = (a: Typed, b: Typed): boolean => a.testID === b.testID && a.field === b.field

/** Controls that show a text which is not stored yet: no fill writes over it. */
const unsaved = new WeakSet<Control>()

export const isUnsaved = (control: Control): boolean => unsaved.has(control)
export const markUnsaved = (control: Control): void => void unsaved.add(control)
export const markSaved = (control: Control): void => void unsaved.delete(control)

export function keepTyped(control: Control): void {
  markUnsaved(control)
  const typed = typedIn(control)
  void setStore(key, [...allTyped().filter((other) => !isFor(other, typed)), typed])
}

/** Unless more was typed since. */
export function forgetTyped(typed: Typed): void {
  const others = allTyped().filter((other) => !isFor(other, typed) || other.text !== typed.text)
  if (others.length > 0) void setStore(key, others)
  else removeLocalStore(key)
}
