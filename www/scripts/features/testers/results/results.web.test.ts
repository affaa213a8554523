import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { bluetoothModes, customCompanies, type TableName } from '#config'
import { findBlock, findBlockHtmlForFilter } from '#content'
import { circuit, editboardLocal, editcircuitLocal, editSupplyLocal, rcd as rcdRecord } from '#records'
import { fillTableData } from '#screens'
import { getIDBStoreInclEmptyP, onStored, setKeys, setStore } from '#store'
import { addCellFocus } from '#tables'
import { KZRBLEconstants as texts } from '#texts'
import { block, codes, type Frame, frame, twoBytes } from '../../../../../standin/testers/index.ts'
import { loop } from '../../../../../test/loop-frame.ts'
import { pressTesterButton } from '../link/controls.ts'
import { bluetoothLowEnergy } from '../link/index.ts'
import {
  circuits,
  confirmAction,
  form,
  logged,
  logs,
  openJob,
  output,
  prepareRoom,
  type Row,
  rcds,
  rcdsOfJob,
  read,
} from './test-job.ts'

beforeAll(prepareRoom)
beforeEach(openJob)

const bytesOf = (hex: string) => Uint8Array.from(hex.match(/../g) ?? [], (byte) => Number.parseInt(byte, 16))
const send = (measured: Frame): void => bluetoothLowEnergy.onDataW3(frame(measured))

const place = { circuit: 7, phase: 2 }
const continuity = (ohms: string, more: Partial<Frame>): Frame => ({
  type: codes.continuity.type,
  mode: codes.continuity.oneWay200mA,
  ...place,
  fields: ['200 mA', ohms, '0.02 Ω'].map(block),
  ...more,
})
const rcd = (mode: number, ...values: string[]): Frame => ({
  type: codes.rcd.type,
  mode,
  ...place,
  fields: [twoBytes(30), [0], ...['1 V', ...values].map(block)],
})

/** "Kitchen", board "DB1", circuit 7 L2, Zs to the protective conductor: 0.35 Ω and 0.66 kA. */
const madeByHand =
  '00000005004b69746368656e20202020202020202000444231202020202020202020202020200702000b060000000103230000000005020342000000030402030c000000000001031c00000000010110000314000000000502'

