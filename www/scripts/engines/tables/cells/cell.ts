import { decodeHTML, type Markup } from '#base'
import type { ControlDefinition } from '#content'
import type { Loaded, Outcomes, Row, TableKind } from '../kind.ts'
import type { Setting } from '../setting.ts'

/** Classes of the parts of a column's cells. */
export interface CellClasses {
  td?: string
  div?: string
  hideSpan?: string
  kiteSpan?: string
  img?: string
  a?: string
  btn?: string
  form?: string
  textarea?: string
  tableCssClass?: string
}

/** What the cells of one table have in common. */
export interface TableContext {
  kind: TableKind
  loaded: Loaded
  setting: Setting
  block: number
  /** Rows, menus and buttons are offered only when their owner is part of the page. */
  offers: (action?: string) => boolean
  /** Whether an item of a schedule can have several observations, each on a line of its own. */
  takesMore: boolean
}

export interface Cell {
  table: TableContext
  column: ControlDefinition
  classes: CellClasses
  /** Classes of the control, made once per column. */
  controlClass: string
  row: Row
  recordID: string
  /** Id of the control: leads saves, the editor and the testers to record and field. */
  id: string
  outcomes: Outcomes
}

export type Renderer = (cell: Cell) => Markup

/** The text of the column's field; nothing gives the empty text. */
export const getValue = ({ entryField }: Pick<ControlDefinition, 'entryField'>, row: Row): string => {
  const value = row[entryField]
  return value === null || value === undefined || value === '' ? '' : decodeHTML(String(value))
}

/** The first characters of a long text and " ..."; characters are counted as they are shown. */
export const shorten = (text: string, length: number | undefined): string =>
  length !== undefined && text.length > length ? `${text.slice(0, length)} ...` : text

/** A part of a "*"-joined id: a name that holds a "*" must not shift the others. */
export const idPart = (value: unknown): string => decodeHTML(String(value ?? '')).replaceAll('*', '·')
