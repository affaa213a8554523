import { isApp } from '#platform'
import { getLocalStore } from '#store'
import { keepFormerStream } from '../insulation/capture.ts'
import { expectedTester, pursueTester } from './app.ts'
import { checkConnection } from './connection.ts'
import { areKeysHeld, isClassic, isLowEnergy } from './keys.ts'
import { showLinkState } from './state.ts'
import { onLoseConnectionW3, w3 } from './w3.ts'

/** After each set-up of a page. A document that was loaded anew has lost its links: the app takes up the tester again. */
export async function checkDeviceConnected(): Promise<void> {
  void keepFormerStream()
  if (isClassic()) showLinkState('paired')
  else if (isLowEnergy() && !checkConnection() && !(await areKeysHeld())) onLoseConnectionW3('pagereload')
  const expected = getLocalStore(w3.expectedKey)
  if (isApp() && expected && !expectedTester(w3)) void pursueTester(w3, expected)
}
