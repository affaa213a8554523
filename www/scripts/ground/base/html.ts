/** Text that may go into a page as it is. Only this file makes it. */
export class Markup {
  private readonly markup: string
  constructor(markup: string) {
    this.markup = markup
  }
  toString(): string {
    return this.markup
  }
}

export type Content = Markup | string | number | boolean | null | undefined | readonly Content[]

/** The stored form of a typed text. An ampersand that was already escaped is not doubled. */
export function htmlEscape(value: unknown): string {
  return String(value)
    .replaceAll('&', '&amp;')
    .replaceAll('&amp;amp;', '&amp;')
    .replaceAll('"', '&quot;')
    .replaceAll("'", '&#39;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
}

const marks: Record<string, string> = { '&': '&amp;', '"': '&quot;', "'": '&#39;', '<': '&lt;', '>': '&gt;' }
const safe = (text: string): string => text.replace(/[&"'<>]/g, (mark) => marks[mark] as string)

const named: Record<string, string> = { amp: '&', quot: '"', apos: "'", lt: '<', gt: '>', nbsp: '\u00a0' }
let decoder: HTMLTextAreaElement | undefined

/** Every character reference decoded; markup stays text. */
export function decodeHTML(text: string | null | undefined): string {
  if (text === null || text === undefined) return ''
  const given = String(text)
  if (!given.includes('&')) return given
  // The readings of a long test hold tens of thousands of quotes and nothing else: a text area is slow with them.
  const unquoted = given.replaceAll('&quot;', '"')
  if (!unquoted.includes('&')) return unquoted
  if (typeof document !== 'undefined') {
    // A text area reads references but never builds elements.
    decoder ??= document.createElement('textarea')
    // The leading mark keeps a first line break, which a text area would swallow.
    decoder.innerHTML = `x${given.replaceAll('<', '&lt;')}`
    return (decoder.textContent ?? '').slice(1)
  }
  return given.replace(/&(?:#x([\da-f]+)|#(\d+)|([a-z]+));/gi, (whole, hex, decimal, name) => {
    if (name) return named[name] ?? whole
    return String.fromCodePoint(hex ? Number.parseInt(hex, 16) : Number(decimal))
  })
}

const join = (part: Content): string => {
  if (part instanceof Markup) return part.toString()
  if (Array.isArray(part)) return part.map(join).join('')
  return part === null || part === undefined || part === false ? '' : safe(String(part))
}

/** The one way to make markup: `html\`<b>${name}</b>\`` escapes every value that is not Markup itself. */
export function html(strings: TemplateStringsArray, ...parts: Content[]): Markup {
  return new Markup(strings.reduce((made, string, i) => made + join(parts[i - 1]) + string))
}

/** The app's own static texts only: never a value that a user, a device or the service can set. */
export const raw = (ownText: string): Markup => new Markup(ownText)

/** A value from a record: stored escaped once, so decoded first and escaped again for the page. */
export const stored = (value: unknown): Markup =>
  new Markup(value === null || value === undefined ? '' : safe(decodeHTML(String(value))))

export const setMarkup = (element: Element, markup: Markup): void => {
  element.innerHTML = markup.toString()
}
