/*
 * Builds the Danish help: instructions for inspection tables, notes and pop-ups, profile hints,
 * introductory tips, image descriptions, and titles of questions and videos. Most entries are
 * fixed strings, but some are assembled while the module loads, by passing Danish text through the
 * imported markup helpers or by inserting links and company fragments into templates. The helpers
 * and the shared phrase therefore have to exist before the object is created. No entry uses
 * numbered placeholders; what varies is brought in through those fragments.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * The Danish labels for closing and for help are handed over once here, so the calls below pass
 * only their own content. This has to stay above the help object: its literal calls these
 * functions while it is being built, and a const cannot be read before it is initialised. infoPop
 * takes a side first, 'bottom' or 'left', and then the text; the other three take the text alone.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Luk', help: 'Hjælp' })

/**
 * A sentence tail shared by the address, phone, email, accreditation and logo hints. It starts in
 * lower case without a leading space, so each template supplies the space before it. It ends in a
 * colon because the company's own value comes next: OptionalPhoneDetailsHelp says this number
 * replaces the company's number, adds this tail with its advice to leave the field empty to use
 * the company details, closes the paragraph and then places companyValue('telephone', ...).
 * Rewording it changes all five hints, so it must still fit after each of their openings.
 */
const onReports =
  'i rapporter for job, hvor du er inspektør, godkender, udførende eller projekterende. Lad feltet være tomt for at bruge firmaets oplysninger:'

