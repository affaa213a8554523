/*
 * Builds the Czech help wording: hints on checklists and tables, profile notes, first-steps tips,
 * picture descriptions, and the titles of help articles and videos. Some entries are finished when
 * the module loads, by passing Czech sentences through the markup helpers, so that the result is
 * stored as a value like the plain strings beside it. The notice builders and the shared sentence
 * ending are therefore set up first, and the exported object draws on both. Many values carry
 * HTML, so they have to be shown as markup, while the titles and picture descriptions are plain
 * text.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * Gives the builders their Czech labels once, so the entries below pass only their own text. This
 * has to stand above `help`, whose literal calls the builders while it is being evaluated; a
 * `const` read before its line has run throws. `note`, `well` and `infoPop` are given text already
 * wrapped in paragraph tags, whereas `supplyBoardWarning` gets a bare sentence. `infoPop` also
 * takes a side first, 'bottom' or 'left', which is a code word and must not be translated.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Zavřít', help: 'Nápověda' })

/**
 * Ending shared by the five notes on a user's own address, phone, email, accreditation and logo.
 * It starts in lower case and has no leading space, because each note supplies the opening words
 * and the space: "Toto logo nahrazuje logo firmy " plus this text makes one sentence. It closes
 * with a colon after telling the user to leave the field empty if the company's details should
 * apply, so the company's value has to come straight after it. The paragraph is opened and closed
 * by the note, not here. A change of wording must still fit all five openings.
 */
const onReports =
  've zprávách zakázek, kde jste uvedeni jako revizní technik, schvalovatel, zhotovitel nebo projektant. Mají-li platit údaje firmy, nechte pole prázdné:'

