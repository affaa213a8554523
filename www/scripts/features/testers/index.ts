export { joinTesters } from './join.ts'
export { keepResultLog } from './log/join.ts'
export { joinApplianceTester } from './rqm330/join.ts'
