/** Asking for a report, and what can stand in its way. */
export const reports = {
  ShowOptions: 'Show Options',
  JobHasNoReport: 'This type of job has no report.',
  ReportNotSent:
    'The report was not created, because some of your changes have not reached the cloud. They are safe on this device. Check your connection, then try again.',
  OpenJobBeforeReport:
    'This device holds changes to this job that have not reached the cloud yet. Open the job to send them, then preview its report from there.',
  NoBoardToPrint: 'There is no board to print. A board is printed once its ‘Supply to board’ details are filled in.',
  NoSupplyToPrint: 'There is no supply to print. Add one under Supply and Earthing.',
  NoPDFInPage:
    'This browser does not support viewing an in-page PDF. Please click reports button at top of page to download a report.',
  RightClickOnPDF: 'Right click on PDF to save or print',
  ReportIncomplete: 'This report is incomplete. Do not issue it: close this message and create it again.',
  ViewIncompleteReport: 'View incomplete report',
  PrintTestGroups: 'Preview list of test groups',

  // The certificate that the device makes
  PrintFromDevice: 'Print from this device',
  PrintFromDeviceHint: 'Needs no connection: a plain certificate to sign by hand.',
  MadeOnDevice: 'Made on {0} from the records on the inspector’s device.',
  CertificateItem: 'Item',
  NoCertificate: 'There is no certificate to show',
  OpenJobForCertificate: 'Open the job, go to Preview Report and select ‘Print from this device’.',
  JobNotWholeOnDevice:
    'Not all of this job could be read on this device. Open it while you are online, then try again.',
}
