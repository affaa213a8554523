/*
 * Finnish wording for previewing and printing reports, including why one cannot be made and how to
 * print a simpler certificate without a connection.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Some texts quote other labels, so they must change together: OpenJobForCertificate repeats the
 * wording of PrintFromDevice, and NoBoardToPrint names the same 'Mistä syötetään' field as the
 * supply board warning in the help texts. ReportNotSent and OpenJobBeforeReport both concern
 * changes that have not reached the cloud, but the first asks for a retry and the second sends the
 * user into the job to upload them.
 */
export const reports: Texts['reports'] = {
  ShowOptions: 'Näytä asetukset',
  JobHasNoReport: 'Tämän tyyppisellä työllä ei ole raporttia.',
  ReportNotSent:
    'Raporttia ei luotu, koska osa muutoksistasi ei ole päässyt pilveen. Ne ovat turvassa tällä laitteella. Tarkista yhteytesi ja yritä uudelleen.',
  OpenJobBeforeReport:
    'Tällä laitteella on tähän työhön muutoksia, jotka eivät ole vielä päässeet pilveen. Lähetä ne avaamalla työ ja esikatsele sitten raporttia sieltä.',
  NoBoardToPrint:
    'Tulostettavaa keskusta ei ole. Keskus tulostetaan, kun sen tiedot kohdassa ”Mistä syötetään” on täytetty.',
  NoSupplyToPrint: 'Tulostettavaa syöttöä ei ole. Lisää se kohdassa Syöttö ja maadoitus.',
  NoPDFInPage:
    'Tämä selain ei pysty näyttämään PDF-tiedostoa sivulla. Lataa raportti sivun yläreunan Raportit-painikkeella.',
  RightClickOnPDF: 'Tallenna tai tulosta napsauttamalla PDF-tiedostoa hiiren kakkospainikkeella',
  ReportIncomplete: 'Tämä raportti on puutteellinen. Älä anna sitä: sulje tämä viesti ja luo raportti uudelleen.',
  ViewIncompleteReport: 'Näytä puutteellinen raportti',
  PrintTestGroups: 'Esikatsele testiryhmien luetteloa',
  PrintFromDevice: 'Tulosta tältä laitteelta',
  PrintFromDeviceHint: 'Ei vaadi yhteyttä: yksinkertainen todistus, joka allekirjoitetaan käsin.',
  MadeOnDevice: 'Tehty {0} tarkastajan laitteella olevista tiedoista.',
  CertificateItem: 'Kohta',
  NoCertificate: 'Näytettävää todistusta ei ole',
  OpenJobForCertificate: 'Avaa työ, siirry kohtaan Raportin esikatselu ja valitse ”Tulosta tältä laitteelta”.',
  JobNotWholeOnDevice:
    'Kaikkia työn tietoja ei voitu lukea tällä laitteella. Avaa työ verkossa ja yritä sitten uudelleen.',
}
