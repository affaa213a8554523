/*
 * German wording for account and connection messages, for removing data from the device, and for
 * general buttons. The section is Partial, so keys may be absent without a type error.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Two entries, about the failed password change and being offline, carry their own paragraph tags;
 * the rest are plain text, so they suit different kinds of output. ItHasNotBeenPossible_2 tells
 * the user that the data is still on the device because it could not be sent to the cloud first, a
 * point any rewording must keep.
 */
export const messages: Partial<Texts['messages']> = {
  PYourPasswordCouldNo:
    '<p>Das Passwort konnte nicht geändert werden.</p><p>Bitte prüfen Sie Benutzernamen und Passwort und versuchen Sie es erneut.</p>',
  UsernameIsRequired: 'Bitte geben Sie einen Benutzernamen ein.',
  PYouCannotAccessThis:
    '<p>Sie sind offline, und dafür ist eine Internetverbindung nötig.</p><p>Stellen Sie eine Verbindung her und versuchen Sie es erneut.</p>',
  AllOrvantaDataOnTh: 'Alle Daten von Orvanta wurden von diesem Gerät entfernt.',
  ItHasNotBeenPossible_2:
    'Die Daten wurden nicht von diesem Gerät entfernt, weil sie vorher nicht in die Cloud gesendet werden konnten. Bitte versuchen Sie es bei guter Internetverbindung erneut.',
  YouCannotLoginAgainW:
    'Sie können sich nicht online anmelden, weil der Server nicht erreichbar ist. Bitte versuchen Sie es später erneut.',
  YourPasswordHasBeenS:
    'Wir haben Ihnen eine E-Mail gesendet. Folgen Sie den Anweisungen darin und melden Sie sich dann an.',
  Search: 'Suchen',
  Save: 'Speichern',
  Cancel_2: 'Abbrechen',
  SaveChanges: 'Änderungen speichern',
  Close: 'Schließen',
  CloseJob: 'Auftrag schließen',
  Confirm: 'Bestätigen',
  Create: 'Erstellen',
  Select_2: 'Auswählen',
  Next: 'Weiter',
  Previous: 'Zurück',
}
