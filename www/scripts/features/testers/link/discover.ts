/** Looks around for testers while the user reads the list. */
import { html } from '#base'
import { KZRBLEMainServiceID, TarvexBLEServiceID } from '#config'
import { appBluetooth, classicSerial, isApp } from '#platform'
import { displayAlertMessage, setStatus } from '#shell'
import { bluetoothConstantsText, csOKButton, errAlert, KZRBLEconstants as texts } from '#texts'
import { drawDeviceLists, drawSearch } from './device-list.ts'
import { rememberFound, rememberPaired } from './devices.ts'
import { faultOf } from './engine.ts'
import { traceLink } from './trace.ts'

/** In s. */
const scanTime = 15

/** Why a search could not begin: most often the user has not allowed it. */
export function onListError(error: unknown): void {
  traceLink(`Search: ${error}`)
  const fault = faultOf(error)
  if (fault === 'refused')
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleActionNeeded,
      sMessage: bluetoothConstantsText.BluetoothPermissionError,
      sButton: csOKButton,
    })
  else setStatus(fault === 'off' ? texts.noBTerror : html`LIST ERROR: ${String(error)}`, 5000)
}

let last = new AbortController()

/** A browser finds testers in its own chooser: there the list holds what was connected before. */
export async function refreshDeviceList(): Promise<void> {
  last.abort()
  const search = new AbortController()
  last = search
  drawSearch(isApp())
  if (!isApp()) return
  const scan = appBluetooth.scan({
    services: [KZRBLEMainServiceID, TarvexBLEServiceID],
    seconds: scanTime,
    found: (device) => {
      rememberFound(device)
      drawDeviceLists()
    },
    stop: search.signal,
  })
  const paired =
    classicSerial.isOffered() &&
    classicSerial.paired().then((devices) => {
      rememberPaired(devices)
      drawDeviceLists()
    })
  const refused = (await Promise.allSettled([scan, paired])).find(({ status }) => status === 'rejected')
  if (search.signal.aborted) return
  drawSearch(false)
  if (refused?.status === 'rejected') onListError(refused.reason)
}
