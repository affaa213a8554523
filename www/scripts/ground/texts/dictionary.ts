import type { catalogue } from './languages/en/catalogue.ts'
import type { families, PhraseKey, WordKey } from './languages/en/index.ts'

export type { PhraseKey, WordKey }

type Phrases = Record<PhraseKey, string>
type Words = Record<WordKey, string>

/**
 * What a language must write, a file for each: every text that English has. A new English text does not compile until
 * each written language has it, too.
 */
export type Texts = {
  [Family in Exclude<keyof typeof families, 'links'>]: Record<keyof (typeof families)[Family], string>
} & {
  words: Words
  /** Schedules of inspections and their helps, by the keys that stand beside the English texts in their tables */
  schedule: Readonly<Record<string, string>>
  /** Findings that are offered with the items of a schedule, by the keys of their table */
  standardPhrases: Readonly<Record<string, string>>
  /** Texts of the printed dictionary file that no screen shows */
  catalogue: Record<keyof typeof catalogue, string>
}

interface Extras {
  /** Where the language has addresses, articles or videos of its own */
  links?: Partial<Record<keyof (typeof families)['links'], string>>
  /** What both printed files say otherwise than the app */
  dictionaryOnly?: Readonly<Record<string, string>>
  /** The same for the set of constants alone. A key is a phrase, or a table and its entry. */
  setOnly?: Readonly<Record<string, string>>
}

export type Language = Texts & Extras & { partial?: undefined }

/** A variant of English, or a language that is still being written: English stands where it has no text. */
export type PartialLanguage = { [Family in keyof Texts]?: Partial<Texts[Family]> } & Extras & { partial: true }

/** The texts of the chosen language, filled by `loadTexts` before anything reads them. */
export const phrases = {} as Phrases
export const htmlWords = {} as Words
