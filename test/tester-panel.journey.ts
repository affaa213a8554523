import { expect, it } from 'vitest'
import { openApp } from './app.ts'
import { openDemoJob, storedRows } from './demo-job.ts'

it('brings a reading from the panel into the circuit, once somebody has used the panel', async () => {
  const { page, context, standin } = await openApp({ user: 'owner', width: 1440, height: 900 })
  const { name } = standin.testers.w3
  const testerScripts = (): Promise<number> => page.locator('script[src^="/testers/"]').count()
  expect(await testerScripts()).toBe(0)

  const panel = await context.newPage()
  await panel.goto(`${standin.address}/testers/`)
  const tester = panel.locator('section', { hasText: name })
  await expect.poll(() => tester.locator('.state').textContent()).toBe('Off')
  await openDemoJob(page, 90)
  expect(await testerScripts()).toBe(0)
  await tester.getByRole('button', { name: 'Switch on' }).click()
  await expect.poll(() => tester.locator('.state').textContent()).toContain('On')

  await page.reload()
  expect(await testerScripts()).toBe(1)
  // From now on the browser has these pages, too: on a slow line they open at once. They are read, not loaded: in a browser
  // that a test drives, a load can hang while one worker takes the place of another.
  const keptPage = () => page.evaluate(async () => (await caches.match('/users/main.html'))?.text())
  await expect.poll(keptPage).toContain('src="/testers/')
  await page.getByText('DB1', { exact: true }).first().click()
  await page.locator('#subHeaderSection').getByText('Circuits').click()
  await page.locator('#KZRbtnBrowserLarge').click()
  await page.locator('.kzr-connect-btn-browser:visible').first().click()
  await page.getByRole('button', { name }).click()
  await expect.poll(() => tester.locator('.state').textContent()).toBe('Connected by Bluetooth')

  await tester.getByLabel('Value').fill('0.47 Ω')
  await tester.getByLabel('Circuit').fill('1')
  await tester.getByLabel('Phase').selectOption('L2')
  await tester.getByRole('button', { name: 'Test', exact: true }).click()
  await page.click('#announced button')
  await page.getByText('Changed to: 0.47').waitFor()
  await page.getByRole('button', { name: 'Yes' }).click()
  const stored = async () =>
    (await storedRows(page, 'circuit'))
      .filter(({ circuitNo, circuitPhase }) => circuitNo === '1' && circuitPhase === 'L2')
      .map((circuit) => circuit.circuitMaxMeasEarthFaultLoopImp)
  await expect.poll(stored).toContain('0.47')
})
