import type { PhraseKey, WordKey } from './languages/en/index.ts'

export type { PhraseKey, WordKey }
export type Phrases = Record<PhraseKey, string>
export type Words = Record<WordKey, string>

/** What a language file holds. What it leaves out is shown in English. */
export interface Language {
  /** Still being translated. */
  partial?: true
  phrases: Partial<Phrases>
  words: Partial<Words>
  /** Schedules of inspections, by the keys that stand beside the English texts in their tables. */
  schedule?: Readonly<Record<string, string>>
}

/** The texts of the chosen language, filled by `loadTexts` before anything reads them. */
export const phrases = {} as Phrases
export const htmlWords = {} as Words
