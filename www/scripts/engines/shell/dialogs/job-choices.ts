import { html, type Markup, raw } from '#base'
import { customOutcomeDDLs, type FilterType, htmlPage, sectionsOfChecklist, sectionsOfJob } from '#config'
import { scheduleItemGroups, scheduleItems } from '#content'
import type { inspectionJobData } from '#records'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, setStore } from '#store'
import { phrases } from '#texts'
import { blank, fields, listField, tick } from './fields.ts'

type JobData = ReturnType<typeof inspectionJobData>

/** Without the record a dialog stays as it was built. */
const jobData = (): Promise<JobData | undefined> =>
  getIDBStoreFromPrimaryKeyP<JobData>('inspectionJobData', getLocalStore<string>('inspectionJobDataID')).catch(
    () => undefined,
  )

/** Shows the order that the job has, and keeps the one that the user picks for the save. */
export async function showPrintOrder(): Promise<void> {
  const order = Number((await jobData())?.inspectionObsPrintOrder) === 2 ? 2 : 1
  for (const radio of document.querySelectorAll<HTMLInputElement>('[name="obsOrder"]')) {
    radio.checked = Number(radio.value) === order
    radio.addEventListener('change', () => void setStore('obsPrintOrder', radio.value))
  }
  document.getElementById('obsPrintOrderRadioButtonsContainer')?.removeAttribute('style')
}

/**
 * The outcome list that most items of a section offer, among equals that of the last one. A section's default goes
 * to the items of this list.
 */
export function commonOutcomeList(section: number): number | undefined {
  const counts = new Map<number, number>()
  for (const { scheduleItemGroupID, outcome } of scheduleItems()) {
    if (scheduleItemGroupID !== section) continue
    const count = (counts.get(outcome) ?? 0) + 1
    // Set anew, a list moves behind those that were last offered earlier.
    counts.delete(outcome)
    counts.set(outcome, count)
  }
  let common: number | undefined
  for (const [list, count] of counts) if (common === undefined || count >= (counts.get(common) ?? 0)) common = list
  return common
}

const isChecklist = (): boolean => getLocalStore('sPage') === htmlPage.csEVChecklist

const sections = (): readonly number[] =>
  isChecklist()
    ? sectionsOfChecklist(getLocalStore<string>('checklistType'))
    : sectionsOfJob(getLocalStore('filterID') as FilterType, getLocalStore<string>('regCompliedWith'))

const createOutcomeOptions = (list: number | undefined) => [
  { ...blank, value: 0 },
  ...(customOutcomeDDLs[list ?? -1] ?? []).map(({ outcomeTypeID, outcomeText }) => ({
    value: outcomeTypeID,
    text: outcomeText,
  })),
]

/**
 * Per section of the job's schedule: an outcome for what is still blank, and whether the section shows. The charging
 * points' checklist always shows all of its own.
 */
export function sectionRows(): Markup {
  const names = new Map(scheduleItemGroups().map((group) => [group.scheduleItemGroupID, group.scheduleItemGroupName]))
  return html`${sections().map((section) => {
    const outcomes = createOutcomeOptions(commonOutcomeList(section))
    return html`<div class="input">
      ${fields(listField(`section-${section}-focus`, raw(names.get(section) ?? ''), outcomes))}
      ${!isChecklist() && tick('', phrases.ShowThisSection, { class: 'showHideSIGroup', checked: true })}</div>`
  })}`
}

export async function untickHiddenSections(): Promise<void> {
  const hidden: unknown = JSON.parse((await jobData())?.scheduleInspectionsToHide || '[]')
  if (!Array.isArray(hidden)) return
  for (const section of hidden) {
    const row = document.getElementById(`section-${section}-focus`)?.closest('.input')
    const box = row?.querySelector<HTMLInputElement>('.showHideSIGroup')
    if (box) box.checked = false
  }
}
