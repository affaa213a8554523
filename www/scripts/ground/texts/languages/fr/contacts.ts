/*
 * Supplies the French wording for the contact list, its search results and the deletion of a
 * contact that jobs still use.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * ContactIsLinkedToJobs ends in a colon and needs the jobs listed after it, before StillDeleteIt
 * asks for a decision. {0} in ShowingResults is the number shown, not a total.
 */
export const contacts: Texts['contacts'] = {
  AllContacts: 'Tous les contacts',
  ShowingResults: "Résultats affichés\u00a0: {0}. Saisissez une recherche ci-dessus pour en voir d'autres.",
  FetchingResults: 'Récupération des résultats...',
  ContactLinks: 'Liens du contact',
  ContactIsLinkedToJobs: 'Ce contact est lié à ces dossiers\u00a0:',
  StillDeleteIt: 'Voulez-vous quand même le supprimer\u00a0?',
  AddAsNewContact: 'Ajouter comme nouveau contact',
  SavedToAddressBook: "Enregistré dans le carnet d'adresses",
}
