/*
 * Provides the Italian wording for warnings, errors, confirmations and short titles shown while a
 * job is edited, synchronised, opened or saved. Each entry is a constant string, so nothing is
 * computed here and the caller supplies the values for gaps such as {0}. Some entries carry their
 * own paragraph and line-break tags while others are plain text, so the place that shows a tagged
 * entry has to render it as HTML or the tags become visible. Several entries differ only in what
 * happens to an observation, which makes the choice of key matter as much as the wording.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Gaps go by number, not by position: in YouCannotChooseThisA01, {0} = A and {1} = B gives "Non
 * puoi scegliere B per alimentare A, perché B è a sua volta alimentato da A". Digits ending a key
 * do not tell which gaps exist: ZsSettingsAreOnlyPro045 has none, while MustBeADate needs {0}.
 * Keep questions apart from statements: YouHaveUncheckedTheA2 asks whether to remove the
 * observation, YouHaveUncheckedTheA says it will be removed, and YouHaveUncheckedTheP0 says it is
 * still listed. TheMeasuredZsIsGreat_2 also reports an added observation, which
 * TheMeasuredZsIsGreat does not.
 */
export const alerts: Texts['alerts'] = {
  Information: 'Informazione',
  ActionNeeded: 'Azione necessaria',
  Warning: 'Avviso',
  YouAreWorkingOffline: 'Stai lavorando offline',
  NoObservationDescrip: 'Osservazione senza descrizione',
  NoScheduleItemSelect: 'Nessun punto di verifica selezionato',
  NoOutcomeSelected: 'Nessun esito selezionato',
  OfflineSaveNotPossib: 'Impossibile salvare offline',
  Regulation6511: 'Articolo 651.1',
  Error: 'Errore',
  Conflict: 'Conflitto',
  Sorry: 'Spiacenti',
  ServerError: 'Errore del server',
  Success: 'Operazione riuscita',
  Redirect: 'Reindirizzamento',
  PleaseLoginAgain: 'Accedi di nuovo',
  ErrorAddingLogMessag0: 'Non è stato possibile scrivere una voce del registro: {0}',
  BrRoutineBrStatus012:
    "<p>Il servizio non ha potuto eseguire l'operazione. Il tuo lavoro è al sicuro su questo dispositivo. Riprova tra qualche minuto.</p><p>{0}<br />Routine: {1}<br />Stato: {2}</p>",
  ThereWasAnError01: 'Si è verificato un errore: {0}. {1}',
  YouCanOnlyTickFourFa:
    "Puoi selezionare al massimo quattro funzioni. Deselezionane una prima di selezionarne un'altra.",
  ThisIsNotLinkedToAIn01: 'Non collegato alla rubrica: {0} ({1}). Scegli prima una voce dalla rubrica.',
  ThisIsAUserFromYourCompany:
    'Questo contatto è un utente della tua azienda. Gli utenti modificano i propri dati in “Il mio profilo”.',
  YouHaveChangedTheNam0:
    'Hai cambiato un nome ({0}). Vuoi aggiornare il contatto nella rubrica? Seleziona No per mantenere la modifica solo in questo lavoro.',
  YouCanOnlyWhenYouAre0: 'Possibile solo online: {0}. Connettiti a internet, poi riprova.',
  TheFileApisAreNotFul:
    'Questo browser non può leggere i file. Usa una versione aggiornata del tuo browser, poi riprova.',
  CannotBeBlank0: 'Campo da compilare: {0}.',
  YouMustEnterTextInto: "Inserisci un nome, una ragione sociale o la prima riga dell'indirizzo.",
  TheWebsiteHasNotBeen:
    "Orvanta non è stato salvato completamente per l'uso offline. Resta online e aggiorna la pagina prima di lavorare offline.",
  YouCannotChooseThisA01:
    "Non puoi scegliere {1} per alimentare {0}, perché {1} è a sua volta alimentato da {0}. Scegli un'altra alimentazione.",
  SupplyChoiceError: "Non è stato possibile cambiare l'alimentazione. Sceglila di nuovo.",
  PleaseSelectAnInspec: 'Questo contatto non ha un nome. Scegli un contatto che abbia un nome.',
  ThereWasAnErrorDelet01: 'Eliminazione non riuscita: {0} {1}. Riprova.',
  ThereWasAnErrorDelet0: "Si è verificato un errore durante l'eliminazione: {0}. Riprova.",
  YouCannotDeleteBecau01:
    'Impossibile eliminare: {0}. È ancora utilizzato da: {1}. Modifica o elimina prima queste voci.',
  BSDoesNotListThisDev76714:
    'BS 7671 non indica una Zs massima per questo dispositivo. Inserisci il valore dai dati del fabbricante.',
  TheDeviceSelectedIsA415:
    'Il dispositivo selezionato è un interruttore differenziale. Inserisci la sua Zs massima dalla Tabella 41.5 di BS 7671.',
  JobHasNotFullyDownlo:
    'Il lavoro non è stato scaricato completamente, quindi non può essere salvato come file. Resta online finché lo scaricamento non è completo, poi riprova.',
  UnfortunatelyItIsNot:
    "Questo browser non può salvare il lavoro come file. Resta online mentre lavori oppure usa l'app Orvanta.",
  FileNotFound: 'Il file non è stato trovato. Sceglilo di nuovo.',
  FileIsNotReadable:
    'Il file non può essere letto. Controlla che non sia aperto in un altro programma, poi sceglilo di nuovo.',
  FileReadCancelled: 'La lettura del file è stata annullata.',
  FieldNotGreaterThanLimit: '{0}: il valore non può essere superiore a {1}.',
  YouCannotImportThisJ:
    "Questo lavoro appartiene a un'altra azienda, quindi non può essere aperto qui. Accedi con l'account da cui è stato salvato.",
  WarningYouHaveChecke:
    'Hai selezionato IT. I sistemi IT sono rari e non sono utilizzati per la rete pubblica nel Regno Unito. Controlla il sistema di distribuzione.',
  WarningYouHaveChecke_2:
    "Hai selezionato sia TN-S sia TN-C-S. Un'alimentazione ha normalmente un solo sistema di distribuzione. Controlla la tua scelta.",
  WarningYouHaveChecke_3:
    "Hai selezionato TN-C. I sistemi TN-C sono rari e richiedono un'autorizzazione speciale. Controlla il sistema di distribuzione.",
  FailedTryAgainWhenYo0: 'Operazione non riuscita: {0}<br />Riprova quando hai una buona connessione a internet.',
  YourLoginAttemptWasN: 'Il nome utente o la password non sono corretti. Controllali entrambi, poi accedi di nuovo.',
  ThereAreNoToChooseFr001: "Non c'è ancora nulla da scegliere: {0}. Aggiungi prima una voce in “{1}”.",
  ItHasNotBeenPossible0:
    'Il lavoro non può essere aperto mentre sei offline. Puoi continuare con {0} oppure aprire un lavoro che hai salvato come file di testo.',
  YouCannotBecauseYouA0: 'Sei offline, quindi non è possibile: {0}. Connettiti a internet, poi riprova.',
  ThereAreNoTestInstru: 'Non ci sono strumenti di misura da scegliere. Aggiungine prima uno in “Strumenti di misura”.',
  YourLoginHasExpiredS: 'Il tuo accesso è scaduto. Accedi di nuovo. I tuoi dati sono al sicuro su questo dispositivo.',
  MustBeANumber0: '{0}: inserisci un numero.',
  MustBeADate: '{0}: inserisci una data, ad esempio 25/03/2026.',
  NotSavedTypedText: 'Non salvato. Ciò che hai scritto resta qui: riprova.',
  ThereIsAnObservation: "Esiste un'osservazione automatica per il punto che hai appena modificato. Vuoi rimuoverla?",
  YouHaveUncheckedTheA2:
    "Hai deselezionato la casella della mancanza di continuità, che aveva generato un'osservazione automatica. Vuoi rimuovere l'osservazione?",
  YouHaveUncheckedTheP0:
    "Hai deselezionato la casella del conduttore di protezione. La relativa osservazione è ancora nell'elenco delle osservazioni ({0}).",
  ThereIsAnObservation_2:
    "Esiste un'osservazione automatica per questa corrente nominale. Vuoi rimuoverla ora che il valore è cambiato?",
  YouHaveChangedTheFai:
    'Hai modificato il risultato non conforme a metà della corrente differenziale nominale. Vuoi rimuovere la relativa osservazione?',
  YouHaveChangedTheTri: 'Hai modificato il tempo di intervento. Vuoi rimuovere la relativa osservazione?',
  PThisFieldHasPreviou:
    "<p>La polarità dell'alimentazione di questo quadro ha già generato un'osservazione.</p><p>Vuoi rimuoverla?</p>",
  PThisFieldHasPreviou_2:
    "<p>La polarità di questo circuito ha già generato un'osservazione.</p><p>Vuoi rimuoverla?</p>",
  PThisFieldHasPreviou_3:
    "<p>La polarità dell'alimentazione dell'impianto ha già generato un'osservazione.</p><p>Vuoi rimuoverla?</p>",
  PThisFieldHasPreviou_4:
    "<p>La sequenza delle fasi di questo quadro ha già generato un'osservazione.</p><p>Vuoi rimuoverla?</p>",
  PThisFieldHasPreviou_5:
    "<p>La sequenza delle fasi dell'impianto ha già generato un'osservazione.</p><p>Vuoi rimuoverla?</p>",
  PThisFieldHasPreviou_6:
    "<p>La prova funzionale dell'SPD di questo quadro ha già generato un'osservazione.</p><p>Vuoi rimuoverla?</p>",
  PObservationsHaveBee:
    "<p>Ci sono osservazioni C1, C2 o FI non contrassegnate come fuori dall'ambito dell'intervento.</p><p>Un certificato per un nuovo intervento non dovrebbe contenerle. Risolvi ed elimina queste osservazioni prima di emettere il certificato.</p>",
  PYouAreWorkingOfflin:
    '<p>Stai lavorando offline e questo lavoro non è salvato su questo dispositivo.</p><p>Connettiti a internet per aprirlo oppure apri un lavoro salvato su questo dispositivo.</p>',
  PleaseSelectA0: 'Seleziona una voce: {0}.',
  ItHasNotBeenPossible: "Non è stato possibile creare l'RCBO. Inserisci di nuovo il suo nome.",
  AnErrorOccurredReadi: 'Non è stato possibile leggere il file. Sceglilo di nuovo.',
  WhereNoPreviousDocum:
    "In mancanza di documentazione delle verifiche precedenti, l'articolo 651.1 richiede di esaminare l'impianto prima di eseguire la verifica e le prove.",
  PThereWasAnErrorPAll0111:
    '<p>Si è verificato un errore: {0}.</p><p>Tutte le modifiche sono ancora salvate su questo dispositivo ({1}). Verranno inviate di nuovo alla prossima sincronizzazione.</p>',
  YouAlreadyHaveAJobWi: 'Hai già un lavoro con lo stesso nome o numero. Cambialo, poi riprova.',
  UploadFailed: 'Caricamento non riuscito. Riprova.',
  YouMustSelectAValidF0: 'Seleziona un file valido ({0}).',
  WithTheSameName: 'con lo stesso nome',
  TheMeasuredZsIsGreat: 'La Zs misurata è superiore alla Zs massima ammessa.',
  TheObservationForThe: 'La Zs misurata è ora entro il limite. La relativa osservazione è stata rimossa.',
  YourLoginRequestHasF: "L'accesso non è riuscito. Controlla la connessione a internet e riprova tra qualche minuto.",
  ItLooksAsIfYouAreOff:
    "Sembra che tu sia offline. Connettiti a internet per accedere oppure usa l'accesso offline, se viene proposto.",
  YouHaveNotSelectedRCD: 'Nessun differenziale selezionato per questo circuito. Seleziona prima un differenziale.',
  BondOrContinuityInTG:
    "Un gruppo di prove può contenere la prova “Resistenza del PE” oppure la prova “Continuità di terra”, ma non entrambe. Disattiva prima l'altra prova.",
  PThereWasAnErrorPItL0:
    '<p>Si è verificato un errore: {0}.</p><p>Sembra che questi dati appartengano a un altro utente. Accedi con il tuo account e riprova.</p>',
  ThereWasAnError012: 'Si è verificato un errore ({0}): {1} {2}',
  YouHaveNotAddedADesc: 'Non hai aggiunto una descrizione a questa osservazione.',
  YouHaveNotSelectedAn: 'Non hai selezionato un esito per questa osservazione.',
  AContactWillOnlyBeCr: 'Un contatto viene creato solo se ha un nome.',
  YouCannotOverwriteAC: 'Non puoi sovrascrivere un contatto con un nome vuoto.',
  SelectTheYouWantFrom0: "Seleziona dall'elenco la voce desiderata: {0}.",
  DeviceIdsDoNotMatch: 'Questo file è stato salvato su un altro dispositivo.',
  DownloadFailedSomePo:
    'Scaricamento non riuscito. Alcuni menu a comparsa non saranno disponibili finché non avrai di nuovo una connessione a internet.',
  PBackupOfLocalDataFa:
    '<p>Non è stato possibile eseguire il backup dei dati su questo dispositivo.</p><p>Il tuo lavoro è ancora salvato qui. Il backup verrà ritentato più tardi.</p>',
  MaxZsHasBeenSetTo0: 'La Zs massima è stata impostata su {0}.',
  ThisPageCannotBeShow: "Questa pagina non può essere mostrata. Scegli un'altra pagina dal menu.",
  ItHasNotBeenPossible0_2: 'Operazione non riuscita: {0}. Riprova quando sei online.',
  ThereIsNoDeviceInThe:
    "Non c'è un dispositivo di protezione per questo circuito. Inserisci prima norma, tipo e corrente nominale.",
  CantContactServerYou0: 'Il server non è raggiungibile. Puoi continuare con {0}.',
  CantContactServerYou: 'Il server non è raggiungibile. Puoi aprire un lavoro che hai salvato come file di testo.',
  YouHaveNotSelectedAS: 'Non hai selezionato un punto di verifica per questa osservazione.',
  ObservationAddedForA: "È stata aggiunta un'osservazione per la mancanza di continuità.",
  ObservationAddedForF: "È stata aggiunta un'osservazione per la corrente nominale del fusibile.",
  ObservationAddedForF_2:
    "È stata aggiunta un'osservazione per la prova non superata a metà della corrente differenziale nominale.",
  YouHaveUncheckedTheA0:
    'Hai deselezionato la casella della mancanza di continuità ({0}). La relativa osservazione verrà rimossa.',
  YouHaveUncheckedTheA:
    'Hai deselezionato la casella della mancanza di continuità. La relativa osservazione verrà rimossa.',
  PCObservationsHaveBe3:
    '<p>In questo lavoro ci sono osservazioni C3.</p><p>Un certificato per un nuovo intervento non dovrebbe contenerle. Risolvile prima di emettere il certificato.</p>',
  CantContactServerPle: 'Il server non è raggiungibile. Aggiorna la pagina.',
  YouHaveEnteredABSENF: "Hai inserito la norma di un RCBO. Vuoi creare l'RCBO?",
  TheRCDForCircuitCann0: 'Non è stato possibile impostare il differenziale per il circuito {0}. Selezionalo di nuovo.',
  PThisNewVersionHasNo:
    '<p>Questa versione di Orvanta non è ancora configurata per la tua azienda.</p><p>Verrai reindirizzato al nostro sito web.</p>',
  YouWillNowBeReDirect: 'Ora verrai reindirizzato alla pagina giusta.',
  PleaseWaitWhileThePa: 'Attendi mentre la pagina si aggiorna.',
  YouCannotUseThisFunc: 'Non puoi usare questa funzione durante la sincronizzazione dei dati. Attendi un momento.',
  ThereWasAConflict012: 'Si è verificato un conflitto ({0}): {1} {2}',
  ZsSettingsAreOnlyPro045:
    'I valori massimi di Zs sono disponibili solo per tempi di interruzione di 0,4 e 5 secondi. Inserisci tu il valore.',
  TheMeasuredZsIsGreat_2: "La Zs misurata è superiore alla Zs massima ammessa. È stata aggiunta un'osservazione.",
  csMaintenanceModeLoginTitle: 'Orvanta è in fase di aggiornamento',
  csMaintenanceModeMessage:
    "Non puoi accedere durante l'aggiornamento. Riprova tra qualche minuto. I tuoi dati sono al sicuro su questo dispositivo.",
}
