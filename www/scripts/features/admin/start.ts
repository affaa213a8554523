/*
 * Starts whichever administration document is open. The document's name picks a page description;
 * its sections are drawn into the side menu and the frame, and its event rows are registered. Its
 * data is loaded during page setup, and again when the connection returns if something was
 * missing. Without a known page or a token the user goes to the login, and with the wrong role to
 * the main page.
 */
import { byId, html, on, setMarkup } from '#base'
import { findBlock, setPageSetup } from '#content'
import { mayOpenPage, pageCodes } from '#screens'
import { checkForHelpPopupOnBlockLoad, documentName, openDocument, startPage, told } from '#shell'
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { errAlert, phrases } from '#texts'
import { companyPage } from './company/page.ts'
import { groupPage } from './group/page.ts'
import type { AdminPage, Section } from './page.ts'
import { supportPage } from './support/page.ts'

/**
 * Functions rather than finished pages, so that only the page of the open document is built.
 */
const pages: Readonly<Record<string, () => AdminPage>> = {
  companyAdmin: companyPage,
  groupAdmin: groupPage,
  korrantAdmin: supportPage,
}

/** All sections stand in the document; the frame shows the current one. */
function draw(sections: readonly Section[]): void {
  const [menu, holder] = [byId('general-list-accordion'), byId('JsPlaceHolder')]
  if (!menu || !holder) return
  const entries = sections.map(
    ([block, name]) =>
      html`<li><a href="#" id="adm*${block}*${name}" class="admin-menu adm${block} slide-out-menu">${name}</a></li>`,
  )
  setMarkup(menu, html`${entries}`)
  const contents = sections.map(
    ([block, , content]) => html`<section id="adm${block}" class="hide">${content}</section>`,
  )
  holder.insertAdjacentHTML('beforeend', `${html`${contents}`}`)
}

/** Another page may have asked for a section. Its wish holds once. */
function checkAdminPageBlockToFocus(): void {
  // Must run before `currentBlock` is read during setup, otherwise the section asked for would not
  // be the one looked up.
  const block = getLocalStore('moveToBlockOnAdminPageLoad')
  if (block) setStore('currentBlock', block)
  removeLocalStore('moveToBlockOnAdminPageLoad')
}

/** Starts one of the three administration documents for a user whose role allows it. */
export async function startAdministration(): Promise<void> {
  const page = pages[documentName()]?.()
  if (!page || !getLocalStore('authToken')) return openDocument('login')
  if (!mayOpenPage(page.code)) {
    await told(errAlert.csAlertTitleSorry, phrases.PageNeedsAnotherRole)
    return openDocument('users/main')
  }
  draw(page.sections)
  // `on` hands over the event first and the element second, while `act` takes them the other way
  // round.
  for (const [type, selector, act] of page.events) on(type, selector, (event, element) => void act(element, event))

  // True until a first attempt has failed, so an early `online` event starts nothing. A page
  // without `fill` counts as filled.
  let isFilled = true
  const fill = async (): Promise<void> => {
    isFilled = (await page.fill?.()) ?? true
  }
  window.addEventListener('online', () => void (isFilled || fill()))
  setPageSetup({
    [pageCodes[page.code].page]: () => {
      checkAdminPageBlockToFocus()
      void fill()
      const block = findBlock(getLocalStore('currentBlock') ?? -1)
      if (block) checkForHelpPopupOnBlockLoad(block)
    },
  })
  await startPage()
}
