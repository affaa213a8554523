import type { Circuit, CircuitMaster } from '#records'

/** Fields that a circuit and a template of the company share, by the same names. */
type Shared = keyof Circuit & keyof CircuitMaster

/** What a circuit is: the same for every circuit made after its example. */
export const design = [
  'circuitDesignation',
  'circuitTypeOfWiring',
  'circuitReferenceMethod',
  'circuitCondCsaLive',
  'circuitCondCsaCpc',
  'circuitMaxDiscTimesPerm',
  'circuitOPDBSEN',
  'circuitOPDTypeNo',
  'circuitOPDRating',
  'circuitOPDShtCircuitCap',
  'circuitMaxZsPerm',
] as const satisfies readonly Shared[]

/** What was measured on it, insulation apart. */
export const results = [
  'circuitImpRingFinalCircR1',
  'circuitImpRingFinalCircRn',
  'circuitImpRingFinalCircR2cpc',
  'circuitImpAllCircR1R2',
  'circuitImpAllCircR2',
  'circuitInsResTestVoltage',
  'circuitPolarity',
  'circuitMaxMeasEarthFaultLoopImp',
  'circuitMaxMeasEarthFaultLoopImpA',
  'circuitMaxMeasZsInternal',
  'circuitMaxMeasZsInternalA',
  'circuitEarthElectrRes',
  'circuitAFDD',
] as const satisfies readonly Shared[]

/** The insulation readings that a template can hold one by one. */
export const insulation = [
  'circuitInsResPhasePhase',
  'circuitInsResPhaseNeutral',
  'circuitInsResPhaseEarth',
] as const satisfies readonly Shared[]

/** All that a template can know of a circuit's tests. */
export const readings = [...results, ...insulation] as const

/** What a template decides, whatever the circuit held. */
export const ofTemplate = [...design, 'circuitMasterID', 'circuitNumOfPoints'] as const

/** What the circuits of a board hand on to those of a board like it. */
export const ofBoard = [
  ...design,
  'rcdid',
  'circuitNo',
  'circuitPhase',
  'circuitMasterID',
  'circuitRingFinalCircuit',
  'circuitOPDRatingD',
  'circuitPVPanelQty',
  'circuitPVPanelType',
  'circuitPVPanelISC',
  'circuitPVPanelVOC',
] as const satisfies readonly (keyof Circuit)[]

/** A way without a circuit shows the same mark in all of these. */
export const ofSpareWay = [
  ...design.filter((field) => field !== 'circuitDesignation'),
  ...readings,
  'circuitNumOfPoints',
  'circuitInsRes',
] as const satisfies readonly (keyof CircuitMaster)[]

/** The named fields of a record, as they stand. */
export const pick = <Rec extends object, Field extends keyof Rec>(
  record: Rec,
  fields: readonly Field[],
): Pick<Rec, Field> => Object.fromEntries(fields.map((field) => [field, record[field]])) as Pick<Rec, Field>
