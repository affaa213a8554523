import { parseIntWithNull, parseLowerCase, sort_by, sort_by_two } from '#base'
import { longestName, maxContactsToShowInInitialTable } from '#config'
import { getAssetTypeName } from '#content'
import type { Asset, Observation, Test } from '#records'
import { isLive } from '#records'
import { getIDBStoreFromKeyP, getLocalStore, getStoreP } from '#store'
import { phrases } from '#texts'
import { type Row, sameId, type TableKind } from '../kind.ts'
import { filterByLists, filterGroups, readFilters } from './filters.ts'
import { byId, countBy, readAll, readList, traceRows } from './stores.ts'

/** Tests have three lives: "O" a test with results, "L" the link of an asset to the job, "D" deleted. */
const open = 'O'
const link = 'L'

export const assetLocation = ({ site, area, position }: Partial<Asset>): string =>
  [site, area, position].filter(Boolean).join(', ')

/** The company's assets; they are fetched when the device has none. */
export async function companyAssets(): Promise<Asset[]> {
  const list = await getStoreP('asset', 'data').catch(() => [])
  return Array.isArray(list) ? list : []
}

/** Without tests there is nothing to name, and a company without assets does not wait for the network. */
async function testsAndAssets(): Promise<[Test[], Map<unknown, Asset>]> {
  const all = await readAll('test')
  return [all, byId(all.length > 0 ? await companyAssets() : [], 'assetID')]
}

export const byOrderThen = (field: string) =>
  sort_by_two('displayOrder', field, false, parseIntWithNull, parseLowerCase)
const observationsBy = (field: keyof Observation) => countBy(readList('observation').filter(isLive), field)

const tagWithSecondId: NonNullable<TableKind['tag']> = (row, name, { iDetailBlock }) => [
  row.assetID,
  name,
  iDetailBlock,
  row.testID ?? '',
]

/** The tests of the current asset. */
export const tests: TableKind = {
  table: 'test',
  row: 'test',
  look: 'list',
  name: () => phrases.HVTestName,
  nameField: 'testName',
  nameMaxLength: longestName,
  idField: 'testID',
  idField2: 'assetID',
  tag: (row, name, { iDetailBlock }) => [row.testID, name, iDetailBlock, row.assetID],
  async load() {
    const filters = readFilters()
    const assetID = getLocalStore('assetID')
    const [all, assets] = await testsAndAssets()
    const observed = observationsBy('obsTestID')
    const rows = all
      .filter((test) => test.statusCode === open && test.assetID === assetID)
      .sort(byOrderThen('testName'))
      .map((test) => ({
        ...test,
        assetName: assets.get(test.assetID)?.assetName ?? '',
        obsCount: observed(test.testID),
      }))
    return { rows: filterByLists(rows, filters) }
  },
}

const assetBase = {
  table: 'asset',
  row: 'asset',
  rowClass: 'asset-link',
  look: 'list',
  name: () => phrases.HVAssetName,
  nameField: 'assetName',
  nameMaxLength: longestName,
  idField: 'assetID',
  idField2: 'testID',
  tag: tagWithSecondId,
} as const

/** The assets that are linked to the job. */
export const jobAssets: TableKind = {
  ...assetBase,
  async load() {
    const filters = readFilters()
    const [all, assets] = await testsAndAssets()
    const tested = countBy(
      all.filter((test) => test.statusCode === open),
      'assetID',
    )
    const observed = observationsBy('obsAssetID')
    const rows = all
      .filter((test) => test.statusCode === link)
      .map((test) => {
        const asset: Partial<Asset> = assets.get(test.assetID) ?? {}
        const { assetName = '', assetType = '', assetNo = '', serialNo = '' } = asset
        return {
          ...test,
          assetName,
          assetType,
          assetNo,
          serialNo,
          assetLocation: assetLocation(asset),
          testCount: tested(test.assetID),
          obsCount: observed(test.assetID),
        }
      })
      .sort(byOrderThen('assetName'))
    return { rows: filterByLists(rows, filters) }
  },
}

const currentAssets = 160

/** The company's register, without the appliances. */
export const allAssets: TableKind = {
  ...assetBase,
  async load({ iBlock }) {
    // Excluded by the search itself: 200 appliances in front would otherwise leave nothing of the register.
    const notListed = ['D', iBlock === currentAssets ? 'A' : 'O'].map((value) => ({ column: 'statusCode', value }))
    const filters = readFilters()
    let found: Asset[] = []
    try {
      found = await getIDBStoreFromKeyP(
        'asset',
        filters,
        [...notListed, { column: 'product', value: 'PAT' }],
        null,
        maxContactsToShowInInitialTable,
        true,
      )
    } catch (error) {
      traceRows(`Promise rejected: asset | ${error}`)
    }
    return {
      rows: found
        .sort(sort_by('assetName', false, parseLowerCase))
        .map((asset): Row => ({ ...asset, assetLocation: assetLocation(asset) })),
    }
  },
}

export const testGroups: TableKind = {
  table: 'companyTestGroup',
  row: 'pattestgroup',
  rowClass: 'pattestgroup-link',
  look: 'list',
  name: () => phrases.csCode,
  nameField: 'testGroupShortname',
  idField: 'companyTestGroupID',
  tag: (row, name, { iDetailBlock }) => [row.companyTestGroupID, name, iDetailBlock, ''],
  async load() {
    const filters = readFilters()
    const company = getLocalStore('companyID')
    const rows = (await readAll('companyTestGroup'))
      .filter((group) => ['O', 'A'].includes(String(group.statusCode)) && sameId(group.companyID, company))
      .sort(sort_by('testGroupShortname', false))
      .map((group): Row => ({ ...group, className: getAssetTypeName(String(group.class ?? '')) }))
    return { rows: filterGroups(rows, filters) }
  },
}
