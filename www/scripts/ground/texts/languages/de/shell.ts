import type { Phrases } from '../../dictionary.ts'

/** Login and logout, dialogs, tips and the frame of the pages. */
export const shell: Partial<Phrases> = {
  AboutUs: 'Über Orvanta',
  ActionNeeded: 'Bitte beachten',
  CookiesAndDataCollec: 'Cookies und Datenerfassung',
  Date: 'Datum',
  EmailColon: 'E-Mail:',
  MoreInformation: 'Mehr erfahren',
  MultipleTabWarn:
    'Orvanta ist noch in einem anderen Tab geöffnet. Bitte schließen Sie den anderen Tab: Änderungen in zwei Tabs können einander überschreiben.',
  NoNews: 'Zurzeit gibt es nichts Neues.',
  Previous: 'Zurück',
  PrivacyPolicy: 'Datenschutzerklärung',
  PWeStoreSomeDataInYo:
    'Wir speichern einige Daten in Ihrem Browser, damit Sie offline arbeiten können und angemeldet bleiben. Außerdem erfassen wir, wie Orvanta genutzt wird, um Fehler zu finden und zu beheben.',
  ReadingDataHV: 'Daten werden gelesen ...',
  VersionOnDevice: 'Version auf diesem Gerät:',
  WhatsNew: 'Was ist neu?',

  AccountNotVerified:
    'Ihr Konto ist noch nicht aktiv. Öffnen Sie den Link in der E-Mail, die wir Ihnen gesendet haben, und melden Sie sich dann erneut an.',
  AllOrvantaDataOnTh: 'Alle Daten von Orvanta wurden von diesem Gerät entfernt.',
  alertMsgCloseJobOfflineLogout:
    'Sie sind offline, und auf diesem Gerät gibt es Änderungen, die noch nicht in die Cloud gesendet wurden. Sie werden abgemeldet, Ihre Daten bleiben aber auf diesem Gerät.',
  alertTitleCloseJobOfflineLogout: 'Daten nicht entfernt',
  confirmLogoutTitle: 'Abmelden',
  csMaintenanceModeMessage:
    'Während der Aktualisierung können Sie sich nicht anmelden. Bitte versuchen Sie es in einigen Minuten erneut. Ihre Daten sind auf diesem Gerät sicher.',
  csOfflineJobMsg:
    'Sie arbeiten offline. Sie können den offenen Auftrag fortsetzen, einen Auftrag anlegen oder einen Auftrag öffnen, den Sie als Textdatei gespeichert haben.',
  csOfflineJobMsgCordova:
    'Sie arbeiten offline. Sie können die Aufträge öffnen, die auf diesem Gerät gespeichert sind.',
  csOpenSavedJobMenu: 'Auftrag aus Datei öffnen',
  DatabaseDeleteAnyway: 'Trotzdem entfernen',
  DatabaseLosesUnsent: 'Änderungen, die noch nicht in die Cloud gesendet wurden, gehen endgültig verloren.',
  DatabaseNotOpen:
    'Die Daten auf diesem Gerät lassen sich nicht öffnen. Melden Sie sich zuerst ab und wieder an. Hilft das nicht, entfernen Sie die Daten vom Gerät: Ihre Aufträge kommen dann aus der Cloud zurück.',
  DeviceStorageClosed:
    'Ihre letzte Änderung konnte auf diesem Gerät nicht gespeichert werden. Laden Sie die Seite neu und geben Sie die Änderung noch einmal ein.',
  DeviceStorageFull:
    'Der Speicher dieses Geräts ist voll. Ihre letzte Änderung wurde nicht gespeichert. Geben Sie Speicherplatz frei und geben Sie die Änderung noch einmal ein.',
  ItHasNotBeenPossible_2:
    'Die Daten wurden nicht von diesem Gerät entfernt, weil sie vorher nicht in die Cloud gesendet werden konnten. Bitte versuchen Sie es bei guter Internetverbindung erneut.',
  JobsNotChangedYet:
    'Die Verbindung brach ab, bevor Ihre Aufträge angekommen waren. Auf diesem Gerät sind noch die Aufträge der Person, die es zuletzt genutzt hat. Melden Sie sich erneut an, wenn Sie online sind.',
  JobsOfAnotherUser:
    'Sie sind offline, und die Aufträge auf diesem Gerät gehören {0}. Um sich mit einem anderen Namen anzumelden, brauchen Sie eine Verbindung.',
  LogoutAndClear: 'Daten entfernen und abmelden',
  LogoutClearsDevice: 'Alle Daten von Orvanta von diesem Gerät entfernen',
  LogoutKeepsJobs: 'Ihre Aufträge bleiben auf diesem Gerät. Sie können sie auch ohne Verbindung öffnen.',
  LogoutOffline:
    'Sie sind offline. Ihre Aufträge bleiben auf diesem Gerät, und Sie können weiter daran arbeiten. Um sich wieder anzumelden, brauchen Sie aber eine Verbindung.',
  LogoutOnly: 'Nur abmelden',
  PageNotFound: 'Diese Seite gibt es nicht',
  PageNotFoundHint:
    'Die Adresse ist vielleicht veraltet oder falsch geschrieben. Melden Sie sich an, um zu Ihren Aufträgen zu gelangen.',
  PYouCannotAccessThis:
    '<p>Sie sind offline, und dafür ist eine Internetverbindung nötig.</p><p>Stellen Sie eine Verbindung her und versuchen Sie es erneut.</p>',
  PYourPasswordCouldNo:
    '<p>Das Passwort konnte nicht geändert werden.</p><p>Bitte prüfen Sie Benutzernamen und Passwort und versuchen Sie es erneut.</p>',
  UnsentWorkKeep: 'Änderungen behalten',
  UnsentWorkLose: 'Ohne sie fortfahren',
  UnsentWorkOfLastUser:
    'Auf diesem Gerät gibt es Änderungen von {0}, die noch nicht in die Cloud gesendet wurden. Um sie zu senden, melden Sie sich als {0} an. Wenn Sie fortfahren, gehen sie verloren.',
  UsernameIsRequired: 'Bitte geben Sie einen Benutzernamen ein.',
  YouCannotLoginAgainW:
    'Sie können sich nicht online anmelden, weil der Server nicht erreichbar ist. Bitte versuchen Sie es später erneut.',
  YourLoginHasExpiredS:
    'Ihre Anmeldung ist abgelaufen. Bitte melden Sie sich erneut an. Ihre Daten sind auf diesem Gerät sicher.',
  YourLoginRequestHasF:
    'Die Anmeldung ist fehlgeschlagen. Bitte prüfen Sie Ihre Internetverbindung und versuchen Sie es in einigen Minuten erneut.',
  YourPasswordHasBeenS:
    'Wir haben Ihnen eine E-Mail gesendet. Folgen Sie den Anweisungen darin und melden Sie sich dann an.',

  beaconNotAvailable: 'Artikel sind offline nicht verfügbar. Bitte stellen Sie eine Internetverbindung her.',
  ButtonsOnTheMenu:
    'Die Schaltflächen oben führen zu den <strong>Details</strong>, <strong>Stromkreisen</strong>, <strong>RCDs</strong> und <strong>Feststellungen</strong> des Verteilers.',
  CheckOutTheActions:
    'Am Ende jeder Zeile finden Sie die <strong>Aktionen</strong>. Dort können Sie zum Beispiel einen Auftrag kopieren.',
  ClickIntoAnyOfTheCel:
    'Wählen Sie eine Zelle der Verteilertabelle, um den Verteiler und seine Stromkreise zu bearbeiten, zum Beispiel die Schaltfläche in der Spalte <strong>Stromkreise</strong>.',
  CompProfileHelpPop1:
    'Ergänzen Sie hier die Angaben Ihrer Firma und die Logos Ihrer <strong>Firma</strong> und Ihrer <strong>Akkreditierungsstelle</strong>. Sie gelten für alle, die unter „Mein Profil“ nichts Eigenes eingetragen haben.',
  DoNotShowThisTipAgain: 'Diesen Tipp nicht mehr zeigen',
  GoAnywhereInTheJob:
    'Über das Menü erreichen Sie jeden Teil des Auftrags. Wählen Sie zum Beispiel <strong>Verteiler</strong> für die Verteilertabelle.',
  MyProfileHelpPop1:
    'Hier können Sie Ihr <strong>Passwort</strong> ändern und ein Bild Ihrer <strong>Unterschrift</strong> hochladen.',
  MyProfileHelpPop2:
    'Ergänzen Sie weitere Angaben und Logos hier nur, wenn sie von denen Ihrer Firma <strong>abweichen</strong>.',
  OnceYouveOpenedA:
    'Aus einem geöffneten Auftrag führt <strong>Aktuelle Aufträge</strong> im Hauptmenü zurück zur Liste der Aufträge.',
  OrUseTheInJobMenu: 'Oder wechseln Sie über das <strong>Auftragsmenü</strong> direkt in einen anderen Abschnitt.',
  OrYouCanStepThrough: 'Oder Sie gehen den ganzen Auftrag mit <strong>Weiter</strong> Seite für Seite durch.',
  ToCreateANewBoard: 'Einen neuen Verteiler legen Sie mit <strong>Neuer Verteiler</strong> an.',
  ToEditABoardClick: 'Um einen Verteiler zu bearbeiten, wählen Sie seinen <strong>Namen</strong>.',
  ToGetBackToTheJobsP:
    'Zurück zur Liste der Aufträge kommen Sie mit <strong>Aktuelle Aufträge</strong> oder mit <strong>Auftrag schließen</strong> im Auftragsmenü.',
  ToGoBackToTheBoar: 'Zurück zur Verteilertabelle führt die Schaltfläche mit dem <strong>Pfeil</strong>.',
  ToOpenAJobClickIts: 'Um einen Auftrag zu öffnen, wählen Sie seinen <strong>Namen</strong>.',
  UsingTheMenu: 'Das Menü',
  videoNotAvailable: 'Videos sind offline nicht verfügbar. Bitte stellen Sie eine Internetverbindung her.',
  WelcomeToOrvanta: 'Willkommen bei Orvanta. Einen neuen Auftrag legen Sie mit <strong>Neuer Auftrag</strong> an.',
  YouCanJumpToAny:
    'Über das <strong>Auftragsmenü</strong> erreichen Sie jeden Abschnitt eines Auftrags. Auf dem Telefon öffnet es sich unten links.',
  YouCanPreviewYourR:
    'Eine <strong>Vorschau</strong> Ihres Berichts ist jederzeit möglich. Dafür brauchen Sie eine Internetverbindung.',
  YouCanScrollUpDown: 'Tabellen können Sie auch <strong>seitwärts</strong> verschieben.',

  AddAnObservation: 'Feststellung hinzufügen',
  AddSinglePhaseCircuits: 'Einphasige Stromkreise hinzufügen',
  AddTheCircuitsLater: 'Stromkreise später hinzufügen',
  AddThreePhaseCircuits: 'Dreiphasige Stromkreise hinzufügen',
  AddTwoPhaseCircuits: 'Zweiphasige Stromkreise hinzufügen',
  AlsoFillTheEmptyFieldsOfThis: 'Auch die leeren Felder dieser Spalte füllen',
  Blank: 'Leer',
  BoardThatSupplies: 'Einspeisender Verteiler für',
  ChangeJobType: 'Auftragsart ändern',
  ChooseDate: 'Datum wählen',
  CopyAsAReIssueOfThisJob: 'Als Neuausgabe dieses Auftrags kopieren',
  CopyFromBoard: 'Kopieren aus Verteiler',
  CopyFromCircuit: 'Kopieren aus Stromkreis',
  CopyJob: 'Auftrag kopieren',
  CopyTheCircuitsOfAnotherBoard: 'Stromkreise eines anderen Verteilers kopieren',
  CopyTheTestResultsToo: 'Auch die Prüfergebnisse kopieren',
  DoNotAskAgainForThisField: 'Bei diesem Feld nicht mehr fragen',
  EnterANewArea: 'Neuen Bereich eingeben',
  EnterAnotherValue: 'Anderen Wert eingeben',
  EveryRowOfThisBoardWhoseField:
    'Jede Zeile dieses Verteilers, deren Feld noch leer ist, erhält den Wert. Gefüllte Felder bleiben, wie sie sind.',
  FillTheFieldsOfASpareWayWith: 'Felder eines Reserveplatzes füllen mit',
  FirstPhase: 'Erster Außenleiter',
  KindOfUnit: 'Art der Einheit',
  NameOfTheCopy: 'Name der Kopie',
  NameOfTheNewArea: 'Name des neuen Bereichs',
  NameOfTheReIssue: 'Name der Neuausgabe',
  NewJob: 'Neuer Auftrag',
  NewPhrase: 'Neuer Textbaustein',
  NewSupply: 'Neue Einspeisung',
  NumberOfCircuits: 'Anzahl der Stromkreise',
  OneCircuitAcrossAllThreePhases: 'Ein Stromkreis über alle drei Außenleiter',
  OneCircuitAcrossBothPhases: 'Ein Stromkreis über beide Außenleiter',
  OneCircuitOnEachPhase: 'Ein Stromkreis je Außenleiter',
  OpenTheBoard: 'Verteiler öffnen',
  PhasesOfEachCircuit: 'Außenleiter je Stromkreis',
  PrintOrderOfTheObservations: 'Druckreihenfolge der Feststellungen',
  ReIssueJob: 'Auftrag neu ausgeben',
  RemoveTheObservation: 'Feststellung entfernen',
  ReportOptions: 'Berichtsoptionen',
  SecondPhase: 'Zweiter Außenleiter',
  SaveJobToFile: 'Offenen Auftrag als Datei speichern',
  ShowThisSection: 'Diesen Abschnitt anzeigen',
  SupplyOf: 'Einspeisung von',
  TemplateForASpareWay: 'Vorlage für einen Reserveplatz',
  TypedValue: 'Wert',

  AddingJob: 'Auftrag wird angelegt ...',
  CopyingJob: 'Auftrag wird kopiert ...',
  csJobSynchMessage: 'Auftrag wird in der Cloud gespeichert ...',
  csJobSynchSpinner: 'Wird gespeichert ...',
  csJobTitleCloseSpn: 'Auftrag wird geschlossen',
  DeletingJob: 'Auftrag wird gelöscht ...',
}
