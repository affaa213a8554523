/** The instruments that measure for a test record, behind the Bluetooth button of its page. */
import { byId, html, showById, writeById } from '#base'
import { KZRBLEMainServiceID, modalIDs, TarvexBLEServiceID } from '#config'
import { classicSerial, type FoundDevice, isApp } from '#platform'
import { button, closeEmptyModal, openDialog } from '#shell'
import { getLocalStore } from '#store'
import { phrases } from '#texts'
import { hwn57r } from '../hwn57r/link.ts'
import { connectIntHV, connectQVB } from '../insulation/classic.ts'
import { handsOverRecords, q9, qvb } from '../insulation/link.ts'
import { chooseTester } from '../link/app.ts'
import { connectInBrowser } from '../link/browser.ts'
import { linkOf } from '../link/connection.ts'
import { rememberFound } from '../link/devices.ts'
import { onListError } from '../link/discover.ts'
import type { Family } from '../link/families.ts'
import { listDevice, scanForDialog } from '../link/list.ts'
import { zyqu7w } from '../ohmmeter/link.ts'

/** The first that fits a name counts. */
export const families: readonly [Family, ...Family[]] = [q9, qvb, zyqu7w, hwn57r]

/** Paired in the settings of an Android device. */
const classic: readonly { fits: (name: string) => boolean; connect: (device: FoundDevice) => unknown }[] = [
  { fits: handsOverRecords, connect: connectQVB },
  { fits: (name) => /^Q9|QVB/.test(name), connect: connectIntHV },
]

const list = 'ListOfHVInstrumentsUL'

function offer(mark: 'connect-instrument' | 'connect-paired', device: FoundDevice): void {
  listDevice(list, mark, device, mark === 'connect-instrument' ? ' [BLE]' : '')
  writeById('HVtotalDevices', `${byId(list)?.childElementCount}`)
}

/** An instrument that has both kinds of link is offered with the one that needs no pairing. */
const isClassicOnly = ({ name }: FoundDevice): boolean =>
  classic.some(({ fits }) => fits(name)) && !getLocalStore('BLEDevices')?.includes(name)

/** A linked instrument no longer shows itself. */
function offerLinked(): void {
  for (const { linkedKey } of families) {
    const link = linkOf(getLocalStore(linkedKey) ?? '')
    if (link) offer('connect-instrument', link)
  }
}

async function lookAround(): Promise<void> {
  offerLinked()
  if (classicSerial.isOffered())
    classicSerial.paired().then((devices) => {
      for (const device of devices.filter(isClassicOnly)) offer('connect-paired', device)
    }, onListError)
  await scanForDialog([KZRBLEMainServiceID, TarvexBLEServiceID], (device) => {
    rememberFound(device)
    if (families.some(({ fits }) => fits(device.name))) offer('connect-instrument', device)
  })
  showById('hvLookingforBTLEdevices', false)
  if (byId(list)?.childElementCount === 0) writeById(list, html`<li>${phrases.HVNoBTDevice}</li>`)
}

const InstrumentModal = (): Promise<void> =>
  openDialog(modalIDs.appBluetoothStorageModalHV, {
    bodyTextSubs: [
      html`<p>${phrases.HVfoundBTDevice} : <b id="HVtotalDevices">0</b></p>
        <ul id="${list}" class="choices"></ul><div id="hvLookingforBTLEdevices" class="modalSpinner"></div>`,
    ],
    callback: () => void lookAround(),
  })

/** The browser has a list of its own, which it opens only right after a click. */
const InstrumentModalBrowser = (): Promise<void> =>
  openDialog(modalIDs.appBluetoothStorageModalHV, {
    bodyTextSubs: [
      html`<ul id="${list}" class="choices"></ul><p>${button(phrases.TIDeviceConnectToBLE, { id: 'RequestBLEDevice', main: true })}</p>
        <p>(${phrases.TIDeviceConnectToBLEonlyBrowser}).</p>`,
    ],
    callback: offerLinked,
  })

export const seekInstruments = (): Promise<void> => (isApp() ? InstrumentModal() : InstrumentModalBrowser())

export async function requestInstrument(): Promise<void> {
  void closeEmptyModal()
  await connectInBrowser(...families)
}

const deviceOf = ({ dataset }: HTMLElement): FoundDevice => ({
  id: dataset.deviceId ?? '',
  name: dataset.instrumentName ?? '',
})

/** An instrument that was tapped in the list. One that is linked begins anew. */
export async function connectInstrument(entry: HTMLElement): Promise<void> {
  const { id, name } = deviceOf(entry)
  await closeEmptyModal()
  const family = families.find(({ fits }) => fits(name))
  const link = linkOf(id)
  if (family && link) family.linked(link, 1)
  else if (family) await chooseTester(family, id, linkOf(getLocalStore(family.linkedKey) ?? '')?.id ?? '')
}

export async function connectPaired(entry: HTMLElement): Promise<void> {
  const device = deviceOf(entry)
  await closeEmptyModal()
  await classic.find(({ fits }) => fits(device.name))?.connect(device)
}
