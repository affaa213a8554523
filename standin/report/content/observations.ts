import { blockID, tableIdent } from '#config'
import { findSINoFromSIID, outcomes, printedForm, scheduleItems } from '#content'
import type { Row } from '#engines/sync/answers.ts'
import { locationOnBoard } from '#engines/tables/rows/observations.ts'
import { isGood } from '#features/observations/schedule/effects.ts'
import type { Board, Circuit, Observation } from '#records'
import { phrases } from '#texts'
import type { Cell, Line, Part, Tone } from '../parts.ts'
import { named, pictureIn, type Source, shown, withoutMarkup } from './source.ts'

const { ciObservationTable, ciBoardTable, ciCircuitTable } = tableIdent

export const codeOf = (outcomeID: unknown): string => outcomes()[Number(outcomeID)]?.outcomeShort ?? ''

/** The codes that speak of a fault, the most dangerous first. */
const tones: Readonly<Record<string, Tone>> = { C1: 'bad', C2: 'warn', C3: 'hint', FI: 'ask', N: 'bad' }

/** Codes in one cell, in the colour of the most dangerous one. */
export function codeCell(...codes: string[]): string | Cell {
  const worst = Object.keys(tones).find((code) => codes.includes(code))
  const text = codes.join(', ')
  return worst ? { lines: [{ text }], tone: tones[worst] } : text || '–'
}

/** How often each code was given for the work or installation that the report is about. */
export function countCodes(rows: readonly Row[]): string {
  const codes = rows.filter((row) => !row.obsOutOfScope).map((row) => codeOf(row.outcomeID))
  return Object.keys(tones)
    .filter((code) => codes.includes(code))
    .map((code) => `${codes.filter((each) => each === code).length} × ${code}`)
    .join('   ')
}

/** Some checklists make a record of every "Yes", for a comment: without one it has nothing to tell. */
export const toldIn = (findings: readonly Row[]): Row[] =>
  findings.filter(
    ({ outcomeID, observationText, workRequired, obsImageFile }) =>
      !isGood(outcomeID) || observationText || workRequired || obsImageFile,
  )

/** The number that the user has had given to it; else its place, as soon as one has none. */
export function numberOf({ findings }: Source, row: Row): string {
  const told = toldIn(findings)
  return String(told.every(({ obsNumber }) => obsNumber) ? row.obsNumber : told.indexOf(row) + 1)
}

/** A fault that nobody has described is what its item asks for. */
function textOf({ observationText, scheduleItemID }: Row): string {
  const item = scheduleItems().find((each) => each.scheduleItemID === Number(scheduleItemID))
  return shown(observationText) || withoutMarkup(item?.scheduleItemDescription ?? '')
}

/** Fields that have a column of their own. */
const ownColumns = ['outcomeID', 'observationText', 'obsBoardID', 'obsCircuitID', 'scheduleItemID', 'obsImageTitle']

function placeOf(source: Source, row: Row): string {
  const boards = new Map([[row.obsBoardID, source.record(ciBoardTable, shown(row.obsBoardID)) as Board]])
  const circuits = new Map([[row.obsCircuitID, source.record(ciCircuitTable, shown(row.obsCircuitID)) as Circuit]])
  return shown(locationOnBoard(row as Partial<Observation>, boards, circuits))
}

/** What the form asks besides: work required, out of scope, the asset. */
const furtherFields = (source: Source, row: Row): Line[] =>
  printedForm(blockID.iObservationDetails, source.jobType, (table, name) =>
    table === ciObservationTable && !ownColumns.includes(name) ? named(source, row[name]) : undefined,
  ).flatMap(({ fields }) => fields.map(({ label, text }) => ({ label, text })))

function findingCell(source: Source, row: Row): Cell {
  const photo = pictureIn(source, 'images', row.obsImageFile)
  const lost = row.obsImageFile && !photo ? 'This picture cannot be shown.' : ''
  const caption = [shown(row.obsImageTitle), lost].filter(Boolean).join(' – ')
  return {
    lines: [
      { text: textOf(row) },
      ...furtherFields(source, row),
      ...(caption ? [{ label: phrases.Photo, text: caption }] : []),
    ],
    pictures: photo ? [photo] : [],
  }
}

export function observations(source: Source): Part[] {
  const told = toldIn(source.findings)
  if (told.length === 0) return [{ note: 'No observations were recorded.' }]
  const columns = [
    { head: phrases.NumberHead },
    { head: phrases.Outcome },
    { head: phrases.Location },
    { head: phrases.ItemHead },
    { head: phrases.Observation, isWide: true },
  ]
  const rows = told.map((row): (string | Cell)[] => [
    numberOf(source, row),
    codeCell(codeOf(row.outcomeID)),
    placeOf(source, row) || '–',
    findSINoFromSIID(Number(row.scheduleItemID)) || '–',
    findingCell(source, row),
  ])
  return [{ table: { columns, rows } }]
}

export const glossary = (): Part[] => [
  {
    table: {
      columns: [{ head: phrases.Outcome }, { head: phrases.Description, isWide: true }],
      // "C1 - Danger Present"
      rows: outcomes().flatMap(({ outcomeShort, outcomeText, outcomeDescription }) =>
        outcomeShort ? [[codeCell(outcomeShort), shown(outcomeText).split(/\s- /)[1] ?? outcomeDescription]] : [],
      ),
    },
  },
]
