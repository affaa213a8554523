/*
 * Supplies the Dutch sentences for findings that follow from failed readings or unconfirmed
 * checks, along with three short conductor labels. Sentences about a particular place or device
 * carry numbered slots for the caller's values, and the others are complete as they stand.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Slot order differs between entries, so values must be passed to suit the key. csWRZs takes board
 * then circuit: 'DB1' and '4' give "verdeler DB1, groep 4". csWRAOCcircuit puts the conductor
 * first, so its board is {1} and its circuit {2}. The three trip entries take only the RCD in {0}
 * and differ by test current: half, one and five times the rated value.
 */
export const automaticObservations: Texts['automaticObservations'] = {
  csR1: 'r1 (fase)',
  csRn: 'rn (nul)',
  csR2: 'r2 (beschermingsleiding)',
  csWRZs: 'Gemeten Zs is hoger dan de maximaal toegestane waarde: verdeler {0}, groep {1}',
  csWRFuseRating:
    'Nominale waarde van de zekering van de hoofdschakelaar is hoger dan de nominale stroom van de voeding',
  csWRAOCcircuit: 'Geleider {0} van de ringleiding is onderbroken: verdeler {1}, groep {2}',
  csWRHalfTrip: 'Aardlekschakelaar {0} is afgekeurd bij de test met de halve nominale aanspreekstroom',
  csWRTrip: 'Aardlekschakelaar {0} overschrijdt de maximale aanspreektijd bij de nominale aanspreekstroom',
  csWR5Trip: 'Aardlekschakelaar {0} overschrijdt de maximale aanspreektijd bij vijfmaal de nominale aanspreekstroom',
  csWRCondCkEarth: 'Continuïteit van de aardleiding niet bevestigd',
  csWRCondCkMEB: 'Continuïteit van de hoofdvereffeningsleidingen niet bevestigd',
  csWRBondingCkWater: 'Geen hoofdpotentiaalvereffening van de waterleiding',
  csWRBondingCkOil: 'Geen hoofdpotentiaalvereffening van de olieleiding',
  csWRBondingCkLightning: 'Geen hoofdpotentiaalvereffening van de bliksembeveiligingsinstallatie',
  csWRBondingCkGas: 'Geen hoofdpotentiaalvereffening van de gasleiding',
  csWRBondingCkSteel: 'Geen hoofdpotentiaalvereffening van de staalconstructie',
  csWRBondingCkOther: 'Geen hoofdpotentiaalvereffening van andere leidingen',
  csWRInstallationPhaseSequenceFail: 'Fasevolgorde op het voedingspunt van de installatie niet bevestigd',
  csWRBoardPhaseSequenceFail: 'Fasevolgorde in de verdeler niet bevestigd',
  csWRInstallationPolarityFail: 'Polariteit van de voeding op het voedingspunt van de installatie niet bevestigd',
  csWRBoardPolarityFail: 'Polariteit van de voeding in de verdeler niet bevestigd',
  csWRCircuitPolarityFail: 'Polariteit van de groep niet bevestigd',
}
