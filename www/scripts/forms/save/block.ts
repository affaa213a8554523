import { ciDataRow, ciDataUpdateOnlyRow, csFormSaveCall } from '../../config/index.ts'
import type { ControlValue } from '../../screens/index.ts'
import { setStatus } from '../../shell/index.ts'
import { phrases } from '../../texts/index.ts'
import { numberOf } from '../control-id.ts'
import { type Deliver, returnBlockControlDataListLocal } from '../fill/read.ts'
import { saveControlByClass } from './save.ts'

/** Passes the controls of a block with their stored values, to be saved or to make a record of. */
export function saveItem(iBlock: number, callback: Deliver): Promise<void> {
  setStatus(phrases.csJobSynchSpinner, 1000)
  return returnBlockControlDataListLocal(iBlock, callback)
}

/** Saves every control of the list that the page holds. */
export async function onControlListReturned(values: readonly ControlValue[]): Promise<void> {
  const saved = values.flatMap(({ keyName }) => {
    const isBound = [ciDataRow, ciDataUpdateOnlyRow].some((type) => type === numberOf(keyName, 'updateRow'))
    const control = isBound ? document.getElementById(keyName) : null
    return control ? [saveControlByClass(control, undefined, csFormSaveCall)] : []
  })
  await Promise.all(saved)
}
