/** The link to the ZYQU7W low-resistance ohmmeter. */
import { KZRBLEMainServiceID, testCharacteristics, testService } from '#config'
import { closeEmptyModal, playSuccessSound, setPageLoaded, setStatus } from '#shell'
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { phrases } from '#texts'
import { uploadHVtestFiles } from '#uploads'
import { endAttempt } from '../link/app.ts'
import { linkOf } from '../link/connection.ts'
import type { Family } from '../link/families.ts'
import { bluetoothLowEnergy } from '../link/low-energy.ts'
import { traceLink } from '../link/trace.ts'
import { linkWords } from '../link/words.ts'
import { endOfData, onDataZYQU7W } from './data.ts'
import { showLink } from './status.ts'

const named = (news: string): string => `ZYQU7w ${news}`

function onConnectZYQU7W(): void {
  Object.assign(bluetoothLowEnergy, { letGoZYQU7W })
  setPageLoaded()
  setStatus(named(phrases.TIDeviceConnecionSuccess), 2000)
  playSuccessSound()
  showLink('connected')
  void closeEmptyModal()
}

async function onLoseConnectionZYQU7W(id: string): Promise<void> {
  traceLink('Link lost', { id })
  setPageLoaded()
  setStatus(named(phrases.TIDeviceStatusDisconnected), 2000)
  zyqu7w.forget(id)
  await endOfData()
  await uploadHVtestFiles()
}

async function letGoZYQU7W(): Promise<void> {
  const id = getLocalStore('macZYQU7W') ?? ''
  endAttempt(zyqu7w)
  await linkOf(id)?.disconnect()
  await onLoseConnectionZYQU7W(id)
}

export const zyqu7w: Family = {
  fits: (name) => name.toUpperCase().includes('ZYQU7W'),
  advertised: KZRBLEMainServiceID,
  prefix: 'ZYQU7W',
  service: testService,
  channels: () => [{ characteristic: testCharacteristics[0] ?? '', received: onDataZYQU7W }],
  isComplete: (open) => open > 0,
  warmUp: () => 0,
  texts: () => linkWords('ZYQU7w'),
  expectedKey: 'ZYQU7WTempMacID',
  linkedKey: 'macZYQU7W',
  keep({ id, name }) {
    void setStore('macZYQU7W', id)
    void setStore('ZYQU7WdeviceName', name.replaceAll(/\s/g, ''))
    void setStore('NEW_TEST_INSTRUMENT_JOBS', [])
  },
  linked: onConnectZYQU7W,
  forget(id) {
    if (getLocalStore('macZYQU7W') === id) removeLocalStore('macZYQU7W')
  },
  lost: (id) => void onLoseConnectionZYQU7W(id),
}
