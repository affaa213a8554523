/*
 * Supplies the Dutch wording for the contact list, its search results and the warning before a
 * linked contact is deleted.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * ContactIsLinkedToJobs ends in a colon because the jobs are meant to follow it, and StillDeleteIt
 * only makes sense after that list.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Alle contacten',
  ShowingResults: 'Getoonde resultaten: {0}. Voer hierboven een zoekterm in om meer te zien.',
  FetchingResults: 'Resultaten worden opgehaald...',
  ContactLinks: 'Koppelingen van het contact',
  ContactIsLinkedToJobs: 'Dit contact is gekoppeld aan deze opdrachten:',
  StillDeleteIt: 'Wilt u het toch verwijderen?',
  AddAsNewContact: 'Als nieuw contact toevoegen',
  SavedToAddressBook: 'Opgeslagen in het adresboek',
}
