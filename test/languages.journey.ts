/*
 * Checks that the language of the user holds: after an update without a connection, on the chart
 * page, for a checklist chosen in one language and read in others, and in layouts where words are
 * longer. Most tests put the language into localStorage and load the page again, since that is
 * where a page finds it. For the update, a copy of the built app is renamed on disk and the
 * service worker is made to take it over.
 */
import { cpSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import type { Page } from 'playwright'
import { expect, inject, onTestFinished, test } from 'vitest'
import { regionConst } from '#config'
import { openApp } from './app.ts'
import { storedRows } from './demo-job.ts'
import { filesAreKept } from './files-kept.ts'
import { arrive, create } from './new-job.ts'

/** The same app as a later build would have it: every file under another name. */
function rebuild(folder: string): void {
  // Splits each name into stem, eight characters and ending. The characters are then reversed:
  // main-AbCd1234.js becomes main-4321dCbA.js. The folder is not part of the stem, as the map is
  // keyed by bare file names.
  const hashed = readdirSync(`${folder}/assets`, { recursive: true, encoding: 'utf8' })
    .map((file) => file.match(/^(?:.*\/)?(.+-)([\w-]{8})(\.\w+)$/))
    .filter((match) => match !== null)
  const names = new Map(
    hashed.map(([, stem, hash = '', end]) => [`${stem}${hash}${end}`, `${stem}${[...hash].reverse().join('')}${end}`]),
  )
  for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (!/\.(js|css|html)$/.test(file)) continue
    const text = readFileSync(`${folder}/${file}`, 'utf8')
    // Replaces whole names only, and leaves a text that merely looks like one as it is, because
    // the map does not know it.
    const later = text.replace(/[\w-]+-[\w-]{8}\.\w+/g, (name) => names.get(name) ?? name)
    writeFileSync(`${folder}/${file}`, later.replace(/"version":"\w+"/, '"version":"later"'))
  }
  // The files are renamed last, since the loop above still reads and writes them under their old
  // names.
  for (const [file, , hash = ''] of hashed)
    renameSync(`${folder}/assets/${file}`, `${folder}/assets/${file.replace(hash, [...hash].reverse().join(''))}`)
}

test('after an update the app keeps its language without a connection', async () => {
  const folder = mkdtempSync(`${tmpdir()}/orvanta-update-`)
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
  // Works on a copy, because rebuild changes the files in place and the built folder is handed to
  // the tests from outside.
  cpSync(inject('appFolder'), folder, { recursive: true })

  const app = await openApp({ folder })
  const { page } = app
  const loginIn = (word: string) => page.getByRole('button', { name: word }).first().waitFor()
  await filesAreKept(app)
  await page.goto('/login.html?Lang=DE')
  await loginIn('Anmelden')

  rebuild(folder)
  await page.evaluate(async () => {
    const registration = await navigator.serviceWorker.ready
    // Listens before the update is asked for, or the change of worker could pass unheard. Going on
    // before it would test the old files.
    const taken = new Promise((done) => navigator.serviceWorker.addEventListener('controllerchange', done))
    await registration.update()
    await taken
  })
  await app.offline(true)
  // The address no longer names a language, and nothing can be fetched: the German has to come
  // from what was kept.
  await page.goto('/login.html')
  await loginIn('Anmelden')
  expect(await page.evaluate(() => document.documentElement.lang)).toBe('DE')
})

// The first row is stored as JSON and in small letters, and must end as plain DE. The second is
// accepted as it is, but the texts are the English ones.
test.each([
  ['"de"', 'DE', 'Aktuelle Aufträge'],
  ['SV', 'SV', 'Current Jobs'],
])('the chart page has the printed texts of the language stored as %s', async (stored, code, word) => {
  const { page } = await openApp()
  await page.evaluate((Lang) => localStorage.setItem('Lang', Lang), stored)
  await page.goto('/users/chart.html')
  const texts = () =>
    page.evaluate(() => {
      // Both are undefined until the scripts of the page have run, so the poll repeats the reading
      // until all three values fit.
      const { navName, $_CurrentJobs_$ } = globalThis as {
        navName?: { csCurrentJobs: string }
        $_CurrentJobs_$?: string
      }
      return [localStorage.getItem('Lang'), navName?.csCurrentJobs, $_CurrentJobs_$]
    })
  await expect.poll(texts).toEqual([code, word, word])
})

