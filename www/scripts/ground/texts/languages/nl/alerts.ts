/*
 * Holds the Dutch wording of alerts: short titles, plain notices, refusals that name the next
 * step, and yes-or-no questions about removing an observation. Callers fill the numbered
 * placeholders, and some texts carry paragraph or line-break tags that need a display rendering
 * markup. Several messages promise that work or data is still on this device, among them
 * BrRoutineBrStatus012, YourLoginHasExpiredS and csMaintenanceModeMessage, so they fit only where
 * that holds. Others report an observation as added or removed, so the wording has to match what
 * the caller has done or is about to do.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Take placeholders from the text, not from digits in the key: ZsSettingsAreOnlyPro045 and
 * YouHaveUncheckedTheA2 have none. Similar keys differ in effect: YouHaveUncheckedTheA2 asks
 * whether to remove the observation, YouHaveUncheckedTheA announces its removal, and
 * YouHaveUncheckedTheP0 says it remains. TheMeasuredZsIsGreat only states the excess; its _2 form
 * also reports an added observation. YouCannotChooseThisA01 uses both values twice: with A and B
 * it says A cannot be fed from B because B is fed from A, so swapping them reverses the reason.
 * FieldNotGreaterThanLimit allows equality: with limit 10, 10 passes and 11 does not.
 */
