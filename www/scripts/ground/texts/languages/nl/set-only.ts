import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  beaconNothingFound: 'hmm…',
  Caret: 'Caret',
  Circuits: 'Circuits',
  ContactDetails: 'Contact details',
  Dwelling: 'Onderkomen',
  FAQArticleBS7671: 'BS 7671:2018',
  FuelFillingStation: 'Brandstof tankstation',
  HVTempCorr: 'Temp corr.',
  KZR5300statusOK: 'Oké',
  NA: 'Nvt',
  Obs: 'waa',
}
