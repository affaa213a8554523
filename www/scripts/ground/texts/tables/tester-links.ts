/*
 * Short messages about the link to a tester and about which received values were saved.
 */
import { phrases } from '../dictionary.ts'

export const {
  csConnected,
  csConnecting,
  csContinuityFaultRecorded,
  csDataReceivedFromKZR,
  csDataTransferError,
  csHigherValueNotSaved,
  csHigherValueSaved,
  csLowerValueNotSaved,
  csLowerValueSaved,
  csReceived,
  csResultNotSaved,
  csSaved,
  csTestResultCannotB,
} = phrases
