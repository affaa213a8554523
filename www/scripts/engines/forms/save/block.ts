import { numberOf } from '#base'
import { ciDataRow, ciDataUpdateOnlyRow, csFormSaveCall } from '#config'
import type { ControlValue } from '#screens'
import { setStatus } from '#shell'
import { phrases } from '#texts'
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
