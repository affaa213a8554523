import { reportReady } from '../../markup.ts'

/** What the app is doing: downloads, synchronisation and reports. */
export const progress = {
  csCountDownloaded: 'Downloaded ',
  csCountInstalled: 'Installed ',
  csCountOf: ' of ',
  csProgressDetails: 'Latest: ',
  csProgressDownloaded: ' downloaded',
  csProgressInstalled: ' installed',
  csFetchButton: 'Fetch missing data',
  csFullyDownloaded: 'Job "{0}" is fully downloaded to this device.',
  csPartlyDownloaded: 'Job "{0}" is only partly downloaded to this device.',
  csNoJobDownloaded: 'No job is downloaded to this device.',
  csJobSynchMessage: 'Saving the job to the cloud...',
  csJobSynchSpinner: 'Saving...',
  csJobTitleCloseSpn: 'Closing the job',
  AddingJob: 'Creating the job...',
  CopyingJob: 'Copying the job...',
  DeletingJob: 'Deleting the job...',

  csReportCreate: 'Your report is being created. Please wait.',
  // Continued with what is created: "Creating Board Schedules".
  csReportCreating: 'Creating',
  csReportReport: 'report',
  csReportSaving: 'Saving the report...',
  csReportFail: 'could not be created. Please try again.',
  csReportSectionFail: 'could not be created and is missing from the report.',
  csReportOffline:
    'Reports are created in the cloud. Connect to the internet, then run the report again. Your data is safe on this device.',
  csReportProgressPreparation: 'Preparing the report...',
  csReportProgressSyncUploadGuid: 'Sending your latest changes...',
  csReportProgressCreateOutFile: 'Creating the report file...',
  csReportView: reportReady('Your report is ready.', 'View report'),

  DownloadCompleteSettingUp: 'Download complete ... Setting up data stores',
  Downloaded_2: 'Downloaded',
  DownloadFailedFor: 'Download failed for',
  Downloading_2: 'downloading',
  DownloadInProgress: 'Download in progress ...',
}
