/**
 * Why a device could not be found, connected or used.
 * `off`: Bluetooth (on older phones also the location service) is switched off.
 * `refused`: the user or the device's owner withholds the permission.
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
