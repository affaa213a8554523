/*
 * Supplies the French text of observations that follow from recorded test results and checks, such
 * as a Zs that is too high, a broken ring conductor, a residual current device that fails its
 * test, or missing bonding. The strings hold only wording, so the comparison with a limit has to
 * be made before one is chosen. Places such as {0} say which board, circuit, conductor or device
 * is meant.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The meaning of {0} changes between entries: the board in csWRZs, the conductor in
 * csWRAOCcircuit, the device in the trip texts. The lower-case conductor names fit in
 * mid-sentence: "r1 (phase)", 2 and 5 give "Conducteur r1 (phase) du circuit terminal en anneau
 * non continu : tableau 2, circuit 5". The trip texts differ by test current: for a 30 mA device,
 * half is 15 mA, rated is 30 mA and five times is 150 mA. Polarity and phase order are worded as
 * not confirmed, which also holds when no fault has been proved.
 */
export const automaticObservations: Texts['automaticObservations'] = {
  csR1: 'r1 (phase)',
  csRn: 'rn (neutre)',
  csR2: 'r2 (conducteur de protection)',
  csWRZs: 'Zs mesurée supérieure à la valeur maximale admissible\u00a0: tableau {0}, circuit {1}',
  csWRFuseRating: "Calibre du fusible de l'interrupteur général supérieur au courant nominal de l'alimentation",
  csWRAOCcircuit: 'Conducteur {0} du circuit terminal en anneau non continu\u00a0: tableau {1}, circuit {2}',
  csWRHalfTrip: 'DDR {0}\u00a0: essai non conforme à la moitié de son courant différentiel de fonctionnement assigné',
  csWRTrip:
    'DDR {0}\u00a0: temps de déclenchement maximal dépassé à son courant différentiel de fonctionnement assigné',
  csWR5Trip:
    'DDR {0}\u00a0: temps de déclenchement maximal dépassé à cinq fois son courant différentiel de fonctionnement assigné',
  csWRCondCkEarth: 'Continuité du conducteur de terre non confirmée',
  csWRCondCkMEB: 'Continuité des conducteurs de liaison équipotentielle principale non confirmée',
  csWRBondingCkWater: "Pas de liaison équipotentielle principale à la canalisation d'eau",
  csWRBondingCkOil: 'Pas de liaison équipotentielle principale à la canalisation de fioul',
  csWRBondingCkLightning: "Pas de liaison équipotentielle principale à l'installation de protection contre la foudre",
  csWRBondingCkGas: 'Pas de liaison équipotentielle principale à la canalisation de gaz',
  csWRBondingCkSteel: 'Pas de liaison équipotentielle principale à la charpente métallique',
  csWRBondingCkOther: 'Pas de liaison équipotentielle principale aux autres éléments',
  csWRInstallationPhaseSequenceFail: "Ordre des phases à l'origine de l'installation non confirmé",
  csWRBoardPhaseSequenceFail: 'Ordre des phases au tableau non confirmé',
  csWRInstallationPolarityFail: "Polarité de l'alimentation à l'origine de l'installation non confirmée",
  csWRBoardPolarityFail: "Polarité de l'alimentation au tableau non confirmée",
  csWRCircuitPolarityFail: 'Polarité du circuit non confirmée',
}
