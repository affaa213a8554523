import { displayAlertMessage, playErrorSound, setPageLoaded, setStatus } from '#shell'
import { bluetoothConstantsText, KZRBLEconstants as texts } from '#texts'
import type { Fault } from './engine.ts'
import type { Family } from './families.ts'
import { bluetoothLowEnergy } from './low-energy.ts'

/** What any tester can meet; the rest depends on its family. */
const general = (): Partial<Record<Fault, string>> => ({
  off: texts.noBTerror,
  refused: bluetoothConstantsText.BluetoothPermissionError,
  absent: texts.KZRW3browserNotSupported,
})

export const onError = (reason: unknown): void => setStatus(`There was an error ${reason}`, 2000)

/** Why a tester does not come, and what its user can do. He waits for it, or is at work while it is sought. */
export function tellTrouble(family: Family, fault: Fault, isSought = false): void {
  const { error, faults } = family.texts()
  void playErrorSound()
  const own = fault === 'narrow' || fault === 'incomplete' ? faults[fault] : faults.failed
  const text = general()[fault] ?? own
  if (isSought) bluetoothLowEnergy.output(error, text)
  else displayAlertMessage({ sTitleSpn: error, sMessage: text })
  setPageLoaded()
}
