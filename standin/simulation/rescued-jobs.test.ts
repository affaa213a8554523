import { expect, it, vi } from 'vitest'
import type { Row } from '#engines/sync/answers.ts'
import { Books } from '../sync/books.ts'
import { jobTable, tableOf } from '../sync/tables.ts'
import { Device } from './device.ts'
import { Line } from './line.ts'
import { random } from './random.ts'

for (const level of ['log', 'info', 'debug', 'warn', 'error', 'time', 'timeEnd'] as const)
  vi.spyOn(console, level).mockImplementation(() => {})

const books = new Books()
const online = (iTable: number, job?: number): Row[] => [...books.shelf(tableOf(iTable), job).rows.values()]

async function start(deviceID = ''): Promise<Device> {
  const device = new Device(deviceID, () => new Line(books, random(1)))
  await device.start({ ...(deviceID && { deviceID }), userName: 'ann@example.com' })
  return device
}

/** Returns the id that the service gives the job. */
async function send({ app, synchronise }: Device, job: Row, boardID: string): Promise<number> {
  const { records, store } = app
  await store.clearIDBStoreP('board')
  await store.setStore('inspection', [{ ...records.inspection(job), ...job }])
  void store.setStore('lastNewJobSync', null)
  void store.setStore('inspectionID', job.inspectionID as number)
  await store.setStore('board', [records.board({ boardID, inspectionID: job.inspectionID as number })])
  expect(await synchronise()).toBe(true)
  return store.getLocalStore('inspectionID') as number
}

it("sends a colleague's job as its own device would, beside the job that has the same id here", async () => {
  const [bea, ann] = [await start('1001'), await start('1002')]
  const own = await send(bea, { inspectionID: -2, inspectionName: 'Barn' }, 'b1')
  const rescued = { inspectionID: -3, inspectionName: 'Mill Lane', madeAs: '1002*-2' }
  const id = await send(bea, rescued, 'b2')
  expect(id).not.toBe(own)
  expect(online(6, own)).toMatchObject([{ boardID: 'b1' }])
  expect(online(6, id)).toMatchObject([{ boardID: 'b2' }])
  // At last her own device has a signal, too.
  expect(await send(ann, { inspectionID: -2, inspectionName: 'Mill Lane' }, 'b2')).toBe(id)
  expect(online(jobTable.iTable).map(({ inspectionName }) => inspectionName)).toEqual(['Barn', 'Mill Lane'])
  expect(online(jobTable.iTable).some((job) => 'madeAs' in job && job.madeAs !== undefined)).toBe(false)
})

it('makes one job of the one that was made before its device had a number, when a colleague has sent it first', async () => {
  const [bea, ann, cem] = [await start(), await start('1008'), await start()]
  for (const maker of [bea, cem]) {
    maker.line.isUp = false
    await maker.app.jobs.createJob('Loft', 0, false)
    await maker.app.jobs.makeTextFile('Full')
    await ann.app.jobs.readFileFromLocalStorage((await maker.hand.files[0]?.content.text()) ?? '')
    expect(await ann.synchronise()).toBe(true)
    maker.line.isUp = true
    void maker.app.store.setStore('deviceID', '1009')
    expect(await maker.synchronise()).toBe(true)
    expect(maker.app.store.getLocalStore('inspectionID')).toBe(ann.app.store.getLocalStore('inspectionID'))
  }
  expect(online(jobTable.iTable).filter(({ inspectionName }) => inspectionName === 'Loft')).toHaveLength(2)
})

