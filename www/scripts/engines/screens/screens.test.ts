import { describe, expect, it } from 'vitest'
import { findPage, joinFeature, reportFilters } from '#content'
import { blockAfter, blockBefore, initialBlock, isShown, type JobParts } from './block-order.ts'
import { isRefreshDue } from './memory-refresh.ts'

for (const feature of [
  'installation',
  'observations',
  'reports',
  'assets',
  'appliance',
  'contacts',
  'register',
] as const)
  joinFeature(feature)

const orderOf = (jobType: number) => reportFilters.find(({ filterID }) => filterID === jobType)?.blockNavOrder ?? []
const plain: JobParts = {
  authoriser: false,
  singleSignature: false,
  limitations: false,
  chargingPoint: false,
  signsOff: true,
}
const [EICR, EIC] = [0, 2]

describe('Next walks through the sections that the job has', () => {
  it.each([
    ['the installation after the client', EICR, 0, {}, 1],
    ['over the charging-point checklist', EICR, 90, {}, 98],
    ['to the checklist of a job with a charging point', EICR, 90, { chargingPoint: true }, 97],
    ['on from a further supply, which stands beside the main one', EICR, 84, {}, 90],
    ['from the last section to the first', EICR, 113, {}, 14],
    ['over designer and constructor when one person signs', EIC, 3, { singleSignature: true }, 21],
    ['to the designer otherwise', EIC, 3, {}, 12],
    ['to the authoriser', EIC, 21, { authoriser: 'yes' }, 55],
    ['not to the authoriser for a user who may not sign off', EIC, 21, { authoriser: 'yes', signsOff: false }, 85],
    ['nowhere from a block outside the order', EICR, 60, {}, undefined],
  ])('%s', (_name, jobType, from, job, to) =>
    expect(blockAfter(orderOf(jobType), from, (entry) => isShown(entry, { ...plain, ...job }))).toBe(to),
  )

  it.each([
    ['back to the client', EICR, 1, 0],
    ['over hidden sections', EIC, 85, 21],
    ['not beyond the first', EICR, 14, undefined],
  ])('and Previous %s', (_name, jobType, from, to) =>
    expect(blockBefore(orderOf(jobType), from, (entry) => isShown(entry, plain))).toBe(to),
  )
})

it('judges a section by the first of its checks', () => {
  const entry = { blockID: 1, limitationsChk: true, authoriserChk: true } as const
  expect(isShown(entry, { ...plain, limitations: true })).toBe(false)
})

describe('a page opens', () => {
  it.each([
    ['on the block that the user was at', 'general', 21, EICR, {}, 21],
    ['on the client, whose number is 0', 'general', 0, EICR, {}, 0],
    ['on its first block after the jobs list', 'general', 56, EICR, {}, 14],
    ['on the list behind an open record', 'obssumm', 60, EICR, {}, 99],
    ['on the open record when the app comes back', 'obssumm', 60, EICR, { resumes: true }, 60],
    ['on the board that was chosen for it', 'boardDetails', 131, EICR, {}, 131],
    ['on the instruments, whatever job is open', 'test-instruments', 14, EICR, {}, 46],
    ['on an instrument that was open', 'test-instruments', 47, null, {}, 47],
  ])('%s', (_name, name, block, jobType, more, opens) => {
    const page = findPage(name)
    if (!page) throw new Error(name)
    const jobOrder = name === 'test-instruments' || jobType === null ? undefined : orderOf(jobType)
    expect(initialBlock(page, { block, jobType, jobOrder, ...more })).toBe(opens)
  })
})

it.each([
  ['after 60 minutes and 40 seconds', '2024-03-05T09:00:00', '2024-03-05T10:00:40', true],
  ['not after 60 minutes and 20 seconds', '2024-03-05T09:00:00', '2024-03-05T10:00:20', false],
  ['not on a new day', '2024-03-04T09:00:00', '2024-03-05T10:00:00', false],
  ['not when the clock was set back', '2024-03-05T12:00:00', '2024-03-05T10:00:00', false],
])('frees the memory %s', (_name, last, now, due) => expect(isRefreshDue(new Date(last), new Date(now), 60)).toBe(due))
