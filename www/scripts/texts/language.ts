import { chooseLanguage, knownLanguage, type LanguageCode, suggestedLanguage } from './choice.ts'
import { type Language, phrases, words } from './dictionary.ts'

/** The languages that are written, wholly or in part. */
const packs: Partial<Record<LanguageCode, () => Promise<Language>>> = {
  DE: async () => (await import('./languages/de.ts')).german,
  'EN-US': async () => (await import('./languages/en-us.ts')).usEnglish,
}

/** Read and written as plain text: the stores of the app need texts themselves. */
const kept = (key: string): string | null => (typeof localStorage === 'undefined' ? null : localStorage.getItem(key))

function pageLanguage(): LanguageCode {
  if (typeof location === 'undefined') return 'EN'
  const login = /\/login(\.html)?$/i.test(location.pathname)
  const code = chooseLanguage({
    stored: kept('Lang'),
    region: kept('regionID'),
    browser: navigator.languages?.[0] ?? navigator.language,
    address: new URLSearchParams(location.search).get('Lang'),
    login,
  })
  localStorage.setItem('Lang', code)
  document.documentElement.lang = code === 'EN' ? 'en-GB' : code.toLowerCase()
  return code
}

/**
 * Loads the texts of the chosen language over the English ones. A page's entry awaits this before it imports
 * anything else: the text tables are bound when their files load.
 */
export async function loadTexts(code: string = pageLanguage()): Promise<void> {
  const load = packs[knownLanguage(code) ?? 'EN']
  const [{ english }, language] = await Promise.all([
    import('./languages/en/index.ts'),
    // Offline, or after an update, a language file can be missing: the page then runs in English.
    load?.().catch((error) => console.warn(`No texts for ${code}, English is shown`, error)),
  ])
  Object.assign(phrases, english.phrases, language?.phrases)
  Object.assign(words, english.words, language?.words)
  if (language) reportGaps(code, Object.keys(english.phrases).length, Object.keys(language.phrases).length)
}

function reportGaps(code: string, all: number, written: number): void {
  if (written < all) console.info(`${code}: ${all - written} of ${all} texts are not written yet, English is shown`)
}

/** The stored language as the language buttons show it. */
export function DisplayLangCode(): string {
  const stored = kept('Lang')?.replaceAll('"', '')
  return !stored || stored === 'undefined' ? 'EN' : stored.toUpperCase()
}

/** The stored language, else the one that the region or the browser suggests; that one is then stored. */
export function GetBrowserLocale(): string {
  const stored = kept('Lang')?.replaceAll('"', '')
  if (stored) return stored
  const code = suggestedLanguage(kept('regionID'), navigator.languages?.[0] ?? navigator.language)
  localStorage.setItem('Lang', code)
  return code
}
