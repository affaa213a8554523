export { joinTesters } from './join.ts'
export { joinApplianceTester } from './rqm330/join.ts'
