import type { MasterPerson } from '../records/index.ts'
import { getIDBStoreFromIndexP, getLocalStore } from '../store/index.ts'

async function find(key: string, index: string): Promise<MasterPerson | undefined> {
  const id = getLocalStore<string | number>(key)
  if (!id) return undefined
  const [found] = await getIDBStoreFromIndexP<MasterPerson>('masterPerson', id, index)
  return found
}

/** The user's own contact, which his profile shows. */
export const ownContact = (): Promise<MasterPerson | undefined> => find('userID', 'privateUserIDIndex')

export const companyContact = (): Promise<MasterPerson | undefined> => find('companyID', 'privateCompanyIDIndex')
