/*
 * Holds the Italian messages for administration work: refused access, users and companies, roles,
 * groups and two settings that could not be updated.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Only AddUserToSelectedCompany has a gap: {0} is the selected company. Its text tells the user
 * that repeating the search clears the selection, so it has to change if the search stops doing
 * that.
 */
export const admin: Texts['admin'] = {
  PageNeedsAnotherRole:
    'Il tuo ruolo non comprende questa pagina. Il gestore del tuo account può assegnarti un altro ruolo.',
  ServiceRefused:
    "Il cloud non ha accettato l'operazione. Aggiorna la pagina e riprova. Se il tuo ruolo è cambiato, accedi di nuovo.",
  NameNotAdded: 'Questo nome non è stato aggiunto. Forse è già in uso.',
  AddUserToSelectedCompany:
    "Vuoi aggiungere questo utente all'azienda selezionata ({0})? Per crearne una nuova, ripeti prima la ricerca: così nessuna è selezionata.",
  EnterRoleName: 'Inserisci un nome per il ruolo.',
  EnterGroupName: 'Inserisci un nome per il gruppo.',
  MaxZsScaleNotUpdated: 'Scala della Zs massima non aggiornata',
  StrictSignNotUpdated: 'Firma vincolata non aggiornata',
}
