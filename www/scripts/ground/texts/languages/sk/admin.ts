import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole: 'Vaša rola túto stránku nezahŕňa. Inú rolu vám môže prideliť správca vášho účtu.',
  ServiceRefused: 'Cloud to neprijal. Obnovte stránku a skúste to znova. Ak sa vaša rola zmenila, prihláste sa znova.',
  NameNotAdded: 'Tento názov nebol pridaný. Možno sa už používa.',
  AddUserToSelectedCompany:
    'Chcete pridať tohto používateľa do vybranej firmy ({0})? Ak chcete vytvoriť novú, najprv znova vyhľadajte: potom nie je vybraná žiadna.',
  EnterRoleName: 'Zadajte názov roly.',
  EnterGroupName: 'Zadajte názov skupiny.',
  MaxZsScaleNotUpdated: 'Miera maximálnej Zs nebola aktualizovaná',
  StrictSignNotUpdated: 'Prísne podpisovanie nebolo aktualizované',
}
