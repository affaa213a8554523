import { phrases } from '../dictionary.ts'

/** Progress of downloads, synchronisation and reports */
export const {
  csCountDownloaded,
  csCountInstalled,
  csCountOf,
  csProgressDetails,
  csProgressDownloaded,
  csProgressInstalled,
  csReportProgressSyncUploadGuid,
  csJobSynchMessage,
  csJobSynchSpinner,
  csJobTitleCloseSpn,
  csFetchButton,
  csFullyDownloaded,
  csNoJobDownloaded,
  csPartlyDownloaded,
  csReportCreate,
  csReportCreating,
  csReportFail,
  csReportOffline,
  csReportProgressCreateOutFile,
  csReportProgressPreparation,
  csReportReport,
  csReportSaving,
  csReportSectionFail,
  csReportView,
} = phrases
