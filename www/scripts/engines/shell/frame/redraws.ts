import { htmlPage } from '#config'
import { findBlock } from '#content'
import { getLocalStore } from '#store'
import { asks } from '../asks.ts'
import { setPageLoading } from './busy.ts'

/** Draws the open block again. Dialogs run it when they may have changed what the block shows. */
export async function refreshBlock(): Promise<void> {
  const block = getLocalStore('currentBlock')
  if (block !== null) await findBlock(block)?.fRefreshFunction?.()
}

/** What follows a change that succeeded: the jobs list is filtered anew, any other page is drawn anew. */
export function onSuccess(): void {
  if (getLocalStore('sPage') === htmlPage.csJobs) {
    void asks.filterJobsList(getLocalStore('currentBlock'))
    return
  }
  setPageLoading()
  void asks.RefreshPage()
}
