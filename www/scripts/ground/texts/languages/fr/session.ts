import type { Texts } from '../../dictionary.ts'

export const session: Texts['session'] = {
  AccountNotVerified:
    "Votre compte n'est pas encore actif. Ouvrez le lien contenu dans l'e-mail que nous vous avons envoyé, puis reconnectez-vous.",
  JobsOfAnotherUser:
    'Vous êtes hors ligne, et les dossiers de cet appareil appartiennent à {0}. Il vous faut une connexion pour vous connecter comme un autre utilisateur.',
  JobsNotChangedYet:
    "La connexion a été perdue avant l'arrivée de vos dossiers\u00a0; cet appareil contient donc encore les dossiers de son dernier utilisateur. Reconnectez-vous lorsque vous serez en ligne.",
  UnsentWorkOfLastUser:
    "{0} a sur cet appareil des modifications qui n'ont pas été envoyées au cloud. Pour les envoyer, connectez-vous en tant que {0}. Si vous continuez, elles seront perdues.",
  UnsentWorkKeep: 'Garder les modifications',
  UnsentWorkLose: 'Continuer sans elles',
  LogoutKeepsJobs:
    'Les dossiers que vous avez ouverts sur cet appareil y restent, et vous pourrez toujours les ouvrir sans connexion.',
  LogoutKeepsLastJob:
    "Le dernier dossier que vous avez ouvert reste sur cet appareil, et vous pourrez toujours l'ouvrir sans connexion.",
  LogoutClearsDevice: "Supprimer toutes les données d'Orvanta de cet appareil",
  LogoutOffline: 'Vous êtes hors ligne. Il vous faudra une connexion pour vous reconnecter à votre compte.',
  LogoutUnsent:
    "Certaines modifications sur cet appareil ne sont pas parvenues au cloud. Pour les envoyer, reconnectez-vous ici avant que quelqu'un d'autre ne le fasse.",
  LogoutOnly: 'Se déconnecter seulement',
  LogoutAndClear: 'Supprimer les données et se déconnecter',
  DatabaseNotOpen:
    "Les données enregistrées sur cet appareil ne peuvent pas être ouvertes. Déconnectez-vous d'abord, puis reconnectez-vous. Si cela ne suffit pas, supprimez les données de l'appareil\u00a0: vos dossiers reviendront alors du cloud.",
  DatabaseLosesUnsent: "Les modifications qui n'ont pas été envoyées au cloud seront définitivement perdues.",
  DatabaseDeleteAnyway: 'Supprimer quand même',
  PageNotFound: "Cette page n'existe pas",
  PageNotFoundHint: "L'adresse est peut-être ancienne ou mal saisie. Connectez-vous pour accéder à vos dossiers.",
}
