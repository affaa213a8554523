import { describe, expect, it } from 'vitest'
import { blockID, csUserRoleAccountManager, csUserRoleCertificateSignOff, jobActionsFor } from '#config'
import { BSENRegs, PATRegs } from '#texts'
import { unusedName } from './dialogs/unused-name.ts'
import { lightingCode } from './lighting.ts'
import { searchesFor } from './list/search.ts'
import { fileState } from './manager/file-state.ts'
import { checkFile } from './open/check-file.ts'
import { startOf } from './open/create-job.ts'
import { decideOpen, type Situation } from './open/decide-open.ts'

describe('opening a job', () => {
  const app = { isApp: true }
  const offline = { isOnline: false }
  const listed: Situation = {
    isApp: false,
    isOnline: true,
    request: 'listed',
    openJob: 1001,
    wantedJob: 1002,
    hasFile: false,
  }
  const made = { request: 'new', wantedJob: -3 } as const
  const file = { request: 'file', wantedJob: null } as const

  it.each<[what: string, situation: Partial<Situation>, secure: string | undefined, next: string]>([
    ['the job on the device', { ...offline, wantedJob: 1001 }, undefined, 'enter'],
    ['nothing on the device', { openJob: null }, undefined, 'switch'],
    ['a listed job', {}, 'send', 'switch'],
    ['a job with a file of unsent work', { hasFile: true }, 'send', 'offerFileOrCloud'],
    ['a job that only its file has', { hasFile: true, wantedJob: -2 }, 'send', 'offerFile'],
    ['a listed job, offline', offline, undefined, 'refuse'],
    ['one with a file, offline', { ...offline, hasFile: true }, undefined, 'refuse'],
    ['a new job', made, 'send', 'switch'],
    ['a new job, offline', { ...offline, ...made }, 'keep', 'switch'],
    ['a new job, offline, nothing on the device', { ...offline, ...made, openJob: null }, undefined, 'switch'],
    ['a file', file, 'send', 'pick'],
    ['a file, offline', { ...offline, ...file }, 'keep', 'pick'],
    ['app: a job with its file', { ...app, hasFile: true }, 'send', 'load'],
    ['app: a job with its file, offline', { ...app, ...offline, hasFile: true }, 'keep', 'load'],
    ['app: a job without one', app, 'send', 'switch'],
    ['app: a job without one, offline', { ...app, ...offline }, undefined, 'refuse'],
    ['app: a new job, offline', { ...app, ...offline, ...made }, 'keep', 'switch'],
  ])('%s', (_what, situation, secure, next) =>
    expect(decideOpen({ ...listed, ...situation })).toEqual({ next, ...(secure && { secure }) }),
  )
})

it.each([
  ['Barn', 'Barn'],
  ['Mill', 'Mill (4)'],
  ['Mill (2)', 'Mill (4)'],
  ['Lock (2026)', 'Lock (2026)'],
])('a copy of a job is called by a name that is free: %s, %s', (name, free) =>
  expect(unusedName(name, new Set(['Mill', 'Mill (2)', 'Mill (3)']))).toBe(free),
)

describe('what a user can do with a job', () => {
  const { ijobsList, iJobsForApproval, iJobsApproved, iJobsArchived } = blockID
  const [signer, manager] = [csUserRoleCertificateSignOff, csUserRoleAccountManager]
  const copies = ' copy reissue change-type'
  const asItIs = 'copy reissue'

  it.each<[list: number, roles: string[], jobType: number, actions: string]>([
    [ijobsList, [], 0, `view approve${copies}`],
    [ijobsList, [signer], 0, `view approve archive${copies}`],
    [iJobsForApproval, [], 0, copies],
    [iJobsForApproval, [signer], 0, `view restore approved${copies}`],
    [iJobsApproved, [], 0, asItIs],
    [iJobsApproved, [signer], 0, `view restore archive${copies}`],
    [iJobsArchived, [signer], 0, `delete${copies}`],
    [iJobsArchived, [manager], 0, `restore ${asItIs}`],
    [ijobsList, [], 26, 'view approve reissue'],
    [ijobsList, [signer, manager, 'ViewerOnly'], 0, ''],
  ])('list %i, roles %j, type %i: %s', (list, roles, jobType, actions) =>
    expect(
      jobActionsFor(list, jobType, roles)
        .map(({ name }) => name.replace(/-(job|button)$/, ''))
        .join(' '),
    ).toBe(actions.trim()),
  )
})

