/** `navigator.serial` with virtual testers behind it. */
import type { Air } from '../air.ts'
import type { User } from './browser-bluetooth.ts'

class Port {
  readable: ReadableStream<Uint8Array> | null = null
  private source: ReadableStreamDefaultController<Uint8Array> | undefined
  private readonly air: Air
  private readonly id: string

  constructor(air: Air, id: string) {
    this.air = air
    this.id = id
    air.hear((news) => {
      if (news.what === 'changed' || news.id !== id) return
      if (news.what === 'data') this.source?.enqueue(Uint8Array.from(news.bytes))
      else this.unplug()
    })
  }

  async open({ baudRate }: { baudRate: number }): Promise<void> {
    try {
      await this.air.call('connect', this.id, 'usb')
    } catch {
      throw new DOMException('Failed to open serial port.', 'NetworkError')
    }
    await this.air.call('cable', this.id, { baudRate })
    this.readable = new ReadableStream({
      start: (source) => {
        this.source = source
      },
    })
  }

  async setSignals(signals: { dataTerminalReady?: boolean; requestToSend?: boolean }): Promise<void> {
    await this.air.call('cable', this.id, { signals: Boolean(signals.dataTerminalReady && signals.requestToSend) })
  }

  private unplug(): void {
    this.readable = null
    this.source?.error(new DOMException('The device has been lost.', 'NetworkError'))
    this.source = undefined
  }
}

export const browserSerial = (air: Air, user: User): Serial =>
  ({
    async requestPort() {
      if (!user.isActing())
        throw new DOMException('Must be handling a user gesture to show a permission request.', 'SecurityError')
      const id = await user.choose(() => air.call('around', 'usb'))
      if (!id) throw new DOMException('No port selected by the user.', 'NotFoundError')
      return new Port(air, id)
    },
  }) as unknown as Serial
