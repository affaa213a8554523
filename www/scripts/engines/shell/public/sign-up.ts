import { publicSite, regionConst } from '#config'
import { getLocalStore } from '#store'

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

/** To another page of the public web site. The page that is left is not one to come back to. */
export const redirectTo = (subdomain: string): void => location.replace(`${publicSite}${subdomain}`)

/** The region decides about the products on offer, so both are passed on or neither. */
export function redirectToSignUpPage(): void {
  const [region, language] = [getLocalStore('regionID'), getLocalStore('Lang')]
  const isKnown = region !== null && language
  redirectTo(`signup?RegionID=${isKnown ? region : regionConst.UK}&Lang=${isKnown ? language : 'EN'}`)
}
