import { parseUpperCase, sort_by } from '#base'
import { getLocalStore } from '#store'

/** Testers send longer numbers than the register holds. */
const serialLength = 9

/** The company's insulation tester with that serial number; of several the one whose model comes last. */
export function FindTestInstrumentforTest(SerialNumber: string): string {
  const serial = SerialNumber.slice(-serialLength)
  const instruments = [...(getLocalStore('masterTestInstrument') ?? [])].sort(sort_by('timodel', false, parseUpperCase))
  const match = instruments.findLast(
    ({ timodel, tiinsRes, tiserialNo }) => timodel && tiinsRes && serial && tiserialNo === serial,
  )
  return match?.testInstrumentID ?? ''
}