test('a checklist that was chosen in Croatian is stored in its known words, and is the same for colleagues in Polish and English', async () => {
  const { page } = await openApp({ user: 'owner' })
  await arrive(page)
  await create(page, 'EVCIC', 'Forecourt', 'Electric Vehicle Charging')
  // Puts language, block and page into localStorage and loads again, which leads straight to that
  // section without any clicks. The values are written as JSON.
  const openIn = async (Lang: string, block: number, sPage: string) => {
    await page.evaluate(
      (keys) => {
        for (const [key, value] of Object.entries(keys)) localStorage.setItem(key, JSON.stringify(value))
      },
      { Lang, currentBlock: block, sPage, jobHasEVBoard: true },
    )
    await page.reload()
    await page.locator(`#JsPlaceHolder${block}`).waitFor()
  }
  await openIn('HR', 14, 'general')
  // Picked by the word that is shown, while selectOption returns the value of the option. The two
  // differ here, and the value is what must be stored.
  const stored = await page.locator('select.jsEVInstallationType').selectOption({ label: 'Benzinska postaja' })
  expect(stored).toEqual(['Stanica za punjenje goriva'])
  await expect
    .poll(async () => (await storedRows(page, 'inspection')).map((job) => job.checklistType))
    .toContain(stored[0])

  const items = () =>
    page.locator('#JsPlaceHolder97 select').evaluateAll((controls) => controls.map((control) => control.id).join())
  await openIn('HR', 97, 'evchecklist')
  // An empty list would equal another empty list later, so the comparison starts only when there
  // are items.
  await expect.poll(items).not.toBe('')
  const chosen = await items()
  for (const language of ['PL', 'EN']) {
    await openIn(language, 14, 'general')
    const site = page.locator('select.jsEVInstallationType option:checked')
    await expect.poll(() => site.textContent()).toBe({ PL: 'Stacja paliw', EN: 'Fuel filling station' }[language])
    await openIn(language, 97, 'evchecklist')
    await expect.poll(items).toBe(chosen)
  }
})

async function speak(page: Page, Lang: string): Promise<void> {
  await page.evaluate((code) => localStorage.setItem('Lang', JSON.stringify(code)), Lang)
  await page.reload()
  await page.locator('.filling').waitFor({ state: 'detached' })
}

test('longer words than the English ones cover nothing and push nothing out of the page', async () => {
  const { page, offline, standin, login } = await openApp()
  const company = standin.service.accounts.company(1)
  // The region is set before the login, so that the session begins with it and the German kind of
  // job can be made.
  if (company) company.regionID = regionConst.DACH
  await login('owner')
  const widen = (width: number) => page.setViewportSize({ width, height: 800 })
  await arrive(page)
  await create(page, 'DE01', 'Haus Meier')

  await speak(page, 'BG')
  await page.locator('#header .dropdown-toggle', { hasText: 'EM' }).first().waitFor()
  for (const width of [1024, 1280]) {
    await widen(width)
    // scrollWidth grows beyond the window as soon as something inside is pushed out, so being
    // equal means that all of it fits.
    expect(await page.locator('#header').evaluate((head) => head.scrollWidth), 'the head').toBe(width)
  }

  await speak(page, 'DE')
  await page.locator('.gen98').click()
  await page.locator('.si-outcome-select').first().selectOption({ label: 'Nicht bestanden' })
  const finding = page.locator('.with-obs').first()
  const room = () =>
    finding.evaluate((row) => {
      const [shape, text] = ['.outcome', 'textarea'].map((part) => row.querySelector(part)?.getBoundingClientRect())
      // A range measures the word itself as it is wrapped, not the box of the element around it.
      const word = document.createRange()
      word.selectNodeContents(row.querySelector('.outcome > b') as Element)
      const { height } = word.getBoundingClientRect()
      // The shape is 12 px lower than what can be tapped.
      return shape && text && { above: shape.height - 12 - height, beside: text.left - shape.right }
    })
  for (const width of [1280, 1024, 768, 360]) {
    await widen(width)
    // If a part is not found, both numbers are undefined and the checks fail. With a shape of 62
    // px and a word of 40 px, 10 px are left above.
    const { above, beside } = (await room()) ?? {}
    expect(above, `the shape around the word, ${width} px`).toBeGreaterThanOrEqual(0)
    expect(beside, `the text beside the word, ${width} px`).toBeGreaterThanOrEqual(0)
  }

  await offline(true)
  const line = page.locator('.masthead-mobile .sync-state')
  await expect.poll(() => line.textContent()).toMatch(/^Offline, \d+ Änderung/)
  // The height stands for the number of lines: a wrapped text would be taller than 20 px.
  expect((await line.boundingBox())?.height, 'a single line').toBeLessThan(20)
})

test('the copy of a job is named with a noun where the button has a verb', async () => {
  const { page } = await openApp({ user: 'owner' })
  await arrive(page)
  await speak(page, 'DE')
  const job = page.locator('tr[id^="inspection*"]', { hasText: 'Unit 4' })
  await job.locator('[data-menu=actions]').click()
  // The exact match picks the button by its verb; the name offered for the copy must then end in
  // the noun.
  await job.getByText('Kopieren', { exact: true }).click()
  await expect.poll(() => page.inputValue('#job-copy-name-focus')).toBe('Unit 4, Tannery Yard - Kopie')
})
