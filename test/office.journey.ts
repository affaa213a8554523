/*
 * Sets two devices on one service against each other: the owner changes a job while the engineer
 * works in it offline. Each of the two parts goes the same way: the engineer loses the connection,
 * both sides make their changes, the service is seen to hold the owner's, and only then does the
 * engineer come back. Without that wait the two sides might never meet. Both the page and the
 * books of the service are then checked for the engineer's entries.
 */
import { expect, test } from 'vitest'
import { openApp } from './app.ts'
import { goTo, openReport } from './condition-report.ts'

test('an engineer without a signal works in a job whose edition, then whose type the office changes', async () => {
  const engineer = await openApp({ user: 'engineer', width: 390 })
  const office = await engineer.device({ user: 'owner' })
  for (const { page } of [engineer, office]) {
    await openReport(page)
  }
  const { tableOf } = await import('../standin/sync/tables.ts')
  const books = engineer.standin.service.books(1)
  const filed = () => books.job(1001)
  // The answers are given to items 905 to 907 but looked for under 12 to 14, where they belong
  // after the change of edition.
  const filedAnswers = () =>
    [12, 13, 14].map((item) => books.shelf(tableOf(31), 1001).rows.get(String(item))?.outcomeID)
  const row = office.page.locator('tr.inspection-link', { hasText: 'Unit 4' })
  const answer = (item: number) => engineer.page.locator(`[id="outcome*${item}*SI"]`)

  await goTo(engineer.page, 'Inspection Schedule')
  // The schedule has to be loaded before the connection goes.
  await answer(905).waitFor()
  await engineer.offline(true)
  await answer(905).selectOption({ value: '5' })
  await answer(906).selectOption({ value: '6' })
  await office.page.locator('select.jsRegCompliedWith').selectOption('BS 7671: 2018 (Amendment 1: 2020)')
  await office.page.locator('#btnCnfOK').click()
  await goTo(office.page, 'Close job')
  await expect.poll(() => filed()?.regCompliedWith).toContain('2020')

  await engineer.offline(false)
  await expect.poll(() => engineer.page.evaluate(() => localStorage.regCompliedWith)).toContain('2020')
  // His list stays as it is under his fingers until his next answer.
  await answer(907).selectOption({ value: '7' })
  // The third answer is the one that brings the new list: 5, 6 and 7 now stand at items 12, 13 and
  // 14.
  await expect.poll(() => Promise.all([12, 13, 14].map((item) => answer(item).inputValue()))).toEqual(['5', '6', '7'])
  await goTo(engineer.page, 'Job Details')
  await engineer.page.locator('#JsPlaceHolder14').waitFor()
  await expect.poll(filedAnswers).toEqual([5, 6, 7])

  await engineer.offline(true)
  await row.locator('[data-menu=actions]').click()
  await row.locator('.change-type-button').click()
  await office.page.locator('[name=rblChangeJobType][value="2"]').check()
  await office.page.locator('.change-job-type-submit').click()
  await office.page.locator('#btnCnfOK').click()
  // The new type is with the service before the engineer types, so his text is written into a job
  // that has already changed elsewhere.
  await expect.poll(() => filed()?.filterID).toBe(2)
  const reference = engineer.page.locator('[id*="*inspectionContractRef*"]')
  await reference.pressSequentially('K-17')
  await engineer.offline(false)
  await engineer.page.getByText('has been changed to Electrical Installation Certificate').waitFor({ timeout: 60_000 })
  await engineer.screenshot('office-type')
  // Not polled: when the message appears, the text must still be in its box.
  expect(await reference.inputValue()).toBe('K-17')
  await expect.poll(() => filed()?.inspectionContractRef).toBe('K-17')
  await goTo(engineer.page, 'Inspection Schedule')
  // Item 75 shows that the schedule is now that of the new type.
  await answer(75).waitFor()
  await engineer.screenshot('office-type-schedule')
})
