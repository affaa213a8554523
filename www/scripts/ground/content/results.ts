/** Tells what a record holds of the day of the test from what it says about the installation. */
import type { TableIdent } from '#config'
import type { Inspection, Test } from '#records'
import { layout } from './engine/control.ts'
import type { Field } from './engine/field.ts'
import type { Part } from './engine/part.ts'
import { forms } from './forms.ts'
import type { OptionList } from './options.ts'

const verdicts: readonly OptionList[] = ['checks', 'passFail', 'testButton']
/** Testers write their readings into fields with such a mark. */
const ofTester = /^kzr/

export const isResult = (field: Field, part: Part): boolean =>
  field.result ??
  (part.result ||
    ('of' in field && verdicts.includes(field.of)) ||
    [field.marks ?? []].flat().some((mark) => ofTester.test(mark)))

/** Results that no form shows as a field. */
const offForms = [
  'inspectionEndDate',
  'extraFailedLate',
  'blobStoreFileRef',
  'resultsRAW',
  'resultsJSONfile',
  'resultsRAWfile',
  'graphFolder',
  'aGraph',
  'vGraph',
  'oGraph',
] as const satisfies readonly (keyof Inspection | keyof Test | `extra${string}`)[]

/** A document's field on the form keeps the name that it was chosen under, the one beside it that of the stored file. */
const withFile = (name: string): string[] => (name.endsWith('FileOrig') ? [name, name.replace(/Orig$/, '')] : [name])

const namesWhere = (table: TableIdent, isWanted: (field: Field, part: Part) => boolean): string[] =>
  Object.entries(forms)
    .flatMap(([block, form]) => layout(Number(block), form))
    .flatMap(({ part, controls }) => controls.filter((one) => one.table === table && isWanted(one.field, part)))
    .flatMap(({ name }) => withFile(name))

/** Readings, verdicts and dates: what a record of the table loses when it is copied without results. */
export const resultFields = (table: TableIdent): ReadonlySet<string> => {
  const names = namesWhere(table, isResult)
  // One customer's printed forms have alternatives of some.
  return new Set([...names, ...names.map((name) => `${name}Other`), ...offForms])
}

/** The results that are measured, not chosen. */
export const readingFields = (table: TableIdent): string[] =>
  namesWhere(table, (field, part) => field.reads !== undefined && isResult(field, part))

/** What says that somebody has signed, and when. */
export const signatureFields = (table: TableIdent): ReadonlySet<string> =>
  new Set(namesWhere(table, ({ signature }) => signature === true))
