import { appCall, isOnline, request } from '#cloud'
import { ciLogMonitor } from '#config'
import { getLocalStore, logEntry, trace } from '#store'
import { createLocalStorage } from '../file/create-local-storage.ts'

/** The service keeps the open job's file as a last resort. Nobody waits for it; the next occasion tries again. */
export async function uploadLocalStorage(): Promise<void> {
  const iInspection = getLocalStore('inspectionID')
  if (!iInspection || !(await isOnline('uploadLocalStorage'))) return
  try {
    const aLocalStorage = await createLocalStorage('Nophrase', new Date())
    const sUserName = getLocalStore('userDisplayName') || getLocalStore('userName')
    const params = { iInspection, sUserName, aLocalStorage }
    const { answer, failure } = await request({ kind: appCall, method: 'UploadLocalStorage', params, quiet: true })
    if (answer?.result) logEntry('uploadLocalStorage', 'uploadLocalStorage succeeded', ciLogMonitor)
    else trace('uploadLocalStorage', `Not uploaded: ${failure ?? 'refused'}`)
  } catch (error) {
    trace('uploadLocalStorage', `Not uploaded: ${error}`)
  }
}
