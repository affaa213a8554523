import { parseUpperCase, sort_by } from '#base'
import { hasSerial } from '#instruments'
import { getLocalStore } from '#store'

/** The company's insulation tester with that serial number; of several the one whose model comes last. */
export function FindTestInstrumentforTest(SerialNumber: string): string {
  const instruments = [...(getLocalStore('masterTestInstrument') ?? [])].sort(sort_by('timodel', false, parseUpperCase))
  const match = instruments.findLast(
    (instrument) => instrument.timodel && instrument.tiinsRes && hasSerial(instrument, SerialNumber),
  )
  return match?.testInstrumentID ?? ''
}
