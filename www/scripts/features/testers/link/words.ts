import { phrases } from '#texts'
import type { Family } from './families.ts'

/** What the user reads while an instrument is linked that needs no words of its own. */
export function linkWords(instrument: string): ReturnType<Family['texts']> {
  const named = (news: string): string => `${instrument} ${news}`
  return {
    connecting: named(phrases.TIDeviceStatusConnecting),
    found: named(phrases.TIDeviceFound),
    foundAgain: named(phrases.TIDeviceFound),
    waking: named(phrases.TIDeviceStatusConnecting),
    error: named(phrases.TIDeviceStatusError),
    faults: {
      failed: phrases.TIDeviceConnectionError,
      narrow: phrases.TIDeviceConnectionMTUError,
      incomplete: phrases.TIDeviceConnectionError,
    },
  }
}
