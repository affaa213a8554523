/*
 * Supplies the Italian text of observations that arise from test results and checks: high Zs, ring
 * circuits without continuity, RCD trip tests, bonding, phase sequence and polarity. The entries
 * are plain text without markup, and the caller fills the gaps with the board, circuit, conductor
 * or RCD concerned. Three short conductor labels stand beside the full sentences.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The meaning of a gap changes between entries: csWRZs takes board {0} and circuit {1}, but
 * csWRAOCcircuit takes the conductor first, then board {1} and circuit {2}. With "r1 (fase)",
 * "DB1" and 3 the latter ends "quadro DB1, circuito 3". The three trip entries concern half, one
 * and five times the rated residual current, so 15, 30 and 150 mA for a 30 mA RCD. Phase sequence
 * and supply polarity each have one text for the origin of the installation and one for a board.
 */
export const automaticObservations: Texts['automaticObservations'] = {
  csR1: 'r1 (fase)',
  csRn: 'rn (neutro)',
  csR2: 'r2 (conduttore di protezione)',
  csWRZs: 'La Zs misurata è superiore al valore massimo ammesso: quadro {0}, circuito {1}',
  csWRFuseRating:
    "La corrente nominale del fusibile dell'interruttore generale supera la corrente nominale dell'alimentazione",
  csWRAOCcircuit: 'Conduttore {0} del circuito terminale ad anello non continuo: quadro {1}, circuito {2}',
  csWRHalfTrip:
    "Il differenziale {0} non ha superato la prova a metà della sua corrente differenziale nominale d'intervento",
  csWRTrip:
    "Il differenziale {0} ha superato il tempo massimo di intervento alla sua corrente differenziale nominale d'intervento",
  csWR5Trip:
    "Il differenziale {0} ha superato il tempo massimo di intervento a cinque volte la sua corrente differenziale nominale d'intervento",
  csWRCondCkEarth: 'Continuità del conduttore di terra non confermata',
  csWRCondCkMEB: 'Continuità dei conduttori equipotenziali principali non confermata',
  csWRBondingCkWater: "Nessun collegamento equipotenziale principale alla tubazione dell'acqua",
  csWRBondingCkOil: 'Nessun collegamento equipotenziale principale alla tubazione del gasolio',
  csWRBondingCkLightning: "Nessun collegamento equipotenziale principale all'impianto di protezione contro i fulmini",
  csWRBondingCkGas: 'Nessun collegamento equipotenziale principale alla tubazione del gas',
  csWRBondingCkSteel: 'Nessun collegamento equipotenziale principale alla struttura in acciaio',
  csWRBondingCkOther: 'Nessun collegamento equipotenziale principale ad altri servizi',
  csWRInstallationPhaseSequenceFail: "Sequenza delle fasi all'origine dell'impianto non confermata",
  csWRBoardPhaseSequenceFail: 'Sequenza delle fasi al quadro non confermata',
  csWRInstallationPolarityFail: "Polarità dell'alimentazione all'origine dell'impianto non confermata",
  csWRBoardPolarityFail: "Polarità dell'alimentazione al quadro non confermata",
  csWRCircuitPolarityFail: 'Polarità del circuito non confermata',
}
