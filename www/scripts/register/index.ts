export { joinRegister } from './join.ts'
