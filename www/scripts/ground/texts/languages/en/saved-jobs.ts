import { supportLink } from '../../support.ts'

/** Jobs kept in files on the device: offers to save, questions before opening, the file manager. */
export const savedJobs = {
  alertTitleCloseJobOfflineLogout: 'Data not removed',
  alertMsgCloseJobOfflineLogout:
    'You are offline and this device holds changes that have not been sent to the cloud. You will be logged out, but your data stays on this device.',

  csFileLoadAnyMessage: 'Choose the job file that you want to open.',
  JobFileNotWritten:
    'The job could not be saved as a file, so it stays open. Free some space on this device, then try again.',
  JobToSaveFirst: 'You can only go on once job "{0}" has been saved as a file.',
  JobLeftUnsent:
    'This device holds changes to job "{0}" that have not reached the cloud yet. Open the job to send them, then try again.',
  JobNotSent:
    'Some changes to job "{0}" have not reached the cloud. They are safe on this device. Check your connection, then try again.',
  KeptWhileWorkedOn: '"{0}" was deleted while somebody was changing it, so it has been restored.',
  ChangesUndone: 'Some changes to "{0}" have been undone, because you are not allowed to make them.',
  JobNotShared: 'Job "{0}" is no longer shared with your user groups. If you still need it, ask your account manager.',
  JobNotRemoved: 'The last job could not be removed from this device. Close all other Orvanta pages, then try again.',
  csOfflineJobButtonCurrent: 'On this device',
  csOfflineJobMsg:
    'You are working offline. You can carry on with the open job, create a job, or open a job that you have saved as a text file.',
  csOfflineJobMsgCordova: 'You are working offline. You can open the jobs that are saved on this device.',
  csOfflineJobTitle: 'Open a saved job',
  csOpenSavedJobMenu: 'Open job from file',
  SaveJobToFile: 'Save open job to a file',
  ClearLocalData: 'Clear this device',
  ClearLocalDataQuestion:
    'Your changes are sent to the cloud. Then all Orvanta data is removed from this device, and you log in again. Do you want to go on?',
  ClearLocalDataNotSent: 'Your changes could not be sent to the cloud, so nothing was removed. ',
  ClearLocalDataOfferFile: 'Do you want to save the open job as a file?',
  csOfflineSavedJobListHeader: 'Job "{0}" was created offline and saved in the file "{1}". ',
  csOfflineSavedJobChoice: 'Do you want to open it from that file?',
  csOfflineSavedJobDoNotOpen:
    'The data in the file "{0}" has already been sent to the cloud. Open the job "{1}" from the jobs list instead.',
  csSavedJobListHeader: 'Job "{0}" has changes in the file "{1}" that have not been sent to the cloud. ',
  csSavedJobChoice:
    'Do you want to open the local file or the cloud copy? If you open the cloud copy, the changes in the file are not included.',
  OtherFileChoice: 'The file that you have chosen does not include them. Do you want to open it anyway?',
  FileMayBeSent:
    'The changes in this file of job "{0}" were saved on {1} at {2} and may have reached the cloud since. If you open it, they replace newer values there. Do you want to open it anyway?',
  csSavedJobChoiceOffline:
    'There is a newer file for this job: "{0}". The file you have chosen was saved on {1} at {2}. Do you want to open it anyway?',

  sOKMsgChangeUserNS:
    'Job "{0}" has changes that have not been sent to the cloud. Do you want to save it as a text file before the user changes?',
  sPDMsgChangeUserNS:
    'Job "{0}" has changes that have not been sent to the cloud, and it cannot be saved as a file because it is not fully downloaded. Select OK to change user and lose these changes, or Cancel to keep them.',
  siOSMsgChangeUserNS:
    'Job "{0}" has changes that have not been sent to the cloud, and this browser cannot save files. Do you want to change user without a copy?',
  sOKMsgChangeJobNS:
    'Job "{0}" could not be saved to the cloud. Do you want to save it as a text file before you open "{1}"?',
  sPDMsgChangeJobNS:
    'Job "{0}" could not be saved to the cloud or as a file, because it is not fully downloaded. Select OK to open "{1}" and lose the unsaved changes, or Cancel to stay in this job.',
  siOSMsgChangeJobNS:
    'Job "{0}" could not be saved to the cloud, and this browser cannot save files. Do you want to open "{1}" without a copy of your changes?',
  sOKMsgCloseJobNS:
    'Job "{0}" could not be saved to the cloud. It was last changed on {1} at {2}. Do you want to save it as a text file before you close it?',
  sPDMsgCloseJobNS:
    'Job "{0}" could not be saved to the cloud or as a file, because it is not fully downloaded. Select OK to close it and lose the unsaved changes, or Cancel to keep it open.',
  siOSMsgCloseJobNS:
    'Job "{0}" could not be saved to the cloud, and this browser cannot save files. Do you want to close it without a copy of your changes?',
  sOKMsgNewJob:
    'You are working offline. Do you want to save job "{0}" as a text file before you create "{1}"? You can open the file again later.',
  sPDMsgNewJob:
    'You are working offline, and job "{0}" cannot be saved as a file because it is not fully downloaded. Select OK to create "{1}" and lose the unsaved changes, or Cancel to stay in this job.',
  siOSMsgNewJob:
    'You are working offline, and this browser cannot save files. Do you want to create "{1}" without a copy of your changes to "{0}"?',
  sOKMsgOfflineJob:
    'You are working offline. Do you want to save job "{0}" as a text file before you open another one?',
  sPDMsgOfflineJob:
    'You are working offline, and job "{0}" cannot be saved as a file because it is not fully downloaded. Select OK to open another job and lose the unsaved changes, or Cancel to stay in this job.',
  siOSMsgOfflineJob:
    'You are working offline, and this browser cannot save files. Do you want to open another job without a copy of your changes to "{0}"?',

  cordovaFileSection: 'App File Storage Management',
  cordovaFileSectionLabel: 'Inspection files on this device',
  cordovaAppFileOpenJobAlertNotSynced:
    'Note: you must open a job while online, in order to sync the job data to the cloud.',
  cordovaFileListTableHeaders_1: 'Inspection Name',
  cordovaFileListTableHeaders_2: 'File name',
  cordovaFileListTableHeaders_3: 'Size (KB)',
  cordovaFileListTableHeaders_4: 'Modified',
  cordovaFileListTableHeaders_5: 'All Data Synched to Cloud',
  cordovaFileListTableHeaders_6: 'Delete',
  cordovaAppFileListCurrentOpenJob: 'Job currently open',
  cordovaFileListNone: 'There are no inspection files on this device.',
  cordovaTotalFileSize: 'Total Space:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Backup all to cloud',
  cordovaFilesDelete: 'Delete selected',
  cordovaFilesDeleteConfirmTitle: 'Delete files confirm',
  cordovaFilesDeleteConfirm:
    'Are you sure you want to delete selected file/files? Files selected for deletion will be backed up to the cloud first.',
  cordovaFileDeleteNoneSelectedError: 'No file selected.',
  cordovaFileDeleteFileDoesNotExistErr: 'Cannot delete. The file does not exist',
  cordovaFileDeleteError: 'Error deleting file.',
  cordovaFileDeleteSuccess: 'File deleted.',
  cordovaFilesDeleteError1: 'There has been an error while deleting files from this device. Please try again.',
  cordovaFilesDeleteError2:
    'You must have internet connection in order to delete files from your device - cloud backup cannot be performed. Please check your internet connection and try again.',
  cordovaFileUploadStarted: 'File backup started.',
  cordovaAllFilesUploadedToCloud:
    'Your backup files have been copied to the cloud. Please note, you still need to open any job with data which has not been synced yet.',
  cordovaAppAllFilesUploadFail: 'You must be online to upload files to the cloud.',
  cordovaViewFileModal1: 'File name {0}',
  cordovaViewFileModal2Emailfile: 'Email a copy of this file',
  cordovaAppFileCannotOpenEmailClient: 'You do not have a suitable email client installed.',
  cordovaAppFileOpenJobWarn: 'Opening this job will close the current job, {0}. Changes will be saved to the cloud.',
  cordovaAppFileOpenJobError:
    'Cannot open new job because there has been an issue saving the current job to the cloud. Please check your internet connection and try again.',
  cordovaAppFileListCannotOpenInspection3:
    'You cannot open the job from this file because you already have this job open.',
  cordovaAppFileListCannotOpenInspection: `The data in this file has already been sent to the cloud, and there is a newer version of inspection "{0}". Open it from the jobs list. If you need help, write to ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `The data in this file has already been sent to the cloud, and there is a newer file "{0}" in storage. If you need help, write to ${supportLink}`,
}
