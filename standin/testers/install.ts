import type { AppBuild } from './adapters/app-bluetooth.ts'
import { type Bridge, bridgeTo } from './adapters/app-bridge.ts'
import { browserBluetooth, type User } from './adapters/browser-bluetooth.ts'
import { browserSerial } from './adapters/browser-serial.ts'
import type { RadioClient } from './radio-client.ts'

/** Picks the first device at once, for tests without a page. */
export const testUser: User = {
  isActing: () => true,
  choose: async (look) => (await look())[0]?.id,
}

/**
 * Puts virtual testers behind the interfaces of this page or process, before the app's own scripts use them. The app's
 * native bridge stays one object, as the plugins' libraries hold on to the first one that they find.
 */
export function install(radio: RadioClient, build: 'browser' | AppBuild, user: User = testUser): void {
  const page = globalThis as { navigator?: object; Capacitor?: Partial<Bridge>; CapacitorCustomPlatform?: object }
  // Node has no navigator.
  page.navigator ??= {}
  if (build === 'browser') {
    if (page.Capacitor) page.Capacitor.getPlatform = () => 'web'
    Object.defineProperties(page.navigator, {
      bluetooth: { value: browserBluetooth(radio, user), configurable: true },
      serial: { value: browserSerial(radio, user), configurable: true },
    })
  } else {
    page.CapacitorCustomPlatform ??= { name: build, plugins: {} }
    page.Capacitor = Object.assign(page.Capacitor ?? {}, bridgeTo(radio, build, { ...page.Capacitor }))
  }
}
