/*
 * Checks when an approved signature survives a change to an inspection. Each case lays a change
 * over the approved record and runs the rules on the pair; the last column says whether the
 * approval stays.
 */
import { expect, it } from 'vitest'
import { inspection } from '#records'
import { approvalsHoldForNames } from './approvals.ts'

const approved = { authoriserPersonID: 'ellen', authoriserName: 'Ellen', authoriserSignaturePermission: true }

it.each([
  ['another name is typed over his', { authoriserName: 'Tom' }, false],
  ['his name is taken out', { authoriserName: '' }, false],
  ['another field changes', { authoriserTown: 'Wexcombe' }, true],
  ['the name of another section changes', { inspectorName: 'Tom' }, true],
  ['a contact who is no user takes his place', { authoriserPersonID: 'ann', authoriserName: 'Ann' }, true],
])('an approved signature, when %s', async (_what, change, expected) => {
  const before = inspection({ inspectionID: 7, ...approved })
  const after = { ...before, ...change }
  // The rules for boards and supplies run too, but pass over a change of an inspection.
  for (const rule of approvalsHoldForNames)
    await rule.settle([{ sStore: 'inspection', before, after }], {
      read: async () => [],
      find: async () => undefined,
      // Changes the records in place, so the result can be read from `after`.
      change: async (_store, records, by) => records.forEach(by),
    })
  expect(after.authoriserSignaturePermission).toBe(expected)
})
