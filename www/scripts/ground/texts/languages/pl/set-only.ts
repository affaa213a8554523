import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  FAQArticleBS7671: 'BS 7671:2018',
  KZR5300resultTypeZMax: 'Z maks',
  KZR5300testModeZmax: 'Z maks',
  Obs: 'Obs',
  OK: 'ok',
}
