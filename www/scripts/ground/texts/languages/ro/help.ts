/*
 * Supplies the Romanian help wording: instructions for checklists, pop-ups, notices, first-steps
 * tips, image descriptions, and titles of help articles and videos. Short texts are plain
 * literals, while longer help is passed through builders that `noticesIn` returns once it has been
 * given the Romanian labels. Sentences about personal details replacing company details share one
 * ending, `onReports`, and have markup from `companyValue` joined on. The object literal is
 * evaluated once, when the module loads, so the builders and the shared ending have to exist
 * before it. What leaves the module is one finished object checked against `Texts['help']`.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * The two labels go in here once, so the calls below pass only their own wording and no call
 * repeats "Închide" or "Ajutor". The builders are taken out by destructuring and then called as
 * bare functions. This line must stay above `help`: its literal calls them during module load, and
 * a `const` read before its declaration throws a ReferenceError. Arguments differ between them:
 * `infoPop` takes a side first, 'bottom' or 'left', and then the HTML; `note` and `well` are given
 * HTML paragraphs; `supplyBoardWarning` is given a bare sentence without a `<p>`.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Închide', help: 'Ajutor' })

/**
 * Ending shared by the address, phone, e-mail, accreditation and logo help. It starts in lower
 * case because each template supplies the beginning and the space before it, and it holds no tags
 * because the template closes the `</p>`. The phone text, for example, becomes "<p>Acest număr de
 * telefon înlocuiește numărul firmei în rapoartele lucrărilor ... datele firmei:</p>". The final
 * colon leads into the `companyValue` output that follows directly, so a text using this ending
 * needs such a value after it. The four roles named here are also listed in `UserDetailsHelp`;
 * change both together.
 */
const onReports =
  'în rapoartele lucrărilor în care sunteți inspector, aprobator, executant sau proiectant. Lăsați câmpul gol pentru a folosi datele firmei:'

