/** Testers are connected at the user's choice, here in the app, and sought when they are lost, also in a browser. */
import { wait } from '#base'
import { appBluetooth, browserBluetooth, isApp } from '#platform'
import { setPageLoaded, setPageLoading, setStatus } from '#shell'
import { removeLocalStore, setStore } from '#store'
import { phrases } from '#texts'
import { type Fault, faultOf, linkTester } from './engine.ts'
import type { Family } from './families.ts'
import { traceLink } from './trace.ts'
import { tellTrouble } from './trouble.ts'

/** How long a scan lasts, in s, and the time from the start of one to the start of the next, in ms. */
const scanTime = 15
const scanPace = 16_000

/** One attempt for each family: a new one ends the one before. */
const attempts = new Map<Family, { id: string; stop: AbortController }>()

/** The tester that is being connected or sought now. */
export const expectedTester = (family: Family): string | undefined => attempts.get(family)?.id

export function endAttempt(family: Family): void {
  attempts.get(family)?.stop.abort()
  attempts.delete(family)
  removeLocalStore(family.expectedKey)
}

function begin(family: Family, id: string): AbortSignal {
  endAttempt(family)
  const stop = new AbortController()
  attempts.set(family, { id, stop })
  void setStore(family.expectedKey, id)
  return stop.signal
}

async function isInReach(family: Family, id: string, stop: AbortSignal): Promise<boolean> {
  const end = new AbortController()
  const halt = () => end.abort()
  stop.addEventListener('abort', halt)
  let isSeen = false
  const found = (device: { id: string; name: string }) => {
    if (device.id !== id || !family.fits(device.name)) return
    isSeen = true
    halt()
  }
  await appBluetooth
    .scan({ services: [family.advertised], seconds: scanTime, found, stop: end.signal })
    .finally(() => stop.removeEventListener('abort', halt))
  return isSeen
}

async function warmUp(family: Family, found: string, stop: AbortSignal): Promise<void> {
  setStatus(found, 1900)
  const ready = wait(family.warmUp(), stop)
  await wait(2000, stop)
  if (!stop.aborted) setStatus(family.texts().waking, 6000)
  await ready
}

/** One try. Answers what went wrong; nothing when the tester is linked or the attempt has ended. */
async function reach(family: Family, id: string, stop: AbortSignal, found?: string): Promise<Fault | undefined> {
  try {
    // A browser cannot look around: it tries the link itself.
    if (found && isApp()) {
      if (!(await isInReach(family, id, stop))) return stop.aborted ? undefined : 'failed'
      await warmUp(family, found, stop)
    }
    if (stop.aborted) return undefined
    if (isApp()) setStatus(family.texts().connecting, 1500)
    await linkTester(family, isApp() ? appBluetooth : browserBluetooth, id, stop)
    if (!stop.aborted) endAttempt(family)
    return undefined
  } catch (error) {
    return stop.aborted ? undefined : faultOf(error)
  }
}

/**
 * Seeks a tester in silence, and without end: Bluetooth may be off for a while, the tester in another room. One that
 * cannot be linked a second time needs the user's help.
 */
export async function pursueTester(family: Family, id: string, failures = 0): Promise<void> {
  const stop = begin(family, id)
  traceLink('Seeking the tester', { id })
  let incomplete = failures
  let last: Fault | undefined
  while (!stop.aborted) {
    const turn = wait(scanPace, stop)
    const { found, foundAgain } = family.texts()
    const fault = await reach(family, id, stop, incomplete > 0 ? foundAgain : found)
    if (fault === 'incomplete') incomplete += 1
    // A tester may stay away for the whole day.
    if (fault !== last) traceLink(`Not linked: ${fault}`, { id })
    last = fault
    if (fault === 'narrow' || (fault === 'incomplete' && incomplete > 1)) {
      endAttempt(family)
      tellTrouble(family, fault, true)
    }
    await turn
  }
}

/**
 * The user has chosen a tester, which takes the place of the linked one. The first one is looked for: it may have been
 * switched on a moment ago.
 */
export async function chooseTester(family: Family, id: string, linked: string): Promise<void> {
  const wasSought = expectedTester(family) === id
  const stop = begin(family, id)
  setPageLoading()
  if (linked) {
    family.forget(linked)
    await appBluetooth.linkTo(linked)?.disconnect()
  } else setStatus(phrases.TIDeviceConnectionScanning, 2000)
  const fault = await reach(family, id, stop, linked ? undefined : family.texts().found)
  if (!fault) return
  traceLink(`Not linked: ${fault}`, { id })
  if (fault === 'incomplete') {
    setPageLoaded()
    return pursueTester(family, id, 1)
  }
  endAttempt(family)
  family.forget(id)
  tellTrouble(family, fault)
  if (wasSought) return pursueTester(family, id)
}
