/** An open port. The page holds it until it is unplugged or the page ends. */
export interface SerialPortLink {
  /** Switches DTR and RTS on, without which a tester sends nothing. */
  raiseSignals(): Promise<void>
  /**
   * Hands over the bytes as they come, cut anywhere, and waits for the reader before the next ones. A disturbed
   * reading goes on. Resolves when the port is unplugged.
   */
  read(received: (bytes: Uint8Array) => void | Promise<void>): Promise<void>
}

/** A tester on a USB cable, in browsers that offer serial ports. */
export interface UsbSerial {
  isOffered(): boolean
  /** Opens the browser's chooser with every port, only right after the user's click or key, and opens the one picked. */
  open(baudRate: number): Promise<SerialPortLink>
}
