import { describe, expect, it, vi } from 'vitest'
import { tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { isLive } from '#records'
import { BSENRegs } from '#texts'
import { Books } from '../sync/books.ts'
import { jobTable, tableOf } from '../sync/tables.ts'
import { Device } from './device.ts'
import { Line } from './line.ts'
import { random } from './random.ts'

for (const level of ['log', 'info', 'debug', 'warn', 'error', 'time', 'timeEnd'] as const)
  vi.spyOn(console, level).mockImplementation(() => {})

const job = 1001
const { ciObservationTable: findings, ciScheduleInspectionTable: outcomes } = tableIdent

/** A job that two devices have open. */
async function openTwice(): Promise<{ books: Books; cellar: Device; office: Device }> {
  const books = new Books()
  books.turn(jobTable)
  books.put(jobTable, { inspectionID: job, inspectionName: 'Mill Lane', regCompliedWith: BSENRegs.a1_2018 })
  const [cellar, office] = ['1001', '1002'].map((name) => new Device(name, () => new Line(books, random(1), () => {})))
  if (!cellar || !office) throw new Error()
  const devices = [cellar, office]
  for (const device of devices)
    await device.start({ deviceID: device.name, userName: 'ann@example.com', inspectionID: job, filterID: 0 })
  const { records, store } = cellar.app
  await store.setStore('inspection', [
    records.inspection({ inspectionID: job, regCompliedWith: BSENRegs.a1_2018, inspectionName: 'Mill Lane' }),
  ])
  for (const device of devices) await device.synchronise()
  return { books, cellar, office }
}

const held = (books: Books, table: number) => [...books.shelf(tableOf(table), job).rows.values()].filter(isLive)

it.each([
  ['the same edition', BSENRegs.a1_2018, 12],
  ['another edition, which he has chosen', BSENRegs.a2_2018, 905],
])('a pass of a colleague under %s gives way to the finding of this device', async (_what, edition, item) => {
  const { books, cellar, office } = await openTwice()
  const danger = { observationGUID: 'o', obsInspectionID: job, scheduleItemID: 12, outcomeID: 3 }
  await cellar.app.store.setStore('observation', [cellar.app.records.observation(danger)])
  if (edition !== BSENRegs.a1_2018) await office.app.records.editinspectionLocal(job, { regCompliedWith: edition })
  const pass = { inspectionID: job, scheduleItemID: item, outcomeID: 1 }
  await office.app.store.setStore('scheduleInspection', [office.app.records.scheduleInspection(pass)])
  for (let round = 0; round < 4; round++) for (const device of [office, cellar]) await device.synchronise()

  expect(held(books, findings)).toMatchObject([{ scheduleItemID: item, outcomeID: 3 }])
  expect(held(books, outcomes)).toEqual([])
  for (const { app } of [cellar, office]) {
    expect(app.store.getLocalStore('observation')).toMatchObject([{ scheduleItemID: item }])
    expect((app.store.getLocalStore('scheduleInspection') ?? []).filter(isLive)).toEqual([])
  }
})

it.each([
  ['has become a danger', 'the one who deletes', { outcomeID: 2 }],
  ['has become a danger', 'the other', { outcomeID: 2 }],
  ['tells more', 'the one who deletes', { observationText: 'Live parts' }],
  ['tells more', 'the other', { observationText: 'Live parts' }],
])(
  'a finding that a colleague deletes and passes stays when it %s meanwhile, if %s is heard first',
  async (_what, first, more) => {
    const { books, cellar, office } = await openTwice()
    const advice = { observationGUID: 'o', obsInspectionID: job, scheduleItemID: 12, outcomeID: 4 }
    await cellar.app.store.setStore('observation', [cellar.app.records.observation(advice)])
    for (const device of [cellar, office]) await device.synchronise()

    await cellar.app.records.editObservationLocal('o', more)
    await office.app.records.editObservationLocal('o', { statusCode: 'D' })
    const pass = { inspectionID: job, scheduleItemID: 12, outcomeID: 1 }
    await office.app.store.setStore('scheduleInspection', [office.app.records.scheduleInspection(pass)])
    const order = first === 'the other' ? [cellar, office] : [office, cellar]
    for (let round = 0; round < 4; round++) for (const device of order) await device.synchronise()

    expect(held(books, findings)).toMatchObject([{ scheduleItemID: 12, ...more }])
    expect(held(books, outcomes)).toEqual([])
    for (const { app } of order) expect(app.store.getLocalStore('observation')).toMatchObject([{ statusCode: 'A' }])
  },
)

it.each([
  ['LIM', 6, 1, [0, 1]],
  ['LIM', 6, 1, [1, 0]],
  ['No', 9, 8, [0, 1]],
])('"%s" stays when a colleague has passed all that was open on his device', async (_what, outcomeID, pass, order) => {
  const { books, cellar, office } = await openTwice()
  const devices = [cellar, office]
  for (const [i, { app }] of devices.entries()) {
    const answer = { inspectionID: job, scheduleItemID: 12, outcomeID: [outcomeID, pass][i] }
    await app.store.setStore('scheduleInspection', [app.records.scheduleInspection(answer)])
  }
  for (let round = 0; round < 4; round++) for (const i of order) await devices[i]?.synchronise()

  expect(held(books, outcomes)).toMatchObject([{ outcomeID }])
  for (const { app } of devices) expect(app.store.getLocalStore('scheduleInspection')).toMatchObject([{ outcomeID }])
})

it.each([
  ['gives way to', 'first', '', [0, 1]],
  ['gives way to', 'second', '', [1, 0]],
  ['that tells more stays beside', 'first', 'New lid fitted', [0, 1]],
])(
  'a "Yes" that a checklist keeps as a finding %s the "No" of a colleague, heard %s',
  async (_what, _who, text, order) => {
    const { books, cellar, office } = await openTwice()
    const devices = [cellar, office]
    for (const [i, { app }] of devices.entries()) {
      const place = { observationGUID: `o${i}`, obsInspectionID: job, scheduleItemID: 12 }
      const answer = [{ outcomeID: 9 }, { outcomeID: 8, observationText: text }][i]
      await app.store.setStore('observation', [app.records.observation({ ...place, ...answer })])
    }
    for (let round = 0; round < 4; round++) for (const i of order) await devices[i]?.synchronise()

    const wanted = text ? [8, 9] : [9]
    const codes = (rows: readonly Row[] | null) => (rows ?? []).filter(isLive).map(({ outcomeID }) => Number(outcomeID))
    expect(codes(held(books, findings)).sort()).toEqual(wanted)
    for (const { app } of devices)
      expect(codes(app.store.getLocalStore('observation') as Row[] | null).sort()).toEqual(wanted)
  },
)

const [passed, c1, c2, c3, limited, notApplicable] = [1, 2, 3, 4, 6, 7]
const notVerified = 5

describe.each([
  ['first', [0, 1]],
  ['second', [1, 0]],
])('the edition changes while somebody answers without a signal, and he is heard %s:', (_who, order) => {
  it.each<[string, known: number, cellar: number, office: number, wanted: number]>([
    ['a graver answer goes over to the new schedule', passed, notVerified, 0, notVerified],
    ['so does a milder one, which is the last', limited, passed, 0, passed],
    ['and a first one', 0, limited, 0, limited],
    ['what was answered before takes nothing back that the new schedule says', limited, 0, passed, passed],
    ['of two new answers the graver one stays, his', passed, notVerified, limited, notVerified],
    ['of two new answers the graver one stays, the other', 0, passed, limited, limited],
  ])('%s', async (_what, known, his, theirs, wanted) => {
    const { books, cellar, office } = await openTwice()
    const answer = async ({ app }: Device, scheduleItemID: number, outcomeID: number) => {
      if (!outcomeID || (await app.records.editScheduleInspectionLocal(job, scheduleItemID, { outcomeID }))) return
      const row = app.records.scheduleInspection({ inspectionID: job, scheduleItemID, outcomeID })
      await app.store.setStore('scheduleInspection', [...(app.store.getLocalStore('scheduleInspection') ?? []), row])
    }
    await answer(cellar, 12, known)
    for (const device of [cellar, office]) await device.synchronise()

    await answer(cellar, 12, his)
    await office.app.checkMapScheduleItems(BSENRegs.a1_2018, BSENRegs.a2_2018)
    await office.app.records.editinspectionLocal(job, { regCompliedWith: BSENRegs.a2_2018 })
    await answer(office, 905, theirs)
    const devices = [cellar, office]
    for (let round = 0; round < 3; round++) for (const i of order) await devices[i]?.synchronise()

    const ofNow = (rows: readonly Row[] | null) => (rows ?? []).find(({ scheduleItemID }) => scheduleItemID === 905)
    expect(ofNow(held(books, outcomes))).toMatchObject({ outcomeID: wanted })
    for (const { app } of devices)
      expect(ofNow(app.store.getLocalStore('scheduleInspection') as Row[] | null)).toMatchObject({ outcomeID: wanted })
  })
})

it.each([
  ['a pass', { outcomeID: passed }],
  ['nothing any more', { statusCode: 'D' }],
])(
  'one of several items that a new edition makes one says %s meanwhile, and another still "LIM"',
  async (_what, his) => {
    const { books, cellar, office } = await openTwice()
    const { records, store } = cellar.app
    const limits = [200, 203].map((scheduleItemID) => ({ inspectionID: job, scheduleItemID, outcomeID: limited }))
    await store.setStore(
      'scheduleInspection',
      limits.map((one) => records.scheduleInspection(one)),
    )
    for (const device of [cellar, office]) await device.synchronise()

    await records.editScheduleInspectionLocal(job, 203, his)
    await office.app.checkMapScheduleItems(BSENRegs.a1_2018, BSENRegs.a2_2018)
    await office.app.records.editinspectionLocal(job, { regCompliedWith: BSENRegs.a2_2018 })
    for (let round = 0; round < 3; round++) for (const device of [office, cellar]) await device.synchronise()
    expect(held(books, outcomes).find(({ scheduleItemID }) => scheduleItemID === 909)).toMatchObject({
      outcomeID: limited,
    })
  },
)

describe.each([
  ['first', [0, 1]],
  ['second', [1, 0]],
])('two people change one outcome, and the one who does so %s is heard first:', (_who, order) => {
  it.each<[string, 'observation' | 'scheduleInspection', number, number[][], number]>([
    ['the graver code of a finding stays', 'observation', c3, [[c1], [c2]], c1],
    ['a milder code holds beside a new text', 'observation', c1, [[c3], []], c3],
    ['a code that was chosen twice holds beside a new text', 'observation', c3, [[c1, c2], []], c2],
    ['a milder code holds beside a choice that was taken back', 'observation', c2, [[c3], [c1, c2]], c3],
    ['the graver answer to an item stays', 'scheduleInspection', passed, [[limited], [notApplicable]], limited],
  ])('%s', async (_what, kind, before, codes, wanted) => {
    const { books, cellar, office } = await openTwice()
    const devices = [cellar, office]
    const { records, store } = cellar.app
    const place = { scheduleItemID: 12, outcomeID: before, observationGUID: 'o', obsInspectionID: job }
    await store.setStore(kind, [records[kind]({ inspectionID: job, ...place })])
    for (const device of devices) await device.synchronise()

    for (const [i, { app }] of devices.entries()) {
      const { editObservationLocal, editScheduleInspectionLocal } = app.records
      if (codes[i]?.length === 0) await editObservationLocal('o', { workRequired: 'New lid' })
      for (const outcomeID of codes[i] ?? [])
        if (kind === 'observation') await editObservationLocal('o', { outcomeID })
        else await editScheduleInspectionLocal(job, 12, { outcomeID })
    }
    for (let round = 0; round < 4; round++) for (const i of order) await devices[i]?.synchronise()

    expect(held(books, kind === 'observation' ? findings : outcomes)).toMatchObject([{ outcomeID: wanted }])
    for (const { app } of devices) expect(app.store.getLocalStore(kind)).toMatchObject([{ outcomeID: wanted }])
  })
})

it('what takes the place of an answer or an assessment while that is on its way holds', async () => {
  const { books, cellar } = await openTwice()
  const { records, store } = cellar.app
  const answer = { inspectionID: job, scheduleItemID: 12, outcomeID: notApplicable }
  await store.setStore('scheduleInspection', [records.scheduleInspection(answer)])
  await records.editinspectionLocal(job, { overallAssessment: 'Unsatisfactory' })
  cellar.line.revise = (result) => {
    if (result.synchList?.length !== 1) return result
    if (result.tableID === outcomes) void records.editScheduleInspectionLocal(job, 12, { outcomeID: passed })
    if (result.tableID === jobTable.iTable) void records.editinspectionLocal(job, { overallAssessment: 'Satisfactory' })
    return result
  }
  for (let round = 0; round < 2; round++) await cellar.synchronise()
  expect(held(books, outcomes)).toMatchObject([{ outcomeID: passed }])
  expect(books.job(job)).toMatchObject({ overallAssessment: 'Satisfactory' })
})

it.each([
  ['first', [0, 1]],
  ['second', [1, 0]],
])('a job that one person calls unsatisfactory stays so beside a "Satisfactory", heard %s', async (_who, order) => {
  const { books, cellar, office } = await openTwice()
  const devices = [cellar, office]
  for (const [i, overallAssessment] of ['Satisfactory', 'Unsatisfactory'].entries())
    await devices[i]?.app.records.editinspectionLocal(job, { overallAssessment })
  for (let round = 0; round < 4; round++) for (const i of order) await devices[i]?.synchronise()
  expect(held(books, jobTable.iTable)).toMatchObject([{ overallAssessment: 'Unsatisfactory' }])
  for (const { app } of devices)
    expect(await app.store.getIDBStoreFromPrimaryKeyP('inspection', job)).toMatchObject({
      overallAssessment: 'Unsatisfactory',
    })

  // Whoever has seen it may change it, also beside a colleague's other change.
  await cellar.app.records.editinspectionLocal(job, { overallAssessment: 'Satisfactory' })
  await office.app.records.editinspectionLocal(job, { inspectionContractRef: 'Q-7' })
  for (let round = 0; round < 4; round++) for (const i of order) await devices[i]?.synchronise()
  expect(held(books, jobTable.iTable)).toMatchObject([
    { overallAssessment: 'Satisfactory', inspectionContractRef: 'Q-7' },
  ])
})

it.each([
  ['first', [0, 1]],
  ['second', [1, 0]],
])(
  'a finding that moves to another board names no circuit of the former one, when the move is heard %s',
  async (_who, order) => {
    const { books, cellar, office } = await openTwice()
    const devices = [cellar, office]
    const place = { obsBoardID: 'b1', obsCircuitID: 'c1' }
    const { records, store } = cellar.app
    await store.setStore('observation', [records.observation({ observationGUID: 'o', obsInspectionID: job, ...place })])
    for (const device of devices) await device.synchronise()

    await records.editObservationLocal('o', { obsBoardID: 'b2', obsCircuitID: '*|*' })
    await office.app.records.editObservationLocal('o', { obsCircuitID: 'c2' })
    for (let round = 0; round < 4; round++) for (const i of order) await devices[i]?.synchronise()

    expect(held(books, findings)).toMatchObject([{ obsBoardID: 'b2', obsCircuitID: '' }])
    for (const { app } of devices) expect(app.store.getLocalStore('observation')).toMatchObject([{ obsCircuitID: '' }])
  },
)

it('a finding whose photo arrives after its user has deleted it stays deleted, also once that was sent', async () => {
  const { cellar } = await openTwice()
  const { records, store } = cellar.app
  const finding = { obsInspectionID: job, scheduleItemID: 12, outcomeID: 4 }
  await store.setStore(
    'observation',
    ['o', 'p'].map((observationGUID) => records.observation({ ...finding, observationGUID })),
  )
  await cellar.synchronise()
  await records.editObservationLocal('o', { statusCode: 'D' })
  await cellar.synchronise()
  await records.editObservationLocal('p', { statusCode: 'D' })
  for (const id of ['o', 'p']) await records.editObservationLocal(id, { obsImageFile: 'lid.jpg' })
  expect(store.getLocalStore('observation')).toMatchObject([{ statusCode: 'D' }, { statusCode: 'D' }])
})
