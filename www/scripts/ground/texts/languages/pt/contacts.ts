/*
 * Holds the Portuguese wording for the contact list, its search, and the warning shown before a
 * contact in use is deleted.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * ContactIsLinkedToJobs ends in a colon because the job names follow it, and StillDeleteIt then
 * asks the question, so the two read correctly only in that order.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Todos os contactos',
  ShowingResults: 'Resultados mostrados: {0}. Introduza uma pesquisa acima para ver mais.',
  FetchingResults: 'A obter resultados...',
  ContactLinks: 'Utilização do contacto',
  ContactIsLinkedToJobs: 'Este contacto está associado aos seguintes trabalhos:',
  StillDeleteIt: 'Ainda assim, deseja eliminá-lo?',
  AddAsNewContact: 'Adicionar como novo contacto',
  SavedToAddressBook: 'Guardado na agenda',
}
