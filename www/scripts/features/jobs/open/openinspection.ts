import { stored } from '#base'
import { isOnline } from '#cloud'
import { ciLogConnection, htmlPage, modalIDs, type PageName } from '#config'
import { isApp } from '#platform'
import { gotoPage, RefreshPage } from '#screens'
import {
  ask,
  displayConfirmMessage,
  filesAreSettled,
  hideModal,
  openAnnounced,
  openDialog,
  setPageLoaded,
  setPageLoading,
  told,
} from '#shell'
import {
  getLocalStore,
  logEntry,
  removeLocalStore,
  type SavedFile,
  savedFiles,
  setFileAside,
  setStore,
  showJob,
} from '#store'
import * as texts from '#texts'
import { cutSections } from '../file/sections.ts'
import { getTextFile, readTextFile } from '../save/device-files.ts'
import { saveLocalStorage } from '../save/save-local-storage.ts'
import { makeTextFileApp } from '../save/write-job-file.ts'
import { decideOpen, type OpenPlan, type Situation } from './decide-open.ts'
import { installJob, planFile } from './install-job.ts'
import { moveToJob } from './move-to-job.ts'
import { sendOpenJob } from './send-open-job.ts'
import { forgetApplianceChoices, jobKeys, landingPageOf, menuKeys, type OpenParams, writeKeys } from './slot.ts'

const errAlert = texts.errAlert
const fill = texts.fill

const requests = { newOfflineInsp: 'new', inspFile: 'file' } as const

/**
 * The last file of a job that this device has saved, when the service lacks work in it. An older one would take back what
 * has been corrected since: earlier releases of the app noted one for each user.
 */
function unsentFile(id: number | null): SavedFile | undefined {
  const file = savedFiles()?.findLast(({ inspectionID }) => inspectionID === id)
  return file?.jobFileHasUnsavedData ? file : undefined
}

/** One that was written before the job got its id from the service keeps its name. */
const appFile = (id: number | null): string => unsentFile(id)?.jobFileName ?? `${id}.txt`

async function situationOf({ inspection, isOnline: known }: OpenParams): Promise<Situation> {
  const wantedJob = inspection.inspectionID ?? null
  const openJob = getLocalStore('inspectionID')
  const request: Situation['request'] = inspection.jobType ? requests[inspection.jobType] : 'listed'
  const common = { isApp: isApp(), request, openJob, wantedJob }
  // The job on the device opens whatever the signal is like.
  if (wantedJob !== null && wantedJob === openJob) return { ...common, isOnline: false, hasFile: false }
  const [online, file] = await Promise.all([
    known ?? isOnline('openJob'),
    isApp() ? getTextFile(appFile(wantedJob)) : unsentFile(wantedJob),
  ])
  return { ...common, isOnline: online, hasFile: file !== undefined }
}

interface Offer {
  sOKMsg: string
  sPDMsg: string
  siOSMsg: string
}

/** What the user reads when the job that he leaves is not at the service. */
function offerFor({ isOnline, request }: Situation): Offer {
  if (isOnline)
    return {
      sOKMsg: texts.sOKMsgChangeJobNS,
      sPDMsg: texts.sPDMsgChangeJobNS,
      siOSMsg: texts.siOSMsgChangeJobNS,
    }
  return request === 'new'
    ? { sOKMsg: texts.sOKMsgNewJob, sPDMsg: texts.sPDMsgNewJob, siOSMsg: texts.siOSMsgNewJob }
    : { sOKMsg: texts.sOKMsgOfflineJob, sPDMsg: texts.sPDMsgOfflineJob, siOSMsg: texts.siOSMsgOfflineJob }
}

/** False: the job stays open, and the user has decided or read why. */
async function secure(how: NonNullable<OpenPlan['secure']>, situation: Situation, next: unknown): Promise<boolean> {
  const sent = how === 'send' && (await sendOpenJob('Job - move to'))
  if (isApp()) {
    const written = await makeTextFileApp()
    if (!sent && !written) await told(errAlert.csAlertTitleNoSave, texts.phrases.JobFileNotWritten)
    return sent || written
  }
  if (sent) return true
  const names = [stored(getLocalStore('inspectionName')), stored(next)]
  const { sOKMsg, sPDMsg, siOSMsg } = offerFor(situation)
  return saveLocalStorage({
    sOKMsg: fill(sOKMsg, ...names),
    sPDMsg: fill(sPDMsg, ...names),
    siOSMsg: fill(siOSMsg, ...names),
    bAddToSavedDataList: true,
    bAutoSave: false,
    sType: how === 'send' ? 'NoSync' : 'Offline',
  })
}

