import type { FoundDevice, LowEnergyPort } from './low-energy.ts'

export interface DeviceChoice {
  /** A device is offered when it fits one of them; without any, every device is. The prefix is matched with its case. */
  filters: { service: string; prefix?: string }[]
  /** All services that the page will use. Others stay closed to it. */
  services: string[]
}

/** Bluetooth Low Energy in a browser, which connects only to what the user has picked in its own chooser. */
export interface BrowserBluetooth extends LowEnergyPort {
  isOffered(): boolean
  /** Opens the chooser: only right after the user's click or key. */
  choose(choice: DeviceChoice): Promise<FoundDevice>
}
