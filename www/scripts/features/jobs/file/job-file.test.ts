import { beforeEach, describe, expect, it } from 'vitest'
import { keyValue } from '#platform'
import { board, inspection, inspectionJobData, observation } from '#records'
import * as store from '#store'
import { copyLegacy } from './copy-legacy.ts'
import { createLocalStorage } from './create-local-storage.ts'
import { readIDsFromTextFile } from './header.ts'
import { mergeJob } from './job-record.ts'
import { type Device, type LoadPlan, mergeCounters, planLoad } from './plan-load.ts'
import { cutSections } from './sections.ts'
import { verifyFileContents } from './verify-contents.ts'

const { setStore, getIDBStoreP, getLocalStore } = store

const awkward = 'Two lists: [{"a":1},{"b":2}]\r\n\r\n{ and "quotes" :\r\n end'
const job = { inspectionID: 1001, inspectionJobDataID: 'details', inspectionName: 'Unit 4 &amp; yard', filterID: 0 }

beforeEach(async () => {
  keyValue.clear()
  await store.deleteDatabase()
  await store.createIDBStores()
  const keys = { companyID: 7, userID: 'u1', versionID: '7.0.6.0', deviceID: 1001, nextID: -4, newinspection: '' }
  for (const [key, value] of Object.entries({
    ...keys,
    ...job,
    authToken: 'secret',
    HVStreamedfileData: 'secret',
    phrase: [{ phraseID: 'p' }],
  }))
    await store.setAnyStore(key, value)
  await setStore('inspection', [inspection(job), inspection({ inspectionID: 1002 })])
  const details = { inspectionJobDataID: 'details', referenceDocument_DesignSpecNo: 'D-1', inspectionExtent: awkward }
  await setStore('inspectionJobData', [inspectionJobData(details)])
  await setStore('board', [board({ boardID: 'b1', boardName: awkward }), board({ boardID: 'b2' })])
  await setStore('observation', [observation({ observationGUID: 'o1', observationText: awkward, obsImage_Size: 5 })])
  await setStore('rcd', [])
  await setStore('lsDataNotSaved', true)
})

const device: Device = { companyID: 7, deviceID: 1001 }
const write = async (kind: 'Full' | 'Nophrase' = 'Full', date = new Date()): Promise<string> =>
  (await createLocalStorage(kind, date)).join('')
const load = (file: string, on = device) => planLoad(cutSections(file), on)
const rowsOf = (plan: unknown, name: string): unknown =>
  [...(plan as LoadPlan).tables, ...(plan as LoadPlan).entries].find(([key]) => key === name)?.[1]

