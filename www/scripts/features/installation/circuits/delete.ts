import { decodeHTML, stored } from '#base'
import { blockID } from '#config'
import { perform } from '#forms'
import { type Board, editcircuitLocal, isLive } from '#records'
import { closeDetailBlock } from '#screens'
import { displayAlertMessage, refreshBlock, setStatus } from '#shell'
import { getLocalStore, setStore } from '#store'
import { readAll, setActiveRowWhenItemDelete } from '#tables'
import {
  csDeleteConfirmboard,
  csDeleteConfirmboardSolar,
  csDeleteConfirmGeneral,
  csOKButton,
  errAlert,
  fill,
  inEnglish,
  insideSentence,
  phrases,
  thisOne,
  usefulPhrases,
} from '#texts'
import { mayDelete } from '../may-delete.ts'
import { getFirstcircuitLocal } from './find.ts'
import { hasStrings } from './strings.ts'

/** What feeds another board has to stay. */
export function alertFeeds(noun: string, fed: readonly Board[]): void {
  const names = fed.map(({ boardName }) => decodeHTML(boardName)).join(', ')
  displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleError,
    sMessage: fill(errAlert.csAlertDeleteSupply, thisOne(noun), names),
    sButton: csOKButton,
  })
}

export const boardsFedBy = async (field: 'boardSupplySource' | 'boardCircuitSupplySource', id: string) =>
  (await readAll('board')).filter((board) => board[field] === id && isLive(board))

const tables: readonly (number | null)[] = [
  blockID.iCircuitDetailsTestResultsRFCWorkDoneSummary,
  blockID.iCircuitSummaryTEIC,
]

/** A table only loses the row; a form goes on to another circuit of the board. */
async function oncircuitDeleted(circuitID: string): Promise<void> {
  const block = getLocalStore('currentBlock')
  setActiveRowWhenItemDelete(block, circuitID)
  if (tables.includes(block)) return refreshBlock()
  const [next, name] = await getFirstcircuitLocal(getLocalStore('boardID'))
  if (!next) return void (await closeDetailBlock('circuitID'))
  void setStore('circuitID', next)
  void setStore('circuitName', name)
  refreshBlock()
}

/** Deletes a circuit unless it feeds a board. */
export async function deletecircuit(circuitID: string): Promise<void> {
  const fed = await boardsFedBy('boardCircuitSupplySource', circuitID)
  if (fed.length > 0) return alertFeeds(usefulPhrases.csCircuit, fed)
  setStatus(phrases.Deleting, 2000)
  if (await perform('deletecircuitLocal', () => editcircuitLocal(circuitID, { statusCode: 'D' })))
    await oncircuitDeleted(circuitID)
}

/** The delete button of a row. */
export async function askDeleteCircuit(circuitID: string, name: string): Promise<void> {
  const isString = hasStrings()
  const noun = isString ? phrases.String : usefulPhrases.csCircuit
  const question = fill(
    isString ? csDeleteConfirmboardSolar : csDeleteConfirmboard,
    inEnglish(noun, insideSentence(noun)),
    name,
    stored(getLocalStore('boardName')),
  )
  if (await mayDelete(question)) await deletecircuit(circuitID)
}

/** The delete button of the circuit's own page. */
export async function deleteCct(): Promise<void> {
  if (await mayDelete(fill(csDeleteConfirmGeneral, insideSentence(usefulPhrases.csCircuit))))
    await deletecircuit(getLocalStore('circuitID') ?? '')
}
