import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  Authoriser: 'Authoriser',
  Caret: 'Caret',
  cordovaFileSection: 'App File Storage Management',
  DBChart: 'DB-diagram',
  FAQArticleBS7671: 'BS 7671:2018',
  FAQSubTitleSupport: 'Support + Help Desk',
  FINbspNbspFurtherInv: 'FI&nbsp;&nbsp;- \u00a0Videre undersøkelse',
  KZR5300resultTypepSpikeStatus: 'p spike status',
  KZR5300typeValueOhms: 'Ohms',
  MasterPersonGroup: 'Master Person Group',
  MEWMulti: 'MEW Multi',
  OutcomeBoardObsDesc: 'Vurdering > tavle > observasjon',
  OutcomeObsDescBoard: 'Vurdering > observasjon > tavle',
  PurchasedW3: 'Kjøp av W3-testeren',
  RFCTestResults: 'RFC-testresultater',
  RingFinalCircuitOmeg: 'Ring Final Circuit (&Omega;)',
  SelectScheduleItemOp: 'Velg kontrollpunkt (valgfritt)',
  SiteInductionDet: 'Site Induction Details',
  String: 'String',
  TestInstrumentGroupM: 'Test Instrument Group Manager',
}

/** What both printed files say otherwise than the app, but for what `setOnly` has. */
export const dictionaryOnly: Language['dictionaryOnly'] = {
  HVTester: 'Tester',
}
