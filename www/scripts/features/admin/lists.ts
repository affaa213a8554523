/** Drop-downs and list boxes that show what the service lists. Each fill replaces all entries. */
import { byId, decodeHTML } from '#base'
import { phrases } from '#texts'
import { typed } from './controls.ts'

export interface Item {
  keyValue: string | number
  /** Stored form: with character references, line breaks and superscripts as markup. */
  keyName: string | null
  /** Of users: "O" open, "D" deleted. */
  keyStatus?: string
}

/** Value of a drop-down's first entry. */
export const nothing = '0'

export const chosenIn = (id: string): string | undefined => (typed(id) === nothing ? undefined : typed(id) || undefined)

export const selectedIn = (id: string): string[] =>
  [...(byId<HTMLSelectElement>(id)?.selectedOptions ?? [])].map(({ value }) => value).filter((one) => one !== nothing)

export const itemText = (keyName: string | null): string =>
  decodeHTML(keyName)
    .replace(/<br ?\/>/g, ', ')
    .replace(/<\/?sup>/g, '')

export function fillItemListBox(id: string, items: readonly Item[] = []): void {
  const entries = document.createDocumentFragment()
  for (const { keyName, keyValue } of items) entries.append(new Option(itemText(keyName), String(keyValue)))
  byId(id)?.replaceChildren(entries)
}

/** Chooses `wanted` when the list has it, else nothing. */
export function fillItemDDL(id: string, items: readonly Item[] = [], wanted?: string): void {
  fillItemListBox(id, [{ keyValue: nothing, keyName: `-- ${phrases.MakeASelection} --` }, ...items])
  const list = byId<HTMLSelectElement>(id)
  if (list) list.selectedIndex = items.findIndex(({ keyValue }) => String(keyValue) === wanted) + 1
}

export const filterOutUserStatus = (users: readonly Item[] | undefined, status: 'D' | 'O'): Item[] =>
  users?.filter(({ keyStatus }) => keyStatus !== status) ?? []
