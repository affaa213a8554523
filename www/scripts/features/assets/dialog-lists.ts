/** The lists of the asset dialogs: each choice decides what the list below it offers. */
import { decodeHTML } from '#base'
import { InsertItemsToDll } from '#forms'
import { returnAssetAreaList, returnAssetListLocal, returnAssetPositionList, returnAssetSiteList } from './choices.ts'
import { readOpenJob } from './client.ts'

const control = (name: string) =>
  document.getElementById(`${name}-focus`) as HTMLInputElement | HTMLSelectElement | null
const isTicked = (id: string): boolean => document.querySelector(`#${id}:checked`) !== null
const show = (element: Element | null | undefined, shown: boolean) => element?.classList.toggle('hide', !shown)

export const typed = (name: string): string => control(name)?.value.trim() ?? ''

/** The lists that have an entry for a value of the user's own, and a field for it. */
type ListName = 'assetType' | 'assetloc1' | 'assetloc2' | 'assetloc3'

const isOther = (name: ListName): boolean => Boolean(control(name)?.querySelector('.otherDF:checked'))

/** Only what the user sees counts: not a text or a choice that a later choice has put out of sight. */
export function chosen(name: ListName): string {
  if (control(name)?.closest('.hide')) return ''
  return typed(isOther(name) ? `${name}-other` : name)
}

function showRows(): void {
  show(document.getElementById('assetLoc2-row'), typed('assetloc1') !== '')
  show(document.getElementById('assetLoc3-row'), typed('assetloc1') !== '' && typed('assetloc2') !== '')
  for (const name of ['assetType', 'assetloc1', 'assetloc2', 'assetloc3'] as const)
    show(control(`${name}-other`)?.closest('.control-group'), isOther(name))
}

/** A choice that the new entries still hold stays. */
function refill(name: string, choices: Parameters<typeof InsertItemsToDll>[0]): void {
  const list = control(name)
  const before = list?.value
  InsertItemsToDll(choices, `${name}-focus`)
  if (list && choices.some(([value]) => value === before)) list.value = before as string
}

/** Site, area and position, from the top: a level that loses its choice changes those below it. */
async function fillPlaces(): Promise<void> {
  const owner = typed('assetOwner')
  refill('assetloc1', await returnAssetSiteList(owner))
  refill('assetloc2', await returnAssetAreaList(owner, chosen('assetloc1')))
  refill('assetloc3', await returnAssetPositionList(owner, chosen('assetloc1'), chosen('assetloc2')))
  showRows()
}

export const choosesExisting = (): boolean => isTicked('rad-chooseAsset')

export async function fillAssetChooser(): Promise<void> {
  show(document.getElementById('assetsList'), choosesExisting())
  show(document.getElementById('assetDetails'), !choosesExisting())
  if (choosesExisting()) refill('assetsddl', await returnAssetListLocal(typed('assetOwner'), isTicked('chkShowAll')))
}

export async function onListChanged(list: HTMLElement): Promise<void> {
  const name = list.id.replace('-focus', '') as ListName
  showRows()
  if (isOther(name)) control(`${name}-other`)?.focus()
  await fillPlaces()
}

export const onOwnerChanged = (): Promise<unknown> => Promise.all([fillPlaces(), fillAssetChooser()])

/** As a rule the assets of a job belong to its client. */
export async function GetOwnerForNewAsset(): Promise<void> {
  const job = await readOpenJob()
  const owner = control('assetOwner')
  if (owner) owner.value ||= decodeHTML(String(job?.clientName ?? ''))
  await onOwnerChanged()
}
