import { BeaconId, BeaconIdIOS, beaconScript } from '#config'
import { getAppShellPlatform } from '#platform'
import { getLocalStore } from '#store'
import { beaconText, helpScoutSearchTerms } from '#texts'

/** The help desk of an outside service: articles, chat and a contact form. It learns nothing about the user. */
type Widget = ((method: string, options?: unknown, data?: unknown) => void) & {
  readyQueue?: { method: string; options: unknown; data: unknown }[]
}

declare global {
  interface Window {
    Beacon?: Widget
  }
}

const widgetID = (): string => (getAppShellPlatform() === 'ios' ? BeaconIdIOS : BeaconId)

/** The build may name no help desk. */
export const hasHelpDesk = (): boolean => beaconScript !== '' && widgetID() !== ''

/** Not on pages where it would be in the way. */
const isOffered = (): boolean => hasHelpDesk() && /\/users\/main|\/userAdmin\/companyAdmin/.test(location.pathname)

/** Calls made before the service's script has arrived are kept in order. */
function load(): Widget {
  if (window.Beacon) return window.Beacon
  const queued: Widget = (method, options, data) => void queued.readyQueue?.push({ method, options, data })
  queued.readyQueue = []
  window.Beacon = queued
  document.head.append(Object.assign(document.createElement('script'), { src: beaconScript, async: true }))
  return queued
}

/** Distance from the window's lower edge in px: the widget stands above the menu bar. */
function checkHelpBeaconVerticalOffset(): number {
  const menu = document.querySelector<HTMLElement>('.menu')
  return menu ? menu.offsetHeight + 10 : 40
}

export function initHelpBeacon(): void {
  if (!isOffered()) return
  const widget = load()
  const verticalOffset = checkHelpBeaconVerticalOffset()
  widget('init', widgetID())
  widget('config', {
    docsEnabled: true,
    messagingEnabled: true,
    mode: 'selfService',
    display: { style: 'icon', iconImage: 'question', verticalOffset, horizontalOffset: 20 },
    messaging: { chatEnabled: true, contactForm: { customFieldsEnabled: false, showName: true } },
    labels: beaconText,
  })
  widget('on', 'open', tailorHelpscoutSupportArticleToPage)
}

/** On a redraw an open panel would cover another page than the one that it was opened on. */
export function closeHelpBeacon(): void {
  if (isOffered()) window.Beacon?.('close')
}

export function destroyHelpBeacon(): void {
  if (isOffered()) window.Beacon?.('destroy')
}

/** The appliance-test page has blocks 14 and 113 of its own, which stand 1000 higher in the list of terms. */
export function searchTerm(block: number | null, path: string): string | undefined {
  const wanted = path.includes('PAT') && (block === 14 || block === 113) ? block + 1000 : block
  return helpScoutSearchTerms.find(({ blockID }) => blockID === wanted)?.searchTerm
}

function tailorHelpscoutSupportArticleToPage(): void {
  const term = searchTerm(getLocalStore('currentBlock'), location.pathname)
  if (term) window.Beacon?.('search', term)
}
