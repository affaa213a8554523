import { decodeHTML } from '#base'
import table from './stored-words.tsv?raw'
import { isSameEdition } from './tables/editions.ts'

/** Choices that a record keeps in the words of whoever made them. A colleague may read it in another language. */
const choices = [
  ...(['Dwelling', 'OnStreet', 'CommercialAndIndus', 'FuelFillingStation'] as const),
  ...(['Pass', 'Fail', 'Skip'] as const),
  'HVIncomplete',
  'Spare',
] as const

/** What people write in place of a reading. */
const remarks = [
  ...(['KZR5300rcdNotripOutcome', 'PATTestFailed'] as const),
  ...(['NotVerified', 'NotApplicable', 'Limitation'] as const),
  ...(['OK', 'Yes'] as const),
] as const

export const storedWords = [...choices, ...remarks] as const

type StoredWord = (typeof storedWords)[number]

const plain = (stored: unknown): string =>
  decodeHTML(String(stored ?? ''))
    .trim()
    .toLowerCase()

/**
 * Each line is a phrase and how the languages say it, or said it once: `languages.test.ts` writes the table, so that none
 * need be loaded. It leaves in place what people say besides, such as "Not tested".
 */
const meanings = new Map(
  table
    .trim()
    .split('\n')
    .flatMap((line) => {
      const [key, ...words] = line.split('\t')
      return words.map((word) => [plain(word), key as StoredWord] as const)
    }),
)

/** The phrase that a stored word stands for, in whichever language. */
export const meaningOf = (stored: unknown): StoredWord | undefined => meanings.get(plain(stored))

/** The phrase that a text begins with: "Failed to trip", "Not applicable (SELV)". */
export function openingOf(stored: unknown): StoredWord | undefined {
  const words = plain(stored).split(/(?<=[\p{L}\p{N}])(?![\p{L}\p{N}])/u)
  return words.map((_, i) => meanings.get(words.slice(0, words.length - i).join(''))).find(Boolean)
}

const isEdition = (stored: unknown): boolean => /^BS 7671\b/.test(String(stored))

/** Whether two stored texts say the same, each in its own language. */
export function isSameWord(one: unknown, other: string): boolean {
  if (plain(one) === plain(other)) return true
  if (isEdition(one) && isEdition(other)) return isSameEdition(one, other)
  const meaning = meaningOf(one)
  return choices.some((choice) => choice === meaning) && meaning === meaningOf(other)
}
