/** The W3 multifunction tester. */
import { blockID, bluetoothModes, KZRBLEMainServiceID, testCharacteristics, testService } from '#config'
import { isApp } from '#platform'
import { isPellmarLogin, playSuccessSound, setPageLoaded, setStatus } from '#shell'
import { getLocalStore, removeLocalStore, setStore, traced } from '#store'
import { phrases, KZRBLEconstants as texts } from '#texts'
import { pursueTester } from './app.ts'
import { drawDeviceLists } from './device-list.ts'
import { nameOfW3, rememberConnected, storeDevices } from './devices.ts'
import type { Family } from './families.ts'
import { getDeviceNameAndSerialNo } from './instrument.ts'
import { clearDevicesReferences, holdKeys, linkedTester } from './keys.ts'
import { bluetoothLowEnergy } from './low-energy.ts'
import { setUIasBTdeviceConnected, showLinkState } from './state.ts'
import { traceLink } from './trace.ts'

/** Some testers send every kind of result over their first characteristic. */
const oneForAll = 1

function keep(device: { id: string; name: string }): void {
  const name = nameOfW3(device.name)
  void setStore('macKZR', device.id)
  void setStore('KZRserialNo', getDeviceNameAndSerialNo({ name }).serialNumber)
  void setStore('KZRdeviceName', name)
  void setStore('versionKZR', bluetoothModes.BTmodeLowEnergy)
  if (isApp()) rememberConnected({ id: device.id, name })
  else void storeDevices([{ id: device.id, name }])
}

function onConnectW3(_link: unknown, open: number): void {
  holdKeys()
  // Such a tester is ready sooner after it was switched on.
  if (open === oneForAll) void setStore('W3FastConnectVersion', true)
  else removeLocalStore('W3FastConnectVersion')
  void setStore('pairedKZR5300', true)
  setPageLoaded()
  setStatus(texts.connected, 2000)
  playSuccessSound()
  setUIasBTdeviceConnected()
  drawDeviceLists()
  // One customer points with them at the field for the next result.
  const isPointing = isPellmarLogin() && getLocalStore('currentBlock') === blockID.iBoardDetailsandTestResults
  for (const button of document.querySelectorAll('.connectBt')) button.classList.toggle('hide', !isPointing)
}

function forget(id: string): void {
  // Another tester may have taken its place already.
  if (linkedTester() && linkedTester() !== id) return
  clearDevicesReferences()
  showLinkState('lost')
  drawDeviceLists()
}

/**
 * Back to the state without a tester. It is taken back as soon as it is in reach again; only a browser that has loaded
 * the page anew needs the user for that.
 */
export function onLoseConnectionW3(reason?: string, id = linkedTester()): void {
  traceLink(`Link lost ${reason ?? ''}`, { id })
  setPageLoaded()
  const needsUser = reason === 'pagereload' && !isApp()
  if (needsUser) setStatus(phrases.TesterConnectAgain, 10_000)
  else if (reason !== 'pagereload') setStatus(texts.disconnected, 2000)
  forget(id)
  if (id && !needsUser) void pursueTester(w3, id)
}

export const w3: Family = {
  fits: (name) => name.includes('KZR') || name.startsWith('QJ'),
  advertised: KZRBLEMainServiceID,
  prefix: 'KZR',
  service: testService,
  channels: () =>
    testCharacteristics.map((characteristic) => ({
      characteristic,
      received: (bytes) => bluetoothLowEnergy.onDataW3(bytes),
    })),
  isComplete: (open) => open === testCharacteristics.length || open === oneForAll,
  warmUp: () => (getLocalStore('W3FastConnectVersion') ? 4000 : 8500),
  texts: () => ({
    connecting: texts.connecting,
    found: texts.found,
    foundAgain: texts.foundAgain,
    waking: texts.KZRW3browserWaitingForTestServices,
    error: texts.error,
    faults: {
      failed: texts.troubleshooting,
      narrow: texts.resizeMTUError,
      incomplete: isApp() ? texts.troubleshooting : texts.KZRW3browserTestServiceError,
    },
  }),
  expectedKey: 'KZR5300TempMacID',
  linkedKey: 'macKZR',
  keep,
  linked: onConnectW3,
  forget,
  // Another tab may have emptied the keys.
  lost(id) {
    onLoseConnectionW3(undefined, id)
    bluetoothLowEnergy.endStorageMode(true).catch(traced('endStorageMode'))
  },
}
