/** `navigator.bluetooth` with virtual testers behind it. */

import type { Opened, Seen } from '../radio.ts'
import type { RadioClient } from '../radio-client.ts'

/** What stands in for the browser's own windows. */
export interface User {
  /** Whether the page may open a chooser: only right after a click or key. */
  isActing(): boolean
  /** Shows what `look` finds. Answers the id of the device picked; nothing when the user cancels. */
  choose(look: () => Promise<Seen[]>): Promise<string | undefined>
}

/** What desktop browsers agree on with a device by themselves. */
const mtu = 517

/**
 * The return type `never` lets callers use it as a guard: after it, TypeScript knows that the
 * tested value is there.
 */
const refuse = (name: string, message: string): never => {
  throw new DOMException(message, name)
}

/**
 * Belongs to one connection: `connect` makes new ones each time, and those of an earlier
 * connection get no more data.
 */
class Characteristic extends EventTarget {
  readonly uuid: string
  readonly properties = { notify: true, write: true, writeWithoutResponse: true }
  value: DataView | undefined
  oncharacteristicvaluechanged: ((event: Event) => void) | null = null
  private readonly device: Device

  constructor(device: Device, uuid: string) {
    super()
    this.device = device
    this.uuid = uuid
  }

  take(bytes: number[]): void {
    // Browsers may show a part of a larger buffer.
    const buffer = Uint8Array.from([0, 0, ...bytes]).buffer
    // For the bytes [7] the buffer holds [0, 0, 7] and the view starts at 2 with length 1. Code
    // that reads `value.buffer` and ignores `byteOffset` gets two zeros too many.
    this.value = new DataView(buffer, 2)
    const event = new Event('characteristicvaluechanged')
    // `value` is set by now, so listeners can read it from the event's target. They run before the
    // handler in the property.
    this.dispatchEvent(event)
    this.oncharacteristicvaluechanged?.(event)
  }

  async startNotifications(): Promise<this> {
    await this.device.request(() => this.device.radio.call('subscribe', this.device.id, this.uuid))
    return this
  }

  writeValueWithResponse(value: BufferSource): Promise<void> {
    // A view may cover only a part of its buffer, so its offset and length are kept; a plain
    // buffer is taken whole.
    const bytes = ArrayBuffer.isView(value)
      ? new Uint8Array(value.buffer, value.byteOffset, value.byteLength)
      : new Uint8Array(value)
    return this.device.request(() => this.device.radio.call('write', this.device.id, [...bytes], this.uuid))
  }
}

/**
 * Plays both the device and its GATT server. The page's calls on `gatt` and its listeners for the
 * disconnect event thus meet in one object, and `opened` alone tells whether there is a
 * connection.
 */
class Device extends EventTarget {
  readonly id: string
  readonly name: string
  readonly gatt = this
  readonly radio: RadioClient
  private readonly allowed: readonly string[]
  private opened: (Omit<Opened, 'characteristics'> & { characteristics: Characteristic[] }) | undefined
  private isBusy = false

  constructor(radio: RadioClient, { id, name }: Seen, allowed: readonly string[]) {
    super()
    this.radio = radio
    this.id = id
    this.name = name
    this.allowed = allowed
    // Stays for as long as the radio keeps the listener, across connections. Data that comes while
    // closed, or for an unknown characteristic, is dropped.
    radio.listen((event) => {
      if (event.type === 'changed' || event.id !== id) return
      if (event.type === 'lost') this.close()
      else this.opened?.characteristics.find(({ uuid }) => uuid === event.characteristic)?.take(event.bytes)
    })
  }

  get connected(): boolean {
    return this.opened !== undefined
  }

  async connect(): Promise<this> {
    const opened = await this.radio
      .call('connect', this.id, 'lowEnergy', mtu)
      .catch(() => refuse('NetworkError', 'Connection attempt failed.'))
    // Set only after the radio has agreed, so a failed attempt leaves the earlier state as it was.
    this.opened = { ...opened, characteristics: opened.characteristics.map((uuid) => new Characteristic(this, uuid)) }
    return this
  }

