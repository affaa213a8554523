import { bluetoothModes } from '#config'
import { playSuccessSound, refreshBlock } from '#shell'
import { setStore } from '#store'
import { disconnect } from '../link/controls.ts'
import { drawDeviceLists } from '../link/device-list.ts'
import { readDevices } from '../link/devices.ts'
import { enterTester } from '../link/instrument.ts'
import { showLinkState } from '../link/state.ts'

/** The user works with an older tester from now on. Its link is opened for each transfer. */
export async function pairKZR(id: string): Promise<void> {
  await disconnect()
  void setStore('macKZR', id)
  void setStore('versionKZR', bluetoothModes.BTmodeClasssic)
  showLinkState('paired')
  drawDeviceLists()
  // The page offers the tester's buttons.
  refreshBlock()
  playSuccessSound()
  await enterTester({ name: readDevices().find((device) => device.id === id)?.name ?? '' })
}
