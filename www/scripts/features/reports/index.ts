export { constructCertificate } from './certificate/page.ts'
export { joinReports } from './join.ts'
