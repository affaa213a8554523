import { joinAccount } from '../admin/index.ts'
import { joinAssets } from '../assets/index.ts'
import { joinCloud } from '../cloud/index.ts'
import { joinContacts } from '../contacts/index.ts'
import { joinForms } from '../forms/index.ts'
import { joinInstallation } from '../installation/index.ts'
import { joinJobs } from '../jobs/index.ts'
import { joinObservations } from '../observations/index.ts'
import { joinRegister } from '../register/index.ts'
import { joinReports } from '../reports/index.ts'
import { joinScreens } from '../screens/index.ts'
import { joinShell } from '../shell/index.ts'
import { joinSync } from '../sync/index.ts'
import { joinTables } from '../tables/index.ts'
import { joinTestRecords } from '../testrecords/index.ts'
import { joinUploads } from '../uploads/index.ts'

/** What every page behind the login has. From the ground up: a room finds the answers of those below it in place. */
export function joinCommonRooms(): void {
  joinCloud()
  joinShell()
  joinScreens()
  joinForms()
  joinTables()
  joinSync()
  joinUploads()
  joinInstallation()
  joinRegister()
  joinObservations()
  joinContacts()
  joinJobs()
  joinTestRecords()
  joinReports()
  joinAssets()
  joinAccount()
}
