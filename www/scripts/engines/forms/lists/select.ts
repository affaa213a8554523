import { isSameWord } from '#texts'
import { markEntry } from './entry.ts'

type Value = string | number | boolean | null | undefined

/** Standards of protective devices are numbers but show as they are; their list begins with this one. */
const firstStandard = '60898'

const at = (list: HTMLSelectElement, place: number): HTMLOptionElement | undefined => list.options[place]

function insert(list: HTMLSelectElement, value: string, text: string): HTMLOptionElement {
  const option = new Option(text, value)
  // Before the first entry after the blank one; at the end of a list that has none.
  list.add(option, at(list, 1) ?? null)
  option.selected = true
  return option
}

/**
 * Shows a stored value. One that the list does not hold is put in: with its text where the list shows its values,
 * without one where the values are ids whose names are not known here.
 */
export function setDDLValue(value: Value, list: HTMLSelectElement): void {
  if (!value) return
  const wanted = String(value)
  const first = at(list, 1)
  const isPlain = !first || first.text === first.value
  const options = [...list.options]
  const found =
    options.find((option) => option.value === wanted) ?? options.find((option) => isSameWord(wanted, option.value))
  if (found && first) {
    found.selected = true
    return
  }
  const isOfIds = !isPlain && first.value !== firstStandard && !Number.isNaN(Number.parseInt(first.value, 10))
  insert(list, wanted, isOfIds ? '' : wanted)
}

/** Selects the entry of a value; without one the list stays as it is. */
export function setDropDownList(list: HTMLSelectElement, value: Value): void {
  const found = [...list.options].find((option) => option.value === String(value))
  if (found) found.selected = true
}

/** Puts an entry right after the blank one and selects it. */
export function AddExtraOption(item: { keyValue: Value; keyName: Value; keyOther: string }): void {
  const list = document.getElementById(item.keyOther)
  if (item.keyValue && list instanceof HTMLSelectElement)
    insert(list, String(item.keyValue), String(item.keyName ?? ''))
}

/** The same for the list of the cell editor, whose items are numbered "li0", "li1" and on. */
export function setDDLValueModal(value: Value, list: HTMLElement): void {
  const items = [...list.querySelectorAll<HTMLLIElement>('li')]
  if (!value || value === ' ' || items.length < 2) return
  const wanted = String(value)
  const same = (stored = ''): boolean =>
    stored === wanted || (stored.trim() !== '' && !Number.isNaN(Number(stored)) && Number(stored) === Number(wanted))
  const found = items.find((item) => /^li\d+$/.test(item.id) && same(item.dataset.value))
  if (found) {
    markEntry(list, found)
    document.getElementById(wanted)?.classList.add('selecteda')
    return
  }
  const made = Object.assign(document.createElement('li'), { id: 'li-1', textContent: wanted })
  made.dataset.value = wanted
  items[0]?.after(made)
  markEntry(list, made)
}
