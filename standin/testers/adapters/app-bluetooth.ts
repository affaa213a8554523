/** The native side of the app's plugin for Bluetooth Low Energy, with virtual testers behind it. */

import { type Opened, type Seen, smallestPacket } from '../radio.ts'
import type { RadioClient } from '../radio-client.ts'
import type { Plugin } from './plugin.ts'

/**
 * The build decides the case of UUIDs, the packet size asked for, whether a second scan is refused
 * and whether `connect` needs an earlier meeting.
 */
export type AppBuild = 'android' | 'ios'

/** What the plugin asks for on Android, and what iOS settles by itself. */
const mtu = { android: 512, ios: 185 }
/** How often a device advertises, and how long the plugin tries to connect, in ms. */
const advertisingPace = 500
const patience = 10_000

interface Address {
  deviceId: string
  service: string
  characteristic: string
}

/**
 * Pads each byte to two digits, so that `bytesOf` can read the text back in pairs: [1, 171]
 * becomes "01 ab".
 */
const hexOf = (bytes: number[]): string => bytes.map((byte) => byte.toString(16).padStart(2, '0')).join(' ')
/**
 * Picks out pairs of hex digits and skips what stands between them, so "01 ab" and "01AB" both
 * give [1, 171]. Text without a pair gives an empty list.
 */
const bytesOf = (hex: string): number[] => (hex.match(/[\da-f]{2}/gi) ?? []).map((pair) => Number.parseInt(pair, 16))

export function appBluetooth(radio: RadioClient, build: AppBuild): Plugin {
  // UUIDs in scan results and service lists go out in capitals on iOS and in small letters on
  // Android. `write` and `startNotifications` turn what comes back to lower case for the radio.
  const written = (uuid: string): string => (build === 'ios' ? uuid.toUpperCase() : uuid.toLowerCase())
  // Holds the links opened through this plugin object. `open` and the event handler go by this
  // map, not by what the radio reports as connected.
  const links = new Map<string, Opened>()
  /** iOS connects to no device that it has not met. */
  const met = new Set<string>()
  let emit: (event: string, data?: object) => void = () => {}
  let scanner: ReturnType<typeof setInterval> | undefined

  // Only devices in `links` lead to events. `disconnect` takes its link out before it calls the
  // radio, so a loss reported during that call is not announced a second time.
  radio.listen((event) => {
    if (event.type === 'changed') return
    const link = links.get(event.id)
    if (!link) return
    if (event.type === 'data')
      emit(`notification|${event.id}|${link.service}|${event.characteristic}`, { value: hexOf(event.bytes) })
    else {
      links.delete(event.id)
      emit(`disconnected|${event.id}`)
    }
  })

  const open = (id: string): Opened => {
    const link = links.get(id)
    if (!link) throw new Error('Not connected to device.')
    return link
  }
  // Serves both kinds of write. It does not look in `links`, so the radio decides what happens to
  // a device without a link.
  const write = ({ deviceId, characteristic, value }: Address & { value: string }) =>
    radio.call('write', deviceId, bytesOf(value), characteristic.toLowerCase())

  return {
    listen(report) {
      emit = report
    },
    methods: {
      // Fails only on a refused permission. Bluetooth that is switched off passes here and shows
      // in `isEnabled`.
      async initialize() {
        if ((await radio.call('bluetooth')) === 'refused') throw new Error('Permission denied.')
      },
      isEnabled: async () => ({ value: (await radio.call('bluetooth')) !== 'off' }),
      isLocationEnabled: async () => ({ value: (await radio.call('bluetooth')) !== 'noLocation' }),
      async requestLEScan({ services = [], allowDuplicates }: { services?: string[]; allowDuplicates?: boolean }) {
        if (scanner && build === 'ios') throw new Error('Already scanning. Stopping now.')
        // On Android a second scan replaces the first. Without this the earlier timer would run on
        // with no handle left to stop it.
        clearInterval(scanner)
        const reported = new Set<string>()
        const report = ({ id, name, advertised, rssi }: Seen): void => {
          // A device must advertise one of the listed services, so an empty list reports nothing.
          // `reported` is new for each scan: a device seen in the last one is announced again.
          if (!services.includes(advertised) || (reported.has(id) && !allowDuplicates)) return
          reported.add(id)
          met.add(id)
          emit('onScanResult', { device: { deviceId: id, name }, localName: name, rssi, uuids: [written(advertised)] })
        }
        scanner = setInterval(async () => (await radio.call('devices', 'lowEnergy')).forEach(report), advertisingPace)
      },
      async stopLEScan() {
        clearInterval(scanner)
        // The next scan on iOS tests this variable, so a cleared timer alone would still count as
        // scanning.
        scanner = undefined
      },
      async getDevices({ deviceIds }: { deviceIds: string[] }) {
        // Ids count as met without a look at the radio. This lets iOS connect to a device
        // remembered from earlier, with no scan before it.
        for (const id of deviceIds) met.add(id)
        return { devices: deviceIds.map((deviceId) => ({ deviceId })) }
      },
      getConnectedDevices: async () => ({
        devices: (await radio.call('connected')).map((deviceId) => ({ deviceId })),
      }),
      async connect({ deviceId }: Address) {
        if (!met.has(deviceId) && build === 'ios') throw new Error('Device not found.')
        try {
          links.set(deviceId, await radio.call('connect', deviceId, 'lowEnergy', mtu[build]))
        } catch {
          // Whatever made the call fail, the caller waits out the full 10 seconds and gets the
          // same error.
          await new Promise((done) => setTimeout(done, patience))
          throw new Error('Connection timeout.')
        }
      },
      async disconnect({ deviceId }: Address) {
        // A link of an earlier page is not in this list, yet open.
        const isOwn = links.delete(deviceId)
        await radio.call('disconnect', deviceId)
        if (isOwn) emit(`disconnected|${deviceId}`)
      },
      async getServices({ deviceId }: Address) {
        const { service, characteristics } = open(deviceId)
        const properties = { notify: true, write: true, writeWithoutResponse: true }
        const own = characteristics.map((uuid) => ({ uuid: written(uuid), properties, descriptors: [] }))
        // A device that shows no characteristics is answered with no services at all, not with an
        // empty service.
        return { services: own.length ? [{ uuid: written(service), characteristics: own }] : [] }
      },
      async getMtu({ deviceId }: Address) {
        const { mtu } = open(deviceId)
        // A link that got no more than the smallest packet answers -1 in place of a size.
        return { value: mtu > smallestPacket ? mtu : -1 }
      },
      async startNotifications({ deviceId, service, characteristic }: Address) {
        if (open(deviceId).service !== service.toLowerCase()) throw new Error('Service not found.')
        await radio.call('subscribe', deviceId, characteristic.toLowerCase())
      },
      write,
      writeWithoutResponse: write,
    },
  }
}

/** The part of the device plugin that tells the system's version. */
export const appDevice = (radio: RadioClient, build: AppBuild): Plugin => ({
  listen() {},
  methods: {
    async getInfo() {
      // Up to API level 30 Android ties scans to the location setting, so the state "noLocation"
      // goes with 30 and the others with 35. On iOS the field is left out.
      const androidSDKVersion = (await radio.call('bluetooth')) === 'noLocation' ? 30 : 35
      return { platform: build, ...(build === 'android' && { androidSDKVersion }) }
    },
  },
})
