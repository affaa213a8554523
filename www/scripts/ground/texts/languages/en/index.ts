/*
 * Gathers the English text modules into a single lookup object and derives the key types from
 * them. The families object drives both sides: its values are merged into one flat phrase table at
 * load time, and its type yields the union of phrase keys, so listing a family there extends the
 * two together. The words module stays out of that merge and is exported beside the phrases with a
 * key type of its own, so the same key may occur in both without a clash.
 */
import { admin } from './admin.ts'
import { alerts } from './alerts.ts'
import { appliances } from './appliances.ts'
import { assets } from './assets.ts'
import { automaticObservations } from './automatic-observations.ts'
import { captions } from './captions.ts'
import { contacts } from './contacts.ts'
import { device } from './device.ts'
import { dialogs } from './dialogs.ts'
import { fields } from './fields.ts'
import { help } from './help.ts'
import { helpDesk } from './help-desk.ts'
import { installation } from './installation.ts'
import { links } from './links.ts'
import { messages } from './messages.ts'
import { names } from './names.ts'
import { progress } from './progress.ts'
import { questions } from './questions.ts'
import { reports } from './reports.ts'
import { savedJobs } from './saved-jobs.ts'
import { screens } from './screens.ts'
import { session } from './session.ts'
import { shell } from './shell.ts'
import { testRecords } from './test-records.ts'
import { testers } from './testers.ts'
import { uploads } from './uploads.ts'
import { words } from './words.ts'

/** British English: the source of every key. A key stands in one family only; a new family is listed here. */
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
  admin,
  dialogs,
  progress,
  reports,
  savedJobs,
  automaticObservations,
  testers,
  testRecords,
  assets,
  appliances,
  help,
  helpDesk,
  contacts,
  installation,
  links,
  uploads,
  fields,
}

/**
 * The condition is true for any type; it is there to make TypeScript apply keyof to each member of
 * a union separately. Plain keyof on a union gives only the keys that all members share: for
 * contacts and device that is never, while this form gives 'AllContacts', 'DeviceStorageFull' and
 * the rest of both.
 */
type KeyOf<Family> = Family extends unknown ? keyof Family : never
/**
 * Indexing the type of families by its own keys gives the union of the family types, which KeyOf
 * turns into the union of their property names. Family names such as 'help' are not phrase keys by
 * this route, and neither are the keys of words.
 */
export type PhraseKey = KeyOf<(typeof families)[keyof typeof families]>
export type WordKey = keyof typeof words

/**
 * Merging into a fresh object leaves the families themselves unchanged. Object.assign copies in
 * the order in which families lists them, so if two families had the same key, the later one would
 * replace the earlier text without an error: a key in both shell and fields would end up with the
 * text from fields. The cast is needed because spreading an array into Object.assign loses the key
 * types; the compiler takes it on trust and does not check that each value is a string.
 */
export const english = {
  phrases: Object.assign({}, ...Object.values(families)) as Record<PhraseKey, string>,
  words,
}
