export { joinRQM550 } from './join.ts'
