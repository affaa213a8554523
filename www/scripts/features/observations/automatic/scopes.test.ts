import { expect, it } from 'vitest'
import { observation, rcd } from '#records'
import { setStore } from '#store'
import { findAutomatic } from './scopes.ts'

it.each([
  ['RCD 1', ['a']],
  ['RCD 10', ['b']],
  ['RCD 2', []],
])('a finding belongs to the RCD that its text names: %s', async (rcdName, expected) => {
  await setStore(
    'rcd',
    ['RCD 1', 'RCD 10', 'RCD 2'].map((rcdname) => rcd({ rcdid: rcdname, boardID: 'b', rcdname })),
  )
  await setStore(
    'observation',
    [
      ['a', 'RCD 1 exceeded its trip time'],
      ['b', 'RCD 10 exceeded its trip time'],
    ].map(([observationGUID, observationText]) => ({
      ...observation({ observationGUID, observationMarkID: 247, obsBoardID: 'b' }),
      observationText: observationText as string,
    })),
  )
  const place = { inspectionID: 7, boardID: 'b', circuitID: null, rcdName }
  expect(findAutomatic('RCD', 247, place).map(({ observationGUID }) => observationGUID)).toEqual(expected)
})
