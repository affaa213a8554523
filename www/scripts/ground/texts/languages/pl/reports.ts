/*
 * Supplies the Polish wording around previewing and printing reports. The messages cover a job
 * type without a report, changes that have not reached the cloud, boards or supplies that cannot
 * be printed yet, and browsers that cannot show a PDF. A separate group serves the simple
 * certificate printed from the device without a connection.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * OpenJobForCertificate quotes the label held in PrintFromDevice, „Drukuj z tego urządzenia”, so
 * change both together or the instruction will point to a button name that no longer exists.
 * ReportIncomplete tells the user not to issue the report.
 */
export const reports: Texts['reports'] = {
  ShowOptions: 'Pokaż opcje',
  JobHasNoReport: 'Dla tego typu zlecenia nie ma protokołu.',
  ReportNotSent:
    'Protokół nie został utworzony, ponieważ niektóre Twoje zmiany nie dotarły do chmury. Są bezpieczne na tym urządzeniu. Sprawdź połączenie i spróbuj ponownie.',
  OpenJobBeforeReport:
    'Na tym urządzeniu są zmiany w tym zleceniu, które nie dotarły jeszcze do chmury. Otwórz zlecenie, aby je wysłać, a potem przejdź w nim do podglądu protokołu.',
  NoBoardToPrint:
    'Nie ma rozdzielnicy do wydrukowania. Rozdzielnica jest drukowana dopiero po wypełnieniu danych „Zasilanie z”.',
  NoSupplyToPrint: 'Nie ma zasilania do wydrukowania. Dodaj je na stronie „Zasilanie i uziemienie”.',
  NoPDFInPage:
    'Ta przeglądarka nie może pokazać pliku PDF na stronie. Aby pobrać protokół, wybierz przycisk protokołów u góry strony.',
  RightClickOnPDF: 'Kliknij plik PDF prawym przyciskiem, aby go zapisać lub wydrukować',
  ReportIncomplete: 'Ten protokół jest niekompletny. Nie wydawaj go: zamknij ten komunikat i utwórz protokół ponownie.',
  ViewIncompleteReport: 'Pokaż niekompletny protokół',
  PrintTestGroups: 'Podgląd listy grup badań',
  PrintFromDevice: 'Drukuj z tego urządzenia',
  PrintFromDeviceHint: 'Nie wymaga połączenia z internetem: prosty certyfikat do odręcznego podpisania.',
  MadeOnDevice: 'Utworzono {0} z danych zapisanych na urządzeniu kontrolującego.',
  CertificateItem: 'Punkt',
  NoCertificate: 'Nie ma certyfikatu do pokazania',
  OpenJobForCertificate: 'Otwórz zlecenie, przejdź na stronę „Podgląd protokołu” i wybierz „Drukuj z tego urządzenia”.',
  JobNotWholeOnDevice: 'Nie udało się odczytać całego zlecenia na tym urządzeniu. Otwórz je online i spróbuj ponownie.',
}
