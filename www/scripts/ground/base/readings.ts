import { decodeHTML } from './html.ts'

/** What testers show, and people write, for what is beyond any range: an open circuit, or perfect insulation. */
const endless = /^[>≥]?\s*(?:∞|inf(?:init[ey])?|o[./]?\s?[lc]\.?|open(?: circuit)?)\s*(?:[kM]?(?:Ω|ohms?))?$/i
export const isEndless = (value: unknown): boolean => endless.test(String(value ?? '').trim())

/** ">=" is what a keyboard has for "≥". */
export const withSigns = (text: string): string => text.replace(/^>\s*=/, '≥').replace(/^<\s*=/, '≤')

/**
 * A tester shows ">999" for what is beyond its range, "<0.05" for what is below it. Only a unit may follow. No limit is
 * below zero, so a minus is a slip or that of a tester whose leads were nulled.
 */
const reading =
  /^([<>≤≥]?)\s*[-−+]?((?:\d+(?:[.,]\d*)?|[.,]\d+)(?:e[-+]?\d+)?)\s*(?:[kmg]?(?:Ω|ohms?)?|m?s|sec|[μumk]?a|[mk]?v|w(?:\/m2)?|hz|°?c|°|%)\s*\*?$/i
/** "1 620", "1'620" and "1.620,5" are one number each to their readers. */
const digitsTogether = (text: string): string => text.replace(/(?<=\d)(?:[\s'’]+(?=\d)|\.(?=\d{3},\d))/g, '')
/** "1.2 kΩ", "1.2 kOhm", "0.4 kV" */
const prefixed = /\d\s*([kMG])\s*(?:Ω|ohm|v|$)/i
const factors: Readonly<Record<string, number>> = { k: 1e3, K: 1e3, M: 1e6, G: 1e9 }
const thousands = /^[1-9]\d{0,2},\d{3}$/

interface Figure {
  sign: string
  lowest: number
  highest: number
}

/** As typed: "１．６２" and the Ω of a unit have other characters on some keyboards. */
const plain = (value: unknown): string =>
  decodeHTML(String(value ?? ''))
    .normalize('NFKC')
    .replace(/\s+/g, ' ')
    .trim()

/** "N/A", "LIM" and nothing hold no number; "1..62" and "1l62" hold none that can be relied on. */
function numberIn(text: string): Figure | undefined {
  const typed = withSigns(digitsTogether(text.trim()))
  // The letter O is easily typed as a zero, which would pass.
  if (isEndless(typed.replace(/^([>≥]?\s*)0(?=\.?\s?l)/i, '$1O')))
    return { sign: '>', lowest: Number.POSITIVE_INFINITY, highest: Number.POSITIVE_INFINITY }
  const [, sign = '', number = ''] = reading.exec(typed) ?? []
  if (!number) return undefined
  const factor = factors[prefixed.exec(typed)?.[1] ?? '']
  const figure = Number(number.replace(',', '.')) * (factor ?? 1)
  if (factor) return { sign, lowest: figure, highest: figure }
  // "1,250" is more than a thousand to some people, little more than one to others.
  return { sign, lowest: figure, highest: thousands.test(number) ? Number(number.replace(',', '')) : figure }
}

/**
 * A circuit on three phases may have a reading for each: "0.41/0.44/1.62", "0.41, 0.44, 1.62", "0.41 0.44 1.62". After
 * a whole number a space parts thousands.
 */
const between =
  / ?[/;&|](?!m2) ?|, |(?<=\.\d+),(?=\d*\.\d)|(?<=\d[Ω ]*)[-–—](?= ?[\d.,])|(?<![<>≤≥=]|(?:^|[^\w.,])\d+) (?=\d*[.,]\d)/
const phases = /\bL[123]\b:? ?/g
export function readingsOf(value: unknown): string[] {
  const text = plain(value)
  return isEndless(text) ? [text] : text.replace(phases, '').trim().split(between)
}

/** A single letter before a number is a slip: "l.62", "q1.62". */
const isMeantAsNumber = (text: string): boolean =>
  /^\W*\d/.test(text) || numberIn(text.replace(/^\W*[a-z]\W*/i, '')) !== undefined

/** Whether it was meant as a number, or as several, and cannot be read whole. */
export const isUnclear = (value: unknown): boolean =>
  readingsOf(value).some((each) => !numberIn(each) && isMeantAsNumber(each))

/** "Failed" has none. */
export const hasFigure = (value: unknown): boolean => readingsOf(value).some((each) => numberIn(each) !== undefined)

/** The one number that a text holds, in its own unit. */
export function figureIn(value: unknown): number | undefined {
  const { sign, lowest, highest } = numberIn(plain(value)) ?? {}
  return sign === '' && lowest === highest ? lowest : undefined
}

function isFigureAbove(value: Figure | undefined, most: Figure): boolean | undefined {
  if (!value) return undefined
  if (value.sign === '>') return value.highest >= most.lowest || undefined
  if (value.sign === '≥') return value.highest > most.lowest || undefined
  if (value.sign) return value.highest <= most.lowest ? false : undefined
  return most.sign === '<' ? value.highest >= most.lowest : value.highest > most.lowest
}

/** Whether a reading, or one of several, is below what it must have at least. */
export const isBelow = (measured: unknown, least: unknown): boolean =>
  readingsOf(measured).some((each) => isAbove(least, each) === true)

/**
 * Whether a reading is above its limit, both as they were typed or stored; of several readings, whether one is. Nothing
 * when that cannot be told.
 */
export function isAbove(measured: unknown, limit: unknown): boolean | undefined {
  const most = numberIn(plain(limit))
  if (!most || /[>≥]/.test(most.sign)) return undefined
  const found = readingsOf(measured).map((each) => isFigureAbove(numberIn(each), most))
  return found.includes(true) || (found.includes(undefined) ? undefined : false)
}
