import type { Methods } from '../service.ts'
import { pictureMethods, sliceMethods } from './files.ts'
import { jobMethods } from './jobs.ts'
import { masterDataMethods } from './master-data.ts'
import { sessionMethods } from './session.ts'
import { tableMethods } from './tables.ts'

/** Methods by the part of the address that names their family. */
export const families: Record<string, Methods> = {
  KorrantMobile: { ...sessionMethods, ...tableMethods, ...jobMethods, ...masterDataMethods, ...pictureMethods },
  ReportRouter: { ...sliceMethods },
}
