export { joinTesters } from './join.ts'
