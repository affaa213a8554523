/*
 * Takes jobs through their life in the browser: made without a signal, sent, opened on a second
 * device, copied, archived, restored, saved to a file and loaded again. Short helpers find a row
 * by its text or a control by a piece of its id, and move between the list, a job and its
 * sections. Those that open, close or change a section return only when their goal stands, so the
 * tests can put them one after another. What has been kept is mostly checked after leaving the
 * place where it was typed, and expect.poll is used where the app may still be at work.
 */
import { readFileSync } from 'node:fs'
import type { Page } from 'playwright'
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { storedRows } from './demo-job.ts'
import { arrive, chooseType, create } from './new-job.ts'
import { insertIntoPhone } from './phone.ts'

/**
 * Matches a part of the text: "Unit 4" fits that job and also its copy. A click on two matches is
 * an error in Playwright, so a test that has both must give the full name of the copy.
 */
const row = (page: Page, name: string) => page.locator('tr[id^="inspection*"]', { hasText: name })
/**
 * Reads the rows that stand at this moment, without waiting for one. Where the list may still be
 * drawn, the caller polls.
 */
const names = (page: Page) => page.locator('tr[id^="inspection*"] .nameCell').allTextContents()
/**
 * The stars belong to the id, so clientName does not also find a longer name that contains it. Of
 * several matches the first is taken.
 */
const field = (page: Page, name: string) => page.locator(`#JsPlaceHolder [id*="*${name}*"]`).first()
/**
 * Gives the raw string or null. Texts are kept as JSON, which is why a job's name is compared with
 * its quotation marks.
 */
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key)

async function choose(page: Page, name: string, entry: string): Promise<void> {
  await row(page, name).locator('[data-menu=actions]').click()
  await row(page, name).locator(`.${entry}`).click()
}

async function open(page: Page, name: string): Promise<void> {
  await row(page, name).locator('.nameCell').click()
  // Block 14 is where an opened job begins. Its values may still be on their way; section waits
  // for those too.
  await page.locator('#JsPlaceHolder14').waitFor()
}

/** On a phone the menu opens first; the same button counts once in half a second. */
async function fromMenu(page: Page, entry: string): Promise<void> {
  // isVisible answers at once and does not wait, so on a wide window the entry is clicked
  // directly.
  if (await page.locator('#mobileShowNav').isVisible()) {
    await page.waitForTimeout(500)
    await page.click('#mobileShowNav')
  }
  await page.click(entry)
}

async function section(page: Page, block: number): Promise<void> {
  // One number names both the button and the place it fills: block 90 is reached by .gen90 and
  // stands in #JsPlaceHolder90.
  await fromMenu(page, `.gen${block}`)
  await page.locator(`#JsPlaceHolder${block}`).waitFor()
  // Also met when there is no such element at all, so a section that fills nothing passes at once.
  await page.locator('.filling').waitFor({ state: 'detached' })
}

async function close(page: Page): Promise<void> {
  await fromMenu(page, '.closeJob')
  await page.locator('tr[id^="inspection*"]').first().waitFor()
}

