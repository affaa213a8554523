import { describe, expect, it } from 'vitest'
import { type CounterRow, tickCountTable } from '#store'
import type { Row, TickCountAnswer } from '../answers.ts'
import { scopeOf, syncTable } from '../tables.ts'
import { chooseTables } from './choose-tables.ts'
import { followLinks } from './memberships.ts'
import { type Exchange, mergeRow } from './merge-row.ts'
import { nextCounters } from './next-counters.ts'
import { selectRows, splitChunkFromArray } from './select-rows.ts'

const at = (dbTableID: number, browserTicker: number, serverTicker: number): CounterRow =>
  tickCountTable({ dbTableID, browserTicker, serverTicker })
const table = (iTable: number) => syncTable(iTable) as NonNullable<ReturnType<typeof syncTable>>

describe('the tables that a run takes', () => {
  const answer = (inspectionID: number, job: number[][], company: number[][]): TickCountAnswer => {
    const ticks = (list: number[][]) => list.map(([dbTableID = 0, tickCount = 0]) => ({ dbTableID, tickCount }))
    return { inspectionID, inspectionTickCount: ticks(job), companyTickCount: ticks(company) }
  }
  it.each([
    ['no job open: the log alone, when it is ahead', answer(0, [], []), [at(29, 7, 5), at(6, 9, 1)], [29]],
    ['no job open, nothing logged', answer(0, [], []), [at(29, 5, 5)], []],
    [
      'a job table ahead on either side',
      answer(
        9,
        [
          [6, 4],
          [8, 5],
          [12, 3],
        ],
        [],
      ),
      [at(6, 4, 4), at(8, 4, 4), at(12, 5, 3)],
      [8, 12],
    ],
    ['a job table that the device does not know', answer(9, [[6, 4]], []), [], [6]],
    ['a job that the service does not know yet', answer(-2, [], [[3, 0]]), [at(3, 1, 0), at(6, 1, 0)], [3]],
    ['company tables that the service does not list', answer(9, [], []), [at(22, 1, 1), at(6, 1, 1)], [22]],
    [
      'company tables that the device does not know',
      answer(
        9,
        [],
        [
          [22, 0],
          [999, 3],
        ],
      ),
      [],
      [22],
    ],
  ])('%s', (_, counters, rows, chosen) => {
    expect(chooseTables(counters, rows, scopeOf).map(({ iTable }) => iTable)).toEqual(chosen)
  })
})

describe('the rows that go', () => {
  it.each<[string, number, Row, boolean]>([
    ['changed', 6, { updateTicker: 6 }, true],
    ['new', 6, { additionTicker: 6 }, true],
    ['as the service knows it', 6, { updateTicker: 5, additionTicker: 3 }, false],
    ['made and deleted on the device', 6, { updateTicker: 6, statusCode: 'D', clusterID: -1 }, false],
    ['deleted, known to the service', 6, { updateTicker: 6, statusCode: 'D', clusterID: 7 }, true],
    [
      'an observation made and deleted on the device',
      4,
      { updateTicker: 6, statusCode: 'D', observationID: -1 },
      false,
    ],
    ['a circuit without a board', 8, { updateTicker: 6, circuitID: 'c', boardID: null }, false],
    ['the open job, made on the device', 3, { inspectionID: -2 }, true],
    ['another job made on the device', 3, { inspectionID: -3, updateTicker: 6 }, false],
    ['a group link of a job without an id of its own', 34, { inspectionID: -2, updateTicker: 6 }, false],
  ])('%s', (_, iTable, row, goes) => {
    expect(selectRows(table(iTable), [row], at(iTable, 6, 5), -2).rows).toEqual(goes ? [row] : [])
  })

  it('none while the service is ahead of the device', () => {
    expect(selectRows(table(6), [{ updateTicker: 9 }], at(6, 4, 6), null).rows).toEqual([])
  })

  it.each([
    [42, 250, 100],
    [44, 100, 100],
    [6, 250, 250],
  ])('table %i: of %i rows %i at once', (iTable, all, now) => {
    const [first, later] = splitChunkFromArray(
      iTable as 42,
      Array.from({ length: all }, () => ({})),
    )
    expect([first.length, later.length]).toEqual([now, all - now])
  })
})

