import type { Language } from '../../dictionary.ts'

/** What the printed set of constants says otherwise than the app. */
export const setOnly: Language['setOnly'] = {
  cordovaFileSizeUnitKB: 'КБ',
  cordovaFileSizeUnitMB: 'МБ',
  HVDAR: 'ДАР',
  HVDD: 'ДД',
  HVPI: 'ПИ',
  HVv: 'В',
  KZR5300resultTypeZLN: 'З Л-Н',
  KZR5300testModeDAR: 'ДАР',
  KZR5300testModePI: 'ПИ',
  KZRW3internalResistance: 'Internal Resistance',
  Obs: 'Обс',
  SPD: 'СПД',
  TIshistory: 'Result History',
}
