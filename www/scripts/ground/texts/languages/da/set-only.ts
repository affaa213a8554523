import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  ContinuityOmega: 'Kontinuitet (&Omega;)',
  DBChart: 'DB-diagram',
  FINbspNbspFurtherInv: 'FI&nbsp;&nbsp;- \u00a0Yderligere undersøgelse',
  KZR5300resultTypeLEvoltage: 'L-E-spænding',
  KZR5300resultTypeLNvoltage: 'L-N-spænding',
  KZR5300resultTypeNEvoltage: 'N-E-spænding',
  KZR5300testModeIR: 'IR',
  MEWMulti: 'MEW Multi',
  NANotApplicable: 'N/A - Ikke relevant',
  OutcomeBoardObsDesc: 'Vurdering > tavle > observation',
  OutcomeObsDescBoard: 'Vurdering > observation > tavle',
  RingFinalCircuitOmeg: 'Ringkreds (&Omega;)',
  SelectScheduleItemOp: 'Vælg eftersynspunkt (valgfrit)',
  XReferToESQCR: 'X - Netselskabets (DNO) udstyr skal kontrolleres',
}
