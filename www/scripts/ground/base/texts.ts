import { decodeHTML } from './html.ts'

/** A stored text read back for searching: the references that `htmlEscape` writes, and blanks. */
export function htmlReplace(value: unknown): string {
  const text = String(value)
  if (!text.includes('&')) return text
  return text
    .replaceAll('&#39;', "'")
    .replaceAll('&amp;', '&')
    .replaceAll('&amp;', '&amp;amp;')
    .replaceAll('&quot;', '"')
    .replaceAll('&nbsp;', ' ')
}

/** A file name that any file store accepts. */
export const htmlRemove = (value: unknown): string => String(value).replace(/[^\da-zA-Z.]/g, '-')

export const decodeEntities = (text: string): string => decodeHTML(text)

export const parseUpperCase = (text: string | null | undefined): string => String(text ?? '').toUpperCase()
export const parseLowerCase = (text: string | null | undefined): string => String(text ?? '').toLowerCase()

type PadType = 'STR_PAD_LEFT' | 'STR_PAD_RIGHT' | 'STR_PAD_BOTH'

/** Adds whole pad texts until the length is reached; a longer pad text may overshoot it. */
export function strPad(value: unknown, length: number, pad = '0', type: PadType = 'STR_PAD_LEFT'): string {
  let text = String(value)
  let left = type !== 'STR_PAD_RIGHT'
  while (text.length < length) {
    text = left ? (pad || '0') + text : text + (pad || '0')
    if (type === 'STR_PAD_BOTH') left = !left
  }
  return text
}

export const stringifyJSON = (value: unknown): string => (typeof value === 'string' ? value : JSON.stringify(value))

/** For a type-ahead search: delivers the texts that contain the query, whatever their case. */
export const substringMatcher =
  (texts: readonly string[]) =>
  (query: string, deliver: (found: string[]) => void): void => {
    const wanted = query.toLowerCase()
    deliver(texts.filter((text) => text.toLowerCase().includes(wanted)))
  }

/** The chain of active routines, for the log. */
export const stackTrace = (): string => (new Error().stack ?? '').replace('Error', '')
