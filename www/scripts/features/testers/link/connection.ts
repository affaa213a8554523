import { appBluetooth, browserBluetooth, isApp, type LowEnergyLink } from '#platform'
import { linkedTester } from './keys.ts'

export const linkOf = (id: string): LowEnergyLink | undefined =>
  id ? (isApp() ? appBluetooth : browserBluetooth).linkTo(id) : undefined

/** Whether a tester is linked now. What the device keeps of it may be from an earlier page. */
export const checkConnection = (id = linkedTester()): boolean => linkOf(id) !== undefined
