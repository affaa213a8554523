import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  CDangerPresent1: 'C1 – Występuje zagrożenie',
  CImprovementRecommen3: 'C3 - Zalecana poprawa',
  CPotentiallyDangerou2: 'C2 - Potencjalnie niebezpieczne',
  DBChart: 'Schemat DB',
  FAQArticleBS7671: 'BS 7671:2018',
  FIFurtherInvestigati: 'FI – Wymagane dalsze badanie',
  FINbspNbspFurtherInv: 'FI&nbsp;&nbsp;- \u00a0Dalsze badanie',
  KZR5300earthOuputVoltage25Output: 'Wyjście 25V',
  KZR5300earthOuputVoltage50Output: 'Wyjście 50V',
  KZR5300resultTypecSpikeStatus: 'Stan sondy c',
  KZR5300resultTypeLEvoltage: 'Napięcie L-E',
  KZR5300resultTypeNEvoltage: 'Napięcie N-E',
  KZR5300resultTypepSpikeStatus: 'Stan sondy p',
  KZR5300resultTypetripping2ITest: '2 I próba',
  KZR5300resultTypetripping5ITest: '5 I próba',
  KZR5300resultTypexSpikeStatus: 'Stan sondy x',
  KZR5300resultTypeZMax: 'Z maks',
  KZR5300statusErrorNoise: 'Błąd - zakłócenia',
  KZR5300statusErrorNotConnected: 'Błąd - brak podłączenia',
  KZR5300statusResistanceTooHigh: 'Błąd - za duża rezystancja',
  KZR5300testModeIR: 'IR',
  KZR5300testModelowResDet10mA: 'Wykrywanie małej rezystancji 10mA',
  KZR5300testModelowResDet200mA: 'Wykrywanie małej rezystancji 200mA',
  KZR5300testModeuniDir10mALim: 'Jednokierunkowy, najwyżej 10mA',
  KZR5300testModeuniDir1200mALim: 'Jednokierunkowy, najwyżej 200mA',
  KZR5300testModeZmax: 'Z maks',
  MEWMulti: 'MEW Multi',
  NANotApplicable: 'Nie dotyczy - nie dotyczy',
  Obs: 'Obs',
  OK: 'ok',
  OutcomeBoardObsDesc: 'Wynik > rozdzielnica > spostrzeżenie',
  OutcomeObsDescBoard: 'Wynik > spostrzeżenie > rozdzielnica',
  PurchasedW3: 'Zakup testera W3',
  'reportText.NA': 'nie dotyczy',
  RFCTestResults: 'Wyniki pomiarów RFC',
  SelectScheduleItemOp: 'Wybierz punkt kontroli (opcjonalnie)',
  XReferToESQCR: 'X - Wymagane sprawdzenie urządzeń operatora sieci (DNO)',
}

/** What both printed files say otherwise than the app, but for what `setOnly` has. */
export const dictionaryOnly: Language['dictionaryOnly'] = {
  HVInstrument: 'Instrument',
}
