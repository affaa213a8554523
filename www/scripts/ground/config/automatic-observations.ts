/** Marks in `observationMarkID`, by which a rule finds the observation that it added. */
export const iObservationExceedNC = 5
export const iObservationBondingGas = 39
export const iObservationBondingWater = 41
export const iObservationBondingSteel = 43
export const iObservationZs = 106
export const iObservationAoC = 227
export const iObservationAoC2 = 228
export const iObservationAoC3 = 229
export const iObservationHalfTripFault = 246
export const iObservationTripFault = 247
export const iObservation5TripFault = 248
export const iObservationAoCEarthingCond = 288
export const iObservationAoCMEB = 289
export const iObservationBondingOil = 290
export const iObservationBondingLightning = 291
export const iObservationBondingOther = 292
export const iObservationAInfoCct = 293
export const iObservationCPCInst = 294
export const iObservationInstPSEICR = 300
export const iObservationInstPolEICR = 301
export const iObservationBoardPSEICR = 302
export const iObservationBoardPolEICR = 303
export const iObservationCircuitPolEICR = 304
export const iObservationBoardSPDSupplyFuncTest = 305

/** Schedule item of the observation about the installation's protective conductors, the same for every job type. */
export const iSICPCInst = 200

/** Schedule item that each automatic observation is linked to. */
export interface AutomaticItems {
  iSIExceedNC: number
  iSIIDForZsFail: number
  iSIRCDFault: number
  iSIAoCMainEarth: number
  iSIAoCBonding: number
  iSIAoCCpc: number
  iSIAoCPhaseNeutral: number
  iSIInstPS: number
  iSIInstPol: number
  iSIBoardPS: number
  iSIBoardPol: number
  iSICircuitPol: number
  iSIBonding: number
  iSIAInfoCct: number
}

const slots = [
  'iSIExceedNC',
  'iSIIDForZsFail',
  'iSIRCDFault',
  'iSIAoCMainEarth',
  'iSIAoCBonding',
  'iSIAoCCpc',
  'iSIAoCPhaseNeutral',
  'iSIInstPS',
  'iSIInstPol',
  'iSIBoardPS',
  'iSIBoardPol',
  'iSICircuitPol',
  'iSIBonding',
  'iSIAInfoCct',
] as const satisfies (keyof AutomaticItems)[]

const items = (...ids: number[]): AutomaticItems =>
  Object.fromEntries(slots.map((slot, i) => [slot, ids[i]])) as unknown as AutomaticItems

/** By certificate and edition; A2 stands for amendment 2 of 2018 and later. */
export const automaticItems = {
  EICR: items(41, 40, 41, 42, 42, 42, 203, 200, 200, 202, 202, 203, 13, 203),
  EIC: items(109, 103, 90, 84, 85, 117, 118, 118, 118, 118, 118, 118, 84, 207),
  EICRA2: items(939, 938, 939, 940, 940, 940, 962, 897, 897, 932, 932, 962, 906, 962),
  EICA2: items(1024, 1006, 1004, 984, 984, 1024, 1024, 1024, 1024, 1024, 1024, 1024, 984, 1024),
} as const
