import { findReportTypeFromFilter, reportType, tableIdent } from '#config'
import { formatSiNo, listOfItems, type ScheduleItemRow, scheduleItemGroups, scheduleItems } from '#content'
import { chooseItems } from '#engines/tables/rows/schedule.ts'
import { phrases } from '#texts'
import type { Cell, Part } from '../parts.ts'
import { wholeJob } from './forms.ts'
import { codeCell, codeOf, numberOf, observations } from './observations.ts'
import { type Source, shown } from './source.ts'

/** The texts of items and sections hold markup; a break between two sentences stays one. */
const withoutMarkup = (text: string): string =>
  shown(text.replace(/<(?:br|span)\b[^>]*>/g, '\n').replace(/<[^>]*>/g, '')).replace(/ +/g, ' ')

/** Sections that the job leaves out. */
function hiddenSections(list: unknown): string[] {
  try {
    return (JSON.parse(shown(list) || '[]') as unknown[]).map(String)
  } catch {
    return []
  }
}

/** The items that the app's schedule shows for the job, and any other of its report that was answered. */
function itemsOf(source: Source, page: string | null): ScheduleItemRow[] {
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
  const chosen = chooseItems(scheduleItems(), { page, report, hidden, company: null, list })
  if (page) return chosen
  const answers = [...records(tableIdent.ciScheduleInspectionTable), ...findings]
  const answered = new Set(answers.map(({ scheduleItemID }) => Number(scheduleItemID)))
  const others = scheduleItems().filter(
    (item) => item.reportTypeID === report && answered.has(item.scheduleItemID) && !chosen.includes(item),
  )
  return [...chosen, ...others]
}

function sectionTitle(id: number): string {
  const group = scheduleItemGroups().find(({ scheduleItemGroupID }) => scheduleItemGroupID === id)
  return withoutMarkup([group?.scheduleItemGroupNo, group?.scheduleItemGroupName].filter(Boolean).join(' '))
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
        found.map((row) => numberOf(source, row)).join(', '),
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
  ...(source.findings.length > 0 ? [{ heading: phrases.Observations }, ...observations(source)] : []),
]
