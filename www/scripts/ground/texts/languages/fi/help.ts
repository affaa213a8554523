/*
 * Supplies the Finnish help: page hints, pop-ups, the getting-started tour, image descriptions,
 * and titles of help articles and videos. Plain entries are bare strings, while others are
 * assembled once, as the module loads, by the imported markup helpers. The notice helpers are
 * first bound to their Finnish button words, then a shared sentence ending is defined, and the
 * exported object uses both. Its type comes from the shared dictionary, so keys are the contract
 * with callers and just the values are free to be reworded. Several keys resemble the start of an
 * English text or markup, yet the value alone decides what is shown.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * Binds the Finnish words for close and help once, so the calls below pass just their own content;
 * infoPop also takes a side, 'bottom' or 'left', as its first argument. This has to run before the
 * help object is built, because that object calls these helpers while its properties are
 * evaluated, not later when a text is read. Moving it below would throw a ReferenceError at load.
 * The results are stored as finished values, so changing the two words here reaches the notices
 * built through these helpers and leaves the plain strings in the object as they are.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Sulje', help: 'Ohje' })

/**
 * Second half of a sentence shared by the address, phone, email, accreditation and logo hints,
 * which is why it starts in lower case. For the logo, 'Tämä logo korvaa yrityksen logon' plus this
 * text says that the user's logo replaces the company's in reports for jobs where the user is
 * inspector, approver, constructor or designer, and that leaving it empty uses the company's
 * details. The closing colon introduces the companyValue output placed straight after the
 * paragraph, so keep it last. Each caller supplies the space before it. The company details hint
 * has its own sentence, since nothing is being replaced there.
 */
const onReports =
  'niiden töiden raporteissa, joissa olet tarkastaja, hyväksyjä, rakentaja tai suunnittelija. Jätä tyhjäksi, jos haluat käyttää yrityksen tietoja:'

