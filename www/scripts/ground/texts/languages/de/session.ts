/*
 * Holds the German wording for logging in and out, for changes left unsent by an earlier user, for
 * a local database that won't open and for an unknown page. The messages spell out what stays on
 * the device and what is lost, and the short entries beside them word the matching choices.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * UnsentWorkOfLastUser uses {0} twice, once for whose changes they are and once for whom to log in
 * as, so one value must suit both. The „sie“ in UnsentWorkLose refers to those changes. Most
 * entries match shell.ts, but LogoutKeepsJobs and LogoutOffline differ: here only jobs opened on
 * the device are said to stay.
 */
export const session: Texts['session'] = {
  AccountNotVerified:
    'Ihr Konto ist noch nicht aktiv. Öffnen Sie den Link in der E-Mail, die wir Ihnen gesendet haben, und melden Sie sich dann erneut an.',
  JobsOfAnotherUser:
    'Sie sind offline, und die Aufträge auf diesem Gerät gehören {0}. Um sich mit einem anderen Namen anzumelden, brauchen Sie eine Verbindung.',
  JobsNotChangedYet:
    'Die Verbindung brach ab, bevor Ihre Aufträge angekommen waren. Auf diesem Gerät sind noch die Aufträge der Person, die es zuletzt genutzt hat. Melden Sie sich erneut an, wenn Sie online sind.',
  UnsentWorkOfLastUser:
    'Auf diesem Gerät gibt es Änderungen von {0}, die noch nicht in die Cloud gesendet wurden. Um sie zu senden, melden Sie sich als {0} an. Wenn Sie fortfahren, gehen sie verloren.',
  UnsentWorkKeep: 'Änderungen behalten',
  UnsentWorkLose: 'Ohne sie fortfahren',
  LogoutKeepsJobs:
    'Aufträge, die Sie auf diesem Gerät geöffnet haben, bleiben hier. Sie können sie auch ohne Verbindung öffnen.',
  LogoutKeepsLastJob:
    'Der zuletzt geöffnete Auftrag bleibt auf diesem Gerät. Sie können ihn auch ohne Verbindung öffnen.',
  LogoutClearsDevice: 'Alle Daten von Orvanta von diesem Gerät entfernen',
  LogoutOffline: 'Sie sind offline. Um sich wieder anzumelden, brauchen Sie eine Verbindung.',
  LogoutUnsent:
    'Einige Änderungen auf diesem Gerät haben die Cloud nicht erreicht. Um sie zu senden, melden Sie sich hier wieder an, bevor es jemand anderes tut.',
  LogoutOnly: 'Nur abmelden',
  LogoutAndClear: 'Daten entfernen und abmelden',
  DatabaseNotOpen:
    'Die Daten auf diesem Gerät lassen sich nicht öffnen. Melden Sie sich zuerst ab und wieder an. Hilft das nicht, entfernen Sie die Daten vom Gerät: Ihre Aufträge kommen dann aus der Cloud zurück.',
  DatabaseLosesUnsent: 'Änderungen, die noch nicht in die Cloud gesendet wurden, gehen endgültig verloren.',
  DatabaseDeleteAnyway: 'Trotzdem entfernen',
  PageNotFound: 'Diese Seite gibt es nicht',
  PageNotFoundHint:
    'Die Adresse ist vielleicht veraltet oder falsch geschrieben. Melden Sie sich an, um zu Ihren Aufträgen zu gelangen.',
}
