import { beforeEach, describe, expect, it } from 'vitest'
import { guidEmpty } from '#config'
import { type Circuit, circuit, rcd } from '#records'
import { clearIDBStoreP, createIDBStores, getIDBStoreInclEmptyP, getLocalStore, setStore } from '#store'
import type { TesterRecord } from './download.ts'
import { type ImportPlan, planImport } from './plan.ts'
import { storeIntLocalStorage } from './store.ts'
import { buildTree, type CircuitMode } from './tree.ts'

const board = '11111111-1111-4111-8111-111111111111'
const record = (type: string, circuitNumber: string, more: TesterRecord = {}): TesterRecord => ({
  Job: '3',
  'Board Number': '2',
  ...(circuitNumber && { 'Circuit Number': circuitNumber, Phase: '1' }),
  'Test Type': type,
  ...more,
})
const loop = (ohms: string, circuitNumber = '3') =>
  record('Loop, no trip Z', circuitNumber, { 'Measured Resistance': ohms })

interface Setting {
  circuits?: Circuit[]
  mode?: CircuitMode
  choices?: string[]
}

function plan(
  records: TesterRecord[],
  { circuits = [], mode = 'classic', choices = [board] }: Setting = {},
): ImportPlan {
  const [job] = buildTree([{}, ...records], mode)
  if (!job) throw new Error('No job')
  return planImport({
    job,
    choices,
    mode,
    inspectionID: 7,
    inspectionJobDataID: 'job data',
    circuits,
    rcds: ['r1'],
    phaseName: (phase) => `L${phase}`,
  })
}

const known = (values: Partial<Circuit> = {}) =>
  circuit({ circuitID: 'c3', boardID: board, circuitNo: '3', circuitPhase: 'L1', ...values })
const only = (values: ReadonlyMap<string, unknown>) => [...values.values()][0]

describe('tests of one kind', () => {
  it('stand together by board, circuit, phase and wire', () => {
    const insulation = (wire: string) => record('Insulation', '3', { Wire: wire, 'Measured Resistance': '1' })
    const [job] = buildTree([{}, insulation('L-N'), insulation('L-E'), insulation('L-N')], 'classic', 5)
    const [data] = job?.jobDataList ?? []
    expect(data?.boardDataList).toHaveLength(1)
    expect(
      data?.boardDataList[0]?.circuitDataList[0]?.circuitTestList.map(({ wire, testDataList }) => [
        wire,
        testDataList.length,
      ]),
    ).toEqual([
      ['L-N', 2],
      ['L-E', 1],
    ])
  })

  const insulation = (result: number, sField: string) =>
    record('Insulation', '3', { KZR5300storageMode: true, 'Board Number': result, 'Board Name': 'DB1', sField })
  const ofW3 = [insulation(1, 'circuitInsResPhaseEarth'), insulation(1, 'circuitInsResTestVoltage')]
  it.each([
    ['', [loop('0.35'), loop('0.4')]],
    [', also when a W3 sends it in two records', [...ofW3, insulation(2, 'circuitInsResPhaseNeutral')]],
  ])('each make a circuit of their own in the other mode%s', (_which, records) => {
    const { circuits } = plan(records, { mode: 'DACH', circuits: [known()] })
    expect(circuits.map(({ circuitNo, circuitPhase }) => `${circuitNo}${circuitPhase}`)).toEqual(['3L1', '3L1'])
  })
})

it('a test without a reading is told, unless it marks a ring as open; so is one that the job has no column for', () => {
  const continuity = (Wire: string, more: TesterRecord = {}) => record('Continuity', '3', { Wire, ...more })
  const read = continuity('R12', { 'Measured Resistance': '0.21' })
  expect(plan([read, continuity('R12'), continuity('RR1')], { circuits: [known()] }).unplaced).toBe(1)
  const electrode = record('Earth, 2 Pole', '3', { 'Earth Resistance': '21' })
  expect(plan([read, electrode], { circuits: [known()] }).unplaced).toBe(1)
})

