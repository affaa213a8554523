/*
 * Romanian wording for the contact list and its delete and add steps, checked against
 * `Texts['contacts']`; `{0}` in the results line is a slot that must survive translation.
 */
import type { Texts } from '../../dictionary.ts'

export const contacts: Texts['contacts'] = {
  AllContacts: 'Toate contactele',
  ShowingResults: 'Rezultate afișate: {0}. Introduceți mai sus o căutare pentru a vedea mai multe.',
  FetchingResults: 'Se preiau rezultatele...',
  ContactLinks: 'Legăturile contactului',
  ContactIsLinkedToJobs: 'Acest contact este folosit în următoarele lucrări:',
  StillDeleteIt: 'Doriți totuși să îl ștergeți?',
  AddAsNewContact: 'Adaugă ca un contact nou',
  SavedToAddressBook: 'Salvat în agendă',
}
