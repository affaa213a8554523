export { newTIModalClick } from './add.ts'
export { joinRegister } from './join.ts'
