import { expect, test } from 'vitest'
import { setMarkup } from '#base'
import { masterCompanyTestGroup } from '#records'
import { createIDBStores, getIDBStoreInclEmptyP, setStore } from '#store'
import { designView } from './design-view.ts'
import { saveTestGroupControl } from './save.ts'

const line = (name: string) => document.querySelector(`[aria-label="${name}"]`) as HTMLElement
const figure = (name: string, field: string) => line(name).querySelector(`[id*="*${field}*"]`) as HTMLInputElement

async function type(name: string, field: string, text: string): Promise<void> {
  const control = figure(name, field)
  control.value = text
  await saveTestGroupControl(control)
}

const stored = async () =>
  (await getIDBStoreInclEmptyP('companyAtomicTest')).map(({ testType, duration, statusCode }) => [
    testType,
    Number(duration),
    statusCode,
  ])

test('a test joins its group when it differs from the template, and changes only when its values do', async () => {
  await createIDBStores()
  void setStore('companyID', 7)
  void setStore('companyTestGroupID', 'g')
  const group = { companyTestGroupID: 'g', companyID: 7, class: 'CLASS1', statusCode: 'O' }
  await setStore('companyTestGroup', [masterCompanyTestGroup(group)])
  setMarkup(document.body, designView('CLASS1', []))

  await type('Earth bond', 'duration', '5')
  await type('Earth bond', 'testLimit', '0,1')
  expect(await stored()).toEqual([])
  await type('Earth bond', 'duration', '6')
  expect(await stored()).toEqual([['BOND', 6, 'O']])

  const isOn = line('Earth bond').querySelector('[type=checkbox]') as HTMLInputElement
  isOn.checked = false
  await saveTestGroupControl(isOn)
  await type('Earth bond', 'duration', '6')
  expect(await stored()).toEqual([['BOND', 6, 'D']])
  await type('Earth bond', 'duration', '7')
  expect(await stored()).toEqual([['BOND', 7, 'O']])

  // Both measure the protective conductor.
  await type('Earth continuity', 'duration', '6')
  expect(await stored()).toEqual([['BOND', 7, 'O']])
  isOn.checked = false
  await saveTestGroupControl(isOn)
  await type('Earth continuity', 'duration', '6')
  expect((await stored()).sort()).toEqual([
    ['BOND', 7, 'D'],
    ['CONTINUITY', 6, 'O'],
  ])
})
