import type { Texts } from '../../dictionary.ts'

export const contacts: Texts['contacts'] = {
  AllContacts: 'Svi kontakti',
  ShowingResults: 'Prikazani rezultati: {0}. Za više rezultata upišite pojam u gornje polje.',
  FetchingResults: 'Dohvaćanje rezultata...',
  ContactLinks: 'Povezani nalozi',
  ContactIsLinkedToJobs: 'Ovaj je kontakt povezan s ovim nalozima:',
  StillDeleteIt: 'Želite li ga ipak izbrisati?',
  AddAsNewContact: 'Dodaj kao novi kontakt',
  SavedToAddressBook: 'Spremljeno u adresar',
}
