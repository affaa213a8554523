import { alerts } from './alerts.ts'
import { automaticObservations } from './automaticObservations.ts'
import { captions } from './captions.ts'
import { device } from './device.ts'
import { dialogs } from './dialogs.ts'
import { fields } from './fields.ts'
import { general } from './general.ts'
import { help } from './help.ts'
import { messages } from './messages.ts'
import { progress } from './progress.ts'
import { questions } from './questions.ts'
import { savedJobs } from './savedJobs.ts'
import { schedule } from './schedule.ts'
import { session } from './session.ts'
import { shell } from './shell.ts'
import { testers } from './testers.ts'
import { words } from './words.ts'

/** British English: the source of every key. A key stands in one family only. */
export const families = {
  general,
  help,
  testers,
  captions,
  alerts,
  questions,
  messages,
  dialogs,
  progress,
  savedJobs,
  automaticObservations,
  fields,
  schedule,
  device,
  session,
  shell,
}

export const english = {
  phrases: {
    ...general,
    ...help,
    ...testers,
    ...captions,
    ...alerts,
    ...questions,
    ...messages,
    ...dialogs,
    ...progress,
    ...savedJobs,
    ...automaticObservations,
    ...fields,
    ...schedule,
    ...device,
    ...session,
    ...shell,
  },
  words,
}

export type PhraseKey = keyof typeof english.phrases
export type WordKey = keyof typeof english.words
