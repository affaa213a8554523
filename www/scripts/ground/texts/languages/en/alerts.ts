/** Alerts: what happened, and what to do next. {0} ... are filled by the caller. */
export const alerts = {
  Information: 'Information',
  ActionNeeded: 'Action needed',
  Warning: 'Warning',
  YouAreWorkingOffline: 'You are working offline',
  NoObservationDescrip: 'No observation description',
  NoScheduleItemSelect: 'No schedule item selected',
  NoOutcomeSelected: 'No outcome selected',
  OfflineSaveNotPossib: 'Cannot save offline',
  Regulation6511: 'Regulation 651.1',
  Error: 'Error',
  Conflict: 'Conflict',
  Sorry: 'Sorry',
  ServerError: 'Server error',
  Success: 'Success',
  Redirect: 'Redirect',
  PleaseLoginAgain: 'Please log in again',

  ErrorAddingLogMessag0: 'A log entry could not be written: {0}',
  BrRoutineBrStatus012:
    '<p>The service could not do this. Your work is safe on this device. Try again in a few minutes.</p><p>{0}<br />Routine: {1}<br />Status: {2}</p>',
  ThereWasAnError01: 'There was an error {0}. {1}',
  YouCanOnlyTickFourFa: 'You can tick up to four facilities. Clear one before you tick another.',
  ThisIsNotLinkedToAIn01:
    'This {0} is not linked to a {1} in the address book. Choose the {0} from the address book first.',
  ThisIsAUserFromYourCompany: 'This contact is a user of your company. Users change their own details in My Profile.',
  YouHaveChangedTheNam0:
    'You have changed the name of this {0}. Do you want to update the contact in the address book? Select No to keep the change in this job only.',
  YouCanOnlyWhenYouAre0: 'You can only {0} when you are online. Connect to the internet, then try again.',
  TheFileApisAreNotFul: 'This browser cannot read files. Use a current version of your browser, then try again.',
  CannotBeBlank0: '{0} cannot be blank.',
  YouMustEnterTextInto: 'Enter a name, a trading title or the first line of the address.',
  TheWebsiteHasNotBeen:
    'Orvanta has not been saved completely for offline use. Stay online and refresh the page before you work offline.',
  YouCannotChooseThisA01:
    'You cannot choose {1} to supply {0}, because {1} is itself supplied from {0}. Choose another supply.',
  SupplyChoiceError: 'The supply could not be changed. Please choose it again.',
  PleaseSelectAnInspec: 'This contact has no name. Choose a contact that has a name.',
  ThereWasAnErrorDelet01: 'The {0} {1} could not be deleted. Please try again.',
  ThereWasAnErrorDelet0: 'There was an error deleting {0}. Please try again.',
  YouCannotDeleteBecau01: 'You cannot delete {0}, because it is used by: {1}. Change or delete these first.',
  BSDoesNotListThisDev76714:
    'BS 7671 does not list a maximum Zs for this device. Enter the value from the data of the manufacturer.',
  TheDeviceSelectedIsA415:
    'The selected device is a residual current device. Enter its maximum Zs from Table 41.5 of BS 7671.',
  JobHasNotFullyDownlo:
    'The job is not fully downloaded, so it cannot be saved as a file. Stay online until the download is complete, then try again.',
  UnfortunatelyItIsNot:
    'This browser cannot save the job as a file. Stay online while you work, or use the Orvanta app.',
  FileNotFound: 'The file was not found. Choose it again.',
  FileIsNotReadable: 'The file cannot be read. Check that it is not open in another program, then choose it again.',
  FileReadCancelled: 'Reading the file was cancelled.',
  FieldNotGreaterThanLimit: '{0} cannot be greater than {1}.',
  YouCannotImportThisJ:
    'This job belongs to another company, so it cannot be opened here. Log in with the account that it was saved from.',
  WarningYouHaveChecke:
    'You have ticked IT. IT systems are rare and not used for the public supply in the UK. Please check the earthing system.',
  WarningYouHaveChecke_2:
    'You have ticked both TN-S and TN-C-S. A supply normally has one earthing system. Please check your choice.',
  WarningYouHaveChecke_3:
    'You have ticked TN-C. TN-C systems are rare and need special authorisation. Please check the earthing system.',
  FailedTryAgainWhenYo0: 'This could not be done: {0}<br />Please try again when you have a good internet connection.',
  YourLoginAttemptWasN: 'The user name or password is not correct. Please check both, then log in again.',
  ThereAreNoToChooseFr001: 'There are no {0} to choose from. Add one under {1} first.',
  ItHasNotBeenPossible0:
    'The job cannot be opened while you are offline. You can carry on with {0}, or open a job that you have saved as a text file.',
  YouCannotBecauseYouA0: 'You cannot {0} because you are offline. Connect to the internet, then try again.',
  ThereAreNoTestInstru: 'There are no test instruments to choose from. Add one under Test Instruments first.',
  YourLoginHasExpiredS: 'Your login has expired. Please log in again. Your data is safe on this device.',
  MustBeANumber0: '{0} must be a number.',
  MustBeADate: '{0} must be a date, such as 25/03/2026.',
  NotSavedTypedText: 'Not saved. What you typed is kept here: please try again.',
  ThereIsAnObservation:
    'There is an automatic observation for the item that you have just changed. Do you want to remove it?',
  YouHaveUncheckedTheA2:
    'You have cleared the absence of continuity box that raised an automatic observation. Do you want to remove the observation?',
  YouHaveUncheckedTheP0:
    'You have cleared the protective conductor box. The observation for this {0} is still in the list of observations.',
  ThereIsAnObservation_2:
    'There is an automatic observation for this rating. Do you want to remove it now that the rating has changed?',
  YouHaveChangedTheFai:
    'You have changed the result that failed at half the rated current. Do you want to remove its observation?',
  YouHaveChangedTheTri: 'You have changed the trip time. Do you want to remove its observation?',
  PThisFieldHasPreviou:
    '<p>The supply polarity of this board has previously raised an observation.</p><p>Do you want to remove it?</p>',
  PThisFieldHasPreviou_2:
    '<p>The polarity of this circuit has previously raised an observation.</p><p>Do you want to remove it?</p>',
  PThisFieldHasPreviou_3:
    '<p>The supply polarity of the installation has previously raised an observation.</p><p>Do you want to remove it?</p>',
  PThisFieldHasPreviou_4:
    '<p>The phase sequence of this board has previously raised an observation.</p><p>Do you want to remove it?</p>',
  PThisFieldHasPreviou_5:
    '<p>The phase sequence of the installation has previously raised an observation.</p><p>Do you want to remove it?</p>',
  PThisFieldHasPreviou_6:
    '<p>The functional test of the SPD on this board has previously raised an observation.</p><p>Do you want to remove it?</p>',
  PObservationsHaveBee:
    '<p>There are C1, C2 or FI observations that are not marked as outside the scope of the work.</p><p>A certificate for new work should not carry them. Resolve and delete these observations before you issue the certificate.</p>',
  PYouAreWorkingOfflin:
    '<p>You are working offline, and this job is not saved on this device.</p><p>Connect to the internet to open it, or open a job that is saved on this device.</p>',
  PleaseSelectA0: 'Please select a {0}.',
  ItHasNotBeenPossible: 'The RCBO could not be created. Please enter its name again.',
  AnErrorOccurredReadi: 'The file could not be read. Please choose it again.',
  WhereNoPreviousDocum:
    'Where there are no records of previous inspections, Regulation 651.1 asks you to investigate the installation before you carry out the inspection and testing.',
  PThereWasAnErrorPAll0111:
    '<p>There was an error {0}.</p><p>All changes to {1} are still saved on this device. They are sent again with the next synchronisation.</p>',
  YouAlreadyHaveAJobWi: 'You already have a job with the same name or number. Change it, then try again.',
  UploadFailed: 'The upload failed. Please try again.',
  YouMustSelectAValidF0: 'Please select a valid {0} file.',
  WithTheSameName: 'with the same name',
  TheMeasuredZsIsGreat: 'The measured Zs is greater than the maximum permitted Zs.',
  TheObservationForThe: 'The measured Zs is now within the limit. Its observation has been removed.',
  YourLoginRequestHasF:
    'You could not be logged in. Please check your internet connection and try again in a few minutes.',
  ItLooksAsIfYouAreOff:
    'You appear to be offline. Connect to the internet to log in, or use the offline login if it is offered.',
  YouHaveNotSelectedRCD: 'No RCD is selected for this circuit. Select an RCD first.',
  BondOrContinuityInTG:
    'A test group can hold a bond test or a continuity test, but not both. Turn off the other test first.',

  PThereWasAnErrorPItL0:
    '<p>There was an error {0}.</p><p>It looks as if this data belongs to another user. Please log in with your own account and try again.</p>',
  ThereWasAnError012: 'There was an error {0}: {1} {2}',

  YouHaveNotAddedADesc: 'You have not added a description to this observation.',
  YouHaveNotSelectedAn: 'You have not selected an outcome for this observation.',
  AContactWillOnlyBeCr: 'A contact is only created when it has a name.',
  YouCannotOverwriteAC: 'You cannot overwrite a contact with a blank name.',
  SelectTheYouWantFrom0: 'Select the {0} that you want from the list.',
  DeviceIdsDoNotMatch: 'This file was saved on another device.',
  DownloadFailedSomePo:
    'Download failed. Some pop-up menus will be unavailable until you regain an internet connection.',
  PBackupOfLocalDataFa:
    '<p>The data on this device could not be backed up.</p><p>Your work is still saved here. The backup is tried again later.</p>',
  MaxZsHasBeenSetTo0: 'The maximum Zs has been set to {0}.',
  ThisPageCannotBeShow: 'This page cannot be shown. Please choose another page from the menu.',
  ItHasNotBeenPossible0_2: 'It has not been possible to {0}. Please try again when you are online.',
  ThereIsNoDeviceInThe: 'There is no protective device for this circuit. Enter its standard, type and rating first.',
  CantContactServerYou0: 'The server cannot be reached. You can carry on with {0}.',
  CantContactServerYou: 'The server cannot be reached. You can open a job that you have saved as a text file.',
  YouHaveNotSelectedAS: 'You have not selected a schedule item for this observation.',
  ObservationAddedForA: 'An observation has been added for the absence of continuity.',
  ObservationAddedForF: 'An observation has been added for the fuse rating.',
  ObservationAddedForF_2: 'An observation has been added for the failed test at half the rated current.',
  YouHaveUncheckedTheA0: 'You have cleared the absence of continuity box for {0}. Its observation will be removed.',
  YouHaveUncheckedTheA: 'You have cleared the absence of continuity box. Its observation will be removed.',
  PCObservationsHaveBe3:
    '<p>There are C3 observations in this job.</p><p>A certificate for new work should not carry them. Resolve them before you issue the certificate.</p>',
  CantContactServerPle: 'The server cannot be reached. Please refresh the page.',
  YouHaveEnteredABSENF: 'You have entered the standard of an RCBO. Do you want to create the RCBO?',
  TheRCDForCircuitCann0: 'The RCD for circuit {0} could not be set up. Please select it again.',
  PThisNewVersionHasNo:
    '<p>This version of Orvanta has not been set up for your company yet.</p><p>You will be taken to our website.</p>',
  YouWillNowBeReDirect: 'You will now be taken to the right page.',
  PleaseWaitWhileThePa: 'Please wait while the page refreshes.',
  YouCannotUseThisFunc: 'You cannot use this function while data is being synchronised. Please wait a moment.',
  ThereWasAConflict012: 'There was a conflict {0}: {1} {2}',
  ZsSettingsAreOnlyPro045:
    'Maximum Zs values are only provided for disconnection times of 0.4 and 5 seconds. Enter the value yourself.',
  TheMeasuredZsIsGreat_2: 'The measured Zs is greater than the maximum permitted Zs. An observation has been added.',

  csMaintenanceModeLoginTitle: 'Orvanta is being updated',
  csMaintenanceModeMessage:
    'You cannot log in while the update is running. Please try again in a few minutes. Your data is safe on this device.',
}
