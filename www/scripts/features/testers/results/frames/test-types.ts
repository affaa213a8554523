/**
 * Every test of the W3 multifunction tester: what its frame holds and which fields of the records the values may fill.
 *
 * WHAT THE TESTER'S MAKER HAS TOLD: the layout of the modes "Voltage drop", "TRMS mV" and "DC mV" with their codes and
 * tags. EVERYTHING ELSE IS OURS and has not met a real tester: the codes of all eight test types, the codes, fields
 * and tags of the other 33 modes. Put the maker's figures here; nothing else in the app knows them.
 */
import { KZRBLEconstantsLookup, testModeNames as modes, testResultTypes as results, testTypeNames } from '#texts'
import { type ModeRow, testType } from './layout.ts'
import { type FieldOf, type ResultTable, resultCalcTypeTestSpecific as read, type StorageTarget } from './types.ts'

const fieldsOf =
  <Table extends ResultTable>(tableName: Table) =>
  (...fields: FieldOf<Table>[]): StorageTarget[] =>
    fields.map((storageDataType) => ({ tableName, storageDataType }))

const circuit = fieldsOf('circuit')
const board = fieldsOf('board')
const supply = fieldsOf('supply')
const job = fieldsOf('inspectionJobData')
const rcd = fieldsOf('rcd')

/** Fields of a board by the button that chooses among them; the star stands for the quantity. */
const positions: Readonly<Record<string, string>> = {
  TREL1L2: 'boardTestL1L2*',
  TREL1N: 'boardTestL1N*',
  TREL1L3: 'boardTestL1L3*',
  TREL2N: 'boardTestL2N*',
  TREL2L3: 'boardTestL2L3*',
  TREL3N: 'boardTestL3N*',
  EL1L1E: 'boardTestL1E*',
  EL1L2E: 'boardTestL2E*',
  EL1L3E: 'boardTestL3E*',
  EL2L1E: 'boardTestL1E*2',
  EL2L2E: 'boardTestL2E*2',
  EL2L3E: 'boardTestL3E*2',
}
/** Loop impedance, fault current and voltage. */
type Quantity = 'Z' | 'I' | 'V'
export const fieldAt = (UIpointer: string, quantity: Quantity): string | undefined =>
  positions[UIpointer]?.replace('*', quantity)
const atPositions = (quantity: Quantity): StorageTarget[] =>
  Object.keys(positions).map((UIpointer) => ({
    tableName: 'board',
    storageDataType: fieldAt(UIpointer, quantity) as string,
    UIpointer,
  }))
/** The board's own reading, once for every form and once for its button. */
const ofBoard = (field: FieldOf<'board'>): StorageTarget[] => [
  ...board(field),
  { tableName: 'board', storageDataType: field, UIpointer: 'ZSM' },
]

const noTag = KZRBLEconstantsLookup.nothingSelectedTest

const continuityTags = [
  { no: 6, name: 'R1+R2' },
  { no: 7, name: 'R2' },
  { no: 8, name: 'r1' },
  { no: 9, name: 'rn' },
  { no: 10, name: 'r2' },
]
const conductor = {
  6: circuit('circuitImpAllCircR1R2'),
  7: circuit('circuitImpAllCircR2'),
  8: circuit('circuitImpRingFinalCircR1'),
  9: circuit('circuitImpRingFinalCircRn'),
  10: circuit('circuitImpRingFinalCircR2cpc'),
}
const oneWay = [
  { value: results.continuityCurrent },
  { value: results.forwardResistance, fillsByTag: conductor },
  { value: results.forwardLeadNull },
]
const threshold = [
  { extra: results.lowResistanceThreshold, as: read.contintuityLowResThreshold },
  { extra: results.lowResistanceStatus, as: read.contintuityLowResStatus },
]
const continuity: ModeRow[] = [
  { code: 1, name: modes.uniDirectionalWith10mALimit, tags: continuityTags, fields: oneWay },
  { code: 2, name: modes.uniDirectionalWith200mALimit, tags: continuityTags, fields: oneWay },
  {
    code: 3,
    name: modes.biDirectional,
    tags: continuityTags,
    fields: [
      { value: results.continuityCurrent },
      { value: results.forwardResistance },
      { value: results.forwardLeadNull },
      { value: results.reverseResistance },
      { value: results.averageResistance, fillsByTag: conductor },
    ],
  },
  {
    code: 4,
    name: modes.lowResistanceDetection10mA,
    tags: continuityTags,
    fields: [...oneWay, ...threshold],
  },
  {
    code: 5,
    name: modes.lowResistanceDetection200mA,
    tags: continuityTags,
    fields: [...oneWay, ...threshold],
  },
]

const current: ModeRow[] = [modes.AC, modes.TRMS, modes.DC].map((name, i) => ({
  code: i + 1,
  name,
  fields: [{ value: results.current }],
}))

