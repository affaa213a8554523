/*
 * Builds the Dutch help wording: guidance on pages, empty-list hints, tour steps, picture
 * descriptions, and titles of help articles and videos. Most entries are fixed strings, while the
 * boxed notices, pop-ups and profile hints are put together by the imported markup helpers. That
 * happens once, as the module loads, so each entry is a finished value from then on and the
 * helpers must be ready at import time. Some entries hold HTML and others plain text, so a text's
 * place of use decides whether tags may be added to it.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * Passing the Dutch words for closing and help once here lets every call below give only its own
 * text, plus a side such as 'left' or 'bottom' for infoPop. The four helpers are taken off the
 * returned object and called as bare functions, so they must not rely on `this`. This line has to
 * stay above the help table, which calls them while it is being built.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Sluiten', help: 'Help' })

/**
 * Shared tail of the five hints about personal details that replace the company's: address, phone,
 * email, accreditation and logo. It starts in lower case without a leading space, because each
 * hint opens the sentence and supplies the space: "Dit adres vervangt het bedrijfsadres " runs on
 * into "op rapporten van opdrachten...". It ends in a colon because the company's own value comes
 * right after the closing paragraph tag, so a hint that uses this tail needs a companyValue call
 * behind it. A change here alters all five hints.
 */
const onReports =
  'op rapporten van opdrachten waarin u de inspecteur, autorisator, installateur of ontwerper bent. Laat het leeg om de bedrijfsgegevens te gebruiken:'

/**
 * The second argument of companyValue is the Dutch sentence for a detail the company has not
 * added; companyDetails is a ready value and is not called. OptionalHelpInsertLink starts with a
 * space and a verb, so it must follow the subject of a sentence, as in "Het logo" + " kunt u
 * toevoegen". Some keys share one text, such as ThisTableAllowsYouTo_6 and ThisTableAllowsYouT2,
 * and need editing together. FAQArticleBS7671 also has a different wording in setOnly, which a
 * change here leaves alone. Double quotes surround texts containing an apostrophe, such as
 * "logo's".
 */
