import { type TableRow, tableIdent, tableLookup } from '#config'
import { clearIDBStoreP, logError, removeLocalStore, type StoreName, setStore, storeAsks } from '#store'
import { csOKButton, errAlert, fill, inEnglish, phrases } from '#texts'
import { sentAtKey } from '../state.ts'

const keysOfUser = [
  'tickCountTable',
  sentAtKey,
  'inspRowData',
  'selectedTableRows',
  'lsDataNotSaved',
  'masterTestInstrument',
  'phrase',
  'circuitLastNo',
  'circuitLastPhase',
  'deviceOfflineIDs',
  'leavingItems',
  'filesUnderWay',
  'inspectionID',
  'inspectionName',
  'inspectionJobDataID',
  'previousBlock',
  'previousinspection',
  'privateCompanyID',
  'PAT_local_testInstrument',
  'PATtypedNotSaved',
] as const

async function clear(sStore: StoreName): Promise<void> {
  try {
    await clearIDBStoreP(sStore)
  } catch (error) {
    logError('clearUser', `${phrases.ClearFailedFor}${sStore}`)
    storeAsks.displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: fill(errAlert.csAlertSpecifyError, inEnglish(`clearing ${sStore}`, sStore), ''),
      sButton: csOKButton,
    })
    throw error
  }
}

/** The log of what was done on the device is sent whoever comes next. */
const isOfJob = ({ sTableType, iTable }: TableRow): boolean =>
  sTableType === 'inspection' && iTable !== tableIdent.ciInspectionLogTable

/**
 * Removes the last user's records, with those of the job that he had open: without its counters they would count as
 * the next user's unsent work. Rejects, after telling the user, when a table could not be cleared.
 */
export async function clearUser(): Promise<void> {
  void setStore('bHideAddressElements', true)
  for (const key of keysOfUser) removeLocalStore(key)
  const isStored = ({ sStorageType }: TableRow): boolean => sStorageType === 'database'
  for (const row of tableLookup) if (isOfJob(row) && !isStored(row)) removeLocalStore(row.sStore)
  const cleared = tableLookup.filter((row) => isStored(row) && (row.sTableType === 'company' || isOfJob(row)))
  await Promise.all(cleared.map(({ sStore }) => clear(sStore)))
}
