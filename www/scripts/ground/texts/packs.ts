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
]
