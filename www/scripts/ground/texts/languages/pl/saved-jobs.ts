/*
 * Supplies the Polish wording for jobs kept on the device or in files: opening and saving them,
 * choosing between a file and the cloud copy, clearing the device, and managing files in the app.
 * Much of it concerns changes that have not reached the cloud and what the user stands to lose by
 * going on. The entries are fixed strings with numbered placeholders, except for two that build in
 * the support address when the module loads. That makes the support import a real runtime
 * dependency, while the dictionary import is only a type and vanishes on compilation.
 */
import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

/**
 * Keys starting sOK, sPD and siOS form parallel sets for changing user, changing job, closing,
 * creating and opening offline: sOK offers a text file, sPD says the job is not fully downloaded
 * so no file can be made, siOS says the browser cannot save files. The sPD texts name the OK and
 * Anuluj choices, so button labels must match. Headers ending in a space, such as
 * csSavedJobListHeader, leave room for a following question; trimming them would run sentences
 * together. In the two backtick strings only ${supportLink} is filled at load; {0} has no dollar
 * sign and stays a placeholder.
 */
export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Dane nie zostały usunięte',
  alertMsgCloseJobOfflineLogout:
    'Pracujesz offline, a na tym urządzeniu są zmiany, które nie zostały wysłane do chmury. Nastąpi wylogowanie, ale Twoje dane pozostaną na tym urządzeniu.',
  csFileLoadAnyMessage: 'Wybierz plik zlecenia, które chcesz otworzyć.',
  JobFileNotWritten:
    'Nie udało się zapisać zlecenia jako pliku, więc pozostaje otwarte. Zwolnij trochę miejsca na tym urządzeniu i spróbuj ponownie.',
  JobToSaveFirst: 'Możesz kontynuować dopiero po zapisaniu zlecenia „{0}” jako pliku.',
  JobLeftUnsent:
    'Na tym urządzeniu są zmiany w zleceniu „{0}”, które nie dotarły jeszcze do chmury. Otwórz zlecenie, aby je wysłać, a potem spróbuj ponownie.',
  JobNotSent:
    'Niektóre zmiany w zleceniu „{0}” nie dotarły do chmury. Są bezpieczne na tym urządzeniu. Sprawdź połączenie i spróbuj ponownie.',
  KeptWhileWorkedOn: 'Usunięcie „{0}” zostało cofnięte, ponieważ w międzyczasie ktoś wprowadził zmiany.',
  ChangesUndone: 'Niektóre zmiany w „{0}” zostały cofnięte, ponieważ nie masz do nich uprawnień.',
  JobNotShared:
    'Zlecenie „{0}” nie jest już udostępniane Twoim grupom użytkowników. Jeśli nadal go potrzebujesz, zwróć się do użytkownika z rolą „Account Manager” w Twojej firmie.',
  JobNotRemoved:
    'Nie udało się usunąć ostatniego zlecenia z tego urządzenia. Zamknij wszystkie inne strony aplikacji Orvanta i spróbuj ponownie.',
  csOfflineJobButtonCurrent: 'Na tym urządzeniu',
  csOfflineJobMsg:
    'Pracujesz offline. Możesz pracować dalej nad otwartym zleceniem, utworzyć zlecenie albo otworzyć zlecenie zapisane jako plik tekstowy.',
  csOfflineJobMsgCordova: 'Pracujesz offline. Możesz otworzyć zlecenia zapisane na tym urządzeniu.',
  csOfflineJobTitle: 'Otwórz zapisane zlecenie',
  csOpenSavedJobMenu: 'Otwórz zlecenie z pliku',
  SaveJobToFile: 'Zapisz otwarte zlecenie do pliku',
  ClearLocalData: 'Wyczyść to urządzenie',
  ClearLocalDataQuestion:
    'Twoje zmiany zostaną wysłane do chmury. Następnie wszystkie dane Orvanta zostaną usunięte z tego urządzenia i trzeba będzie zalogować się ponownie. Czy chcesz kontynuować?',
  ClearLocalDataNotSent: 'Nie udało się wysłać Twoich zmian do chmury, więc niczego nie usunięto. ',
  ClearLocalDataOfferFile: 'Czy chcesz zapisać otwarte zlecenie jako plik?',
  csOfflineSavedJobListHeader: 'Zlecenie „{0}” zostało utworzone offline i zapisane w pliku „{1}”. ',
  csOfflineSavedJobChoice: 'Czy chcesz otworzyć je z tego pliku?',
  csOfflineSavedJobDoNotOpen:
    'Dane z pliku „{0}” zostały już wysłane do chmury. Zamiast tego otwórz zlecenie „{1}” z listy zleceń.',
  csSavedJobListHeader: 'Zlecenie „{0}” ma w pliku „{1}” zmiany, które nie zostały wysłane do chmury. ',
  csSavedJobChoice:
    'Czy chcesz otworzyć plik lokalny, czy kopię w chmurze? Jeśli otworzysz kopię w chmurze, nie będzie w niej zmian z pliku.',
  OtherFileChoice: 'Wybrany plik ich nie zawiera. Czy mimo to go otworzyć?',
  FileMayBeSent:
    'Zmiany w tym pliku zlecenia „{0}” zapisano {1} o {2} i od tego czasu mogły dotrzeć do chmury. Jeśli go otworzysz, zastąpią tam nowsze wartości. Czy mimo to chcesz go otworzyć?',
  csSavedJobChoiceOffline:
    'Dla tego zlecenia istnieje nowszy plik: „{0}”. Wybrany plik zapisano {1} o {2}. Czy mimo to chcesz go otworzyć?',
  sOKMsgChangeUserNS:
    'Zlecenie „{0}” ma zmiany, które nie zostały wysłane do chmury. Czy przed zmianą użytkownika chcesz zapisać je jako plik tekstowy?',
  sPDMsgChangeUserNS:
    'Zlecenie „{0}” ma zmiany, które nie zostały wysłane do chmury, i nie można go zapisać jako pliku, ponieważ nie jest w całości pobrane. Wybierz OK, aby zmienić użytkownika i utracić te zmiany, albo Anuluj, aby je zachować.',
  siOSMsgChangeUserNS:
    'Zlecenie „{0}” ma zmiany, które nie zostały wysłane do chmury, a ta przeglądarka nie może zapisywać plików. Czy chcesz zmienić użytkownika bez kopii?',
  sOKMsgChangeJobNS:
    'Nie udało się zapisać zlecenia „{0}” w chmurze. Czy chcesz zapisać je jako plik tekstowy, zanim otworzysz „{1}”?',
  sPDMsgChangeJobNS:
    'Nie udało się zapisać zlecenia „{0}” ani w chmurze, ani jako pliku, ponieważ nie jest w całości pobrane. Wybierz OK, aby otworzyć „{1}” i utracić niezapisane zmiany, albo Anuluj, aby pozostać w tym zleceniu.',
  siOSMsgChangeJobNS:
    'Nie udało się zapisać zlecenia „{0}” w chmurze, a ta przeglądarka nie może zapisywać plików. Czy chcesz otworzyć „{1}” bez kopii swoich zmian?',
  sOKMsgCloseJobNS:
    'Nie udało się zapisać zlecenia „{0}” w chmurze. Ostatnio zmieniono je {1} o {2}. Czy chcesz zapisać je jako plik tekstowy, zanim je zamkniesz?',
  sPDMsgCloseJobNS:
    'Nie udało się zapisać zlecenia „{0}” ani w chmurze, ani jako pliku, ponieważ nie jest w całości pobrane. Wybierz OK, aby je zamknąć i utracić niezapisane zmiany, albo Anuluj, aby pozostawić je otwarte.',
  siOSMsgCloseJobNS:
    'Nie udało się zapisać zlecenia „{0}” w chmurze, a ta przeglądarka nie może zapisywać plików. Czy chcesz je zamknąć bez kopii swoich zmian?',
  sOKMsgNewJob:
    'Pracujesz offline. Czy chcesz zapisać zlecenie „{0}” jako plik tekstowy, zanim utworzysz „{1}”? Ten plik można później ponownie otworzyć.',
  sPDMsgNewJob:
    'Pracujesz offline, a zlecenia „{0}” nie można zapisać jako pliku, ponieważ nie jest w całości pobrane. Wybierz OK, aby utworzyć „{1}” i utracić niezapisane zmiany, albo Anuluj, aby pozostać w tym zleceniu.',
  siOSMsgNewJob:
    'Pracujesz offline, a ta przeglądarka nie może zapisywać plików. Czy chcesz utworzyć „{1}” bez kopii swoich zmian w zleceniu „{0}”?',
  sOKMsgOfflineJob: 'Pracujesz offline. Czy chcesz zapisać zlecenie „{0}” jako plik tekstowy, zanim otworzysz inne?',
  sPDMsgOfflineJob:
    'Pracujesz offline, a zlecenia „{0}” nie można zapisać jako pliku, ponieważ nie jest w całości pobrane. Wybierz OK, aby otworzyć inne zlecenie i utracić niezapisane zmiany, albo Anuluj, aby pozostać w tym zleceniu.',
  siOSMsgOfflineJob:
    'Pracujesz offline, a ta przeglądarka nie może zapisywać plików. Czy chcesz otworzyć inne zlecenie bez kopii swoich zmian w zleceniu „{0}”?',
  cordovaFileSection: 'Zarządzanie plikami aplikacji',
  cordovaFileSectionLabel: 'Pliki zleceń na tym urządzeniu',
  cordovaAppFileOpenJobAlertNotSynced:
    'Uwaga: aby zsynchronizować dane zlecenia z chmurą, trzeba otworzyć zlecenie online.',
  cordovaFileListTableHeaders_1: 'Nazwa zlecenia',
  cordovaFileListTableHeaders_2: 'Nazwa pliku',
  cordovaFileListTableHeaders_3: 'Rozmiar (KB)',
  cordovaFileListTableHeaders_4: 'Zmieniono',
  cordovaFileListTableHeaders_5: 'Wszystkie dane w chmurze',
  cordovaFileListTableHeaders_6: 'Usuń',
  cordovaAppFileListCurrentOpenJob: 'Obecnie otwarte zlecenie',
  cordovaFileListNone: 'Na tym urządzeniu nie ma plików zleceń.',
  cordovaTotalFileSize: 'Razem:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Utwórz kopię wszystkich w chmurze',
  cordovaFilesDelete: 'Usuń wybrane',
  cordovaFilesDeleteConfirmTitle: 'Potwierdź usunięcie plików',
  cordovaFilesDeleteConfirm:
    'Czy na pewno chcesz usunąć wybrane pliki? Najpierw zostanie utworzona ich kopia w chmurze.',
  cordovaFileDeleteNoneSelectedError: 'Nie wybrano pliku.',
  cordovaFileDeleteFileDoesNotExistErr: 'Nie można usunąć. Plik nie istnieje',
  cordovaFileDeleteError: 'Błąd podczas usuwania pliku.',
  cordovaFileDeleteSuccess: 'Plik został usunięty.',
  cordovaFilesDeleteError1: 'Wystąpił błąd podczas usuwania plików z tego urządzenia. Spróbuj ponownie.',
  cordovaFilesDeleteError2:
    'Aby usunąć pliki z urządzenia, potrzebne jest połączenie z internetem: bez niego nie można utworzyć kopii w chmurze. Sprawdź połączenie z internetem i spróbuj ponownie.',
  cordovaFileUploadStarted: 'Rozpoczęto tworzenie kopii plików.',
  cordovaAllFilesUploadedToCloud:
    'Kopie Twoich plików są już w chmurze. Pamiętaj, że nadal trzeba otworzyć każde zlecenie, którego dane nie zostały jeszcze zsynchronizowane.',
  cordovaAppAllFilesUploadFail: 'Aby przesłać pliki do chmury, potrzebne jest połączenie z internetem.',
  cordovaViewFileModal1: 'Nazwa pliku: {0}',
  cordovaViewFileModal2Emailfile: 'Wyślij kopię tego pliku e-mailem',
  cordovaAppFileCannotOpenEmailClient: 'Na tym urządzeniu nie ma odpowiedniego programu do poczty e-mail.',
  cordovaAppFileOpenJobWarn: 'Otwarcie tego zlecenia zamknie obecne zlecenie: {0}. Zmiany zostaną zapisane w chmurze.',
  cordovaAppFileOpenJobError:
    'Nie można otworzyć nowego zlecenia, ponieważ nie udało się zapisać obecnego zlecenia w chmurze. Sprawdź połączenie z internetem i spróbuj ponownie.',
  cordovaAppFileListCannotOpenInspection3:
    'Nie można otworzyć zlecenia z tego pliku, ponieważ to zlecenie jest już otwarte.',
  cordovaAppFileListCannotOpenInspection: `Dane z tego pliku zostały już wysłane do chmury i istnieje nowsza wersja zlecenia „{0}”. Otwórz ją z listy zleceń. Jeśli potrzebujesz pomocy, napisz na adres ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Dane z tego pliku zostały już wysłane do chmury, a w pamięci jest nowszy plik „{0}”. Jeśli potrzebujesz pomocy, napisz na adres ${supportLink}`,
}
