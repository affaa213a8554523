import { synchTypeName } from '#config'
import { getLocalStore, markJobFromSavedFileDataAsSynced, setStore } from '#store'
import { synchinspection } from '#sync'

/** True when all that the service lacked has arrived there. `sLocation` tells the log what it was for. */
export async function sendOpenJob(sLocation: string): Promise<boolean> {
  const [before, unsaved] = [getLocalStore('inspectionID'), getLocalStore('lsDataNotSaved')]
  // An edit from here on may be too late for the run and sets it again.
  void setStore('lsDataNotSaved', false)
  // Of all kinds of run only this one reports a row that did not arrive.
  if (!(await synchinspection(synchTypeName.csChangeJobSynchCall, sLocation))) {
    if (unsaved) void setStore('lsDataNotSaved', true)
    return false
  }
  for (const id of [before, getLocalStore('inspectionID')]) if (id) markJobFromSavedFileDataAsSynced(id)
  return true
}
