/*
 * Builds the German help as one object when the module loads: guidance for forms and checklists,
 * first-steps hints, descriptions of pictures, and titles of articles and videos. Many entries are
 * plain literals, while others pass their text through the functions obtained from noticesIn or
 * splice in company values and links from the imported modules. Those calls and templates run
 * while the object is being created, so the functions and the shared sentence fragment have to be
 * declared above it. Texts is imported as a type and disappears at run time, whereas markup.ts and
 * support.ts are real dependencies.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * The German words for close and help are handed over once here, so the entries below pass only
 * their own content. The four functions are taken out of the returned object and called on their
 * own, without a receiver. They are not interchangeable in their arguments: infoPop takes a side
 * first, 'bottom' or 'left' in this section, and the markup second, while note, well and
 * supplyBoardWarning take a single text. They must exist before help is initialised, because a
 * const read before its declaration has run throws.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Schließen', help: 'Hilfe' })

/**
 * Shared tail of the five texts about a user's own address, phone number, email address,
 * accreditation and logo, so a rewording here changes all five. It starts in lower case because it
 * continues a sentence, and ends with a colon because the company's value comes next. For the
 * phone number, the paragraph runs „Diese Telefonnummer ersetzt die Telefonnummer der Firma in
 * Berichten zu Aufträgen …“ up to „… zu verwenden:“, and the result of companyValue('telephone',
 * …) follows after the closing tag. Any new opening has to fit grammatically before „in
 * Berichten“.
 */
const onReports =
  'in Berichten zu Aufträgen, in denen Sie Prüfer, Freigabeberechtigter, Errichter oder Planer sind. Lassen Sie das Feld leer, um die Firmenangaben zu verwenden:'

