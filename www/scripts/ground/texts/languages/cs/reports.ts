/*
 * Czech wording for previewing and printing reports, including the simple certificate printed from
 * the device and the reasons why nothing can be produced.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * OpenJobForCertificate quotes the label in PrintFromDevice word for word, so the two must change
 * together or the user will look for a button that does not exist. ReportNotSent asks for a retry
 * once the connection works, while OpenJobBeforeReport needs the job opened first, since opening
 * is what sends its changes. `{0}` in MadeOnDevice says when the certificate was made.
 */
export const reports: Texts['reports'] = {
  ShowOptions: 'Zobrazit možnosti',
  JobHasNoReport: 'Tento typ zakázky nemá žádnou zprávu.',
  ReportNotSent:
    'Zpráva nebyla vytvořena, protože některé vaše změny se nedostaly do cloudu. V tomto zařízení jsou v bezpečí. Zkontrolujte připojení a zkuste to znovu.',
  OpenJobBeforeReport:
    'V tomto zařízení jsou změny této zakázky, které se ještě nedostaly do cloudu. Otevřením zakázky je odešlete, potom si v ní zobrazte náhled zprávy.',
  NoBoardToPrint: 'Není co tisknout: žádný rozváděč. Rozváděč se vytiskne, jakmile má vyplněné údaje „Napájeno z“.',
  NoSupplyToPrint: 'Není co tisknout: žádný přívod. Přidejte jej na stránce Napájení a uzemnění.',
  NoPDFInPage:
    'Tento prohlížeč neumí zobrazit PDF přímo na stránce. Zprávu stáhnete tlačítkem zpráv v horní části stránky.',
  RightClickOnPDF: 'PDF uložíte nebo vytisknete kliknutím pravým tlačítkem',
  ReportIncomplete: 'Tato zpráva je neúplná. Nevydávejte ji: zavřete toto upozornění a vytvořte ji znovu.',
  ViewIncompleteReport: 'Zobrazit neúplnou zprávu',
  PrintTestGroups: 'Náhled seznamu skupin zkoušek',
  PrintFromDevice: 'Tisknout z tohoto zařízení',
  PrintFromDeviceHint: 'Nepotřebuje připojení: jednoduchý certifikát k ručnímu podpisu.',
  MadeOnDevice: 'Vytvořeno {0} ze záznamů v zařízení revizního technika.',
  CertificateItem: 'Položka',
  NoCertificate: 'Není k dispozici žádný certifikát',
  OpenJobForCertificate: 'Otevřete zakázku, přejděte na stránku Náhled zprávy a vyberte „Tisknout z tohoto zařízení“.',
  JobNotWholeOnDevice:
    'Tuto zakázku se v tomto zařízení nepodařilo přečíst celou. Otevřete ji, když jste online, a zkuste to znovu.',
}
