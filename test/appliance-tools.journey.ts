import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { chromium, type Page } from 'playwright'
import { expect, onTestFinished, test } from 'vitest'
import { chromium as findChromium } from '../tools/chromium.mjs'
import { openApp } from './app.ts'
import { field, footer, openApplianceJob, type, verdict } from './appliance-job.ts'
import { openDevice } from './device.ts'
import { faults } from './faults.ts'
import { filesAreKept } from './files-kept.ts'
import { insertIntoPhone, lockAndUnlock, pressBack } from './phone.ts'
import { idle, photo, sizeOf } from './pictures.ts'

const phone = { width: 390, height: 844 }
const seeds = { appliances: 2 }
const shows = (page: Page, name: string, value: string) => expect.poll(() => field(page, name).inputValue()).toBe(value)

async function fromList(page: Page): Promise<void> {
  await page.locator('#JsPlaceHolder14').waitFor()
  await footer(page, 'List')
  await page.locator('tr.patasset-link').getByText('MG0001').filter({ visible: true }).last().click()
}

/** A kettle that has passed. */
async function openKettle(page: Page): Promise<void> {
  await openApplianceJob(page, 'School appliances')
  await fromList(page)
  await verdict(page, 'Pass')
}

test('a long lead gets its limit, and the reading is judged by it', async () => {
  const { page, screenshot } = await openApp({ user: 'owner', ...phone, seeds })
  await openKettle(page)
  const calculate = async (metres: string, limit: string) => {
    await page.fill('#cableCalcLengthInMeters', metres)
    expect(await page.textContent('#cableResistanceInsert')).toBe(limit)
    await screenshot('cable')
    await page.keyboard.press('Enter')
  }
  await type(page, 'class1Bond', '0.2')
  await verdict(page, 'Fail')
  await page.click('.JsPATCableCalc')
  await page.selectOption('#cableCalcCrossSectionAreaSelect', '1.5')
  expect(await faults(page)).toEqual([])
  await calculate('10,5', '0.24')
  await verdict(page, 'Pass')

  await page.reload()
  await fromList(page)
  await shows(page, 'class1BondLimit', '0.24')
  await page.click('.JsPATCableCalc')
  expect(await page.inputValue('#cableCalcLengthInMeters')).toBe('10,5')
  await calculate('2', '0.13')
  await verdict(page, 'Fail')
  await field(page, 'assetType').selectOption('CLASS2')
  await shows(page, 'class2Inslimit', '2')
})

/** One grey frame of a film, with a part of the printed label in its middle. */
async function filmOf(page: Page, [x, y, width, height]: readonly number[]): Promise<Buffer> {
  const side = 960
  const grey = await page.evaluate(
    ({ side, x = 0, y = 0, width = 0, height = 0 }) => {
      const frame = new OffscreenCanvas(side, side).getContext('2d') as OffscreenCanvasRenderingContext2D
      frame.fillStyle = '#fff'
      frame.fillRect(0, 0, side, side)
      frame.translate(side / 2, side / 2)
      frame.rotate(0.05)
      frame.drawImage(
        document.querySelector('#canvasPrint') as HTMLCanvasElement,
        x,
        y,
        width,
        height,
        -width / 2,
        -height / 2,
        width,
        height,
      )
      return btoa(
        Array.from(
          frame.getImageData(0, 0, side, side).data.filter((_, i) => i % 4 === 0),
          (c) => String.fromCharCode(c),
        ).join(''),
      )
    },
    { side, x, y, width, height },
  )
  const head = `YUV4MPEG2 W${side} H${side} F10:1 Ip A1:1 C420jpeg\nFRAME\n`
  return Buffer.concat([Buffer.from(head), Buffer.from(grey, 'base64'), Buffer.alloc((side * side) / 2, 128)])
}

