/*
 * Supplies the Polish titles, warnings, errors and yes/no questions that the app shows while a job
 * is edited, saved, synchronised or imported. Nothing here decides when a message appears; the
 * object only maps a key to its wording. The texts come in two forms, plain sentences and strings
 * with HTML paragraphs or line breaks, and the second form has to be displayed as markup or its
 * tags would show as text. Numbered placeholders mark where values go, and their place in the
 * sentence follows Polish word order, not the order of the numbers.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Read placeholders from the text, not from digits in the key: BSDoesNotListThisDev76714 has none.
 * Numbers may come out of order or repeat. In YouCannotChooseThisA01, {0} = B and {1} = A gives
 * "Nie można wybrać A jako zasilania dla B, ponieważ A otrzymuje zasilanie z B", so swapping them
 * reverses the meaning. Suffixes such as _2 mark separate messages, not variants. Keep questions
 * and statements apart too: YouHaveUncheckedTheA2 asks whether to delete the observation,
 * YouHaveUncheckedTheA says it will be deleted, and TheObservationForThe says it already has been.
 * WithTheSameName is a lower-case fragment, not a sentence.
 */
export const alerts: Texts['alerts'] = {
  Information: 'Informacja',
  ActionNeeded: 'Wymagane działanie',
  Warning: 'Ostrzeżenie',
  YouAreWorkingOffline: 'Pracujesz offline',
  NoObservationDescrip: 'Brak opisu spostrzeżenia',
  NoScheduleItemSelect: 'Nie wybrano punktu kontroli',
  NoOutcomeSelected: 'Nie wybrano wyniku',
  OfflineSaveNotPossib: 'Nie można zapisać offline',
  Regulation6511: 'Punkt 651.1',
  Error: 'Błąd',
  Conflict: 'Konflikt',
  Sorry: 'Przepraszamy',
  ServerError: 'Błąd serwera',
  Success: 'Gotowe',
  Redirect: 'Przekierowanie',
  PleaseLoginAgain: 'Zaloguj się ponownie',
  ErrorAddingLogMessag0: 'Nie udało się zapisać wpisu w dzienniku: {0}',
  BrRoutineBrStatus012:
    '<p>Usługa nie mogła wykonać tej czynności. Twoja praca jest bezpieczna na tym urządzeniu. Spróbuj ponownie za kilka minut.</p><p>{0}<br />Procedura: {1}<br />Stan: {2}</p>',
  ThereWasAnError01: 'Wystąpił błąd: {0}. {1}',
  YouCanOnlyTickFourFa:
    'Można zaznaczyć najwyżej cztery elementy wyposażenia. Usuń jedno zaznaczenie, zanim dodasz następne.',
  ThisIsNotLinkedToAIn01:
    'Ten wpis ({0}) nie jest powiązany z książką adresową ({1}). Najpierw wybierz go z książki adresowej.',
  ThisIsAUserFromYourCompany:
    'Ten kontakt jest użytkownikiem z Twojej firmy. Użytkownicy sami zmieniają swoje dane na stronie „Mój profil”.',
  YouHaveChangedTheNam0:
    'Zmieniono nazwę ({0}). Czy chcesz zaktualizować kontakt w książce adresowej? Wybierz „Nie”, aby zachować zmianę tylko w tym zleceniu.',
  YouCanOnlyWhenYouAre0: 'Tę czynność można wykonać tylko online: {0}. Połącz się z internetem i spróbuj ponownie.',
  TheFileApisAreNotFul:
    'Ta przeglądarka nie może odczytywać plików. Użyj aktualnej wersji przeglądarki i spróbuj ponownie.',
  CannotBeBlank0: 'To pole nie może być puste: {0}.',
  YouMustEnterTextInto: 'Wpisz imię i nazwisko, nazwę firmy lub pierwszy wiersz adresu.',
  TheWebsiteHasNotBeen:
    'Aplikacja Orvanta nie jest jeszcze w całości zapisana do pracy offline. Zanim zaczniesz pracować offline, pozostań online i odśwież stronę.',
  YouCannotChooseThisA01:
    'Nie można wybrać {1} jako zasilania dla {0}, ponieważ {1} otrzymuje zasilanie z {0}. Wybierz inne zasilanie.',
  SupplyChoiceError: 'Nie udało się zmienić zasilania. Wybierz je ponownie.',
  PleaseSelectAnInspec: 'Ten kontakt nie ma nazwy. Wybierz kontakt, który ma nazwę.',
  ThereWasAnErrorDelet01: 'Nie udało się usunąć: {0} {1}. Spróbuj ponownie.',
  ThereWasAnErrorDelet0: 'Wystąpił błąd podczas usuwania: {0}. Spróbuj ponownie.',
  YouCannotDeleteBecau01: 'Nie można usunąć: {0}. Korzystają z tego: {1}. Najpierw zmień lub usuń te elementy.',
  BSDoesNotListThisDev76714:
    'BS 7671 nie podaje maksymalnej Zs dla tego zabezpieczenia. Wpisz wartość z danych producenta.',
  TheDeviceSelectedIsA415:
    'Wybrane zabezpieczenie to wyłącznik różnicowoprądowy. Wpisz jego maksymalną Zs z tablicy 41.5 normy BS 7671.',
  JobHasNotFullyDownlo:
    'Zlecenie nie jest jeszcze w całości pobrane, więc nie można go zapisać jako plik. Pozostań online do końca pobierania, a potem spróbuj ponownie.',
  UnfortunatelyItIsNot:
    'Ta przeglądarka nie może zapisać zlecenia jako pliku. Podczas pracy pozostań online albo użyj aplikacji Orvanta.',
  FileNotFound: 'Nie znaleziono pliku. Wybierz go ponownie.',
  FileIsNotReadable:
    'Nie można odczytać pliku. Sprawdź, czy nie jest otwarty w innym programie, i wybierz go ponownie.',
  FileReadCancelled: 'Odczyt pliku anulowano.',
  FieldNotGreaterThanLimit: '{0}: wartość nie może być większa niż {1}.',
  YouCannotImportThisJ:
    'To zlecenie należy do innej firmy, więc nie można go tu otworzyć. Zaloguj się na konto, z którego zostało zapisane.',
  WarningYouHaveChecke:
    'Zaznaczono układ IT. Układy IT są rzadkie i w Wielkiej Brytanii nie stosuje się ich w sieci publicznej. Sprawdź układ sieci.',
  WarningYouHaveChecke_2:
    'Zaznaczono zarówno TN-S, jak i TN-C-S. Zasilanie ma zwykle jeden układ sieci. Sprawdź swój wybór.',
  WarningYouHaveChecke_3:
    'Zaznaczono układ TN-C. Układy TN-C są rzadkie i wymagają specjalnego zezwolenia. Sprawdź układ sieci.',
  FailedTryAgainWhenYo0:
    'Nie udało się wykonać tej czynności: {0}<br />Spróbuj ponownie, gdy będzie dobre połączenie z internetem.',
  YourLoginAttemptWasN: 'Nazwa użytkownika lub hasło są nieprawidłowe. Sprawdź je i zaloguj się ponownie.',
  ThereAreNoToChooseFr001: 'Nie ma nic do wyboru: {0}. Najpierw dodaj wpis na stronie „{1}”.',
  ItHasNotBeenPossible0:
    'Offline nie można otworzyć tego zlecenia. Możesz pracować dalej nad obecnym ({0}) albo otworzyć zlecenie zapisane jako plik tekstowy.',
  YouCannotBecauseYouA0: 'Offline nie można wykonać tej czynności: {0}. Połącz się z internetem i spróbuj ponownie.',
  ThereAreNoTestInstru: 'Nie ma mierników do wyboru. Najpierw dodaj miernik na stronie „Mierniki”.',
  YourLoginHasExpiredS: 'Twoja sesja wygasła. Zaloguj się ponownie. Twoje dane są bezpieczne na tym urządzeniu.',
  MustBeANumber0: '{0}: wartość musi być liczbą.',
  MustBeADate: '{0}: wartość musi być datą, np. 25.03.2026.',
  NotSavedTypedText: 'Nie zapisano. Wpisany tekst pozostaje w polu: spróbuj ponownie.',
  ThereIsAnObservation: 'Do właśnie zmienionego punktu istnieje automatyczne spostrzeżenie. Czy chcesz je usunąć?',
  YouHaveUncheckedTheA2:
    'Usunięto zaznaczenie braku ciągłości, które wywołało automatyczne spostrzeżenie. Czy chcesz usunąć to spostrzeżenie?',
  YouHaveUncheckedTheP0:
    'Usunięto zaznaczenie przewodu ochronnego. Spostrzeżenie, które go dotyczy ({0}), nadal jest na liście spostrzeżeń.',
  ThereIsAnObservation_2:
    'Dla tego prądu znamionowego istnieje automatyczne spostrzeżenie. Czy chcesz je usunąć po zmianie tej wartości?',
  YouHaveChangedTheFai:
    'Zmieniono negatywny wynik próby przy połowie znamionowego prądu różnicowego. Czy chcesz usunąć dotyczące go spostrzeżenie?',
  YouHaveChangedTheTri: 'Zmieniono czas zadziałania. Czy chcesz usunąć dotyczące go spostrzeżenie?',
  PThisFieldHasPreviou:
    '<p>Biegunowość zasilania tej rozdzielnicy wywołała wcześniej spostrzeżenie.</p><p>Czy chcesz je usunąć?</p>',
  PThisFieldHasPreviou_2:
    '<p>Biegunowość tego obwodu wywołała wcześniej spostrzeżenie.</p><p>Czy chcesz je usunąć?</p>',
  PThisFieldHasPreviou_3:
    '<p>Biegunowość zasilania instalacji wywołała wcześniej spostrzeżenie.</p><p>Czy chcesz je usunąć?</p>',
  PThisFieldHasPreviou_4:
    '<p>Kolejność faz w tej rozdzielnicy wywołała wcześniej spostrzeżenie.</p><p>Czy chcesz je usunąć?</p>',
  PThisFieldHasPreviou_5:
    '<p>Kolejność faz instalacji wywołała wcześniej spostrzeżenie.</p><p>Czy chcesz je usunąć?</p>',
  PThisFieldHasPreviou_6:
    '<p>Próba działania ogranicznika przepięć w tej rozdzielnicy wywołała wcześniej spostrzeżenie.</p><p>Czy chcesz je usunąć?</p>',
  PObservationsHaveBee:
    '<p>Są spostrzeżenia C1, C2 lub FI, które nie są oznaczone jako będące poza zakresem prac.</p><p>Certyfikat nowych prac nie powinien ich zawierać. Usuń usterki i skasuj te spostrzeżenia, zanim wydasz certyfikat.</p>',
  PYouAreWorkingOfflin:
    '<p>Pracujesz offline, a to zlecenie nie jest zapisane na tym urządzeniu.</p><p>Połącz się z internetem, aby je otworzyć, albo otwórz zlecenie zapisane na tym urządzeniu.</p>',
  PleaseSelectA0: 'Wybierz z listy: {0}.',
  ItHasNotBeenPossible: 'Nie udało się utworzyć RCBO. Wpisz ponownie jego nazwę.',
  AnErrorOccurredReadi: 'Nie udało się odczytać pliku. Wybierz go ponownie.',
  WhereNoPreviousDocum:
    'Jeśli nie ma dokumentacji poprzednich kontroli, punkt 651.1 wymaga rozpoznania instalacji przed rozpoczęciem kontroli i pomiarów.',
  PThereWasAnErrorPAll0111:
    '<p>Wystąpił błąd: {0}.</p><p>Wszystkie zmiany ({1}) są nadal zapisane na tym urządzeniu. Zostaną ponownie wysłane przy następnej synchronizacji.</p>',
  YouAlreadyHaveAJobWi: 'Istnieje już zlecenie o tej samej nazwie lub tym samym numerze. Zmień je i spróbuj ponownie.',
  UploadFailed: 'Przesyłanie nie powiodło się. Spróbuj ponownie.',
  YouMustSelectAValidF0: 'Wybierz prawidłowy plik ({0}).',
  WithTheSameName: 'o tej samej nazwie',
  TheMeasuredZsIsGreat: 'Zmierzona Zs jest większa niż maksymalna dopuszczalna Zs.',
  TheObservationForThe:
    'Zmierzona Zs nie przekracza już wartości maksymalnej. Dotyczące jej spostrzeżenie zostało usunięte.',
  YourLoginRequestHasF:
    'Logowanie nie powiodło się. Sprawdź połączenie z internetem i spróbuj ponownie za kilka minut.',
  ItLooksAsIfYouAreOff:
    'Prawdopodobnie nie masz połączenia z internetem. Połącz się, aby się zalogować, albo użyj logowania offline, jeśli jest dostępne.',
  YouHaveNotSelectedRCD: 'Dla tego obwodu nie wybrano RCD. Najpierw wybierz RCD.',
  BondOrContinuityInTG:
    'Grupa badań może zawierać badanie rezystancji przewodu ochronnego albo badanie ciągłości uziemienia, ale nie oba. Najpierw wyłącz to drugie badanie.',
  PThereWasAnErrorPItL0:
    '<p>Wystąpił błąd: {0}.</p><p>Wygląda na to, że te dane należą do innego użytkownika. Zaloguj się na swoje konto i spróbuj ponownie.</p>',
  ThereWasAnError012: 'Wystąpił błąd ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Do tego spostrzeżenia nie dodano opisu.',
  YouHaveNotSelectedAn: 'Dla tego spostrzeżenia nie wybrano wyniku.',
  AContactWillOnlyBeCr: 'Kontakt zostanie utworzony tylko wtedy, gdy ma nazwę.',
  YouCannotOverwriteAC: 'Nie można zastąpić kontaktu pustą nazwą.',
  SelectTheYouWantFrom0: 'Wybierz odpowiednią pozycję z listy: {0}.',
  DeviceIdsDoNotMatch: 'Ten plik zapisano na innym urządzeniu.',
  DownloadFailedSomePo:
    'Pobieranie nie powiodło się. Niektóre listy wyboru będą niedostępne do czasu odzyskania połączenia z internetem.',
  PBackupOfLocalDataFa:
    '<p>Nie udało się utworzyć kopii zapasowej danych z tego urządzenia.</p><p>Twoja praca jest tu nadal zapisana. Następna próba nastąpi później.</p>',
  MaxZsHasBeenSetTo0: 'Ustawiono maksymalną Zs na {0}.',
  ThisPageCannotBeShow: 'Nie można pokazać tej strony. Wybierz inną stronę z menu.',
  ItHasNotBeenPossible0_2: 'Ta czynność nie powiodła się: {0}. Spróbuj ponownie, gdy będzie połączenie z internetem.',
  ThereIsNoDeviceInThe: 'Ten obwód nie ma zabezpieczenia. Najpierw podaj jego normę, typ i prąd znamionowy.',
  CantContactServerYou0: 'Nie można połączyć się z serwerem. Możesz pracować dalej nad obecnym zleceniem ({0}).',
  CantContactServerYou: 'Nie można połączyć się z serwerem. Możesz otworzyć zlecenie zapisane jako plik tekstowy.',
  YouHaveNotSelectedAS: 'Dla tego spostrzeżenia nie wybrano punktu kontroli.',
  ObservationAddedForA: 'Dodano spostrzeżenie o braku ciągłości.',
  ObservationAddedForF: 'Dodano spostrzeżenie o prądzie znamionowym bezpiecznika.',
  ObservationAddedForF_2: 'Dodano spostrzeżenie o negatywnym wyniku próby przy połowie znamionowego prądu różnicowego.',
  YouHaveUncheckedTheA0: 'Usunięto zaznaczenie braku ciągłości ({0}). Dotyczące go spostrzeżenie zostanie usunięte.',
  YouHaveUncheckedTheA: 'Usunięto zaznaczenie braku ciągłości. Dotyczące go spostrzeżenie zostanie usunięte.',
  PCObservationsHaveBe3:
    '<p>W tym zleceniu są spostrzeżenia C3.</p><p>Certyfikat nowych prac nie powinien ich zawierać. Usuń ich przyczyny, zanim wydasz certyfikat.</p>',
  CantContactServerPle: 'Nie można połączyć się z serwerem. Odśwież stronę.',
  YouHaveEnteredABSENF: 'Podano normę RCBO. Czy chcesz utworzyć RCBO?',
  TheRCDForCircuitCann0: 'Nie udało się skonfigurować RCD dla obwodu {0}. Wybierz go ponownie.',
  PThisNewVersionHasNo:
    '<p>Ta wersja aplikacji Orvanta nie została jeszcze skonfigurowana dla Twojej firmy.</p><p>Nastąpi przejście na naszą stronę internetową.</p>',
  YouWillNowBeReDirect: 'Teraz nastąpi przejście na właściwą stronę.',
  PleaseWaitWhileThePa: 'Poczekaj, aż strona się odświeży.',
  YouCannotUseThisFunc: 'Z tej funkcji nie można korzystać podczas synchronizacji danych. Poczekaj chwilę.',
  ThereWasAConflict012: 'Wystąpił konflikt ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Maksymalne wartości Zs są dostępne tylko dla czasów wyłączenia 0,4 i 5 sekund. Wpisz wartość samodzielnie.',
  TheMeasuredZsIsGreat_2: 'Zmierzona Zs jest większa niż maksymalna dopuszczalna Zs. Dodano spostrzeżenie.',
  csMaintenanceModeLoginTitle: 'Trwa aktualizacja aplikacji Orvanta',
  csMaintenanceModeMessage:
    'W czasie aktualizacji nie można się zalogować. Spróbuj ponownie za kilka minut. Twoje dane są bezpieczne na tym urządzeniu.',
}
