import { isEndless, withSigns } from '#base'
import { meaningOf } from '#texts'
import type { AtomicKind } from './kinds.ts'

/** Pass, skipped or not decided, fail. */
export type Outcome = 'P' | 'S' | 'F'

type Measure = Pick<AtomicKind, 'comparisonType' | 'unit'>

interface Figure {
  /** A tester shows ">299" for what is beyond its range, "<0.01" for what is below it. */
  sign: string
  /** "1,250" is little more than one to some people and more than a thousand to others: then the two differ. */
  low: number
  high: number
}

const figure = /^([<>≤≥]?)\s*\+?(\d+[.,]?\d*|[.,]\d+)\s*(.*)$/
const thousands = /^[1-9]\d{0,2},\d{3}$/

export const isBlank = (value: unknown): boolean => String(value ?? '').trim() === ''

/** Only the unit may follow the number: "500k" is not 500 MΩ, and "0.0.9" is not 0. */
function read(value: unknown, unit: string): Figure | undefined {
  if (isEndless(value)) return { sign: '>', low: Number.POSITIVE_INFINITY, high: Number.POSITIVE_INFINITY }
  const [, sign = '', digits, rest] = figure.exec(withSigns(String(value ?? '').trim())) ?? []
  if (!digits || (rest && rest.normalize() !== unit)) return undefined
  const low = Number(digits.replace(',', '.'))
  return { sign, low, high: thousands.test(digits) ? Number(digits.replace(',', '')) : low }
}

export const isReadable = (value: unknown, unit: string): boolean => read(value, unit) !== undefined

function boundOf(limit: unknown, unit: string): number | undefined {
  const bound = read(limit, unit)
  return bound && Number.isFinite(bound.low) && bound.low === bound.high ? bound.low : undefined
}

export const isLimit = (limit: unknown, unit: string): boolean => boundOf(limit, unit) !== undefined

function compare({ sign, low, high }: Figure, limit: number, mustBeBelow: boolean): Outcome {
  const [mayBeMore, mayBeLess] = [/[>≥]/.test(sign), /[<≤]/.test(sign)]
  const isAbove = !mayBeLess && (sign === '>' ? low >= limit : low > limit)
  const isBelow = !mayBeMore && (sign === '<' ? high <= limit : high < limit)
  if (mustBeBelow ? isAbove : isBelow) return 'F'
  const isWithin = mustBeBelow ? !mayBeMore && high <= limit : !mayBeLess && low >= limit
  return isWithin ? 'P' : 'S'
}

/** A choice is stored in the words of whoever made it. A word that no language has says nothing. */
const chosen = (word: unknown): Outcome | undefined =>
  (({ Pass: 'P', Fail: 'F', Skip: 'S' }) as Partial<Record<string, Outcome>>)[meaningOf(word) ?? '']

/**
 * What a reading says, or nothing where the user decides: without a reading, or without a limit. A reading on its limit
 * passes. What cannot be read, and what might lie on either side of the limit, is not decided.
 */
export function judge(reading: unknown, limit: unknown, { comparisonType, unit }: Measure): Outcome | undefined {
  if (isBlank(reading) || comparisonType === 'NONE') return undefined
  if (comparisonType === 'PASS-FAIL') return chosen(reading)
  const mustBeBelow = comparisonType === 'LESS-THAN'
  // Nobody needs a limit to see that an open circuit is no bond.
  if (mustBeBelow && isEndless(reading)) return 'F'
  const [value, bound] = [read(reading, unit), boundOf(limit, unit)]
  if (value && isBlank(limit)) return undefined
  if (!value || bound === undefined) return 'S'
  return compare(value, bound, mustBeBelow)
}

/** A typed number as it is stored: with two decimals, unless rounding would change what it says against its limit. */
export function twoDecimals(typed: string, unit: string, verdict: (text: string) => unknown): string {
  const value = read(typed, unit)
  if (!value || value.sign || value.low !== value.high) return typed.trim()
  const rounded = (Math.round(Number((value.low * 100).toFixed(6))) / 100).toFixed(2)
  return verdict(rounded) === verdict(typed) ? rounded : String(value.low)
}
