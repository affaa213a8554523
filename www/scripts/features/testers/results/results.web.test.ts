import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { blockID, type TableName } from '#config'
import { joinFeature } from '#content'
import { joinForms } from '#forms'
import { joinInstallation } from '#installation'
import { board, circuit, inspectionJobData, type Rcd, rcd, supply } from '#records'
import { fillTableData, joinScreens } from '#screens'
import { joinShell } from '#shell'
import {
  clearIDBStoreP,
  createIDBStores,
  getIDBStoreFromPrimaryKeyP,
  getIDBStoreInclEmptyP,
  setKeys,
  setStore,
} from '#store'
import { joinTables } from '#tables'
import { bluetoothLowEnergy } from '../link/index.ts'
import { fillLinks } from '../room.ts'
import { type Frame, type Value, writeFrame } from './frames/frame-writer.ts'

type Row = Record<string, unknown>

const { iCircuitDetailsTestResultsRFCWorkDoneSummary: circuits, iRcdDetSummary: rcds } = blockID
const form = {
  circuit: blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails,
  rcd: blockID.iRCDDetails,
  board: blockID.iBoardDetailsandTestResults,
  mainSupply: blockID.iSupplyEarthingMain,
  supply: blockID.iSupplyEarthingAdditional,
}

const ohms = (value: number, decimals = 2, more: Partial<Value> = {}): Value => ({
  value,
  decimals,
  unit: 'Ω',
  ...more,
})
const amps = (value: number, decimals = 0, prefix = 0): Value => ({ value, decimals, prefix, unit: 'A' })
const ms = (value: number, status?: Value['status']): Value => ({
  value,
  prefix: -3,
  unit: 's',
  ...(status && { status }),
})
const volts = (value: number): Value => ({ value, unit: 'V' })

const loop = { type: 5, mode: 6, tag: 11 }
/** Connection in the fourth byte; then Z, fault current, voltage drop, its current, reference. */
const loopOf = (z: Value, connection = 1, i = amps(66, 2, 3)): Frame['fields'] => [
  ...[0, 0, 0, connection],
  z,
  i,
  ...[ohms(0), volts(0), 16, 0, ohms(0)],
]
const insulation = (resistance: Value): Frame['fields'] => [resistance, amps(1, 0, -6), volts(500), 244, 1, 0, 0]
/** Rating, half-wave, touch voltage */
const rcdSettings = [30, 0, 0, volts(1)]

const way = (circuitNo: string, more: Row = {}) =>
  circuit({
    circuitID: `c${circuitNo}`,
    boardID: 'b1',
    circuitNo,
    circuitPhase: 'L2',
    circuitMaxZsPerm: '1.37',
    ...more,
  })

const output = vi.fn(async () => {})
const confirmAction = vi.fn(async () => {})

beforeAll(async () => {
  await createIDBStores()
  joinShell()
  joinScreens()
  joinForms()
  joinTables()
  joinFeature('installation')
  joinInstallation()
  fillLinks()
  Object.assign(bluetoothLowEnergy, { output, confirmAction })
})

beforeEach(async () => {
  localStorage.clear()
  output.mockClear()
  confirmAction.mockClear()
  document.getElementById('mainForm')?.remove()
  document.body.insertAdjacentHTML(
    'afterbegin',
    `<div id="mainForm"><div id="simpleBlock"><div id="JsPlaceHolder"><div id="JsPlaceHolder${circuits}"></div></div></div></div>`,
  )
  await Promise.all(
    (['circuit', 'board', 'supply', 'inspectionJobData', 'testDeviceResult'] as const).map(clearIDBStoreP),
  )
  await setStore('circuit', [way('7', { rcdid: 'r1' }), way('8a'), way('9', { statusCode: 'D' })])
  await setStore('board', [board({ boardID: 'b1', boardName: 'DB1', inspectionID: 7 })])
  await setStore('supply', [supply({ supplyID: 's1', supplyName: 'Generator', inspectionID: 7 })])
  await setStore('inspectionJobData', [inspectionJobData({ inspectionJobDataID: 'j1' })])
  await setStore('rcd', [rcd({ rcdid: 'r1', boardID: 'b1', rcdname: 'RCD001' })])
  setKeys({ filterID: 0, inspectionID: 7, boardID: 'b1', boardName: 'DB1', sPage: 'boardDetails' })
  setKeys({ circuitID: 'c7', rcdid: 'r1', supplyID: 's1', inspectionJobDataID: 'j1' })
})

