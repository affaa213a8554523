import { blockID, ciLogConnection, htmlPage, type PageName } from '#config'
import { findBlock, findPage, isOffered, type PageEntry } from '#content'
import { isApp } from '#platform'
import {
  addChecksForOnlineOfflineEventListener,
  CheckShowLangButton,
  checkForHelpPopupOnPageLoad,
  documentName,
  ifJoined,
  openDocument,
  shellAsks,
} from '#shell'
import { getLocalStore, logError, setStore, showJob, trace } from '#store'
import { asks } from './asks.ts'
import { initialBlock } from './block-order.ts'
import { RefreshPage } from './draw/refresh-page.ts'
import { stopTesterSearch } from './leaving.ts'
import { CreateCustomerButtonBar } from './menus/customer-bar.ts'
import { SetHeaderBarTitle } from './menus/header-title.ts'
import { CreateNavButtonBar } from './menus/nav-bar.ts'
import { createMenuDiv } from './menus/side-menu.ts'
import { adminPages, jobPages } from './page-groups.ts'
import { openJobType } from './place.ts'
import { returnPoint } from './return-point.ts'

function storeJobsList(): void {
  showJob(false)
  setStore('currentBlock', blockID.iJobDetails)
  setStore('sPage', htmlPage.csJobs)
}

/** The user left this very block of this page, and nothing has opened another since. */
function comesBack(): boolean {
  const last = returnPoint()
  return last?.page === getLocalStore('sPage') && last?.block === getLocalStore('currentBlock')
}

export function findInitialBlock(page: PageEntry, resumes = false): void {
  const ofJob = jobPages.has(page.sPage)
  const block = initialBlock(page, {
    block: getLocalStore('currentBlock'),
    jobType: getLocalStore('filterID'),
    jobOrder: ofJob ? openJobType()?.blockNavOrder : undefined,
    resumes: ofJob && resumes && comesBack(),
  })
  setStore('currentBlock', block)
}

function canShowPage(name: PageName): boolean {
  if (name === htmlPage.csExtLogin) return false
  return !jobPages.has(name) || (openJobType() !== undefined && Boolean(getLocalStore('inspectionID')))
}

function canShowBlock(name: PageName): boolean {
  if (adminPages.has(name)) return true
  const block = getLocalStore('currentBlock')
  if (block === null || !isOffered(block)) return false
  return name !== htmlPage.csJobs || findBlock(block)?.sBlockType === 'JobTable'
}

/** The stored page at its block. What cannot be shown gives way to the list of open jobs. */
function settlePlace(resumes: boolean): PageEntry | undefined {
  const name = getLocalStore('sPage')
  const page = findPage(name ?? htmlPage.csJobs)
  if (!name) storeJobsList()
  if (page && canShowPage(page.sPage)) {
    findInitialBlock(page, resumes)
    if (canShowBlock(page.sPage)) return page
  }
  const [block, jobType] = [getLocalStore('currentBlock'), getLocalStore('filterID')]
  logError('checkPage', `Cannot be shown: page ${name}, block ${block}, job type ${jobType}`)
  storeJobsList()
  return findPage(htmlPage.csJobs)
}

async function runPageSetup(page: PageEntry): Promise<void> {
  try {
    await page.fPageSetup?.()
  } catch (error) {
    // The page itself does not depend on it.
    logError('checkPage', `Set-up of page ${page.sPage} | Error: ${error}`)
  }
}

/** Menus and titles around the page: from the device's keys alone, so they can stand before anything else does. */
export function drawPageFrame(): void {
  CreateNavButtonBar()
  CreateCustomerButtonBar()
  CheckShowLangButton()
  createMenuDiv()
  SetHeaderBarTitle()
}

/** Sets the stored page up and draws it. */
export async function setUpPage(resumes: boolean): Promise<void> {
  trace('checkPage', 'checkPage', ciLogConnection)
  stopTesterSearch()
  showJob(jobPages.has(getLocalStore('sPage')))
  // What waits to be asked is about the open job.
  void ifJoined(shellAsks.judgeEntered)
  const page = settlePlace(resumes)
  if (!page) return
  if (page.sPage === htmlPage.csJobs && documentName() === 'main_PAT') return openDocument('users/main')
  await runPageSetup(page)
  drawPageFrame()
  const drawn = RefreshPage()
  checkForHelpPopupOnPageLoad(page)
  ifJoined(asks.checkDeviceConnected)
  if (isApp()) addChecksForOnlineOfflineEventListener()
  await drawn
}

/** At the start of a document and when the app comes back to the front: the user finds what he left. */
export const checkPage = (): Promise<void> => setUpPage(true)
