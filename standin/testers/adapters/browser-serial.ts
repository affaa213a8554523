/** `navigator.serial` with virtual testers behind it. */
import type { RadioClient } from '../radio-client.ts'
import type { User } from './browser-bluetooth.ts'

/**
 * `readable` is null until `open` has succeeded and again after a loss, so the page can tell from
 * it whether there is something to read.
 */
class Port {
  readable: ReadableStream<Uint8Array> | null = null
  private source: ReadableStreamDefaultController<Uint8Array> | undefined
  private readonly radio: RadioClient
  private readonly id: string

  constructor(radio: RadioClient, id: string) {
    this.radio = radio
    this.id = id
    radio.listen((event) => {
      if (event.type === 'changed' || event.id !== id) return
      // Without a stream there is no `source`, and bytes that arrive then are dropped, not kept
      // for later.
      if (event.type === 'data') this.source?.enqueue(Uint8Array.from(event.bytes))
      else this.unplug()
    })
  }

  async open({ baudRate }: { baudRate: number }): Promise<void> {
    try {
      await this.radio.call('connect', this.id, 'usb')
    } catch {
      throw new DOMException('Failed to open serial port.', 'NetworkError')
    }
    await this.radio.call('setUpCable', this.id, { baudRate })
    // `start` runs while the stream is being built, so `source` is ready as soon as the page can
    // see `readable`.
    this.readable = new ReadableStream({
      start: (source) => {
        this.source = source
      },
    })
  }

  async setSignals(signals: { dataTerminalReady?: boolean; requestToSend?: boolean }): Promise<void> {
    // The cable gets a single value: true only when both lines are raised. With one of them false
    // or left out it is false.
    await this.radio.call('setUpCable', this.id, {
      signals: Boolean(signals.dataTerminalReady && signals.requestToSend),
    })
  }

  /**
   * The error ends a read that is still waiting. `source` must then be cleared, since adding bytes
   * to a failed stream throws.
   */
  private unplug(): void {
    this.readable = null
    this.source?.error(new DOMException('The device has been lost.', 'NetworkError'))
    this.source = undefined
  }
}

export const browserSerial = (radio: RadioClient, user: User): Serial =>
  ({
    async requestPort() {
      if (!user.isActing())
        throw new DOMException('Must be handling a user gesture to show a permission request.', 'SecurityError')
      // Closing the chooser without a choice gives no id, which becomes the NotFoundError below.
      const id = await user.choose(() => radio.call('devices', 'usb'))
      if (!id) throw new DOMException('No port selected by the user.', 'NotFoundError')
      return new Port(radio, id)
    },
  }) as unknown as Serial
