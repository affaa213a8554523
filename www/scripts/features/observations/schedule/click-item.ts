/** Links in the rows of a schedule: to the observations of an item, and to one more. */
import { partOf } from '#base'
import { blockID, generalObsTable, htmlPage } from '#config'
import { clickTable } from '#forms'
import { MoveToBlock } from '#screens'
import { setPageLoaded } from '#shell'
import { getLocalStore, setStore } from '#store'
import { rowTag } from '#tables'
import { addNewObservationLocal, deleteObservationLocal, wholeNumber } from '../records/observations.ts'
import { redraw } from '../redraw.ts'

type Act = (link: HTMLElement, row: HTMLTableRowElement) => unknown

const observationOf = (link: HTMLElement): string => partOf(link.id, 'record') ?? ''

/**
 * Makes the action for one block. The id and the table are stored before the move, so that they
 * are in place when the block opens.
 */
const opens =
  (block: number): Act =>
  (link) => {
    void setStore('observationGUID', observationOf(link))
    void setStore('obsTable', generalObsTable)
    return MoveToBlock(block)
  }

/** What the item has as its own outcome becomes that of its first observation. */
function addObservation(_link: HTMLElement, row: HTMLTableRowElement): void {
  // For item 9 this looks for the list "outcome*9*SI". A row without such a list, or with 0 chosen
  // in it, gives the observation no outcome.
  const item = rowTag(row).record
  const own = document.getElementById(`outcome*${item}*SI`)
  void setStore('obsTable', generalObsTable)
  addNewObservationLocal({
    iInspection: getLocalStore('inspectionID'),
    boardID: getLocalStore('sPage') === htmlPage.csBoard ? getLocalStore('boardID') : null,
    ischeduleItem: wholeNumber(item),
    iOutcome: (own instanceof HTMLSelectElement && wholeNumber(own.value)) || null,
  })
  redraw()
}

/**
 * Tried from the top, and the first match takes the click.
 */
const links: readonly (readonly [selector: string, act: Act])[] = [
  ['.obsSI-link', opens(blockID.iObservationDetails)],
  ['.obsLtg-link', opens(blockID.ilightingObs)],
  ['.obsfire-link', opens(blockID.ifireObs)],
  [
    '.obsSI-delete',
    async (link) => {
      // Waiting lets the redraw show the row as deleted. A failed write answers false instead of
      // rejecting, so the redraw follows then as well.
      await deleteObservationLocal(observationOf(link))
      redraw()
    },
  ],
  ['.newobs-link', addObservation],
  ['.kitepara', (cell) => clickTable(cell)],
]

export function siInspectionLinkClick(row: HTMLTableRowElement, event: Event): void {
  const clicked = event.target as Element
  for (const [selector, act] of links) {
    const link = clicked.closest<HTMLElement>(selector)
    // `closest` climbs past the row as well, so a match counts only when it lies inside it.
    if (link && row.contains(link)) return void act(link, row)
  }
  // Reached only when the click hit none of the links; otherwise the action has taken over.
  setPageLoaded()
}