/** The user picks a job file; it is loaded when he has. */
async function openOfflineinspection(iInspection: number | null): Promise<void> {
  logEntry('openinspection', `Open offline inspection | Current inspection: ${iInspection}`, ciLogConnection)
  await openDialog(modalIDs.importLocalJob)
}

async function refuse(): Promise<void> {
  const text = isApp()
    ? errAlert.csAlertOfflineJobCordova
    : fill(errAlert.csAlertNoConnNoJob, stored(getLocalStore('inspectionName')))
  await told(errAlert.csAlertTitleNoConn, text)
  await RefreshPage()
}

/** Loads the app's own file of a job. False when it is damaged; the open job then stays. */
async function readFileFromAndroidStorage(text: string): Promise<boolean> {
  const plan = planFile(cutSections(text))
  if (typeof plan !== 'object') return false
  await installJob(plan)
  return true
}

type Step = (openParams: OpenParams, sPage: PageName) => unknown

const steps: Record<Exclude<OpenPlan['next'], 'refuse'>, Step> = {
  async enter({ inspection }, sPage) {
    // Another page may have gone elsewhere in it since.
    showJob(true)
    // Its type may have been changed from the list, and its only circuit with it.
    const hasNewType = getLocalStore('filterID') !== Number(inspection.filterID)
    await writeKeys(hasNewType ? jobKeys(inspection) : menuKeys(inspection))
    logEntry('openinspection', `Open same inspection | inspection: ${inspection.inspectionID}`, ciLogConnection)
    await gotoPage(sPage)
  },
  switch: moveToJob,
  async load(openParams, sPage) {
    const text = await readTextFile(appFile(openParams.inspection.inspectionID ?? null))
    if (text && (await readFileFromAndroidStorage(text))) return
    // A damaged file costs what only it held; the service has the rest.
    if (await isOnline('openJob')) await moveToJob(openParams, sPage)
    else await refuse()
  },
  pick: () =>
    isApp() ? gotoPage(htmlPage.csAppFileStorageManager) : openOfflineinspection(getLocalStore('inspectionID')),
  async offerFile({ inspection }) {
    const id = inspection.inspectionID ?? null
    const question = texts.csOfflineSavedJobListHeader + texts.csOfflineSavedJobChoice
    const text = fill(question, stored(inspection.inspectionName), unsentFile(id)?.jobFileName)
    if (await ask(texts.csOpenJobConfirmTitle, text)) await openOfflineinspection(id)
  },
  offerFileOrCloud(openParams, sPage) {
    const { inspectionID: id = null, inspectionName } = openParams.inspection
    const question = texts.csSavedJobListHeader + texts.csSavedJobChoice
    const text = fill(question, stored(inspectionName), unsentFile(id)?.jobFileName)
    // Closed without an answer it opens neither.
    displayConfirmMessage({
      sTitleSpn: texts.csOpenJobConfirmTitle,
      sMessage: text,
      sButtonOK: texts.csOfflineButton,
      sButtonFail: texts.csCloudButton,
      sOKConfirmFunction: () => void openOfflineinspection(id),
      sFailFunction: () => {
        setFileAside(id, true)
        void moveToJob(openParams, sPage)
      },
    })
  },
}

/** Opens a job from a list, a new one, or one from a file. The job on the device is secured first. */
export async function openinspection(openParams: OpenParams): Promise<void> {
  const { inspection } = openParams
  forgetApplianceChoices()
  void setStore('includeColVals', [])
  removeLocalStore('doNotDisplayKZRouput')
  const sPage = landingPageOf(inspection.filterID)
  if (!sPage && inspection.jobType !== 'inspFile') return setPageLoaded()
  await hideModal()
  setPageLoading()
  const situation = await situationOf(openParams)
  const { secure: how, next } = decideOpen(situation)
  if (next === 'refuse') return refuse()
  if (how) {
    await openAnnounced()
    setPageLoading()
  }
  if (how && !(await filesAreSettled())) return RefreshPage()
  if (how && !(await secure(how, situation, inspection.inspectionName))) return RefreshPage()
  await steps[next](openParams, sPage ?? htmlPage.csGeneral)
}
