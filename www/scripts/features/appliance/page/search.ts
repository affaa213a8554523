/** The dialog in which an appliance of the client is looked for. */
import { decodeHTML, sort_by } from '#base'
import { modalIDs } from '#config'
import { perform } from '#forms'
import { closeEmptyModal, openDialog } from '#shell'
import { clientAppliances } from './appliances.ts'
import { showFound } from './found.ts'
import { openAppliance } from './number.ts'
import { isTestPage, openNow } from './open.ts'

const searchBox = (): HTMLInputElement | null => document.querySelector('#matching-PAT-focus')

export async function fillPATsearchModal(): Promise<void> {
  const appliances = await clientAppliances()
  const wanted = searchBox()?.value.trim().toLowerCase() ?? ''
  showFound(
    appliances
      .filter(({ assetNo }) => decodeHTML(assetNo).toLowerCase().includes(wanted))
      .sort(sort_by('assetNo', false)),
  )
}

export const openSearch = (): Promise<void> =>
  openDialog(modalIDs.PATAssetDescriptionSrch, { callback: () => void fillPATsearchModal() })

export function resetSearch(): Promise<void> {
  const box = searchBox()
  if (box) box.value = ''
  return fillPATsearchModal()
}

export async function chooseFound({ id }: Element): Promise<void> {
  await closeEmptyModal()
  if (isTestPage() && id === openNow().assetID) return
  await perform('chooseFound', async () => {
    const asset = (await clientAppliances()).find(({ assetID }) => assetID === id)
    if (asset) await openAppliance(asset)
  })
}
