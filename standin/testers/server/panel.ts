import type { Setting, Way } from '../tester.ts'
import type { World } from '../world.ts'

/** What the panel shows of a tester. */
export interface PanelTester {
  id: string
  name: string
  about: string
  isOn: boolean
  /** How the app has linked it. */
  way?: Way
  settings: Record<string, Setting>
  keys: string[]
  faults: Record<string, boolean>
}

export interface PanelState {
  /** Why the last action could not be done. */
  refusal?: string
  bluetooth: World['bluetooth']
  testers: PanelTester[]
}

/** Something that the user does: to one tester, or to the Bluetooth of the app's device. */
export interface PanelAction {
  tester?: string
  isOn?: boolean
  press?: string
  set?: Record<string, string>
  faults?: Record<string, boolean>
  bluetooth?: World['bluetooth']
}

export const showTesters = (world: World): PanelTester[] =>
  world.testers.map(({ id, name, about, isOn, line, settings, keys, faults }) => ({
    id,
    name,
    about,
    isOn,
    ...(line && { way: line.way }),
    settings,
    keys: Object.keys(keys),
    faults,
  }))

export function act(world: World, { tester: id, isOn, press, set = {}, faults = {}, bluetooth }: PanelAction): void {
  if (bluetooth) world.switchBluetooth(bluetooth)
  const tester = world.testers.find((one) => one.id === id)
  if (!tester) return
  for (const [name, value] of Object.entries(set)) tester.set(name, value)
  for (const [name, isSet] of Object.entries(faults)) if (name in tester.faults) tester.faults[name] = isSet
  if (isOn !== undefined && isOn !== tester.isOn) tester[isOn ? 'switchOn' : 'switchOff']()
  if (press) tester.keys[press]?.()
}
