/*
 * Gives the Danish messages for previewing, printing and issuing reports, including the simpler
 * certificate that can be printed without a connection. Several explain why nothing can be
 * produced yet, such as changes that have not reached the cloud or a job only partly readable on
 * the device, and tell the user what to do next.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Some texts quote labels the user has to find on screen. OpenJobForCertificate repeats the value
 * of PrintFromDevice word for word, 'Udskriv fra denne enhed', so changing one without the other
 * sends the user looking for a label that is not there. In MadeOnDevice, {0} follows "den" and so
 * must read as a date.
 */
export const reports: Texts['reports'] = {
  ShowOptions: 'Vis valg',
  JobHasNoReport: 'Denne jobtype har ingen rapport.',
  ReportNotSent:
    'Rapporten blev ikke oprettet, fordi nogle af dine ændringer ikke er nået frem til skyen. De er sikre på denne enhed. Kontroller forbindelsen, og prøv igen.',
  OpenJobBeforeReport:
    'Denne enhed indeholder ændringer til dette job, som endnu ikke er nået frem til skyen. Åbn jobbet for at sende dem, og forhåndsvis så rapporten derfra.',
  NoBoardToPrint: "Der er ingen tavle at udskrive. En tavle udskrives, når dens 'Forsynet fra' er udfyldt.",
  NoSupplyToPrint: 'Der er ingen forsyning at udskrive. Tilføj en under Forsyning og jording.',
  NoPDFInPage:
    'Denne browser kan ikke vise en PDF på siden. Klik på rapportknappen øverst på siden for at downloade en rapport.',
  RightClickOnPDF: "Højreklik på PDF'en for at gemme eller udskrive",
  ReportIncomplete: 'Denne rapport er ufuldstændig. Udsted den ikke: luk denne meddelelse, og opret rapporten igen.',
  ViewIncompleteReport: 'Vis ufuldstændig rapport',
  PrintTestGroups: 'Forhåndsvis liste over testgrupper',
  PrintFromDevice: 'Udskriv fra denne enhed',
  PrintFromDeviceHint: 'Kræver ingen forbindelse: et enkelt certifikat til underskrift i hånden.',
  MadeOnDevice: 'Lavet den {0} ud fra dataene på inspektørens enhed.',
  CertificateItem: 'Punkt',
  NoCertificate: 'Der er intet certifikat at vise',
  OpenJobForCertificate: "Åbn jobbet, gå til Forhåndsvis rapport, og vælg 'Udskriv fra denne enhed'.",
  JobNotWholeOnDevice: 'Ikke hele jobbet kunne læses på denne enhed. Åbn det, mens du er online, og prøv igen.',
}
