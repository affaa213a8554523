import { beforeAll, expect, test, vi } from 'vitest'
import { page, tableLookup } from '#config'
import { reportBlocks } from '#content'
import { tableParams } from '#engines/screens/draw/table-sources.ts'
import { tablesOf } from '#engines/sync/screen.ts'
import type { Request } from '#engines/tables/kind.ts'
import { tableKinds } from '#engines/tables/rows/index.ts'
import { keyValue } from '#platform'
import { asset, test as assetTest, board, inspection } from '#records'
import { createIDBStores, setKeys, setStore } from '#store'

vi.mock('#cloud', async (original) => ({ ...(await original<object>()), isOnline: async () => true }))

beforeAll(async () => {
  await createIDBStores()
  page.bAddGroupingColumn = true
  setKeys({ inspectionID: 7, companyID: 1, filterID: 0, sPage: 'general', boardID: 'b' })
  await setStore('inspection', [inspection({ inspectionID: 7, clientPersonID: 'c' })])
  await setStore('board', [board({ boardID: 'b', inspectionID: 7 })])
  await setStore('asset', [asset({ assetID: 'a' })])
  await setStore('test', [assetTest({ testID: 't', assetID: 'a', statusCode: 'L' })])
})

const lists = reportBlocks.filter(({ sBlockType }) => sBlockType === 'Table' || sBlockType === 'JobTable')

test.each(lists)('the list $blockID follows every table from which it is drawn', async (block) => {
  const request = { tableType: 'inspection', iBlock: block.blockID, ...tableParams(block.blockID) } as Request
  const transactions = vi.spyOn(IDBDatabase.prototype, 'transaction')
  const entries = vi.spyOn(keyValue, 'get')
  await tableKinds[request.tableType].load(request)
  const read = [...transactions.mock.calls.flatMap(([stores]) => stores as string[]), ...entries.mock.calls.flat()]
  vi.restoreAllMocks()
  // The long lists read briefs of their records.
  const stores = new Set(read.map((name) => name.replace(/Brief$/, '')))
  const drawnFrom = tableLookup.flatMap(({ sStore, iTable = [] }) => (stores.has(sStore) ? iTable : []))
  expect(drawnFrom.length).toBeGreaterThan(0)
  expect(drawnFrom.filter((iTable) => !tablesOf(block).includes(iTable))).toEqual([])
})
