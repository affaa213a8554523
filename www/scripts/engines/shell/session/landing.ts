import { blockID, htmlPage, type PageName } from '#config'
import { setStore } from '#store'

/** Where a user stands: a logical page and one of its blocks. */
export interface Place {
  sPage: PageName
  currentBlock: number
}

export function storePlace({ sPage, currentBlock }: Place): void {
  setStore('currentBlock', currentBlock)
  setStore('sPage', sPage)
}

/** The list of open jobs: where everybody starts who has no better place to go. */
export const jobsList = (): Place => ({ sPage: htmlPage.csJobs, currentBlock: blockID.iJobDetails })

/** The same user goes on where he left off, even inside a job. */
export const placeToResume = (
  sPage: PageName | null,
  currentBlock: number | null,
  sameUser: boolean,
): Place | undefined => (sameUser && sPage && sPage !== 'login' && currentBlock ? { sPage, currentBlock } : undefined)
