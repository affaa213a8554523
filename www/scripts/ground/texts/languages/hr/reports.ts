/*
 * Holds the Croatian wording shown around previewing, printing and downloading reports, including
 * the simple certificate made from records on the device. Most entries are complete sentences that
 * say why there is nothing to show and what to do next. The object is plain data checked against
 * the reports section of Texts, and the type import leaves nothing behind at run time.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * OpenJobForCertificate quotes the label held in PrintFromDevice word for word, so changing one
 * means changing the other, or users will look for a button that is not there. ReportNotSent and
 * OpenJobBeforeReport both concern changes that have not reached the cloud, but the first asks for
 * a retry once the connection is checked, while the second says the job must be opened to send
 * them. MadeOnDevice is the one entry here with a slot, {0}, placed in the middle of its sentence.
 */
export const reports: Texts['reports'] = {
  ShowOptions: 'Prikaži mogućnosti',
  JobHasNoReport: 'Ova vrsta naloga nema izvješće.',
  ReportNotSent:
    'Izvješće nije izrađeno jer neke vaše izmjene nisu stigle u oblak. Sigurne su na ovom uređaju. Provjerite vezu i pokušajte ponovno.',
  OpenJobBeforeReport:
    'Na ovom su uređaju izmjene ovog naloga koje još nisu stigle u oblak. Otvorite nalog da biste ih poslali, a zatim iz njega otvorite pretpregled izvješća.',
  NoBoardToPrint: 'Nema razdjelnika za ispis. Razdjelnik se ispisuje kad su popunjeni podaci „Napaja se iz”.',
  NoSupplyToPrint: 'Nema napajanja za ispis. Dodajte ga na stranici Napajanje i uzemljenje.',
  NoPDFInPage:
    'Ovaj preglednik ne može prikazati PDF na stranici. Odaberite tipku izvješća na vrhu stranice da biste preuzeli izvješće.',
  RightClickOnPDF: 'Za spremanje ili ispis PDF-a kliknite desnom tipkom miša',
  ReportIncomplete: 'Ovo izvješće nije potpuno. Nemojte ga izdati: zatvorite ovu poruku i izradite ga ponovno.',
  ViewIncompleteReport: 'Prikaži nepotpuno izvješće',
  PrintTestGroups: 'Pretpregled popisa grupa ispitivanja',
  PrintFromDevice: 'Ispiši s ovog uređaja',
  PrintFromDeviceHint: 'Ne treba internetsku vezu: jednostavan certifikat za vlastoručni potpis.',
  MadeOnDevice: 'Izrađeno {0} iz zapisa na uređaju ispitivača.',
  CertificateItem: 'Stavka',
  NoCertificate: 'Nema certifikata za prikaz',
  OpenJobForCertificate: 'Otvorite nalog, idite na Pretpregled izvješća i odaberite „Ispiši s ovog uređaja”.',
  JobNotWholeOnDevice:
    'Ovaj se nalog na ovom uređaju nije mogao pročitati u cijelosti. Otvorite ga dok imate internetsku vezu, a zatim pokušajte ponovno.',
}
