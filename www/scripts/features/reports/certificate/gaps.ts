import { blockID, filterType, tableIdent } from '#config'
import { blocksOfJobType, outcomes, printedColumns, readingFields, type ScheduleItemRow } from '#content'
import { faultsOf } from '#records'
import { fill, meaningOf, phrases } from '#texts'
import { certified, type JobRecords } from './certified.ts'

type Row = Readonly<Record<string, unknown>>

/**
 * What a report that calls an installation satisfactory still lacks, in words. `items` are those of its schedule,
 * `answers` their outcomes and findings.
 */
export function gapsIn(records: JobRecords, items: readonly ScheduleItemRow[], answers: readonly object[]): string[] {
  const { job } = records
  const jobType = Number(job.filterID)
  const blocks = blocksOfJobType(jobType).map((block) => block.blockID)
  const columns = blocks.flatMap((block) => printedColumns(block, jobType))
  const asks = (field: string): boolean => columns.some(({ name }) => name === field)
  if (!asks('overallAssessment')) return []

  const given = (answers as Row[]).filter(({ outcomeID }) => outcomes()[Number(outcomeID)]?.outcomeShort)
  const answered = new Set(given.map(({ scheduleItemID }) => Number(scheduleItemID)))
  const open = items.filter(({ scheduleItemID }) => !answered.has(scheduleItemID))

  const readings = readingFields(tableIdent.ciCircuitTable)
  // A template for spare ways puts a mark in place of each reading, which counts as one.
  // "N/A" may stand there because the circuit is no ring, and counts only for its insulation to earth, which all have.
  const isGiven = (field: string, reading: unknown): boolean =>
    Boolean(reading) && (reading !== 'N/A' || field === 'circuitInsResPhaseEarth')
  const isRead = (circuit: Row): boolean => {
    const found: Row = { ...circuit, ...faultsOf(circuit) }
    return meaningOf(circuit.circuitDesignation) === 'Spare' || readings.some((field) => isGiven(field, found[field]))
  }
  // A job that was a visual inspection before still says so, but nowhere asks for it.
  const kind = 'fullPeriodicOrVisualInspection'
  const isVisual = jobType === filterType.iVIRFilter || (asks(kind) && job[kind] === 'Visual')
  const isTested = blocks.includes(blockID.iBoardList) && !isVisual
  const unread = isTested ? certified(records).circuits.filter((circuit) => !isRead(circuit)) : []

  return [
    ...(open.length > 0 ? [fill(phrases.ItemsWithoutOutcome, open.length)] : []),
    ...(unread.length > 0 ? [fill(phrases.CircuitsWithoutReading, unread.length)] : []),
  ]
}
