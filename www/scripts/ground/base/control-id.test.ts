import { expect, test } from 'vitest'
import { controlId, isCellId, numberOf, partOf, withoutEnd, withParts } from './control-id.ts'

const form = { updateRow: 1, table: 4, field: 'observationText', entry: 0, block: 60, sequence: 0 }

test('an id leads back to its parts, also where one between them is empty', () => {
  const id = controlId({ ...form, record: null, listValue: 'C2' })
  expect(id).toBe('1*4*observationText*0*60*0*****C2')
  expect([numberOf(id, 'block'), partOf(id, 'record'), partOf(id, 'listValue')]).toEqual([60, '', 'C2'])
  expect(withParts(id, { record: 'g1' })).toBe('1*4*observationText*0*60*0*g1****C2')
})

test.each([
  ['', false],
  ['*mod', false],
  ['*other', false],
  ['*g1', true],
  ['*g1*Obs*3*0*mod', true],
])('a control whose id ends in "%s" is a cell: %s', (end, isCell) => {
  const id = `${controlId(form)}${end}`
  expect(isCellId(id)).toBe(isCell)
  expect(withoutEnd(`${id}*mod`)).toBe(id)
})
