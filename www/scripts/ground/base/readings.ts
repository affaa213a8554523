import { decodeHTML } from './html.ts'

/** What testers show, and people write, for what is beyond any range: an open circuit, or perfect insulation. */
const endless = /^[>≥]?\s*(?:∞|o\.?\s?l\.?)$/i
export const isEndless = (value: unknown): boolean => endless.test(String(value ?? '').trim())

/** ">=" is what a keyboard has for "≥". */
export const withSigns = (text: string): string => text.replace(/^>\s*=/, '≥').replace(/^<\s*=/, '≤')

/** A tester shows ">999" for what is beyond its range, "<0.05" for what is below it. */
const reading = /^([<>≤≥]?)\s*([-+]?(?:\d+(?:[.,]\d+)?|[.,]\d+)(?:e[-+]?\d+)?)/i
/** "1 620" is one number to its reader. */
const digitsTogether = (text: string): string => text.replace(/(?<=\d)\s+(?=\d)/g, '')
/** "1.2 kΩ" */
const prefixed = /\d\s*([kKM])\s*(?:Ω|ohms?)?$/
const factors: Readonly<Record<string, number>> = { k: 1e3, K: 1e3, M: 1e6 }
const thousands = /^[1-9]\d{0,2},\d{3}$/

interface Figure {
  sign: string
  lowest: number
  highest: number
}

/** The number at the start of a reading; "N/A", "LIM" and nothing have none. */
function numberIn(value: unknown): Figure | undefined {
  const typed = withSigns(digitsTogether(decodeHTML(String(value ?? '')).trim()))
  // The letter O is easily typed as a zero, which would pass.
  if (isEndless(typed.replace(/^([>≥]?\s*)0(?=\.?\s?l)/i, '$1O')))
    return { sign: '>', lowest: Number.POSITIVE_INFINITY, highest: Number.POSITIVE_INFINITY }
  const [, sign = '', text = ''] = reading.exec(typed) ?? []
  if (!text) return undefined
  const factor = factors[prefixed.exec(typed)?.[1] ?? '']
  const number = Number(text.replace(',', '.')) * (factor ?? 1)
  if (factor) return { sign, lowest: number, highest: number }
  // "1,250" is more than a thousand to some people, little more than one to others.
  return { sign, lowest: number, highest: thousands.test(text) ? Number(text.replace(',', '')) : number }
}

/**
 * Whether a reading is above its limit, both as they were typed or stored. Nothing when that cannot be told. A circuit
 * on three phases may have a reading for each: "0.41/0.44/1.62".
 */
export function isAbove(measured: unknown, limit: unknown): boolean | undefined {
  const each = String(measured ?? '').split('/')
  if (each.length > 1) {
    const found = each.map((one) => isAbove(one, limit))
    return found.includes(true) || (found.includes(undefined) ? undefined : false)
  }
  const [value, most] = [numberIn(measured), numberIn(limit)]
  if (!value || !most || /[>≥]/.test(most.sign)) return undefined
  if (value.sign === '>') return value.highest >= most.lowest || undefined
  if (value.sign === '≥') return value.highest > most.lowest || undefined
  if (value.sign) return value.highest <= most.lowest ? false : undefined
  return value.highest > most.lowest
}
