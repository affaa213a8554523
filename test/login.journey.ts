import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { openReport } from './condition-report.ts'
import { filesAreKept } from './files-kept.ts'

test('a wrong password is refused in words, the right one opens the jobs', async () => {
  const app = await openApp()
  await app.page.fill('#userName', 'ellen@larkspur.example')
  await app.page.fill('#password', 'not the one')
  await app.page.press('#password', 'Enter')
  await app.page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click()
  expect(app.page.url()).toContain('login')

  await app.login('owner')
  expect(await app.page.evaluate(() => localStorage.getItem('authToken'))).toBeTruthy()
})

test('a service in maintenance says so to who logs in', async () => {
  const app = await openApp()
  app.standin.switches?.rules.push(
    { method: 'IsConnectionAlive', answer: 'MaintenanceMode' },
    { method: 'login', status: 500 },
  )
  await app.page.reload()
  await app.page.fill('#userName', 'ellen@larkspur.example')
  await app.page.fill('#password', 'any')
  await app.page.click('.loginBtn')
  await app.page.getByRole('alertdialog').getByText('Orvanta is being updated').waitFor()
})

// Each row is a script and how many loads go without it. After one failure the page loads again by
// itself; after two the user has to press the link.
test.each([
  [/\/users\/main-[^/]+\.js$/, 1],
  [/\/main-rooms-[^/]+\.js$/, 1],
  [/\/rooms-[^/]+\.js$/, 2],
])('a page whose script %s did not arrive %i times loads once more', async (script, times) => {
  const { page, context, failures } = await openApp({ user: 'owner' })
  await page.getByText('Welcome to Orvanta').waitFor()
  const session = await context.newCDPSession(page)
  await session.send('Network.enable')
  // Past the service worker, the requests reach the route below; otherwise its kept files could
  // answer them.
  await session.send('Network.setBypassServiceWorker', { bypass: true })
  let loads = 0
  page.on('request', (request) => {
    if (request.isNavigationRequest()) loads += 1
  })
  // The reload is load 1. For times 2, loads 1 and 2 are refused and the third gets its script, so
  // three are counted in the end.
  await page.route(script, (route) => (loads <= times ? route.abort() : route.continue()))
  await page.evaluate(() => localStorage.setItem('Lang', 'DE'))
  // Returns as soon as the document begins to arrive, as the page may load again before it is
  // complete.
  await page.reload({ waitUntil: 'commit' })
  if (times > 1) {
    // Nothing else happens for some seconds: what needs no script stands, in the language of the user.
    await page.getByRole('button', { name: 'Abmelden' }).waitFor()
    await page.getByRole('link', { name: 'Neu laden' }).click()
  }
  await page.locator('tr.inspection-link').first().waitFor()
  expect(loads).toBe(times + 1)
  // The first load has rightly complained.
  failures.length = 0
})

test('a page that has outlived its release says so when a part of it is gone', async () => {
  const app = await openApp({ user: 'owner' })
  const { page, context } = app
  await openReport(page)
  await filesAreKept(app)
  const session = await context.newCDPSession(page)
  await session.send('Network.enable')
  await session.send('Network.setBypassServiceWorker', { bypass: true })
  // Only scripts asked for from now on are answered with 404; those already running go on, as in a
  // page that was open during a release.
  await page.route('**/assets/*.js', (route) => route.fulfill({ status: 404 }))
  await page.locator('#KZRbtnBrowserLarge').click()
  await page.locator('#announced button', { hasText: 'A new version of Orvanta is available' }).click()
  // The route is lifted before the answer is given, or the newly loaded page would get no scripts
  // either.
  await page.unroute('**/assets/*.js')
  await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'Yes' }).click()])
  // Nobody heard that the part did not come.
  app.failures.length = 0
})
