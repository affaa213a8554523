import { type BlockEntry, type BlockHooks, reportBlocks } from '#content'
import { setPageLoaded } from '#shell'
import { fillTableData } from '../draw/fill.ts'
import { redrawForm } from '../draw/refresh-page.ts'
import { fillPageTitle } from '../draw/titles.ts'

export async function RefreshTableDataAndTitle(iBlock: number): Promise<void> {
  await fillTableData(iBlock)
  fillPageTitle()
  setPageLoaded()
}

export function RefreshTitle(): void {
  fillPageTitle()
  setPageLoaded()
}

/** Lists of the appliance-test page are kept up to date by it. */
const keptByOthers = [180, 183]

function refreshHook({ blockID, sBlockType }: BlockEntry): BlockHooks {
  if (keptByOthers.includes(blockID)) return {}
  if (sBlockType === 'Details') return { fRefreshFunction: redrawForm }
  if (sBlockType === 'Table')
    return { fRefreshFunction: () => RefreshTableDataAndTitle(blockID), fPageFillFunction: fillPageTitle }
  return sBlockType === 'JobTable' ? { fRefreshFunction: () => fillTableData(blockID) } : {}
}

/** A form is drawn anew with its page, a list alone. */
export const refreshHooks = (): Record<number, BlockHooks> =>
  Object.fromEntries(reportBlocks.map((block) => [block.blockID, refreshHook(block)]))
