/** The app's screen of job files: which are on the device, and whether their work has reached the service. */
import { decodeHTML, html, type Markup, parseLowerCase, setMarkup, sort_by, twoDigits } from '#base'
import { csUserRoleViewerOnly, inspStatus } from '#config'
import { isApp } from '#platform'
import type { Inspection } from '#records'
import { getIDBStoreInclEmptyP, getLocalStore, trace } from '#store'
import { sortRows } from '#tables'
import * as texts from '#texts'
import { namesInFiles } from '../open/offline-ids.ts'
import { getAppFileDetailsP, getListOfFilesFromAppFileSystem, type JobFileDetails } from '../save/device-files.ts'
import { type FileState, fileID, fileState, type Known } from './file-state.ts'

const marks: Readonly<Record<FileState, () => Markup>> = {
  open: () => html`${texts.cordovaAppFileListCurrentOpenJob}`,
  sent: () => html`<b class="alert-success">✓</b>`,
  unsent: () => html`<b>X</b>`,
  unknown: () => html`<b>?</b>`,
}

/** Tue Dec 05 2023 09:05:00 */
const changeTime = (date: Date): string =>
  `${date.toDateString()} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')}`

/** Size and time. */
const hiddenOnPhones = [2, 3]

/** The list starts in the order of the files' names, and can be put in that of the jobs'. */
function head(title: string, column: number): Markup {
  if (column === 0) return html`<th><button type="button" class="sort-app-files">${title}</button></th>`
  if (column === 1) return html`<th class="headerSortUp" aria-sort="ascending">${title}</th>`
  return html`<th class="${hiddenOnPhones.includes(column) && 'mobile-hide'}">${title}</th>`
}

export function sortByJobName(button: Element): void {
  const element = button.closest('table')
  const descending = button.closest('th')?.ariaSort === 'ascending'
  if (element) sortRows({ element, sorting: { column: 0, descending } })
}

const kilobytes = ({ size }: JobFileDetails): number => Math.round(size / 1024)

function row(file: JobFileDetails, known: Known, isViewer: boolean): Markup {
  const [id, state] = [fileID(file.name), fileState(file, known)]
  const name = decodeHTML(file.inspectionName) || file.name
  return html`<tr id="fileLink*${id}" class="app-file-link${state === 'unsent' && ' alert-error'}">
    <td>${isViewer ? name : html`<a href="#" id="inspection*${file.inspectionID}" class="appfile-inspection-link detailLink">${name}</a>`}</td>
    <td><a href="#" id="fileDetailsLink*${id}" class="app-file-linktofile">${file.name}</a></td>
    <td class="num mobile-hide">${kilobytes(file)}</td>
    <td class="mobile-hide">${changeTime(file.lastModifiedDate)}</td>
    <td>${marks[state]()}</td>
    <td>${state === 'sent' && html`<input type="checkbox" class="app-file-delete-checkbox" aria-label="${texts.csDelete} ${file.name}">`}</td>
  </tr>`
}

/** An emptied device may still hold what another company's user has not sent. */
async function ownFiles(): Promise<JobFileDetails[]> {
  const files = await Promise.all((await getListOfFilesFromAppFileSystem()).map(getAppFileDetailsP))
  return files.filter(({ companyID }) => companyID === undefined || companyID === String(getLocalStore('companyID')))
}

async function table(files: JobFileDetails[]): Promise<Markup> {
  const jobs = await getIDBStoreInclEmptyP('inspection').catch((): Inspection[] => [])
  const known = {
    openJob: getLocalStore('inspectionID'),
    deletedJobs: jobs
      .filter(({ inspectionStatus }) => inspectionStatus === inspStatus.csDeletedinspection)
      .flatMap(namesInFiles),
  }
  const isViewer = (getLocalStore('userRoles') ?? []).includes(csUserRoleViewerOnly)
  files.sort(sort_by('name', false, parseLowerCase))
  // A thousand, not 1,024: the figure is the one that the device's own settings show.
  const total = files.reduce((sum, file) => sum + kilobytes(file), 0) / 1000
  return html`<div id="appInspFileListTableWrapper" class="sticky-table-header">
      <table id="appInspFileListTable" class="table plain-table full-width-table">
        <thead><tr>${texts.cordovaFileListTableHeaders.map(head)}</tr></thead>
        <tbody id="appInspFileListTableBody">${files.map((file) => row(file, known, isViewer))}</tbody>
      </table></div>
    <p id="totalFileMemoryUseage">${texts.cordovaTotalFileSize}${total.toFixed(2)}${texts.cordovaFileSizeUnitMB}</p>`
}

const getControlsForUIFileList = (): Markup =>
  html`<div class="controls"><button type="button" id="appDeleteFilesBtn" class="btn">${texts.cordovaFilesDelete}</button>
    <button type="button" id="appSendAllToCloudBtn" class="btn">${texts.cordovaSendAllToCloud}</button></div>`

export async function getAppFilesForUIFileList(): Promise<void> {
  if (!isApp()) return
  const files = await ownFiles().catch((error) => trace('getAppFilesForUIFileList', String(error)))
  const content = files?.length === 0 ? html`<p>${texts.cordovaFileListNone}</p>` : files && (await table(files))
  const section = document.getElementById('appFileStorageManagerSection')
  if (!section) return
  setMarkup(
    section,
    html`<h4>${texts.cordovaFileSection}</h4><p><b>${texts.cordovaFileSectionLabel}</b></p>${
      files?.length !== 0 && html`<p>${texts.cordovaAppFileOpenJobAlertNotSynced}</p>`
    }${content ?? ''}${getControlsForUIFileList()}`,
  )
}
