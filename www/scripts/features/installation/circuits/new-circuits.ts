/** The dialog that gives a board its circuits: later, like another board's, or a numbered batch. */
import { modalIDs } from '#config'
import {
  FillDDL,
  fillcircuitDDL,
  perform,
  returnboardListLocal,
  returncircuitDefaultListLocal,
  setDDLValue,
} from '#forms'
import type { Board } from '#records'
import { isLive } from '#records'
import { closeEmptyModal, once, openDialog } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore } from '#store'
import { readAll } from '#tables'
import { goToBoardsPage } from '../boards/open.ts'
import { choiceOf, listOf, radiosOf, show, textOf } from '../controls.ts'
import { type Layout, waysOf } from '../rules/batch.ts'
import { createCircuit } from './add.ts'
import { copyBoard } from './copy-board.ts'
import { hasStrings } from './strings.ts'

const way = { later: '0', copy: '1', threePhase: '2', twoPhase: '3', singlePhase: '4', openBoard: '5' } as const

/** The batch that suits the board's number of phases. */
const batchFor: Readonly<Record<string, string>> = { 1: way.singlePhase, 2: way.twoPhase, 3: way.threePhase }
const batches = Object.values(batchFor)

const openBoard = (): Promise<Board | undefined> =>
  getIDBStoreFromPrimaryKeyP('board', getLocalStore('boardID')).catch(() => undefined)

/** `isNew`: the board was just made; then its circuits may wait, and there is nothing to cancel. */
export async function newCircuitsModalClick(isNew = false): Promise<void> {
  const phases = String((await openBoard())?.boardNoOfPhases ?? '')
  await openDialog(modalIDs.newCircuitsModal, { callback: () => shapeDialog(phases, isNew) })
}

function shapeDialog(phases: string, isNew: boolean): void {
  const suiting = hasStrings() ? way.singlePhase : batchFor[phases]
  const hidden = [isNew ? '' : way.later, ...(suiting ? batches.filter((each) => each !== suiting) : [])]
  for (const radio of radiosOf('rblcircuit')) {
    show(radio.closest('label'), !hidden.includes(radio.value))
    radio.checked = radio.value === (isNew ? way.later : (suiting ?? way.copy))
  }
  for (const button of document.querySelectorAll('#empty-modal .cancel-circuit-button')) show(button, !isNew)
  void rblcircuitChange()
}

/** Shows what belongs to the chosen way. */
export async function rblcircuitChange(): Promise<void> {
  const chosen = choiceOf('rblcircuit')
  if (chosen === way.openBoard) return
  for (const each of [way.copy, ...batches]) show(document.getElementById(`rblcircuit${each}`), each === chosen)
  if (chosen === way.copy)
    await FillDDL({
      ddlid: 'copy-board-id-focus',
      ddlType: 'brd',
      ddlList: await returnboardListLocal(getLocalStore('inspectionID')),
    })
  const phases = Object.keys(batchFor).find((count) => batchFor[count] === chosen)
  if (phases) await fillBatch(phases)
}

async function fillBatch(phases: string): Promise<void> {
  fillcircuitDDL(`circuit-no-${phases}phase-focus-batch`)
  const [first, second] = [1, 2].map((place) => listOf(`circuit-phase-2phase${place}-focus-batch`))
  if (phases === '2' && first && second) {
    setDDLValue('L1', first)
    setDDLValue('L2', second)
  }
  await FillDDL({ ddlid: `circuit-type-${phases}phase-focus-batch`, ddlList: await returncircuitDefaultListLocal() })
}

const layouts: Readonly<Record<string, () => Omit<Layout, 'count'>>> = {
  1: () => ({ phases: [textOf('circuit-phase-1phase-focus-batch')], across: false }),
  2: () => ({
    phases: [textOf('circuit-phase-2phase1-focus-batch'), textOf('circuit-phase-2phase2-focus-batch')],
    across: choiceOf('rblPhasePercircuit2') === '1',
  }),
  3: () => ({ phases: ['L1', 'L2', 'L3'], across: choiceOf('rblPhasePercircuit3') === '1' }),
}

async function addBatch(chosen: string, boardID: string | null): Promise<boolean> {
  const phases = Object.keys(batchFor).find((count) => batchFor[count] === chosen) ?? ''
  const layout = layouts[phases]?.()
  if (!layout) return false
  const count = Number(textOf(`circuit-no-${phases}phase-focus-batch`))
  const circuitMasterID = textOf(`circuit-type-${phases}phase-focus-batch`) || null
  const wanted = waysOf({ ...layout, count }).map((each) => ({ ...each, boardID, circuitMasterID }))
  return perform('createCircuit', () => createCircuit(wanted))
}

async function copyFrom(source: string, boardID: string | null): Promise<boolean> {
  const board = (await readAll('board')).find((each) => each.boardID === source)
  return board !== undefined && isLive(board) && perform('copyBoard', () => copyBoard(source, boardID))
}

/** Done: gives the open board its circuits and goes on to them. */
export const addMultipleCircuitsToBoard = once(async () => {
  const chosen = choiceOf('rblcircuit')
  const boardID = getLocalStore('boardID')
  if (chosen === undefined) return
  if (chosen === way.later) return closeEmptyModal()
  if (chosen === way.copy && !(await copyFrom(textOf('copy-board-id-focus'), boardID))) return
  if (batches.includes(chosen) && !(await addBatch(chosen, boardID))) return
  await closeEmptyModal()
  await goToBoardsPage()
})