test.each([390, 1440])('a job made in the cellar reaches the office, at %i px', async (width) => {
  const app = await openApp({ user: 'owner', width })
  const { page } = app
  await arrive(page)

  await app.offline(true)
  // The ampersand and the quotes are characters that HTML escapes. The list must later show
  // exactly this name, so escaping too often would be noticed.
  const name = 'Mill Lane 3 & "loft"'
  await create(page, 'EICR', name)
  await section(page, 0)
  await field(page, 'clientName').fill('Ada Byrne')
  // A client whom the address book lacks is offered to it.
  await fromMenu(page, '.gen85')
  await page.getByRole('button', { name: 'Yes' }).click()
  await page.getByRole('button', { name: 'OK', exact: true }).click()
  await page.locator('#JsPlaceHolder85').waitFor()
  await page.locator('.filling').waitFor({ state: 'detached' })
  // There is no signal yet, so this row can only come from the store on the device.
  expect(await storedRows(page, 'masterPerson')).toContainEqual(expect.objectContaining({ name: 'Ada Byrne' }))
  await field(page, 'installationNomVoltU0').fill('230')
  await section(page, 90)
  await page.click('.display-new-board-modal')
  await page.fill('#board-name-focus', 'DB Kitchen')
  await page.click('.new-board-submit')
  // Its circuits are added later.
  await page.click('.new-circuits-submit')
  // Waits until the dialog is out of the way before the menu is used again.
  await page.locator('#empty-modal').waitFor({ state: 'hidden' })
  await section(page, 98)
  await page.locator('.si-outcome-select').first().selectOption({ index: 1 })
  await close(page)
  // Without a signal the list is expected to hold this one job and no other.
  expect(await names(page)).toEqual([name])

  // Closed and opened again while still offline: the value comes from what the device has kept,
  // not from the form it was typed in.
  await open(page, name)
  await section(page, 0)
  await expect.poll(() => field(page, 'clientName').inputValue()).toBe('Ada Byrne')
  await app.offline(false)
  await close(page)
  // A missing key becomes Number(null), which is 0, so the poll simply goes on until the job has a
  // number above zero.
  await expect.poll(() => stored(page, 'inspectionID').then(Number)).toBeGreaterThan(0)
  await expect.poll(() => row(page, name).textContent()).toContain('EICR-')

  // Another device and another user: whatever shows here has travelled through the service. The
  // sections follow the order in which they were filled in.
  const office = await app.device({ user: 'engineer' })
  await arrive(office.page)
  await open(office.page, name)
  await section(office.page, 0)
  await expect.poll(() => field(office.page, 'clientName').inputValue()).toBe('Ada Byrne')
  await section(office.page, 85)
  await expect.poll(() => field(office.page, 'installationNomVoltU0').inputValue()).toBe('230')
  await section(office.page, 90)
  await office.page.locator('#JsPlaceHolder90').getByText('DB Kitchen').waitFor()
  await section(office.page, 98)
  // The outcome was picked by its position, so the test asks only that it is no longer "0", not
  // which value it is.
  await expect.poll(() => office.page.locator('.si-outcome-select').first().inputValue()).not.toBe('0')
})

test('a job is copied, archived, and restored by those who may', async () => {
  const app = await openApp({ user: 'owner' })
  const { page } = app
  await arrive(page)
  const copy = 'Unit 4, Tannery Yard - Copy'

  await choose(page, 'Unit 4', 'copy-button')
  // A name that could not be checked may be taken.
  app.standin.switches?.rules.push({ method: 'checkDupName', status: 500, times: 1 })
  // The rule answers the first check of the name with status 500 and is then used up. This press
  // ends in the message, and the second one makes the copy.
  await page.click('.copy-job-submit')
  await page.getByText('copying the job.').waitFor()
  await page.click('.copy-job-submit')
  // The list is drawn once more at the very end, and an open menu goes with it.
  await page.locator('#status-msg', { hasText: copy }).waitFor()
  await choose(page, copy, 'archive-button')
  await page.click('#btnCnfOK')
  // Archiving takes the row out of this list; the engineer looks for it in the other one only
  // after that.
  await row(page, copy).waitFor({ state: 'detached' })

  const engineer = await app.device({ user: 'engineer' })
  await arrive(engineer.page)
  await engineer.page.click('.lists .changePageA')
  await row(engineer.page, copy).locator('[data-menu=actions]').click()
  // The copy entry proves that the menu is there. Without it, a count of zero for the restore
  // entry would also fit a menu that had not been drawn.
  expect(await row(engineer.page, copy).locator('.copy-button').count()).toBe(1)
  expect(await row(engineer.page, copy).locator('.restore-button').count()).toBe(0)

  await page.click('.lists .changePageA')
  await choose(page, copy, 'restore-button')
  // The restored row first leaves the archive. The list is changed afterwards, so the last wait
  // finds it among the open jobs.
  await row(page, copy).waitFor({ state: 'detached' })
  await page.click('.lists .changePageO')
  await row(page, copy).waitFor()
})

