import type { Texts } from '../../dictionary.ts'

export const session: Texts['session'] = {
  AccountNotVerified:
    "Il tuo account non è ancora attivo. Apri il link nell'e-mail che ti abbiamo inviato, poi accedi di nuovo.",
  JobsOfAnotherUser:
    'Sei offline e i lavori su questo dispositivo appartengono a {0}. Per accedere come un altro utente serve una connessione.',
  JobsNotChangedYet:
    "La connessione è caduta prima dell'arrivo dei tuoi lavori, quindi questo dispositivo contiene ancora i lavori dell'ultimo utente. Accedi di nuovo quando sei online.",
  UnsentWorkOfLastUser:
    '{0} ha su questo dispositivo modifiche non ancora inviate al cloud. Per inviarle, accedi come {0}. Se prosegui, andranno perse.',
  UnsentWorkKeep: 'Conserva le modifiche',
  UnsentWorkLose: 'Prosegui senza conservarle',
  LogoutKeepsJobs: 'I lavori che hai aperto su questo dispositivo restano qui e puoi ancora aprirli senza connessione.',
  LogoutKeepsLastJob:
    "L'ultimo lavoro che hai aperto resta su questo dispositivo e puoi ancora aprirlo senza connessione.",
  LogoutClearsDevice: 'Rimuovi tutti i dati di Orvanta da questo dispositivo',
  LogoutOffline: 'Sei offline. Per accedere di nuovo serve una connessione.',
  LogoutUnsent:
    'Alcune modifiche su questo dispositivo non hanno raggiunto il cloud. Per inviarle, accedi di nuovo qui prima che lo faccia qualcun altro.',
  LogoutOnly: 'Esci soltanto',
  LogoutAndClear: 'Rimuovi i dati ed esci',
  DatabaseNotOpen:
    'I dati su questo dispositivo non possono essere aperti. Prima prova a uscire e ad accedere di nuovo. Se non basta, rimuovi i dati dal dispositivo: i tuoi lavori torneranno poi dal cloud.',
  DatabaseLosesUnsent: 'Le modifiche non inviate al cloud andranno perse definitivamente.',
  DatabaseDeleteAnyway: 'Rimuovi comunque',
  PageNotFound: 'Questa pagina non esiste',
  PageNotFoundHint: "L'indirizzo può essere vecchio o scritto male. Accedi per andare ai tuoi lavori.",
}
