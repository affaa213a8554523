import { beforeEach, expect, test, vi } from 'vitest'
import { cloudAsks } from '#cloud'
import { clearLocalStore, getLocalStore, setStore } from '#store'
import { getHVfile, uploadHVtestFiles, writeToHVfileDataLocalStorage } from './instrument-files.ts'

/** What the service gets, and what happens while it thinks. */
const taken = vi.fn()
let answer: () => unknown
const service = async (address: string, { body }: { body: string }) => {
  if (String(address).includes('IsConnectionAlive')) return Response.json(true)
  taken(JSON.parse(body).HVStreamedfileData.map((file: object) => Object.values(file).join('|')))
  return Response.json(answer())
}

cloudAsks.onLoginPage.answer(() => false)

const names = () => getLocalStore('HVStreamedfileData')?.map(({ fileName, fileData }) => `${fileName}|${fileData}`)

beforeEach(async () => {
  clearLocalStore()
  taken.mockClear()
  answer = () => true
  vi.stubGlobal('fetch', vi.fn(service))
  await setStore('companyID', 1)
})

test('a text joins the file of its name, folder and company', async () => {
  await writeToHVfileDataLocalStorage('F.txt', 'X', 'a')
  await writeToHVfileDataLocalStorage('F.txt', 'X', 'b')
  await writeToHVfileDataLocalStorage('F.txt', 'Y', 'c')
  expect([getHVfile('F.txt', 'X'), getHVfile('F.txt', 'Y'), getHVfile('F.txt', 'Z')]).toEqual(['ab', 'c', undefined])
  await setStore('companyID', 2)
  expect(getHVfile('F.txt', 'X')).toBeUndefined()
})

test('without a file nothing is asked of the service', async () => {
  await uploadHVtestFiles()
  expect(fetch).not.toHaveBeenCalled()
})

test.each<[string, () => unknown, string[] | undefined]>([
  ['takes everything', () => true, undefined],
  ['refuses', () => false, ['A|1', 'B|2']],
  [
    'thinks while a file grows and another begins',
    () => {
      void writeToHVfileDataLocalStorage('B', 'X', '+')
      void writeToHVfileDataLocalStorage('C', 'X', '3')
      return true
    },
    ['B|2+', 'C|3'],
  ],
])('what the service has leaves the device when it %s', async (_what, does, left) => {
  answer = does
  await writeToHVfileDataLocalStorage('A', 'X', '1')
  await writeToHVfileDataLocalStorage('B', 'X', '2')
  await uploadHVtestFiles()
  expect(taken).toHaveBeenCalledExactlyOnceWith(['A|1|X', 'B|2|X'])
  expect(names()).toEqual(left)
})

test('the file that still grows is sent and stays', async () => {
  await writeToHVfileDataLocalStorage('A', 'X', '1')
  await writeToHVfileDataLocalStorage('B', 'X', '2')
  await setStore('ZYQU7wCurrentProcessFile', 'B')
  await uploadHVtestFiles()
  expect(names()).toEqual(['B|2'])
})

test('a file waits for its own company, and for the end of a change of users', async () => {
  await writeToHVfileDataLocalStorage('A', 'X', '1')
  await setStore('dataOwnerID', 'tom')
  await uploadHVtestFiles()
  await setStore('dataOwnerID', undefined)
  await setStore('companyID', 2)
  await writeToHVfileDataLocalStorage('B', 'X', '2')
  await uploadHVtestFiles()
  expect(taken.mock.calls).toEqual([[['B|2|X']]])
  expect(names()).toEqual(['A|1'])
})
