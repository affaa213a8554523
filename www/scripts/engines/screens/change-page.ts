import { blockID, htmlPage, type PageName } from '#config'
import { findPage } from '#content'
import {
  documentName,
  filesAreSettled,
  hideModal,
  ifJoined,
  openAnnounced,
  openDocument,
  setPageLoaded,
  shellAsks,
} from '#shell'
import { getLocalStore, setStore, showJob } from '#store'
import { asks } from './asks.ts'
import { findInitialBlock, setUpPage } from './check-page.ts'
import { isContactSection } from './contact-sections.ts'
import { RefreshPage } from './draw/refresh-page.ts'
import { type PageCode, type PagePlace, pageCodes } from './page-codes.ts'
import { adminPages, appliancePages, companyPages, jobPages } from './page-groups.ts'
import { showsJob } from './place.ts'
import { returnPoint } from './return-point.ts'

const isOpen = ({ document }: PagePlace): boolean => document.endsWith(`/${documentName()}`)

/** To another page of this document; the page on screen is only drawn again. */
export const gotoPage = (sPage: PageName): Promise<void> => openPage(sPage, false)

async function openPage(target: PageName, resumes: boolean): Promise<void> {
  void hideModal()
  const left = getLocalStore('sPage')
  if (left === target) {
    const page = findPage(target)
    // These pages are asked for by their first block, which may be the list behind an open record.
    if (page && (page.inJobPage || target === htmlPage.csGeneralPAT)) findInitialBlock(page, resumes)
    return RefreshPage()
  }
  const ofAppliances = appliancePages.has(left)
  const toGroups = left === htmlPage.csGeneralPAT && target === htmlPage.csPATTestGroupTable
  if (!ofAppliances || toGroups) setStore('sPreviousPage', left)
  if (target === htmlPage.csGeneralPAT && !isOpen(pageCodes.pat)) return changePage('pat')
  if (ofAppliances && target === htmlPage.csJobs && !isOpen(pageCodes.O)) return changePage('O')
  // Their documents hold no other page.
  const leavesAdmin = adminPages.has(left)
  if (leavesAdmin && !(await filesAreSettled())) return setPageLoaded()
  setStore('sPage', target)
  if (leavesAdmin) return openDocument('users/main')
  return setUpPage(resumes)
}

/** Pages from which the list of open jobs is reached by closing the job: it is synchronised first. */
const closesJob: readonly unknown[] = [
  htmlPage.csGeneral,
  htmlPage.csBoards,
  htmlPage.csBoard,
  htmlPage.csEVChecklist,
  htmlPage.csInspSched,
  htmlPage.csObsSumm,
  htmlPage.csLighting,
]

/** Back to where the user left the open job; without one, or when he is there, to the jobs. */
function placeInJob(): PagePlace | undefined {
  // Another page may have opened another job since.
  showJob(true)
  const last = returnPoint()
  if (!last) showJob(false)
  if (!last || last.page === getLocalStore('sPage')) return undefined
  if (isContactSection(last.block)) setStore('bNewPerson', false)
  const document = appliancePages.has(last.page) ? 'users/main_PAT' : 'users/main'
  return { document, page: last.page, block: last.block, jobType: last.jobType }
}

/** To the page of a code, which may be in another document: that starts on the block and page stored here. */
export async function changePage(sType: PageCode): Promise<void> {
  if (sType === 'O' || sType === 'F' || sType === 'C' || sType === 'A') setStore('currentJobType', sType)
  if (sType === 'O') {
    if (closesJob.includes(getLocalStore('sPage')) && shellAsks.closeJob.answered) return shellAsks.closeJob()
    const job = getLocalStore('inspectionID')
    if (job) ifJoined(asks.setCurrentActiveRowToStore, blockID.iJobDetails, job)
  }
  const inJob = sType === 'J' ? placeInJob() : undefined
  const place: PagePlace = inJob ?? pageCodes[sType === 'J' ? 'O' : sType]
  // Outside its pages no job is open any more, and another document knows nothing of what waits here.
  if ((showsJob() && !jobPages.has(place.page)) || !isOpen(place)) await openAnnounced()
  // Asked before the next page is stored: who keeps his files stays.
  if (!isOpen(place) && !(await filesAreSettled())) return setPageLoaded()
  if (place.jobType !== undefined) setStore('filterID', place.jobType)
  setStore('currentBlock', place.block)
  if (isOpen(place)) return openPage(place.page, inJob !== undefined)
  setStore('sPage', place.page)
  openDocument(place.document)
}

/** Their tabs are no places to come back to. */
const withoutPlaces: ReadonlySet<unknown> = new Set([...companyPages, htmlPage.csPATTestTable, htmlPage.csPATTest])

/** A tab's id names its page and block. */
export function selectTab(cnt: Element): Promise<void> {
  const [page, block = ''] = cnt.id.split('*') as [PageName, string]
  if (!withoutPlaces.has(getLocalStore('sPage')) && jobPages.has(page)) {
    setStore('jobBlock', Number(block))
    setStore('jobPage', page)
  }
  setStore('currentBlock', Number(block))
  return gotoPage(page)
}
