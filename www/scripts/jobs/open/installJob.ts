/** Puts the job of a file on the device. */
import { ciLogError, synchTypeName } from '../../config/index.ts'
import { gotoPage } from '../../screens/index.ts'
import { setPageLoading } from '../../shell/index.ts'
import { type CounterRow, getLocalStore, removeLocalStore, setStore } from '../../store/index.ts'
import { synchinspection } from '../../sync/index.ts'
import { type LoadPlan, planLoad, type Refusal } from '../file/plan-load.ts'
import type { Section } from '../file/sections.ts'
import { record } from '../log.ts'
import { saveFileToAppStorageIfCordova } from '../save/writeJobFile.ts'
import { copyACIDICDataToIndexedDB } from './legacy.ts'
import { emptyDevice } from './moveToJob.ts'
import { clearinspection, jobKeys, landingPageOf, writeKeys } from './slot.ts'

/** Checks the whole file; nothing on the device has changed when this returns. */
export function planFile(sections: readonly Section[]): LoadPlan | Refusal {
  const counters = getLocalStore<CounterRow[]>('tickCountTable') ?? []
  const plan = planLoad(sections, { companyID: getLocalStore('companyID'), counters })
  return typeof plan === 'object' && !landingPageOf(plan.filterID) ? 'damaged' : plan
}

async function write({ inspectionID, filterID, tables, entries, job, isPartial, hasUnsavedData }: LoadPlan) {
  await Promise.all(tables.map(([store, rows]) => setStore(store, rows)))
  await writeKeys({
    ...(job && jobKeys(job)),
    ...Object.fromEntries(entries),
    newinspection: isPartial ? inspectionID : '',
    lsDataNotSaved: hasUnsavedData,
    filterID,
    inspectionID,
  })
  if (!job) await copyACIDICDataToIndexedDB()
}

/** Brings file and service into step beside the user's work. */
async function synchronise(): Promise<void> {
  if (!(await synchinspection(synchTypeName.csMinuteSynchCall, 'Sync after text file load'))) return
  removeLocalStore('previousinspection')
  await saveFileToAppStorageIfCordova()
}

export async function installJob(plan: LoadPlan): Promise<void> {
  setPageLoading()
  if (!(await emptyDevice())) return gotoPage('jobs')
  try {
    await write(plan)
  } catch (error) {
    // The store has told the user. Half a job must not pass for the whole one; its file still has it.
    record('loadTextFile', `Job ${plan.inspectionID} was not stored: ${error}`, ciLogError)
    await clearinspection().catch(() => {})
    return gotoPage('jobs')
  }
  record('loadTextFile', `Change Job | New job: ${plan.inspectionID}`)
  void synchronise()
  await gotoPage(landingPageOf(plan.filterID) ?? 'jobs')
}
