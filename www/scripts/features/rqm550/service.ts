/** What import and export ask of the service. No call is told to the user here: its dialog says what became of it. */
import { appCall, mediumTimeout, request } from '#cloud'
import { ciLogSync, gcs_importConnection, synchTypeName } from '#config'
import { getLocalStore, logEntry } from '#store'
import { synchinspection } from '#sync'
import type { Changes } from './plan/changes.ts'

/** What counts here is whether everything went through. */
export const isInStep = (occasion: 'import' | 'export'): Promise<boolean> =>
  synchinspection(synchTypeName.csWholeJobSynchCall, `PAT Job - ${occasion}`)

async function ask<Result>(routine: string, method: string, params: object, prefix = ''): Promise<Result | undefined> {
  const { answer, failure } = await request<Result>({
    kind: appCall,
    method,
    params: { companyID: getLocalStore('companyID'), ...params },
    timeout: mediumTimeout,
    prefix,
    quiet: true,
  })
  if (failure) logEntry(routine, String(failure), ciLogSync)
  return answer?.result
}

/** Returns the number of tests that were imported, or `undefined`. */
export async function processRQM550onServer(dataImport: Changes): Promise<number | undefined> {
  const params = {
    dataImport,
    clientID: getLocalStore('inspectionClientID'),
    deviceID: getLocalStore('deviceID'),
    personID: getLocalStore('userID'),
    instrumentID: getLocalStore('testInstrumentID'),
    inspectionID: getLocalStore('inspectionID'),
    groupID: getLocalStore('userGroupList')?.[0]?.groupID ?? null,
  }
  const routine = 'CreateOrLinkPATAssetsTests550 - processRQM550onServer'
  const count = String(await ask(routine, 'ProcessRQM550', params, gcs_importConnection))
  return /^\d+$/.test(count) ? Number(count) : undefined
}

/** Returns the address of the file, or `undefined`. */
export async function ExportRQM550DBFile(scope: string, databaseVersion: string): Promise<string | undefined> {
  const answer = await ask<{ path?: string } | null>('ExportRQM550DBFile', 'ExportRQM550DBFile', {
    clientID: scope === 'ALL' ? '' : getLocalStore('inspectionClientID'),
    inspectionID: scope === 'JOB' ? getLocalStore('inspectionID') : 0,
    databaseVersion,
  })
  // It becomes a link, which must not run anything.
  return /^(https?:)?\//i.test(answer?.path ?? '') ? answer?.path : undefined
}
