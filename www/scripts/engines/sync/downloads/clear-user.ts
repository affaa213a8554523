import { tableLookup } from '#config'
import { clearIDBStoreP, logError, removeLocalStore, type StoreName, setStore, storeAsks } from '#store'
import { csOKButton, errAlert, fill, phrases } from '#texts'
import { sentAtKey } from '../state.ts'

const keysOfUser = [
  'tickCountTable',
  sentAtKey,
  'inspRowData',
  'selectedTableRows',
  'lsDataNotSaved',
  'savedFileData',
  'masterTestInstrument',
  'phrase',
  'circuitLastNo',
  'circuitLastPhase',
  'deviceOfflineIDs',
  'inspectionID',
  'inspectionName',
  'inspectionJobDataID',
  'previousBlock',
  'previousinspection',
  'privateCompanyID',
] as const

async function clear(sStore: StoreName): Promise<void> {
  try {
    await clearIDBStoreP(sStore)
  } catch (error) {
    logError('clearUser', `${phrases.ClearFailedFor}${sStore}`)
    storeAsks.displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: fill(errAlert.csAlertSpecifyError, `clearing ${sStore}`, ''),
      sButton: csOKButton,
    })
    throw error
  }
}

/** Removes the last user's records. Rejects, after telling the user, when a table could not be cleared. */
export async function clearUser(): Promise<void> {
  void setStore('bHideAddressElements', true)
  for (const key of keysOfUser) removeLocalStore(key)
  const ofCompany = tableLookup.filter(
    ({ sTableType, sStorageType }) => sTableType === 'company' && sStorageType === 'database',
  )
  await Promise.all([...ofCompany.map(({ sStore }) => sStore), 'inspectionJobData' as const].map(clear))
}
