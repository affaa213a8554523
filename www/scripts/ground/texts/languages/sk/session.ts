import type { Texts } from '../../dictionary.ts'

export const session: Texts['session'] = {
  AccountNotVerified:
    'Váš účet ešte nie je aktívny. Otvorte odkaz v e-maile, ktorý sme vám poslali, a potom sa prihláste znova.',
  JobsOfAnotherUser:
    'Ste offline a zákazky v tomto zariadení patria používateľovi {0}. Na prihlásenie iného používateľa potrebujete pripojenie.',
  JobsNotChangedYet:
    'Spojenie sa prerušilo skôr, ako prišli vaše zákazky, preto sú v tomto zariadení stále zákazky posledného používateľa. Prihláste sa znova, keď budete online.',
  UnsentWorkOfLastUser:
    'V tomto zariadení sú zmeny, ktoré neboli odoslané do cloudu. Patria používateľovi {0}. Ak ich chcete odoslať, prihláste sa ako {0}. Ak budete pokračovať, stratia sa.',
  UnsentWorkKeep: 'Ponechať zmeny',
  UnsentWorkLose: 'Pokračovať bez nich',
  LogoutKeepsJobs:
    'Zákazky, ktoré ste v tomto zariadení otvorili, v ňom zostanú a môžete ich otvoriť aj bez pripojenia.',
  LogoutKeepsLastJob:
    'Zákazka, ktorú ste otvorili naposledy, zostane v tomto zariadení a môžete ju otvoriť aj bez pripojenia.',
  LogoutClearsDevice: 'Odstrániť z tohto zariadenia všetky údaje aplikácie Orvanta',
  LogoutOffline: 'Ste offline. Na opätovné prihlásenie potrebujete pripojenie.',
  LogoutUnsent:
    'Niektoré zmeny v tomto zariadení sa nedostali do cloudu. Ak ich chcete odoslať, prihláste sa tu znova skôr, než to urobí niekto iný.',
  LogoutOnly: 'Len odhlásiť',
  LogoutAndClear: 'Odstrániť údaje a odhlásiť',
  DatabaseNotOpen:
    'Záznamy v tomto zariadení sa nedajú otvoriť. Najprv sa odhláste a znova prihláste. Ak to nepomôže, odstráňte údaje zo zariadenia: vaše zákazky sa potom vrátia z cloudu.',
  DatabaseLosesUnsent: 'Zmeny, ktoré neboli odoslané do cloudu, sa natrvalo stratia.',
  DatabaseDeleteAnyway: 'Napriek tomu odstrániť',
  PageNotFound: 'Táto stránka neexistuje',
  PageNotFoundHint: 'Adresa môže byť stará alebo nesprávne napísaná. Prihláste sa a prejdite na svoje zákazky.',
}
