/*
 * Checks that `longBody` yields JSON equal to that of `JSON.stringify`, with 450 rows cut into
 * pieces of 200, 200 and 50, alone or between other members.
 */
import { expect, it } from 'vitest'
import { isLong, longBody } from './body.ts'

it('makes a large table into the same JSON text, piece by piece', async () => {
  const offlineRows = Array.from({ length: 450 }, (_, i) => ({ id: i, name: `Zähler "${i}"`, gone: undefined }))
  for (const params of [{ offlineRows }, { first: 1, offlineRows, last: null, none: undefined }]) {
    expect(isLong(params)).toBe(true)
    expect(JSON.parse(await (await longBody(params)).text())).toEqual(JSON.parse(JSON.stringify(params)))
  }
  expect(isLong({ offlineRows: [] })).toBe(false)
})