/**
 * In `companyValue` the first argument, such as 'logo', is a key and stays in English; only the
 * second, the sentence for a detail not added, is translated. OptionalHelpInsertLink starts with a
 * space and a verb because it continues a sentence whose subject comes from elsewhere. Backticks
 * inside the single-quoted texts are ordinary characters, not templates. The two PObservations
 * texts say opposite things: in PObservationsHaveBee12 the certificate stays valid because the
 * findings lie outside its work, in PObservationsHaveBe2 it is invalid until the faults are fixed.
 * AssessmentContradictsFindings names C1, C2 and FI but not C3, so C3 alone does not contradict a
 * satisfactory result.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'Videa nelze přehrávat offline. Zkontrolujte prosím, zda máte připojení k internetu.',
  beaconNotAvailable: 'Články nejsou offline dostupné. Zkontrolujte prosím, zda máte připojení k internetu.',
  PThisTableAllowsYou2:
    '<p>Projděte instalaci položku po položce a u každé nastavte hodnocení.</p><p>Zjištění můžete přidávat zde, u každého rozváděče nebo na stránce Zjištění na instalaci.</p>',
  PThisTableAllowsYouT:
    '<p>Projděte instalaci položku po položce, u každé nastavte hodnocení a přidejte zjištění.</p><p>Zjištění můžete přidávat také u každého rozváděče nebo na stránce Zjištění na instalaci.</p>',
  PInDieserTabelleKon:
    '<p>Zkontrolujte instalaci položku po položce, u každé nastavte hodnocení a přidejte zjištění.</p><p>Zjištění můžete přidávat také u každého rozváděče nebo na stránce Zjištění na instalaci.</p>',
  PObservationsHaveBee12:
    '<p>Ke stávající instalaci byla zaznamenána zjištění.</p><p>Tento certifikát je platný, protože se tato zjištění netýkají prací, které jsou v něm zaznamenány.</p><p>Pokud však jde o zjištění C1, C2 nebo FI, doporučuje se závady ihned odstranit.</p>',
  PObservationsHaveBe2:
    '<p>Byla zaznamenána zjištění, protože jste v této instalaci našli závady.</p><p>Dokud nebudou tyto závady odstraněny, není tento certifikát platný.</p>',
  AssessmentContradictsFindings:
    'Tato instalace má zjištění s kódem C1, C2 nebo FI, její stav tedy nevyhovuje. Změňte posouzení, nebo zjištění vyřešte.',
  AssessmentMissing:
    'Tato zpráva ještě nemá celkové posouzení, neuvádí tedy ani vyhovuje, ani nevyhovuje. Nejprve jedno z nich vyberte.',
  ThisTableAllowsYouTo: 'Nastavte hodnocení každé položky seznamu kontrol a podle potřeby přidejte zjištění.',
  ThisTableAllowsYouTo_2: 'Nastavte, zda každá položka odpovídá normě, a zaznamenejte podrobnosti o každé odchylce.',
  ThisTableAllowsYouTo_3:
    'Odpovězte na každou položku kontrolního seznamu pro certifikát EPS a podle potřeby připojte komentář.',
  ThisTableAllowsYouTo_4:
    'Nastavte hodnocení každé položky kontroly nouzového osvětlení a podle potřeby připojte komentář.',
  ThisTableAllowsYouTo_5: 'Odpovězte na každou položku kontroly údržby ventilátoru a podle potřeby připojte komentář.',
  ThisTableAllowsYouTo_6: 'Nastavte hodnocení každé položky revize fotovoltaiky a podle potřeby připojte komentář.',
  ThisTableAllowsYouT2: 'Nastavte hodnocení každé položky revize fotovoltaiky a podle potřeby připojte komentář.',
  ThisTableAllowsYouTo_7: 'Odpovězte na každou položku přejímky EPS a podle potřeby připojte komentář.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Tato tabulka zobrazuje všechna zjištění zakázky.</p><p>Položky C1, C2, C3 a FI se tisknou v oddílu zjištění dané zprávy. Položky Vyhovuje, N/V a N/A se tisknou jako poznámky na jejím konci.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Zaznamenejte poznámky a potíže, které při zkoušení najdete. Položky Poznámka, N/V a N/A se tisknou v oddílu poznámek.</p><p>Některé položky C1, C2 a C3 se vytvářejí automaticky z nevyhovujících hodnot. Spolu s vašimi vlastními položkami C1, C2, C3, FI a LIM tvoří seznam nedodělků: než certifikát vydáte, všechny je vyřešte a smažte.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Zaznamenávejte a prohlížejte zjištění k tomuto rozváděči a jeho obvodům.</p><p>Pro celou instalaci přejděte na `Zjištění na instalaci`, pro kontrolní seznam na `Seznam kontrol`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Zaznamenávejte a prohlížejte zjištění k celé instalaci.</p><p>Pro jeden rozváděč a jeho obvody otevřete rozváděč a přejděte na `Zjištění`, pro kontrolní seznam na `Seznam kontrol`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Pro vlastní potřebu můžete zaznamenat osobu, která certifikát schválila. Její jméno se na certifikát netiskne.',
  DivClassAlertAlertBl: note(
    '<p>Kontakty, které přidáte k této adrese, lze vybrat na stránkách objednatele, zhotovitele, projektanta, revizního technika a instalace. Na kterých, to určíte zaškrtnutím políček ve formuláři kontaktu.</p><p>Kontakt přidáte volbou <strong>Zobrazit kontakty</strong> a potom <strong>Nový</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Tento rozváděč se ve zprávách nezobrazí. Má-li se v nich objevit, vyplňte údaje „Napájeno z“.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Zde zadejte hodnoty, které naměříte v rozváděči. Hodnoty obvodů patří do jejich vlastních výsledků zkoušek.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Certifikát pro obvod se vytvoří, jen když je zaškrtnuto jeho políčko <strong>Vytvořit certifikát</strong>. Políčko se zaškrtne, jakmile vyplníte kterýkoli z jeho údajů.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Certifikát pro tento obvod se vytvoří, jen když je zaškrtnuto políčko <strong>Vytvořit certifikát</strong>. Políčko se zaškrtne, jakmile vyplníte kterýkoli z údajů obvodu.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Zobrazují se zde jen obvody, které jsou ve svých podrobnostech označeny jako kruhové koncové obvody.</p><p>AoC znamená přerušený vodič.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Vyplňte své jméno, podpis a adresu. Tento kontakt můžete ve svých zakázkách vybrat jen vy.</p><p>Kontakt má jméno vašeho uživatelského účtu, které zde nelze změnit.</p>',
  UserDetailsHelp: well(
    '<p>Vaše jméno a podpis se tisknou na zprávy, když jste uvedeni jako revizní technik, schvalovatel, zhotovitel nebo projektant.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Tato adresa nahrazuje adresu firmy ${onReports}</p>${companyValue('address', 'Adresa firmy nebyla přidána.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Tyto údaje se používají na zprávách, pokud uživatel nezadal vlastní na stránce Můj profil.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Toto telefonní číslo nahrazuje číslo firmy ${onReports}</p>${companyValue('telephone', 'Telefonní číslo firmy nebylo přidáno')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Tato e-mailová adresa nahrazuje e-mailovou adresu firmy ${onReports}</p>${companyValue('email', 'E-mail firmy nebyl přidán')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Tato akreditace nahrazuje akreditaci firmy ${onReports}</p>${companyValue('accreditation', 'Údaje o akreditaci firmy nebyly přidány.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Toto logo nahrazuje logo firmy ${onReports}</p>${companyValue('logo', 'Logo firmy nebylo přidáno.')}`,
  ),
  OptionalHelpInsertLink: ` lze přidat nebo upravit na stránce ${pageLink('myprofile-helpwell-link', 'Profil firmy')}.`,
  OptionalHelpInsertLink2: `<p>Pokud potřebujete pomoc, napište na ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Údaje o firmě může upravovat jen uživatel s rolí Account Manager',
  OptionalHelpInsertNoAccrDetails: 'Logo akreditace firmy nebylo přidáno',
  OptionalHelpInsertNoCompLogo: 'Logo firmy nebylo přidáno',
  OptionalHelpNoDetailsAdded: '<p>Nebyly přidány žádné údaje.</p>',
  NoTestGroupYet: 'Zatím tu nic není. Skupinu zkoušek vytvoříte volbou <strong>Nový</strong> v nabídce.',
  OnTableHelpMessage: 'Zatím tu nic není. První položku přidáte tlačítkem nahoře:',
  OnTableNoFilterHelpMessage:
    'Vašim filtrům neodpovídá žádná zakázka. Chcete-li vidět všechny zakázky, vymažte filtry nad sloupci.',
  OnTableNoFilterHelpMessage2: 'Vašim filtrům nic neodpovídá. Chcete-li vidět celý seznam, vymažte filtry nad sloupci.',
  OnTableNoFilterHelpMessagePAT:
    'Vašim filtrům neodpovídá žádný spotřebič. Chcete-li vidět všechny spotřebiče, vymažte filtry nad sloupci.',
  WelcomeToOrvanta: 'Vítejte v aplikaci Orvanta. Zakázku vytvoříte volbou <strong>Nová zakázka</strong>.',
  ToOpenAJobClickIts: 'Zakázku otevřete výběrem jejího <strong>názvu</strong>.',
  OnceYouveOpenedA:
    'Když máte zakázku otevřenou, vrátíte se na seznam zakázek volbou <strong>Aktuální zakázky</strong> v hlavní nabídce.',
  CheckOutTheActions:
    'Podívejte se na <strong>akce</strong> na konci každého řádku. Zakázku můžete například vytvořit zkopírováním jiné.',
  YouCanJumpToAny:
    'Do kteréhokoli oddílu zakázky můžete přejít pomocí <strong>nabídky zakázky</strong>. V telefonu ji otevřete volbou <strong>Oddíly</strong>.',
  GoAnywhereInTheJob:
    'Nabídka vás dovede kamkoli v zakázce. Například volbou <strong>Rozváděče</strong> otevřete tabulku rozváděčů.',
  YouCanPreviewYourR:
    '<strong>Náhled</strong> zprávy nebo certifikátu si můžete zobrazit kdykoli. Je k tomu potřeba připojení k internetu.',
  OrYouCanStepThrough: 'Nebo můžete projít celou zakázku stránku po stránce tlačítkem <strong>Další</strong>.',
  ToGetBackToTheJobsP:
    'Na seznam zakázek se vrátíte volbou <strong>Aktuální zakázky</strong> nebo <strong>Zavřít zakázku</strong> v nabídce zakázky.',
  ToCreateANewBoard: 'Rozváděč vytvoříte volbou <strong>Nový rozváděč</strong>.',
  ToEditABoardClick: 'Rozváděč upravíte výběrem jeho <strong>názvu</strong>.',
  YouCanScrollUpDown: 'Tabulky můžete posouvat nahoru, dolů i <strong>do stran</strong>.',
  ClickIntoAnyOfTheCel: 'Z řádku rozváděče otevřete i jeho <strong>obvody</strong>, RCD a zjištění.',
  ButtonsOnTheMenu:
    'Volby <strong>Podrobnosti</strong>, <strong>Obvody</strong>, <strong>Proudové chrániče</strong> a <strong>Zjištění</strong> vás dovedou k částem rozváděče.',
  ToGoBackToTheBoar: 'Na tabulku rozváděčů se vrátíte volbou <strong>Zpět na: Rozváděče</strong>.',
  OrUseTheInJobMenu: 'Nebo přejděte přímo do jiného oddílu pomocí <strong>nabídky zakázky</strong>.',
  MyProfileHelpPop1: 'Zde si můžete změnit <strong>heslo</strong> a nahrát obrázek svého <strong>podpisu</strong>.',
  MyProfileHelpPop2:
    'Další údaje a loga zde přidejte jen tehdy, když se <strong>liší</strong> od údajů a log vaší firmy.',
  CompProfileHelpPop1:
    'Zde přidejte údaje o firmě a loga své <strong>firmy</strong> a <strong>akreditačního orgánu</strong>. Použijí se pro každého uživatele, který nezadal vlastní na stránce Můj profil.',
  ImageOfAddJob: 'Tlačítko pro přidání zakázky',
  ImageOfJobLink: 'Název zakázky v seznamu zakázek',
  ImageOfJobsMenu: 'Tlačítko Aktuální zakázky',
  ImageOfJobsTable: 'Tlačítka na konci řádku v seznamu zakázek',
  ImageOfHamburgerM: 'Ikona nabídky',
  ImageOfBoardsSelect: 'V nabídce vybrána volba Rozváděče',
  ImageOfPreviewRep: 'V nabídce vybrán náhled zprávy',
  ImageOfNextButton: 'Tlačítko Další',
  ImageOfJobsMenuB: 'Tlačítko Aktuální zakázky',
  ImageOfAddBoard: 'Tlačítko pro přidání rozváděče',
  ImageOfBoardLink: 'Název rozváděče v tabulce rozváděčů',
  ImageOfBoardsTable: 'Tabulka rozváděčů',
  ImageOfBoardNavM: 'Tlačítka rozváděče',
  ImageOfBoardsButt: 'Tlačítko Rozváděče',
  FAQMainTitleAccMan: 'Správa účtu',
  FAQSubTitleUsrsAcc: 'Uživatelé a účet',
  FAQArticleCreateUsers: 'Jak vytvořím uživatele?',
  FAQArticleDelRestUsrs: 'Jak uživatele smažu nebo obnovím?',
  FAQArticleChangeEmail: 'Jak změním e-mailovou adresu uživatele?',
  FAQArticleChangePswd: 'Jak změním heslo?',
  FAQArticleSetUpAcc: 'Jak si nastavím účet?',
  FAQAssigningRolestoUsers: 'Jak přidělím uživatelům role?',
  FAQSubTitleSigsLogos: 'Podpisy, loga a firemní barva',
  FAQArticleAddCompLogo: 'Jak přidám logo firmy?',
  FAQArticleAddAccrLogo: 'Jak přidám logo akreditačního orgánu?',
  FAQArticleAddSig: 'Jak přidám svůj podpis?',
  FAQArticleColourCerts: 'Jak změním barvu svých certifikátů?',
  FAQArticleFindRGB: 'Jak zjistím hodnotu RGB firemní barvy?',
  FAQSubTitleSupport: 'Podpora a pomoc',
  FAQArticleGetHelp: 'Kde získám pomoc?',
  FAQArticleOVversion: 'Kterou verzi aplikace Orvanta mám?',
  FAQArticleReportBugs: 'Jak nahlásím potíže?',
  FAQArticleSuggestion: 'Jak navrhnu novou funkci?',
  FAQMainTitleJobsMan: 'Zakázky',
  FAQSubTitleCreateJobs: 'Vytváření zakázek',
  FAQArticleChangeReportType: 'Jak změním typ zakázky?',
  FAQArticleCopyJob: 'Jak zkopíruji zakázku?',
  FAQArticleCopyJobAndTests: 'Jak zkopíruji zakázku i s výsledky zkoušek?',
  FAQArticleReissueJob: 'Jak vydám zakázku znovu?',
  FAQArticleInterfacevsCert: 'Proč obrazovky vypadají jinak než certifikát?',
  FAQSubTitleManJobs: 'Správa zakázek',
  FAQArticleArchiveJob: 'Jak archivuji zakázku?',
  FAQArticleWorkflow: 'Jak se aktuální zakázka stane schválenou?',
  FAQSubTitlePrevJobs: 'Náhled, tisk a odeslání',
  FAQArticlePreviewRep: 'Jak zobrazím náhled zprávy?',
  FAQArticlePrintRep: 'Jak vytisknu zprávu?',
  FAQArticleEmailRep: 'Jak pošlu zprávu e-mailem?',
  FAQArticlePDFRep: 'Jak uložím zprávu jako PDF?',
  FAQSubTitleCerts: 'Certifikáty a zprávy',
  FAQArticleCertsOffered: 'Jaké certifikáty mohu vytvářet?',
  FAQArticleBS7671: 'Odpovídá aplikace Orvanta normě BS 7671?',
  FAQArticleOVSaveTime: 'Jak mi aplikace Orvanta šetří čas?',
  FAQElectricalVehicleChargingPoints: 'Certifikace nabíjecích bodů pro elektromobily',
  FAQAmendment2andtheEICandEICR: 'Dodatek 2 a certifikáty EIC a EICR',
  FAQPartPNotification: 'Oznamování prací podle Part P',
  FAQSubTitleDataStore: 'Ukládání údajů',
  FAQArticleDataConcerns: 'Kde jsou mé údaje uloženy?',
  FAQDataNotdeleting: 'Proč se mé údaje ze zařízení neodeberou?',
  FAQSubTitleTeamWork: 'Práce v týmu',
  FAQArticleJobMultipleUsrs: 'Může na jedné zakázce pracovat více uživatelů?',
  FAQMainTitleBrdsCcts: 'Rozváděče a obvody',
  FAQSubTitleCctTemp: 'Šablony obvodů',
  FAQArticleCreateCctTemps: 'Jak vytvořím šablony obvodů?',
  FAQArticleUsingCctTemps: 'Jak použiji šablony obvodů?',
  FAQSubTitleCreateCcts: 'Vytváření obvodů',
  FAQArticleMaxZs: 'Jak se počítá maximální Zs?',
  FAQUsingMenusToNavigate: 'Orientace v aplikaci',
  FAQNavigateWiththeInJobMenu: 'Používání nabídky zakázky',
  FAQCreateAndEditBoards: 'Vytváření a úpravy rozváděčů',
  FAQHowToEnterDistributionBoardDetails: 'Jak zadám podrobnosti o rozváděči?',
  FAQKZRConnectAndDownloading: 'Připojení vašeho KZR',
  FAQSendMeasurementsFromKZRW3: 'Odesílání naměřených hodnot z KZR-W3',
  FAQContactAndAddresses: 'Kontakty a adresy',
  FAQCreateAndEditContacts: 'Vytváření a úpravy kontaktů',
  FAQImportingContactsAndAddressesByCSV: 'Import kontaktů a adres ze souboru CSV',
  FAQMainTitleOffline: 'Práce offline',
  FAQSubTitleOfflineWrk: 'Práce offline',
  FAQArticleWorkOffline: 'Mohu pracovat offline?',
  FAQArticleLoginOffline: 'Mohu se přihlásit offline?',
  FAQArticleOpenJobOffline: 'Jak otevřu zakázku offline?',
  FAQArticleOfflineRules: 'Na co mám při práci offline pamatovat?',
  FAQTopTipWorkingOfflineInApp: 'Tip: práce offline v aplikaci',
  FAQWorkingOfflineinBrowser: 'Práce offline v prohlížeči',
  FAQWorkingOfflineInAppNeedToKnow: 'Práce offline v aplikaci: co potřebujete vědět',
  GettingStarted: 'Začínáme',
  FindingYourWayAround: 'Jak se v aplikaci vyznat',
  UsingTheMenu: 'Používání nabídky',
  CreateABoard: 'Vytvoření rozváděče',
  ManageJobs: 'Správa zakázek',
  SearchJobs: 'Hledání zakázek',
  CircuitsFillTheBlank: 'Obvody: vyplnění prázdných polí',
  CopyAJob: 'Kopírování zakázky',
  DeletingArchivingAJo: 'Mazání a archivace zakázky',
  VideoExampleEICR: 'Můj první EICR',
  VideoPATGettingStarted: 'Zkoušky spotřebičů: začínáme',
  VideoReissueJob: 'Opětovné vydání zakázky',
  VideoRQM550: 'Import výsledků z RQM550',
  HowToW3: 'Používání KZR-W3',
  HowToRQM330Connect: 'Připojení RQM330',
  HowToRQM330Test: 'Zkoušení s RQM330',
}
