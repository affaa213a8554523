export { joinContacts } from './join.ts'
export { confirmSaveContact } from './keep.ts'
export { serveApplianceRole } from './sections.ts'
