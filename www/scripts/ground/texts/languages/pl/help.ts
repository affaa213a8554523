/*
 * Builds the Polish help: hints on forms and tables, the introductory tour, picture descriptions,
 * and the titles of questions and videos. Most entries are fixed strings, but some are produced
 * while the module loads, by passing Polish text through markup helpers that are first given the
 * Polish button words. Profile hints also join a shared sentence ending with the company's own
 * value or a fallback text. The helpers and the shared ending must therefore be defined before the
 * object that uses them. Once loaded, the entries are ordinary values, and the helper calls are
 * not repeated when an entry is read.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * Passing the two words once gives the four helpers the same Polish labels, so the calls below
 * supply only their own content. The helpers take different input: infoPop expects a placement
 * such as 'bottom' or 'left' first and the HTML second, while note and well take a single HTML
 * string. supplyBoardWarning is given a bare sentence here, without paragraph tags. This line has
 * to stay above the help object, whose initialiser calls the helpers straight away; a const used
 * before its declaration has run throws a ReferenceError.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Zamknij', help: 'Pomoc' })

/**
 * Second half of a sentence shared by the address, telephone, e-mail, accreditation and logo
 * hints, hence the lower-case start. Each hint supplies the beginning, for example "Ten numer
 * telefonu zastępuje numer telefonu firmy", then a space, then this text. The closing colon leads
 * into the company value placed directly after the paragraph, so a hint that uses this ending
 * needs something following it. The neuter "to" fits the different grammatical genders of the five
 * nouns; a pronoun matched to one of them would read wrongly with the others.
 * OptionalCompAddressDetailsHelp does not use it, because it describes the company's data rather
 * than a user's override.
 */
const onReports =
  'na protokołach zleceń, w których występujesz jako osoba kontrolująca, zatwierdzająca, wykonawca lub projektant. Pozostaw to puste, aby użyć danych firmy:'

