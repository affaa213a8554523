/** What is loaded when a user first reaches for a tester. */
import { on } from '#base'
import { loadintData, ReloadIntData } from './classic/import.ts'
import { bluetoothClassic } from './classic/object.ts'
import { pairKZR } from './classic/pair.ts'
import { connectInt } from './classic/stored-tests.ts'
import { clearQVBTextArea, connectListed, exportQVBText, qvbBTdisconnect, qvbBTsend } from './insulation/console.ts'
import { chooseTransmission } from './insulation/panel.ts'
import { chooseMode, chooseW3, pressTesterButton, scanAndConnectBrowser } from './link/controls.ts'
import { bluetoothLowEnergy } from './link/low-energy.ts'
import { confirmAction, output } from './link/messages.ts'
import { endStorageMode, joinResults, onDataW3 } from './results/index.ts'
import { takeWay, wayButtons } from './test-page/get-data.ts'
import { connectInstrument, connectPaired, requestInstrument } from './test-page/instruments.ts'

export { checkConnection } from './link/connection.ts'
export { disconnect } from './link/controls.ts'
export { checkDeviceConnected } from './link/page-start.ts'
export { KZRsetTableRowActive } from './link/rows.ts'
export { openTesterMenu } from './menu/menu.ts'
export { askWaiting } from './results/index.ts'
export { DisplayGetDataModal } from './test-page/get-data.ts'

const idOf = (element: HTMLElement): string => element.dataset.deviceId ?? ''

const clicks: readonly [selector: string, act: (element: HTMLElement) => unknown][] = [
  ['.KZR-BTtype-lowenergy', (entry) => chooseW3(idOf(entry))],
  ['.KZR-BTtype-classic, .connectBlobTransfer', (entry) => pairKZR(idOf(entry))],
  ['.connectStorageMode', (entry) => pairKZR(idOf(entry)).then(connectInt)],
  ['#chromeBTconnect, .connect-another', scanAndConnectBrowser],
  ['.kzr5300-mode-types', chooseMode],
  ['.connectBt', pressTesterButton],
  ['#circuitModeDACH', ReloadIntData],
  [wayButtons.map((id) => `#${id}`).join(), takeWay],
  ['#RequestBLEDevice', requestInstrument],
  ['.connect-instrument', connectInstrument],
  ['.connect-paired', connectPaired],
  ['.QVBDevice', connectListed],
  ['[id^=qvbBTsend]', qvbBTsend],
  ['#qvbBTdisconnect', qvbBTdisconnect],
  ['#qvbClear', clearQVBTextArea],
  ['#qvbExport', exportQVBText],
  ['.radTransmissionMode', chooseTransmission],
]

export function fillLinks(): void {
  joinResults()
  Object.assign(bluetoothLowEnergy, { onDataW3, endStorageMode, output, confirmAction })
  Object.assign(bluetoothClassic, { loadintData })
}

export function joinRoom(): void {
  fillLinks()
  for (const [selector, act] of clicks) on('click', selector, (_event, element) => void act(element))
}
