import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  KZR5300testModeIR: 'IR',
  MEWMulti: 'MEW Multi',
  OutcomeBoardObsDesc: 'Mat > tafla > athugasemd',
  OutcomeObsDescBoard: 'Mat > athugasemd > tafla',
  SelectScheduleItemOp: 'Velja skoðunaratriði (valfrjálst)',
}

/** What both printed files say otherwise than the app, but for what `setOnly` has. */
export const dictionaryOnly: Language['dictionaryOnly'] = {
  HVPass: 'Pass',
  HVTempCorr: 'Temp corr.',
  HVTransformer: 'Transformer',
}
