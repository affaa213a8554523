import { dateToDisplay, dateToISO, groupId, htmlEscape, isIntegral, partOf } from '#base'
import { type BlobContainer, blobAddress } from '#config'
import { noPicture } from '#content'
import { clearMarker } from '#records'
import { errAlert, fill, phrases } from '#texts'
import { selectedEntry } from './lists/entry.ts'
import { setDDLValue, setDropDownList } from './lists/select.ts'
import { noteShown } from './typed.ts'

/** What is read from a control: a value, the reason why it is refused, or `undefined` when there is nothing to save. */
export type Reading = { value: unknown } | { refused: string } | undefined

interface EntryType {
  read(control: HTMLElement): Reading
  show(control: HTMLElement, text: string): void
  clear?(control: HTMLElement): void
}

type ValueControl = HTMLElement & { value?: string }

/** What stands in a control: the chosen entry of a list made of list items, else its value. */
export function valueIn(control: HTMLElement): string {
  if (!(control instanceof HTMLUListElement)) return (control as ValueControl).value ?? ''
  const value = selectedEntry(control)?.dataset.value ?? ''
  // The blank entry of a cell's list holds a blank.
  return value === ' ' ? '' : value
}

/** "*|*" clears the field; an empty value would leave it as it was. */
export const storedText = (text: string): string => (text === '' ? clearMarker : htmlEscape(text))

const setValue = (control: HTMLElement, text: string): void => {
  if (!(control instanceof HTMLSelectElement)) {
    ;(control as ValueControl).value = text
    noteShown(control.id, valueIn(control))
  } else if (text) setDDLValue(text, control)
  // A value that a colleague has taken away goes from the open form too.
  else setDropDownList(control, '')
}
const empty = (control: HTMLElement): void => {
  ;(control as ValueControl).value = ''
}

const text: EntryType = {
  read: (control) => ({ value: storedText(valueIn(control)) }),
  show: setValue,
  clear: empty,
}

const integer: EntryType = {
  read(control) {
    const value = valueIn(control)
    if (value === '' || (value === '-1' && control instanceof HTMLSelectElement)) return { value: clearMarker }
    if (isIntegral(value)) return { value: Number(value) }
    return { refused: fill(errAlert.csAlertNumber, nameOf(control)) }
  },
  show: setValue,
  clear: empty,
}

const containers: Record<string, BlobContainer> = {
  add: 'logos',
  obs: 'images',
  reg: 'accreditation',
  sig: 'signatures',
}

const image: EntryType = {
  read: (control) => ({ value: (control as ValueControl).value }),
  show(control, file) {
    const container = containers[partOf(control.id, 'field')?.slice(0, 3) ?? '']
    if (!file) control.setAttribute('src', noPicture)
    else if (container) control.setAttribute('src', blobAddress(container, file))
  },
  clear: (control) => control.setAttribute('src', ''),
}

const bit: EntryType = {
  read: (control) => ({ value: (control as HTMLInputElement).checked }),
  show(control, value) {
    ;(control as HTMLInputElement).checked = value === 'true'
  },
  clear(control) {
    ;(control as HTMLInputElement).checked = false
  },
}

/** The hidden companion of a date control, which the calendar fills. */
const companion = (control: HTMLElement): HTMLInputElement | null =>
  control.closest('div')?.querySelector<HTMLInputElement>('.datepickeralt') ?? null

/** A date that was typed reaches the companion too. */
export function passTypedDate(control: HTMLElement): void {
  const alternate = companion(control)
  if (alternate && partOf(control.id, 'entry') === '4') alternate.value = (control as ValueControl).value ?? ''
}

const date: EntryType = {
  read(control) {
    const typed = companion(control)?.value.trim() ?? ''
    if (!typed) return { value: clearMarker }
    const value = dateToISO(typed)
    return value ? { value } : { refused: fill(phrases.MustBeADate, nameOf(control)) }
  },
  show(control, value) {
    const shown = dateToDisplay(value)
    ;(control as ValueControl).value = shown
    const alternate = companion(control)
    if (alternate) alternate.value = shown
  },
}

const answers: Record<string, unknown> = { true: true, false: false }
const buttons = (name: string): HTMLInputElement[] =>
  [...document.getElementsByName(name)].filter((button) => button instanceof HTMLInputElement)

const radios: EntryType = {
  read({ id }) {
    const chosen = buttons(groupId(id)).find((button) => button.checked)
    return chosen && { value: answers[chosen.value] ?? chosen.value }
  },
  show({ id }, value) {
    const button = buttons(id).find((each) => each.value === value)
    if (button) button.checked = true
  },
}

/** Every box of a list of boxes carries the field's name as a class and stands right before its label. */
const boxes = (id: string): { box: HTMLInputElement; label: string }[] =>
  [...document.getElementsByClassName(partOf(id, 'field') ?? '')].flatMap((box) =>
    box instanceof HTMLInputElement ? { box, label: box.nextSibling?.textContent?.trim() ?? '' } : [],
  )

const ticks: EntryType = {
  read({ id }) {
    const ticked = boxes(id).filter(({ box }) => box.checked)
    return { value: storedText(ticked.map(({ label }) => label).join(';')) }
  },
  show({ id }, value) {
    for (const { box, label } of boxes(id)) if (label && value.includes(label)) box.checked = true
  },
}

const types: Record<string, EntryType> = {
  0: text,
  1: integer,
  2: image,
  3: bit,
  4: date,
  5: radios,
  6: ticks,
}

/** How a control of an id is read, shown and emptied: for forms, table cells and fill-down alike. */
export const entryTypeOf = (id: string): EntryType => types[partOf(id, 'entry') ?? ''] ?? { ...image, show: setValue }

/** Reads the control's current value. */
export const findValueFromControl = (control: HTMLElement): Reading => entryTypeOf(control.id).read(control)

/** The field as the page calls it. */
function nameOf({ id }: HTMLElement): string {
  const label = document.querySelector(`label[for="${CSS.escape(id)}"]`)?.textContent?.trim()
  return label || (partOf(id, 'field') ?? '')
}
