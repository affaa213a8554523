import { expect, it, vi } from 'vitest'
import { run } from './course.ts'

// Thousands of log lines say nothing here and take half the time.
for (const level of ['log', 'info', 'debug', 'warn', 'error', 'time', 'timeEnd'] as const)
  vi.spyOn(console, level).mockImplementation(() => {})

/** More courses of events: `FROM=1000 SEEDS=200 npx vitest …`. */
const { FROM = 1, SEEDS = 30 } = process.env
const seeds = Array.from({ length: Number(SEEDS) }, (_, i) => ['any course of events', Number(FROM) + i] as const)

/** Courses that once ended badly. */
const lessons = [
  ['the page closed while rows that changed during a run were stamped again', 52],
  ['the page closed after the rows came in and before the counters moved', 17],
] as const

it.each([...lessons, ...seeds])(
  'three devices end with the same records, none lost, none twice: %s, seed %i',
  async (_, seed) => expect((await run(seed)).faults).toEqual([]),
  60_000,
)
