import type { MasterTestInstrument } from '#records'

/** Testers send longer numbers than the register holds. */
const lastOf = (serial: string | null): string => (serial ?? '').slice(-9)

export const hasSerial = ({ tiserialNo }: MasterTestInstrument, serial: string): boolean =>
  serial !== '' && lastOf(tiserialNo) === lastOf(serial)
