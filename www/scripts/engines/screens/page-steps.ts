import { ciLogUpload, htmlPage, type PageName, tableName } from '#config'
import { setPageSetup } from '#content'
import { ifJoined, shellAsks } from '#shell'
import { getIDBStoreFromIndexP, getLocalStore, logEntry, setStore } from '#store'
import { syncAndSetUpPage } from './pacing.ts'
import { jobPages } from './page-groups.ts'
import { setPageSettings } from './return-point.ts'

/** No job is open here; the last one is sent to the service as a whole, in case one of its tables was not. */
function arriveAtJobs(): void {
  logEntry('uploadLocalStorage', 'uploadLocalStorage - Job Page load', ciLogUpload)
  void ifJoined(shellAsks.uploadLocalStorage)
  setPageSettings(true)
  // From here the way back does not lead into the job that was closed, whichever page comes next.
  setStore('sPreviousPage', htmlPage.csJobs)
}

/** The profile shows beside the user's own details those of the company. */
async function arriveAtAccount(): Promise<void> {
  const own = await getIDBStoreFromIndexP(
    tableName.csMasterPersonTable,
    getLocalStore('companyID'),
    'privateCompanyIDIndex',
  ).catch(() => [])
  setStore('privateCompanyRecord', own[0])
  syncAndSetUpPage(false)
}

/** What a page does on every arrival, before it is drawn. */
export function joinPageSteps(): void {
  const ofJob = Object.fromEntries([...jobPages].map((name) => [name as PageName, () => syncAndSetUpPage(true)]))
  setPageSetup({ ...ofJob, jobs: arriveAtJobs, myaccount: arriveAtAccount })
}
