import { type BlockEntry, findBlock, findPage } from '#content'
import { getLocalStore } from '#store'

/** Blocks drawn together, or the current one alone. */
export function findMainBlocksForPage(): BlockEntry[] {
  const [jobType, current] = [getLocalStore('filterID'), getLocalStore('currentBlock')]
  const together = findPage(getLocalStore('sPage') ?? '')
    ?.pageBlocks?.filter(({ filterID }) => filterID === jobType || filterID === -1)
    .flatMap(({ blockNavOrder }) => blockNavOrder.map(({ blockID }) => blockID))
  const ids = together ?? (current === null ? [] : [current])
  return ids.map(findBlock).filter((block) => block !== undefined)
}

/** Kind of the open board; without one it is a distribution board. */
export const findBoardTypeFromLocalStorage = (): number => Number(getLocalStore('boardType')) || 0

/** A form and those that stand below it, for its job type or kind of unit. */
export function findBlockListIncludingAddOnBlocks({ blockID, addBlocks = [] }: BlockEntry): number[] {
  const further = addBlocks.filter(({ filterID, boardType }) => {
    if (filterID === undefined && boardType === undefined) return true
    return (
      filterID === getLocalStore('filterID') ||
      (boardType !== undefined && boardType === findBoardTypeFromLocalStorage())
    )
  })
  return [blockID, ...further.flatMap(({ blockList }) => blockList)]
}
