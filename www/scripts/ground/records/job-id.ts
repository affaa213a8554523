/** A job made on the device gets its id from the service; what was drawn or asked before still names the old one. */
import { getLocalStore } from '#store'

export type Id = string | number | null

export function jobID(id: Id): Id {
  if (id === null || Number(id) >= 0) return id
  const pairs = getLocalStore('deviceOfflineIDs') ?? []
  return pairs.find(({ offlineID, iTable }) => !iTable && offlineID === Number(id))?.onlineID ?? id
}

/** Where records name their job. */
export const jobFields = ['inspectionID', 'obsInspectionID']
