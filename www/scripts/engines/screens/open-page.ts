import { isOnline } from '#cloud'
import { htmlPage } from '#config'
import { displayAlertMessage, setPageLoading } from '#shell'
import { getLocalStore, setStore } from '#store'
import { csNoConnectionChangePage, csOKButton, errAlert } from '#texts'
import { changePage } from './change-page.ts'
import { isTypedValueSaved } from './leaving.ts'
import { isPageCode, type PageCode, type PagePlace, pageCodes } from './page-codes.ts'

const needsService = (code: PageCode): boolean => code !== 'J' && (pageCodes[code] as PagePlace).online === true

async function openPage(code: PageCode, onLeaving?: () => void): Promise<void> {
  if (!(await isTypedValueSaved())) return
  const asksService = needsService(code)
  // A late answer must not take the user from what he has begun meanwhile.
  if (asksService) setPageLoading()
  if (!asksService || (await isOnline('pageLoad'))) {
    onLeaving?.()
    return changePage(code)
  }
  displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleError,
    sMessage: csNoConnectionChangePage,
    sButton: csOKButton,
  })
}

/** The test groups belong to the company; on their own list the button does nothing. */
function openTestGroups(): void {
  const page = getLocalStore('sPage')
  if (page === htmlPage.csPATTestGroupTable) return
  if (page !== htmlPage.csPATTestGroupDetail) setStore('sPreviousPage', page)
  void openPage('pattestgrouptable')
}

/** `onLeaving` runs once it is certain that the page opens. */
export async function openPageByCode(code: string, onLeaving?: () => void): Promise<void> {
  if (isPageCode(code)) await openPage(code, onLeaving)
}

/** Links of the page frame carry the code of their page in a class: "changePageTI". */
export function followPageLink(link: Element): void {
  const mark = [...link.classList].find((name) => name.startsWith('changePage'))?.slice('changePage'.length) ?? ''
  if (mark === 'TG') openTestGroups()
  else if (mark === 'PRIVinfo') void openPage('PRIVI')
  else void openPageByCode(mark)
}
