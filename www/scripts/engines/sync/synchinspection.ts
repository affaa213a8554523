import { ciLogSync, ciLogUpload, type SynchTypeName, synchTypeName, tableIdent } from '#config'
import { isApp } from '#platform'
import { getLocalStore, getsetCurrentTickCount, logEntry, setStore } from '#store'
import { asks } from './asks.ts'
import { standsStill } from './patience.ts'
import { type RunOptions, startSynchinspection } from './run.ts'

/** ms between two synchronisations of a job that the service does not know yet: a second one would upload it twice. */
const newJobPause = 10_000

function isTooSoon(): boolean {
  const last = getLocalStore('lastNewJobSync')
  const passed = Date.now() - (last ?? 0)
  // With the clock set back the difference is negative: then nobody knows, and the job goes.
  return last !== null && passed >= 0 && passed < newJobPause
}

/** Gives a new job to the service now. Whoever else wants to send it waits: by then it has its id. */
let giving: Promise<boolean> | undefined

/** The first run gives the job its id, the second sends its records under it. */
async function synchroniseNewJob(options: RunOptions, offlineID: number): Promise<boolean> {
  logEntry('uploadLocalStorage', 'uploadLocalStorage - synchinspection for offline inspection', ciLogUpload)
  if (asks.uploadLocalStorage.answered) void asks.uploadLocalStorage()
  getsetCurrentTickCount(tableIdent.ciInspectionTable)
  if (isTooSoon()) {
    logEntry('synchinspection', `synchInspection called twice for negative ID of: ${offlineID}`, ciLogSync)
    return false
  }
  void setStore('lastNewJobSync', Date.now())
  const run = (count: number) =>
    startSynchinspection({ ...options, sLocation: `${options.sLocation} - Offline Job - sync ${count}` })
  if (!(await run(1)) || !(await run(2))) return false
  logEntry(
    'synchinspection',
    `${options.synchType} | synchInspection succeeded for second time for negative ID of: ${offlineID}`,
    ciLogSync,
  )
  if (isApp() && Number(getLocalStore('inspectionID')) >= 0 && asks.saveFileToAppStorageIfCordova.answered)
    await asks.saveFileToAppStorageIfCordova()
  return true
}

/**
 * Brings the device and the service into step. Settles once, when nothing more is going to be sent. False: the
 * service could not be asked, or, for the change-job kind, not everything was sent.
 */
export async function synchinspection(
  synchType: SynchTypeName | string,
  sLocation: string,
  bShowSyncModal = false,
  bFullyCompleteSync = true,
): Promise<boolean> {
  // Jobs made here are known by the device's number: without one the service could take them for those of another.
  if (!getLocalStore('deviceID')) return false
  const known = Object.values(synchTypeName).find((name) => name === synchType) ?? synchTypeName.csSimpleSynchCall
  const options = { synchType: known, sLocation, bShowSyncModal, bFullyCompleteSync }
  const iInspection = getLocalStore('inspectionID')
  if (iInspection !== null && iInspection < 0) {
    if (giving) {
      const isGiven = await (known === synchTypeName.csChangeJobSynchCall
        ? Promise.race([giving, standsStill()])
        : giving)
      return isGiven && synchinspection(synchType, sLocation, bShowSyncModal, bFullyCompleteSync)
    }
    giving = synchroniseNewJob(options, iInspection).finally(() => {
      giving = undefined
    })
    return giving
  }
  void setStore('lastNewJobSync', null)
  return startSynchinspection(options)
}
