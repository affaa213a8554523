/** The single measurements and checks that test groups are made of, and where a test keeps what each one found. */
import type { ClassCode } from '#content'
import type { PhraseKey } from '#texts'

export const atomicTestOption = {
  visual: 'VISUAL',
  bond: 'BOND',
  continuity: 'CONTINUITY',
  insRes: 'INSULATION',
  leakage: 'LEAKAGE',
  load: 'LOAD',
  flash: 'FLASH',
  polarity: 'POLARITY',
  rcdbutton: 'TESTBUTTON',
  rcdx1: 'RCDx1',
  rcdx5: 'RCDx5',
} as const

const testTypeComparison = {
  lessThan: 'LESS-THAN',
  greaterThan: 'GREATER-THAN',
  passFail: 'PASS-FAIL',
  none: 'NONE',
} as const

type Comparison = (typeof testTypeComparison)[keyof typeof testTypeComparison]

export interface AtomicKind {
  atomicTestType: (typeof atomicTestOption)[keyof typeof atomicTestOption]
  label: PhraseKey
  comparisonType: Comparison
  unit: string
  /** Its limit grows with the length of the cable. */
  dependsOnCable?: true
  /** Per class that has the test: the key of its reading. A second key serves a second test of the kind. */
  readings: Partial<Record<ClassCode, readonly string[]>>
}

const rcds = (...keys: string[]) => ({ RCD: keys, 'RCD-LEAD': keys })

/**
 * In the order of testing: the earth is proved before any voltage is put on the appliance. The visual inspection comes
 * first, in a section of its own.
 */
export const atomicTestSchemaList: readonly AtomicKind[] = [
  {
    atomicTestType: 'BOND',
    label: 'PATEarthBond',
    comparisonType: 'LESS-THAN',
    unit: 'Ω',
    dependsOnCable: true,
    readings: { CLASS1: ['class1Bond'], LEAD: ['LeadBond'], ...rcds('rcdBond') },
  },
  {
    atomicTestType: 'CONTINUITY',
    label: 'EarthContinuity',
    comparisonType: 'LESS-THAN',
    unit: 'Ω',
    dependsOnCable: true,
    readings: { CLASS1: ['class1Cont'], CLASS2FE: ['class2feCont'], LEAD: ['LeadCont'], ...rcds('rcdCont') },
  },
  {
    atomicTestType: 'INSULATION',
    label: 'Insulation',
    comparisonType: 'GREATER-THAN',
    unit: 'MΩ',
    readings: {
      CLASS1: ['class1Ins'],
      CLASS2: ['class2Ins'],
      CLASS2FE: ['class2feIns'],
      CLASS3: ['class3Ins'],
      LEAD: ['LeadIns'],
      ...rcds('rcdIns'),
    },
  },
  {
    atomicTestType: 'LEAKAGE',
    label: 'LeakageCurrent',
    comparisonType: 'LESS-THAN',
    unit: 'mA',
    readings: {
      CLASS1: ['class1Leak', 'class1Leak2'],
      CLASS2: ['class2Leak', 'class2Leak2'],
      CLASS2FE: ['class2feLeak', 'class2feLeak2'],
    },
  },
  {
    atomicTestType: 'LOAD',
    label: 'PATLoad',
    comparisonType: 'LESS-THAN',
    unit: 'VA',
    readings: { CLASS1: ['class1Load'], CLASS2: ['class2Load'], CLASS2FE: ['class2feLoad'] },
  },
  {
    atomicTestType: 'FLASH',
    label: 'PATFlash',
    comparisonType: 'LESS-THAN',
    unit: 'mA',
    readings: { CLASS1: ['class1Flash'], CLASS2: ['class2Flash'] },
  },
  {
    atomicTestType: 'POLARITY',
    label: 'Polarity',
    comparisonType: 'PASS-FAIL',
    unit: '',
    readings: { LEAD: ['LeadPolarity'], 'RCD-LEAD': ['LeadPolarity'] },
  },
  { atomicTestType: 'TESTBUTTON', label: 'TestButton', comparisonType: 'NONE', unit: '', readings: rcds('rcdButton') },
  // The second key of a trip test is that of the half-wave at 180°.
  {
    atomicTestType: 'RCDx1',
    label: 'PATTripTime',
    comparisonType: 'LESS-THAN',
    unit: 'ms',
    readings: rcds('rcdX1', 'rcd180X1'),
  },
  {
    atomicTestType: 'RCDx5',
    label: 'PATTripTime',
    comparisonType: 'LESS-THAN',
    unit: 'ms',
    readings: rcds('rcdX5', 'rcd180X5'),
  },
]

export const isTripTest = (testType: unknown): boolean =>
  testType === atomicTestOption.rcdx1 || testType === atomicTestOption.rcdx5

/** Stored tests, the service and its reports spell these so. */
const oddLimits: Readonly<Record<string, string>> = {
  class1Bond: 'class1BondLimit',
  LeadCont: 'LeadContLimit',
  LeadIns: 'LeadInsLimit',
  rcdCont: 'rcdContLimit',
  rcdX5: 'rcdx5limit',
}

export const keysOf = (reading: string) => ({
  reading,
  limit: oddLimits[reading] ?? `${reading}limit`,
  result: `${reading}Result`,
})

/** Keys of the visual inspection, in the order of the page. */
export const visualChecks = {
  visualSocket: 'PATVisualSocket',
  visualPlug: 'PATVisualPlug',
  visualSwitch: 'PATVisualSwitch',
  visualFlex: 'PATVisualFlex',
  visualBody: 'PATVisualBody',
  visualEnvironment: 'PATVisualEnvironment',
  visualContinuedUse: 'PATVisualContinuedUse',
} as const satisfies Record<string, PhraseKey>

/** The verdict of a tester that failed an appliance as a whole, and none of its single results. */
export const testerResult = 'testerResult'

/** Whether the status of a test follows from this key of its document, among others. */
export const isDecisive = (key: string): boolean =>
  key in visualChecks ||
  key === testerResult ||
  atomicTestSchemaList
    .flatMap(({ readings }) => Object.values(readings).flat())
    .some((reading) => Object.values(keysOf(reading)).includes(key))
