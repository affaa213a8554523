export { newTIModalClick } from './add.ts'
export { joinInstruments } from './join.ts'