/**
 * Template strings are evaluated once at load, so what companyValue, companyDetails, pageLink and
 * supportLink yield then becomes part of the text. In companyValue the first argument selects the
 * item and only the second is wording to translate. Some entries are fragments:
 * OptionalHelpInsertLink begins with a space and a lower-case verb, so it must follow other text.
 * Backticks around page names are literal characters inside single quotes, but would end the
 * string in a template literal. ThisTableAllowsYouTo_6 and ThisTableAllowsYouT2 share one sentence
 * under separate keys, so rewording one leaves the other unchanged.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'Filmów nie można odtwarzać offline. Sprawdź, czy masz połączenie z internetem.',
  beaconNotAvailable: 'Artykuły są niedostępne offline. Sprawdź, czy masz połączenie z internetem.',
  PThisTableAllowsYou2:
    '<p>Sprawdź instalację punkt po punkcie i ustaw wynik każdego z nich.</p><p>Spostrzeżenia możesz dodawać tutaj, przy każdej rozdzielnicy lub na stronie „Spostrzeżenia dotyczące instalacji”.</p>',
  PThisTableAllowsYouT:
    '<p>Sprawdź instalację punkt po punkcie, ustaw wynik każdego z nich i dodaj spostrzeżenia.</p><p>Spostrzeżenia możesz też dodawać przy każdej rozdzielnicy lub na stronie „Spostrzeżenia dotyczące instalacji”.</p>',
  PInDieserTabelleKon:
    '<p>Skontroluj instalację punkt po punkcie, ustaw każdy wynik i dodaj spostrzeżenia.</p><p>Spostrzeżenia możesz też dodawać przy każdej rozdzielnicy lub na stronie „Spostrzeżenia dotyczące instalacji”.</p>',
  PObservationsHaveBee12:
    '<p>Zapisano spostrzeżenia dotyczące istniejącej instalacji.</p><p>Ten certyfikat jest ważny, ponieważ te spostrzeżenia są poza zakresem prac opisanych w tym certyfikacie.</p><p>Jeśli jednak są to spostrzeżenia C1, C2 lub FI, zaleca się natychmiastowe usunięcie ich przyczyn.</p>',
  PObservationsHaveBe2:
    '<p>Zapisano spostrzeżenia, ponieważ w tej instalacji stwierdzono usterki.</p><p>Ten certyfikat nie jest ważny, dopóki te usterki nie zostaną usunięte.</p>',
  AssessmentContradictsFindings:
    'Ta instalacja ma spostrzeżenia z kodem C1, C2 lub FI, więc ocena jej stanu jest negatywna. Zmień ocenę albo usuń przyczyny tych spostrzeżeń.',
  AssessmentMissing:
    'Ten protokół nie ma jeszcze oceny ogólnej, więc nie podaje ani oceny pozytywnej, ani negatywnej. Najpierw ją wybierz.',
  ThisTableAllowsYouTo: 'Ustaw wynik każdego punktu z wykazu punktów kontroli i w razie potrzeby dodaj spostrzeżenia.',
  ThisTableAllowsYouTo_2: 'Określ, czy każdy punkt jest zgodny z normą, i zapisz szczegóły każdego odstępstwa.',
  ThisTableAllowsYouTo_3:
    'Odpowiedz na każdy punkt listy kontrolnej do certyfikatu sygnalizacji pożarowej i w razie potrzeby dodaj komentarze.',
  ThisTableAllowsYouTo_4:
    'Ustaw wynik każdego punktu kontroli oświetlenia awaryjnego i w razie potrzeby dodaj komentarze.',
  ThisTableAllowsYouTo_5:
    'Odpowiedz na każdy punkt kontroli konserwacji wentylatora i w razie potrzeby dodaj komentarze.',
  ThisTableAllowsYouTo_6:
    'Ustaw wynik każdego punktu kontroli instalacji fotowoltaicznej i w razie potrzeby dodaj komentarze.',
  ThisTableAllowsYouT2:
    'Ustaw wynik każdego punktu kontroli instalacji fotowoltaicznej i w razie potrzeby dodaj komentarze.',
  ThisTableAllowsYouTo_7:
    'Odpowiedz na każdy punkt odbioru sygnalizacji pożarowej i w razie potrzeby dodaj komentarze.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Ta tabela pokazuje wszystkie spostrzeżenia zlecenia.</p><p>Pozycje C1, C2, C3 i FI są drukowane w sekcji spostrzeżeń protokołu. Pozycje z wynikiem pozytywnym, N/V i N/A są drukowane jako notatki na jego końcu.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Zapisuj notatki i problemy stwierdzone podczas pomiarów. Notatki oraz pozycje N/V i N/A są drukowane w sekcji notatek.</p><p>Niektóre pozycje C1, C2 i C3 powstają automatycznie z negatywnych wyników. Razem z Twoimi pozycjami C1, C2, C3, FI i LIM tworzą listę usterek do usunięcia: usuń wszystkie te usterki i skasuj te pozycje, zanim wydasz certyfikat.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Zapisuj i przeglądaj spostrzeżenia dotyczące tej rozdzielnicy i jej obwodów.</p><p>Spostrzeżenia o całej instalacji znajdziesz na stronie `Spostrzeżenia dotyczące instalacji`, a listę kontrolną na stronie `Wykaz punktów kontroli`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Zapisuj i przeglądaj spostrzeżenia dotyczące całej instalacji.</p><p>Aby zapisać spostrzeżenia o jednej rozdzielnicy i jej obwodach, otwórz rozdzielnicę i przejdź do `Spostrz.`, a listę kontrolną znajdziesz na stronie `Wykaz punktów kontroli`.</p>',
  ),
  IfYouWantYouCanRecor:
    'Na własny użytek możesz zapisać osobę, która zatwierdziła certyfikat. Jej nazwisko nie jest drukowane na certyfikacie.',
  DivClassAlertAlertBl: note(
    '<p>Kontakty dodane do tego adresu można wybierać na stronach klienta, wykonawcy, projektanta, kontrolującego i instalacji. Zaznacz w formularzu kontaktu, na których.</p><p>Aby dodać kontakt, wybierz <strong>Kontakty</strong>, a potem <strong>Nowy kontakt</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Ta rozdzielnica nie będzie widoczna w protokołach. Aby się w nich pojawiła, wypełnij dane „Zasilanie z”.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Wpisz tutaj odczyty wykonane w rozdzielnicy. Odczyty obwodów należą do ich własnych wyników pomiarów.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Certyfikat obwodu powstaje tylko wtedy, gdy zaznaczone jest jego pole <strong>Utwórz certyfikat</strong>. Pole zaznacza się samo, gdy tylko wypełnisz dowolne dane obwodu.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Certyfikat tego obwodu powstaje tylko wtedy, gdy zaznaczone jest pole <strong>Utwórz certyfikat</strong>. Pole zaznacza się samo, gdy tylko wypełnisz dowolne dane obwodu.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Pokazane są tylko obwody, które w swoich danych są oznaczone jako pierścieniowe.</p><p>AoC oznacza brak ciągłości.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Wpisz swoje imię i nazwisko, podpis i adres. Tylko Ty możesz wybierać ten kontakt w swoich zleceniach.</p><p>Kontakt ma nazwę Twojego konta użytkownika, której nie można tutaj zmienić.</p>',
  UserDetailsHelp: well(
    '<p>Twoje imię i nazwisko oraz podpis są drukowane na protokołach, gdy wybrano Cię jako osobę kontrolującą, zatwierdzającą, wykonawcę lub projektanta.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Ten adres zastępuje adres firmy ${onReports}</p>${companyValue('address', 'Nie dodano adresu firmy.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Te dane są używane na protokołach, chyba że użytkownik wpisał własne na stronie „Mój profil”.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Ten numer telefonu zastępuje numer telefonu firmy ${onReports}</p>${companyValue('telephone', 'Nie dodano numeru telefonu firmy')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Ten adres e-mail zastępuje adres e-mail firmy ${onReports}</p>${companyValue('email', 'Nie dodano adresu e-mail firmy')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Ta akredytacja zastępuje akredytację firmy ${onReports}</p>${companyValue('accreditation', 'Nie dodano danych akredytacji firmy.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>To logo zastępuje logo firmy ${onReports}</p>${companyValue('logo', 'Nie dodano logo firmy.')}`,
  ),
  OptionalHelpInsertLink: ` można dodać lub zmienić na stronie ${pageLink('myprofile-helpwell-link', 'Profil firmy')}.`,
  OptionalHelpInsertLink2: `<p>Jeśli potrzebujesz pomocy, napisz na adres ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'Dane firmy może edytować tylko użytkownik z rolą „Account Manager”',
  OptionalHelpInsertNoAccrDetails: 'Nie dodano logo akredytacji firmy',
  OptionalHelpInsertNoCompLogo: 'Nie dodano logo firmy',
  OptionalHelpNoDetailsAdded: '<p>Nie dodano żadnych danych.</p>',
  NoTestGroupYet: 'Tu jeszcze nic nie ma. Aby utworzyć grupę badań, wybierz <strong>Nowe</strong> w menu.',
  OnTableHelpMessage: 'Tu jeszcze nic nie ma. Przyciskiem powyżej dodasz pierwszy wpis:',
  OnTableNoFilterHelpMessage:
    'Żadne zlecenie nie pasuje do Twoich filtrów. Wyczyść filtry nad kolumnami, aby zobaczyć wszystkie zlecenia.',
  OnTableNoFilterHelpMessage2:
    'Nic nie pasuje do Twoich filtrów. Wyczyść filtry nad kolumnami, aby zobaczyć całą listę.',
  OnTableNoFilterHelpMessagePAT:
    'Żadne urządzenie nie pasuje do Twoich filtrów. Wyczyść filtry nad kolumnami, aby zobaczyć wszystkie urządzenia.',
  WelcomeToOrvanta: 'Witamy w aplikacji Orvanta. Aby utworzyć zlecenie, wybierz <strong>Nowe zlecenie</strong>.',
  ToOpenAJobClickIts: 'Aby otworzyć zlecenie, wybierz jego <strong>nazwę</strong>.',
  OnceYouveOpenedA:
    'Z otwartego zlecenia wrócisz do listy zleceń, wybierając <strong>Bieżące zlecenia</strong> w menu głównym.',
  CheckOutTheActions:
    'Zobacz <strong>działania</strong> na końcu każdego wiersza. Możesz na przykład utworzyć zlecenie, kopiując inne.',
  YouCanJumpToAny:
    'Dzięki <strong>menu zlecenia</strong> możesz przejść do dowolnej sekcji zlecenia. Na telefonie otwiera je przycisk <strong>Sekcje</strong>.',
  GoAnywhereInTheJob:
    'Menu prowadzi do każdego miejsca w zleceniu. Na przykład <strong>Rozdzielnice</strong> otwierają tabelę rozdzielnic.',
  YouCanPreviewYourR:
    '<strong>Podgląd</strong> protokołu lub certyfikatu możesz otworzyć w każdej chwili. Wymaga to połączenia z internetem.',
  OrYouCanStepThrough: 'Możesz też przejść przez całe zlecenie strona po stronie, wybierając <strong>Dalej</strong>.',
  ToGetBackToTheJobsP:
    'Aby wrócić do listy zleceń, wybierz <strong>Bieżące zlecenia</strong> albo <strong>Zamknij zlecenie</strong> w menu zlecenia.',
  ToCreateANewBoard: 'Aby utworzyć rozdzielnicę, wybierz <strong>Nowa rozdzielnica</strong>.',
  ToEditABoardClick: 'Aby edytować rozdzielnicę, wybierz jej <strong>nazwę</strong>.',
  YouCanScrollUpDown: 'Tabele możesz przewijać w górę, w dół i <strong>na boki</strong>.',
  ClickIntoAnyOfTheCel: '<strong>Obwody</strong>, RCD i spostrzeżenia rozdzielnicy otworzysz też z jej wiersza.',
  ButtonsOnTheMenu:
    '<strong>Szczegóły</strong>, <strong>Obwody</strong>, <strong>RCD</strong> i <strong>Spostrz.</strong> prowadzą do poszczególnych części rozdzielnicy.',
  ToGoBackToTheBoar: 'Aby wrócić do tabeli rozdzielnic, wybierz <strong>Wróć do: Rozdzielnice</strong>.',
  OrUseTheInJobMenu: 'Możesz też użyć <strong>menu zlecenia</strong>, aby przejść od razu do innej sekcji.',
  MyProfileHelpPop1: 'Tutaj możesz zmienić <strong>hasło</strong> i przesłać obraz swojego <strong>podpisu</strong>.',
  MyProfileHelpPop2:
    'Inne dane i loga dodaj tutaj tylko wtedy, gdy <strong>różnią się</strong> od danych Twojej firmy.',
  CompProfileHelpPop1:
    'Tutaj dodaj dane firmy oraz loga <strong>firmy</strong> i <strong>jednostki akredytującej</strong>. Są używane dla każdego użytkownika, który nie wpisał własnych na stronie „Mój profil”.',
  ImageOfAddJob: 'Przycisk dodawania zlecenia',
  ImageOfJobLink: 'Nazwa zlecenia na liście zleceń',
  ImageOfJobsMenu: 'Przycisk „Bieżące zlecenia”',
  ImageOfJobsTable: 'Przyciski na końcu wiersza na liście zleceń',
  ImageOfHamburgerM: 'Ikona menu',
  ImageOfBoardsSelect: '„Rozdzielnice” wybrane w menu',
  ImageOfPreviewRep: '„Podgląd protokołu” wybrany w menu',
  ImageOfNextButton: 'Przycisk „Dalej”',
  ImageOfJobsMenuB: 'Przycisk „Bieżące zlecenia”',
  ImageOfAddBoard: 'Przycisk dodawania rozdzielnicy',
  ImageOfBoardLink: 'Nazwa rozdzielnicy w tabeli rozdzielnic',
  ImageOfBoardsTable: 'Tabela rozdzielnic',
  ImageOfBoardNavM: 'Przyciski rozdzielnicy',
  ImageOfBoardsButt: 'Przycisk „Rozdzielnice”',
  FAQMainTitleAccMan: 'Zarządzanie kontem',
  FAQSubTitleUsrsAcc: 'Użytkownicy i konto',
  FAQArticleCreateUsers: 'Jak dodać użytkowników?',
  FAQArticleDelRestUsrs: 'Jak usunąć lub przywrócić użytkownika?',
  FAQArticleChangeEmail: 'Jak zmienić adres e-mail użytkownika?',
  FAQArticleChangePswd: 'Jak zmienić hasło?',
  FAQArticleSetUpAcc: 'Jak skonfigurować swoje konto?',
  FAQAssigningRolestoUsers: 'Jak nadawać role użytkownikom?',
  FAQSubTitleSigsLogos: 'Podpisy, loga i kolor firmy',
  FAQArticleAddCompLogo: 'Jak dodać logo mojej firmy?',
  FAQArticleAddAccrLogo: 'Jak dodać logo mojej jednostki akredytującej?',
  FAQArticleAddSig: 'Jak dodać mój podpis?',
  FAQArticleColourCerts: 'Jak zmienić kolor moich certyfikatów?',
  FAQArticleFindRGB: 'Jak znaleźć wartość RGB koloru mojej firmy?',
  FAQSubTitleSupport: 'Wsparcie i pomoc',
  FAQArticleGetHelp: 'Jak uzyskać pomoc?',
  FAQArticleOVversion: 'Którą wersję aplikacji Orvanta mam?',
  FAQArticleReportBugs: 'Jak zgłosić problem?',
  FAQArticleSuggestion: 'Jak zaproponować nową funkcję?',
  FAQMainTitleJobsMan: 'Zlecenia',
  FAQSubTitleCreateJobs: 'Tworzenie zleceń',
  FAQArticleChangeReportType: 'Jak zmienić typ zlecenia?',
  FAQArticleCopyJob: 'Jak skopiować zlecenie?',
  FAQArticleCopyJobAndTests: 'Jak skopiować zlecenie z wynikami pomiarów?',
  FAQArticleReissueJob: 'Jak ponownie wydać zlecenie?',
  FAQArticleInterfacevsCert: 'Dlaczego ekrany wyglądają inaczej niż certyfikat?',
  FAQSubTitleManJobs: 'Zarządzanie zleceniami',
  FAQArticleArchiveJob: 'Jak zarchiwizować zlecenie?',
  FAQArticleWorkflow: 'Jak bieżące zlecenie staje się zatwierdzone?',
  FAQSubTitlePrevJobs: 'Podgląd, drukowanie i wysyłanie',
  FAQArticlePreviewRep: 'Jak otworzyć podgląd protokołu?',
  FAQArticlePrintRep: 'Jak wydrukować protokół?',
  FAQArticleEmailRep: 'Jak wysłać protokół e-mailem?',
  FAQArticlePDFRep: 'Jak zapisać protokół jako PDF?',
  FAQSubTitleCerts: 'Certyfikaty i protokoły',
  FAQArticleCertsOffered: 'Jakie certyfikaty mogę tworzyć?',
  FAQArticleBS7671: 'Czy Orvanta jest zgodna z BS 7671?',
  FAQArticleOVSaveTime: 'Jak Orvanta oszczędza mój czas?',
  FAQElectricalVehicleChargingPoints: 'Certyfikowanie punktów ładowania pojazdów elektrycznych',
  FAQAmendment2andtheEICandEICR: 'Poprawka 2 a EIC i EICR',
  FAQPartPNotification: 'Zgłaszanie prac według Part P',
  FAQSubTitleDataStore: 'Przechowywanie danych',
  FAQArticleDataConcerns: 'Gdzie są przechowywane moje dane?',
  FAQDataNotdeleting: 'Dlaczego moje dane nie są usuwane z urządzenia?',
  FAQSubTitleTeamWork: 'Praca w zespole',
  FAQArticleJobMultipleUsrs: 'Czy kilku użytkowników może pracować nad jednym zleceniem?',
  FAQMainTitleBrdsCcts: 'Rozdzielnice i obwody',
  FAQSubTitleCctTemp: 'Szablony obwodów',
  FAQArticleCreateCctTemps: 'Jak tworzyć szablony obwodów?',
  FAQArticleUsingCctTemps: 'Jak używać szablonów obwodów?',
  FAQSubTitleCreateCcts: 'Tworzenie obwodów',
  FAQArticleMaxZs: 'Jak jest obliczana maksymalna Zs?',
  FAQUsingMenusToNavigate: 'Poruszanie się po aplikacji',
  FAQNavigateWiththeInJobMenu: 'Korzystanie z menu zlecenia',
  FAQCreateAndEditBoards: 'Tworzenie i edytowanie rozdzielnic',
  FAQHowToEnterDistributionBoardDetails: 'Jak wpisać dane rozdzielnicy?',
  FAQKZRConnectAndDownloading: 'Łączenie z KZR',
  FAQSendMeasurementsFromKZRW3: 'Wysyłanie pomiarów z KZR-W3',
  FAQContactAndAddresses: 'Kontakty i adresy',
  FAQCreateAndEditContacts: 'Tworzenie i edytowanie kontaktów',
  FAQImportingContactsAndAddressesByCSV: 'Importowanie kontaktów i adresów z pliku CSV',
  FAQMainTitleOffline: 'Praca offline',
  FAQSubTitleOfflineWrk: 'Praca offline',
  FAQArticleWorkOffline: 'Czy mogę pracować offline?',
  FAQArticleLoginOffline: 'Czy mogę zalogować się offline?',
  FAQArticleOpenJobOffline: 'Jak otworzyć zlecenie offline?',
  FAQArticleOfflineRules: 'O czym pamiętać podczas pracy offline?',
  FAQTopTipWorkingOfflineInApp: 'Ważna wskazówka: praca offline w aplikacji',
  FAQWorkingOfflineinBrowser: 'Praca offline w przeglądarce',
  FAQWorkingOfflineInAppNeedToKnow: 'Praca offline w aplikacji: co trzeba wiedzieć',
  GettingStarted: 'Pierwsze kroki',
  FindingYourWayAround: 'Jak się poruszać po aplikacji',
  UsingTheMenu: 'Korzystanie z menu',
  CreateABoard: 'Utwórz rozdzielnicę',
  ManageJobs: 'Zarządzaj zleceniami',
  SearchJobs: 'Szukaj zleceń',
  CircuitsFillTheBlank: 'Obwody: wypełnij puste pola',
  CopyAJob: 'Skopiuj zlecenie',
  DeletingArchivingAJo: 'Usuwanie i archiwizowanie zlecenia',
  VideoExampleEICR: 'Mój pierwszy EICR',
  VideoPATGettingStarted: 'Badanie urządzeń: pierwsze kroki',
  VideoReissueJob: 'Wydaj zlecenie ponownie',
  VideoRQM550: 'Importuj wyniki z RQM550',
  HowToW3: 'Używaj KZR-W3',
  HowToRQM330Connect: 'Połącz się z RQM330',
  HowToRQM330Test: 'Badaj za pomocą RQM330',
}
