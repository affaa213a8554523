import { html, type Markup, stored } from '#base'
import { KZRBLEconstantsLookup as names } from '#texts'

/** One entry of the log as the service answers it. */
export interface LogRow {
  createDateTime?: string | null
  testType?: string | null
  /** JSON text of what the tester sent and what became of it. */
  result?: string | null
}

interface Result {
  testTypeName?: string
  resultsTagName?: string
  testModeName?: string
  resultsConnectionTagName?: string
  boardName?: string
  supplyName?: string
  circuitNumber?: string | number
  circuitPhase?: string
  resultsReceived?: string[]
  resultsInStorage?: { resultType: string; savedResult: string; newResultWithPrePostFix?: string }[]
  resultsNotInStorage?: string[]
  nothingSavedReason?: string
}

/** Paragraphs of a cell. */
type Cell = string[]

function read(text: string | null | undefined): Result | undefined {
  if (!text) return undefined
  try {
    return JSON.parse(text) as Result
  } catch {
    // One damaged entry must not hide the others.
    return undefined
  }
}

const created = (time: string | null | undefined): Cell =>
  time
    ? [
        new Date(time).toLocaleString('en-GB', {
          day: 'numeric',
          month: 'long',
          year: 'numeric',
          hour: '2-digit',
          minute: '2-digit',
        }),
      ]
    : []

function test(row: LogRow, result: Result): Cell {
  const { resultsTagName: tag, resultsConnectionTagName: connection } = result
  const parts = [row.testType || result.testTypeName]
  if (tag) parts.push(tag === names.nothingSelectedTest ? undefined : tag)
  else parts.push(result.testModeName)
  if (connection !== names.nothingSelectedConn) parts.push(connection)
  return [parts.filter(Boolean).join(' - ')]
}

function place({ boardName, supplyName, circuitNumber, circuitPhase }: Result): Cell {
  const cell: Cell = []
  if (boardName) cell.push(`${names.resultsBoard} - ${boardName}`)
  else if (supplyName) cell.push(`${names.resultsSupply} - ${supplyName}`)
  if (circuitNumber) cell.push(`${names.resultsCctPhase} - ${circuitNumber}${circuitPhase ?? ''}`)
  return cell
}

/** "Zs: 0.35 Ω" as "Zs : 0.35 Ω" */
const spaced = (text: string): string => text.split(':').slice(0, 2).join(' : ')

/** What the six columns show: test, time, place, stored, not stored, notes. */
export function cellsOf(row: LogRow): Cell[] {
  const result = read(row.result)
  if (!result) return [[], [], [], [], [], []]
  const { resultsReceived, resultsInStorage, resultsNotInStorage, nothingSavedReason } = result
  const kept = (resultsReceived && resultsInStorage) ?? []
  const lost = resultsReceived && (nothingSavedReason ? resultsReceived : resultsNotInStorage)
  return [
    test(row, result),
    created(row.createDateTime),
    place(result),
    kept.map((each) => `${each.resultType} : ${each.newResultWithPrePostFix || each.savedResult}`),
    (lost ?? []).map(spaced),
    nothingSavedReason ? [nothingSavedReason] : [],
  ]
}

export const cellMarkup = (cell: Cell): Markup => html`${cell.map((text) => html`<p>${stored(text)}</p>`)}`
