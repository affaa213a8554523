/*
 * American texts laid over the British ones; a key missing here stays British.
 */
import type { Language } from '../dictionary.ts'

export const usEnglish: Language = { phrases: {}, words: {} }
