import { decodeHTML } from '#base'
import { meaningOf, meaningsIn } from '#texts'
import table from './remarks.tsv?raw'

/** What people write in place of a reading. The login page does without it. */
export const remarks = [
  ...(['KZR5300rcdNotripOutcome', 'PATTestFailed'] as const),
  ...(['NotVerified', 'NotApplicable', 'Limitation'] as const),
  ...(['OK', 'Yes'] as const),
] as const

const remarkOf = meaningsIn<(typeof remarks)[number]>(table)

/** The phrase that a word stands for, be it a choice or a remark. */
export const wordOf = (text: unknown) => meaningOf(text) ?? remarkOf(text)

/** The phrase that a text begins with: "Failed to trip", "Not applicable (SELV)". */
export function openingOf(text: unknown): ReturnType<typeof wordOf> {
  const words = decodeHTML(String(text ?? ''))
    .trim()
    .split(/(?<=[\p{L}\p{N}])(?![\p{L}\p{N}])/u)
  return words.map((_, i) => wordOf(words.slice(0, words.length - i).join(''))).find(Boolean)
}
