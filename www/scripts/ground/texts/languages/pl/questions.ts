/*
 * Supplies the Polish wording for questions put to the user before something is deleted, replaced,
 * reset, archived or copied. Titles, full questions and short fragments sit side by side in one
 * constant, and the fragments make sense only inside another sentence. Numbered placeholders such
 * as {0} mark where names and values go, so the constant itself computes nothing. Some entries
 * also spell out what agreeing will cost, such as contacts being unavailable offline until the
 * next login.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * A placeholder's number says which value it takes, not where it stands: csDeleteConfirmFrom shows
 * {2} before {0}, and csConfirmUpdateNoName uses {1} alone, the same position as in
 * csConfirmUpdate. With "obwód" and "3", csDeleteConfirm reads: Czy chcesz usunąć: obwód „3”? The
 * colon lets the inserted noun keep its base form, where Polish would otherwise need a case
 * ending. Lower-case entries such as csValues and csUnsetFire are fragments, so a capital or full
 * stop would look wrong mid-sentence. csConfirmDeleteContacts and csConfirmDupContact2 carry
 * paragraph tags and must be displayed as markup.
 */
export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Potwierdź usunięcie',
  csReplaceConfirmTitle: 'Potwierdź zastąpienie',
  csSaveConfirmTitle: 'Potwierdź zapisanie',
  csUpdateConfirmTitle: 'Potwierdź aktualizację',
  csNotSavedConfirmTitle: 'Nie można zapisać offline',
  csDuplicateConfirmTitle: 'Potwierdź powtórzoną nazwę',
  csDuplicateArchiveTitle: 'Potwierdź archiwizację',
  csSettingConfirmTitle: 'Potwierdź ustawienie',
  csChangeConfirmTitle: 'Potwierdź zmianę',
  csResetConfirmTitle: 'Potwierdź przywrócenie wartości',
  csOpenJobConfirmTitle: 'Potwierdź otwarcie zlecenia',
  csDeleteContactConfirmTitle: 'Potwierdź',
  csConnectionExpiredConfirmTitle: 'Połączenie wygasło',
  csSignaturesConfirmTitle: 'Dodaj podpisy',
  csAreYouSureConfirmTitle: 'Czy na pewno?',
  csCopyResultsConfirm: 'Potwierdź kopiowanie wyników',
  csCopyResultsMsg:
    'Wybierając OK, przyjmujesz odpowiedzialność za sprawdzenie, czy skopiowane wyniki pomiarów są prawidłowe dla każdego obwodu.',
  csDeleteConfirm: 'Czy chcesz usunąć: {0} „{1}”?',
  csDeleteConfirmGeneral: 'Czy chcesz usunąć: {0}?',
  csDeleteConfirmboard: 'Czy chcesz usunąć: {0} „{1}” w rozdzielnicy „{2}”?',
  csDeleteConfirmboardSolar: 'Czy chcesz usunąć: {0} „{1}” w urządzeniu „{2}”?',
  csDeleteConfirmFrom: 'Czy chcesz stąd usunąć ({2}): {0} „{1}”?',
  csDeleteConfirmInUse: '{0} jest w użyciu: {1}. Czy mimo to chcesz usunąć?',
  csConfirmDuplicate: 'Już istnieje: {0} „{1}”. Czy chcesz utworzyć kolejny wpis {2}?',
  csConfirmDuplicateMultiple: 'Istnieje już {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Czy chcesz ustawić tę wartość rezystancji izolacji w istniejących obwodach tej rozdzielnicy? Zmienią się tylko odczyty, które są puste lub nadal mają poprzednią wartość tego pola.',
  csConfirmChange: 'Czy chcesz zmienić: {0}?',
  csConfirmUpdate: 'Czy chcesz zaktualizować: {0} ({1})?',
  csConfirmUpdateNoName: 'Czy chcesz zaktualizować: {1}?',
  ChoiceHasOwnChecklist:
    'Inny wybór ma własną listę kontrolną, do której nie przechodzą wszystkie dotychczasowe odpowiedzi. Czy chcesz zmienić wybór?',
  csConfirmReset: 'Czy chcesz zastąpić te dane ({0}) wartościami ({1}) z szablonu {2}?',
  csConfirmUnset: 'Czy chcesz usunąć wszystkie dane: {0} ({1})?',
  csConfirmChangeOutcome: 'Zmiana pola „{0}” usunie obecną zawartość pola „{1}”. Czy chcesz zmienić pole „{0}”?',
  csConfirmRCDChange:
    'RCD tego obwodu to RCBO, ale podana norma zabezpieczenia nie jest normą RCBO. Czy chcesz usunąć RCD z obwodu?',
  csConfirmVersionLoad: 'Dostępna jest nowa wersja aplikacji Orvanta. Czy chcesz ją teraz wczytać?',
  csConfirmSignatures: 'Czy chcesz dodać podpisy do tego protokołu?',
  csConfirmSetDefaults:
    'Ustawiasz wartości domyślne: {0}. Wybierając OK, potwierdzasz, że każdy punkt został przez Ciebie sprawdzony. Wyniki różniące się od wartości domyślnych zostaną zmienione.',
  csConfirmOverWriteResults: 'Czy chcesz użyć tych wyników ({0})? Zastąpią one dotychczasowe wyniki pomiarów ({1}).',
  csConfirmMoveToArchive:
    'Tylko użytkownik z rolą „Account Manager” może przywrócić zlecenie z archiwum. Czy chcesz zarchiwizować to zlecenie?',
  csValues: 'wartości',
  csUnsetsoIT: 'wykaz punktów kontroli',
  csUnsetlighting: 'system oświetlenia awaryjnego',
  csUnsetFire: 'system sygnalizacji pożarowej',
  csConfirmDeleteContacts:
    '<p>Przy wylogowaniu możesz usunąć kontakty z tego urządzenia. Zostaną ponownie pobrane przy następnym logowaniu, więc do tego czasu nie będą dostępne offline.</p><p>Czy chcesz je teraz usunąć?</p>',
  csConfirmDeleteUser: 'Czy chcesz usunąć tego użytkownika?',
  csConfirmEditUsr:
    'Zmiana imienia i nazwiska użytkownika zmieni je we wszystkich jego protokołach. Czy chcesz je zmienić?',
  csConfirmEditUsrEmail:
    'Zmiana adresu e-mail użytkownika zmieni także jego nazwę użytkownika: będzie się logować za pomocą nowego adresu. Czy chcesz zmienić adres?',
  csConfirmEditAccountHolderDetails: 'Czy chcesz zaktualizować dane właściciela konta?',
  csConfirmEditAccountHolderTelDetails: 'Czy chcesz zaktualizować numer telefonu właściciela konta?',
  csConfirmEditAccountHolderEmail: 'Czy chcesz zaktualizować adres e-mail właściciela konta?',
  csConfirmObservation: 'spostrzeżenie',
  csConfirmDupContactAdd1: 'Adres:',
  csConfirmDupContactTT: 'Nazwa firmy:',
  csConfirmDupContactName: 'Nazwa kontaktu:',
  csConfirmArchiveTI: 'Czy zamiast tego chcesz zarchiwizować ten miernik?',
  csConfirmDupContact: 'kontakt (lub kontakty) z następującymi danymi',
  csConfirmDupContact2: '<p>Czy mimo to chcesz dodać ten kontakt?</p>',
  csConfirmToggleGrouping:
    'Czy chcesz wyłączyć grupowanie ({0})? Każdy użytkownik będzie wtedy widział wszystkie pozycje tego rodzaju w Twojej firmie.',
  csConfirmLoseiOSData:
    'Zmiany, które nie zostały wysłane do chmury, zostaną utracone. Czy chcesz kontynuować bez kopii?',
}
