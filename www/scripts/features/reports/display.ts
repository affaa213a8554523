/** The finished report: in the preview page where there is room and a viewer for it, else behind a button. */
import { html, type Markup, raw, showById, writeById } from '#base'
import { inspectionlessReports, reportAddress } from '#config'
import { isApp, isEdge, openOutside, whichDevice } from '#platform'
import { closeEmptyModal, showAlert } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { buttonText, csReportView, phrases } from '#texts'
import { mailLink } from './mail.ts'
import { showOptions } from './options.ts'
import type { Run } from './run/sections.ts'

const viewer = '#toolbar=1&navpanes=1&scrollbar=1&zoom=scale'

/** The report that the buttons on screen stand for. */
let shown: { title: string; address: string; pdfName: string; iInspection: number | null } | undefined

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

/** Mobile viewers take the document as an object, and say so when they cannot show it. */
const embeds = (): boolean => isApp() || whichDevice() === 'android'

function drawInPage(title: string, address: string, mail: Markup | false): void {
  const source = address + viewer
  if (embeds()) {
    writeById(
      'reportSection',
      html`<object class="embedPDF" type="application/pdf" data="${source}"><p>${phrases.NoPDFInPage}</p></object>`,
    )
    return
  }
  if (mail) document.querySelector('#btnDivTopPrevRep input')?.insertAdjacentHTML('afterend', mail.toString())
  writeById('reportSection', html`<iframe class="embedPDF" title="${title}" src="${source}&embedded=true"></iframe>`)
  // Its viewer has no buttons.
  if (isEdge())
    showHint(
      html`<a href="#" class="pdf-usr-info" title="${buttonText.close}">×</a><br><p>${phrases.RightClickOnPDF}</p>`,
    )
}

function showHint(hint?: Markup): void {
  writeById('pdfUsrInformation', hint ?? '')
  document.getElementById('pdfUsrInformation')?.classList.toggle('pdfUsrInformation', hint !== undefined)
}

export const closeHint = (): void => showHint()

export async function showReport(
  { dialog, definition, pvwParams }: Run,
  pdfName: string,
  inPage: boolean,
): Promise<void> {
  const { reportTitle: title, reportTypeID } = definition
  const address = new URL(reportAddress(pdfName), location.href).href
  shown = { title, address, pdfName, iInspection: pvwParams.iInspection }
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
  drawInPage(title, address, mail)
}

export async function viewReport(): Promise<void> {
  if (shown) await openOutside(shown.address, shown.pdfName)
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
