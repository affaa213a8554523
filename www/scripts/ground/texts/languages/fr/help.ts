/*
 * Builds the French help texts: page hints, notices, profile help, first-steps tips, picture
 * descriptions, and titles of articles and videos. Most entries are fixed strings, many with HTML
 * tags, but some are made while the module loads by calling helpers from markup.ts. noticesIn is
 * given the French button words first and returns the builders that the help object then calls, so
 * that order has to stay. The profile texts combine a shared sentence ending with markup for the
 * company's own details, and supportLink goes into the line that tells the user where to write.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * The words "Fermer" and "Aide" are passed once here, so the notices built below share the same
 * French labels and the texts themselves need not repeat them. The line has to stay above the help
 * object: its entries call infoPop, note, well and supplyBoardWarning while the object is being
 * created, and a const used before its declaration throws an error that would stop the module from
 * loading.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Fermer', help: 'Aide' })

/**
 * Ending shared by the five texts on a user's own address, phone, e-mail, accreditation and logo.
 * It starts in lower case because each text opens the sentence, for example "Ce logo remplace
 * celui de l'entreprise", and supplies the space before it. It ends in a colon because the
 * company's value comes straight after the closing paragraph tag. Changing the end therefore
 * affects all five, and a full stop would cut the value off from its introduction. The company
 * profile text does not use it, since it describes the data that a user's own entries replace.
 */
const onReports =
  "sur les rapports des dossiers où vous êtes inspecteur, approbateur, installateur ou concepteur. Laissez le champ vide pour utiliser les données de l'entreprise\u00a0:"

/**
 * In the profile texts, the second argument of companyValue is the French sentence about a missing
 * detail, while the first, such as 'telephone', is a key and must not be translated; the same goes
 * for the id given to pageLink. OptionalHelpInsertLink starts with " : " and continues a sentence
 * without a full stop, such as OptionalHelpInsertNoCompLogo. Words in strong tags or guillemets
 * name menu items and buttons, so they must change along with those labels. Some keys hold equal
 * text, for example ThisTableAllowsYouTo_6 and ThisTableAllowsYouT2, and editing one leaves the
 * other as it was.
 */