describe('one frame fills the field of the page it is made on', () => {
  test.each<[string, number, Frame | string, TableName, string, Row]>([
    ['Zs', circuits, madeByHand, 'circuit', 'c7', { circuitMaxMeasEarthFaultLoopImp: '0.35' }],
    [
      'Zs beyond the range',
      circuits,
      loop('>2000 Ω'),
      'circuit',
      'c7',
      { circuitMaxMeasEarthFaultLoopImp: '&gt;2000' },
    ],
    [
      'circuit 8a is circuit 8',
      circuits,
      loop('0.42 Ω', { circuit: 8 }),
      'circuit',
      'c8a',
      { circuitMaxMeasEarthFaultLoopImp: '0.42' },
    ],
    [
      'a deleted circuit comes back',
      circuits,
      loop('0.42 Ω', { circuit: 9 }),
      'circuit',
      'c9',
      { circuitMaxMeasEarthFaultLoopImp: '0.42', statusCode: 'A' },
    ],
    [
      '500 kΩ is half a megohm',
      circuits,
      {
        type: codes.insulation.type,
        mode: codes.insulation.resistance,
        tag: 2,
        ...place,
        fields: [...['500 kΩ', '1 µA', '512 V'].map(block), twoBytes(500), [0], [0]],
      },
      'circuit',
      'c7',
      { circuitInsResPhaseEarth: '0.5', circuitLeakageCurrent: '0.001' },
    ],
    [
      'a ring without a fault',
      circuits,
      continuity('0.45 Ω', { tag: 8 }),
      'circuit',
      'c7',
      { circuitImpRingFinalCircR1: '0.45', circuitImpRingFinalCircR1AOC: false },
    ],
    [
      'the form of a circuit takes what the tester calls another one',
      form.circuit,
      loop('0.42 Ω', { circuit: 8, phase: 1 }),
      'circuit',
      'c7',
      { circuitMaxMeasEarthFaultLoopImp: '0.42' },
    ],
    [
      'the longer half-wave of an RCD',
      circuits,
      rcd(codes.rcd.once, '24 ms', '31 ms'),
      'rcd',
      'r1',
      { rcdopTimesAtl: '31', rcdTouchVoltage: '1' },
    ],
    [
      'an RCD that holds on one half-wave',
      rcds,
      rcd(codes.rcd.fiveTimes, '>40 ms', '21 ms'),
      'rcd',
      'r1',
      { rcdopTimesAt5l: 'No trip' },
    ],
    [
      'half the rated current',
      form.rcd,
      rcd(codes.rcd.half, '>1999 ms', '>1999 ms'),
      'rcd',
      'r1',
      { rcdopTimesAtHalfl: 'No trip' },
    ],
    [
      'an RCD that trips at half its rated current, on the second half-wave alone',
      form.rcd,
      rcd(codes.rcd.half, '>1999 ms', '<300 ms'),
      'rcd',
      'r1',
      { rcdopTimesAtHalfl: 'Fail' },
    ],
    [
      '850 A at the board',
      form.board,
      loop('0.27 Ω', { tag: 13 }, '850 A'),
      'board',
      'b1',
      { boardTestZ: '0.27', boardTestI: '0.85', boardTestL1NZ: null },
    ],
    [
      'a further supply',
      form.supply,
      loop('0.19 Ω', { tag: 12 }, '1.2 kA'),
      'supply',
      's1',
      { supplyExtLoopImp: '0.19', supplyProsFaultCurr: '1.2' },
    ],
    [
      'the main supply',
      form.mainSupply,
      {
        type: codes.voltage.type,
        mode: codes.voltage.TRMSmV,
        tag: 15,
        fields: [...['231 V', '230 V', '1 V', '50.0 Hz'].map(block), [1]],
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

test('circuit 8a no longer stands for circuit 8 when the board has got that one', async () => {
  send(loop('0.42 Ω', { circuit: 8 }))
  await logged()
  await setStore('circuit', [circuit({ circuitID: 'd8', boardID: 'b1', circuitNo: '8', circuitPhase: 'L2' })])
  send(loop('0.35 Ω', { circuit: 8 }))
  await logged(2)
  const readings = await Promise.all(['c8a', 'd8'].map((id) => read('circuit', id)))
  expect(readings.map((one) => one?.circuitMaxMeasEarthFaultLoopImp)).toEqual(['0.42', '0.35'])
})

test.each<[string, number, 'board' | 'supply', string]>([
  ['a circuit', circuits, 'board', 'b1'],
  ['a board', form.board, 'board', 'b1'],
  ['a supply', form.supply, 'supply', 's1'],
])('a reading of %s brings back what a colleague has deleted while its page stood open', async (_, page, table, id) => {
  await setStore('currentBlock', page)
  await (table === 'board' ? editboardLocal : editSupplyLocal)(id, { statusCode: 'D' })
  send(loop('0.35 Ω'))
  await logged()
  expect(await read(table, id)).toMatchObject({ statusCode: 'A' })
})

test.each([circuits, form.rcd])(
  'on page %i the RCD ahead of the board that a circuit names takes the trip time',
  async (page) => {
    const ahead = rcdRecord({ rcdid: 'ahead', boardID: 'b0', rcdname: 'RCD007' })
    await setStore('rcd', [ahead])
    await editcircuitLocal('c7', { rcdid: 'ahead' })
    setKeys({ currentBlock: page, rcdid: 'ahead' })
    send(rcd(codes.rcd.once, '24 ms', '31 ms'))
    await logged()
    expect(rcdsOfJob()).toMatchObject([{ rcdid: 'ahead', boardID: 'b0', rcdopTimesAtl: '31' }])
    expect(await read('circuit', 'c7')).toMatchObject({ rcdid: 'ahead' })
  },
)

test('a loop between live conductors is no earth fault loop', async () => {
  send(loop('0.35 Ω', { connection: 2 }))
  await logged()
  expect(await read('circuit', 'c7')).toMatchObject({ circuitMaxMeasEarthFaultLoopImp: null })
  expect((await logs())[0]).toMatchObject({ noResultsOnPage: true, resultsConnectionTagName: 'LN' })
})

test.each<[string, number, number, TableName, string, Row]>([
  ['the supply', 12, circuits, 'circuit', 'c7', { circuitMaxMeasEarthFaultLoopImp: null }],
  ['a board', 13, circuits, 'circuit', 'c7', { circuitMaxMeasEarthFaultLoopImp: null }],
  ['the supply', 12, form.board, 'board', 'b1', { boardTestZ: null, boardTestI: null }],
  ['a board', 13, form.supply, 'supply', 's1', { supplyExtLoopImp: null, supplyProsFaultCurr: null }],
])('the loop of %s (%i) is not kept for another place (%i)', async (_, tag, page, table, id, unchanged) => {
  await setStore('currentBlock', page)
  send(loop('0.12 Ω', { tag }))
  await logged()
  expect(await read(table, id)).toMatchObject(unchanged)
  expect((await logs())[0]).toMatchObject({ noResultsOnPage: true })
})

test('an insulation reading brings its test voltage, by which it is judged', async () => {
  await fillTableData(circuits)
  const { type, resistance: mode } = codes.insulation
  const fields = [...['0.8 MΩ', '1 µA', '512 V'].map(block), twoBytes(500), [0], [0]]
  send({ type, mode, tag: 2, ...place, fields })
  await logged()
  expect(await read('circuit', 'c7')).toMatchObject({
    circuitInsResPhaseEarth: '0.8',
    circuitInsResTestVoltage: '500',
  })
  const cell = () => document.querySelector('[id*="*circuitInsResPhaseEarth*"][id*="*c7*"]')
  await vi.waitFor(() => expect(cell()?.closest('.reading-fail')).toBeTruthy(), { timeout: 10_000 })
})

test('a lower test voltage does not pass what another test has failed', async () => {
  const { type, resistance: mode } = codes.insulation
  const measure = (tag: number, volts: number) =>
    send({ type, mode, tag, ...place, fields: [...['0.8 MΩ', '1 µA', '512 V'].map(block), twoBytes(volts), [0], [0]] })
  measure(2, 500)
  await logged()
  measure(3, 250)
  await logged(2)
  expect(await read('circuit', 'c7')).toMatchObject({
    circuitInsResPhaseEarth: '0.8',
    circuitInsResPhaseNeutral: '0.8',
    circuitInsResTestVoltage: '500',
  })
  expect((await logs()).some(({ resultsNotInStorage }) => String(resultsNotInStorage).includes('250V'))).toBe(true)
})

test('an insulation test without a reading leaves the test voltage as it was', async () => {
  const { type, resistance: mode } = codes.insulation
  send({ type, mode, tag: 2, ...place, fields: [...['', '', ''].map(block), twoBytes(500), [0], [0]] })
  await logged()
  expect(await read('circuit', 'c7')).toMatchObject({ circuitInsResTestVoltage: null })
})

test('a failing reading is marked like a typed one, without a question', async () => {
  await fillTableData(circuits)
  send(loop('3.10 Ω'))
  const cell = () => document.querySelector('[id*="*circuitMaxMeasEarthFaultLoopImp*"][id*="*c7*"]')
  await vi.waitFor(() => expect(cell()?.textContent).toBe('3.1'), { timeout: 10_000 })
  await vi.waitFor(() => expect(cell()?.closest('.reading-fail')).toBeTruthy(), { timeout: 10_000 })
  await logged()
  expect(confirmAction).not.toHaveBeenCalled()
})

test.each([
  ['is filled', 8],
  ['is made', 13],
])('whoever has chosen a cell keeps it while another circuit %s, whose row gets its colour', async (_, circuit) => {
  setKeys({ macKZR: 'mine', versionKZR: bluetoothModes.BTmodeLowEnergy })
  await fillTableData(circuits)
  const own = document.querySelector('[id*="*circuitImpAllCircR1R2*"][id*="*c7*"]')?.closest('td') as HTMLElement
  own.focus()
  await userEvent.keyboard('{ArrowLeft}{ArrowRight}')
  send(loop('0.42 Ω', { circuit }))
  await logged()
  expect(document.activeElement).toBe(own)
  await vi.waitFor(() =>
    expect(document.querySelector('td.active-KZR, td.inactive-KZR')?.closest('tr')?.textContent).toMatch(`${circuit}`),
  )
  // As an editor does that has been closed.
  addCellFocus()
  expect(document.activeElement).toBe(own)
})

test('a circuit that a tester makes has its reading from the first moment', async () => {
  const stored: unknown[] = []
  onStored((changes) => stored.push(...changes.map(({ after }) => after.circuitMaxMeasEarthFaultLoopImp)))
  send(loop('0.35 Ω', { circuit: 13 }))
  await logged()
  expect(stored[0]).toBe('0.35')
})

test('two quick frames make one circuit, and its RCD is there once', async () => {
  const place = { circuit: 12, phase: 1 }
  const trip = { ...rcd(codes.rcd.once, '24 ms', '21 ms'), ...place }
  for (const measured of [loop('0.35 Ω', place), continuity('0.21 Ω', { tag: 6, ...place }), trip, trip]) send(measured)
  await logged(4)
  expect((await logs()).filter(({ newCircuitAdded }) => newCircuitAdded)).toHaveLength(1)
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

describe('one customer points at the pair of conductors that a board is tested at', () => {
  beforeEach(async () => {
    const { ciPellmar: companyID } = customCompanies
    setKeys({ companyID, currentBlock: form.board, macKZR: 'mine', versionKZR: bluetoothModes.BTmodeLowEnergy })
    const markup = findBlockHtmlForFilter(0).find(({ blockID }) => blockID === form.board)?.blockHtml ?? ''
    document.getElementById('JsPlaceHolder')?.setHTMLUnsafe(markup)
    await findBlock(form.board)?.fBlockFillFunction?.()
  })

  test('the reading goes to that pair', async () => {
    const button = document.getElementById('TREL1N')
    expect(button?.checkVisibility()).toBe(true)
    pressTesterButton(button as HTMLElement)
    send(loop('0.27 Ω', { tag: 13, connection: 2 }, '850 A'))
    await logged()
    expect(await read('board', 'b1')).toMatchObject({
      boardTestL1NZ: '0.27',
      boardTestL1NI: '0.85',
      boardTestL2NZ: null,
      boardTestL1EZ: null,
    })
  })

  const volts = (tag: number): Frame => ({
    type: codes.voltage.type,
    mode: codes.voltage.TRMSmV,
    tag,
    fields: [...['41 V', '230 V', '189 V', '50.0 Hz'].map(block), [1]],
  })
  test.each<[string, Frame, Row]>([
    ['EL1L1E', volts(15), { boardTestL1EV: '41' }],
    ['TREL1N', volts(15), { boardTestL1NV: '230' }],
    ['TREL1L2', volts(17), { boardTestL1L2V: '41' }],
    ['TREL2L3', volts(17), { boardTestL2L3V: null }],
    ['EL1L1E', volts(17), { boardTestL1EV: null }],
    ['EL1L1E', loop('0.27 Ω', { connection: 2 }), { boardTestL1EZ: null, boardTestL1EI: null }],
    ['TREL1N', loop('0.27 Ω', { connection: 2 }), { boardTestL1NZ: '0.27', boardTestL1EZ: null, boardTestZ: null }],
    ['TREL1L3', loop('0.27 Ω', { connection: 6 }), { boardTestL1L3Z: '0.27' }],
  ])('with %s a field has only what was measured between its conductors, case %#', async (id, measured, expected) => {
    pressTesterButton(document.getElementById(id) as HTMLElement)
    send(measured)
    await logged()
    expect(await read('board', 'b1')).toMatchObject(expected)
  })

  test('without a pair the reading is refused', async () => {
    send(loop('0.27 Ω', { tag: 13 }, '850 A'))
    await vi.waitFor(() => expect(output).toHaveBeenCalledWith(texts.error, texts.noButtonSelected, { about: 'DB1' }))
    expect(await read('board', 'b1')).toMatchObject({ boardTestZ: null, boardTestL1NZ: null })
  })
})
