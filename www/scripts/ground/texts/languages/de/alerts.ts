import type { Texts } from '../../dictionary.ts'

export const alerts: Partial<Texts['alerts']> = {
  Information: 'Hinweis',
  ActionNeeded: 'Bitte beachten',
  Warning: 'Warnung',
  YouAreWorkingOffline: 'Sie arbeiten offline',
  Error: 'Fehler',
  Sorry: 'Das geht leider nicht',
  Success: 'Erledigt',
  PleaseLoginAgain: 'Bitte melden Sie sich erneut an',
  CannotBeBlank0: '{0} darf nicht leer sein.',
  YourLoginAttemptWasN:
    'Benutzername oder Passwort stimmt nicht. Bitte prüfen Sie beides und melden Sie sich erneut an.',
  YourLoginHasExpiredS:
    'Ihre Anmeldung ist abgelaufen. Bitte melden Sie sich erneut an. Ihre Daten sind auf diesem Gerät sicher.',
  MustBeANumber0: '{0} muss eine Zahl sein.',
  PleaseSelectA0: 'Bitte wählen Sie aus: {0}.',
  TheMeasuredZsIsGreat: 'Der gemessene Zs ist größer als der höchste zulässige Zs.',
  YourLoginRequestHasF:
    'Die Anmeldung ist fehlgeschlagen. Bitte prüfen Sie Ihre Internetverbindung und versuchen Sie es in einigen Minuten erneut.',
  ItLooksAsIfYouAreOff: 'Sie sind offenbar offline. Stellen Sie eine Verbindung zum Internet her, um sich anzumelden.',
  csMaintenanceModeLoginTitle: 'Orvanta wird aktualisiert',
  csMaintenanceModeMessage:
    'Während der Aktualisierung können Sie sich nicht anmelden. Bitte versuchen Sie es in einigen Minuten erneut. Ihre Daten sind auf diesem Gerät sicher.',
}
