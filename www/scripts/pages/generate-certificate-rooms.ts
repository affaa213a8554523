export { constructCertificate as start } from '#reports'
