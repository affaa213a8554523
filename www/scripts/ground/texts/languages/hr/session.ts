/*
 * Carries the Croatian wording for signing in and out, for work left on the device by a previous
 * user, and for local records that cannot be opened. Much of it warns what stays on the device and
 * what is lost before the user picks a button. The texts are static and checked against the
 * session section of Texts.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Several short entries answer a longer one and must keep agreeing with it: UnsentWorkKeep and
 * UnsentWorkLose are the choices for UnsentWorkOfLastUser, and "them" in the second means the
 * unsent changes. UnsentWorkOfLastUser holds {0} twice, once for whose changes they are and once
 * for whom to sign in as, so both places need the same name. DatabaseNotOpen puts signing out and
 * in again before removing data, because removal also loses unsent changes, as DatabaseLosesUnsent
 * says.
 */
export const session: Texts['session'] = {
  AccountNotVerified:
    'Vaš račun još nije aktivan. Otvorite poveznicu iz e-poruke koju smo vam poslali, a zatim se ponovno prijavite.',
  JobsOfAnotherUser:
    'Nemate internetsku vezu, a nalozi na ovom uređaju pripadaju korisniku {0}. Za prijavu kao drugi korisnik potrebna je veza.',
  JobsNotChangedYet:
    'Veza je prekinuta prije nego što su vaši nalozi stigli, pa su na ovom uređaju još nalozi prethodnog korisnika. Prijavite se ponovno kad budete imali internetsku vezu.',
  UnsentWorkOfLastUser:
    'Na ovom su uređaju izmjene korisnika {0} koje nisu poslane u oblak. Da biste ih poslali, prijavite se kao {0}. Ako nastavite, bit će izgubljene.',
  UnsentWorkKeep: 'Zadrži izmjene',
  UnsentWorkLose: 'Nastavi bez njih',
  LogoutKeepsJobs: 'Nalozi koje ste otvorili na ovom uređaju ostaju na njemu i možete ih otvoriti i bez veze.',
  LogoutKeepsLastJob: 'Nalog koji ste posljednji otvorili ostaje na ovom uređaju i možete ga otvoriti i bez veze.',
  LogoutClearsDevice: 'Ukloni sve podatke Orvante s ovog uređaja',
  LogoutOffline: 'Nemate internetsku vezu. Za ponovnu prijavu potrebna je veza.',
  LogoutUnsent:
    'Neke izmjene na ovom uređaju nisu stigle u oblak. Da biste ih poslali, ponovno se prijavite ovdje prije nego što to učini netko drugi.',
  LogoutOnly: 'Samo odjava',
  LogoutAndClear: 'Ukloni podatke i odjavi se',
  DatabaseNotOpen:
    'Zapisi na ovom uređaju ne mogu se otvoriti. Najprije se odjavite i ponovno prijavite. Ako to ne pomogne, uklonite podatke s uređaja: vaši će se nalozi tada vratiti iz oblaka.',
  DatabaseLosesUnsent: 'Izmjene koje nisu poslane u oblak bit će trajno izgubljene.',
  DatabaseDeleteAnyway: 'Ipak ih ukloni',
  PageNotFound: 'Ova stranica ne postoji',
  PageNotFoundHint: 'Adresa je možda stara ili pogrešno upisana. Prijavite se da biste došli do svojih naloga.',
}