it("makes one job of nobody's two, when the browser was ended after a colleague's file had lent its device's id", async () => {
  const [bea, ann] = [await start('1003'), await start('1004')]
  const hers = await send(ann, { inspectionID: -2, inspectionName: 'Mill Lane' }, 'hers')
  const { jobs, store } = bea.app
  for (const [key, value] of Object.entries({ deviceID: '1004', deviceRealID: '1003', inspectionID: hers }))
    await store.setAnyStore(key, value)
  const { entries } = bea
  const barn = { inspectionID: -2, inspectionJobDataID: 'barn', inspectionName: 'Barn', filterID: 0 }
  await jobs.setLocalValues({ inspection: { ...barn, jobType: 'newOfflineInsp' } })
  await jobs.createNewLocalinspection()
  await bea.reload(entries)
  expect(await bea.synchronise()).toBe(true)
  expect(bea.app.store.getLocalStore('inspectionName')).toBe('Barn')
  expect(bea.app.store.getLocalStore('inspectionID')).not.toBe(hers)
})

it('gives no new job the id of one that the last user has made', async () => {
  const bea = await start('1005')
  bea.line.isUp = false
  await bea.app.jobs.createJob('Shed', 0, false)
  const { entries } = bea
  await bea.app.jobs.createJob('Barn', 0, false)
  // The browser was ended before it had written down which id comes next.
  await bea.reload(entries)
  await bea.app.jobs.clearUser()
  await bea.app.jobs.createJob('Mill Lane', 0, false)
  expect(bea.app.store.getLocalStore('inspectionID')).toBe(-4)
})

it('learns what colleagues change, and sends its own changes, also after it has opened a file with forged counters', async () => {
  const [bea, ann] = [await start('1006'), await start('1007')]
  const job = await send(bea, { inspectionID: -2, inspectionName: 'Mill Lane' }, 'b4')
  const { store, records } = bea.app
  const counters = store.getLocalStore('tickCountTable') ?? []
  const forged = { browserTicker: 2 ** 31 - 1, serverTicker: 2 ** 31 - 1 }
  void store.setStore(
    'tickCountTable',
    counters.map((row) => (row.dbTableID === 6 ? { ...row, ...forged } : row)),
  )
  void ann.app.store.setStore('inspectionID', job)
  await ann.app.store.setStore('board', [ann.app.records.board({ boardID: 'b5', inspectionID: job })])
  expect(await ann.synchronise()).toBe(true)
  expect(await bea.synchronise()).toBe(true)
  expect((await store.getIDBStoreP('board')).map(({ boardID }) => boardID)).toEqual(['b4', 'b5'])
  await records.editboardLocal('b4', { boardName: 'Cellar' })
  expect(await bea.synchronise()).toBe(true)
  expect(online(6, job)).toMatchObject([{ boardID: 'b4', boardName: 'Cellar' }, { boardID: 'b5' }])
})

it.each([true, false])(
  'keeps what is written into a job while the user picks the next one, with a signal: %s',
  async (isUp) => {
    const [bea, ann] = [await start('1010'), await start('1011')]
    const { jobs, records, store } = bea.app
    ann.line.isUp = false
    await ann.app.jobs.createJob('Barn', 0, false)
    await ann.app.jobs.makeTextFile('Full')
    await jobs.createJob('Mill Lane', 0, true)
    await bea.synchronise()
    const [id, job] = [store.getLocalStore('inspectionJobDataID'), store.getLocalStore('inspectionID')]
    await records.editinspectionJobDataLocal(id as string, { inspectionLimitations: 'None' })
    bea.line.isUp = isUp
    bea.hand.pick = async () => {
      // On another page, or by a tester.
      await records.editinspectionJobDataLocal(id as string, { inspectionExtent: 'Cellar' })
      await jobs.readFileFromLocalStorage((await ann.hand.files[0]?.content.text()) ?? '')
    }
    await jobs.openinspection({ inspection: { jobType: 'inspFile' } })
    await bea.hand.picking
    expect(store.getLocalStore('inspectionName')).toBe('Barn')
    const kept = isUp ? JSON.stringify(online(41, job as number)) : await bea.hand.files.at(-1)?.content.text()
    expect(kept).toContain('None')
    expect(kept).toContain('Cellar')
    expect(bea.hand.files).toHaveLength(isUp ? 0 : 2)
  },
)
