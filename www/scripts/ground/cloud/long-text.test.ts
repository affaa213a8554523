/*
 * Checks that a long text read piece by piece gives the value that was serialized, and that a
 * truncated one is refused.
 */
import { expect, it } from 'vitest'
import { readJSON } from './long-text.ts'

/**
 * Even the shortest rows make a text far longer than one 50,000-character piece.
 */
const many = (row: unknown): unknown[] => Array.from({ length: 60_000 }, () => row)

// The nested table and the bare list don't match `head`, so `decode` parses them whole.
it.each<[string, unknown]>([
  ['a table', { tickCount: 5, circuits: many({ circuitID: 'c', circuitNo: null }) }],
  ['texts that look like the gap between two rows', { rows: many({ note: 'a},{"b":[{"c"}]', more: '"},{"' }), n: 1 }],
  ['rows that hold rows', { boards: many({ id: 1, circuits: [{ id: 2 }, { id: 3 }] }), list: [] }],
  ['two tables', { groups: many({ id: 'group one' }), tables: many({ id: 'table two' }) }],
  ['a table further down', { answer: { circuits: many({ circuitID: 'c' }) } }],
  ['a list without a record around it', many({ jobName: 'Mill Lane' })],
  ['one long text', { Passed: true, Result: JSON.stringify({ synchList: many({ KeyValue: 'k1' }) }) }],
])('reads %s', async (_, value) => expect(await readJSON(JSON.stringify(value))).toEqual(value))

it('refuses an answer that was cut off', async () => {
  const text = JSON.stringify({ rows: many({ circuitID: 'c', circuitNo: null }) })
  // The text now ends in `"circuitNo`; `receive` keeps what it cannot parse, so `decode` throws.
  await expect(readJSON(text.slice(0, -9))).rejects.toThrow(SyntaxError)
})
