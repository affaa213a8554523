/** The testers that this device has seen, in the order of their first sight. */
import { getLocalStore, setStore } from '#store'

export interface Device {
  id: string
  name: string
  /** Signal strength in dBm; only scans for Bluetooth Low Energy measure it. */
  rssi?: number
}

export const readDevices = (): Device[] => getLocalStore('KZRDevices') ?? []
export const storeDevices = (devices: Device[]): Promise<void> => setStore('KZRDevices', devices)

/** Shown for the series of the W3 that tells neither model nor serial number. */
export const namelessW3 = 'KZR-W3'
export const nameOfW3 = (name: string): string => (name.startsWith('QJ') ? namelessW3 : name)

/** Characters of a name that have room in a menu or list. */
export const shownName = (name: string): string => name.slice(0, 30)

const isLowEnergyTester = (name: string): boolean => /^(KZR|QJ)/.test(name) || /ZYQU7W|QVB|Q9/i.test(name)

/** The later KZR testers are paired by nobody: they are found by a scan. */
const isClassicTester = (name: string): boolean =>
  /Q9|^QVB/.test(name) || (name.startsWith('KZR') && !/KZR53|W3/.test(name))

/** Adds a device, or gives a known one its present name. */
function withDevice(devices: readonly Device[], found: Device): Device[] {
  const known = devices.some(({ id }) => id === found.id)
  return known
    ? devices.map((device) => (device.id === found.id ? { ...device, name: found.name } : device))
    : [...devices, found]
}

/** A tester that a scan has reported; its name is kept, for a tester of two kinds of link is not offered twice. */
export function rememberFound(device: Device): void {
  if (!device.name) return
  const names = getLocalStore('BLEDevices') ?? []
  if (!names.includes(device.name)) void setStore('BLEDevices', [...names, device.name])
  if (isLowEnergyTester(device.name))
    void storeDevices(withDevice(readDevices(), { ...device, name: nameOfW3(device.name) }))
}

export function rememberPaired(paired: readonly Device[]): void {
  const testers = paired.filter(({ id, name }) => id && isClassicTester(name))
  if (testers.length > 0) void storeDevices(testers.reduce(withDevice, readDevices()))
}

/** The connected tester brings its name up to date; one that is not in the list becomes the list. */
export function rememberConnected(device: Device): void {
  const devices = readDevices()
  const isKnown = devices.some(({ id }) => id === device.id)
  void storeDevices(isKnown ? withDevice(devices, device) : [device])
}
