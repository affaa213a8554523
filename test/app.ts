import { mkdirSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { resolve } from 'node:path'
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright'
import { afterAll, expect, inject, onTestFinished } from 'vitest'
import type { SeedOptions } from '../standin/seeds/index.ts'
import type { Standin } from '../standin/server.ts'
import { chromium as findChromium } from '../tools/chromium.mjs'
import { loadTexts } from '../www/scripts/texts/language.ts'

/** Who uses the app: the account manager who signs certificates, an engineer, or the operator's support staff. */
const users = ['owner', 'engineer', 'support'] as const
export type UserName = (typeof users)[number]

export interface AppOptions {
  /** Width of the screen in pixels; below 900 it is a touched one. */
  width?: number
  height?: number
  /** Logs in before the page is handed over. Without a name the login page is open. */
  user?: UserName
  /** A larger company than usual. */
  seeds?: SeedOptions
}

/** One browser with stores of its own, like one phone or computer. */
export interface Device {
  page: Page
  context: BrowserContext
  /** Takes the device into the cellar, or out again. */
  offline(on: boolean): Promise<void>
  login(user: UserName): Promise<void>
  /** Writes test/output/<name>.png. */
  screenshot(name: string): Promise<void>
}

export interface App extends Device {
  standin: Standin
  /** Another browser on the same service. */
  device(options?: Pick<AppOptions, 'width' | 'height' | 'user'>): Promise<Device>
}

const output = resolve(import.meta.dirname, 'output')
let browser: Browser | undefined

afterAll(async () => {
  await browser?.close()
  browser = undefined
})

/** The built app on a service of its own, which ends with the test. A page error that nothing caught fails the test. */
export async function openApp({ seeds, ...options }: AppOptions = {}): Promise<App> {
  await loadTexts('EN')
  const { startStandin } = await import('../standin/server.ts')
  browser ??= await chromium.launch({ executablePath: findChromium() })
  const data = mkdtempSync(`${tmpdir()}/orvanta-`)
  const standin = await startStandin({ app: inject('appFolder'), data, forTests: true, ...(seeds && { seeds }) })
  const failures: string[] = []
  const contexts: BrowserContext[] = []

  onTestFinished(async () => {
    for (const context of contexts) await context.close()
    await standin.close()
    rmSync(data, { recursive: true, force: true })
    expect(failures, 'errors that no code of the page caught').toEqual([])
  })

  const device: App['device'] = async ({ width = 1280, height = 800, user } = {}) => {
    const touched = width < 900
    const context = await (browser as Browser).newContext({
      baseURL: standin.address,
      viewport: { width, height },
      hasTouch: touched,
      isMobile: touched,
      locale: 'en-GB',
      timezoneId: 'Europe/London',
    })
    contexts.push(context)
    const page = await context.newPage()
    page.on('pageerror', (error) => failures.push(error.stack ?? error.message))
    await page.goto('/login.html')

    const login = async (name: UserName): Promise<void> => {
      const account = standin.logins[users.indexOf(name)]
      if (!account) throw new Error(`The service has no account for the ${name}`)
      await page.fill('#userName', account.userName)
      await page.fill('#password', account.password)
      await page.click('.loginBtn')
      await page.waitForURL('**/users/main*')
    }
    if (user) await login(user)
    return {
      page,
      context,
      login,
      offline: (on) => context.setOffline(on),
      screenshot: async (name) => {
        mkdirSync(output, { recursive: true })
        await page.screenshot({ path: `${output}/${name}.png` })
      },
    }
  }
  return { ...(await device(options)), standin, device }
}
