import { blockID } from '../config/index.ts'
import { isOffered } from '../content/index.ts'
import { type PageCode, type PagePlace, pageCodes } from './page-codes.ts'

/** Whether the app has what a page is for: no menu leads to a page without it. */
export function isPageOffered(code: PageCode): boolean {
  const { document, block }: PagePlace = pageCodes[code === 'J' ? 'O' : code]
  // Sections of the administration are part of their documents, and one room fills them all.
  return isOffered(document.startsWith('userAdmin') ? blockID.iCompanyAccountHolderDetails : block)
}
