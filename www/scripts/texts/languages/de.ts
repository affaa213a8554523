/*
 * German texts laid over the English ones; a key missing here stays English.
 */
import type { Language } from '../dictionary.ts'

export const german: Language = { phrases: {}, words: {} }
