import { byId, html, type Markup, setMarkup } from '#base'
import { blockID, htmlPage } from '#config'
import { findBlock, findPage, type JobTypeEntry, type PageEntry } from '#content'
import { generateHowToPageVideoListHTML } from '#shell'
import { getLocalStore } from '#store'
import { buttonText, csPin, csUnpin, htmlWords, phrases } from '#texts'
import { isShown } from '../block-order.ts'
import { keptJobParts } from '../moves/job-parts.ts'
import { isApplianceJob, openJobType } from '../place.ts'
import { markApplianceMenu } from './appliance-footer.ts'

/** Caption of a block for a job type. */
export function menuTitle(block: number, jobType: number): string {
  const { blockTitle = [], altFilterBlockTitle = [] } = findBlock(block) ?? {}
  return altFilterBlockTitle.findLast(({ filterID }) => filterID === jobType)?.altBlockTitle ?? blockTitle[0] ?? ''
}

function jobEntries({ filterID, blockNavOrder }: JobTypeEntry): Markup {
  const entries = blockNavOrder.map(({ blockID: block }) => {
    const title = menuTitle(block, filterID)
    const highlight = findBlock(block)?.blockTitleHighlight && 'general-menu-text-highlight'
    return html`<li><a href="#" id="Gen*${block}*${title}" class="general-menu gen${block} slide-out-menu ${highlight}">${title}</a></li>`
  })
  return html`<ul id="general-list-accordion" class="accordion stickymenu">${entries}<li><a href="#" class="closeJob general-menu-text-highlight">${buttonText.closeJob}</a></li></ul>`
}

/** Side menu of the pages outside a job: the how-to page lists its videos, the others have none. */
export const addStaticMenuItems = ({ sPage }: PageEntry): Markup =>
  sPage === htmlPage.csHelp ? generateHowToPageVideoListHTML() : html``

const frame = (list: Markup): Markup => html`<nav id="menuDiv" aria-label="${htmlWords.Sections}">
  <div id="menuDivButtonsContainer">
    <button type="button" id="mobileHideNav" class="icon-btn" title="${phrases.Close}"><i class="icon-remove"></i></button>
    <a href="#" id="menuPinLink" class="menu-pin-link"></a>
  </div>${list}</nav>
  <button type="button" id="mobileShowNav" class="dock-btn" title="${phrases.ShowMenu}" aria-controls="menuDiv" aria-expanded="false"><i class="icon-list"></i><span>${htmlWords.Sections}</span></button>`

/** Entries of sections that this job does without stay in the list, so that the forms can show them again. */
function showJobParts(jobType: JobTypeEntry): void {
  const job = keptJobParts()
  for (const entry of jobType.blockNavOrder)
    for (const item of document.querySelectorAll(`.slide-out-menu.gen${entry.blockID}`))
      item.classList.toggle('hide', !isShown(entry, job))
}

let drawn = ''

/** The sections of the open job in the order of filling in, or the page's own list. */
export function createMenuDiv(): void {
  const menu = byId('sideMenuDiv')
  const page = returnMenuPage()
  // The administration documents bring their own.
  if (menu && !menu.querySelector('.admin-menu')) {
    byId('formDiv')?.classList.toggle('formDiv-100width', !page)
    menu.classList.toggle('hide', !page)
    if (page) drawMenu(menu, page)
    else menu.replaceChildren()
  }
  if (isApplianceJob()) markApplianceMenu()
}

function returnMenuPage(): PageEntry | undefined {
  const page = findPage(getLocalStore('sPage') ?? '')
  return page?.bDisplaySideMenu ? page : undefined
}

function drawMenu(menu: HTMLElement, page: PageEntry): void {
  const jobType = page.sPage === htmlPage.csHelp ? undefined : openJobType()
  const markup = frame(jobType ? jobEntries(jobType) : addStaticMenuItems(page))
  // The same list keeps its place and the focus.
  if (`${markup}` !== drawn || !menu.firstElementChild) setMarkup(menu, markup)
  drawn = `${markup}`
  if (jobType) showJobParts(jobType)
  const pin = byId('menuPinLink')
  if (pin) pin.textContent = menu.classList.contains('unpin-sidemenu') ? csPin : csUnpin
  setMenuHighlight()
}

/** Pages whose block is reached through a list that stands in the menu in its place. */
const listBehind: Readonly<Record<string, number>> = {
  [htmlPage.csBoard]: blockID.iBoardList,
  [htmlPage.csTestResults]: blockID.iAssetTable,
  [htmlPage.csTest]: blockID.iAssetTable,
}

/** A further supply stands behind the entry of the main one. */
const entryOf = (block: number | null): number | null =>
  openJobType()?.blockNavOrder.find(({ altBlockID }) => altBlockID === block)?.blockID ?? block

export function setMenuHighlight(): void {
  const current = listBehind[getLocalStore('sPage') ?? ''] ?? entryOf(getLocalStore('currentBlock'))
  for (const item of document.querySelectorAll('.general-menu')) {
    const active = item.classList.contains(`gen${current}`)
    item.classList.toggle('active', active)
    if (active) item.setAttribute('aria-current', 'page')
    else item.removeAttribute('aria-current')
  }
}

/** The side menu is the one menu of a job: it is drawn anew when the job gets its first charging point. */
export const CreateboardNavMenu = (): void => {
  if (openJobType()) createMenuDiv()
}
