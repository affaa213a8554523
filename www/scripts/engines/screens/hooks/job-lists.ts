import { blockID } from '#config'
import type { BlockHooks } from '#content'

const lists = [blockID.ijobsList, blockID.iJobsForApproval, blockID.iJobsApproved, blockID.iJobsArchived]

/** A new job is a current one: the other lists do not offer it. */
function offerNewJob(list: number): void {
  for (const button of document.querySelectorAll('.display-new-inspection-modal'))
    button.classList.toggle('hide', list !== blockID.ijobsList)
}

export const jobListHooks = (): Record<number, BlockHooks> =>
  Object.fromEntries(lists.map((list) => [list, { fBlockFillFunction: () => offerNewJob(list) }]))
