/** From the bytes of an export to its rows and cells. */
import { RQM550CSVDataCodes, RQM550CSVIdentifyLangCell } from '#config'

export type Row = readonly string[]

/** A cell after the start of its row or a comma. What follows a stray or a closing quote is no part of it. */
const cell = /,(?:"((?:[^"]|"")*)"?|([^,"]*))[^,]*/g

const cellsOf = (line: string): Row => [...`,${line}`.matchAll(cell)].map(([, quoted, plain]) => quoted ?? plain ?? '')

/** The tester ends its rows with CR LF. A bare LF belongs to a note. */
export const csvRows = (text: string): Row[] => text.split('\r\n').filter(Boolean).map(cellsOf)

export const languageOf = (header: Row) =>
  RQM550CSVDataCodes.find(({ identifyLangText }) => identifyLangText === header[RQM550CSVIdentifyLangCell])

/**
 * The tester writes UTF-8, but a file that went through a spreadsheet comes back as UTF-16 or in the Windows code
 * page of its language. Read as UTF-8, its result words would lose their accents and their meaning.
 */
export function decodeExport(bytes: Uint8Array): string {
  const read = (encoding: string, fatal = false) => new TextDecoder(encoding, { fatal }).decode(bytes)
  if (bytes[0] === 0xff && bytes[1] === 0xfe) return read('utf-16le')
  if (bytes[0] === 0xfe && bytes[1] === 0xff) return read('utf-16be')
  try {
    return read('utf-8', true)
  } catch {
    const western = read('windows-1252')
    const header = cellsOf(western.split('\r\n', 1)[0] ?? '')
    return languageOf(header)?.lang === 'PL' ? read('windows-1250') : western
  }
}
