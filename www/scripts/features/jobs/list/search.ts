import { html, type Markup } from '#base'
import { blockID } from '#config'
import { RefreshPage } from '#screens'
import { setStore } from '#store'
import { buttonText, phrases, usefulPhrases } from '#texts'

/** The search boxes and the fields that each of them looks into. */
const boxes: readonly [id: string, column: readonly string[]][] = [
  ['jobPageSearchInputName', ['inspectionName']],
  [
    'jobPageSearchInputAddress',
    [
      'installationTradingTitle',
      'installationAddress1',
      'installationAddress2',
      'installationTown',
      'installationPostcode',
      'installationUPRN',
    ],
  ],
]

export interface Search {
  id: string
  column: readonly string[]
  value: string
}

export const searchesFor = (texts: readonly string[]): Search[] =>
  boxes.flatMap(([id, column], i) => {
    const value = (texts[i] ?? '').trim().toLowerCase()
    return value ? { id: `#${id}`, column, value } : []
  })

/** Shows the jobs of the list that hold what the search boxes say. */
export async function createjobSearchList(): Promise<void> {
  const texts = boxes.map(([id]) => (document.getElementById(id) as HTMLInputElement | null)?.value ?? '')
  await setStore('includeColVals', searchesFor(texts))
  await RefreshPage()
}

const searchBox = (id: string, label: string): Markup =>
  html`<input type="search" id="${id}" class="jobPageSearchInput" placeholder="${label}" aria-label="${label}">`

/** Stands beside the tabs of the lists. */
export const jobsBar = (list: number) => (): Markup =>
  html`${searchBox('jobPageSearchInputName', phrases.JobName)}${searchBox('jobPageSearchInputAddress', usefulPhrases.csAddress)}
    <button type="button" class="btn jobPageSearch" title="${buttonText.csSearch}"><i class="icon-search"></i></button>${
      list === blockID.ijobsList &&
      html`<button type="button" class="btn btn-blue display-new-inspection-modal addBtnInTable"><i class="icon-plus"></i> ${phrases.NewJob}</button>`
    }`
