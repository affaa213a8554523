import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  beaconNothingFound: 'hmm…',
  Caret: 'Caret',
  CDangerPresent1: 'C1 - Gevaar aanwezig',
  CImprovementRecommen3: 'C3 - Verbetering aanbevolen',
  Circuits: 'Circuits',
  ContactDetails: 'Contact details',
  CPotentiallyDangerou2: 'C2 - Potentieel gevaarlijk',
  DBChart: 'DB-schema',
  FAQArticleBS7671: 'BS 7671:2018',
  FIFurtherInvestigati: 'FI - Nader onderzoek vereist',
  FINbspNbspFurtherInv: 'FI&nbsp;&nbsp;- \u00a0Nader onderzoek',
  HVTempCorr: 'Temp corr.',
  KZR5300earthOuputVoltage25Output: 'Uitgang 25V',
  KZR5300earthOuputVoltage50Output: 'Uitgang 50V',
  KZR5300resultTypeLEvoltage: 'Spanning L-E',
  KZR5300resultTypeNEvoltage: 'Spanning N-E',
  KZR5300resultTypetripping2ITest: '2 I-test',
  KZR5300resultTypetripping5ITest: '5 I-test',
  KZR5300statusErrorNoise: 'Fout - stoorsignaal',
  KZR5300statusErrorNotConnected: 'Fout - niet aangesloten',
  KZR5300statusOK: 'Oké',
  KZR5300statusResistanceTooHigh: 'Fout - weerstand te hoog',
  KZR5300testModeIR: 'IR',
  KZR5300testModelowResDet10mA: 'Detectie lage weerstand 10mA',
  KZR5300testModelowResDet200mA: 'Detectie lage weerstand 200mA',
  KZR5300testModeuniDir10mALim: 'Unidirectioneel, maximaal 10mA',
  KZR5300testModeuniDir1200mALim: 'Unidirectioneel, maximaal 200mA',
  MEWMulti: 'MEW Multi',
  NA: 'Nvt',
  NANotApplicable: 'Nvt - Niet van toepassing',
  Obs: 'waa',
  OutcomeBoardObsDesc: 'Beoordeling > verdeler > bevinding',
  OutcomeObsDescBoard: 'Beoordeling > bevinding > verdeler',
  PurchasedW3: 'Aankoop van de W3-tester',
  RFCTestResults: 'RFC-meetresultaten',
  SelectScheduleItemOp: 'Inspectiepunt selecteren (optioneel)',
  XReferToESQCR: 'X - Controle door netbeheerder (DNO) vereist',
}

/** What both printed files say otherwise than the app, but for what `setOnly` has. */
export const dictionaryOnly: Language['dictionaryOnly'] = {
  InsulationTestValueIsBelow1MΩValuePe:
    'Insulation test value is below 1MΩ value permitted by BS 7671 [further investigation required]',
}
