import type { LanguageCode } from './choice.ts'
import type { Language, PartialLanguage } from './dictionary.ts'

interface Pack {
  code: LanguageCode
  /** In the language itself: who looks for it may not read the current one. */
  name: string
  /** Its own texts. English needs none, it stands under every other language. */
  load?: () => Promise<Language | PartialLanguage>
}

/** The languages that are written, wholly or in part. Only these are offered. */
export const packs: Pack[] = [
  { code: 'EN', name: 'English' },
  { code: 'EN-US', name: 'English (US)', load: () => import('./languages/en-us/index.ts') },
  { code: 'DE', name: 'Deutsch', load: () => import('./languages/de/index.ts') },
  { code: 'FR', name: 'Français', load: () => import('./languages/fr/index.ts') },
  { code: 'FI', name: 'Suomi', load: () => import('./languages/fi/index.ts') },
  { code: 'DA', name: 'Dansk', load: () => import('./languages/da/index.ts') },
  { code: 'NO', name: 'Norsk', load: () => import('./languages/no/index.ts') },
  { code: 'CS', name: 'Čeština', load: () => import('./languages/cs/index.ts') },
  { code: 'BG', name: 'Български', load: () => import('./languages/bg/index.ts') },
  { code: 'EL', name: 'Ελληνικά', load: () => import('./languages/el/index.ts') },
]
