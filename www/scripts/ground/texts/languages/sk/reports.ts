import type { Texts } from '../../dictionary.ts'

export const reports: Texts['reports'] = {
  ShowOptions: 'Zobraziť možnosti',
  JobHasNoReport: 'Tento typ zákazky nemá správu.',
  ReportNotSent:
    'Správa nebola vytvorená, pretože niektoré vaše zmeny sa nedostali do cloudu. V tomto zariadení sú v bezpečí. Skontrolujte pripojenie a skúste to znova.',
  OpenJobBeforeReport:
    'V tomto zariadení sú zmeny tejto zákazky, ktoré sa ešte nedostali do cloudu. Otvorte zákazku, aby sa odoslali, a potom z nej zobrazte náhľad správy.',
  NoBoardToPrint: 'Nie je tu žiadny rozvádzač na tlač. Rozvádzač sa tlačí, až keď sú vyplnené jeho údaje „Napájané z“.',
  NoSupplyToPrint: 'Nie je tu žiadny prívod na tlač. Pridajte ho v časti Napájanie a uzemnenie.',
  NoPDFInPage:
    'Tento prehliadač nevie zobraziť PDF na stránke. Správu stiahnete tlačidlom správ v hornej časti stránky.',
  RightClickOnPDF: 'Ak chcete PDF uložiť alebo vytlačiť, kliknite naň pravým tlačidlom',
  ReportIncomplete: 'Táto správa je neúplná. Nevydávajte ju: zavrite toto oznámenie a vytvorte ju znova.',
  ViewIncompleteReport: 'Zobraziť neúplnú správu',
  PrintTestGroups: 'Náhľad zoznamu skupín skúšok',
  PrintFromDevice: 'Tlačiť z tohto zariadenia',
  PrintFromDeviceHint: 'Nepotrebuje pripojenie: jednoduchý certifikát na vlastnoručný podpis.',
  MadeOnDevice: 'Vytvorené dňa {0} zo záznamov v zariadení revízneho technika.',
  CertificateItem: 'Položka',
  NoCertificate: 'Nie je tu žiadny certifikát na zobrazenie',
  OpenJobForCertificate: 'Otvorte zákazku, prejdite na Náhľad správy a vyberte „Tlačiť z tohto zariadenia“.',
  JobNotWholeOnDevice:
    'Túto zákazku sa v tomto zariadení nepodarilo prečítať celú. Otvorte ju, keď budete online, a skúste to znova.',
}