test('a browser without a signal secures the open job before another takes its place, and opens it from its file', async () => {
  const { page, offline } = await openApp({ user: 'owner' })
  await arrive(page)
  await offline(true)
  await create(page, 'EICR', 'First job')
  await section(page, 0)
  await field(page, 'clientName').fill('Ada Byrne')
  await close(page)

  // Who wants to keep what he has stays with it.
  await chooseType(page)
  await page.fill('#inspection-name-focus', 'Second job')
  await page.keyboard.press('Enter')
  await page.getByText('You are working offline. Do you want to save job').waitFor()
  // The refusal must leave everything as it was: an explanation follows, and the list still holds
  // only the first job.
  await page.click('#btnCnfFail')
  await page.getByText('You can only go on once job "First job" has been saved as a file.').waitFor()
  await page.click('#btnAlertOK')
  await expect.poll(() => names(page)).toEqual(['First job'])

  await chooseType(page)
  await page.fill('#inspection-name-focus', 'Second job')
  await page.keyboard.press('Enter')
  await page.locator('#btnCnfOK').waitFor()
  // Agreeing saves the first job as a file before the second takes its place. This file is kept,
  // as the end of the test loads it.
  const [download] = await Promise.all([page.waitForEvent('download'), page.click('#btnCnfOK')])
  await page.locator('#JsPlaceHolder14').waitFor()
  await expect.poll(() => field(page, 'inspectionName').inputValue()).toBe('Second job')
  const path = await download.path()

  // A damaged file costs nobody his open job.
  await close(page)
  await page.locator('#pageMessageText .open-job-file').click()
  await page.locator('#btnCnfOK').waitFor()
  // Opening a file would replace the open job as well, so the same question comes and the second
  // job is saved first.
  await Promise.all([page.waitForEvent('download'), page.click('#btnCnfOK')])
  const text = readFileSync(path, 'utf8')
  // Makes a file in memory from any text, so the damaged and the whole version go through the same
  // input.
  const picked = (content: string) => ({ name: 'job.txt', mimeType: 'text/plain', buffer: Buffer.from(content) })
  const input = page.locator('#import-local-job-name')
  // Half of the text is no longer a complete file. It must be refused before anything is replaced,
  // which the name in the store then shows.
  await input.setInputFiles(picked(text.slice(0, text.length / 2)))
  await page.getByText('The file data is invalid').waitFor()
  expect(await stored(page, 'inspectionName')).toBe('"Second job"')

  await input.setInputFiles(picked(text))
  await page.locator('#JsPlaceHolder14').waitFor()
  await section(page, 0)
  // This value was typed into the first job, which the second had replaced on the device, so it
  // has come out of the file.
  await expect.poll(() => field(page, 'clientName').inputValue()).toBe('Ada Byrne')
})

test('a file whose changes have arrived goes over later ones only when the user says so', async () => {
  const { page, offline } = await openApp({ user: 'owner' })
  const voltage = () => field(page, 'installationNomVoltU0')
  const sent = () => expect.poll(() => page.textContent('.statusline .sync-state')).toContain('All sent')
  await arrive(page)
  await open(page, 'Unit 4')
  await page.waitForFunction(() => localStorage.getItem('newinspection') === '""')
  await offline(true)
  await section(page, 85)
  await voltage().fill('230')
  await close(page)
  await page.locator('#jobButton').click()
  // The file is made while 230 has not been sent yet. It therefore carries changes that reach the
  // service only afterwards.
  const [download] = await Promise.all([page.waitForEvent('download'), page.click('.save-job-file')])
  const path = await download.path()

  await offline(false)
  // Now the changes in the file have arrived. The 400 typed next is later than the file, and it is
  // sent too.
  await sent()
  await open(page, 'Unit 4')
  await section(page, 85)
  await voltage().fill('400')
  await close(page)
  await sent()

  await page.locator('#jobButton').click()
  await page.click('.open-job-file')
  const input = page.locator('#import-local-job-name')
  // Offers the same file twice. The first answer declines and must leave the input usable, so that
  // the question comes again; the second lets the 230 of the file go over the 400.
  for (const answer of ['#btnCnfFail', '#btnCnfOK']) {
    await input.setInputFiles(path)
    await page.getByText('may have reached the cloud since').waitFor()
    await page.click(answer)
  }
  await page.locator('#JsPlaceHolder14').waitFor()
  await section(page, 85)
  await expect.poll(() => voltage().inputValue()).toBe('230')
})

