/** The ways by which a result comes onto the open test. */
import { showById, writeById } from '#base'
import { modalIDs, regionConst } from '#config'
import { usbSerial } from '#platform'
import { ask, closeEmptyModal, openDialog } from '#shell'
import { getLocalStore } from '#store'
import { agreeToReplace, isTestDataPopulated, newTestModalClick, readReceived, StoredDataModal } from '#test-records'
import { phrases } from '#texts'
import { CableButtonPressed } from '../insulation/cable.ts'
import { loadQVBBTModal } from '../insulation/console.ts'
import { GetExternalFile } from '../ohmmeter/import.ts'
import { seekInstruments } from './instruments.ts'

interface Way {
  act: () => unknown
  isOffered?: () => boolean
  /** It brings no result. */
  isForSupport?: true
}

/** By the button in the dialog. */
const ways: Readonly<Record<string, Way>> = {
  getdata_Device: { act: StoredDataModal },
  getdata_File: { act: GetExternalFile },
  getdata_Cable: { act: CableButtonPressed, isOffered: usbSerial.isOffered },
  getdata_Bluetooth: { act: seekInstruments },
  getdata_QVB: {
    act: loadQVBBTModal,
    isOffered: () => getLocalStore('regionID') === regionConst.TestRegion,
    isForSupport: true,
  },
}

export const wayButtons = Object.keys(ways)

export const DisplayGetDataModal = (): Promise<void> =>
  openDialog(modalIDs.getDataModal, {
    callback: () => {
      writeById('devicedatacount', `${readReceived().length}`)
      for (const [id, { isOffered }] of Object.entries(ways)) showById(id, isOffered?.() ?? true)
    },
  })

/** A test keeps its result unless the user wants another one in its place; he may want a new test for it. */
async function mayReplaceResult(): Promise<boolean> {
  if (!isTestDataPopulated()) return true
  if (await ask(phrases.getdata, phrases.HVOverwritedataQ)) {
    agreeToReplace(getLocalStore('testID'))
    return true
  }
  if (await ask(phrases.getdata, phrases.HVStartNewTestQ)) await newTestModalClick()
  return false
}

export async function takeWay({ id }: HTMLElement): Promise<void> {
  const way = ways[id]
  await closeEmptyModal()
  if (!way || !(way.isForSupport || (await mayReplaceResult()))) return
  await way.act()
}
