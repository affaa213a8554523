/** How the test page shows the link to the appliance tester. */
import { byId, showById } from '#base'
import { phrases } from '#texts'
import { asks } from '../asks.ts'

/** `ready`: the tester has accepted remote control. */
type TesterState = 'none' | 'linked' | 'ready'

let current: TesterState = 'none'

/** After each filling of the page, too: its buttons may be new. */
export function showTesterState(state = current): void {
  current = state
  const button = byId('connectPATbt2')
  showById('connectPATbt2', asks.ConnectToRQM330.answered)
  button?.classList.toggle('connectPATbtGREEN', state === 'ready')
  button?.classList.toggle('connectPATbtRED', state !== 'ready')
  button?.setAttribute('title', state === 'none' ? phrases.ConnectTheRQM330 : phrases.PATDisconnectTheRQM330)
  showById('btnPATTestModal', state === 'ready')
}