describe('a reading goes', () => {
  it.each<[string, TesterRecord[], Circuit[], object]>([
    [
      'into the circuit of its number and phase',
      [loop('0.35')],
      [known()],
      { circuitMaxMeasEarthFaultLoopImp: '0.35' },
    ],
    [
      'into a circuit without a phase',
      [loop('0.35')],
      [known({ circuitPhase: null })],
      { circuitMaxMeasEarthFaultLoopImp: '0.35' },
    ],
    [
      'into circuit 3 beside a circuit 3a',
      [loop('0.35')],
      [known({ circuitID: 'c3a', circuitNo: '3a' }), known({ circuitID: 'all', circuitPhase: null }), known()],
      { circuitMaxMeasEarthFaultLoopImp: '0.35' },
    ],
    [
      'by its last value',
      [loop('0.35'), loop('0.9'), loop('0.4')],
      [known()],
      { circuitMaxMeasEarthFaultLoopImp: '0.4' },
    ],
    [
      'in megohms for insulation, with its voltage',
      [record('Insulation', '3', { Wire: 'L-N', 'Measured Resistance': '500000', 'Set Voltage': '250' })],
      [known()],
      { circuitInsResPhaseNeutral: '0.5MΩ', circuitInsResTestVoltage: '250' },
    ],
    [
      'with the highest of several test voltages',
      [
        record('Insulation', '3', { Wire: 'L-E', 'Measured Resistance': '800000', 'Set Voltage': '500' }),
        record('Insulation', '3', { Wire: 'N-E', 'Measured Resistance': '800000', 'Set Voltage': '250' }),
      ],
      [known()],
      { circuitInsResPhaseEarth: '0.8MΩ', circuitInsResNeutralEarth: '0.8MΩ', circuitInsResTestVoltage: '500' },
    ],
    [
      'with a mark for a ring that is open',
      [record('Continuity', '3', { Wire: 'RR1', 'Measured Resistance': '150' })],
      [known()],
      { circuitImpRingFinalCircR1: '150', circuitRingFinalCircuit: true, circuitImpRingFinalCircR1AOC: true },
    ],
    [
      'as a ring without a mark when it is closed',
      [record('Continuity', '3', { Wire: 'RR1', 'Measured Resistance': '0.45' })],
      [known()],
      { circuitImpRingFinalCircR1: '0.45', circuitRingFinalCircuit: true },
    ],
  ])('%s', (_where, records, circuits, values) => {
    const { values: planned, circuits: made } = plan(records, { circuits })
    expect(made).toEqual([])
    expect(Object.fromEntries(planned.circuit)).toEqual({ c3: values })
  })

  it('into a new circuit of a new board when the job has neither', () => {
    const { boards, circuits, values } = plan([loop('0.35'), loop('0.2', '')], { choices: ['0'], circuits: [known()] })
    expect(boards).toMatchObject([{ boardName: 'KZRDB-2', inspectionID: 7, boardFormTypeAssoc: 0 }])
    expect(circuits).toMatchObject([{ boardID: boards[0]?.boardID, circuitNo: '3', circuitPhase: 'L1' }])
    expect([only(values.circuit), only(values.board)]).toEqual([
      { circuitMaxMeasEarthFaultLoopImp: '0.35' },
      { boardTestZ: '0.2' },
    ])
  })

  it('into its board when no circuit was chosen on a W3 tester', () => {
    const row = { KZR5300storageMode: true, Job: 1, 'Test Type': 'Loop', 'Board Number': 1, 'Circuit Number': 0 }
    const { circuits, values, unplaced } = plan([
      { ...row, sField: 'boardTestZ', testValue: '0.2', sIDField: 'boardID' },
    ])
    expect([circuits, Object.fromEntries(values.board), unplaced]).toEqual([[], { [board]: { boardTestZ: '0.2' } }, 0])
  })

  it('into one new circuit when several boards of the tester are one of the job', () => {
    const onBoard = (number: string, ...[type, more]: [string, TesterRecord]) =>
      record(type, '12', { ...more, 'Board Number': number })
    const records = [
      onBoard('1', 'Loop, no trip Z', { 'Measured Resistance': '0.35' }),
      onBoard('2', 'Continuity', { Wire: 'R12', 'Measured Resistance': '0.21' }),
    ]
    const { circuits, values } = plan(records, { choices: [board, board] })
    expect(circuits).toHaveLength(1)
    expect(only(values.circuit)).toEqual({ circuitMaxMeasEarthFaultLoopImp: '0.35', circuitImpAllCircR1R2: '0.21' })
  })

  it('nowhere without being counted', () => {
    const { unplaced, values } = plan([record('Voltage', '3'), record('RCD I', ''), loop('0.35')], {
      circuits: [known()],
    })
    expect([unplaced, values.circuit.size]).toEqual([2, 1])
  })
})

const trip = (wave: string, ms: string, current = 'I') =>
  record(`RCD Trip Time, ${current}, ${wave} degrees`, '3', { 'Measured Time': ms, 'RCD Rating': '0.03' })

