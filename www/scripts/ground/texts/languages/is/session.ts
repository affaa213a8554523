/*
 * Supplies the Icelandic wording for signing in and out, for work left on the device by an earlier
 * user, for local data that cannot be opened, and for an unknown page. The object is plain data:
 * it runs no logic and leaves it to the caller to choose an entry and fill the numbered gaps. The
 * type-only import disappears at run time, so this module loads nothing else.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The annotation checks the keys against the session part of Texts, so a renamed key has to change
 * there too. {0} is a user in both entries that have it, and UnsentWorkOfLastUser uses it twice,
 * so both places need the same value. Short answers lean on the grammar of a longer text: "án
 * þeirra" points back to "breytingar", and "þau" in DatabaseDeleteAnyway to "gögnin". Replacing
 * either noun can make the pronoun wrong.
 */
export const session: Texts['session'] = {
  AccountNotVerified:
    'Aðgangurinn þinn er ekki virkur enn. Opnaðu hlekkinn í tölvupóstinum sem við sendum þér og skráðu þig svo inn aftur.',
  JobsOfAnotherUser:
    'Þú ert án nettengingar og verkin í þessu tæki tilheyra öðrum notanda: {0}. Þú þarft nettengingu til að skrá þig inn sem annar notandi.',
  JobsNotChangedYet:
    'Nettengingin rofnaði áður en verkin þín bárust, svo verk síðasta notanda eru enn í þessu tæki. Skráðu þig inn aftur þegar þú hefur nettengingu.',
  UnsentWorkOfLastUser:
    'Í þessu tæki eru breytingar frá {0} sem hafa ekki verið sendar í skýið. Til að senda þær skaltu skrá þig inn sem {0}. Ef þú heldur áfram glatast þær.',
  UnsentWorkKeep: 'Halda breytingunum',
  UnsentWorkLose: 'Halda áfram án þeirra',
  LogoutKeepsJobs: 'Verkin sem þú hefur opnað í þessu tæki verða þar áfram og þú getur opnað þau án nettengingar.',
  LogoutKeepsLastJob: 'Verkið sem þú opnaðir síðast verður áfram í þessu tæki og þú getur opnað það án nettengingar.',
  LogoutClearsDevice: 'Fjarlægja öll Orvanta-gögn úr þessu tæki',
  LogoutOffline: 'Þú ert án nettengingar. Þú þarft nettengingu til að skrá þig inn aftur.',
  LogoutUnsent:
    'Sumar breytingar í þessu tæki hafa ekki borist í skýið. Til að senda þær skaltu skrá þig aftur inn hér áður en einhver annar gerir það.',
  LogoutOnly: 'Aðeins skrá út',
  LogoutAndClear: 'Fjarlægja gögn og skrá út',
  DatabaseNotOpen:
    'Ekki er hægt að opna gögnin í þessu tæki. Skráðu þig fyrst út og aftur inn. Ef það dugar ekki skaltu fjarlægja gögnin úr tækinu: þá koma verkin þín aftur úr skýinu.',
  DatabaseLosesUnsent: 'Breytingar sem hafa ekki verið sendar í skýið glatast fyrir fullt og allt.',
  DatabaseDeleteAnyway: 'Fjarlægja þau samt',
  PageNotFound: 'Þessi síða er ekki til',
  PageNotFoundHint: 'Slóðin er ef til vill gömul eða rangt slegin inn. Skráðu þig inn til að fara í verkin þín.',
}
