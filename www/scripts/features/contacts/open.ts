import { blockID, htmlPage } from '#config'
import { gotoPage } from '#screens'
import { getLocalStore, setStore } from '#store'

export async function openContact(personID: string, name: string): Promise<void> {
  const list = getLocalStore('sPage')
  if (list !== htmlPage.csPersonDetails) await setStore('psnCallingPage', list)
  await setStore('personID', personID)
  await setStore('personName', name)
  await setStore('tradingTitle', '')
  await setStore('currentBlock', blockID.iPersonDetails)
  await gotoPage(htmlPage.csPersonDetails)
}

/** Back to the list that the contact was opened from. */
export async function gotoPersonList(): Promise<void> {
  const isByPosition = getLocalStore('psnCallingPage') === htmlPage.csPersonPositions
  await setStore('currentBlock', isByPosition ? blockID.iPersonPositionSummary : blockID.iPersonSummary)
  await gotoPage(isByPosition ? htmlPage.csPersonPositions : htmlPage.csPersons)
}
