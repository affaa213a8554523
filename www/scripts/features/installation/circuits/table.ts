/** Clicks in the tables of circuits and RCDs. */
import { partOf } from '#base'
import { bluetoothModes } from '#config'
import { clickTable } from '#forms'
import { checkForPageRedirect } from '#platform'
import { MoveToBlock, RefreshPage } from '#screens'
import { setPageLoaded } from '#shell'
import { getLocalStore, setStore } from '#store'
import { boardRowTag } from '#tables'
import { asks } from '../asks.ts'
import { checkDeleteRCD } from '../rcds/delete.ts'
import { askDeleteCircuit } from './delete.ts'

/** Readings that the tester can put into the cell that was touched before. */
const readings: readonly (string | undefined)[] = [
  'circuitInsResPhasePhase',
  'circuitInsResPhaseEarth',
  'circuitInsResPhaseNeutral',
  'circuitMaxMeasEarthFaultLoopImp',
  'circuitImpAllCircR1R2',
  'circuitImpAllCircR2',
  'circuitImpRingFinalCircR1',
  'circuitImpRingFinalCircRn',
  'circuitImpRingFinalCircR2cpc',
  'rcdopTimesAtHalfl',
  'rcdopTimesAtl',
  'rcdopTimesAt5l',
]

/** In the tester's touch mode a cell is not edited by hand: it waits for the next measurement. */
async function waitsForTester(cell: HTMLElement): Promise<boolean> {
  const isTouchMode =
    getLocalStore('versionKZR') === bluetoothModes.BTmodeLowEnergy && getLocalStore('KZR5300mode') === 'celltouch'
  if (!isTouchMode || !readings.includes(partOf(cell.id, 'field')) || !asks.checkConnection.answered) return false
  if (!(await asks.checkConnection())) return false
  void setStore('currentCellID', cell.id)
  setPageLoaded()
  return true
}

const openRow =
  (sType: 'circuit' | 'rcd', remove: (recordID: string, name: string, boardID: string) => unknown) =>
  async (row: HTMLElement, event: Event): Promise<unknown> => {
    const { boardID, record: recordID, name, block } = boardRowTag(row)
    const target = event.target
    if (!recordID || !(target instanceof Element)) return setPageLoaded()
    if (target.closest('.delete-button')) return remove(recordID, name, boardID)
    const cell = target.closest<HTMLElement>('.kitepara')
    if (cell) return (await waitsForTester(cell)) || clickTable(cell, event)
    if (!checkForPageRedirect(target.closest('.detailLink') ?? target)) return setPageLoaded()
    return MoveToBlock(block, RefreshPage, { sType, MenuItem: row })
  }

export const circuitLinkClick = openRow('circuit', (circuitID, name) => askDeleteCircuit(circuitID, name))
export const rcdLinkClick = openRow('rcd', (rcdid, rcdname, boardID) => checkDeleteRCD({ rcdid, rcdname, boardID }))
