/**
 * Ids of controls that are bound to a record, joined by "*": `1*4*observationText*0*60*0`. A control of a form has the
 * parts up to `sequence`; a cell of a table goes on with the record of its row.
 */
const parts = [
  'updateRow',
  'table',
  'field',
  'entry',
  'block',
  'sequence',
  'record',
  'rowTag',
  'row',
  'column',
  'listValue',
] as const
type Part = (typeof parts)[number]
type FormPart = 'updateRow' | 'table' | 'field' | 'entry' | 'block' | 'sequence'
type Values = { [part in Part]?: string | number | null | undefined }

const formParts = 6

/** An empty part stays in its place, so that the parts behind it keep theirs. */
export function controlId(values: Values & Required<Pick<Values, FormPart>>): string {
  const last = parts.findLastIndex((part) => part in values)
  return parts
    .slice(0, last + 1)
    .map((part) => values[part] ?? '')
    .join('*')
}

export const partOf = (id: string, part: Part): string | undefined => id.split('*')[parts.indexOf(part)]
export const numberOf = (id: string, part: Part): number => Number.parseInt(partOf(id, part) ?? '', 10)

/** The same id with other values in some of its parts. */
export function withParts(id: string, changes: Values): string {
  const held = id.split('*')
  for (const [part, value] of Object.entries(changes)) held[parts.indexOf(part as Part)] = String(value ?? '')
  return held.join('*')
}

/** Controls of a form that end in "*mod" or "*other" have these words where a cell has its record. */
export const isRecordPart = (record: string | undefined): record is string =>
  record !== undefined && !['other', 'mod'].includes(record)

/** Whether the id belongs to a table: to a cell, or to the control of the dialog that edits it. */
export const isCellId = (id: string): boolean => isRecordPart(partOf(id, 'record'))
export const isFormId = (id: string): boolean => id.split('*').length === formParts

/** A radio button's id is that of its group and one part more. */
export const groupId = (id: string): string => id.split('*').slice(0, formParts).join('*')

/** The id without its last part: dialog controls ("*mod", "*other") and buttons extend the id of their control. */
export const withoutEnd = (id: string): string => id.slice(0, id.lastIndexOf('*'))
