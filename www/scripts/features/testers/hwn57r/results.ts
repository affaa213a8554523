/** The memory of the HWN57R earth tester, as it sends it: a line that names it, one for each result, and "end". */
import type { InstrumentResult } from '#test-records'

/** The first line of such a length ends with the serial number. */
const [namedLength, serialLength] = [16, 9]
const unknownSerial = '0'.repeat(serialLength)

const field = (name: string, value: string | undefined) => value !== undefined && { [name]: value }

function resultOf(line: string, SerialNumber: string): InstrumentResult {
  const [, ohms, amps, Time, day, filter] = line.split(',').map((part) => part.trim())
  const TestType = ohms === '' ? 'Amps' : 'Ohms'
  const Ref = [`HWN57R:${SerialNumber}`, TestType, day, Time].filter(Boolean).join(' ')
  return {
    ...field('Date', day),
    ...field('Time', Time),
    ...field('NoiseFilter', filter),
    ...{ TestType, Instrument: 'HWN57R', SerialNumber, Ref, Name: Ref },
    ...(TestType === 'Amps' ? field('TRMSCurrent', amps) : field('Resistance1', ohms)),
  }
}

export const hasEnded = (text: string): boolean => text.includes('end')

/** The tester's clock has no seconds, and what is called alike cannot be chosen. */
function numbered(results: InstrumentResult[]): InstrumentResult[] {
  const counts = new Map<unknown, number>()
  return results.map((result) => {
    const count = (counts.get(result.Ref) ?? 0) + 1
    counts.set(result.Ref, count)
    const name = `${result.Ref} (${count})`
    return count > 1 ? { ...result, Ref: name, Name: name } : result
  })
}

/** A last line without its end may lack digits of a reading: it counts for nothing. */
export function ParseHWNData(text: string): InstrumentResult[] {
  const [first = '', ...lines] = text.split(/\r\n?|\n/).slice(0, -1)
  const serial = first.length === namedLength ? first.slice(-serialLength) : unknownSerial
  return numbered(lines.filter((line) => line.trim() && !hasEnded(line)).map((line) => resultOf(line, serial)))
}
