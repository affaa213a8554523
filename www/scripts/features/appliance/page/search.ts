/** The dialog in which an appliance of the client is looked for. */
import { decodeHTML, html, setMarkup, sort_by, stored } from '#base'
import { modalIDs } from '#config'
import { perform } from '#forms'
import { closeEmptyModal, openDialog } from '#shell'
import { phrases } from '#texts'
import { clientAppliances } from './appliances.ts'
import { openAppliance } from './number.ts'
import { isTestPage, openNow } from './open.ts'

const searchBox = (): HTMLInputElement | null => document.querySelector('#matching-PAT-focus')

export async function fillPATsearchModal(): Promise<void> {
  const appliances = await clientAppliances()
  const wanted = searchBox()?.value.trim().toLowerCase() ?? ''
  const entries = appliances
    .filter(({ assetNo }) => decodeHTML(assetNo).toLowerCase().includes(wanted))
    .sort(sort_by('assetNo', false))
    .map(
      ({ assetID, assetNo, assetName }) =>
        html`<li id="${assetID}" class="pat-search-option"><a href="#">${stored(assetNo)}${assetName && html` (${stored(assetName)})`}</a></li>`,
    )
  const output = document.getElementById('PATsearchOutput')
  if (output)
    setMarkup(
      output,
      entries.length > 0 ? html`<ul class="suggestions">${entries}</ul>` : html`<p>${phrases.PATNoneFound}</p>`,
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
