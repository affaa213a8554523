/** What Bluetooth Low Energy gives in the app and in a browser alike. UUIDs are lower-case texts throughout. */

export interface FoundDevice {
  id: string
  /** As advertised; empty when the device tells none. */
  name: string
  /** Signal strength in dBm, where a scan has measured it. */
  rssi?: number
}

/** An open link. Its calls may overlap: each waits for its turn, as a device answers one at a time. */
export interface LowEnergyLink {
  readonly id: string
  readonly name: string
  /** The characteristics of a service in the device's order; none when it does not offer the service (yet). */
  characteristics(service: string): Promise<string[]>
  /** Each value arrives as bytes of its own, from the moment the device has agreed. A second call replaces the first. */
  subscribe(service: string, characteristic: string, received: (bytes: Uint8Array) => void): Promise<void>
  /** One write, never split. */
  write(service: string, characteristic: string, bytes: Uint8Array): Promise<void>
  /** Ends the link without a call of `lost`. Never rejects. */
  disconnect(): Promise<void>
}

export interface LowEnergyPort {
  /**
   * Rejects when the device cannot be reached. `lost` runs once when an open link breaks: neither after a failed
   * connect nor after a disconnect that the app asked for. A second connect to the same device replaces its link. `stop`
   * ends an attempt that may otherwise last until the device is in reach.
   */
  connect(id: string, lost: () => void, stop?: AbortSignal): Promise<LowEnergyLink>
  /** The open link to a device. No link outlives its page. */
  linkTo(id: string): LowEnergyLink | undefined
}

/** All that are open, by the ids of their devices. */
export const lowEnergyLinks = new Map<string, LowEnergyLink>()
