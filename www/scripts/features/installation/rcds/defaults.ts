import { iNoPoles, iOpCurrent, iOpTimeAtHalf, iTestButton, modalIDs } from '#config'
import { perform, storedText } from '#forms'
import { changercd, type Rcd } from '#records'
import { closeEmptyModal, openDialog, refreshBlock } from '#shell'
import { getLocalStore } from '#store'
import { textOf } from '../controls.ts'
import { rcdList, storeRcds } from './add.ts'

/** The inputs of the dialog by the number in their ids. */
const inputs = [
  [iOpCurrent, 'rcdopCurrent'],
  [iNoPoles, 'rcdnoOfPoles'],
  [iOpTimeAtHalf, 'rcdopTimesAtHalfl'],
  [iTestButton, 'rcdtestButton'],
] as const satisfies readonly (readonly [number, keyof Rcd])[]

export const setRCDDefaultModalClick = (): Promise<void> => openDialog(modalIDs.setRCDdefault)

/** Gives the values to the board's devices that have none of their own. */
export async function setRCDDefaultLocal(
  boardID: string | null,
  values: readonly (readonly [keyof Rcd, unknown])[],
): Promise<void> {
  const rcds = rcdList()
  for (const rcd of rcds.filter((each) => each.boardID === boardID)) {
    const missing = values.filter(([field]) => !rcd[field])
    if (missing.length > 0) changercd(rcd, Object.fromEntries(missing))
  }
  await storeRcds(rcds)
}

export async function setRCDDefaultsClick(): Promise<void> {
  const values = inputs.flatMap(([input, field]) => {
    const value = textOf(`rcd-${input}-focus`)
    return value ? [[field, storedText(value)] as const] : []
  })
  const filled = await perform('setRCDDefaultLocal', () => setRCDDefaultLocal(getLocalStore('boardID'), values))
  if (!filled) return
  await closeEmptyModal()
  refreshBlock()
}
