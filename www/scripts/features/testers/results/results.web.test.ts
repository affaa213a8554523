import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import type { TableName } from '#config'
import { fillTableData } from '#screens'
import { getIDBStoreInclEmptyP, setStore } from '#store'
import { bluetoothLowEnergy } from '../link/index.ts'
import type { Frame } from './frames/frame-writer.ts'
import {
  amps,
  circuits,
  confirmAction,
  form,
  insulation,
  logged,
  logs,
  loop,
  loopOf,
  ms,
  ohms,
  openJob,
  prepareRoom,
  type Row,
  rcdSettings,
  rcds,
  rcdsOfJob,
  read,
  send,
  volts,
} from './test-job.ts'

beforeAll(prepareRoom)
beforeEach(openJob)

const bytesOf = (hex: string) => Uint8Array.from(hex.match(/../g) ?? [], (byte) => Number.parseInt(byte, 16))

/** "Kitchen", board "DB1", circuit 7 L2, Zs to the protective conductor: 0.35 Ω and 0.66 kA. */
const madeByHand =
  '00000005004b69746368656e20202020202020202000444231202020202020202020202020200702000b060000000103230000000005020342000000030402030c000000000001031c00000000010110000314000000000502'

describe('one frame fills the field of the page it is made on', () => {
  test.each<[string, number, Frame | string, TableName, string, Row]>([
    ['Zs', circuits, madeByHand, 'circuit', 'c7', { circuitMaxMeasEarthFaultLoopImp: '0.35' }],
    [
      'Zs beyond the range',
      circuits,
      { ...loop, circuit: 7, phase: 2, fields: loopOf(ohms(2000, 0, { status: '>' })) },
      'circuit',
      'c7',
      { circuitMaxMeasEarthFaultLoopImp: '&gt;2000' },
    ],
    [
      'circuit 8a is circuit 8',
      circuits,
      { ...loop, circuit: 8, phase: 2, fields: loopOf(ohms(42)) },
      'circuit',
      'c8a',
      { circuitMaxMeasEarthFaultLoopImp: '0.42' },
    ],
    [
      'a deleted circuit comes back',
      circuits,
      { ...loop, circuit: 9, phase: 2, fields: loopOf(ohms(42)) },
      'circuit',
      'c9',
      { circuitMaxMeasEarthFaultLoopImp: '0.42', statusCode: 'A' },
    ],
    [
      '500 kΩ is half a megohm',
      circuits,
      { type: 4, mode: 1, tag: 2, circuit: 7, phase: 2, fields: insulation(ohms(500, 0, { prefix: 3 })) },
      'circuit',
      'c7',
      { circuitInsResPhaseEarth: '0.5', circuitLeakageCurrent: '0.001' },
    ],
    [
      'a ring without a fault',
      circuits,
      { type: 1, mode: 2, tag: 8, circuit: 7, phase: 2, fields: [amps(200, 0, -3), ohms(45), ohms(3)] },
      'circuit',
      'c7',
      { circuitImpRingFinalCircR1: '0.45', circuitImpRingFinalCircR1AOC: false },
    ],
    [
      'the form of a circuit takes what the tester calls another one',
      form.circuit,
      { ...loop, circuit: 8, phase: 1, fields: loopOf(ohms(42)) },
      'circuit',
      'c7',
      { circuitMaxMeasEarthFaultLoopImp: '0.42' },
    ],
    [
      'the longer half-wave of an RCD',
      circuits,
      { type: 6, mode: 2, circuit: 7, phase: 2, fields: [...rcdSettings, ms(24), ms(31)] },
      'rcd',
      'r1',
      { rcdopTimesAtl: '31', rcdTouchVoltage: '1' },
    ],
    [
      'an RCD that holds on one half-wave',
      rcds,
      { type: 6, mode: 4, circuit: 7, phase: 2, fields: [...rcdSettings, ms(40, '>'), ms(21)] },
      'rcd',
      'r1',
      { rcdopTimesAt5l: 'No trip' },
    ],
    [
      'half the rated current',
      form.rcd,
      { type: 6, mode: 1, fields: [...rcdSettings, ms(1999, '>'), ms(1999, '>')] },
      'rcd',
      'r1',
      { rcdopTimesAtHalfl: 'No trip' },
    ],
    [
      '850 A at the board',
      form.board,
      { ...loop, tag: 13, fields: loopOf(ohms(27), 1, amps(850)) },
      'board',
      'b1',
      { boardTestZ: '0.27', boardTestI: '0.85', boardTestL1NZ: null },
    ],
    [
      'a further supply',
      form.supply,
      { ...loop, tag: 12, fields: loopOf(ohms(19), 1, amps(12, 1, 3)) },
      'supply',
      's1',
      { supplyExtLoopImp: '0.19', supplyProsFaultCurr: '1.2' },
    ],
    [
      'the main supply',
      form.mainSupply,
      {
        type: 8,
        mode: 4,
        tag: 15,
        fields: [volts(231), volts(230), volts(1), { value: 500, decimals: 1, unit: 'Hz' }, 1],
      },
      'inspectionJobData',
      'j1',
      { installationNomVoltU0: '231', installationNomFreq: '50' },
    ],
  ])('%s', async (_, block, frame, table, id, expected) => {
    await setStore('currentBlock', block)
    if (typeof frame === 'string') bluetoothLowEnergy.onDataW3(bytesOf(frame))
    else send(frame)
    await logged()
    expect(await read(table, id)).toMatchObject(expected)
    const [report] = await logs()
    expect(report).toMatchObject({ noResultsOnPage: false, bCheckSave: false })
    expect(report?.bufferArray).toBeInstanceOf(Uint8Array)
  })
})

