/*
 * Finnish wording for listing, saving and deleting contacts.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * ContactIsLinkedToJobs ends in a colon because jobs are meant to follow it, with StillDeleteIt
 * reading as the closing question.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Kaikki yhteystiedot',
  ShowingResults: 'Näytetyt tulokset: {0}. Näet lisää kirjoittamalla hakusanan yllä olevaan kenttään.',
  FetchingResults: 'Haetaan tuloksia...',
  ContactLinks: 'Yhteystiedon linkit',
  ContactIsLinkedToJobs: 'Tämä yhteystieto on liitetty näihin töihin:',
  StillDeleteIt: 'Haluatko silti poistaa sen?',
  AddAsNewContact: 'Lisää uutena yhteystietona',
  SavedToAddressBook: 'Tallennettu osoitekirjaan',
}