export const alerts: Texts['alerts'] = {
  Information: 'Informatie',
  ActionNeeded: 'Actie nodig',
  Warning: 'Waarschuwing',
  YouAreWorkingOffline: 'U werkt offline',
  NoObservationDescrip: 'Bevinding zonder omschrijving',
  NoScheduleItemSelect: 'Geen inspectiepunt geselecteerd',
  NoOutcomeSelected: 'Geen beoordeling geselecteerd',
  OfflineSaveNotPossib: 'Offline opslaan niet mogelijk',
  Regulation6511: 'Bepaling 651.1',
  Error: 'Fout',
  Conflict: 'Conflict',
  Sorry: 'Helaas',
  ServerError: 'Serverfout',
  Success: 'Gelukt',
  Redirect: 'Doorverwijzing',
  PleaseLoginAgain: 'Meld u opnieuw aan',
  ErrorAddingLogMessag0: 'Een logregel kon niet worden geschreven: {0}',
  BrRoutineBrStatus012:
    '<p>De dienst kon dit niet uitvoeren. Uw werk staat veilig op dit apparaat. Probeer het over een paar minuten opnieuw.</p><p>{0}<br />Routine: {1}<br />Status: {2}</p>',
  ThereWasAnError01: 'Er is een fout opgetreden: {0}. {1}',
  YouCanOnlyTickFourFa:
    'U kunt maximaal vier voorzieningen aankruisen. Haal eerst een kruisje weg voordat u een andere aankruist.',
  ThisIsNotLinkedToAIn01: 'Niet gekoppeld aan het adresboek: {0} ({1}). Kies eerst een vermelding uit het adresboek.',
  ThisIsAUserFromYourCompany:
    'Dit contact is een gebruiker van uw bedrijf. Gebruikers wijzigen hun eigen gegevens in Mijn profiel.',
  YouHaveChangedTheNam0:
    'U hebt hier een naam gewijzigd ({0}). Wilt u het contact in het adresboek bijwerken? Kies ‘Nee’ als de wijziging alleen voor deze opdracht moet gelden.',
  YouCanOnlyWhenYouAre0:
    'Dit kan alleen als u online bent: {0}. Maak verbinding met het internet en probeer het daarna opnieuw.',
  TheFileApisAreNotFul:
    'Deze browser kan geen bestanden lezen. Gebruik een actuele versie van uw browser en probeer het daarna opnieuw.',
  CannotBeBlank0: '{0} mag niet leeg zijn.',
  YouMustEnterTextInto: 'Voer een naam, een handelsnaam of de eerste adresregel in.',
  TheWebsiteHasNotBeen:
    'Orvanta is nog niet volledig opgeslagen voor offlinegebruik. Blijf online en vernieuw de pagina voordat u offline gaat werken.',
  YouCannotChooseThisA01:
    '{0} kan niet vanuit {1} worden gevoed, omdat {1} zelf vanuit {0} wordt gevoed. Kies een andere voeding.',
  SupplyChoiceError: 'De voeding kon niet worden gewijzigd. Kies de voeding opnieuw.',
  PleaseSelectAnInspec: 'Dit contact heeft geen naam. Kies een contact met een naam.',
  ThereWasAnErrorDelet01: 'Verwijderen is niet gelukt: {0} {1}. Probeer het opnieuw.',
  ThereWasAnErrorDelet0: 'Er is een fout opgetreden bij het verwijderen: {0}. Probeer het opnieuw.',
  YouCannotDeleteBecau01: 'Verwijderen is niet mogelijk: {0}. Nog in gebruik bij: {1}. Wijzig of verwijder deze eerst.',
  BSDoesNotListThisDev76714:
    'BS 7671 vermeldt geen maximale Zs voor dit beveiligingstoestel. Voer de waarde uit de gegevens van de fabrikant in.',
  TheDeviceSelectedIsA415:
    'Het geselecteerde toestel is een aardlekschakelaar. Voer de maximale Zs uit tabel 41.5 van BS 7671 in.',
  JobHasNotFullyDownlo:
    'De opdracht is nog niet volledig gedownload en kan daarom niet als bestand worden opgeslagen. Blijf online tot het downloaden klaar is en probeer het daarna opnieuw.',
  UnfortunatelyItIsNot:
    'Deze browser kan de opdracht niet als bestand opslaan. Blijf online terwijl u werkt of gebruik de Orvanta-app.',
  FileNotFound: 'Het bestand is niet gevonden. Kies het opnieuw.',
  FileIsNotReadable:
    'Het bestand kan niet worden gelezen. Controleer of het niet in een ander programma is geopend en kies het daarna opnieuw.',
  FileReadCancelled: 'Het lezen van het bestand is geannuleerd.',
  FieldNotGreaterThanLimit: '{0} mag niet groter zijn dan {1}.',
  YouCannotImportThisJ:
    'Deze opdracht is van een ander bedrijf en kan hier daarom niet worden geopend. Meld u aan met het account waarmee de opdracht is opgeslagen.',
  WarningYouHaveChecke:
    'U hebt IT aangekruist. IT-stelsels zijn zeldzaam en worden in het Verenigd Koninkrijk niet gebruikt voor het openbare net. Controleer het stroomstelsel.',
  WarningYouHaveChecke_2:
    'U hebt zowel TN-S als TN-C-S aangekruist. Een voeding heeft normaal één stroomstelsel. Controleer uw keuze.',
  WarningYouHaveChecke_3:
    'U hebt TN-C aangekruist. TN-C-stelsels zijn zeldzaam en vereisen een bijzondere vergunning. Controleer het stroomstelsel.',
  FailedTryAgainWhenYo0:
    'Dit is niet gelukt: {0}<br />Probeer het opnieuw wanneer u een goede internetverbinding hebt.',
  YourLoginAttemptWasN:
    'De gebruikersnaam of het wachtwoord is onjuist. Controleer beide en meld u daarna opnieuw aan.',
  ThereAreNoToChooseFr001: 'Er valt hier nog niets te kiezen: {0}. Voeg eerst iets toe onder ‘{1}’.',
  ItHasNotBeenPossible0:
    'De opdracht kan niet worden geopend terwijl u offline bent. U kunt doorgaan met {0} of een opdracht openen die u als tekstbestand hebt opgeslagen.',
  YouCannotBecauseYouA0:
    'U bent offline, daarom is dit niet mogelijk: {0}. Maak verbinding met het internet en probeer het daarna opnieuw.',
  ThereAreNoTestInstru:
    'Er zijn nog geen meetinstrumenten om uit te kiezen. Voeg eerst een meetinstrument toe onder ‘Meetinstrumenten’.',
  YourLoginHasExpiredS: 'Uw aanmelding is verlopen. Meld u opnieuw aan. Uw gegevens staan veilig op dit apparaat.',
  MustBeANumber0: '{0} moet een getal zijn.',
  MustBeADate: '{0} moet een datum zijn, zoals 25-03-2026.',
  NotSavedTypedText: 'Niet opgeslagen. Wat u hebt getypt, blijft hier staan: probeer het opnieuw.',
  ThereIsAnObservation:
    'Er is een automatische bevinding bij het punt dat u zojuist hebt gewijzigd. Wilt u deze verwijderen?',
  YouHaveUncheckedTheA2:
    'U hebt het kruisje bij de ontbrekende continuïteit weggehaald, dat tot een automatische bevinding had geleid. Wilt u de bevinding verwijderen?',
  YouHaveUncheckedTheP0:
    'U hebt het kruisje bij de beschermingsleiding weggehaald. De bevinding hierover staat nog in de lijst van bevindingen ({0}).',
  ThereIsAnObservation_2:
    'Er is een automatische bevinding bij deze nominale waarde. Wilt u deze verwijderen nu de waarde is gewijzigd?',
  YouHaveChangedTheFai:
    'U hebt het resultaat gewijzigd dat bij de halve aanspreekstroom was afgekeurd. Wilt u de bevinding hierover verwijderen?',
  YouHaveChangedTheTri: 'U hebt de aanspreektijd gewijzigd. Wilt u de bevinding hierover verwijderen?',
  PThisFieldHasPreviou:
    '<p>De polariteit van de voeding van deze verdeler heeft eerder tot een bevinding geleid.</p><p>Wilt u deze verwijderen?</p>',
  PThisFieldHasPreviou_2:
    '<p>De polariteit van deze groep heeft eerder tot een bevinding geleid.</p><p>Wilt u deze verwijderen?</p>',
  PThisFieldHasPreviou_3:
    '<p>De polariteit van de voeding van de installatie heeft eerder tot een bevinding geleid.</p><p>Wilt u deze verwijderen?</p>',
  PThisFieldHasPreviou_4:
    '<p>De fasevolgorde van deze verdeler heeft eerder tot een bevinding geleid.</p><p>Wilt u deze verwijderen?</p>',
  PThisFieldHasPreviou_5:
    '<p>De fasevolgorde van de installatie heeft eerder tot een bevinding geleid.</p><p>Wilt u deze verwijderen?</p>',
  PThisFieldHasPreviou_6:
    '<p>De functietest van de SPD in deze verdeler heeft eerder tot een bevinding geleid.</p><p>Wilt u deze verwijderen?</p>',
  PObservationsHaveBee:
    '<p>Er zijn bevindingen C1, C2 of FI die niet zijn gemarkeerd als buiten de omvang van het werk.</p><p>Een certificaat voor nieuw werk hoort deze niet te bevatten. Los deze bevindingen op en verwijder ze voordat u het certificaat uitgeeft.</p>',
  PYouAreWorkingOfflin:
    '<p>U werkt offline en deze opdracht is niet op dit apparaat opgeslagen.</p><p>Maak verbinding met het internet om de opdracht te openen, of open een opdracht die op dit apparaat is opgeslagen.</p>',
  PleaseSelectA0: 'Maak eerst een keuze: {0}.',
  ItHasNotBeenPossible: 'De aardlekautomaat kon niet worden aangemaakt. Voer de naam opnieuw in.',
  AnErrorOccurredReadi: 'Het bestand kon niet worden gelezen. Kies het opnieuw.',
  WhereNoPreviousDocum:
    'Als er geen gegevens van eerdere inspecties zijn, verlangt bepaling 651.1 dat u de installatie onderzoekt voordat u de inspectie en de metingen uitvoert.',
  PThereWasAnErrorPAll0111:
    '<p>Er is een fout opgetreden: {0}.</p><p>Alle wijzigingen staan nog op dit apparaat ({1}). Ze worden bij de volgende synchronisatie opnieuw verzonden.</p>',
  YouAlreadyHaveAJobWi:
    'U hebt al een opdracht met dezelfde naam of hetzelfde nummer. Wijzig dit en probeer het daarna opnieuw.',
  UploadFailed: 'Het uploaden is mislukt. Probeer het opnieuw.',
  YouMustSelectAValidF0: 'Selecteer een geldig bestand ({0}).',
  WithTheSameName: 'met dezelfde naam',
  TheMeasuredZsIsGreat: 'De gemeten Zs is hoger dan de maximaal toegestane Zs.',
  TheObservationForThe: 'De gemeten Zs ligt nu binnen de grenswaarde. De bevinding hierover is verwijderd.',
  YourLoginRequestHasF:
    'Het aanmelden is niet gelukt. Controleer uw internetverbinding en probeer het over een paar minuten opnieuw.',
  ItLooksAsIfYouAreOff:
    'U bent waarschijnlijk offline. Maak verbinding met het internet om u aan te melden, of meld u offline aan als dat wordt aangeboden.',
  YouHaveNotSelectedRCD:
    'Voor deze groep is geen aardlekschakelaar geselecteerd. Selecteer eerst een aardlekschakelaar.',
  BondOrContinuityInTG:
    'Een testgroep kan ‘Weerstand beschermingsleiding’ of ‘Continuïteit aarding’ bevatten, maar niet beide. Schakel eerst de andere test uit.',
  PThereWasAnErrorPItL0:
    '<p>Er is een fout opgetreden: {0}.</p><p>Deze gegevens lijken van een andere gebruiker te zijn. Meld u aan met uw eigen account en probeer het opnieuw.</p>',
  ThereWasAnError012: 'Er is een fout opgetreden ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'U hebt geen omschrijving aan deze bevinding toegevoegd.',
  YouHaveNotSelectedAn: 'U hebt voor deze bevinding geen beoordeling geselecteerd.',
  AContactWillOnlyBeCr: 'Een contact wordt alleen aangemaakt als het een naam heeft.',
  YouCannotOverwriteAC: 'U kunt een contact niet overschrijven met een lege naam.',
  SelectTheYouWantFrom0: 'Selecteer in de lijst wat u wilt gebruiken: {0}.',
  DeviceIdsDoNotMatch: 'Dit bestand is op een ander apparaat opgeslagen.',
  DownloadFailedSomePo:
    'Het downloaden is mislukt. Sommige keuzelijsten zijn niet beschikbaar totdat u weer een internetverbinding hebt.',
  PBackupOfLocalDataFa:
    '<p>Er kon geen back-up van de gegevens op dit apparaat worden gemaakt.</p><p>Uw werk is hier nog steeds opgeslagen. Later wordt opnieuw geprobeerd een back-up te maken.</p>',
  MaxZsHasBeenSetTo0: 'De maximale Zs is ingesteld op {0}.',
  ThisPageCannotBeShow: 'Deze pagina kan niet worden getoond. Kies een andere pagina in het menu.',
  ItHasNotBeenPossible0_2: 'Dit is niet gelukt: {0}. Probeer het opnieuw wanneer u online bent.',
  ThereIsNoDeviceInThe:
    'Voor deze groep is geen beveiligingstoestel ingevuld. Voer eerst de norm, het type en de nominale stroom in.',
  CantContactServerYou0: 'De server is niet bereikbaar. U kunt doorgaan met {0}.',
  CantContactServerYou:
    'De server is niet bereikbaar. U kunt een opdracht openen die u als tekstbestand hebt opgeslagen.',
  YouHaveNotSelectedAS: 'U hebt voor deze bevinding geen inspectiepunt geselecteerd.',
  ObservationAddedForA: 'Er is een bevinding toegevoegd over de ontbrekende continuïteit.',
  ObservationAddedForF: 'Er is een bevinding toegevoegd over de nominale waarde van de zekering.',
  ObservationAddedForF_2: 'Er is een bevinding toegevoegd over de afgekeurde test bij de halve aanspreekstroom.',
  YouHaveUncheckedTheA0:
    'U hebt het kruisje bij de ontbrekende continuïteit weggehaald ({0}). De bevinding hierover wordt verwijderd.',
  YouHaveUncheckedTheA:
    'U hebt het kruisje bij de ontbrekende continuïteit weggehaald. De bevinding hierover wordt verwijderd.',
  PCObservationsHaveBe3:
    '<p>Deze opdracht bevat bevindingen C3.</p><p>Een certificaat voor nieuw werk hoort deze niet te bevatten. Los ze op voordat u het certificaat uitgeeft.</p>',
  CantContactServerPle: 'De server is niet bereikbaar. Vernieuw de pagina.',
  YouHaveEnteredABSENF: 'U hebt de norm van een aardlekautomaat ingevoerd. Wilt u de aardlekautomaat aanmaken?',
  TheRCDForCircuitCann0: 'De aardlekbeveiliging voor groep {0} kon niet worden ingesteld. Selecteer deze opnieuw.',
  PThisNewVersionHasNo:
    '<p>Deze versie van Orvanta is nog niet ingericht voor uw bedrijf.</p><p>U gaat nu naar onze website.</p>',
  YouWillNowBeReDirect: 'U gaat nu naar de juiste pagina.',
  PleaseWaitWhileThePa: 'Een moment geduld, de pagina wordt vernieuwd.',
  YouCannotUseThisFunc:
    'U kunt deze functie niet gebruiken terwijl gegevens worden gesynchroniseerd. Een moment geduld.',
  ThereWasAConflict012: 'Er was een conflict ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Maximale Zs-waarden zijn er alleen voor uitschakeltijden van 0,4 en 5 seconden. Voer de waarde zelf in.',
  TheMeasuredZsIsGreat_2: 'De gemeten Zs is hoger dan de maximaal toegestane Zs. Er is een bevinding toegevoegd.',
  csMaintenanceModeLoginTitle: 'Orvanta wordt bijgewerkt',
  csMaintenanceModeMessage:
    'U kunt zich niet aanmelden terwijl de update loopt. Probeer het over een paar minuten opnieuw. Uw gegevens staan veilig op dit apparaat.',
}
