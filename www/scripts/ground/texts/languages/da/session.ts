/*
 * Contains the Danish texts for signing in and out, above all for what happens to jobs and unsent
 * changes left on a shared device. They separate a plain logout, which leaves jobs on the device,
 * from one that also removes the data, and warn where going on loses work for good.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * UnsentWorkOfLastUser uses {0} twice for the same person: with "Bo" it says that Bo has unsent
 * changes and that signing in as Bo will send them. Both marks must stay, or the user is not told
 * which login rescues the work.
 */
export const session: Texts['session'] = {
  AccountNotVerified:
    'Din konto er ikke aktiv endnu. Åbn linket i den e-mail, vi har sendt dig, og log derefter ind igen.',
  JobsOfAnotherUser:
    'Du er offline, og jobbene på denne enhed tilhører {0}. Du skal have forbindelse for at logge ind som en anden bruger.',
  JobsNotChangedYet:
    'Forbindelsen gik tabt, før dine job var nået frem, så denne enhed indeholder stadig den forrige brugers job. Log ind igen, når du er online.',
  UnsentWorkOfLastUser:
    '{0} har ændringer på denne enhed, som ikke er sendt til skyen. Log ind som {0} for at sende dem. Hvis du fortsætter, går de tabt.',
  UnsentWorkKeep: 'Behold ændringerne',
  UnsentWorkLose: 'Fortsæt uden dem',
  LogoutKeepsJobs: 'De job, du har åbnet på denne enhed, bliver her, og du kan stadig åbne dem uden forbindelse.',
  LogoutKeepsLastJob: 'Det job, du åbnede sidst, bliver på denne enhed, og du kan stadig åbne det uden forbindelse.',
  LogoutClearsDevice: 'Fjern alle Orvanta-data fra denne enhed',
  LogoutOffline: 'Du er offline. Du skal have forbindelse for at logge ind igen.',
  LogoutUnsent:
    'Nogle ændringer på denne enhed er ikke nået frem til skyen. For at sende dem skal du logge ind her igen, før en anden gør det.',
  LogoutOnly: 'Log kun ud',
  LogoutAndClear: 'Fjern data, og log ud',
  DatabaseNotOpen:
    'Dataene på denne enhed kan ikke åbnes. Log først ud og ind igen. Hvis det ikke hjælper, så fjern dataene fra enheden: dine job kommer derefter tilbage fra skyen.',
  DatabaseLosesUnsent: 'Ændringer, der ikke er sendt til skyen, går tabt for altid.',
  DatabaseDeleteAnyway: 'Fjern dem alligevel',
  PageNotFound: 'Denne side findes ikke',
  PageNotFoundHint: 'Adressen kan være gammel eller skrevet forkert. Log ind for at komme til dine job.',
}
