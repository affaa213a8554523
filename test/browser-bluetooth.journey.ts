import { type CDPSession, chromium, type Page } from 'playwright'
import { afterEach, expect, it } from 'vitest'
import type { BrowserBluetooth, LowEnergyLink } from '#ground/platform/links/index.ts'
import { chromium as findChromium } from '../tools/chromium.mjs'

const service = '88002301-0015-11e2-9e9a-111111111111'
const loop = '88332405-a115-11e2-9e9a-0800200cb101'
/** Without this descriptor a device cannot notify. */
const notification = '00002902-0000-1000-8000-00805f9b34fb'
const address = '09:09:09:09:09:09'

type Send = (method: string, parameters?: object) => Promise<Record<string, string>>

/** The emulation is newer than the types of the test tool. */
const sender = (session: CDPSession): Send => session.send.bind(session) as never
const hear = (session: CDPSession, event: string, listener: (news: Record<string, string>) => void): void =>
  void (session.on as (event: string, listener: (news: Record<string, string>) => void) => void)(event, listener)

let close = async (): Promise<void> => {}
afterEach(() => close())

/** The port alone, as a page's script. */
async function portScript(): Promise<string> {
  const { build } = await import('vite')
  const entry = 'www/scripts/ground/platform/links/browser-bluetooth.ts'
  const lib = { entry, formats: ['iife' as const], name: 'port' }
  const made = await build({ configFile: false, logLevel: 'warn', build: { write: false, lib } })
  return (made as unknown as [{ output: [{ code: string }] }])[0].output[0].code
}

/** A device in Chromium's own emulation, which answers everything that it is asked. Answers what is written to it. */
async function emulateTester(send: Send, browser: CDPSession): Promise<string[]> {
  const written: string[] = []
  await send('BluetoothEmulation.enable', { state: 'powered-on', leSupported: true })
  const about = { address, name: 'KZR5300-1234567', manufacturerData: [], knownServiceUuids: [service] }
  await send('BluetoothEmulation.simulatePreconnectedPeripheral', about)
  const { serviceId } = await send('BluetoothEmulation.addService', { address, serviceUuid: service })
  const { characteristicId } = await send('BluetoothEmulation.addCharacteristic', {
    serviceId,
    characteristicUuid: loop,
    properties: { read: true, write: true, notify: true },
  })
  await send('BluetoothEmulation.addDescriptor', { characteristicId, descriptorUuid: notification })
  hear(
    browser,
    'BluetoothEmulation.gattOperationReceived',
    ({ type }) => void send('BluetoothEmulation.simulateGATTOperationResponse', { address, type, code: 0 }),
  )
  hear(browser, 'BluetoothEmulation.characteristicOperationReceived', ({ characteristicId, type, data }) => {
    if (type === 'write') written.push(data as string)
    const answer = { characteristicId, type, code: 0, ...(type === 'read' && { data: btoa('\x05\x00\x23') }) }
    void send('BluetoothEmulation.simulateCharacteristicOperationResponse', answer)
  })
  return written
}

interface Window {
  port: { browserBluetooth: BrowserBluetooth }
  link?: LowEnergyLink
  seen: string[]
  BluetoothRemoteGATTCharacteristic: { prototype: BluetoothRemoteGATTCharacteristic }
}

async function chooseTester(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page)
  const send = sender(session)
  await send('DeviceAccess.enable')
  let isChosen = false
  // The prompt comes again when more is known of the device; a second choice ends the browser.
  hear(session, 'DeviceAccess.deviceRequestPrompted', (prompt) => {
    const [device] = prompt.devices as unknown as { id: string }[]
    if (isChosen || !device) return
    isChosen = true
    void send('DeviceAccess.selectPrompt', { id: prompt.id, deviceId: device.id })
  })
}

it('connects, writes, reads values, notices a loss and connects again over a real Web Bluetooth stack', async () => {
  const browser = await chromium.launch({ executablePath: findChromium(), args: ['--enable-features=WebBluetooth'] })
  close = () => browser.close()
  const session = await browser.newBrowserCDPSession()
  const send = sender(session)
  const written = await emulateTester(send, session)
  const page = await browser.newPage()
  await page.route('**/*', (route) => route.fulfill({ contentType: 'text/html', body: '<button>Connect</button>' }))
  await page.goto('http://localhost/')
  await page.addScriptTag({ content: await portScript() })
  await chooseTester(page)
  await page.evaluate(
    ({ service, loop }) => {
      const own = window as unknown as Window
      own.seen = []
      const { browserBluetooth } = own.port
      document.querySelector('button')?.addEventListener('click', async () => {
        const { id, name } = await browserBluetooth.choose({ filters: [{ service, prefix: 'KZR' }], services: [] })
        own.seen.push(name)
        own.link = await browserBluetooth.connect(id, () => own.seen.push('lost'))
        own.seen.push(...(await own.link.characteristics(service)))
        // The emulation cannot notify. A value that is read comes by the same event.
        const { prototype } = own.BluetoothRemoteGATTCharacteristic
        const { startNotifications } = prototype
        let subscribed: BluetoothRemoteGATTCharacteristic | undefined
        prototype.startNotifications = function () {
          subscribed = this
          return startNotifications.call(this)
        }
        await own.link.subscribe(service, loop, (bytes) => own.seen.push(bytes.join()))
        await own.link.write(service, loop, Uint8Array.of(7, 255))
        own.seen.push('written')
        await subscribed?.readValue()
      })
    },
    { service, loop },
  )
  await page.click('button')
  const seen = (): Promise<string[]> => page.evaluate(() => (window as unknown as Window).seen)
  await expect.poll(seen).toEqual(['KZR5300-1234567', loop, 'written', '5,0,35'])
  expect(written).toEqual([btoa('\x07\xff')])
  await send('BluetoothEmulation.simulateGATTDisconnection', { address })
  await expect.poll(async () => (await seen()).at(-1)).toBe('lost')
  const again = page.evaluate(async () => {
    const { port, link } = window as unknown as Window
    return (await port.browserBluetooth.connect(link?.id ?? '', () => {})).name
  })
  expect(await again, 'taken back without the user').toBe('KZR5300-1234567')
})
