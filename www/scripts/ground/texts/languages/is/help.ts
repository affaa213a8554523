/*
 * Supplies the Icelandic help texts as one object keyed by text name, ready for whatever looks a
 * text up by key. Most values are fixed strings, some plain and some carrying their own HTML
 * paragraphs and emphasis. The rest are built while the module loads: the notice functions wrap a
 * body, and template strings splice in the company details, a page link or the support link. Data
 * therefore runs one way, from the imported markup pieces through the local wrappers into the
 * exported object. Nothing here is recomputed later, so the texts hold whatever those pieces
 * evaluated to at load time.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * Calls noticesIn once with the Icelandic words for close and help, so that the notices below
 * share those words instead of each passing its own. This must stay above the help object, because
 * that literal calls these functions while it is being evaluated and a const cannot be read before
 * its declaration has run. The bodies given to note, well and infoPop bring their own paragraph
 * tags, while supplyBoardWarning receives bare text. Of the four, infoPop alone is called with a
 * side first, 'bottom' or 'left', and the body second.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Loka', help: 'Hjálp' })

/**
 * The shared tail of the five sentences that say a user's own address, phone, email, accreditation
 * or logo replaces the company's. It starts in lower case with a preposition because each caller
 * supplies the beginning and the space before it, and it ends in a colon because the company's
 * current value follows. For the phone, the result reads 'Þetta símanúmer kemur í stað símanúmers
 * fyrirtækisins á skýrslum …', then the closing paragraph tag, then companyValue('telephone', …).
 * Keep it free of block tags, since it sits inside a paragraph, and reread all five sentences
 * after changing a word.
 */
const onReports =
  'á skýrslum fyrir verk þar sem þú ert skoðunarmaður, samþykkjandi, framkvæmdaraðili eða hönnuður. Hafðu reitinn auðan til að nota upplýsingar fyrirtækisins:'

