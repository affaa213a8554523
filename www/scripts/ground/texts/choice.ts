/** The languages that Orvanta can run in. Which of them are written is in `packs`. */
export const languages = [
  'EN',
  'DE',
  'IT',
  'ES',
  'PT',
  'PL',
  'SV',
  'FR',
  'NL',
  'EN-US',
  'FI',
  'DA',
  'NO',
  'CS',
  'HU',
  'RO',
  'SK',
  'SR',
  'BG',
  'SQ',
  'SL',
  'MK',
  'EL',
  'HR',
  'IS',
  'TR',
] as const

export type LanguageCode = (typeof languages)[number]

/** The code as the list writes it; a stored code may stand in quotes and in lower case. */
export function knownLanguage(code: string | null | undefined): LanguageCode | undefined {
  const plain = code?.replaceAll('"', '').trim().toUpperCase()
  return languages.find((known) => known === plain)
}

/** Region ids that speak for a language of their own: United Kingdom, Germany with Austria and Switzerland, USA */
const ofRegion: Record<number, LanguageCode> = { 1: 'EN', 2: 'DE', 3: 'EN-US' }

/** Only full codes count: "de-at" and "de" say nothing about the standards that a user works to. */
const ofBrowser: Record<string, LanguageCode> = {
  en: 'EN',
  'en-us': 'EN',
  'en-gb': 'EN',
  'de-de': 'DE',
  'pt-pt': 'PT',
  'pl-pl': 'PL',
  'sv-sv': 'SV',
  'fr-fr': 'FR',
  'nl-nl': 'NL',
}

export interface Hints {
  /** Raw text under "Lang" */
  stored: string | null
  /** Raw text under "regionID" */
  region: string | null
  browser: string | undefined
  /** "Lang" of a login address; nothing on any other page */
  address: string | null
  login: boolean
}

export function GetBrowserLocale(region: string | null, browser: string | undefined): LanguageCode {
  const suggestion = region ? ofRegion[Number(region.replaceAll('"', ''))] : ofBrowser[browser?.toLowerCase() ?? '']
  return suggestion ?? 'EN'
}

export function chooseLanguage({ stored, region, browser, address, login }: Hints): LanguageCode {
  const asked = login ? knownLanguage(address) : undefined
  if (asked) return asked
  // What is stored but unknown was written by another version: English, not a guess.
  if (stored && stored !== '""') return knownLanguage(stored) ?? 'EN'
  return login ? 'EN' : GetBrowserLocale(region, browser)
}
