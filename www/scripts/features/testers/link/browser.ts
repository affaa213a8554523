/** Testers in a browser, which connects only to what the user has picked in its own chooser. */
import { wait } from '#base'
import { browserBluetooth } from '#platform'
import { displayAlertMessage, setPageLoading, setStatus } from '#shell'
import { getLocalStore } from '#store'
import { phrases } from '#texts'
import { endAttempt } from './app.ts'
import { faultOf, linkTester } from './engine.ts'
import type { Family } from './families.ts'
import { traceLink } from './trace.ts'
import { tellTrouble } from './trouble.ts'

/** In ms: a tester that has just been switched on is offered before its services are there. */
const warmUp = 6000

/** Lets the user pick a tester of one of the families. The first one speaks when there is no tester. */
export async function connectInBrowser(first: Family, ...others: Family[]): Promise<void> {
  const families = [first, ...others]
  let family = first
  try {
    const device = await browserBluetooth.choose({
      filters: families.map(({ advertised, prefix }) => ({ service: advertised, prefix })),
      services: [...new Set(families.map(({ service }) => service))],
    })
    family = families.find(({ fits }) => fits(device.name)) ?? first
    traceLink('Chosen in the browser', device)
    endAttempt(family)
    setPageLoading()
    const linked = getLocalStore(family.linkedKey)
    if (linked) {
      family.forget(linked)
      await browserBluetooth.linkTo(linked)?.disconnect()
    }
    setStatus(family.texts().connecting, 1500)
    await wait(1500)
    setStatus(family.texts().waking, 4000)
    await wait(warmUp - 1500)
    await linkTester(family, browserBluetooth, device.id, new AbortController().signal)
  } catch (error) {
    traceLink(String(error))
    const fault = faultOf(error)
    if (fault === 'cancelled') displayAlertMessage({ sMessage: phrases.HVNoBTDevice })
    else tellTrouble(family, fault)
  }
}
