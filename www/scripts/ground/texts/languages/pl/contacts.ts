/*
 * Polish wording for searching, linking, adding and deleting address book contacts.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * StillDeleteIt says only "go" (it), so it needs ContactIsLinkedToJobs before it to name the
 * contact.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Wszystkie kontakty',
  ShowingResults: 'Pokazane wyniki: {0}. Aby zobaczyć więcej, wpisz szukany tekst powyżej.',
  FetchingResults: 'Pobieranie wyników...',
  ContactLinks: 'Powiązania kontaktu',
  ContactIsLinkedToJobs: 'Ten kontakt jest powiązany ze zleceniami:',
  StillDeleteIt: 'Czy mimo to chcesz go usunąć?',
  AddAsNewContact: 'Dodaj jako nowy kontakt',
  SavedToAddressBook: 'Zapisano w książce adresowej',
}
