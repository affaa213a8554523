/** What a new circuit starts with: nothing but its place, the example of another circuit, or a template. */
import { getNextGuid } from '#base'
import type { Circuit, CircuitMaster, Values } from '#records'
import { design, insulation, pick, results } from '../rules/circuit-fields.ts'
import { setInsulationResistance } from '../rules/insulation.ts'
import { rcboStandard } from '../rules/rcd-names.ts'

/** A circuit as it is asked for. */
export interface NewCircuit {
  boardID: string | null
  iCircuitNo: string | number | null
  scircuitPhase?: string | null
  /** Template of the company. */
  circuitMasterID?: string | null
  /** Circuit of the job that is the example. */
  iCopycircuit?: string | null
  /** The RCD that protects it, or with `bAddRCD` a new one. */
  rcdid?: string | null
  bAddRCD?: boolean
  scircuitOPDBSEN?: string | null
  scircuitOPDTypeNo?: string | null
  scircuitOPDRating?: string | null
  scircuitPolarity?: string | null
}

export type Draft = Values<Circuit> &
  Pick<Circuit, 'circuitID' | 'boardID' | 'circuitNo' | 'circuitPhase'> &
  Partial<Pick<Circuit, 'rcdid' | 'circuitOPDBSEN' | 'circuitOPDRating'>>

/** `usual` is the insulation resistance that the board's circuits take for granted. */
export const plainDraft = (wanted: NewCircuit, usual: string | null | undefined): Draft => ({
  circuitID: getNextGuid(),
  boardID: wanted.boardID,
  circuitNo: wanted.iCircuitNo === null ? null : String(wanted.iCircuitNo),
  circuitPhase: wanted.scircuitPhase || null,
  circuitOPDBSEN: wanted.scircuitOPDBSEN ?? null,
  circuitOPDTypeNo: wanted.scircuitOPDTypeNo,
  circuitOPDRating: wanted.scircuitOPDRating ?? null,
  circuitPolarity: wanted.scircuitPolarity,
  ...setInsulationResistance(wanted.scircuitPhase, usual, null),
})

const isTested = (circuit: Circuit): boolean =>
  [...insulation, 'circuitInsResNeutralEarth' as const].some((field) => circuit[field])

/** After the example of another circuit. Its RCD protects the new one only on the same board, an RCBO never does. */
export function createCopycircuit(source: Circuit, draft: Draft, usual: string | null | undefined): Draft {
  const sharesRCD = source.boardID === draft.boardID && source.circuitOPDBSEN !== rcboStandard
  return {
    ...draft,
    ...pick(source, [...design, 'circuitMasterID', 'circuitRingFinalCircuit']),
    // A spare way has no insulation to be taken for granted.
    ...setInsulationResistance(draft.circuitPhase, isTested(source) ? usual : null, null),
    ...(sharesRCD && { rcdid: source.rcdid }),
  }
}

/** A template brings its usual results, and one value for the insulation. */
export const fillcircuitDefaults = (template: CircuitMaster, draft: Draft): Draft => ({
  ...draft,
  ...pick(template, ['circuitMasterID', ...design, ...results]),
  ...setInsulationResistance(draft.circuitPhase, template.circuitInsRes, null),
})

/** In a batch the template's own insulation readings are taken as they stand. */
export const fromTemplateInBatch = (template: CircuitMaster, draft: Draft): Draft => ({
  ...draft,
  ...pick(template, ['circuitMasterID', ...design, ...results, ...insulation]),
  circuitInsResNeutralEarth: null,
})
