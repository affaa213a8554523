import { mkdirSync } from 'node:fs'
import type { Browser, BrowserContext, Page } from 'playwright'
import type { Standin } from '../standin/server.ts'

/** Who uses the app: the account manager who signs certificates, an engineer, or the operator's support staff. */
export const users = ['owner', 'engineer', 'support'] as const
export type UserName = (typeof users)[number]

export interface DeviceOptions {
  /** Width of the screen in pixels; below 900 it is a touched one. */
  width?: number
  height?: number
  /** Logs in before the page is handed over. Without a name the login page is open. */
  user?: UserName
  /** How many times slower than this machine its processor is. */
  slowdown?: number
}

/** In ms, for every element that a test waits for. After 50 s the app frees a page by itself that it has left busy. */
const patience = 45_000

/** One browser with stores of its own, like one phone or computer. */
export interface Device {
  page: Page
  context: BrowserContext
  /** Errors that no code of the page caught. */
  failures: string[]
  /** Takes the device into the cellar, or out again. */
  offline(on: boolean): Promise<void>
  login(user: UserName): Promise<void>
  /** Writes test/output/<name>.png. */
  screenshot(name: string): Promise<void>
}

export async function openDevice(
  browser: Browser,
  standin: Standin,
  { width = 1280, height = 800, user, slowdown = 1 }: DeviceOptions = {},
): Promise<Device> {
  const touched = width < 900
  const context = await browser.newContext({
    baseURL: standin.address,
    viewport: { width, height },
    hasTouch: touched,
    isMobile: touched,
    locale: 'en-GB',
    timezoneId: 'Europe/London',
  })
  context.setDefaultTimeout(patience)
  const page = await context.newPage()
  if (slowdown > 1) {
    const session = await context.newCDPSession(page)
    await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  }
  const failures: string[] = []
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
    failures,
    login,
    offline: (on) => context.setOffline(on),
    screenshot: async (name) => {
      mkdirSync('test/output', { recursive: true })
      await page.screenshot({ path: `test/output/${name}.png` })
    },
  }
}
