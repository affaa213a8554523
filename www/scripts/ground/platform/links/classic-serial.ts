import type { FoundDevice } from './low-energy.ts'

/** An open link. What arrives before a reader is set is kept for it; a new reader replaces the one before. */
export interface ClassicLink {
  readonly id: string
  /** Lines with the line feed that ends them, decoded as UTF-8. */
  readLines(received: (line: string) => void): void
  /** Bytes as they come, cut anywhere. */
  readBytes(received: (bytes: Uint8Array) => void): void
  write(bytes: Uint8Array): Promise<void>
  /** Ends the link without a call of `lost`. Never rejects. */
  disconnect(): Promise<void>
}

/** The serial link of classic Bluetooth, in the Android app only. It holds one link at a time. */
export interface ClassicSerial {
  isOffered(): boolean
  /** The devices that the user has paired in the system's settings. */
  paired(): Promise<FoundDevice[]>
  /** Ends an open link first. `lost` runs once when the link breaks, not after a disconnect that the app asked for. */
  connect(id: string, lost: () => void): Promise<ClassicLink>
  link(): ClassicLink | undefined
}
