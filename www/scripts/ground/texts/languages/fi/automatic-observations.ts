/*
 * Finnish wording for observations about test results that fall outside a limit or checks left
 * unconfirmed, with short names for the three ring conductors.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Placeholder order differs between entries, so arguments must follow the entry in use: csWRZs
 * takes the board as {0} and the circuit as {1}, while csWRAOCcircuit takes the conductor first,
 * then board {1} and circuit {2}. The three trip messages take just the RCD as {0}. Each
 * placeholder follows a noun that carries the Finnish case ending, so names can go in unchanged.
 */
export const automaticObservations: Texts['automaticObservations'] = {
  csR1: 'r1 (vaihejohdin)',
  csRn: 'rn (nollajohdin)',
  csR2: 'r2 (suojajohdin)',
  csWRZs: 'Mitattu Zs ylittää suurimman sallitun arvon: keskus {0}, piiri {1}',
  csWRFuseRating: 'Pääkytkimen sulakkeen nimellisvirta ylittää syötön nimellisvirran',
  csWRAOCcircuit: 'Rengaspiirin johdin {0} ei ole jatkuva: keskus {1}, piiri {2}',
  csWRHalfTrip: 'Vikavirtasuoja {0} ei läpäissyt testiä, jossa testivirta on puolet nimellistoimintavirrasta',
  csWRTrip: 'Vikavirtasuoja {0} ylitti suurimman sallitun laukaisuajan nimellistoimintavirrallaan',
  csWR5Trip:
    'Vikavirtasuoja {0} ylitti suurimman sallitun laukaisuajan, kun testivirta oli viisi kertaa nimellistoimintavirta',
  csWRCondCkEarth: 'Maadoitusjohtimen jatkuvuutta ei ole vahvistettu',
  csWRCondCkMEB: 'Pääpotentiaalintasausjohtimien jatkuvuutta ei ole vahvistettu',
  csWRBondingCkWater: 'Vesijohdon pääpotentiaalintasaus puuttuu',
  csWRBondingCkOil: 'Öljyputken pääpotentiaalintasaus puuttuu',
  csWRBondingCkLightning: 'Ukkossuojausjärjestelmän pääpotentiaalintasaus puuttuu',
  csWRBondingCkGas: 'Kaasuputken pääpotentiaalintasaus puuttuu',
  csWRBondingCkSteel: 'Teräsrakenteiden pääpotentiaalintasaus puuttuu',
  csWRBondingCkOther: 'Muiden järjestelmien pääpotentiaalintasaus puuttuu',
  csWRInstallationPhaseSequenceFail: 'Vaihejärjestystä asennuksen liittymiskohdassa ei ole vahvistettu',
  csWRBoardPhaseSequenceFail: 'Vaihejärjestystä keskuksella ei ole vahvistettu',
  csWRInstallationPolarityFail: 'Syötön napaisuutta asennuksen liittymiskohdassa ei ole vahvistettu',
  csWRBoardPolarityFail: 'Syötön napaisuutta keskuksella ei ole vahvistettu',
  csWRCircuitPolarityFail: 'Piirin napaisuutta ei ole vahvistettu',
}
