/** A form as it reads on paper: its parts, their labels and what the records hold. */
import { dateToDisplay, decodeHTML } from '#base'
import { phrases } from '#texts'
import { layout } from './engine/control.ts'
import { unitOf } from './engine/definition.ts'
import type { Field } from './engine/field.ts'
import { applies } from './engine/job-types.ts'
import { type Kind, kindOf, labelOf } from './engine/kinds.ts'
import { forms } from './forms.ts'
import { optionsOf } from './options.ts'

export interface PrintedPart {
  title: string
  /** What the signer declares. */
  note: string
  fields: { label: string; text: string; isLong: boolean }[]
}

const notPrinted: readonly Kind[] = ['hidden', 'image', 'file']

function textOf(field: Field, value: unknown): string {
  const text = decodeHTML(String(value ?? '')).trim()
  if (!text) return ''
  if ('tick' in field) return text === 'true' ? phrases.Yes : phrases.No
  if ('date' in field) return dateToDisplay(text)
  if ('ticks' in field) return text.replaceAll(';', ', ')
  const chosen = 'of' in field ? optionsOf(field.of).find((option) => String(option.value) === text)?.text : undefined
  const unit = /\d$/.test(chosen ?? text) ? unitOf(field) : ''
  return `${chosen ?? text} ${unit}`.trim()
}

/** `read` gives a field's stored value by its table and name. What is empty is left out. */
export function printedForm(
  block: number,
  jobType: number,
  read: (table: number, name: string) => unknown,
): PrintedPart[] {
  const form = forms[block]
  return (form ? layout(block, form) : [])
    .filter(({ part }) => applies(part, jobType))
    .map(({ part, controls }) => ({
      title: part.title ? phrases[part.title] : '',
      note: part.note ? phrases[part.note] : '',
      fields: controls
        .filter(({ field }) => applies(field, jobType) && !notPrinted.includes(kindOf(field)))
        .map(({ field, table, name }) => ({
          label: phrases[labelOf(field)],
          text: textOf(field, read(table, name)),
          isLong: 'area' in field || 'ticks' in field,
        }))
        .filter(({ text }) => text),
    }))
    .filter(({ fields }) => fields.length > 0)
}
