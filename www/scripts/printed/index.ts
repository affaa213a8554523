import { htmlWords, phrases } from '#ground/texts/dictionary.ts'
import { packs } from '#ground/texts/packs.ts'
import { englishTexts, printDictionary, type Texts, wordMark } from './dictionary.ts'

export const codes = packs.map(({ code }) => code)

// The tables of texts are bound when they load. Here they hold the names of their texts, for every language to fill in.
for (const key of Object.keys(englishTexts)) {
  const [texts, name] = key.startsWith(wordMark) ? [htmlWords, key.slice(wordMark.length)] : [phrases, key]
  Object.assign(texts, { [name]: `\ue000${key}\ue001` })
}
const { printSet } = await import('./set.ts')

async function textsOf(code: string): Promise<{ own: Texts; setOnly: Texts }> {
  const language = await packs.find((pack) => pack.code === code)?.load?.()
  const { partial, dictionaryOnly, setOnly = {}, words = {}, ...families } = language ?? { partial: true }
  const own: Texts = Object.assign(
    { ...englishTexts },
    ...Object.values(families),
    Object.fromEntries(Object.entries<string>({ ...words }).map(([word, text]) => [wordMark + word, text])),
    dictionaryOnly,
  )
  return { own, setOnly }
}

/** The two files in which a language stands for pages that have none of our modules. */
export async function print(code: string): Promise<{ dictionary: string; set: string }> {
  const { own, setOnly } = await textsOf(code)
  return { dictionary: printDictionary(own, setOnly.PurchasedW3), set: printSet({ ...own, ...setOnly }) }
}

/** Some page words of a language. */
export async function pageWords(code: string, keys: readonly string[]): Promise<Texts> {
  const { own } = await textsOf(code)
  return Object.fromEntries(keys.map((key) => [key, own[wordMark + key] ?? '']))
}
