import type { FoundDevice, LowEnergyPort } from './low-energy.ts'

export interface Scan {
  /** Devices that advertise one of them are reported. */
  services: string[]
  seconds: number
  /** Once per device; again when its name has become known or changed. */
  found: (device: FoundDevice) => void
  /** Ends the scan early. */
  stop?: AbortSignal
}

/** Bluetooth Low Energy in the app build. */
export interface AppBluetooth extends LowEnergyPort {
  /** Also false when the user withholds the permission. */
  isOn(): Promise<boolean>
  /** Resolves when the scan has ended. Several can run at once. */
  scan(scan: Scan): Promise<void>
  /**
   * Makes sure that one notification can carry more than the first 20 bytes; rejects when the device refuses.
   * Answers the bytes that fit. On iOS the system has settled it before.
   */
  raiseMTU(id: string, mtu: number): Promise<number>
}