test('a printed label is scanned in the cellar, by either of its codes, and opens its appliance', async () => {
  const folder = mkdtempSync(`${tmpdir()}/orvanta-camera-`)
  const film = `${folder}/label.y4m`
  const args = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`]
  const { standin } = await openApp({ seeds })
  const browser = await chromium.launch({ executablePath: findChromium(), args })
  onTestFinished(async () => {
    await browser.close()
    rmSync(folder, { recursive: true })
  })
  const device = await openDevice(browser, standin, { user: 'owner', ...phone })
  const { page, context } = device
  await openKettle(page)
  await filesAreKept(device)
  await device.offline(true)

  // The PDF stands in for the browser's print dialog, which a test cannot answer.
  await page.evaluate(() => Object.assign(window, { print: () => document.body.setAttribute('data-printed', '') }))
  await page.click('.pat-print-label')
  await page.locator('[data-printed]').waitFor()
  const paper = (await page.pdf({ preferCSSPageSize: true, path: 'test/output/label.pdf' })).toString('latin1')
  // One page of 90 by 29 mm, in points.
  expect(paper.match(/MediaBox \[.*\]/g)).toEqual([expect.stringMatching(/0 0 25[456][\d.]* 8[123]/)])
  const films = [await filmOf(page, [0, 0, 275, 275]), await filmOf(page, [275, 185, 450, 90])]
  const scan = () => page.locator('.search-QR').dispatchEvent('click')

  await scan()
  await page.getByText('The camera could not be started').waitFor()
  await page.click('#btnAlertOK')
  await context.grantPermissions(['camera'])

  writeFileSync(film, await filmOf(page, [275, 0, 578, 185]))
  await scan()
  await page.waitForFunction(() => document.querySelector('video')?.currentTime)
  expect(await faults(page)).toEqual([])
  await device.screenshot('scanner')
  const camera = await page.evaluateHandle(() => document.querySelector('video')?.srcObject as MediaStream)
  await page.click('#QRreader .close-scanner')
  await expect.poll(() => camera.evaluate(({ active }) => active)).toBe(false)
  await shows(page, 'assetNo', 'MG0001')

  for (const frames of films) {
    writeFileSync(film, frames)
    await footer(page, 'Add')
    await page.locator('#subMenuTitle', { hasText: 'New appliance' }).waitFor()
    await page.click('.search-QR')
    await page.getByRole('button', { name: 'Yes' }).click()
    await shows(page, 'assetName', 'Kettle')
    await shows(page, 'assetNo', 'MG0001')
  }
  expect(device.failures).toEqual([])
})

/** From now on the phone has a label printer, and a camera that sees `code`. Answers the calls that they receive. */
const attachDevices = (page: Page, code?: string) =>
  page.evaluateHandle((rawValue) => {
    const calls: { method: string; options?: { encodedImage?: string } }[] = []
    const promised = [
      'search',
      'printImage',
      'requestPermissions',
      'startScan',
      'stopScan',
      'removeAllListeners',
      'removeListener',
    ]
    const methods = [
      ...promised.map((name) => ({ name, rtype: 'promise' })),
      { name: 'addListener', rtype: 'callback' },
    ]
    const news: Record<string, object> = {
      onPrinterAvailable: { modelName: 'QL-810W' },
      barcodesScanned: { barcodes: rawValue ? [{ rawValue }] : [] },
    }
    Object.assign((window as unknown as { Capacitor: object }).Capacitor, {
      PluginHeaders: { find: () => ({ methods }) },
      nativePromise: async (_plugin: string, method: string, options: object) => {
        calls.push({ method, options })
        return { camera: 'granted' }
      },
      nativeCallback: async (_plugin: string, _method: string, { eventName = '' }, tell: (news: object) => void) => {
        if (news[eventName]) setTimeout(tell, 0, news[eventName])
      },
    })
    return calls
  }, code)

test('in the app, no keyed reading is lost, the label waits for it, and the phone takes photos and scans', async () => {
  const { page, context, login, screenshot } = await openApp({ ...phone, seeds })
  await insertIntoPhone(context)
  await page.reload()
  await login('owner')
  await openKettle(page)
  const keypad = page.locator('.virtual-keyboard')
  const key = async (...keys: string[]) => {
    for (const name of keys) await keypad.locator(`[data-key="${name}"]`).tap()
  }

  await field(page, 'class1Bond').tap()
  await key('{clear}', ...'0.055', '{bksp}')
  await field(page, 'class1Ins').tap()
  await key('{clear}', ...'<0.5')
  expect(await faults(page)).toEqual([])
  await screenshot('keypad')
  await verdict(page, 'Pass')
  await key('{ok}')
  await verdict(page, 'Fail')
  await keypad.waitFor({ state: 'hidden' })

  await field(page, 'class1Ins').tap()
  await key('{clear}', ...'>99')
  await page.locator('#subMenuTitle').tap()
  await verdict(page, 'Pass')
  await keypad.waitFor({ state: 'hidden' })

  await field(page, 'class1Ins').tap()
  await key('{clear}', ...'0.2')
  await page.reload()
  await fromList(page)
  await verdict(page, 'Fail')
  await shows(page, 'class1Bond', '0.05')

  // The phone puts the app aside for its camera, and the page is drawn anew before the photo comes.
  await page.locator('#addNewPATimg').tap()
  const [camera] = await Promise.all([page.waitForEvent('filechooser'), page.getByText('Take a photo').tap()])
  expect(await camera.element().getAttribute('capture')).toBe('environment')
  await page.evaluate(() => dispatchEvent(new Event('phone resume')))
  await expect.poll(() => camera.element().evaluate((picker) => picker.isConnected)).toBe(false)
  await camera.setFiles(await photo(page, 300, 200))
  await expect.poll(() => sizeOf(page.locator('.add-img-item img'))).toBe('300 x 200')
  await idle(page)

  await type(page, 'class1Ins', '50')
  await verdict(page, 'Pass')
  const calls = await attachDevices(page, 'MG0002')
  const labels = () => calls.evaluate((all) => all.flatMap(({ options }) => options?.encodedImage ?? []))
  const print = async () => {
    await page.locator('.pat-print-label').dispatchEvent('click')
    await page.getByText('Print data sent').waitFor()
    await page.locator('#btnAlertOK').dispatchEvent('click')
  }
  await print()
  await field(page, 'class1Ins').tap()
  await key('{clear}', ...'0.1')
  await print()
  await verdict(page, 'Fail')
  await print()
  const [passed, justKeyed, failed] = await labels()
  expect([justKeyed === passed, justKeyed === failed]).toEqual([false, true])

  await page.locator('.search-QR').tap()
  await page.getByRole('button', { name: 'Yes' }).tap()
  await shows(page, 'assetName', 'Desk lamp')
  expect(await calls.evaluate((all) => all.at(-1)?.method)).toBe('stopScan')

  const seen = await attachDevices(page)
  await page.locator('.search-QR').tap()
  await expect.poll(() => seen.evaluate((all) => all.at(-1)?.method)).toBe('startScan')
  await pressBack(page)
  await expect.poll(() => seen.evaluate((all) => all.at(-1)?.method)).toBe('stopScan')

  const place = () => page.locator('.pat .main').evaluate(({ scrollTop }) => scrollTop)
  await page.locator('.pat .main').evaluate((area) => area.scrollTo(0, 200))
  expect(await place()).toBe(200)
  await lockAndUnlock(page)
  await expect.poll(place).toBe(200)
  await shows(page, 'assetName', 'Desk lamp')

  await page.locator('#addNewPATimg').tap()
  await page.getByText('Take a photo').waitFor()
  await pressBack(page)
  await page.getByText('Take a photo').waitFor({ state: 'hidden' })
})
