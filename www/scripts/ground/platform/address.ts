/** The page's own address. */

const copied = ['mode', 'Prod', 'Lang', 'RegionID']

/** The value of a query parameter, or nothing. */
export const searchUrlParams = (searchParam: string): string | null =>
  new URLSearchParams(location.search).get(searchParam)

/** Every query parameter by name. The login page's own ones also go into the elements that carry their names. */
export function setUrlParams(query = location.search): Map<string, string> {
  const params = new Map(new URLSearchParams(query))
  for (const name of copied) {
    const element = params.has(name) ? document.getElementById(name) : null
    // A link must not be able to fill any other field of the page.
    if (element && 'value' in element) element.value = params.get(name)
  }
  return params
}
