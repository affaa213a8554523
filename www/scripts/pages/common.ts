import { joinAccount } from '#admin'
import { joinAssets } from '#assets'
import { cloudAsks, joinCloud } from '#cloud'
import { tableIdent } from '#config'
import { joinContacts } from '#contacts'
import { joinForms } from '#forms'
import { joinInstallation } from '#installation'
import { joinInstruments } from '#instruments'
import { joinJobs } from '#jobs'
import { joinObservations } from '#observations'
import type { Test } from '#records'
import { joinReports } from '#reports'
import { joinScreens } from '#screens'
import { joinLogout, joinShell, PageLoad } from '#shell'
import { joinSync, keepJudge } from '#sync'
import { joinTables } from '#tables'
import { joinTestRecords } from '#test-records'
import { keepResultLog } from '#testers'
import { joinUploads } from '#uploads'

/** What every page behind the login has. From the ground up: a room finds the answers of those below it in place. */
export function joinCommonRooms(): void {
  joinCloud()
  joinShell()
  joinLogout()
  cloudAsks.PageLoad.answer(PageLoad)
  joinScreens()
  joinForms()
  joinTables()
  joinSync()
  joinUploads()
  joinInstallation()
  joinInstruments()
  joinObservations()
  joinContacts()
  joinJobs()
  joinTestRecords()
  joinReports()
  joinAssets()
  joinAccount()
  keepResultLog()
  // Every page synchronises appliance tests, but few show them.
  keepJudge<Test>([tableIdent.ciTestTable], async () => {
    const { judgeMergedTests } = await import('#features/appliance/merged/judge.ts')
    return judgeMergedTests()
  })
}
