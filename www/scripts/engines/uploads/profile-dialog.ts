/** The dialog that asks for a missing signature and logos before a report. */
import { html, setMarkup } from '#base'
import { modalText } from '#texts'

export const errorLineBeside = (control: Element): Element | null =>
  control.closest('#empty-modal')?.querySelector('#editProfileError') ?? null

export const isInProfileDialog = (control: Element): boolean => errorLineBeside(control) !== null

const summary: Readonly<Record<string, { cell: string; picture: string; note?: string }>> = {
  logos: { cell: 'editProfileLogoImgContainer', picture: 'editProfileModalPersonSummaryLogoFile' },
  accreditation: { cell: 'editProfileRegImgContainer', picture: 'editProfileModalPersonSummaryRegFile' },
  signatures: {
    cell: 'editProfileSigImgContainer',
    picture: 'editProfileModalPersonSummarySignature',
    note: 'editProfileSignatureNotAdded',
  },
}

/** The dialog's summary says what the report will carry. No address: the picture was removed. */
export function showInSummary(container: string, address: string | undefined, name: string): void {
  const place = summary[container]
  if (!place) return
  const missing = html`${modalText.editProfileNotAdded}`
  const [cell, note] = [place.cell, place.note].map((id) => id && document.getElementById(id))
  if (cell)
    setMarkup(
      cell,
      address ? html`<img id="${place.picture}" class="modal-size-img" src="${address}" alt="${name}">` : missing,
    )
  if (note) setMarkup(note, address ? html`` : missing)
}
