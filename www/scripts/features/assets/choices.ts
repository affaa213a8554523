/** What the drop-down lists offer that are made from assets and their tests. Texts are as the user reads them. */
import { decodeHTML, parseIntWithNull, parseLowerCase, sort_by_two } from '#base'
import type { Asset, Test } from '#records'
import { getLocalStore } from '#store'
import { companyAssets, readAll } from '#tables'
import { phrases } from '#texts'
import { status, testStatus } from './statuses.ts'

type Choice = [value: string, text: string]

const plain = (text: string | null | undefined): string => decodeHTML(text ?? '')
const byText = (a: Choice, b: Choice): number => a[1].localeCompare(b[1], undefined, { numeric: true })

const outOfUse: Readonly<Record<string, () => string>> = {
  [status.archived]: () => phrases.AssetIsArchived,
  [status.deleted]: () => phrases.AssetIsDeleted,
}

function labelOf({ assetName, assetNo, statusCode }: Asset): string {
  const name = `${plain(assetName)}  ${plain(assetNo)}`.trim()
  const note = outOfUse[statusCode ?? '']?.()
  return note ? `${name} (${note})` : name
}

/** The owner's assets, or those of all owners. */
export async function returnAssetListLocal(owner: string, showall: boolean): Promise<Choice[]> {
  return (await companyAssets())
    .filter((asset) => asset.assetName && (showall || plain(asset.owner) === owner))
    .map((asset): Choice => [asset.assetID ?? '', labelOf(asset)])
    .sort(byText)
}

type Level = 'owner' | 'site' | 'area' | 'position'

/** Each value once that the assets within the given place have for a field. */
async function valuesInUse(field: Level, within: Partial<Record<Level, string>>): Promise<Choice[]> {
  const conditions = Object.entries(within) as [Level, string][]
  const values = (await companyAssets())
    .filter((asset) => conditions.every(([level, value]) => plain(asset[level]) === value))
    .map((asset) => plain(asset[field]))
  return [...new Set(values.filter(Boolean))].map((value): Choice => [value, value]).sort(byText)
}

export const returnAssetSiteList = (owner: string): Promise<Choice[]> => valuesInUse('site', { owner })
export const returnAssetAreaList = (owner: string, site: string): Promise<Choice[]> =>
  valuesInUse('area', { owner, site })
export const returnAssetPositionList = (owner: string, site: string, area: string): Promise<Choice[]> =>
  valuesInUse('position', { owner, site, area })

/** The open asset alone, for a form that belongs to it. */
export async function returnInspAssetListLocal(): Promise<Choice[]> {
  const open = getLocalStore('assetID')
  return (await companyAssets())
    .filter(({ assetID, statusCode }) => assetID === open && statusCode !== status.deleted)
    .map(({ assetID, assetName }) => [assetID ?? '', plain(assetName)])
}

/** The open job's links, or its tests. */
export async function testsOfJob(statusCode: string): Promise<Test[]> {
  const job = getLocalStore('inspectionID')
  return (await readAll('test')).filter((test) => Number(test.inspectionID) === job && test.statusCode === statusCode)
}

/** The assets of the open job, in the order of their list. */
export async function returnObsAssetList(): Promise<Choice[]> {
  const links = await testsOfJob(testStatus.link)
  if (links.length === 0) return []
  const names = new Map((await companyAssets()).map(({ assetID, assetName }) => [assetID, assetName]))
  return links
    .map((link) => ({ ...link, assetName: plain(names.get(link.assetID)) }))
    .sort(sort_by_two('displayOrder', 'assetName', false, parseIntWithNull, parseLowerCase))
    .map(({ assetID, assetName }) => [assetID ?? '', assetName])
}

export const returnObsTestList = async (assetID: string): Promise<Choice[]> =>
  (await testsOfJob(testStatus.open))
    .filter((test) => test.assetID === assetID)
    .map(({ testID, testName }): Choice => [testID ?? '', plain(testName)])
    .sort(byText)
