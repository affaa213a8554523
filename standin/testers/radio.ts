import type { Tester, Way } from './tester.ts'
import type { World } from './world.ts'

/** A tester as an app can see it before a link is open. */
export interface Seen {
  id: string
  name: string
  advertised: string
  /** Signal strength in dBm. */
  rssi: number
}

export interface Opened {
  /** Bytes of a packet. */
  mtu: number
  service: string
  characteristics: readonly string[]
}

/** What an app is told without asking. Bytes are plain numbers, as they also travel as JSON. */
export type RadioEvent =
  | { type: 'data'; id: string; characteristic: string; bytes: number[] }
  | { type: 'lost'; id: string }
  /** A tester was switched on or off. */
  | { type: 'changed' }

interface OpenLink {
  tester: Tester
  mtu: number
  subscribed: Set<string>
  /** Of the USB cable. */
  baudRate: number
  signals: boolean
}

/** Bytes. */
export const smallestPacket = 23
const rightBaudRate = 38_400

/**
 * What one phone or one browser page can do over the air and its cables. Every way to the testers goes through it, so
 * the rules of real links stand here once.
 */
export class Radio {
  private readonly world: World
  private readonly emit: (event: RadioEvent) => void
  private readonly links = new Map<string, OpenLink>()

  constructor(world: World, emit: (event: RadioEvent) => void) {
    this.world = world
    this.emit = emit
    world.radios.add(this)
  }

  notify(event: RadioEvent): void {
    this.emit(event)
  }

  bluetooth(): World['bluetooth'] {
    return this.world.bluetooth
  }

  /** A connected tester no longer advertises. Paired ones are listed also when they are off. */
  devices(way: Way): Seen[] {
    if (way !== 'usb' && this.world.bluetooth !== 'on') return []
    return this.world.testers
      .filter(({ ways, isOn, line }) => ways.includes(way) && (way === 'classic' || (isOn && !line)))
      .map(({ id, name, advertised }) => ({ id, name, advertised, rssi: -58 }))
  }

  /** Ids of the testers that are linked. */
  connected(): string[] {
    return [...this.links.keys()]
  }

  /** `mtu` is what the app's system asks for. */
  connect(id: string, way: Way, mtu = smallestPacket): Opened {
    const tester = this.world.testers.find((one) => one.id === id)
    const isNear = tester?.isOn && tester.ways.includes(way) && (way === 'usb' || this.world.bluetooth === 'on')
    if (!tester || !isNear || (tester.line && !this.links.has(id))) throw new Error('The device is out of reach')
    this.drop(id)
    const link: OpenLink = {
      tester,
      mtu: tester.takesLargePackets() ? mtu : smallestPacket,
      subscribed: new Set(),
      baudRate: 0,
      signals: false,
    }
    this.links.set(id, link)
    tester.line = {
      way,
      send: (bytes, characteristic) => this.deliver(link, way, bytes, characteristic),
      drop: () => {
        this.drop(id)
        this.emit({ type: 'lost', id })
      },
    }
    this.note(link, { call: 'connect', way })
    tester.linked()
    return { mtu: link.mtu, service: tester.service, characteristics: tester.characteristics() }
  }

  private deliver(link: OpenLink, way: Way, bytes: Uint8Array, characteristic: string): void {
    const { id } = link.tester
    if (way === 'lowEnergy') {
      if (!link.subscribed.has(characteristic)) return
      // The rest of a longer value is lost, which an app notices that has forgotten to ask for larger packets.
      this.emit({ type: 'data', id, characteristic, bytes: [...bytes.subarray(0, link.mtu - 3)] })
    } else if (way === 'classic') this.emit({ type: 'data', id, characteristic: '', bytes: [...bytes] })
    else if (link.signals) {
      const isRight = link.baudRate === rightBaudRate
      this.emit({
        type: 'data',
        id,
        characteristic: '',
        bytes: Array.from(bytes, (byte) => (isRight ? byte : byte ^ 0xa5)),
      })
    }
  }

  private drop(id: string): void {
    const link = this.links.get(id)
    if (!link) return
    this.links.delete(id)
    link.tester.line = undefined
  }

  private note(link: OpenLink, deed: Omit<World['calls'][number], 'tester'>): void {
    this.world.calls.push({ tester: link.tester.name, ...deed })
  }

  private open(id: string): OpenLink {
    const link = this.links.get(id)
    if (!link) throw new Error('The device is not connected')
    return link
  }

  subscribe(id: string, characteristic: string): void {
    const link = this.open(id)
    if (!link.tester.characteristics().includes(characteristic))
      throw new Error('The device has no such characteristic')
    link.subscribed.add(characteristic)
    this.note(link, { call: 'subscribe', characteristic })
  }

  write(id: string, bytes: number[], characteristic = ''): void {
    const link = this.open(id)
    this.note(link, { call: 'write', bytes, ...(characteristic && { characteristic }) })
    link.tester.received(Uint8Array.from(bytes))
  }

  /** The settings of a USB port. */
  setUpCable(id: string, { baudRate, signals }: { baudRate?: number; signals?: boolean }): void {
    const link = this.open(id)
    if (baudRate !== undefined) link.baudRate = baudRate
    if (signals !== undefined) link.signals = signals
  }

  disconnect(id: string): void {
    const link = this.links.get(id)
    if (!link) return
    this.note(link, { call: 'disconnect' })
    this.drop(id)
  }

  /** The page has gone, and its links with it. */
  end(): void {
    for (const id of [...this.links.keys()]) this.drop(id)
    this.world.radios.delete(this)
  }
}
