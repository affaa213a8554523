import { on } from '../base/index.ts'
import { blockID } from '../config/index.ts'
import { joinFeature } from '../content/index.ts'
import { openPageByCode, showOptionalParts } from '../screens/index.ts'
import { getLocalStore, setStore } from '../store/index.ts'
import { changePassword } from './password.ts'

const pageLoadCompanyAdminGoToCompanyProfile = (): Promise<void> =>
  openPageByCode('CA', () => setStore('moveToBlockOnAdminPageLoad', blockID.iCompanyProfileDetails))

/** What every page has of the administration: the user's own account, and the ways to the pages of his roles. */
export function joinAccount(): void {
  joinFeature('admin')
  on('click', '.ChangePasswordPushButton', () => void changePassword(getLocalStore('userID')))
  on('click', '.myprofile-helpwell-link', () => void pageLoadCompanyAdminGoToCompanyProfile())
  on('click', '.show-myprofile-sections', () => showOptionalParts(true))
}
