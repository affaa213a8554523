import type { Texts } from '../../dictionary.ts'

export const contacts: Texts['contacts'] = {
  AllContacts: 'Alle kontakter',
  ShowingResults: 'Viste resultater: {0}. Skriv inn et søk over for å se flere.',
  FetchingResults: 'Henter resultater...',
  ContactLinks: 'Kontaktkoblinger',
  ContactIsLinkedToJobs: 'Denne kontakten er koblet til disse jobbene:',
  StillDeleteIt: 'Vil du likevel slette den?',
  AddAsNewContact: 'Legg til som ny kontakt',
  SavedToAddressBook: 'Lagret i adresseboken',
}
