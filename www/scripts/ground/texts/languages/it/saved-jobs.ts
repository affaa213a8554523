import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Dati non rimossi',
  alertMsgCloseJobOfflineLogout:
    "Sei offline e questo dispositivo contiene modifiche non inviate al cloud. Verrai disconnesso dall'account, ma i tuoi dati restano su questo dispositivo.",
  csFileLoadAnyMessage: 'Scegli il file del lavoro che vuoi aprire.',
  JobFileNotWritten:
    'Non è stato possibile salvare il lavoro come file, quindi resta aperto. Libera spazio su questo dispositivo, poi riprova.',
  JobToSaveFirst: 'Puoi continuare solo dopo aver salvato il lavoro “{0}” come file.',
  JobLeftUnsent:
    'Questo dispositivo contiene modifiche al lavoro “{0}” che non hanno ancora raggiunto il cloud. Apri il lavoro per inviarle, poi riprova.',
  JobNotSent:
    'Alcune modifiche al lavoro “{0}” non hanno raggiunto il cloud. Sono al sicuro su questo dispositivo. Controlla la connessione, poi riprova.',
  KeptWhileWorkedOn:
    'La cancellazione di “{0}” è stata annullata, perché nel frattempo qualcuno ha apportato modifiche.',
  ChangesUndone: 'Alcune modifiche a “{0}” sono state annullate, perché non hai il permesso di farle.',
  JobNotShared:
    'Il lavoro “{0}” non è più condiviso con i tuoi gruppi di utenti. Se ti serve ancora, rivolgiti al gestore del tuo account.',
  JobNotRemoved:
    "Non è stato possibile rimuovere l'ultimo lavoro da questo dispositivo. Chiudi tutte le altre pagine di Orvanta, poi riprova.",
  csOfflineJobButtonCurrent: 'Su questo dispositivo',
  csOfflineJobMsg:
    'Stai lavorando offline. Puoi continuare con il lavoro aperto, creare un lavoro o aprire un lavoro che hai salvato come file di testo.',
  csOfflineJobMsgCordova: 'Stai lavorando offline. Puoi aprire i lavori salvati su questo dispositivo.',
  csOfflineJobTitle: 'Apri un lavoro salvato',
  csOpenSavedJobMenu: 'Apri lavoro da file',
  SaveJobToFile: 'Salva il lavoro aperto in un file',
  ClearLocalData: 'Svuota questo dispositivo',
  ClearLocalDataQuestion:
    'Le tue modifiche vengono inviate al cloud. Poi tutti i dati di Orvanta vengono rimossi da questo dispositivo e devi accedere di nuovo. Vuoi proseguire?',
  ClearLocalDataNotSent: 'Non è stato possibile inviare le tue modifiche al cloud, quindi non è stato rimosso nulla. ',
  ClearLocalDataOfferFile: 'Vuoi salvare il lavoro aperto come file?',
  csOfflineSavedJobListHeader: 'Il lavoro “{0}” è stato creato offline e salvato nel file “{1}”. ',
  csOfflineSavedJobChoice: 'Vuoi aprirlo da quel file?',
  csOfflineSavedJobDoNotOpen:
    "I dati del file “{0}” sono già stati inviati al cloud. Apri invece il lavoro “{1}” dall'elenco dei lavori.",
  csSavedJobListHeader: 'Il lavoro “{0}” ha modifiche nel file “{1}” non ancora inviate al cloud. ',
  csSavedJobChoice:
    'Vuoi aprire il file locale o la copia nel cloud? Se apri la copia nel cloud, le modifiche del file non sono comprese.',
  OtherFileChoice: 'Il file scelto non le contiene. Vuoi aprirlo comunque?',
  FileMayBeSent:
    'Le modifiche in questo file del lavoro “{0}” sono state salvate il {1} alle {2} e nel frattempo possono aver raggiunto il cloud. Se lo apri, sostituiscono valori più recenti presenti nel cloud. Vuoi aprirlo comunque?',
  csSavedJobChoiceOffline:
    'Esiste un file più recente per questo lavoro: “{0}”. Il file che hai scelto è stato salvato il {1} alle {2}. Vuoi aprirlo comunque?',
  sOKMsgChangeUserNS:
    'Il lavoro “{0}” ha modifiche non inviate al cloud. Vuoi salvarlo come file di testo prima del cambio di utente?',
  sPDMsgChangeUserNS:
    'Il lavoro “{0}” ha modifiche non inviate al cloud e non può essere salvato come file, perché non è stato scaricato completamente. Seleziona OK per cambiare utente e perdere queste modifiche, o Annulla per conservarle.',
  siOSMsgChangeUserNS:
    'Il lavoro “{0}” ha modifiche non inviate al cloud e questo browser non può salvare file. Vuoi cambiare utente senza una copia?',
  sOKMsgChangeJobNS:
    'Non è stato possibile salvare il lavoro “{0}” nel cloud. Vuoi salvarlo come file di testo prima di aprire “{1}”?',
  sPDMsgChangeJobNS:
    'Non è stato possibile salvare il lavoro “{0}” né nel cloud né come file, perché non è stato scaricato completamente. Seleziona OK per aprire “{1}” e perdere le modifiche non salvate, o Annulla per restare in questo lavoro.',
  siOSMsgChangeJobNS:
    'Non è stato possibile salvare il lavoro “{0}” nel cloud e questo browser non può salvare file. Vuoi aprire “{1}” senza una copia delle tue modifiche?',
  sOKMsgCloseJobNS:
    "Non è stato possibile salvare il lavoro “{0}” nel cloud. L'ultima modifica è del {1} alle {2}. Vuoi salvarlo come file di testo prima di chiuderlo?",
  sPDMsgCloseJobNS:
    'Non è stato possibile salvare il lavoro “{0}” né nel cloud né come file, perché non è stato scaricato completamente. Seleziona OK per chiuderlo e perdere le modifiche non salvate, o Annulla per tenerlo aperto.',
  siOSMsgCloseJobNS:
    'Non è stato possibile salvare il lavoro “{0}” nel cloud e questo browser non può salvare file. Vuoi chiuderlo senza una copia delle tue modifiche?',
  sOKMsgNewJob:
    'Stai lavorando offline. Vuoi salvare il lavoro “{0}” come file di testo prima di creare “{1}”? Potrai riaprire il file in seguito.',
  sPDMsgNewJob:
    'Stai lavorando offline e il lavoro “{0}” non può essere salvato come file, perché non è stato scaricato completamente. Seleziona OK per creare “{1}” e perdere le modifiche non salvate, o Annulla per restare in questo lavoro.',
  siOSMsgNewJob:
    'Stai lavorando offline e questo browser non può salvare file. Vuoi creare “{1}” senza una copia delle tue modifiche a “{0}”?',
  sOKMsgOfflineJob:
    'Stai lavorando offline. Vuoi salvare il lavoro “{0}” come file di testo prima di aprirne un altro?',
  sPDMsgOfflineJob:
    'Stai lavorando offline e il lavoro “{0}” non può essere salvato come file, perché non è stato scaricato completamente. Seleziona OK per aprire un altro lavoro e perdere le modifiche non salvate, o Annulla per restare in questo lavoro.',
  siOSMsgOfflineJob:
    'Stai lavorando offline e questo browser non può salvare file. Vuoi aprire un altro lavoro senza una copia delle tue modifiche a “{0}”?',
  cordovaFileSection: "Gestione dei file dell'app",
  cordovaFileSectionLabel: 'File dei lavori su questo dispositivo',
  cordovaAppFileOpenJobAlertNotSynced:
    'Nota: devi aprire un lavoro mentre sei online per sincronizzarne i dati con il cloud.',
  cordovaFileListTableHeaders_1: 'Nome del lavoro',
  cordovaFileListTableHeaders_2: 'Nome del file',
  cordovaFileListTableHeaders_3: 'Dimensione (KB)',
  cordovaFileListTableHeaders_4: 'Modificato',
  cordovaFileListTableHeaders_5: 'Tutti i dati salvati su cloud',
  cordovaFileListTableHeaders_6: 'Elimina',
  cordovaAppFileListCurrentOpenJob: 'Lavoro attualmente aperto',
  cordovaFileListNone: 'Su questo dispositivo non ci sono file di lavori.',
  cordovaTotalFileSize: 'Spazio totale:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Backup di tutto nel cloud',
  cordovaFilesDelete: 'Elimina selezionati',
  cordovaFilesDeleteConfirmTitle: 'Conferma eliminazione dei file',
  cordovaFilesDeleteConfirm:
    "Vuoi davvero eliminare i file selezionati? Prima dell'eliminazione ne verrà fatto il backup nel cloud.",
  cordovaFileDeleteNoneSelectedError: 'Nessun file selezionato.',
  cordovaFileDeleteFileDoesNotExistErr: 'Impossibile eliminare. Il file non esiste',
  cordovaFileDeleteError: "Errore durante l'eliminazione del file.",
  cordovaFileDeleteSuccess: 'File eliminato.',
  cordovaFilesDeleteError1: "Si è verificato un errore durante l'eliminazione dei file da questo dispositivo. Riprova.",
  cordovaFilesDeleteError2:
    'Per eliminare file dal dispositivo serve una connessione a internet, altrimenti non è possibile eseguire il backup nel cloud. Controlla la connessione a internet e riprova.',
  cordovaFileUploadStarted: 'Backup dei file avviato.',
  cordovaAllFilesUploadedToCloud:
    'I tuoi file di backup sono stati copiati nel cloud. Tieni presente che devi comunque aprire ogni lavoro con dati non ancora sincronizzati.',
  cordovaAppAllFilesUploadFail: 'Devi essere online per caricare file nel cloud.',
  cordovaViewFileModal1: 'Nome file {0}',
  cordovaViewFileModal2Emailfile: 'Invia una copia di questo file per e-mail',
  cordovaAppFileCannotOpenEmailClient: 'Non è installato un programma di posta elettronica adatto.',
  cordovaAppFileOpenJobWarn:
    "L'apertura di questo lavoro chiuderà il lavoro corrente, {0}. Le modifiche verranno salvate nel cloud.",
  cordovaAppFileOpenJobError:
    'Impossibile aprire il nuovo lavoro, perché il lavoro attuale non è stato salvato nel cloud. Controlla la connessione a internet e riprova.',
  cordovaAppFileListCannotOpenInspection3: 'Non puoi aprire il lavoro da questo file, perché è già aperto.',
  cordovaAppFileListCannotOpenInspection: `I dati di questo file sono già stati inviati al cloud ed esiste una versione più recente del lavoro “{0}”. Aprilo dall'elenco dei lavori. Se hai bisogno di aiuto, scrivi a ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `I dati di questo file sono già stati inviati al cloud e in memoria c'è un file più recente, “{0}”. Se hai bisogno di aiuto, scrivi a ${supportLink}`,
}
