import { html, type Markup } from '#base'
import { getLocalStore } from '#store'
import { tabHeaders } from '#texts'

/** Where a tab leads: its link's id names a page and a block. */
interface Tab {
  id: string
  name: string
  marks?: string
}

/** A tab of a menu of boards. The one with the caret opens the list of the job's boards. */
export function createTab(activePage: string, caretPage: string, { id, name, marks = '' }: Tab): Markup {
  const page = getLocalStore('sPage')
  const state = page === activePage ? 'active' : page === caretPage ? 'caret-active' : ''
  const isCaret = name === tabHeaders.csCaret
  return html`<li class="${marks} ${state}"><a href="#" id="${id}">${isCaret ? html`<span class="caret dark"></span>` : name}</a>${
    isCaret && html`<ul class="dropdown-menu" role="menu"><li id="ddlboardNav"></li></ul>`
  }</li>`
}
