/** Appliances belong to a client, so an appliance-test job needs one before anything is tested. */
import type { Inspection } from '#records'
import { changePage } from '#screens'
import { displayAlertMessage } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getIDBStoreInclEmptyP, getLocalStore, setStore } from '#store'
import { csOKButton, errAlert, phrases } from '#texts'
import { testStatus } from './statuses.ts'

export const readOpenJob = (): Promise<Inspection | undefined> =>
  getIDBStoreFromPrimaryKeyP('inspection', getLocalStore('inspectionID')).catch(() => undefined)

function NoOwnerOnPATJob(): void {
  displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleSorry,
    sMessage: phrases.PATClientRequired,
    sButton: csOKButton,
  })
}

/**
 * Keeps the open job's client under "inspectionClientID" and answers whether there is one; the user is told when there
 * is none. With `newasset` a blank appliance-test page follows.
 */
export async function GetClientForNewPATAsset(newasset = false): Promise<boolean> {
  const job = await readOpenJob()
  if (!job) return false
  void setStore('inspectionClientID', job.clientPersonID)
  if (!job.clientPersonID) {
    NoOwnerOnPATJob()
    return false
  }
  if (newasset) {
    for (const key of ['testID', 'linktestID', 'assetID'] as const) void setStore(key, '')
    await changePage('pattest')
  }
  return true
}

/** Whether the open job has a test; nothing for a job without a client, or when the stores cannot be read. */
export async function CheckClientAndTestForPATJob(): Promise<boolean | undefined> {
  const [job, tests] = await Promise.all([readOpenJob(), getIDBStoreInclEmptyP('test').catch(() => undefined)])
  if (!job?.clientPersonID || !tests) return undefined
  return tests.some(
    ({ inspectionID, statusCode }) =>
      inspectionID === job.inspectionID && statusCode !== testStatus.link && statusCode !== testStatus.deleted,
  )
}
