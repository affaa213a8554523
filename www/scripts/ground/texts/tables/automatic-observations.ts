import { phrases } from '../dictionary.ts'

/** Texts of the observations that a failing value creates */
export const {
  csWRZs,
  csR1,
  csR2,
  csRn,
  csWR5Trip,
  csWRAOCcircuit,
  csWRBoardPhaseSequenceFail,
  csWRBoardPolarityFail,
  csWRBondingCkGas,
  csWRBondingCkLightning,
  csWRBondingCkOil,
  csWRBondingCkOther,
  csWRBondingCkSteel,
  csWRBondingCkWater,
  csWRCircuitPolarityFail,
  csWRCondCkEarth,
  csWRCondCkMEB,
  csWRFuseRating,
  csWRHalfTrip,
  csWRInstallationPhaseSequenceFail,
  csWRInstallationPolarityFail,
  csWRTrip,
} = phrases
