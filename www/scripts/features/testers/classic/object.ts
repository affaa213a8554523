import type { Taken } from './import.ts'

/** The older testers, which speak over a serial link; filled when the room is loaded. */
interface ClassicTesters {
  /**
   * Leads the user from the stored results in "intStore" to the records of the open job. Its dialog has to be open,
   * with the OK button visible.
   */
  loadintData(taken?: Taken): Promise<void>
}

export const bluetoothClassic = {} as ClassicTesters
