/** Supplies and the block that shows the chosen one. */
import { blockID, guidEmpty, htmlPage } from '#config'
import { entryText, returnSupplyListLocal } from '#forms'
import { gotoPage, jobTypeHas, MoveToBlock } from '#screens'
import { setPageLoading } from '#shell'
import { getLocalStore, setStore } from '#store'
import { phrases } from '#texts'

const listID = 'selectSupplyAndEarthingSelect'

/** The form of the supply that the key "supplyID" names. */
export const supplyBlock = (): number =>
  jobTypeHas('bJobTypeTEIC') ? blockID.iSupplyEarthingTEIC : blockID.iSupplyEarthingAdditional

function openSupply(supplyID: string, supplyName: string): Promise<void> {
  setPageLoading()
  void setStore('supplyID', supplyID)
  void setStore('supplyName', supplyName)
  void setStore('currentBlock', supplyBlock())
  return gotoPage(htmlPage.csGeneral)
}

/** The list in the title of the supply forms, from which another supply is opened. */
export async function CreateSupplySelectList(containerID: string, labelID: string): Promise<void> {
  const items = await returnSupplyListLocal(getLocalStore('inspectionID'))
  const place = document.getElementById(containerID)
  if (!place) return
  const list = document.createElement('select')
  list.id = listID
  list.className = 'xxlarge margin-bottom20px'
  list.append(...items.map(({ keyValue, keyName }) => new Option(entryText(keyName), String(keyValue))))
  const open = getLocalStore('currentBlock') === supplyBlock() ? getLocalStore('supplyID') : null
  if (items.some(({ keyValue }) => keyValue === open)) list.value = String(open)
  place.replaceChildren(list)
  const label = document.getElementById(labelID)
  if (label) label.textContent = phrases.SelectExistingSupply
  list.setAttribute('aria-label', phrases.SelectExistingSupply)
}

export async function chooseSupply(list: HTMLSelectElement): Promise<void> {
  if (list.value === guidEmpty) await MoveToBlock(blockID.iSupplyEarthingMain)
  else await openSupply(list.value, list.selectedOptions[0]?.text ?? '')
}
