import type { Texts } from '../../dictionary.ts'

export const help: Partial<Texts['help']> = {
  videoNotAvailable: 'Videos sind offline nicht verfügbar. Bitte stellen Sie eine Internetverbindung her.',
  beaconNotAvailable: 'Artikel sind offline nicht verfügbar. Bitte stellen Sie eine Internetverbindung her.',
  WelcomeToOrvanta: 'Willkommen bei Orvanta. Einen neuen Auftrag legen Sie mit <strong>Neuer Auftrag</strong> an.',
  ToOpenAJobClickIts: 'Um einen Auftrag zu öffnen, wählen Sie seinen <strong>Namen</strong>.',
  OnceYouveOpenedA:
    'Aus einem geöffneten Auftrag führt <strong>Aktuelle Aufträge</strong> im Hauptmenü zurück zur Liste der Aufträge.',
  CheckOutTheActions:
    'Am Ende jeder Zeile finden Sie die <strong>Aktionen</strong>. Dort können Sie zum Beispiel einen Auftrag kopieren.',
  YouCanJumpToAny:
    'Über das <strong>Auftragsmenü</strong> erreichen Sie jeden Abschnitt eines Auftrags. Auf dem Telefon öffnet es die Schaltfläche <strong>Abschnitte</strong>.',
  GoAnywhereInTheJob:
    'Über das Menü erreichen Sie jeden Teil des Auftrags. Wählen Sie zum Beispiel <strong>Verteiler</strong> für die Verteilertabelle.',
  YouCanPreviewYourR:
    'Eine <strong>Vorschau</strong> Ihres Berichts ist jederzeit möglich. Dafür brauchen Sie eine Internetverbindung.',
  OrYouCanStepThrough: 'Oder Sie gehen den ganzen Auftrag mit <strong>Weiter</strong> Seite für Seite durch.',
  ToGetBackToTheJobsP:
    'Zurück zur Liste der Aufträge kommen Sie mit <strong>Aktuelle Aufträge</strong> oder mit <strong>Auftrag schließen</strong> im Auftragsmenü.',
  ToCreateANewBoard: 'Einen neuen Verteiler legen Sie mit <strong>Neuer Verteiler</strong> an.',
  ToEditABoardClick: 'Um einen Verteiler zu bearbeiten, wählen Sie seinen <strong>Namen</strong>.',
  YouCanScrollUpDown: 'Tabellen können Sie auch <strong>seitwärts</strong> verschieben.',
  ClickIntoAnyOfTheCel:
    'Wählen Sie eine Zelle der Verteilertabelle, um den Verteiler und seine Stromkreise zu bearbeiten, zum Beispiel die Schaltfläche in der Spalte <strong>Stromkreise</strong>.',
  ButtonsOnTheMenu:
    'Die Schaltflächen oben führen zu den <strong>Details</strong>, <strong>Stromkreisen</strong>, <strong>RCDs</strong> und <strong>Feststellungen</strong> des Verteilers.',
  ToGoBackToTheBoar: 'Zurück zur Verteilertabelle führt die Schaltfläche mit dem <strong>Pfeil</strong>.',
  OrUseTheInJobMenu: 'Oder wechseln Sie über das <strong>Auftragsmenü</strong> direkt in einen anderen Abschnitt.',
  MyProfileHelpPop1:
    'Hier können Sie Ihr <strong>Passwort</strong> ändern und ein Bild Ihrer <strong>Unterschrift</strong> hochladen.',
  MyProfileHelpPop2:
    'Ergänzen Sie weitere Angaben und Logos hier nur, wenn sie von denen Ihrer Firma <strong>abweichen</strong>.',
  CompProfileHelpPop1:
    'Ergänzen Sie hier die Angaben Ihrer Firma und die Logos Ihrer <strong>Firma</strong> und Ihrer <strong>Akkreditierungsstelle</strong>. Sie gelten für alle, die unter „Mein Profil“ nichts Eigenes eingetragen haben.',
  UsingTheMenu: 'Das Menü',
}
