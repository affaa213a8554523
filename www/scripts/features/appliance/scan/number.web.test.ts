/*
 * Follows an asset number from a scan or from typing to the appliance that is opened, on a test
 * page filled from a store. The scanner and the dialogs are replaced, so each test sets what is
 * read and how the user answers. What counts is which `assetID` ends up in the local store and
 * whether the user was asked first. Every test starts with no appliance open and two of the same
 * client in the store.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { setMarkup } from '#base'
import { htmlPage } from '#config'
import { asset, editAssetLocal } from '#records'
import { createIDBStores, getLocalStore, removeLocalStore, setStore } from '#store'
import { labelOf } from '../label/content.ts'
import { controlOf } from '../page/controls.ts'
import { refill } from '../page/fill.ts'
import { checkNewNumber } from '../page/new-appliance.ts'
import { saveNumber } from '../page/number.ts'
import { testPage } from '../page/sections.ts'
import { scanAssetNumber } from './number.ts'

/**
 * Hoisted because `vi.mock` is moved above the imports, where an ordinary constant would not exist
 * yet. The code is read at each scan, so a test can set it just before.
 */
const label = vi.hoisted(() => ({ code: '' }))
vi.mock('./scan-qr.ts', () => ({ scanQR: async () => label.code }))
/**
 * The user says no unless a test decides otherwise, so nothing opens by an unexpected question.
 */
const ask = vi.hoisted(() => vi.fn(async () => false))
const openDialog = vi.hoisted(() => vi.fn(async () => {}))
// Only these two are replaced; the rest of the shell stays real.
vi.mock('#shell', async (original) => ({ ...(await original<object>()), ask, openDialog }))

const [kettle, lamp, foreign] = ['0', '1', '2'].map((end) => `3f2b8c1e-5a47-4d09-9c11-7e6a2d4b8f3${end}`) as [
  string,
  string,
  string,
]

// `mockClear` empties the recorded calls but keeps an answer given with `mockResolvedValue`: a
// test added after one that sets it would get that answer too.
beforeEach(async () => {
  ask.mockClear()
  openDialog.mockClear()
  removeLocalStore('assetID')
  await createIDBStores()
  await setStore('inspectionClientID', 'client')
  await setStore('sPage', htmlPage.csPATTest)
  const ofClient = { clientID: 'client', product: 'PAT', statusCode: 'O' }
  // The kettle has K2 and the lamp K1, so a label printed with K1 for the kettle names one
  // appliance by its id and another by its number.
  await setStore('asset', [
    asset({ ...ofClient, assetID: kettle, assetNo: 'K2' }),
    asset({ ...ofClient, assetID: lamp, assetNo: 'K1' }),
  ])
  document.body.innerHTML = '<div class="main"><div id="JsPlaceHolder"></div></div>'
  setMarkup(document.getElementById('JsPlaceHolder') as HTMLElement, testPage())
})

// The foreign id is not in the store here, and K1 on its label is the lamp's number. One question
// is asked, the answer is no, and nothing opens.
test.each([
  ['opens its appliance, though another one has the printed number by now', kettle, kettle, 0],
  ["of another client's appliance opens that with the same number only when the user agrees", foreign, null, 1],
])('a label %s', async (_, assetID, opened, questions) => {
  label.code = labelOf({ assetID, assetName: 'Kettle', testDate: null, testStatus: 'P' }, 'K1', '').qr
  await scanAssetNumber()
  expect(getLocalStore('assetID')).toBe(opened)
  expect(ask).toHaveBeenCalledTimes(questions)
})

test('a proposed number that a colleague has taken meanwhile opens his appliance only when the user agrees', async () => {
  const input = controlOf('assetNo') as HTMLInputElement
  input.value = 'K1'
  // The number on offer is one that the lamp already has, as if it had been taken after it was
  // proposed.
  await setStore('suggestedAssetID', 'K1')
  await saveNumber(input)
  expect([getLocalStore('assetID'), ask.mock.calls.length]).toEqual([null, 1])
})

test('a scanner that types what it reads opens the appliance of the label, too', async () => {
  const input = controlOf('assetNo') as HTMLInputElement
  const { qr } = labelOf({ assetID: kettle, assetName: 'Kettle', testDate: null, testStatus: 'P' }, 'K2', '')
  // A field takes no more typed characters than its `maxLength`, but setting `value` by script
  // ignores that, so the text is cut here. What is left must still lead to the appliance.
  input.value = qr.slice(0, input.maxLength)
  ask.mockResolvedValueOnce(true)
  await saveNumber(input)
  expect(getLocalStore('assetID')).toBe(kettle)

  // In the dialog for a new appliance its number is taken.
  document.body.append(Object.assign(document.createElement('input'), { id: 'selectNewAssetNo', value: qr }))
  expect(await checkNewNumber()).toBe(false)
})

test('a number that two appliances have opens neither before the user has said which one he means', async () => {
  // The number ' k1' counts as the same as the lamp's K1 in spite of its blank and its small
  // letter. The choice is left to a dialog, opened once.
  await setStore('asset', [
    asset({ assetID: foreign, assetNo: ' k1', clientID: 'client', product: 'PAT', statusCode: 'O' }),
  ])
  label.code = 'K1'
  await scanAssetNumber()
  expect([getLocalStore('assetID'), openDialog.mock.calls.length]).toEqual([null, 1])
})

test('whether its number is shared is said with the appliance, not looked up again with each of its results', async () => {
  const read = vi.spyOn(IDBIndex.prototype, 'getAll')
  // Counts only reads through an index of `assetBrief`; other stores may be read as often as they
  // like.
  const looks = () => read.mock.contexts.filter((index) => (index as IDBIndex).objectStore.name === 'assetBrief').length
  const note = () => document.getElementById('numberShared')?.classList.contains('hide') === false
  // The lamp now shares the kettle's number, apart from the case of its letter, so the note has to
  // show.
  await editAssetLocal(lamp, { assetNo: 'k2' })
  label.code = labelOf({ assetID: kettle, assetName: 'Kettle', testDate: null, testStatus: 'P' }, 'K2', '').qr
  ask.mockResolvedValue(true)
  await scanAssetNumber()
  expect([note(), looks()]).toEqual([true, 1])
  // Filling the page again must not add a second look.
  await refill()
  expect(looks()).toBe(1)

  const input = controlOf('assetNo') as HTMLInputElement
  // No other appliance has K3, so the note must go once the number is saved.
  input.value = 'K3'
  await saveNumber(input)
  expect([getLocalStore('assetNo'), note()]).toEqual(['K3', false])
})
