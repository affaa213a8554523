import { expect, it, vi } from 'vitest'
import { tableIdent } from '#config'
import { Books } from '../sync/books.ts'
import { jobTable, tableOf } from '../sync/tables.ts'
import { Device } from './device.ts'
import { Line } from './line.ts'
import { random } from './random.ts'

for (const level of ['log', 'info', 'debug', 'warn', 'error', 'time', 'timeEnd'] as const)
  vi.spyOn(console, level).mockImplementation(() => {})

const job = 1001
const contacts = tableOf(tableIdent.ciMasterPersonTable)
const circuits = tableOf(tableIdent.ciCircuitTable)

/** A job that Ann inspects, with contacts of hers, of a colleague and of a client. */
function companyBooks(): Books {
  const books = new Books()
  books.turn(contacts)
  for (const [personID, privateUserID] of [['ann', 'ann'], ['bob', 'bob'], ['client'], ['former']])
    books.put(contacts, { personID, name: personID, statusCode: 'A', ...(privateUserID && { privateUserID }) })
  books.turn(jobTable)
  const people = { inspectorPersonID: 'ann', designerPersonID: 'bob' }
  books.put(jobTable, { inspectionID: job, inspectionName: 'Mill Lane', filterID: 0, inspectionStatus: 'O', ...people })
  return books
}

const kept = { client: 'client', former: 'A', status: 'O', name: 'Mill Lane', told: ['client', 'Mill Lane'] }

it.each([
  ['of an engineer', [], 'O', kept],
  [
    'of who manages the contacts',
    ['AddressManager'],
    'O',
    { ...kept, client: 'Ada', former: 'D', told: ['Mill Lane'] },
  ],
  [
    'of who signs jobs off',
    ['CertificateSignOff'],
    'F',
    { ...kept, status: 'C', name: 'Barn', told: ['client', 'Barn'] },
  ],
  ['of who manages the account', ['AccountManager'], 'O', kept],
  ['of an engineer whose job was approved meanwhile', [], 'C', { ...kept, status: 'C' }],
])('a day leaves nothing unsent, and nothing that takes another role: %s', async (_who, roles, status, ends) => {
  const books = companyBooks()
  const device = new Device('1001', () => new Line(books, random(1), () => {}))
  device.line.member = { userID: 'ann', groups: [], roles: ['User', ...roles], signsStrictly: true }
  await device.start({ deviceID: '1001', userID: 'ann', userName: 'ann@example.com', inspectionID: job, filterID: 0 })
  const { records, store, unsentWork } = device.app
  const synchronise = async () => {
    for (let round = 0; round < 3; round++) await device.synchronise()
  }
  await synchronise()
  books.turn(jobTable)
  books.put(jobTable, { ...books.job(job), inspectionStatus: status })

  const name = status === 'O' ? {} : { inspectionName: 'Barn' }
  const approvals = { inspectorSignaturePermission: true, designerSignaturePermission: true }
  await records.editinspectionLocal(job, { ...name, ...approvals, overallAssessment: 'Unsatisfactory' })
  await store.setStore('circuit', [records.circuit({ circuitID: 'c', boardID: 'b', circuitNo: '1', rcdid: 'r' })])
  await store.setStore('masterPerson', [records.masterPerson({ personID: 'new', name: 'Eve' })])
  await records.editMasterPersonLocal('ann', { name: 'Ann Lee', position: 'Inspector' })
  await records.editMasterPersonLocal('client', { name: 'Ada', personClient: true })
  await records.editMasterPersonLocal('former', { statusCode: 'D' })
  await synchronise()
  await records.editinspectionLocal(job, { inspectionStatus: 'C' })
  await synchronise()
  expect(await unsentWork()).toMatchObject({ changes: 0, jobs: [] })

  const [filed = {}, contact] = [books.job(job), (id: string) => books.shelf(contacts).rows.get(id)]
  expect(filed.overallAssessment).toBe('Unsatisfactory')
  // Her own, and not on what somebody has approved without it.
  const isSigned = (role: string) => Boolean(filed[`${role}SignaturePermission`])
  expect([isSigned('inspector'), isSigned('designer')]).toEqual([status !== 'C', false])
  expect([...books.shelf(circuits, job).rows.keys()]).toEqual(['c'])
  expect(contact('ann')).toMatchObject({ name: 'Ann Lee', position: 'Inspector', extraFormerNames: 'ann' })
  expect(contact('new')).toMatchObject({ name: 'Eve' })
  expect(contact('client')).toMatchObject({ name: ends.client, personClient: true })
  expect(contact('former')).toMatchObject({ statusCode: ends.former })
  expect([filed.inspectionStatus, filed.inspectionName]).toEqual([ends.status, ends.name])
  // The device shows what the service has, and has told what that took back.
  const told = device.hand.news.map((text) => /Some changes to "(.+)" have been undone/.exec(text)?.[1])
  expect(new Set(told)).toEqual(new Set(ends.told))
  const { inspectionStatus, inspectionName } = (await store.getIDBStoreFromPrimaryKeyP('inspection', job)) ?? {}
  expect([inspectionStatus, inspectionName]).toEqual([ends.status, ends.name])
  expect(await store.getIDBStoreFromPrimaryKeyP('masterPerson', 'client')).toMatchObject({ name: ends.client })
})

const measured = (reading: string) => ({ circuitMaxMeasEarthFaultLoopImp: reading })

it.each([
  ['fails in an approved job', 'C', measured('9'), true],
  ['is in order', 'C', measured('0.5'), false],
  ['fails while the job is still open', 'O', measured('9'), false],
  ['stands beside one that failed before', 'C', { circuitPolarity: 'Y' }, false],
])('who may sign hears of a late result where it %s', async (_what, status, late, isHeard) => {
  const books = companyBooks()
  const deviceOf = (name: string, ...roles: string[]): Device => {
    const device = new Device(name, () => new Line(books, random(1), () => {}))
    device.line.member = { userID: name, groups: [], roles: ['User', ...roles] }
    return device
  }
  const [cellar, office] = [deviceOf('1001'), deviceOf('1002', 'CertificateSignOff')]
  await cellar.start({ deviceID: '1001', userName: 'ann@example.com', inspectionID: job, filterID: 0 })
  // Who signs has gone on to another job.
  await office.start({ deviceID: '1002', userName: 'bob@example.com', inspectionID: null })
  const { records, store } = cellar.app
  const former = 'circuitPolarity' in late ? measured('9') : {}
  const circuit = { circuitID: 'c', boardID: 'b', circuitNo: '1', circuitMaxZsPerm: '1.37', ...former }
  await store.setStore('circuit', [records.circuit(circuit)])
  for (const device of [cellar, office, cellar]) await device.synchronise()
  await office.app.records.editinspectionLocal(job, { inspectionStatus: status })
  await office.synchronise()

  await records.editcircuitLocal('c', late)
  for (const device of [cellar, office]) await device.synchronise()
  const known: object = (await office.app.store.getIDBStoreFromPrimaryKeyP('inspection', job)) ?? {}
  expect('extraFailedLate' in known).toBe(isHeard)
  expect(known).toMatchObject({ inspectionStatus: status })
  expect((await cellar.app.unsentWork()).changes).toBe(0)
})
