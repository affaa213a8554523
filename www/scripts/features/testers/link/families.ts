/** What differs between the kinds of testers that speak Bluetooth Low Energy, for the one engine that links them. */
import type { LowEnergyLink } from '#platform'
import type { DialogText } from '#shell'

/** A stream of values that a tester sends. */
interface Channel {
  characteristic: string
  received: (bytes: Uint8Array) => void
}

/**
 * `failed`: not found, or no link at all; `narrow`: results do not fit into one notification; `incomplete`: too few
 * channels.
 */
export type FamilyFault = 'failed' | 'narrow' | 'incomplete'

export interface Family {
  /** Whether a tester belongs here, by the name that it advertises. */
  fits: (name: string) => boolean
  /** Advertised by its testers, for scans and for the browser's chooser. */
  advertised: string
  /** How the names begin that the browser's chooser offers. */
  prefix: string
  /** Holds the channels. */
  service: string
  channels: (name: string) => readonly Channel[]
  /** Whether so many open channels make a working link. */
  isComplete: (open: number) => boolean
  /** In ms: a tester that has just been switched on is seen before its service is there. */
  warmUp: () => number
  texts: () => {
    connecting: string
    found: string
    /** Found again after a link that was incomplete. */
    foundAgain: string
    /** While its services are not there yet. */
    waking: string
    /** Title of the error messages. */
    error: string
    faults: Record<FamilyFault, DialogText>
  }
  /** Key under which the tester stands that is being connected or sought, for the next page to go on. */
  expectedKey: 'KZR5300TempMacID' | 'RQM330TempMacID' | 'ZYQU7WTempMacID' | 'HWNTempMacID' | 'QVBTempMacID'
  /** Key of the linked one. Testers of different families can be linked at the same time. */
  linkedKey: 'macKZR' | 'macPAT' | 'macZYQU7W' | 'macHWN' | 'macQVB'
  /** Stores which tester it is, before its channels are opened. */
  keep: (device: { id: string; name: string }) => void
  /** The link stands, with so many channels. */
  linked: (link: LowEnergyLink, open: number) => void
  /** The opposite of `keep`, for a link that did not come to stand. */
  forget: (id: string) => void
  /** A link that stood has broken. */
  lost: (id: string) => void
}
