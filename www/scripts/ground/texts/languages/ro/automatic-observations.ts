import type { Texts } from '../../dictionary.ts'

export const automaticObservations: Texts['automaticObservations'] = {
  csR1: 'r1 (fază)',
  csRn: 'rn (neutru)',
  csR2: 'r2 (conductor de protecție)',
  csWRZs: 'Zs măsurată este mai mare decât valoarea maximă admisă: tablou {0}, circuit {1}',
  csWRFuseRating:
    'Curentul nominal al siguranței fuzibile a întreruptorului general depășește curentul nominal al alimentării',
  csWRAOCcircuit: 'Conductorul {0} al circuitului final în inel nu este continuu: tablou {1}, circuit {2}',
  csWRHalfTrip: 'DDR {0} nu a trecut testul la jumătate din curentul diferențial nominal IΔn',
  csWRTrip: 'DDR {0} a depășit timpul maxim de declanșare la curentul diferențial nominal IΔn',
  csWR5Trip:
    'DDR {0} a depășit timpul maxim de declanșare la un curent egal cu de cinci ori curentul diferențial nominal IΔn',
  csWRCondCkEarth: 'Continuitatea conductorului de legare la pământ neconfirmată',
  csWRCondCkMEB: 'Continuitatea conductoarelor de legătură echipotențială principală neconfirmată',
  csWRBondingCkWater: 'Nu există legătură echipotențială principală la instalația de apă',
  csWRBondingCkOil: 'Nu există legătură echipotențială principală la instalația de combustibil lichid',
  csWRBondingCkLightning:
    'Nu există legătură echipotențială principală la instalația de protecție împotriva trăsnetului',
  csWRBondingCkGas: 'Nu există legătură echipotențială principală la instalația de gaze',
  csWRBondingCkSteel: 'Nu există legătură echipotențială principală la structura metalică a clădirii',
  csWRBondingCkOther: 'Nu există legătură echipotențială principală la alte instalații',
  csWRInstallationPhaseSequenceFail: 'Succesiunea fazelor la originea instalației neconfirmată',
  csWRBoardPhaseSequenceFail: 'Succesiunea fazelor la tablou neconfirmată',
  csWRInstallationPolarityFail: 'Polaritatea alimentării la originea instalației neconfirmată',
  csWRBoardPolarityFail: 'Polaritatea alimentării la tablou neconfirmată',
  csWRCircuitPolarityFail: 'Polaritatea circuitului neconfirmată',
}
