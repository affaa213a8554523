import { on } from '#base'
import { blockID } from '#config'
import { joinFeature } from '#content'
import { openPageByCode, showOptionalParts } from '#screens'
import { registerDialogs } from '#shell'
import { getLocalStore, setStore } from '#store'
import { changePassword } from './password.ts'

const pageLoadCompanyAdminGoToCompanyProfile = (): Promise<void> =>
  openPageByCode('CA', () => setStore('moveToBlockOnAdminPageLoad', blockID.iCompanyProfileDetails))

/** What every page has of the administration: the user's own account, and the ways to the pages of his roles. */
export function joinAccount(): void {
  joinFeature('admin')
  registerDialogs(['new-ShortNameModal'], () => import('./company/dialog-bodies.ts'))
  on('click', '.ChangePasswordPushButton', () => void changePassword(getLocalStore('userID')))
  on('click', '.myprofile-helpwell-link', () => void pageLoadCompanyAdminGoToCompanyProfile())
  on('click', '.show-myprofile-sections', () => showOptionalParts(true))
}
