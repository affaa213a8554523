/*
 * Runs `keepResult` and `putResult` against real stores and a real canvas, so it needs a browser.
 * Each test starts from a record `T` that holds the readings in `given`, calls one of the two and
 * reads the record back. The first three tests cover `keepResult`, which stores what the page
 * shows; the others cover `putResult`, which gives the test a new result.
 */
import { beforeEach, expect, test } from 'vitest'
import { decodeHTML, htmlEscape } from '#base'
import { changedFields, masterTestInstrument, type Test, test as testRecord } from '#records'
import { createIDBStores, getIDBStoreFromPrimaryKeyP, setStore } from '#store'
import { performTempCorrection } from '../result/correction.ts'
import { withScale } from '../result/result.ts'
import { keepResult, putResult } from './keep.ts'

/**
 * The quotes and angle brackets in `later` must survive the escaping into the record and the
 * decoding out of it.
 */
const given = { Instrument: 'Q9', TestType: 'IR', ts: ['00:00', '00:01'], gohm: [2, 3], later: 'a "new" <field>' }
const shown = (factor: string) => performTempCorrection(withScale(given), factor)
const store = (values: Partial<Test>) => setStore('test', [testRecord({ testID: 'T', ...values })])
const kept = async () => (await getIDBStoreFromPrimaryKeyP('test', 'T')) as Test

beforeEach(async () => {
  await createIDBStores()
  await store({ resultsJSON: htmlEscape(JSON.stringify(given)) })
})

test('the test gets its corrected readings, its kind and three pictures on white', async () => {
  await keepResult('T', shown('2'))
  const { resultsJSON, testType, oGraph, vGraph, aGraph } = await kept()
  // Factor 2 turns 2 and 3 into 4 and 6 in `OhmsTC`, while `gohm` stays as measured.
  expect(JSON.parse(decodeHTML(resultsJSON))).toEqual({ ...given, OhmScale: 'G', OhmsTC: [4, 6] })
  expect(testType).toBe('IR')
  // Three different pictures, so no quantity was drawn twice.
  expect(new Set([oGraph, vGraph, aGraph]).size).toBe(3)
  const picture = await createImageBitmap(await (await fetch(String(oGraph))).blob())
  // 750 by 250 at a density of 1.6.
  expect([picture.width, picture.height]).toEqual([1200, 400])
  const context = new OffscreenCanvas(1, 1).getContext('2d')
  context?.drawImage(picture, 0, 0)
  // A corner that nobody painted would be transparent, with four zeros.
  expect([...(context?.getImageData(0, 0, 1, 1).data ?? [])]).toEqual([255, 255, 255, 255])
})

test('a look at a complete test changes nothing, another factor does', async () => {
  await keepResult('T', shown('2'))
  // This text survives only if `keepResult` leaves the record alone: a picture has to be there,
  // not to be the same. Factor 3 then changes the JSON, so the pictures are drawn anew.
  await store({ ...(await kept()), oGraph: 'drawn by another device' })
  const before = await kept()
  await keepResult('T', shown('2'))
  expect(await kept()).toEqual(before)
  await keepResult('T', shown('3'))
  expect((await kept()).oGraph).toMatch(/^data:image\/png/)
})

test('a result that came while the page showed the former one is not written over', async () => {
  // The record now has other readings than the page, so the update hands it back unchanged.
  await store({ resultsJSON: htmlEscape(JSON.stringify({ ...given, gohm: [7, 8] })) })
  const before = await kept()
  await keepResult('T', shown('2'))
  expect(await kept()).toEqual(before)
})

test('a pass goes with the result that it was given for', async () => {
  await store({ testStatus: 'P' })
  // The rounds share one record. The second brings the same readings again and the pass stays; the
  // third brings others, which clears it.
  for (const [result, verdict] of [
    [given, 'P'],
    [given, 'P'],
    [{ ...given, gohm: [0.0001, 0.0002] }, ''],
  ] as const) {
    await putResult('T', result)
    expect((await kept()).testStatus).toBe(verdict)
  }
})

test('a pass that was given before the readings does not stand over one that the ohmmeter calls failed', async () => {
  // With no former result nothing is replaced, so only the failed reading can clear the pass.
  await store({ testStatus: 'P', resultsJSON: '' })
  await putResult('T', { ...given, passFail: ['Pass', 'Fail'] })
  expect((await kept()).testStatus).toBe('')
})

test('a result of a tester that nobody has registered does not name that of the former one', async () => {
  const tester = { timodel: 'Q9', tiinsRes: true, tiserialNo: '111' }
  await setStore('masterTestInstrument', [masterTestInstrument({ ...tester, testInstrumentID: 'A' })])
  await store({})
  // The second round finds `A` in the record, put there through the former result's serial number.
  // As 222 matches no tester, `A` has to go as well.
  for (const [SerialNumber, instrument] of [
    ['111', 'A'],
    ['222', ''],
  ]) {
    await putResult('T', { ...given, SerialNumber })
    expect((await kept()).instrumentID || '').toBe(instrument)
  }
})

test('a result brings back a test that a colleague has deleted, or deletes meanwhile', async () => {
  // With `O` the value stays the same, yet it must be listed as changed to stand against a
  // deletion made elsewhere.
  for (const statusCode of ['D', 'O']) {
    await store({ statusCode })
    await putResult('T', given)
    expect(await kept()).toMatchObject({ statusCode: 'O', [changedFields]: expect.arrayContaining(['statusCode']) })
  }
})
