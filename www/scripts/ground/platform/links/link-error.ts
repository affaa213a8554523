/**
 * Why a device could not be found, connected or used.
 * `off`: Bluetooth is switched off.
 * `refused`: the permission is withheld, or on older phones the location service is off, without which they find nothing.
 * `absent`: this browser or device has no such interface.
 * `cancelled`: the user closed the chooser without a choice.
 * `failed`: everything else, like a device out of reach.
 */
export type LinkFault = 'off' | 'refused' | 'absent' | 'cancelled' | 'failed'

/** What every port rejects with. The message is the platform's own, so it may hold the name of any device nearby. */
export class LinkError extends Error {
  readonly fault: LinkFault
  constructor(fault: LinkFault, message: string) {
    super(message)
    this.name = 'LinkError'
    this.fault = fault
  }
}

/** In the platforms' own words; the first that fits decides. */
const faults: [fault: LinkFault, words: RegExp][] = [
  ['absent', /globally disabled|not supported|unsupported|not available on this platform|not implemented|BLE is not/i],
  ['off', /adapter (is )?(not available|off)|bluetooth is (off|switched off)/i],
  ['refused', /permission|SecurityError|NotAllowedError/i],
  ['cancelled', /cancell?ed|no port selected/i],
]

/** Gives a platform's failure its kind. */
function asLinkError(error: unknown): LinkError {
  if (error instanceof LinkError) return error
  const { name = '', message = String(error) } = error as Partial<Error>
  const fault = faults.find(([, words]) => words.test(`${name} ${message}`))?.[0] ?? 'failed'
  return new LinkError(fault, message)
}

/** Runs work of a port; its failure gets its kind. */
export async function asPort<Result>(work: () => Result | Promise<Result>): Promise<Result> {
  try {
    return await work()
  } catch (error) {
    throw asLinkError(error)
  }
}
