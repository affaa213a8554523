/*
 * Romanian wording for previewing and printing reports, covering the report made in the cloud and
 * the simple certificate printed from the device. Several messages explain why nothing can be
 * shown, such as unsent changes or no board to print, and then name the step that helps.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * `OpenJobForCertificate` quotes the label held in `PrintFromDevice`, so reword the two together
 * or the instruction will name a button the user cannot find. `ReportNotSent` and
 * `OpenJobBeforeReport` both concern unsent changes, but the first asks for a connection check and
 * the second for opening the job.
 */
export const reports: Texts['reports'] = {
  ShowOptions: 'Arată opțiunile',
  JobHasNoReport: 'Acest tip de lucrare nu are raport.',
  ReportNotSent:
    'Raportul nu a fost creat, deoarece unele dintre modificările dvs. nu au ajuns în cloud. Ele sunt în siguranță pe acest dispozitiv. Verificați conexiunea, apoi încercați din nou.',
  OpenJobBeforeReport:
    'Pe acest dispozitiv există modificări ale acestei lucrări care nu au ajuns încă în cloud. Deschideți lucrarea pentru a le trimite, apoi previzualizați raportul de acolo.',
  NoBoardToPrint:
    'Nu există niciun tablou de tipărit. Un tablou se tipărește după ce sunt completate datele lui de la „Alimentat din”.',
  NoSupplyToPrint: 'Nu există nicio alimentare de tipărit. Adăugați una la „Alimentare și legare la pământ”.',
  NoPDFInPage:
    'Acest browser nu poate afișa un PDF în pagină. Selectați butonul Rapoarte din partea de sus a paginii pentru a descărca un raport.',
  RightClickOnPDF: 'Faceți clic dreapta pe PDF pentru a-l salva sau tipări',
  ReportIncomplete: 'Acest raport este incomplet. Nu îl emiteți: închideți acest mesaj și creați-l din nou.',
  ViewIncompleteReport: 'Vezi raportul incomplet',
  PrintTestGroups: 'Previzualizează lista grupurilor de teste',
  PrintFromDevice: 'Tipărește de pe acest dispozitiv',
  PrintFromDeviceHint: 'Nu necesită conexiune: un certificat simplu, de semnat de mână.',
  MadeOnDevice: 'Întocmit la {0} din înregistrările de pe dispozitivul inspectorului.',
  CertificateItem: 'Punct',
  NoCertificate: 'Nu există niciun certificat de afișat',
  OpenJobForCertificate:
    'Deschideți lucrarea, mergeți la „Previzualizare raport” și selectați „Tipărește de pe acest dispozitiv”.',
  JobNotWholeOnDevice:
    'Nu toate datele acestei lucrări au putut fi citite pe acest dispozitiv. Deschideți lucrarea când sunteți online, apoi încercați din nou.',
}
