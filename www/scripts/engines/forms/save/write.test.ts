import { expect, test } from 'vitest'
import { tableIdent } from '#config'
import { circuit } from '#records'
import { createIDBStores, getIDBStoreFromPrimaryKeyP, setStore } from '#store'
import { changeField } from './write.ts'

test('a reading of a ring takes the place of its fault, also when the app goes before the field is left', async () => {
  await createIDBStores()
  const fault = { circuitImpRingFinalCircR1: 'X', circuitImpRingFinalCircR1AOC: true }
  await setStore('circuit', [circuit({ circuitID: 'c', ...fault })])
  const reading = { table: tableIdent.ciCircuitTable, field: 'circuitImpRingFinalCircR1', recordID: 'c' }
  const stored = () => getIDBStoreFromPrimaryKeyP('circuit', 'c')
  await changeField(reading, '0.45')
  expect(await stored()).toMatchObject({ circuitImpRingFinalCircR1: '0.45', circuitImpRingFinalCircR1AOC: false })
  await changeField(reading, 'x')
  expect(await stored()).toMatchObject({ circuitImpRingFinalCircR1AOC: true })
})
