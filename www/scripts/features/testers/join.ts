import { on } from '#base'
import { installationAsks } from '#installation'
import { isApp } from '#platform'
import { screensAsks } from '#screens'
import { registerDialogs } from '#shell'
import { getLocalStore } from '#store'
import { offerInRows, tablesAsks } from '#tables'
import { textsAsks } from '#texts'
import { isClassic, isLowEnergy } from './link/keys.ts'
import { isHeldElsewhere } from './link/other-tab.ts'
import { joinResultLog } from './log/join.ts'
import { getWaitingReadings } from './log/read.ts'
import { drawTesterButtons } from './menu/button.ts'
import { joinOhmmeter, takeUpOhmmeter } from './ohmmeter/join.ts'
import { onDemand } from './on-demand.ts'

/** Most visits to a job need no tester: the room is loaded when a user first reaches for one. */
const loadRoom = onDemand(async () => {
  const room = await import('./room.ts')
  room.joinRoom()
  return room
})

/** A tester was linked, sought or measuring when the document was left, or one of its readings waits for an answer. */
const hasLeftovers = async (): Promise<boolean> =>
  isClassic() ||
  isLowEnergy() ||
  Boolean(getLocalStore('InstrumentStreamObj')) ||
  (isApp() && Boolean(getLocalStore('KZR5300TempMacID'))) ||
  (getLocalStore('pairedKZR5300') === true && (await getWaitingReadings()).length > 0)

export function joinTesters(): void {
  registerDialogs(['bluetooth-storage-modal', 'HWN57RModal', 'qvb-bluetooth'], () => import('./dialog-bodies.ts'))
  screensAsks.checkDeviceConnected.answer(async () => {
    void takeUpOhmmeter()
    if (!(await hasLeftovers()) || (await isHeldElsewhere())) return
    const room = await loadRoom()
    await room.checkDeviceConnected()
    await room.askWaiting()
  })
  installationAsks.checkConnection.answer(async () => (await loadRoom()).checkConnection())
  tablesAsks.KZRsetTableRowActive.answer(async (row) => (await loadRoom()).KZRsetTableRowActive(row))
  textsAsks.disconnectTester.answer(async () => (await loadRoom()).disconnect())
  offerInRows('circuit', 'connectBt')
  offerInRows('rcd', 'connectBt')
  drawTesterButtons()
  on('click', '.fillKZRDDL', (_event, button) => {
    // The same click may have closed it.
    if (button.parentElement?.classList.contains('open')) void loadRoom().then((room) => room.openTesterMenu(button))
  })
  on('click', '.SerialTestButton', async () => (await loadRoom()).DisplayGetDataModal())
  joinResultLog()
  joinOhmmeter()
  on('click', '.HWN57R-download', async (_event, button) =>
    (await import('./hwn57r/capture.ts')).HWN57RGetData(button as HTMLButtonElement),
  )
}
