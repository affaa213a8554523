import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Zatvori', help: 'Pomoć' })

const onReports =
  'na izvješćima za naloge u kojima ste ispitivač, odobravatelj, izvođač ili projektant. Ostavite prazno ako se trebaju koristiti podaci tvrtke:'

export const help: Texts['help'] = {
  videoNotAvailable: 'Videozapisi se ne mogu reproducirati bez interneta. Provjerite imate li internetsku vezu.',
  beaconNotAvailable: 'Članci nisu dostupni bez interneta. Provjerite imate li internetsku vezu.',
  PThisTableAllowsYou2:
    '<p>Prođite instalaciju stavku po stavku i svakoj postavite ocjenu.</p><p>Opažanja možete dodati ovdje, na svakom razdjelniku ili na stranici Opažanja na instalaciji.</p>',
  PThisTableAllowsYouT:
    '<p>Prođite instalaciju stavku po stavku, svakoj postavite ocjenu i dodajte opažanja.</p><p>Opažanja možete dodati i na svakom razdjelniku ili na stranici Opažanja na instalaciji.</p>',
  PInDieserTabelleKon:
    '<p>Provjerite instalaciju stavku po stavku, postavite svaku ocjenu i dodajte opažanja.</p><p>Opažanja možete dodati i na svakom razdjelniku ili na stranici Opažanja na instalaciji.</p>',
  PObservationsHaveBee12:
    '<p>Zabilježena su opažanja na postojećoj instalaciji.</p><p>Ovaj je certifikat valjan jer su ta opažanja izvan opsega radova navedenih u ovom certifikatu.</p><p>Ako su to ipak opažanja C1, C2 ili FI, preporučuje se nedostatke odmah otkloniti.</p>',
  PObservationsHaveBe2:
    '<p>Zabilježena su opažanja jer ste u ovoj instalaciji pronašli nedostatke.</p><p>Ovaj certifikat nije valjan dok se ti nedostaci ne otklone.</p>',
  AssessmentContradictsFindings:
    'Ova instalacija ima opažanja s kodom C1, C2 ili FI, pa njezino stanje ne zadovoljava. Promijenite ocjenu ili otklonite nedostatke.',
  AssessmentMissing:
    'Ovo izvješće još nema ukupnu ocjenu, pa ne navodi ni „Zadovoljava” ni „Ne zadovoljava”. Najprije odaberite jednu.',
  ThisTableAllowsYouTo: 'Postavite ocjenu svake stavke popisa pregleda i po potrebi dodajte opažanja.',
  ThisTableAllowsYouTo_2:
    'Za svaku stavku odredite je li u skladu s normom i zabilježite pojedinosti svakog odstupanja.',
  ThisTableAllowsYouTo_3:
    'Odgovorite na svaku stavku kontrolne liste za certifikat vatrodojave i po potrebi dodajte komentare.',
  ThisTableAllowsYouTo_4: 'Postavite ocjenu svake stavke pregleda sigurnosne rasvjete i po potrebi dodajte komentare.',
  ThisTableAllowsYouTo_5:
    'Odgovorite na svaku stavku pregleda pri održavanju ventilatora i po potrebi dodajte komentare.',
  ThisTableAllowsYouTo_6:
    'Postavite ocjenu svake stavke pregleda fotonaponskog sustava i po potrebi dodajte komentare.',
  ThisTableAllowsYouT2: 'Postavite ocjenu svake stavke pregleda fotonaponskog sustava i po potrebi dodajte komentare.',
  ThisTableAllowsYouTo_7: 'Odgovorite na svaku stavku postupka preuzimanja vatrodojave i po potrebi dodajte komentare.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Ova tablica prikazuje sva opažanja naloga.</p><p>Stavke C1, C2, C3 i FI ispisuju se u odjeljku opažanja u izvješću. Stavke s ocjenom Zadovoljava, N/V i N/A ispisuju se kao napomene na kraju izvješća.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Zabilježite napomene i probleme koje nađete pri ispitivanju. Stavke Napomena, N/V i N/A ispisuju se u odjeljku napomena.</p><p>Neke stavke C1, C2 i C3 nastaju automatski iz vrijednosti koje ne zadovoljavaju. Zajedno s vašim stavkama C1, C2, C3, FI i LIM čine popis nedostataka koje treba otkloniti: sve ih riješite i izbrišite prije nego što izdate certifikat.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Bilježite i pregledavajte opažanja za ovaj razdjelnik i njegove strujne krugove.</p><p>Za cijelu instalaciju otvorite `Opažanja na instalaciji`, a za kontrolnu listu `Lista pregleda`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Bilježite i pregledavajte opažanja za cijelu instalaciju.</p><p>Za pojedini razdjelnik i njegove strujne krugove otvorite razdjelnik i odaberite `Opaž.`, a za kontrolnu listu otvorite `Lista pregleda`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Za vlastitu evidenciju možete zabilježiti osobu koja je odobrila certifikat. Ime se ne ispisuje na certifikatu.',
  DivClassAlertAlertBl: note(
    '<p>Kontakti koje dodate ovoj adresi mogu se odabrati na stranicama za naručitelja, izvođača, projektanta, ispitivača i instalaciju. Na kojima, odredite oznakama u obrascu kontakta.</p><p>Da biste dodali kontakt, odaberite <strong>Prikaži kontakte</strong>, a zatim <strong>Novo</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Ovaj se razdjelnik neće prikazati u izvješćima. Ako želite da se pojavi, popunite podatke „Napaja se iz”.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Ovdje upišite očitanja s razdjelnika. Očitanja strujnih krugova pripadaju njihovim rezultatima ispitivanja.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Certifikat za strujni krug izrađuje se samo ako je označeno <strong>Izradi certifikat</strong>. Oznaka se postavlja čim popunite bilo koji njegov podatak.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Certifikat za ovaj strujni krug izrađuje se samo ako je označeno <strong>Izradi certifikat</strong>. Oznaka se postavlja čim popunite bilo koji njegov podatak.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Ovdje su prikazani samo strujni krugovi koji su u svojim podacima označeni kao prstenasti krajnji strujni krugovi.</p><p>AoC označava prekid vodiča.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Upišite svoje ime, potpis i adresu. Ovaj kontakt u svojim nalozima možete odabrati samo vi.</p><p>Kontakt nosi ime vašeg korisničkog računa, koje se ovdje ne može promijeniti.</p>',
  UserDetailsHelp: well(
    '<p>Vaše ime i potpis ispisuju se na izvješćima ako ste odabrani kao ispitivač, odobravatelj, izvođač ili projektant.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Ova adresa zamjenjuje adresu tvrtke ${onReports}</p>${companyValue('address', 'Adresa tvrtke nije dodana.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Ovi se podaci koriste na izvješćima, osim ako je korisnik na stranici Moj profil upisao vlastite.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Ovaj broj telefona zamjenjuje broj tvrtke ${onReports}</p>${companyValue('telephone', 'Broj telefona tvrtke nije dodan')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Ova adresa e-pošte zamjenjuje adresu e-pošte tvrtke ${onReports}</p>${companyValue('email', 'Adresa e-pošte tvrtke nije dodana')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Ova akreditacija zamjenjuje akreditaciju tvrtke ${onReports}</p>${companyValue('accreditation', 'Podaci o akreditaciji tvrtke nisu dodani.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Ovaj logotip zamjenjuje logotip tvrtke ${onReports}</p>${companyValue('logo', 'Logotip tvrtke nije dodan.')}`,
  ),
  OptionalHelpInsertLink: ` - dodavanje i uređivanje na stranici ${pageLink('myprofile-helpwell-link', 'Profil tvrtke')}.`,
  OptionalHelpInsertLink2: `<p>Ako trebate pomoć, pišite na ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Podatke tvrtke može uređivati samo korisnik s ulogom Account Manager',
  OptionalHelpInsertNoAccrDetails: 'Logotip akreditacije tvrtke nije dodan',
  OptionalHelpInsertNoCompLogo: 'Logotip tvrtke nije dodan',
  OptionalHelpNoDetailsAdded: '<p>Podaci nisu dodani.</p>',
  NoTestGroupYet:
    'Ovdje još nema ničega. Da biste izradili grupu ispitivanja, odaberite <strong>Novo</strong> u izborniku.',
  OnTableHelpMessage: 'Ovdje još nema ničega. Gornjom tipkom dodajte prvi unos:',
  OnTableNoFilterHelpMessage:
    'Nijedan nalog ne odgovara vašim filtrima. Ispraznite filtre iznad stupaca da biste vidjeli sve naloge.',
  OnTableNoFilterHelpMessage2:
    'Ništa ne odgovara vašim filtrima. Ispraznite filtre iznad stupaca da biste vidjeli cijeli popis.',
  OnTableNoFilterHelpMessagePAT:
    'Nijedan uređaj ne odgovara vašim filtrima. Ispraznite filtre iznad stupaca da biste vidjeli sve uređaje.',
  WelcomeToOrvanta: 'Dobro došli u Orvantu. Da biste izradili nalog, odaberite <strong>Novi nalog</strong>.',
  ToOpenAJobClickIts: 'Da biste otvorili nalog, odaberite njegov <strong>naziv</strong>.',
  OnceYouveOpenedA:
    'Kad je nalog otvoren, <strong>Otvoreni nalozi</strong> u glavnom izborniku vraćaju vas na popis naloga.',
  CheckOutTheActions:
    'Pogledajte <strong>radnje</strong> na kraju svakog retka. Nalog možete, na primjer, izraditi kopiranjem postojećeg.',
  YouCanJumpToAny:
    'Na svaki odjeljak naloga možete izravno prijeći u <strong>izborniku naloga</strong>. Na telefonu ga otvaraju <strong>Odjeljci</strong>.',
  GoAnywhereInTheJob:
    'Izbornik vodi bilo kamo u nalogu. Odaberite, na primjer, <strong>Razdjelnici</strong> za tablicu razdjelnika.',
  YouCanPreviewYourR:
    '<strong>Pretpregled</strong> izvješća ili certifikata možete otvoriti u svakom trenutku. Za to je potrebna internetska veza.',
  OrYouCanStepThrough: 'Ili tipkom <strong>Dalje</strong> prođite cijeli nalog stranicu po stranicu.',
  ToGetBackToTheJobsP:
    'Za povratak na popis naloga odaberite <strong>Otvoreni nalozi</strong> ili <strong>Zatvori nalog</strong> u izborniku naloga.',
  ToCreateANewBoard: 'Da biste izradili razdjelnik, odaberite <strong>Novi razdjelnik</strong>.',
  ToEditABoardClick: 'Da biste uredili razdjelnik, odaberite njegov <strong>naziv</strong>.',
  YouCanScrollUpDown: 'Tablice možete pomicati gore, dolje i <strong>u stranu</strong>.',
  ClickIntoAnyOfTheCel:
    '<strong>Strujni krugovi</strong>, RCD-ovi i opažanja razdjelnika otvaraju se i iz njegova retka.',
  ButtonsOnTheMenu:
    '<strong>Detalji</strong>, <strong>Strujni krugovi</strong>, <strong>RCD-ovi</strong> i <strong>Opaž.</strong> vode do pojedinih dijelova razdjelnika.',
  ToGoBackToTheBoar: 'Za povratak na tablicu razdjelnika odaberite <strong>Natrag na: Razdjelnici</strong>.',
  OrUseTheInJobMenu: 'Ili u <strong>izborniku naloga</strong> prijeđite izravno na drugi odjeljak.',
  MyProfileHelpPop1:
    'Ovdje možete promijeniti <strong>lozinku</strong> i prenijeti sliku svojeg <strong>potpisa</strong>.',
  MyProfileHelpPop2:
    'Druge podatke i logotipe dodajte ovdje samo ako se <strong>razlikuju</strong> od podataka i logotipa vaše tvrtke.',
  CompProfileHelpPop1:
    'Ovdje dodajte podatke tvrtke te logotipe <strong>tvrtke</strong> i <strong>akreditacijskog tijela</strong>. Koriste se za sve korisnike koji na stranici Moj profil nisu upisali vlastite.',
  ImageOfAddJob: 'Tipka za dodavanje naloga',
  ImageOfJobLink: 'Naziv naloga na popisu naloga',
  ImageOfJobsMenu: 'Tipka Otvoreni nalozi',
  ImageOfJobsTable: 'Tipke na kraju retka popisa naloga',
  ImageOfHamburgerM: 'Ikona izbornika',
  ImageOfBoardsSelect: 'Razdjelnici odabrani u izborniku',
  ImageOfPreviewRep: 'Pretpregled izvješća odabran u izborniku',
  ImageOfNextButton: 'Tipka Dalje',
  ImageOfJobsMenuB: 'Tipka Otvoreni nalozi',
  ImageOfAddBoard: 'Tipka za dodavanje razdjelnika',
  ImageOfBoardLink: 'Naziv razdjelnika u tablici razdjelnika',
  ImageOfBoardsTable: 'Tablica razdjelnika',
  ImageOfBoardNavM: 'Tipke razdjelnika',
  ImageOfBoardsButt: 'Tipka Razdjelnici',
  FAQMainTitleAccMan: 'Upravljanje računom',
  FAQSubTitleUsrsAcc: 'Korisnici i račun',
  FAQArticleCreateUsers: 'Kako stvoriti korisnike?',
  FAQArticleDelRestUsrs: 'Kako izbrisati ili vratiti korisnika?',
  FAQArticleChangeEmail: 'Kako promijeniti adresu e-pošte korisnika?',
  FAQArticleChangePswd: 'Kako promijeniti lozinku?',
  FAQArticleSetUpAcc: 'Kako postaviti račun?',
  FAQAssigningRolestoUsers: 'Kako korisnicima dodijeliti uloge?',
  FAQSubTitleSigsLogos: 'Potpisi, logotipi i boja tvrtke',
  FAQArticleAddCompLogo: 'Kako dodati logotip tvrtke?',
  FAQArticleAddAccrLogo: 'Kako dodati logotip akreditacijskog tijela?',
  FAQArticleAddSig: 'Kako dodati potpis?',
  FAQArticleColourCerts: 'Kako promijeniti boju certifikata?',
  FAQArticleFindRGB: 'Kako pronaći RGB vrijednost boje tvrtke?',
  FAQSubTitleSupport: 'Podrška',
  FAQArticleGetHelp: 'Kako dobiti pomoć?',
  FAQArticleOVversion: 'Koju verziju Orvante imam?',
  FAQArticleReportBugs: 'Kako prijaviti problem?',
  FAQArticleSuggestion: 'Kako predložiti novu funkciju?',
  FAQMainTitleJobsMan: 'Nalozi',
  FAQSubTitleCreateJobs: 'Izrada naloga',
  FAQArticleChangeReportType: 'Kako promijeniti vrstu naloga?',
  FAQArticleCopyJob: 'Kako kopirati nalog?',
  FAQArticleCopyJobAndTests: 'Kako kopirati nalog s rezultatima ispitivanja?',
  FAQArticleReissueJob: 'Kako ponovno izdati nalog?',
  FAQArticleInterfacevsCert: 'Zašto zasloni izgledaju drukčije od certifikata?',
  FAQSubTitleManJobs: 'Upravljanje nalozima',
  FAQArticleArchiveJob: 'Kako arhivirati nalog?',
  FAQArticleWorkflow: 'Kako nalog iz otvorenog postaje odobren?',
  FAQSubTitlePrevJobs: 'Pretpregled, ispis i slanje',
  FAQArticlePreviewRep: 'Kako otvoriti pretpregled izvješća?',
  FAQArticlePrintRep: 'Kako ispisati izvješće?',
  FAQArticleEmailRep: 'Kako poslati izvješće e-poštom?',
  FAQArticlePDFRep: 'Kako spremiti izvješće kao PDF?',
  FAQSubTitleCerts: 'Certifikati i izvješća',
  FAQArticleCertsOffered: 'Koje certifikate mogu izraditi?',
  FAQArticleBS7671: 'Je li Orvanta u skladu s BS 7671?',
  FAQArticleOVSaveTime: 'Kako mi Orvanta štedi vrijeme?',
  FAQElectricalVehicleChargingPoints: 'Certifikati za punionice električnih vozila',
  FAQAmendment2andtheEICandEICR: 'Amandman 2 te EIC i EICR',
  FAQPartPNotification: 'Prijava radova prema Part P',
  FAQSubTitleDataStore: 'Pohrana podataka',
  FAQArticleDataConcerns: 'Gdje su pohranjeni moji podaci?',
  FAQDataNotdeleting: 'Zašto se moji podaci ne brišu s uređaja?',
  FAQSubTitleTeamWork: 'Timski rad',
  FAQArticleJobMultipleUsrs: 'Može li više korisnika raditi na istom nalogu?',
  FAQMainTitleBrdsCcts: 'Razdjelnici i strujni krugovi',
  FAQSubTitleCctTemp: 'Predlošci strujnih krugova',
  FAQArticleCreateCctTemps: 'Kako izraditi predloške strujnih krugova?',
  FAQArticleUsingCctTemps: 'Kako koristiti predloške strujnih krugova?',
  FAQSubTitleCreateCcts: 'Izrada strujnih krugova',
  FAQArticleMaxZs: 'Kako se određuje najveći Zs?',
  FAQUsingMenusToNavigate: 'Snalaženje u aplikaciji',
  FAQNavigateWiththeInJobMenu: 'Korištenje izbornika naloga',
  FAQCreateAndEditBoards: 'Izrada i uređivanje razdjelnika',
  FAQHowToEnterDistributionBoardDetails: 'Kako upisati podatke o razdjelniku?',
  FAQKZRConnectAndDownloading: 'Povezivanje KZR-a',
  FAQSendMeasurementsFromKZRW3: 'Slanje mjerenja s KZR-W3',
  FAQContactAndAddresses: 'Kontakti i adrese',
  FAQCreateAndEditContacts: 'Izrada i uređivanje kontakata',
  FAQImportingContactsAndAddressesByCSV: 'Uvoz kontakata i adresa iz CSV datoteke',
  FAQMainTitleOffline: 'Rad bez interneta',
  FAQSubTitleOfflineWrk: 'Rad bez interneta',
  FAQArticleWorkOffline: 'Mogu li raditi bez interneta?',
  FAQArticleLoginOffline: 'Mogu li se prijaviti bez interneta?',
  FAQArticleOpenJobOffline: 'Kako otvoriti nalog bez interneta?',
  FAQArticleOfflineRules: 'Na što treba paziti pri radu bez interneta?',
  FAQTopTipWorkingOfflineInApp: 'Savjet: rad bez interneta u aplikaciji',
  FAQWorkingOfflineinBrowser: 'Rad bez interneta u pregledniku',
  FAQWorkingOfflineInAppNeedToKnow: 'Rad bez interneta u aplikaciji: što trebate znati',
  GettingStarted: 'Prvi koraci',
  FindingYourWayAround: 'Snalaženje u aplikaciji',
  UsingTheMenu: 'Korištenje izbornika',
  CreateABoard: 'Izrada razdjelnika',
  ManageJobs: 'Upravljanje nalozima',
  SearchJobs: 'Pretraživanje naloga',
  CircuitsFillTheBlank: 'Strujni krugovi: popunjavanje praznih polja',
  CopyAJob: 'Kopiranje naloga',
  DeletingArchivingAJo: 'Brisanje i arhiviranje naloga',
  VideoExampleEICR: 'Moj prvi EICR',
  VideoPATGettingStarted: 'Ispitivanje uređaja: prvi koraci',
  VideoReissueJob: 'Ponovno izdavanje naloga',
  VideoRQM550: 'Uvoz rezultata s instrumenta RQM550',
  HowToW3: 'Korištenje KZR-W3',
  HowToRQM330Connect: 'Povezivanje RQM330',
  HowToRQM330Test: 'Ispitivanje s RQM330',
}
