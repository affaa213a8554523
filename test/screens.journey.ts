import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { goTo } from './condition-report.ts'
import { openStoredJob } from './open-job.ts'

const job = {
  inspectionID: 1001,
  inspectionName: 'Unit 4, Tannery Yard',
  filterID: 0,
  regCompliedWith: 'BS 7671: 2018 (Amendment 3: 2024)',
}

/**
 * Every movement of what stands on the page that no click has caused, added up as browsers do it. The notice before the
 * first form gives way to the menu.
 */
const watchShifts = () => {
  const page = window as unknown as { shifts: number }
  page.shifts = 0
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries() as (PerformanceEntry & { value: number })[]) page.shifts += entry.value
  }).observe({ type: 'layout-shift' })
}

test.each([390, 1440])('Next alone leads through all sections of a condition report, at %i px', async (width) => {
  const { page, context } = await openApp({ user: 'owner', width })
  await context.clock.install()
  await openStoredJob(page, job)
  await page.evaluate(watchShifts)

  const sections = await page.locator('.slide-out-menu:not(.hide)').allTextContents()
  expect(sections.length).toBeGreaterThan(7)
  const current = page.locator('.slide-out-menu.active')
  const visited: string[] = []
  for (const section of sections) {
    await expect.poll(() => current.textContent()).toBe(section)
    await page.locator('.filling').waitFor({ state: 'detached' })
    visited.push((await current.textContent()) ?? '')
    if (visited.length === sections.length) break
    // Sooner it would count as the second tap of a gloved hand.
    await page.clock.fastForward(500)
    await page.locator('.next-btn:visible').first().click()
  }
  expect(visited).toEqual(sections)
  expect(await page.evaluate(() => (window as unknown as { shifts: number }).shifts)).toBeLessThan(0.01)
})

test('a double tap on Next leads one section on, whatever stands in its place by then', async () => {
  const { page, context } = await openApp({ user: 'owner', width: 390 })
  await context.clock.install()
  await openStoredJob(page, job)
  const current = page.locator('.slide-out-menu.active')
  const sections = await page.locator('.slide-out-menu:not(.hide)').allTextContents()
  const { x, y } = (await page.locator('#btnDivBot .next-btn').boundingBox()) as { x: number; y: number }
  await page.clock.pauseAt(Date.now() + 60_000)
  await page.touchscreen.tap(x + 20, y + 20)
  await expect.poll(() => page.clock.runFor(1).then(() => current.textContent())).toBe(sections[1])
  await page.touchscreen.tap(x + 20, y + 20)
  await page.clock.resume()
  await page.clock.fastForward(500)
  await page.locator('#btnDivBot .next-btn').tap()
  await expect.poll(() => current.textContent()).toBe(sections[2])
})

test('menu, Previous, page links and a reload find the place in the job', async () => {
  const { page } = await openApp({ user: 'owner' })
  await openStoredJob(page, job)
  const title = page.locator('#tleFormHeader')

  await page.click('.gen21')
  await expect.poll(() => title.textContent()).toBe('Inspector Details')
  await page.click('.previous-btn')
  await expect.poll(() => page.locator('.slide-out-menu.active').getAttribute('class')).toContain('gen3')
  await page.reload()
  await page.locator('#JsPlaceHolder3').waitFor()

  await page.click('#footer .changePageTOS')
  await expect.poll(() => page.textContent('#tleHeader')).toBe('Terms of Service')
  await page.click('#jobButton')
  await page.click('#navButtonBar .changePageJ')
  await page.locator('#JsPlaceHolder3').waitFor()
  expect(await page.textContent('#tleHeader')).toBe('Unit 4, Tannery Yard - EICR')
})

test('a phone held sideways has its menu again when the job is closed, and scrolls a dialog to its end', async () => {
  const { page, context } = await openApp({ user: 'owner', width: 740, height: 360 })
  await openStoredJob(page, job)
  await goTo(page, 'Close job')
  await page.locator('#header').waitFor()
  await page.locator('.display-new-inspection-modal:visible').first().tap()
  await page.locator('.btn-job-group-type').first().waitFor()
  const end = () => page.locator('#modalFooter').evaluate((footer) => footer.getBoundingClientRect().bottom)
  expect(await end()).toBeGreaterThan(360)
  const finger = await context.newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', { x: 370, y: 250 })
  for (let y = 230; y > 20; y -= 20) await touch('touchMove', { x: 370, y })
  await touch('touchEnd')
  await expect.poll(end).toBeLessThanOrEqual(360)
})

test('the dock can be tapped where a list ends behind it', async () => {
  const { page } = await openApp({ user: 'owner', width: 820, height: 1180 })
  await openStoredJob(page, job)
  await goTo(page, 'All Observations')
  await page.locator('tbody .detailLink').first().waitFor()
  const end = () => page.locator('.strong').evaluate((place) => Math.round(place.getBoundingClientRect().top))
  // The page is laid out anew with less height.
  for (const _ of [1, 2]) await page.setViewportSize({ width: 820, height: (await end()) + 44 })
  await page.locator('#mobileShowNav').tap({ timeout: 5000 })
})
