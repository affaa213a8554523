/*
 * Holds the German wording of the app's alerts: short titles, input errors, connection and file
 * problems, and notes about observations that are added or removed as test values change. The
 * entries are plain strings checked against the alerts section of Texts, and numbered marks are
 * left for the caller to fill. Many keys are cut-off English phrases, so the value, not the key,
 * tells what an alert says. Some values carry paragraph or line-break tags and need a display that
 * renders HTML; shown as plain text, the tags would appear to the user. Inserted terms often
 * follow a colon or stand in brackets, which avoids German case endings.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Similar keys are not interchangeable. YouHaveUncheckedTheA and YouHaveUncheckedTheA0 announce
 * that the observation is being removed, while YouHaveUncheckedTheA2 asks first.
 * TheMeasuredZsIsGreat only reports the high value; the _2 form also says an observation was
 * added. ItHasNotBeenPossible concerns creating an RCBO, yet ItHasNotBeenPossible0 concerns
 * opening a job offline. YouCannotChooseThisA01 repeats both marks to describe a loop: with {0} as
 * "V2" and {1} as "V1", V2 cannot be fed from V1 because V1 is itself fed from V2. Swapping the
 * marks in one half would break that reasoning. Numbers and dates follow German form, such as 0,4
 * seconds.
 */