export const help: Texts['help'] = {
  videoNotAvailable: "Video's kunnen offline niet worden afgespeeld. Controleer of u een internetverbinding hebt.",
  beaconNotAvailable: 'Artikelen zijn offline niet beschikbaar. Controleer of u een internetverbinding hebt.',
  PThisTableAllowsYou2:
    '<p>Loop de installatie punt voor punt na en geef bij elk punt een beoordeling.</p><p>U kunt bevindingen hier toevoegen, bij elke verdeler of op de pagina ‘Bevindingen over de installatie’.</p>',
  PThisTableAllowsYouT:
    '<p>Loop de installatie punt voor punt na, geef bij elk punt een beoordeling en voeg bevindingen toe.</p><p>U kunt bevindingen ook toevoegen bij elke verdeler of op de pagina ‘Bevindingen over de installatie’.</p>',
  PInDieserTabelleKon:
    '<p>Controleer de installatie punt voor punt, geef bij elk punt een beoordeling en voeg bevindingen toe.</p><p>U kunt bevindingen ook toevoegen bij elke verdeler of op de pagina ‘Bevindingen over de installatie’.</p>',
  PObservationsHaveBee12:
    '<p>Er zijn bevindingen over de bestaande installatie vastgelegd.</p><p>Dit certificaat is geldig, omdat deze bevindingen buiten de omvang vallen van het werk dat in dit certificaat is vastgelegd.</p><p>Als het echter om bevindingen C1, C2 of FI gaat, wordt aanbevolen deze direct te verhelpen.</p>',
  PObservationsHaveBe2:
    '<p>Er zijn bevindingen vastgelegd, omdat u gebreken in deze installatie hebt gevonden.</p><p>Dit certificaat is pas geldig als deze gebreken zijn verholpen.</p>',
  AssessmentContradictsFindings:
    'Deze installatie heeft bevindingen met code C1, C2 of FI, dus de staat voldoet niet. Wijzig de eindbeoordeling of los de bevindingen op.',
  AssessmentMissing:
    'Dit rapport heeft nog geen eindbeoordeling en vermeldt dus geen ‘Voldoet’ en geen ‘Voldoet niet’. Kies eerst een van beide.',
  ThisTableAllowsYouTo: 'Geef bij elk punt van de inspectielijst een beoordeling en voeg waar nodig bevindingen toe.',
  ThisTableAllowsYouTo_2:
    'Geef bij elk punt aan of het aan de norm voldoet en leg de gegevens van elke afwijking vast.',
  ThisTableAllowsYouTo_3:
    'Beantwoord elk punt van de checklist voor het certificaat van de brandmeldinstallatie en voeg waar nodig opmerkingen toe.',
  ThisTableAllowsYouTo_4:
    'Geef bij elk punt van de inspectie van de noodverlichting een beoordeling en voeg waar nodig opmerkingen toe.',
  ThisTableAllowsYouTo_5:
    'Beantwoord elk punt van de onderhoudsinspectie van de ventilator en voeg waar nodig opmerkingen toe.',
  ThisTableAllowsYouTo_6:
    'Geef bij elk punt van de inspectie van de PV-installatie een beoordeling en voeg waar nodig opmerkingen toe.',
  ThisTableAllowsYouT2:
    'Geef bij elk punt van de inspectie van de PV-installatie een beoordeling en voeg waar nodig opmerkingen toe.',
  ThisTableAllowsYouTo_7:
    'Beantwoord elk punt van de acceptatieprocedure van de brandmeldinstallatie en voeg waar nodig opmerkingen toe.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Deze tabel toont alle bevindingen van de opdracht.</p><p>Punten met C1, C2, C3 en FI worden afgedrukt in de rubriek Bevindingen van het rapport. Punten met Goedgekeurd, N/V en N/A worden als notities aan het einde afgedrukt.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Leg notities en problemen vast die u tijdens het meten vindt. Punten met Notitie, N/V en N/A worden afgedrukt in de rubriek met notities.</p><p>Sommige punten met C1, C2 en C3 ontstaan automatisch uit afgekeurde waarden. Samen met uw eigen punten met C1, C2, C3, FI en LIM vormen ze een lijst van restpunten: los ze allemaal op en verwijder ze voordat u het certificaat uitgeeft.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Hier legt u bevindingen over deze verdeler en de groepen ervan vast en kunt u ze bekijken.</p><p>Ga voor de hele installatie naar `Bevindingen over de installatie` en voor de checklist naar `Inspectielijst`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Hier legt u bevindingen over de hele installatie vast en kunt u ze bekijken.</p><p>Open voor één verdeler en de groepen ervan de verdeler en ga naar `Bev.`, ga voor de checklist naar `Inspectielijst`.</p>',
  ),
  IfYouWantYouCanRecor:
    'U kunt voor uw eigen administratie vastleggen wie het certificaat heeft geautoriseerd. De naam wordt niet op het certificaat afgedrukt.',
  DivClassAlertAlertBl: note(
    "<p>Contacten die u aan dit adres toevoegt, kunnen worden gekozen op de pagina's voor opdrachtgever, installateur, ontwerper, inspecteur en installatie. Kruis in het contactformulier aan op welke pagina's.</p><p>Om een contact toe te voegen, selecteert u <strong>Contacten bekijken</strong> en daarna <strong>Nieuw</strong>.</p>",
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Deze verdeler wordt niet in rapporten getoond. Vul de gegevens onder ‘Gevoed vanuit’ in als u de verdeler in rapporten wilt opnemen.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Voer hier de meetwaarden in die u aan de verdeler meet. Meetwaarden van de groepen horen bij hun eigen meetresultaten.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Voor een groep wordt alleen een certificaat gemaakt als het vakje <strong>Certificaat maken</strong> bij die groep is aangekruist. Het vakje wordt aangekruist zodra u een van de gegevens van de groep invult.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Voor deze groep wordt alleen een certificaat gemaakt als het vakje <strong>Certificaat maken</strong> is aangekruist. Het vakje wordt aangekruist zodra u een van de gegevens van de groep invult.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Hier staan alleen groepen die in hun gegevens als ringleiding zijn gemarkeerd.</p><p>AoC staat voor ontbrekende continuïteit.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Vul uw naam, handtekening en adres in. Alleen u kunt dit contact in uw opdrachten kiezen.</p><p>Het contact heeft de naam van uw gebruikersaccount. Die kan hier niet worden gewijzigd.</p>',
  UserDetailsHelp: well(
    '<p>Uw naam en handtekening worden op rapporten afgedrukt als u bent gekozen als inspecteur, autorisator, installateur of ontwerper.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Dit adres vervangt het bedrijfsadres ${onReports}</p>${companyValue('address', 'Er is nog geen bedrijfsadres toegevoegd.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Deze gegevens worden op rapporten gebruikt, tenzij een gebruiker in Mijn profiel eigen gegevens heeft ingevoerd.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Dit telefoonnummer vervangt het telefoonnummer van het bedrijf ${onReports}</p>${companyValue('telephone', 'Er is nog geen telefoonnummer van het bedrijf toegevoegd')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Dit e-mailadres vervangt het e-mailadres van het bedrijf ${onReports}</p>${companyValue('email', 'Er is nog geen e-mailadres van het bedrijf toegevoegd')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Deze accreditatie vervangt die van het bedrijf ${onReports}</p>${companyValue('accreditation', 'Er zijn nog geen accreditatiegegevens van het bedrijf toegevoegd.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Dit logo vervangt het bedrijfslogo ${onReports}</p>${companyValue('logo', 'Er is nog geen bedrijfslogo toegevoegd.')}`,
  ),
  OptionalHelpInsertLink: ` kunt u toevoegen of bewerken op de pagina ${pageLink('myprofile-helpwell-link', 'Bedrijfsprofiel')}.`,
  OptionalHelpInsertLink2: `<p>Als u hulp nodig hebt, schrijf dan naar ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Alleen een Account Manager kan de bedrijfsgegevens bewerken',
  OptionalHelpInsertNoAccrDetails: 'Er is nog geen accreditatielogo van het bedrijf toegevoegd',
  OptionalHelpInsertNoCompLogo: 'Er is nog geen bedrijfslogo toegevoegd',
  OptionalHelpNoDetailsAdded: '<p>Er zijn nog geen gegevens toegevoegd.</p>',
  NoTestGroupYet: 'Hier staat nog niets. Selecteer <strong>Nieuw</strong> in het menu om een testgroep aan te maken.',
  OnTableHelpMessage: 'Hier staat nog niets. Voeg met de knop hierboven het eerste item toe:',
  OnTableNoFilterHelpMessage:
    'Geen opdracht past bij uw filters. Wis de filters boven de kolommen om alle opdrachten te zien.',
  OnTableNoFilterHelpMessage2: 'Niets past bij uw filters. Wis de filters boven de kolommen om de hele lijst te zien.',
  OnTableNoFilterHelpMessagePAT:
    'Geen arbeidsmiddel past bij uw filters. Wis de filters boven de kolommen om alle arbeidsmiddelen te zien.',
  WelcomeToOrvanta: 'Welkom bij Orvanta. Selecteer <strong>Nieuwe opdracht</strong> om een opdracht aan te maken.',
  ToOpenAJobClickIts: 'Selecteer de <strong>naam</strong> van een opdracht om deze te openen.',
  OnceYouveOpenedA:
    'Als u een opdracht hebt geopend, brengt <strong>Lopende opdrachten</strong> in het hoofdmenu u terug naar de lijst van opdrachten.',
  CheckOutTheActions:
    'Bekijk de <strong>acties</strong> aan het einde van elke rij. U kunt bijvoorbeeld een opdracht aanmaken door er een te kopiëren.',
  YouCanJumpToAny:
    'Met het <strong>opdrachtmenu</strong> gaat u naar elke rubriek van een opdracht. Op een telefoon opent u het met <strong>Rubrieken</strong>.',
  GoAnywhereInTheJob:
    'Het menu brengt u overal in de opdracht. Selecteer bijvoorbeeld <strong>Verdelers</strong> voor de tabel met verdelers.',
  YouCanPreviewYourR:
    'U kunt op elk moment een <strong>voorbeeld</strong> van uw rapport of certificaat bekijken. Daarvoor is een internetverbinding nodig.',
  OrYouCanStepThrough: 'Of doorloop de hele opdracht pagina voor pagina met <strong>Volgende</strong>.',
  ToGetBackToTheJobsP:
    'Terug naar de lijst van opdrachten gaat u met <strong>Lopende opdrachten</strong> of met <strong>Opdracht sluiten</strong> in het opdrachtmenu.',
  ToCreateANewBoard: 'Selecteer <strong>Nieuwe verdeler</strong> om een verdeler aan te maken.',
  ToEditABoardClick: 'Selecteer de <strong>naam</strong> van een verdeler om deze te bewerken.',
  YouCanScrollUpDown: 'U kunt tabellen omhoog, omlaag en <strong>zijwaarts</strong> schuiven.',
  ClickIntoAnyOfTheCel:
    'De <strong>groepen</strong>, aardlekschakelaars en bevindingen van een verdeler opent u ook vanuit de rij ervan.',
  ButtonsOnTheMenu:
    '<strong>Gegevens</strong>, <strong>Groepen</strong>, <strong>Aardlekschakelaars</strong> en <strong>Bev.</strong> brengen u naar de onderdelen van de verdeler.',
  ToGoBackToTheBoar: 'Selecteer <strong>Terug naar Verdelers</strong> om terug te gaan naar de tabel met verdelers.',
  OrUseTheInJobMenu: 'Of ga met het <strong>opdrachtmenu</strong> direct naar een andere rubriek.',
  MyProfileHelpPop1:
    'Hier kunt u uw <strong>wachtwoord</strong> wijzigen en een afbeelding van uw <strong>handtekening</strong> uploaden.',
  MyProfileHelpPop2:
    "Voeg hier alleen andere gegevens en logo's toe als ze <strong>afwijken</strong> van die van uw bedrijf.",
  CompProfileHelpPop1:
    "Voeg hier uw bedrijfsgegevens en de logo's van uw <strong>bedrijf</strong> en <strong>accreditatie-instelling</strong> toe. Ze worden gebruikt voor elke gebruiker die in Mijn profiel geen eigen gegevens heeft ingevoerd.",
  ImageOfAddJob: 'De knop om een opdracht toe te voegen',
  ImageOfJobLink: 'De naam van een opdracht in de lijst van opdrachten',
  ImageOfJobsMenu: 'De knop Lopende opdrachten',
  ImageOfJobsTable: 'De knoppen aan het einde van een rij in de lijst van opdrachten',
  ImageOfHamburgerM: 'Het menupictogram',
  ImageOfBoardsSelect: 'Verdelers geselecteerd in het menu',
  ImageOfPreviewRep: 'Voorbeeld van het rapport geselecteerd in het menu',
  ImageOfNextButton: 'De knop Volgende',
  ImageOfJobsMenuB: 'De knop Lopende opdrachten',
  ImageOfAddBoard: 'De knop om een verdeler toe te voegen',
  ImageOfBoardLink: 'De naam van een verdeler in de tabel met verdelers',
  ImageOfBoardsTable: 'De tabel met verdelers',
  ImageOfBoardNavM: 'De knoppen van een verdeler',
  ImageOfBoardsButt: 'De knop Verdelers',
  FAQMainTitleAccMan: 'Accountbeheer',
  FAQSubTitleUsrsAcc: 'Gebruikers en account',
  FAQArticleCreateUsers: 'Hoe maak ik gebruikers aan?',
  FAQArticleDelRestUsrs: 'Hoe verwijder ik een gebruiker of zet ik die terug?',
  FAQArticleChangeEmail: 'Hoe wijzig ik het e-mailadres van een gebruiker?',
  FAQArticleChangePswd: 'Hoe wijzig ik een wachtwoord?',
  FAQArticleSetUpAcc: 'Hoe richt ik mijn account in?',
  FAQAssigningRolestoUsers: 'Hoe geef ik gebruikers een rol?',
  FAQSubTitleSigsLogos: "Handtekeningen, logo's en bedrijfskleur",
  FAQArticleAddCompLogo: 'Hoe voeg ik mijn bedrijfslogo toe?',
  FAQArticleAddAccrLogo: 'Hoe voeg ik het logo van mijn accreditatie-instelling toe?',
  FAQArticleAddSig: 'Hoe voeg ik mijn handtekening toe?',
  FAQArticleColourCerts: 'Hoe wijzig ik de kleur van mijn certificaten?',
  FAQArticleFindRGB: 'Hoe vind ik de RGB-waarde van mijn bedrijfskleur?',
  FAQSubTitleSupport: 'Ondersteuning en helpdesk',
  FAQArticleGetHelp: 'Hoe krijg ik hulp?',
  FAQArticleOVversion: 'Welke versie van Orvanta heb ik?',
  FAQArticleReportBugs: 'Hoe meld ik een probleem?',
  FAQArticleSuggestion: 'Hoe stel ik een nieuwe functie voor?',
  FAQMainTitleJobsMan: 'Opdrachten',
  FAQSubTitleCreateJobs: 'Opdrachten aanmaken',
  FAQArticleChangeReportType: 'Hoe wijzig ik de soort van een opdracht?',
  FAQArticleCopyJob: 'Hoe kopieer ik een opdracht?',
  FAQArticleCopyJobAndTests: 'Hoe kopieer ik een opdracht met de meetresultaten?',
  FAQArticleReissueJob: 'Hoe geef ik een opdracht opnieuw uit?',
  FAQArticleInterfacevsCert: 'Waarom zien de schermen er anders uit dan het certificaat?',
  FAQSubTitleManJobs: 'Opdrachten beheren',
  FAQArticleArchiveJob: 'Hoe archiveer ik een opdracht?',
  FAQArticleWorkflow: 'Hoe wordt een lopende opdracht een geautoriseerde opdracht?',
  FAQSubTitlePrevJobs: 'Voorbeeld bekijken, afdrukken en verzenden',
  FAQArticlePreviewRep: 'Hoe bekijk ik een voorbeeld van een rapport?',
  FAQArticlePrintRep: 'Hoe druk ik een rapport af?',
  FAQArticleEmailRep: 'Hoe verzend ik een rapport per e-mail?',
  FAQArticlePDFRep: 'Hoe sla ik een rapport op als pdf?',
  FAQSubTitleCerts: 'Certificaten en rapporten',
  FAQArticleCertsOffered: 'Welke certificaten kan ik maken?',
  FAQArticleBS7671: 'Voldoet Orvanta aan BS 7671?',
  FAQArticleOVSaveTime: 'Hoe bespaart Orvanta mij tijd?',
  FAQElectricalVehicleChargingPoints: 'Laadpunten voor elektrische voertuigen certificeren',
  FAQAmendment2andtheEICandEICR: 'Amendement 2 en het EIC en EICR',
  FAQPartPNotification: 'Werk melden volgens Part P',
  FAQSubTitleDataStore: 'Opslag van gegevens',
  FAQArticleDataConcerns: 'Waar worden mijn gegevens opgeslagen?',
  FAQDataNotdeleting: 'Waarom worden mijn gegevens niet van het apparaat verwijderd?',
  FAQSubTitleTeamWork: 'Werken als team',
  FAQArticleJobMultipleUsrs: 'Kunnen meerdere gebruikers aan één opdracht werken?',
  FAQMainTitleBrdsCcts: 'Verdelers en groepen',
  FAQSubTitleCctTemp: 'Groepsjablonen',
  FAQArticleCreateCctTemps: 'Hoe maak ik groepsjablonen?',
  FAQArticleUsingCctTemps: 'Hoe gebruik ik groepsjablonen?',
  FAQSubTitleCreateCcts: 'Groepen aanmaken',
  FAQArticleMaxZs: 'Hoe wordt de maximale Zs berekend?',
  FAQUsingMenusToNavigate: 'De weg vinden',
  FAQNavigateWiththeInJobMenu: 'Het opdrachtmenu gebruiken',
  FAQCreateAndEditBoards: 'Verdelers aanmaken en bewerken',
  FAQHowToEnterDistributionBoardDetails: 'Hoe voer ik de gegevens van een verdeler in?',
  FAQKZRConnectAndDownloading: 'Uw KZR verbinden',
  FAQSendMeasurementsFromKZRW3: 'Meetwaarden verzenden vanaf de KZR-W3',
  FAQContactAndAddresses: 'Contacten en adressen',
  FAQCreateAndEditContacts: 'Contacten aanmaken en bewerken',
  FAQImportingContactsAndAddressesByCSV: 'Contacten en adressen uit een CSV-bestand importeren',
  FAQMainTitleOffline: 'Offline werken',
  FAQSubTitleOfflineWrk: 'Offline werken',
  FAQArticleWorkOffline: 'Kan ik offline werken?',
  FAQArticleLoginOffline: 'Kan ik me offline aanmelden?',
  FAQArticleOpenJobOffline: 'Hoe open ik offline een opdracht?',
  FAQArticleOfflineRules: 'Waar moet ik aan denken als ik offline werk?',
  FAQTopTipWorkingOfflineInApp: 'Tip: offline werken in de app',
  FAQWorkingOfflineinBrowser: 'Offline werken in een browser',
  FAQWorkingOfflineInAppNeedToKnow: 'Offline werken in de app: wat u moet weten',
  GettingStarted: 'Aan de slag',
  FindingYourWayAround: 'De weg vinden',
  UsingTheMenu: 'Het menu gebruiken',
  CreateABoard: 'Een verdeler aanmaken',
  ManageJobs: 'Opdrachten beheren',
  SearchJobs: 'Opdrachten zoeken',
  CircuitsFillTheBlank: 'Groepen: de lege velden invullen',
  CopyAJob: 'Een opdracht kopiëren',
  DeletingArchivingAJo: 'Een opdracht verwijderen en archiveren',
  VideoExampleEICR: 'Mijn eerste EICR',
  VideoPATGettingStarted: 'Arbeidsmiddelen keuren: aan de slag',
  VideoReissueJob: 'Een opdracht opnieuw uitgeven',
  VideoRQM550: 'Resultaten uit uw RQM550 importeren',
  HowToW3: 'Uw KZR-W3 gebruiken',
  HowToRQM330Connect: 'Uw RQM330 verbinden',
  HowToRQM330Test: 'Keuren met uw RQM330',
}
