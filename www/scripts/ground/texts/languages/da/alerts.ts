/*
 * Provides the Danish wording for alerts: short titles, errors, offline limits, electrical checks
 * and questions about automatic observations. Every value is a constant string, so choosing a
 * message and filling its numbered places is left to the code that looks it up. Some texts are
 * plain sentences while others carry paragraph or line-break markup, and those need to be
 * displayed as markup or the tags become visible. Several keys differ only in a suffix yet hold
 * different messages, so a key has to be matched by its text and not by its beginning.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Placeholders go by number, not by position. In YouCannotChooseThisA01, {1} comes first: with {0}
 * = DB2 and {1} = DB1 it says DB1 cannot supply DB2 because DB1 is itself fed from DB2. Digits
 * ending a key do not count placeholders: BSDoesNotListThisDev76714 has none. Keep questions apart
 * from notices: YouHaveUncheckedTheA2 asks whether to remove the observation, while
 * YouHaveUncheckedTheA says it will be removed. Limits such as four ticks, or 0,4 and 5 seconds,
 * are written into the text and must follow the rules they describe. Strings holding a Danish
 * apostrophe, as in RCBO'en, use double quotes.
 */
export const alerts: Texts['alerts'] = {
  Information: 'Information',
  ActionNeeded: 'Handling nødvendig',
  Warning: 'Advarsel',
  YouAreWorkingOffline: 'Du arbejder offline',
  NoObservationDescrip: 'Ingen beskrivelse af observationen',
  NoScheduleItemSelect: 'Intet eftersynspunkt valgt',
  NoOutcomeSelected: 'Ingen vurdering valgt',
  OfflineSaveNotPossib: 'Kan ikke gemme offline',
  Regulation6511: 'Punkt 651.1',
  Error: 'Fejl',
  Conflict: 'Konflikt',
  Sorry: 'Beklager',
  ServerError: 'Serverfejl',
  Success: 'Gennemført',
  Redirect: 'Omdirigering',
  PleaseLoginAgain: 'Log ind igen',
  ErrorAddingLogMessag0: 'En logpost kunne ikke skrives: {0}',
  BrRoutineBrStatus012:
    '<p>Tjenesten kunne ikke udføre dette. Dit arbejde er sikkert på denne enhed. Prøv igen om nogle minutter.</p><p>{0}<br />Rutine: {1}<br />Status: {2}</p>',
  ThereWasAnError01: 'Der opstod en fejl: {0}. {1}',
  YouCanOnlyTickFourFa: 'Du kan markere op til fire funktioner. Fjern en markering, før du sætter en ny.',
  ThisIsNotLinkedToAIn01: 'Ikke knyttet til adressebogen: {0} ({1}). Vælg først en post fra adressebogen.',
  ThisIsAUserFromYourCompany:
    'Denne kontakt er bruger i dit firma. Brugere ændrer selv deres oplysninger i Min profil.',
  YouHaveChangedTheNam0:
    'Du har ændret navnet her ({0}). Vil du opdatere kontakten i adressebogen? Vælg Nej for kun at beholde ændringen i dette job.',
  YouCanOnlyWhenYouAre0: 'Dette er kun muligt online: {0}. Opret forbindelse til internettet, og prøv igen.',
  TheFileApisAreNotFul: 'Denne browser kan ikke læse filer. Brug en aktuel version af din browser, og prøv igen.',
  CannotBeBlank0: '{0} må ikke være tom.',
  YouMustEnterTextInto: 'Indtast et navn, et firmanavn eller første linje af adressen.',
  TheWebsiteHasNotBeen:
    'Orvanta er ikke gemt helt til offlinebrug. Forbliv online, og opdater siden, før du arbejder offline.',
  YouCannotChooseThisA01:
    'Du kan ikke vælge {1} som forsyning til {0}, fordi {1} selv forsynes fra {0}. Vælg en anden forsyning.',
  SupplyChoiceError: 'Forsyningen kunne ikke ændres. Vælg den igen.',
  PleaseSelectAnInspec: 'Denne kontakt har intet navn. Vælg en kontakt, der har et navn.',
  ThereWasAnErrorDelet01: 'Kunne ikke slettes: {0} {1}. Prøv igen.',
  ThereWasAnErrorDelet0: 'Der opstod en fejl under sletning: {0}. Prøv igen.',
  YouCannotDeleteBecau01: 'Kan ikke slettes: {0}. Bruges af: {1}. Ændr eller slet disse først.',
  BSDoesNotListThisDev76714:
    'BS 7671 angiver ingen maksimal Zs for dette beskyttelsesudstyr. Angiv værdien fra fabrikantens data.',
  TheDeviceSelectedIsA415: 'Det valgte beskyttelsesudstyr er en RCD. Angiv dens maksimale Zs fra tabel 41.5 i BS 7671.',
  JobHasNotFullyDownlo:
    'Jobbet er ikke hentet helt, så det kan ikke gemmes som fil. Forbliv online, indtil det er hentet, og prøv igen.',
  UnfortunatelyItIsNot:
    'Denne browser kan ikke gemme jobbet som fil. Forbliv online, mens du arbejder, eller brug Orvanta-appen.',
  FileNotFound: 'Filen blev ikke fundet. Vælg den igen.',
  FileIsNotReadable: 'Filen kan ikke læses. Kontroller, at den ikke er åben i et andet program, og vælg den igen.',
  FileReadCancelled: 'Læsning af filen blev annulleret.',
  FieldNotGreaterThanLimit: '{0} må ikke være større end {1}.',
  YouCannotImportThisJ:
    'Dette job tilhører et andet firma, så det kan ikke åbnes her. Log ind med den konto, det blev gemt fra.',
  WarningYouHaveChecke:
    'Du har markeret IT. IT-systemer er sjældne og bruges ikke til den offentlige forsyning i Storbritannien. Kontroller systemjordingen.',
  WarningYouHaveChecke_2:
    'Du har markeret både TN-S og TN-C-S. En forsyning har normalt én systemjording. Kontroller dit valg.',
  WarningYouHaveChecke_3:
    'Du har markeret TN-C. TN-C-systemer er sjældne og kræver særlig tilladelse. Kontroller systemjordingen.',
  FailedTryAgainWhenYo0: 'Dette kunne ikke udføres: {0}<br />Prøv igen, når du har en god internetforbindelse.',
  YourLoginAttemptWasN: 'Brugernavnet eller adgangskoden er forkert. Kontroller begge dele, og log ind igen.',
  ThereAreNoToChooseFr001: 'Der er endnu intet at vælge imellem: {0}. Tilføj først noget under {1}.',
  ItHasNotBeenPossible0:
    'Jobbet kan ikke åbnes, mens du er offline. Du kan arbejde videre med {0} eller åbne et job, du har gemt som tekstfil.',
  YouCannotBecauseYouA0:
    'Du er offline, så dette er ikke muligt: {0}. Opret forbindelse til internettet, og prøv igen.',
  ThereAreNoTestInstru: 'Der er ingen testinstrumenter at vælge imellem. Tilføj først et under Testinstrumenter.',
  YourLoginHasExpiredS: 'Dit login er udløbet. Log ind igen. Dine data er sikre på denne enhed.',
  MustBeANumber0: '{0} skal være et tal.',
  MustBeADate: '{0} skal være en dato, f.eks. 25-03-2026.',
  NotSavedTypedText: 'Ikke gemt. Det, du har skrevet, er bevaret her: prøv igen.',
  ThereIsAnObservation: 'Der er en automatisk observation til det punkt, du lige har ændret. Vil du fjerne den?',
  YouHaveUncheckedTheA2:
    'Du har fjernet markeringen ved manglende kontinuitet, som havde udløst en automatisk observation. Vil du fjerne observationen?',
  YouHaveUncheckedTheP0:
    'Du har fjernet markeringen ved beskyttelseslederen. Observationen herom ({0}) står stadig på listen over observationer.',
  ThereIsAnObservation_2:
    'Der er en automatisk observation til denne mærkestrøm. Vil du fjerne den, nu hvor mærkestrømmen er ændret?',
  YouHaveChangedTheFai:
    'Du har ændret det resultat, der ikke var bestået ved halv mærkeudløsestrøm. Vil du fjerne dets observation?',
  YouHaveChangedTheTri: 'Du har ændret udløsetiden. Vil du fjerne dens observation?',
  PThisFieldHasPreviou:
    '<p>Forsyningens polaritet ved denne tavle har tidligere udløst en observation.</p><p>Vil du fjerne den?</p>',
  PThisFieldHasPreviou_2:
    "<p>Denne strømkreds' polaritet har tidligere udløst en observation.</p><p>Vil du fjerne den?</p>",
  PThisFieldHasPreviou_3:
    '<p>Polariteten af installationens forsyning har tidligere udløst en observation.</p><p>Vil du fjerne den?</p>',
  PThisFieldHasPreviou_4:
    '<p>Fasefølgen ved denne tavle har tidligere udløst en observation.</p><p>Vil du fjerne den?</p>',
  PThisFieldHasPreviou_5:
    '<p>Installationens fasefølge har tidligere udløst en observation.</p><p>Vil du fjerne den?</p>',
  PThisFieldHasPreviou_6:
    '<p>Funktionsprøvningen af overspændingsbeskyttelsen (SPD) ved denne tavle har tidligere udløst en observation.</p><p>Vil du fjerne den?</p>',
  PObservationsHaveBee:
    '<p>Der er C1-, C2- eller FI-observationer, som ikke er markeret som uden for arbejdets omfang.</p><p>Et certifikat for nyt arbejde bør ikke indeholde dem. Udbedr og slet disse observationer, før du udsteder certifikatet.</p>',
  PYouAreWorkingOfflin:
    '<p>Du arbejder offline, og dette job er ikke gemt på denne enhed.</p><p>Opret forbindelse til internettet for at åbne det, eller åbn et job, der er gemt på denne enhed.</p>',
  PleaseSelectA0: 'Vælg: {0}.',
  ItHasNotBeenPossible: "RCBO'en kunne ikke oprettes. Indtast dens navn igen.",
  AnErrorOccurredReadi: 'Filen kunne ikke læses. Vælg den igen.',
  WhereNoPreviousDocum:
    'Hvor der ikke findes dokumentation for tidligere eftersyn, kræver punkt 651.1, at du undersøger installationen, før du udfører eftersyn og prøvning.',
  PThereWasAnErrorPAll0111:
    '<p>Der opstod en fejl: {0}.</p><p>Alle ændringer er stadig gemt på denne enhed ({1}). De sendes igen ved næste synkronisering.</p>',
  YouAlreadyHaveAJobWi: 'Du har allerede et job med samme navn eller nummer. Ændr det, og prøv igen.',
  UploadFailed: 'Uploadet mislykkedes. Prøv igen.',
  YouMustSelectAValidF0: 'Vælg en gyldig fil: {0}.',
  WithTheSameName: 'med samme navn',
  TheMeasuredZsIsGreat: 'Den målte Zs er større end den maksimalt tilladte Zs.',
  TheObservationForThe: 'Den målte Zs er nu inden for grænsen. Dens observation er fjernet.',
  YourLoginRequestHasF: 'Du kunne ikke logges ind. Kontroller din internetforbindelse, og prøv igen om nogle minutter.',
  ItLooksAsIfYouAreOff:
    'Du ser ud til at være offline. Opret forbindelse til internettet for at logge ind, eller brug offline-login, hvis det tilbydes.',
  YouHaveNotSelectedRCD: 'Der er ikke valgt nogen RCD til denne strømkreds. Vælg først en RCD.',
  BondOrContinuityInTG:
    "En testgruppe kan indeholde testen 'Beskyttelsesledermodstand' eller testen 'Beskyttelseslederens kontinuitet', men ikke begge. Slå først den anden test fra.",
  PThereWasAnErrorPItL0:
    '<p>Der opstod en fejl: {0}.</p><p>Disse data ser ud til at tilhøre en anden bruger. Log ind med din egen konto, og prøv igen.</p>',
  ThereWasAnError012: 'Der opstod en fejl ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Du har ikke tilføjet en beskrivelse til denne observation.',
  YouHaveNotSelectedAn: 'Du har ikke valgt en vurdering til denne observation.',
  AContactWillOnlyBeCr: 'En kontakt oprettes kun, når den har et navn.',
  YouCannotOverwriteAC: 'Du kan ikke overskrive en kontakt med et tomt navn.',
  SelectTheYouWantFrom0: 'Vælg fra listen: {0}.',
  DeviceIdsDoNotMatch: 'Denne fil er gemt på en anden enhed.',
  DownloadFailedSomePo:
    'Download mislykkedes. Nogle pop op-menuer er ikke tilgængelige, før du igen har internetforbindelse.',
  PBackupOfLocalDataFa:
    '<p>Dataene på denne enhed kunne ikke sikkerhedskopieres.</p><p>Dit arbejde er stadig gemt her. Sikkerhedskopieringen forsøges igen senere.</p>',
  MaxZsHasBeenSetTo0: 'Den maksimale Zs er sat til {0}.',
  ThisPageCannotBeShow: 'Denne side kan ikke vises. Vælg en anden side i menuen.',
  ItHasNotBeenPossible0_2: 'Dette var ikke muligt: {0}. Prøv igen, når du er online.',
  ThereIsNoDeviceInThe:
    'Der er intet beskyttelsesudstyr til denne strømkreds. Angiv først standard, type og mærkestrøm.',
  CantContactServerYou0: 'Serveren kan ikke nås. Du kan arbejde videre med {0}.',
  CantContactServerYou: 'Serveren kan ikke nås. Du kan åbne et job, du har gemt som tekstfil.',
  YouHaveNotSelectedAS: 'Du har ikke valgt et eftersynspunkt til denne observation.',
  ObservationAddedForA: 'Der er tilføjet en observation om manglende kontinuitet.',
  ObservationAddedForF: 'Der er tilføjet en observation om sikringens mærkestrøm.',
  ObservationAddedForF_2: 'Der er tilføjet en observation om den ikke-beståede test ved halv mærkeudløsestrøm.',
  YouHaveUncheckedTheA0:
    'Du har fjernet markeringen ved manglende kontinuitet for {0}. Dens observation bliver fjernet.',
  YouHaveUncheckedTheA: 'Du har fjernet markeringen ved manglende kontinuitet. Dens observation bliver fjernet.',
  PCObservationsHaveBe3:
    '<p>Der er C3-observationer i dette job.</p><p>Et certifikat for nyt arbejde bør ikke indeholde dem. Udbedr dem, før du udsteder certifikatet.</p>',
  CantContactServerPle: 'Serveren kan ikke nås. Opdater siden.',
  YouHaveEnteredABSENF: "Du har indtastet standarden for en RCBO. Vil du oprette RCBO'en?",
  TheRCDForCircuitCann0: "RCD'en til strømkreds {0} kunne ikke sættes op. Vælg den igen.",
  PThisNewVersionHasNo:
    '<p>Denne version af Orvanta er endnu ikke sat op til dit firma.</p><p>Du føres videre til vores websted.</p>',
  YouWillNowBeReDirect: 'Du føres nu videre til den rigtige side.',
  PleaseWaitWhileThePa: 'Vent, mens siden opdateres.',
  YouCannotUseThisFunc: 'Du kan ikke bruge denne funktion, mens data synkroniseres. Vent et øjeblik.',
  ThereWasAConflict012: 'Der opstod en konflikt ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Der er kun angivet maksimale Zs-værdier for udkoblingstider på 0,4 og 5 sekunder. Angiv selv værdien.',
  TheMeasuredZsIsGreat_2: 'Den målte Zs er større end den maksimalt tilladte Zs. Der er tilføjet en observation.',
  csMaintenanceModeLoginTitle: 'Orvanta opdateres',
  csMaintenanceModeMessage:
    'Du kan ikke logge ind, mens opdateringen kører. Prøv igen om nogle minutter. Dine data er sikre på denne enhed.',
}
