/*
 * Plays two cases in which Bob takes Ann's place as inspector while her approval is still on its
 * way, and expects the job to end with Bob and without an approval. Both put Ann's unapproved job
 * into one Books and give each simulated Device a Line to it. The first case lets the two changes
 * meet through synchronise, in either order; the second brings the approval in through a job file.
 * Setup ends with a synchronise on each device, before the edits begin.
 */
import { expect, it, vi } from 'vitest'
import { Books } from '../sync/books.ts'
import { jobTable } from '../sync/tables.ts'
import { Device } from './device.ts'
import { Line } from './line.ts'
import { random } from './random.ts'

for (const level of ['log', 'info', 'debug', 'warn', 'error', 'time', 'timeEnd'] as const)
  vi.spyOn(console, level).mockImplementation(() => {})

const job = 1001
const ann = { inspectorName: 'Ann', inspectorPersonID: 'ann' }
/**
 * The permission is part of this record, so one edit with it names Bob and withdraws the approval.
 */
const bob = { inspectorName: 'Bob', inspectorPersonID: 'bob', inspectorSignaturePermission: false }

it.each([
  ['first', [0, 1]],
  ['last', [1, 0]],
])('an approval that Ann gave offline is not one of Bob, whose device is heard %s', async (_when, order) => {
  const books = new Books()
  books.turn(jobTable)
  books.put(jobTable, { inspectionID: job, inspectionName: 'Mill Lane', ...ann, inspectorSignaturePermission: false })
  const devices = [0, 1].map((i) => new Device(`100${i}`, () => new Line(books, random(1), () => {})))
  for (const device of devices) {
    await device.start({ deviceID: device.name, userName: 'ann@example.com', inspectionID: job, filterID: 0 })
    const { records, store } = device.app
    await store.setStore('inspection', [
      records.inspection({ inspectionID: job, inspectionName: 'Mill Lane', ...ann }, true),
    ])
    await device.synchronise()
  }
  await devices[0]?.app.records.editinspectionLocal(job, bob)
  await devices[1]?.app.records.editinspectionLocal(job, { inspectorSignaturePermission: true })
  // With [1, 0] the approval is sent before the change of inspector, with [0, 1] after it. The
  // device that goes first hears what the second sent only in the next round, so one round would
  // not do.
  for (let round = 0; round < 4; round++) for (const i of order) await devices[i]?.synchronise()

  const signed = { inspectorName: 'Bob', inspectorPersonID: 'bob', inspectorSignaturePermission: false }
  // An array in toMatchObject has to match in length too, so a second row for the job would also
  // fail here.
  expect([...books.shelf(jobTable, job).rows.values()]).toMatchObject([signed])
  for (const { app } of devices)
    expect(await app.store.getIDBStoreFromPrimaryKeyP('inspection', job)).toMatchObject(signed)
})

it('an approval in the file of a colleague is not one of whom another has put in his place since', async () => {
  const books = new Books()
  const record = { inspectionID: job, inspectionName: 'Mill Lane', inspectionJobDataID: 'd', filterID: 0, ...ann }
  books.turn(jobTable)
  books.put(jobTable, { ...record, inspectorSignaturePermission: false })
  const start = async (name: string): Promise<Device> => {
    const device = new Device(name, () => new Line(books, random(1), () => {}))
    const keys = { deviceID: name, userName: 'ann@example.com', companyID: 1, filterID: 0, newinspection: '' }
    await device.start({ ...keys, inspectionID: job, inspectionName: 'Mill Lane', inspectionJobDataID: 'd' })
    const { records, store } = device.app
    await store.setStore('inspection', [records.inspection(record, true)])
    await store.setStore('inspectionJobData', [records.inspectionJobData({ inspectionJobDataID: 'd' }, true)])
    await device.synchronise()
    return device
  }
  const [hers, his] = [await start('1000'), await start('1001')]
  await hers.app.records.editinspectionLocal(job, { inspectorSignaturePermission: true })
  // The file is written after the approval and hers is not synchronised again, so this text is
  // what carries the approval to his.
  await hers.app.jobs.makeTextFile('Full')
  await his.app.records.editinspectionLocal(job, bob)
  await his.synchronise()
  his.hand.insists = true
  await his.app.jobs.readFileFromLocalStorage((await hers.hand.files[0]?.content.text()) ?? '')
  expect(await his.app.store.getIDBStoreFromPrimaryKeyP('inspection', job)).toMatchObject(bob)
})
