/*
 * Supplies the Hungarian sentences for observations that follow from failed readings and
 * unconfirmed checks on an electrical installation. Most are complete sentences; those about a
 * given circuit or RCD carry numbered places for the board, circuit, conductor or RCD concerned.
 * Three short conductor labels stand beside them and read as words for the conductor place in the
 * ring circuit sentence.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The same number does not mean the same thing in every entry: {0} is the board in csWRZs, but the
 * conductor in csWRAOCcircuit, where the board is {1} and the circuit {2}. With "r1 (fázis)",
 * "DB1" and "4" in those places, the latter reads "Gyűrűs végáramkör r1 (fázis) vezetője nem
 * folytonos: elosztó DB1, áramkör 4". The half-current RCD text speaks of a failed test and gives
 * no trip time, because an RCD should not trip at half its rated residual current; the other two
 * speak of a time above the maximum. Keep "nincs igazolva" (not confirmed) apart from "Nincs"
 * (absent), as they report different findings.
 */
export const automaticObservations: Texts['automaticObservations'] = {
  csR1: 'r1 (fázis)',
  csRn: 'rn (nulla)',
  csR2: 'r2 (PE)',
  csWRZs: 'Mért Zs nagyobb a megengedett legnagyobb értéknél: elosztó {0}, áramkör {1}',
  csWRFuseRating: 'Főkapcsoló biztosítójának névleges árama nagyobb a betáplálás névleges áramánál',
  csWRAOCcircuit: 'Gyűrűs végáramkör {0} vezetője nem folytonos: elosztó {1}, áramkör {2}',
  csWRHalfTrip: 'RCD {0}: a névleges különbözeti áram felével végzett vizsgálaton nem felelt meg',
  csWRTrip: 'RCD {0}: névleges különbözeti árammal mért kioldási ideje nagyobb a megengedett legnagyobb értéknél',
  csWR5Trip:
    'RCD {0}: a névleges különbözeti áram ötszörösével mért kioldási ideje nagyobb a megengedett legnagyobb értéknél',
  csWRCondCkEarth: 'Földelővezető folytonossága nincs igazolva',
  csWRCondCkMEB: 'Fő EPH-vezetők folytonossága nincs igazolva',
  csWRBondingCkWater: 'Nincs fő EPH a vízvezetékhez',
  csWRBondingCkOil: 'Nincs fő EPH az olajvezetékhez',
  csWRBondingCkLightning: 'Nincs fő EPH a villámvédelmi rendszerhez',
  csWRBondingCkGas: 'Nincs fő EPH a gázvezetékhez',
  csWRBondingCkSteel: 'Nincs fő EPH az acélszerkezethez',
  csWRBondingCkOther: 'Nincs fő EPH az egyéb fémrendszerekhez',
  csWRInstallationPhaseSequenceFail: 'Fázissorrend a berendezés betáplálási pontján nincs igazolva',
  csWRBoardPhaseSequenceFail: 'Fázissorrend az elosztónál nincs igazolva',
  csWRInstallationPolarityFail: 'Betáplálás polaritása a berendezés betáplálási pontján nincs igazolva',
  csWRBoardPolarityFail: 'Betáplálás polaritása az elosztónál nincs igazolva',
  csWRCircuitPolarityFail: 'Áramkör polaritása nincs igazolva',
}
