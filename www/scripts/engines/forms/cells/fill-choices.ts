import { hasFillAll } from './tables.ts'

/** Readings whose editor offers "N/A", "LIM" and "N/V" in place of a value ... */
const readings: readonly string[] = [
  ...['circuitImpAllCircR1R2', 'circuitImpAllCircR2', 'circuitMaxZsPerm', 'circuitNumOfPoints'],
  ...['circuitMaxMeasEarthFaultLoopImp', 'circuitTestI', 'rcdopTimesAtl', 'rcdopTimesAt2l', 'rcdopTimesAt5l'],
  ...['rcdFixedAdjustable', 'rcdRatedTimeDelay'],
]
/** ... and the mark of a fault besides. */
const withFault: readonly string[] = [
  ...['rcdRampI', 'rcdTouchVoltage', 'circuitMaxMeasEarthFaultLoopImpA', 'circuitMaxMeasZsInternal'],
  ...['circuitMaxMeasZsInternalA', 'circuitEarthElectrRes', 'circuitVOC', 'circuitISC', 'circuitPVPanelVOC'],
  ...['circuitPVPanelISC', 'circuitPVPanelQty', 'circuitPVIrradiance', 'circuitLeakageCurrent'],
  ...['circuitInsResPhaseEarth', 'circuitInsResNeutralEarth', 'circuitInsResPhaseNeutral'],
  ...['circuitImpRingFinalCircR1', 'circuitImpRingFinalCircRn', 'circuitImpRingFinalCircR2cpc'],
]
/** The templates and RCDs of a board differ from circuit to circuit. */
const ofOneCircuit: readonly string[] = ['circuitMasterID', 'rcdid']

interface FillChoices {
  fillAll: boolean
  autofill: boolean
  fault: boolean
}

/** What the editor of a column offers besides the value itself. */
export function fillChoices(block: number | null, field: string, control: 'UL' | 'INPUT' | 'TEXTAREA'): FillChoices {
  const none = { fillAll: false, autofill: false, fault: false }
  if (!hasFillAll(block)) return none
  if (control === 'UL') return { ...none, fillAll: !ofOneCircuit.includes(field) }
  if (control === 'TEXTAREA') return { ...none, fillAll: field === 'circuitDesignation' }
  const fault = withFault.includes(field)
  const autofill = fault || readings.includes(field)
  return { fillAll: autofill, autofill, fault }
}
