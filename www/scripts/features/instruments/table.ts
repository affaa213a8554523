/*
 * Decides what a click in a row of the test instrument table does: delete, archive, restore, hand
 * over to the cell, or open the instrument.
 */
import { clickTable } from '#forms'
import { checkForPageRedirect } from '#platform'
import { MoveToBlock, RefreshPage } from '#screens'
import { setPageLoaded } from '#shell'
import { rowTag } from '#tables'
import { archiveTI, askDeleteTI, restoreTI } from './delete.ts'

/**
 * The first match wins, so the buttons are tested before a `.kitepara` cell around them, and
 * opening the instrument comes last.
 */
export async function tiLinkClick(row: HTMLElement, event: Event): Promise<unknown> {
  const { record: testInstrumentID, name, block } = rowTag(row)
  const target = event.target
  if (!testInstrumentID || !(target instanceof Element)) return setPageLoaded()
  if (target.closest('.delete-button')) return askDeleteTI(testInstrumentID, name)
  if (target.closest('.archive-button')) return archiveTI(testInstrumentID)
  if (target.closest('.restore-button')) return restoreTI(testInstrumentID)
  const cell = target.closest<HTMLElement>('.kitepara')
  if (cell) return clickTable(cell, event)
  if (!checkForPageRedirect(target.closest('.detailLink') ?? target)) return setPageLoaded()
  return MoveToBlock(block, RefreshPage, { sType: 'ti', MenuItem: row })
}
