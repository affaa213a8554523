import {
  blockID,
  csUserRoleAccountManager,
  csUserRoleGroupManager,
  csUserRoleUserAdmin,
  csUserRoleWebmaster,
} from '#config'
import { isOffered } from '#content'
import { isApp } from '#platform'
import { type PageCode, type PagePlace, pageCodes } from './page-codes.ts'
import { hasRole } from './place.ts'

/** Whether the app has what a page is for: no menu leads to a page without it. */
export function isPageOffered(code: PageCode): boolean {
  const { document, block }: PagePlace = pageCodes[code === 'J' ? 'O' : code]
  // Sections of the administration are part of their documents, and one room fills them all.
  return isOffered(document.startsWith('userAdmin') ? blockID.iCompanyAccountHolderDetails : block)
}

const restricted: Partial<Record<PageCode, () => boolean>> = {
  CA: () => hasRole(csUserRoleAccountManager),
  GA: () => hasRole(csUserRoleAccountManager, csUserRoleGroupManager),
  AA: () => hasRole(csUserRoleWebmaster, csUserRoleUserAdmin) && !isApp(),
}

/** Whether the user's roles include a page. The service checks them again with every request. */
export const mayOpenPage = (code: PageCode): boolean => restricted[code]?.() ?? true
