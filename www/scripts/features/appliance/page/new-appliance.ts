/** The dialog behind the list's add button: a new appliance by its number, or one that the client has already. */
import { GetClientForNewPATAsset } from '#assets'
import { byId, showById, writeById } from '#base'
import { modalIDs } from '#config'
import { findByNumber } from '#content'
import { perform } from '#forms'
import { closeEmptyModal, once, openDialog } from '#shell'
import { inEnglish, phrases } from '#texts'
import { labelIn } from '../label/content.ts'
import { clientAppliances, saveNewAsset } from './appliances.ts'
import { showOpened } from './number.ts'
import { openSearch } from './search.ts'

const numberBox = () => byId('selectNewAssetNo') as HTMLInputElement | null
const typedNumber = (): string => labelIn(numberBox()?.value.trim() ?? '').assetNo

export async function userConfirmAddNewAsset(): Promise<void> {
  if (await GetClientForNewPATAsset()) await openDialog(modalIDs.PATNewAppliance)
}

export function enterNewNumber(): void {
  showById('createPATtestChooseSection', false)
  showById('selectNewAssetNoSection', true)
  writeById('newApplianceTitle', inEnglish('Create New Asset', phrases.PATCreateNewAsset))
  numberBox()?.focus()
}

export async function chooseExisting(): Promise<void> {
  await closeEmptyModal()
  await openSearch()
}

/** Whether the number is free. Numbers that differ in their letter case only would be one appliance to an import. */
export async function checkNewNumber(): Promise<boolean> {
  const appliances = await clientAppliances()
  // What stands there now: more may have been typed meanwhile.
  const number = typedNumber()
  const isTaken = findByNumber(appliances)(number).length > 0
  writeById('selectNewAssetOutput', isTaken ? phrases.PATAssetIDExists : '')
  showById('btnCnfOK', number && !isTaken)
  return number !== '' && !isTaken
}

export const addNewAppliance = once(async () => {
  if (!(await checkNewNumber())) return
  await perform('userConfirmAddNewAsset', async () => {
    await saveNewAsset(typedNumber())
    await closeEmptyModal()
    await showOpened()
  })
})
