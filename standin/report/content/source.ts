import { decodeHTML } from '#base'
import { guidEmpty, tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { getcircuitName, testInstrumentName } from '#forms'
import type { Blobs } from '../../disk.ts'
import { angleOf, isWhole, withAngle } from '../../images.ts'
import type { Picture } from '../parts.ts'

/** What a section is asked to show, and where it finds it. */
export interface Source {
  job: Row
  /** Zero without a job. */
  jobType: number
  reportType: number
  regionID: number
  /** The live records of a table. */
  records(tableID: number): Row[]
  /** One record, also one that has been deleted since: others may still name it. */
  record(tableID: number, id: string): Row | undefined
  blobs: Blobs
  boardID: string
  supplyID: string
  assetID: string
  /** Whose stored signature is printed, by the contact and the record that he signs. */
  signs(record: Row, permission: string): boolean
  /** Names, as stored, of those who were to sign and have to do it by hand. */
  unsigned: Set<string>
  /** The observations in print order. */
  findings: Row[]
  /** Graphs of a test that are printed: "O" resistance, "A" current, "V" voltage. */
  charts: string[]
  /** Readings of a test that are printed: none, its summary, or all. */
  results: number
  hasApplianceImages: boolean
  /** Blocks that earlier sections of the report have printed. */
  printed: Set<number>
}

export const shown = (value: unknown): string => decodeHTML(value === null || value === undefined ? '' : String(value))

/** A day that somebody has entered is stored as noon on the clock of his device. */
const noon = /T\d\d:(?:00|15|30|45):00(?:\.0+)?Z$/

const [quarter, hour] = [15 * 60_000, 60 * 60_000]
/** In ms: from 22:15 UTC on it was noon of the next day, up to UTC+13:45. At 22:00 it was noon in Hawaii. */
const beforeMidnight = 7 * quarter

const dayOf = (time: number): string => new Date(time).toISOString().slice(0, 10).split('-').reverse().join('/')

function dayEntered(value: unknown): unknown {
  if (typeof value !== 'string' || !noon.test(value)) return value
  const time = Date.parse(value)
  return Number.isNaN(time) ? value : dayOf(time + beforeMidnight)
}

/** A test was made at a moment, and has the time on the clock of its device beside it: that tells the day there. */
function dayTested({ testDate, testTime }: Row): object {
  if (typeof testDate !== 'string' || !testDate.endsWith('Z') || noon.test(testDate)) return {}
  const time = Math.floor(Date.parse(testDate) / 1000) * 1000
  // From Hawaii on eastwards.
  const ahead = ((Date.parse(`1970-01-01T${testTime}Z`) - (time % (24 * hour)) + 34 * hour) % (24 * hour)) - 10 * hour
  // A time that was typed over is no clock's.
  return ahead % quarter === 0 ? { testDate: dayOf(time + ahead) } : {}
}

/** A record with its dates as they were entered, wherever the service stands. */
export function withDays(row: Row): Row {
  const shown = { ...row, ...dayTested(row) }
  for (const name in shown) shown[name] = dayEntered(shown[name])
  return shown
}

/** The texts of items and sections hold markup; a break between two sentences stays one. */
export const withoutMarkup = (text: string): string =>
  shown(text.replace(/<(?:br|span)\b[^>]*>/g, '\n').replace(/<[^>]*>/g, '')).replace(/ +/g, ' ')

/**
 * With the links of the assets, which tell of one that has no test yet. An asset that was taken out of its job leaves
 * tests there that no page shows.
 */
export function testsInJob({ records }: Source): Row[] {
  const all = records(tableIdent.ciTestTable)
  const placeOf = ({ inspectionID, assetID }: Row): string => `${inspectionID} ${assetID}`
  const linked = new Set(all.filter(({ testName }) => testName === 'LINK').map(placeOf))
  return all.filter((test) => test.testName === 'PAT' || linked.has(placeOf(test)))
}

const namings: readonly (readonly [table: number, name: (row: Row) => unknown])[] = [
  [tableIdent.ciMasterPersonTable, (row) => row.name || row.tradingTitle],
  [
    tableIdent.ciMasterTestInstrumentTable,
    (row) => testInstrumentName(row as Parameters<typeof testInstrumentName>[0]),
  ],
  [tableIdent.ciRCDTable, (row) => row.rcdname],
  [tableIdent.ciBoardTable, (row) => row.boardName],
  [tableIdent.ciCircuitTable, (row) => getcircuitName(row.circuitNo as string, row.circuitPhase as string)],
  [tableIdent.ciSupplyTable, (row) => row.supplyName],
  [tableIdent.ciAssetTable, (row) => row.assetName],
  [tableIdent.ciTestTable, (row) => row.testName],
]

const isLink = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i

/** The name of the record that a value names; any other value as it is. */
export function named({ record }: Source, value: unknown): unknown {
  if (typeof value !== 'string' || !isLink.test(value) || value === guidEmpty) return value
  for (const [table, name] of namings) {
    const row = record(table, value)
    if (row) return name(row)
  }
  return ''
}

export function pictureIn({ blobs }: Pick<Source, 'blobs'>, container: string, blobName: unknown): Picture | undefined {
  const name = shown(blobName)
  const file = name ? blobs.get(container, withAngle(name, 0)) : undefined
  return file && isWhole(file.bytes) ? { ...file, angle: angleOf(name) } : undefined
}
