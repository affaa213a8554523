/*
 * Walks a real browser through one screen after another and runs `faults` on each: pages, dialogs,
 * menus, report sections and the screens of a tester. Each test gathers what it finds in a record
 * of its own, by the name of the screen, and compares that record with an empty one only at its
 * end, so a single run tells of all the screens with faults. The steps lean on each other: a
 * screen is reached from the state that the one before it has left.
 */
import { expect, test } from 'vitest'
import { frame } from '../standin/testers/index.ts'
import { openApp } from './app.ts'
import { goTo, openReport } from './condition-report.ts'
import { faults } from './faults.ts'
import { loop } from './loop-frame.ts'
import { closeTips } from './tips.ts'

test.each([390, 1440])(
  'every document and a sample of dialogs can be used by everybody, %i pixels wide',
  async (width) => {
    const { page, login } = await openApp({ width })
    // Only a screen with faults gets an entry, so the final comparison prints the names and faults
    // together. A name used twice would overwrite the earlier list, so names have to differ within
    // a test.
    const found: Record<string, string[]> = {}
    const check = async (name: string) => {
      const list = await faults(page)
      if (list.length > 0) found[name] = list
    }
    /** A dialog takes half a second to decide where it goes. */
    const checkDialog = async (name: string, opener: string) => {
      // The click is made by script because Playwright's own would wait until the opener is
      // visible, which it need not be at 390 pixels. An opener that does not exist is passed over
      // here and shows up as a timeout of the next wait.
      await page.evaluate((selector) => document.querySelector<HTMLElement>(selector)?.click(), opener)
      await page.locator('.dialog:not([hidden])').waitFor()
      await check(name)
      await page.evaluate(() => document.querySelector<HTMLElement>('.dialog:not([hidden]) [data-dismiss]')?.click())
      // The selector leaves out hidden dialogs, so `detached` is reached as soon as no dialog is
      // open, even if its element stays in the page.
      await page.locator('.dialog:not([hidden])').waitFor({ state: 'detached' })
    }

    await page.getByRole('heading', { level: 1 }).waitFor()
    await check('login')
    await checkDialog('language', '.btnChangeLang')
    await page.goto('/login.html?mode=forgot')
    await page.getByRole('heading', { level: 1 }).waitFor()
    await check('forgotten password')
    await checkDialog('alert', '.recoverPassword')
    await page.goto('/errors/404.html')
    await check('unknown address')

    await page.goto('/login.html')
    await login('owner')
    await page.locator('#dismissHelpPopupBtn').waitFor()
    await check('tip')
    await closeTips(page)
    await check('jobs')
    await page.locator('[data-menu="reports"]').first().click()
    await check('menu of a row')
    await page.locator('.preview-button-inlist').first().click()
    await page.locator('#savePrintOptions').waitFor()
    await check('print options')
    await page.click('#savePrintOptions')
    await page.locator('.edit-profile').waitFor()
    await check('signature and logos')
    // Leaves the profile dialog by loading the page again; the wait for a row's menu then makes
    // sure that the list is back before the next dialog opens.
    await page.reload()
    await page.locator('[data-menu="reports"]').first().waitFor()
    await checkDialog('new job', '.display-new-inspection-modal')
    await checkDialog('log out', '.log-out-button')
    for (const document of [
      'userAdmin/companyAdmin',
      'userAdmin/groupAdmin',
      'userAdmin/korrantAdmin',
      'users/chart',
    ]) {
      await page.goto(`/${document}.html`)
      await check(document)
    }
    expect(found).toEqual({})
  },
)

test('every section of a report, its tables, forms and editors can be used by everybody', async () => {
  const { page } = await openApp({ user: 'owner', width: 1440, height: 900 })
  const found: Record<string, string[]> = {}
  const check = async (name: string) => {
    // Passes at once if nothing is being filled; otherwise the check would judge a half-built
    // section.
    await page.locator('.filling').waitFor({ state: 'detached' })
    const list = await faults(page)
    if (list.length > 0) found[name] = list
  }
  /** The first row's cell of a field, or its name. */
  const cell = (kind: string, field = 'Link') =>
    page
      .locator(`table[data-kind="${kind}"] tbody tr td`)
      .locator(field === 'Link' ? '.detailLink' : `[id*="*${field}*"]`)
  // Has to end with no open dialog, since the next cell could not be clicked beneath one.
  const checkEditor = async (kind: string, field: string) => {
    await cell(kind, field).first().click()
    await page.locator('#genModalControl > .kitecontrol').waitFor()
    await check(`editor of ${field}`)
    await page.keyboard.press('Escape')
    await page.locator('.dialog:not([hidden])').waitFor({ state: 'detached' })
  }

  await openReport(page)
  // The names are read once, before the first `goTo`, so changes of the menu during the walk do
  // not alter the list.
  for (const section of await page.locator('.slide-out-menu:not(.hide)').allTextContents()) {
    await goTo(page, section)
    await check(section)
  }

  await goTo(page, 'Boards')
  await cell('board').first().click()
  await check('board')
  const tabs = page.locator('#subHeaderSection')
  for (const [tab, kind, fields] of [
    ['Circuits', 'circuit', ['circuitDesignation', 'circuitOPDRating']],
    ['RCDs', 'rcd', ['rcdopTimesAtl']],
  ] as const) {
    await tabs.getByText(tab).click()
    await check(tab)
    // The editors are opened from the cells of the table, so they come before the click on the
    // first row's link, which opens the form.
    for (const field of fields) await checkEditor(kind, field)
    await cell(kind).first().click()
    await check(`form of ${tab}`)
  }
  expect(found).toEqual({})
})

test.each([390, 1440])(
  'a table on the full screen, a tester, its readings and their history can be used by everybody, %i pixels wide',
  async (width) => {
    const { page, standin } = await openApp({ user: 'owner', width, hasTesters: true })
    const { w3 } = standin.testers
    w3.switchOn()
    const found: Record<string, string[]> = {}
    const check = async (name: string) => {
      const list = await faults(page)
      if (list.length > 0) found[name] = list
    }
    await openReport(page)
    await goTo(page, 'Boards')
    await page.locator('.cell-link[id$="*Circuit"]').last().click()
    await page.click('#tableExpladInner')
    await check('full screen')
    // A real press within half a second of the last one would count as a slip.
    await page.locator('#tableExpladInner').dispatchEvent('click')

    const menu = page.locator('.kzr-btn-set').filter({ visible: true })
    await menu.click()
    await check('menu of testers')
    await page.locator('.kzr-connect-btn-browser').filter({ visible: true }).click()
    await page.getByRole('button', { name: w3.name }).click()
    // The link opens some time after the click, so the class is polled, and the reading is sent
    // only when the button shows the tester as active.
    await expect.poll(() => menu.getAttribute('class')).toContain(' active-KZR')
    w3.send(frame(loop('0.31 Ω', { circuit: 1, phase: 1 })))
    await page.locator('#announced', { hasText: 'KZR confirm' }).waitFor()
    await check('received reading')
    // Accepting the announced reading puts 0.31 into the field and raises the question that is
    // checked next.
    await page.click('#announced button')
    await page.getByText('Changed to: 0.31').waitFor()
    await check('question about a reading')
    await page.getByRole('button', { name: 'Yes' }).click()
    await menu.click()
    await page.getByText('Show result history').click()
    await page.getByRole('button', { name: 'Back-up result logs to cloud' }).waitFor()
    await check('history')
    expect(found).toEqual({})
  },
)
