/** Links to test instruments and the results that they send. */
export const testers = {
  csConnecting: 'Connecting to KZR',
  csConnected: 'Connected to KZR. Waiting for results.',
  csReceived: 'Received',
  csSaved: 'Saved',
  csHigherValueSaved: 'Higher value saved',
  csLowerValueNotSaved: 'Lower value not saved',
  csResultNotSaved: 'Result not saved: this page has no field for it',
  csTestResultCannotB:
    'None of the results can be shown on this page. Go to the page for this test and send them again.',
  csContinuityFaultRecorded: 'Absence of continuity recorded',
  csDataReceivedFromKZR: 'All data received from KZR',
  csDataTransferError: 'The data could not be transferred. Connect to the KZR again and repeat the transfer.',
}
