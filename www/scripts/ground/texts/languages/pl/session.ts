/*
 * Supplies the Polish wording for logging in and out, for a device that still holds another user's
 * jobs, for local data that cannot be opened, and for an unknown page. The messages separate work
 * that stays on the device from unsent changes that would be lost, because the user has to choose
 * between them.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * UnsentWorkOfLastUser explains the choice that UnsentWorkKeep and UnsentWorkLose label, so its
 * warning about loss must stay in step with them. DatabaseNotOpen puts logging in again before
 * deleting, since deletion loses changes the cloud does not have.
 */
export const session: Texts['session'] = {
  AccountNotVerified:
    'Twoje konto nie jest jeszcze aktywne. Otwórz link w wysłanej przez nas wiadomości e-mail, a potem zaloguj się ponownie.',
  JobsOfAnotherUser:
    'Pracujesz offline, a zlecenia na tym urządzeniu należą do innego użytkownika ({0}). Aby zalogować się jako inny użytkownik, potrzebujesz połączenia z internetem.',
  JobsNotChangedYet:
    'Połączenie zostało przerwane, zanim dotarły Twoje zlecenia, więc na tym urządzeniu nadal są zlecenia poprzedniego użytkownika. Zaloguj się ponownie, gdy będzie połączenie z internetem.',
  UnsentWorkOfLastUser:
    'Na tym urządzeniu są zmiany, które nie zostały wysłane do chmury. Użytkownik: {0}. Aby je wysłać, zaloguj się na to konto. Jeśli przejdziesz dalej, zostaną utracone.',
  UnsentWorkKeep: 'Zachowaj zmiany',
  UnsentWorkLose: 'Dalej bez tych zmian',
  LogoutKeepsJobs:
    'Zlecenia otwierane na tym urządzeniu pozostają na nim i nadal można je otwierać bez połączenia z internetem.',
  LogoutKeepsLastJob:
    'Ostatnio otwarte zlecenie pozostaje na tym urządzeniu i nadal można je otworzyć bez połączenia z internetem.',
  LogoutClearsDevice: 'Usuń wszystkie dane Orvanta z tego urządzenia',
  LogoutOffline: 'Pracujesz offline. Do ponownego zalogowania potrzebujesz połączenia z internetem.',
  LogoutUnsent:
    'Niektóre zmiany na tym urządzeniu nie dotarły do chmury. Aby je wysłać, zaloguj się tu ponownie, zanim zrobi to ktoś inny.',
  LogoutOnly: 'Tylko wyloguj',
  LogoutAndClear: 'Usuń dane i wyloguj',
  DatabaseNotOpen:
    'Nie można otworzyć danych na tym urządzeniu. Najpierw wyloguj się i zaloguj ponownie. Jeśli to nie pomoże, usuń dane z urządzenia: Twoje zlecenia zostaną wtedy ponownie pobrane z chmury.',
  DatabaseLosesUnsent: 'Zmiany, które nie zostały wysłane do chmury, zostaną bezpowrotnie utracone.',
  DatabaseDeleteAnyway: 'Usuń mimo to',
  PageNotFound: 'Ta strona nie istnieje',
  PageNotFoundHint: 'Adres może być nieaktualny lub błędnie wpisany. Zaloguj się, aby przejść do swoich zleceń.',
}
