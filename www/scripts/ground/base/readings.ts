import { decodeHTML } from './html.ts'

/** A tester shows ">999" for what is beyond its range, "<0.05" for what is below it. */
const reading = /^([<>]?)\s*([-+]?(?:\d+(?:[.,]\d+)?|[.,]\d+)(?:e[-+]?\d+)?)/i
/** "1 620" is one number to its reader. */
const digitsTogether = (text: string): string => text.replace(/(?<=\d)\s+(?=\d)/g, '')
/** "1.2 kΩ" */
const prefixed = /\d\s*([kKM])\s*(?:Ω|ohms?)?$/
const factors: Readonly<Record<string, number>> = { k: 1e3, K: 1e3, M: 1e6 }
const thousands = /^[1-9]\d{0,2},\d{3}$/

/** The number at the start of a reading; "N/A", "LIM" and nothing have none. */
function numberIn(value: unknown): { sign: string; lowest: number; highest: number } | undefined {
  const typed = digitsTogether(decodeHTML(String(value ?? '')).trim())
  const [, sign = '', text = ''] = reading.exec(typed) ?? []
  if (!text) return undefined
  const factor = factors[prefixed.exec(typed)?.[1] ?? '']
  const number = Number(text.replace(',', '.')) * (factor ?? 1)
  if (factor) return { sign, lowest: number, highest: number }
  // "1,250" is more than a thousand to some people, little more than one to others.
  return { sign, lowest: number, highest: thousands.test(text) ? Number(text.replace(',', '')) : number }
}

/** Whether a reading is above its limit, both as they were typed or stored. Nothing when that cannot be told. */
export function isAbove(measured: unknown, limit: unknown): boolean | undefined {
  const [value, most] = [numberIn(measured), numberIn(limit)]
  if (!value || !most || most.sign) return undefined
  if (value.sign === '>') return value.highest >= most.lowest || undefined
  if (value.sign === '<') return value.highest <= most.lowest ? false : undefined
  return value.highest > most.lowest
}
