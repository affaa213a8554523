/*
 * Holds the Italian wording for listing, searching, saving and deleting contacts.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * ContactIsLinkedToJobs ends in a colon because the linked jobs are meant to follow it.
 * "Eliminarlo" in StillDeleteIt refers back to the contact, so that question makes sense only
 * after a text that names it.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Tutti i contatti',
  ShowingResults: 'Risultati mostrati: {0}. Inserisci qui sopra un termine di ricerca per vederne altri.',
  FetchingResults: 'Recupero dei risultati...',
  ContactLinks: 'Collegamenti del contatto',
  ContactIsLinkedToJobs: 'Questo contatto è collegato ai seguenti lavori:',
  StillDeleteIt: 'Vuoi eliminarlo comunque?',
  AddAsNewContact: 'Aggiungi come nuovo contatto',
  SavedToAddressBook: 'Salvato nella rubrica',
}