/**
 * Similar keys can state opposite things: PObservationsHaveBee12 calls the certificate valid
 * because the findings lie outside the work's scope, while PObservationsHaveBe2 says it is not
 * valid until the faults are remedied. ThisTableAllowsYouTo_6 and ThisTableAllowsYouT2 hold the
 * same sentence, so edit them together. Backticks around page names in the 'left' pop-ups are
 * ordinary characters and would end the string if it became a template. OptionalHelpInsertLink
 * starts with a space and a verb because it continues a preceding text. Names of buttons and pages
 * quoted here, such as Aktuelle job, have to match the labels users see.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'Videoer kan ikke afspilles offline. Kontroller, at du har internetforbindelse.',
  beaconNotAvailable: 'Artikler er ikke tilgængelige offline. Kontroller, at du har internetforbindelse.',
  PThisTableAllowsYou2:
    '<p>Gå installationen igennem punkt for punkt, og angiv vurderingen af hvert punkt.</p><p>Du kan tilføje observationer her, på hver tavle eller på siden Installationsobservationer.</p>',
  PThisTableAllowsYouT:
    '<p>Gå installationen igennem punkt for punkt, angiv vurderingen af hvert punkt, og tilføj observationer.</p><p>Du kan også tilføje observationer på hver tavle eller på siden Installationsobservationer.</p>',
  PInDieserTabelleKon:
    '<p>Kontroller installationen punkt for punkt, angiv hver vurdering, og tilføj observationer.</p><p>Du kan også tilføje observationer på hver tavle eller på siden Installationsobservationer.</p>',
  PObservationsHaveBee12:
    '<p>Der er registreret observationer om den eksisterende installation.</p><p>Dette certifikat er gyldigt, fordi observationerne ligger uden for omfanget af det arbejde, der er registreret i certifikatet.</p><p>Hvis det er C1-, C2- eller FI-observationer, anbefales det dog, at de udbedres omgående.</p>',
  PObservationsHaveBe2:
    '<p>Der er registreret observationer, fordi du har fundet fejl i denne installation.</p><p>Dette certifikat er ikke gyldigt, før fejlene er udbedret.</p>',
  AssessmentContradictsFindings:
    'Denne installation har observationer med koden C1, C2 eller FI, så dens tilstand er ikke tilfredsstillende. Ret den samlede vurdering, eller udbedr det, der er observeret.',
  AssessmentMissing:
    'Denne rapport har endnu ingen samlet vurdering, så den siger hverken tilfredsstillende eller ikke tilfredsstillende. Vælg først en af dem.',
  ThisTableAllowsYouTo:
    'Angiv vurderingen af hvert punkt i eftersynsplanen, og tilføj observationer, hvor det er nødvendigt.',
  ThisTableAllowsYouTo_2:
    'Angiv, om hvert punkt opfylder standarden, og registrer detaljerne om eventuelle afvigelser.',
  ThisTableAllowsYouTo_3:
    'Besvar hvert punkt i tjeklisten til brandalarmcertifikatet, og tilføj kommentarer, hvor det er nødvendigt.',
  ThisTableAllowsYouTo_4:
    'Angiv vurderingen af hvert punkt i eftersynet af nødbelysningen, og tilføj kommentarer, hvor det er nødvendigt.',
  ThisTableAllowsYouTo_5:
    'Besvar hvert punkt i vedligeholdelseseftersynet af ventilatorer, og tilføj kommentarer, hvor det er nødvendigt.',
  ThisTableAllowsYouTo_6:
    'Angiv vurderingen af hvert punkt i eftersynet af solcelleanlægget, og tilføj kommentarer, hvor det er nødvendigt.',
  ThisTableAllowsYouT2:
    'Angiv vurderingen af hvert punkt i eftersynet af solcelleanlægget, og tilføj kommentarer, hvor det er nødvendigt.',
  ThisTableAllowsYouTo_7:
    'Besvar hvert punkt om overtagelse af brandalarmen, og tilføj kommentarer, hvor det er nødvendigt.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Denne tabel viser alle jobbets observationer.</p><p>Punkter med C1, C2, C3 og FI udskrives i rapportens afsnit om observationer. Punkter med Bestået, N/V og N/A udskrives som noter til sidst.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Registrer noter og problemer, som du finder under testen. Punkter med Note, N/V og N/A udskrives i afsnittet med noter.</p><p>Nogle punkter med C1, C2 og C3 oprettes automatisk ud fra værdier, der ikke er bestået. Sammen med dine egne punkter med C1, C2, C3, FI og LIM udgør de en mangelliste: udbedr og slet dem alle, før du udsteder certifikatet.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Registrer og se observationer for denne tavle og dens strømkredse.</p><p>For hele installationen skal du gå til `Installationsobservationer`, for tjeklisten til `Eftersynsplan`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Registrer og se observationer for hele installationen.</p><p>For en enkelt tavle og dens strømkredse skal du åbne tavlen og gå til `Obs`, for tjeklisten til `Eftersynsplan`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Du kan registrere den person, der har godkendt certifikatet, til dit eget arkiv. Navnet udskrives ikke på certifikatet.',
  DivClassAlertAlertBl: note(
    '<p>Kontakter, som du tilføjer til denne adresse, kan vælges på klient-, konstruktør-, designer-, inspektør- og installationssiderne. Sæt markeringer på kontaktformularen for at vælge hvor.</p><p>For at tilføje en kontakt skal du vælge <strong>Vis kontakter</strong> og derefter <strong>Ny</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    "Denne tavle vises ikke i rapporter. Udfyld oplysningerne under 'Forsynet fra', hvis tavlen skal vises i rapporter.",
  ),
  DivClassAlertAlertB2: note(
    '<p>Indtast her de aflæsninger, du foretager ved tavlen. Strømkredsenes aflæsninger hører til i deres egne testresultater.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Der oprettes kun et certifikat for et kredsløb, når dets felt <strong>Opret certifikat</strong> er markeret. Feltet markeres, så snart du udfylder en af kredsløbets detaljer.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Der oprettes kun et certifikat for dette kredsløb, når feltet <strong>Opret certifikat</strong> er markeret. Feltet markeres, så snart du udfylder en af kredsløbets detaljer.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Her vises kun strømkredse, der er markeret som ringkredse i deres detaljer.</p><p>AoC står for manglende kontinuitet (absence of continuity).</p>',
  ),
  PFillInYourNameSigna:
    '<p>Udfyld dit navn, din underskrift og din adresse. Kun du kan vælge denne kontakt i dine job.</p><p>Kontakten har samme navn som din brugerkonto, og det kan ikke ændres her.</p>',
  UserDetailsHelp: well(
    '<p>Dit navn og din underskrift udskrives på rapporter, når du er valgt som inspektør, godkender, udførende eller projekterende.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Denne adresse erstatter firmaets adresse ${onReports}</p>${companyValue('address', 'Firmaets adresse er ikke tilføjet.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Disse oplysninger bruges i rapporter, medmindre en bruger har indtastet sine egne i Min profil.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Dette telefonnummer erstatter firmaets nummer ${onReports}</p>${companyValue('telephone', 'Firmaets telefonnummer er ikke tilføjet')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Denne e-mailadresse erstatter firmaets e-mailadresse ${onReports}</p>${companyValue('email', 'Firmaets e-mail er ikke tilføjet')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Denne akkreditering erstatter firmaets akkreditering ${onReports}</p>${companyValue('accreditation', 'Firmaets akkrediteringsoplysninger er ikke tilføjet.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Dette logo erstatter firmaets logo ${onReports}</p>${companyValue('logo', 'Firmaets logo er ikke tilføjet.')}`,
  ),
  OptionalHelpInsertLink: ` kan tilføjes eller redigeres på siden ${pageLink('myprofile-helpwell-link', 'Firmaprofil')}.`,
  OptionalHelpInsertLink2: `<p>Hvis du har brug for hjælp, så skriv til ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Du skal være Account Manager for at redigere firmaoplysninger',
  OptionalHelpInsertNoAccrDetails: 'Der er ikke tilføjet noget akkrediteringslogo for firmaet',
  OptionalHelpInsertNoCompLogo: 'Der er ikke tilføjet noget firmalogo',
  OptionalHelpNoDetailsAdded: '<p>Der er ikke tilføjet nogen oplysninger.</p>',
  NoTestGroupYet: 'Her er ikke noget endnu. Vælg <strong>Ny</strong> i menuen for at oprette en testgruppe.',
  OnTableHelpMessage: 'Her er ikke noget endnu. Vælg knappen ovenfor for at tilføje det første element:',
  OnTableNoFilterHelpMessage: 'Intet job passer til dine filtre. Ryd filtrene over kolonnerne for at se alle job.',
  OnTableNoFilterHelpMessage2: 'Intet passer til dine filtre. Ryd filtrene over kolonnerne for at se hele listen.',
  OnTableNoFilterHelpMessagePAT:
    'Intet apparat passer til dine filtre. Ryd filtrene over kolonnerne for at se alle apparater.',
  WelcomeToOrvanta: 'Velkommen til Orvanta. Vælg <strong>Nyt job</strong> for at oprette et job.',
  ToOpenAJobClickIts: 'Vælg et jobs <strong>navn</strong> for at åbne jobbet.',
  OnceYouveOpenedA:
    'Når du har åbnet et job, fører <strong>Aktuelle job</strong> i hovedmenuen dig tilbage til joblisten.',
  CheckOutTheActions:
    'Se på <strong>handlingerne</strong> i slutningen af hver række. Du kan f.eks. oprette et job ved at kopiere et andet.',
  YouCanJumpToAny:
    'Du kan springe til ethvert afsnit af et job med <strong>jobmenuen</strong>. På en telefon åbnes den med <strong>Afsnit</strong>.',
  GoAnywhereInTheJob:
    'Menuen fører dig overalt i jobbet. Vælg f.eks. <strong>Tavler</strong> for at se tabellen over tavler.',
  YouCanPreviewYourR:
    'Du kan når som helst <strong>forhåndsvise</strong> din rapport eller dit certifikat. Det kræver internetforbindelse.',
  OrYouCanStepThrough: 'Eller du kan gå hele jobbet igennem side for side med <strong>Næste</strong>.',
  ToGetBackToTheJobsP:
    'Vælg <strong>Aktuelle job</strong> for at komme tilbage til joblisten, eller <strong>Luk job</strong> i jobmenuen.',
  ToCreateANewBoard: 'Vælg <strong>Ny tavle</strong> for at oprette en tavle.',
  ToEditABoardClick: 'Vælg en tavles <strong>navn</strong> for at redigere den.',
  YouCanScrollUpDown: 'Du kan rulle tabeller op, ned og <strong>til siden</strong>.',
  ClickIntoAnyOfTheCel:
    "En tavles <strong>strømkredse</strong>, RCD'er og observationer kan også åbnes fra dens række.",
  ButtonsOnTheMenu:
    "<strong>Detaljer</strong>, <strong>Strømkredse</strong>, <strong>RCD'er</strong> og <strong>Obs</strong> fører dig til tavlens dele.",
  ToGoBackToTheBoar: 'Vælg <strong>Tilbage til Tavler</strong> for at gå tilbage til tabellen over tavler.',
  OrUseTheInJobMenu: 'Eller brug <strong>jobmenuen</strong> for at gå direkte til et andet afsnit.',
  MyProfileHelpPop1:
    'Her kan du skifte din <strong>adgangskode</strong> og uploade et billede af din <strong>underskrift</strong>.',
  MyProfileHelpPop2:
    'Tilføj kun andre oplysninger og logoer her, hvis de er <strong>anderledes</strong> end dit firmas.',
  CompProfileHelpPop1:
    'Tilføj her dine firmaoplysninger og logoerne for dit <strong>firma</strong> og dit <strong>akkrediteringsorgan</strong>. De bruges for alle brugere, der ikke har indtastet deres egne i Min profil.',
  ImageOfAddJob: 'Knappen til at tilføje et job',
  ImageOfJobLink: 'Navnet på et job i joblisten',
  ImageOfJobsMenu: 'Knappen Aktuelle job',
  ImageOfJobsTable: 'Knapperne i slutningen af en række i joblisten',
  ImageOfHamburgerM: 'Menuikonet',
  ImageOfBoardsSelect: 'Tavler valgt i menuen',
  ImageOfPreviewRep: 'Forhåndsvis rapport valgt i menuen',
  ImageOfNextButton: 'Knappen Næste',
  ImageOfJobsMenuB: 'Knappen Aktuelle job',
  ImageOfAddBoard: 'Knappen til at tilføje en tavle',
  ImageOfBoardLink: 'Navnet på en tavle i tabellen over tavler',
  ImageOfBoardsTable: 'Tabellen over tavler',
  ImageOfBoardNavM: 'En tavles knapper',
  ImageOfBoardsButt: 'Knappen Tavler',
  FAQMainTitleAccMan: 'Kontostyring',
  FAQSubTitleUsrsAcc: 'Brugere og konto',
  FAQArticleCreateUsers: 'Hvordan opretter jeg brugere?',
  FAQArticleDelRestUsrs: 'Hvordan sletter eller gendanner jeg en bruger?',
  FAQArticleChangeEmail: 'Hvordan ændrer jeg en brugers e-mailadresse?',
  FAQArticleChangePswd: 'Hvordan skifter jeg en adgangskode?',
  FAQArticleSetUpAcc: 'Hvordan sætter jeg min konto op?',
  FAQAssigningRolestoUsers: 'Hvordan giver jeg brugere roller?',
  FAQSubTitleSigsLogos: 'Underskrifter, logoer og firmafarve',
  FAQArticleAddCompLogo: 'Hvordan tilføjer jeg mit firmalogo?',
  FAQArticleAddAccrLogo: 'Hvordan tilføjer jeg logoet for mit akkrediteringsorgan?',
  FAQArticleAddSig: 'Hvordan tilføjer jeg min underskrift?',
  FAQArticleColourCerts: 'Hvordan ændrer jeg farven på mine certifikater?',
  FAQArticleFindRGB: 'Hvordan finder jeg RGB-værdien for min firmafarve?',
  FAQSubTitleSupport: 'Support og helpdesk',
  FAQArticleGetHelp: 'Hvordan får jeg hjælp?',
  FAQArticleOVversion: 'Hvilken version af Orvanta har jeg?',
  FAQArticleReportBugs: 'Hvordan melder jeg et problem?',
  FAQArticleSuggestion: 'Hvordan foreslår jeg en ny funktion?',
  FAQMainTitleJobsMan: 'Job',
  FAQSubTitleCreateJobs: 'Oprettelse af job',
  FAQArticleChangeReportType: 'Hvordan skifter jeg et jobs type?',
  FAQArticleCopyJob: 'Hvordan kopierer jeg et job?',
  FAQArticleCopyJobAndTests: 'Hvordan kopierer jeg et job med dets testresultater?',
  FAQArticleReissueJob: 'Hvordan genudsteder jeg et job?',
  FAQArticleInterfacevsCert: 'Hvorfor ser skærmbillederne anderledes ud end certifikatet?',
  FAQSubTitleManJobs: 'Administration af job',
  FAQArticleArchiveJob: 'Hvordan arkiverer jeg et job?',
  FAQArticleWorkflow: 'Hvordan går job fra aktuelt til godkendt?',
  FAQSubTitlePrevJobs: 'Forhåndsvisning, udskrivning og afsendelse',
  FAQArticlePreviewRep: 'Hvordan forhåndsviser jeg en rapport?',
  FAQArticlePrintRep: 'Hvordan udskriver jeg en rapport?',
  FAQArticleEmailRep: 'Hvordan sender jeg en rapport som e-mail?',
  FAQArticlePDFRep: 'Hvordan gemmer jeg en rapport som PDF?',
  FAQSubTitleCerts: 'Certifikater og rapporter',
  FAQArticleCertsOffered: 'Hvilke certifikater kan jeg oprette?',
  FAQArticleBS7671: 'Opfylder Orvanta BS 7671?',
  FAQArticleOVSaveTime: 'Hvordan sparer Orvanta mig tid?',
  FAQElectricalVehicleChargingPoints: 'Certificering af ladepunkter til elbiler',
  FAQAmendment2andtheEICandEICR: 'Ændring 2 og EIC og EICR',
  FAQPartPNotification: 'Anmeldelse af arbejde efter Part P',
  FAQSubTitleDataStore: 'Lagring af data',
  FAQArticleDataConcerns: 'Hvor er mine data gemt?',
  FAQDataNotdeleting: 'Hvorfor slettes mine data ikke fra enheden?',
  FAQSubTitleTeamWork: 'Samarbejde i et team',
  FAQArticleJobMultipleUsrs: 'Kan flere brugere arbejde på det samme job?',
  FAQMainTitleBrdsCcts: 'Tavler og strømkredse',
  FAQSubTitleCctTemp: 'Strømkredsskabeloner',
  FAQArticleCreateCctTemps: 'Hvordan opretter jeg strømkredsskabeloner?',
  FAQArticleUsingCctTemps: 'Hvordan bruger jeg strømkredsskabeloner?',
  FAQSubTitleCreateCcts: 'Oprettelse af strømkredse',
  FAQArticleMaxZs: 'Hvordan beregnes den maksimale Zs?',
  FAQUsingMenusToNavigate: 'Find rundt',
  FAQNavigateWiththeInJobMenu: 'Brug jobmenuen',
  FAQCreateAndEditBoards: 'Opret og rediger tavler',
  FAQHowToEnterDistributionBoardDetails: 'Hvordan indtaster jeg detaljerne for en fordelingstavle?',
  FAQKZRConnectAndDownloading: 'Forbind din KZR',
  FAQSendMeasurementsFromKZRW3: 'Send målinger fra KZR-W3',
  FAQContactAndAddresses: 'Kontakter og adresser',
  FAQCreateAndEditContacts: 'Opret og rediger kontakter',
  FAQImportingContactsAndAddressesByCSV: 'Importer kontakter og adresser fra en CSV-fil',
  FAQMainTitleOffline: 'Arbejd offline',
  FAQSubTitleOfflineWrk: 'Arbejd offline',
  FAQArticleWorkOffline: 'Kan jeg arbejde offline?',
  FAQArticleLoginOffline: 'Kan jeg logge ind offline?',
  FAQArticleOpenJobOffline: 'Hvordan åbner jeg et job offline?',
  FAQArticleOfflineRules: 'Hvad skal jeg huske, når jeg arbejder offline?',
  FAQTopTipWorkingOfflineInApp: 'Godt råd: arbejd offline i appen',
  FAQWorkingOfflineinBrowser: 'Arbejd offline i en browser',
  FAQWorkingOfflineInAppNeedToKnow: 'Arbejd offline i appen: det skal du vide',
  GettingStarted: 'Kom godt i gang',
  FindingYourWayAround: 'Find rundt i appen',
  UsingTheMenu: 'Brug menuen',
  CreateABoard: 'Opret en tavle',
  ManageJobs: 'Administrer job',
  SearchJobs: 'Søg efter job',
  CircuitsFillTheBlank: 'Strømkredse: udfyld de tomme felter',
  CopyAJob: 'Kopier et job',
  DeletingArchivingAJo: 'Slet og arkiver et job',
  VideoExampleEICR: 'Min første EICR',
  VideoPATGettingStarted: 'Apparattest: kom godt i gang',
  VideoReissueJob: 'Genudsted et job',
  VideoRQM550: 'Importer resultater fra din RQM550',
  HowToW3: 'Brug din KZR-W3',
  HowToRQM330Connect: 'Forbind din RQM330',
  HowToRQM330Test: 'Test med din RQM330',
}
