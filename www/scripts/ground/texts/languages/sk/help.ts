import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Zavrieť', help: 'Pomoc' })

const onReports =
  'v správach k zákazkám, v ktorých ste revízny technik, schvaľovateľ, zhotoviteľ alebo projektant. Ak sa majú použiť údaje firmy, nechajte pole prázdne:'

export const help: Texts['help'] = {
  videoNotAvailable: 'Videá sa nedajú prehrávať offline. Skontrolujte, či máte internetové pripojenie.',
  beaconNotAvailable: 'Články nie sú offline dostupné. Skontrolujte, či máte internetové pripojenie.',
  PThisTableAllowsYou2:
    '<p>Prejdite inštaláciu položku po položke a pri každej nastavte hodnotenie.</p><p>Zistenia môžete pridať tu, pri každom rozvádzači alebo na stránke Zistenia na inštalácii.</p>',
  PThisTableAllowsYouT:
    '<p>Prejdite inštaláciu položku po položke, pri každej nastavte hodnotenie a pridajte zistenia.</p><p>Zistenia môžete pridať aj pri každom rozvádzači alebo na stránke Zistenia na inštalácii.</p>',
  PInDieserTabelleKon:
    '<p>Skontrolujte inštaláciu položku po položke, nastavte každé hodnotenie a pridajte zistenia.</p><p>Zistenia môžete pridať aj pri každom rozvádzači alebo na stránke Zistenia na inštalácii.</p>',
  PObservationsHaveBee12:
    '<p>K existujúcej inštalácii sú zaznamenané zistenia.</p><p>Tento certifikát je platný, pretože tieto zistenia sú mimo rozsahu prác zaznamenaných v tomto certifikáte.</p><p>Ak však ide o zistenia C1, C2 alebo FI, odporúča sa nedostatky bezodkladne odstrániť.</p>',
  PObservationsHaveBe2:
    '<p>Sú tu zaznamenané zistenia, pretože ste v tejto inštalácii našli nedostatky.</p><p>Tento certifikát nie je platný, kým sa tieto nedostatky neodstránia.</p>',
  AssessmentContradictsFindings:
    'Táto inštalácia má zistenia s kódom C1, C2 alebo FI, preto jej stav nevyhovuje. Zmeňte posúdenie alebo vyriešte zistenia.',
  AssessmentMissing:
    'V tejto správe ešte chýba celkové posúdenie, preto neuvádza, či inštalácia vyhovuje alebo nevyhovuje. Najprv ho vyberte.',
  ThisTableAllowsYouTo: 'Nastavte hodnotenie každej položky zoznamu kontrol a podľa potreby pridajte zistenia.',
  ThisTableAllowsYouTo_2:
    'Pri každej položke nastavte, či zodpovedá norme, a zaznamenajte podrobnosti o každej odchýlke.',
  ThisTableAllowsYouTo_3:
    'Odpovedzte na každú položku kontrolného zoznamu pre certifikát EPS a podľa potreby pridajte komentár.',
  ThisTableAllowsYouTo_4:
    'Nastavte hodnotenie každej položky kontroly núdzového osvetlenia a podľa potreby pridajte komentár.',
  ThisTableAllowsYouTo_5: 'Odpovedzte na každú položku kontroly údržby ventilátora a podľa potreby pridajte komentár.',
  ThisTableAllowsYouTo_6: 'Nastavte hodnotenie každej položky revízie fotovoltiky a podľa potreby pridajte komentár.',
  ThisTableAllowsYouT2: 'Nastavte hodnotenie každej položky revízie fotovoltiky a podľa potreby pridajte komentár.',
  ThisTableAllowsYouTo_7: 'Odpovedzte na každú položku prevzatia EPS a podľa potreby pridajte komentár.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Táto tabuľka zobrazuje všetky zistenia zákazky.</p><p>Položky C1, C2, C3 a FI sa tlačia v oddiele zistení správy. Položky Vyhovuje, N/V a N/A sa tlačia ako poznámky na jej konci.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Zaznamenajte poznámky a problémy, ktoré pri skúšaní nájdete. Položky Poznámka, N/V a N/A sa tlačia v oddiele poznámok.</p><p>Niektoré položky C1, C2 a C3 vzniknú automaticky z nevyhovujúcich hodnôt. Spolu s vašimi vlastnými položkami C1, C2, C3, FI a LIM tvoria zoznam toho, čo treba ešte dokončiť: skôr ako certifikát vydáte, všetky vyriešte a odstráňte.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Zaznamenajte a zobrazte zistenia pre tento rozvádzač a jeho obvody.</p><p>Pre celú inštaláciu prejdite na `Zistenia na inštalácii`, pre kontrolný zoznam na `Zoznam kontrol`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Zaznamenajte a zobrazte zistenia pre celú inštaláciu.</p><p>Pre jeden rozvádzač a jeho obvody otvorte rozvádzač a prejdite na `Zist.`, pre kontrolný zoznam na `Zoznam kontrol`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Pre vlastné záznamy môžete uviesť osobu, ktorá certifikát schválila. Jej meno sa na certifikát netlačí.',
  DivClassAlertAlertBl: note(
    '<p>Kontakty, ktoré pridáte k tejto adrese, sa dajú vybrať na stránkach zákazníka, zhotoviteľa, projektanta, revízneho technika a inštalácie. Na ktorých, to určíte označením políčok vo formulári kontaktu.</p><p>Kontakt pridáte výberom <strong>Zobraziť kontakty</strong> a potom <strong>Nový</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Tento rozvádzač sa v správach nezobrazí. Ak sa v nich má zobraziť, vyplňte jeho údaje „Napájané z“.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Sem zadajte hodnoty, ktoré nameriate v rozvádzači. Hodnoty obvodov patria do ich vlastných výsledkov skúšok.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Certifikát sa pre obvod vytvorí, len keď je označené jeho políčko <strong>Vytvoriť certifikát</strong>. Políčko sa označí, len čo vyplníte niektorý z jeho údajov.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Certifikát sa pre tento obvod vytvorí, len keď je označené políčko <strong>Vytvoriť certifikát</strong>. Políčko sa označí, len čo vyplníte niektorý z jeho údajov.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Zobrazujú sa tu len obvody, ktoré sú vo svojich podrobnostiach označené ako kruhové koncové obvody.</p><p>AoC znamená chýbajúcu spojitosť.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Vyplňte svoje meno, podpis a adresu. Tento kontakt môžete vo svojich zákazkách vybrať len vy.</p><p>Kontakt má meno vášho používateľského účtu, ktoré sa tu nedá zmeniť.</p>',
  UserDetailsHelp: well(
    '<p>Vaše meno a podpis sa tlačia na správy, keď ste vybraní ako revízny technik, schvaľovateľ, zhotoviteľ alebo projektant.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Táto adresa nahrádza adresu firmy ${onReports}</p>${companyValue('address', 'Adresa firmy nebola pridaná.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Tieto údaje sa používajú v správach, ak používateľ nezadal vlastné na stránke Môj profil.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Toto telefónne číslo nahrádza číslo firmy ${onReports}</p>${companyValue('telephone', 'Telefónne číslo firmy nebolo pridané')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Táto e-mailová adresa nahrádza e-mailovú adresu firmy ${onReports}</p>${companyValue('email', 'E-mail firmy nebol pridaný')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Táto akreditácia nahrádza akreditáciu firmy ${onReports}</p>${companyValue('accreditation', 'Údaje o akreditácii firmy neboli pridané.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Toto logo nahrádza logo firmy ${onReports}</p>${companyValue('logo', 'Logo firmy nebolo pridané.')}`,
  ),
  OptionalHelpInsertLink: ` môžete pridať alebo upraviť na stránke ${pageLink('myprofile-helpwell-link', 'Profil firmy')}.`,
  OptionalHelpInsertLink2: `<p>Ak potrebujete pomoc, napíšte na ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Údaje firmy môže upravovať len používateľ s rolou Account Manager',
  OptionalHelpInsertNoAccrDetails: 'Logo akreditácie firmy nebolo pridané',
  OptionalHelpInsertNoCompLogo: 'Logo firmy nebolo pridané',
  OptionalHelpNoDetailsAdded: '<p>Neboli pridané žiadne údaje.</p>',
  NoTestGroupYet: 'Zatiaľ tu nič nie je. Skupinu skúšok vytvoríte výberom <strong>Nový</strong> v menu.',
  OnTableHelpMessage: 'Zatiaľ tu nič nie je. Tlačidlom vyššie pridáte prvú položku:',
  OnTableNoFilterHelpMessage:
    'Vašim filtrom nezodpovedá žiadna zákazka. Ak chcete vidieť všetky zákazky, vymažte filtre nad stĺpcami.',
  OnTableNoFilterHelpMessage2:
    'Vašim filtrom nič nezodpovedá. Ak chcete vidieť celý zoznam, vymažte filtre nad stĺpcami.',
  OnTableNoFilterHelpMessagePAT:
    'Vašim filtrom nezodpovedá žiadny spotrebič. Ak chcete vidieť všetky spotrebiče, vymažte filtre nad stĺpcami.',
  WelcomeToOrvanta: 'Vitajte v aplikácii Orvanta. Zákazku vytvoríte výberom <strong>Nová zákazka</strong>.',
  ToOpenAJobClickIts: 'Zákazku otvoríte výberom jej <strong>názvu</strong>.',
  OnceYouveOpenedA:
    'Keď máte zákazku otvorenú, späť na zoznam zákaziek sa dostanete cez <strong>Aktuálne zákazky</strong> v hlavnom menu.',
  CheckOutTheActions:
    'Pozrite si <strong>akcie</strong> na konci každého riadka. Zákazku môžete vytvoriť napríklad aj skopírovaním inej.',
  YouCanJumpToAny:
    'Do ktoréhokoľvek oddielu zákazky prejdete cez <strong>menu zákazky</strong>. V telefóne ho otvoria <strong>Oddiely</strong>.',
  GoAnywhereInTheJob:
    'Menu vás dostane na ktorékoľvek miesto zákazky. Výberom <strong>Rozvádzače</strong> sa napríklad zobrazí tabuľka rozvádzačov.',
  YouCanPreviewYourR:
    '<strong>Náhľad</strong> správy alebo certifikátu môžete zobraziť kedykoľvek. Je na to potrebné internetové pripojenie.',
  OrYouCanStepThrough: 'Alebo môžete celú zákazku prejsť stránku po stránke pomocou <strong>Ďalej</strong>.',
  ToGetBackToTheJobsP:
    'Na zoznam zákaziek sa vrátite výberom <strong>Aktuálne zákazky</strong> alebo <strong>Zavrieť zákazku</strong> v menu zákazky.',
  ToCreateANewBoard: 'Rozvádzač vytvoríte výberom <strong>Nový rozvádzač</strong>.',
  ToEditABoardClick: 'Rozvádzač upravíte výberom jeho <strong>názvu</strong>.',
  YouCanScrollUpDown: 'Tabuľky môžete posúvať nahor, nadol aj <strong>do strán</strong>.',
  ClickIntoAnyOfTheCel:
    '<strong>Obvody</strong>, prúdové chrániče a zistenia rozvádzača sa dajú otvoriť aj z jeho riadka.',
  ButtonsOnTheMenu:
    '<strong>Podrobnosti</strong>, <strong>Obvody</strong>, <strong>Prúdové chrániče</strong> a <strong>Zist.</strong> vás dostanú k častiam rozvádzača.',
  ToGoBackToTheBoar: 'Na tabuľku rozvádzačov sa vrátite výberom <strong>Späť na: Rozvádzače</strong>.',
  OrUseTheInJobMenu: 'Alebo prejdite priamo do iného oddielu cez <strong>menu zákazky</strong>.',
  MyProfileHelpPop1: 'Tu si môžete zmeniť <strong>heslo</strong> a nahrať obrázok svojho <strong>podpisu</strong>.',
  MyProfileHelpPop2: 'Ďalšie údaje a logá sem pridajte, len ak sú <strong>iné</strong> ako údaje a logá vašej firmy.',
  CompProfileHelpPop1:
    'Sem pridajte údaje svojej firmy a logá svojej <strong>firmy</strong> a <strong>akreditačného orgánu</strong>. Použijú sa pre každého používateľa, ktorý nezadal vlastné na stránke Môj profil.',
  ImageOfAddJob: 'Tlačidlo na pridanie zákazky',
  ImageOfJobLink: 'Názov zákazky v zozname zákaziek',
  ImageOfJobsMenu: 'Tlačidlo Aktuálne zákazky',
  ImageOfJobsTable: 'Tlačidlá na konci riadka v zozname zákaziek',
  ImageOfHamburgerM: 'Ikona menu',
  ImageOfBoardsSelect: 'Rozvádzače vybrané v menu',
  ImageOfPreviewRep: 'Náhľad správy vybraný v menu',
  ImageOfNextButton: 'Tlačidlo Ďalej',
  ImageOfJobsMenuB: 'Tlačidlo Aktuálne zákazky',
  ImageOfAddBoard: 'Tlačidlo na pridanie rozvádzača',
  ImageOfBoardLink: 'Názov rozvádzača v tabuľke rozvádzačov',
  ImageOfBoardsTable: 'Tabuľka rozvádzačov',
  ImageOfBoardNavM: 'Tlačidlá rozvádzača',
  ImageOfBoardsButt: 'Tlačidlo Rozvádzače',
  FAQMainTitleAccMan: 'Správa účtu',
  FAQSubTitleUsrsAcc: 'Používatelia a účet',
  FAQArticleCreateUsers: 'Ako vytvorím používateľov?',
  FAQArticleDelRestUsrs: 'Ako odstránim alebo obnovím používateľa?',
  FAQArticleChangeEmail: 'Ako zmením e-mailovú adresu používateľa?',
  FAQArticleChangePswd: 'Ako zmením heslo?',
  FAQArticleSetUpAcc: 'Ako nastavím svoj účet?',
  FAQAssigningRolestoUsers: 'Ako pridelím používateľom roly?',
  FAQSubTitleSigsLogos: 'Podpisy, logá a farba firmy',
  FAQArticleAddCompLogo: 'Ako pridám logo svojej firmy?',
  FAQArticleAddAccrLogo: 'Ako pridám logo svojho akreditačného orgánu?',
  FAQArticleAddSig: 'Ako pridám svoj podpis?',
  FAQArticleColourCerts: 'Ako zmením farbu svojich certifikátov?',
  FAQArticleFindRGB: 'Ako zistím hodnotu RGB farby svojej firmy?',
  FAQSubTitleSupport: 'Podpora a pomoc',
  FAQArticleGetHelp: 'Ako získam pomoc?',
  FAQArticleOVversion: 'Ktorú verziu aplikácie Orvanta mám?',
  FAQArticleReportBugs: 'Ako nahlásim problém?',
  FAQArticleSuggestion: 'Ako navrhnem novú funkciu?',
  FAQMainTitleJobsMan: 'Zákazky',
  FAQSubTitleCreateJobs: 'Vytváranie zákaziek',
  FAQArticleChangeReportType: 'Ako zmením typ zákazky?',
  FAQArticleCopyJob: 'Ako skopírujem zákazku?',
  FAQArticleCopyJobAndTests: 'Ako skopírujem zákazku s výsledkami skúšok?',
  FAQArticleReissueJob: 'Ako vydám zákazku znova?',
  FAQArticleInterfacevsCert: 'Prečo vyzerajú obrazovky inak ako certifikát?',
  FAQSubTitleManJobs: 'Správa zákaziek',
  FAQArticleArchiveJob: 'Ako archivujem zákazku?',
  FAQArticleWorkflow: 'Ako sa aktuálna zákazka stane schválenou?',
  FAQSubTitlePrevJobs: 'Náhľad, tlač a odosielanie',
  FAQArticlePreviewRep: 'Ako zobrazím náhľad správy?',
  FAQArticlePrintRep: 'Ako vytlačím správu?',
  FAQArticleEmailRep: 'Ako odošlem správu e-mailom?',
  FAQArticlePDFRep: 'Ako uložím správu ako PDF?',
  FAQSubTitleCerts: 'Certifikáty a správy',
  FAQArticleCertsOffered: 'Ktoré certifikáty môžem vytvoriť?',
  FAQArticleBS7671: 'Zodpovedá Orvanta norme BS 7671?',
  FAQArticleOVSaveTime: 'Ako mi Orvanta ušetrí čas?',
  FAQElectricalVehicleChargingPoints: 'Certifikácia nabíjacích bodov pre elektromobily',
  FAQAmendment2andtheEICandEICR: 'Dodatok 2 a certifikáty EIC a EICR',
  FAQPartPNotification: 'Oznamovanie prác podľa Part P',
  FAQSubTitleDataStore: 'Ukladanie údajov',
  FAQArticleDataConcerns: 'Kde sú uložené moje údaje?',
  FAQDataNotdeleting: 'Prečo sa moje údaje z tohto zariadenia neodstraňujú?',
  FAQSubTitleTeamWork: 'Práca v tíme',
  FAQArticleJobMultipleUsrs: 'Môže na jednej zákazke pracovať viac používateľov?',
  FAQMainTitleBrdsCcts: 'Rozvádzače a obvody',
  FAQSubTitleCctTemp: 'Šablóny obvodov',
  FAQArticleCreateCctTemps: 'Ako vytvorím šablóny obvodov?',
  FAQArticleUsingCctTemps: 'Ako používam šablóny obvodov?',
  FAQSubTitleCreateCcts: 'Vytváranie obvodov',
  FAQArticleMaxZs: 'Ako sa určuje maximálna Zs?',
  FAQUsingMenusToNavigate: 'Ako sa v aplikácii vyznať',
  FAQNavigateWiththeInJobMenu: 'Používanie menu zákazky',
  FAQCreateAndEditBoards: 'Vytváranie a úprava rozvádzačov',
  FAQHowToEnterDistributionBoardDetails: 'Ako zadám podrobnosti o rozvádzači?',
  FAQKZRConnectAndDownloading: 'Pripojenie vášho KZR',
  FAQSendMeasurementsFromKZRW3: 'Odosielanie nameraných hodnôt z KZR-W3',
  FAQContactAndAddresses: 'Kontakty a adresy',
  FAQCreateAndEditContacts: 'Vytváranie a úprava kontaktov',
  FAQImportingContactsAndAddressesByCSV: 'Import kontaktov a adries zo súboru CSV',
  FAQMainTitleOffline: 'Práca offline',
  FAQSubTitleOfflineWrk: 'Práca offline',
  FAQArticleWorkOffline: 'Môžem pracovať offline?',
  FAQArticleLoginOffline: 'Môžem sa prihlásiť offline?',
  FAQArticleOpenJobOffline: 'Ako otvorím zákazku offline?',
  FAQArticleOfflineRules: 'Na čo mám myslieť pri práci offline?',
  FAQTopTipWorkingOfflineInApp: 'Najlepší tip: práca offline v aplikácii',
  FAQWorkingOfflineinBrowser: 'Práca offline v prehliadači',
  FAQWorkingOfflineInAppNeedToKnow: 'Práca offline v aplikácii: čo potrebujete vedieť',
  GettingStarted: 'Prvé kroky',
  FindingYourWayAround: 'Ako sa v aplikácii vyznať',
  UsingTheMenu: 'Používanie menu',
  CreateABoard: 'Vytvoriť rozvádzač',
  ManageJobs: 'Spravovať zákazky',
  SearchJobs: 'Hľadať zákazky',
  CircuitsFillTheBlank: 'Obvody: vyplniť prázdne polia',
  CopyAJob: 'Kopírovať zákazku',
  DeletingArchivingAJo: 'Odstránenie a archivovanie zákazky',
  VideoExampleEICR: 'Môj prvý EICR',
  VideoPATGettingStarted: 'Skúšky spotrebičov: prvé kroky',
  VideoReissueJob: 'Vydať zákazku znova',
  VideoRQM550: 'Importovať výsledky z vášho RQM550',
  HowToW3: 'Používať váš KZR-W3',
  HowToRQM330Connect: 'Pripojiť váš RQM330',
  HowToRQM330Test: 'Skúšať s vaším RQM330',
}
