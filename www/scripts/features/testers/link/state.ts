/** How the pages show the link to the multifunction tester. */
import { phrases } from '#texts'

/** `paired`: an older tester, whose link is opened for each transfer. */
type LinkState = 'none' | 'connected' | 'lost' | 'paired'

const marks: Record<LinkState, string> = {
  none: '',
  connected: 'active-KZR',
  lost: 'inactive-KZR',
  paired: 'active-KZR-classic',
}

const words = (): Record<LinkState, string> => ({
  none: '',
  connected: phrases.TIDeviceConnecionSuccess,
  lost: phrases.TIDeviceStatusDisconnected,
  paired: phrases.TesterPaired,
})

let current: LinkState = 'none'
export const linkState = (): LinkState => current

const each = (selector: string): NodeListOf<HTMLElement> => document.querySelectorAll(selector)

function markCells(from: string, to: string): void {
  for (const cell of each(`td.${from}`)) cell.classList.replace(from, to)
}

/** The buttons by which a user points at the field that takes the next result: none is pressed. */
function resetPointers(mark?: 'inactive-KZR-btn'): void {
  for (const button of each('.kzr-vers')) {
    button.classList.remove('active-KZR-btn', 'inactive-KZR-btn')
    if (mark) button.classList.add(mark)
    button.ariaPressed = mark ? 'false' : null
  }
}

export function showLinkState(state: LinkState): void {
  current = state
  const word = words()[state]
  for (const button of each('.kzr-btn-set')) {
    button.classList.remove(...Object.values(marks).filter(Boolean))
    if (marks[state]) button.classList.add(marks[state])
    for (const place of button.querySelectorAll('.tester-state')) place.textContent = word
  }
  for (const element of each('.kzr-connected-btn-browser')) element.classList.toggle('hide', state !== 'connected')
  for (const element of each('.kzr-connect-btn-browser')) element.classList.toggle('hide', state === 'connected')
  if (state === 'connected') {
    markCells('inactive-KZR', 'active-KZR')
    resetPointers('inactive-KZR-btn')
  } else {
    markCells('active-KZR', 'inactive-KZR')
    resetPointers()
  }
}

export const setUIasBTdeviceConnected = (): void => showLinkState('connected')
