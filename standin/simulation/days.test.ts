import { expect, it, vi } from 'vitest'
import { run } from './days.ts'

// Thousands of log lines say nothing here and take half the time.
for (const level of ['log', 'info', 'debug', 'warn', 'error', 'time', 'timeEnd'] as const)
  vi.spyOn(console, level).mockImplementation(() => {})

/** More courses of events: `FROM=1000 SEEDS=200 npx vitest …`. */
const { FROM = 1, SEEDS = 10 } = process.env
const anyCourse = 'any course of events'
const seeds = Array.from({ length: Number(SEEDS) }, (_, i) => [anyCourse, Number(FROM) + i] as const)

/** Courses that once ended badly. */
const lessons = [
  ['the browser was killed after an edit that the last file lacks', 713],
  ['the browser was killed after a finding, before it had written that down', 13],
  ['a new job was opened while a run began to send the last one', 1470],
] as const

it.each([...lessons, ...seeds])(
  'what a device has confirmed is at the service or counted as unsent: %s, seed %i',
  async (course, seed) => expect(await run(seed, course !== anyCourse)).toEqual([]),
  60_000,
)
