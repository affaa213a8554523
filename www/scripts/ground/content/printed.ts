/** Forms and tables as they read on paper: their parts, the labels of the fields and what the records hold. */
import { dateToDisplay, decodeHTML } from '#base'
import { phrases } from '#texts'
import type { Column } from './engine/column.ts'
import { layout } from './engine/control.ts'
import { unitOf } from './engine/definition.ts'
import type { Field, Width } from './engine/field.ts'
import { applies } from './engine/job-types.ts'
import { justify } from './engine/justify.ts'
import { type Kind, kindOf, labelOf } from './engine/kinds.ts'
import { widthOf } from './engine/markup.ts'
import { forms } from './forms.ts'
import { choiceText, type OptionList } from './options.ts'
import { tables } from './tables.ts'

export interface PrintedField {
  name: string
  table: number
  label: string
  text: string
  /** The fields of a row add up to 12. */
  width: Width
  isLong: boolean
}

export interface PrintedPart {
  title: string
  /** What the signer declares. */
  note: string
  fields: PrintedField[]
}

/** Of a document its name is printed. */
const notPrinted: readonly Kind[] = ['hidden', 'image']

const listOf = (field: Field): OptionList | undefined => ('of' in field ? field.of : undefined)

/** Without its unit. A box that is not ticked is as empty on paper. */
function textOf(field: Field, value: unknown): string {
  const text = decodeHTML(String(value ?? '')).trim()
  if ('tick' in field) return text === 'true' ? phrases.Yes : ''
  if ('date' in field) return dateToDisplay(text)
  if ('ticks' in field) return text.replaceAll(';', ', ')
  const list = listOf(field)
  return list ? choiceText(list, text) : text
}

const withUnit = (text: string, unit: string): string => (/\d$/.test(text) ? `${text} ${unit}`.trim() : text)

/** `read` gives a field's stored value by its table and name. What is empty is left out. */
export function printedForm(
  block: number,
  jobType: number,
  read: (table: number, name: string) => unknown,
): PrintedPart[] {
  const form = forms[block]
  return (form ? layout(block, form) : [])
    .filter(({ part }) => applies(part, jobType))
    .map(({ part, controls }) => {
      const filled = controls
        .filter(({ field }) => applies(field, jobType) && !notPrinted.includes(kindOf(field)) && !field.steers)
        .map((control) => ({ ...control, value: read(control.table, control.name) }))
        .filter(({ field, value }) => textOf(field, value))
      const widths = justify(filled.map(({ field }) => widthOf(field)))
      return {
        title: part.title ? phrases[part.title] : '',
        note: part.note ? phrases[part.note] : '',
        fields: filled.map(({ field, name, table, value }, i) => ({
          name,
          table,
          label: phrases[labelOf(field)],
          text: withUnit(textOf(field, value), unitOf(field)),
          width: widths[i] as Width,
          isLong: 'area' in field || 'ticks' in field,
        })),
      }
    })
    .filter(({ fields }) => fields.length > 0)
}

export interface PrintedColumn {
  name: string
  head: string
  unit: string
  /** Title of the group that it stands in. */
  group: string
  /** Classes by which the columns of a table on screen are told apart. */
  marks: string
  text(value: unknown): string
}

/** The fields of a table, or of a form of which there are many records, as columns. */
export const printedColumns = (block: number, jobType: number): PrintedColumn[] =>
  (tables[block]?.groups() ?? forms[block]?.parts() ?? [])
    .filter((group) => applies(group, jobType))
    .flatMap(({ title, fields }) =>
      Object.entries(fields as Record<string, Column>)
        .filter(([, column]) => applies(column, jobType) && !notPrinted.includes(kindOf(column)))
        .filter(([, { cell = '' }]) => cell !== 'button' && cell !== 'actions')
        .map(([name, column]) => ({
          name,
          head: phrases[column.head ?? labelOf(column)],
          unit: unitOf(column),
          group: title ? phrases[title] : '',
          marks: [column.marks, column.marker].flat().join(' '),
          text: (value) => textOf(column, value),
        })),
    )
