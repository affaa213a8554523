import type { Language, Texts } from '../../dictionary.ts'

/** The English texts with the spelling of the USA. Names of pages and roles keep the British one. */
export const partial = true

export const alerts: Partial<Texts['alerts']> = {
  FileReadCancelled: 'Reading the file was canceled.',
  YouCannotUseThisFunc: 'You cannot use this function while data is being synchronized. Please wait a moment.',
}

export const appliances: Partial<Texts['appliances']> = {
  PATCircuitNotEnergised: 'The circuit is not energized.',
}

export const setOnly: Language['setOnly'] = {
  HVImportTestResults: 'Import Test Results',
}
