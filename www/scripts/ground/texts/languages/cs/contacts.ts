/*
 * Czech wording for the contact list, its search and the warning before a linked contact is
 * deleted.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * ContactIsLinkedToJobs ends in a colon because the jobs are to follow it, and StillDeleteIt then
 * asks the question.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Všechny kontakty',
  ShowingResults: 'Zobrazené výsledky: {0}. Další zobrazíte zadáním hledaného výrazu nahoře.',
  FetchingResults: 'Načítání výsledků...',
  ContactLinks: 'Vazby kontaktu',
  ContactIsLinkedToJobs: 'Tento kontakt je propojen s těmito zakázkami:',
  StillDeleteIt: 'Chcete jej přesto smazat?',
  AddAsNewContact: 'Přidat jako nový kontakt',
  SavedToAddressBook: 'Uloženo do adresáře',
}
