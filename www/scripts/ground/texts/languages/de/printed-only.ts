import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  beaconNothingFound: 'Hmm…',
  CDangerPresent1: 'C1 - Gefahr vorhanden',
  CImprovementRecommen3: 'C3 - Verbesserung empfohlen',
  CPotentiallyDangerou2: 'C2 - Potenziell gefährlich',
  DBChart: 'DB-Schema',
  FIFurtherInvestigati: 'FI - Weitere Untersuchung erforderlich',
  KZR5300resultTypecSpikeStatus: 'Status Erdspieß c',
  KZR5300resultTypeLEvoltage: 'L-E-Spannung',
  KZR5300resultTypeLNvoltage: 'L-N-Spannung',
  KZR5300resultTypeNEvoltage: 'N-E-Spannung',
  KZR5300resultTypepSpikeStatus: 'Status Erdspieß p',
  KZR5300resultTypexSpikeStatus: 'Status Erdspieß x',
  KZR5300testModeIR: 'IR',
  LIMLimitation: 'LIM - Einschränkung',
  MEWMulti: 'MEW Multi',
  NANotApplicable: 'N/A Nicht anwendbar',
  OutcomeBoardObsDesc: 'Bewertung > Verteiler > Feststellung',
  OutcomeObsDescBoard: 'Bewertung > Feststellung > Verteiler',
  XReferToESQCR: 'X - Prüfung durch den Netzbetreiber (DNO) erforderlich',
}

/** What both printed files say otherwise than the app, but for what `setOnly` has. */
export const dictionaryOnly: Language['dictionaryOnly'] = {
  AddNewAncillarySuppl: 'Neues Zubehör hinzufügen',
  AddNewBoard: 'Neues Verteiler hinzufügen',
  AdequacyOfWorkingSpa13212:
    'Angemessenheit des Arbeitsplatzes/Zugänglichkeit zum Verbraucher/Verteiler (132.12; 513.1)',
  AdequacyOfWorkingSpa13212_1: 'Angemessener Arbeitsraum. Zugänglichkeit zu Geräten (132.12; 513.1)',
  ECheckBericht: 'E-Check -Bericht',
  EIBSpecificationShee: 'EIB-Lastenheft + Dokumentation Übergeben',
  HVDCInsRep: 'Asset-Testbericht',
  HVDCInsRepAT: 'Asset-Testbericht – Tests',
  HVDCInsRepJD: 'Details zum Asset-Testbericht-Auftrag',
  HVFail: 'Scheitern',
  HVStream: 'STROM',
  HVTest: 'Prüfen',
  Inspection: 'Inspektion',
  InstallationIsolated_1: 'Installation isoliert und Vorkehrungen gegen unbeabsichtigtes Einschalten getroffen',
  InstallationObservat: 'Installationsbeobachtungen',
  InstallationType: 'Installationstyp',
  INTAKEEQUIPMENTVISUAL: 'Abschnitt 1 - Ansaugeinrichtung (nur Sichtprüfung)',
  IsolatingAndSwitchin: 'Trenn und Schaltgeräte',
}
