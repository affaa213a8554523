import { blockID, findReportTypeFromFilter, reportType, tableIdent } from '#config'
import {
  findSINoFromSIID,
  formatSiNo,
  listOfItems,
  outcomes,
  printedForm,
  type ScheduleItemRow,
  scheduleItemGroups,
  scheduleItems,
} from '#content'
import type { Row } from '#engines/sync/answers.ts'
import { locationOnBoard } from '#engines/tables/rows/observations.ts'
import { chooseItems } from '#engines/tables/rows/schedule.ts'
import type { Board, Circuit, Observation } from '#records'
import { phrases } from '#texts'
import type { Cell, Part, Tone } from '../parts.ts'
import { wholeJob } from './forms.ts'
import { named, pictureIn, type Source, shown } from './source.ts'

const { ciObservationTable, ciScheduleInspectionTable, ciBoardTable, ciCircuitTable } = tableIdent

const codeOf = (outcomeID: unknown): string => outcomes()[Number(outcomeID)]?.outcomeShort ?? ''

const tones: Readonly<Record<string, Tone>> = { C1: 'bad', C2: 'warn', C3: 'hint', FI: 'ask', N: 'bad' }

const verdict = (code: string): string | Cell => {
  const tone = tones[code]
  return tone ? { lines: [{ text: code }], tone } : code || '–'
}

export function findings({ records, order }: Source): Row[] {
  const rows = records(ciObservationTable)
  const place = (row: Row): number => order.indexOf(String(row.observationGUID)) + 1 || rows.length + 1
  return rows.sort((one, other) => place(one) - place(other))
}

/** "C1 1 · C3 2" */
export function countCodes(source: Source): string {
  const codes = findings(source)
    .filter((row) => !row.obsOutOfScope)
    .map((row) => codeOf(row.outcomeID))
  return Object.keys(tones)
    .map((code) => [code, codes.filter((each) => each === code).length] as const)
    .filter(([, count]) => count > 0)
    .map(([code, count]) => `${count} × ${code}`)
    .join('   ')
}

const noMarkup = (text: string): string =>
  shown(text.replace(/<[^>]*>/g, ' '))
    .replace(/\s+/g, ' ')
    .trim()

/** The items that the app's schedule shows for the job, and any other of its report that was answered. */
function itemsOf(source: Source, page: string | null): ScheduleItemRow[] {
  const { jobType, regionID, records } = source
  const job = wholeJob(source)
  const report = findReportTypeFromFilter(jobType) ?? reportType.iEICRReport
  const list = listOfItems({
    sPage: page,
    filterID: jobType,
    regionID,
    regCompliedWith: shown(job.regCompliedWith) || null,
    checklistType: shown(job.checklistType) || null,
  })
  const hidden = (JSON.parse(shown(job.scheduleInspectionsToHide) || '[]') as unknown[]).map(String)
  const chosen = chooseItems(scheduleItems(), { page, report, hidden, company: null, list })
  if (page) return chosen
  const answers = [...records(ciScheduleInspectionTable), ...records(ciObservationTable)]
  const answered = new Set(answers.map(({ scheduleItemID }) => Number(scheduleItemID)))
  const others = scheduleItems().filter(
    (item) => item.reportTypeID === report && answered.has(item.scheduleItemID) && !chosen.includes(item),
  )
  return [...chosen, ...others]
}

function sectionTitle(id: number): string {
  const group = scheduleItemGroups().find(({ scheduleItemGroupID }) => scheduleItemGroupID === id)
  return noMarkup([group?.scheduleItemGroupNo, group?.scheduleItemGroupName].filter(Boolean).join(' '))
}

/** An item with findings has their codes for its outcome, and their numbers beside it. */
export const schedule =
  (page: string | null = null) =>
  (source: Source): Part[] => {
    const answers = new Map(
      source.records(ciScheduleInspectionTable).map((row) => [Number(row.scheduleItemID), row.outcomeID]),
    )
    const numbered = findings(source).map((row, i) => ({ row, number: shown(row.obsNumber ?? i + 1) }))
    const rows = itemsOf(source, page).flatMap((item, i, items): (string | Cell)[][] => {
      const found = numbered.filter(({ row }) => Number(row.scheduleItemID) === item.scheduleItemID)
      const codes = found.map(({ row }) => codeOf(row.outcomeID))
      const worst = Object.keys(tones).find((code) => codes.includes(code))
      const line = [
        formatSiNo(item.scheduleItemNo),
        noMarkup(item.scheduleItemDescription),
        found.length > 0
          ? { lines: [{ text: codes.join(', ') }], tone: tones[worst ?? ''] }
          : verdict(codeOf(answers.get(item.scheduleItemID))),
        found.map(({ number }) => number).join(', '),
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

/** Fields that have a column of their own. */
const ownColumns = ['outcomeID', 'observationText', 'obsBoardID', 'obsCircuitID', 'scheduleItemID', 'obsImageTitle']
const { iObservationDetails } = blockID

function placeOf(source: Source, row: Row): string {
  const boards = new Map([[row.obsBoardID, source.record(ciBoardTable, shown(row.obsBoardID)) as Board]])
  const circuits = new Map([[row.obsCircuitID, source.record(ciCircuitTable, shown(row.obsCircuitID)) as Circuit]])
  return shown(locationOnBoard(row as Partial<Observation>, boards, circuits))
}

/** What the form asks besides: work required, out of scope, the asset. */
const furtherFields = (source: Source, row: Row) =>
  printedForm(iObservationDetails, source.jobType, (table, name) =>
    table === ciObservationTable && !ownColumns.includes(name) ? named(source, row[name]) : undefined,
  ).flatMap(({ fields }) => fields.map(({ label, text }) => ({ label, text })))

export function observations(source: Source): Part[] {
  const found = findings(source)
  if (found.length === 0) return [{ note: 'No observations were recorded.' }]
  const rows = found.map((row, i): (string | Cell)[] => {
    const photo = pictureIn(source, 'images', row.obsImageFile)
    const lost = row.obsImageFile && !photo ? 'This picture cannot be shown.' : ''
    const caption = [shown(row.obsImageTitle), lost].filter(Boolean).join(' – ')
    const lines = [{ text: shown(row.observationText) }, ...furtherFields(source, row)]
    return [
      shown(row.obsNumber ?? i + 1),
      verdict(codeOf(row.outcomeID)),
      placeOf(source, row) || '–',
      findSINoFromSIID(Number(row.scheduleItemID)) || '–',
      {
        lines: caption ? [...lines, { label: phrases.Photo, text: caption }] : lines,
        pictures: photo ? [photo] : [],
      },
    ]
  })
  const columns = [
    { head: phrases.NumberHead },
    { head: phrases.Outcome },
    { head: phrases.Location },
    { head: phrases.ItemHead },
    { head: phrases.Observation, isWide: true },
  ]
  return [{ table: { columns, rows } }]
}

/** Its report has no section for observations besides. */
export const checklist = (source: Source): Part[] => [
  ...schedule()(source),
  ...(findings(source).length > 0 ? [{ heading: phrases.Observations }, ...observations(source)] : []),
]

export const glossary = (): Part[] => [
  {
    table: {
      columns: [{ head: phrases.Outcome }, { head: phrases.Description, isWide: true }],
      rows: outcomes().flatMap(({ outcomeShort, outcomeText }) =>
        outcomeShort ? [[verdict(outcomeShort), shown(outcomeText)]] : [],
      ),
    },
  },
]
