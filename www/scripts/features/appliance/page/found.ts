/** Appliances of the client to choose from. A click on one is an event of the search. */
import { clientSites } from '#assets'
import { html, setMarkup, stored } from '#base'
import { modalIDs } from '#config'
import type { Asset } from '#records'
import { openDialog } from '#shell'
import { placeOf } from '#tables'
import { phrases } from '#texts'

export function showFound(appliances: readonly Asset[], reason?: string): void {
  const output = document.getElementById('PATsearchOutput')
  const entries = appliances.map((appliance) => {
    const { assetID, assetNo, assetName } = appliance
    const place = placeOf(appliance, clientSites())
    return html`<li id="${assetID}" class="pat-search-option"><a href="#">${stored(assetNo)}${assetName && html` (${stored(assetName)})`}${place && html` <small>${stored(place)}</small>`}</a></li>`
  })
  if (output)
    setMarkup(
      output,
      entries.length > 0
        ? html`${reason && html`<p>${reason}</p>`}<ul class="suggestions">${entries}</ul>`
        : html`<p>${phrases.PATNoneFound}</p>`,
    )
}

/** Nobody but the user can tell which of the appliances with one number stands before him. */
export const askWhich = (appliances: readonly Asset[]): Promise<void> =>
  openDialog(modalIDs.PATAssetDescriptionSrch, {
    titleTextSubs: [phrases.PATSelectAsset],
    callback: () => showFound(appliances, phrases.PATNumberShared),
  })
