/*
 * Provides the French messages around previewing, printing and issuing reports. They cover three
 * situations: a report held back because changes have not reached the cloud, a report with nothing
 * to print or that came out incomplete, and a simple certificate printed from the device's own
 * data without a connection. Most of the failure texts end with the step that gets the user
 * further.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Some texts quote on-screen labels in guillemets and must match them exactly.
 * OpenJobForCertificate repeats the wording of PrintFromDevice, so change both together; the other
 * quoted names, such as « Alimenté par », are labels defined elsewhere. ReportNotSent and
 * OpenJobBeforeReport both concern unsent changes but ask for different actions: the first to
 * check the connection and retry, the second to open the job so that its changes are sent.
 */
export const reports: Texts['reports'] = {
  ShowOptions: 'Afficher les options',
  JobHasNoReport: "Ce type de dossier n'a pas de rapport.",
  ReportNotSent:
    "Le rapport n'a pas été créé, car certaines de vos modifications ne sont pas parvenues au cloud. Elles sont en sécurité sur cet appareil. Vérifiez votre connexion, puis réessayez.",
  OpenJobBeforeReport:
    "Cet appareil contient des modifications de ce dossier qui ne sont pas encore parvenues au cloud. Ouvrez le dossier pour les envoyer, puis affichez l'aperçu de son rapport à partir de là.",
  NoBoardToPrint:
    "Il n'y a aucun tableau à imprimer. Un tableau est imprimé dès que ses données sous «\u00a0Alimenté par\u00a0» sont remplies.",
  NoSupplyToPrint:
    "Il n'y a aucune alimentation à imprimer. Ajoutez-en une dans «\u00a0Alimentation et mise à la terre\u00a0».",
  NoPDFInPage:
    'Ce navigateur ne peut pas afficher un PDF dans la page. Cliquez sur le bouton «\u00a0Rapports\u00a0» en haut de la page pour télécharger un rapport.',
  RightClickOnPDF: "Clic droit sur le PDF pour l'enregistrer ou l'imprimer",
  ReportIncomplete: 'Ce rapport est incomplet. Ne le délivrez pas\u00a0: fermez ce message et créez-le à nouveau.',
  ViewIncompleteReport: 'Afficher le rapport incomplet',
  PrintTestGroups: "Aperçu de la liste des groupes d'essais",
  PrintFromDevice: 'Imprimer depuis cet appareil',
  PrintFromDeviceHint: 'Sans connexion\u00a0: un certificat simple à signer à la main.',
  MadeOnDevice: "Établi le {0} à partir des données de l'appareil de l'inspecteur.",
  CertificateItem: 'Point',
  NoCertificate: "Il n'y a aucun certificat à afficher",
  OpenJobForCertificate:
    'Ouvrez le dossier, allez à «\u00a0Aperçu du rapport\u00a0» et sélectionnez «\u00a0Imprimer depuis cet appareil\u00a0».',
  JobNotWholeOnDevice: "Ce dossier n'a pas pu être lu en entier sur cet appareil. Ouvrez-le en ligne, puis réessayez.",
}
