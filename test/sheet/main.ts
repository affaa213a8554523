import { mkdirSync, rmSync } from 'node:fs'
import { type Browser, chromium, type Page } from 'playwright'
import { loadTexts } from '#ground/texts/language.ts'
import { chromium as findChromium } from '../../tools/chromium.mjs'
import { openDevice } from '../device.ts'
import { follow, openList, type Walk, walkSeeds, walks } from '../walks.ts'
import type { FilledJob } from './jobs.ts'
import { type Picture, writeOverview } from './overview.ts'

await loadTexts('EN')
const [{ startStandin }, { fillCompany, fillJobs }, { nameOf, ofCompany, shotsOf }, { saveReports }] =
  await Promise.all([
    import('../../standin/server.ts'),
    import('./jobs.ts'),
    import('./shots.ts'),
    import('./reports.ts'),
  ])

const folder = 'test/output/sheet'
/** Job types to show by their short names, "company" for its own pages; without any: all. */
const asked = process.argv.slice(2)
/** SHEET_LANG: the language of the screens, as "DE". */
const language = process.env.SHEET_LANG

const setKeys = (keys: Record<string, unknown>): void => {
  for (const [key, value] of Object.entries(keys))
    if (value === undefined) localStorage.removeItem(key)
    else localStorage.setItem(key, JSON.stringify(value))
}

/** The whole block, however long it is. */
async function shoot(page: Page, path: string, width: number): Promise<Pick<Picture, 'top' | 'end' | 'text'>> {
  const height = width < 900 ? 844 : 900
  await page.locator('.filling').waitFor({ state: 'detached' })
  const over = await page.evaluate(() => {
    const area = document.querySelector('#simpleBlock, .main')
    return (area?.scrollHeight ?? 0) - (area?.clientHeight ?? 0)
  })
  await page.setViewportSize({ width, height: Math.min(height + over, 12_000) })
  await page.screenshot({ path })
  const shown = await page.evaluate(() => {
    const holder = document.querySelector<HTMLElement>('#JsPlaceHolder')
    const { top = 0, bottom = 0 } = holder?.getBoundingClientRect() ?? {}
    // biome-ignore lint/performance/useDomNodeTextContent: hidden parts do not count
    return { top, end: bottom + 8, text: holder?.innerText ?? '' }
  })
  await page.setViewportSize({ width, height })
  return shown
}

type Standin = Parameters<typeof openDevice>[1]
/** What a browser takes pictures of: a job, the company's own pages, or the screens along a walk. */
type Subject = FilledJob | 'company' | Walk

async function shootAlong(page: Page, walk: Walk, width: number): Promise<Picture[]> {
  const { title, code } = walk
  const pictures: Picture[] = []
  for await (const block of follow(page, walk)) {
    const file = `${code}-${block}-walk-${width}.png`
    pictures.push({
      title,
      block,
      name: nameOf(block),
      width,
      file,
      ...(await shoot(page, `${folder}/${file}`, width)),
    })
  }
  return pictures
}

async function openJob(page: Page, { inspectionID }: FilledJob): Promise<number[]> {
  await openList(page)
  await page.locator(`tr[id="inspection*${inspectionID}"] .nameCell`).click()
  await page.locator('#JsPlaceHolder14').waitFor()
  await page.waitForFunction(() => localStorage.getItem('newinspection') === '""', undefined, { timeout: 20_000 })
  const entries = page.locator('.slide-out-menu')
  return entries.evaluateAll((all) => all.map(({ className }) => Number(className.match(/\bgen(\d+)/)?.[1])))
}

async function photograph(browser: Browser, width: number, subjects: Subject[], standin: Standin): Promise<Picture[]> {
  const pictures: Picture[] = []
  const { page, context } = await openDevice(browser, standin, { user: 'owner', width })
  await page.getByText('Welcome to Orvanta').waitFor()
  await page.evaluate(() => {
    // biome-ignore lint/suspicious/noDocumentCookie: the page keeps its own consent this way
    document.cookie = 'cookieconsent=true;path=/'
  })
  await page.evaluate(setKeys, {
    viewedPopups: ['welcome', 'navmenu', 'boards', 'cct', 'myprofile', 'companyprofile'],
    ...(language && { Lang: language }),
  })
  for (const subject of subjects) {
    if (subject !== 'company' && 'steps' in subject) {
      pictures.push(...(await shootAlong(page, subject, width)))
      continue
    }
    const isJob = subject !== 'company'
    const [title, code] = isJob ? [subject.type.reportAbbrLong, subject.type.jobAbbrShort] : ['Company', 'company']
    const shots = isJob ? shotsOf(subject, await openJob(page, subject)) : ofCompany(companyKeys)
    for (const { block, name, keys } of shots) {
      const file = `${code}-${block}-${keys.boardType || 0}-${width}.png`
      try {
        await page.evaluate(setKeys, keys)
        await page.reload()
        await page.locator(`#JsPlaceHolder${block}`).waitFor({ timeout: 8000 })
        pictures.push({ title, block, name, width, file, ...(await shoot(page, `${folder}/${file}`, width)) })
      } catch (error) {
        console.error(`${code}, block ${block}, ${width} px: ${(error as Error).message.split('\n')[0]}`)
      }
    }
  }
  await context.close()
  return pictures
}

rmSync(folder, { recursive: true, force: true })
mkdirSync(folder, { recursive: true })
const browser = await chromium.launch({ executablePath: findChromium() })
const standin = await startStandin({
  app: process.env.APP_FOLDER ?? 'dist',
  forTests: true,
  seeds: walkSeeds,
})
const companyKeys = fillCompany(standin)
const isAsked = (code: string): boolean => asked.length === 0 || asked.includes(code)
const jobs = fillJobs(standin).filter(({ type }) => isAsked(type.jobAbbrShort))
await saveReports(standin, jobs, folder)
const subjects: Subject[] = [
  // An appliance job has no side menu: its walk shows it.
  ...jobs.filter(({ type }) => type.jobAbbrShort !== 'PAT'),
  ...(isAsked('company') ? (['company'] as const) : []),
  ...walks.filter(({ code }) => isAsked(code)),
]
const half = Math.ceil(subjects.length / 2)
const pictures = await Promise.all(
  [390, 1440].flatMap((width) =>
    [subjects.slice(0, half), subjects.slice(half)].map((some) => photograph(browser, width, some, standin)),
  ),
)
await writeOverview(browser, folder, pictures.flat())
console.log(`${folder}/index.html`)
await browser.close()
await standin.close()
