import { expect, it } from 'vitest'
import { filterFlags, filterObject, filterType, outcomeTypeID } from '#config'
import { effectsOf } from './effects.ts'

const { ciOutcomeC2, ciOutcomeN, ciOutcomeNote, ciOutcomeNotSet, ciOutcomePass, ciOutcomeX } = outcomeTypeID

/** Item row / observation row for a pass, a code, X and N. */
const table = `
  0 20 31      record / ask      observation / update    observation / update    record / ask
  2 21         record / ask      observation / -         - / -                   record, observation / update
  3 7          record / ask, update   - / -              - / -                   record, observation / update
  9 10 14 19   record / update   - / -                   - / -                   record, observation / update
  11           observation / update   - / -              - / -                   observation / update
  13 23        record / -        - / -                   - / -                   record / -
  22           record / ask      observation / update    - / -                   record / ask
  24           record / ask      observation / update    - / -                   - / -
  32           observation / -   - / -                   - / -                   - / -
  1 4 16 26    - / -             - / -                   - / -                   - / -`

const rows = table
  .trim()
  .split('\n')
  .flatMap((line) => {
    const [types = '', ...cells] = line.trim().split(/\s{2,}/)
    return types.split(' ').map((type) => [Number(type), cells] as const)
  })

it.each(rows)('job type %i answers its schedule by its own rules', (type, cells) => {
  const flags = filterObject(filterFlags, 'filterID', type, 'switchFlags')
  const told = (changed: 'item' | 'observation', outcome: number) =>
    effectsOf(flags, changed, outcome).join(', ') || '-'
  expect(
    [ciOutcomePass, ciOutcomeC2, ciOutcomeX, ciOutcomeN].map(
      (outcome) => `${told('item', outcome)} / ${told('observation', outcome)}`,
    ),
  ).toEqual(cells)
})

it('does nothing for an empty entry or a note', () => {
  const flags = filterObject(filterFlags, 'filterID', filterType.iEICRFilter, 'switchFlags')
  for (const outcome of [ciOutcomeNotSet, ciOutcomeNote]) expect(effectsOf(flags, 'item', outcome)).toEqual([])
})
