/** The instruments that measure for a test record, behind the Bluetooth button of its page. */
import { byId, html, showById, writeById } from '#base'
import { KZRBLEMainServiceID, modalIDs, TarvexBLEServiceID } from '#config'
import { appBluetooth, classicSerial, type FoundDevice, isApp } from '#platform'
import { button, closeEmptyModal, openDialog } from '#shell'
import { getLocalStore } from '#store'
import { phrases } from '#texts'
import { hwn57r } from '../hwn57r/link.ts'
import { connectQ9, connectQVB } from '../insulation/classic.ts'
import { q9, qvb } from '../insulation/link.ts'
import { chooseTester } from '../link/app.ts'
import { connectInBrowser } from '../link/browser.ts'
import { rememberFound } from '../link/devices.ts'
import { onListError } from '../link/discover.ts'
import type { Family } from '../link/families.ts'
import { zyqu7w } from '../ohmmeter/link.ts'

/** The first that fits a name counts. */
const families: readonly [Family, ...Family[]] = [q9, qvb, zyqu7w, hwn57r]

/** Paired in the settings of an Android device. */
const classic: readonly { fits: (name: string) => boolean; connect: (device: FoundDevice) => unknown }[] = [
  { fits: (name) => name.includes('QVB'), connect: connectQVB },
  { fits: (name) => name.startsWith('Q9'), connect: connectQ9 },
]

/** In s. */
const scanTime = 20

type Way = 'lowEnergy' | 'classic'

/** An instrument that has both kinds of link is offered with the one that needs no pairing. */
function offer(way: Way, { id, name }: FoundDevice): void {
  const list = byId('ListOfHVInstrumentsUL')
  const isOurs = (way === 'lowEnergy' ? families : classic).some(({ fits }) => fits(name))
  if (!list || !isOurs || (way === 'classic' && getLocalStore('BLEDevices')?.includes(name))) return
  const listed = [...list.querySelectorAll<HTMLElement>('[data-device-id]')]
  for (const { dataset, parentElement } of listed)
    if (dataset.deviceId === id || dataset.name === name) parentElement?.remove()
  const entry = html`<li><button type="button" class="btn connect-instrument" data-device-id="${id}" data-name="${name}" data-way="${way}">${name}</button></li>`
  list.insertAdjacentHTML('beforeend', `${entry}`)
  writeById('HVtotalDevices', `${list.childElementCount}`)
}

async function lookAround(): Promise<void> {
  const stop = new AbortController()
  byId('empty-modal')?.addEventListener('dialoghidden', () => stop.abort(), { once: true })
  const scan = appBluetooth.scan({
    services: [KZRBLEMainServiceID, TarvexBLEServiceID],
    seconds: scanTime,
    found(device) {
      rememberFound(device)
      offer('lowEnergy', device)
    },
    stop: stop.signal,
  })
  if (classicSerial.isOffered())
    classicSerial.paired().then((devices) => {
      for (const device of devices) offer('classic', device)
    }, onListError)
  await scan.catch(onListError)
  showById('hvLookingforBTLEdevices', false)
  if (byId('ListOfHVInstrumentsUL')?.childElementCount === 0)
    writeById('ListOfHVInstrumentsUL', html`<li>${phrases.HVNoBTDevice}</li>`)
}

const InstrumentModal = (): Promise<void> =>
  openDialog(modalIDs.appBluetoothStorageModalHV, {
    bodyTextSubs: [
      html`<p>${phrases.HVfoundBTDevice} : <b id="HVtotalDevices">0</b></p>
        <ul id="ListOfHVInstrumentsUL" class="choices"></ul><div id="hvLookingforBTLEdevices" class="modalSpinner"></div>`,
    ],
    callback: () => void lookAround(),
  })

/** The browser has a list of its own, which it opens only right after a click. */
const InstrumentModalBrowser = (): Promise<void> =>
  openDialog(modalIDs.appBluetoothStorageModalHV, {
    bodyTextSubs: [
      html`<p>${button(phrases.TIDeviceConnectToBLE, { id: 'RequestBLEDevice', main: true })}</p>
        <p>(${phrases.TIDeviceConnectToBLEonlyBrowser}).</p>`,
    ],
  })

export const seekInstruments = (): Promise<void> => (isApp() ? InstrumentModal() : InstrumentModalBrowser())

export async function requestInstrument(): Promise<void> {
  void closeEmptyModal()
  await connectInBrowser(...families)
}

/** An instrument that was tapped in the list. */
export async function connectInstrument({ dataset }: HTMLElement): Promise<void> {
  const device = { id: dataset.deviceId ?? '', name: dataset.name ?? '' }
  await closeEmptyModal()
  if (dataset.way === 'classic') return void classic.find(({ fits }) => fits(device.name))?.connect(device)
  const family = families.find(({ fits }) => fits(device.name))
  const linked = family && appBluetooth.linkTo(getLocalStore(family.linkedKey) ?? '')
  if (family) await chooseTester(family, device.id, linked?.id ?? '')
}
