import { htmlPage, type PageName } from '../../config/index.ts'
import { getLocalStore, setStore } from '../../store/index.ts'
import { asks } from '../asks.ts'

/** Keeps what a job was asked for before one of its pages could open, and opens that page. */
function choose(list: string, key: string, page: PageName): void {
  setStore(key, document.querySelector<HTMLSelectElement>(list)?.value ?? '')
  if (getLocalStore(key)) void asks.gotoPage(page)
}

export const setChecklistTypeFromModal = (): void =>
  choose('.jsChecklistTypeModal', 'checklistType', htmlPage.csEVChecklist)
export const setRegCompliedWithFromModal = (): void =>
  choose('.jsRegCompliedWithModal', 'regCompliedWith', htmlPage.csInspSched)
