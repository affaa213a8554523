/** Page frame, dialogs and help. */
export const shell = {
  ChooseDate: 'Choose a date',
  SyncSent: 'All sent, {0}',
  SyncPending: 'Changes to send',
  SyncOffline: 'Offline. Changes are kept on this device',
  SyncFailed: 'Not sent yet. The next try follows by itself',
}