const logs = () => getIDBStoreInclEmptyP('testDeviceResult')
const logged = (count = 1) => vi.waitFor(async () => expect(await logs()).toHaveLength(count), { timeout: 5000 })
const read = async (table: TableName, id: string): Promise<Row | undefined> =>
  table === 'rcd'
    ? (JSON.parse(localStorage.getItem('rcd') ?? '[]') as Row[]).find(({ rcdid }) => rcdid === id)
    : getIDBStoreFromPrimaryKeyP<TableName>(table, id)

const measure = async (block: number, frame: Frame | string): Promise<void> => {
  await setStore('currentBlock', block)
  const bytes =
    typeof frame === 'string'
      ? Uint8Array.from(frame.match(/../g) ?? [], (byte) => Number.parseInt(byte, 16))
      : writeFrame(frame)
  bluetoothLowEnergy.onDataW3(bytes)
}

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
    await measure(block, frame)
    await logged()
    expect(await read(table, id)).toMatchObject(expected)
    const [entry] = await logs()
    expect(entry?.result).toMatchObject({ noResultsOnPage: false, bCheckSave: false })
    expect(entry?.result).toHaveProperty('bufferArray', expect.any(Uint8Array))
  })
})

test('a loop between live conductors is no earth fault loop', async () => {
  await measure(circuits, { ...loop, circuit: 7, phase: 2, fields: loopOf(ohms(35), 2) })
  await logged()
  expect(await read('circuit', 'c7')).toMatchObject({ circuitMaxMeasEarthFaultLoopImp: null })
  expect((await logs())[0]?.result).toMatchObject({ noResultsOnPage: true, resultsConnectionTagName: 'LN' })
})

test('a failing reading is marked like a typed one, without a question', async () => {
  await setStore('currentBlock', circuits)
  await fillTableData(circuits)
  await measure(circuits, { ...loop, circuit: 7, phase: 2, fields: loopOf(ohms(310)) })
  const cell = () => document.querySelector('[id*="*circuitMaxMeasEarthFaultLoopImp*"][id*="*c7*"]')
  await vi.waitFor(() => expect(cell()?.textContent).toBe('3.1'))
  await vi.waitFor(() => expect(cell()?.closest('.reading-fail')).toBeTruthy())
  expect(confirmAction).not.toHaveBeenCalled()
})

test('two quick frames make one circuit, and its RCD is there once', async () => {
  await setStore('currentBlock', circuits)
  const place = { circuit: 12, phase: 1 }
  const first = { ...loop, ...place, fields: loopOf(ohms(35)) }
  const second = { type: 1, mode: 1, tag: 6, ...place, fields: [amps(10, 0, -3), ohms(21), ohms(0)] }
  const third = { type: 6, mode: 2, ...place, fields: [...rcdSettings, ms(24), ms(21)] }
  for (const frame of [first, second, third, third]) bluetoothLowEnergy.onDataW3(writeFrame(frame))
  await logged(4)
  const made = (await getIDBStoreInclEmptyP('circuit')).filter(({ circuitNo }) => circuitNo === '12')
  expect(made).toMatchObject([
    { circuitPhase: 'L1', circuitMaxMeasEarthFaultLoopImp: '0.35', circuitImpAllCircR1R2: '0.21' },
  ])
  const all = JSON.parse(localStorage.getItem('rcd') ?? '[]') as Rcd[]
  expect(all.map(({ rcdname, rcdopTimesAtl }) => [rcdname, rcdopTimesAtl])).toEqual([
    ['RCD001', null],
    ['RCD002', '24'],
  ])
  expect(made[0]?.rcdid).toBe(all[1]?.rcdid)
})
