/*
 * Supplies the Finnish wording around signing in and out: work left by another user, what stays on
 * the device after logout, local data that cannot be opened, and a page that does not exist.
 * Everything is plain text in one constant, and {0} is the only place to fill, each time with a
 * user.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * UnsentWorkOfLastUser contains {0} twice, so filling just the first would show a raw {0} to the
 * user. The nouns "käyttäjälle" and "käyttäjänä" carry the case ending, which lets the user name
 * go in unchanged. Short labels belong with a longer text: UnsentWorkKeep and UnsentWorkLose
 * answer UnsentWorkOfLastUser, so their meaning must stay in step with its warning that continuing
 * loses the changes.
 */
export const session: Texts['session'] = {
  AccountNotVerified:
    'Tilisi ei ole vielä aktiivinen. Avaa lähettämässämme sähköpostissa oleva linkki ja kirjaudu sitten sisään uudelleen.',
  JobsOfAnotherUser:
    'Olet offline-tilassa, ja tällä laitteella olevat työt kuuluvat käyttäjälle {0}. Toisena käyttäjänä kirjautuminen vaatii yhteyden.',
  JobsNotChangedYet:
    'Yhteys katkesi ennen kuin työsi olivat saapuneet, joten tällä laitteella ovat edelleen sen edellisen käyttäjän työt. Kirjaudu sisään uudelleen, kun olet verkossa.',
  UnsentWorkOfLastUser:
    'Käyttäjällä {0} on tällä laitteella muutoksia, joita ei ole lähetetty pilveen. Lähetä ne kirjautumalla sisään käyttäjänä {0}. Jos jatkat, ne menetetään.',
  UnsentWorkKeep: 'Säilytä muutokset',
  UnsentWorkLose: 'Jatka ilman niitä',
  LogoutKeepsJobs: 'Tällä laitteella avaamasi työt jäävät laitteelle, ja voit avata ne myös ilman yhteyttä.',
  LogoutKeepsLastJob: 'Viimeksi avaamasi työ jää tälle laitteelle, ja voit avata sen myös ilman yhteyttä.',
  LogoutClearsDevice: 'Poista kaikki Orvantan tiedot tältä laitteelta',
  LogoutOffline: 'Olet offline-tilassa. Uudelleen kirjautuminen vaatii yhteyden.',
  LogoutUnsent:
    'Osa tämän laitteen muutoksista ei ole päässyt pilveen. Lähetä ne kirjautumalla tässä uudelleen sisään, ennen kuin joku muu kirjautuu.',
  LogoutOnly: 'Vain kirjaudu ulos',
  LogoutAndClear: 'Poista tiedot ja kirjaudu ulos',
  DatabaseNotOpen:
    'Tämän laitteen tietoja ei voi avata. Kirjaudu ensin ulos ja takaisin sisään. Jos se ei auta, poista tiedot laitteelta: työsi palaavat silloin pilvestä.',
  DatabaseLosesUnsent: 'Muutokset, joita ei ole lähetetty pilveen, menetetään lopullisesti.',
  DatabaseDeleteAnyway: 'Poista silti',
  PageNotFound: 'Tätä sivua ei ole',
  PageNotFoundHint: 'Osoite voi olla vanha tai väärin kirjoitettu. Siirry töihisi kirjautumalla sisään.',
}
