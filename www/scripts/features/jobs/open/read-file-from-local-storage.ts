/** Opens a job from a file that the user picked. Whatever is wrong with the file, the open job stays. */
import { html, raw, stored } from '#base'
import { appCall, isOnline, request } from '#cloud'
import { inspStatus } from '#config'
import { isApp } from '#platform'
import { inspection } from '#records'
import { ask, displayAlertMessage, hideModal, setPageLoaded, setPageLoading } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, logError, savedFiles, setStore } from '#store'
import {
  cordovaAppFileListCannotOpenInspection,
  cordovaAppFileOpenJobError,
  csOfflineSavedJobDoNotOpen,
  csOpenJobConfirmTitle,
  csSavedJobChoiceOffline,
  errAlert,
  fill,
  siOSMsgCloseJobNS,
  sOKMsgCloseJobNS,
  sPDMsgCloseJobNS,
} from '#texts'
import { type JobFileHeader, readIDsFromTextFile } from '../file/header.ts'
import { fileDate, fileTime } from '../file/names.ts'
import { cutSections } from '../file/sections.ts'
import { checkWhetherUserNeedsToSaveTextFile } from '../save/save-local-storage.ts'
import { checkFile } from './check-file.ts'
import { installJob, planFile } from './install-job.ts'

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

/** A job that got an id from the service stays on the device under its old one, as deleted and with nothing to send. */
async function hasNewID(id: number): Promise<boolean> {
  if (!(id < 0)) return false
  const job = await getIDBStoreFromPrimaryKeyP('inspection', id)
  return job?.inspectionStatus === inspStatus.csDeletedinspection && job.updateTicker === 0
}

async function browserAgrees(header: JobFileHeader): Promise<boolean> {
  const isSent = await hasNewID(Number.parseInt(header.inspectionID, 10))
  const { verdict, file } = checkFile(header, savedFiles() ?? [], isSent)
  if (verdict === 'load') return true
  const job = stored(header.inspectionName)
  const name = file ? html`${file.jobFileName}` : job
  if (verdict === 'alreadySent') return refuse(fill(csOfflineSavedJobDoNotOpen, name, job))
  const time = fileTime(header.dDate).replace('-', ':')
  return ask(csOpenJobConfirmTitle, fill(csSavedJobChoiceOffline, name, fileDate(header.dDate), time))
}

/** The service holds the job under an id of its own; the list of files then shows this one as sent. */
async function noteAsSent(header: JobFileHeader, inspectionID: number, inspectionName: string): Promise<void> {
  if (await getIDBStoreFromPrimaryKeyP('inspection', inspectionID)) return
  const job = inspection({ inspectionID, inspectionName, inspectionStatus: 'D', deviceID: header.deviceID })
  await setStore('inspection', [{ ...job, additionTicker: 0, updateTicker: 0 }])
}

async function checkOnlineInspectionFromOfflineIDBeforeOpenFile(
  header: JobFileHeader,
  onRefused: () => unknown,
): Promise<boolean> {
  const id = Number.parseInt(header.inspectionID, 10)
  if (!(id < 0)) return true
  const { answer, failure } = await request<{ inspectionName?: string } | null>({
    kind: appCall,
    method: 'CheckOnlineInspectionFromOfflineID',
    params: {
      companyID: getLocalStore('companyID'),
      OfflineInspectionID: id,
      DeviceIDFromFile: header.deviceID,
    },
    quiet: true,
  })
  if (failure) {
    logError('checkOnlineInspectionFromOfflineIDBeforeOpenFile', `Error: ${failure}`)
    return refuse(cordovaAppFileOpenJobError)
  }
  const name = answer.result?.inspectionName
  if (!name) return true
  refuse(fill(cordovaAppFileListCannotOpenInspection, stored(name)))
  await noteAsSent(header, id, name)
  onRefused()
  return false
}

/** The app's list of files may not reflect them: there the service knows. */
const checkWhetherToLoadTextFile = (header: JobFileHeader, onRefused: () => unknown): Promise<boolean> =>
  isApp() ? checkOnlineInspectionFromOfflineIDBeforeOpenFile(header, onRefused) : browserAgrees(header)

/** `onRefused` runs when the service has the file's job already. */
export async function readFileFromLocalStorage(text: string, onRefused: () => unknown = () => {}): Promise<void> {
  setPageLoading()
  const sections = cutSections(text)
  const header = readIDsFromTextFile(sections)
  const plan = planFile(sections)
  if (!header || plan === 'damaged') return void refuseDamaged()
  if (plan === 'otherCompany') return void refuse(errAlert.csAlertImportJobNotYours)
  if (!(await isOnline('loadLSFile Event')) && !(await mayReplaceOpenJob())) return setPageLoaded()
  if (!(await checkWhetherToLoadTextFile(header, onRefused))) return setPageLoaded()
  await hideModal()
  await installJob(plan)
}
