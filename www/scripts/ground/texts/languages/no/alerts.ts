import type { Texts } from '../../dictionary.ts'

export const alerts: Texts['alerts'] = {
  Information: 'Informasjon',
  ActionNeeded: 'Du må gjøre noe',
  Warning: 'Advarsel',
  YouAreWorkingOffline: 'Du arbeider offline',
  NoObservationDescrip: 'Observasjonen mangler beskrivelse',
  NoScheduleItemSelect: 'Ikke valgt kontrollpunkt',
  NoOutcomeSelected: 'Ikke valgt vurdering',
  OfflineSaveNotPossib: 'Kan ikke lagre offline',
  Regulation6511: 'Avsnitt 651.1',
  Error: 'Feil',
  Conflict: 'Konflikt',
  Sorry: 'Beklager',
  ServerError: 'Serverfeil',
  Success: 'Utført',
  Redirect: 'Omdirigering',
  PleaseLoginAgain: 'Logg inn på nytt',
  ErrorAddingLogMessag0: 'En loggoppføring kunne ikke skrives: {0}',
  BrRoutineBrStatus012:
    '<p>Tjenesten kunne ikke gjøre dette. Arbeidet ditt er trygt på denne enheten. Prøv igjen om noen minutter.</p><p>{0}<br />Rutine: {1}<br />Status: {2}</p>',
  ThereWasAnError01: 'Det oppsto en feil ({0}). {1}',
  YouCanOnlyTickFourFa: 'Du kan krysse av for inntil fire funksjoner. Fjern ett kryss før du setter et nytt.',
  ThisIsNotLinkedToAIn01: 'Ikke koblet til adresseboken: {0} ({1}). Velg først fra adresseboken: {0}.',
  ThisIsAUserFromYourCompany:
    'Denne kontakten er en bruker i firmaet ditt. Brukere endrer opplysningene sine selv i Min profil.',
  YouHaveChangedTheNam0:
    'Du har endret navnet ({0}). Vil du oppdatere kontakten i adresseboken? Velg Nei for å beholde endringen bare i denne jobben.',
  YouCanOnlyWhenYouAre0: 'Dette kan bare gjøres når du er online: {0}. Koble til internett, og prøv igjen.',
  TheFileApisAreNotFul: 'Denne nettleseren kan ikke lese filer. Bruk en ny versjon av nettleseren, og prøv igjen.',
  CannotBeBlank0: 'Feltet kan ikke være tomt: {0}.',
  YouMustEnterTextInto: 'Skriv inn et navn, et firma eller første linje i adressen.',
  TheWebsiteHasNotBeen:
    'Orvanta er ikke lagret fullstendig for bruk offline. Vær online, og last inn siden på nytt før du arbeider offline.',
  YouCannotChooseThisA01: 'Du kan ikke la {1} forsyne {0}, fordi {1} selv er forsynt fra {0}. Velg en annen forsyning.',
  SupplyChoiceError: 'Forsyningen kunne ikke endres. Velg den på nytt.',
  PleaseSelectAnInspec: 'Denne kontakten har ikke noe navn. Velg en kontakt som har navn.',
  ThereWasAnErrorDelet01: 'Kunne ikke slettes: {0} {1}. Prøv igjen.',
  ThereWasAnErrorDelet0: 'Feil ved sletting: {0}. Prøv igjen.',
  YouCannotDeleteBecau01: 'Kan ikke slettes: {0}. Brukes av: {1}. Endre eller slett disse først.',
  BSDoesNotListThisDev76714:
    'BS 7671 oppgir ikke maksimal Zs for dette vernet. Skriv inn verdien fra produsentens data.',
  TheDeviceSelectedIsA415:
    'Det valgte vernet er et jordfeilvern. Skriv inn maksimal Zs for det fra tabell 41.5 i BS 7671.',
  JobHasNotFullyDownlo:
    'Jobben er ikke lastet ned fullstendig, så den kan ikke lagres som fil. Vær online til nedlastingen er ferdig, og prøv igjen.',
  UnfortunatelyItIsNot:
    'Denne nettleseren kan ikke lagre jobben som fil. Vær online mens du arbeider, eller bruk Orvanta-appen.',
  FileNotFound: 'Filen ble ikke funnet. Velg den på nytt.',
  FileIsNotReadable: 'Filen kan ikke leses. Kontroller at den ikke er åpen i et annet program, og velg den på nytt.',
  FileReadCancelled: 'Lesing av filen ble avbrutt.',
  FieldNotGreaterThanLimit: '{0} kan ikke være større enn {1}.',
  YouCannotImportThisJ:
    'Denne jobben tilhører et annet firma, så den kan ikke åpnes her. Logg inn med kontoen den ble lagret fra.',
  WarningYouHaveChecke:
    'Du har krysset av for IT. I Storbritannia er IT-systemer sjeldne og brukes ikke i det offentlige nettet. Kontroller fordelingssystemet.',
  WarningYouHaveChecke_2:
    'Du har krysset av for både TN-S og TN-C-S. En forsyning har normalt bare ett fordelingssystem. Kontroller valget ditt.',
  WarningYouHaveChecke_3:
    'Du har krysset av for TN-C. TN-C-systemer er sjeldne og krever særskilt tillatelse. Kontroller fordelingssystemet.',
  FailedTryAgainWhenYo0: 'Dette kunne ikke gjøres: {0}<br />Prøv igjen når du har god internettforbindelse.',
  YourLoginAttemptWasN: 'Brukernavnet eller passordet er feil. Kontroller begge, og logg inn igjen.',
  ThereAreNoToChooseFr001: 'Ingenting å velge mellom: {0}. Legg til først under {1}.',
  ItHasNotBeenPossible0:
    'Jobben kan ikke åpnes mens du er offline. Du kan fortsette med {0} eller åpne en jobb som du har lagret som tekstfil.',
  YouCannotBecauseYouA0: 'Ikke mulig offline: {0}. Koble til internett, og prøv igjen.',
  ThereAreNoTestInstru: 'Det er ingen måleinstrumenter å velge mellom. Legg til et under Måleinstrumenter først.',
  YourLoginHasExpiredS: 'Innloggingen din er utløpt. Logg inn på nytt. Dataene dine er trygge på denne enheten.',
  MustBeANumber0: '{0} må være et tall.',
  MustBeADate: '{0} må være en dato, for eksempel 25.03.2026.',
  NotSavedTypedText: 'Ikke lagret. Det du skrev, står fortsatt her: Prøv igjen.',
  ThereIsAnObservation: 'Det finnes en automatisk observasjon for det du nettopp har endret. Vil du fjerne den?',
  YouHaveUncheckedTheA2:
    'Du har fjernet krysset for manglende kontinuitet, som hadde utløst en automatisk observasjon. Vil du fjerne observasjonen?',
  YouHaveUncheckedTheP0:
    'Du har fjernet krysset for beskyttelseslederen ({0}). Observasjonen står fortsatt i observasjonslisten.',
  ThereIsAnObservation_2:
    'Det finnes en automatisk observasjon for denne merkestrømmen. Vil du fjerne den nå som merkestrømmen er endret?',
  YouHaveChangedTheFai:
    'Du har endret resultatet som ikke var bestått ved halv merkeutløsestrøm. Vil du fjerne observasjonen?',
  YouHaveChangedTheTri: 'Du har endret utløsetiden. Vil du fjerne observasjonen?',
  PThisFieldHasPreviou:
    '<p>Forsyningens polaritet ved denne tavlen har tidligere utløst en observasjon.</p><p>Vil du fjerne den?</p>',
  PThisFieldHasPreviou_2:
    '<p>Polariteten i denne kursen har tidligere utløst en observasjon.</p><p>Vil du fjerne den?</p>',
  PThisFieldHasPreviou_3:
    '<p>Forsyningens polaritet i installasjonen har tidligere utløst en observasjon.</p><p>Vil du fjerne den?</p>',
  PThisFieldHasPreviou_4:
    '<p>Faserekkefølgen ved denne tavlen har tidligere utløst en observasjon.</p><p>Vil du fjerne den?</p>',
  PThisFieldHasPreviou_5:
    '<p>Faserekkefølgen i installasjonen har tidligere utløst en observasjon.</p><p>Vil du fjerne den?</p>',
  PThisFieldHasPreviou_6:
    '<p>Funksjonsprøven av overspenningsvernet i denne tavlen har tidligere utløst en observasjon.</p><p>Vil du fjerne den?</p>',
  PObservationsHaveBee:
    '<p>Det finnes observasjoner med C1, C2 eller FI som ikke er merket som utenfor arbeidets omfang.</p><p>Et sertifikat for nytt arbeid bør ikke inneholde slike. Utbedre og slett disse observasjonene før du utsteder sertifikatet.</p>',
  PYouAreWorkingOfflin:
    '<p>Du arbeider offline, og denne jobben er ikke lagret på denne enheten.</p><p>Koble til internett for å åpne den, eller åpne en jobb som er lagret på denne enheten.</p>',
  PleaseSelectA0: 'Velg først: {0}.',
  ItHasNotBeenPossible: 'RCBO-en kunne ikke opprettes. Skriv inn navnet på den på nytt.',
  AnErrorOccurredReadi: 'Filen kunne ikke leses. Velg den på nytt.',
  WhereNoPreviousDocum:
    'Når det ikke finnes dokumentasjon fra tidligere kontroller, krever avsnitt 651.1 at du undersøker installasjonen før du utfører kontroll og prøving.',
  PThereWasAnErrorPAll0111:
    '<p>Det oppsto en feil ({0}).</p><p>Alle endringer er fortsatt lagret på denne enheten ({1}). De sendes igjen ved neste synkronisering.</p>',
  YouAlreadyHaveAJobWi: 'Du har allerede en jobb med samme navn eller nummer. Endre det, og prøv igjen.',
  UploadFailed: 'Opplastingen mislyktes. Prøv igjen.',
  YouMustSelectAValidF0: 'Velg en gyldig fil ({0}).',
  WithTheSameName: 'med samme navn',
  TheMeasuredZsIsGreat: 'Målt Zs er høyere enn høyeste tillatte Zs.',
  TheObservationForThe: 'Målt Zs er nå innenfor grensen. Observasjonen om den er fjernet.',
  YourLoginRequestHasF: 'Du kunne ikke logges inn. Kontroller internettforbindelsen, og prøv igjen om noen minutter.',
  ItLooksAsIfYouAreOff:
    'Det ser ut til at du er offline. Koble til internett for å logge inn, eller bruk offline-innlogging hvis den tilbys.',
  YouHaveNotSelectedRCD: 'Det er ikke valgt RCD for denne kursen. Velg en RCD først.',
  BondOrContinuityInTG:
    'En testgruppe kan inneholde «PE-resistans» eller «Jordkontinuitet», men ikke begge. Slå av den andre testen først.',
  PThereWasAnErrorPItL0:
    '<p>Det oppsto en feil ({0}).</p><p>Det ser ut til at disse dataene tilhører en annen bruker. Logg inn med din egen konto, og prøv igjen.</p>',
  ThereWasAnError012: 'Det oppsto en feil ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Du har ikke lagt til en beskrivelse av denne observasjonen.',
  YouHaveNotSelectedAn: 'Du har ikke valgt en vurdering for denne observasjonen.',
  AContactWillOnlyBeCr: 'En kontakt opprettes bare når den har et navn.',
  YouCannotOverwriteAC: 'Du kan ikke overskrive en kontakt med et tomt navn.',
  SelectTheYouWantFrom0: 'Velg fra listen: {0}.',
  DeviceIdsDoNotMatch: 'Denne filen ble lagret på en annen enhet.',
  DownloadFailedSomePo:
    'Nedlastingen mislyktes. Noen hurtigmenyer er ikke tilgjengelige før du har internettforbindelse igjen.',
  PBackupOfLocalDataFa:
    '<p>Dataene på denne enheten kunne ikke sikkerhetskopieres.</p><p>Arbeidet ditt er fortsatt lagret her. Sikkerhetskopieringen prøves igjen senere.</p>',
  MaxZsHasBeenSetTo0: 'Maksimal Zs er satt til {0}.',
  ThisPageCannotBeShow: 'Denne siden kan ikke vises. Velg en annen side fra menyen.',
  ItHasNotBeenPossible0_2: 'Dette kunne ikke gjøres: {0}. Prøv igjen når du er online.',
  ThereIsNoDeviceInThe: 'Denne kursen har ikke noe vern. Skriv inn vernets standard, type og merkestrøm først.',
  CantContactServerYou0: 'Serveren kan ikke nås. Du kan fortsette med {0}.',
  CantContactServerYou: 'Serveren kan ikke nås. Du kan åpne en jobb som du har lagret som tekstfil.',
  YouHaveNotSelectedAS: 'Du har ikke valgt et kontrollpunkt for denne observasjonen.',
  ObservationAddedForA: 'Det er lagt til en observasjon for den manglende kontinuiteten.',
  ObservationAddedForF: 'Det er lagt til en observasjon for sikringens merkestrøm.',
  ObservationAddedForF_2: 'Det er lagt til en observasjon for den ikke beståtte testen ved halv merkeutløsestrøm.',
  YouHaveUncheckedTheA0: 'Du har fjernet krysset for manglende kontinuitet ({0}). Observasjonen om det blir fjernet.',
  YouHaveUncheckedTheA: 'Du har fjernet krysset for manglende kontinuitet. Observasjonen om det blir fjernet.',
  PCObservationsHaveBe3:
    '<p>Det finnes C3-observasjoner i denne jobben.</p><p>Et sertifikat for nytt arbeid bør ikke inneholde slike. Utbedre dem før du utsteder sertifikatet.</p>',
  CantContactServerPle: 'Serveren kan ikke nås. Last inn siden på nytt.',
  YouHaveEnteredABSENF: 'Du har skrevet inn standarden for en RCBO. Vil du opprette RCBO-en?',
  TheRCDForCircuitCann0: 'RCD-en for kurs {0} kunne ikke settes opp. Velg den på nytt.',
  PThisNewVersionHasNo:
    '<p>Denne versjonen av Orvanta er ikke satt opp for firmaet ditt ennå.</p><p>Du sendes videre til nettstedet vårt.</p>',
  YouWillNowBeReDirect: 'Du sendes nå videre til riktig side.',
  PleaseWaitWhileThePa: 'Vent mens siden lastes inn på nytt.',
  YouCannotUseThisFunc: 'Du kan ikke bruke denne funksjonen mens data synkroniseres. Vent litt.',
  ThereWasAConflict012: 'Det oppsto en konflikt ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Maksimalverdier for Zs finnes bare for utkoblingstider på 0,4 og 5 sekunder. Skriv inn verdien selv.',
  TheMeasuredZsIsGreat_2: 'Målt Zs er høyere enn høyeste tillatte Zs. Det er lagt til en observasjon.',
  csMaintenanceModeLoginTitle: 'Orvanta blir oppdatert',
  csMaintenanceModeMessage:
    'Du kan ikke logge inn mens oppdateringen pågår. Prøv igjen om noen minutter. Dataene dine er trygge på denne enheten.',
}
