/*
 * Supplies the French wording for the administration of users, roles, groups and companies, as
 * plain strings checked against the shared dictionary type.
 */
import type { Texts } from '../../dictionary.ts'

export const admin: Texts['admin'] = {
  PageNeedsAnotherRole:
    'Votre rôle ne donne pas accès à cette page. Votre «\u00a0Account Manager\u00a0» peut vous attribuer un autre rôle.',
  ServiceRefused:
    "Le cloud n'a pas accepté cette opération. Actualisez la page et réessayez. Si votre rôle a changé, reconnectez-vous.",
  NameNotAdded: "Ce nom n'a pas été ajouté. Il est peut-être déjà utilisé.",
  AddUserToSelectedCompany:
    "Voulez-vous ajouter cet utilisateur à l'entreprise sélectionnée ({0})\u00a0? Pour en créer une nouvelle, relancez d'abord la recherche\u00a0: aucune n'est alors sélectionnée.",
  EnterRoleName: 'Veuillez saisir un nom pour le rôle.',
  EnterGroupName: 'Veuillez saisir un nom pour le groupe.',
  MaxZsScaleNotUpdated: 'Échelle de la Zs maximale non mise à jour',
  StrictSignNotUpdated: 'Signature stricte non mise à jour',
}
