import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole: 'Rolul dvs. nu include această pagină. Administratorul contului vă poate atribui alt rol.',
  ServiceRefused:
    'Cererea nu a fost acceptată de cloud. Reîncărcați pagina și încercați din nou. Dacă rolul dvs. s-a schimbat, autentificați-vă din nou.',
  NameNotAdded: 'Această denumire nu a fost adăugată. Este posibil să fie deja folosită.',
  AddUserToSelectedCompany:
    'Doriți să adăugați acest utilizator la firma selectată ({0})? Pentru a crea una nouă, căutați mai întâi din nou: atunci nu este selectată niciuna.',
  EnterRoleName: 'Introduceți o denumire pentru rol.',
  EnterGroupName: 'Introduceți o denumire pentru grup.',
  MaxZsScaleNotUpdated: 'Scara Zs maxime nu a fost actualizată',
  StrictSignNotUpdated: 'Semnarea strictă nu a fost actualizată',
}
