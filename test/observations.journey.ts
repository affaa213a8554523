/*
 * Plays through the life of an observation in the browser: recorded from a schedule item, typed in
 * the list, offered after a reading, and tied to the checklist of a job. Each test opens an app of
 * its own, and within a test the steps build on what earlier ones stored, so their order matters.
 * What the page does in its own time is polled; a plain expect stands where the value has to be
 * there already.
 */
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { goTo, openReport } from './condition-report.ts'
import { filesAreKept } from './files-kept.ts'
import { arrive, create } from './new-job.ts'

const phone = 390

test.each([phone, 1440])('a finding is recorded in the cellar, %i pixels wide', async (width) => {
  const { page, offline, screenshot } = await openApp({ user: 'owner', width, height: 900 })
  await openReport(page)
  // Must come before the connection is cut: the rest of the test, a reload included, runs offline.
  await filesAreKept({ page })
  await offline(true)
  await goTo(page, 'Inspection Schedule')

  // Items of the intake are not answered yet.
  await page.locator('[id="outcome*889*SI"]').selectOption('Pass')
  const item = page.locator('tr[id^="SI*904*"]')
  // The outcome is picked by value here; the list of observations is later expected to show it as
  // C2.
  await page.locator('[id="outcome*904*SI"]').selectOption({ value: '3' })
  await item.locator('textarea').click()
  await page.locator('.typeahead').fill('undersized')
  await screenshot(`observations-phrase-${width}`)
  // The number only helps to find the phrase. The saved text is expected without it, while the
  // list shows 3.4 apart from the text, which is how the row is found further down.
  await page.getByRole('option', { name: '3.4 - Earthing conductor is undersized', exact: true }).click()
  await page.locator('.save-observation-description').click()
  await expect.poll(() => item.locator('textarea').inputValue()).toBe('Earthing conductor is undersized')

  await item.locator('.jsSelectLocation').click()
  await page.locator('.dialog .ddlObsBoard').selectOption({ label: 'DB1' })
  await page.locator('.dialog .ddlObsCircuit').selectOption({ label: '2L2' })
  await screenshot(`observations-place-${width}`)
  await page.locator('.dialog').getByRole('button', { name: 'Close' }).last().click()
  await expect.poll(() => item.textContent()).toContain('DB1 - 2L2')
  await screenshot(`observations-schedule-${width}`)

  // Nobody passes over a finding by a slip of the thumb.
  const found = page.locator('tr[id^="SI*903*"] .si-outcome-select')
  await found.selectOption('Pass')
  await page.locator('#btnCnfFail').click()
  // Declining the question leaves 4 in the select, so the Pass just chosen did not stick.
  await expect.poll(() => found.inputValue()).toBe('4')

  await goTo(page, 'All Observations')
  const row = page.locator('tbody tr', { has: page.getByText('3.4', { exact: true }) })
  // Run before and after the reload, so that the same finding is shown to be stored and not merely
  // still on the screen.
  const isThere = async () => {
    await expect.poll(() => row.locator('textarea').inputValue()).toBe('Earthing conductor is undersized')
    expect(await row.textContent()).toMatch(/C2.*DB1 - 2L2/)
  }
  await isThere()
  await screenshot(`observations-list-${width}`)
  // Still offline, so both the page and the finding have to come from the device.
  await page.reload()
  await isThere()
  await goTo(page, 'Inspection Schedule')
  // Pass, chosen by its label at the start, has the value 1.
  expect(await page.locator('[id="outcome*889*SI"]').inputValue()).toBe('1')
})

test('a text is typed at once, however long the line takes, by click and after Tab', async () => {
  const { page, standin } = await openApp({ user: 'owner', width: 1440, height: 900 })
  await openReport(page)
  await goTo(page, 'All Observations')
  const text = page.locator('tbody textarea').first()
  await text.waitFor()
  // Pushed only after the list is open, so that opening it is not slowed. From here on each such
  // question to the service takes four seconds.
  standin.switches?.rules.push({ method: 'IsConnectionAlive', delay: 4000 })
  const writes = async (typed: string) => {
    const written = await text.inputValue()
    await page.keyboard.type(typed)
    // Compared at once, without polling: letters typed before the editor had the focus would be
    // missing here. The text is also expected to go on at its end, so the second round looks for
    // one ending in kitchenReplaced.
    expect(await page.locator('.jsObsDesc').inputValue()).toBe(written + typed)
    await page.locator('.save-observation-description').click()
    await expect.poll(() => text.inputValue()).toBe(written + typed)
  }
  await text.click()
  await writes('Cracked socket in the kitchen')
  // Focus without a click, as it arrives with the Tab key.
  await text.focus()
  await writes('Replaced')
})