/**
 * Values mix plain text, inline tags and whole paragraphs, so keep the form an entry already has
 * when rewording it. OptionalHelpInsertLink begins with a space and lacks a subject because it
 * completes a sentence begun elsewhere; trimming it would run two words together. Backticks inside
 * the single-quoted infoPop texts are ordinary characters, but in the template literals they
 * delimit the string and ${…} is evaluated once, at load. Some keys hold identical text, such as
 * ThisTableAllowsYouTo_6 and ThisTableAllowsYouT2, and changing one leaves the other as it was.
 * Finding codes such as C1, C2 and FI stay untranslated.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'Videos sind offline nicht verfügbar. Bitte stellen Sie eine Internetverbindung her.',
  beaconNotAvailable: 'Artikel sind offline nicht verfügbar. Bitte stellen Sie eine Internetverbindung her.',
  PThisTableAllowsYou2:
    '<p>Gehen Sie die Anlage Punkt für Punkt durch und legen Sie für jeden Punkt die Bewertung fest.</p><p>Feststellungen können Sie hier, bei jedem Verteiler oder auf der Seite „Feststellungen zur Anlage“ hinzufügen.</p>',
  PThisTableAllowsYouT:
    '<p>Gehen Sie die Anlage Punkt für Punkt durch, legen Sie für jeden Punkt die Bewertung fest und fügen Sie Feststellungen hinzu.</p><p>Feststellungen können Sie auch bei jedem Verteiler oder auf der Seite „Feststellungen zur Anlage“ hinzufügen.</p>',
  PInDieserTabelleKon:
    '<p>Prüfen Sie die Anlage Punkt für Punkt, legen Sie jede Bewertung fest und fügen Sie Feststellungen hinzu.</p><p>Feststellungen können Sie auch bei jedem Verteiler oder auf der Seite „Feststellungen zur Anlage“ hinzufügen.</p>',
  PObservationsHaveBee12:
    '<p>Es gibt Feststellungen zur bestehenden Anlage.</p><p>Dieses Zertifikat ist gültig, weil diese Feststellungen nicht zum Umfang der Arbeiten gehören, die in diesem Zertifikat stehen.</p><p>Wenn es jedoch Feststellungen mit C1, C2 oder FI sind, wird empfohlen, die Mängel sofort zu beheben.</p>',
  PObservationsHaveBe2:
    '<p>Es gibt Feststellungen, weil Sie in dieser Anlage Mängel gefunden haben.</p><p>Dieses Zertifikat ist nicht gültig, bis diese Mängel behoben sind.</p>',
  AssessmentContradictsFindings:
    'Zu dieser Anlage gibt es Feststellungen mit C1, C2 oder FI, ihr Zustand ist also nicht in Ordnung. Ändern Sie die Gesamtbewertung oder erledigen Sie die Feststellungen.',
  AssessmentMissing:
    'Dieser Bericht hat noch keine Gesamtbewertung und sagt deshalb weder „In Ordnung“ noch „Nicht in Ordnung“. Wählen Sie zuerst eine aus.',
  ThisTableAllowsYouTo:
    'Legen Sie für jeden Punkt des Inspektionsplans die Bewertung fest und fügen Sie bei Bedarf Feststellungen hinzu.',
  ThisTableAllowsYouTo_2:
    'Legen Sie fest, ob jeder Punkt der Norm entspricht, und tragen Sie die Einzelheiten jeder Abweichung ein.',
  ThisTableAllowsYouTo_3:
    'Beantworten Sie jeden Punkt der Checkliste für das Zertifikat der Brandmeldeanlage und ergänzen Sie bei Bedarf Bemerkungen.',
  ThisTableAllowsYouTo_4:
    'Legen Sie für jeden Punkt der Prüfung der Sicherheitsbeleuchtung die Bewertung fest und ergänzen Sie bei Bedarf Bemerkungen.',
  ThisTableAllowsYouTo_5:
    'Beantworten Sie jeden Punkt der Prüfung zur Ventilatorwartung und ergänzen Sie bei Bedarf Bemerkungen.',
  ThisTableAllowsYouTo_6:
    'Legen Sie für jeden Punkt der Photovoltaikprüfung die Bewertung fest und ergänzen Sie bei Bedarf Bemerkungen.',
  ThisTableAllowsYouT2:
    'Legen Sie für jeden Punkt der Photovoltaikprüfung die Bewertung fest und ergänzen Sie bei Bedarf Bemerkungen.',
  ThisTableAllowsYouTo_7:
    'Beantworten Sie jeden Punkt zur Abnahme der Brandmeldeanlage und ergänzen Sie bei Bedarf Bemerkungen.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Diese Tabelle zeigt alle Feststellungen des Auftrags.</p><p>Punkte mit C1, C2, C3 und FI werden im Abschnitt Feststellungen des Berichts gedruckt. Punkte mit Bestanden, N/V und N/A werden als Notizen an seinem Ende gedruckt.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Tragen Sie Notizen und Probleme ein, die Sie beim Prüfen finden. Punkte mit Notiz, N/V und N/A werden im Abschnitt Notizen gedruckt.</p><p>Einige Punkte mit C1, C2 und C3 entstehen automatisch aus Werten, die nicht bestanden sind. Zusammen mit Ihren eigenen Punkten mit C1, C2, C3, FI und LIM bilden sie eine Mängelliste: Beheben und löschen Sie alle, bevor Sie das Zertifikat ausstellen.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Hier können Sie Feststellungen zu diesem Verteiler und seinen Stromkreisen eintragen und ansehen.</p><p>Für die ganze Anlage gehen Sie zu `Feststellungen zur Anlage`, für die Checkliste zu `Inspektionsplan`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Hier können Sie Feststellungen zur ganzen Anlage eintragen und ansehen.</p><p>Für einen einzelnen Verteiler und seine Stromkreise öffnen Sie den Verteiler und gehen Sie zu `Festst.`, für die Checkliste zu `Inspektionsplan`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Für Ihre eigenen Unterlagen können Sie die Person eintragen, die das Zertifikat freigegeben hat. Der Name wird nicht auf dem Zertifikat gedruckt.',
  DivClassAlertAlertBl: note(
    '<p>Kontakte, die Sie zu dieser Adresse hinzufügen, können auf den Seiten für Auftraggeber, Errichter, Planer, Prüfer und Anlage ausgewählt werden. Kreuzen Sie im Kontaktformular an, auf welchen.</p><p>Um einen Kontakt hinzuzufügen, wählen Sie <strong>Kontakte anzeigen</strong> und dann <strong>Neu</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Dieser Verteiler erscheint nicht in Berichten. Füllen Sie die Angaben unter „Versorgt aus“ aus, wenn er in Berichten erscheinen soll.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Geben Sie hier die Werte ein, die Sie am Verteiler messen. Die Messwerte der Stromkreise gehören in deren eigene Prüfergebnisse.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Für einen Stromkreis wird nur dann ein Zertifikat erstellt, wenn bei ihm <strong>Zertifikat erstellen</strong> angekreuzt ist. Das Kreuz wird gesetzt, sobald Sie eine seiner Angaben ausfüllen.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Für diesen Stromkreis wird nur dann ein Zertifikat erstellt, wenn <strong>Zertifikat erstellen</strong> angekreuzt ist. Das Kreuz wird gesetzt, sobald Sie eine seiner Angaben ausfüllen.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Hier erscheinen nur Stromkreise, die in ihren Details als Ringstromkreise gekennzeichnet sind.</p><p>AoC steht für fehlende Durchgängigkeit.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Geben Sie Ihren Namen, Ihre Unterschrift und Ihre Adresse ein. Nur Sie können diesen Kontakt in Ihren Aufträgen auswählen.</p><p>Der Kontakt hat den Namen Ihres Benutzerkontos, der hier nicht geändert werden kann.</p>',
  UserDetailsHelp: well(
    '<p>Ihr Name und Ihre Unterschrift werden auf Berichten gedruckt, wenn Sie als Prüfer, Freigabeberechtigter, Errichter oder Planer ausgewählt sind.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Diese Adresse ersetzt die Firmenadresse ${onReports}</p>${companyValue('address', 'Es wurde noch keine Firmenadresse hinzugefügt.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Diese Angaben stehen auf Berichten, wenn ein Benutzer unter „Mein Profil“ keine eigenen eingegeben hat.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Diese Telefonnummer ersetzt die Telefonnummer der Firma ${onReports}</p>${companyValue('telephone', 'Es wurde noch keine Telefonnummer der Firma hinzugefügt')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Diese E-Mail-Adresse ersetzt die E-Mail-Adresse der Firma ${onReports}</p>${companyValue('email', 'Es wurde noch keine E-Mail-Adresse der Firma hinzugefügt')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Diese Akkreditierung ersetzt die der Firma ${onReports}</p>${companyValue('accreditation', 'Es wurden noch keine Akkreditierungsdetails der Firma hinzugefügt.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Dieses Logo ersetzt das Firmenlogo ${onReports}</p>${companyValue('logo', 'Es wurde noch kein Firmenlogo hinzugefügt.')}`,
  ),
  OptionalHelpInsertLink: ` auf der Seite ${pageLink('myprofile-helpwell-link', 'Firmenprofil')} hinzufügen oder ändern.`,
  OptionalHelpInsertLink2: `<p>Wenn Sie Hilfe brauchen, schreiben Sie an ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Nur ein „Account Manager“ kann die Firmendetails bearbeiten',
  OptionalHelpInsertNoAccrDetails: 'Es wurde noch kein Akkreditierungslogo der Firma hinzugefügt',
  OptionalHelpInsertNoCompLogo: 'Es wurde noch kein Firmenlogo hinzugefügt',
  OptionalHelpNoDetailsAdded: '<p>Es wurden noch keine Angaben hinzugefügt.</p>',
  NoTestGroupYet: 'Hier gibt es noch nichts. Eine Prüfgruppe legen Sie mit <strong>Neu</strong> im Menü an.',
  OnTableHelpMessage: 'Hier gibt es noch nichts. Mit der Schaltfläche oben fügen Sie den ersten Eintrag hinzu:',
  OnTableNoFilterHelpMessage:
    'Kein Auftrag passt zu Ihren Filtern. Leeren Sie die Filter über den Spalten, um alle Aufträge zu sehen.',
  OnTableNoFilterHelpMessage2:
    'Nichts passt zu Ihren Filtern. Leeren Sie die Filter über den Spalten, um die ganze Liste zu sehen.',
  OnTableNoFilterHelpMessagePAT:
    'Kein Gerät passt zu Ihren Filtern. Leeren Sie die Filter über den Spalten, um alle Geräte zu sehen.',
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
    'Auch aus der Zeile eines Verteilers öffnen Sie seine <strong>Stromkreise</strong>, RCDs und Feststellungen.',
  ButtonsOnTheMenu:
    '<strong>Details</strong>, <strong>Stromkreise</strong>, <strong>RCDs</strong> und <strong>Festst.</strong> führen zu den Teilen des Verteilers.',
  ToGoBackToTheBoar: 'Zurück zur Verteilertabelle führt die Schaltfläche <strong>Zurück zu: Verteiler</strong>.',
  OrUseTheInJobMenu: 'Oder wechseln Sie über das <strong>Auftragsmenü</strong> direkt in einen anderen Abschnitt.',
  MyProfileHelpPop1:
    'Hier können Sie Ihr <strong>Passwort</strong> ändern und ein Bild Ihrer <strong>Unterschrift</strong> hochladen.',
  MyProfileHelpPop2:
    'Ergänzen Sie weitere Angaben und Logos hier nur, wenn sie von denen Ihrer Firma <strong>abweichen</strong>.',
  CompProfileHelpPop1:
    'Ergänzen Sie hier die Angaben Ihrer Firma und die Logos Ihrer <strong>Firma</strong> und Ihrer <strong>Akkreditierungsstelle</strong>. Sie gelten für alle, die unter „Mein Profil“ nichts Eigenes eingetragen haben.',
  ImageOfAddJob: 'Die Schaltfläche für einen neuen Auftrag',
  ImageOfJobLink: 'Der Name eines Auftrags in der Liste der Aufträge',
  ImageOfJobsMenu: 'Die Schaltfläche „Aktuelle Aufträge“',
  ImageOfJobsTable: 'Die Schaltflächen am Ende einer Zeile in der Liste der Aufträge',
  ImageOfHamburgerM: 'Das Menüsymbol',
  ImageOfBoardsSelect: '„Verteiler“ im Menü ausgewählt',
  ImageOfPreviewRep: '„Berichtsvorschau“ im Menü ausgewählt',
  ImageOfNextButton: 'Die Schaltfläche „Weiter“',
  ImageOfJobsMenuB: 'Die Schaltfläche „Aktuelle Aufträge“',
  ImageOfAddBoard: 'Die Schaltfläche für einen neuen Verteiler',
  ImageOfBoardLink: 'Der Name eines Verteilers in der Verteilertabelle',
  ImageOfBoardsTable: 'Die Verteilertabelle',
  ImageOfBoardNavM: 'Die Schaltflächen eines Verteilers',
  ImageOfBoardsButt: 'Die Schaltfläche „Verteiler“',
  FAQMainTitleAccMan: 'Kontoverwaltung',
  FAQSubTitleUsrsAcc: 'Benutzer und Konto',
  FAQArticleCreateUsers: 'Wie lege ich Benutzer an?',
  FAQArticleDelRestUsrs: 'Wie lösche ich einen Benutzer oder stelle ihn wieder her?',
  FAQArticleChangeEmail: 'Wie ändere ich die E-Mail-Adresse eines Benutzers?',
  FAQArticleChangePswd: 'Wie ändere ich ein Passwort?',
  FAQArticleSetUpAcc: 'Wie richte ich mein Konto ein?',
  FAQAssigningRolestoUsers: 'Wie gebe ich Benutzern Rollen?',
  FAQSubTitleSigsLogos: 'Unterschriften, Logos und Firmenfarbe',
  FAQArticleAddCompLogo: 'Wie füge ich mein Firmenlogo hinzu?',
  FAQArticleAddAccrLogo: 'Wie füge ich das Logo meiner Akkreditierungsstelle hinzu?',
  FAQArticleAddSig: 'Wie füge ich meine Unterschrift hinzu?',
  FAQArticleColourCerts: 'Wie ändere ich die Farbe meiner Zertifikate?',
  FAQArticleFindRGB: 'Wie finde ich den RGB-Wert meiner Firmenfarbe?',
  FAQSubTitleSupport: 'Support und Hilfe',
  FAQArticleGetHelp: 'Wie bekomme ich Hilfe?',
  FAQArticleOVversion: 'Welche Version von Orvanta habe ich?',
  FAQArticleReportBugs: 'Wie melde ich ein Problem?',
  FAQArticleSuggestion: 'Wie schlage ich eine neue Funktion vor?',
  FAQMainTitleJobsMan: 'Aufträge',
  FAQSubTitleCreateJobs: 'Aufträge anlegen',
  FAQArticleChangeReportType: 'Wie ändere ich die Art eines Auftrags?',
  FAQArticleCopyJob: 'Wie kopiere ich einen Auftrag?',
  FAQArticleCopyJobAndTests: 'Wie kopiere ich einen Auftrag mit seinen Prüfergebnissen?',
  FAQArticleReissueJob: 'Wie gebe ich einen Auftrag neu aus?',
  FAQArticleInterfacevsCert: 'Warum sehen die Seiten anders aus als das Zertifikat?',
  FAQSubTitleManJobs: 'Aufträge verwalten',
  FAQArticleArchiveJob: 'Wie archiviere ich einen Auftrag?',
  FAQArticleWorkflow: 'Wie wird aus einem aktuellen Auftrag ein freigegebener?',
  FAQSubTitlePrevJobs: 'Vorschau, Drucken und Senden',
  FAQArticlePreviewRep: 'Wie öffne ich die Vorschau eines Berichts?',
  FAQArticlePrintRep: 'Wie drucke ich einen Bericht?',
  FAQArticleEmailRep: 'Wie sende ich einen Bericht per E-Mail?',
  FAQArticlePDFRep: 'Wie speichere ich einen Bericht als PDF?',
  FAQSubTitleCerts: 'Zertifikate und Berichte',
  FAQArticleCertsOffered: 'Welche Zertifikate kann ich erstellen?',
  FAQArticleBS7671: 'Entspricht Orvanta der BS 7671?',
  FAQArticleOVSaveTime: 'Wie spart mir Orvanta Zeit?',
  FAQElectricalVehicleChargingPoints: 'Ladepunkte für Elektrofahrzeuge zertifizieren',
  FAQAmendment2andtheEICandEICR: 'Änderung 2 und die Berichte EIC und EICR',
  FAQPartPNotification: 'Arbeiten nach Part P melden',
  FAQSubTitleDataStore: 'Datenspeicherung',
  FAQArticleDataConcerns: 'Wo werden meine Daten gespeichert?',
  FAQDataNotdeleting: 'Warum werden meine Daten nicht vom Gerät gelöscht?',
  FAQSubTitleTeamWork: 'Arbeiten im Team',
  FAQArticleJobMultipleUsrs: 'Können mehrere Benutzer an einem Auftrag arbeiten?',
  FAQMainTitleBrdsCcts: 'Verteiler und Stromkreise',
  FAQSubTitleCctTemp: 'Stromkreisvorlagen',
  FAQArticleCreateCctTemps: 'Wie lege ich Stromkreisvorlagen an?',
  FAQArticleUsingCctTemps: 'Wie verwende ich Stromkreisvorlagen?',
  FAQSubTitleCreateCcts: 'Stromkreise anlegen',
  FAQArticleMaxZs: 'Wie wird der höchste zulässige Zs-Wert berechnet?',
  FAQUsingMenusToNavigate: 'So finden Sie sich zurecht',
  FAQNavigateWiththeInJobMenu: 'Das Auftragsmenü verwenden',
  FAQCreateAndEditBoards: 'Verteiler anlegen und bearbeiten',
  FAQHowToEnterDistributionBoardDetails: 'Wie gebe ich die Details eines Verteilers ein?',
  FAQKZRConnectAndDownloading: 'Ihr KZR verbinden',
  FAQSendMeasurementsFromKZRW3: 'Messwerte vom KZR-W3 senden',
  FAQContactAndAddresses: 'Kontakte und Adressen',
  FAQCreateAndEditContacts: 'Kontakte anlegen und bearbeiten',
  FAQImportingContactsAndAddressesByCSV: 'Kontakte und Adressen aus einer CSV-Datei importieren',
  FAQMainTitleOffline: 'Offline arbeiten',
  FAQSubTitleOfflineWrk: 'Offline arbeiten',
  FAQArticleWorkOffline: 'Kann ich offline arbeiten?',
  FAQArticleLoginOffline: 'Kann ich mich offline anmelden?',
  FAQArticleOpenJobOffline: 'Wie öffne ich einen Auftrag offline?',
  FAQArticleOfflineRules: 'Was muss ich beim Offline-Arbeiten beachten?',
  FAQTopTipWorkingOfflineInApp: 'Tipp: Offline arbeiten in der App',
  FAQWorkingOfflineinBrowser: 'Offline arbeiten im Browser',
  FAQWorkingOfflineInAppNeedToKnow: 'Offline arbeiten in der App: Was Sie wissen müssen',
  GettingStarted: 'Erste Schritte',
  FindingYourWayAround: 'So finden Sie sich zurecht',
  UsingTheMenu: 'Das Menü',
  CreateABoard: 'Einen Verteiler anlegen',
  ManageJobs: 'Aufträge verwalten',
  SearchJobs: 'Aufträge suchen',
  CircuitsFillTheBlank: 'Stromkreise: leere Felder füllen',
  CopyAJob: 'Einen Auftrag kopieren',
  DeletingArchivingAJo: 'Einen Auftrag löschen und archivieren',
  VideoExampleEICR: 'Mein erster EICR',
  VideoPATGettingStarted: 'Geräteprüfung: Erste Schritte',
  VideoReissueJob: 'Einen Auftrag neu ausgeben',
  VideoRQM550: 'Ergebnisse von Ihrem RQM550 importieren',
  HowToW3: 'Ihr KZR-W3 verwenden',
  HowToRQM330Connect: 'Ihr RQM330 verbinden',
  HowToRQM330Test: 'Mit Ihrem RQM330 prüfen',
}
