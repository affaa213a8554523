import { htmlWords, phrases } from '#ground/texts/dictionary.ts'
import { loadTexts } from '#ground/texts/language.ts'
import { catalogue } from '#ground/texts/languages/en/catalogue.ts'
import { packs } from '#ground/texts/packs.ts'
import { printDictionary, type Texts, wordMark } from './dictionary.ts'

const renamed = (texts: object, name: (key: string) => string | undefined): Texts =>
  Object.fromEntries(
    Object.entries<string>({ ...texts }).flatMap(([key, text]) => {
      const other = name(key)
      return other === undefined ? [] : [[other, text]]
    }),
  )

export const codes = packs.map(({ code }) => code)

/**
 * The two files in which a language stands for pages without modules. Tables are bound when they load, so this works
 * once in each copy of the modules.
 */
export async function print(code: string): Promise<{ dictionary: string; set: string }> {
  const language = await packs.find((pack) => pack.code === code)?.load?.()
  const { partial, setOnly = {}, words = {}, ...families } = language ?? { partial: true }
  const own: Texts = Object.assign(
    renamed(words, (key) => wordMark + key),
    ...Object.values(families),
  )

  await loadTexts(code)
  const isWord = (key: string): boolean => key.startsWith(wordMark)
  const isEntry = (key: string): boolean => key.includes('.') && !isWord(key)
  const ofSet = { ...own, ...renamed(setOnly, (key) => (isEntry(key) ? undefined : key)) }
  Object.assign(phrases, catalogue, ofSet)
  Object.assign(
    htmlWords,
    renamed(ofSet, (key) => (isWord(key) ? key.slice(wordMark.length) : undefined)),
  )
  const { printSet } = await import('./set.ts')
  return {
    dictionary: printDictionary(own),
    set: printSet(renamed(setOnly, (key) => (isEntry(key) ? key : undefined))),
  }
}
