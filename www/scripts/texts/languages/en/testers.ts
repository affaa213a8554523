import { supportLink } from '../../support.ts'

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

  BluetoothPermissionError:
    'You must have <strong>location</strong> and/or <strong>nearby sharing</strong> turned on in your Android settings, in order to connect to a KZR.',
  KZR5300troubleshooting8: `5. If you are still experiencing problems, please write to our software support: ${supportLink}`,
  KZR5300resultsOutputResultsNotToStore:
    'The following results are <strong class="text-error">not stored</strong> in Orvanta:',
  KZR5300TestTypeTemperature: 'Temperature',
  KZRW3visitLogHistory:
    'To search earlier results, go to the <a href="#" class="goto-test-instrument-log-history">test instrument log history</a>.',
  KZR: 'KZR',
  deleteall: 'Delete all',
  getdata: 'Get data from a tester',
  Findingdevices: 'Looking for test instruments...',

  TIDeviceConnectionScanning: 'Looking for the test instrument...',
  TIDeviceFound: 'found',
  TIDeviceStatusConnecting: 'Connecting...',
  TIDeviceConnecionSuccess: 'Connected',
  TIDeviceConnecionReady: 'Ready to receive data',
  TIDeviceStatusDisconnected: 'Disconnected',
  TIDeviceStatusError: 'Test instrument error',
  TIDeviceConnectionError:
    'The connection to the test instrument failed. Check that it is switched on and in range, then connect again.',
  TIDeviceConnectionMTUError:
    'The connection to the test instrument could not be set up. Switch the instrument off and on, then connect again.',
  PATMTUError: 'The connection to the RQM330 could not be set up. Switch the tester off and on, then connect again.',
  TIDeviceConnectToBLE: 'Connect to a test instrument',
  TIDeviceConnectToBLEonlyBrowser: 'only for instruments with Bluetooth Low Energy',
  TIDeviceConnectionDeviceFound1: 'Test instrument found',
  TIDeviceConnectionDeviceFound2: 'You have chosen the device',
  TIDeviceConnectionWhich: '. Which test instrument is it?',
  TIDeviceErrorGeneral: 'The transfer has stopped. Connect to the test instrument again and repeat it.',
  TIDeviceConnectionDataFailReceive:
    'The data could not be received. Connect to the test instrument again and repeat the transfer.',
  TIDeviceConnectionDataCorrupt: 'Some of the data was damaged on the way. Repeat the transfer.',
  TIDeviceConnectionDataMissing: 'Some of the data is missing. Repeat the transfer.',
  TIDeviceConnDataNotBeingReceived:
    'No data is being received. Check that the test instrument is in range and sending.',
  TIDeviceZYQU7WimportFile: 'Import results from a file',
  TIDeviceimportFileInvalid: 'This file does not hold ZYQU7W results. Choose a file that the instrument has saved.',
  TIDeviceimportFileIssue: 'The file {0} could not be read',
  TIDeviceimportFilesIssue: 'Files that could not be read',
  TIDeviceimportFilesReceived: 'Files received',
  TIDeviceimportFileReceived: 'File received',
  TIDeviceimportFileResultsReceived: 'Results received from',
  TIDeviceimportFileNoMoreReceived: 'All files have been received.',
  TIDeviceTestAlreadyAdded: 'already added to a test',
  TIDeviceResultEndSuccess: 'All results have been received.',
  TIDeviceResultsComplete: 'All results have been received.',

  // The three words are joined to the next one without a blank.
  TIDeviceResultFwd: 'Forward ',
  TIDeviceResultRev: 'Reverse ',
  TIDeviceResultAvg: 'Average ',
  TIDeviceResultResistace: 'resistance',
  TIDeviceResultCurrent: 'current',
  TIDeviceResultVoltage: 'Voltage',
  TIDeviceResultLeakage: 'Leakage current',
  TIDeviceResultCapacitance: 'Capacitance',
  TIDeviceResultDistance: 'Distance',
  TIDeviceResultCableConst: 'Cable constant',
  TIDeviceResultTerminalsUsed: 'Terminals used',
  TIDeviceResultNoisy: 'Noisy',
  TIDeviceResultPassFail: 'Pass/fail',
  TIDeviceResultAssetID: 'Asset ID',
  TIDeviceResultFormatV: 'Results format version',
  TIDeviceResultInstFormatV: 'Instrument results format version',
  TIDeviceResultPlatFirm: 'Platform firmware',
  TIDeviceResultInstCalDate: 'Calibration date',

  Q9ConnectedTo: 'Connected to',
  Q9youcannowsend: ' You can now:',
  Q9TransmitStoredtests: 'Send stored tests',
  Q9Streamliveresults: 'Stream live results',
  Q9TestMode: 'Press OK to send single Test, OR press > then OK to send all Tests',
  Q9StreamingMode: 'Press TEST for 3 seconds to start streaming',
  USBSerialConnectionFailed: 'The USB connection failed. Unplug the cable, plug it in again and retry. ',
  WebSerialAPINotSupported:
    'This browser cannot connect to instruments over USB. Use a current version of Chrome or Edge on a computer.',
}
