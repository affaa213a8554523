import { html, type Markup } from '#base'
import { controlTemplate } from '#config'
import { phrases } from '#texts'
import { optionsOf } from '../options.ts'
import type { Column } from './column.ts'
import { unitOf } from './definition.ts'
import { kindOf, kinds, labelOf } from './kinds.ts'

/** The editor of a column's cells. */
export interface CellEditor {
  /** Template of the control, which tells how a chosen value is written back. */
  keyValue: number
  /** Markup: {0} stands for the cell's text, {1} for its id. Empty where the list is made when the editor opens. */
  keyName: string
  /** Title of the dialog. */
  keyOther: string
  unit: string
}

/** Columns that no editor changes: buttons, counts and what has a dialog of its own. */
const isEdited = (column: Column): boolean => !('shown' in column || 'filled' in column || 'tick' in column)

const entry = (number: number, value: string, text: string, more = ''): Markup =>
  html`<li id="li${number}" class="outcome-select${more}" data-value="${value}">${text}</li>`

function control(column: Column): Markup {
  const marks = ['kitecontrol', 'saveControl', column.must && 'noBlank', column.marks].flat().filter(Boolean).join(' ')
  if ('area' in column) return html`<textarea id="{1}*mod" class="${marks}" rows="4" maxlength="4000">{0}</textarea>`
  if ('list' in column || 'outcome' in column) {
    const list = optionsOf('list' in column ? column.of : 'outcomes')
    const other = 'list' in column && column.other
    // The blank entry clears the field.
    return html`<ul id="{1}*mod" class="${marks}${other && ' OtherCnt'}">${entry(0, ' ', '', ' blankLi')}${list.map(
      ({ value, text }, i) => entry(i + 1, value, text),
    )}${other && entry(list.length + 1, '', phrases.OtherValue, ' other')}</ul>`
  }
  return html`<input type="text" id="{1}*mod" class="${marks}" value="{0}" maxlength="${column.max ?? 50}">`
}

export const editorOf = (column: Column): CellEditor => ({
  keyValue: controlTemplate['outcome' in column ? 'dropSQLLgTemp' : kinds[kindOf(column)].template],
  keyName: isEdited(column) ? control(column).toString() : '',
  keyOther: phrases[labelOf(column)],
  unit: unitOf(column),
})
