import type { Texts } from '../../dictionary.ts'

export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Conferma eliminazione',
  csReplaceConfirmTitle: 'Conferma sostituzione',
  csSaveConfirmTitle: 'Conferma salvataggio',
  csUpdateConfirmTitle: 'Conferma aggiornamento',
  csNotSavedConfirmTitle: 'Impossibile salvare offline',
  csDuplicateConfirmTitle: 'Conferma nome doppio',
  csDuplicateArchiveTitle: 'Conferma archiviazione',
  csSettingConfirmTitle: 'Conferma impostazione',
  csChangeConfirmTitle: 'Conferma modifica',
  csResetConfirmTitle: 'Conferma ripristino',
  csOpenJobConfirmTitle: 'Conferma apertura del lavoro',
  csDeleteContactConfirmTitle: 'Conferma',
  csConnectionExpiredConfirmTitle: 'Connessione scaduta',
  csSignaturesConfirmTitle: 'Aggiungi firme',
  csAreYouSureConfirmTitle: 'Confermi?',
  csCopyResultsConfirm: 'Conferma copia dei risultati',
  csCopyResultsMsg:
    'Selezionando OK ti assumi la responsabilità di controllare che i risultati delle prove copiati siano corretti per ogni circuito.',
  csDeleteConfirm: 'Vuoi eliminare: {0} “{1}”?',
  csDeleteConfirmGeneral: 'Vuoi eliminare questa voce ({0})?',
  csDeleteConfirmboard: 'Vuoi eliminare: {0} “{1}” (quadro “{2}”)?',
  csDeleteConfirmboardSolar: 'Vuoi eliminare: {0} “{1}” (unità “{2}”)?',
  csDeleteConfirmFrom: 'Vuoi eliminare da qui ({2}): {0} “{1}”?',
  csDeleteConfirmInUse: '{0}: ancora utilizzato da {1}. Vuoi eliminare comunque?',
  csConfirmDuplicate: "Esiste già: {0} “{1}”. Vuoi creare un'altra voce {2}?",
  csConfirmDuplicateMultiple: 'Esiste già {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Vuoi impostare su questo valore la resistenza di isolamento dei circuiti esistenti di questo quadro? Cambiano solo le letture vuote e quelle che hanno ancora il valore precedente di questo campo.',
  csConfirmChange: 'Vuoi cambiare questo dato: {0}?',
  csConfirmUpdate: 'Vuoi aggiornare {0} in “{1}”?',
  csConfirmUpdateNoName: 'Vuoi aggiornare “{1}”?',
  ChoiceHasOwnChecklist:
    "Un'altra scelta ha una propria lista di controllo, in cui non vengono riportate tutte le risposte date finora. Vuoi cambiare la scelta?",
  csConfirmReset: 'Vuoi riportare i dettagli ({0}) ai valori ({1}) di {2}?',
  csConfirmUnset: 'Vuoi rimuovere tutti questi dati: {0} ({1})?',
  csConfirmChangeOutcome: 'Se cambi “{0}”, il contenuto attuale di “{1}” viene rimosso. Vuoi cambiare “{0}”?',
  csConfirmRCDChange:
    'Il differenziale di questo circuito è un RCBO, ma la norma del suo dispositivo di protezione non è quella di un RCBO. Vuoi rimuovere il differenziale dal circuito?',
  csConfirmVersionLoad: 'È disponibile una nuova versione di Orvanta. Vuoi caricarla ora?',
  csConfirmSignatures: 'Vuoi aggiungere le firme a questo rapporto?',
  csConfirmSetDefaults:
    'Stai impostando i valori predefiniti per: {0}. Selezionando OK confermi di aver verificato ogni punto. I risultati diversi dai valori predefiniti verranno modificati.',
  csConfirmOverWriteResults:
    'Vuoi usare questa voce: {0}? I risultati delle prove presenti qui ({1}) verranno sovrascritti con quelli di: {0}.',
  csConfirmMoveToArchive:
    "Solo un utente con il ruolo “Account Manager” può ripristinare un lavoro dall'archivio. Vuoi archiviare questo lavoro?",
  csValues: 'valori',
  csUnsetsoIT: 'elenco delle verifiche',
  csUnsetlighting: 'impianto di illuminazione di emergenza',
  csUnsetFire: 'impianto di allarme incendio',
  csConfirmDeleteContacts:
    '<p>Quando esci puoi rimuovere i contatti da questo dispositivo. Verranno scaricati di nuovo al prossimo accesso; fino ad allora non saranno disponibili offline.</p><p>Vuoi rimuoverli ora?</p>',
  csConfirmDeleteUser: 'Vuoi eliminare questo utente?',
  csConfirmEditUsr: 'Se cambi il nome di un utente, cambia su tutti i suoi rapporti. Vuoi cambiare il nome?',
  csConfirmEditUsrEmail:
    "Se cambi l'indirizzo e-mail di un utente, cambia anche il suo nome utente: accederà con il nuovo indirizzo. Vuoi cambiarlo?",
  csConfirmEditAccountHolderDetails: "Vuoi aggiornare i dati del titolare dell'account?",
  csConfirmEditAccountHolderTelDetails: "Vuoi aggiornare il numero di telefono del titolare dell'account?",
  csConfirmEditAccountHolderEmail: "Vuoi aggiornare l'indirizzo e-mail del titolare dell'account?",
  csConfirmObservation: 'osservazione',
  csConfirmDupContactAdd1: 'Indirizzo:',
  csConfirmDupContactTT: 'Ragione sociale:',
  csConfirmDupContactName: 'Nome del contatto:',
  csConfirmArchiveTI: 'Vuoi invece archiviare questo strumento di misura?',
  csConfirmDupContact: 'almeno un contatto con questi dati',
  csConfirmDupContact2: '<p>Vuoi comunque aggiungere questo contatto?</p>',
  csConfirmToggleGrouping:
    'Vuoi disattivare il raggruppamento ({0})? Ogni utente vedrà allora tutte le voci della tua azienda.',
  csConfirmLoseiOSData: 'Le modifiche non inviate al cloud andranno perse. Vuoi continuare senza una copia?',
}
