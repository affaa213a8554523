/** What the device keeps of the tester that is linked now. */
import { bluetoothModes } from '#config'
import { getLocalStore, setStore } from '#store'

export const linkedTester = (): string => getLocalStore('macKZR') ?? ''
const linkKind = (): unknown => getLocalStore('versionKZR')
export const isLowEnergy = (): boolean => linkKind() === bluetoothModes.BTmodeLowEnergy
export const isClassic = (): boolean => linkKind() === bluetoothModes.BTmodeClasssic

const ofTester = ['versionKZR', 'macKZR', 'KZRserialNo', 'KZRdeviceName', 'KZRBlobbingVersion'] as const

export function clearDevicesReferences(): void {
  for (const key of ofTester) void setStore(key, '')
}
