/** What the device keeps of the tester that is linked now. */
import { bluetoothModes } from '#config'
import { getLocalStore, setStore } from '#store'

export const linkedTester = (): string => getLocalStore('macKZR') ?? ''
const linkKind = (): unknown => getLocalStore('versionKZR')
export const isLowEnergy = (): boolean => linkKind() === bluetoothModes.BTmodeLowEnergy
export const isClassic = (): boolean => linkKind() === bluetoothModes.BTmodeClasssic

const ofTester = ['versionKZR', 'macKZR', 'KZRserialNo', 'KZRdeviceName', 'KZRBlobbingVersion'] as const

/** A link belongs to one tab, the keys to all of them. While the lock is held, a tab without a link leaves them alone. */
const lock = 'linked KZR'
let release = (): void => {}

export function holdKeys(): void {
  release()
  const ended = new Promise<void>((resolve) => {
    release = resolve
  })
  void navigator.locks?.request(lock, { mode: 'shared' }, () => ended)
}

export async function areKeysHeld(): Promise<boolean> {
  const { held = [] } = (await navigator.locks?.query()) ?? {}
  return held.some(({ name }) => name === lock)
}

export function clearDevicesReferences(): void {
  release()
  for (const key of ofTester) void setStore(key, '')
}
