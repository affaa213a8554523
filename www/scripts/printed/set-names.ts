/** The names of a client-side set in their order. Those that begin with "$_" are phrases, "..." is all that is left. */
const names = `
reportGroupingStr1 reportGroupingStr2 reportGroupingStr3 reportGroupingStr4 reportGroupingStr5 reportGroupingStr6
reportGroupingStr7 reportGroupingStr8 reportGroupingStr9 reportGroupingStr10 reportGroupingStr11 reportGroupingStr12
reportGroupingStr13 csUserRoleAccountManagerDesc csUserRoleAddressManagerDesc csUserRoleCertificateSignOffDesc
csUserRoleViewerOnlyDesc csRepDE_TestReport csRepDE_Handover csRepDE_ECheck $_Beobachtungen_$ $_Auftrag_$
$_KompletterBerichtInsp_$ $_Inspektionsplan_$ $_PInDieserTabelleKon_$ $_Bestanden_$ $_Ausfall_$ $_String_$ $_Strings_$
outcomeLong outcomeShort boardFormTypeName boardFormTypeNameShort

reportSectionName reportAbbrShort reportAbbrLong reportSection navName tabHeaders
blockName altName usefulPhrases usefulJoins placeHolderTxt helpText
evChecklists BSENRegs beaconText ...

csReplaceConfirmTitle csSaveConfirmTitle csUpdateConfirmTitle csNotSavedConfirmTitle csDuplicateConfirmTitle
csDuplicateArchiveTitle csSettingConfirmTitle csChangeConfirmTitle csResetConfirmTitle csOpenJobConfirmTitle
csDeleteContactConfirmTitle csConnectionExpiredConfirmTitle csSignaturesConfirmTitle csCopyResultsConfirm
csCopyResultsMsg csDeleteConfirm csDeleteConfirmGeneral csDeleteConfirmboard csDeleteConfirmboardSolar
csDeleteConfirmFrom csDeleteConfirmInUse csConfirmDuplicate csConfirmDuplicateMultiple csConfirmSetcircuitIR
csConfirmChange csConfirmUpdate csConfirmUpdateNoName csConfirmReset csConfirmUnset csConfirmChangeOutcome
csConfirmRCDChange csConfirmVersionLoad csConfirmSignatures csConfirmSetDefaults csConfirmOverWriteResults
csConfirmMoveToArchive csValues csUnsetsoIT csUnsetlighting csUnsetFire csConfirmDeleteContacts csConfirmDeleteUser
csConfirmEditUsr csConfirmEditUsrEmail csConfirmEditAccountHolderDetails csConfirmEditAccountHolderTelDetails
csConfirmEditAccountHolderEmail $_ReferToESQCR2012_$ csConfirmObservation csConfirmDupContactAdd1
csConfirmDupContactTT csConfirmDupContactName csConfirmArchiveTI csConfirmDupContact csConfirmDupContact2

$_ChangePrintOrderOfObs_$ $_OutcomeObsDescBoard_$ $_OutcomeBoardObsDesc_$ $_PrintOrder_$
TestInstrumentlogResultTableheaders TestInstrumentlogGetResults TestInstrumentLogsSave TILogHistoryFilterByUser
TILogHistoryFilterByInspection TILogHistoryFilterFromDate TILogHistoryFilterToDate TILogHistoryFilterDate
TILogHistoryFilterHour TILogHistoryFilterMinute videoNotAvailable $_HideOptions_$ $_SelectDefaultValuesO_$ layoutHTML

$_Unnamed_$ $_PleaseSelectRegion_$ $_ChooseYourRegion_$ $_Region1_$ $_Region2_$ $_Region3_$ $_Region5_$ $_Region7_$
$_Region8_$ $_Region9_$

$_TypeBMCB60898_$ $_TypeCMCB60898_$ $_TypeDMCB60898_$ $_TypeKMCB60898_$ $_TypeZMCB60898_$ $_TypeMCB33871_$
$_TypeMCB43871_$ $_TypeMCB13871_$ $_TypeMCB23871_$ $_SystemEBolted_$ $_SystemGClipInBS882_$ $_SystemCBS883_$
$_MCCB_1_$ $_ACB_$ navmenu helpPopupAssets helpPopupSubText

tableGroupHeadersText bluetoothConstantsText testTypeNames testModeNames testResultTypes unitTypeLookup
unitTypePrefixLookup commonTestResultOutcomesLookup KZRBLEconstantsLookup KZRBLEerrorMsgs reportText htmlWords
BeaconId BeaconIdIOS helpScoutArticles helpScoutSearchTerms articlesNotAvailable

cordovaFileSection cordovaFileSectionLabel cordovaSendAllToCloud cordovaFileDeleteNoneSelectedError
cordovaFileDeleteFileDoesNotExistErr cordovaFileDeleteError cordovaFilesDeleteError1 cordovaFilesDeleteError2
cordovaFileDeleteSuccess cordovaFilesDelete cordovaFilesDeleteConfirmTitle cordovaFilesDeleteConfirm
cordovaFileListTableHeaders cordovaFileListNone cordovaTotalFileSize cordovaFileSizeUnitKB cordovaFileSizeUnitMB
cordovaViewFileModal1 cordovaViewFileModal2Emailfile cordovaAllFilesUploadedToCloud cordovaFileUploadStarted
cordovaAppAllFilesUploadFail cordovaAppFileOpenJobWarn cordovaAppFileOpenJobError cordovaAppFileOpenJobAlertNotSynced
cordovaAppFileListCannotOpenInspection cordovaAppFileListCannotOpenInspection2 cordovaAppFileCannotOpenEmailClient
cordovaAppFileListCannotOpenInspection3 cordovaAppFileListCurrentOpenJob

$_HVTestName_$ $_HVAddNewTest_$ $_HVatestcalled_$ $_HVAssetTest_$ $_HVTestTime_$ $_HVVolts_$ $_HVCurrent_$
$_HVResistance_$ $_HVFilter_$ $_HVConfidence_$ $_HVv_$ $_HVuA_$ $_HVReading_$ $_HVTempCorr_$ $_HVAssetSerialNo_$
$_HVInstrument_$ $_HVTestDate_$ $_HVDuration_$ $_HVTestType_$ $_HVTerminationReason_$ $_HVDAR_$ $_HVPI_$ $_HVDD_$
$_HVCAPufd_$ $_HVTimeCons_$ $_HVTempCorrectionText1_$ $_HVTempCorrectionText2_$ $_HVTempCorrectionTableTemp_$
$_HVTempCorrectionRotatingEquip_$ $_HVTempCorrectionTransformers_$ $_HVTempCorrectionCables_$ $_HVStream_$
$_HVStreamComplete_$ $_HVTempOilFilled_$ $_HVTempIpaper_$ $_HVTempOzoneResist_$ $_HVTempHeatResist_$
$_HVTempHeatResistNatural_$ $_HVTempCodeGRS_$ $_HVTempCodeNatural_$ $_HVTest_$ $_HVTempthistest_$
$_HVImportTestResults_$ $_HVDeleteTestResults_$ $_HVTestAvailable_$ $_HVConnect_$ $_HVfoundBTDevice_$
$_HVPairBTDevice_$ $_HVNoBTDevice_$ $_HVTempPerformNatural_$ $_HVTempVarnishedCambric_$ $_HVTCClassA_$ $_HVTCClassB_$
$_HVInstrumentData_$ $_HVTCModalTitle_$`

