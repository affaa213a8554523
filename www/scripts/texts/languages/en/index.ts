/*
 * Joins the English text families into the one flat table that loadTexts copies into the shared
 * phrases, with the single words kept apart. The chosen language is laid over it afterwards, so
 * what stands here is also the fallback for texts not yet translated. The families stay available
 * by name as well, and a new one has to be entered in both objects.
 */
import { alerts } from './alerts.ts'
import { appliances } from './appliances.ts'
import { automaticObservations } from './automaticObservations.ts'
import { captions } from './captions.ts'
import { device } from './device.ts'
import { dialogs } from './dialogs.ts'
import { fields } from './fields.ts'
import { help } from './help.ts'
import { helpDesk } from './helpDesk.ts'
import { links } from './links.ts'
import { messages } from './messages.ts'
import { names } from './names.ts'
import { progress } from './progress.ts'
import { questions } from './questions.ts'
import { savedJobs } from './savedJobs.ts'
import { screens } from './screens.ts'
import { session } from './session.ts'
import { shell } from './shell.ts'
import { testers } from './testers.ts'
import { testRecords } from './testRecords.ts'
import { words } from './words.ts'

/** British English: the source of every key. A key stands in one family only. */
export const families = {
  shell,
  session,
  device,
  names,
  screens,
  captions,
  alerts,
  questions,
  messages,
  dialogs,
  progress,
  savedJobs,
  automaticObservations,
  testers,
  testRecords,
  appliances,
  help,
  helpDesk,
  links,
  fields,
}

/**
 * The spreads run in order, so if two families held the same key, the later would silently win.
 */
export const english = {
  phrases: {
    ...shell,
    ...session,
    ...device,
    ...names,
    ...screens,
    ...captions,
    ...alerts,
    ...questions,
    ...messages,
    ...dialogs,
    ...progress,
    ...savedJobs,
    ...automaticObservations,
    ...testers,
    ...testRecords,
    ...appliances,
    ...help,
    ...helpDesk,
    ...links,
    ...fields,
  },
  words,
}

/**
 * Derived from the table itself: a key added to or removed from a family changes this type with
 * it.
 */
export type PhraseKey = keyof typeof english.phrases
export type WordKey = keyof typeof english.words
