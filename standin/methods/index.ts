import { csUserRoleAccountManager, csUserRoleGroupManager, csUserRoleWebmaster } from '#config'
import type { Call, Methods } from '../service.ts'
import { isViewer } from '../sync/members.ts'
import { companyMethods } from './company.ts'
import { sliceMethods } from './files.ts'
import { groupMethods } from './groups.ts'
import { importMethods, instrumentMethods } from './instruments.ts'
import { jobChanges, jobMethods } from './jobs.ts'
import { listMethods } from './lists.ts'
import { masterDataMethods } from './master-data.ts'
import { pictureMethods } from './pictures.ts'
import { reportMethods } from './reports.ts'
import { roleMethods } from './roles.ts'
import { sessionMethods } from './session.ts'
import { supportMethods } from './support.ts'
import { tableMethods } from './tables.ts'
import { jobMoves, passwordMethods, userMethods } from './users.ts'

/** Methods that answer false, "not done", to everybody else. */
const only = (allowed: (call: Call) => boolean, methods: Methods): Methods =>
  Object.fromEntries(
    Object.entries(methods).map(([name, method]) => [name, (call: Call) => (allowed(call) ? method(call) : false)]),
  )

const editors = ({ user }: Call): boolean => !isViewer(user)
const managers = (call: Call): boolean => call.isSupport || call.has(csUserRoleAccountManager)
const groupManagers = (call: Call): boolean => managers(call) || call.has(csUserRoleGroupManager)
const roleManagers = (call: Call): boolean => call.has(csUserRoleAccountManager, csUserRoleWebmaster)
const supportStaff = (call: Call): boolean => call.isSupport

/** Methods by the part of the address that names their family. */
export const families: Record<string, Methods> = {
  KorrantMobile: {
    ...sessionMethods,
    ...passwordMethods,
    ...tableMethods,
    ...jobMethods,
    ...masterDataMethods,
    ...instrumentMethods,
    ...pictureMethods,
    ...only(editors, { ...jobChanges, ...jobMoves }),
    ...only(managers, { ...companyMethods, ...userMethods }),
    ...only(groupManagers, { ...listMethods, ...groupMethods }),
    ...only(roleManagers, roleMethods),
  },
  ReportRouter: { ...sliceMethods, ...reportMethods },
  Import: importMethods,
  OrvantaAdmin: only(supportStaff, supportMethods),
}
