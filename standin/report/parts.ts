/** What a report is made of, in reading order. How it looks is the layout's matter. */

/** As on screen: a danger or failure, the lesser codes, what must be looked into, and what is in order. */
export type Tone = 'bad' | 'warn' | 'hint' | 'ask' | 'good'

export interface Picture {
  type: string
  bytes: Buffer
  /** Turned to the left, in degrees. */
  angle: number
}

export interface Line {
  label?: string
  text: string
  tone?: Tone | undefined
}

/** What the whole report comes to. */
export interface Verdict {
  label: string
  text: string
  tone: Tone
  /** What it rests on. */
  more: string
}

/** A cell with more than one text. Its tone fills the whole cell. */
export interface Cell {
  lines: Line[]
  tone?: Tone | undefined
  pictures?: Picture[]
}

/** A field of a form. */
export interface Box extends Line {
  label: string
  /** Twelfths of the form's width; the boxes of a row add up. */
  width: number
  /** A place to sign, with the stored signature where there is one. */
  signature?: Picture | 'by hand'
}

export interface Column {
  head: string
  unit?: string
  /** Title above neighbouring columns. */
  group?: string
  /** Takes the room that the others leave. */
  isWide?: boolean
}

export interface Table {
  title?: string
  columns: Column[]
  /** So narrow and long that it runs down the page twice. */
  isTwofold?: boolean
  /** So long that it stands at the end of the report. */
  isLast?: boolean
  /** A row with one cell is a title over the whole width. */
  rows: (string | Cell)[][]
}

export interface Form {
  form: string
  /** What the signer declares. */
  note?: string
  boxes: Box[]
}

export type Part =
  /** The beginning of a section; `wide` turns its pages on their side. */
  | { section: string; wide?: boolean; ownPage?: true }
  /** Asked for before the first section: a page for the head of the report, a list of its sections. */
  | { opening: 'cover' | 'contents' }
  | { heading: string }
  | Form
  | { table: Table }
  | { note: string; tone?: Tone }
  | { pictures: (Picture & { caption: string })[] }
