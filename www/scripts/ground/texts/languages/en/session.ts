/** Logging in and out, and changing the user of a device. */
export const session = {
  AccountNotVerified:
    'Your account is not active yet. Open the link in the e-mail that we sent you, then log in again.',
  JobsOfAnotherUser:
    'You are offline, and the jobs on this device belong to {0}. You need a connection to log in as another user.',
  JobsNotChangedYet:
    'The connection was lost before your jobs had arrived, so this device still holds the jobs of its last user. Log in again when you are online.',
  UnsentWorkOfLastUser:
    '{0} has changes on this device that have not been sent to the cloud. To send them, log in as {0}. If you go on, they are lost.',
  UnsentWorkKeep: 'Keep the changes',
  UnsentWorkLose: 'Go on without them',
  LogoutKeepsJobs:
    'The jobs that you have opened on this device stay here, and you can still open them without a connection.',
  LogoutKeepsLastJob:
    'The job that you opened last stays on this device, and you can still open it without a connection.',
  LogoutClearsDevice: 'Remove all Orvanta data from this device',
  LogoutOffline: 'You are offline. To log in again, you need a connection.',
  LogoutUnsent:
    'Some changes on this device have not reached the cloud. To send them, log in here again before somebody else does.',
  LogoutOnly: 'Log out only',
  LogoutAndClear: 'Remove data and log out',
  DatabaseNotOpen:
    'The records on this device cannot be opened. Log out and in again first. If that does not help, remove the data from the device: your jobs then come back from the cloud.',
  DatabaseLosesUnsent: 'Changes that have not been sent to the cloud will be lost for good.',
  DatabaseDeleteAnyway: 'Remove them anyway',
  PageNotFound: 'This page does not exist',
  PageNotFoundHint: 'The address may be old or mistyped. Log in to go to your jobs.',
}