/**
 * The annotation has the compiler check this literal against the shared type, so translate values
 * and leave keys alone. Some values are fragments: OptionalHelpInsertLink opens with a space and a
 * verb because its subject comes from text placed before it, and OnTableHelpMessage ends in a
 * colon to lead into what follows. Backticks inside the single-quoted infoPop bodies are literal
 * characters, not templates. ThisTableAllowsYouTo_6 and ThisTableAllowsYouT2 hold the same
 * sentence, so change both together. Button and page names quoted in the texts, such as 'Nýtt' or
 * 'Verk í vinnslu', need to match the labels users see on screen.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'Ekki er hægt að spila myndbönd án nettengingar. Gættu að því að þú hafir nettengingu.',
  beaconNotAvailable: 'Hjálpargreinar eru ekki tiltækar án nettengingar. Gættu að því að þú hafir nettengingu.',
  PThisTableAllowsYou2:
    '<p>Farðu í gegnum raflögnina lið fyrir lið og skráðu mat á hverjum þeirra.</p><p>Þú getur bætt við athugasemdum hér, við hverja töflu eða á síðunni Athugasemdir um raflögn.</p>',
  PThisTableAllowsYouT:
    '<p>Farðu í gegnum raflögnina lið fyrir lið, skráðu mat á hverjum þeirra og bættu við athugasemdum.</p><p>Þú getur einnig bætt við athugasemdum við hverja töflu eða á síðunni Athugasemdir um raflögn.</p>',
  PInDieserTabelleKon:
    '<p>Skoðaðu raflögnina lið fyrir lið, skráðu mat á hverjum þeirra og bættu við athugasemdum.</p><p>Þú getur einnig bætt við athugasemdum við hverja töflu eða á síðunni Athugasemdir um raflögn.</p>',
  PObservationsHaveBee12:
    '<p>Skráðar hafa verið athugasemdir um núverandi raflögn.</p><p>Þetta vottorð er gilt því þessar athugasemdir eru utan umfangs þeirrar framkvæmdar sem skráð er í vottorðinu.</p><p>Ef þetta eru C1-, C2- eða FI-athugasemdir er þó mælt með að úr þeim sé bætt þegar í stað.</p>',
  PObservationsHaveBe2:
    '<p>Skráðar hafa verið athugasemdir því þú hefur fundið galla í þessari raflögn.</p><p>Þetta vottorð er ekki gilt fyrr en bætt hefur verið úr þessum göllum.</p>',
  AssessmentContradictsFindings:
    'Þessi raflögn hefur athugasemdir með kóðann C1, C2 eða FI, svo ástand hennar er ófullnægjandi. Breyttu matinu eða bættu úr því sem athugasemdirnar varða.',
  AssessmentMissing:
    'Þessi skýrsla hefur ekkert heildarmat enn, svo hún segir hvorki fullnægjandi né ófullnægjandi. Veldu það fyrst.',
  ThisTableAllowsYouTo: 'Skráðu mat á hverju atriði skoðunarlistans og bættu við athugasemdum þar sem þarf.',
  ThisTableAllowsYouTo_2: 'Skráðu hvort hvert atriði samræmist staðlinum og upplýsingar um öll frávik.',
  ThisTableAllowsYouTo_3:
    'Svaraðu hverju atriði gátlistans fyrir vottorð brunaviðvörunarkerfisins og bættu við umsögn þar sem þarf.',
  ThisTableAllowsYouTo_4: 'Skráðu mat á hverju atriði í skoðun neyðarlýsingarinnar og bættu við umsögn þar sem þarf.',
  ThisTableAllowsYouTo_5: 'Svaraðu hverju atriði í viðhaldsskoðun viftunnar og bættu við umsögn þar sem þarf.',
  ThisTableAllowsYouTo_6: 'Skráðu mat á hverju atriði í skoðun sólarorkukerfisins og bættu við umsögn þar sem þarf.',
  ThisTableAllowsYouT2: 'Skráðu mat á hverju atriði í skoðun sólarorkukerfisins og bættu við umsögn þar sem þarf.',
  ThisTableAllowsYouTo_7: 'Svaraðu hverju atriði í viðtöku brunaviðvörunarkerfisins og bættu við umsögn þar sem þarf.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Þessi listi sýnir allar athugasemdir verksins.</p><p>C1-, C2-, C3- og FI-atriði eru prentuð í athugasemdakafla skýrslunnar. Atriði með Stenst, N/V og N/A eru prentuð sem skýringar í lok hennar.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Skráðu skýringar og vandamál sem þú finnur við prófun. Atriði með Skýring, N/V og N/A eru prentuð í skýringakaflanum.</p><p>Sum C1-, C2- og C3-atriði verða til sjálfkrafa út frá gildum sem standast ekki. Ásamt þínum eigin C1-, C2-, C3-, FI- og LIM-atriðum mynda þau lista yfir það sem á eftir að lagfæra: bættu úr þeim öllum og eyddu þeim áður en þú gefur vottorðið út.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Skráðu og skoðaðu athugasemdir um þessa töflu og straumrásir hennar.</p><p>Fyrir alla raflögnina skaltu fara í `Athugasemdir um raflögn`, fyrir gátlistann í `Skoðunarlisti`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Skráðu og skoðaðu athugasemdir um alla raflögnina.</p><p>Fyrir eina töflu og straumrásir hennar skaltu opna töfluna og fara í `Ath.`, fyrir gátlistann í `Skoðunarlisti`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Þú getur skráð þann sem heimilaði vottorðið fyrir þín eigin gögn. Nafnið er ekki prentað á vottorðið.',
  DivClassAlertAlertBl: note(
    '<p>Tengiliði sem þú bætir við þetta heimilisfang er hægt að velja á síðum verkkaupa, framkvæmdaraðila, hönnuðar, skoðunarmanns og raflagnar. Hakaðu við reitina á tengiliðaeyðublaðinu til að velja hvar.</p><p>Til að bæta við tengilið skaltu velja <strong>Skoða tengiliði</strong> og svo <strong>Nýtt</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Þessi tafla birtist ekki í skýrslum. Fylltu út upplýsingarnar undir „Aðveita frá“ ef þú vilt að hún sjáist í skýrslum.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Skráðu hér mæligildi sem þú tekur við töfluna. Mæligildi straumrásanna eiga heima í þeirra eigin prófniðurstöðum.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Vottorð er aðeins búið til fyrir straumrás þegar hakað er við <strong>Búa til vottorð</strong>. Hakið kemur um leið og þú fyllir út einhverjar upplýsingar um hana.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Vottorð er aðeins búið til fyrir þessa straumrás þegar hakað er við <strong>Búa til vottorð</strong>. Hakið kemur um leið og þú fyllir út einhverjar upplýsingar um hana.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Hér sjást aðeins straumrásir sem eru merktar sem hringlagnir í upplýsingum sínum.</p><p>AoC stendur fyrir rofna samfelldni.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Fylltu út nafn þitt, undirskrift og heimilisfang. Aðeins þú getur valið þennan tengilið í verkunum þínum.</p><p>Tengiliðurinn ber nafn notandaaðgangsins þíns, sem ekki er hægt að breyta hér.</p>',
  UserDetailsHelp: well(
    '<p>Nafn þitt og undirskrift eru prentuð á skýrslur þegar nafn þitt er valið fyrir skoðunarmann, samþykkjanda, framkvæmdaraðila eða hönnuð.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Þetta heimilisfang kemur í stað heimilisfangs fyrirtækisins ${onReports}</p>${companyValue('address', 'Heimilisfangi fyrirtækis hefur ekki verið bætt við.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Þessar upplýsingar eru notaðar á skýrslum nema notandi hafi skráð sínar eigin í Prófíllinn minn.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Þetta símanúmer kemur í stað símanúmers fyrirtækisins ${onReports}</p>${companyValue('telephone', 'Símanúmeri fyrirtækis hefur ekki verið bætt við')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Þetta netfang kemur í stað netfangs fyrirtækisins ${onReports}</p>${companyValue('email', 'Netfangi fyrirtækis hefur ekki verið bætt við')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Þessi faggilding kemur í stað faggildingar fyrirtækisins ${onReports}</p>${companyValue('accreditation', 'Upplýsingum um faggildingu fyrirtækis hefur ekki verið bætt við.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Þetta merki kemur í stað merkis fyrirtækisins ${onReports}</p>${companyValue('logo', 'Merki fyrirtækis hefur ekki verið bætt við.')}`,
  ),
  OptionalHelpInsertLink: ` má skrá eða breyta á síðunni ${pageLink('myprofile-helpwell-link', 'Prófíll fyrirtækis')}.`,
  OptionalHelpInsertLink2: `<p>Ef þú þarft aðstoð skaltu skrifa á ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Þú þarft að hafa hlutverkið Account Manager til að breyta upplýsingum um fyrirtæki',
  OptionalHelpInsertNoAccrDetails: 'Engu faggildingarmerki fyrirtækis hefur verið bætt við',
  OptionalHelpInsertNoCompLogo: 'Engu merki fyrirtækis hefur verið bætt við',
  OptionalHelpNoDetailsAdded: '<p>Engum upplýsingum hefur verið bætt við.</p>',
  NoTestGroupYet: 'Hér er ekkert enn. Til að stofna prófahóp skaltu velja <strong>Nýtt</strong> í valmyndinni.',
  OnTableHelpMessage: 'Hér er ekkert enn. Veldu hnappinn fyrir ofan til að bæta við fyrstu færslunni:',
  OnTableNoFilterHelpMessage:
    'Ekkert verk passar við síurnar þínar. Hreinsaðu síurnar fyrir ofan dálkana til að sjá öll verk.',
  OnTableNoFilterHelpMessage2:
    'Ekkert passar við síurnar þínar. Hreinsaðu síurnar fyrir ofan dálkana til að sjá allan listann.',
  OnTableNoFilterHelpMessagePAT:
    'Ekkert raftæki passar við síurnar þínar. Hreinsaðu síurnar fyrir ofan dálkana til að sjá öll raftæki.',
  WelcomeToOrvanta: 'Velkomin í Orvanta. Til að stofna verk skaltu velja <strong>Nýtt verk</strong>.',
  ToOpenAJobClickIts: 'Til að opna verk skaltu velja <strong>heiti</strong> þess.',
  OnceYouveOpenedA:
    'Þegar þú hefur opnað verk kemst þú aftur í verkalistann með <strong>Verk í vinnslu</strong> í aðalvalmyndinni.',
  CheckOutTheActions:
    'Skoðaðu <strong>aðgerðirnar</strong> í enda hverrar línu. Þú getur til dæmis stofnað verk með því að afrita annað.',
  YouCanJumpToAny:
    'Þú getur farið beint í hvaða kafla verks sem er með <strong>verkvalmyndinni</strong>. Í síma opnar <strong>Kaflar</strong> hana.',
  GoAnywhereInTheJob:
    'Valmyndin flytur þig hvert sem er í verkinu. Veldu til dæmis <strong>Töflur</strong> til að sjá töflulistann.',
  YouCanPreviewYourR:
    'Þú getur <strong>forskoðað</strong> skýrsluna eða vottorðið hvenær sem er. Til þess þarf nettengingu.',
  OrYouCanStepThrough: 'Eða þú getur farið í gegnum allt verkið síðu fyrir síðu með <strong>Áfram</strong>.',
  ToGetBackToTheJobsP:
    'Til að komast aftur í verkalistann skaltu velja <strong>Verk í vinnslu</strong>, eða <strong>Loka verki</strong> í verkvalmyndinni.',
  ToCreateANewBoard: 'Til að stofna töflu skaltu velja <strong>Ný tafla</strong>.',
  ToEditABoardClick: 'Til að breyta töflu skaltu velja <strong>heiti</strong> hennar.',
  YouCanScrollUpDown: 'Þú getur flett listum upp, niður og <strong>til hliðar</strong>.',
  ClickIntoAnyOfTheCel: '<strong>Straumrásir</strong>, RCD og athugasemdir töflu opnast einnig úr línu hennar.',
  ButtonsOnTheMenu:
    '<strong>Upplýsingar</strong>, <strong>Straumrásir</strong>, <strong>RCD</strong> og <strong>Ath.</strong> flytja þig í hluta töflunnar.',
  ToGoBackToTheBoar: 'Til að fara aftur í töflulistann skaltu velja <strong>Til baka: Töflur</strong>.',
  OrUseTheInJobMenu: 'Eða notaðu <strong>verkvalmyndina</strong> til að fara beint í annan kafla.',
  MyProfileHelpPop1:
    'Hér getur þú breytt <strong>lykilorðinu</strong> þínu og hlaðið upp mynd af <strong>undirskrift</strong> þinni.',
  MyProfileHelpPop2:
    'Bættu aðeins við öðrum upplýsingum og merkjum hér ef þau eru <strong>önnur</strong> en hjá fyrirtækinu þínu.',
  CompProfileHelpPop1:
    'Bættu hér við upplýsingum um fyrirtækið og merkjum <strong>fyrirtækisins</strong> og <strong>faggildingaraðilans</strong>. Þau eru notuð fyrir alla notendur sem hafa ekki skráð sín eigin í Prófíllinn minn.',
  ImageOfAddJob: 'Hnappurinn til að bæta við verki',
  ImageOfJobLink: 'Heiti verks í verkalistanum',
  ImageOfJobsMenu: 'Hnappurinn Verk í vinnslu',
  ImageOfJobsTable: 'Hnapparnir í enda línu í verkalistanum',
  ImageOfHamburgerM: 'Valmyndartáknið',
  ImageOfBoardsSelect: 'Töflur valdar í valmyndinni',
  ImageOfPreviewRep: 'Forskoða skýrslu valið í valmyndinni',
  ImageOfNextButton: 'Hnappurinn Áfram',
  ImageOfJobsMenuB: 'Hnappurinn Verk í vinnslu',
  ImageOfAddBoard: 'Hnappurinn til að bæta við töflu',
  ImageOfBoardLink: 'Heiti töflu í töflulistanum',
  ImageOfBoardsTable: 'Töflulistinn',
  ImageOfBoardNavM: 'Hnappar töflu',
  ImageOfBoardsButt: 'Hnappurinn Töflur',
  FAQMainTitleAccMan: 'Umsjón aðgangs',
  FAQSubTitleUsrsAcc: 'Notendur og aðgangur',
  FAQArticleCreateUsers: 'Hvernig stofna ég notendur?',
  FAQArticleDelRestUsrs: 'Hvernig eyði ég notanda eða endurheimti hann?',
  FAQArticleChangeEmail: 'Hvernig breyti ég netfangi notanda?',
  FAQArticleChangePswd: 'Hvernig breyti ég lykilorði?',
  FAQArticleSetUpAcc: 'Hvernig set ég upp aðganginn minn?',
  FAQAssigningRolestoUsers: 'Hvernig gef ég notendum hlutverk?',
  FAQSubTitleSigsLogos: 'Undirskriftir, merki og fyrirtækislitur',
  FAQArticleAddCompLogo: 'Hvernig bæti ég við merki fyrirtækisins míns?',
  FAQArticleAddAccrLogo: 'Hvernig bæti ég við merki faggildingaraðilans míns?',
  FAQArticleAddSig: 'Hvernig bæti ég við undirskriftinni minni?',
  FAQArticleColourCerts: 'Hvernig breyti ég litnum á vottorðunum mínum?',
  FAQArticleFindRGB: 'Hvernig finn ég RGB-gildi fyrirtækislitarins?',
  FAQSubTitleSupport: 'Aðstoð og þjónustuborð',
  FAQArticleGetHelp: 'Hvernig fæ ég aðstoð?',
  FAQArticleOVversion: 'Hvaða útgáfu af Orvanta er ég með?',
  FAQArticleReportBugs: 'Hvernig tilkynni ég um vandamál?',
  FAQArticleSuggestion: 'Hvernig legg ég til nýja virkni?',
  FAQMainTitleJobsMan: 'Verk',
  FAQSubTitleCreateJobs: 'Stofna verk',
  FAQArticleChangeReportType: 'Hvernig breyti ég tegund verks?',
  FAQArticleCopyJob: 'Hvernig afrita ég verk?',
  FAQArticleCopyJobAndTests: 'Hvernig afrita ég verk með prófniðurstöðum þess?',
  FAQArticleReissueJob: 'Hvernig endurútgef ég verk?',
  FAQArticleInterfacevsCert: 'Af hverju líta skjámyndirnar öðruvísi út en vottorðið?',
  FAQSubTitleManJobs: 'Umsjón verka',
  FAQArticleArchiveJob: 'Hvernig set ég verk í geymslu?',
  FAQArticleWorkflow: 'Hvernig fara verk úr vinnslu í samþykkt?',
  FAQSubTitlePrevJobs: 'Forskoða, prenta og senda',
  FAQArticlePreviewRep: 'Hvernig forskoða ég skýrslu?',
  FAQArticlePrintRep: 'Hvernig prenta ég skýrslu?',
  FAQArticleEmailRep: 'Hvernig sendi ég skýrslu í tölvupósti?',
  FAQArticlePDFRep: 'Hvernig vista ég skýrslu sem PDF?',
  FAQSubTitleCerts: 'Vottorð og skýrslur',
  FAQArticleCertsOffered: 'Hvaða vottorð get ég búið til?',
  FAQArticleBS7671: 'Uppfyllir Orvanta BS 7671?',
  FAQArticleOVSaveTime: 'Hvernig sparar Orvanta mér tíma?',
  FAQElectricalVehicleChargingPoints: 'Vottun hleðslustöðva fyrir rafbíla',
  FAQAmendment2andtheEICandEICR: 'Breyting 2 og EIC og EICR',
  FAQPartPNotification: 'Tilkynning framkvæmda samkvæmt Part P',
  FAQSubTitleDataStore: 'Gagnageymsla',
  FAQArticleDataConcerns: 'Hvar eru gögnin mín geymd?',
  FAQDataNotdeleting: 'Af hverju er gögnunum mínum ekki eytt úr tækinu?',
  FAQSubTitleTeamWork: 'Teymisvinna',
  FAQArticleJobMultipleUsrs: 'Geta nokkrir notendur unnið í sama verki?',
  FAQMainTitleBrdsCcts: 'Töflur og straumrásir',
  FAQSubTitleCctTemp: 'Sniðmát straumrása',
  FAQArticleCreateCctTemps: 'Hvernig stofna ég sniðmát straumrása?',
  FAQArticleUsingCctTemps: 'Hvernig nota ég sniðmát straumrása?',
  FAQSubTitleCreateCcts: 'Stofna straumrásir',
  FAQArticleMaxZs: 'Hvernig er hámark Zs reiknað?',
  FAQUsingMenusToNavigate: 'Að rata um appið',
  FAQNavigateWiththeInJobMenu: 'Að nota verkvalmyndina',
  FAQCreateAndEditBoards: 'Stofna töflur og breyta þeim',
  FAQHowToEnterDistributionBoardDetails: 'Hvernig skrái ég upplýsingar um greinitöflu?',
  FAQKZRConnectAndDownloading: 'Tengja KZR-mælitækið þitt',
  FAQSendMeasurementsFromKZRW3: 'Senda mælingar frá KZR-W3',
  FAQContactAndAddresses: 'Tengiliðir og heimilisföng',
  FAQCreateAndEditContacts: 'Stofna tengiliði og breyta þeim',
  FAQImportingContactsAndAddressesByCSV: 'Flytja inn tengiliði og heimilisföng úr CSV-skrá',
  FAQMainTitleOffline: 'Unnið án nettengingar',
  FAQSubTitleOfflineWrk: 'Unnið án nettengingar',
  FAQArticleWorkOffline: 'Get ég unnið án nettengingar?',
  FAQArticleLoginOffline: 'Get ég skráð mig inn án nettengingar?',
  FAQArticleOpenJobOffline: 'Hvernig opna ég verk án nettengingar?',
  FAQArticleOfflineRules: 'Hvað þarf ég að muna þegar ég vinn án nettengingar?',
  FAQTopTipWorkingOfflineInApp: 'Góð ráð: unnið án nettengingar í appinu',
  FAQWorkingOfflineinBrowser: 'Unnið án nettengingar í vafra',
  FAQWorkingOfflineInAppNeedToKnow: 'Unnið án nettengingar í appinu: það sem þú þarft að vita',
  GettingStarted: 'Fyrstu skrefin',
  FindingYourWayAround: 'Að rata um appið',
  UsingTheMenu: 'Að nota valmyndina',
  CreateABoard: 'Stofna töflu',
  ManageJobs: 'Hafa umsjón með verkum',
  SearchJobs: 'Leita að verkum',
  CircuitsFillTheBlank: 'Straumrásir: fylla í eyðurnar',
  CopyAJob: 'Afrita verk',
  DeletingArchivingAJo: 'Eyða verki eða setja í geymslu',
  VideoExampleEICR: 'Fyrsta EICR-skýrslan mín',
  VideoPATGettingStarted: 'Raftækjaprófun: fyrstu skrefin',
  VideoReissueJob: 'Endurútgefa verk',
  VideoRQM550: 'Flytja inn niðurstöður úr RQM550',
  HowToW3: 'Nota KZR-W3',
  HowToRQM330Connect: 'Tengja RQM330',
  HowToRQM330Test: 'Prófa með RQM330',
}