it.each<[string, TesterRecord[], object]>([
  ['the slower half wave', [trip('0', '310'), trip('180', '22')], { rcdopTimesAtl: '310' }],
  [
    'one trip at half its current',
    [trip('AC, 0', '18.4', '1/2 I'), trip('AC, 180', '>1999', '1/2 I')],
    { rcdopTimesAtHalfl: 'Fail' },
  ],
])('the result of an RCD is %s', (_what, records, values) => {
  const { rcds, values: planned } = plan(records, { circuits: [known()] })
  expect(rcds).toHaveLength(1)
  expect(only(planned.rcd)).toEqual({ ...values, rcdopCurrent: '30' })
})

it('an RCD takes results only where the circuit has one', () => {
  const of = (rcdid: string) => plan([trip('0', '22'), trip('180', '21')], { circuits: [known({ rcdid })] })
  expect(Object.fromEntries(of('r1').values.rcd)).toMatchObject({ r1: { rcdopTimesAtl: '22' } })
  const { rcds, values, unplaced } = of(guidEmpty)
  expect([rcds.length, values.rcd.size, unplaced]).toEqual([0, 0, 2])
})

describe('on the device', () => {
  beforeEach(async () => {
    await createIDBStores()
    await clearIDBStoreP('circuit')
    await setStore('rcd', [rcd({ rcdid: 'r1', rcdname: 'RCD001' })])
    await setStore('circuit', [known({ circuitDesignation: 'Cooker' }), known({ circuitID: 'c4', circuitNo: '4' })])
  })
  const circuits = () => getIDBStoreInclEmptyP('circuit')

  it('a circuit gains the device of its readings and goes to the service, the others stay untouched', async () => {
    const before = await circuits()
    await storeIntLocalStorage(plan([trip('0', '22'), loop('0.35', '9')], { circuits: before }))
    const [third, fourth, made] = (await circuits()).sort((a, b) => Number(a.circuitNo) - Number(b.circuitNo))
    const devices = getLocalStore('rcd') ?? []
    expect(devices).toMatchObject([{ rcdid: 'r1' }, { rcdid: third?.rcdid, rcdopTimesAtl: '22', boardID: board }])
    expect(third).toMatchObject({ circuitDesignation: 'Cooker', changedFields: ['rcdid'] })
    expect(fourth).toEqual(before.find(({ circuitID }) => circuitID === 'c4'))
    expect(made).toMatchObject({ circuitNo: '9', circuitMaxMeasEarthFaultLoopImp: '0.35' })
  })
  it('a reading at a lower test voltage passes none that has failed at a higher one', async () => {
    const failed = { circuitInsResPhaseEarth: '0.8', circuitInsResTestVoltage: '500' }
    await setStore('circuit', [known(failed)])
    const lower = { Wire: 'L-N', 'Measured Resistance': '600000', 'Set Voltage': '250' }
    await storeIntLocalStorage(plan([record('Insulation', '3', lower)], { circuits: await circuits() }))
    expect(await circuits()).toContainEqual(expect.objectContaining({ ...failed, circuitInsResPhaseNeutral: '0.6MΩ' }))
  })
  it('nor does a test at a higher rating pass a device that has tripped above its own', async () => {
    const failed = { rcdid: 'r1', rcdopCurrent: '30', rcdRampI: '45' }
    await setStore('rcd', [rcd(failed)])
    const higher = { ...trip('0', '22'), 'RCD Rating': '0.1' }
    await storeIntLocalStorage(plan([higher], { circuits: [known({ rcdid: 'r1' })] }))
    expect(getLocalStore('rcd')).toMatchObject([{ ...failed, rcdopTimesAtl: '22' }])
  })
  it('every result from the memory of a W3 arrives, and none twice', async () => {
    const rows = Array.from({ length: 100 }, (_, i) => ({
      ...{ KZR5300storageMode: true, Job: 1, 'Test Type': 'Loop', 'Board Number': i + 1, 'Board Name': 'DB1' },
      ...{ 'Circuit Number': i + 10, Phase: '1', sField: 'circuitMaxMeasEarthFaultLoopImp', testValue: `>${i}` },
      sIDField: 'circuitID',
    }))
    await storeIntLocalStorage(plan(rows, { circuits: await circuits() }))
    const readings = (await circuits()).flatMap(({ circuitMaxMeasEarthFaultLoopImp: reading }) => reading ?? [])
    expect(readings.sort()).toEqual(rows.map((_, i) => `&gt;${i}`).sort())
  })
})
