/** How long a yes of the user is kept, in seconds: 365 days. */
const maxAge = 31_536_000

/** The value of a cookie, "" without one. */
export function getCookieVal(name: string | null | undefined): string {
  if (!name) return ''
  let all = document.cookie
  try {
    all = decodeURIComponent(all)
  } catch {
    // One cookie of another product with a stray percent sign must not keep the page from starting.
  }
  const found = all.split(';').find((piece) => piece.trimStart().startsWith(`${name}=`))
  return found ? found.trimStart().slice(name.length + 1) : ''
}

/** Keeps a yes of the user: the consent, or that a hint is not to be shown again. */
export function keepYes(name: string): void {
  // biome-ignore lint/suspicious/noDocumentCookie: Safari and Firefox have no cookie store.
  document.cookie = `${name}=true;path=/; max-age=${maxAge}`
}
