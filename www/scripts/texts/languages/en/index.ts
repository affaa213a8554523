import { device } from './device.ts'
import { fields } from './fields.ts'
import { general } from './general.ts'
import { schedule } from './schedule.ts'
import { session } from './session.ts'
import { shell } from './shell.ts'
import { words } from './words.ts'

/** British English: the source of every key. A key stands in one family only. */
export const families = { general, fields, schedule, device, session, shell }

export const english = {
  phrases: { ...general, ...fields, ...schedule, ...device, ...session, ...shell },
  words,
}

export type PhraseKey = keyof typeof english.phrases
export type WordKey = keyof typeof english.words