describe('a job file', () => {
  it('gives every record back as it was', async () => {
    const plan = load(await write())
    expect(plan).toMatchObject({ inspectionID: 1001, filterID: 0, isPartial: false, hasUnsavedData: true })
    for (const table of ['board', 'inspectionJobData'] as const)
      expect(rowsOf(plan, table)).toEqual(await getIDBStoreP(table))
    expect(rowsOf(plan, 'observation')).toEqual(getLocalStore('observation'))
    expect(plan).toMatchObject({ isOwn: true, job: { inspectionID: 1001, inspectionName: job.inspectionName } })
  })

  it('tells whose it is before its records', async () => {
    const date = new Date('2026-12-19T15:26:18.900Z')
    const file = await write('Nophrase', date)
    expect(file).toContain('Date :\r\nSat, 19 Dec 2026 15:26:18 GMT\r\n\r\n')
    expect(readIDsFromTextFile(cutSections(file))).toEqual({
      versionID: '7.0.6.0',
      userID: 'u1',
      deviceID: '1001',
      inspectionID: '1001',
      dDate: new Date('2026-12-19T15:26:18Z'),
      inspectionName: job.inspectionName,
      jobHasUnsavedData: 'true',
    })
    expect(file).not.toMatch(/secret|phraseID/)
    expect(await write()).toContain('phraseID')
  })

  it('is whole when the service had no previous jobs to offer', async () => {
    await store.setAnyStore('previousinspection', null)
    expect(load(await write())).toMatchObject({ inspectionID: 1001 })
  })

  it('is not written while its job is left', async () => {
    const writing = createLocalStorage('Full', new Date())
    store.removeLocalStore('inspectionID')
    await expect(writing).rejects.toThrow()
  })

  it('is not written without the tables of its job', async () => {
    await store.deleteDatabase()
    await expect(createLocalStorage('Full', new Date())).rejects.toThrow()
  })

  it.each<[what: string, change: (file: string) => string, verdict: string]>([
    ['an empty text', () => '', 'damaged'],
    ['any other text', () => 'Dear Sir,\r\n\r\nplease find', 'damaged'],
    ['other line ends', (file) => file.replaceAll('\r\n', '\n'), 'damaged'],
    ['a cut-off end', (file) => file.slice(0, file.indexOf('inspectionJobData :') + 200), 'damaged'],
    ['a lost end', (file) => file.slice(0, file.indexOf('rcd :\r\n')), 'damaged'],
    ['a broken record', (file) => file.replace('{"boardID"', '{boardID"'), 'damaged'],
    ['records that are no list', (file) => file.replace(/(\r\nboard :\r\n)\[/, '$17 ['), 'damaged'],
    ['another company', (file) => file.replace('companyID :\r\n7', 'companyID :\r\n8'), 'otherCompany'],
  ])('with %s is refused before anything changes', async (_what, change, verdict) => {
    expect(load(change(await write()))).toBe(verdict)
  })

  it.each([
    [9, true],
    [3, false],
  ])('knows that it holds changes: a board stamped %i', async (updateTicker, hasChanges) => {
    const counter = (dbTableID: number) => store.tickCountTable({ dbTableID, browserTicker: 9, serverTicker: 3 })
    await setStore('tickCountTable', [6, 4, 41].map(counter))
    await setStore('board', [{ ...board({ boardID: 'b1' }), additionTicker: 1, updateTicker }])
    expect(load(await write())).toMatchObject({ hasChanges })
  })

  it('takes over the counters of its own tables only', async () => {
    const row = (dbTableID: number, browserTicker: number) => store.tickCountTable({ dbTableID, browserTicker })
    await setStore('tickCountTable', [row(6, 60), row(22, 220), { ...row(8, 80), synchInProgress: true }])
    const ofFile = rowsOf(load(await write()), 'tickCountTable') as Record<string, unknown>[]
    expect(mergeCounters(ofFile, [row(22, 9), row(6, 1)])).toEqual([row(22, 9), row(6, 60), row(8, 80)])
  })
})

describe("the job's own record", () => {
  const stored = { filterID: 4, clientName: 'Ann', clientTown: 'York', updateTicker: 9 }
  const ofFile = { filterID: 0, clientName: 'Bea', clientTown: 'Hull', updateTicker: 7 }
  const changed = { ...ofFile, changedFields: ['clientName'] }
  const merged = { ...stored, clientName: 'Bea', changedFields: ['clientName'] }
  it.each([
    ['is new to the device', undefined, ofFile, true, ofFile],
    ['follows what became of the job since the file was written', stored, ofFile, false, undefined],
    ['was sent after the device had written it', stored, changed, true, undefined],
    ['has changes that another device never sent', stored, changed, false, merged],
    [
      'has changes that went when the device was emptied',
      { ...stored, updateTicker: 6 },
      changed,
      true,
      { ...merged, updateTicker: 6 },
    ],
    [
      'is wanted back since the office has deleted it',
      { ...stored, inspectionStatus: 'D' },
      ofFile,
      false,
      { ...ofFile, inspectionStatus: 'O', changedFields: ['inspectionStatus'] },
    ],
    [
      'was called unsatisfactory since the file was written',
      { ...stored, overallAssessment: 'Unsatisfactory' },
      { ...changed, overallAssessment: 'Satisfactory', changedFields: ['clientName', 'overallAssessment'] },
      false,
      { ...merged, overallAssessment: 'Unsatisfactory' },
    ],
  ])('%s', (_what, before, file, isOwn, expected) => expect(mergeJob(before, file, isOwn)).toEqual(expected))
})

describe('a file of an older release', () => {
  const section = (key: string, value: unknown) => `${key} :\r\n${JSON.stringify(value)}\r\n\r\n`
  const header = ['3.9', 'u1', '1001', '57', 'Tue, 05 Dec 2017 09:05:00 GMT']
    .map((value, i) => `label ${i} :\r\n${value}\r\n\r\n`)
    .join('')

  it('gets the names of today', () => {
    const file = `${header}${section('board', [{ BoardID: 'b1', BoardName: 'DB1' }])}${section('inspection', { InspectionID: 57, InspectionJobDataID: 'd', FilterID: 2 })}${section('inspectionJobData', [{ ReferenceDocument_DesignSpecNo: 'D-1' }])}${section('observation', [{ ObservationID: -7 }, { ObservationID: 57 }])}`
    const plan = load(file)
    expect(plan).toMatchObject({ inspectionID: 57, filterID: 2, isPartial: true, hasUnsavedData: true })
    expect(rowsOf(plan, 'board')).toEqual([{ boardID: 'b1', boardName: 'DB1' }])
    expect(rowsOf(plan, 'inspectionJobData')).toEqual([{ referenceDocument_DesignSpecNo: 'D-1' }])
    expect(rowsOf(plan, 'observation')).toEqual([
      { observationGUID: expect.any(String), observationID: -1 },
      { observationID: 57 },
    ])
  })

  it('keeps the old entries of its job for the migration', () => {
    const plan = load(`${header}${section('client', { ClientName: 'Ann' })}${section('inspection', { FilterID: 2 })}`)
    expect(plan).toMatchObject({ job: undefined, inspectionID: 57, filterID: 2 })
    expect(rowsOf(plan, 'client')).toEqual({ clientName: 'Ann' })
  })

  it.each([
    ['what the service lacks goes into a record that is here', false, 5, 3, { clientName: 'Ann' }],
    ['what the service has stays as the record has it', false, 3, 3, { clientName: 'Bea', clientTown: 'York' }],
    ['a new record takes all', true, 3, 3, { clientName: 'Ann' }],
  ])('%s', (_what, isNew, browserTicker, serverTicker, expected) => {
    const record = { clientName: 'Bea', clientTown: 'York' }
    const counters = [{ dbTableID: 0, browserTicker, serverTicker }]
    copyLegacy({ client: { clientName: 'Ann' } }, counters, {
      inspection: { record, isNew },
      inspectionJobData: { record: {}, isNew },
    })
    expect(JSON.parse(JSON.stringify(record))).toEqual(expected)
  })
})

it.each([
  ['board :\r\n[]\r\n\r\nbLogin :\r\ntrue\r\n\r\n', ''],
  ['board :\r\n{}\r\n\r\n', 'The data for board is in the wrong format.'],
  ['InspectionName :\r\nUnit 4\r\n\r\n', 'The data for InspectionName cannot be located or is corrupt.'],
])('finds what is wrong with the old file %j', (file, errMsg) =>
  expect(verifyFileContents(cutSections(file))).toEqual({ dataValid: !errMsg, errMsg }),
)
