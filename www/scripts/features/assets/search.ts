/** The searches above the lists. */
import { html, type Markup } from '#base'
import { blockID, maxContactsToShowInInitialTable } from '#config'
import { fillTableData } from '#screens'
import { getLocalStore, setStore } from '#store'
import { noteAboveList } from '#tables'
import { buttonText, fill, phrases } from '#texts'

type Box = readonly [id: string, label: () => string, column: readonly string[]]

const register: readonly Box[] = [
  ['AssetNameSearchInput', () => phrases.Name, ['assetName']],
  ['AssetNoSearchInput', () => phrases.SearchByNumber, ['assetNo']],
  ['AssetOwnerSearchInput', () => phrases.Owner, ['owner']],
]

/** The boxes of each list, and the fields that each of them looks into. */
const boxes: Readonly<Record<number, readonly Box[]>> = {
  [blockID.iAllAssetsTable]: register,
  [blockID.iAllAssetsTableArchived]: register,
  [blockID.iPATAssetTable]: [
    ['PATAssetNameSearchInput', () => phrases.SearchByNumberOrName, ['assetName', 'assetNo']],
    ['PATAssetLocationSearchInput', () => phrases.Location, ['assetLocation']],
  ],
  [blockID.iPATTestGroupTable]: [
    [
      'PATTGDescriptionSearchInput',
      () => phrases.SearchByNameOrDescription,
      ['testGroupShortname', 'testGroupDescription'],
    ],
    ['PATTGClassSearchInput', () => phrases.ApplianceClass, ['class', 'className']],
  ],
}

export const searchedLists = Object.keys(boxes).map(Number)

export const searchBar = (list: number): Markup =>
  html`${boxes[list]?.map(
    ([id, label]) =>
      html`<input type="search" id="${id}" class="assetSearch" placeholder="${label()}" aria-label="${label()}">`,
  )}<button type="button" class="btn assetSearchButton" title="${buttonText.csSearch}"><i class="icon-search"></i></button>`

/** Draws the list on screen anew, with the rows that hold what its search boxes say. */
export async function showSearched(): Promise<void> {
  const list = getLocalStore('currentBlock') ?? -1
  const filters = boxes[list]?.flatMap(([id, , column]) => {
    const value = document.querySelector<HTMLInputElement>(`#${id}`)?.value.trim().toLowerCase()
    return value ? { id: `#${id}`, column, value } : []
  })
  if (filters) await setStore('includeColVals', filters)
  await fillTableData(list)
}

/** The user goes on typing where he was, whatever the table has done with the focus. */
export async function searchFrom(box: HTMLElement): Promise<void> {
  await showSearched()
  box.focus({ preventScroll: true })
}

/** A long register ends early: it says so. */
export const tellWhenCut = (): void =>
  noteAboveList(
    Number(getLocalStore('resultTally')) >= maxContactsToShowInInitialTable &&
      fill(phrases.FirstAssetsShown, maxContactsToShowInInitialTable),
  )
