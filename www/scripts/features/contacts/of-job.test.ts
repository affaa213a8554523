import { beforeAll, expect, test } from 'vitest'
import { blockID } from '#config'
import { inspection, masterPerson } from '#records'
import { createIDBStores, setStore } from '#store'
import { returnContactListByPersonLocal, returnContactListLocal } from './choices.ts'
import { checkWhetherContactDataChanged, checkWhetherContactNameCntTextChanged, getAddress } from './of-job.ts'

const job = inspection({
  inspectionID: 4,
  clientName: 'Ann O&#39;Neil',
  clientTelephone: '012',
  clientTown: 'Wexcombe',
  installationTradingTitle: 'Orr &amp; Sons',
  installationTown: 'Thornwick',
  installationCounty: 'Wessex',
})

beforeAll(async () => {
  await createIDBStores()
  await setStore('inspection', [job])
  await setStore('inspectionID', 4)
})

const control = (field: string, value: string) => ({ id: `1*3*${field}*0*0*0`, value }) as HTMLInputElement

test('a value of a contact section is compared with the job, and that of an address never', async () => {
  await setStore('currentBlock', blockID.iclientDetails)
  const compared = [
    checkWhetherContactNameCntTextChanged(control('clientName', "Ann O'Neil")),
    checkWhetherContactNameCntTextChanged(control('clientName', 'Ann')),
    checkWhetherContactDataChanged(control('clientTelephone', '012')),
    checkWhetherContactDataChanged(control('clientTelephone', '013')),
    checkWhetherContactDataChanged(control('clientTown', 'Wexcombe')),
  ]
  expect(await Promise.all(compared)).toEqual([false, true, false, true, true])
})

test('an address in one line leaves out what is empty, and the county', () => {
  expect(getAddress(job)).toBe('Orr & Sons, Thornwick')
  expect(getAddress({})).toBe('')
})

test('contacts are offered by name, whatever their case; users and the deleted are not', async () => {
  await setStore('masterPerson', [
    masterPerson({ personID: '1', name: 'Beta' }),
    masterPerson({ personID: '2', name: 'alpha', postcode: 'WX1' }),
    masterPerson({ personID: '3', name: 'User', privatePerson: true }),
    masterPerson({ personID: '4', name: 'Gone', statusCode: 'D' }),
  ])
  expect((await returnContactListLocal()).map(({ keyName }) => keyName)).toEqual(['alpha @ WX1', 'Beta'])
  expect((await returnContactListByPersonLocal('User')).map(({ keyValue }) => keyValue)).toEqual(['3'])
})
