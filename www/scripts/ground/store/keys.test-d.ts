/** What must not compile; `tsc` reports a line that does. */
import { getLocalStore, getStoreP, setKeys, setStore } from './index.ts'

export const mistakes = [
  // @ts-expect-error A misspelt key would read as never written.
  () => getLocalStore('curentBlock'),
  // @ts-expect-error
  () => setStore('inspectionID', 'seven'),
  // @ts-expect-error
  () => setKeys({ inspectonID: 7 }),
  // @ts-expect-error
  () => getStoreP('circut', 'data'),
  // @ts-expect-error A circuit is no board.
  async () => (await getStoreP('circuit', 'data'))[0]?.boardName,
  // @ts-expect-error
  () => setStore('board', [{ circuitID: 'c' }]),
]
