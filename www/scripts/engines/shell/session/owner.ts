import { getLocalStore, setStore } from '#store'

/**
 * Whose records the device holds. A login stores the new user's id at once, but the records change hands only
 * when the last user's work has been sent and his tables are replaced. Until then "dataOwnerID" keeps his id,
 * and no page shows his records to somebody else.
 */
const key = 'dataOwnerID'

export function noteLogin(userID: string, userName: string): void {
  const before = getLocalStore(key) ?? getLocalStore('userID')
  setStore(key, before && before !== userID ? before : undefined)
  if (holdsOthersRecords() || getLocalStore('userName')) return
  // What he makes before the service has told his settings is his, and he finds it again without a signal.
  setStore('userName', userName)
  setStore('userDisplayName', userName)
}

export const holdsOthersRecords = (): boolean => Boolean(getLocalStore(key))

/** The new user's tables are on the device. */
export const recordsHandedOver = (): void => void setStore(key, undefined)

/** Offline entry goes on as the user whose jobs are here. The token of the one who tried to log in goes. */
export function goOnAsOwner(): void {
  const owner = getLocalStore(key)
  if (!owner) return
  setStore('userID', owner)
  setStore('authToken', undefined)
  setStore('bLogin', false)
  setStore(key, undefined)
}

/** Users type their names in any case, and some their own name in place of the login name. */
export function isOwnerName(typed: string): boolean {
  const plain = (name: unknown) =>
    String(name ?? '')
      .trim()
      .toLowerCase()
  return [getLocalStore('userName'), getLocalStore('userDisplayName')].some((name) => plain(name) === plain(typed))
}
