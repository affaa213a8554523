import { expect, test } from 'vitest'
import { type App, openApp } from './app.ts'

const entry = (app: App, key: string) => app.page.evaluate((name) => localStorage.getItem(name), key)

/** The worker that keeps the app's files is in charge of the page. */
const filesKept = (app: App) =>
  app.page.evaluate(async () => {
    await navigator.serviceWorker.ready
    if (!navigator.serviceWorker.controller)
      await new Promise((done) => navigator.serviceWorker.addEventListener('controllerchange', done, { once: true }))
  })

test('the second visit opens without a connection, within a second', async () => {
  const app = await openApp({ user: 'engineer' })
  await filesKept(app)
  await app.offline(true)

  const start = Date.now()
  await app.page.goto('/login.html')
  await app.page.locator('#goStraightToJobs').waitFor()
  expect(Date.now() - start).toBeLessThan(1000)
  await app.screenshot('login-offline')

  await app.page.click('#goStraightToJobs')
  await app.page.waitForURL('**/users/main*')
  expect(await app.page.evaluate(() => caches.keys().then((names) => names.length))).toBe(1)
})
