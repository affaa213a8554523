import { htmlPage, type PageName } from '#config'
import { editinspectionLocal } from '#records'
import { gotoPage } from '#screens'
import { getLocalStore, setStore } from '#store'

/** Keeps what a job was asked for before one of its pages could open, and opens that page. */
function choose(list: string, key: 'regCompliedWith' | 'checklistType', page: PageName): void {
  const value = document.querySelector<HTMLSelectElement>(list)?.value ?? ''
  setStore(key, value)
  if (!value) return
  // The store tells the user when the device did not keep it.
  editinspectionLocal(getLocalStore('inspectionID'), { [key]: value }).catch(() => undefined)
  void gotoPage(page)
}

export const setChecklistTypeFromModal = (): void =>
  choose('.jsChecklistTypeModal', 'checklistType', htmlPage.csEVChecklist)
export const setRegCompliedWithFromModal = (): void =>
  choose('.jsRegCompliedWithModal', 'regCompliedWith', htmlPage.csInspSched)
