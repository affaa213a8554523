/*
 * Holds the Norwegian wording shown around signing in and out, opening a page that does not exist,
 * and a device whose stored records cannot be opened. The strings are plain data with no logic,
 * and the type import is erased when the code is built. Much of the wording turns on whether the
 * user is online and whether changes on the device have reached the cloud.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The annotation ties the keys to the dictionary type, so a misspelt key fails type checking.
 * Placeholders are numbered: with "Ola" for {0}, JobsOfAnotherUser reads "tilhører Ola".
 * UnsentWorkOfLastUser contains {0} twice, so filling only the first would leave a raw {0} on
 * screen.
 */
export const session: Texts['session'] = {
  AccountNotVerified: 'Kontoen din er ikke aktiv ennå. Åpne lenken i e-posten vi har sendt deg, og logg inn igjen.',
  JobsOfAnotherUser:
    'Du er offline, og jobbene på denne enheten tilhører {0}. Du trenger forbindelse for å logge inn som en annen bruker.',
  JobsNotChangedYet:
    'Forbindelsen ble brutt før jobbene dine var kommet, så denne enheten har fortsatt jobbene til den forrige brukeren. Logg inn igjen når du er online.',
  UnsentWorkOfLastUser:
    '{0} har endringer på denne enheten som ikke er sendt til skyen. Logg inn som {0} for å sende dem. Hvis du fortsetter, går de tapt.',
  UnsentWorkKeep: 'Behold endringene',
  UnsentWorkLose: 'Fortsett uten dem',
  LogoutKeepsJobs: 'Jobbene du har åpnet på denne enheten, blir her, og du kan fortsatt åpne dem uten forbindelse.',
  LogoutKeepsLastJob: 'Jobben du åpnet sist, blir på enheten, og du kan fortsatt åpne den uten forbindelse.',
  LogoutClearsDevice: 'Fjern alle Orvanta-data fra denne enheten',
  LogoutOffline: 'Du er offline. Du trenger forbindelse for å logge inn igjen.',
  LogoutUnsent:
    'Noen endringer på denne enheten har ikke nådd skyen. For å sende dem må du logge inn her igjen før noen andre gjør det.',
  LogoutOnly: 'Bare logg ut',
  LogoutAndClear: 'Fjern data og logg ut',
  DatabaseNotOpen:
    'Registreringene på denne enheten kan ikke åpnes. Logg først ut og inn igjen. Hvis det ikke hjelper, kan du fjerne dataene fra enheten: Jobbene dine kommer da tilbake fra skyen.',
  DatabaseLosesUnsent: 'Endringer som ikke er sendt til skyen, går tapt for godt.',
  DatabaseDeleteAnyway: 'Fjern dem likevel',
  PageNotFound: 'Denne siden finnes ikke',
  PageNotFoundHint: 'Adressen kan være gammel eller feilskrevet. Logg inn for å komme til jobbene dine.',
}