/**
 * Values mix plain text with HTML, so keep tags and entities balanced when editing, and keep a
 * text plain if it has no tags now. Backticks around `Obs` or `Listă de inspecție` sit inside
 * single-quoted strings and are ordinary characters, whereas entries containing `${...}` need
 * backtick quoting or the placeholder would be shown literally. `OptionalHelpInsertLink` starts
 * with a space and a dash because it continues a sentence rather than opening one. Near twins
 * differ on purpose: `DivClassAlertAlertB3` speaks of any circuit, `DivClassAlertAlertB4` of this
 * one. Codes such as C1, FI, LIM and N/V stay untranslated within the sentences.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'Videoclipurile nu pot fi redate offline. Asigurați-vă că aveți conexiune la internet.',
  beaconNotAvailable: 'Articolele nu sunt disponibile offline. Asigurați-vă că aveți conexiune la internet.',
  PThisTableAllowsYou2:
    '<p>Parcurgeți instalația punct cu punct și setați rezultatul fiecărui punct.</p><p>Puteți adăuga observații aici, la fiecare tablou sau pe pagina Observații despre instalație.</p>',
  PThisTableAllowsYouT:
    '<p>Parcurgeți instalația punct cu punct, setați rezultatul fiecărui punct și adăugați observații.</p><p>Puteți adăuga observații și la fiecare tablou sau pe pagina Observații despre instalație.</p>',
  PInDieserTabelleKon:
    '<p>Verificați instalația punct cu punct, setați fiecare rezultat și adăugați observații.</p><p>Puteți adăuga observații și la fiecare tablou sau pe pagina Observații despre instalație.</p>',
  PObservationsHaveBee12:
    '<p>Au fost consemnate observații privind instalația existentă.</p><p>Acest certificat este valabil, deoarece aceste observații sunt în afara lucrărilor consemnate în acest certificat.</p><p>Totuși, dacă este vorba de observații C1, C2 sau FI, se recomandă remedierea lor imediată.</p>',
  PObservationsHaveBe2:
    '<p>Au fost consemnate observații, deoarece ați găsit defecte în această instalație.</p><p>Acest certificat nu este valabil până la remedierea acestor defecte.</p>',
  AssessmentContradictsFindings:
    'Această instalație are observații cu codul C1, C2 sau FI, deci starea ei este necorespunzătoare. Modificați evaluarea sau rezolvați observațiile.',
  AssessmentMissing:
    'Acest raport nu are încă o evaluare generală, așa că nu indică nici corespunzător, nici necorespunzător. Alegeți mai întâi una dintre ele.',
  ThisTableAllowsYouTo:
    'Setați rezultatul fiecărui punct din lista de inspecție și adăugați observații unde este nevoie.',
  ThisTableAllowsYouTo_2:
    'Setați dacă fiecare punct este conform cu standardul și consemnați detaliile oricărei abateri.',
  ThisTableAllowsYouTo_3:
    'Răspundeți la fiecare punct al listei de verificare pentru certificatul alarmei de incendiu și adăugați comentarii unde este nevoie.',
  ThisTableAllowsYouTo_4:
    'Setați rezultatul fiecărui punct al inspecției iluminatului de siguranță și adăugați comentarii unde este nevoie.',
  ThisTableAllowsYouTo_5:
    'Răspundeți la fiecare punct al inspecției la întreținerea ventilatorului și adăugați comentarii unde este nevoie.',
  ThisTableAllowsYouTo_6:
    'Setați rezultatul fiecărui punct al inspecției sistemului fotovoltaic și adăugați comentarii unde este nevoie.',
  ThisTableAllowsYouT2:
    'Setați rezultatul fiecărui punct al inspecției sistemului fotovoltaic și adăugați comentarii unde este nevoie.',
  ThisTableAllowsYouTo_7:
    'Răspundeți la fiecare punct al procedurilor de recepție a alarmei de incendiu și adăugați comentarii unde este nevoie.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Acest tabel arată toate observațiile lucrării.</p><p>Punctele C1, C2, C3 și FI se tipăresc în secțiunea de observații a raportului. Punctele Admis, N/V și N/A se tipăresc ca note la sfârșitul acesteia.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Consemnați notele și problemele pe care le constatați în timpul testării. Punctele Notă, N/V și N/A se tipăresc în secțiunea de note.</p><p>Unele puncte C1, C2 și C3 se creează automat din valorile necorespunzătoare. Împreună cu punctele dvs. C1, C2, C3, FI și LIM, ele formează o listă de remedieri: rezolvați-le și ștergeți-le pe toate înainte de a emite certificatul.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Consemnați și vedeți observațiile pentru acest tablou și circuitele lui.</p><p>Pentru întreaga instalație mergeți la `Observații despre instalație`, pentru lista de verificare mergeți la `Listă de inspecție`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Consemnați și vedeți observațiile pentru întreaga instalație.</p><p>Pentru un tablou și circuitele lui deschideți tabloul și mergeți la `Obs`, pentru lista de verificare mergeți la `Listă de inspecție`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Puteți înregistra persoana care a aprobat certificatul pentru evidența dvs. Numele nu se tipărește pe certificat.',
  DivClassAlertAlertBl: note(
    '<p>Contactele pe care le adăugați la această adresă pot fi alese pe paginile pentru client, executant, proiectant, inspector și instalație. Bifați casetele din formularul contactului pentru a alege unde.</p><p>Pentru a adăuga un contact, selectați <strong>Vezi contactele</strong>, apoi <strong>Nou</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Acest tablou nu va apărea în rapoarte. Completați datele de la „Alimentat din” dacă doriți să apară în rapoarte.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Introduceți aici valorile pe care le măsurați la tablou. Valorile măsurate la circuite se introduc la rezultatele testelor acestora.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Pentru un circuit se creează un certificat numai dacă este bifată caseta lui <strong>Creează certificat</strong>. Caseta se bifează imediat ce completați oricare dintre detaliile lui.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Pentru acest circuit se creează un certificat numai dacă este bifată caseta <strong>Creează certificat</strong>. Caseta se bifează imediat ce completați oricare dintre detaliile lui.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Aici apar numai circuitele marcate în detaliile lor ca circuite finale în inel.</p><p>AoC înseamnă lipsa continuității.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Completați numele, semnătura și adresa dvs. Numai dvs. puteți alege acest contact în lucrările dvs.</p><p>Contactul are numele contului dvs. de utilizator, care nu poate fi schimbat aici.</p>',
  UserDetailsHelp: well(
    '<p>Numele și semnătura dvs. se tipăresc pe rapoarte când sunteți ales ca inspector, aprobator, executant sau proiectant.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Această adresă înlocuiește adresa firmei ${onReports}</p>${companyValue('address', 'Adresa firmei nu a fost adăugată.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Aceste date se folosesc în rapoarte dacă utilizatorul nu a introdus propriile date în Profilul meu.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Acest număr de telefon înlocuiește numărul firmei ${onReports}</p>${companyValue('telephone', 'Numărul de telefon al firmei nu a fost adăugat')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Această adresă de e-mail înlocuiește adresa de e-mail a firmei ${onReports}</p>${companyValue('email', 'Adresa de e-mail a firmei nu a fost adăugată')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Această acreditare o înlocuiește pe cea a firmei ${onReports}</p>${companyValue('accreditation', 'Datele de acreditare ale firmei nu au fost adăugate.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Acest logo înlocuiește logoul firmei ${onReports}</p>${companyValue('logo', 'Logoul firmei nu a fost adăugat.')}`,
  ),
  OptionalHelpInsertLink: ` – adăugare și editare pe pagina ${pageLink('myprofile-helpwell-link', 'Profilul firmei')}.`,
  OptionalHelpInsertLink2: `<p>Dacă aveți nevoie de ajutor, scrieți la ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Numai un „Account Manager” poate edita datele firmei',
  OptionalHelpInsertNoAccrDetails: 'Nu a fost adăugat niciun logo de acreditare al firmei',
  OptionalHelpInsertNoCompLogo: 'Nu a fost adăugat niciun logo al firmei',
  OptionalHelpNoDetailsAdded: '<p>Nu au fost adăugate date.</p>',
  NoTestGroupYet: 'Aici nu există încă nimic. Pentru a crea un grup de teste, selectați <strong>Nou</strong> în meniu.',
  OnTableHelpMessage: 'Aici nu există încă nimic. Cu butonul de mai sus adăugați prima înregistrare:',
  OnTableNoFilterHelpMessage:
    'Nicio lucrare nu corespunde filtrelor dvs. Goliți filtrele de deasupra coloanelor pentru a vedea toate lucrările.',
  OnTableNoFilterHelpMessage2:
    'Nimic nu corespunde filtrelor dvs. Goliți filtrele de deasupra coloanelor pentru a vedea întreaga listă.',
  OnTableNoFilterHelpMessagePAT:
    'Niciun aparat nu corespunde filtrelor dvs. Goliți filtrele de deasupra coloanelor pentru a vedea toate aparatele.',
  WelcomeToOrvanta: 'Bun venit la Orvanta. Pentru a crea o lucrare, selectați <strong>Lucrare nouă</strong>.',
  ToOpenAJobClickIts: 'Pentru a deschide o lucrare, selectați <strong>denumirea</strong> ei.',
  OnceYouveOpenedA:
    'După ce ați deschis o lucrare, <strong>Lucrări curente</strong> din meniul principal vă duce înapoi la lista lucrărilor.',
  CheckOutTheActions:
    'Uitați-vă la <strong>acțiunile</strong> de la sfârșitul fiecărui rând. De exemplu, puteți crea o lucrare prin copierea alteia.',
  YouCanJumpToAny:
    'Puteți trece la orice secțiune a unei lucrări cu <strong>meniul lucrării</strong>. Pe telefon, acesta se deschide cu <strong>Secțiuni</strong>.',
  GoAnywhereInTheJob:
    'Meniul vă duce oriunde în lucrare. De exemplu, selectați <strong>Tablouri</strong> pentru tabelul tablourilor.',
  YouCanPreviewYourR:
    'Puteți <strong>previzualiza</strong> oricând raportul sau certificatul. Pentru aceasta este nevoie de conexiune la internet.',
  OrYouCanStepThrough: 'Sau puteți parcurge întreaga lucrare pagină cu pagină cu <strong>Înainte</strong>.',
  ToGetBackToTheJobsP:
    'Pentru a reveni la lista lucrărilor, selectați <strong>Lucrări curente</strong> sau <strong>Închide lucrarea</strong> din meniul lucrării.',
  ToCreateANewBoard: 'Pentru a crea un tablou, selectați <strong>Tablou nou</strong>.',
  ToEditABoardClick: 'Pentru a edita un tablou, selectați <strong>denumirea</strong> lui.',
  YouCanScrollUpDown: 'Puteți derula tabelele în sus, în jos și <strong>lateral</strong>.',
  ClickIntoAnyOfTheCel:
    '<strong>Circuitele</strong>, DDR-urile și observațiile unui tablou se deschid și din rândul lui.',
  ButtonsOnTheMenu:
    '<strong>Detalii</strong>, <strong>Circuite</strong>, <strong>DDR-uri</strong> și <strong>Obs</strong> vă duc la părțile tabloului.',
  ToGoBackToTheBoar: 'Pentru a reveni la tabelul tablourilor, selectați <strong>Înapoi la: Tablouri</strong>.',
  OrUseTheInJobMenu: 'Sau folosiți <strong>meniul lucrării</strong> pentru a trece direct la altă secțiune.',
  MyProfileHelpPop1:
    'Aici vă puteți schimba <strong>parola</strong> și puteți încărca o imagine a <strong>semnăturii</strong> dvs.',
  MyProfileHelpPop2:
    'Adăugați aici alte date și logouri numai dacă sunt <strong>diferite</strong> de cele ale firmei dvs.',
  CompProfileHelpPop1:
    'Adăugați aici datele firmei și logourile <strong>firmei</strong> și ale <strong>organismului de acreditare</strong>. Ele se folosesc pentru fiecare utilizator care nu și-a introdus propriile date în Profilul meu.',
  ImageOfAddJob: 'Butonul pentru adăugarea unei lucrări',
  ImageOfJobLink: 'Denumirea unei lucrări din lista lucrărilor',
  ImageOfJobsMenu: 'Butonul Lucrări curente',
  ImageOfJobsTable: 'Butoanele de la sfârșitul unui rând din lista lucrărilor',
  ImageOfHamburgerM: 'Pictograma meniului',
  ImageOfBoardsSelect: 'Tablouri selectat în meniu',
  ImageOfPreviewRep: 'Previzualizare raport selectat în meniu',
  ImageOfNextButton: 'Butonul Înainte',
  ImageOfJobsMenuB: 'Butonul Lucrări curente',
  ImageOfAddBoard: 'Butonul pentru adăugarea unui tablou',
  ImageOfBoardLink: 'Denumirea unui tablou din tabelul tablourilor',
  ImageOfBoardsTable: 'Tabelul tablourilor',
  ImageOfBoardNavM: 'Butoanele unui tablou',
  ImageOfBoardsButt: 'Butonul Tablouri',
  FAQMainTitleAccMan: 'Administrarea contului',
  FAQSubTitleUsrsAcc: 'Utilizatori și cont',
  FAQArticleCreateUsers: 'Cum creez utilizatori?',
  FAQArticleDelRestUsrs: 'Cum șterg sau restaurez un utilizator?',
  FAQArticleChangeEmail: 'Cum schimb adresa de e-mail a unui utilizator?',
  FAQArticleChangePswd: 'Cum schimb o parolă?',
  FAQArticleSetUpAcc: 'Cum îmi configurez contul?',
  FAQAssigningRolestoUsers: 'Cum atribui roluri utilizatorilor?',
  FAQSubTitleSigsLogos: 'Semnături, logouri și culoarea firmei',
  FAQArticleAddCompLogo: 'Cum adaug logoul firmei mele?',
  FAQArticleAddAccrLogo: 'Cum adaug logoul organismului meu de acreditare?',
  FAQArticleAddSig: 'Cum îmi adaug semnătura?',
  FAQArticleColourCerts: 'Cum schimb culoarea certificatelor mele?',
  FAQArticleFindRGB: 'Cum găsesc valoarea RGB a culorii firmei mele?',
  FAQSubTitleSupport: 'Asistență',
  FAQArticleGetHelp: 'Cum primesc ajutor?',
  FAQArticleOVversion: 'Ce versiune Orvanta am?',
  FAQArticleReportBugs: 'Cum semnalez o problemă?',
  FAQArticleSuggestion: 'Cum propun o funcție nouă?',
  FAQMainTitleJobsMan: 'Lucrări',
  FAQSubTitleCreateJobs: 'Crearea lucrărilor',
  FAQArticleChangeReportType: 'Cum schimb tipul unei lucrări?',
  FAQArticleCopyJob: 'Cum copiez o lucrare?',
  FAQArticleCopyJobAndTests: 'Cum copiez o lucrare împreună cu rezultatele testelor?',
  FAQArticleReissueJob: 'Cum reemit o lucrare?',
  FAQArticleInterfacevsCert: 'De ce arată ecranele altfel decât certificatul?',
  FAQSubTitleManJobs: 'Administrarea lucrărilor',
  FAQArticleArchiveJob: 'Cum arhivez o lucrare?',
  FAQArticleWorkflow: 'Cum trec lucrările de la curente la aprobate?',
  FAQSubTitlePrevJobs: 'Previzualizare, tipărire și trimitere',
  FAQArticlePreviewRep: 'Cum previzualizez un raport?',
  FAQArticlePrintRep: 'Cum tipăresc un raport?',
  FAQArticleEmailRep: 'Cum trimit un raport prin e-mail?',
  FAQArticlePDFRep: 'Cum salvez un raport ca PDF?',
  FAQSubTitleCerts: 'Certificate și rapoarte',
  FAQArticleCertsOffered: 'Ce certificate pot crea?',
  FAQArticleBS7671: 'Este Orvanta conformă cu BS 7671?',
  FAQArticleOVSaveTime: 'Cum îmi economisește timp Orvanta?',
  FAQElectricalVehicleChargingPoints: 'Certificarea punctelor de încărcare pentru vehicule electrice',
  FAQAmendment2andtheEICandEICR: 'Amendamentul 2 și certificatele EIC și EICR',
  FAQPartPNotification: 'Notificarea lucrărilor conform Part P',
  FAQSubTitleDataStore: 'Stocarea datelor',
  FAQArticleDataConcerns: 'Unde sunt stocate datele mele?',
  FAQDataNotdeleting: 'De ce nu se șterg datele mele de pe dispozitiv?',
  FAQSubTitleTeamWork: 'Lucrul în echipă',
  FAQArticleJobMultipleUsrs: 'Pot lucra mai mulți utilizatori la o lucrare?',
  FAQMainTitleBrdsCcts: 'Tablouri și circuite',
  FAQSubTitleCctTemp: 'Șabloane de circuit',
  FAQArticleCreateCctTemps: 'Cum creez șabloane de circuit?',
  FAQArticleUsingCctTemps: 'Cum folosesc șabloanele de circuit?',
  FAQSubTitleCreateCcts: 'Crearea circuitelor',
  FAQArticleMaxZs: 'Cum se determină Zs maximă?',
  FAQUsingMenusToNavigate: 'Orientarea în aplicație',
  FAQNavigateWiththeInJobMenu: 'Folosirea meniului lucrării',
  FAQCreateAndEditBoards: 'Crearea și editarea tablourilor',
  FAQHowToEnterDistributionBoardDetails: 'Cum introduc detaliile unui tablou de distribuție?',
  FAQKZRConnectAndDownloading: 'Conectarea instrumentului KZR',
  FAQSendMeasurementsFromKZRW3: 'Trimiterea măsurărilor de la KZR-W3',
  FAQContactAndAddresses: 'Contacte și adrese',
  FAQCreateAndEditContacts: 'Crearea și editarea contactelor',
  FAQImportingContactsAndAddressesByCSV: 'Importul contactelor și al adreselor dintr-un fișier CSV',
  FAQMainTitleOffline: 'Lucrul offline',
  FAQSubTitleOfflineWrk: 'Lucrul offline',
  FAQArticleWorkOffline: 'Pot lucra offline?',
  FAQArticleLoginOffline: 'Mă pot autentifica offline?',
  FAQArticleOpenJobOffline: 'Cum deschid o lucrare offline?',
  FAQArticleOfflineRules: 'Ce trebuie să știu când lucrez offline?',
  FAQTopTipWorkingOfflineInApp: 'Sfat util: lucrul offline în aplicație',
  FAQWorkingOfflineinBrowser: 'Lucrul offline în browser',
  FAQWorkingOfflineInAppNeedToKnow: 'Lucrul offline în aplicație: ce trebuie să știți',
  GettingStarted: 'Primii pași',
  FindingYourWayAround: 'Orientarea în aplicație',
  UsingTheMenu: 'Folosirea meniului',
  CreateABoard: 'Crearea unui tablou',
  ManageJobs: 'Administrarea lucrărilor',
  SearchJobs: 'Căutarea lucrărilor',
  CircuitsFillTheBlank: 'Circuite: completarea câmpurilor goale',
  CopyAJob: 'Copierea unei lucrări',
  DeletingArchivingAJo: 'Ștergerea și arhivarea unei lucrări',
  VideoExampleEICR: 'Primul meu EICR',
  VideoPATGettingStarted: 'Testarea aparatelor: primii pași',
  VideoReissueJob: 'Reemiterea unei lucrări',
  VideoRQM550: 'Importul rezultatelor din RQM550',
  HowToW3: 'Folosirea instrumentului KZR-W3',
  HowToRQM330Connect: 'Conectarea instrumentului RQM330',
  HowToRQM330Test: 'Testarea cu RQM330',
}
