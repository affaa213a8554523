import { expect, it } from 'vitest'
import { page } from '#config'
import { createIDBStores, getIDBStoreP, setKeys } from '#store'
import { type ExportRow, testerExport } from '../../../../test/tester-export.ts'
import { importClient } from './import.ts'
import { checkCSVfiledata } from './read/parse.ts'
import { csvRows } from './read/rows.ts'

const importing = (row: ExportRow) =>
  importClient(
    checkCSVfiledata(csvRows(testerExport([row]))).filedata?.[0]?.assets ?? [],
    { DataToImport: 'LASTTEST', ExistingDataChoice: 'OVERWRITE' },
    () => {},
  )

it('adds and overwrites without the service below the threshold', async () => {
  await createIDBStores()
  setKeys({ companyID: 1, inspectionID: 7, inspectionClientID: 'client' })
  page.RQM550ImportThreshold = 2
  await importing({ 'asset.serialNo': 'SN 1' })
  expect(await importing({ 'asset.roomID': 'Stage', testOverallStatus: 'F' })).toMatchObject({ end: 'done', count: 1 })

  const stage = (await getIDBStoreP('location')).find((each) => each.locationName === 'Stage')
  const there = { clientID: 'client', siteID: stage?.siteID, locationID: stage?.locationID }
  expect(await getIDBStoreP('site')).toHaveLength(1)
  expect(await getIDBStoreP('asset')).toMatchObject([{ ...there, assetNo: 'K1', serialNo: 'SN 1', product: 'PAT' }])
  expect(await getIDBStoreP('test')).toMatchObject([{ ...there, inspectionID: 7, testName: 'PAT', testStatus: 'F' }])
})
