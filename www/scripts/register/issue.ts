/*
 * Issues the test instrument chosen in local storage to the signed-in user, by way of the contact
 * record found under his user ID, and then refreshes the block.
 */
import { perform } from '../forms/index.ts'
import { editMasterTestInstrumentLocal, type MasterPerson } from '../records/index.ts'
import { refreshBlock } from '../shell/index.ts'
import { getIDBStoreFromIndexP, getLocalStore } from '../store/index.ts'

/** The forms of a job offer the instruments that its inspector holds. */
export async function issueToMe(): Promise<void> {
  const testInstrumentID = getLocalStore<string>('testInstrumentID')
  await perform('issueToMe', async () => {
    const [own] = (await getIDBStoreFromIndexP(
      'masterPerson',
      getLocalStore<string>('userID'),
      'privateUserIDIndex',
    )) as MasterPerson[]
    // Thrown before the edit, so an instrument is never issued to an empty ID.
    if (!own?.personID) throw new Error('The user has no contact of his own')
    await editMasterTestInstrumentLocal(testInstrumentID, {
      tiissuedToID: own.personID,
      tidateIssued: new Date().toISOString(),
    })
  })
  refreshBlock()
}
