import { clickTable } from '#forms'
import { checkForPageRedirect } from '#platform'
import { MoveToBlock, RefreshPage } from '#screens'
import { setPageLoaded } from '#shell'
import { askDeleteTemplate } from './delete.ts'

/** Parts of a row's id: kind, template, its name, block of the template. */
export async function circuitDefaultLinkClick(row: HTMLElement, event: Event): Promise<unknown> {
  const [, circuitMasterID = '', name = '', block = ''] = row.id.split('*')
  const target = event.target
  if (!circuitMasterID || !(target instanceof Element)) return setPageLoaded()
  if (target.closest('.delete-button')) return askDeleteTemplate(circuitMasterID, name)
  const cell = target.closest<HTMLElement>('.kitepara')
  if (cell) return clickTable(cell, event)
  if (!checkForPageRedirect(target.closest('.detailLink') ?? target)) return setPageLoaded()
  return MoveToBlock(block, RefreshPage, { sType: 'circuitDefault', MenuItem: row })
}
