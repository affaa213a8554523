import type { controlTemplate } from '#config'
import type { PhraseKey } from '#texts'
import type { Field } from './field.ts'

type KindsOf<F> = F extends F ? Exclude<keyof F, keyof import('./field.ts').Look | 'of' | 'other' | 'full'> : never
export type Kind = KindsOf<Field>

/** Per kind: how the record keeps the value (fourth element of a control id) and which control edits a table cell. */
export const kinds: Record<Kind, { entry: number; template: keyof typeof controlTemplate }> = {
  text: { entry: 0, template: 'textSmTemp' },
  area: { entry: 0, template: 'textMLTemp' },
  number: { entry: 1, template: 'textSmTemp' },
  date: { entry: 4, template: 'dateTemp' },
  tick: { entry: 3, template: 'checkBoxTemp' },
  list: { entry: 0, template: 'dropSQLSmTemp' },
  filled: { entry: 0, template: 'dropLoadTemp' },
  outcome: { entry: 1, template: 'dropSQLLgTemp' },
  radio: { entry: 5, template: 'radioListTemp' },
  ticks: { entry: 6, template: 'checkBoxListTemp' },
  image: { entry: 2, template: 'imageTemp' },
  file: { entry: 0, template: 'fileTemp' },
  hidden: { entry: 0, template: 'nothingTemp' },
  shown: { entry: 0, template: 'labelTemp' },
}

export function kindOf(field: Field): Kind {
  for (const kind in kinds) if (kind in field) return kind as Kind
  throw new Error(`A field without a kind: ${JSON.stringify(field)}`)
}

export const labelOf = (field: Field): PhraseKey =>
  (field as Partial<Record<Kind, PhraseKey>>)[kindOf(field)] as PhraseKey
