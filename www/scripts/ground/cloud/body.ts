import { breathe } from '#base'

type Params = Record<string, unknown>

/** Rows turned into text at a time: more would keep the page from answering the user. */
const piece = 200

const isLongList = (value: unknown): value is unknown[] => Array.isArray(value) && value.length > piece

/** Whether a request carries a table that is too large to be made into text in one go. */
export const isLong = (params: Params): boolean => Object.values(params).some(isLongList)

const blob = (text: string): Blob => new Blob([text])

async function* rows(list: readonly unknown[]): AsyncGenerator<Blob> {
  for (let from = 0; from < list.length; from += piece) {
    await breathe()
    const text = JSON.stringify(list.slice(from, from + piece)).slice(1, -1)
    yield blob(from === 0 ? text : `,${text}`)
  }
}

/** The same JSON text as in one go. Each piece is encoded by itself; joining them costs nothing. */
export async function longBody(params: Params): Promise<Blob> {
  const parts: Blob[] = []
  const rest = Object.fromEntries(Object.entries(params).filter(([, value]) => !isLongList(value)))
  const start = JSON.stringify(rest).slice(0, -1)
  parts.push(blob(start))
  let separator = start.length > 1 ? ',' : ''
  for (const [name, value] of Object.entries(params)) {
    if (!isLongList(value)) continue
    parts.push(blob(`${separator}${JSON.stringify(name)}:[`))
    for await (const part of rows(value)) parts.push(part)
    parts.push(blob(']'))
    separator = ','
  }
  parts.push(blob('}'))
  return new Blob(parts)
}
