import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { type Browser, chromium } from 'playwright'
import { afterAll, expect, inject, onTestFinished } from 'vitest'
import { loadTexts } from '#ground/texts/language.ts'
import type { SeedOptions } from '../standin/seeds/index.ts'
import type { Standin } from '../standin/server.ts'
import { chromium as findChromium } from '../tools/chromium.mjs'
import { type Device, type DeviceOptions, openDevice } from './device.ts'

interface ServiceOptions {
  /** A larger company than usual. */
  seeds?: SeedOptions
  /** The pages reach the virtual testers of `standin.testers` in place of real devices. */
  hasTesters?: boolean
  /** The browser keeps pages that were left, for the step back to them. All tests of a file have to say the same. */
  keepsPages?: boolean
  /** Another build than the one that all journeys open. */
  folder?: string
}

export type AppOptions = DeviceOptions & ServiceOptions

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

/** A service with the built app, which ends with the test. */
export async function openService({ seeds, hasTesters, folder }: ServiceOptions = {}): Promise<Standin> {
  await loadTexts('EN')
  const { startStandin } = await import('../standin/server.ts')
  const data = mkdtempSync(`${tmpdir()}/orvanta-`)
  const app = folder ?? inject('appFolder')
  const standin = await startStandin({
    app,
    data,
    forTests: true,
    ...(seeds && { seeds }),
    ...(hasTesters && { hasTesters }),
  })
  onTestFinished(async () => {
    await standin.close()
    rmSync(data, { recursive: true, force: true })
  })
  return standin
}

/** The built app on a service of its own. A page error that nothing caught fails the test. */
export async function openApp(options: AppOptions = {}): Promise<App> {
  const standin = await openService(options)
  browser ??= await chromium.launch({
    executablePath: findChromium(),
    ...(options.keepsPages && { ignoreDefaultArgs: ['--disable-back-forward-cache'] }),
  })
  const devices: Device[] = []

  onTestFinished(async () => {
    for (const { context } of devices) await context.close()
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
