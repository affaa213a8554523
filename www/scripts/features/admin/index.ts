export { companyListBoxDataBind } from './companies.ts'
export { joinAccount } from './join.ts'
export { startAdministration } from './start.ts'
