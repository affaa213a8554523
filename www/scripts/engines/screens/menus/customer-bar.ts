import { byId, html, type Markup, setMarkup } from '#base'
import { csUserRoleAll, csUserRolePAT } from '#config'
import { getLocalStore } from '#store'
import { DisplayLangCode, phrases } from '#texts'
import { isPageOffered } from '../offered-pages.ts'
import { appliancePages } from '../page-groups.ts'
import { hasRole, selectedName } from '../place.ts'

/** Characters of a line in the profile menu. */
const lineLength = 28

export const ShortenTextForProfileMenu = (text: string | null | undefined): string =>
  (text ?? '').length > lineLength ? `${text?.slice(0, lineLength)}...` : (text ?? '')

const iconLink = (mark: string, icon: string, text: string, first: boolean): Markup =>
  html`<a href="#" ${first && html`id="${mark}"`} class="${mark}"><i class="icon-${icon}"></i> ${text}</a>`

function profileMenu(ofAppliances: boolean, testsAppliances: boolean, first: boolean): Markup {
  const name = `${selectedName('forename')} ${selectedName('lastname')}`
  const lines = new Set([name, ...(['companyName', 'userDisplayName', 'phone'] as const).map(selectedName)])
  return html`<div class="dropdown-menu profile-menu">
    <div class="dropdown-menu-title">${[...lines].map((line) => html`<div>${ShortenTextForProfileMenu(line)}</div>`)}</div>
    ${ofAppliances && iconLink('changePageMA', 'user', phrases.MyProfile, first)}
    ${ofAppliances && iconLink('turboButton', 'clock', phrases.RefreshPageTurboBtn, first)}
    ${ofAppliances && testsAppliances && iconLink('changePageTG', 'list', phrases.TestGroups, first)}
    ${ofAppliances && iconLink('changePageFAQ', 'question', phrases.Help, first)}
    ${iconLink('log-out-button', 'remove', phrases.LogOut, first)}
  </div>`
}

/** Language, profile and log-out at the right end of the masthead, and once more on small screens. */
export function CreateCustomerButtonBar(): void {
  const ofAppliances = appliancePages.has(getLocalStore('sPage'))
  const testsAppliances = hasRole(csUserRolePAT, csUserRoleAll) && isPageOffered('pattestgrouptable')
  const bar = (first: boolean) => html`<div ${first && html`id="topRightBtns"`} class="customerButtonBar">
    ${ofAppliances && testsAppliances && html`<a href="#" class="changePageTG">${phrases.TestGroups}</a>`}
    <a href="#" class="btnChangeLang" title="${phrases.Language}"><i class="icon-globe"></i> ${DisplayLangCode()}</a>
    <div class="dropdown"><a href="#" class="dropdown-toggle" title="${phrases.MyProfile}" aria-haspopup="true" aria-expanded="false"><i class="icon-user"></i> ${selectedName('initials').toUpperCase()}</a>${profileMenu(ofAppliances, testsAppliances, first)}</div>
  </div>`
  for (const id of ['navCustomerButtonBar', 'navCustomerButtonBarMobile']) {
    const place = byId(id)
    if (place) setMarkup(place, bar(id === 'navCustomerButtonBar'))
  }
}
