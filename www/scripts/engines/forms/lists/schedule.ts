/** An observation's item of the schedule: a list of sections, and the items of the chosen one. */
import { csFormSaveCall, filterType, iObsRefSI, type Mark, reportType } from '#config'
import {
  formatSiNo,
  getCheckListID,
  returnscheduleItemGroupListLocal,
  type ScheduleItemRow,
  scheduleItems,
} from '#content'
import { findReportTypeForCompany, getReportTypeFromFilter, ifJoined, setPageLoaded } from '#shell'
import { getLocalStore, logError } from '#store'
import { isPostAmendment2, placeHolderTxt, usefulJoins } from '#texts'
import { asks } from '../asks.ts'
import { valueIn } from '../entry-types.ts'
import { saveControlByClass } from '../save/save.ts'
import { entryText, FillDDL } from './fill.ts'
import { findElementIDFromClass } from './find.ts'
import type { Item } from './items.ts'
import { returnphraseListLocal } from './phrases.ts'

/** A visual inspection has no report of its own; its schedule is that of the condition report. */
export const reportOfJob = (): number => findReportTypeForCompany(getReportTypeFromFilter() ?? reportType.iEICRReport)

const number = (value: unknown): number => Number.parseInt(String(value), 10) || 0

export async function fillSIGroupDDL(iBlock: number): Promise<void> {
  try {
    const ddlid = findElementIDFromClass('.siGroup', iBlock)
    const ddlList = returnscheduleItemGroupListLocal(reportOfJob())
    if (ddlid) await FillDDL({ ddlid, ddlType: 'sig', ddlList, iBlock })
  } catch (error) {
    logError('fillSIGroupDDL', `Block: ${iBlock} | Error: ${error}`)
  }
}

const byNumber = (a: ScheduleItemRow, b: ScheduleItemRow): number => {
  const [first, second] = [a, b].map(({ scheduleItemNo }) => scheduleItemNo.toUpperCase()) as [string, string]
  return first < second ? -1 : first > second ? 1 : 0
}

/** Items of a section, or without one of the whole schedule, in its order. */
export const returnscheduleItemListLocal = (iGroup: number, iReportType: number): Item[] =>
  scheduleItems()
    .filter(({ amendment }) => amendment === getCheckListID())
    .filter((row) => (iGroup ? row.scheduleItemGroupID === iGroup : row.reportTypeID === iReportType))
    .sort(byNumber)
    .map((row) => ({
      keyValue: row.scheduleItemID,
      keyName: `${formatSiNo(row.scheduleItemNo)}${usefulJoins.hyphenSpaces}${row.scheduleItemDescription}`,
    }))

/** The section of an item, 0 for one that no schedule has. */
export const returnscheduleItemGroupIDLocal = (item: number): number =>
  scheduleItems().find(({ scheduleItemID }) => scheduleItemID === item)?.scheduleItemGroupID ?? 0

/** Installation certificates of the newer editions name a section only: its first item stands for it. */
const takesFirstItem = (): boolean =>
  getLocalStore('filterID') === filterType.iEICFilter && isPostAmendment2(getLocalStore('regCompliedWith'))

const lists = (mark: Mark): HTMLSelectElement[] => [...document.querySelectorAll<HTMLSelectElement>(`select.${mark}`)]

function choose(list: HTMLSelectElement, value: number): void {
  const found = [...list.options].findLast((option) => option.value !== '' && Number(option.value) === value)
  list.selectedIndex = found?.index ?? 0
}

/** Shows the items of a section with one of them chosen, and stores the observation's item. */
export function onSIListReturned(items: readonly Item[], item: number, section: number): void {
  for (const list of lists('siID')) {
    const options = items.map(({ keyValue, keyName }) => new Option(entryText(keyName), String(keyValue)))
    list.replaceChildren(new Option(placeHolderTxt.siList, ''), ...options)
    if (section && items.length > 0 && takesFirstItem() && !items.some(({ keyValue }) => keyValue === item)) {
      list.selectedIndex = 1
      void saveControlByClass(list, undefined, csFormSaveCall)
    } else choose(list, item)
    list.classList.remove('whitetext')
  }
  for (const list of lists('siGroup')) choose(list, section)
  if (item) returnphraseListLocal({ iSI: item, sDDL: 'jsPhrase', bBlankFirstElement: true })
  ifJoined(asks.saveObs, getLocalStore('currentBlock'), iObsRefSI, 'onControlListReturned')
  setPageLoaded()
}

const onSIGroupIDReturned = (section: number, item: number): void =>
  onSIListReturned(returnscheduleItemListLocal(section, reportOfJob()), item, section)

/** The item of the observation that is being opened; 0 for none. */
export const onscheduleItemIDReturned = (item: number): void =>
  onSIGroupIDReturned(item ? returnscheduleItemGroupIDLocal(item) : 0, item)

/** Another section offers its own items; no section offers none. */
export function siGroupChange(list: HTMLElement): void {
  const section = number(valueIn(list))
  const item = number(lists('siID')[0]?.value)
  if (section) onSIGroupIDReturned(section, item)
  else onSIListReturned([], item, 0)
}

/** The section follows the chosen item. */
export function siIDChange(list: HTMLElement): void {
  const item = number(valueIn(list))
  onSIGroupIDReturned(returnscheduleItemGroupIDLocal(item), item)
}
