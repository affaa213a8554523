/** The tester menu: the testers and the mode of the multifunction tester. */
import { html, type Markup } from '#base'
import { isApp } from '#platform'
import { getLocalStore, setStore } from '#store'
import { phrases, KZRBLEconstantsLookup as texts } from '#texts'
import { refreshDeviceList } from '../link/discover.ts'
import { linkState } from '../link/state.ts'

/** Modes that the user can choose; the third one is set on the tester. */
export const modes = ['autotag', 'output'] as const

/** Without a choice the tester's results go into the records. */
export function generateListOfKZR5300Options(): Markup {
  if (!getLocalStore('KZR5300mode')) void setStore('KZR5300mode', modes[0])
  const current = getLocalStore('KZR5300mode')
  return html`${texts.KZR5300modesDDLmodes.map(
    (name, place) =>
      html`<li><a href="#" id="KZRmodeType*${place}" class="kzr5300-mode-types ${modes[place] === current && 'active-KZR'}">${name}</a></li>`,
  )}`
}

/** In a browser the user picks a tester in the browser's own chooser. */
function chooser(): Markup {
  const isConnected = linkState() === 'connected'
  return html`<ul><li class="kzr-connect-btn-browser ${isConnected && 'hide'}"><a href="#" id="chromeBTconnect">${texts.KZRW3browserConnectToKZR}</a></li>
    <li class="kzr-connected-btn-browser ${!isConnected && 'hide'}"><a href="#" class="connect-another">${phrases.ChooseAnotherTester}</a></li></ul>`
}

const lists: Readonly<Record<string, string>> = {
  KZRbtnBrowserLarge: 'deviceList',
  KZRbtnBrowserSmall: 'deviceListMobileMenu',
}

/** Only the menu that opens has contents, as their ids may stand but once. */
export function openTesterMenu(button: HTMLElement): void {
  for (const menu of document.querySelectorAll('.tester-menu .dropdown-menu')) menu.remove()
  const menu = html`<div class="dropdown-menu">
    <div class="dropdown-menu-title">${phrases.TesterList}</div><ul id="${lists[button.id]}"></ul>${!isApp() && chooser()}
    <div class="dropdown-menu-title">${texts.KZR5300modesDDL}</div><ul>${generateListOfKZR5300Options()}</ul>
  </div>`
  button.insertAdjacentHTML('afterend', `${menu}`)
  void refreshDeviceList()
}
