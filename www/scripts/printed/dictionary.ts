import { catalogue } from '#ground/texts/languages/en/catalogue.ts'
import { english } from '#ground/texts/languages/en/index.ts'
import { scheduleTexts, standardPhrases } from './english.ts'
import { quoted } from './literals.ts'

export type Texts = Record<string, string>

export const wordMark = 'words.'

/** By the keys of the phrases; page words have a mark in front. */
export const englishTexts: Texts = {
  ...scheduleTexts,
  ...standardPhrases,
  ...english.phrases,
  ...catalogue,
  ...Object.fromEntries(Object.entries(english.words).map(([key, text]) => [wordMark + key, text])),
}

/** "_" before digits before letters, whatever their case. One pair stands the other way round, as it always has. */
const place = (key: string): string =>
  (key === 'HowToAzureRQM550' ? 'HowToAzureP' : key).toLowerCase().replaceAll('_', '!')

const inOrder = (a: string, b: string): number => (place(a) < place(b) ? -1 : 1)

/** Shown in a box of the browser's own, which would show an entity as it stands. */
const plainQuestions = ['HVDeleteTestfromDeviceQ', 'HVOverwritedataQ', 'HVStartNewTestQ', 'HVStreamComplete']

/** The phrase dictionary of a language: each text in a line of its own. Some languages close theirs with one more name. */
export function printDictionary(texts: Texts, purchasedW3?: string): string {
  const keys = Object.keys(englishTexts)
  const line = (name: string, key: string): string => {
    const text = quoted(texts[key] ?? '')
    return `var ${name} =${plainQuestions.includes(key) ? text.replaceAll('&apos;', "'") : text};\n`
  }
  const phrases = keys.filter((key) => !key.startsWith(wordMark)).sort(inOrder)
  const words = keys.flatMap((key) => (key.startsWith(wordMark) ? [key.slice(wordMark.length)] : [])).sort(inOrder)
  return [
    ...phrases.map((key) => line(`$_${key}_$`, key)),
    ...words.map((word) => line(`_$${word}$_`, wordMark + word)),
    ...(purchasedW3 ? [`var _PurchasedW3_ =${quoted(purchasedW3)};\n`] : []),
  ].join('')
}
