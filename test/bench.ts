import { type Browser, chromium } from 'playwright'
import { loadTexts } from '#ground/texts/language.ts'
import { chromium as findChromium } from '../tools/chromium.mjs'
import { openDevice } from './device.ts'
import type { Bench, Measure } from './measure.ts'
import { measures } from './measures.ts'

await loadTexts('EN')
const { startStandin } = await import('../standin/server.ts')

const app = process.env.APP_FOLDER ?? 'dist'
/** Of a mid-range phone beside a desk machine. */
const phone = 4

/** One round on a service and a browser profile of its own. */
async function round(browser: Browser, { run }: Measure, slowdown: number): Promise<number[]> {
  const ends: (() => Promise<void>)[] = []
  const open: Bench['open'] = async ({ seeds, hasTesters = false, ...options } = {}) => {
    const standin = await startStandin({ app, forTests: true, hasTesters, ...(seeds && { seeds }) })
    ends.push(standin.close)
    const device = await openDevice(browser, standin, { slowdown, ...options })
    ends.unshift(() => device.context.close())
    return { ...device, standin }
  }
  try {
    return [await run({ open, app, slowdown })].flat()
  } finally {
    for (const end of ends) await end()
  }
}

const median = (figures: number[]): number => figures.sort((a, b) => a - b)[Math.floor(figures.length / 2)] ?? 0

/** What was promised, what was measured, and whether they agree. */
async function result(browser: Browser, measure: Measure, promised: number | undefined, slowdown = 1) {
  if (promised === undefined) return ['', '', '']
  const { unit, rounds } = measure
  const promise = `${promised} ${unit}`
  try {
    const figures: number[] = []
    for (let i = 0; i < rounds; i += 1) figures.push(...(await round(browser, measure, slowdown)))
    const measured = median(figures)
    return [promise, `${measured.toFixed(measured < 10 ? 1 : 0)} ${unit}`, measured <= promised ? 'kept' : 'MISSED']
  } catch (error) {
    return [promise, '-', `not measured: ${(error as Error).message.split('\n')[0]}`]
  }
}

const chosen = measures.filter(({ what }) => what.includes(process.argv[2] ?? ''))
const longest = Math.max(...chosen.map(({ what }) => what.length))

/** At once: the whole bench takes a quarter of an hour. */
const print = ([what = '', ...cells]: readonly string[]): void =>
  console.log([what.padEnd(longest), ...cells.map((cell) => cell.padEnd(14))].join('  ').trimEnd())

const browser = await chromium.launch({ executablePath: findChromium() })
print(['What', 'Promised', 'Measured', '', `${phone} times slower`, 'Measured', ''])
for (const measure of chosen)
  print([
    measure.what,
    ...(await result(browser, measure, measure.promised)),
    ...(await result(browser, measure, measure.promisedSlowed, phone)),
  ])
await browser.close()
