import { storeAsks } from '#store'
import { start } from '../pages/main-rooms.ts'
import { createEdition } from './edition.ts'

/**
 * Defines an edition's operations for the whole page. They lean on the rooms of today: a document without any gets those
 * of the job page. (That the build finds them all behind this file also keeps the pages cut as they are.)
 */
export async function define(older: boolean): Promise<void> {
  if (!storeAsks.displayAlertMessage.answered) await start()
  Object.assign(globalThis, createEdition(older))
}
