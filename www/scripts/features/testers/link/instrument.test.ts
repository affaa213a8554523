import { beforeEach, expect, it, vi } from 'vitest'
import { cloudAsks } from '#cloud'
import { type Inspection, inspection } from '#records'
import { createIDBStores, getIDBStoreFromPrimaryKeyP, getLocalStore, setStore } from '#store'
import { enterTester, getDeviceNameAndSerialNo, introduceTester } from './instrument.ts'

it.each([
  ['KZR5300-123', 'KZR5300', '123'],
  [' QVB7300 123 ', 'QVB7300', '123'],
  ['ZYQU7W123', 'ZYQU7', '123'],
  ['Q9-515 AB12-0345', 'Q9-515', 'AB12-0345'],
  ['KZR-W3', 'KZR-', '3'],
  ['ABCDEF', 'ABCDE', ''],
  ['123456', '12345', ''],
  ['AB123', '', ''],
])('"%s" is a %s with the serial number "%s"', (name, deviceName, serialNumber) => {
  expect(getDeviceNameAndSerialNo({ name })).toEqual({ deviceName, serialNumber })
})

const register = () => getLocalStore('masterTestInstrument') ?? []
const job = async () => (await getIDBStoreFromPrimaryKeyP('inspection', 7)) as Inspection

beforeEach(async () => {
  await createIDBStores()
  await setStore('masterTestInstrument', [])
  await setStore('inspectionID', 7)
  await setStore('inspection', [inspection({ inspectionID: 7 })])
})

it('a tester enters the register once, and the job that has no instruments yet', async () => {
  await enterTester({ name: 'KZR5300-1234567' })
  await enterTester({ name: 'KZR5300-1234567' })
  const [tester, ...others] = register()
  expect(others).toEqual([])
  expect(tester).toMatchObject({ timodel: 'KZR5300', timanufacturer: 'Tarvex', tiserialNo: '1234567', tircd: true })
  const id = tester?.testInstrumentID
  expect(await job()).toMatchObject({ inspectorTIContinuity: id, inspectorTILoop: id, inspectorTIOther: null })

  await enterTester({ name: '<img src=x>Q9-1 123456789' })
  expect(register()[1]).toMatchObject({ timodel: '&lt;img src=x&gt;Q9-1', tiinsRes: true, tircd: null })
  expect((await job()).inspectorTIContinuity).toBe(id)
})

it('what tells its serial number apart keeps it, and finds the shorter one of the register', async () => {
  await enterTester({ name: 'Q9-515', serialNumber: 'AB12-0345' })
  await enterTester({ name: 'Q9-1 123456789' })
  await enterTester({ name: 'Q9-1', serialNumber: '000123456789' })
  expect(register().map(({ timodel, tiserialNo }) => [timodel, tiserialNo])).toEqual([
    ['Q9-515', 'AB12-0345'],
    ['Q9-1', '123456789'],
  ])
})

it('a tester that is deleted from the register is entered anew; one without a number never is', async () => {
  await enterTester({ name: 'KZR5300-1234567' })
  await setStore(
    'masterTestInstrument',
    register().map((each) => ({ ...each, statusCode: 'D' })),
  )
  await enterTester({ name: 'KZR5300-1234567' })
  await enterTester({ name: 'KZR-W3' })
  await enterTester({ name: 'QJ-0042 1' })
  expect(register()).toHaveLength(2)
})

it('the service learns of a tester once, and of none while it is out of reach', async () => {
  cloudAsks.onLoginPage.answer(() => false)
  const calls: string[] = []
  let isReachable = false
  vi.stubGlobal('fetch', async (address: string) => {
    calls.push(String(address).split('/').at(-1) ?? '')
    if (!isReachable) throw new TypeError('offline')
    return new Response(JSON.stringify(true), { headers: { 'Content-Type': 'application/json' } })
  })
  const registered = () => calls.filter((name) => name.includes('AddDevice')).length
  await introduceTester({ name: 'KZR5300-1234567' })
  expect(registered()).toBe(0)
  isReachable = true
  await introduceTester({ name: 'QJ-0042 1' })
  expect(registered()).toBe(0)
  await introduceTester({ name: 'KZR5300-1234567' })
  await introduceTester({ name: 'KZR5300-1234567' })
  expect(registered()).toBe(1)
})
