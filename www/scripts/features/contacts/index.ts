export { approvalsEndedBy } from './approvals.ts'
export { returnContactListByPersonLocal, returnContactListLocal } from './choices.ts'
export { isLinked } from './copy.ts'
export { joinContacts } from './join.ts'
export { confirmSaveContact } from './keep.ts'
export {
  checkWhetherContactDataChanged,
  checkWhetherContactNameCntTextChanged,
  checkWhetherContactNameSameAsStore,
  getAddress,
} from './of-job.ts'
export { companyContact, ownContact, userContact } from './own.ts'
export { addressSearch } from './search.ts'
export { serveApplianceRole } from './sections.ts'
