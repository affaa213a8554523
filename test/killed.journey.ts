/*
 * Kills the browser right after an answer was chosen and checks that a new one finds the answer.
 * Both browsers use the same profile folder, the only thing that outlives the kill, so the second
 * reads what the first had already brought to disk.
 */
import { spawnSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { chromium } from 'playwright'
import { expect, onTestFinished, test } from 'vitest'
import { chromium as findChromium } from '../tools/chromium.mjs'
import { openService } from './app.ts'
import { goTo, openReport } from './condition-report.ts'

test('an answer on the checklist is there again, though the browser was killed at once', async () => {
  const { address, logins } = await openService()
  const profile = mkdtempSync(`${tmpdir()}/orvanta-killed-`)
  // Finds the processes by the profile path in their command line; the folder is newly made, so
  // other browsers are spared. Signal 9 cannot be caught, so nothing is saved on the way out.
  const kill = () => spawnSync('pkill', ['-9', '-f', profile])
  onTestFinished(() => {
    // The browser goes first, as it would otherwise still write into the folder being removed.
    kill()
    rmSync(profile, { recursive: true, force: true })
  })
  const start = async () => {
    const context = await chromium.launchPersistentContext(profile, { executablePath: findChromium() })
    return context.newPage()
  }

  const page = await start()
  await page.goto(`${address}/login.html`)
  await page.fill('#userName', logins[0]?.userName ?? '')
  await page.fill('#password', logins[0]?.password ?? '')
  await page.click('.loginBtn')
  await page.waitForURL('**/users/main*')
  await openReport(page)
  await goTo(page, 'Inspection Schedule')
  await page.locator('[id="outcome*889*SI"]').selectOption('Pass')
  kill()

  const again = await start()
  await again.goto(`${address}/users/main.html`)
  // Chosen by its label, read back by its value: "Pass" is "1".
  await expect.poll(() => again.locator('[id="outcome*889*SI"]').inputValue()).toBe('1')
})
