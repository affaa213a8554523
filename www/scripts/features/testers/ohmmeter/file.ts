/** The result files of the ohmmeter: its own with sections, and plain ones, which hold the lines of a measurement. */
import { breathe } from '#base'
import { type Measurement, openMeasurement, updateZYQU7Wdata } from './measurement.ts'
import type { SentFile } from './names.ts'
import { fileMark } from './packets.ts'
import { type Row, translateZYQU7WDataPacket } from './rows.ts'

/** Where they stand between the marks. */
const [headerSection, resultsSection] = [2, 6]

/** Each value of the header has a line of its own, behind its label. Its first comma does not belong to it. */
const headerLine = (section: string): string =>
  section
    .split('\r')
    .slice(1, -1)
    .map((line) => (line.split('\t')[1] ?? '').replace(',', '').trim())
    .join('\t')

/** Below the names of the columns. The last line ends the section, unless the file was cut there. */
function resultLines(section: string, isLast: boolean): string[] {
  const lines = section.split('\n').slice(2)
  const last = lines.pop()
  return isLast && last?.trim() ? [...lines, last] : lines
}

/** Its lines with the header first; none when the text is no result file. */
export function linesOf(text: string): string[] {
  const sections = text.split(fileMark)
  if (sections.length === 1) return resultFile(text.split('\n').filter((line) => line.trim()))
  const [header, results] = [sections[headerSection], sections[resultsSection]]
  if (!header || !results) return []
  return resultFile([headerLine(header), ...resultLines(results, sections.length === resultsSection + 1)])
}

/** Another mark stands behind the results. Most files end without one. */
export const isClosed = (text: string): boolean => text.split(fileMark).length > resultsSection + 1

export const isOf = (kind: Row['kind']) => (line: string) => translateZYQU7WDataPacket(line).kind === kind

const resultFile = (lines: string[]): string[] =>
  lines.slice(0, 1).some(isOf('header')) && lines.some(isOf('reading')) ? lines : []

/** The header of a file with sections, once it has arrived. */
export function arrivedHeader(text: string): Row | undefined {
  const sections = text.split(fileMark, headerSection + 2)
  const row = translateZYQU7WDataPacket(headerLine(sections[headerSection] ?? ''))
  return sections.length > headerSection + 1 && row.kind === 'header' ? row : undefined
}

/** What one header begins, with the lines that it was made of. */
export interface Measured {
  measurement: Measurement
  lines: string[]
}

/** Lines that are read before the user gets an answer. */
const atOnce = 500

/** A file may hold several measurements. `isWhole`: every line could be read. */
export async function measure(text: string, file?: SentFile): Promise<{ measured: Measured[]; isWhole: boolean }> {
  const measured: Measured[] = []
  let open: Measured | undefined
  let isWhole = true
  for (const [i, line] of linesOf(text).entries()) {
    if (i % atOnce === atOnce - 1) await breathe()
    const row = translateZYQU7WDataPacket(line)
    if (row.kind === 'header') {
      open = { measurement: openMeasurement(row, file), lines: [] }
      measured.push(open)
    } else if (row.kind === 'end') open = undefined
    else if (row.kind === 'reading' && open) updateZYQU7Wdata(open.measurement, row)
    else isWhole = false
    if (row.kind !== 'invalid') open?.lines.push(line)
  }
  return { measured: measured.filter(({ measurement }) => measurement.ts.length > 0), isWhole }
}