test('a loop between live conductors is no earth fault loop', async () => {
  send({ ...loop, circuit: 7, phase: 2, fields: loopOf(ohms(35), 2) })
  await logged()
  expect(await read('circuit', 'c7')).toMatchObject({ circuitMaxMeasEarthFaultLoopImp: null })
  expect((await logs())[0]).toMatchObject({ noResultsOnPage: true, resultsConnectionTagName: 'LN' })
})

test('a failing reading is marked like a typed one, without a question', async () => {
  await fillTableData(circuits)
  send({ ...loop, circuit: 7, phase: 2, fields: loopOf(ohms(310)) })
  const cell = () => document.querySelector('[id*="*circuitMaxMeasEarthFaultLoopImp*"][id*="*c7*"]')
  await vi.waitFor(() => expect(cell()?.textContent).toBe('3.1'), { timeout: 10_000 })
  await vi.waitFor(() => expect(cell()?.closest('.reading-fail')).toBeTruthy(), { timeout: 10_000 })
  expect(confirmAction).not.toHaveBeenCalled()
})

test('two quick frames make one circuit, and its RCD is there once', async () => {
  const place = { circuit: 12, phase: 1 }
  const first = { ...loop, ...place, fields: loopOf(ohms(35)) }
  const second = { type: 1, mode: 1, tag: 6, ...place, fields: [amps(10, 0, -3), ohms(21), ohms(0)] }
  const third = { type: 6, mode: 2, ...place, fields: [...rcdSettings, ms(24), ms(21)] }
  for (const frame of [first, second, third, third]) send(frame)
  await logged(4)
  const made = (await getIDBStoreInclEmptyP('circuit')).filter(({ circuitNo }) => circuitNo === '12')
  expect(made).toMatchObject([
    { circuitPhase: 'L1', circuitMaxMeasEarthFaultLoopImp: '0.35', circuitImpAllCircR1R2: '0.21' },
  ])
  const all = rcdsOfJob()
  expect(all.map(({ rcdname, rcdopTimesAtl }) => [rcdname, rcdopTimesAtl])).toEqual([
    ['RCD001', null],
    ['RCD002', '24'],
  ])
  expect(made[0]?.rcdid).toBe(all[1]?.rcdid)
})