test('nothing that is typed on a page reaches the job that another page has opened since', async () => {
  const { page, context } = await openApp({ user: 'owner' })
  await arrive(page)
  await open(page, 'Unit 4')
  await section(page, 0)
  await field(page, 'clientName').fill('Ada Byrne')

  // A page of the same context shares localStorage and the database with the first, so both work
  // on one open job.
  const other = await context.newPage()
  await other.goto('/users/main.html')
  await other.click('#btnAlertOK')
  // The new page starts in the job that is open on the device and has to leave it to reach the
  // list.
  await close(other)
  await open(other, '17 Orchard Close')
  await page.getByText('This job is no longer open on this device').waitFor()
  // Sets the value and sends both events by script while the notice stands, so the handlers of the
  // outdated page do run. What they do must not reach the job opened since.
  await field(page, 'clientName').evaluate((control: HTMLInputElement) => {
    control.value = 'Ada'
    for (const type of ['input', 'change']) control.dispatchEvent(new Event(type, { bubbles: true }))
  })
  await page.click('#btnAlertOK')
  await expect.poll(() => page.textContent('#tleHeader')).toContain('17 Orchard Close')
  await section(page, 0)
  // The first page now shows the other job with its own client, not with either of the two values
  // typed before.
  await expect.poll(() => field(page, 'clientName').inputValue()).toBe('Priya Raman')
})

test('the app keeps its jobs as files and works on any of them in the cellar', async () => {
  const app = await openApp({ width: 390 })
  const { page } = app
  await insertIntoPhone(app.context)
  await page.reload()
  await app.login('owner')
  await arrive(page)
  // Both jobs are opened once while there is a signal, and closed only when the wait is met.
  // Offline, each must open again from the device.
  for (const name of ['Unit 4', '17 Orchard Close']) {
    await open(page, name)
    await section(page, 0)
    await page.waitForFunction(() => localStorage.getItem('newinspection') === '""')
    await close(page)
  }
  // Its file still tells of the old type.
  await choose(page, '17 Orchard Close', 'change-type-button')
  await page.check('[name=rblChangeJobType][value="0"]')
  await page.click('.change-job-type-submit')
  await row(page, '17 Orchard Close').getByText('EICR', { exact: true }).waitFor()

  await app.offline(true)
  await open(page, 'Unit 4')
  await section(page, 0)
  await field(page, 'clientName').fill('Ada Byrne')
  await close(page)
  await open(page, '17 Orchard Close')
  // The new type shows although the job was kept under its old one, and although there is no
  // signal to ask for it.
  expect(await page.textContent('#tleHeader')).toContain('EICR')
  await section(page, 0)
  await expect.poll(() => field(page, 'clientName').inputValue()).toBe('Priya Raman')
  // Now the changed job is closed and unsent, while the one opened last is the open job.
  await close(page)

  // The signal sends the open job only, and nothing says that all is sent.
  const line = () => page.textContent('.masthead-mobile .sync-state')
  await app.offline(false)
  await expect.poll(line).toBe('1 other job is not sent yet')
  await row(page, 'Unit 4').getByText('Open to send').waitFor()
  await app.screenshot('job-left-unsent')
  // Nobody is handed the old readings.
  await choose(page, 'Unit 4', 'approve-button')
  await page.getByText('Open the job to send them, then try again').waitFor()
  await page.click('#btnAlertOK')
  await row(page, 'Unit 4').locator('[data-menu=reports]').click()
  await row(page, 'Unit 4').locator('.preview-button-inlist').first().click()
  await page.getByText('Open the job to send them, then preview').waitFor()
  await page.locator('#empty-modal .close').first().click()
  await page.locator('#empty-modal').waitFor({ state: 'hidden' })
  // Opening the job is what sends its changes; the line then turns from one unsent job to all
  // sent.
  await open(page, 'Unit 4')
  await expect.poll(line).toMatch(/^All sent/)
  // Offline once more, so the value and the boards are read from the device after the sending.
  await app.offline(true)
  await section(page, 0)
  await expect.poll(() => field(page, 'clientName').inputValue()).toBe('Ada Byrne')
  await section(page, 90)
  await expect.poll(() => page.locator('#JsPlaceHolder90 tbody tr').count()).toBe(3)
})
