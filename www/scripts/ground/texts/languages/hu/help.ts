/*
 * Builds the Hungarian help of the application: page hints, pop-up explanations, tour steps,
 * picture descriptions, and titles of questions and videos. Many entries are plain strings, while
 * others pass through wrappers obtained from noticesIn, or have shared markup for company data,
 * page links and the support link placed inside them. The wrappers and the shared phrase are set
 * up first, because the object literal calls and reads them while the module loads. The finished
 * object is therefore fixed from then on, and using an entry does not run those helpers again.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * Hands over the Hungarian labels for closing and for help once, so the wrappers come back already
 * knowing them and the entries below pass only their own content. infoPop also takes a side,
 * 'bottom' or 'left', ahead of its text. This line has to stay above the help object: the wrappers
 * are constants called while that object is being built, and reading them earlier would throw a
 * ReferenceError.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Bezárás', help: 'Súgó' })

/**
 * Second half of a sentence, shared by the personal address, telephone, e-mail, accreditation and
 * logo hints. It starts in lower case and without a space because each hint supplies its own
 * opening and the space before it. It ends in a colon because the company's current value comes
 * right after the paragraph. For the telephone, the result is "Ez a telefonszám helyettesíti a cég
 * telefonszámát azoknak a megbízásoknak a jegyzőkönyvein, ... használni:", followed by what
 * companyValue returns for 'telephone'. Changing the grammar here means rereading all five hints.
 */
const onReports =
  'azoknak a megbízásoknak a jegyzőkönyvein, amelyekben Ön a felülvizsgáló, a jóváhagyó, a kivitelező vagy a tervező. Hagyja üresen, ha a cég adatait szeretné használni:'

