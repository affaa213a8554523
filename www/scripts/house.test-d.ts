/** What must not compile; `tsc` reports a line that does. */
import type { Field } from '#ground/content/engine/field.ts'
import { editboardLocal } from '#records'
import { getLocalStore, getStoreP, setKeys, setStore } from '#store'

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
  // @ts-expect-error
  () => editboardLocal('b', { bordName: 'DB1' }),
  // @ts-expect-error
  () => editboardLocal('b', { boardDisplayOrder: 'first' }),
  // @ts-expect-error A misspelt mark would switch the check of the maximum Zs off.
  (): Field => ({ text: 'Name', marks: 'jsOPd' }),
]