  /**
   * Does not wait for the radio: the page gets its event before this returns. A loss that the
   * radio reports later finds nothing open and is ignored.
   */
  disconnect(): void {
    if (!this.opened) return
    void this.radio.call('disconnect', this.id)
    this.close()
  }

  private close(): void {
    // Lets each connection end with one event, whether the page or the device ends it.
    if (!this.opened) return
    this.opened = undefined
    this.dispatchEvent(new Event('gattserverdisconnected'))
  }

  /** A device answers one request at a time, and browsers refuse a second one rather than let it wait. */
  async request<Result>(work: () => Promise<Result>): Promise<Result> {
    if (!this.opened) refuse('NetworkError', 'GATT Server is disconnected. Cannot perform GATT operations.')
    if (this.isBusy) refuse('NetworkError', 'GATT operation already in progress.')
    // No `await` stands between the test and this line, so two calls made in the same turn cannot
    // both get through.
    this.isBusy = true
    try {
      return await work()
    } catch (error) {
      // What the radio refuses reaches the page as a NetworkError with the radio's own message.
      return refuse('NetworkError', (error as Error).message)
    } finally {
      // Also runs after a failure; otherwise one refused request would block all later ones.
      this.isBusy = false
    }
  }

  async getPrimaryService(uuid: string) {
    // Comes before the test for a connection, so a service that was not asked for in
    // `requestDevice` is a SecurityError even when disconnected.
    if (!this.allowed.includes(uuid)) refuse('SecurityError', 'Origin is not allowed to access the service.')
    // Goes through `request` to get its refusals when disconnected or busy. That test has passed
    // when the work runs, which is what the cast relies on.
    const { service, characteristics } = await this.request(async () => this.opened as NonNullable<Device['opened']>)
    if (service !== uuid || !characteristics.length) refuse('NotFoundError', `No Services matching UUID ${uuid} found.`)
    return {
      getCharacteristics: () => this.request(async () => characteristics),
      getCharacteristic: (wanted: string) =>
        this.request(
          async () =>
            characteristics.find((one) => one.uuid === wanted) ??
            refuse('NotFoundError', `No Characteristics matching UUID ${wanted} found.`),
        ),
    }
  }
}

interface Filter {
  services?: string[]
  namePrefix?: string
}

interface Wanted {
  filters?: Filter[]
  acceptAllDevices?: boolean
  optionalServices?: string[]
}

/**
 * Both conditions must hold, and one left out fits every device. A device advertises a single
 * service here, so a filter that lists two different ones fits none.
 */
const fits =
  ({ services = [], namePrefix = '' }: Filter) =>
  ({ name, advertised }: Seen): boolean =>
    services.every((service) => service === advertised) && name.startsWith(namePrefix)

export const browserBluetooth = (radio: RadioClient, user: User): Bluetooth =>
  ({
    async requestDevice({ filters = [], acceptAllDevices, optionalServices = [] }: Wanted) {
      if (!user.isActing()) refuse('SecurityError', 'Must be handling a user gesture to show a permission request.')
      const state = await radio.call('bluetooth')
      if (state === 'refused') refuse('NotAllowedError', 'The user has not granted permission to use Bluetooth.')
      if (state === 'off') refuse('NotFoundError', 'Bluetooth adapter not available.')
      // One fitting filter is enough. The chooser gets the function and not a list, so it can look
      // again while it is open.
      const look = async () =>
        (await radio.call('devices', 'lowEnergy')).filter(
          (device) => acceptAllDevices || filters.some((filter) => fits(filter)(device)),
        )
      const id = await user.choose(look)
      // Looks once more after the choice. A cancelled chooser gives no id, and a device that has
      // gone in the meantime is not found either: both end in the same refusal.
      const chosen = (await look()).find((device) => device.id === id)
      if (!chosen) return refuse('NotFoundError', 'User cancelled the requestDevice() chooser.')
      // Services named in filters are open to the page along with the optional ones;
      // `getPrimaryService` refuses the rest.
      return new Device(radio, chosen, [...filters.flatMap(({ services = [] }) => services), ...optionalServices])
    },
  }) as unknown as Bluetooth
