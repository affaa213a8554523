/** What is loaded when a user first reaches for a tester. */
import { bluetoothLowEnergy } from './link/low-energy.ts'
import { confirmAction, output } from './link/messages.ts'
import { onDataW3 } from './results/index.ts'

export function fillLinks(): void {
  Object.assign(bluetoothLowEnergy, { onDataW3, output, confirmAction })
}
