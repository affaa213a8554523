/** Two dialogs that feed a board: from the list of boards, and from its form when the feeding board is not listed yet. */
import { htmlEscape, stored } from '#base'
import { guidEmpty, iSupplyTypeboard, iSupplyTypeMain, iSupplyTypeNone, modalIDs } from '#config'
import {
  FillDDL,
  fillcircuitDDL,
  fillSupplyDDL,
  perform,
  returnboardListLocal,
  setcircuitList,
  setDropDownList,
} from '#forms'
import type { Board } from '#records'
import { closeEmptyModal, openDialog, refreshBlock, removeConfirmAlertMessages } from '#shell'
import { countIDBStoreP, getLocalStore } from '#store'
import { readAll } from '#tables'
import { choiceOf, listOf, propose, radiosOf, show, textOf } from '../controls.ts'
import { setDefaultBoardName } from '../rules/board-names.ts'
import { addNewboardAndcircuitLocal } from './add.ts'
import { alertNoName } from './new-board.ts'
import { findBoard } from './open.ts'
import { type Feed, refusesCircle, setboardSupplyLocal } from './supply.ts'

const way = { none: '0', ofJob: '1', board: '2', newBoard: '3' } as const
const supplies = 'ddl-main-supply-focus'
const boards = 'supply-board-id-focus'
const circuits = 'supply-circuit-id-focus'

export const chooseBoardSupplyModalClick = (): Promise<void> =>
  openDialog(modalIDs.chooseBoardSupplyModal, {
    titleTextSubs: [stored(getLocalStore('boardName'))],
    callback: fillChooseSupplyDialog,
  })

const wayOf = (board: Board | undefined): string => {
  if (board?.boardSupplyType === iSupplyTypeMain) return way.ofJob
  return board?.boardSupplyType === iSupplyTypeboard ? way.board : way.none
}

/** What the dialog said when it was opened. Who saves that has changed nothing: a colleague may have. */
let opened: string | undefined

/** Chooses the board's present supply. */
async function fillChooseSupplyDialog(): Promise<void> {
  const board = await findBoard(getLocalStore('boardID'))
  for (const radio of radiosOf('rblSupply')) radio.checked = radio.value === wayOf(board)
  await rblSupplyChange(board)
  opened = JSON.stringify(chosenFeed())
}

/** The job's own supply needs no choice while it is the only one. */
async function fillSupplies(chosen: string | null | undefined): Promise<void> {
  const some = (await countIDBStoreP('supply').catch(() => 0)) > 0
  show(document.getElementById('rblSupply1'), some)
  const list = listOf(supplies)
  if (!some || !list) return
  await fillSupplyDDL(getLocalStore('currentBlock') ?? 0, supplies, getLocalStore('inspectionID'), true)
  setDropDownList(list, chosen || guidEmpty)
}

async function fillBoards(feeding: Board | undefined): Promise<void> {
  await FillDDL({
    ddlid: boards,
    childDDLID: circuits,
    ddlType: 'brd',
    value: feeding?.boardSupplySource,
    ddlList: await returnboardListLocal(getLocalStore('inspectionID'), getLocalStore('boardID')),
  })
  const list = listOf(circuits)
  if (list) setDropDownList(list, feeding?.boardCircuitSupplySource)
}

/** A new board is a distribution board, whatever the job is about. */
const proposeName = async (id: string): Promise<void> => propose(id, setDefaultBoardName('DB', await readAll('board')))

/** Shows what belongs to the chosen way. */
export async function rblSupplyChange(board?: Board): Promise<void> {
  const chosen = choiceOf('rblSupply')
  for (const each of Object.values(way)) show(document.getElementById(`rblSupply${each}`), each === chosen)
  if (chosen === way.ofJob) await fillSupplies(board?.boardMainSupplySource)
  if (chosen === way.board) await fillBoards(board)
  if (chosen !== way.newBoard) return
  fillcircuitDDL('supply-circuit-no-focus')
  await proposeName('supply-board-name-focus')
}

/** The list of boards in the dialog: one that gets its supply from the open board is refused at once. */
export async function chooseFeedingBoard(list: HTMLSelectElement): Promise<void> {
  if (!(await refusesCircle(list))) removeConfirmAlertMessages()
  await setcircuitList(list, circuits)
}

/** Makes the feeding board with its circuit and feeds the open board from it. `at` begins the ids of the controls. */
async function feedFromNewBoard(at: 'supply-' | 'supplycg-'): Promise<boolean> {
  const name = textOf(`${at}board-name-focus`)
  if (!name) {
    alertNoName()
    return false
  }
  const feeding = {
    iCircuitNo: textOf(`${at}circuit-no-focus`),
    scircuitPhase: textOf(`${at}circuit-phase-focus`),
    scircuitOPDBSEN: textOf(`${at}OPD-BSEN`),
    scircuitOPDTypeNo: textOf(`${at}OPD-type`),
    scircuitOPDRating: textOf(`${at}OPD-rating`),
    scircuitPolarity: textOf(`${at}polarity-confirmed-focus`),
  }
  const fed = getLocalStore('boardID')
  return perform('addNewboardAndcircuitLocal', async () => {
    const { boardID, circuitID } = await addNewboardAndcircuitLocal(
      { sboard: htmlEscape(name), iInspection: getLocalStore('inspectionID'), iSupplyType: iSupplyTypeNone },
      feeding,
    )
    await setboardSupplyLocal(fed, {
      iSupplyType: iSupplyTypeboard,
      iSupplyBoard: boardID,
      iSupplyCircuit: circuitID,
    })
  })
}

const feeds: Readonly<Record<string, () => Feed>> = {
  [way.none]: () => ({ iSupplyType: iSupplyTypeNone }),
  [way.ofJob]: () => ({ iSupplyType: iSupplyTypeMain, iboardMainSupplySource: textOf(supplies) }),
  [way.board]: () => ({
    iSupplyType: iSupplyTypeboard,
    iSupplyBoard: textOf(boards) || guidEmpty,
    iSupplyCircuit: textOf(circuits) || guidEmpty,
  }),
}

/** Nothing for a board that is yet to be made. */
const chosenFeed = (): Feed | undefined => feeds[choiceOf('rblSupply') ?? '']?.()

/** Save, in the dialog that the list of boards opens. */
export async function changeBrdSupplyFromBrdList(): Promise<void> {
  const feed = chosenFeed()
  if (feed && JSON.stringify(feed) === opened) return closeEmptyModal()
  const list = listOf(boards)
  if (choiceOf('rblSupply') === way.board && list && (await refusesCircle(list))) return
  const done = feed
    ? await perform('setboardSupplyLocal', () => setboardSupplyLocal(getLocalStore('boardID'), feed))
    : await feedFromNewBoard('supply-')
  if (!done) return
  await closeEmptyModal()
  refreshBlock()
}

/** A board's form, when its feeding board is not in the job yet. Closed without one, the form shows what is stored. */
export async function openChangeSupply(): Promise<void> {
  await openDialog(modalIDs.changeBoardSupply, { callback: fillChangeSupplyDialog })
  document.getElementById('empty-modal')?.addEventListener('dialoghidden', refreshBlock, { once: true })
}

async function fillChangeSupplyDialog(): Promise<void> {
  const name = document.getElementById('boardNameFed')
  if (name) name.innerHTML = `${stored(getLocalStore('boardName'))}`
  fillcircuitDDL('supplycg-circuit-no-focus')
  await proposeName('supplycg-board-name-focus')
}

export async function changeboardSupplyBtnClick(): Promise<void> {
  if (await feedFromNewBoard('supplycg-')) await closeEmptyModal()
}
