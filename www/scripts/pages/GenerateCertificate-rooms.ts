export { constructCertificate as start } from '../reports/index.ts'
