import { startPage } from '#shell'
import { storeAsks } from '#store'
import { joinCommonRooms } from '../pages/common.ts'
import { createEdition } from './edition.ts'

/**
 * Defines an edition's operations for the whole page. They lean on the rooms of today, so a document without any gets
 * them here. (As this file names them all, the build cuts the scripts of the pages as if there were no editions.)
 */
export async function define(older: boolean): Promise<void> {
  if (!storeAsks.displayAlertMessage.answered) {
    joinCommonRooms()
    await startPage()
  }
  Object.assign(globalThis, createEdition(older))
}
