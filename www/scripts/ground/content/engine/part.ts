import type { Markup } from '#base'
import type { Mark } from '#config'
import type { PhraseKey } from '#texts'
import type { FieldsOf } from './field.ts'
import type { JobTypes } from './job-types.ts'

/**
 * A group of fields under one heading. Forms and tables are made of parts, so a field added to a part appears on
 * the form, in the table and in the cell editor at once.
 */
export interface Part<Rec = Record<string, unknown>> {
  title?: PhraseKey
  /** Class by which a rule of the forms shows or hides the whole part, such as "jsSolar". */
  marks?: Mark
  /** Id of an element around the part that other code puts in or takes out. */
  id?: string
  /** Id of the heading, where a rule finds the part by it. */
  titleId?: string
  only?: JobTypes
  except?: JobTypes
  /** All its fields are results, but those that say otherwise. */
  result?: true
  /** Text under the heading. */
  note?: PhraseKey
  /** A phrase with markup of its own, such as an alert that can be closed. */
  help?: { only?: JobTypes; text: PhraseKey }
  fields: FieldsOf<Rec>
  /** What the part holds besides fields, drawn after them. */
  extra?: (jobType: number, block: number) => Markup
}

/** A block of bound controls. */
export interface Form {
  /** Tables whose records fill the block. A field belongs to the first of them that has it. */
  tables: readonly number[]
  /** Places that other code knows by number; all other fields are numbered around them. */
  places?: Readonly<Record<string, number>>
  /** Read when the block is first drawn. */
  parts: () => readonly Part[]
}
