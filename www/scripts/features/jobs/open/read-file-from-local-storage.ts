/** Opens a job from a file that the user picked. Whatever is wrong with the file, the open job stays. */
import { html, raw, stored } from '#base'
import { appCall, isOnline, request } from '#cloud'
import { inspStatus } from '#config'
import { isApp } from '#platform'
import { inspection, madeAs } from '#records'
import { ask, displayAlertMessage, hideModal, setPageLoaded, setPageLoading } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, logError, savedFiles, setStore } from '#store'
import {
  cordovaAppFileListCannotOpenInspection,
  cordovaAppFileOpenJobError,
  csOfflineSavedJobDoNotOpen,
  csOpenJobConfirmTitle,
  csSavedJobChoiceOffline,
  csSavedJobListHeader,
  errAlert,
  fill,
  phrases,
  siOSMsgCloseJobNS,
  sOKMsgCloseJobNS,
  sPDMsgCloseJobNS,
} from '#texts'
import { type JobFileHeader, readIDsFromTextFile } from '../file/header.ts'
import { fileDate, fileTime } from '../file/names.ts'
import type { LoadPlan } from '../file/plan-load.ts'
import { cutSections } from '../file/sections.ts'
import { checkWhetherUserNeedsToSaveTextFile } from '../save/save-local-storage.ts'
import { checkFile } from './check-file.ts'
import { installJob, planFile } from './install-job.ts'
import { findJobOf, newOfflineID } from './offline-ids.ts'

function refuse(sMessage: string): false {
  displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleSorry, sMessage })
  setPageLoaded()
  return false
}

const refuseDamaged = (): false =>
  refuse(fill(errAlert.csAlertSpecifyError, errAlert.csAlertLoadaFile, raw(errAlert.csAlertContactKorrant)))

/** The open job's unsent work is about to go, and the service cannot take it. */
async function mayReplaceOpenJob(): Promise<boolean> {
  if (!getLocalStore('lsDataNotSaved') || !getLocalStore('inspectionName')) return true
  const now = new Date()
  const named = (text: string): string =>
    fill(text, stored(getLocalStore('inspectionName')), fileDate(now), fileTime(now).replace('-', ':'))
  return checkWhetherUserNeedsToSaveTextFile({
    sOKMsg: named(sOKMsgCloseJobNS),
    sPDMsg: named(sPDMsgCloseJobNS),
    siOSMsg: named(siOSMsgCloseJobNS),
    bAddToSavedDataList: false,
    sType: 'OK',
  })
}

async function browserAgrees(header: JobFileHeader, plan: LoadPlan): Promise<boolean> {
  const { verdict, file } = checkFile(header, savedFiles() ?? [], await findJobOf(plan), plan)
  if (verdict === 'load') return true
  const job = stored(header.inspectionName)
  const name = file ? html`${file.jobFileName}` : job
  if (verdict === 'alreadySent') return refuse(fill(csOfflineSavedJobDoNotOpen, name, job))
  if (verdict === 'leavesWork')
    return ask(csOpenJobConfirmTitle, fill(csSavedJobListHeader + phrases.OtherFileChoice, job, name))
  const time = fileTime(header.dDate).replace('-', ':')
  const question = verdict === 'again' ? phrases.FileMayBeSent : csSavedJobChoiceOffline
  return ask(csOpenJobConfirmTitle, fill(question, name, fileDate(header.dDate), time))
}

/** The service holds the job under an id of its own; the list of files then shows this one as sent. */
async function noteAsSent(plan: LoadPlan, inspectionName: string): Promise<void> {
  const { inspectionID: id } = await findJobOf(plan)
  if (id && (await getIDBStoreFromPrimaryKeyP('inspection', id))) return
  const values = {
    inspectionID: id ?? (await newOfflineID()),
    inspectionJobDataID: plan.job?.inspectionJobDataID as string | undefined,
    inspectionName,
    inspectionStatus: inspStatus.csDeletedinspection,
  }
  const job = { ...inspection(values), additionTicker: 0, updateTicker: 0, [madeAs]: plan.madeAs }
  await setStore('inspection', [job])
}

/** Whether the service has no job yet that was made as this one was. */
async function checkOnlineInspectionFromOfflineIDBeforeOpenFile(
  plan: LoadPlan,
  onRefused: () => unknown,
): Promise<boolean> {
  if (plan.inspectionID > 0) return true
  const [DeviceIDFromFile, id] = plan.madeAs.split('*')
  const { answer, failure } = await request<{ inspectionName?: string } | null>({
    kind: appCall,
    method: 'CheckOnlineInspectionFromOfflineID',
    params: { companyID: getLocalStore('companyID'), OfflineInspectionID: Number(id), DeviceIDFromFile },
    quiet: true,
  })
  if (failure) {
    logError('checkOnlineInspectionFromOfflineIDBeforeOpenFile', `Error: ${failure}`)
    return refuse(cordovaAppFileOpenJobError)
  }
  const name = answer.result?.inspectionName
  if (!name) return true
  refuse(fill(cordovaAppFileListCannotOpenInspection, stored(name)))
  await noteAsSent(plan, name)
  onRefused()
  return false
}

/**
 * Of its own jobs a browser knows which were sent; the app's list of files may not reflect them. A colleague's job that
 * cannot be sent is to be saved without a connection, too.
 */
async function checkWhetherToLoadTextFile(
  header: JobFileHeader,
  plan: LoadPlan,
  online: boolean,
  onRefused: () => unknown,
): Promise<boolean> {
  if (!isApp() && !(await browserAgrees(header, plan))) return false
  const mustAsk = isApp() || (online && !plan.isOwn)
  return !mustAsk || checkOnlineInspectionFromOfflineIDBeforeOpenFile(plan, onRefused)
}

/** `onRefused` runs when the service has the file's job already. */
export async function readFileFromLocalStorage(text: string, onRefused: () => unknown = () => {}): Promise<void> {
  setPageLoading()
  const sections = cutSections(text)
  const header = readIDsFromTextFile(sections)
  const plan = planFile(sections)
  if (!header || plan === 'damaged') return void refuseDamaged()
  if (plan === 'otherCompany') return void refuse(errAlert.csAlertImportJobNotYours)
  const online = await isOnline('loadLSFile Event')
  if (!online && !(await mayReplaceOpenJob())) return setPageLoaded()
  if (!(await checkWhetherToLoadTextFile(header, plan, online, onRefused))) return setPageLoaded()
  await hideModal()
  await installJob(plan)
}
