import { playErrorSound, setPageLoaded, setStatus } from '#shell'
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

/** The user waits for a tester: he learns why it does not come, and what he can do. */
export function tellTrouble(family: Family, fault: Fault): void {
  const { error, faults } = family.texts()
  setPageLoaded()
  void playErrorSound()
  const own = fault === 'narrow' || fault === 'incomplete' ? faults[fault] : faults.failed
  void bluetoothLowEnergy.output(error, general()[fault] ?? own)
}
