import { phrases } from '../dictionary.ts'

/** What a user of each role may do, as the administration page explains it */
export const {
  csUserRoleAccountManagerDesc,
  csUserRoleAddressManagerDesc,
  csUserRoleCertificateSignOffDesc,
  csUserRoleGroupManagerDesc,
  csUserRolePATDesc,
  csUserRoleUserDesc,
  csUserRoleViewerOnlyDesc,
} = phrases
