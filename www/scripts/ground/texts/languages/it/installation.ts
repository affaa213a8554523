import type { Texts } from '../../dictionary.ts'

export const installation: Texts['installation'] = {
  Adding: 'Aggiunta in corso...',
  AddingCircuit: 'Aggiunta del circuito {0}',
  AddingSupply: "Aggiunta dell'alimentazione {0}",
  CircuitTemplateLinks: 'Collegamenti del modello di circuito',
  CircuitUsesRCDAhead:
    "Non puoi cambiare il quadro di alimentazione di {0}, perché il circuito {1} ha un differenziale sull'attuale circuito di alimentazione. Scegli prima la voce vuota come suo differenziale.",
  CircuitsUseRCDsAhead:
    "Non puoi cambiare il quadro di alimentazione di {0}, perché i circuiti {1} hanno differenziali sull'attuale circuito di alimentazione. Scegli prima la voce vuota come loro differenziale.",
  Checking: 'Controllo in corso...',
  Deleting: 'Eliminazione in corso...',
  ExportChart: 'Esporta {0}',
  NothingWasChanged: 'Operazione non riuscita, non è stato modificato nulla. Riprova.',
  SetDefaults: 'Imposta valori predefiniti',
  DeleteThisBoard: 'Elimina questo quadro',
  DeleteThisCircuit: 'Elimina questo circuito',
  DeleteThisString: 'Elimina questa stringa',
  DeleteThisRCD: 'Elimina questo differenziale',
  OpenTheRCD: 'Apri il differenziale',
  AllKindsOfUnit: 'Tutti i tipi di unità',
  AllAreas: 'Tutte le aree',
}
