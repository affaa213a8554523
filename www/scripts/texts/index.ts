export { type PhraseKey, phrases, type WordKey, words } from './dictionary.ts'
export { type Filling, fill } from './fill.ts'
export { loadTexts } from './language.ts'
