/** Classes by which a page marks the control for a result of an older tester. */
import { fieldAt } from '../results/frames/test-types.ts'

interface BtTestDetails {
  kzrClass?: string
  kzrAdditionalClass?: string
}

const byWire: Readonly<Record<string, BtTestDetails>> = {
  'Continuity R12': { kzrClass: 'kzrR1R2' },
  'Continuity R2': { kzrClass: 'kzrR2' },
  'Continuity RR1': { kzrClass: 'kzrRR1', kzrAdditionalClass: 'kzrRR1AoC' },
  'Continuity RRN': { kzrClass: 'kzrRRN', kzrAdditionalClass: 'kzrRRNAoC' },
  'Continuity RR2': { kzrClass: 'kzrRR2', kzrAdditionalClass: 'kzrRR2AoC' },
  'Voltage L-N': { kzrClass: 'kzrVoltLN' },
  'Voltage L-E': { kzrClass: 'kzrVoltLE' },
  'Voltage N-E': { kzrClass: 'kzrVoltNE' },
  'Voltage L-L': { kzrClass: 'kzrVoltLL' },
  Frequency: { kzrClass: 'kzrFreq' },
}

const insulation: Readonly<Record<string, string>> = {
  'Insulation L-L': 'kzrInsLL',
  'Insulation L-N': 'kzrInsLN',
  'Insulation L-E': 'kzrInsLE',
  'Insulation N-E': 'kzrInsNE',
}

const byType: Readonly<Record<string, string>> = {
  'RCD 1/2 I': 'kzrHalfI',
  'RCD I': 'kzrI',
  'RCD 5I': 'kzr5I',
  'RCD Touch Voltage': 'kzrRCDTouchV',
  'RCD Ramp': 'kzrRCDRampI',
  Earth: 'kzrEarthElecRes',
}

const quantities = { kzrLoopLE: 'Z', kzrPFC: 'I', kzrVoltLN: 'V', kzrVoltLE: 'V', kzrVoltLL: 'V' } as const

/** Field of a board that the pressed button points at: the form has one for each pair of conductors. */
export function pointedField(buttonId: string, mark: string): string | undefined {
  const quantity = quantities[mark as keyof typeof quantities]
  return quantity && fieldAt(buttonId, quantity)
}

const marked = (kzrClass: string | undefined): BtTestDetails => (kzrClass ? { kzrClass } : {})

/** Nothing for a result that has no place in such a record. */
export function returnBtTestDetails(testType: string, wire: string, tableName: string): BtTestDetails {
  const ofCircuitOrRcd = tableName === 'circuit' || tableName === 'rcd'
  switch (testType) {
    case 'Insulation':
      return { ...marked(insulation[wire]), kzrAdditionalClass: 'kzrInsTestV' }
    case 'Loop L-E':
    case 'Loop L-N':
    case 'Loop L-L':
      return marked(tableName === 'rcd' ? undefined : 'kzrLoopLE')
    case 'Loop PSCC':
      if (wire === 'Loop PSCC L-E') return marked('kzrLoopLEA')
      return marked(ofCircuitOrRcd ? undefined : 'kzrPFC')
    case 'Continuity':
    case 'Voltage':
      return byWire[wire] ?? {}
    default:
      return marked(byType[testType])
  }
}
