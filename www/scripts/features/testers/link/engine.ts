/** Makes a link to a tester usable, whatever its family and whether the app or a browser holds it. */
import { type AppBluetooth, type BrowserBluetooth, LinkError, type LinkFault, type LowEnergyLink } from '#platform'
import type { Family, FamilyFault } from './families.ts'
import { introduceTester } from './instrument.ts'
import { holdTesters } from './other-tab.ts'
import { traceLink } from './trace.ts'

export type Fault = LinkFault | FamilyFault

/** Ends an attempt; the fault decides what the user is told. */
class LinkTrouble extends Error {
  readonly fault: Fault
  constructor(fault: Fault, cause?: unknown) {
    super(`${fault} ${cause ?? ''}`)
    this.fault = fault
  }
}

export const faultOf = (error: unknown): Fault =>
  error instanceof LinkTrouble || error instanceof LinkError ? error.fault : 'failed'

/** One after the other, as a tester answers one request at a time. Answers how many stand. */
async function openChannels(family: Family, link: LowEnergyLink): Promise<number> {
  let open = 0
  for (const { characteristic, received } of family.channels(link.name))
    await link.subscribe(family.service, characteristic, received).then(
      () => {
        open += 1
      },
      (error) => traceLink(`No notifications of ${characteristic}: ${error}`, link),
    )
  return open
}

/**
 * Connects a tester and opens its channels. When it rejects, or `stop` has ended the attempt, nothing is left of the
 * link.
 */
export async function linkTester(
  family: Family,
  port: AppBluetooth | BrowserBluetooth,
  id: string,
  stop: AbortSignal,
): Promise<void> {
  let isLinked = false
  const link = await port.connect(id, () => isLinked && family.lost(id), stop)
  try {
    if ('raiseMTU' in port)
      await port.raiseMTU(id).catch((error) => {
        throw new LinkTrouble('narrow', error)
      })
    if (stop.aborted) return
    holdTesters()
    // What arrives from now on already belongs to this tester.
    family.keep(link)
    introduceTester(link).catch((error) => traceLink(`Not entered on the job: ${error}`, link))
    const open = await openChannels(family, link)
    if (stop.aborted) return
    if (!family.isComplete(open)) throw new LinkTrouble('incomplete', `${open} channels`)
    isLinked = true
    traceLink(`Linked with ${open} channels`, link)
    family.linked(link, open)
  } finally {
    if (!isLinked) {
      family.forget(id)
      await link.disconnect()
    }
  }
}
