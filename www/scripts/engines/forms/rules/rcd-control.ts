import { isCellId, partOf, withParts } from '#base'
import { blockID } from '#config'
import type { RcdItem } from '../asks.ts'
import { fillCircuitRCDDDL } from '../lists/records.ts'

/** Shows a new device in the circuit's cell. */
export function updateRCDControlList({ keyName, keyOther, keyValue }: RcdItem): void {
  if (!keyOther) return
  for (const cell of document.querySelectorAll<HTMLElement>('[id*="*rcdid*"]')) {
    if (!isCellId(cell.id) || cell.id.endsWith('*mod') || partOf(cell.id, 'record') !== keyOther) continue
    cell.textContent = keyName
    if (partOf(cell.id, 'listValue') !== undefined) cell.id = withParts(cell.id, { listValue: keyValue })
  }
}

const withRCDs = [blockID.iRCDDetails, blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails]

/** Lists a new device on the open form and selects it. */
export async function updateRCDDDL({ keyValue }: Pick<RcdItem, 'keyValue'>): Promise<void> {
  await Promise.all(withRCDs.map((block) => fillCircuitRCDDDL(block, keyValue, true)))
}

/** After a device was made for a circuit: in its table or on its form. */
export const showNewRCD = (controlID: string, item: RcdItem): Promise<void> | void =>
  isCellId(controlID) ? updateRCDControlList(item) : updateRCDDDL(item)
