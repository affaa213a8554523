/*
 * German wording for finding, adding and deleting contacts, with the full key set required by the
 * type.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * In ShowingResults the number follows a colon, so the sentence stays grammatical for 1 as well as
 * 20. The „ihn“ in StillDeleteIt refers back to the masculine „Kontakt“, so it depends on the
 * sentence about linked jobs.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Alle Kontakte',
  ShowingResults: 'Angezeigte Ergebnisse: {0}. Geben Sie oben einen Suchbegriff ein, um weitere zu sehen.',
  FetchingResults: 'Ergebnisse werden abgerufen ...',
  ContactLinks: 'Verknüpfungen des Kontakts',
  ContactIsLinkedToJobs: 'Dieser Kontakt ist mit diesen Aufträgen verknüpft:',
  StillDeleteIt: 'Möchten Sie ihn trotzdem löschen?',
  AddAsNewContact: 'Als neuen Kontakt hinzufügen',
  SavedToAddressBook: 'Im Adressbuch gespeichert',
}
