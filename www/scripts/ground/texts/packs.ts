import type { LanguageCode } from './choice.ts'
import type { Language, PartialLanguage } from './dictionary.ts'

interface Pack {
  code: LanguageCode
  /** In the language itself: who looks for it may not read the current one. */
  name: string
  /** In which spreadsheets on Windows save its letters, where that is not the one of Western Europe. */
  codePage?: string
  /** Its own texts. English needs none, it stands under every other language. */
  load?: () => Promise<Language | PartialLanguage>
}

/** The languages that are written, wholly or in part. Only these are offered. */
export const packs: Pack[] = [
  { code: 'EN', name: 'English' },
  { code: 'EN-US', name: 'English (US)', load: () => import('./languages/en-us/index.ts') },
  { code: 'DE', name: 'Deutsch', load: () => import('./languages/de/index.ts') },
  { code: 'IT', name: 'Italiano', load: () => import('./languages/it/index.ts') },
  { code: 'ES', name: 'Español', load: () => import('./languages/es/index.ts') },
  { code: 'PT', name: 'Português', load: () => import('./languages/pt/index.ts') },
  { code: 'PL', name: 'Polski', codePage: 'windows-1250', load: () => import('./languages/pl/index.ts') },
  { code: 'FR', name: 'Français', load: () => import('./languages/fr/index.ts') },
  { code: 'NL', name: 'Nederlands', load: () => import('./languages/nl/index.ts') },
  { code: 'FI', name: 'Suomi', load: () => import('./languages/fi/index.ts') },
  { code: 'DA', name: 'Dansk', load: () => import('./languages/da/index.ts') },
  { code: 'NO', name: 'Norsk', load: () => import('./languages/no/index.ts') },
  { code: 'CS', name: 'Čeština', codePage: 'windows-1250', load: () => import('./languages/cs/index.ts') },
  { code: 'HU', name: 'Magyar', codePage: 'windows-1250', load: () => import('./languages/hu/index.ts') },
  { code: 'RO', name: 'Română', codePage: 'windows-1250', load: () => import('./languages/ro/index.ts') },
  { code: 'SK', name: 'Slovenčina', codePage: 'windows-1250', load: () => import('./languages/sk/index.ts') },
  { code: 'BG', name: 'Български', codePage: 'windows-1251', load: () => import('./languages/bg/index.ts') },
  { code: 'MK', name: 'Македонски', codePage: 'windows-1251', load: () => import('./languages/mk/index.ts') },
  { code: 'EL', name: 'Ελληνικά', codePage: 'windows-1253', load: () => import('./languages/el/index.ts') },
  { code: 'HR', name: 'Hrvatski', codePage: 'windows-1250', load: () => import('./languages/hr/index.ts') },
  { code: 'IS', name: 'Íslenska', load: () => import('./languages/is/index.ts') },
]
