import type { Texts } from '../../dictionary.ts'

export const contacts: Texts['contacts'] = {
  AllContacts: 'Všetky kontakty',
  ShowingResults: 'Zobrazené výsledky: {0}. Ďalšie nájdete, keď vyššie zadáte hľadaný výraz.',
  FetchingResults: 'Načítavajú sa výsledky...',
  ContactLinks: 'Prepojenia kontaktu',
  ContactIsLinkedToJobs: 'Tento kontakt je prepojený s týmito zákazkami:',
  StillDeleteIt: 'Chcete ho napriek tomu odstrániť?',
  AddAsNewContact: 'Pridať ako nový kontakt',
  SavedToAddressBook: 'Uložené v adresári',
}
