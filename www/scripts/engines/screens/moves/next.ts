import { findPage, type NavEntry } from '#content'
import { setPageLoaded, setPageLoading } from '#shell'
import { getLocalStore, setStore } from '#store'
import { blockAfter, blockBefore, isShown, menuOrder } from '../block-order.ts'
import { isTypedValueSaved, stopTesterSearch } from '../leaving.ts'
import { openJobType } from '../place.ts'
import { jobPartsOf, openJob } from './job-parts.ts'
import { openJobBlock } from './open-block.ts'

/** The job type's order of blocks, else that of the page's own menu. */
export const getCurrentBlockFilterNavOrder = (): readonly NavEntry[] | undefined =>
  openJobType()?.blockNavOrder ?? menuOrder(findPage(getLocalStore('sPage') ?? ''), getLocalStore('filterID'))

async function walk(neighbour: typeof blockAfter): Promise<void> {
  if (!(await isTypedValueSaved())) return
  const job = await openJob().catch(() => null)
  if (job === null) return
  stopTesterSearch()
  setPageLoading()
  setStore('includeColVals', [])
  const parts = job && jobPartsOf(job)
  const shown = (entry: NavEntry): boolean => parts !== undefined && isShown(entry, parts)
  const target = neighbour(getCurrentBlockFilterNavOrder() ?? [], getLocalStore('currentBlock'), shown)
  if (target === undefined) return setPageLoaded()
  await openJobBlock(target)
}

/** Through the blocks of the job in the order of filling in. After the last one comes the first. */
export const MoveToNextBlock = (): Promise<void> => walk(blockAfter)

/** Stays on the first block. */
export const MoveToPrevBlock = (): Promise<void> => walk(blockBefore)
