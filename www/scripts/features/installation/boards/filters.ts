/** The lists above the list of boards, by which a job with many units is narrowed down. */
import { html, type Markup } from '#base'
import { entryText, returnBrdUnitAreaList } from '#forms'
import type { Board } from '#records'
import { isLive } from '#records'
import { refreshBlock } from '#shell'
import { getLocalStore, setStore } from '#store'
import { readAll } from '#tables'
import { boardFormTypeName, phrases } from '#texts'
import { listOf, show } from '../controls.ts'
import { findBoardType } from './open.ts'

const kinds = 'boardsPageSearchType'
const areas = 'boardsPageSearchArea'

const list = (id: string, all: string): Markup =>
  html`<select id="${id}" class="boardsPageSearch hide" aria-label="${all}"><option value="">${all}</option></select>`

export const boardsBar = (): Markup => html`${list(kinds, phrases.AllKindsOfUnit)}${list(areas, phrases.AllAreas)}`

/** An entry's id names the field and the value by which the boards are chosen. */
function fill(id: string, field: keyof Board, entries: readonly (readonly [value: string, text: string])[]): void {
  const control = listOf(id)
  if (!control) return
  const chosen = getLocalStore('includeColVals')?.find(({ inputID }) => inputID === id)?.value
  const options = entries.map(([value, text]) => {
    const option = new Option(entryText(text), value, false, value === chosen)
    option.id = `${field}*${value}`
    return option
  })
  control.replaceChildren(...[...control.options].slice(0, 1), ...options)
  // One entry chooses nothing.
  show(control, entries.length > 1)
}

/** Each time the list is drawn: a board that was just added may have brought a new area. */
export async function fillBoardFilters(): Promise<void> {
  const boards = (await readAll('board')).filter(isLive)
  const used = [...new Set(boards.map(findBoardType))].sort((a, b) => a - b)
  fill(
    kinds,
    'boardFormTypeAssoc',
    used.map((kind) => [String(kind), boardFormTypeName[kind] ?? '']),
  )
  fill(
    areas,
    'boardArea',
    returnBrdUnitAreaList(boards).map((area) => [area, area]),
  )
}

/** Keeps the filters for the list and draws it. */
export async function createBoardSearchList(): Promise<void> {
  const filters = [kinds, areas].flatMap((inputID) => {
    const list = listOf(inputID)
    const [field] = list?.selectedOptions[0]?.id.split('*') ?? []
    return list && field ? [{ column: [field], value: list.value, inputID, selectedIndex: list.selectedIndex }] : []
  })
  await setStore('includeColVals', filters)
  // The page stays: the list reads from these controls which of its rows to show.
  refreshBlock()
}
