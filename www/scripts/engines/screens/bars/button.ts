import { byId, html, type Markup, setMarkup } from '#base'
import { bluetoothModes } from '#config'
import { getLocalStore } from '#store'
import { buttonText } from '#texts'

/** A click finds its handler by the classes. */
export const button = (id: string, marks: string, text: string, title = ''): Markup =>
  html`<input type="button" id="${id}" class="btn ${marks}" value="${text}"${title && html` title="${title}"`}>`

type Slot = 'btnDivTop' | 'btnDivBot' | 'brdsubheaderMenu' | 'btnDivTopPrevRep'

/** The places for buttons stand in a block's title and below it. */
export function fillSlot(slot: Slot, ...buttons: (Markup | false | undefined)[]): void {
  const place = byId(slot)
  if (place) setMarkup(place, html`${buttons}`)
}

/** The older link to the multifunction tester is opened by hand, from the record that takes the results. */
export const hasClassicTester = (): boolean => getLocalStore('versionKZR') === bluetoothModes.BTmodeClasssic

export const testerButton = (id: 'kzrTop' | 'kzrBot'): Markup | false =>
  hasClassicTester() && button(id, 'connectBt', buttonText.csKZR)

export function showTesterButtons(shown: boolean): void {
  for (const control of document.querySelectorAll('.connectBt')) control.classList.toggle('hide', !shown)
}
