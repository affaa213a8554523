/** JSON text with a large table in it. Read in one go, its rows would keep the page from answering the user. */
import { breathe } from '#base'

export interface LongText {
  /** The text without what was taken out of it: still JSON. */
  text: string
  /** The member that lost its beginning, and that beginning: rows, or parts of a text that is JSON itself. */
  name?: string
  taken?: unknown[]
}

/** Characters read at a time: a few milliseconds of work. In longer texts each costs engines several times more. */
const piece = 50_000

/** A record up to its first list of records or its first JSON text, with the name of that member. */
const head = /^\{[^[{]*"(\w+)":([["])(?=\{)/

/** A fast line brings millions of characters at once. */
async function* piecesOf(parts: AsyncIterable<string> | Iterable<string>): AsyncGenerator<string> {
  for await (const part of parts)
    for (let from = 0; from < part.length; from += piece) yield part.slice(from, from + piece)
}

/** Reads the beginning of a large member while the text arrives. */
export async function receive(parts: AsyncIterable<string> | Iterable<string>): Promise<LongText> {
  const taken: unknown[] = []
  let start: string | undefined
  let name: string | undefined
  let opening: string | undefined
  let text = ''
  let limit = piece
  for await (const part of piecesOf(parts)) {
    text += part
    if (text.length < limit) continue
    limit *= 2
    if (start === undefined) {
      ;[start = '', name, opening] = head.exec(text) ?? []
      text = text.slice(start.length)
    }
    const isList = opening === '['
    const end = name ? text.lastIndexOf(isList ? '},{' : '}') + 1 : 0
    if (end === 0) continue
    try {
      const beginning = text.slice(0, end)
      if (isList) for (const row of JSON.parse(`[${beginning}]`)) taken.push(row)
      else taken.push(JSON.parse(`"${beginning}"`))
    } catch {
      // The cut lies inside a row, whose brackets are still open, or behind the text.
      continue
    }
    text = text.slice(isList ? end + 1 : end)
    limit = piece
    await breathe()
  }
  return taken.length > 0 ? { text: start + text, name, taken } : { text: (start ?? '') + text }
}

/** What `JSON.parse` gives for the text as it was sent. */
export function decode({ text, name, taken }: LongText): unknown {
  const value = JSON.parse(text)
  if (name && taken) {
    const whole = taken.concat(value[name])
    value[name] = Array.isArray(value[name]) ? whole : whole.join('')
  }
  return value
}

export const readJSON = async (text: string): Promise<unknown> => decode(await receive([text]))
