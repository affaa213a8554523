/** What the text of one cell means. */
import { twoDigits } from '#base'
import type { RQM550Codes } from '#config'
import type { Verdict } from './entries.ts'

export const unaccented = (word: string): string => word.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()

/**
 * Only the exact word is a pass. A fail is known by the letters before its first accent, in any case: it stays a
 * fail in a file that some program has garbled.
 */
export function getRQM550PassSkipFail(text: string, codes: RQM550Codes): Verdict {
  if (text === codes.sResultPass) return 'P'
  const stem = codes.sResultFail.replace(/[^a-z].*/i, '').toLowerCase()
  return unaccented(text).includes(stem) ? 'F' : 'S'
}

/** A point of the visual inspection. An empty cell was not looked at. */
export function rqm550visual(text: string, codes: RQM550Codes): Verdict {
  if (['1', codes.sFlagTrue, codes.sResultPass].includes(text)) return 'P'
  return ['', codes.sResultSkipped].includes(text) ? 'S' : 'F'
}

/** "05/03/2024" and "14:30" give "2024-03-05 14:30". */
export const csvDate = (date: string, time: string): string =>
  date.length < 10 ? '' : `${date.slice(6, 10)}-${date.slice(3, 5)}-${date.slice(0, 2)} ${time}`

/** "Tue Mar 05 2024", in English and in the device's time. */
export const formatDateToString = (date: Date): string => date.toDateString()

/** "2024/03/05 09:05", in the device's time. */
export function formatDateToYYYYMMDDHHMM(date: Date): string {
  const day = [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('/')
  return `${day} ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`
}

export function SplitMeasurementandUnit(text: string): { measurement: string; unit: string } {
  const at = text.lastIndexOf(' ')
  return at < 1 ? { measurement: text, unit: '' } : { measurement: text.slice(0, at), unit: text.slice(at + 1) }
}

/** "1.50" gives "1.5"; what is no number stays. */
const cleanvalue = (text: string): string => (/^-?\d*\.?\d+$/.test(text) ? String(Number(text)) : text)

/** A reading or a limit without its unit, with a decimal point. It keeps its sign: "> 299". */
export function figureOf(text: string): string {
  const { measurement } = SplitMeasurementandUnit(text)
  // In "> 299" the last blank stands before the number, not before a unit.
  return cleanvalue((/\d/.test(measurement) ? measurement : text).replace(/(\d),(\d)/, '$1.$2'))
}

/** "< 300ms" gives "300". */
export const cleanRCDPassband = (text: string): string => figureOf(text.replace('< ', '').replace('ms', '').trim())
