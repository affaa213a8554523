import type { Texts } from '../../dictionary.ts'

export const contacts: Texts['contacts'] = {
  AllContacts: 'Сите контакти',
  ShowingResults: 'Прикажани резултати: {0}. Внесете поим погоре за да видите повеќе.',
  FetchingResults: 'Резултатите се преземаат...',
  ContactLinks: 'Врски на контактот',
  ContactIsLinkedToJobs: 'Овој контакт е поврзан со следниве налози:',
  StillDeleteIt: 'Дали сепак сакате да го избришете?',
  AddAsNewContact: 'Додај како нов контакт',
  SavedToAddressBook: 'Зачувано во адресарот',
}
