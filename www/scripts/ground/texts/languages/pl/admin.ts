/*
 * Polish messages for administration pages: role limits, refused changes, and adding users, roles
 * or groups.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * AddUserToSelectedCompany puts {0} in brackets after the noun, so the company name can keep its
 * base form instead of taking a Polish case ending.
 */
export const admin: Texts['admin'] = {
  PageNeedsAnotherRole:
    'Twoja rola nie obejmuje tej strony. Inną rolę może Ci nadać użytkownik z rolą „Account Manager” w Twojej firmie.',
  ServiceRefused:
    'Chmura tego nie przyjęła. Odśwież stronę i spróbuj ponownie. Jeśli Twoja rola się zmieniła, zaloguj się ponownie.',
  NameNotAdded: 'Ta nazwa nie została dodana. Być może jest już używana.',
  AddUserToSelectedCompany:
    'Czy chcesz dodać tego użytkownika do wybranej firmy ({0})? Aby utworzyć nową, najpierw wyszukaj ponownie: wtedy żadna nie jest wybrana.',
  EnterRoleName: 'Wpisz nazwę roli.',
  EnterGroupName: 'Wpisz nazwę grupy.',
  MaxZsScaleNotUpdated: 'Skala maksymalnej Zs nie została zaktualizowana',
  StrictSignNotUpdated: 'Ścisła kontrola podpisów nie została zaktualizowana',
}
