/*
 * Runs a whole live transfer against the records of a test job, with only the serial connection
 * replaced. A test stores former readings, draws the table of circuits, sets up what the tester
 * sends, calls connectBt with the id of a cell and reads the record back. The cell's id matters
 * because it names the circuit that takes the results.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { classicSerial } from '#platform'
import { editcircuitLocal } from '#records'
import { fillTableData } from '#screens'
import { setKeys } from '#store'
import { circuits, openJob, prepareRoom, read } from '../results/test-job.ts'
import { connectBt } from './live.ts'

beforeAll(prepareRoom)
beforeEach(openJob)

const blob = (...lines: string[]) => ['[BLob]', ...lines, '[/BLob]']

/** An older tester that sends this as its last test. */
function tester(...lines: string[]): void {
  setKeys({ macKZR: 'mine' })
  vi.spyOn(classicSerial, 'connect').mockResolvedValue({
    id: 'mine',
    // The empty blob comes first because connectBt places only the second one; with a single blob
    // its promise would never settle.
    readLines: (received) => [...blob(), ...blob(...lines)].forEach(received),
    readBytes() {},
    write: async () => {},
    disconnect: async () => {},
  })
}

test('in the table of circuits a ring that turns out to be open does not keep its former reading', async () => {
  await editcircuitLocal('c7', { circuitImpRingFinalCircR1: '0.45' })
  await fillTableData(circuits)
  const cell = document.querySelector('[id*="*circuitImpRingFinalCircR1*"][id*="*c7*"]')
  const ring = '[RESULT_TYPE "Continuity" "Continuity RR1"]'
  tester(ring, '[RESULT_UNIT "Ohms"]')
  await connectBt(cell?.id ?? '')
  expect(await read('circuit', 'c7')).toMatchObject({ circuitImpRingFinalCircR1AOC: true })
  // A reading of 0.44 is below the limit for an open ring, so the fault is written as false and
  // clears the earlier mark.
  tester(ring, '[RESULT_VALUE "0.44"]', '[RESULT_UNIT "Ohms"]')
  await connectBt(cell?.id ?? '')
  expect(await read('circuit', 'c7')).toMatchObject({
    circuitImpRingFinalCircR1: '0.44',
    circuitImpRingFinalCircR1AOC: false,
  })
})

test('a reading at a lower test voltage passes none that has failed at a higher one', async () => {
  const failed = { circuitInsResPhaseEarth: '0.8', circuitInsResTestVoltage: '500' }
  await editcircuitLocal('c7', failed)
  await fillTableData(circuits)
  const result = ['[RESULT_TYPE "Insulation" "Insulation L-N"]', '[RESULT_VALUE "600000"]', '[RESULT_UNIT "Ohms"]']
  // placeResults sees only this blob with its 250 V; the stored 500 V come in when loadbtData
  // hands the circuit to asStored.
  tester('[DESCRIPTIVE_VAR "VOLTAGE=250"]', ...result)
  await connectBt(document.querySelector('[id*="*circuitInsResPhaseNeutral*"][id*="*c7*"]')?.id ?? '')
  expect(await read('circuit', 'c7')).toMatchObject({ ...failed, circuitInsResPhaseNeutral: '0.6MΩ' })
})
