import { shellAsks } from '../shell/index.ts'
import { createIDBStores } from '../store/index.ts'

/** A certificate made on the device, in a window of its own; "Tid" in the address names the report type. */
export async function start(): Promise<void> {
  await createIDBStores()
  await shellAsks.constructCertificate()
}
