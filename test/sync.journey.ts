/*
 * Follows changes that are written without a signal until they have reached the service, and in
 * the first test a second device. Both tests put the page straight into the demonstration job, cut
 * the line, type, and then read the status line to learn what is still to be sent. The first one
 * also drives the clock of both pages by hand, so that a synchronisation comes exactly while
 * somebody types.
 */
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import type { Device } from './device.ts'
import { filesAreKept } from './files-kept.ts'

/** Opens the demonstration job at its extent and limitations, as the jobs list and its menu do. */
async function openJob({ page }: Device): Promise<void> {
  await page.getByText('Welcome to Orvanta').waitFor()
  // The place in the app is written to localStorage under the keys that the jobs list and the menu
  // would leave there, each as JSON. Only the reload after it makes the page start from them.
  await page.evaluate(async () => {
    const [database] = await indexedDB.databases()
    const job = await new Promise<Record<string, unknown>>((done) => {
      const opening = indexedDB.open(database?.name ?? '')
      opening.onsuccess = () => {
        const reading = opening.result.transaction('inspection').objectStore('inspection').get(1001)
        reading.onsuccess = () => {
          done(reading.result)
          opening.result.close()
        }
      }
    })
    const { inspectionID, inspectionName, inspectionJobDataID, filterID } = job
    const ofJob = { inspectionID, inspectionName, inspectionJobDataID, filterID, newinspection: inspectionID }
    const place = { viewedPopups: ['welcome', 'navmenu', 'boards', 'cct'], sPage: 'general', currentBlock: 2 }
    for (const [key, value] of Object.entries({ ...ofJob, ...place })) localStorage.setItem(key, JSON.stringify(value))
  })
  await page.reload()
  await expect.poll(() => field({ page }, 'inspectionExtent').inputValue()).toContain('Fixed wiring')
}

/**
 * Ids hold the field's name between asterisks, so the asterisks keep a longer name with the same
 * beginning from matching.
 */
const field = ({ page }: Pick<Device, 'page'>, name: string) => page.locator(`#JsPlaceHolder [id*="*${name}*"]`).first()

/** A minute passes at the page. */
async function minute({ page }: Device): Promise<void> {
  // A page in the background leaves out the synchronisation of every minute, so it has to come to
  // the front before its clock jumps.
  await page.bringToFront()
  await page.clock.fastForward(60_000)
}

test('what is written without a signal reaches the other device, and nobody is disturbed in his typing', async () => {
  const cellar = await openApp()
  const office = await cellar.device()
  for (const device of [cellar, office]) {
    // The clock has to be in place before the login, so that the timers the app starts from then
    // on follow it.
    await device.context.clock.install()
    await device.login(device === cellar ? 'engineer' : 'owner')
    await openJob(device)
  }
  const line = cellar.page.locator('.statusline .sync-state')

  await cellar.offline(true)
  await field(cellar, 'inspectionExtent').fill('Cellar and ground floor')
  // Leaving the extent ends the edit there; the status line then counts one change.
  await field(cellar, 'inspectionLimitations').focus()
  await expect.poll(() => line.textContent()).toBe('Offline, 1 change to send')
  await cellar.offline(false)
  // What rules make of the records that a run brings goes with the next one.
  await expect.poll(() => minute(cellar).then(() => line.textContent()), { interval: 5000 }).toContain('All sent')

  const limitations = field(office, 'inspectionLimitations')
  await limitations.click()
  await office.page.keyboard.press('Control+A')
  await office.page.keyboard.type('No access to the')
  // The minute passes between two halves of one sentence. Were the field filled anew or the focus
  // lost, ' roof space' would not end up behind 'No access to the'.
  await minute(office)
  await office.page.waitForTimeout(3000)
  await office.page.keyboard.type(' roof space')
  expect(await limitations.inputValue()).toBe('No access to the roof space')
  await office.page.keyboard.press('Tab')
  // With the focus out of the fields, the extent from the other device may appear, and the text
  // typed here must still stand.
  await office.page.locator('body').click({ position: { x: 5, y: 5 } })
  await expect.poll(() => field(office, 'inspectionExtent').inputValue()).toBe('Cellar and ground floor')
  expect(await limitations.inputValue()).toBe('No access to the roof space')
})

test('an upload that was cut off holds nothing back, although the page started again without a signal', async () => {
  const app = await openApp({ user: 'engineer' })
  const { page, offline } = app
  const line = () => page.locator('.statusline .sync-state').textContent()
  await openJob(app)
  await filesAreKept(app)
  await offline(true)
  await field(app, 'inspectionExtent').fill('Cellar only')
  await expect.poll(line).toContain('to send')
  await page.route('**/PollUploadFinished', (poll) => poll.abort())
  // The wait is set up before the signal returns, or the request could pass unnoticed. Once it is
  // seen, the upload is known to have reached its poll, which the route cuts off.
  const asking = page.waitForRequest('**/PollUploadFinished')
  await offline(false)
  await asking

  await offline(true)
  await page.reload()
  // The route goes while the line is still down, so the next upload can finish its poll.
  await page.unrouteAll()
  await field(app, 'inspectionExtent').fill('Cellar and loft')
  await expect.poll(line).toContain('to send')
  await offline(false)
  await expect.poll(line).toContain('All sent')
})
