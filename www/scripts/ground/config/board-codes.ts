/** Values of a board's `boardSupplyType`; 4 only opens the change-supply dialog. */
export const iSupplyTypeNone = 1
export const iSupplyTypeMain = 2
export const iSupplyTypeboard = 3
export const iSupplyTypeDetails = 4

/** Values of a board's `boardFormTypeAssoc`: the kind of unit the record stands for. */
export const boardFormTypeAssocType = {
  iInstallation: -1,
  iDistributionBoard: 0,
  iConnectionUnit: 1,
  iLighting: 2,
  iAncillarySupply: 3,
  iEVChargingPoint: 4,
  iInverter: 5,
  iCombinerBox: 6,
} as const

/** Inputs of the circuit defaults dialog, by number in the input's id. */
export const circutDefaultType = {
  iInsResTestVoltage: 0,
  iInsResPP: 1,
  iInsResPN: 2,
  iInsResPE: 3,
  iPolarity: 4,
  iAFDD: 5,
} as const

/** Kinds of the RCD defaults dialog. */
export const iOpCurrent = 1
export const iNoPoles = 2
export const iOpTimeAtHalf = 3
export const iTestButton = 4