export const alerts: Texts['alerts'] = {
  Information: 'Hinweis',
  ActionNeeded: 'Bitte beachten',
  Warning: 'Warnung',
  YouAreWorkingOffline: 'Sie arbeiten offline',
  NoObservationDescrip: 'Beschreibung der Feststellung fehlt',
  NoScheduleItemSelect: 'Kein Prüfpunkt ausgewählt',
  NoOutcomeSelected: 'Keine Bewertung ausgewählt',
  OfflineSaveNotPossib: 'Offline speichern nicht möglich',
  Regulation6511: 'Abschnitt 651.1',
  Error: 'Fehler',
  Conflict: 'Konflikt',
  Sorry: 'Das geht leider nicht',
  ServerError: 'Serverfehler',
  Success: 'Erledigt',
  Redirect: 'Weiterleitung',
  PleaseLoginAgain: 'Bitte melden Sie sich erneut an',
  ErrorAddingLogMessag0: 'Ein Protokolleintrag konnte nicht geschrieben werden: {0}',
  BrRoutineBrStatus012:
    '<p>Der Dienst konnte das nicht ausführen. Ihre Arbeit ist auf diesem Gerät sicher. Versuchen Sie es in einigen Minuten erneut.</p><p>{0}<br />Routine: {1}<br />Status: {2}</p>',
  ThereWasAnError01: 'Es ist ein Fehler aufgetreten: {0}. {1}',
  YouCanOnlyTickFourFa:
    'Bei der Ausstattung können Sie höchstens vier Punkte ankreuzen. Entfernen Sie zuerst ein anderes Kreuz.',
  ThisIsNotLinkedToAIn01:
    'Nicht mit dem Adressbuch verknüpft: {0} ({1}). Wählen Sie zuerst einen Eintrag aus dem Adressbuch.',
  ThisIsAUserFromYourCompany:
    'Dieser Kontakt ist ein Benutzer Ihrer Firma. Benutzer ändern ihre Angaben selbst unter „Mein Profil“.',
  YouHaveChangedTheNam0:
    'Sie haben hier einen Namen geändert ({0}). Möchten Sie den Kontakt im Adressbuch aktualisieren? Wählen Sie „Nein“, wenn die Änderung nur für diesen Auftrag gelten soll.',
  YouCanOnlyWhenYouAre0:
    'Das ist nur online möglich: {0}. Stellen Sie eine Internetverbindung her und versuchen Sie es dann erneut.',
  TheFileApisAreNotFul:
    'Dieser Browser kann keine Dateien lesen. Verwenden Sie eine aktuelle Version Ihres Browsers und versuchen Sie es dann erneut.',
  CannotBeBlank0: '{0} darf nicht leer sein.',
  YouMustEnterTextInto: 'Geben Sie einen Namen, einen Firmennamen oder die erste Adresszeile ein.',
  TheWebsiteHasNotBeen:
    'Orvanta ist noch nicht vollständig für die Offline-Nutzung gespeichert. Bleiben Sie online und laden Sie die Seite neu, bevor Sie offline arbeiten.',
  YouCannotChooseThisA01:
    '{0} kann nicht aus {1} eingespeist werden, weil {1} selbst aus {0} eingespeist wird. Wählen Sie eine andere Einspeisung.',
  SupplyChoiceError: 'Die Einspeisung konnte nicht geändert werden. Bitte wählen Sie sie noch einmal aus.',
  PleaseSelectAnInspec: 'Dieser Kontakt hat keinen Namen. Wählen Sie einen Kontakt mit Namen.',
  ThereWasAnErrorDelet01: 'Löschen nicht möglich: {0} {1}. Bitte versuchen Sie es erneut.',
  ThereWasAnErrorDelet0: 'Beim Löschen ist ein Fehler aufgetreten: {0}. Bitte versuchen Sie es erneut.',
  YouCannotDeleteBecau01:
    'Löschen nicht möglich: {0}. Das wird noch verwendet von: {1}. Ändern oder löschen Sie zuerst diese Einträge.',
  BSDoesNotListThisDev76714:
    'BS 7671 nennt für diese Schutzeinrichtung keinen höchsten Zs-Wert. Geben Sie ihn aus den Angaben des Herstellers ein.',
  TheDeviceSelectedIsA415:
    'Die ausgewählte Schutzeinrichtung ist eine Fehlerstrom-Schutzeinrichtung (RCD). Geben Sie ihren höchsten Zs-Wert aus Tabelle 41.5 der BS 7671 ein.',
  JobHasNotFullyDownlo:
    'Der Auftrag ist noch nicht vollständig heruntergeladen und kann deshalb nicht als Datei gespeichert werden. Bleiben Sie online, bis alles heruntergeladen ist, und versuchen Sie es dann erneut.',
  UnfortunatelyItIsNot:
    'Dieser Browser kann den Auftrag nicht als Datei speichern. Bleiben Sie während der Arbeit online oder verwenden Sie die Orvanta-App.',
  FileNotFound: 'Die Datei wurde nicht gefunden. Wählen Sie sie noch einmal aus.',
  FileIsNotReadable:
    'Die Datei kann nicht gelesen werden. Prüfen Sie, ob sie in einem anderen Programm geöffnet ist, und wählen Sie sie dann noch einmal aus.',
  FileReadCancelled: 'Das Lesen der Datei wurde abgebrochen.',
  FieldNotGreaterThanLimit: '{0} darf nicht größer als {1} sein.',
  YouCannotImportThisJ:
    'Dieser Auftrag gehört einer anderen Firma und kann deshalb hier nicht geöffnet werden. Melden Sie sich mit dem Konto an, aus dem er gespeichert wurde.',
  WarningYouHaveChecke:
    'Sie haben IT angekreuzt. IT-Systeme sind selten und werden in der öffentlichen Versorgung Großbritanniens nicht verwendet. Bitte prüfen Sie die Netzform.',
  WarningYouHaveChecke_2:
    'Sie haben TN-S und TN-C-S angekreuzt. Eine Einspeisung hat normalerweise nur eine Netzform. Bitte prüfen Sie Ihre Auswahl.',
  WarningYouHaveChecke_3:
    'Sie haben TN-C angekreuzt. TN-C-Systeme sind selten und brauchen eine besondere Genehmigung. Bitte prüfen Sie die Netzform.',
  FailedTryAgainWhenYo0:
    'Das war nicht möglich: {0}<br />Bitte versuchen Sie es erneut, wenn Sie eine gute Internetverbindung haben.',
  YourLoginAttemptWasN:
    'Benutzername oder Passwort stimmt nicht. Bitte prüfen Sie beides und melden Sie sich erneut an.',
  ThereAreNoToChooseFr001: 'Hier gibt es noch nichts auszuwählen: {0}. Legen Sie zuerst unter „{1}“ einen Eintrag an.',
  ItHasNotBeenPossible0:
    'Offline kann der Auftrag nicht geöffnet werden. Sie können mit {0} weiterarbeiten oder einen Auftrag öffnen, den Sie als Textdatei gespeichert haben.',
  YouCannotBecauseYouA0:
    'Sie sind offline, deshalb ist das nicht möglich: {0}. Stellen Sie eine Internetverbindung her und versuchen Sie es dann erneut.',
  ThereAreNoTestInstru: 'Es gibt noch keine Prüfgeräte zur Auswahl. Legen Sie zuerst unter „Prüfgeräte“ eines an.',
  YourLoginHasExpiredS:
    'Ihre Anmeldung ist abgelaufen. Bitte melden Sie sich erneut an. Ihre Daten sind auf diesem Gerät sicher.',
  MustBeANumber0: '{0} muss eine Zahl sein.',
  MustBeADate: '{0} muss ein Datum sein, zum Beispiel 25.03.2026.',
  NotSavedTypedText: 'Nicht gespeichert. Ihre Eingabe bleibt hier stehen: Bitte versuchen Sie es erneut.',
  ThereIsAnObservation:
    'Zu dem Punkt, den Sie gerade geändert haben, gibt es eine automatische Feststellung. Möchten Sie sie entfernen?',
  YouHaveUncheckedTheA2:
    'Sie haben das Kreuz für die fehlende Durchgängigkeit entfernt, das eine automatische Feststellung ausgelöst hatte. Möchten Sie die Feststellung entfernen?',
  YouHaveUncheckedTheP0:
    'Sie haben das Kreuz beim Schutzleiter entfernt. Die Feststellung dazu steht noch in der Liste der Feststellungen ({0}).',
  ThereIsAnObservation_2:
    'Zu diesem Bemessungsstrom gibt es eine automatische Feststellung. Möchten Sie sie entfernen, nachdem sich der Wert geändert hat?',
  YouHaveChangedTheFai:
    'Sie haben das Ergebnis geändert, das bei halbem Bemessungsdifferenzstrom nicht bestanden war. Möchten Sie die Feststellung dazu entfernen?',
  YouHaveChangedTheTri: 'Sie haben die Auslösezeit geändert. Möchten Sie die Feststellung dazu entfernen?',
  PThisFieldHasPreviou:
    '<p>Zur Polarität der Einspeisung dieses Verteilers gibt es schon eine Feststellung.</p><p>Möchten Sie sie entfernen?</p>',
  PThisFieldHasPreviou_2:
    '<p>Zur Polarität dieses Stromkreises gibt es schon eine Feststellung.</p><p>Möchten Sie sie entfernen?</p>',
  PThisFieldHasPreviou_3:
    '<p>Zur Polarität der Einspeisung der Anlage gibt es schon eine Feststellung.</p><p>Möchten Sie sie entfernen?</p>',
  PThisFieldHasPreviou_4:
    '<p>Zur Phasenfolge an diesem Verteiler gibt es schon eine Feststellung.</p><p>Möchten Sie sie entfernen?</p>',
  PThisFieldHasPreviou_5:
    '<p>Zur Phasenfolge der Anlage gibt es schon eine Feststellung.</p><p>Möchten Sie sie entfernen?</p>',
  PThisFieldHasPreviou_6:
    '<p>Zur Funktionsprüfung des Überspannungsschutzes (SPD) an diesem Verteiler gibt es schon eine Feststellung.</p><p>Möchten Sie sie entfernen?</p>',
  PObservationsHaveBee:
    '<p>Es gibt Feststellungen mit C1, C2 oder FI, die nicht als außerhalb des Umfangs der Arbeiten gekennzeichnet sind.</p><p>Ein Zertifikat für neue Arbeiten sollte sie nicht enthalten. Beheben Sie die Mängel und löschen Sie diese Feststellungen, bevor Sie das Zertifikat ausstellen.</p>',
  PYouAreWorkingOfflin:
    '<p>Sie arbeiten offline, und dieser Auftrag ist nicht auf diesem Gerät gespeichert.</p><p>Stellen Sie eine Internetverbindung her, um ihn zu öffnen, oder öffnen Sie einen Auftrag, der auf diesem Gerät gespeichert ist.</p>',
  PleaseSelectA0: 'Bitte wählen Sie aus: {0}.',
  ItHasNotBeenPossible: 'Der RCBO konnte nicht angelegt werden. Bitte geben Sie seinen Namen noch einmal ein.',
  AnErrorOccurredReadi: 'Die Datei konnte nicht gelesen werden. Bitte wählen Sie sie noch einmal aus.',
  WhereNoPreviousDocum:
    'Wenn es keine Unterlagen zu früheren Prüfungen gibt, verlangt Abschnitt 651.1, dass Sie die Anlage untersuchen, bevor Sie mit der Prüfung beginnen.',
  PThereWasAnErrorPAll0111:
    '<p>Es ist ein Fehler aufgetreten: {0}.</p><p>Alle Änderungen sind weiterhin auf diesem Gerät gespeichert ({1}). Sie werden bei der nächsten Synchronisierung erneut gesendet.</p>',
  YouAlreadyHaveAJobWi:
    'Sie haben schon einen Auftrag mit demselben Namen oder derselben Nummer. Ändern Sie die Angabe und versuchen Sie es dann erneut.',
  UploadFailed: 'Das Hochladen ist fehlgeschlagen. Bitte versuchen Sie es erneut.',
  YouMustSelectAValidF0: 'Bitte wählen Sie eine gültige Datei aus ({0}).',
  WithTheSameName: 'mit demselben Namen',
  TheMeasuredZsIsGreat: 'Der gemessene Zs-Wert ist größer als der höchste zulässige.',
  TheObservationForThe:
    'Der gemessene Zs-Wert liegt jetzt innerhalb des Grenzwerts. Die Feststellung dazu wurde entfernt.',
  YourLoginRequestHasF:
    'Die Anmeldung ist fehlgeschlagen. Bitte prüfen Sie Ihre Internetverbindung und versuchen Sie es in einigen Minuten erneut.',
  ItLooksAsIfYouAreOff:
    'Sie sind offenbar offline. Stellen Sie eine Internetverbindung her, um sich anzumelden, oder melden Sie sich offline an, falls das angeboten wird.',
  YouHaveNotSelectedRCD: 'Für diesen Stromkreis ist kein RCD ausgewählt. Wählen Sie zuerst einen RCD aus.',
  BondOrContinuityInTG:
    'Eine Prüfgruppe kann entweder die Prüfung des Schutzleiterwiderstands oder die der Durchgängigkeit enthalten, aber nicht beide. Schalten Sie zuerst die andere Prüfung aus.',
  PThereWasAnErrorPItL0:
    '<p>Es ist ein Fehler aufgetreten: {0}.</p><p>Diese Daten gehören offenbar einem anderen Benutzer. Bitte melden Sie sich mit Ihrem eigenen Konto an und versuchen Sie es erneut.</p>',
  ThereWasAnError012: 'Es ist ein Fehler aufgetreten ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Sie haben zu dieser Feststellung keine Beschreibung eingegeben.',
  YouHaveNotSelectedAn: 'Sie haben für diese Feststellung keine Bewertung ausgewählt.',
  AContactWillOnlyBeCr: 'Ein Kontakt wird nur angelegt, wenn er einen Namen hat.',
  YouCannotOverwriteAC: 'Sie können einen Kontakt nicht mit einem leeren Namen überschreiben.',
  SelectTheYouWantFrom0: 'Wählen Sie den gewünschten Eintrag aus der Liste aus: {0}.',
  DeviceIdsDoNotMatch: 'Diese Datei wurde auf einem anderen Gerät gespeichert.',
  DownloadFailedSomePo:
    'Das Herunterladen ist fehlgeschlagen. Einige Auswahlmenüs fehlen, bis Sie wieder eine Internetverbindung haben.',
  PBackupOfLocalDataFa:
    '<p>Die Daten auf diesem Gerät konnten nicht gesichert werden.</p><p>Ihre Arbeit ist weiterhin hier gespeichert. Die Sicherung wird später noch einmal versucht.</p>',
  MaxZsHasBeenSetTo0: 'Der höchste zulässige Zs-Wert wurde auf {0} gesetzt.',
  ThisPageCannotBeShow: 'Diese Seite kann nicht angezeigt werden. Bitte wählen Sie im Menü eine andere Seite.',
  ItHasNotBeenPossible0_2: 'Das war nicht möglich: {0}. Bitte versuchen Sie es erneut, wenn Sie online sind.',
  ThereIsNoDeviceInThe:
    'Für diesen Stromkreis ist keine Schutzeinrichtung eingetragen. Geben Sie zuerst Norm, Typ und Bemessungsstrom ein.',
  CantContactServerYou0: 'Der Server ist nicht erreichbar. Sie können mit {0} weiterarbeiten.',
  CantContactServerYou:
    'Der Server ist nicht erreichbar. Sie können einen Auftrag öffnen, den Sie als Textdatei gespeichert haben.',
  YouHaveNotSelectedAS: 'Sie haben für diese Feststellung keinen Prüfpunkt ausgewählt.',
  ObservationAddedForA: 'Zur fehlenden Durchgängigkeit wurde eine Feststellung hinzugefügt.',
  ObservationAddedForF: 'Zum Bemessungsstrom der Sicherung wurde eine Feststellung hinzugefügt.',
  ObservationAddedForF_2:
    'Zur nicht bestandenen Prüfung bei halbem Bemessungsdifferenzstrom wurde eine Feststellung hinzugefügt.',
  YouHaveUncheckedTheA0:
    'Sie haben das Kreuz für die fehlende Durchgängigkeit entfernt ({0}). Die Feststellung dazu wird entfernt.',
  YouHaveUncheckedTheA:
    'Sie haben das Kreuz für die fehlende Durchgängigkeit entfernt. Die Feststellung dazu wird entfernt.',
  PCObservationsHaveBe3:
    '<p>In diesem Auftrag gibt es Feststellungen mit C3.</p><p>Ein Zertifikat für neue Arbeiten sollte sie nicht enthalten. Beheben Sie die Mängel, bevor Sie das Zertifikat ausstellen.</p>',
  CantContactServerPle: 'Der Server ist nicht erreichbar. Bitte laden Sie die Seite neu.',
  YouHaveEnteredABSENF: 'Sie haben die Norm eines RCBO eingegeben. Möchten Sie den RCBO anlegen?',
  TheRCDForCircuitCann0:
    'Der RCD für Stromkreis {0} konnte nicht eingerichtet werden. Bitte wählen Sie ihn noch einmal aus.',
  PThisNewVersionHasNo:
    '<p>Diese Version von Orvanta ist für Ihre Firma noch nicht eingerichtet.</p><p>Sie werden zu unserer Website weitergeleitet.</p>',
  YouWillNowBeReDirect: 'Sie werden jetzt zur richtigen Seite weitergeleitet.',
  PleaseWaitWhileThePa: 'Bitte warten Sie, während die Seite neu geladen wird.',
  YouCannotUseThisFunc:
    'Diese Funktion steht nicht zur Verfügung, während Daten synchronisiert werden. Bitte warten Sie einen Moment.',
  ThereWasAConflict012: 'Es gab einen Konflikt ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Höchste zulässige Zs-Werte sind nur für Abschaltzeiten von 0,4 und 5 Sekunden hinterlegt. Geben Sie den Wert selbst ein.',
  TheMeasuredZsIsGreat_2:
    'Der gemessene Zs-Wert ist größer als der höchste zulässige. Eine Feststellung wurde hinzugefügt.',
  csMaintenanceModeLoginTitle: 'Orvanta wird aktualisiert',
  csMaintenanceModeMessage:
    'Während der Aktualisierung können Sie sich nicht anmelden. Bitte versuchen Sie es in einigen Minuten erneut. Ihre Daten sind auf diesem Gerät sicher.',
}
