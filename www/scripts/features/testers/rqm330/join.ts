import { applianceAsks } from '#appliance'
import { on } from '#base'
import { isApp } from '#platform'
import { screensAsks } from '#screens'
import { getLocalStore, traced } from '#store'
import { bluetoothLowEnergy } from '../link/low-energy.ts'
import { onDemand } from '../on-demand.ts'

/** Many appliances are tested by hand: the link is loaded when a user first reaches for his tester. */
const load = onDemand(async () => {
  const [connect, link, { confirmAction, output }] = await Promise.all([
    import('./connect.ts'),
    import('./link.ts'),
    import('../link/messages.ts'),
  ])
  Object.assign(bluetoothLowEnergy, { confirmAction, output })
  return { ...connect, ...link }
})

/** The appliance tester, for the page of appliance tests. */
export function joinApplianceTester(): void {
  applianceAsks.ConnectToRQM330.answer(async () => (await load()).ConnectToRQM330())
  applianceAsks.sendDataRQM330.answer(async (text) => (await load()).sendDataRQM330(text))
  applianceAsks.sendRQM330ABORT.answer(async () => (await load()).sendRQM330ABORT())
  screensAsks.checkDeviceConnected.answer(async () => {
    if (isApp() && getLocalStore('macPAT')) (await load()).takeUpAfterReload().catch(traced('takeUpAfterReload'))
  })
  on('click', '.connect-rqm330', async (_event, button) => (await load()).connectFound(button))
}
