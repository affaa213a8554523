import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { type Browser, chromium } from 'playwright'
import { afterAll, expect, inject, onTestFinished } from 'vitest'
import { loadTexts } from '#ground/texts/language.ts'
import type { SeedOptions } from '../standin/seeds/index.ts'
import type { Standin } from '../standin/server.ts'
import { chromium as findChromium } from '../tools/chromium.mjs'
import { type Device, type DeviceOptions, openDevice } from './device.ts'

export interface AppOptions extends DeviceOptions {
  /** A larger company than usual. */
  seeds?: SeedOptions
  /** The pages reach the virtual testers of `standin.testers` in place of real devices. */
  hasTesters?: boolean
  /** Another build than the one that all journeys open. */
  folder?: string
}

export interface App extends Device {
  standin: Standin
  /** Another browser on the same service. */
  device(options?: DeviceOptions): Promise<Device>
}

let browser: Browser | undefined

afterAll(async () => {
  await browser?.close()
  browser = undefined
})

/** The built app on a service of its own, which ends with the test. A page error that nothing caught fails the test. */
export async function openApp({ seeds, hasTesters, folder, ...options }: AppOptions = {}): Promise<App> {
  await loadTexts('EN')
  const { startStandin } = await import('../standin/server.ts')
  browser ??= await chromium.launch({ executablePath: findChromium() })
  const data = mkdtempSync(`${tmpdir()}/orvanta-`)
  const app = folder ?? inject('appFolder')
  const standin = await startStandin({
    app,
    data,
    forTests: true,
    ...(seeds && { seeds }),
    ...(hasTesters && { hasTesters }),
  })
  const devices: Device[] = []

  onTestFinished(async () => {
    for (const { context } of devices) await context.close()
    await standin.close()
    rmSync(data, { recursive: true, force: true })
    expect(
      devices.flatMap(({ failures }) => failures),
      'errors that no code of the page caught',
    ).toEqual([])
  })

  const device: App['device'] = async (wished) => {
    const opened = await openDevice(browser as Browser, standin, wished)
    devices.push(opened)
    return opened
  }
  return { ...(await device(options)), standin, device }
}
