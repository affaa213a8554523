import { joinCloud } from '../cloud/index.ts'
import { joinContacts } from '../contacts/index.ts'
import { joinForms } from '../forms/index.ts'
import { joinInstallation } from '../installation/index.ts'
import { joinJobs } from '../jobs/index.ts'
import { joinObservations } from '../observations/index.ts'
import { joinRegister } from '../register/index.ts'
import { joinScreens } from '../screens/index.ts'
import { joinShell, startPage } from '../shell/index.ts'
import { joinSync } from '../sync/index.ts'
import { joinTables } from '../tables/index.ts'

/** From the ground up: a room finds the answers of those below it in place. */
export async function start(): Promise<void> {
  joinCloud()
  joinShell()
  joinScreens()
  joinForms()
  joinTables()
  joinSync()
  joinInstallation()
  joinRegister()
  joinObservations()
  joinContacts()
  joinJobs()
  await startPage()
}
