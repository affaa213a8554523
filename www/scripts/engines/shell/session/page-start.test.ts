import { describe, expect, test } from 'vitest'
import { placeToResume } from './landing.ts'
import { hasOldLayout, nextOfflineID } from './page-load-rules.ts'
import { routeJobPage, startRows } from './start-places.ts'

test.each([
  ['main', 'pattesttable', 30, 'main_PAT'],
  ['main', 'pattesttable', 7, 'repair'],
  ['main', 'generalpat', null, 'repair'],
  ['main', 'boardDetails', 30, 'stay'],
  ['main', null, null, 'stay'],
  ['main_PAT', 'jobs', 30, 'main'],
  ['main_PAT', 'pattest', 7, 'main'],
  ['main_PAT', 'pattest', 30, 'stay'],
])('%s with page %s and job type %s: %s', (document, page, filterID, route) => {
  expect(routeJobPage(document, page, filterID)).toBe(route)
})

test.each([
  ['main', 'boardDetails', null],
  ['main', 'companyadmin', { sPage: 'jobs', currentBlock: 56 }],
  ['main_PAT', 'pattest', { sPage: 'generalpat', currentBlock: 56 }],
  ['main_PAT', 'pattesttable', null],
  ['companyAdmin', 'companyadmin', null],
  ['companyAdmin', 'jobs', { sPage: 'companyadmin', currentBlock: 143 }],
  ['groupAdmin', null, { sPage: 'groupadmin', currentBlock: 67 }],
  ['korrantAdmin', 'groupadmin', { sPage: 'korrantadmin', currentBlock: 63 }],
])('%s opened with stored page %s starts at %o', (document, page, start) => {
  const row = startRows[document]
  expect(row?.keeps(page) ? null : row?.start()).toEqual(start)
})

describe('after a login', () => {
  test.each([
    ['the same user inside a job', 'boardDetails', 12, true, { sPage: 'boardDetails', currentBlock: 12 }],
    ['another user', 'boardDetails', 12, false, undefined],
    ['a stored block 0', 'boardDetails', 0, true, undefined],
    ['nothing stored', null, null, true, undefined],
    ['the login page itself', 'login', 12, true, undefined],
  ] as const)('%s', (_case, page, block, sameUser, place) => {
    expect(placeToResume(page, block, sameUser)).toEqual(place)
  })
})

test.each([
  ['3.9.1', true],
  ['4.0.2', true],
  ['4.1.0', false],
  ['7.0.6.0', false],
  [null, false],
])('data written by version %s lies in the old layout: %s', (version, old) => {
  expect(hasOldLayout(version)).toBe(old)
})

test('an offline id that the service has seen is never used again', () => {
  expect([nextOfflineID(-3, -7), nextOfflineID(-7, -3), nextOfflineID(-3, -3)]).toEqual([-7, -7, -3])
})
