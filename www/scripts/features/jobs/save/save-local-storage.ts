/** Keeps the job that is about to leave the device, or asks the user whether it may go without a copy. */
import { stored, wait } from '#base'
import { ciLogMonitor } from '#config'
import { isApp } from '#platform'
import { ask, type SaveRequest, setPageLoaded, setPageLoading, told } from '#shell'
import { getLocalStore, logEntry, setStore } from '#store'
import { hasAllTables } from '#sync'
import {
  buttonText,
  csAreYouSureConfirmTitle,
  csConfirmLoseiOSData,
  csNotSavedConfirmTitle,
  csOKButton,
  csSaveConfirmTitle,
  errAlert,
  fill,
  phrases,
} from '#texts'
import type { FileKind } from '../file/create-local-storage.ts'
import { isAhead, makeTextFile } from './write-job-file.ts'

/** The download has to be under way before the page moves on, in ms. */
const downloadStart = 500

/** Browsers of iOS offer no downloads. */
export const cannotSave = (): boolean => !isApp() && /iP(ad|hone|od)/.test(navigator.userAgent)

/** A job that was just opened still brings its tables; a file without them would pass for the whole job. */
const isWholeJobHere = (): boolean => !getLocalStore('newinspection') && hasAllTables()

/** Writes the open job to a file without a question. False where it cannot be kept so. */
export const saveQuietly = async (): Promise<boolean> => !cannotSave() && isWholeJobHere() && makeTextFile('NoSync')

/** Whether the file was written; the user learns of a failure. */
async function keep(sType: string): Promise<boolean> {
  if (await makeTextFile(sType as FileKind)) return true
  await told(errAlert.csAlertTitleNoSave, phrases.JobFileNotWritten)
  return false
}

async function saveSilently({ siOSMsg, sPDMsg, sType }: SaveRequest): Promise<boolean> {
  const refusal = cannotSave() ? siOSMsg : isWholeJobHere() ? undefined : sPDMsg
  if (refusal === undefined) return keep(sType)
  await told(errAlert.csAlertTitleNoSave, refusal)
  return false
}

async function offerWithoutFile(siOSMsg: string): Promise<boolean> {
  if (!siOSMsg) return true
  const without = { bNoAsDefault: true }
  if (!(await ask(csNotSavedConfirmTitle, siOSMsg, without))) return false
  if (!(await ask(csAreYouSureConfirmTitle, csConfirmLoseiOSData, without))) return false
  logEntry('saveLocalStorage', 'User has ignored siOSMsg messages', ciLogMonitor)
  return true
}

/** The user lets go what the job holds now, and nothing that is written after the question. */
async function mayGo(asking: () => Promise<boolean>): Promise<boolean> {
  void setStore('lsDataNotSaved', false)
  const agreed = await asking()
  if (!agreed) void setStore('lsDataNotSaved', true)
  return agreed
}

/** For work that is in no file yet. True when the user goes on, with the job saved or not. */
export async function checkWhetherUserNeedsToSaveTextFile(request: Omit<SaveRequest, 'bAutoSave'>): Promise<boolean> {
  const { sOKMsg, sPDMsg, siOSMsg, sType } = request
  if (cannotSave()) return mayGo(() => offerWithoutFile(siOSMsg))
  if (!isWholeJobHere()) {
    const answers = { sButtonOK: csOKButton, sButtonFail: buttonText.csCancelButton }
    return mayGo(async () => !sPDMsg || ask(csNotSavedConfirmTitle, sPDMsg, answers))
  }
  if (isApp()) return keep(sType)
  if (sType === 'OK') return true
  if (!(await ask(csSaveConfirmTitle, sOKMsg))) {
    await told(errAlert.csAlertTitleInfo, fill(phrases.JobToSaveFirst, stored(getLocalStore('inspectionName'))))
    return false
  }
  logEntry('saveLocalStorage', 'User has saved a text file', ciLogMonitor)
  if (!(await keep(sType))) return false
  await wait(downloadStart)
  return true
}

/** True when the user goes on, with the job saved or not; false when he declines or a file could not be written. */
export async function saveLocalStorage(request: SaveRequest): Promise<boolean> {
  setPageLoading()
  try {
    if (request.bAutoSave) return await saveSilently(request)
    // Another page may have taken the mark of the last edits away. The file's header needs it, too.
    if (await isAhead(getLocalStore('inspectionID'))) void setStore('lsDataNotSaved', true)
    if (getLocalStore('lsDataNotSaved')) return await checkWhetherUserNeedsToSaveTextFile(request)
    return !isApp() || (await keep(request.sType))
  } finally {
    setPageLoaded()
  }
}
