import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  CDangerPresent1: 'C1 - Bezprostřední nebezpečí',
  CImprovementRecommen3: 'C3 - Doporučeno zlepšení',
  CPotentiallyDangerou2: 'C2 - Potenciálně nebezpečné',
  DBChart: 'Schéma DB',
  FIFurtherInvestigati: 'FI – Nutné další šetření',
  FINbspNbspFurtherInv: 'FI&nbsp;&nbsp;- \u00a0Další šetření',
  KZR5300resultTypecSpikeStatus: 'Stav sondy c',
  KZR5300resultTypeLEvoltage: 'L-E napětí',
  KZR5300resultTypeLNvoltage: 'L-N napětí',
  KZR5300resultTypeNEvoltage: 'N-E napětí',
  KZR5300resultTypepSpikeStatus: 'Stav sondy p',
  KZR5300resultTypexSpikeStatus: 'Stav sondy x',
  KZR5300testModeIR: 'IR',
  MEWMulti: 'MEW Multi',
  NANotApplicable: 'N/A - Netýká se',
  NVNotVerified: 'N/V – Neověřeno',
  OutcomeBoardObsDesc: 'Hodnocení > rozváděč > zjištění',
  OutcomeObsDescBoard: 'Hodnocení > zjištění > rozváděč',
  SelectScheduleItemOp: 'Vybrat položku kontroly (nepovinné)',
  XReferToESQCR: 'X - Nutná kontrola zařízení distributora (DNO)',
}

/** What both printed files say otherwise than the app, but for what `setOnly` has. */
export const dictionaryOnly: Language['dictionaryOnly'] = {
  AdditionToAnExisting: 'Doplněk ke stávající instalaci',
  HVDCInsRepAT: 'Asset Test Report - Testy',
  HVStreamComplete: 'Stream dokončen, přidat k uloženým testům v zařízení?',
  INSPECTIONCHECKLIST: 'KONTROLNÍ SEZNAM KONTROLY',
  InspectionDate: 'Datum inspekce',
  InspectionsCarriedOu7671: 'Kontroly provedeny podle BS 7671 (Harmonogram kontrol)',
  InspectionSchedule: 'Harmonogram kontrol',
  Inspector: 'Inspektor',
  InstallationObservat: 'Pozorování instalace',
  InstallationType: 'Typ instalace',
  InternationalElectricalI: 'Certifikát elektroinstalace',
  InternationalElectricalI_2: 'Zpráva o stavu elektroinstalace',
  IsolatingAndSwitchin: 'Izolační a spínací zařízení',
  ISOLATIONANDSWITCHING: 'Izolace a spínání',
}
