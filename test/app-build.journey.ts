import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { expect, onTestFinished, test } from 'vitest'
import { openApp } from './app.ts'
import { insertIntoPhone } from './phone.ts'

const origin = 'https://localhost'

function buildFor(service: string): string {
  const folder = mkdtempSync(`${tmpdir()}/orvanta-app-`)
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
  const command = ['node_modules/vite/bin/vite.js', 'build', '--mode', 'app', '--outDir', folder, '--logLevel', 'error']
  execFileSync(process.execPath, command, {
    env: { ...process.env, NODE_ENV: 'production', VITE_BACK_END: service },
  })
  return folder
}

test('the pages of the app build open in its web view and reach the service, which has another origin', async () => {
  const { context, standin } = await openApp({ width: 390, height: 844 })
  const folder = buildFor(standin.address)
  await insertIntoPhone(context)
  // The stand-in service runs on this machine, which Chromium guards from pages of elsewhere.
  await context.grantPermissions(['local-network-access'], { origin })
  await context.route(`${origin}/**`, (route) =>
    route.fulfill({ path: `${folder}${new URL(route.request().url()).pathname}` }),
  )
  const page = await context.newPage()
  await page.goto(`${origin}/redirect_app.html`)
  const [owner] = standin.logins
  await page.fill('#userName', owner?.userName ?? '')
  await page.fill('#password', owner?.password ?? '')
  await page.click('.loginBtn')
  await page.getByText('17 Orchard Close').first().waitFor()
  expect(page.url()).toContain(`${origin}/users/main.html`)
})