/**
 * The order here is the order of the printed lines. `set.ts` puts every table that is not named
 * here, sorted, in the place of "...", so between beaconText and csReplaceConfirmTitle; without
 * that entry those tables would not be printed. A name without "$_" must have a table, or printing
 * throws. A "$_" name is skipped when the language has no such phrase: $_Region1_$ is looked up as
 * Region1. Name nothing twice, since each mention prints a declaration, and a second `const` of
 * one name stops the whole script from running.
 */
export const setNames = names.trim().split(/\s+/)

/** May not be declared again in the same page; all others may. */
export const isFixed = (name: string): boolean =>
  /^(cordova|articlesNotAvailable|evChecklists|BSENRegs|unitType|commonTestResult|KZRBLE)/.test(name)

/** Tables whose keys are phrases. */
export const keyedByPhrase = ['navmenu', 'tableGroupHeadersText', 'bluetoothConstantsText', 'reportText']

/** A set is an older edition of the app's tables: it lacks what they have gained since. */
export const newerKeys: Readonly<Record<string, string>> = {
  reportSectionName: `csRepSupplyPDF csRepTICEC csRepTEICSupply csRepTEICScheduleOfCircuits csPATassetTestList csPATsummary
    csPATFailure csCOP_ISITEE csCOP_ISITEEFailureReport csIEEPassetTestList csIEEPsummary csIEEPFailure csCAEPassetTestList
    csCAEPsummary csCAEPFailure csCoCCertificate csCoCVisualInspectionChecklist csPatTestGroupList csVisualIR sVIRCert`,
  reportAbbrShort: 'sPATReport sCoCReport csCoCCert csCoCVI sDVCRReport',
  reportSection: 'sOriginalSPIR sOriginalSolarUnitSheet sVIRReport sVIRCert',
  navName: 'csTestGroups csTestGroup',
  blockName: 'csBoardsAndCircuits',
  usefulPhrases: 'csJob csTest',
  BSENRegs: 'a3_2018',
  helpText: 'csOnTableHelpMessage csOnTableNoFilterHelpMessage csOnTableNoFilterHelpMessage2',
  tableGroupHeadersText: '$_EFLI_Ohms_$',
  reportText: `$_AbbrevCoC_$ $_AbbrevDVCR_$ $_CertificateOfCompliance_$ $_DistributionBoard_$ $_DVCRTitle_$ $_FullCoC_$
    $_FullTEIC_$ $_FullTICEC_$ $_InspectionChecklist_2_$ $_TEIC_$ $_TemporaryEIC_$ $_VisualInspectionChecklist_$
    $_PATTestGroupList_$`,
}

