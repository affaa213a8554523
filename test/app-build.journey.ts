import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import type { Page } from 'playwright'
import { expect, onTestFinished, test } from 'vitest'
import { tableIdent } from '#config'
import { openApp } from './app.ts'
import { type UserName, users } from './device.ts'
import { arrive, create } from './new-job.ts'
import { insertIntoPhone } from './phone.ts'

const origin = 'https://localhost'

/**
 * The service's address is fixed at build time, so the service must be running before this is
 * called, and each phone needs a build of its own. The call blocks until the build is done and
 * throws if it fails.
 */
function buildFor(service: string): string {
  const folder = mkdtempSync(`${tmpdir()}/orvanta-app-`)
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
  const command = ['node_modules/vite/bin/vite.js', 'build', '--mode', 'app', '--outDir', folder, '--logLevel', 'error']
  execFileSync(process.execPath, command, {
    env: { ...process.env, NODE_ENV: 'production', VITE_BACK_END: service },
  })
  return folder
}

/** The app on a phone, with the login page open. */
async function openPhone() {
  const { context, standin, offline } = await openApp({ width: 390, height: 844 })
  const folder = buildFor(standin.address)
  const keyStore = await insertIntoPhone(context)
  // The stand-in service runs on this machine, which Chromium guards from pages of elsewhere.
  await context.grantPermissions(['local-network-access'], { origin })
  // Nothing has to listen at this origin, since each request to it is answered from the folder.
  // Only the path counts: `/users/main.html?a=1` gives the file `users/main.html`.
  await context.route(`${origin}/**`, (route) =>
    route.fulfill({ path: `${folder}${new URL(route.request().url()).pathname}` }),
  )
  const page = await context.newPage()
  await page.goto(`${origin}/redirect_app.html`)
  const login = async (user: UserName): Promise<void> => {
    // Relies on `users` and the service's logins having the same order.
    const account = standin.logins[users.indexOf(user)]
    await page.fill('#userName', account?.userName ?? '')
    await page.fill('#password', account?.password ?? '')
    await page.click('.loginBtn')
  }
  return { page, offline, login, keyStore }
}

test('the pages of the app build open in its web view and reach the service, which has another origin', async () => {
  const { page, login } = await openPhone()
  await login('owner')
  await page.getByText('17 Orchard Close').first().waitFor()
  expect(page.url()).toContain(`${origin}/users/main.html`)
})

const row = (page: Page, name: string) => page.locator('tr[id^="inspection*"]', { hasText: name })
const reference = (page: Page) => page.locator('#JsPlaceHolder [id*="*inspectionContractRef*"]')

async function open(page: Page, name: string): Promise<void> {
  await row(page, name).locator('.nameCell').click()
  await page.locator('#JsPlaceHolder14').waitFor()
}

/**
 * The entry for closing lies in the folded navigation, which has to be opened first. The list
 * counts as ready when a row is there and the mask no longer loads.
 */
async function close(page: Page): Promise<void> {
  await page.click('#mobileShowNav')
  await page.click('.closeJob')
  await page.locator('tr[id^="inspection*"]').first().waitFor()
  await page.locator('#wait-mask:not(.loading)').waitFor({ state: 'attached' })
  // A button that comes under the finger does not count for half a second.
  await page.waitForTimeout(500)
}

/** Names of the files in the app's data folder. */
const files = (page: Page): Promise<string[]> =>
  page.evaluate(
    () =>
      new Promise((done) => {
        const opening = indexedDB.open('Disc')
        opening.onsuccess = () => {
          const reading = opening.result.transaction('FileStorage').objectStore('FileStorage').getAllKeys()
          reading.onsuccess = () => {
            // An open connection would hold up a later deletion or upgrade of the database by the
            // app, so it is closed before the names are handed over.
            opening.result.close()
            done(reading.result.map(String).filter((path) => path.endsWith('.txt')))
          }
        }
      }),
  )

/**
 * Stops at the question; the caller ticks the box and confirms.
 */
async function askToLogOut(page: Page): Promise<void> {
  await page.click('#navCustomerButtonBarMobile .dropdown-toggle')
  await page.click('#navCustomerButtonBarMobile .log-out-button')
}

test('jobs change without a signal, and a colleague who takes the phone over sends one that was made so', async () => {
  const { page, offline, login } = await openPhone()
  await login('owner')
  await arrive(page)
  // The circuits of the job are still on their way when the signal goes.
  await page.route('**/ReturnInspTableDetails', (route) =>
    route.request().postDataJSON().iTable === tableIdent.ciCircuitTable ? undefined : route.continue(),
  )
  // The route above never answers the request for circuits and lets other tables through, so the
  // job is opened, changed and closed with a part of it missing.
  await open(page, '17 Orchard Close')
  await reference(page).fill('R 17')
  await offline(true)
  await close(page)
  await create(page, 'EICR', 'Barn')
  await reference(page).fill('R 18')
  await close(page)
  await open(page, '17 Orchard Close')
  // The text typed before the signal went must come from the phone, as the service cannot be
  // reached.
  expect(await reference(page).inputValue()).toBe('R 17')

  await page.unrouteAll()
  await offline(false)
  await close(page)
  await askToLogOut(page)
  // The same box empties the phone in the last test. Here Barn was not sent, so it has to be kept,
  // and the message names it.
  await page.check('#LgoutChk1')
  await page.click('.confirm-logout-submit')
  await page.getByText('This device holds changes to job "Barn"').waitFor()
  await page.click('#btnAlertOK')
  await login('engineer')
  await page.getByText('Welcome to Orvanta').waitFor()
  await page.getByRole('button', { name: 'OK', exact: true }).click()
  await expect.poll(() => page.locator('.sync-state').first().textContent()).toBe('1 other job is not sent yet')
  // Opening the job is what sends it: the colleague sees the text typed by the owner, and the
  // count of unsent jobs gives way to 'All sent'.
  await open(page, 'Barn')
  await expect.poll(() => reference(page).inputValue()).toBe('R 18')
  await expect.poll(() => page.locator('.sync-state').first().textContent()).toContain('All sent')
})

test('an emptied phone keeps no file of a job that was sent, and logs nobody in', async () => {
  const { page, offline, login, keyStore } = await openPhone()
  await login('owner')
  await arrive(page)
  await open(page, '17 Orchard Close')
  await reference(page).fill('R 17')
  await close(page)
  await offline(true)
  await create(page, 'EICR', 'Barn')
  await close(page)
  await offline(false)
  await open(page, 'Barn')
  await expect.poll(() => page.locator('.sync-state').first().textContent()).toContain('All sent')
  // Makes sure that there is something to remove, files as well as a stored key; otherwise the
  // empty result at the end would prove nothing.
  expect([(await files(page)).length > 1, keyStore.size]).toEqual([true, 1])

  await askToLogOut(page)
  await page.check('#LgoutChk1')
  await page.click('.confirm-logout-submit')
  await page.locator('#btnAlertOK').waitFor()
  // He may end the app now, in place of an answer.
  expect([await files(page), keyStore.size]).toEqual([[], 0])
})
