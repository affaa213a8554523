import type { Tester, Way } from './tester.ts'

/** Something that an app has asked of a tester. */
interface RecordedCall {
  tester: string
  call: 'connect' | 'subscribe' | 'write' | 'disconnect'
  way?: Way
  characteristic?: string
  bytes?: number[]
}

/** All testers within reach, and whether the device's Bluetooth can see them. */
export class World {
  /** `refused`: the user withholds the permission. `noLocation`: an Android 11 phone with its location service off. */
  bluetooth: 'on' | 'off' | 'refused' | 'noLocation' = 'on'
  readonly testers: Tester[]
  /** In order, for what tests want to know. */
  readonly calls: RecordedCall[] = []
  /** Those who want to know when a tester is switched. */
  readonly radios = new Set<{ notify(news: { type: 'changed' }): void }>()

  constructor(...testers: Tester[]) {
    this.testers = testers
    for (const tester of testers)
      tester.onSwitch = () => {
        for (const radio of this.radios) radio.notify({ type: 'changed' })
      }
  }

  switchBluetooth(to: World['bluetooth']): void {
    this.bluetooth = to
    if (to !== 'on') for (const { line } of this.testers) if (line?.way !== 'usb') line?.drop()
  }
}
