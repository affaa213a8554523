import { parseIntWithNull, parseLowerCase, sort_by_two } from '#base'
import { longestName } from '#config'
import { applianceNumber, findByNumber, getAssetTypeName } from '#content'
import {
  type ClientSite,
  getIDBStoreFromIndexP,
  getIDBStoreFromPrimaryKeyP,
  getLocalStore,
  type RecordOf,
  readAhead,
  type StoreName,
  setStore,
  takeAhead,
} from '#store'
import { phrases } from '#texts'
import type { Row, TableKind } from '../kind.ts'
import { filterTests, readFilters } from './filters.ts'
import { byId } from './stores.ts'

type Test = RecordOf<'testBrief'>
type Asset = RecordOf<'assetBrief'>

const index = 'clientIDIndex'
const ofClient = async <Name extends StoreName>(store: Name, client: string | null): Promise<RecordOf<Name>[]> =>
  (client && (await takeAhead(store, [index, client]))) || getIDBStoreFromIndexP(store, client, index).catch(() => [])

/** For the list that the user is about to open. */
export function readAppliancesAhead(): void {
  const client = getLocalStore('inspectionClientID')
  if (client) for (const store of ['assetBrief', 'testBrief'] as const) readAhead(store, 'press', [index, client])
}

/** Reads the sites of the job's client and keeps them for the lists of the test page. */
export async function GetPATClientSitesLocations(): Promise<ClientSite[]> {
  const [company, client] = [getLocalStore('companyID'), getLocalStore('inspectionClientID')]
  if (!company || !client) return []
  const [sites, locations] = await Promise.all([ofClient('site', client), ofClient('location', client)])
  const tree = sites
    .filter((site) => site.companyID === company)
    .map(({ siteID, siteName }) => ({
      siteID: siteID ?? '',
      siteName: siteName ?? '',
      location: locations
        .filter((location) => location.companyID === company && location.siteID === siteID)
        .map(({ locationID, locationName }) => ({ locationID: locationID ?? '', locationName: locationName ?? '' })),
    }))
  await setStore('ClientLocations', tree)
  return tree
}

const verdicts: Readonly<Record<string, () => string>> = { P: () => phrases.csPass, F: () => phrases.csFail }

/** The names of its site and its location. */
export function placeOf(
  { siteID, locationID }: Pick<Test, 'siteID' | 'locationID'>,
  sites: readonly ClientSite[],
): string {
  const site = sites.find((each) => each.siteID === siteID)
  const location = site?.location.find((each) => each.locationID === locationID)
  return [site?.siteName, location?.locationName].filter(Boolean).join(', ')
}

function joined(
  test: Test,
  asset: Asset | undefined,
  sites: readonly ClientSite[],
  withNumber: (number: string) => readonly unknown[],
): Row {
  const common = { ...test, verdict: test.testStatus, testStatus: verdicts[String(test.testStatus)]?.() ?? '-' }
  if (!asset) return { ...common, assetName: '', assetType: '', assetNo: '', assetLocation: '' }
  return {
    ...common,
    assetNo: asset.assetNo,
    isNumberShared: withNumber(applianceNumber(asset)).length > 1,
    assetThumbFile: asset.assetThumbFile,
    assetImageFile: asset.assetImageFile,
    assetLocation: placeOf(test, sites),
    ...(test.assetType && { appliance: test.assetType, testType: getAssetTypeName(test.assetType) }),
  }
}

/** The appliance tests of the open job's client. */
export const applianceTests: TableKind = {
  table: 'asset',
  row: 'patasset',
  rowClass: 'patasset-link',
  look: 'list',
  name: () => phrases.ApplianceID,
  nameField: 'assetNo',
  nameMaxLength: longestName,
  idField: 'assetID',
  idField2: 'testID',
  // The test's id follows a bar; before it stands the id of a link, which appliances do not have.
  tag: (row, name, { iDetailBlock }) => [row.assetID, name, iDetailBlock, `|${row.testID}`],
  async load() {
    const filters = readFilters()
    const job = await getIDBStoreFromPrimaryKeyP('inspection', getLocalStore('inspectionID')).catch(() => undefined)
    const client = job?.clientPersonID
    if (!job) return { rows: [] }
    // First the client, then his sites: those of the job opened before would name the wrong places.
    await setStore('inspectionClientID', client ?? '')
    const [sites, assets, tests] = await Promise.all([
      GetPATClientSitesLocations(),
      ofClient('assetBrief', client ?? null),
      ofClient('testBrief', client ?? null),
    ])
    const [assetOf, withNumber] = [byId(assets, 'assetID'), findByNumber(assets)]
    const rows = tests
      .filter((test) => test.statusCode === 'O')
      .map((test) => joined(test, assetOf.get(test.assetID), sites, withNumber))
      .sort(sort_by_two('displayOrder', 'assetNo', false, parseIntWithNull, parseLowerCase))
    return { rows: filterTests(rows, filters) }
  },
}
