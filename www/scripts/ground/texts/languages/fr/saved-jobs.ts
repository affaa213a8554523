/*
 * Gives the French wording for keeping jobs on a device or in files, and for the moments when
 * unsent changes could be lost. The texts follow a job from being opened or saved as a file,
 * through sending to the cloud, to deletion of local files or data. A large group asks what to do
 * with the current job before the user leaves it, with separate wording for what the device is
 * able to save. Apart from the support contact, which is built into two messages when the module
 * loads, values are left as numbered slots for the caller.
 */
import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

/**
 * For leaving a job, the prefix tells what can be saved: sOK offers a text file, sPD says the job
 * is not fully downloaded and so cannot become a file, and siOS says the browser cannot save
 * files. In sPD texts OK discards the unsaved changes and Annuler keeps the job, so swapping those
 * words would cost the user data. {0} is the current job; {1} is the next job in the ChangeJobNS
 * and NewJob texts, but in sOKMsgCloseJobNS {1} and {2} are the date and time of the last change.
 * Texts ending in a space leave room for a following sentence.
 */
export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Données non supprimées',
  alertMsgCloseJobOfflineLogout:
    "Vous êtes hors ligne et cet appareil contient des modifications qui n'ont pas été envoyées au cloud. Vous allez être déconnecté, mais vos données restent sur cet appareil.",
  csFileLoadAnyMessage: 'Choisissez le fichier de dossier que vous voulez ouvrir.',
  JobFileNotWritten:
    "Le dossier n'a pas pu être enregistré en fichier et reste donc ouvert. Libérez de l'espace sur cet appareil, puis réessayez.",
  JobToSaveFirst: "Vous ne pourrez continuer qu'une fois le dossier «\u00a0{0}\u00a0» enregistré en fichier texte.",
  JobLeftUnsent:
    'Cet appareil contient des modifications du dossier «\u00a0{0}\u00a0» qui ne sont pas encore parvenues au cloud. Ouvrez le dossier pour les envoyer, puis réessayez.',
  JobNotSent:
    'Certaines modifications du dossier «\u00a0{0}\u00a0» ne sont pas parvenues au cloud. Elles sont en sécurité sur cet appareil. Vérifiez votre connexion, puis réessayez.',
  KeptWhileWorkedOn:
    'La suppression de «\u00a0{0}\u00a0» a été annulée, car des modifications y ont été apportées entre-temps.',
  ChangesUndone:
    "Certaines modifications de «\u00a0{0}\u00a0» ont été annulées, car vous n'avez pas le droit de les faire.",
  JobNotShared:
    "Le dossier «\u00a0{0}\u00a0» n'est plus partagé avec vos groupes d'utilisateurs. Si vous en avez encore besoin, adressez-vous à votre «\u00a0Account Manager\u00a0».",
  JobNotRemoved:
    "Le dernier dossier n'a pas pu être supprimé de cet appareil. Fermez toutes les autres pages d'Orvanta, puis réessayez.",
  csOfflineJobButtonCurrent: 'Sur cet appareil',
  csOfflineJobMsg:
    'Vous travaillez hors ligne. Vous pouvez continuer le dossier ouvert, créer un dossier ou ouvrir un dossier que vous avez enregistré en fichier texte.',
  csOfflineJobMsgCordova: 'Vous travaillez hors ligne. Vous pouvez ouvrir les dossiers enregistrés sur cet appareil.',
  csOfflineJobTitle: 'Ouvrir un dossier enregistré',
  csOpenSavedJobMenu: 'Ouvrir un dossier depuis un fichier',
  SaveJobToFile: 'Enregistrer le dossier ouvert dans un fichier',
  ClearLocalData: 'Effacer les données de cet appareil',
  ClearLocalDataQuestion:
    "Vos modifications sont envoyées au cloud. Ensuite, toutes les données d'Orvanta sont supprimées de cet appareil et vous vous reconnectez. Voulez-vous continuer\u00a0?",
  ClearLocalDataNotSent: "Vos modifications n'ont pas pu être envoyées au cloud, rien n'a donc été supprimé. ",
  ClearLocalDataOfferFile: 'Voulez-vous enregistrer le dossier ouvert dans un fichier\u00a0?',
  csOfflineSavedJobListHeader:
    'Le dossier «\u00a0{0}\u00a0» a été créé hors ligne et enregistré dans le fichier «\u00a0{1}\u00a0». ',
  csOfflineSavedJobChoice: "Voulez-vous l'ouvrir depuis ce fichier\u00a0?",
  csOfflineSavedJobDoNotOpen:
    'Les données du fichier «\u00a0{0}\u00a0» ont déjà été envoyées au cloud. Ouvrez plutôt le dossier «\u00a0{1}\u00a0» depuis la liste des dossiers.',
  csSavedJobListHeader:
    "Le dossier «\u00a0{0}\u00a0» a dans le fichier «\u00a0{1}\u00a0» des modifications qui n'ont pas été envoyées au cloud. ",
  csSavedJobChoice:
    "Voulez-vous ouvrir le fichier local ou la copie du cloud\u00a0? Si vous ouvrez la copie du cloud, les modifications contenues dans le fichier n'y figurent pas.",
  OtherFileChoice: "Le fichier que vous avez choisi ne les contient pas. Voulez-vous l'ouvrir quand même ?",
  FileMayBeSent:
    "Les modifications contenues dans ce fichier du dossier «\u00a0{0}\u00a0» ont été enregistrées le {1} à {2} et sont peut-être parvenues au cloud depuis. Si vous l'ouvrez, elles y remplaceront des valeurs plus récentes. Voulez-vous quand même l'ouvrir\u00a0?",
  csSavedJobChoiceOffline:
    "Il existe un fichier plus récent pour ce dossier\u00a0: «\u00a0{0}\u00a0». Le fichier que vous avez choisi a été enregistré le {1} à {2}. Voulez-vous quand même l'ouvrir\u00a0?",
  sOKMsgChangeUserNS:
    "Le dossier «\u00a0{0}\u00a0» a des modifications qui n'ont pas été envoyées au cloud. Voulez-vous l'enregistrer en fichier texte avant le changement d'utilisateur\u00a0?",
  sPDMsgChangeUserNS:
    "Le dossier «\u00a0{0}\u00a0» a des modifications qui n'ont pas été envoyées au cloud, et il ne peut pas être enregistré en fichier, car il n'est pas entièrement téléchargé. Sélectionnez «\u00a0OK\u00a0» pour changer d'utilisateur et perdre ces modifications, ou «\u00a0Annuler\u00a0» pour les conserver.",
  siOSMsgChangeUserNS:
    "Le dossier «\u00a0{0}\u00a0» a des modifications qui n'ont pas été envoyées au cloud, et ce navigateur ne peut pas enregistrer de fichiers. Voulez-vous changer d'utilisateur sans copie\u00a0?",
  sOKMsgChangeJobNS:
    "Le dossier «\u00a0{0}\u00a0» n'a pas pu être enregistré dans le cloud. Voulez-vous l'enregistrer en fichier texte avant d'ouvrir «\u00a0{1}\u00a0»\u00a0?",
  sPDMsgChangeJobNS:
    "Le dossier «\u00a0{0}\u00a0» n'a pu être enregistré ni dans le cloud ni en fichier, car il n'est pas entièrement téléchargé. Sélectionnez «\u00a0OK\u00a0» pour ouvrir «\u00a0{1}\u00a0» et perdre les modifications non enregistrées, ou «\u00a0Annuler\u00a0» pour rester dans ce dossier.",
  siOSMsgChangeJobNS:
    "Le dossier «\u00a0{0}\u00a0» n'a pas pu être enregistré dans le cloud, et ce navigateur ne peut pas enregistrer de fichiers. Voulez-vous ouvrir «\u00a0{1}\u00a0» sans copie de vos modifications\u00a0?",
  sOKMsgCloseJobNS:
    "Le dossier «\u00a0{0}\u00a0» n'a pas pu être enregistré dans le cloud. Il a été modifié pour la dernière fois le {1} à {2}. Voulez-vous l'enregistrer en fichier texte avant de le fermer\u00a0?",
  sPDMsgCloseJobNS:
    "Le dossier «\u00a0{0}\u00a0» n'a pu être enregistré ni dans le cloud ni en fichier, car il n'est pas entièrement téléchargé. Sélectionnez «\u00a0OK\u00a0» pour le fermer et perdre les modifications non enregistrées, ou «\u00a0Annuler\u00a0» pour le garder ouvert.",
  siOSMsgCloseJobNS:
    "Le dossier «\u00a0{0}\u00a0» n'a pas pu être enregistré dans le cloud, et ce navigateur ne peut pas enregistrer de fichiers. Voulez-vous le fermer sans copie de vos modifications\u00a0?",
  sOKMsgNewJob:
    'Vous travaillez hors ligne. Voulez-vous enregistrer le dossier «\u00a0{0}\u00a0» en fichier texte avant de créer «\u00a0{1}\u00a0»\u00a0? Vous pourrez rouvrir le fichier plus tard.',
  sPDMsgNewJob:
    "Vous travaillez hors ligne, et le dossier «\u00a0{0}\u00a0» ne peut pas être enregistré en fichier, car il n'est pas entièrement téléchargé. Sélectionnez «\u00a0OK\u00a0» pour créer «\u00a0{1}\u00a0» et perdre les modifications non enregistrées, ou «\u00a0Annuler\u00a0» pour rester dans ce dossier.",
  siOSMsgNewJob:
    'Vous travaillez hors ligne, et ce navigateur ne peut pas enregistrer de fichiers. Voulez-vous créer «\u00a0{1}\u00a0» sans copie de vos modifications de «\u00a0{0}\u00a0»\u00a0?',
  sOKMsgOfflineJob:
    "Vous travaillez hors ligne. Voulez-vous enregistrer le dossier «\u00a0{0}\u00a0» en fichier texte avant d'en ouvrir un autre\u00a0?",
  sPDMsgOfflineJob:
    "Vous travaillez hors ligne, et le dossier «\u00a0{0}\u00a0» ne peut pas être enregistré en fichier, car il n'est pas entièrement téléchargé. Sélectionnez «\u00a0OK\u00a0» pour ouvrir un autre dossier et perdre les modifications non enregistrées, ou «\u00a0Annuler\u00a0» pour rester dans ce dossier.",
  siOSMsgOfflineJob:
    'Vous travaillez hors ligne, et ce navigateur ne peut pas enregistrer de fichiers. Voulez-vous ouvrir un autre dossier sans copie de vos modifications de «\u00a0{0}\u00a0»\u00a0?',
  cordovaFileSection: "Gestion des fichiers de l'application",
  cordovaFileSectionLabel: 'Fichiers de dossier sur cet appareil',
  cordovaAppFileOpenJobAlertNotSynced:
    'Remarque\u00a0: vous devez ouvrir un dossier en ligne pour que ses données soient synchronisées avec le cloud.',
  cordovaFileListTableHeaders_1: 'Nom du dossier',
  cordovaFileListTableHeaders_2: 'Nom du fichier',
  cordovaFileListTableHeaders_3: 'Taille (Ko)',
  cordovaFileListTableHeaders_4: 'Modifié le',
  cordovaFileListTableHeaders_5: 'Tout synchronisé avec le cloud',
  cordovaFileListTableHeaders_6: 'Supprimer',
  cordovaAppFileListCurrentOpenJob: 'Dossier actuellement ouvert',
  cordovaFileListNone: "Il n'y a aucun fichier de dossier sur cet appareil.",
  cordovaTotalFileSize: 'Espace total\u00a0:',
  cordovaFileSizeUnitMB: 'Mo',
  cordovaFileSizeUnitKB: 'Ko',
  cordovaSendAllToCloud: 'Tout sauvegarder dans le cloud',
  cordovaFilesDelete: 'Supprimer la sélection',
  cordovaFilesDeleteConfirmTitle: 'Confirmer la suppression des fichiers',
  cordovaFilesDeleteConfirm:
    "Voulez-vous vraiment supprimer les fichiers sélectionnés\u00a0? Ils seront d'abord sauvegardés dans le cloud.",
  cordovaFileDeleteNoneSelectedError: 'Aucun fichier sélectionné.',
  cordovaFileDeleteFileDoesNotExistErr: "Suppression impossible. Le fichier n'existe pas",
  cordovaFileDeleteError: 'Erreur lors de la suppression du fichier.',
  cordovaFileDeleteSuccess: 'Fichier supprimé.',
  cordovaFilesDeleteError1:
    "Une erreur s'est produite lors de la suppression des fichiers de cet appareil. Veuillez réessayer.",
  cordovaFilesDeleteError2:
    "Vous devez disposer d'une connexion Internet pour supprimer des fichiers de votre appareil, sinon ils ne peuvent pas être sauvegardés dans le cloud. Veuillez vérifier votre connexion Internet et réessayer.",
  cordovaFileUploadStarted: 'La sauvegarde des fichiers a commencé.',
  cordovaAllFilesUploadedToCloud:
    "Vos fichiers de sauvegarde ont été copiés dans le cloud. Vous devez toutefois encore ouvrir tout dossier dont les données n'ont pas encore été synchronisées.",
  cordovaAppAllFilesUploadFail: 'Vous devez être en ligne pour envoyer des fichiers vers le cloud.',
  cordovaViewFileModal1: 'Nom du fichier\u00a0: {0}',
  cordovaViewFileModal2Emailfile: 'Envoyer une copie de ce fichier par e-mail',
  cordovaAppFileCannotOpenEmailClient: "Aucun programme de messagerie adapté n'est installé.",
  cordovaAppFileOpenJobWarn:
    "L'ouverture de ce dossier fermera le dossier actuel, {0}. Les modifications seront enregistrées dans le cloud.",
  cordovaAppFileOpenJobError:
    "Impossible d'ouvrir le nouveau dossier, car le dossier actuel n'a pas pu être enregistré dans le cloud. Veuillez vérifier votre connexion Internet et réessayer.",
  cordovaAppFileListCannotOpenInspection3:
    'Vous ne pouvez pas ouvrir le dossier depuis ce fichier, car il est déjà ouvert.',
  cordovaAppFileListCannotOpenInspection: `Les données de ce fichier ont déjà été envoyées au cloud, et il existe une version plus récente du dossier «\u00a0{0}\u00a0». Ouvrez-le depuis la liste des dossiers. Si vous avez besoin d'aide, écrivez à ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Les données de ce fichier ont déjà été envoyées au cloud, et il existe un fichier plus récent «\u00a0{0}\u00a0» dans le stockage. Si vous avez besoin d'aide, écrivez à ${supportLink}`,
}
