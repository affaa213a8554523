/*
 * Builds the Norwegian help wording: notes beside tables and forms, messages for empty lists,
 * guided-tour steps, picture descriptions and titles of help articles and videos. Short entries
 * are plain strings, while longer notices are HTML passed through builders that noticesIn returns
 * for this language. The profile notices add a shared sentence and the company's own value, so a
 * user can compare what would be replaced. Everything is put together once, as the module loads,
 * so the builders and the shared sentence must be declared before the exported table that uses
 * them.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * The words for closing and for help are handed over once here, so the entries below pass just
 * their own text, and a change to either word is made in one place. The builders are called
 * differently: infoPop takes a side first, 'bottom' for the two job-wide lists of observations and
 * remarks and 'left' for the board and installation ones, while note, well and supplyBoardWarning
 * take the text alone. The text for supplyBoardWarning has no paragraph tags, unlike the texts
 * given to the other three. Moving this line below the table would stop the module from loading,
 * since a const cannot be read before it is set.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Lukk', help: 'Hjelp' })

/**
 * The middle of a sentence, shared by the address, telephone, e-mail, accreditation and logo
 * notices. It starts in lower case because each template puts a subject, a verb and a space before
 * it, and it ends in a colon because the company's value follows directly after the closing
 * paragraph tag. For the telephone the result reads 'Dette telefonnummeret erstatter firmaets
 * nummer i rapporter for jobber ... firmaets opplysninger:', then the number or the words saying
 * that none is added. The four roles named here are also listed in UserDetailsHelp, so a change to
 * one list belongs in both.
 */
const onReports =
  'i rapporter for jobber der du er kontrollør, godkjenner, utførende eller prosjekterende. La feltet stå tomt for å bruke firmaets opplysninger:'

