/*
 * Picks the texts of the job file manager out of phrases by destructuring, so each exported name
 * is also the phrase key and both have to be renamed together. The values are those of the
 * language loaded when this module is first evaluated.
 */
import { phrases } from '../dictionary.ts'

/** The manager of the job files on this device */
export const {
  cordovaFileSection,
  cordovaFileSectionLabel,
  cordovaAppFileOpenJobAlertNotSynced,
  cordovaAppFileListCurrentOpenJob,
  cordovaFileListNone,
  cordovaTotalFileSize,
  cordovaFileSizeUnitMB,
  cordovaFileSizeUnitKB,
  cordovaSendAllToCloud,
  cordovaFilesDelete,
  cordovaFilesDeleteConfirmTitle,
  cordovaFilesDeleteConfirm,
  cordovaFileDeleteNoneSelectedError,
  cordovaFileDeleteFileDoesNotExistErr,
  cordovaFileDeleteError,
  cordovaFileDeleteSuccess,
  cordovaFilesDeleteError1,
  cordovaFilesDeleteError2,
  cordovaFileUploadStarted,
  cordovaAllFilesUploadedToCloud,
  cordovaAppAllFilesUploadFail,
  cordovaViewFileModal1,
  cordovaViewFileModal2Emailfile,
  cordovaAppFileCannotOpenEmailClient,
  cordovaAppFileOpenJobWarn,
  cordovaAppFileOpenJobError,
  cordovaAppFileListCannotOpenInspection3,
  cordovaAppFileListCannotOpenInspection,
  cordovaAppFileListCannotOpenInspection2,
} = phrases

/**
 * The headings have no names of their own here, only positions, so their order has to match the
 * order of the table's columns.
 */
export const cordovaFileListTableHeaders = [
  phrases.cordovaFileListTableHeaders_1,
  phrases.cordovaFileListTableHeaders_2,
  phrases.cordovaFileListTableHeaders_3,
  phrases.cordovaFileListTableHeaders_4,
  phrases.cordovaFileListTableHeaders_5,
  phrases.cordovaFileListTableHeaders_6,
]
