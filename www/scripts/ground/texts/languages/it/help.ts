/*
 * Builds the Italian help content: guidance beside forms and tables, introductory tips, picture
 * descriptions, and titles of help articles and videos. Longer notices pass through helpers that
 * are first set up with Italian labels, and the results are stored next to plain strings in one
 * object. Company data, a page link and the support link are inserted through template strings,
 * which are evaluated once while the module loads rather than at each read. Unlike the alert
 * messages, these entries have no numbered gaps, so a caller has nothing to fill in.
 */
import type { Texts } from '../../dictionary.ts'
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * The labels are handed over once here, so the notices below need not repeat "Chiudi" and "Aiuto".
 * This line has to stay above the help object, whose initializer calls all four helpers straight
 * away; reading a const before its declaration has run throws a ReferenceError. The helpers are
 * taken off the returned object and called on their own, so they cannot depend on being called as
 * its methods.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Chiudi', help: 'Aiuto' })

/**
 * Shared ending for the five texts about a user's own address, phone, e-mail, accreditation and
 * logo. It starts in lower case and without a space because each text puts "quello dell'azienda "
 * before it, giving "Questo logo sostituisce quello dell'azienda sui rapporti dei lavori…". The
 * closing colon leads into the company value that follows the paragraph, so any rewording must
 * still fit all five sentences and end by introducing that value.
 */
const onReports =
  "sui rapporti dei lavori in cui sei verificatore, approvatore, installatore o progettista. Lascia il campo vuoto per usare i dati dell'azienda:"

/**
 * Text given to infoPop, note and well brings its own paragraph tags, while supplyBoardWarning
 * gets bare text. Backticks inside the quoted infoPop texts are literal characters, so turning
 * those strings into templates would end them early. The second argument of companyValue is the
 * Italian sentence for a value that has not been added. OptionalHelpInsertLink opens with a space
 * and a dash because it continues a sentence. ThisTableAllowsYouTo_6 and ThisTableAllowsYouT2 hold
 * the same words, as do ImageOfJobsMenu and ImageOfJobsMenuB, so a change of wording belongs in
 * both of a pair.
 */
