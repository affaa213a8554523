import type { MasterPerson } from '#records'
import { getIDBStoreFromIndexP, getLocalStore } from '#store'

async function find(id: string | number | null, index: string): Promise<MasterPerson | undefined> {
  if (!id) return undefined
  const [found] = await getIDBStoreFromIndexP('masterPerson', id, index)
  return found
}

export const userContact = (userID: string | null): Promise<MasterPerson | undefined> =>
  find(userID, 'privateUserIDIndex')

/** The user's own contact, which his profile shows. */
export const ownContact = (): Promise<MasterPerson | undefined> => userContact(getLocalStore('userID'))

export const companyContact = (): Promise<MasterPerson | undefined> =>
  find(getLocalStore('companyID'), 'privateCompanyIDIndex')
