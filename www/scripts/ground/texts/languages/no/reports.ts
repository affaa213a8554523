/*
 * Supplies the Norwegian wording around previewing, printing and saving reports: why one cannot be
 * made, what to do next, and the labels for a simple certificate printed from the device without a
 * connection.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * ReportNotSent is for changes that failed to reach the cloud and suggests trying again;
 * OpenJobBeforeReport is for a job that must be opened before they can be sent.
 * OpenJobForCertificate quotes the PrintFromDevice label word for word, so the two change
 * together. NoBoardToPrint states the same condition as the board warning in help.ts: the details
 * under «Forsynt fra» must be filled in.
 */
export const reports: Texts['reports'] = {
  ShowOptions: 'Vis valg',
  JobHasNoReport: 'Denne jobbtypen har ingen rapport.',
  ReportNotSent:
    'Rapporten ble ikke opprettet, fordi noen av endringene dine ikke har nådd skyen. De er trygge på denne enheten. Kontroller forbindelsen, og prøv igjen.',
  OpenJobBeforeReport:
    'Denne enheten har endringer i denne jobben som ikke har nådd skyen ennå. Åpne jobben for å sende dem, og forhåndsvis rapporten derfra.',
  NoBoardToPrint:
    'Det finnes ingen tavle å skrive ut. En tavle skrives ut når opplysningene under «Forsynt fra» er fylt ut.',
  NoSupplyToPrint: 'Det finnes ingen forsyning å skrive ut. Legg til en under Forsyning og jording.',
  NoPDFInPage:
    'Denne nettleseren kan ikke vise en PDF på siden. Velg rapportknappen øverst på siden for å laste ned en rapport.',
  RightClickOnPDF: 'Høyreklikk på PDF-en for å lagre eller skrive ut',
  ReportIncomplete:
    'Denne rapporten er ufullstendig. Ikke utsted den: Lukk denne meldingen og opprett rapporten på nytt.',
  ViewIncompleteReport: 'Vis ufullstendig rapport',
  PrintTestGroups: 'Forhåndsvis liste over testgrupper',
  PrintFromDevice: 'Skriv ut fra denne enheten',
  PrintFromDeviceHint: 'Krever ingen forbindelse: et enkelt sertifikat til å signere for hånd.',
  MadeOnDevice: 'Laget {0} fra registreringene på kontrollørens enhet.',
  CertificateItem: 'Punkt',
  NoCertificate: 'Det finnes ikke noe sertifikat å vise',
  OpenJobForCertificate: 'Åpne jobben, gå til Forhåndsvis rapport, og velg «Skriv ut fra denne enheten».',
  JobNotWholeOnDevice: 'Ikke hele jobben kunne leses på denne enheten. Åpne den mens du er online, og prøv igjen.',
}