it.each<[type: number, edition: string | undefined, ids: string]>([
  [0, BSENRegs.a3_2018, ''],
  [4, BSENRegs.a3_2018, 'boardID circuitID rcdid'],
  [16, BSENRegs.a1_2018, 'boardID circuitID rcdid'],
  [26, BSENRegs.a3_2018, 'supplyID'],
  [27, undefined, 'boardID'],
  [30, PATRegs.HSE, ''],
  [12, undefined, ''],
])('a job of type %i starts with edition %s and %s', (type, edition, ids) => {
  const { regCompliedWith, ...records } = startOf(type)
  expect(regCompliedWith).toBe(edition)
  expect(Object.keys(records).join(' ')).toBe(ids)
})

describe('a file that the user picked', () => {
  const row = (inspectionID: number, offlineInspectionID: number | null, jobFileHasUnsavedData: boolean) => ({
    inspectionID,
    offlineInspectionID,
    jobFileHasUnsavedData,
    jobName: 'Mill Lane',
    jobFileName: 'Mill Lane.txt',
    jobFileDate: '2026-12-05T09:05:07.900Z',
  })
  it.each([
    [1001, '07', false, [], 'load'],
    [1001, '07', false, [row(1001, null, true)], 'load'],
    [1001, '06', false, [row(1001, null, true)], 'older'],
    [1001, '07', true, [row(1001, null, true)], 'load'],
    [1001, '06', true, [row(1001, null, true)], 'older'],
    [1001, '07', true, [row(1001, null, false)], 'again'],
    [1001, '07', true, [], 'again'],
    [-5, '07', true, [row(-5, -5, true)], 'load'],
    [-5, '07', true, [row(1234, -5, false)], 'alreadySent'],
    [-5, '06', true, [row(1001, null, false)], 'load'],
    [undefined, '06', true, [row(-5, -5, false), row(1001, null, true)], 'load'],
  ])('job %s, saved at second %s, with changes: %s', (inspectionID, second, hasChanges, files, verdict) => {
    const header = { dDate: new Date(`2026-12-05T09:05:${second}Z`) }
    expect(checkFile(header, files, { inspectionID, isSent: false }, { hasChanges, isOwn: true }).verdict).toBe(verdict)
  })

  it.each([
    ['has sent the job, and own changes wait in its file', true, true, [row(-5, -5, true)], 'load'],
    ['has sent the job', true, true, [row(-5, -5, false)], 'alreadySent'],
    ['wrote the file, and own changes wait in another', false, false, [row(-5, -5, true)], 'leavesWork'],
    ['wrote the file', false, false, [], 'load'],
  ])('a colleague %s', (_what, isSent, isOwn, files, verdict) => {
    const header = { dDate: new Date('2026-12-05T09:05:07Z') }
    expect(checkFile(header, files, { inspectionID: -5, isSent }, { hasChanges: true, isOwn }).verdict).toBe(verdict)
  })
})

it.each([
  ['1001.txt', '7', 'true', 'open'],
  ['1002.txt', '7', 'true', 'unsent'],
  ['1002.txt', '7', 'false', 'sent'],
  ['1002.txt', '7', 'unknown', 'unknown'],
  ['-3.txt', '7', 'unknown', 'unsent'],
  ['-3.txt', '7', 'false', 'sent'],
  ['-2.txt', '7', 'true', 'sent'],
  ['-2.txt', '8', 'true', 'unsent'],
  ['notes.txt', null, 'unknown', 'unknown'],
] as const)('the file %s of device %s with the mark "%s" counts as %s', (name, deviceID, jobHasUnsavedData, state) => {
  const file = { name, deviceID, inspectionID: name.replace('.txt', ''), jobHasUnsavedData }
  expect(fileState(file, { openJob: 1001, deletedJobs: ['7*-2', '7*1002'] })).toBe(state)
})

it('searches names and addresses by the words that were typed', () => {
  expect(searchesFor([' Mill ', '  '])).toEqual([
    { id: '#jobPageSearchInputName', column: ['inspectionName'], value: 'mill' },
  ])
})

it.each([
  [{ SystemType: 'X', ModeOfOperation: '0', Duration: '180' }, 'AB', 'X-0-AB-180'],
  [{ Duration: '60' }, '', '60'],
  [{}, 'F', 'F'],
  [{}, '', ''],
])('lighting %j with facilities "%s" is "%s"', (values, ticked, code) => {
  const facilities = { A: 'TestDevice', B: 'RemoteRest', F: 'AutoTest' }
  const lists = Object.entries(values).map(([field, value]) => ({ id: `1*41*lighting${field}`, value }))
  const boxes = Object.entries(facilities).map(([letter, field]) => ({
    id: `1*41*lightingFacility${field}`,
    value: 'on',
    checked: ticked.includes(letter),
  }))
  expect(lightingCode([...lists, ...boxes])).toBe(code)
})
