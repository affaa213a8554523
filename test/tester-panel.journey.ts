import { expect, it } from 'vitest'
import { openApp } from './app.ts'

it('puts virtual testers into the pages only once their panel is used', async () => {
  const { page, context, standin } = await openApp()
  const own = (): Promise<number> => page.locator('script[src^="/testers/"]').count()
  expect(await own()).toBe(0)

  const panel = await context.newPage()
  await panel.goto(`${standin.address}/testers/`)
  const tester = panel.locator('section', { hasText: standin.testers.w3.name })
  await expect.poll(() => tester.locator('.state').textContent()).toBe('Off')
  await page.reload()
  expect(await own()).toBe(0)

  await tester.getByRole('button', { name: 'Switch on' }).click()
  await page.reload()
  // A page that the browser has kept from before loads itself once more.
  await expect.poll(own).toBe(1)
  await page.waitForLoadState('networkidle')
  await page.evaluate(() => {
    const connect = async (): Promise<void> => {
      const service = '88002301-0015-11e2-9e9a-111111111111'
      const device = await navigator.bluetooth.requestDevice({ acceptAllDevices: true, optionalServices: [service] })
      const found = await (await device.gatt?.connect())?.getPrimaryService(service)
      for (const one of (await found?.getCharacteristics()) ?? []) {
        one.oncharacteristicvaluechanged = () => {
          document.title = `${one.value?.byteLength} bytes`
        }
        await one.startNotifications()
      }
      document.title = 'linked'
    }
    addEventListener('click', () => void connect(), { once: true })
  })
  await page.mouse.click(1, 1)
  await page.getByRole('button', { name: standin.testers.w3.name }).click()
  await expect.poll(() => page.title()).toBe('linked')
  await expect.poll(() => tester.locator('.state').textContent()).toBe('Connected by Bluetooth')
  await tester.getByRole('button', { name: 'Test', exact: true }).click()
  await expect.poll(() => page.title()).toBe('63 bytes')
})
