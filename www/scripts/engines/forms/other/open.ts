import { decodeHTML, withoutEnd } from '#base'
import { type ModalID, modalIDs } from '#config'
import { openDialog } from '#shell'
import { getLocalStore, setStore } from '#store'
import { hasFillAll } from '../cells/tables.ts'
import { valueIn } from '../entry-types.ts'
import { setDDLValue } from '../lists/select.ts'
import { storedField } from '../save/write.ts'
import { targetOf } from '../target.ts'

/** Classes of the list that say how its field is saved; the typed value follows the same rules. */
const ruleMark = /^(js(?!Add)|dup|refresh|mew$|noBlank$|ddl(Phase|MeansEarthing)$|instNomVolt$|brdNomVolt$)/

/** The user may leave the dialog without a value: the list goes on showing what is stored. */
async function showStored(list: HTMLElement): Promise<void> {
  if (!(list instanceof HTMLSelectElement)) return
  list.selectedIndex = 0
  const value = await storedField(targetOf(list.id)).catch(() => undefined)
  setDDLValue(decodeHTML(String(value ?? '')), list)
}

async function open(modalID: ModalID, list: HTMLElement, key: 'otherControl' | 'otherAreaControl'): Promise<void> {
  const id = `${withoutEnd(list.id)}*other`
  // Typed into the list of a cell already.
  const typed = list instanceof HTMLUListElement ? valueIn(list) : ''
  void setStore(key, id)
  await showStored(list)
  await openDialog(modalID, {
    bodyTextSubs: [id],
    callback: () => {
      const input = document.getElementById(id) as HTMLInputElement
      input.classList.add(...[...list.classList].filter((mark) => ruleMark.test(mark)))
      input.value = typed
    },
  })
}

/** Asks for a value that the list does not hold. */
export async function ddlSelectOther(list: HTMLElement): Promise<void> {
  await open(modalIDs.newOtherModal, list, 'otherControl')
  const isTable = hasFillAll(getLocalStore('currentBlock'))
  document.getElementById('controlDefaultsCheckboxWrapper')?.classList.toggle('hide', !isTable)
}

export const ddlSelectOtherArea = (list: HTMLElement): Promise<void> =>
  open(modalIDs.newOtherAreaModal, list, 'otherAreaControl')
