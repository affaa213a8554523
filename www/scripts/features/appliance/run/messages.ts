/** What the user reads before, during and after each test of the RQM330. */
import type { PhraseKey } from '#texts'

interface Messages {
  ready: PhraseKey
  running: PhraseKey
  failed: PhraseKey
  /** Why it has failed, when the tester has found a short circuit. */
  shorted: PhraseKey
  /** Its end is in the user's hands, so no seconds are counted down. */
  isOpenEnded?: true
}

const usual: Messages = {
  ready: 'PATPressGo',
  running: 'PATTestRunning',
  failed: 'PATTestFailed',
  shorted: 'PATShortCircuit',
}

const own: Readonly<Record<string, Partial<Messages>>> = {
  Yr: { ready: 'PATConnectProbe', running: 'PATBondTestRunning' },
  Ya: {
    running: 'PATApplianceOn',
    failed: 'PATApplianceShouldBeOn',
    shorted: 'PATApplianceShortCircuit',
    isOpenEnded: true,
  },
  YM: { ready: 'PATPowerUpWarning' },
  Yl: { failed: 'PATShortCircuitWarning' },
  YG: { running: 'PATPressTest', isOpenEnded: true },
}

/** The test before may have tripped the RCD: it must let the voltage through again. */
const ofRCD: Readonly<Record<string, Partial<Messages>>> = { YM: { running: 'PATPressReset' } }

export const messagesOf = (code = '', assetClass = ''): Messages => ({
  ...usual,
  ...own[code],
  ...(assetClass.startsWith('RCD') && ofRCD[code]),
})
