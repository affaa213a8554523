import type { Texts } from '../../dictionary.ts'

export const reports: Texts['reports'] = {
  ShowOptions: 'Mostra opzioni',
  JobHasNoReport: 'Questo tipo di lavoro non ha un rapporto.',
  ReportNotSent:
    'Il rapporto non è stato creato, perché alcune delle tue modifiche non hanno raggiunto il cloud. Sono al sicuro su questo dispositivo. Controlla la connessione, poi riprova.',
  OpenJobBeforeReport:
    "Questo dispositivo contiene modifiche a questo lavoro che non hanno ancora raggiunto il cloud. Apri il lavoro per inviarle, poi apri da lì l'anteprima del rapporto.",
  NoBoardToPrint:
    "Non c'è alcun quadro da stampare. Un quadro viene stampato quando sono compilati i suoi dati in “Alimentato da”.",
  NoSupplyToPrint: "Non c'è alcuna alimentazione da stampare. Aggiungine una in “Alimentazione e messa a terra”.",
  NoPDFInPage:
    'Questo browser non può mostrare un PDF nella pagina. Usa il pulsante “Rapporti” in alto nella pagina per scaricare un rapporto.',
  RightClickOnPDF: 'Fai clic con il tasto destro sul PDF per salvarlo o stamparlo',
  ReportIncomplete: 'Questo rapporto è incompleto. Non emetterlo: chiudi questo messaggio e crealo di nuovo.',
  ViewIncompleteReport: 'Visualizza rapporto incompleto',
  PrintTestGroups: "Anteprima dell'elenco dei gruppi di prove",
  PrintFromDevice: 'Stampa da questo dispositivo',
  PrintFromDeviceHint: 'Non richiede connessione: un certificato semplice da firmare a mano.',
  MadeOnDevice: 'Creato il {0} dai dati presenti sul dispositivo del verificatore.',
  CertificateItem: 'Punto',
  NoCertificate: "Non c'è alcun certificato da mostrare",
  OpenJobForCertificate: 'Apri il lavoro, vai a “Anteprima del rapporto” e seleziona “Stampa da questo dispositivo”.',
  JobNotWholeOnDevice:
    'Non è stato possibile leggere tutto il lavoro su questo dispositivo. Aprilo mentre sei online, poi riprova.',
}
