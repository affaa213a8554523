/** The list of observations: a click in a row, a new row, a deleted one. */
import { numberOf, partOf } from '#base'
import { blockID, htmlPage } from '#config'
import { clickTable } from '#forms'
import { checkForPageRedirect } from '#platform'
import { closeDetailBlock, MoveToBlock } from '#screens'
import { ask, setPageLoaded, setStatus } from '#shell'
import { getLocalStore, setStore } from '#store'
import { rowTag, setCurrentActiveRowToStore } from '#tables'
import { csConfirmObservation, csDeleteConfirmGeneral, csDeleteConfirmTitle, fill, phrases } from '#texts'
import { addObservation, deleteObservationLocal, mayLose, wholeNumber } from '../records/observations.ts'
import { redraw } from '../redraw.ts'

/** These open something of their own. */
const withHandler = '.jsSelectLocation, .jsSelectSI, .jsSelectImage, .jsObsTextSearch, .jsDeleteObs'

export function obsLinkClick(row: HTMLTableRowElement, event: Event): void {
  const clicked = event.target as Element
  if (clicked.closest(withHandler)) return
  const cell = clicked.closest<HTMLElement>('.kitepara')
  if (cell) void clickTable(cell, event)
  else if (checkForPageRedirect(clicked.closest('.detailLink') ?? clicked)) {
    void setStore('observationGUID', rowTag(row).record)
    void MoveToBlock(blockID.iObservationDetails)
  } else setPageLoaded()
}

/** In ms */
const newsTime = 2000
const forms: readonly (number | null)[] = [blockID.iObservationDetails, blockID.ilightingObs, blockID.ifireObs]

/** The item that the open form shows: a further observation answers it too. */
function itemOfForm(block: number | null): number | null {
  if (!forms.includes(block)) return null
  const lists = [...document.querySelectorAll<HTMLSelectElement>('select.siID')]
  return wholeNumber(lists.findLast(({ id }) => numberOf(id, 'block') === block)?.value)
}

/** Adds an empty observation: a new row that has the focus, or on a form the observation that it shows from now on. */
export async function AddNewObs(): Promise<void> {
  setStatus(phrases.Adding, newsTime)
  const block = getLocalStore('currentBlock')
  const { made, stored } = addObservation({
    iInspection: getLocalStore('inspectionID'),
    boardID: getLocalStore('sPage') === htmlPage.csBoard ? getLocalStore('boardID') : null,
    ischeduleItem: itemOfForm(block),
  })
  const isKept = await stored.then(
    () => true,
    () => false,
  )
  if (!isKept) return
  if (forms.includes(block)) void setStore('observationGUID', made.observationGUID)
  else setCurrentActiveRowToStore(blockID.iObservationTable, made.observationGUID ?? '', true)
  redraw()
}

async function mayDelete(observationGUID: string): Promise<boolean> {
  const question = fill(csDeleteConfirmGeneral, csConfirmObservation)
  const yes = await mayLose(observationGUID, ask(csDeleteConfirmTitle, question))
  if (!yes) setPageLoaded()
  return yes
}

export async function deleteRow(control: HTMLElement): Promise<void> {
  const observationGUID = partOf(control.id, 'record') ?? ''
  if (await mayDelete(observationGUID)) await deleteObservationLocal(observationGUID)
  redraw()
}

/** Deletes the observation whose form is open and returns to where it was opened from. */
export async function deleteObs(): Promise<void> {
  const observationGUID = getLocalStore('observationGUID') ?? ''
  if (!(await mayDelete(observationGUID))) return
  setStatus(phrases.Deleting, newsTime)
  if (await deleteObservationLocal(observationGUID)) await closeDetailBlock('observationGUID')
}
