/** The finished report: in the preview page where there is room and a viewer for it, else behind a button. */
import { html, type Markup, raw, showById, writeById } from '#base'
import { inspectionlessReports, reportAddress } from '#config'
import { openOutside } from '#platform'
import { closeEmptyModal, showAlert } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { csReportView, phrases } from '#texts'
import { mailLink } from './mail.ts'
import { showOptions } from './options.ts'
import type { Run } from './run/sections.ts'

const viewer = '#toolbar=1&navpanes=1&scrollbar=1&zoom=scale&embedded=true'

/** The report that the buttons on screen stand for. */
let shown: { title: string; address: string; iInspection: number | null } | undefined

const getPrintReportButton = (type: number): Markup | false =>
  inspectionlessReports.every(({ reportTypeID }) => reportTypeID !== type) &&
  html`<button type="button" id="sendPDF" class="btn">${phrases.SendAsEmail}</button>`

/** An earlier report must not pass for the outcome of the next one. */
export function clearReport(): void {
  document.querySelector('#btnDivTopPrevRep #sendPDF')?.remove()
  document.getElementById('reportSection')?.replaceChildren()
  showById('revealOptions', false)
  showOptions(true)
}

export async function showReport(
  { dialog, definition, pvwParams }: Run,
  pdfName: string,
  inPage: boolean,
): Promise<void> {
  const { reportTitle: title, reportTypeID } = definition
  const address = new URL(reportAddress(pdfName), location.href).href
  shown = { title, address, iInspection: pvwParams.iInspection }
  const mail = getPrintReportButton(reportTypeID)
  // What lacks a section may be looked at, but is not offered for sending.
  if (!dialog.isComplete)
    return dialog.end(html`<div class="report-ready"><p class="well bad">${phrases.ReportIncomplete}</p>
      <button type="button" id="viewPDF" class="btn">${phrases.ViewIncompleteReport}</button></div>`)
  // The service's remarks stand in the dialog, which therefore stays.
  if (!inPage || dialog.hasRemarks) {
    dialog.end(raw(csReportView))
    const view = document.getElementById('viewPDF')
    if (mail) view?.insertAdjacentHTML('afterend', mail.toString())
    return view?.focus()
  }
  await closeEmptyModal()
  showById('revealOptions', true)
  showOptions(false)
  if (mail) document.querySelector('#btnDivTopPrevRep input')?.insertAdjacentHTML('afterend', mail.toString())
  writeById('reportSection', html`<iframe class="embedPDF" title="${title}" src="${address}${viewer}"></iframe>`)
}

export async function viewReport(): Promise<void> {
  if (shown) await openOutside(shown.address)
}

export async function sendEmailButtonFunction(): Promise<void> {
  if (!shown) return
  const { title, address, iInspection } = shown
  const job = await getIDBStoreFromPrimaryKeyP('inspection', iInspection).catch(() => undefined)
  location.assign(mailLink({ title, address, job, companyName: getLocalStore('companyName') }))
}

export function displayOfflineMessage(): void {
  showAlert({ sTitleSpn: phrases.WorkingOffline, sMessage: phrases.ItAppearsYouAreWorkingOf })
}
