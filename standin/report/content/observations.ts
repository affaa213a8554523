import { blockID, tableIdent } from '#config'
import { findSINoFromSIID, outcomes, printedForm } from '#content'
import type { Row } from '#engines/sync/answers.ts'
import { locationOnBoard } from '#engines/tables/rows/observations.ts'
import type { Board, Circuit, Observation } from '#records'
import { phrases } from '#texts'
import type { Cell, Line, Part, Tone } from '../parts.ts'
import { named, pictureIn, type Source, shown } from './source.ts'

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

/** The number that the user has had given to it; else its place, as soon as one has none. */
export const numberOf = ({ findings }: Source, row: Row): string =>
  String(findings.every(({ obsNumber }) => obsNumber) ? row.obsNumber : findings.indexOf(row) + 1)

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
      { text: shown(row.observationText) },
      ...furtherFields(source, row),
      ...(caption ? [{ label: phrases.Photo, text: caption }] : []),
    ],
    pictures: photo ? [photo] : [],
  }
}

export function observations(source: Source): Part[] {
  if (source.findings.length === 0) return [{ note: 'No observations were recorded.' }]
  const columns = [
    { head: phrases.NumberHead },
    { head: phrases.Outcome },
    { head: phrases.Location },
    { head: phrases.ItemHead },
    { head: phrases.Observation, isWide: true },
  ]
  const rows = source.findings.map((row): (string | Cell)[] => [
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
