/** The testers in the open tester menu. */
import { byId, html, type Markup, setMarkup } from '#base'
import { isApp } from '#platform'
import { getLocalStore } from '#store'
import { bluetoothConstants, bluetoothConstantsText, KZRBLEconstantsLookup, phrases } from '#texts'
import { type Device, readDevices, shownName } from './devices.ts'
import { isClassic, isLowEnergy, linkedTester } from './keys.ts'

interface Kind {
  fits: (name: string) => boolean
  /** By which handlers know how to connect it. */
  mark: string
  isLinked: (device: Device) => boolean
  /** What can be done with it once it is the linked one. */
  more?: (device: Device) => Markup
}

const isTester = ({ id }: Device): boolean => id === linkedTester()

const transfers = ({ id }: Device): Markup => {
  const { csBluetoothKZRMenuBt, csBluetoothKZRMenuInt } = bluetoothConstants
  const entry = (mark: string, text: string) =>
    html`<li><a href="#" class="kzr4800-DDL-Btn ${mark}" data-device-id="${id}">${text}</a></li>`
  return html`${entry('connectBlobTransfer', csBluetoothKZRMenuBt)}${entry('connectStorageMode', csBluetoothKZRMenuInt)}`
}

/** The first that fits counts. Testers of other kinds have lists of their own. */
const kinds: readonly Kind[] = [
  {
    fits: (name) => /KZR53|QJ|W3/.test(name),
    mark: 'KZR-BTtype-lowenergy',
    isLinked: (device) => isLowEnergy() && isTester(device),
  },
  {
    fits: (name) => name.includes('KZR'),
    mark: 'KZR-BTtype-classic',
    isLinked: (device) => isClassic() && isTester(device),
    more: transfers,
  },
]

function drawDevice(device: Device): Markup | undefined {
  const kind = kinds.find(({ fits }) => fits(device.name))
  if (!kind) return undefined
  const isLinked = kind.isLinked(device)
  return html`<li><a href="#" id="${device.id}" class="${kind.mark} ${isLinked && 'bold'}" data-device-id="${device.id}">${
    isLinked && html`<span class="active-KZR-item">✓</span>`
  }<span class="active-KZR-item-name">${shownName(device.name)}</span></a></li>${isLinked && kind.more?.(device)}`
}

let isSearching = false

/** A browser shows what is in reach in its own chooser. */
const nothing = (): Markup | false =>
  isApp() &&
  html`<li class="no-testers">${isSearching ? phrases.Findingdevices : bluetoothConstantsText.BluetoothNoBTDevicesFound}</li>`

/** Only the open menu has a list. */
export function drawDeviceLists(): void {
  const list = byId('deviceList') ?? byId('deviceListMobileMenu')
  if (!list) return
  const devices = readDevices().map(drawDevice).filter(Boolean)
  setMarkup(
    list,
    html`${devices}${devices.length === 0 && nothing()}${
      getLocalStore('pairedKZR5300') === true &&
      html`<li><a href="#" class="KZR5300LogLookup">${KZRBLEconstantsLookup.KZR5300LogOutput}</a></li>`
    }`,
  )
}

export function drawSearch(searching: boolean): void {
  isSearching = searching
  drawDeviceLists()
}
