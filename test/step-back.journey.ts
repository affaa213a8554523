import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { footer, openApplianceJob } from './appliance-job.ts'
import { jobHasCome } from './condition-report.ts'
import { storedRows } from './demo-job.ts'

test('after the step back to a job that was closed, nothing typed there reaches the one that is open', async () => {
  const app = await openApp({ keepsPages: true })
  const { page, context } = app
  // Chromium drops a page that a message reaches, Safari keeps it.
  await context.addInitScript(() => Reflect.deleteProperty(window, 'BroadcastChannel'))
  await app.login('owner')
  await openApplianceJob(page)
  await jobHasCome(page)
  // Nor does it keep a page that brings its tables into step.
  await page.waitForFunction(async () => (await navigator.locks.query()).held?.length === 0)
  // The app leaves no page behind to step back to; an address that the user opens does.
  await page.goto('/users/main_PAT.html?bookmark')
  await footer(page, 'Back')
  await page.waitForURL('**/main.html')
  await page.locator('tr[id^="inspection*"]', { hasText: 'Unit 4' }).locator('.nameCell').click()
  await page.locator('#JsPlaceHolder14').waitFor()

  // To the page that the address has left.
  await page.evaluate(() => history.go(-3))
  await page.getByText('This job is no longer open on this device').waitFor()
  expect(page.url()).toContain('main_PAT')
  const purpose = page.locator('#JsPlaceHolder14 textarea').first()
  await purpose.evaluate((control: HTMLTextAreaElement) => {
    control.value = 'Typed after the step back'
    for (const type of ['input', 'change']) control.dispatchEvent(new Event(type, { bubbles: true }))
  })
  await page.click('#btnAlertOK')
  await expect.poll(() => page.textContent('#tleHeader')).toContain('Unit 4')
  await expect.poll(() => purpose.inputValue()).toBe('Change of tenant')
  const purposes = (await storedRows(page, 'inspection')).map((job) => job.inspectionPurpose)
  expect(purposes).not.toContain('Typed after the step back')
})