const electrode = [
  { extra: results.outputVoltage, as: read.earthOutput },
  {
    value: results.earthResistance,
    fills: [
      ...circuit('circuitEarthElectrRes'),
      ...supply('supplyEarthElectrRes'),
      ...job('installationEarthElectrRes'),
    ],
  },
]
const spikes = [results.cSpikeStatus, results.pSpikeStatus, results.xSpikeStatus].map((extra) => ({
  extra,
  as: read.earthSpikeStatus,
}))
const earth: ModeRow[] = [
  { code: 1, name: modes.twoPoleTest, fields: electrode },
  { code: 2, name: modes.threePoleTest, fields: [...electrode, ...spikes] },
  { code: 3, name: modes.threePoleARTTest, fields: [...electrode, ...spikes] },
  { code: 4, name: modes.stakelessTest, fields: electrode },
]

const insulationTags = [
  { no: 2, name: 'L-PE' },
  { no: 3, name: 'L-N' },
  { no: 4, name: 'N-PE' },
  { no: 5, name: 'L-L' },
]
const resistance = [
  {
    value: results.insulationResistance,
    fillsByTag: {
      2: circuit('circuitInsResPhaseEarth'),
      3: circuit('circuitInsResPhaseNeutral'),
      4: circuit('circuitInsResNeutralEarth'),
      5: circuit('circuitInsResPhasePhase'),
    },
  },
  { value: results.leakageCurrent, fills: circuit('circuitLeakageCurrent') },
  { value: results.actualVoltage },
  {
    extra: results.testVoltage,
    as: read.insulationTestVoltage,
    bytes: 2 as const,
    fills: circuit('circuitInsResTestVoltage'),
  },
  { extra: results.highResistanceThreshold, as: read.insulationHighResThreshold },
  { extra: results.highResistanceStatus, as: read.insulationHighResThresholdStatus },
]
/** Absorption and polarisation compare two readings; neither is the resistance that a certificate asks for. */
const compared = [
  { value: results.actualVoltageT1 },
  { value: results.insulationResistanceT1 },
  { value: results.leakageCurrentT1 },
  { value: results.actualVoltageT2 },
  { value: results.insulationResistanceT2 },
  { value: results.leakageCurrentT2 },
  { value: results.ratio },
]
const insulation: ModeRow[] = [
  { code: 1, name: modes.IR, tags: insulationTags, fields: resistance },
  {
    code: 2,
    name: modes.Timed,
    tags: insulationTags,
    fields: [...resistance, { extra: results.duration, as: read.insulationTimedDuration }],
  },
  { code: 3, name: modes.DAR, fields: compared },
  { code: 4, name: modes.PI, fields: compared },
]

/** The loop of the supply, or of a board, would pass for any circuit behind it. */
const loopTags = [
  { no: 11, name: 'Zs' },
  { no: 12, name: 'Ze', of: ['supply', 'inspectionJobData'] as const },
  { no: 13, name: 'Zdb', of: ['board'] as const },
]
const connections = [
  { no: 1, name: 'LPE', between: 'E' as const },
  { no: 2, name: 'LN', between: 'N' as const },
  { no: 3, name: 'LLAUTO', between: 'LL' as const },
  { no: 4, name: 'L1L2', between: 'L1L2' as const },
  { no: 5, name: 'L2L3', between: 'L2L3' as const },
  { no: 6, name: 'L3L1', between: 'L1L3' as const },
]

const impedance = [
  ...circuit('circuitMaxMeasEarthFaultLoopImp'),
  ...ofBoard('boardTestZ'),
  ...atPositions('Z'),
  ...job('installationExtLoopImp'),
  ...supply('supplyExtLoopImp'),
]
const faultCurrent = [
  ...ofBoard('boardTestI'),
  ...atPositions('I'),
  ...job('installationProsFaultCurr'),
  ...supply('supplyProsFaultCurr'),
]
/** Fields for the current that devices have to break: of several in a frame the highest. */
export const prospectiveFault: readonly string[] = ['boardTestI', 'installationProsFaultCurr', 'supplyProsFaultCurr']
const loopOfOne = [
  { value: 'Z', fills: impedance },
  { value: 'I FC', fills: faultCurrent, addPrefix: true as const },
]
const loopOfAll = [
  { value: results.ZLPE, fills: impedance, between: 'E' as const },
  { value: results.IPEFC_LPE, fills: faultCurrent, between: 'E' as const, addPrefix: true as const },
  { value: results.ZLN, fills: impedance, between: 'N' as const },
  { value: results.IPSCC_LN, fills: faultCurrent, between: 'N' as const, addPrefix: true as const },
  { value: results.ZNPE },
  { value: results.IPF_NPE },
]
const loop: ModeRow[] = [
  { code: 1, name: modes.Z2wire, tags: loopTags, connections, fields: loopOfOne },
  { code: 2, name: modes.Z3wire, tags: loopTags, fields: loopOfAll },
  { code: 3, name: modes.Zauto, tags: loopTags, fields: loopOfAll },
  {
    code: 4,
    name: modes.Zmax,
    fields: [
      { value: results.ZMax, fills: circuit('circuitMaxMeasZsInternal') },
      { value: results.faultCurrent, fills: circuit('circuitMaxMeasZsInternalA') },
    ],
  },
  { code: 5, name: modes.R1R2, fields: [{ value: modes.R1R2, fills: circuit('circuitImpAllCircR1R2') }] },
  {
    code: 6,
    name: modes.VoltageDrop,
    tags: loopTags,
    connections,
    fields: [
      ...loopOfOne,
      { value: 'Vdrop percent' },
      { value: 'Vdrop volts' },
      { extra: 'I_VDrop current', as: read.loopVoltageDropCurrent, bytes: 2 },
      { value: 'Z ref' },
    ],
  },
]

