/** Questions before something is changed, deleted or replaced. {0} ... are filled by the asker. */
export const questions = {
  csDeleteConfirmTitle: 'Confirm delete',
  csReplaceConfirmTitle: 'Confirm replacement',
  csSaveConfirmTitle: 'Confirm save',
  csUpdateConfirmTitle: 'Confirm update',
  csNotSavedConfirmTitle: 'Cannot save while offline',
  csDuplicateConfirmTitle: 'Confirm duplicate name',
  csDuplicateArchiveTitle: 'Confirm archive',
  csSettingConfirmTitle: 'Confirm setting',
  csChangeConfirmTitle: 'Confirm change',
  csResetConfirmTitle: 'Confirm reset',
  csOpenJobConfirmTitle: 'Confirm open job',
  csDeleteContactConfirmTitle: 'Confirm',
  csConnectionExpiredConfirmTitle: 'Connection expired',
  csSignaturesConfirmTitle: 'Add signatures',
  csAreYouSureConfirmTitle: 'Are you sure?',

  csCopyResultsConfirm: 'Confirm copy results',
  csCopyResultsMsg:
    'By selecting OK you accept responsibility for checking that the copied test results are correct for each circuit.',
  csDeleteConfirm: 'Do you want to delete {0} "{1}"?',
  csDeleteConfirmGeneral: 'Do you want to delete this {0}?',
  csDeleteConfirmboard: 'Do you want to delete {0} "{1}" on board "{2}"?',
  csDeleteConfirmboardSolar: 'Do you want to delete {0} "{1}" on unit "{2}"?',
  csDeleteConfirmFrom: 'Do you want to delete {0} "{1}" from this {2}?',
  csDeleteConfirmInUse: 'This {0} is used by {1}. Do you want to delete it anyway?',
  csConfirmDuplicate: "You already have {0} '{1}'. Do you want to create another {2}?",
  csConfirmDuplicateMultiple: 'You already have {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Do you want to set the insulation resistance of the existing circuits on this board to this value? Only readings that are empty or still hold the previous value of this field will change.',
  csConfirmChange: 'Do you want to change the {0}?',
  csConfirmUpdate: 'Do you want to update {0} in the {1}?',
  csConfirmUpdateNoName: 'Do you want to update the {1}?',
  ChoiceHasOwnChecklist:
    'Another choice has a checklist of its own, and not all answers given so far go over to it. Do you want to change the choice?',
  csConfirmReset: 'Do you want to reset the {0} details to the {1} values for {2}?',
  csConfirmUnset: 'Do you want to remove all {0} for {1}?',
  csConfirmChangeOutcome: 'Changing the {0} removes the current {1}. Do you want to change the {0}?',
  csConfirmRCDChange:
    'The RCD of this circuit is an RCBO, but the standard of its protective device is not that of an RCBO. Do you want to remove the RCD from the circuit?',
  csConfirmVersionLoad: 'A new version of Orvanta is available. Do you want to load it now?',
  csConfirmSignatures: 'Do you want to add signatures to this report?',
  csConfirmSetDefaults:
    'You are setting the defaults for {0}. By selecting OK you confirm that you have verified every item. Results that differ from the defaults will be changed.',
  csConfirmOverWriteResults:
    'Do you want to use this {0}? The test results of this {1} will be overwritten with those of the {0}.',
  csConfirmMoveToArchive:
    'Only a user with the Account Manager role can restore a job from the archive. Do you want to archive this job?',
  csValues: 'values',
  csUnsetsoIT: 'the schedule of inspections',
  csUnsetlighting: 'the emergency lighting system',
  csUnsetFire: 'the fire alarm system',
  csConfirmDeleteContacts:
    '<p>You can remove the contacts from this device when you log out. They are downloaded again at your next login, so until then they are not available offline.</p><p>Do you want to remove them now?</p>',
  csConfirmDeleteUser: 'Do you want to delete this user?',
  csConfirmEditUsr: "Changing a user's name changes it on all of their reports. Do you want to change the name?",
  csConfirmEditUsrEmail:
    "Changing a user's email address also changes their user name: they will log in with the new address. Do you want to change it?",
  csConfirmEditAccountHolderDetails: "Do you want to update the account owner's details?",
  csConfirmEditAccountHolderTelDetails: "Do you want to update the account holder's telephone number?",
  csConfirmEditAccountHolderEmail: "Do you want to update the account holder's email address?",
  csConfirmObservation: 'observation',
  csConfirmDupContactAdd1: 'Address:',
  csConfirmDupContactTT: 'Trading title:',
  csConfirmDupContactName: 'Contact name:',
  csConfirmArchiveTI: 'Do you want to archive this test instrument instead?',
  csConfirmDupContact: 'a contact or contacts with the following',
  csConfirmDupContact2: '<p>Do you still want to add this contact?</p>',
  csConfirmToggleGrouping: 'Do you want to turn {0} grouping off? Every user will then see every {0} of your company.',
  csConfirmLoseiOSData:
    'The changes that have not been sent to the cloud will be lost. Do you want to continue without a copy?',
}
