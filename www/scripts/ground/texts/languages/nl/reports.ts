import type { Texts } from '../../dictionary.ts'

export const reports: Texts['reports'] = {
  ShowOptions: 'Opties tonen',
  JobHasNoReport: 'Voor deze soort opdracht is er geen rapport.',
  ReportNotSent:
    'Het rapport is niet gemaakt, omdat sommige van uw wijzigingen de cloud niet hebben bereikt. Ze staan veilig op dit apparaat. Controleer uw verbinding en probeer het daarna opnieuw.',
  OpenJobBeforeReport:
    'Op dit apparaat staan wijzigingen van deze opdracht die de cloud nog niet hebben bereikt. Open de opdracht om ze te verzenden en open het voorbeeld van het rapport daarna van daaruit.',
  NoBoardToPrint:
    'Er is geen verdeler om af te drukken. Een verdeler wordt afgedrukt zodra de gegevens onder ‘Gevoed vanuit’ zijn ingevuld.',
  NoSupplyToPrint: 'Er is geen voeding om af te drukken. Voeg er een toe onder ‘Voeding en aarding’.',
  NoPDFInPage:
    'Deze browser kan geen pdf in de pagina tonen. Klik boven aan de pagina op de knop ‘Rapporten’ om een rapport te downloaden.',
  RightClickOnPDF: 'Klik met de rechtermuisknop op de pdf om deze op te slaan of af te drukken',
  ReportIncomplete: 'Dit rapport is onvolledig. Geef het niet uit: sluit deze melding en maak het rapport opnieuw.',
  ViewIncompleteReport: 'Onvolledig rapport bekijken',
  PrintTestGroups: 'Voorbeeld van de lijst van testgroepen',
  PrintFromDevice: 'Afdrukken vanaf dit apparaat',
  PrintFromDeviceHint: 'Geen verbinding nodig: een eenvoudig certificaat om met de hand te ondertekenen.',
  MadeOnDevice: 'Gemaakt op {0} uit de gegevens op het apparaat van de inspecteur.',
  CertificateItem: 'Punt',
  NoCertificate: 'Er is geen certificaat om te tonen',
  OpenJobForCertificate:
    'Open de opdracht, ga naar ‘Voorbeeld van het rapport’ en selecteer ‘Afdrukken vanaf dit apparaat’.',
  JobNotWholeOnDevice:
    'Niet alles van deze opdracht kon op dit apparaat worden gelezen. Open de opdracht terwijl u online bent en probeer het daarna opnieuw.',
}
