/*
 * Gives the Hungarian wording for browsing contacts, looking at what a contact is linked to, and
 * saving one to the address book.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * ContactIsLinkedToJobs ends in a colon because the linked jobs are meant to come after it, and
 * StillDeleteIt reads as the question that closes such a warning. ShowingResults takes the number
 * of matches on show in {0} and tells the user to type a search to see more.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Összes névjegy',
  ShowingResults: 'Megjelenített találatok: {0}. Továbbiak megtekintéséhez írjon be fent egy keresést.',
  FetchingResults: 'Találatok lekérése...',
  ContactLinks: 'Névjegy kapcsolatai',
  ContactIsLinkedToJobs: 'Ez a névjegy a következő megbízás(ok)hoz kapcsolódik:',
  StillDeleteIt: 'Így is szeretné törölni?',
  AddAsNewContact: 'Hozzáadás új névjegyként',
  SavedToAddressBook: 'Mentve a címjegyzékbe',
}