export const help: Texts['help'] = {
  videoNotAvailable:
    "Les vidéos ne peuvent pas être lues hors ligne. Assurez-vous que vous disposez d'une connexion Internet.",
  beaconNotAvailable:
    "Les articles ne sont pas disponibles hors ligne. Veuillez vous assurer que vous disposez d'une connexion Internet.",
  PThisTableAllowsYou2:
    "<p>Parcourez l'installation point par point et définissez le résultat de chacun.</p><p>Vous pouvez ajouter des observations ici, dans chaque tableau ou sur la page «\u00a0Observations sur l'installation\u00a0».</p>",
  PThisTableAllowsYouT:
    "<p>Parcourez l'installation point par point, définissez le résultat de chacun et ajoutez des observations.</p><p>Vous pouvez aussi ajouter des observations dans chaque tableau ou sur la page «\u00a0Observations sur l'installation\u00a0».</p>",
  PInDieserTabelleKon:
    "<p>Contrôlez l'installation point par point, définissez chaque résultat et ajoutez des observations.</p><p>Vous pouvez aussi ajouter des observations dans chaque tableau ou sur la page «\u00a0Observations sur l'installation\u00a0».</p>",
  PObservationsHaveBee12:
    "<p>Des observations ont été consignées sur l'installation existante.</p><p>Ce certificat est valable, car ces observations sont en dehors des travaux consignés dans ce certificat.</p><p>Cependant, s'il s'agit d'observations C1, C2 ou FI, il est recommandé de corriger immédiatement les défauts.</p>",
  PObservationsHaveBe2:
    "<p>Des observations ont été consignées, car vous avez constaté des défauts dans cette installation.</p><p>Ce certificat n'est pas valable tant que ces défauts n'ont pas été corrigés.</p>",
  AssessmentContradictsFindings:
    "Cette installation a des observations C1, C2 ou FI, son état est donc non satisfaisant. Modifiez l'évaluation, ou traitez les observations.",
  AssessmentMissing:
    "Ce rapport n'a pas encore d'évaluation globale et n'indique donc ni «\u00a0Satisfaisant\u00a0» ni «\u00a0Non satisfaisant\u00a0». Choisissez-en d'abord une.",
  ThisTableAllowsYouTo: 'Définissez le résultat de chaque point de contrôle et ajoutez des observations si nécessaire.',
  ThisTableAllowsYouTo_2: 'Indiquez si chaque point est conforme à la norme et consignez les détails de tout écart.',
  ThisTableAllowsYouTo_3:
    "Répondez à chaque point de la liste de contrôle du certificat d'alarme incendie et ajoutez des commentaires si nécessaire.",
  ThisTableAllowsYouTo_4:
    "Définissez le résultat de chaque point de l'inspection de l'éclairage de secours et ajoutez des commentaires si nécessaire.",
  ThisTableAllowsYouTo_5:
    "Répondez à chaque point de l'inspection de maintenance du ventilateur et ajoutez des commentaires si nécessaire.",
  ThisTableAllowsYouTo_6:
    "Définissez le résultat de chaque point de l'inspection photovoltaïque et ajoutez des commentaires si nécessaire.",
  ThisTableAllowsYouT2:
    "Définissez le résultat de chaque point de l'inspection photovoltaïque et ajoutez des commentaires si nécessaire.",
  ThisTableAllowsYouTo_7:
    "Répondez à chaque point de la réception de l'alarme incendie et ajoutez des commentaires si nécessaire.",
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Cette table affiche toutes les observations du dossier.</p><p>Les points C1, C2, C3 et FI sont imprimés dans la section des observations du rapport. Les points Conforme, N/V et N/A sont imprimés sous forme de notes à la fin du rapport.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Consignez les remarques et les problèmes que vous constatez pendant les essais. Les points Remarque, N/V et N/A sont imprimés dans la section des notes.</p><p>Certains points C1, C2 et C3 sont créés automatiquement à partir de valeurs non conformes. Avec vos propres points C1, C2, C3, FI et LIM, ils forment une liste de réserves\u00a0: levez-les et supprimez-les tous avant de délivrer le certificat.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    "<p>Consignez et consultez les observations sur ce tableau et ses circuits.</p><p>Pour toute l'installation, allez à `Observations sur l'installation`\u00a0; pour la liste de contrôle, allez à `Points de contrôle`.</p>",
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    "<p>Consignez et consultez les observations sur toute l'installation.</p><p>Pour un seul tableau et ses circuits, ouvrez le tableau et allez à `Obs`\u00a0; pour la liste de contrôle, allez à `Points de contrôle`.</p>",
  ),
  IfYouWantYouCanRecor:
    "Vous pouvez consigner pour vos propres archives la personne qui a approuvé le certificat. Son nom n'est pas imprimé sur le certificat.",
  DivClassAlertAlertBl: note(
    "<p>Les contacts que vous ajoutez à cette adresse peuvent être choisis sur les pages du client, de l'installateur, du concepteur, de l'inspecteur et de l'installation. Cochez les cases du formulaire de contact pour choisir lesquelles.</p><p>Pour ajouter un contact, sélectionnez <strong>Afficher les contacts</strong>, puis <strong>Nouveau</strong>.</p>",
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    "Ce tableau ne figurera pas dans les rapports. Remplissez les données sous «\u00a0Alimenté par\u00a0» si vous voulez qu'il y figure.",
  ),
  DivClassAlertAlertB2: note(
    "<p>Saisissez ici les mesures que vous effectuez au tableau. Les mesures des circuits vont dans leurs propres résultats d'essais.</p>",
  ),
  DivClassAlertAlertB3: note(
    "<p>Un certificat n'est créé pour un circuit que si sa case <strong>Créer certificat</strong> est cochée. La case est cochée dès que vous remplissez l'un de ses détails.</p>",
  ),
  DivClassAlertAlertB4: note(
    "<p>Un certificat n'est créé pour ce circuit que si la case <strong>Créer certificat</strong> est cochée. La case est cochée dès que vous remplissez l'un de ses détails.</p>",
  ),
  DivClassAlertAlertB5: note(
    '<p>Seuls les circuits marqués comme circuits terminaux en anneau dans leurs détails sont affichés ici.</p><p>AoC signifie absence de continuité.</p>',
  ),
  PFillInYourNameSigna:
    "<p>Remplissez votre nom, votre signature et votre adresse. Vous seul pouvez choisir ce contact dans vos dossiers.</p><p>Le contact porte le nom de votre compte d'utilisateur, qui ne peut pas être modifié ici.</p>",
  UserDetailsHelp: well(
    '<p>Votre nom et votre signature sont imprimés sur les rapports lorsque vous êtes choisi comme inspecteur, approbateur, installateur ou concepteur.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Cette adresse remplace l'adresse de l'entreprise ${onReports}</p>${companyValue('address', "L'adresse de l'entreprise n'a pas été ajoutée.")}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Ces données sont utilisées sur les rapports, sauf si un utilisateur a saisi les siennes dans «\u00a0Mon profil\u00a0».</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Ce numéro de téléphone remplace celui de l'entreprise ${onReports}</p>${companyValue('telephone', "Le numéro de téléphone de l'entreprise n'a pas été ajouté")}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Cette adresse e-mail remplace celle de l'entreprise ${onReports}</p>${companyValue('email', "L'e-mail de l'entreprise n'a pas été ajouté")}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Cette accréditation remplace celle de l'entreprise ${onReports}</p>${companyValue('accreditation', "Les détails d'accréditation de l'entreprise n'ont pas été ajoutés.")}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Ce logo remplace celui de l'entreprise ${onReports}</p>${companyValue('logo', "Le logo de l'entreprise n'a pas été ajouté.")}`,
  ),
  OptionalHelpInsertLink: ` : à ajouter ou à modifier sur la page ${pageLink('myprofile-helpwell-link', "Profil de l'entreprise")}.`,
  OptionalHelpInsertLink2: `<p>Si vous avez besoin d'aide, écrivez à ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: "Seul un «\u00a0Account Manager\u00a0» peut modifier les détails de l'entreprise",
  OptionalHelpInsertNoAccrDetails: "Aucun logo d'accréditation de l'entreprise n'a été ajouté",
  OptionalHelpInsertNoCompLogo: "Aucun logo de l'entreprise n'a été ajouté",
  OptionalHelpNoDetailsAdded: "<p>Aucun détail n'a été ajouté.</p>",
  NoTestGroupYet:
    "Rien ici pour l'instant. Pour créer un groupe d'essais, sélectionnez <strong>Nouveau</strong> dans le menu.",
  OnTableHelpMessage:
    "Rien ici pour l'instant. Sélectionnez le bouton ci-dessus pour ajouter un premier élément\u00a0:",
  OnTableNoFilterHelpMessage:
    'Aucun dossier ne correspond à vos filtres. Effacez les filtres au-dessus des colonnes pour voir tous les dossiers.',
  OnTableNoFilterHelpMessage2:
    'Rien ne correspond à vos filtres. Effacez les filtres au-dessus des colonnes pour voir toute la liste.',
  OnTableNoFilterHelpMessagePAT:
    'Aucun appareil ne correspond à vos filtres. Effacez les filtres au-dessus des colonnes pour voir tous les appareils.',
  WelcomeToOrvanta: 'Bienvenue sur Orvanta. Pour créer un dossier, sélectionnez <strong>Nouveau dossier</strong>.',
  ToOpenAJobClickIts: 'Pour ouvrir un dossier, sélectionnez son <strong>nom</strong>.',
  OnceYouveOpenedA:
    'Une fois un dossier ouvert, <strong>Dossiers en cours</strong> dans le menu principal vous ramène à la liste des dossiers.',
  CheckOutTheActions:
    'Regardez les <strong>actions</strong> à la fin de chaque ligne. Vous pouvez par exemple créer un dossier en en copiant un autre.',
  YouCanJumpToAny:
    "Le <strong>menu du dossier</strong> vous permet d'aller directement à n'importe quelle section d'un dossier. Sur un téléphone, il s'ouvre avec <strong>Sections</strong>.",
  GoAnywhereInTheJob:
    'Le menu vous mène partout dans le dossier. Sélectionnez par exemple <strong>Tableaux électriques</strong> pour la liste des tableaux.',
  YouCanPreviewYourR:
    'Vous pouvez afficher à tout moment un <strong>aperçu</strong> de votre rapport ou certificat. Il faut pour cela une connexion Internet.',
  OrYouCanStepThrough: 'Ou parcourez tout le dossier page par page avec <strong>Suivant</strong>.',
  ToGetBackToTheJobsP:
    'Pour revenir à la liste des dossiers, sélectionnez <strong>Dossiers en cours</strong>, ou <strong>Fermer le dossier</strong> dans le menu du dossier.',
  ToCreateANewBoard: 'Pour créer un tableau, sélectionnez <strong>Nouveau tableau</strong>.',
  ToEditABoardClick: 'Pour modifier un tableau, sélectionnez son <strong>nom</strong>.',
  YouCanScrollUpDown: 'Vous pouvez faire défiler les tables vers le haut, vers le bas et <strong>sur le côté</strong>.',
  ClickIntoAnyOfTheCel:
    "Les <strong>circuits</strong>, les DDR et les observations d'un tableau s'ouvrent aussi depuis sa ligne.",
  ButtonsOnTheMenu:
    '<strong>Détails</strong>, <strong>Circuits</strong>, <strong>DDR</strong> et <strong>Obs</strong> vous mènent aux différentes parties du tableau.',
  ToGoBackToTheBoar:
    'Pour revenir à la liste des tableaux, sélectionnez <strong>Retour\u00a0: Tableaux électriques</strong>.',
  OrUseTheInJobMenu: 'Ou utilisez le <strong>menu du dossier</strong> pour aller directement à une autre section.',
  MyProfileHelpPop1:
    'Ici, vous pouvez changer votre <strong>mot de passe</strong> et charger une image de votre <strong>signature</strong>.',
  MyProfileHelpPop2:
    "N'ajoutez ici d'autres données et logos que s'ils sont <strong>différents</strong> de ceux de votre entreprise.",
  CompProfileHelpPop1:
    "Ajoutez ici les données de votre entreprise ainsi que les logos de votre <strong>entreprise</strong> et de votre <strong>organisme d'accréditation</strong>. Ils sont utilisés pour chaque utilisateur qui n'a pas saisi les siens dans «\u00a0Mon profil\u00a0».",
  ImageOfAddJob: 'Le bouton «\u00a0Nouveau dossier\u00a0»',
  ImageOfJobLink: "Le nom d'un dossier dans la liste des dossiers",
  ImageOfJobsMenu: 'Le bouton «\u00a0Dossiers en cours\u00a0»',
  ImageOfJobsTable: "Les boutons à la fin d'une ligne de la liste des dossiers",
  ImageOfHamburgerM: "L'icône du menu",
  ImageOfBoardsSelect: '«\u00a0Tableaux électriques\u00a0» sélectionné dans le menu',
  ImageOfPreviewRep: '«\u00a0Aperçu du rapport\u00a0» sélectionné dans le menu',
  ImageOfNextButton: 'Le bouton «\u00a0Suivant\u00a0»',
  ImageOfJobsMenuB: 'Le bouton «\u00a0Dossiers en cours\u00a0»',
  ImageOfAddBoard: 'Le bouton «\u00a0Nouveau tableau\u00a0»',
  ImageOfBoardLink: "Le nom d'un tableau dans la liste des tableaux",
  ImageOfBoardsTable: 'La liste des tableaux',
  ImageOfBoardNavM: "Les boutons d'un tableau",
  ImageOfBoardsButt: 'Le bouton «\u00a0Tableaux électriques\u00a0»',
  FAQMainTitleAccMan: 'Gestion du compte',
  FAQSubTitleUsrsAcc: 'Utilisateurs et compte',
  FAQArticleCreateUsers: 'Comment créer des utilisateurs\u00a0?',
  FAQArticleDelRestUsrs: 'Comment supprimer ou restaurer un utilisateur\u00a0?',
  FAQArticleChangeEmail: "Comment modifier l'adresse e-mail d'un utilisateur\u00a0?",
  FAQArticleChangePswd: 'Comment changer un mot de passe\u00a0?',
  FAQArticleSetUpAcc: 'Comment configurer mon compte\u00a0?',
  FAQAssigningRolestoUsers: 'Comment attribuer des rôles aux utilisateurs\u00a0?',
  FAQSubTitleSigsLogos: "Signatures, logos et couleur de l'entreprise",
  FAQArticleAddCompLogo: 'Comment ajouter le logo de mon entreprise\u00a0?',
  FAQArticleAddAccrLogo: "Comment ajouter le logo de mon organisme d'accréditation\u00a0?",
  FAQArticleAddSig: 'Comment ajouter ma signature\u00a0?',
  FAQArticleColourCerts: 'Comment changer la couleur de mes certificats\u00a0?',
  FAQArticleFindRGB: 'Comment trouver la valeur RVB de la couleur de mon entreprise\u00a0?',
  FAQSubTitleSupport: 'Assistance',
  FAQArticleGetHelp: "Comment obtenir de l'aide\u00a0?",
  FAQArticleOVversion: "Quelle version d'Orvanta ai-je\u00a0?",
  FAQArticleReportBugs: 'Comment signaler un problème\u00a0?',
  FAQArticleSuggestion: 'Comment proposer une nouvelle fonction\u00a0?',
  FAQMainTitleJobsMan: 'Dossiers',
  FAQSubTitleCreateJobs: 'Créer des dossiers',
  FAQArticleChangeReportType: "Comment changer le type d'un dossier\u00a0?",
  FAQArticleCopyJob: 'Comment copier un dossier\u00a0?',
  FAQArticleCopyJobAndTests: "Comment copier un dossier avec ses résultats d'essais\u00a0?",
  FAQArticleReissueJob: 'Comment rééditer un dossier\u00a0?',
  FAQArticleInterfacevsCert: 'Pourquoi les écrans sont-ils différents du certificat\u00a0?',
  FAQSubTitleManJobs: 'Gérer les dossiers',
  FAQArticleArchiveJob: 'Comment archiver un dossier\u00a0?',
  FAQArticleWorkflow: "Comment un dossier passe-t-il d'«\u00a0en cours\u00a0» à «\u00a0approuvé\u00a0»\u00a0?",
  FAQSubTitlePrevJobs: 'Aperçu, impression et envoi',
  FAQArticlePreviewRep: "Comment afficher l'aperçu d'un rapport\u00a0?",
  FAQArticlePrintRep: 'Comment imprimer un rapport\u00a0?',
  FAQArticleEmailRep: 'Comment envoyer un rapport par e-mail\u00a0?',
  FAQArticlePDFRep: 'Comment enregistrer un rapport en PDF\u00a0?',
  FAQSubTitleCerts: 'Certificats et rapports',
  FAQArticleCertsOffered: 'Quels certificats puis-je créer\u00a0?',
  FAQArticleBS7671: 'Orvanta est-il conforme à BS 7671\u00a0?',
  FAQArticleOVSaveTime: 'Comment Orvanta me fait-il gagner du temps\u00a0?',
  FAQElectricalVehicleChargingPoints: 'Certifier des bornes de recharge pour véhicules électriques',
  FAQAmendment2andtheEICandEICR: "L'amendement 2 et les EIC et EICR",
  FAQPartPNotification: 'Notifier des travaux selon Part P',
  FAQSubTitleDataStore: 'Stockage des données',
  FAQArticleDataConcerns: 'Où mes données sont-elles stockées\u00a0?',
  FAQDataNotdeleting: "Pourquoi mes données ne sont-elles pas supprimées de l'appareil\u00a0?",
  FAQSubTitleTeamWork: 'Travailler en équipe',
  FAQArticleJobMultipleUsrs: 'Plusieurs utilisateurs peuvent-ils travailler sur un même dossier\u00a0?',
  FAQMainTitleBrdsCcts: 'Tableaux et circuits',
  FAQSubTitleCctTemp: 'Modèles de circuit',
  FAQArticleCreateCctTemps: 'Comment créer des modèles de circuit\u00a0?',
  FAQArticleUsingCctTemps: 'Comment utiliser les modèles de circuit\u00a0?',
  FAQSubTitleCreateCcts: 'Créer des circuits',
  FAQArticleMaxZs: 'Comment la Zs maximale est-elle calculée\u00a0?',
  FAQUsingMenusToNavigate: "S'orienter",
  FAQNavigateWiththeInJobMenu: 'Utiliser le menu du dossier',
  FAQCreateAndEditBoards: 'Créer et modifier des tableaux',
  FAQHowToEnterDistributionBoardDetails: "Comment saisir les détails d'un tableau de répartition\u00a0?",
  FAQKZRConnectAndDownloading: 'Connecter votre KZR',
  FAQSendMeasurementsFromKZRW3: 'Envoyer des mesures depuis le KZR-W3',
  FAQContactAndAddresses: 'Contacts et adresses',
  FAQCreateAndEditContacts: 'Créer et modifier des contacts',
  FAQImportingContactsAndAddressesByCSV: 'Importer des contacts et des adresses depuis un fichier CSV',
  FAQMainTitleOffline: 'Travail hors ligne',
  FAQSubTitleOfflineWrk: 'Travail hors ligne',
  FAQArticleWorkOffline: 'Puis-je travailler hors ligne\u00a0?',
  FAQArticleLoginOffline: 'Puis-je me connecter hors ligne\u00a0?',
  FAQArticleOpenJobOffline: 'Comment ouvrir un dossier hors ligne\u00a0?',
  FAQArticleOfflineRules: 'À quoi dois-je penser quand je travaille hors ligne\u00a0?',
  FAQTopTipWorkingOfflineInApp: "Conseil\u00a0: travailler hors ligne dans l'application",
  FAQWorkingOfflineinBrowser: 'Travailler hors ligne dans un navigateur',
  FAQWorkingOfflineInAppNeedToKnow: "Travailler hors ligne dans l'application\u00a0: ce qu'il faut savoir",
  GettingStarted: 'Premiers pas',
  FindingYourWayAround: "S'orienter dans l'application",
  UsingTheMenu: 'Utiliser le menu',
  CreateABoard: 'Créer un tableau',
  ManageJobs: 'Gérer les dossiers',
  SearchJobs: 'Rechercher des dossiers',
  CircuitsFillTheBlank: 'Circuits\u00a0: remplir les champs vides',
  CopyAJob: 'Copier un dossier',
  DeletingArchivingAJo: 'Supprimer et archiver un dossier',
  VideoExampleEICR: 'Mon premier EICR',
  VideoPATGettingStarted: "Essais d'appareils\u00a0: premiers pas",
  VideoReissueJob: 'Rééditer un dossier',
  VideoRQM550: 'Importer des résultats depuis votre RQM550',
  HowToW3: 'Utilisation de votre KZR-W3',
  HowToRQM330Connect: 'Connectez votre RQM330',
  HowToRQM330Test: 'Testez avec votre RQM330',
}
