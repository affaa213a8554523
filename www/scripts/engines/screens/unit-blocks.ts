import { blockID, boardFormTypeAssocType } from '#config'
import { jobTypeHas } from './place.ts'

const { iConnectionUnit, iLighting, iAncillarySupply, iEVChargingPoint, iInverter, iCombinerBox } =
  boardFormTypeAssocType

interface UnitBlocks {
  details: number
  /** The table of circuits; the form of the one circuit when the unit has no more. */
  circuits: number
  hasOneCircuit: boolean
}

const unit = (circuits: number, details: number = blockID.iUnitDetails): UnitBlocks => ({
  details,
  circuits,
  hasOneCircuit: true,
})
const solarUnit: UnitBlocks = {
  details: blockID.iBoardDetailsandTestResults,
  circuits: blockID.iStringDetails,
  hasOneCircuit: false,
}

const units: Readonly<Record<number, UnitBlocks>> = {
  [iConnectionUnit]: unit(blockID.iCircuitDetailsPellmarConnection),
  [iLighting]: unit(blockID.iCircuitDetailsPellmarLighting),
  [iAncillarySupply]: unit(blockID.iCircuitDetailsPellmarAncillarySupplies),
  [iEVChargingPoint]: unit(blockID.iCircuitDetailsEVChargingPoint, blockID.iBoardDetailsandTestResults),
  [iInverter]: solarUnit,
  [iCombinerBox]: solarUnit,
}

/** Where the parts of a board or unit are shown. Any other kind is a distribution board. */
export const blocksOfUnit = (kind: number): UnitBlocks =>
  units[kind] ?? {
    details: blockID.iBoardDetailsandTestResults,
    circuits: jobTypeHas('bJobTypeTEIC')
      ? blockID.iCircuitSummaryTEIC
      : blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary,
    hasOneCircuit: false,
  }

export const rcdBlock = (): number => (jobTypeHas('bJobTypeTEIC') ? blockID.iRCDSummaryTEIC : blockID.iRcdDetSummary)