const rcdSettings = [
  { extra: results.RCDrating, as: read.rcdRating, bytes: 2 as const },
  { extra: results.polarity, as: read.rcdPolarity },
  { value: results.touchVoltage, fills: rcd('rcdTouchVoltage') },
]
const longest = { ofTwo: 'returnLargestResultOrNoTripIfOverrange' } as const
const halfI = { value: results.halfItest, fills: rcd('rcdopTimesAtHalfl'), ofTwo: 'returnTripOrNoTrip' } as const
const onceI = { value: results.trippingITest, fills: rcd('rcdopTimesAtl'), ...longest }
const twiceI = { value: results.tripping2ITest, fills: rcd('rcdopTimesAt2l'), ...longest }
const fiveTimesI = { value: results.tripping5ITest, fills: rcd('rcdopTimesAt5l'), ...longest }
const ramp = [{ value: results.RCDrampTest }, { value: results.RCDrampTestCurrent, fills: rcd('rcdRampI') }]
const rcdTests: ModeRow[] = [
  { code: 1, name: modes.nonTrippingHalfITest, fields: [...rcdSettings, halfI] },
  { code: 2, name: modes.trippingITest, fields: [...rcdSettings, onceI] },
  { code: 3, name: modes.tripping2ITest, fields: [...rcdSettings, twiceI] },
  { code: 4, name: modes.tripping5ITest, fields: [...rcdSettings, fiveTimesI] },
  { code: 5, name: modes.rampTest, fields: [...rcdSettings, ...ramp] },
  { code: 6, name: modes.touchVoltage, fields: rcdSettings },
  { code: 7, name: modes.autoTest, fields: [...rcdSettings, halfI, onceI, twiceI, fiveTimesI, ...ramp] },
]

const temperature: ModeRow[] = [
  { code: 1, name: testTypeNames.testTypeTemperature, fields: [{ value: testTypeNames.testTypeTemperature }] },
]

const alternatingTags = [
  { no: 1, name: 'Auto' },
  { no: 2, name: 'L-PE', between: 'E' as const, shows: [0, 3] },
  { no: 3, name: 'L-N', between: 'N' as const, shows: [1, 3] },
  { no: 15, name: 'L-PE-N' },
  { no: 16, name: 'L1-l2-l3', between: 'LL' as const, shows: [0, 3] },
  { no: 17, name: 'L1-L2', between: 'L1L2' as const, shows: [0, 3] },
  { no: 18, name: 'L2-L3', between: 'L2L3' as const, shows: [0, 3] },
  { no: 19, name: 'L3-L1', between: 'L1L3' as const, shows: [0, 3] },
]
const nominal = [...supply('supplyNomVoltU0'), ...job('installationNomVoltU0'), ...atPositions('V')]
const alternating: Omit<ModeRow, 'code' | 'name'> = {
  tags: alternatingTags,
  fields: [
    { value: results.LE_voltage, fills: nominal, between: 'E' },
    { value: results.LN_voltage, fills: nominal, between: 'N' },
    { value: results.NE_voltage },
    { value: results.frequency, fills: [...supply('supplyNomFreq'), ...job('installationNomFreq')] },
    { extra: results.phaseSequence, as: read.voltagePhaseSequence },
  ],
}
const direct: Omit<ModeRow, 'code' | 'name'> = {
  tags: alternatingTags.map(({ shows: _shows, ...tag }) => tag),
  fields: [{ value: results.DC_voltage, fills: nominal }],
}
const voltage: ModeRow[] = [
  { code: 0, name: modes.ACV, ...alternating },
  { code: 1, name: modes.TRMSV, ...alternating },
  { code: 2, name: modes.DCV, ...direct },
  { code: 3, name: modes.ACmV, ...alternating },
  { code: 4, name: modes.TRMSmV, ...alternating },
  { code: 5, name: modes.DCmV, ...direct },
]

export const testTypes = [
  testType(1, 'Continuity', noTag, continuity),
  testType(2, 'Current', noTag, current),
  testType(3, 'Earth', noTag, earth),
  testType(4, 'Insulation', noTag, insulation),
  testType(5, 'Loop', noTag, loop),
  testType(6, 'RCD', noTag, rcdTests),
  testType(7, 'Temperature', noTag, temperature),
  testType(8, 'Voltage', noTag, voltage),
] as const
