import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole: 'Vaše role tuto stránku nezahrnuje. Jinou roli vám může přidělit správce vašeho účtu.',
  ServiceRefused:
    'Cloud to nepřijal. Načtěte stránku znovu a zkuste to ještě jednou. Pokud se vaše role změnila, přihlaste se znovu.',
  NameNotAdded: 'Tento název nebyl přidán. Možná se už používá.',
  AddUserToSelectedCompany:
    'Chcete přidat tohoto uživatele k vybrané firmě ({0})? Chcete-li vytvořit novou, nejprve znovu vyhledejte: pak není vybrána žádná.',
  EnterRoleName: 'Zadejte prosím název role.',
  EnterGroupName: 'Zadejte prosím název skupiny.',
  MaxZsScaleNotUpdated: 'Měřítko maximální Zs nebylo aktualizováno',
  StrictSignNotUpdated: 'Přísné podepisování nebylo aktualizováno',
}
