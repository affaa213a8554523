/** The link to the HWN57R earth tester. */
import { modalIDs, TarvexBLEServiceID, TarvexReceiveID } from '#config'
import { openDialog, playSuccessSound, setPageLoaded, setStatus } from '#shell'
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { phrases } from '#texts'
import type { Family } from '../link/families.ts'
import { traceLink } from '../link/trace.ts'
import { linkWords } from '../link/words.ts'
import { onDataHWN, onLoseConnectionHWN } from './capture.ts'

const named = (news: string): string => `HWN ${news}`

export const hwn57r: Family = {
  fits: (name) => name.startsWith('HWN'),
  advertised: TarvexBLEServiceID,
  prefix: 'HWN',
  service: TarvexBLEServiceID,
  channels: () => [{ characteristic: TarvexReceiveID, received: onDataHWN }],
  isComplete: (open) => open > 0,
  warmUp: () => 0,
  texts: () => linkWords('HWN'),
  expectedKey: 'HWNTempMacID',
  linkedKey: 'macHWN',
  keep: ({ id }) => void setStore('macHWN', id),
  linked() {
    setPageLoaded()
    setStatus(named(phrases.TIDeviceConnecionSuccess), 2000)
    playSuccessSound()
    void openDialog(modalIDs.HWN57RModal)
  },
  forget(id) {
    if (getLocalStore('macHWN') === id) removeLocalStore('macHWN')
  },
  lost(id) {
    traceLink('Link lost', { id })
    setPageLoaded()
    hwn57r.forget(id)
    onLoseConnectionHWN()
  },
}
