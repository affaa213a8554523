import { a1a2ScheduleItemMap, findReportTypeFromFilter, htmlPage, reportType, tableIdent } from '#config'
import { formatSiNo, listOfItems, type ScheduleItemRow, scheduleItemGroups, scheduleItems } from '#content'
import type { Row } from '#engines/sync/answers.ts'
import { chooseItems } from '#engines/tables/rows/schedule.ts'
import { phrases } from '#texts'
import type { Cell, Part } from '../parts.ts'
import { wholeJob } from './forms.ts'
import { codeCell, codeOf, numberOf, observations, toldIn } from './observations.ts'
import { type Source, shown, withoutMarkup } from './source.ts'

/** Sections that the job leaves out. */
function hiddenSections(list: unknown): string[] {
  try {
    return (JSON.parse(shown(list) || '[]') as unknown[]).map(String)
  } catch {
    return []
  }
}

/**
 * The items that the app's schedule shows for the job, those of hidden sections that were answered, and any other of its
 * report with a finding. Answers under a former edition stay for a change back: a pass of theirs says nothing now.
 */
export function itemsOf(source: Source, page: string | null): ScheduleItemRow[] {
  const { jobType, regionID, findings, records } = source
  const job = wholeJob(source)
  const report = findReportTypeFromFilter(jobType) ?? reportType.iEICRReport
  const list = listOfItems({
    sPage: page,
    filterID: jobType,
    regionID,
    regCompliedWith: shown(job.regCompliedWith) || null,
    checklistType: shown(job.checklistType) || null,
  })
  const hidden = hiddenSections(job.scheduleInspectionsToHide)
  const choice = { page, report, hidden, company: null, list }
  const chosen = chooseItems(scheduleItems(), choice)
  if (page) return chosen
  const whole = chooseItems(scheduleItems(), { ...choice, hidden: [] })
  const itemsIn = (rows: readonly Row[]) => new Set(rows.map(({ scheduleItemID }) => Number(scheduleItemID)))
  const [answered, found] = [itemsIn(records(tableIdent.ciScheduleInspectionTable)), itemsIn(findings)]
  const others = scheduleItems().filter(
    (item) =>
      item.reportTypeID === report &&
      !chosen.includes(item) &&
      (found.has(item.scheduleItemID) || (answered.has(item.scheduleItemID) && whole.includes(item))),
  )
  return [...chosen, ...others]
}

function sectionTitle(id: number): string {
  const group = scheduleItemGroups().find(({ scheduleItemGroupID }) => scheduleItemGroupID === id)
  return withoutMarkup([group?.scheduleItemGroupNo, group?.scheduleItemGroupName].filter(Boolean).join(' '))
}

/** The answers to items of the job's schedule, and of its charging checklist, that have no finding. */
export function answersOf(source: Source): Row[] {
  const items = [null, htmlPage.csEVChecklist].flatMap((page) => itemsOf(source, page))
  // A "No" goes over to the item of another edition. Where none corresponds, the change does not take it back.
  const passedOn = new Set(a1a2ScheduleItemMap.flatMap(({ A1, A2 }) => [A1, A2]))
  const report = findReportTypeFromFilter(source.jobType)
  const ofReport = new Set(
    scheduleItems()
      .filter(({ reportTypeID, scheduleItemID }) => reportTypeID === report && !passedOn.has(scheduleItemID))
      .map(({ scheduleItemID }) => scheduleItemID),
  )
  const isNo = (row: Row): boolean => codeOf(row.outcomeID) === 'N' && ofReport.has(Number(row.scheduleItemID))
  const open = new Set(items.map(({ scheduleItemID }) => scheduleItemID))
  for (const { scheduleItemID } of source.findings) open.delete(Number(scheduleItemID))
  return source
    .records(tableIdent.ciScheduleInspectionTable)
    .filter((row) => open.has(Number(row.scheduleItemID)) || isNo(row))
}

/** An item with findings has their codes for its outcome, and their numbers beside it. */
export const schedule =
  (page: string | null = null) =>
  (source: Source): Part[] => {
    const answers = new Map(
      source
        .records(tableIdent.ciScheduleInspectionTable)
        .map(({ scheduleItemID, outcomeID }) => [Number(scheduleItemID), outcomeID]),
    )
    const rows = itemsOf(source, page).flatMap((item, i, items): (string | Cell)[][] => {
      const found = source.findings.filter((row) => Number(row.scheduleItemID) === item.scheduleItemID)
      const codes = found.length > 0 ? found.map((row) => row.outcomeID) : [answers.get(item.scheduleItemID)]
      const line = [
        formatSiNo(item.scheduleItemNo),
        withoutMarkup(item.scheduleItemDescription),
        codeCell(...codes.map(codeOf)),
        toldIn(found)
          .map((row) => numberOf(source, row))
          .join(', '),
      ]
      const begins = item.scheduleItemGroupID !== items[i - 1]?.scheduleItemGroupID
      const title = begins && sectionTitle(item.scheduleItemGroupID)
      return title ? [[title], line] : [line]
    })
    const columns = [
      { head: phrases.NumberHead },
      { head: phrases.ItemHead, isWide: true },
      { head: phrases.Outcome },
      { head: phrases.Observation },
    ]
    return rows.length > 0 ? [{ table: { columns, rows } }] : []
  }

/** Its report has no section for observations besides. */
export const checklist = (source: Source): Part[] => [
  ...schedule()(source),
  ...(toldIn(source.findings).length > 0 ? [{ heading: phrases.Observations }, ...observations(source)] : []),
]
