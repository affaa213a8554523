import { regionConst } from '#config'
import { getLocalStore } from '#store'

/** The United Kingdom has one language, so its users need no button for it. */
export function CheckShowLangButton(): void {
  const region = getLocalStore('regionID')
  if (region && Number(region) !== regionConst.UK) return
  for (const button of document.querySelectorAll('.btnChangeLang')) button.classList.add('hide')
}
