export { newTIModalClick } from './add.ts'
export { joinInstruments } from './join.ts'
export { jobLinks, linked } from './links.ts'
export { hasSerial } from './serial.ts'
