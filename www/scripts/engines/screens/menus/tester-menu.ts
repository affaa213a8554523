import { html, type Markup } from '#base'
import { getLocalStore, setStore } from '#store'
import { KZRBLEconstantsLookup } from '#texts'

/** Modes of the multifunction tester that have a place in the list; its third mode is set on the tester. */
const places = ['autotag', 'output']

/** The user's first look at the list chooses its first mode. */
export function generateListOfKZR5300Options(): Markup {
  if (!getLocalStore('KZR5300mode')) setStore('KZR5300mode', places[0])
  const current = places.indexOf(getLocalStore('KZR5300mode') ?? '')
  return html`${KZRBLEconstantsLookup.KZR5300modesDDLmodes.map(
    (mode, place) =>
      html`<li><a href="#" id="KZRmodeType*${place}" class="kzr5300-mode-types ${place === current && 'active-KZR'}">${mode}</a></li>`,
  )}`
}

/** Shows whether the tester is connected; the instrument links keep it up to date. */
export const testerMenu = (): Markup =>
  html`<li class="dropdown"><a href="#" class="dropdown-toggle fillKZRDDL kzr-btn-set" aria-haspopup="true" aria-expanded="false">KZR5300</a><ul class="dropdown-menu">${generateListOfKZR5300Options()}</ul></li>`
