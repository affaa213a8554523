import { html, setMarkup } from '#base'
import { getLocalStore, setStore } from '#store'
import { buttonText, csOKButton, phrases } from '#texts'
import { cleanMarkup } from '../dialogs/clean-markup.ts'
import { isShown } from '../dialogs/dialog.ts'
import { hideModal, modal, showModal } from '../dialogs/modal.ts'
import { getCookieVal, keepYes } from '../frame/cookies.ts'
import { type Step, tours } from './tours.ts'

const element = (id: string): HTMLElement | null => document.getElementById(id)
const viewed = (): string[] => getLocalStore('viewedPopups') ?? []

/** With every login each tip may show again. */
export const clearPopupsViewed = (): void => void setStore('viewedPopups', [])

/** A tip shows once after each login, until its user has had enough of it. */
const isWanted = (id: string): boolean => getCookieVal(id) === '' && !viewed().includes(id)

interface Carrier {
  displayHelpPopuponLoaded?: string | undefined
}

/** Shows the tip of the page or block that was entered, unless a dialog is in its place. */
export function checkForHelpPopup({ displayHelpPopuponLoaded: id }: Carrier): void {
  if (id && !isShown(modal())) generateHelpPopup(id)
}

export function generateHelpPopup(id: string): void {
  const tour = tours[id]?.()
  if (!tour || !isWanted(id)) return
  void setStore('viewedPopups', [...viewed(), id])
  const dialog = place()
  const many = tour.steps.length > 1
  const parts = {
    helpPopupTitle: html`${tour.title}`,
    modalHelpMessage: html`${tour.steps.map(section)}`,
    helpPopupsIcons: html`${many && tour.steps.map((_, i) => html`<span class="help-popup-section-icon ${i === 0 && 'i-active'}"></span>`)}`,
    helpPopupsBtnsNextPrvContainer: html`${
      many &&
      html`<button type="button" class="btn help-popup-previous">${buttonText.previous}</button>
        <button type="button" class="btn help-popup-next">${buttonText.next}</button>`
    }`,
    dismissHelpPopupCont: html`<label class="choice"><input type="checkbox" class="dismiss-help-popup" id="${id}"> <span>${phrases.DoNotShowThisTipAgain}</span></label>`,
  }
  for (const [part, content] of Object.entries(parts)) setMarkup(element(part) as HTMLElement, content)
  showModal(dialog, 'dismissHelpPopupBtn')
}

/** With the menus at the foot and lists folded each step looks different. */
const onSmallScreens = (picture: string): string => picture.replace('.png', '-phone.png')

const section = (
  { text, picture, caption }: Step,
  i: number,
) => html`<div class="help-popup-section ${i > 0 && 'hide'}">
  <p>${cleanMarkup(text)}</p>${picture && html`<picture><source media="(max-width: 1023px)" srcset="${onSmallScreens(picture)}"><img src="${picture}" alt="${caption}" width="448" height="176"></picture>`}</div>`

function place(): HTMLElement {
  const standing = element('help-popup-modal')
  if (standing) return standing
  const markup = html`<div id="help-popup-modal" class="dialog" role="dialog" aria-modal="true" aria-labelledby="helpPopupTitle" tabindex="-1" hidden>
    <div>
      <div class="modal-head"><h3><i class="icon-question"></i> <span id="helpPopupTitle"></span></h3></div>
      <div id="modalHelpMessage" aria-live="polite"></div>
      <div class="help-popup-steps"><div id="helpPopupsIcons"></div><div id="helpPopupsBtnsNextPrvContainer"></div></div>
      <div id="dismissHelpPopupCont"></div>
      <div class="modal-buttons"><button type="button" id="dismissHelpPopupBtn" class="btn btn-blue">${csOKButton}</button></div>
    </div></div>`
  document.body.insertAdjacentHTML('beforeend', `${markup}`)
  return element('help-popup-modal') as HTMLElement
}

/** One step on or back; after the last comes the first. */
export function moveHelpPopup(by: 1 | -1): void {
  const sections = [...document.querySelectorAll('.help-popup-section')]
  const icons = document.querySelectorAll('.help-popup-section-icon')
  const now = sections.findIndex((each) => !each.classList.contains('hide'))
  if (now < 0) return
  const next = (now + by + sections.length) % sections.length
  for (const [i, each] of sections.entries()) each.classList.toggle('hide', i !== next)
  for (const [i, icon] of icons.entries()) icon.classList.toggle('i-active', i === next)
}

export function dismissHelpPopup(): void {
  const box = document.querySelector<HTMLInputElement>('.dismiss-help-popup')
  if (box?.checked && box.id) keepYes(box.id)
  void hideModal(element('help-popup-modal'))
}
