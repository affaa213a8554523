import { cpSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { expect, inject, onTestFinished, test } from 'vitest'
import { openApp } from './app.ts'
import { filesAreKept } from './files-kept.ts'
import { arrive, create } from './new-job.ts'

/** The same app as a later build would have it: every file under another name. */
function rebuild(folder: string): void {
  const hashed = readdirSync(`${folder}/assets`, { recursive: true, encoding: 'utf8' })
    .map((file) => file.match(/^(?:.*\/)?(.+-)([\w-]{8})(\.\w+)$/))
    .filter((match) => match !== null)
  const names = new Map(
    hashed.map(([, stem, hash = '', end]) => [`${stem}${hash}${end}`, `${stem}${[...hash].reverse().join('')}${end}`]),
  )
  for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (!/\.(js|css|html)$/.test(file)) continue
    const text = readFileSync(`${folder}/${file}`, 'utf8')
    const later = text.replace(/[\w-]+-[\w-]{8}\.\w+/g, (name) => names.get(name) ?? name)
    writeFileSync(`${folder}/${file}`, later.replace(/"version":"\w+"/, '"version":"later"'))
  }
  for (const [file, , hash = ''] of hashed)
    renameSync(`${folder}/assets/${file}`, `${folder}/assets/${file.replace(hash, [...hash].reverse().join(''))}`)
}

test('after an update the app keeps its language without a connection', async () => {
  const folder = mkdtempSync(`${tmpdir()}/orvanta-update-`)
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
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
    const taken = new Promise((done) => navigator.serviceWorker.addEventListener('controllerchange', done))
    await registration.update()
    await taken
  })
  await app.offline(true)
  await page.goto('/login.html')
  await loginIn('Anmelden')
  expect(await page.evaluate(() => document.documentElement.lang)).toBe('DE')
})

test.each([
  ['"de"', 'DE', 'Aktuelle Aufträge'],
  ['SV', 'SV', 'Current Jobs'],
])('the chart page has the printed texts of the language stored as %s', async (stored, code, word) => {
  const { page } = await openApp()
  await page.evaluate((Lang) => localStorage.setItem('Lang', Lang), stored)
  await page.goto('/users/chart.html')
  const texts = () =>
    page.evaluate(() => {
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
  const stored = await page.locator('select.jsEVInstallationType').selectOption({ label: 'Benzinska postaja' })
  expect(stored).toEqual(['Stanica za punjenje goriva'])

  const items = () =>
    page.locator('#JsPlaceHolder97 select').evaluateAll((controls) => controls.map((control) => control.id).join())
  await openIn('HR', 97, 'evchecklist')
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
