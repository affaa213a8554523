import { asPort, LinkError } from './link-error.ts'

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
interface UsbSerial {
  isOffered(): boolean
  /** Opens the browser's chooser with every port, only right after the user's click or key, and opens the one picked. */
  open(baudRate: number): Promise<SerialPortLink>
  isOpen(): boolean
}

let current: SerialPort | undefined

const isOffered = (): boolean => typeof navigator !== 'undefined' && 'serial' in navigator

async function read(port: SerialPort, received: (bytes: Uint8Array) => void | Promise<void>): Promise<void> {
  // After a fault on the line, like a wrong stop bit, the port offers a new readable side. Unplugged, it has none.
  while (port.readable) {
    const reader = port.readable.getReader()
    try {
      for (;;) {
        const { value, done } = await reader.read()
        if (done) break
        await received(value)
      }
    } catch (error) {
      console.error('[readLoop] ERROR', error)
    } finally {
      reader.releaseLock()
    }
  }
}

async function open(baudRate: number): Promise<SerialPortLink> {
  if (!isOffered()) throw new LinkError('absent', 'This browser has no serial ports')
  const port = await navigator.serial.requestPort()
  await port.open({ baudRate })
  current = port
  return {
    raiseSignals: () => asPort(() => port.setSignals({ dataTerminalReady: true, requestToSend: true })),
    read: (received) => read(port, received),
  }
}

export const usbSerial: UsbSerial = {
  isOffered,
  open: (baudRate) => asPort(() => open(baudRate)),
  // Unplugged, it has no readable side.
  isOpen: () => Boolean(current?.readable),
}
