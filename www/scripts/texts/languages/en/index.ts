import { fields } from './fields.ts'
import { general } from './general.ts'
import { schedule } from './schedule.ts'
import { words } from './words.ts'

/** British English: the source of every key. A key stands in one family only. */
export const families = { general, fields, schedule }

export const english = {
  phrases: { ...general, ...fields, ...schedule },
  words,
}

export type PhraseKey = keyof typeof english.phrases
export type WordKey = keyof typeof english.words