/**
 * Values come in different forms, plain text, text with tags, and wrapper results, so keep an
 * entry's form when rewording it. Backticks inside single-quoted strings are ordinary characters;
 * only strings that themselves start with a backtick insert values. Some entries are pieces of
 * something longer: OptionalHelpInsertLink opens with a space and a dash, and OnTableHelpMessage
 * ends in a colon. Page and button names such as „Saját profil” or „A berendezés megállapításai”
 * recur, so renaming one means changing its mentions together. The assessment texts tie C1, C2 and
 * FI to „Nem megfelelő”; C3 is deliberately not among them.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'A videók offline nem játszhatók le. Gondoskodjon internetkapcsolatról.',
  beaconNotAvailable: 'A cikkek offline nem érhetők el. Gondoskodjon internetkapcsolatról.',
  PThisTableAllowsYou2:
    '<p>Menjen végig a berendezésen tételről tételre, és adja meg mindegyik minősítését.</p><p>Megállapításokat itt, az egyes elosztóknál vagy „A berendezés megállapításai” oldalon vehet fel.</p>',
  PThisTableAllowsYouT:
    '<p>Menjen végig a berendezésen tételről tételre, adja meg mindegyik minősítését, és vegyen fel megállapításokat.</p><p>Megállapításokat az egyes elosztóknál vagy „A berendezés megállapításai” oldalon is felvehet.</p>',
  PInDieserTabelleKon:
    '<p>Ellenőrizze a berendezést tételről tételre, adja meg mindegyik minősítését, és vegyen fel megállapításokat.</p><p>Megállapításokat az egyes elosztóknál vagy „A berendezés megállapításai” oldalon is felvehet.</p>',
  PObservationsHaveBee12:
    '<p>A meglévő berendezéshez megállapítások vannak rögzítve.</p><p>Ez a tanúsítvány érvényes, mert ezek a megállapítások a tanúsítványban rögzített munka terjedelmén kívül esnek.</p><p>Ha azonban C1, C2 vagy FI megállapításokról van szó, javasolt a hibák azonnali kijavítása.</p>',
  PObservationsHaveBe2:
    '<p>Megállapítások vannak rögzítve, mert Ön hibákat talált ebben a berendezésben.</p><p>Ez a tanúsítvány nem érvényes, amíg ezeket a hibákat meg nem szüntetik.</p>',
  AssessmentContradictsFindings:
    'Ehhez a berendezéshez C1, C2 vagy FI megállapítások tartoznak, ezért az állapota „Nem megfelelő”. Módosítsa az összesített minősítést, vagy rendezze a megállapításokat.',
  AssessmentMissing:
    'Ennek a jegyzőkönyvnek még nincs összesített minősítése, ezért sem azt nem mondja ki, hogy „Megfelelő”, sem azt, hogy „Nem megfelelő”. Előbb válasszon egyet.',
  ThisTableAllowsYouTo:
    'Adja meg a felülvizsgálati tételek mindegyikének minősítését, és szükség esetén vegyen fel megállapításokat.',
  ThisTableAllowsYouTo_2:
    'Adja meg minden tételnél, hogy megfelel-e a szabványnak, és rögzítse az esetleges eltérések részleteit.',
  ThisTableAllowsYouTo_3:
    'Válaszoljon a tűzjelző tanúsítványához tartozó ellenőrzőlista minden tételére, és szükség esetén írjon hozzá észrevételt.',
  ThisTableAllowsYouTo_4:
    'Adja meg a biztonsági világítás felülvizsgálata minden tételének minősítését, és szükség esetén írjon hozzá észrevételt.',
  ThisTableAllowsYouTo_5:
    'Válaszoljon a ventilátorkarbantartás felülvizsgálatának minden tételére, és szükség esetén írjon hozzá észrevételt.',
  ThisTableAllowsYouTo_6:
    'Adja meg a napelemes rendszer felülvizsgálata minden tételének minősítését, és szükség esetén írjon hozzá észrevételt.',
  ThisTableAllowsYouT2:
    'Adja meg a napelemes rendszer felülvizsgálata minden tételének minősítését, és szükség esetén írjon hozzá észrevételt.',
  ThisTableAllowsYouTo_7:
    'Válaszoljon a tűzjelző berendezés átvételének minden tételére, és szükség esetén írjon hozzá észrevételt.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Ez a táblázat a megbízás összes megállapítását mutatja.</p><p>A C1, C2, C3 és FI tételek a jegyzőkönyv megállapításokról szóló szakaszába kerülnek. A „Megfelelt”, N/V és N/A tételek a végén, megjegyzésként jelennek meg.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Rögzítse a vizsgálat közben talált problémákat és a megjegyzéseit. A „Megjegyzés”, N/V és N/A tételek a megjegyzések szakaszába kerülnek.</p><p>Egyes C1, C2 és C3 tételek automatikusan jönnek létre a nem megfelelt értékekből. Az Ön saját C1, C2, C3, FI és LIM tételeivel együtt hibalistát alkotnak: a tanúsítvány kiadása előtt szüntesse meg a hibákat, és törölje mindegyik tételt.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Itt rögzítheti és megtekintheti az elosztó és áramkörei megállapításait.</p><p>A teljes berendezéshez lépjen ide: `A berendezés megállapításai`, az ellenőrzőlistához ide: `Felülvizsgálati lista`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Itt rögzítheti és megtekintheti a teljes berendezés megállapításait.</p><p>Egy elosztóhoz és áramköreihez nyissa meg az elosztót, és lépjen ide: `Megállap.`, az ellenőrzőlistához ide: `Felülvizsgálati lista`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Saját nyilvántartásához rögzítheti a tanúsítványt jóváhagyó személyt. A neve nem kerül a tanúsítványra.',
  DivClassAlertAlertBl: note(
    '<p>Az ehhez a címhez hozzáadott névjegyek a megbízó, a kivitelező, a tervező, a felülvizsgáló és a berendezés oldalán választhatók ki. A névjegy űrlapján jelölje be, melyiken.</p><p>Névjegy hozzáadásához válassza a <strong>Névjegyek megtekintése</strong>, majd az <strong>Új</strong> gombot.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Ez az elosztó nem jelenik meg a jegyzőkönyvekben. Töltse ki a „Honnan kap betáplálást” adatait, ha azt szeretné, hogy megjelenjen.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Ide az elosztónál mért értékeket írja be. Az áramkörök mért értékei az áramkörök saját mérési eredményei közé tartoznak.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Egy áramkörhöz csak akkor készül tanúsítvány, ha a <strong>Tanúsítvány készítése</strong> négyzete be van jelölve. A négyzet bejelölődik, amint az áramkör bármelyik adatát kitölti.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Ehhez az áramkörhöz csak akkor készül tanúsítvány, ha a <strong>Tanúsítvány készítése</strong> négyzet be van jelölve. A négyzet bejelölődik, amint az áramkör bármelyik adatát kitölti.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Itt csak azok az áramkörök láthatók, amelyek az adataikban gyűrűs végáramkörnek vannak jelölve.</p><p>Az AoC a folytonosság hiányát jelenti.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Adja meg nevét, aláírását és címét. Ezt a névjegyet csak Ön választhatja ki a megbízásaiban.</p><p>A névjegy neve megegyezik felhasználói fiókjának nevével, és itt nem módosítható.</p>',
  UserDetailsHelp: well(
    '<p>Neve és aláírása akkor kerül a jegyzőkönyvekre, ha felülvizsgálóként, jóváhagyóként, kivitelezőként vagy tervezőként Önt választották ki.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Ez a cím helyettesíti a cég címét ${onReports}</p>${companyValue('address', 'A cég címe nincs megadva.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Ezek az adatok szerepelnek a jegyzőkönyveken, kivéve ha egy felhasználó a „Saját profil” oldalon a sajátjait adta meg.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Ez a telefonszám helyettesíti a cég telefonszámát ${onReports}</p>${companyValue('telephone', 'A cég telefonszáma nincs megadva')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Ez az e-mail-cím helyettesíti a cég e-mail-címét ${onReports}</p>${companyValue('email', 'A cég e-mail-címe nincs megadva')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Ez az akkreditáció helyettesíti a cégét ${onReports}</p>${companyValue('accreditation', 'A cég akkreditációs adatai nincsenek megadva.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Ez a logó helyettesíti a cég logóját ${onReports}</p>${companyValue('logo', 'A cég logója nincs megadva.')}`,
  ),
  OptionalHelpInsertLink: ` – hozzáadás vagy szerkesztés ezen az oldalon: ${pageLink('myprofile-helpwell-link', 'Cégprofil')}.`,
  OptionalHelpInsertLink2: `<p>Ha segítségre van szüksége, írjon ide: ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'A cégadatokat csak „Account Manager” szerepkörű felhasználó szerkesztheti',
  OptionalHelpInsertNoAccrDetails: 'A cég akkreditációs logója nincs megadva',
  OptionalHelpInsertNoCompLogo: 'A cég logója nincs megadva',
  OptionalHelpNoDetailsAdded: '<p>Nincsenek megadva adatok.</p>',
  NoTestGroupYet:
    'Itt még nincs semmi. Vizsgálatcsoport létrehozásához válassza az <strong>Új</strong> pontot a menüben.',
  OnTableHelpMessage: 'Itt még nincs semmi. A fenti gombbal adhatja hozzá az első elemet:',
  OnTableNoFilterHelpMessage:
    'Egy megbízás sem felel meg a szűrőknek. Az összes megbízás megtekintéséhez törölje az oszlopok feletti szűrőket.',
  OnTableNoFilterHelpMessage2:
    'Semmi sem felel meg a szűrőknek. A teljes lista megtekintéséhez törölje az oszlopok feletti szűrőket.',
  OnTableNoFilterHelpMessagePAT:
    'Egy készülék sem felel meg a szűrőknek. Az összes készülék megtekintéséhez törölje az oszlopok feletti szűrőket.',
  WelcomeToOrvanta:
    'Üdvözöljük az Orvantában. Megbízás létrehozásához válassza az <strong>Új megbízás</strong> gombot.',
  ToOpenAJobClickIts: 'Megbízás megnyitásához válassza ki a <strong>nevét</strong>.',
  OnceYouveOpenedA:
    'Ha már megnyitott egy megbízást, a főmenü <strong>Nyitott megbízások</strong> gombja visszaviszi a megbízások listájához.',
  CheckOutTheActions:
    'Nézze meg a sorok végén lévő <strong>műveleteket</strong>. Például új megbízást hozhat létre egy meglévő másolásával.',
  YouCanJumpToAny:
    'A <strong>megbízásmenüvel</strong> a megbízás bármelyik szakaszára ugorhat. Telefonon a <strong>Szakaszok</strong> gomb nyitja meg.',
  GoAnywhereInTheJob:
    'A menüvel a megbízásban bárhová eljuthat. Az elosztók táblázatához például válassza az <strong>Elosztók</strong> pontot.',
  YouCanPreviewYourR:
    'Jegyzőkönyvének vagy tanúsítványának <strong>előnézetét</strong> bármikor megtekintheti. Ehhez internetkapcsolat szükséges.',
  OrYouCanStepThrough: 'Vagy a <strong>Tovább</strong> gombbal oldalról oldalra végigmehet az egész megbízáson.',
  ToGetBackToTheJobsP:
    'A megbízások listájához a <strong>Nyitott megbízások</strong> vagy a megbízásmenü <strong>Megbízás bezárása</strong> gombjával juthat vissza.',
  ToCreateANewBoard: 'Elosztó létrehozásához válassza az <strong>Új elosztó</strong> gombot.',
  ToEditABoardClick: 'Elosztó szerkesztéséhez válassza ki a <strong>nevét</strong>.',
  YouCanScrollUpDown: 'A táblázatokat felfelé, lefelé és <strong>oldalra</strong> is görgetheti.',
  ClickIntoAnyOfTheCel:
    'Az elosztó sorából is megnyithatók az <strong>Áramkörök</strong>, az RCD-k és a megállapítások.',
  ButtonsOnTheMenu:
    'Az <strong>Adatok</strong>, az <strong>Áramkörök</strong>, az <strong>RCD-k</strong> és a <strong>Megállap.</strong> gomb az elosztó egyes részeihez visz.',
  ToGoBackToTheBoar: 'Az elosztók táblázatához a <strong>Vissza ide: Elosztók</strong> gombbal juthat vissza.',
  OrUseTheInJobMenu: 'Vagy a <strong>megbízásmenüvel</strong> közvetlenül egy másik szakaszra léphet.',
  MyProfileHelpPop1:
    'Itt módosíthatja a <strong>jelszavát</strong>, és feltöltheti <strong>aláírásának</strong> képét.',
  MyProfileHelpPop2: 'További adatokat és logókat csak akkor adjon meg itt, ha <strong>eltérnek</strong> a cégéitől.',
  CompProfileHelpPop1:
    'Itt adja meg cégének adatait, valamint a <strong>cég</strong> és az <strong>akkreditáló szervezet</strong> logóját. Minden olyan felhasználóra érvényesek, aki a „Saját profil” oldalon nem adott meg sajátot.',
  ImageOfAddJob: 'Az új megbízás gombja',
  ImageOfJobLink: 'Egy megbízás neve a megbízások listájában',
  ImageOfJobsMenu: 'A „Nyitott megbízások” gomb',
  ImageOfJobsTable: 'A megbízások listájában egy sor végén lévő gombok',
  ImageOfHamburgerM: 'A menü ikonja',
  ImageOfBoardsSelect: 'Az „Elosztók” pont kiválasztva a menüben',
  ImageOfPreviewRep: 'A „Jegyzőkönyv előnézete” pont kiválasztva a menüben',
  ImageOfNextButton: 'A „Tovább” gomb',
  ImageOfJobsMenuB: 'A „Nyitott megbízások” gomb',
  ImageOfAddBoard: 'Az új elosztó gombja',
  ImageOfBoardLink: 'Egy elosztó neve az elosztók táblázatában',
  ImageOfBoardsTable: 'Az elosztók táblázata',
  ImageOfBoardNavM: 'Egy elosztó gombjai',
  ImageOfBoardsButt: 'Az „Elosztók” gomb',
  FAQMainTitleAccMan: 'Fiókkezelés',
  FAQSubTitleUsrsAcc: 'Felhasználók és fiók',
  FAQArticleCreateUsers: 'Hogyan hozok létre felhasználókat?',
  FAQArticleDelRestUsrs: 'Hogyan törlök vagy állítok vissza egy felhasználót?',
  FAQArticleChangeEmail: 'Hogyan módosítom egy felhasználó e-mail-címét?',
  FAQArticleChangePswd: 'Hogyan módosítok egy jelszót?',
  FAQArticleSetUpAcc: 'Hogyan állítom be a fiókomat?',
  FAQAssigningRolestoUsers: 'Hogyan adok szerepköröket a felhasználóknak?',
  FAQSubTitleSigsLogos: 'Aláírások, logók és a cég színe',
  FAQArticleAddCompLogo: 'Hogyan adom hozzá a céglogómat?',
  FAQArticleAddAccrLogo: 'Hogyan adom hozzá akkreditáló szervezetem logóját?',
  FAQArticleAddSig: 'Hogyan adom hozzá az aláírásomat?',
  FAQArticleColourCerts: 'Hogyan módosítom a tanúsítványaim színét?',
  FAQArticleFindRGB: 'Hogyan találom meg a cégem színének RGB-értékét?',
  FAQSubTitleSupport: 'Támogatás és ügyfélszolgálat',
  FAQArticleGetHelp: 'Hogyan kapok segítséget?',
  FAQArticleOVversion: 'Az Orvanta melyik verzióját használom?',
  FAQArticleReportBugs: 'Hogyan jelentek be egy hibát?',
  FAQArticleSuggestion: 'Hogyan javasolok új funkciót?',
  FAQMainTitleJobsMan: 'Megbízások',
  FAQSubTitleCreateJobs: 'Megbízások létrehozása',
  FAQArticleChangeReportType: 'Hogyan módosítom egy megbízás típusát?',
  FAQArticleCopyJob: 'Hogyan másolok egy megbízást?',
  FAQArticleCopyJobAndTests: 'Hogyan másolok egy megbízást a mérési eredményeivel együtt?',
  FAQArticleReissueJob: 'Hogyan adok ki újra egy megbízást?',
  FAQArticleInterfacevsCert: 'Miért néznek ki másképp a képernyők, mint a tanúsítvány?',
  FAQSubTitleManJobs: 'Megbízások kezelése',
  FAQArticleArchiveJob: 'Hogyan archiválok egy megbízást?',
  FAQArticleWorkflow: 'Hogyan lesz egy nyitott megbízásból jóváhagyott?',
  FAQSubTitlePrevJobs: 'Előnézet, nyomtatás és küldés',
  FAQArticlePreviewRep: 'Hogyan nézem meg egy jegyzőkönyv előnézetét?',
  FAQArticlePrintRep: 'Hogyan nyomtatok ki egy jegyzőkönyvet?',
  FAQArticleEmailRep: 'Hogyan küldök el egy jegyzőkönyvet e-mailben?',
  FAQArticlePDFRep: 'Hogyan mentek egy jegyzőkönyvet PDF-ként?',
  FAQSubTitleCerts: 'Tanúsítványok és jegyzőkönyvek',
  FAQArticleCertsOffered: 'Milyen tanúsítványokat készíthetek?',
  FAQArticleBS7671: 'Megfelel az Orvanta a BS 7671 szabványnak?',
  FAQArticleOVSaveTime: 'Hogyan takarít meg nekem időt az Orvanta?',
  FAQElectricalVehicleChargingPoints: 'Elektromosjármű-töltőpontok tanúsítása',
  FAQAmendment2andtheEICandEICR: 'A 2. módosítás, valamint az EIC és az EICR',
  FAQPartPNotification: 'A Part P szerinti munkák bejelentése',
  FAQSubTitleDataStore: 'Adattárolás',
  FAQArticleDataConcerns: 'Hol vannak az adataim?',
  FAQDataNotdeleting: 'Miért nem törlődnek az adataim az eszközről?',
  FAQSubTitleTeamWork: 'Csapatmunka',
  FAQArticleJobMultipleUsrs: 'Dolgozhat több felhasználó egy megbízáson?',
  FAQMainTitleBrdsCcts: 'Elosztók és áramkörök',
  FAQSubTitleCctTemp: 'Áramkörsablonok',
  FAQArticleCreateCctTemps: 'Hogyan hozok létre áramkörsablonokat?',
  FAQArticleUsingCctTemps: 'Hogyan használom az áramkörsablonokat?',
  FAQSubTitleCreateCcts: 'Áramkörök létrehozása',
  FAQArticleMaxZs: 'Hogyan számítja ki a rendszer a megengedett legnagyobb Zs-t?',
  FAQUsingMenusToNavigate: 'Eligazodás',
  FAQNavigateWiththeInJobMenu: 'A megbízásmenü használata',
  FAQCreateAndEditBoards: 'Elosztók létrehozása és szerkesztése',
  FAQHowToEnterDistributionBoardDetails: 'Hogyan adom meg egy elosztó adatait?',
  FAQKZRConnectAndDownloading: 'A KZR csatlakoztatása',
  FAQSendMeasurementsFromKZRW3: 'Mérések küldése a KZR-W3 műszerről',
  FAQContactAndAddresses: 'Névjegyek és címek',
  FAQCreateAndEditContacts: 'Névjegyek létrehozása és szerkesztése',
  FAQImportingContactsAndAddressesByCSV: 'Névjegyek és címek importálása CSV-fájlból',
  FAQMainTitleOffline: 'Offline munka',
  FAQSubTitleOfflineWrk: 'Offline munka',
  FAQArticleWorkOffline: 'Dolgozhatok offline?',
  FAQArticleLoginOffline: 'Bejelentkezhetek offline?',
  FAQArticleOpenJobOffline: 'Hogyan nyitok meg egy megbízást offline?',
  FAQArticleOfflineRules: 'Mire figyeljek, ha offline dolgozom?',
  FAQTopTipWorkingOfflineInApp: 'Hasznos tipp: offline munka az alkalmazásban',
  FAQWorkingOfflineinBrowser: 'Offline munka böngészőben',
  FAQWorkingOfflineInAppNeedToKnow: 'Offline munka az alkalmazásban: tudnivalók',
  GettingStarted: 'Első lépések',
  FindingYourWayAround: 'Eligazodás az alkalmazásban',
  UsingTheMenu: 'A menü használata',
  CreateABoard: 'Elosztó létrehozása',
  ManageJobs: 'Megbízások kezelése',
  SearchJobs: 'Megbízások keresése',
  CircuitsFillTheBlank: 'Áramkörök: üres mezők kitöltése',
  CopyAJob: 'Megbízás másolása',
  DeletingArchivingAJo: 'Megbízás törlése és archiválása',
  VideoExampleEICR: 'Az első EICR-em',
  VideoPATGettingStarted: 'Készülékek vizsgálata: első lépések',
  VideoReissueJob: 'Megbízás újbóli kiadása',
  VideoRQM550: 'Eredmények importálása az RQM550 műszerből',
  HowToW3: 'A KZR-W3 használata',
  HowToRQM330Connect: 'Az RQM330 csatlakoztatása',
  HowToRQM330Test: 'Vizsgálat az RQM330 műszerrel',
}
