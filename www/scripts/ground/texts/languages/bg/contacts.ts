import type { Texts } from '../../dictionary.ts'

export const contacts: Texts['contacts'] = {
  AllContacts: 'Всички контактни лица',
  ShowingResults: 'Показани резултати: {0}. Въведете търсене по-горе, за да видите повече.',
  FetchingResults: 'Резултатите се извличат...',
  ContactLinks: 'Връзки на контактното лице',
  ContactIsLinkedToJobs: 'Това контактно лице е свързано със следните поръчки:',
  StillDeleteIt: 'Искате ли все пак да го изтриете?',
  AddAsNewContact: 'Добавяне като ново контактно лице',
  SavedToAddressBook: 'Запазено в адресната книга',
}
