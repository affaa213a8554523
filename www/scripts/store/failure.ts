import { phrases } from '../texts/index.ts'
import { asks } from './asks.ts'

/** Why a read or a deletion has no answer, with what the caller may want to go on with. */
export class StoreFailure extends Error {
  readonly sStore: string
  readonly data: unknown
  readonly searchValue: unknown

  constructor(sStore: string, more: { data?: unknown; searchValue?: unknown; cause?: unknown } = {}) {
    super(`The store "${sStore}" gave no answer`, { cause: more.cause })
    this.sStore = sStore
    this.data = more.data ?? null
    this.searchValue = more.searchValue
  }
}

/** A change that the device did not keep. The user has been told; what he typed must stay on the screen. */
export class NotSaved extends Error {
  constructor(sStore: string, cause?: unknown) {
    super(`Not saved in the store "${sStore}"`, { cause })
  }
}

const noSpace = (cause: unknown): boolean => cause instanceof DOMException && cause.name === 'QuotaExceededError'

export function tellNotSaved(sStore: string, cause?: unknown): NotSaved {
  if (asks.displayAlertMessage.answered)
    asks.displayAlertMessage({ sMessage: noSpace(cause) ? phrases.DeviceStorageFull : phrases.DeviceStorageClosed })
  return new NotSaved(sStore, cause)
}
