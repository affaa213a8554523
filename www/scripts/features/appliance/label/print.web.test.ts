import { beforeEach, expect, test, vi } from 'vitest'
import { htmlPage } from '#config'
import { asset, masterCompanyAtomicTest, masterCompanyTestGroup, test as testRecord } from '#records'
import { createIDBStores, setStore } from '#store'
import { phrases } from '#texts'
import { controlOf } from '../page/controls.ts'
import { createPATTestSectionsPage } from '../page/draw.ts'
import { savePATDataField } from '../page/save.ts'
import { onTyped } from '../page/typed.ts'
import { visualChecks } from '../results/kinds.ts'
import { PATPrintLabel } from './print.ts'

const ofCompany = { companyID: 7, companyTestGroupID: 'g', statusCode: 'O' }
const passed = {
  ...Object.fromEntries(Object.keys(visualChecks).map((key) => [key, 'P'])),
  ...{ class1Bond: '0.05', class1BondLimit: '0.1', class1BondResult: 'P' },
}
const ofTest = { testID: 't', testName: 'PAT', testStatus: 'P', resultsJSON: JSON.stringify(passed) }

const both = { assetID: 'a', assetType: 'CLASS1', companyTestGroupID: 'g', clientID: 'c', statusCode: 'O' }

beforeEach(async () => {
  await createIDBStores()
  const keys = { companyID: 7, inspectionClientID: 'c', sPage: htmlPage.csPATTest, assetID: 'a', testID: 't' } as const
  for (const [key, value] of Object.entries(keys)) await setStore(key as 'sPage', value as 'pattest')
  await setStore('companyTestGroup', [masterCompanyTestGroup({ ...ofCompany, class: 'CLASS1' })])
  const bond = { companyAtomicTestID: 'b', testType: 'BOND', testLimit: '0.1' }
  await setStore('companyAtomicTest', [masterCompanyAtomicTest({ ...ofCompany, ...bond })])
  await setStore('asset', [asset({ ...both, assetNo: 'K1', product: 'PAT' })])
  await setStore('test', [testRecord({ ...both, ...ofTest })])
  document.body.innerHTML = '<div class="main"><div id="subMenuBarPAT"></div><div id="JsPlaceHolder"></div></div>'
})

test('an imported pass falls when its test takes a group that asks for more than the results hold', async () => {
  const insulation = { testType: 'INSULATION', testLimit: '1' }
  for (const testSubtype of ['250V', '500V'])
    await setStore('companyAtomicTest', [
      masterCompanyAtomicTest({ ...ofCompany, ...insulation, companyAtomicTestID: testSubtype, testSubtype }),
    ])
  await setStore('test', [testRecord({ ...both, ...ofTest, companyTestGroupID: null })])
  await createPATTestSectionsPage()
  expect(document.getElementById('patOverallStatus')?.textContent).toBe(phrases.PATNotDecided)
})

test('no label says that an appliance has passed while the device refuses to keep its new reading', async () => {
  const print = vi.spyOn(window, 'print').mockImplementation(() => {})
  await createPATTestSectionsPage()
  await PATPrintLabel()
  expect(print).toHaveBeenCalledOnce()

  const put = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new DOMException('', 'QuotaExceededError')
  })
  const reading = controlOf('class1Bond') as HTMLInputElement
  reading.value = '5'
  onTyped(reading)
  void savePATDataField(reading)
  await PATPrintLabel()
  expect(put).toHaveBeenCalled()
  expect(print).toHaveBeenCalledOnce()
})