/**
 * Keys are fixed by Texts['help'] and stay as they are when the wording changes. Tags inside the
 * strings are part of the text and must stay balanced, whereas the backticks around menu names in
 * the infoPop texts are ordinary characters. OptionalHelpInsertLink begins with a space and a
 * lower-case verb because it continues a sentence whose subject comes before it. Many texts quote
 * button and menu labels, such as 'Pågående jobber', and must follow when a label is renamed.
 * FAQArticleBS7671 and FAQSubTitleSupport have a different wording in setOnly in printed-only.ts,
 * so an edit here does not change that one.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'Videoer kan ikke spilles av offline. Kontroller at du har internettforbindelse.',
  beaconNotAvailable: 'Artikler er ikke tilgjengelige offline. Kontroller at du har internettforbindelse.',
  PThisTableAllowsYou2:
    '<p>Gå gjennom installasjonen punkt for punkt, og angi vurderingen av hvert punkt.</p><p>Du kan legge til observasjoner her, på hver tavle eller på siden Observasjoner i installasjonen.</p>',
  PThisTableAllowsYouT:
    '<p>Gå gjennom installasjonen punkt for punkt, angi vurderingen av hvert punkt, og legg til observasjoner.</p><p>Du kan også legge til observasjoner på hver tavle eller på siden Observasjoner i installasjonen.</p>',
  PInDieserTabelleKon:
    '<p>Kontroller installasjonen punkt for punkt, angi hver vurdering, og legg til observasjoner.</p><p>Du kan også legge til observasjoner på hver tavle eller på siden Observasjoner i installasjonen.</p>',
  PObservationsHaveBee12:
    '<p>Det er registrert observasjoner i den eksisterende installasjonen.</p><p>Dette sertifikatet er gyldig, fordi disse observasjonene ligger utenfor omfanget av arbeidet som er registrert i sertifikatet.</p><p>Hvis det er observasjoner med C1, C2 eller FI, anbefales det likevel at de utbedres omgående.</p>',
  PObservationsHaveBe2:
    '<p>Det er registrert observasjoner fordi du har funnet feil i denne installasjonen.</p><p>Dette sertifikatet er ikke gyldig før disse feilene er utbedret.</p>',
  AssessmentContradictsFindings:
    'Denne installasjonen har observasjoner med koden C1, C2 eller FI, så tilstanden er ikke tilfredsstillende. Endre den samlede vurderingen, eller utbedre observasjonene.',
  AssessmentMissing:
    'Denne rapporten har ingen samlet vurdering ennå, så den sier verken tilfredsstillende eller ikke tilfredsstillende. Velg en først.',
  ThisTableAllowsYouTo: 'Angi vurderingen av hvert punkt i kontrollskjemaet, og legg til observasjoner ved behov.',
  ThisTableAllowsYouTo_2:
    'Angi om hvert punkt er i samsvar med standarden, og registrer detaljene om eventuelle avvik.',
  ThisTableAllowsYouTo_3:
    'Svar på hvert punkt i sjekklisten for brannalarmsertifikatet, og legg til kommentarer ved behov.',
  ThisTableAllowsYouTo_4: 'Angi vurderingen av hvert punkt i nødlyskontrollen, og legg til kommentarer ved behov.',
  ThisTableAllowsYouTo_5: 'Svar på hvert punkt i kontrollen av viftevedlikehold, og legg til kommentarer ved behov.',
  ThisTableAllowsYouTo_6:
    'Angi vurderingen av hvert punkt i kontrollen av solcelleanlegget, og legg til kommentarer ved behov.',
  ThisTableAllowsYouT2:
    'Angi vurderingen av hvert punkt i kontrollen av solcelleanlegget, og legg til kommentarer ved behov.',
  ThisTableAllowsYouTo_7:
    'Svar på hvert punkt i prosedyrene for overtakelse av brannalarm, og legg til kommentarer ved behov.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Denne tabellen viser alle observasjoner i jobben.</p><p>C1-, C2-, C3- og FI-punkter skrives ut i rapportens avsnitt for observasjoner. Punkter med Bestått, N/V og N/A skrives ut som merknader til slutt i avsnittet.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Registrer merknader og problemer du finner under testingen. Punkter med Merknad, N/V og N/A skrives ut i avsnittet for merknader.</p><p>Noen C1-, C2- og C3-punkter opprettes automatisk fra verdier som ikke er bestått. Sammen med dine egne C1-, C2-, C3-, FI- og LIM-punkter danner de en liste over det som gjenstår å rette: Utbedre og slett alle før du utsteder sertifikatet.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Registrer og se observasjoner for denne tavlen og kursene i den.</p><p>Gå til `Observasjoner i installasjonen` for hele installasjonen og til `Kontrollskjema` for sjekklisten.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Registrer og se observasjoner for hele installasjonen.</p><p>For én tavle og kursene i den åpner du tavlen og går til `Obs`. Gå til `Kontrollskjema` for sjekklisten.</p>',
  ),
  IfYouWantYouCanRecor:
    'Du kan registrere hvem som har godkjent sertifikatet, til din egen dokumentasjon. Navnet skrives ikke ut på sertifikatet.',
  DivClassAlertAlertBl: note(
    '<p>Kontakter som du legger til på denne adressen, kan velges på sidene for kunde, utførende, prosjekterende, kontrollør og installasjon. Kryss av i kontaktskjemaet for å velge hvor.</p><p>For å legge til en kontakt velger du <strong>Vis kontakter</strong> og deretter <strong>Ny</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Denne tavlen vises ikke i rapporter. Fyll ut opplysningene under «Forsynt fra» hvis du vil ha den med i rapporter.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Skriv inn måleverdiene du tar ved tavlen, her. Måleverdier for kursene hører hjemme i kursenes egne testresultater.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Det lages bare sertifikat for en kurs når det er krysset av for <strong>Lag sertifikat</strong>. Krysset settes så snart du fyller ut noen av kursens detaljer.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Det lages bare sertifikat for denne kursen når det er krysset av for <strong>Lag sertifikat</strong>. Krysset settes så snart du fyller ut noen av kursens detaljer.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Her vises bare kurser som er merket som ringkurs i kursdetaljene.</p><p>AoC står for manglende kontinuitet (absence of continuity).</p>',
  ),
  PFillInYourNameSigna:
    '<p>Fyll ut navn, signatur og adresse. Bare du kan velge denne kontakten i jobbene dine.</p><p>Kontakten har samme navn som brukerkontoen din, og navnet kan ikke endres her.</p>',
  UserDetailsHelp: well(
    '<p>Navnet og signaturen din skrives ut i rapporter når du er valgt som kontrollør, godkjenner, utførende eller prosjekterende.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Denne adressen erstatter firmaets adresse ${onReports}</p>${companyValue('address', 'Firmaets adresse er ikke lagt til.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Disse opplysningene brukes i rapporter, med mindre en bruker har lagt inn egne opplysninger i Min profil.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Dette telefonnummeret erstatter firmaets nummer ${onReports}</p>${companyValue('telephone', 'Firmaets telefonnummer er ikke lagt til')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Denne e-postadressen erstatter firmaets e-postadresse ${onReports}</p>${companyValue('email', 'Firmaets e-postadresse er ikke lagt til')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Denne akkrediteringen erstatter firmaets akkreditering ${onReports}</p>${companyValue('accreditation', 'Firmaets akkrediteringsopplysninger er ikke lagt til.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Denne logoen erstatter firmalogoen ${onReports}</p>${companyValue('logo', 'Firmalogoen er ikke lagt til.')}`,
  ),
  OptionalHelpInsertLink: ` kan legges til eller redigeres på siden ${pageLink('myprofile-helpwell-link', 'Firmaprofil')}.`,
  OptionalHelpInsertLink2: `<p>Hvis du trenger hjelp, kan du skrive til ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Du må ha rollen Account Manager for å redigere firmaopplysninger',
  OptionalHelpInsertNoAccrDetails: 'Det er ikke lagt til noen akkrediteringslogo for firmaet',
  OptionalHelpInsertNoCompLogo: 'Det er ikke lagt til noen firmalogo',
  OptionalHelpNoDetailsAdded: '<p>Ingen opplysninger er lagt til.</p>',
  NoTestGroupYet: 'Ingenting her ennå. Velg <strong>Ny</strong> i menyen for å opprette en testgruppe.',
  OnTableHelpMessage: 'Ingenting her ennå. Velg knappen over for å legge til den første:',
  OnTableNoFilterHelpMessage: 'Ingen jobb passer til filtrene dine. Tøm filtrene over kolonnene for å se alle jobber.',
  OnTableNoFilterHelpMessage2: 'Ingenting passer til filtrene dine. Tøm filtrene over kolonnene for å se hele listen.',
  OnTableNoFilterHelpMessagePAT:
    'Ingen apparater passer til filtrene dine. Tøm filtrene over kolonnene for å se alle apparater.',
  WelcomeToOrvanta: 'Velkommen til Orvanta. Velg <strong>Ny jobb</strong> for å opprette en jobb.',
  ToOpenAJobClickIts: 'Velg <strong>navnet</strong> på en jobb for å åpne den.',
  OnceYouveOpenedA:
    'Når du har åpnet en jobb, kommer du tilbake til jobblisten med <strong>Pågående jobber</strong> i hovedmenyen.',
  CheckOutTheActions:
    'Se på <strong>handlingene</strong> til slutt i hver rad. Du kan for eksempel opprette en jobb ved å kopiere en annen.',
  YouCanJumpToAny:
    'Du kan gå rett til et hvilket som helst avsnitt i en jobb med <strong>jobbmenyen</strong>. På telefonen åpnes den med <strong>Avsnitt</strong>.',
  GoAnywhereInTheJob: 'Menyen tar deg overalt i jobben. Velg for eksempel <strong>Tavler</strong> for tavletabellen.',
  YouCanPreviewYourR:
    'Du kan <strong>forhåndsvise</strong> rapporten eller sertifikatet når som helst. Det krever internettforbindelse.',
  OrYouCanStepThrough: 'Eller du kan gå gjennom hele jobben side for side med <strong>Neste</strong>.',
  ToGetBackToTheJobsP:
    'Velg <strong>Pågående jobber</strong> for å komme tilbake til jobblisten, eller <strong>Lukk jobb</strong> i jobbmenyen.',
  ToCreateANewBoard: 'Velg <strong>Ny tavle</strong> for å opprette en tavle.',
  ToEditABoardClick: 'Velg <strong>navnet</strong> på en tavle for å redigere den.',
  YouCanScrollUpDown: 'Du kan rulle tabeller opp, ned og <strong>sidelengs</strong>.',
  ClickIntoAnyOfTheCel: '<strong>Kurser</strong>, RCD-er og observasjoner for en tavle kan også åpnes fra tavlens rad.',
  ButtonsOnTheMenu:
    '<strong>Detaljer</strong>, <strong>Kurser</strong>, <strong>RCD-er</strong> og <strong>Obs</strong> tar deg til tavlens deler.',
  ToGoBackToTheBoar: 'Velg <strong>Tilbake til Tavler</strong> for å gå tilbake til tavletabellen.',
  OrUseTheInJobMenu: 'Eller bruk <strong>jobbmenyen</strong> for å gå rett til et annet avsnitt.',
  MyProfileHelpPop1:
    'Her kan du endre <strong>passordet</strong> ditt og laste opp et bilde av <strong>signaturen</strong> din.',
  MyProfileHelpPop2:
    'Legg bare til andre opplysninger og logoer her hvis de er <strong>forskjellige</strong> fra firmaets.',
  CompProfileHelpPop1:
    'Legg til firmaopplysningene og logoene til <strong>firmaet</strong> og <strong>akkrediteringsorganet</strong> her. De brukes for alle brukere som ikke har lagt inn egne i Min profil.',
  ImageOfAddJob: 'Knappen for å legge til jobb',
  ImageOfJobLink: 'Navnet på en jobb i jobblisten',
  ImageOfJobsMenu: 'Knappen Pågående jobber',
  ImageOfJobsTable: 'Knappene til slutt i en rad i jobblisten',
  ImageOfHamburgerM: 'Menyikonet',
  ImageOfBoardsSelect: 'Tavler valgt i menyen',
  ImageOfPreviewRep: 'Forhåndsvis rapport valgt i menyen',
  ImageOfNextButton: 'Knappen Neste',
  ImageOfJobsMenuB: 'Knappen Pågående jobber',
  ImageOfAddBoard: 'Knappen for å legge til tavle',
  ImageOfBoardLink: 'Navnet på en tavle i tavletabellen',
  ImageOfBoardsTable: 'Tavletabellen',
  ImageOfBoardNavM: 'Knappene for en tavle',
  ImageOfBoardsButt: 'Knappen Tavler',
  FAQMainTitleAccMan: 'Kontoadministrasjon',
  FAQSubTitleUsrsAcc: 'Brukere og konto',
  FAQArticleCreateUsers: 'Hvordan oppretter jeg brukere?',
  FAQArticleDelRestUsrs: 'Hvordan sletter eller gjenoppretter jeg en bruker?',
  FAQArticleChangeEmail: 'Hvordan endrer jeg en brukers e-postadresse?',
  FAQArticleChangePswd: 'Hvordan endrer jeg et passord?',
  FAQArticleSetUpAcc: 'Hvordan setter jeg opp kontoen min?',
  FAQAssigningRolestoUsers: 'Hvordan gir jeg brukere roller?',
  FAQSubTitleSigsLogos: 'Signaturer, logoer og firmafarge',
  FAQArticleAddCompLogo: 'Hvordan legger jeg til firmalogoen min?',
  FAQArticleAddAccrLogo: 'Hvordan legger jeg til logoen til akkrediteringsorganet mitt?',
  FAQArticleAddSig: 'Hvordan legger jeg til signaturen min?',
  FAQArticleColourCerts: 'Hvordan endrer jeg fargen på sertifikatene mine?',
  FAQArticleFindRGB: 'Hvordan finner jeg RGB-verdien til firmafargen min?',
  FAQSubTitleSupport: 'Kundestøtte og brukerhjelp',
  FAQArticleGetHelp: 'Hvordan får jeg hjelp?',
  FAQArticleOVversion: 'Hvilken versjon av Orvanta har jeg?',
  FAQArticleReportBugs: 'Hvordan melder jeg om et problem?',
  FAQArticleSuggestion: 'Hvordan foreslår jeg en ny funksjon?',
  FAQMainTitleJobsMan: 'Jobber',
  FAQSubTitleCreateJobs: 'Opprette jobber',
  FAQArticleChangeReportType: 'Hvordan endrer jeg en jobbs type?',
  FAQArticleCopyJob: 'Hvordan kopierer jeg en jobb?',
  FAQArticleCopyJobAndTests: 'Hvordan kopierer jeg en jobb med testresultatene?',
  FAQArticleReissueJob: 'Hvordan lager jeg en ny utgave av en jobb?',
  FAQArticleInterfacevsCert: 'Hvorfor ser skjermbildene annerledes ut enn sertifikatet?',
  FAQSubTitleManJobs: 'Administrere jobber',
  FAQArticleArchiveJob: 'Hvordan arkiverer jeg en jobb?',
  FAQArticleWorkflow: 'Hvordan går jobber fra pågående til godkjent?',
  FAQSubTitlePrevJobs: 'Forhåndsvise, skrive ut og sende',
  FAQArticlePreviewRep: 'Hvordan forhåndsviser jeg en rapport?',
  FAQArticlePrintRep: 'Hvordan skriver jeg ut en rapport?',
  FAQArticleEmailRep: 'Hvordan sender jeg en rapport som e-post?',
  FAQArticlePDFRep: 'Hvordan lagrer jeg en rapport som PDF?',
  FAQSubTitleCerts: 'Sertifikater og rapporter',
  FAQArticleCertsOffered: 'Hvilke sertifikater kan jeg lage?',
  FAQArticleBS7671: 'Er Orvanta i samsvar med BS 7671?',
  FAQArticleOVSaveTime: 'Hvordan sparer Orvanta meg for tid?',
  FAQElectricalVehicleChargingPoints: 'Sertifisere ladepunkter for elbiler',
  FAQAmendment2andtheEICandEICR: 'Endring 2 og EIC og EICR',
  FAQPartPNotification: 'Melde arbeid etter Part P',
  FAQSubTitleDataStore: 'Datalagring',
  FAQArticleDataConcerns: 'Hvor er dataene mine lagret?',
  FAQDataNotdeleting: 'Hvorfor slettes ikke dataene mine fra enheten?',
  FAQSubTitleTeamWork: 'Arbeide som et team',
  FAQArticleJobMultipleUsrs: 'Kan flere brukere arbeide med samme jobb?',
  FAQMainTitleBrdsCcts: 'Tavler og kurser',
  FAQSubTitleCctTemp: 'Kursmaler',
  FAQArticleCreateCctTemps: 'Hvordan oppretter jeg kursmaler?',
  FAQArticleUsingCctTemps: 'Hvordan bruker jeg kursmaler?',
  FAQSubTitleCreateCcts: 'Opprette kurser',
  FAQArticleMaxZs: 'Hvordan beregnes maksimal Zs?',
  FAQUsingMenusToNavigate: 'Finne fram',
  FAQNavigateWiththeInJobMenu: 'Bruke jobbmenyen',
  FAQCreateAndEditBoards: 'Opprette og redigere tavler',
  FAQHowToEnterDistributionBoardDetails: 'Hvordan skriver jeg inn detaljer for en fordelingstavle?',
  FAQKZRConnectAndDownloading: 'Koble til KZR',
  FAQSendMeasurementsFromKZRW3: 'Sende målinger fra KZR-W3',
  FAQContactAndAddresses: 'Kontakter og adresser',
  FAQCreateAndEditContacts: 'Opprette og redigere kontakter',
  FAQImportingContactsAndAddressesByCSV: 'Importere kontakter og adresser fra en CSV-fil',
  FAQMainTitleOffline: 'Arbeid offline',
  FAQSubTitleOfflineWrk: 'Arbeid offline',
  FAQArticleWorkOffline: 'Kan jeg arbeide offline?',
  FAQArticleLoginOffline: 'Kan jeg logge inn offline?',
  FAQArticleOpenJobOffline: 'Hvordan åpner jeg en jobb offline?',
  FAQArticleOfflineRules: 'Hva må jeg huske på når jeg arbeider offline?',
  FAQTopTipWorkingOfflineInApp: 'Tips: arbeide offline i appen',
  FAQWorkingOfflineinBrowser: 'Arbeide offline i en nettleser',
  FAQWorkingOfflineInAppNeedToKnow: 'Arbeide offline i appen: dette må du vite',
  GettingStarted: 'Kom i gang',
  FindingYourWayAround: 'Finn fram',
  UsingTheMenu: 'Bruk menyen',
  CreateABoard: 'Opprett en tavle',
  ManageJobs: 'Administrer jobber',
  SearchJobs: 'Søk i jobber',
  CircuitsFillTheBlank: 'Kurser: fyll ut det som mangler',
  CopyAJob: 'Kopier en jobb',
  DeletingArchivingAJo: 'Slette og arkivere en jobb',
  VideoExampleEICR: 'Min første EICR',
  VideoPATGettingStarted: 'Apparattesting: kom i gang',
  VideoReissueJob: 'Lag en ny utgave av en jobb',
  VideoRQM550: 'Importer resultater fra RQM550',
  HowToW3: 'Bruk KZR-W3',
  HowToRQM330Connect: 'Koble til RQM330',
  HowToRQM330Test: 'Test med RQM330',
}
