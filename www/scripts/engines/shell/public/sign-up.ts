import { publicSite } from '#config'

const documents: Record<string, string> = { HV: 'signup-hv', PAT: 'signup-pat' }

/** The sign-up page for the product and the language that the login page was opened with. */
export function signUpAddress(query: URLSearchParams, site: string): string {
  const product = query.get('Prod') ?? ''
  const passed = new URLSearchParams()
  for (const key of ['Lang', 'RegionID']) {
    const value = query.get(key)
    if (value !== null) passed.set(key, value)
  }
  if (documents[product]) passed.set('Prod', product)
  return `${site}${documents[product] ?? 'signup'}${passed.size ? `?${passed}` : ''}`
}

export function gotoSignUp(): void {
  location.assign(signUpAddress(new URLSearchParams(location.search), publicSite))
}