export const help: Texts['help'] = {
  videoNotAvailable: 'I video non possono essere riprodotti offline. Assicurati di avere una connessione a internet.',
  beaconNotAvailable: 'Gli articoli non sono disponibili offline. Assicurati di avere una connessione a internet.',
  PThisTableAllowsYou2:
    "<p>Esamina l'impianto punto per punto e imposta l'esito di ciascuno.</p><p>Puoi aggiungere osservazioni qui, su ogni quadro o nella pagina “Osservazioni sull'impianto”.</p>",
  PThisTableAllowsYouT:
    "<p>Esamina l'impianto punto per punto, imposta l'esito di ciascuno e aggiungi osservazioni.</p><p>Puoi aggiungere osservazioni anche su ogni quadro o nella pagina “Osservazioni sull'impianto”.</p>",
  PInDieserTabelleKon:
    "<p>Verifica l'impianto punto per punto, imposta ogni esito e aggiungi osservazioni.</p><p>Puoi aggiungere osservazioni anche su ogni quadro o nella pagina “Osservazioni sull'impianto”.</p>",
  PObservationsHaveBee12:
    "<p>Sono state registrate osservazioni sull'impianto esistente.</p><p>Questo certificato è valido, perché tali osservazioni sono fuori dall'ambito dell'intervento registrato in questo certificato.</p><p>Se però si tratta di osservazioni C1, C2 o FI, si raccomanda di eliminarne subito la causa.</p>",
  PObservationsHaveBe2:
    '<p>Sono state registrate osservazioni perché hai riscontrato difetti in questo impianto.</p><p>Questo certificato non è valido finché tali difetti non sono stati eliminati.</p>',
  AssessmentContradictsFindings:
    'Questo impianto ha osservazioni con codice C1, C2 o FI, quindi il suo stato è non soddisfacente. Cambia la valutazione oppure risolvi le osservazioni.',
  AssessmentMissing:
    'Questo rapporto non ha ancora una valutazione complessiva, quindi non indica né “Soddisfacente” né “Non soddisfacente”. Scegline prima una.',
  ThisTableAllowsYouTo: "Imposta l'esito di ogni punto dell'elenco delle verifiche e aggiungi osservazioni dove serve.",
  ThisTableAllowsYouTo_2: 'Imposta per ogni punto se è conforme alla norma e registra i dettagli di ogni scostamento.',
  ThisTableAllowsYouTo_3:
    "Rispondi a ogni punto della lista di controllo per il certificato dell'allarme incendio e aggiungi commenti dove serve.",
  ThisTableAllowsYouTo_4:
    "Imposta l'esito di ogni punto della verifica dell'illuminazione di emergenza e aggiungi commenti dove serve.",
  ThisTableAllowsYouTo_5:
    'Rispondi a ogni punto della verifica della manutenzione dei ventilatori e aggiungi commenti dove serve.',
  ThisTableAllowsYouTo_6:
    "Imposta l'esito di ogni punto della verifica dell'impianto fotovoltaico e aggiungi commenti dove serve.",
  ThisTableAllowsYouT2:
    "Imposta l'esito di ogni punto della verifica dell'impianto fotovoltaico e aggiungi commenti dove serve.",
  ThisTableAllowsYouTo_7:
    "Rispondi a ogni punto delle procedure di accettazione dell'allarme incendio e aggiungi commenti dove serve.",
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>Questa tabella mostra tutte le osservazioni del lavoro.</p><p>I punti C1, C2, C3 e FI vengono stampati nella sezione delle osservazioni del rapporto. I punti Conforme, N/V e N/A vengono stampati come note alla fine.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    "<p>Registra note e problemi che riscontri durante le prove. Le voci Nota, N/V e N/A vengono stampate nella sezione delle note.</p><p>Alcune voci C1, C2 e C3 vengono create automaticamente dai valori non conformi. Insieme alle tue voci C1, C2, C3, FI e LIM formano l'elenco di ciò che resta da sistemare: risolvile ed eliminale tutte prima di emettere il certificato.</p>",
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    "<p>Registra e visualizza le osservazioni su questo quadro e sui suoi circuiti.</p><p>Per l'intero impianto vai a `Osservazioni sull'impianto`, per la lista di controllo vai a `Scheda di verifica`.</p>",
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    "<p>Registra e visualizza le osservazioni sull'intero impianto.</p><p>Per un solo quadro e i suoi circuiti apri il quadro e vai a `Oss.`, per la lista di controllo vai a `Scheda di verifica`.</p>",
  ),
  IfYouWantYouCanRecor:
    'Puoi annotare per il tuo archivio la persona che ha autorizzato il certificato. Il nome non viene stampato sul certificato.',
  DivClassAlertAlertBl: note(
    "<p>I contatti che aggiungi a questo indirizzo possono essere scelti nelle pagine del cliente, dell'installatore, del progettista, del verificatore e dell'impianto. Seleziona le caselle nel modulo del contatto per indicare dove.</p><p>Per aggiungere un contatto, seleziona <strong>Visualizza contatti</strong>, poi <strong>Nuovo</strong>.</p>",
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'Questo quadro non comparirà nei rapporti. Compila i dati in “Alimentato da” se vuoi che compaia nei rapporti.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Inserisci qui le letture che rilevi al quadro. Le letture dei circuiti vanno nei risultati delle prove di ciascun circuito.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>Per un circuito viene creato un certificato solo se la sua casella <strong>Crea certificato</strong> è selezionata. La casella si seleziona da sola appena compili uno dei suoi dettagli.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>Per questo circuito viene creato un certificato solo se la casella <strong>Crea certificato</strong> è selezionata. La casella si seleziona da sola appena compili uno dei suoi dettagli.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Qui compaiono solo i circuiti contrassegnati nei loro dettagli come circuiti terminali ad anello.</p><p>AoC significa mancanza di continuità.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Inserisci il tuo nome, la tua firma e il tuo indirizzo. Solo tu puoi scegliere questo contatto nei tuoi lavori.</p><p>Il contatto ha il nome del tuo account utente, che qui non può essere cambiato.</p>',
  UserDetailsHelp: well(
    '<p>Il tuo nome e la tua firma vengono stampati sui rapporti quando sei stato scelto come verificatore, approvatore, installatore o progettista.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>Questo indirizzo sostituisce quello dell'azienda ${onReports}</p>${companyValue('address', "L'indirizzo dell'azienda non è stato aggiunto.")}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>Questi dati vengono usati sui rapporti, a meno che un utente non abbia inserito i propri in “Il mio profilo”.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>Questo numero di telefono sostituisce quello dell'azienda ${onReports}</p>${companyValue('telephone', "Il numero di telefono dell'azienda non è stato aggiunto")}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>Questo indirizzo e-mail sostituisce quello dell'azienda ${onReports}</p>${companyValue('email', "L'e-mail dell'azienda non è stata aggiunta")}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>Questo accreditamento sostituisce quello dell'azienda ${onReports}</p>${companyValue('accreditation', "I dati di accreditamento dell'azienda non sono stati aggiunti.")}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>Questo logo sostituisce quello dell'azienda ${onReports}</p>${companyValue('logo', "Il logo dell'azienda non è stato aggiunto.")}`,
  ),
  OptionalHelpInsertLink: ` – da aggiungere o modificare nella pagina ${pageLink('myprofile-helpwell-link', 'Profilo aziendale')}.`,
  OptionalHelpInsertLink2: `<p>Se hai bisogno di aiuto, scrivi a ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: "Per modificare i dati dell'azienda devi avere il ruolo “Account Manager”",
  OptionalHelpInsertNoAccrDetails: "Non è stato aggiunto alcun logo di accreditamento dell'azienda",
  OptionalHelpInsertNoCompLogo: "Non è stato aggiunto alcun logo dell'azienda",
  OptionalHelpNoDetailsAdded: '<p>Non è stato aggiunto alcun dato.</p>',
  NoTestGroupYet: "Qui non c'è ancora nulla. Per creare un gruppo di prove, seleziona <strong>Nuovo</strong> nel menu.",
  OnTableHelpMessage: "Qui non c'è ancora nulla. Seleziona il pulsante qui sopra per aggiungere la prima voce:",
  OnTableNoFilterHelpMessage:
    'Nessun lavoro corrisponde ai tuoi filtri. Svuota i filtri sopra le colonne per vedere tutti i lavori.',
  OnTableNoFilterHelpMessage2:
    "Nulla corrisponde ai tuoi filtri. Svuota i filtri sopra le colonne per vedere l'intero elenco.",
  OnTableNoFilterHelpMessagePAT:
    'Nessun apparecchio corrisponde ai tuoi filtri. Svuota i filtri sopra le colonne per vedere tutti gli apparecchi.',
  WelcomeToOrvanta: 'Benvenuto in Orvanta. Per creare un lavoro, seleziona <strong>Nuovo lavoro</strong>.',
  ToOpenAJobClickIts: 'Per aprire un lavoro, seleziona il suo <strong>nome</strong>.',
  OnceYouveOpenedA:
    "Dopo aver aperto un lavoro, <strong>Lavori in corso</strong> nel menu principale ti riporta all'elenco dei lavori.",
  CheckOutTheActions:
    'Guarda le <strong>azioni</strong> alla fine di ogni riga. Ad esempio, puoi creare un lavoro copiandone uno.',
  YouCanJumpToAny:
    'Puoi passare a qualsiasi sezione di un lavoro con il <strong>menu del lavoro</strong>. Sul telefono si apre con <strong>Sezioni</strong>.',
  GoAnywhereInTheJob:
    'Il menu ti porta ovunque nel lavoro. Ad esempio, seleziona <strong>Quadri</strong> per la tabella dei quadri.',
  YouCanPreviewYourR:
    "Puoi vedere in qualsiasi momento l'<strong>anteprima</strong> del tuo rapporto o certificato. Serve una connessione a internet.",
  OrYouCanStepThrough: "Oppure puoi scorrere l'intero lavoro pagina per pagina con <strong>Avanti</strong>.",
  ToGetBackToTheJobsP:
    "Per tornare all'elenco dei lavori, seleziona <strong>Lavori in corso</strong>, oppure <strong>Chiudi lavoro</strong> nel menu del lavoro.",
  ToCreateANewBoard: 'Per creare un quadro, seleziona <strong>Nuovo quadro</strong>.',
  ToEditABoardClick: 'Per modificare un quadro, seleziona il suo <strong>nome</strong>.',
  YouCanScrollUpDown: 'Puoi scorrere le tabelle in alto, in basso e <strong>di lato</strong>.',
  ClickIntoAnyOfTheCel:
    'Anche <strong>Circuiti</strong>, differenziali e osservazioni di un quadro si aprono dalla sua riga.',
  ButtonsOnTheMenu:
    '<strong>Dettagli</strong>, <strong>Circuiti</strong>, <strong>Differenziali</strong> e <strong>Oss.</strong> ti portano alle parti del quadro.',
  ToGoBackToTheBoar: 'Per tornare alla tabella dei quadri, seleziona <strong>Torna a: Quadri</strong>.',
  OrUseTheInJobMenu: "Oppure usa il <strong>menu del lavoro</strong> per andare direttamente a un'altra sezione.",
  MyProfileHelpPop1:
    "Qui puoi cambiare la tua <strong>password</strong> e caricare un'immagine della tua <strong>firma</strong>.",
  MyProfileHelpPop2:
    'Aggiungi qui altri dati e loghi solo se sono <strong>diversi</strong> da quelli della tua azienda.',
  CompProfileHelpPop1:
    "Aggiungi qui i dati dell'azienda e i loghi della tua <strong>azienda</strong> e dell'<strong>organismo di accreditamento</strong>. Vengono usati per ogni utente che non ha inserito i propri in “Il mio profilo”.",
  ImageOfAddJob: 'Il pulsante per aggiungere un lavoro',
  ImageOfJobLink: "Il nome di un lavoro nell'elenco dei lavori",
  ImageOfJobsMenu: 'Il pulsante “Lavori in corso”',
  ImageOfJobsTable: "I pulsanti alla fine di una riga nell'elenco dei lavori",
  ImageOfHamburgerM: "L'icona del menu",
  ImageOfBoardsSelect: '“Quadri” selezionato nel menu',
  ImageOfPreviewRep: '“Anteprima del rapporto” selezionata nel menu',
  ImageOfNextButton: 'Il pulsante “Avanti”',
  ImageOfJobsMenuB: 'Il pulsante “Lavori in corso”',
  ImageOfAddBoard: 'Il pulsante per aggiungere un quadro',
  ImageOfBoardLink: 'Il nome di un quadro nella tabella dei quadri',
  ImageOfBoardsTable: 'La tabella dei quadri',
  ImageOfBoardNavM: 'I pulsanti di un quadro',
  ImageOfBoardsButt: 'Il pulsante “Quadri”',
  FAQMainTitleAccMan: "Gestione dell'account",
  FAQSubTitleUsrsAcc: 'Utenti e account',
  FAQArticleCreateUsers: 'Come creo gli utenti?',
  FAQArticleDelRestUsrs: 'Come elimino o ripristino un utente?',
  FAQArticleChangeEmail: "Come cambio l'indirizzo e-mail di un utente?",
  FAQArticleChangePswd: 'Come cambio una password?',
  FAQArticleSetUpAcc: 'Come configuro il mio account?',
  FAQAssigningRolestoUsers: 'Come assegno i ruoli agli utenti?',
  FAQSubTitleSigsLogos: 'Firme, loghi e colore aziendale',
  FAQArticleAddCompLogo: 'Come aggiungo il logo della mia azienda?',
  FAQArticleAddAccrLogo: 'Come aggiungo il logo del mio organismo di accreditamento?',
  FAQArticleAddSig: 'Come aggiungo la mia firma?',
  FAQArticleColourCerts: 'Come cambio il colore dei miei certificati?',
  FAQArticleFindRGB: 'Come trovo il valore RGB del colore della mia azienda?',
  FAQSubTitleSupport: 'Assistenza e help desk',
  FAQArticleGetHelp: 'Come ricevo aiuto?',
  FAQArticleOVversion: 'Quale versione di Orvanta ho?',
  FAQArticleReportBugs: 'Come segnalo un problema?',
  FAQArticleSuggestion: 'Come suggerisco una nuova funzione?',
  FAQMainTitleJobsMan: 'Lavori',
  FAQSubTitleCreateJobs: 'Creare lavori',
  FAQArticleChangeReportType: 'Come cambio il tipo di un lavoro?',
  FAQArticleCopyJob: 'Come copio un lavoro?',
  FAQArticleCopyJobAndTests: 'Come copio un lavoro con i risultati delle sue prove?',
  FAQArticleReissueJob: 'Come riemetto un lavoro?',
  FAQArticleInterfacevsCert: 'Perché le schermate sono diverse dal certificato?',
  FAQSubTitleManJobs: 'Gestire i lavori',
  FAQArticleArchiveJob: 'Come archivio un lavoro?',
  FAQArticleWorkflow: 'Come passano i lavori da “in corso” ad “approvati”?',
  FAQSubTitlePrevJobs: 'Anteprima, stampa e invio',
  FAQArticlePreviewRep: "Come vedo l'anteprima di un rapporto?",
  FAQArticlePrintRep: 'Come stampo un rapporto?',
  FAQArticleEmailRep: 'Come invio un rapporto per e-mail?',
  FAQArticlePDFRep: 'Come salvo un rapporto in PDF?',
  FAQSubTitleCerts: 'Certificati e rapporti',
  FAQArticleCertsOffered: 'Quali certificati posso creare?',
  FAQArticleBS7671: 'Orvanta è conforme a BS 7671?',
  FAQArticleOVSaveTime: 'In che modo Orvanta mi fa risparmiare tempo?',
  FAQElectricalVehicleChargingPoints: 'Certificare i punti di ricarica per veicoli elettrici',
  FAQAmendment2andtheEICandEICR: "L'emendamento 2 e i documenti EIC ed EICR",
  FAQPartPNotification: 'Notificare gli interventi secondo la Part P',
  FAQSubTitleDataStore: 'Memorizzazione dei dati',
  FAQArticleDataConcerns: 'Dove sono conservati i miei dati?',
  FAQDataNotdeleting: 'Perché i miei dati non vengono eliminati dal dispositivo?',
  FAQSubTitleTeamWork: 'Lavorare in squadra',
  FAQArticleJobMultipleUsrs: 'Più utenti possono usare lo stesso lavoro?',
  FAQMainTitleBrdsCcts: 'Quadri e circuiti',
  FAQSubTitleCctTemp: 'Modelli di circuito',
  FAQArticleCreateCctTemps: 'Come creo i modelli di circuito?',
  FAQArticleUsingCctTemps: 'Come uso i modelli di circuito?',
  FAQSubTitleCreateCcts: 'Creare circuiti',
  FAQArticleMaxZs: 'Come viene calcolata la Zs massima?',
  FAQUsingMenusToNavigate: 'Orientarsi',
  FAQNavigateWiththeInJobMenu: 'Usare il menu del lavoro',
  FAQCreateAndEditBoards: 'Creare e modificare quadri',
  FAQHowToEnterDistributionBoardDetails: 'Come inserisco i dettagli di un quadro di distribuzione?',
  FAQKZRConnectAndDownloading: 'Connettere il tuo KZR',
  FAQSendMeasurementsFromKZRW3: 'Inviare misure dal KZR-W3',
  FAQContactAndAddresses: 'Contatti e indirizzi',
  FAQCreateAndEditContacts: 'Creare e modificare contatti',
  FAQImportingContactsAndAddressesByCSV: 'Importare contatti e indirizzi da un file CSV',
  FAQMainTitleOffline: 'Lavorare offline',
  FAQSubTitleOfflineWrk: 'Lavorare offline',
  FAQArticleWorkOffline: 'Posso lavorare offline?',
  FAQArticleLoginOffline: 'Posso accedere offline?',
  FAQArticleOpenJobOffline: 'Come apro un lavoro offline?',
  FAQArticleOfflineRules: 'Che cosa devo ricordare quando lavoro offline?',
  FAQTopTipWorkingOfflineInApp: "Consiglio: lavorare offline nell'app",
  FAQWorkingOfflineinBrowser: 'Lavorare offline in un browser',
  FAQWorkingOfflineInAppNeedToKnow: "Lavorare offline nell'app: che cosa c'è da sapere",
  GettingStarted: 'Per iniziare',
  FindingYourWayAround: "Orientarsi nell'app",
  UsingTheMenu: 'Usare il menu',
  CreateABoard: 'Creare un quadro',
  ManageJobs: 'Gestire i lavori',
  SearchJobs: 'Cercare lavori',
  CircuitsFillTheBlank: 'Circuiti: compilare i campi vuoti',
  CopyAJob: 'Copiare un lavoro',
  DeletingArchivingAJo: 'Eliminare e archiviare un lavoro',
  VideoExampleEICR: 'Il mio primo EICR',
  VideoPATGettingStarted: 'Prove sugli apparecchi: per iniziare',
  VideoReissueJob: 'Riemettere un lavoro',
  VideoRQM550: 'Importare risultati dal tuo RQM550',
  HowToW3: 'Utilizzo del KZR-W3',
  HowToRQM330Connect: 'Collega il tuo RQM330',
  HowToRQM330Test: 'Prova con il tuo RQM330',
}
