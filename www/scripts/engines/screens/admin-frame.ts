import { byId } from '#base'
import { blockID, csUserRoleUserAdmin, csUserRoleWebmaster, htmlPage } from '#config'
import { findBlock } from '#content'
import { showCompanyColour } from '#shell'
import { getLocalStore } from '#store'
import { hideElementsOnLocalDBCount } from './profile/large-address-book.ts'

/** Sections that the operator's webmaster sees and his user administrators do not. */
const ofWebmaster = [blockID.iDeleteUser, blockID.iCompanyDelete, blockID.iRoleManager, blockID.iUserHistory]

/** Of several roles the later one in the list decides. */
export function ShowHideMenuItems(): void {
  if (getLocalStore('sPage') !== htmlPage.csKorrantAdmin) return
  const role = (getLocalStore('userRoles') ?? []).findLast(
    (held) => held === csUserRoleWebmaster || held === csUserRoleUserAdmin,
  )
  if (!role) return
  for (const id of ofWebmaster)
    for (const entry of document.querySelectorAll(`.admin-menu.adm${id}`))
      entry.classList.toggle('hide', role === csUserRoleUserAdmin)
}

export function SetMenuActiveCompanyAdmin(): void {
  const current = getLocalStore('currentBlock')
  for (const entry of document.querySelectorAll('.admin-menu')) {
    const active = entry.classList.toggle('active', entry.classList.contains(`adm${current}`))
    entry.setAttribute('aria-current', active ? 'page' : 'false')
  }
  if (current === blockID.iCompanyProfileDetails) void showCompanyColour()
}

/** A section is headed as the menu names it. */
export function fillAdminPageTitle(): void {
  const entry = document.querySelector('.admin-menu.active')
  const name = entry?.textContent || findBlock(getLocalStore('currentBlock') ?? -1)?.sName
  const title = byId('tleFormHeader')
  if (name && title) title.textContent = name
}

/** A document's own sections: `adm` and the block's number. */
const sections = (): HTMLElement[] =>
  [...document.querySelectorAll<HTMLElement>('[id^="adm"]')].filter(({ id }) => /^adm\d+$/.test(id))

export function ShowHideBlocks(): void {
  const current = `adm${getLocalStore('currentBlock')}`
  for (const section of sections()) section.classList.toggle('hide', section.id !== current)
  if (getLocalStore('sPage') === htmlPage.csGroupAdmin)
    hideElementsOnLocalDBCount([`.adm${blockID.iMasterPersonGroup}`, '.grpContactCheck', '.grpContactSumm'])
}

/** The administration documents hold all their sections; one shows at a time. */
export function setPage(): void {
  ShowHideMenuItems()
  SetMenuActiveCompanyAdmin()
  fillAdminPageTitle()
  ShowHideBlocks()
}