test('a reading above its limit offers an observation, and takes it back when it is put right', async () => {
  const { page, screenshot } = await openApp({ user: 'owner', width: 1440, height: 900 })
  await openReport(page)
  await goTo(page, 'Boards')
  await page.locator('tr.board-link [id$="*Circuit"]').first().click()

  const cell = page
    .locator('tr', { has: page.getByRole('link', { name: '1L1', exact: true }) })
    .locator('[id*="*circuitMaxMeasEarthFaultLoopImp*"]')
  // Used twice on the same cell: 99 lies above the limit and brings the offer, 0.5 puts the
  // reading right.
  const measure = async (ohms: string) => {
    await cell.click()
    await page.locator('#genModalControl input').fill(ohms)
    await page.locator('#saveGenControl').click()
  }
  await measure('99')
  await page.click('#announced button')
  await expect.poll(() => page.locator('#modalBody').textContent()).toContain('1L1')
  await screenshot('observations-zs')
  await page.locator('.accept-auto-obs').click()

  // Reads the page's own storage, reduced to outcome, schedule item and status of the observations
  // marked 106. A second one for the same reading would make the list longer and fail the
  // comparison.
  const ofZs = () =>
    page.evaluate(() =>
      (JSON.parse(localStorage.observation) as Record<string, unknown>[])
        .filter(({ observationMarkID }) => observationMarkID === 106)
        .map(({ outcomeID, scheduleItemID, statusCode }) => [outcomeID, scheduleItemID, statusCode]),
    )
  await expect.poll(ofZs).toEqual([[3, 938, 'A']])
  await measure('0.5')
  // The observation is not removed from the list: the same entry stays and its status goes from A
  // to D.
  await expect.poll(ofZs).toEqual([[3, 938, 'D']])
})

test('the checklist follows the site of the charging points; what was answered for another one goes after a question only', async () => {
  const { page } = await openApp({ user: 'owner', width: 1280, height: 900 })
  await arrive(page)
  await create(page, 'EVCIC', 'Forecourt', 'Electric Vehicle Charging')
  // Only the service changes the type of a job.
  await page.waitForFunction(() => Number(localStorage.inspectionID) > 0)
  await page.evaluate(() => localStorage.setItem('jobHasEVBoard', 'true'))
  await page.reload()
  const site = page.locator('select.jsEVInstallationType')
  await site.selectOption('On-street')
  await goTo(page, 'EV Checklist')
  await page.locator('[id="outcome*11401*SI"]').selectOption('No')
  // Answering No brings up the observation of this item, which gives the change of site something
  // to ask about.
  await page.locator('tr[id^="SI*11401*"] [id$="*Obs"]').first().waitFor()

  await goTo(page, 'Job Details')
  await site.selectOption('Fuel filling station')
  // Refusing first shows that the question has a way back: the select returns to On-street by
  // itself.
  await page.locator('#btnCnfFail').click()
  await expect.poll(() => site.inputValue()).toBe('On-street')
  await site.selectOption('Fuel filling station')
  await page.locator('#btnCnfOK').click()
  // The value is kept as JSON, hence the quotes within the quotes. Waiting for it makes sure that
  // the checklist is opened for the new site.
  await page.waitForFunction(() => localStorage.checklistType === '"Fuel filling station"')
  await goTo(page, 'EV Checklist')
  // The new site has items of its own: 12201 here, where On-street had 11401.
  await page.locator('[id="outcome*12201*SI"]').selectOption('No')
  await page.locator('tr[id^="SI*12201*"] [id$="*Obs"]').first().waitFor()

  // Another type of job has another checklist, too.
  await goTo(page, 'Close job')
  // The first round declines and must find EVCIC unchanged; the second accepts and must find ELCC.
  // The other way round, there would be no old type left to keep.
  const job = page.locator('tr.inspection-link', { hasText: 'Forecourt' })
  for (const [button, type] of [
    ['#btnCnfFail', 'EVCIC'],
    ['#btnCnfOK', 'ELCC'],
  ] as const) {
    await job.locator('[data-menu=actions]').click()
    await job.locator('.change-type-button').click()
    await page.locator('[name=rblChangeJobType][value="3"]').check()
    await page.locator('.change-job-type-submit').click()
    await page.getByText('has a checklist of its own').waitFor()
    await page.locator(button).click()
    // The next round clicks in the list again, which an open dialog would cover.
    await page.locator('#empty-modal').waitFor({ state: 'hidden' })
    await job.getByText(type, { exact: true }).waitFor()
  }
})
