import { queue } from '#base'
import { asPort, LinkError } from './link-error.ts'
import { type FoundDevice, type LowEnergyLink, type LowEnergyPort, lowEnergyLinks as links } from './low-energy.ts'

interface DeviceChoice {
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

const isOffered = (): boolean => typeof navigator !== 'undefined' && 'bluetooth' in navigator

/** A page may connect to these; the browser forgets them with the page. */
const chosen = new Map<string, BluetoothDevice>()

async function choose({ filters, services }: DeviceChoice): Promise<FoundDevice> {
  if (!isOffered()) throw new LinkError('absent', 'This browser has no Bluetooth')
  const device = await navigator.bluetooth.requestDevice({
    ...(filters.length
      ? {
          filters: filters.map(({ service, prefix }) => ({
            services: [service],
            ...(prefix && { namePrefix: prefix }),
          })),
        }
      : { acceptAllDevices: true }),
    optionalServices: services,
  })
  chosen.set(device.id, device)
  return { id: device.id, name: device.name ?? '' }
}

/** The view may show only a part of its buffer. */
const copy = ({ buffer, byteOffset, byteLength }: DataView): Uint8Array =>
  new Uint8Array(buffer, byteOffset, byteLength).slice()

const isMissing = (error: unknown): boolean => (error as Error).name === 'NotFoundError'

function makeLink(device: BluetoothDevice, server: BluetoothRemoteGATTServer, ended: AbortController): LowEnergyLink {
  const { id, name = '' } = device
  const inTurn = queue()
  const request = <Result>(work: () => Promise<Result>): Promise<Result> => asPort(() => inTurn(work))
  const known = new Map<string, BluetoothRemoteGATTCharacteristic>()
  const find = async (service: string, uuid: string) => {
    const key = `${service} ${uuid}`
    const found = known.get(key) ?? (await (await server.getPrimaryService(service)).getCharacteristic(uuid))
    known.set(key, found)
    return found
  }
  const link: LowEnergyLink = {
    id,
    name,
    characteristics: (service) =>
      request(async () => {
        try {
          return (await (await server.getPrimaryService(service)).getCharacteristics()).map(({ uuid }) => uuid)
        } catch (error) {
          if (isMissing(error)) return []
          throw error
        }
      }),
    subscribe: (service, characteristic, received) =>
      request(async () => {
        const source = await find(service, characteristic)
        source.oncharacteristicvaluechanged = () => {
          if (source.value) received(copy(source.value))
        }
        await source.startNotifications()
      }),
    write: (service, characteristic, bytes) =>
      request(async () => (await find(service, characteristic)).writeValueWithResponse(new Uint8Array(bytes))),
    async disconnect() {
      if (links.get(id) !== link) return
      links.delete(id)
      ended.abort()
      server.disconnect()
    },
  }
  return link
}

async function connect(id: string, lost: () => void, stop?: AbortSignal): Promise<LowEnergyLink> {
  const device = chosen.get(id)
  const gatt = device?.gatt
  if (!gatt) throw new LinkError('failed', 'The device has not been chosen on this page')
  const ended = new AbortController()
  const giveUp = () => gatt.disconnect()
  stop?.addEventListener('abort', giveUp)
  const server = await gatt.connect().finally(() => stop?.removeEventListener('abort', giveUp))
  const link = makeLink(device, server, ended)
  const drop = (): void => {
    // The event of a link that the app has ended may come when the next one is open.
    if (server.connected) return
    ended.abort()
    if (links.get(id) !== link) return
    links.delete(id)
    lost()
  }
  device.addEventListener('gattserverdisconnected', drop, { signal: ended.signal })
  links.set(id, link)
  return link
}

export const browserBluetooth: BrowserBluetooth = {
  isOffered,
  choose: (choice) => asPort(() => choose(choice)),
  connect: (id, lost, stop) => asPort(() => connect(id, lost, stop)),
  linkTo: (id) => links.get(id),
}
