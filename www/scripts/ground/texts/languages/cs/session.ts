/*
 * Supplies the Czech wording for signing in and out, unsent changes, local records that cannot be
 * opened, and an unknown page. It is a plain object of strings with no logic: callers pick a text
 * by key, and {0} marks where a user name belongs. The type import is erased at compile time, so
 * it only serves to check the object.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * UnsentWorkOfLastUser contains {0} twice, so both places need the same name: for user1 it names
 * user1 as the owner of the unsent changes and again as the account to sign in with.
 * UnsentWorkKeep and UnsentWorkLose are the two answers to it, and must keep matching its warning
 * that continuing loses the changes.
 */
export const session: Texts['session'] = {
  AccountNotVerified:
    'Váš účet ještě není aktivní. Otevřete odkaz v e-mailu, který jsme vám poslali, a potom se znovu přihlaste.',
  JobsOfAnotherUser:
    'Jste offline a zakázky v tomto zařízení patří uživateli {0}. K přihlášení jako jiný uživatel potřebujete připojení.',
  JobsNotChangedYet:
    'Připojení se ztratilo dřív, než vaše zakázky dorazily, takže v tomto zařízení jsou stále zakázky posledního uživatele. Až budete online, přihlaste se znovu.',
  UnsentWorkOfLastUser:
    'Uživatel {0} má v tomto zařízení změny, které nebyly odeslány do cloudu. Chcete-li je odeslat, přihlaste se jako {0}. Pokud budete pokračovat, tyto změny se ztratí.',
  UnsentWorkKeep: 'Ponechat změny',
  UnsentWorkLose: 'Pokračovat bez nich',
  LogoutKeepsJobs: 'Zakázky, které jste v tomto zařízení otevřeli, v něm zůstanou a můžete je otevřít i bez připojení.',
  LogoutKeepsLastJob:
    'Zakázka, kterou jste otevřeli naposledy, zůstane v tomto zařízení a můžete ji otevřít i bez připojení.',
  LogoutClearsDevice: 'Odebrat z tohoto zařízení všechny údaje aplikace Orvanta',
  LogoutOffline: 'Jste offline. K novému přihlášení potřebujete připojení.',
  LogoutUnsent:
    'Některé změny v tomto zařízení se nedostaly do cloudu. Chcete-li je odeslat, přihlaste se zde znovu dříve, než to udělá někdo jiný.',
  LogoutOnly: 'Jen odhlásit',
  LogoutAndClear: 'Odebrat údaje a odhlásit',
  DatabaseNotOpen:
    'Záznamy v tomto zařízení nelze otevřít. Nejprve se odhlaste a znovu přihlaste. Pokud to nepomůže, odeberte údaje ze zařízení: zakázky se pak načtou zpět z cloudu.',
  DatabaseLosesUnsent: 'Změny, které nebyly odeslány do cloudu, se nenávratně ztratí.',
  DatabaseDeleteAnyway: 'Přesto je odebrat',
  PageNotFound: 'Tato stránka neexistuje',
  PageNotFoundHint: 'Adresa může být stará nebo chybně zadaná. Ke svým zakázkám se dostanete po přihlášení.',
}