/**
 * Keys of phrases, not titles. `set.ts` looks each one up and drops the help articles whose title
 * equals the phrase; a group left without articles goes too, and then a topic left without groups.
 * The lookup happens while the phrases still hold their marks, so the match does not depend on the
 * language being printed. A key that has no phrase becomes an empty title and so removes no titled
 * article, without an error. The test expects 37 articles in 4 topics to remain, so an article
 * added to the app changes that count unless its key is added here.
 */
export const newerArticles = [
  ...['FAQAssigningRolestoUsers', 'FAQElectricalVehicleChargingPoints', 'FAQAmendment2andtheEICandEICR'],
  ...['FAQPartPNotification', 'FAQDataNotdeleting', 'FAQNavigateWiththeInJobMenu'],
  ...['FAQHowToEnterDistributionBoardDetails', 'FAQSendMeasurementsFromKZRW3'],
  ...['FAQImportingContactsAndAddressesByCSV', 'FAQTopTipWorkingOfflineInApp', 'FAQWorkingOfflineinBrowser'],
  'FAQWorkingOfflineInAppNeedToKnow',
] as const
/**
 * Matched with the `blockID` of the search terms, so one number drops every term of that block.
 * The terms that remain are counted anew from 0, and a language's own entry such as
 * "helpScoutSearchTerms.0.searchTerm" goes by that new count. A change to this list can therefore
 * move such an entry to another term. The test expects 20 terms to remain.
 */
export const newerSearchBlocks = [180, 183, 181, 1014, 1113]

/** Exports of the texts that are no tables of theirs, or that only the app itself has. */
export const ofAppOnly = [
  ...['phrases', 'textsAsks', 'supportEmail', 'supportLink', 'KZRBLEconstants', 'bluetoothConstants'],
  ...['postAmendment2Regs', 'spirRegs', 'PATRegs', 'InternationalRegs', 'langFileList', 'langList'],
]
