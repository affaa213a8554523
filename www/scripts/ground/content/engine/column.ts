import type { Mark } from '#config'
import type { PhraseKey } from '#texts'
import type { Field } from './field.ts'
import type { JobTypes } from './job-types.ts'

/** How a cell shows its value; the tables have one renderer for each. */
export type CellKind =
  /** Opens the cell editor. */
  | 'value'
  | 'date'
  | 'tick'
  | 'label'
  | 'order'
  /** The name of a linked record, kept with its id. */
  | 'rcd'
  | 'template'
  | 'contact'
  /** Leads to a record's page: the column names it, the value is what is counted there. */
  | 'count'
  | 'button'
  | 'actions'
  // Observations and schedule items
  | 'outcome'
  | 'location'
  | 'photo'
  | 'scheduleItem'
  | 'observationText'
  | 'observationNumber'
  | 'scheduleNumber'
  // Jobs, RCDs, appliance tests, test groups
  | 'certificateNumber'
  | 'jobAddress'
  | 'jobType'
  | 'circuitsOfRCD'
  | 'testDate'
  | 'testVerdict'
  | 'applianceImage'
  | 'applianceVerdict'
  | 'applianceName'
  | 'applianceDate'
  | 'groupDescription'
  | 'groupDate'

/** A field as a column. What it does not say follows from the kind of field. */
export type Column = Field & {
  /** The record's field, where a table has two columns for it. */
  shows?: string
  cell?: CellKind
  /** Markers by which a column is shown or hidden and its cells are recognised. */
  marker?: Mark
  /** Class of what a click on the cell does. */
  routine?: string
  /** Caption of a button or count: a phrase, or the classes of an icon. */
  caption?: PhraseKey | `icon-${string}`
  /** Class of the cell's element. */
  look?: string
}

export interface ColumnGroup {
  /** Stands above the group's columns where the table has a row for it. */
  title?: PhraseKey
  only?: JobTypes
  except?: JobTypes
  fields: object
}

/** A table of records, column by column. */
export interface Table {
  tables: readonly number[]
  places?: Readonly<Record<string, number>>
  groups: () => readonly ColumnGroup[]
  /** Cells open the editor. */
  edited?: true
}
