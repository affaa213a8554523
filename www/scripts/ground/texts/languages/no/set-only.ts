import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  Authoriser: 'Authoriser',
  Caret: 'Caret',
  cordovaFileSection: 'App File Storage Management',
  FAQArticleBS7671: 'BS 7671:2018',
  FAQSubTitleSupport: 'Support + Help Desk',
  KZR5300resultTypepSpikeStatus: 'p spike status',
  KZR5300typeValueOhms: 'Ohms',
  MasterPersonGroup: 'Master Person Group',
  RingFinalCircuitOmeg: 'Ring Final Circuit (&Omega;)',
  SiteInductionDet: 'Site Induction Details',
  String: 'String',
  TestInstrumentGroupM: 'Test Instrument Group Manager',
}
