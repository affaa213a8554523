/** JSON text with a large table in it. Read in one go, its rows would keep the page from answering the user. */
import { breathe } from '../base/index.ts'

export interface LongText {
  /** The text without the rows that were taken out of it: still JSON. */
  text: string
  /** The member that lost its first rows, and those rows. */
  name?: string
  rows?: unknown[]
}

/** Characters that are read at a time: some milliseconds of work. */
const piece = 500_000

/** A record up to its first list of records, and the name of that list. */
const head = /^\{[^[{]*"(\w+)":\[(?=\{)/

/** Takes the rows out of a text while it arrives. */
export async function receive(parts: AsyncIterable<string> | Iterable<string>): Promise<LongText> {
  const rows: unknown[] = []
  let start: string | undefined
  let name: string | undefined
  let text = ''
  let limit = piece
  for await (const part of parts) {
    text += part
    if (text.length < limit) continue
    limit *= 2
    if (start === undefined) {
      ;[start = '', name] = head.exec(text) ?? []
      text = text.slice(start.length)
    }
    const gap = name ? text.lastIndexOf('},{') + 1 : 0
    if (gap === 0) continue
    try {
      for (const row of JSON.parse(`[${text.slice(0, gap)}]`)) rows.push(row)
    } catch {
      // The gap lies inside a row: brackets close only between two of them.
      continue
    }
    text = text.slice(gap + 1)
    limit = piece
    await breathe()
  }
  return rows.length > 0 ? { text: start + text, name, rows } : { text: (start ?? '') + text }
}

/** What `JSON.parse` gives for the text as it was sent. */
export function decode({ text, name, rows }: LongText): unknown {
  const value = JSON.parse(text)
  if (name && rows) value[name] = rows.concat(value[name])
  return value
}

function* piecesOf(text: string): Generator<string> {
  for (let from = 0; from < text.length; from += piece) yield text.slice(from, from + piece)
}

export const readJSON = async (text: string): Promise<unknown> => decode(await receive(piecesOf(text)))
