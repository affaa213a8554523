/*
 * German captions for common actions such as going back, closing and deleting.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Partial lets this section leave out keys and still compile, though an unknown key is rejected.
 */
export const captions: Partial<Texts['captions']> = {
  csBack: 'Zurück',
  csBoardsList: 'Verteiler',
  csClose: 'Schließen',
  csDelete: 'Löschen',
  csNew: 'Neu',
  csNext: 'Weiter',
}
