/** Bluetooth Low Energy in the app build. The plugin is loaded at the first call, so that a browser page never carries it. */
import type { ScanResult } from '@capacitor-community/bluetooth-le'
import { queue, wait } from '#base'
import { asPort, LinkError } from './link-error.ts'
import { type FoundDevice, type LowEnergyLink, type LowEnergyPort, lowEnergyLinks as links } from './low-energy.ts'

interface Scan {
  /** Devices that advertise one of them are reported. */
  services: string[]
  seconds: number
  /** Once per device; again when its name has become known or changed. */
  found: (device: FoundDevice) => void
  /** Ends the scan early. */
  stop?: AbortSignal
}

export interface AppBluetooth extends LowEnergyPort {
  /** Resolves when the scan has ended; rejects at once when Bluetooth is off or withheld. Several can run side by side. */
  scan(scan: Scan): Promise<void>
  /**
   * Rejects when the device keeps an open link to the smallest packets, which hold 20 bytes of a notification. Answers
   * the bytes of a packet, 3 more than a notification can use.
   */
  raiseMTU(id: string): Promise<number>
}

type Plugin = typeof import('@capacitor-community/bluetooth-le')['BleClient']

/** Bytes. Every device supports it. */
const smallestPacket = 23

/** Up to Android 11 a scan finds nothing while the location service is off, and says nothing. */
let needsLocation = false

async function open(): Promise<Plugin> {
  const [{ BleClient }, { Device }] = await Promise.all([
    import('@capacitor-community/bluetooth-le'),
    import('@capacitor/device'),
  ])
  const { androidSDKVersion: version = 0 } = await Device.getInfo()
  needsLocation = version > 0 && version < 31
  // Its one queue for all devices would hold back the stop of a running test while another device connects.
  BleClient.disableQueue()
  await BleClient.initialize({ androidNeverForLocation: true })
  // Android keeps a link when its page goes. Without its handlers it is of no use, and a connected tester is not found
  // again. Links of other apps stay.
  const leftOpen = await BleClient.getConnectedDevices([])
  await Promise.all(leftOpen.map(({ deviceId }) => BleClient.disconnect(deviceId).catch(() => {})))
  return BleClient
}

let opened: Promise<Plugin> | undefined

async function ready(): Promise<Plugin> {
  opened ??= open()
  const plugin = await opened.catch((error) => {
    // The user may grant the permission later.
    opened = undefined
    throw error
  })
  if (!(await plugin.isEnabled())) throw new LinkError('off', 'Bluetooth is switched off')
  return plugin
}

interface RunningScan extends Scan {
  /** Names by device. */
  told: Map<string, string>
}

/** The device has one scanner, which looks for the services of all scans. */
const scans = new Set<RunningScan>()
let scannedServices: string[] = []
const inTurn = queue()

const names = new Map<string, string>()

function report({ device, localName, rssi, uuids = [] }: ScanResult): void {
  const id = device.deviceId
  // iOS keeps an old name in the device's record after a connection.
  const name = localName ?? device.name ?? ''
  names.set(id, name)
  const advertised = uuids.map((uuid) => uuid.toLowerCase())
  for (const { services, told, found } of scans) {
    const isWanted = !advertised.length || services.some((service) => advertised.includes(service))
    if (!isWanted || told.get(id) === name) continue
    told.set(id, name)
    found({ id, name, ...(rssi !== undefined && { rssi }) })
  }
}

const adaptScanner = (plugin: Plugin): Promise<void> =>
  inTurn(async () => {
    const wanted = [...new Set([...scans].flatMap(({ services }) => services))]
    if (wanted.length && wanted.every((service) => scannedServices.includes(service))) return
    if (scannedServices.length) await plugin.stopLEScan()
    scannedServices = []
    // Without repetitions a scan that starts later would miss what an earlier one has seen.
    if (wanted.length) await plugin.requestLEScan({ services: wanted, allowDuplicates: true }, report)
    scannedServices = wanted
  })

async function scan(wanted: Scan): Promise<void> {
  const plugin = await ready()
  if (needsLocation && !(await plugin.isLocationEnabled()))
    throw new LinkError('refused', 'The location service is switched off')
  if (wanted.stop?.aborted) return
  const running = { ...wanted, told: new Map<string, string>() }
  scans.add(running)
  try {
    await adaptScanner(plugin)
    await wait(wanted.seconds * 1000, wanted.stop)
  } finally {
    scans.delete(running)
    await adaptScanner(plugin)
  }
}

const view = ({ buffer, byteOffset, byteLength }: ArrayBufferView): DataView =>
  new DataView(buffer as ArrayBuffer, byteOffset, byteLength)

function makeLink(plugin: Plugin, id: string, name: string): LowEnergyLink {
  const inTurn = queue()
  const request = <Result>(work: () => Promise<Result>): Promise<Result> => asPort(() => inTurn(work))
  const characteristicsOf = async (service: string) =>
    (await plugin.getServices(id)).find(({ uuid }) => uuid.toLowerCase() === service)?.characteristics ?? []
  const link: LowEnergyLink = {
    id,
    name,
    characteristics: (service) =>
      request(async () => (await characteristicsOf(service)).map(({ uuid }) => uuid.toLowerCase())),
    subscribe: (service, characteristic, received) =>
      request(() =>
        plugin.startNotifications(id, service, characteristic, ({ buffer, byteOffset, byteLength }) =>
          received(new Uint8Array(buffer, byteOffset, byteLength)),
        ),
      ),
    write: (service, characteristic, bytes) =>
      request(async () => {
        const own = (await characteristicsOf(service)).find(({ uuid }) => uuid.toLowerCase() === characteristic)
        const write = own?.properties.writeWithoutResponse ? 'writeWithoutResponse' : 'write'
        await plugin[write](id, service, characteristic, view(bytes))
      }),
    async disconnect() {
      if (links.get(id) !== link) return
      links.delete(id)
      await plugin.disconnect(id).catch(() => {})
    },
  }
  return link
}

async function connect(id: string, lost: () => void): Promise<LowEnergyLink> {
  const plugin = await ready()
  // iOS connects only to a device that it has met since the app started, or that is asked for like this.
  const [known] = await plugin.getDevices([id])
  let link: LowEnergyLink | undefined
  let isBroken = false
  links.delete(id)
  await plugin.connect(id, () => {
    isBroken = true
    if (!link || links.get(id) !== link) return
    links.delete(id)
    lost()
  })
  const nameNow = async () => (await plugin.getConnectedDevices([])).find(({ deviceId }) => deviceId === id)?.name
  const name = names.get(id) || known?.name || (await nameNow()) || ''
  if (isBroken) throw new LinkError('failed', 'The link broke while it was made')
  link = makeLink(plugin, id, name)
  links.set(id, link)
  return link
}

/** The system asks for the largest packets with every connect, so their size only has to be read. */
async function raiseMTU(id: string): Promise<number> {
  const mtu = await (await ready()).getMtu(id)
  if (mtu > smallestPacket) return mtu
  throw new LinkError('failed', 'The device agrees to no larger packets')
}

export const appBluetooth: AppBluetooth = {
  scan: (wanted) => asPort(() => scan(wanted)),
  connect: (id, lost) => asPort(() => connect(id, lost)),
  linkTo: (id) => links.get(id),
  raiseMTU: (id) => asPort(() => raiseMTU(id)),
}
