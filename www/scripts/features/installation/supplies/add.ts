import { getNextGuid, htmlEscape } from '#base'
import { modalIDs } from '#config'
import { mayUseName, perform } from '#forms'
import { type Supply, supply } from '#records'
import { MoveToBlock } from '#screens'
import { closeEmptyModal, once, openDialog, setStatus } from '#shell'
import { getLocalStore, setStore } from '#store'
import { readAll } from '#tables'
import { called, fill, phrases } from '#texts'
import { textOf } from '../controls.ts'
import { supplyBlock } from './open.ts'

export const newSupplyModalClick = (): Promise<void> => openDialog(modalIDs.newSupplyModal)

/** Reports print the supplies in the order of this index, so that of a deleted one is not used again. */
const nextIndex = (supplies: readonly Supply[]): number =>
  supplies.reduce((highest, { supplyIndex }) => Math.max(highest, Number(supplyIndex) || 0), 0) + 1

/** Adds a supply to the job and gives its id. */
export async function addNewSupplyLocal(supplyName: string, inspectionID: number | null): Promise<string> {
  const supplyID = getNextGuid()
  const supplyIndex = nextIndex(await readAll('supply'))
  const supplyMaxZsScale = getLocalStore('MaxZsScale')
  await setStore('supply', [supply({ supplyID, inspectionID, supplyName, supplyMaxZsScale, supplyIndex })])
  return supplyID
}

export const createSupplyBtnClick = once(async () => {
  const typed = textOf('name-focus')
  const inspectionID = getLocalStore('inspectionID')
  const name = htmlEscape(typed)
  if (!typed) return
  if (!(await mayUseName({ dupName: name, sTable: 'newSupply', iParent: inspectionID }, called(phrases.Supply)))) return
  setStatus(fill(phrases.AddingSupply, typed), 1000)
  const added = await perform('addNewSupplyLocal', async () => {
    void setStore('supplyID', await addNewSupplyLocal(name, inspectionID))
    void setStore('supplyName', name)
  })
  if (!added) return
  await closeEmptyModal()
  await MoveToBlock(supplyBlock())
})
