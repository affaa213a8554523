/*
 * Provides the Spanish texts for listing, searching, saving and deleting contacts, as a constant
 * object checked against the contacts part of Texts.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * ShowingResults puts its count after a colon, so 1 and 50 both read correctly without a separate
 * singular. ContactIsLinkedToJobs ends in a colon because job names are meant to follow it, and
 * the 'lo' in StillDeleteIt refers back to the contact, so the two texts need to keep the same
 * noun gender.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Todos los contactos',
  ShowingResults: 'Resultados mostrados: {0}. Escriba arriba un término de búsqueda para ver más.',
  FetchingResults: 'Obteniendo resultados...',
  ContactLinks: 'Vínculos del contacto',
  ContactIsLinkedToJobs: 'Este contacto está vinculado a estos trabajos:',
  StillDeleteIt: '¿Quiere eliminarlo de todos modos?',
  AddAsNewContact: 'Añadir como contacto nuevo',
  SavedToAddressBook: 'Guardado en la agenda',
}
