/*
 * Holds the Danish texts for listing contacts, saving them and confirming a deletion.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * ContactIsLinkedToJobs ends in a colon because job names are expected after it; StillDeleteIt
 * then asks for confirmation.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Alle kontakter',
  ShowingResults: 'Viser {0} resultater. Søg ovenfor for at se flere.',
  FetchingResults: 'Henter resultater...',
  ContactLinks: 'Kontaktens tilknytninger',
  ContactIsLinkedToJobs: 'Denne kontakt er knyttet til disse job:',
  StillDeleteIt: 'Vil du stadig slette den?',
  AddAsNewContact: 'Tilføj som ny kontakt',
  SavedToAddressBook: 'Gemt i adressebogen',
}
