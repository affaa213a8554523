/*
 * Checks which given values the model makers replace by defaults, and that each call returns lists
 * of its own.
 */
import { expect, test } from 'vitest'
import { DDL, ruvotable, tablerow, tableVariableList } from './view-models.ts'

test('what is empty, 0 or false takes the default, and no two models share a list', () => {
  expect(tablerow({ rowCount: 0, rowType: 'Data' })).toEqual({ tag: '', rowType: 'Data', rowItems: [], rowCount: 1 })
  expect(ruvotable({ blockID: 0 }).blockID).toBe(-1)
  expect(DDL({ value: 0, ddlType: 'cct' })).toMatchObject({ value: null, ddlType: 'cct', ddlList: [] })
  const [first, second] = [tableVariableList(), tableVariableList()]
  // A default array shared between calls would show this entry in the second model too.
  first.data.push({})
  expect([second.data, second.group]).toEqual([[], ''])
})
