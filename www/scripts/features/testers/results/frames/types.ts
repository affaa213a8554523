/** What a multifunction tester sends, described as data. */
import type { Board, Circuit, InspectionJobData, Rcd, Supply } from '#records'
import type { Conductors } from './conductors.ts'

interface Records {
  circuit: Circuit
  board: Board
  supply: Supply
  inspectionJobData: InspectionJobData
  rcd: Rcd
}
export type ResultTable = keyof Records
export type FieldOf<Table extends ResultTable> = keyof Records[Table] & string

/** A field of a record that may take a value. */
export interface StorageTarget {
  tableName: ResultTable
  storageDataType: string
  /** Button of the board's form that has to be the active one. */
  UIpointer?: string
}

/** How one value is taken from several blocks. */
export type ResultCalcType =
  'returnSmallestResult' | 'returnLargestResult' | 'returnLargestResultOrNoTripIfOverrange' | 'returnTripOrNoTrip'

export interface ResultType {
  type: string
  /** Number within its mode. */
  typeID: number
  bufferStartIndex: number
  storageDataTypes?: readonly StorageTarget[]
  /** Comes with one prefix or another, and is read by its symbol: "850 A", "1.2 kA". */
  addPrefix?: true
  /** Unless the user has chosen other ones on the tester. */
  between?: Conductors
  compareAlternativeResults?: { bufferResultsChunkArray: readonly number[]; resultCalcType: ResultCalcType }
}

/** What the user chose on the tester's wheels. */
interface Choice {
  /** -1 stands for no choice; no tester sends it. */
  tagNo: number
  tagName: string
  between?: Conductors
  /** The kinds of record whose own reading it is; without them any. */
  of?: readonly ResultTable[]
}

/** With the results that go with it. */
export interface Tag extends Choice {
  includeResultTypes?: readonly number[]
  /** The connection chooses the results instead. */
  checkConnectionTagForResultTypes?: true
}

interface ConnectionTag extends Choice {
  includeResultTypes: readonly number[]
}

/** Values that are no blocks, by the way they are read. */
export const resultCalcTypeTestSpecific = {
  contintuityLowResThreshold: 'LOW_RESISTANCE_THRESHOLD',
  contintuityLowResStatus: 'LOW_RESISTANCE_STATUS',
  earthOutput: 'EARTH_OUTPUT',
  earthSpikeStatus: 'SPIKE_STATUS',
  insulationTestVoltage: 'INSULTATION_ TV',
  insulationTimedDuration: 'INSULATION_DURATION',
  insulationHighResThreshold: 'INSULATION_HR_THRESHOLD',
  insulationHighResThresholdStatus: 'INSULATION_HR_THRESHOLD_STATUS',
  loopVoltageDropCurrent: 'LOOP_VOLT_DROP_CURRENT',
  rcdRating: 'RCD_RATING',
  rcdHalfI: 'RCD_HALF_I',
  rcd1I: 'RCD_1_I',
  rcd2I: 'RCD_2_I',
  rcd5I: 'RCD_5_I',
  rcdPolarity: 'RCD_POLARITY',
  voltagePhaseSequence: 'VOLTAGE_PHASE_SEQ',
} as const
export type TestSpecific = (typeof resultCalcTypeTestSpecific)[keyof typeof resultCalcTypeTestSpecific]

export interface AdditionalData {
  dataType: string
  bufferStartIndex: number
  /** In bytes; one when it is absent. */
  resultBufferLength?: number
  dataCalcFunction: TestSpecific
  /** Takes the number beside a reading of the test. */
  storageDataTypes?: readonly StorageTarget[]
}

export interface TestMode {
  modeVal: number
  modeName: string
  checkTagLookup?: boolean
  tagLookup?: readonly Tag[]
  connectionTagLookup?: readonly ConnectionTag[]
  resultTypes: readonly ResultType[]
  additionalData?: readonly AdditionalData[]
  /** Bytes of its frame. */
  frameLength: number
}

export type TestTypeName =
  'Continuity' | 'Current' | 'Earth' | 'Insulation' | 'Loop' | 'RCD' | 'Temperature' | 'Voltage'

export interface TestType {
  typeVal: number
  type: TestTypeName
  testModes: readonly TestMode[]
}
