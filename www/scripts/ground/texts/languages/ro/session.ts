import type { Texts } from '../../dictionary.ts'

export const session: Texts['session'] = {
  AccountNotVerified:
    'Contul dvs. nu este încă activ. Deschideți linkul din e-mailul pe care vi l-am trimis, apoi autentificați-vă din nou.',
  JobsOfAnotherUser:
    'Sunteți offline, iar lucrările de pe acest dispozitiv aparțin utilizatorului {0}. Aveți nevoie de conexiune pentru a vă autentifica drept alt utilizator.',
  JobsNotChangedYet:
    'Conexiunea s-a întrerupt înainte să sosească lucrările dvs., așa că pe acest dispozitiv se află încă lucrările ultimului utilizator. Autentificați-vă din nou când sunteți online.',
  UnsentWorkOfLastUser:
    'Pe acest dispozitiv există modificări ale utilizatorului {0} care nu au fost trimise în cloud. Pentru a le trimite, autentificați-vă ca {0}. Dacă mergeți mai departe, ele se pierd.',
  UnsentWorkKeep: 'Păstrează modificările',
  UnsentWorkLose: 'Continuă fără ele',
  LogoutKeepsJobs:
    'Lucrările pe care le-ați deschis pe acest dispozitiv rămân aici și le puteți deschide și fără conexiune.',
  LogoutKeepsLastJob:
    'Ultima lucrare pe care ați deschis-o rămâne pe acest dispozitiv și o puteți deschide și fără conexiune.',
  LogoutClearsDevice: 'Elimină toate datele Orvanta de pe acest dispozitiv',
  LogoutOffline: 'Sunteți offline. Aveți nevoie de conexiune pentru a vă autentifica din nou.',
  LogoutUnsent:
    'Unele modificări de pe acest dispozitiv nu au ajuns în cloud. Pentru a le trimite, autentificați-vă din nou aici înainte să o facă altcineva.',
  LogoutOnly: 'Doar deconectează-te',
  LogoutAndClear: 'Elimină datele și deconectează-te',
  DatabaseNotOpen:
    'Înregistrările de pe acest dispozitiv nu pot fi deschise. Mai întâi deconectați-vă și autentificați-vă din nou. Dacă nu ajută, eliminați datele de pe dispozitiv: lucrările dvs. revin apoi din cloud.',
  DatabaseLosesUnsent: 'Modificările care nu au fost trimise în cloud se vor pierde definitiv.',
  DatabaseDeleteAnyway: 'Elimină-le totuși',
  PageNotFound: 'Această pagină nu există',
  PageNotFoundHint: 'Adresa poate fi veche sau scrisă greșit. Autentificați-vă pentru a ajunge la lucrările dvs.',
}
