import { decodeHTML } from '#base'
import table from './stored-words.tsv?raw'
import { isSameEdition } from './tables/editions.ts'

/** Choices that a record keeps in the words of whoever made them. A colleague may read it in another language. */
export const storedWords = [
  ...(['Dwelling', 'OnStreet', 'CommercialAndIndus', 'FuelFillingStation'] as const),
  ...(['Pass', 'Fail', 'Skip'] as const),
  'HVIncomplete',
] as const

const plain = (stored: unknown): string =>
  decodeHTML(String(stored ?? ''))
    .trim()
    .toLowerCase()

/**
 * Each line of such a table is a phrase and how the languages say it, or said it once: `languages.test.ts` writes it, so
 * that none need be loaded. It leaves in place what people say besides, such as "Not tested".
 */
export function meaningsIn<Phrase extends string>(words: string): (stored: unknown) => Phrase | undefined {
  const meanings = new Map(
    words
      .trim()
      .split('\n')
      .flatMap((line) => {
        const [key, ...said] = line.split('\t')
        return said.map((word) => [plain(word), key as Phrase] as const)
      }),
  )
  return (stored) => meanings.get(plain(stored))
}

/** The phrase that a stored word stands for, in whichever language. */
export const meaningOf = meaningsIn<(typeof storedWords)[number]>(table)

const isEdition = (stored: unknown): boolean => /^BS 7671\b/.test(String(stored))

/** Whether two stored texts say the same, each in its own language. */
export function isSameWord(one: unknown, other: string): boolean {
  if (plain(one) === plain(other)) return true
  if (isEdition(one) && isEdition(other)) return isSameEdition(one, other)
  const meaning = meaningOf(one)
  return meaning !== undefined && meaning === meaningOf(other)
}
