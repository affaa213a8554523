/** Every letter is kept on the device at once, though a reading is judged only when it is complete. */
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { type Control, controlOf, fieldOf } from './controls.ts'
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

/** Controls with letters that no change has told of yet. */
const typing = new WeakSet<Control>()

export const isTyping = (control: Control): boolean => typing.has(control)
export const endTyping = (control: Control): void => void typing.delete(control)

export function onTyped(control: Control): void {
  typing.add(control)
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

/** Puts the user back where his typing was cut off. */
export function resumeTyping(): void {
  const { testID } = openNow()
  for (const { field, text } of allTyped().filter((typed) => typed.testID === testID)) {
    const control = controlOf(field)
    if (!control) continue
    control.value = text
    onTyped(control)
    control.focus()
  }
}
