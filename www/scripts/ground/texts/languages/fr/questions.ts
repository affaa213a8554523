/*
 * Supplies the French text for confirmation dialogs: short titles, the questions that go with
 * them, and small phrases to be set inside a longer sentence. The object only holds data, so its
 * wording has to work with whatever values are put in the numbered slots. Many questions therefore
 * place the inserted noun after a colon or in brackets, where its gender and article do not affect
 * the rest of the sentence. Several texts also spell out the consequence of accepting, such as
 * results being overwritten or a user's sign-in name changing, and that part must survive
 * rewording.
 */
import type { Texts } from '../../dictionary.ts'

export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Confirmer la suppression',
  csReplaceConfirmTitle: 'Confirmer le remplacement',
  csSaveConfirmTitle: "Confirmer l'enregistrement",
  csUpdateConfirmTitle: 'Confirmer la mise à jour',
  csNotSavedConfirmTitle: 'Enregistrement hors ligne impossible',
  csDuplicateConfirmTitle: 'Confirmer le nom en double',
  csDuplicateArchiveTitle: "Confirmer l'archivage",
  csSettingConfirmTitle: 'Confirmer le réglage',
  csChangeConfirmTitle: 'Confirmer le changement',
  csResetConfirmTitle: 'Confirmer la réinitialisation',
  csOpenJobConfirmTitle: "Confirmer l'ouverture du dossier",
  csDeleteContactConfirmTitle: 'Confirmer',
  csConnectionExpiredConfirmTitle: 'Connexion expirée',
  csSignaturesConfirmTitle: 'Ajouter des signatures',
  csAreYouSureConfirmTitle: 'Êtes-vous sûr\u00a0?',
  csCopyResultsConfirm: 'Confirmer la copie des résultats',
  csCopyResultsMsg:
    "En sélectionnant OK, vous acceptez la responsabilité de vérifier que les résultats d'essais copiés sont corrects pour chaque circuit.",
  csDeleteConfirm: 'Voulez-vous supprimer\u00a0: {0} «\u00a0{1}\u00a0»\u00a0?',
  csDeleteConfirmGeneral: 'Voulez-vous supprimer cet élément ({0})\u00a0?',
  csDeleteConfirmboard: 'Voulez-vous supprimer du tableau «\u00a0{2}\u00a0»\u00a0: {0} «\u00a0{1}\u00a0»\u00a0?',
  csDeleteConfirmboardSolar: "Voulez-vous supprimer de l'unité «\u00a0{2}\u00a0»\u00a0: {0} «\u00a0{1}\u00a0»\u00a0?",
  csDeleteConfirmFrom: 'Voulez-vous supprimer ici ({2})\u00a0: {0} «\u00a0{1}\u00a0»\u00a0?',
  csDeleteConfirmInUse: 'Encore utilisé par {1}\u00a0: {0}. Voulez-vous quand même supprimer cet élément\u00a0?',
  csConfirmDuplicate:
    'Cet élément existe déjà\u00a0: {0} «\u00a0{1}\u00a0». Voulez-vous créer une autre entrée {2}\u00a0?',
  csConfirmDuplicateMultiple: 'Vous avez déjà {0}\u00a0: {1} {2}',
  csConfirmSetcircuitIR:
    "Voulez-vous régler sur cette valeur la résistance d'isolement des circuits existants de ce tableau\u00a0? Seules changent les mesures qui sont vides ou qui ont encore la valeur précédente de ce champ.",
  csConfirmChange: 'Voulez-vous modifier cet élément ({0})\u00a0?',
  csConfirmUpdate: 'Voulez-vous mettre à jour {0} dans «\u00a0{1}\u00a0»\u00a0?',
  csConfirmUpdateNoName: 'Voulez-vous mettre à jour «\u00a0{1}\u00a0»\u00a0?',
  ChoiceHasOwnChecklist:
    "Un autre choix a sa propre liste de contrôle, où les réponses données jusqu'ici ne sont pas toutes reprises. Voulez-vous changer de choix\u00a0?",
  csConfirmReset: 'Voulez-vous réinitialiser les détails ({0}) aux valeurs ({1}) de {2}\u00a0?',
  csConfirmUnset: 'Voulez-vous supprimer toutes ces données\u00a0: {0} ({1})\u00a0?',
  csConfirmChangeOutcome:
    'Si vous modifiez «\u00a0{0}\u00a0», la saisie actuelle sous «\u00a0{1}\u00a0» sera supprimée. Voulez-vous modifier «\u00a0{0}\u00a0»\u00a0?',
  csConfirmRCDChange:
    "Le DDR de ce circuit est un disjoncteur différentiel, mais la norme de son dispositif de protection n'est pas celle d'un disjoncteur différentiel. Voulez-vous retirer le DDR du circuit\u00a0?",
  csConfirmVersionLoad: "Une nouvelle version d'Orvanta est disponible. Voulez-vous la charger maintenant\u00a0?",
  csConfirmSignatures: 'Voulez-vous ajouter des signatures à ce rapport\u00a0?',
  csConfirmSetDefaults:
    'Vous définissez les valeurs par défaut pour\u00a0: {0}. En sélectionnant OK, vous confirmez que vous avez vérifié chaque point. Les résultats qui diffèrent des valeurs par défaut seront modifiés.',
  csConfirmOverWriteResults:
    "Voulez-vous utiliser cet élément ({0})\u00a0? Ses résultats d'essais remplaceront ceux enregistrés ici ({1}).",
  csConfirmMoveToArchive:
    'Seul un utilisateur ayant le rôle «\u00a0Account Manager\u00a0» peut restaurer un dossier archivé. Voulez-vous archiver ce dossier\u00a0?',
  csValues: 'valeurs',
  csUnsetsoIT: 'les points de contrôle',
  csUnsetlighting: "le système d'éclairage de secours",
  csUnsetFire: "le système d'alarme incendie",
  csConfirmDeleteContacts:
    "<p>Vous pouvez supprimer les contacts de cet appareil lorsque vous vous déconnectez. Ils seront téléchargés à nouveau lors de votre prochaine connexion\u00a0; d'ici là, ils ne seront pas disponibles hors ligne.</p><p>Voulez-vous les supprimer maintenant\u00a0?</p>",
  csConfirmDeleteUser: 'Voulez-vous supprimer cet utilisateur\u00a0?',
  csConfirmEditUsr:
    "Modifier le nom d'un utilisateur le change sur tous ses rapports. Voulez-vous modifier le nom\u00a0?",
  csConfirmEditUsrEmail:
    "Modifier l'adresse e-mail d'un utilisateur change aussi son nom d'utilisateur\u00a0: il se connectera avec la nouvelle adresse. Voulez-vous la modifier\u00a0?",
  csConfirmEditAccountHolderDetails: 'Voulez-vous mettre à jour les coordonnées du titulaire du compte\u00a0?',
  csConfirmEditAccountHolderTelDetails:
    'Voulez-vous mettre à jour le numéro de téléphone du titulaire du compte\u00a0?',
  csConfirmEditAccountHolderEmail: "Voulez-vous mettre à jour l'adresse e-mail du titulaire du compte\u00a0?",
  csConfirmObservation: 'observation',
  csConfirmDupContactAdd1: 'Adresse\u00a0:',
  csConfirmDupContactTT: 'Nom commercial\u00a0:',
  csConfirmDupContactName: 'Nom du contact\u00a0:',
  csConfirmArchiveTI: 'Voulez-vous plutôt archiver cet instrument de mesure\u00a0?',
  csConfirmDupContact: 'un ou plusieurs contacts avec les données suivantes',
  csConfirmDupContact2: '<p>Voulez-vous quand même ajouter ce contact\u00a0?</p>',
  csConfirmToggleGrouping:
    'Voulez-vous désactiver les groupes ({0})\u00a0? Chaque utilisateur verra alors tous les éléments de ce type dans votre entreprise.',
  csConfirmLoseiOSData:
    "Les modifications qui n'ont pas été envoyées au cloud seront perdues. Voulez-vous continuer sans copie\u00a0?",
}
