/** Pictures and files on their way to the cloud. */
export const uploads = {
  UploadingFile: 'Uploading file',
  UploadImageStarting: 'Upload image starting',
  UploadThumbnailStarting: 'Upload thumbnail starting',
  MegabytesUploaded: '{0} MB uploaded',
  UploadCompleteSaving: 'Upload complete. Saving file ....',
  UploadRefused: 'The file has not been uploaded. {0}',
  UploadHasNoRecord: 'The record that this file belongs to is no longer on this device, so nothing has been changed.',
  UploadNeedsSync:
    'Your latest changes could not be sent to the cloud first, so nothing has been changed. Please try again.',
  RotationFailed: 'The picture could not be turned. Please try again.',
  ActionDeleteAnImage: 'delete an image',
  ActionRotateAnImage: 'rotate an image',

  ImportTitle: 'Import',
  UploadToCloudComplete: 'Upload to cloud complete',
  ContactsProcessed: '{0} contacts processed',
  ContactsAdded: '{0} contacts added',
  ContactsUpdated: '{0} contacts updated',
  ContactsUnchanged: '{0} contacts unchanged',
  ErrorsUploadingContacts: '{0} errors uploading contacts:',
  ContactSyncInProgress: 'Sync to your device in progress ...',
  ContactChangesSynced: 'Contact changes synced ... Setting up data stores',
  ContactImportComplete: 'Import complete and synced to your device',
  ContactSyncFailed: 'Contact sync failed',
  ContactImportFailed: 'Contact import failed: {0}',
}
