import { clickTable } from '#forms'
import { checkForPageRedirect } from '#platform'
import { MoveToBlock, RefreshPage } from '#screens'
import { setPageLoaded } from '#shell'
import { rowTag } from '#tables'
import { askDeleteTemplate } from './delete.ts'

export async function circuitDefaultLinkClick(row: HTMLElement, event: Event): Promise<unknown> {
  const { record: circuitMasterID, name, block } = rowTag(row)
  const target = event.target
  if (!circuitMasterID || !(target instanceof Element)) return setPageLoaded()
  if (target.closest('.delete-button')) return askDeleteTemplate(circuitMasterID, name)
  const cell = target.closest<HTMLElement>('.kitepara')
  if (cell) return clickTable(cell, event)
  if (!checkForPageRedirect(target.closest('.detailLink') ?? target)) return setPageLoaded()
  return MoveToBlock(block, RefreshPage, { sType: 'circuitDefault', MenuItem: row })
}
