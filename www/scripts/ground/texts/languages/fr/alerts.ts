/*
 * Supplies the French wording for alerts, from one-word titles to full questions about connection,
 * files, login, contacts, supplies, Zs limits and observations. Nothing is computed here: a caller
 * picks a key, fills any numbered places and shows the result. Some entries are plain sentences,
 * while others hold paragraph or line-break tags and need to be shown as HTML, or the tags would
 * appear as text. Several entries report something as already done, such as an observation added
 * or removed, so they are true only when shown together with that action.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Read the string, not the key, to see what must be filled: digits ending a key often match the
 * places, but ZsSettingsAreOnlyPro045 has none and FieldNotGreaterThanLimit has two. Order can be
 * reversed too: in YouCannotChooseThisA01, with {0} = DB1 and {1} = DB2, the text says DB2 cannot
 * feed DB1 because DB1 already feeds DB2. Forms like "{0} : saisissez un nombre." put the label
 * before a colon, so it needs no French article or agreement. Numbered twins differ in meaning:
 * TheMeasuredZsIsGreat_2 also says an observation was added, and each PThisFieldHasPreviou text
 * concerns a different check.
 */
export const alerts: Texts['alerts'] = {
  Information: 'Information',
  ActionNeeded: 'Action nécessaire',
  Warning: 'Avertissement',
  YouAreWorkingOffline: 'Vous travaillez hors ligne',
  NoObservationDescrip: "Description de l'observation manquante",
  NoScheduleItemSelect: 'Aucun point de contrôle sélectionné',
  NoOutcomeSelected: 'Aucun résultat sélectionné',
  OfflineSaveNotPossib: 'Enregistrement hors ligne impossible',
  Regulation6511: 'Règle 651.1',
  Error: 'Erreur',
  Conflict: 'Conflit',
  Sorry: 'Désolé',
  ServerError: 'Erreur du serveur',
  Success: 'Opération réussie',
  Redirect: 'Redirection',
  PleaseLoginAgain: 'Veuillez vous reconnecter',
  ErrorAddingLogMessag0: "Une entrée du journal n'a pas pu être écrite\u00a0: {0}",
  BrRoutineBrStatus012:
    "<p>Le service n'a pas pu exécuter cette opération. Votre travail est en sécurité sur cet appareil. Réessayez dans quelques minutes.</p><p>{0}<br />Routine\u00a0: {1}<br />Statut\u00a0: {2}</p>",
  ThereWasAnError01: "Une erreur s'est produite\u00a0: {0}. {1}",
  YouCanOnlyTickFourFa:
    "Vous pouvez cocher au maximum quatre fonctions intégrées. Décochez-en une avant d'en cocher une autre.",
  ThisIsNotLinkedToAIn01:
    "Sans lien avec le carnet d'adresses\u00a0: {0} ({1}). Choisissez d'abord une entrée du carnet d'adresses.",
  ThisIsAUserFromYourCompany:
    'Ce contact est un utilisateur de votre entreprise. Les utilisateurs modifient eux-mêmes leurs coordonnées dans «\u00a0Mon profil\u00a0».',
  YouHaveChangedTheNam0:
    "Vous avez modifié un nom ({0}). Voulez-vous mettre à jour le contact dans le carnet d'adresses\u00a0? Sélectionnez «\u00a0Non\u00a0» pour ne garder la modification que dans ce dossier.",
  YouCanOnlyWhenYouAre0: 'Possible uniquement en ligne\u00a0: {0}. Connectez-vous à Internet, puis réessayez.',
  TheFileApisAreNotFul:
    'Ce navigateur ne peut pas lire de fichiers. Utilisez une version actuelle de votre navigateur, puis réessayez.',
  CannotBeBlank0: '{0}\u00a0: ce champ ne peut pas être vide.',
  YouMustEnterTextInto: "Saisissez un nom, un nom commercial ou la première ligne de l'adresse.",
  TheWebsiteHasNotBeen:
    "Orvanta n'est pas encore entièrement enregistré pour l'utilisation hors ligne. Restez en ligne et actualisez la page avant de travailler hors ligne.",
  YouCannotChooseThisA01:
    '{1} ne peut pas alimenter {0}, car {1} est déjà alimenté par {0}. Choisissez une autre alimentation.',
  SupplyChoiceError: "L'alimentation n'a pas pu être modifiée. Veuillez la choisir à nouveau.",
  PleaseSelectAnInspec: "Ce contact n'a pas de nom. Choisissez un contact qui a un nom.",
  ThereWasAnErrorDelet01: 'Suppression impossible\u00a0: {0} {1}. Veuillez réessayer.',
  ThereWasAnErrorDelet0: "Une erreur s'est produite lors de la suppression\u00a0: {0}. Veuillez réessayer.",
  YouCannotDeleteBecau01:
    "Suppression impossible\u00a0: {0}. Encore utilisé par\u00a0: {1}. Modifiez ou supprimez d'abord ces éléments.",
  BSDoesNotListThisDev76714:
    "BS 7671 n'indique pas de Zs maximale pour ce dispositif. Saisissez la valeur indiquée par le fabricant.",
  TheDeviceSelectedIsA415:
    "Le dispositif sélectionné est un DDR. Saisissez sa Zs maximale d'après le tableau 41.5 de BS 7671.",
  JobHasNotFullyDownlo:
    "Le dossier n'est pas entièrement téléchargé et ne peut donc pas être enregistré en fichier. Restez en ligne jusqu'à la fin du téléchargement, puis réessayez.",
  UnfortunatelyItIsNot:
    "Ce navigateur ne peut pas enregistrer le dossier en fichier. Restez en ligne pendant votre travail, ou utilisez l'application Orvanta.",
  FileNotFound: 'Le fichier est introuvable. Choisissez-le à nouveau.',
  FileIsNotReadable:
    "Le fichier ne peut pas être lu. Vérifiez qu'il n'est pas ouvert dans un autre programme, puis choisissez-le à nouveau.",
  FileReadCancelled: 'La lecture du fichier a été annulée.',
  FieldNotGreaterThanLimit: '{0}\u00a0: la valeur ne peut pas être supérieure à {1}.',
  YouCannotImportThisJ:
    'Ce dossier appartient à une autre entreprise et ne peut donc pas être ouvert ici. Connectez-vous avec le compte depuis lequel il a été enregistré.',
  WarningYouHaveChecke:
    'Vous avez coché IT. Les schémas IT sont rares et ne sont pas utilisés pour le réseau public au Royaume-Uni. Veuillez vérifier le schéma de liaison à la terre.',
  WarningYouHaveChecke_2:
    "Vous avez coché à la fois TN-S et TN-C-S. Une alimentation n'a normalement qu'un seul schéma de liaison à la terre. Veuillez vérifier votre choix.",
  WarningYouHaveChecke_3:
    'Vous avez coché TN-C. Les schémas TN-C sont rares et nécessitent une autorisation spéciale. Veuillez vérifier le schéma de liaison à la terre.',
  FailedTryAgainWhenYo0:
    'Opération impossible\u00a0: {0}<br />Veuillez réessayer lorsque vous aurez une bonne connexion Internet.',
  YourLoginAttemptWasN:
    "Le nom d'utilisateur ou le mot de passe est incorrect. Veuillez vérifier les deux, puis reconnectez-vous.",
  ThereAreNoToChooseFr001: "Aucun choix disponible\u00a0: {0}. Ajoutez d'abord une entrée dans «\u00a0{1}\u00a0».",
  ItHasNotBeenPossible0:
    'Le dossier ne peut pas être ouvert tant que vous êtes hors ligne. Vous pouvez continuer avec {0}, ou ouvrir un dossier que vous avez enregistré en fichier texte.',
  YouCannotBecauseYouA0: 'Impossible hors ligne\u00a0: {0}. Connectez-vous à Internet, puis réessayez.',
  ThereAreNoTestInstru:
    "Il n'y a aucun instrument de mesure à choisir. Ajoutez-en d'abord un dans «\u00a0Instruments de mesure\u00a0».",
  YourLoginHasExpiredS:
    'Votre session a expiré. Veuillez vous reconnecter. Vos données sont en sécurité sur cet appareil.',
  MustBeANumber0: '{0}\u00a0: saisissez un nombre.',
  MustBeADate: '{0}\u00a0: saisissez une date, par exemple 25/03/2026.',
  NotSavedTypedText: 'Non enregistré. Votre saisie est conservée ici\u00a0: veuillez réessayer.',
  ThereIsAnObservation:
    'Il y a une observation automatique pour le point que vous venez de modifier. Voulez-vous la retirer\u00a0?',
  YouHaveUncheckedTheA2:
    "Vous avez décoché la case d'absence de continuité qui avait déclenché une observation automatique. Voulez-vous retirer cette observation\u00a0?",
  YouHaveUncheckedTheP0:
    "Vous avez décoché la case du conducteur de protection. L'observation correspondante figure toujours dans la liste des observations ({0}).",
  ThereIsAnObservation_2:
    'Il y a une observation automatique pour ce calibre. Voulez-vous la retirer maintenant que le calibre a changé\u00a0?',
  YouHaveChangedTheFai:
    "Vous avez modifié le résultat non conforme à la moitié du courant différentiel assigné. Voulez-vous retirer l'observation correspondante\u00a0?",
  YouHaveChangedTheTri:
    "Vous avez modifié le temps de déclenchement. Voulez-vous retirer l'observation correspondante\u00a0?",
  PThisFieldHasPreviou:
    "<p>La polarité de l'alimentation de ce tableau a déjà donné lieu à une observation.</p><p>Voulez-vous la retirer\u00a0?</p>",
  PThisFieldHasPreviou_2:
    '<p>La polarité de ce circuit a déjà donné lieu à une observation.</p><p>Voulez-vous la retirer\u00a0?</p>',
  PThisFieldHasPreviou_3:
    "<p>La polarité de l'alimentation de l'installation a déjà donné lieu à une observation.</p><p>Voulez-vous la retirer\u00a0?</p>",
  PThisFieldHasPreviou_4:
    "<p>L'ordre des phases de ce tableau a déjà donné lieu à une observation.</p><p>Voulez-vous la retirer\u00a0?</p>",
  PThisFieldHasPreviou_5:
    "<p>L'ordre des phases de l'installation a déjà donné lieu à une observation.</p><p>Voulez-vous la retirer\u00a0?</p>",
  PThisFieldHasPreviou_6:
    "<p>L'essai fonctionnel du parafoudre de ce tableau a déjà donné lieu à une observation.</p><p>Voulez-vous la retirer\u00a0?</p>",
  PObservationsHaveBee:
    '<p>Il y a des observations C1, C2 ou FI qui ne sont pas marquées comme étant en dehors des travaux.</p><p>Un certificat pour des travaux neufs ne devrait pas en comporter. Corrigez les défauts et supprimez ces observations avant de délivrer le certificat.</p>',
  PYouAreWorkingOfflin:
    "<p>Vous travaillez hors ligne, et ce dossier n'est pas enregistré sur cet appareil.</p><p>Connectez-vous à Internet pour l'ouvrir, ou ouvrez un dossier enregistré sur cet appareil.</p>",
  PleaseSelectA0: 'Veuillez sélectionner\u00a0: {0}.',
  ItHasNotBeenPossible: "Le disjoncteur différentiel n'a pas pu être créé. Veuillez saisir à nouveau son nom.",
  AnErrorOccurredReadi: "Le fichier n'a pas pu être lu. Veuillez le choisir à nouveau.",
  WhereNoPreviousDocum:
    "En l'absence de documents sur les inspections précédentes, la règle 651.1 vous demande d'examiner l'installation avant d'effectuer l'inspection et les essais.",
  PThereWasAnErrorPAll0111:
    "<p>Une erreur s'est produite\u00a0: {0}.</p><p>Toutes les modifications sont toujours enregistrées sur cet appareil ({1}). Elles seront envoyées à nouveau lors de la prochaine synchronisation.</p>",
  YouAlreadyHaveAJobWi: 'Vous avez déjà un dossier portant le même nom ou le même numéro. Modifiez-le, puis réessayez.',
  UploadFailed: "L'envoi a échoué. Veuillez réessayer.",
  YouMustSelectAValidF0: 'Veuillez sélectionner un fichier valide ({0}).',
  WithTheSameName: 'portant le même nom',
  TheMeasuredZsIsGreat: 'La Zs mesurée est supérieure à la Zs maximale admissible.',
  TheObservationForThe: "La Zs mesurée respecte maintenant la limite. L'observation correspondante a été retirée.",
  YourLoginRequestHasF:
    'La connexion à votre compte a échoué. Veuillez vérifier votre connexion Internet et réessayer dans quelques minutes.',
  ItLooksAsIfYouAreOff:
    'Vous semblez être hors ligne. Connectez-vous à Internet pour accéder à votre compte, ou utilisez la connexion hors ligne si elle est proposée.',
  YouHaveNotSelectedRCD: "Aucun DDR n'est sélectionné pour ce circuit. Sélectionnez d'abord un DDR.",
  BondOrContinuityInTG:
    "Un groupe d'essais peut contenir l'essai «\u00a0Résistance du PE\u00a0» ou l'essai «\u00a0Continuité de la terre\u00a0», mais pas les deux. Désactivez d'abord l'autre essai.",
  PThereWasAnErrorPItL0:
    "<p>Une erreur s'est produite\u00a0: {0}.</p><p>Ces données semblent appartenir à un autre utilisateur. Veuillez vous connecter avec votre propre compte et réessayer.</p>",
  ThereWasAnError012: "Une erreur s'est produite ({0})\u00a0: {1} {2}",
  YouHaveNotAddedADesc: "Vous n'avez pas ajouté de description à cette observation.",
  YouHaveNotSelectedAn: "Vous n'avez pas sélectionné de résultat pour cette observation.",
  AContactWillOnlyBeCr: "Un contact n'est créé que s'il a un nom.",
  YouCannotOverwriteAC: 'Vous ne pouvez pas remplacer un contact par un nom vide.',
  SelectTheYouWantFrom0: "Sélectionnez l'entrée voulue dans la liste\u00a0: {0}.",
  DeviceIdsDoNotMatch: 'Ce fichier a été enregistré sur un autre appareil.',
  DownloadFailedSomePo:
    "Échec du téléchargement. Certaines listes de choix seront indisponibles jusqu'au retour de la connexion Internet.",
  PBackupOfLocalDataFa:
    "<p>Les données de cet appareil n'ont pas pu être sauvegardées.</p><p>Votre travail est toujours enregistré ici. Une nouvelle sauvegarde sera tentée plus tard.</p>",
  MaxZsHasBeenSetTo0: 'La Zs maximale a été réglée sur {0}.',
  ThisPageCannotBeShow: 'Cette page ne peut pas être affichée. Veuillez choisir une autre page dans le menu.',
  ItHasNotBeenPossible0_2:
    "Cette opération n'a pas été possible\u00a0: {0}. Veuillez réessayer lorsque vous serez en ligne.",
  ThereIsNoDeviceInThe:
    "Aucun dispositif de protection n'est indiqué pour ce circuit. Saisissez d'abord sa norme, son type et son calibre.",
  CantContactServerYou0: 'Le serveur est inaccessible. Vous pouvez continuer avec {0}.',
  CantContactServerYou:
    'Le serveur est inaccessible. Vous pouvez ouvrir un dossier que vous avez enregistré en fichier texte.',
  YouHaveNotSelectedAS: "Vous n'avez pas sélectionné de point de contrôle pour cette observation.",
  ObservationAddedForA: "Une observation a été ajoutée pour l'absence de continuité.",
  ObservationAddedForF: 'Une observation a été ajoutée pour le calibre du fusible.',
  ObservationAddedForF_2:
    "Une observation a été ajoutée pour l'essai non conforme à la moitié du courant différentiel assigné.",
  YouHaveUncheckedTheA0:
    "Vous avez décoché la case d'absence de continuité ({0}). L'observation correspondante sera retirée.",
  YouHaveUncheckedTheA: "Vous avez décoché la case d'absence de continuité. L'observation correspondante sera retirée.",
  PCObservationsHaveBe3:
    '<p>Il y a des observations C3 dans ce dossier.</p><p>Un certificat pour des travaux neufs ne devrait pas en comporter. Corrigez les défauts avant de délivrer le certificat.</p>',
  CantContactServerPle: 'Le serveur est inaccessible. Veuillez actualiser la page.',
  YouHaveEnteredABSENF:
    "Vous avez saisi la norme d'un disjoncteur différentiel. Voulez-vous créer ce disjoncteur différentiel\u00a0?",
  TheRCDForCircuitCann0: "Le DDR du circuit {0} n'a pas pu être configuré. Veuillez le sélectionner à nouveau.",
  PThisNewVersionHasNo:
    "<p>Cette version d'Orvanta n'est pas encore configurée pour votre entreprise.</p><p>Vous allez être dirigé vers notre site web.</p>",
  YouWillNowBeReDirect: 'Vous allez maintenant être dirigé vers la bonne page.',
  PleaseWaitWhileThePa: "Veuillez patienter pendant l'actualisation de la page.",
  YouCannotUseThisFunc:
    "Cette fonction n'est pas disponible pendant la synchronisation des données. Veuillez patienter un instant.",
  ThereWasAConflict012: "Un conflit s'est produit ({0})\u00a0: {1} {2}",
  ZsSettingsAreOnlyPro045:
    'Les valeurs de Zs maximale ne sont fournies que pour les temps de coupure de 0,4 et 5 secondes. Saisissez vous-même la valeur.',
  TheMeasuredZsIsGreat_2: 'La Zs mesurée est supérieure à la Zs maximale admissible. Une observation a été ajoutée.',
  csMaintenanceModeLoginTitle: 'Orvanta est en cours de mise à jour',
  csMaintenanceModeMessage:
    'Vous ne pouvez pas vous connecter pendant la mise à jour. Veuillez réessayer dans quelques minutes. Vos données sont en sécurité sur cet appareil.',
}
