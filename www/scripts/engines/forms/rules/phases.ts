import { csInputChangeSaveCall } from '#config'
import { setPageLoaded } from '#shell'
import { selectedEntry } from '../lists/entry.ts'
import { setDDLValue } from '../lists/select.ts'
import { saveControlByClass } from '../save/save.ts'

const phases: Record<string, readonly string[]> = {
  'A.C.': ['1-Phase (2-wire)', '1-Phase (3-wire)', '2-Phase (3-wire)', '3-Phase (3-wire)', '3-Phase (4-wire)'],
  'D.C.': ['2-wire', '3-wire'],
}

/** The arrangements that a kind of current has; none before the kind is chosen. */
export const phasesOf = (current: string): string[] => {
  const list = phases[current]
  return list ? ['', ...list, 'other'] : []
}

const phaseList = (): HTMLSelectElement | null => document.querySelector('select.ddlPhase')

function rebuild(list: HTMLSelectElement, current: string): void {
  const { value } = list
  const options = phasesOf(current).map((text) => new Option(text))
  list.replaceChildren(...options)
  const same = options.find((option) => option.text === value) ?? options[0]
  if (same) same.selected = true
  list.classList.remove('whitetext')
}

/** Alternating and direct current have arrangements of their own. One that the new kind lacks leaves the record too. */
export function ddlACDCChange(currentList: HTMLSelectElement): void {
  const list = phaseList()
  if (list) {
    const { value } = list
    rebuild(list, selectedEntry(currentList)?.textContent ?? '')
    if (list.value !== value) void saveControlByClass(list, undefined, csInputChangeSaveCall)
  }
  setPageLoaded()
}

/** Offers the arrangements for the stored kind of current; a stored one that is not among them stays. */
export function fillPhases(): void {
  const list = phaseList()
  const currentList = document.querySelector<HTMLSelectElement>('select.jsACDC')
  if (!list || !currentList) return
  const { value } = list
  if (currentList.value) rebuild(list, currentList.value)
  if (list.value !== value) setDDLValue(value, list)
  list.classList.remove('whitetext')
}
