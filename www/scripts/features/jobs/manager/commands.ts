/** What the user can do with the app's job files. */
import { html, setMarkup, stored } from '#base'
import { isOnline } from '#cloud'
import { modalIDs } from '#config'
import { canSendMail, composeMail, getAppShellPlatform } from '#platform'
import {
  ask,
  closeEmptyModal,
  displayAlertMessage,
  openAnnounced,
  openDialog,
  setPageLoaded,
  setPageLoading,
} from '#shell'
import { getLocalStore } from '#store'
import * as texts from '#texts'
import { readFileFromLocalStorage } from '../open/read-file-from-local-storage.ts'
import { sendOpenJob } from '../open/send-open-job.ts'
import { deleteFileFromDeviceP, readTextFile } from '../save/device-files.ts'
import { saveFileToAppStorageIfCordova } from '../save/write-job-file.ts'
import { backUpFile } from './back-up-file.ts'
import { getAppFilesForUIFileList } from './get-app-files-for-ui-file-list.ts'

const errAlert = texts.errAlert
const fill = texts.fill

const idIn = ({ id }: Element): string => id.split('*')[1] ?? ''
const tell = (sTitleSpn: string, sMessage: string): void => void displayAlertMessage({ sTitleSpn, sMessage })

/** A file that holds unsent work is never marked. */
export function selectFile(row: HTMLElement): void {
  for (const other of document.querySelectorAll('.app-file-link.active')) other.classList.remove('active')
  if (!row.classList.contains('alert-error')) row.classList.add('active')
}

export async function viewFile(link: HTMLElement): Promise<void> {
  const name = `${idIn(link)}.txt`
  const text = await readTextFile(name)
  if (text === undefined) return tell(errAlert.csAlertTitleSorry, errAlert.csAlertFNF)
  displayAlertMessage({
    sTitleSpn: fill(texts.cordovaViewFileModal1, name),
    sMessage: html`<button type="button" id="emailAppFile" class="btn" data-file="${name}">${texts.cordovaViewFileModal2Emailfile}</button>
      <div id="emailAppFileErrorOutput"></div><div id="appFileViewIFrame" class="file-text">${text}</div>`,
  })
}

export async function emailFile({ dataset }: HTMLElement): Promise<void> {
  const name = dataset.file ?? ''
  const place = document.getElementById('emailAppFileErrorOutput')
  if (getAppShellPlatform() !== 'ios' || (await canSendMail())) return composeMail(name, name)
  if (place) setMarkup(place, html`<p class="well bad">${texts.cordovaAppFileCannotOpenEmailClient}</p>`)
}

/** The open job goes to the service first; without that no other job takes its place. */
export async function openJobFromFile(link: HTMLElement): Promise<void> {
  // A colleague's file may hold a job whose id is that of another file here.
  const id = idIn(link.closest('tr') ?? link)
  const failed = (): void => {
    setPageLoaded()
    tell(errAlert.csAlertTitleSorry, texts.cordovaAppFileOpenJobError)
  }
  if (id === String(getLocalStore('inspectionID')))
    return tell(errAlert.csAlertTitleSorry, texts.cordovaAppFileListCannotOpenInspection3)
  setPageLoading()
  if (!(await isOnline('closeJob'))) return failed()
  const openJob = getLocalStore('inspectionName')
  if (openJob) {
    const question = fill(texts.cordovaAppFileOpenJobWarn, stored(openJob))
    if (!(await ask(texts.csChangeConfirmTitle, question))) return setPageLoaded()
    await openAnnounced()
    setPageLoading()
    if (!(await sendOpenJob('Job - close'))) return failed()
    await saveFileToAppStorageIfCordova()
  }
  const text = await readTextFile(`${id}.txt`)
  if (text === undefined) return failed()
  await readFileFromLocalStorage(text, getAppFilesForUIFileList)
}

const show = (id: string, ...lines: string[]): void => {
  const place = document.getElementById(id)
  if (place) setMarkup(place, html`${lines.map((line) => html`<p>${line}</p>`)}`)
}

const filesOf = (rows: Iterable<Element>): string[] => [...rows].map(idIn).filter((id) => id && id !== 'NA')

/** No file goes unless the copies of all have arrived. */
export async function deleteSelectedFiles(): Promise<void> {
  const ticked = [...document.querySelectorAll('.app-file-delete-checkbox:checked')]
  const ids = filesOf(ticked.flatMap((box) => box.closest('tr') ?? []))
  if (ids.length === 0) return tell(errAlert.csAlertTitleError, texts.cordovaFileDeleteNoneSelectedError)
  if (!(await ask(texts.cordovaFilesDeleteConfirmTitle, texts.cordovaFilesDeleteConfirm))) return
  setPageLoading()
  if (!(await isOnline('uploadappfiles'))) return tell(errAlert.csAlertTitleError, texts.cordovaFilesDeleteError2)
  const { deleteFilesProgress1: first, deleteFilesProgress2: second, deleteFilesProgress3: last } = texts.modalText
  await openDialog(modalIDs.deleteFiles)
  setPageLoading()
  show('deleteProgress', `1. ${first}`)
  const kept = await Promise.all(ids.map(backUpFile))
  if (kept.every(Boolean)) show('deleteProgress', `1. ${first}`, `2. ${second}`)
  const deleted = kept.every(Boolean)
    ? await Promise.allSettled(ids.map((id) => deleteFileFromDeviceP(`${id}.txt`)))
    : []
  await getAppFilesForUIFileList()
  setPageLoaded()
  if (deleted.length > 0 && deleted.every(({ status }) => status === 'fulfilled'))
    return show('deleteProgress', `1. ${first}`, `2. ${second}`, last)
  await closeEmptyModal()
  tell(errAlert.csAlertTitleError, texts.cordovaFilesDeleteError1)
}

export async function backUpAllFiles(): Promise<void> {
  setPageLoading()
  if (!(await isOnline('uploadappfiles'))) return tell(errAlert.csAlertTitleError, texts.cordovaAppAllFilesUploadFail)
  const ids = filesOf(document.querySelectorAll('#appInspFileListTableBody > tr'))
  await openDialog(modalIDs.downloadTable)
  setPageLoading()
  show('progress', texts.cordovaFileUploadStarted)
  const kept = await Promise.all(ids.map(backUpFile))
  setPageLoaded()
  if (kept.every(Boolean)) return show('progress', texts.cordovaAllFilesUploadedToCloud)
  await closeEmptyModal()
  tell(errAlert.csAlertTitleError, texts.cordovaAppAllFilesUploadFail)
}