describe('what the device keeps of a record', () => {
  // The service's copy, on its turn 9; the device last saw turn 5.
  const online = { clusterID: 8, name: 'theirs', town: 'Leeds', updateTicker: 9 }
  const own = (...changedFields: string[]) => ({ changedFields })
  it.each<[string, Row | undefined, Omit<Exchange, 'serverTicker'>, Row]>([
    ['new to it', undefined, {}, online],
    ['unchanged since the last run', { name: 'old', updateTicker: 5 }, {}, online],
    [
      'unchanged since it was sent',
      { name: 'mine', updateTicker: 6 },
      { sent: { name: 'mine', updateTicker: 6 } },
      online,
    ],
    [
      'typed into while it was sent: the new letters and what others wrote elsewhere',
      { clusterID: 7, name: 'newer', town: 'York', updateTicker: -1, ...own('name') },
      { sent: { clusterID: 7, name: 'mine', town: 'York', updateTicker: 6, ...own('name') } },
      { ...online, name: 'newer', updateTicker: -1, ...own('name') },
    ],
    [
      'changed here and there: each keeps his own fields',
      { clusterID: 8, name: 'mine', town: 'York', updateTicker: 6, ...own('name') },
      { sent: { clusterID: 8, name: 'mine', town: 'York', updateTicker: 6, ...own('name') }, isConflict: true },
      { ...online, name: 'mine', updateTicker: -1, ...own('name') },
    ],
    [
      'emptied by an earlier release, which noted no former values, and changed again since',
      {
        clusterID: 8,
        name: null,
        town: 'York',
        updateTicker: 6,
        ...own('name', 'town'),
        formerValues: { town: 'Hull' },
      },
      { isConflict: true },
      {
        ...{ ...online, name: null, town: 'York', updateTicker: -1, ...own('name', 'town') },
        formerValues: { name: 'theirs', town: 'Leeds' },
      },
    ],
    [
      'changed here and there to the same',
      { clusterID: 8, name: 'theirs', town: 'York', updateTicker: 6, ...own('name') },
      { isConflict: true },
      online,
    ],
    [
      'sent again after a lost answer: what others made of it since, and what is new here',
      { clusterID: 8, name: 'mine', town: 'York', updateTicker: 6, ...own('name', 'town') },
      { isConflict: true, taken: { clusterID: 8, name: 'mine', town: 'Leeds' } },
      { ...online, town: 'York', updateTicker: -1, ...own('town') },
    ],
    [
      'its first copy, sent again after a lost answer',
      { clusterID: -1, name: 'first', additionTicker: 6 },
      { isConflict: true },
      online,
    ],
    [
      "the service's copy, stored before a page closed and its counters were lost",
      { clusterID: 8, name: 'older', town: 'York', updateTicker: 7 },
      {},
      online,
    ],
    [
      'changed while it was sent, by code that does not tell the fields',
      { clusterID: -1, name: 'mine', town: 'York', updateTicker: 6 },
      { sent: { clusterID: -1, name: 'sent', town: 'York', updateTicker: 6 } },
      { clusterID: 8, name: 'mine', town: 'York', updateTicker: -1 },
    ],
  ])('%s', (_, local, exchange, kept) => {
    expect(mergeRow(local, online, { serverTicker: 5, ...exchange })).toEqual(kept)
  })
})

it.each([
  ['all sent', 9, 0, 9, 9],
  ['rows left', 9, 150, 10, 9],
  ['no count from the service', -1, 0, 6, 5],
])('counters afterwards: %s', (_, tickCount, left, browserTicker, serverTicker) => {
  expect(nextCounters(at(42, 6, 5), tickCount, left)).toEqual({ browserTicker, serverTicker })
})

describe('items follow their links', () => {
  const link = (personID: string, groupID: string, statusCode = 'A') => ({ personID, groupID, statusCode })
  const follow = (before: Row[], answer: Row[]) =>
    followLinks(
      before,
      answer,
      (row) => row.personID,
      (row) => `${row.personID} ${row.groupID}`,
    )
  it.each<[string, Row[], Row[], object]>([
    ['the last group left', [link('p', 'g1')], [link('p', 'g1', 'D')], { gone: ['p'], wanted: [] }],
    ['one of two groups left', [link('p', 'g1'), link('p', 'g2')], [link('p', 'g1', 'D')], { gone: [], wanted: [] }],
    [
      'both left at once',
      [link('p', 'g1'), link('p', 'g2')],
      [link('p', 'g1', 'D'), link('p', 'g2', 'D')],
      { gone: ['p'], wanted: [] },
    ],
    ['an old link of another group', [link('p', 'g1')], [link('p', 'g2', 'D')], { gone: [], wanted: [] }],
    ['a group joined', [link('q', 'g1')], [link('p', 'g1')], { gone: [], wanted: ['p'] }],
    ['no links on the device', [], [link('p', 'g1')], { gone: [], wanted: [] }],
    ['moved right after sharing was turned on', [], [link('p', 'g1', 'D')], { gone: ['p'], wanted: [] }],
  ])('%s', (_, before, answer, moves) => {
    expect(follow(before, answer)).toEqual(moves)
  })
})
