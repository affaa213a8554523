import type { Language } from '../dictionary.ts'

/** The English texts with the spelling of the USA. Names of pages and roles keep the British one. */
export const usEnglish: Language = {
  phrases: {
    FileReadCancelled: 'Reading the file was canceled.',
    PATCircuitNotEnergised: 'The circuit is not energized.',
    YouCannotUseThisFunc: 'You cannot use this function while data is being synchronized. Please wait a moment.',
  },
  words: {},
}
