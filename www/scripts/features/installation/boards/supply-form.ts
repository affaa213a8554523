import { guidEmpty, iSupplyTypeboard, iSupplyTypeDetails, iSupplyTypeMain, iSupplyTypeNone, type Mark } from '#config'
import { setDropDownList } from '#forms'
import { rowOf } from '#screens'
import { setPageLoaded } from '#shell'
import { countIDBStoreP, getLocalStore } from '#store'
import { show } from '../controls.ts'
import { findBoard } from './open.ts'
import { setboardSupplyLocal } from './supply.ts'
import { openChangeSupply } from './supply-dialogs.ts'

const control = (mark: Mark) => document.querySelector<HTMLSelectElement>(`.${mark}`)
const showRow = (mark: Mark, isShown: boolean): void => {
  const list = control(mark)
  if (list) show(rowOf(list), isShown)
}

/** Supplies of the job beside the main one, when the form was last looked over. */
let supplies = 0

/** What goes with the chosen way. A change shows it at once: the Tab key that follows leads there. */
export function showFeed(list: HTMLSelectElement): void {
  const type = Number.parseInt(list.value, 10)
  const isKnown = [iSupplyTypeMain, iSupplyTypeboard, iSupplyTypeDetails].includes(type)
  show(document.getElementById('SupplyBoardWarning'), !isKnown)
  showRow('ddlMainSupply', type === iSupplyTypeMain && supplies > 0)
  showRow('ddlBoardSupply', type === iSupplyTypeboard)
  showRow('ddlCircuitSupply', type === iSupplyTypeboard)
}

/** The form of a board shows what goes with the way in which it is fed. It runs when the form is drawn, too. */
export async function ddlboardSupplyTypeChange(): Promise<void> {
  const boardID = getLocalStore('boardID')
  const [board, count] = await Promise.all([findBoard(boardID), countIDBStoreP('supply').catch(() => 0)])
  const list = control('ddlBoardSupplyType')
  if (!board || !list || boardID !== getLocalStore('boardID')) return
  supplies = count
  showFeed(list)
  const type = Number.parseInt(list.value, 10)
  const chosen = control('ddlMainSupply')
  if (chosen?.value === '') setDropDownList(chosen, board.boardMainSupplySource || guidEmpty)

  if (type === iSupplyTypeNone || (type === iSupplyTypeMain && !board.boardMainSupplySource))
    await setboardSupplyLocal(boardID, { iSupplyType: type })
  if (type === iSupplyTypeDetails) {
    list.value = String(iSupplyTypeboard)
    await openChangeSupply()
  }
  setPageLoaded()
}
