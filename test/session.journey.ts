import { expect, test } from 'vitest'
import { type App, openApp } from './app.ts'

/** The worker that keeps the app's files is in charge of the page. */
const filesKept = (app: App) =>
  app.page.evaluate(async () => {
    await navigator.serviceWorker.ready
    if (!navigator.serviceWorker.controller)
      await new Promise((done) => navigator.serviceWorker.addEventListener('controllerchange', done, { once: true }))
  })

test('the second visit opens without a connection, within a second', async () => {
  const app = await openApp({ user: 'engineer' })
  await app.page.waitForFunction(() => localStorage.getItem('userDisplayName'))
  await filesKept(app)
  await app.offline(true)

  const visits: number[] = []
  for (let visit = 0; visit < 3; visit++) {
    const start = Date.now()
    await app.page.goto('/login.html')
    await app.page.locator('#goStraightToJobs').waitFor()
    visits.push(Date.now() - start)
  }
  expect(Math.min(...visits)).toBeLessThan(1000)
  await app.screenshot('login-offline')

  await app.page.click('#goStraightToJobs')
  await app.page.waitForURL('**/users/main*')
  expect(await app.page.evaluate(() => caches.keys().then((names) => names.length))).toBe(1)
})