/**
 * Values mix plain text with HTML, so a text holding paragraph or bold tags must be inserted as
 * markup, or the tags show up as words. Backticks inside the infoPop texts are literal characters
 * in single-quoted strings; switching those to template literals would end the string early.
 * companyValue receives a field name and the Finnish sentence saying that this detail has not been
 * added. OptionalHelpInsertLink opens with a space and a dash because it continues another
 * sentence. Some keys share identical wording, such as ThisTableAllowsYouTo_6 and
 * ThisTableAllowsYouT2, so a rewording meant for both needs two edits.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'Videoita ei voi katsoa offline-tilassa. Varmista, että sinulla on internetyhteys.',
  beaconNotAvailable: 'Artikkelit eivät ole saatavilla offline-tilassa. Varmista, että sinulla on internetyhteys.',
  PThisTableAllowsYou2:
    '<p>Käy asennus läpi kohta kohdalta ja aseta jokaiselle arvio.</p><p>Voit lisätä havaintoja täällä, jokaisessa keskuksessa tai Asennushavainnot-sivulla.</p>',
  PThisTableAllowsYouT:
    '<p>Käy asennus läpi kohta kohdalta, aseta jokaiselle arvio ja lisää havaintoja.</p><p>Voit lisätä havaintoja myös jokaisessa keskuksessa tai Asennushavainnot-sivulla.</p>',
  PInDieserTabelleKon:
    '<p>Tarkasta asennus kohta kohdalta, aseta jokaiselle arvio ja lisää havaintoja.</p><p>Voit lisätä havaintoja myös jokaisessa keskuksessa tai Asennushavainnot-sivulla.</p>',
  PObservationsHaveBee12:
    '<p>Olemassa olevasta asennuksesta on kirjattu havaintoja.</p><p>Tämä todistus on voimassa, koska nämä havainnot eivät kuulu tähän todistukseen kirjatun työn laajuuteen.</p><p>Jos havainnot ovat kuitenkin C1-, C2- tai FI-havaintoja, suosittelemme korjaamaan ne heti.</p>',
  PObservationsHaveBe2:
    '<p>Havaintoja on kirjattu, koska olet löytänyt tästä asennuksesta vikoja.</p><p>Tämä todistus ei ole voimassa, ennen kuin viat on korjattu.</p>',
  AssessmentContradictsFindings:
    'Tässä asennuksessa on havaintoja, joiden koodi on C1, C2 tai FI, joten sen kunto on ”Ei kunnossa”. Muuta kokonaisarviota, tai korjaa viat ja poista havainnot.',
  AssessmentMissing:
    'Tässä raportissa ei ole vielä kokonaisarviota, joten siinä ei lue ”Kunnossa” eikä ”Ei kunnossa”. Valitse ensin jompikumpi.',
  ThisTableAllowsYouTo: 'Aseta arvio jokaiselle tarkastusluettelon kohdalle ja lisää tarvittaessa havaintoja.',
  ThisTableAllowsYouTo_2:
    'Aseta jokaiselle kohdalle, onko se standardin mukainen, ja kirjaa mahdollisen poikkeaman tiedot.',
  ThisTableAllowsYouTo_3:
    'Vastaa jokaiseen paloilmoittimen todistuksen tarkistuslistan kohtaan ja lisää tarvittaessa kommentteja.',
  ThisTableAllowsYouTo_4:
    'Aseta arvio jokaiselle turvavalaistuksen tarkastuksen kohdalle ja lisää tarvittaessa kommentteja.',
  ThisTableAllowsYouTo_5: 'Vastaa jokaiseen puhaltimen huoltotarkastuksen kohtaan ja lisää tarvittaessa kommentteja.',
  ThisTableAllowsYouTo_6:
    'Aseta arvio jokaiselle aurinkosähkön tarkastuksen kohdalle ja lisää tarvittaessa kommentteja.',
  ThisTableAllowsYouT2: 'Aseta arvio jokaiselle aurinkosähkön tarkastuksen kohdalle ja lisää tarvittaessa kommentteja.',
  ThisTableAllowsYouTo_7: 'Vastaa jokaiseen paloilmoittimen vastaanoton kohtaan ja lisää tarvittaessa kommentteja.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Tässä taulukossa näkyvät kaikki työn havainnot.</p><p>C1-, C2-, C3- ja FI-kohdat tulostetaan raportin havainto-osioon. Hyväksytyt, N/V- ja N/A-kohdat tulostetaan muistiinpanoina raportin loppuun.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Kirjaa muistiinpanot ja ongelmat, joita löydät testatessasi. Muistiinpanot sekä N/V- ja N/A-kohdat tulostetaan muistiinpano-osioon.</p><p>Osa C1-, C2- ja C3-kohdista syntyy automaattisesti hylätyistä arvoista. Yhdessä omien C1-, C2-, C3-, FI- ja LIM-kohtiesi kanssa ne muodostavat puuteluettelon: korjaa ja poista ne kaikki, ennen kuin annat todistuksen.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Kirjaa ja katsele tämän keskuksen ja sen piirien havaintoja.</p><p>Koko asennuksen havainnot ovat kohdassa `Asennushavainnot` ja tarkistuslista kohdassa `Tarkastusluettelo`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Kirjaa ja katsele koko asennuksen havaintoja.</p><p>Yhden keskuksen ja sen piirien havainnot löydät avaamalla keskuksen ja siirtymällä kohtaan `Hav.`, tarkistuslistan kohdasta `Tarkastusluettelo`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Voit kirjata omaa arkistoasi varten henkilön, joka hyväksyi todistuksen. Nimeä ei tulosteta todistukseen.',
  DivClassAlertAlertBl: note(
    '<p>Tähän osoitteeseen lisäämäsi yhteystiedot voi valita asiakkaan, rakentajan, suunnittelijan, tarkastajan ja asennuksen sivuilla. Valitse sivut yhteystietolomakkeen ruuduista.</p><p>Lisää yhteystieto valitsemalla <strong>Näytä yhteystiedot</strong> ja sitten <strong>Uusi</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Tämä keskus ei näy raporteissa. Jos haluat sen näkyvän, täytä tiedot kohdassa ”Mistä syötetään”.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Kirjaa tähän keskuksella mittaamasi lukemat. Piirien lukemat kuuluvat niiden omiin testituloksiin.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Piiristä luodaan todistus vain, kun sen ruutu <strong>Luo todistus</strong> on valittu. Ruutu valitaan heti, kun täytät jonkin piirin tiedoista.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Tästä piiristä luodaan todistus vain, kun ruutu <strong>Luo todistus</strong> on valittu. Ruutu valitaan heti, kun täytät jonkin piirin tiedoista.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Tässä näkyvät vain piirit, jotka on merkitty tiedoissaan rengaspiireiksi.</p><p>AoC tarkoittaa jatkuvuuden puuttumista.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Täytä nimesi, allekirjoituksesi ja osoitteesi. Vain sinä voit valita tämän yhteystiedon töissäsi.</p><p>Yhteystiedolla on käyttäjätilisi nimi, jota ei voi muuttaa täällä.</p>',
  UserDetailsHelp: well(
    '<p>Nimesi ja allekirjoituksesi tulostetaan raportteihin, kun sinut on valittu tarkastajaksi, hyväksyjäksi, rakentajaksi tai suunnittelijaksi.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Tämä osoite korvaa yrityksen osoitteen ${onReports}</p>${companyValue('address', 'Yrityksen osoitetta ei ole lisätty.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Näitä tietoja käytetään raporteissa, ellei käyttäjä ole antanut omia tietojaan kohdassa Oma profiili.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Tämä puhelinnumero korvaa yrityksen numeron ${onReports}</p>${companyValue('telephone', 'Yrityksen puhelinnumeroa ei ole lisätty')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Tämä sähköpostiosoite korvaa yrityksen sähköpostiosoitteen ${onReports}</p>${companyValue('email', 'Yrityksen sähköpostia ei ole lisätty')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Tämä akkreditointi korvaa yrityksen akkreditoinnin ${onReports}</p>${companyValue('accreditation', 'Yrityksen akkreditointitietoja ei ole lisätty.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Tämä logo korvaa yrityksen logon ${onReports}</p>${companyValue('logo', 'Yrityksen logoa ei ole lisätty.')}`,
  ),
  OptionalHelpInsertLink: ` – lisää tai muokkaa sivulla ${pageLink('myprofile-helpwell-link', 'Yrityksen profiili')}.`,
  OptionalHelpInsertLink2: `<p>Jos tarvitset apua, kirjoita osoitteeseen ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Vain Account Manager voi muokata yrityksen tietoja',
  OptionalHelpInsertNoAccrDetails: 'Yrityksen akkreditointilogoa ei ole lisätty',
  OptionalHelpInsertNoCompLogo: 'Yrityksen logoa ei ole lisätty',
  OptionalHelpNoDetailsAdded: '<p>Tietoja ei ole lisätty.</p>',
  NoTestGroupYet: 'Täällä ei ole vielä mitään. Luo testiryhmä valitsemalla valikosta <strong>Uusi</strong>.',
  OnTableHelpMessage: 'Täällä ei ole vielä mitään. Lisää yllä olevalla painikkeella ensimmäinen:',
  OnTableNoFilterHelpMessage:
    'Mikään työ ei vastaa suodattimiasi. Näet kaikki työt tyhjentämällä sarakkeiden yläpuolella olevat suodattimet.',
  OnTableNoFilterHelpMessage2:
    'Mikään ei vastaa suodattimiasi. Näet koko luettelon tyhjentämällä sarakkeiden yläpuolella olevat suodattimet.',
  OnTableNoFilterHelpMessagePAT:
    'Mikään laite ei vastaa suodattimiasi. Näet kaikki laitteet tyhjentämällä sarakkeiden yläpuolella olevat suodattimet.',
  WelcomeToOrvanta: 'Tervetuloa Orvantaan. Luo työ valitsemalla <strong>Uusi työ</strong>.',
  ToOpenAJobClickIts: 'Avaa työ valitsemalla sen <strong>nimi</strong>.',
  OnceYouveOpenedA:
    'Kun olet avannut työn, pääset takaisin työluetteloon päävalikon kohdasta <strong>Nykyiset työt</strong>.',
  CheckOutTheActions:
    'Katso <strong>toiminnot</strong> jokaisen rivin lopussa. Voit esimerkiksi luoda työn kopioimalla toisen.',
  YouCanJumpToAny:
    'Voit siirtyä mihin tahansa työn osioon <strong>työn valikosta</strong>. Puhelimessa sen avaa <strong>Osiot</strong>.',
  GoAnywhereInTheJob: 'Valikosta pääset kaikkialle työssä. Esimerkiksi <strong>Keskukset</strong> avaa keskustaulukon.',
  YouCanPreviewYourR:
    'Voit <strong>esikatsella</strong> raporttia tai todistusta milloin tahansa. Tämä vaatii internetyhteyden.',
  OrYouCanStepThrough: 'Voit myös käydä koko työn läpi sivu sivulta painikkeella <strong>Seuraava</strong>.',
  ToGetBackToTheJobsP:
    'Pääset takaisin työluetteloon valitsemalla <strong>Nykyiset työt</strong> tai työn valikosta <strong>Sulje työ</strong>.',
  ToCreateANewBoard: 'Luo keskus valitsemalla <strong>Uusi keskus</strong>.',
  ToEditABoardClick: 'Muokkaa keskusta valitsemalla sen <strong>nimi</strong>.',
  YouCanScrollUpDown: 'Taulukoita voi vierittää ylös, alas ja <strong>sivuttain</strong>.',
  ClickIntoAnyOfTheCel: 'Myös keskuksen <strong>piirit</strong>, RCD:t ja havainnot avautuvat sen riviltä.',
  ButtonsOnTheMenu:
    '<strong>Tiedot</strong>, <strong>Piirit</strong>, <strong>RCD:t</strong> ja <strong>Hav.</strong> vievät keskuksen eri osiin.',
  ToGoBackToTheBoar: 'Palaa keskustaulukkoon valitsemalla <strong>Takaisin: Keskukset</strong>.',
  OrUseTheInJobMenu: 'Tai siirry suoraan toiseen osioon <strong>työn valikosta</strong>.',
  MyProfileHelpPop1:
    'Täällä voit vaihtaa <strong>salasanasi</strong> ja ladata kuvan <strong>allekirjoituksestasi</strong>.',
  MyProfileHelpPop2:
    'Lisää muita tietoja ja logoja tähän vain, jos ne ovat <strong>erilaiset</strong> kuin yritykselläsi.',
  CompProfileHelpPop1:
    'Lisää tähän yrityksesi tiedot sekä <strong>yrityksesi</strong> ja <strong>akkreditointielimen</strong> logot. Niitä käytetään kaikille käyttäjille, jotka eivät ole antaneet omia tietojaan kohdassa Oma profiili.',
  ImageOfAddJob: 'Uuden työn painike',
  ImageOfJobLink: 'Työn nimi työluettelossa',
  ImageOfJobsMenu: 'Nykyiset työt -painike',
  ImageOfJobsTable: 'Painikkeet työluettelon rivin lopussa',
  ImageOfHamburgerM: 'Valikkokuvake',
  ImageOfBoardsSelect: 'Keskukset valittuna valikossa',
  ImageOfPreviewRep: 'Raportin esikatselu valittuna valikossa',
  ImageOfNextButton: 'Seuraava-painike',
  ImageOfJobsMenuB: 'Nykyiset työt -painike',
  ImageOfAddBoard: 'Uuden keskuksen painike',
  ImageOfBoardLink: 'Keskuksen nimi keskustaulukossa',
  ImageOfBoardsTable: 'Keskustaulukko',
  ImageOfBoardNavM: 'Keskuksen painikkeet',
  ImageOfBoardsButt: 'Keskukset-painike',
  FAQMainTitleAccMan: 'Tilin hallinta',
  FAQSubTitleUsrsAcc: 'Käyttäjät ja tili',
  FAQArticleCreateUsers: 'Miten luon käyttäjiä?',
  FAQArticleDelRestUsrs: 'Miten poistan tai palautan käyttäjän?',
  FAQArticleChangeEmail: 'Miten vaihdan käyttäjän sähköpostiosoitteen?',
  FAQArticleChangePswd: 'Miten vaihdan salasanan?',
  FAQArticleSetUpAcc: 'Miten otan tilini käyttöön?',
  FAQAssigningRolestoUsers: 'Miten annan käyttäjille rooleja?',
  FAQSubTitleSigsLogos: 'Allekirjoitukset, logot ja yrityksen väri',
  FAQArticleAddCompLogo: 'Miten lisään yritykseni logon?',
  FAQArticleAddAccrLogo: 'Miten lisään akkreditointielimeni logon?',
  FAQArticleAddSig: 'Miten lisään allekirjoitukseni?',
  FAQArticleColourCerts: 'Miten vaihdan todistusteni värin?',
  FAQArticleFindRGB: 'Mistä löydän yritykseni värin RGB-arvon?',
  FAQSubTitleSupport: 'Tuki ja neuvonta',
  FAQArticleGetHelp: 'Miten saan apua?',
  FAQArticleOVversion: 'Mikä Orvantan versio minulla on?',
  FAQArticleReportBugs: 'Miten ilmoitan ongelmasta?',
  FAQArticleSuggestion: 'Miten ehdotan uutta toimintoa?',
  FAQMainTitleJobsMan: 'Työt',
  FAQSubTitleCreateJobs: 'Töiden luominen',
  FAQArticleChangeReportType: 'Miten vaihdan työn tyypin?',
  FAQArticleCopyJob: 'Miten kopioin työn?',
  FAQArticleCopyJobAndTests: 'Miten kopioin työn testituloksineen?',
  FAQArticleReissueJob: 'Miten luon työstä uuden version?',
  FAQArticleInterfacevsCert: 'Miksi sivut näyttävät erilaisilta kuin todistus?',
  FAQSubTitleManJobs: 'Töiden hallinta',
  FAQArticleArchiveJob: 'Miten arkistoin työn?',
  FAQArticleWorkflow: 'Miten nykyisestä työstä tulee hyväksytty?',
  FAQSubTitlePrevJobs: 'Esikatselu, tulostaminen ja lähettäminen',
  FAQArticlePreviewRep: 'Miten esikatselen raporttia?',
  FAQArticlePrintRep: 'Miten tulostan raportin?',
  FAQArticleEmailRep: 'Miten lähetän raportin sähköpostilla?',
  FAQArticlePDFRep: 'Miten tallennan raportin PDF-tiedostona?',
  FAQSubTitleCerts: 'Todistukset ja raportit',
  FAQArticleCertsOffered: 'Mitä todistuksia voin luoda?',
  FAQArticleBS7671: 'Onko Orvanta standardin BS 7671 mukainen?',
  FAQArticleOVSaveTime: 'Miten Orvanta säästää aikaani?',
  FAQElectricalVehicleChargingPoints: 'Sähköautojen latauspisteiden todistukset',
  FAQAmendment2andtheEICandEICR: 'Muutos 2 sekä EIC ja EICR',
  FAQPartPNotification: 'Töiden ilmoittaminen Part P:n mukaan',
  FAQSubTitleDataStore: 'Tietojen tallennus',
  FAQArticleDataConcerns: 'Minne tietoni tallennetaan?',
  FAQDataNotdeleting: 'Miksi tietojani ei poisteta laitteelta?',
  FAQSubTitleTeamWork: 'Työskentely tiiminä',
  FAQArticleJobMultipleUsrs: 'Voivatko useat käyttäjät tehdä samaa työtä?',
  FAQMainTitleBrdsCcts: 'Keskukset ja piirit',
  FAQSubTitleCctTemp: 'Piirimallit',
  FAQArticleCreateCctTemps: 'Miten luon piirimalleja?',
  FAQArticleUsingCctTemps: 'Miten käytän piirimalleja?',
  FAQSubTitleCreateCcts: 'Piirien luominen',
  FAQArticleMaxZs: 'Miten suurin sallittu Zs lasketaan?',
  FAQUsingMenusToNavigate: 'Näin löydät perille',
  FAQNavigateWiththeInJobMenu: 'Työn valikon käyttö',
  FAQCreateAndEditBoards: 'Keskusten luominen ja muokkaaminen',
  FAQHowToEnterDistributionBoardDetails: 'Miten kirjaan jakokeskuksen tiedot?',
  FAQKZRConnectAndDownloading: 'KZR:n yhdistäminen',
  FAQSendMeasurementsFromKZRW3: 'Mittausten lähettäminen KZR-W3:sta',
  FAQContactAndAddresses: 'Yhteystiedot ja osoitteet',
  FAQCreateAndEditContacts: 'Yhteystietojen luominen ja muokkaaminen',
  FAQImportingContactsAndAddressesByCSV: 'Yhteystietojen ja osoitteiden tuonti CSV-tiedostosta',
  FAQMainTitleOffline: 'Offline-työskentely',
  FAQSubTitleOfflineWrk: 'Offline-työskentely',
  FAQArticleWorkOffline: 'Voinko työskennellä offline-tilassa?',
  FAQArticleLoginOffline: 'Voinko kirjautua sisään offline-tilassa?',
  FAQArticleOpenJobOffline: 'Miten avaan työn offline-tilassa?',
  FAQArticleOfflineRules: 'Mitä minun pitää muistaa, kun työskentelen offline-tilassa?',
  FAQTopTipWorkingOfflineInApp: 'Vinkki: offline-työskentely sovelluksessa',
  FAQWorkingOfflineinBrowser: 'Offline-työskentely selaimessa',
  FAQWorkingOfflineInAppNeedToKnow: 'Offline-työskentely sovelluksessa: mitä sinun on hyvä tietää',
  GettingStarted: 'Alkuun pääseminen',
  FindingYourWayAround: 'Näin löydät perille',
  UsingTheMenu: 'Valikon käyttö',
  CreateABoard: 'Luo keskus',
  ManageJobs: 'Hallitse töitä',
  SearchJobs: 'Hae töitä',
  CircuitsFillTheBlank: 'Piirit: täytä tyhjät kentät',
  CopyAJob: 'Kopioi työ',
  DeletingArchivingAJo: 'Työn poistaminen ja arkistointi',
  VideoExampleEICR: 'Ensimmäinen EICR-raporttini',
  VideoPATGettingStarted: 'Laitetestaus: alkuun pääseminen',
  VideoReissueJob: 'Luo työstä uusi versio',
  VideoRQM550: 'Tuo tulokset RQM550:stä',
  HowToW3: 'Käytä KZR-W3:a',
  HowToRQM330Connect: 'Yhdistä RQM330',
  HowToRQM330Test: 'Testaa RQM330:lla',
}
