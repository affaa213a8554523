import { phrases } from '../dictionary.ts'

export const {
  csConnected,
  csConnecting,
  csContinuityFaultRecorded,
  csDataReceivedFromKZR,
  csDataTransferError,
  csHigherValueSaved,
  csLowerValueNotSaved,
  csReceived,
  csResultNotSaved,
  csSaved,
  csTestResultCannotB,
} = phrases
