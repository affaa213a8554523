import type { Texts } from '../../dictionary.ts'

export const automaticObservations: Texts['automaticObservations'] = {
  csR1: 'r1 (fázový)',
  csRn: 'rn (neutrálny)',
  csR2: 'r2 (ochranný)',
  csWRZs: 'Nameraná Zs je vyššia ako najväčšia dovolená hodnota: rozvádzač {0}, obvod {1}',
  csWRFuseRating: 'Menovitý prúd poistky hlavného vypínača je vyšší ako menovitý prúd prívodu',
  csWRAOCcircuit: 'Vodič {0} kruhového koncového obvodu nie je spojitý: rozvádzač {1}, obvod {2}',
  csWRHalfTrip: 'Prúdový chránič {0} nevyhovel pri skúške polovicou menovitého rozdielového prúdu',
  csWRTrip: 'Prúdový chránič {0} prekročil najdlhší dovolený vypínací čas pri menovitom rozdielovom prúde',
  csWR5Trip:
    'Prúdový chránič {0} prekročil najdlhší dovolený vypínací čas pri päťnásobku menovitého rozdielového prúdu',
  csWRCondCkEarth: 'Spojitosť uzemňovacieho vodiča nebola potvrdená',
  csWRCondCkMEB: 'Spojitosť vodičov hlavného pospájania nebola potvrdená',
  csWRBondingCkWater: 'Chýba hlavné pospájanie vodovodu',
  csWRBondingCkOil: 'Chýba hlavné pospájanie rozvodu oleja',
  csWRBondingCkLightning: 'Chýba hlavné pospájanie systému ochrany pred bleskom',
  csWRBondingCkGas: 'Chýba hlavné pospájanie plynovodu',
  csWRBondingCkSteel: 'Chýba hlavné pospájanie oceľovej konštrukcie',
  csWRBondingCkOther: 'Chýba hlavné pospájanie iných rozvodov',
  csWRInstallationPhaseSequenceFail: 'Sled fáz na začiatku inštalácie nebol potvrdený',
  csWRBoardPhaseSequenceFail: 'Sled fáz v rozvádzači nebol potvrdený',
  csWRInstallationPolarityFail: 'Polarita napájania na začiatku inštalácie nebola potvrdená',
  csWRBoardPolarityFail: 'Polarita napájania v rozvádzači nebola potvrdená',
  csWRCircuitPolarityFail: 'Polarita obvodu nebola potvrdená',
}
