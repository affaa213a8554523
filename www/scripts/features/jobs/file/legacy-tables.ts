/**
 * Until version 4.1 the header of the open job lay in the key-value store in eight entries. What each of them gives to
 * the two records that hold it today.
 */
export interface LegacyTable {
  key:
    | 'authoriser'
    | 'client'
    | 'constructor'
    | 'designer'
    | 'inspector'
    | 'installation'
    | 'inspectionResult'
    | 'inspection'
  iTable: number
  inspection: readonly string[]
  inspectionJobData: readonly string[]
}

const words = (text: string): string[] => text.trim().split(/\s+/)

export const legacyTables: readonly LegacyTable[] = [
  {
    key: 'authoriser',
    iTable: 25,
    inspection: words(`
      authoriserAddress1 authoriserName authoriserPosition authoriserTradingTitle authoriserAddress2
      authoriserAddress3 authoriserTown authoriserCounty authoriserPostcode authoriserCountry
      authoriserTelephone authoriserFaxNumber authoriserEmail authoriserEnrolNo authoriserBranchNo
      authoriserUKASReg authoriserMobile authoriserAddressID authoriserPersonID authoriserUPRN`),
    inspectionJobData: [],
  },
  {
    key: 'client',
    iTable: 0,
    inspection: words(`
      clientName clientTradingTitle clientAddress1 clientAddress2 clientAddress3 clientTown clientCounty
      clientPostcode clientCountry clientTelephone clientFaxNumber clientEmail clientAddressID clientPersonID
      clientMobile clientUndertakenFor clientSignOffDate clientUPRN`),
    inspectionJobData: [],
  },
  {
    key: 'constructor',
    iTable: 15,
    inspection: words(`
      constructorName constructorTradingTitle constructorAddress1 constructorAddress2 constructorAddress3
      constructorTown constructorCounty constructorPostcode constructorCountry constructorTelephone
      constructorEmail constructorPosition constructorSignOffDate constructorMobile constructorFaxNumber
      constructorAddressID constructorPersonID constructorUPRN`),
    inspectionJobData: [],
  },
  {
    key: 'designer',
    iTable: 11,
    inspection: words(`
      designerName designerAddress1 designerAddress2 designerAddress3 designerTown designerCounty
      designerPostcode designerCountry designerEmail designerPosition designerSignOffDate designerTradingTitle
      designerTelephone designer2Name designer2Address1 designer2Address2 designer2Address3 designer2Town
      designer2County designer2Postcode designer2Country designer2Email designer2Position designer2SignOffDate
      designer2TradingTitle designer2Telephone designerFaxNumber designerMobile designer2FaxNumber
      designer2Mobile designerAddressID designerPersonID designerUPRN`),
    inspectionJobData: [],
  },
  {
    key: 'inspector',
    iTable: 2,
    inspection: words(`
      inspectorName inspectorPosition inspectorTradingTitle inspectorAddress1 inspectorAddress2
      inspectorAddress3 inspectorTown inspectorCounty inspectorPostcode inspectorCountry inspectorTelephone
      inspectorFaxNumber inspectorEmail inspectorEnrolNo inspectorBranchNo inspectorUKASReg inspectorMobile
      inspectorAddressID inspectorPersonID inspectorTIContinuity inspectorTIInsRes inspectorTILoop
      inspectorTIRCD inspectorTIElectrode inspectorTIOther inspectorUPRN`),
    inspectionJobData: [],
  },
  {
    key: 'installation',
    iTable: 1,
    inspection: words(`
      installationAddress1 installationAddress2 installationAddress3 installationTown installationCounty
      installationPostcode installationCountry installationType installationDescription installationName
      installationTelephone installationTradingTitle installationEmail installationFaxNumber installationMobile
      installationAddressID installationPersonID installationUPRN`),
    inspectionJobData: words(`
      installationEarthSystemTNS installationEarthSystemTNCS installationEarthSystemTNC
      installationEarthSystemTT installationEarthSystemIT installationACDC installationNoPhases
      installationNoPhasesOther installationNomVoltU1 installationNomVoltU0 installationNomFreq
      installationProsFaultCurr installationExtLoopImp installationNoSupplies installationPrimCurrProtDev
      installationNomCurrRating installationShortCircuitCap installationConfSupplyPolarity
      installationMeansEarthing installationEarthElectrodeType installationEarthElectrodeLocation
      installationMaximumDemand installationMethodOfProtAgainstInContact installationMainSwitchLocation
      installationMainSwitchType installationMainSwitchNoPoles installationMainSwitchSupplyConductorsMaterial
      installationMainSwitchSupplyConductorsCsa installationMainSwitchVoltageRating
      installationMainSwitchCurrentRating installationMainSwitchFuseRating
      installationMainSwitchRCDOperatingCurr installationMainSwitchRCDRatedTimeDelay
      installationMainSwitchRCDOperatingTime installationEarthingConductorMaterial
      installationEarthingConductorCsa installationMainEquipotentialBondingCondMaterial
      installationMainEquipotentialBondingConductorsCsa installationMainSwitchBSEN
      installationBondingConfirmation installationEarthingConfirmation installationConfPhaseSequence
      installationPrimOPDType lightingType lightingSystemType lightingModeOfOperation lightingFacilityTestDevice
      lightingFacilityRemoteRest lightingFacilityInhibiting lightingFacilityTALuminaire lightingFacilityNRLamp
      lightingFacilityAutoTest lightingFacilityIllSign lightingDuration lightingExtent fireType fireSystemGrade
      fireSystemGrade2 fireSystemCategory fireSmokeNoDevices fireHeatNoDevices fireCONoDevices
      fireSoundersNoDevices fireVariations fireExtent installationParallelConductors
      installationNoLightingPoints installationNoFixedAppOutlets installationNoSocketOutlets
      installationOtherSupplies lightingSysManufacturer lightingSysManufacturerContact lightingSysInstaller
      lightingSysInstallerContact lightingAutoTestSysfitted lightingVariations lightingSysDateFittedNew
      lightingSysDateFitted fireCallpointsNoDevices`),
  },
  {
    key: 'inspectionResult',
    iTable: 5,
    inspection: words(`
      inspectionSingleSignature inspectionAddAuthoriser inspectionAddLimitations`),
    inspectionJobData: words(`
      installationEarthElectrRes installationEarthElectrMOM installationEarthCondContCk
      installationMEBCondContCk installationBECPWaterService installationBECPOilService
      installationBECPLightningProt installationBECPGasService installationBECPStructuralSteel
      installationBECPOtherInServ installationBECPOtherInServSpecify soIMasterID soIMaster
      dangerConditionDescription dangerTickElectricShock dangerTickFire dangerTickHotBurns
      dangerTickElectricalBurns dangerTickMechMovement dangerTickExplosion dangerTickArc dangerTickPower
      dangerImmediateAction dangerFurtherActionGiven dangerImmediateActionDate dangerIdentifiedDate
      dangerLocation referenceDocument_DesignSpecNo referenceDocument_DesignSpecDate
      referenceDocument_DesignDrawingRef referenceDocument_DesignDrawingDate referenceDocument_AsFittedRef
      referenceDocument_AsFittedDate referenceDocument_ElectricalInstallationRef
      referenceDocument_ElectricalInstallationDate referenceDocument_FireAlamRef referenceDocument_FireAlamDate
      referenceDocument_FireInstallRef referenceDocument_FireInstallDate
      referenceDocument_FireAlamCommisioningRef referenceDocument_FireAlamCommisioningDate
      referenceDocument_FireAlamVerificationRef referenceDocument_FireAlamVerificationDate
      referenceDocument_OpMaintNo referenceDocument_OpMaintDate referenceDocument_PrevInspServiceNo
      referenceDocument_PrevInspServiceDate referenceDocument_LogBookNo referenceDocument_LogBookDate
      referenceDocument_Other referenceDocument_OtherDate fire_GeneralCondition fire_DefectsReported
      fire_EnteredInLogBook fire_NoOfFalseAlarms fire_ActionTaken fire_RefDocuments fire_SysDetails
      fire_falseAlarmsPer100 smoke_NoAlarmsTested fireCallpointsNoTested heat_NoAlarmsTested co_NoAlarmsTested
      sounders_NoTested`),
  },
  {
    key: 'inspection',
    iTable: 3,
    inspection: words(`
      inspectorID installationID clientID designerID constructorID authoriserID inspectionName inspectionUCN
      regCompliedWith overallAssessment inspectionPurpose inspectionReviewer inspectionCreateUserID
      inspectionCreateDate inspectionStatus inspectionContractRef inspectionDate inspectionDateOfReview
      nextMEWUCN filterID boardID circuitID inspectionIssueNo inspectionPartPNo additionTicker deviceID`),
    inspectionJobData: words(`
      inspectionExtent inspectionExtentFile inspectionExtentFileOrig inspectionLimitations
      inspectionLimAgreedWith inspectionOpLimitations inspectionGenCondOfInst inspectionGenCondOfInstFile
      inspectionGenCondOfInstFileOrig estAgeOfInst evidenceOfAlterations ageOfAlterations previousInspectionID
      recordsAvailable recordsHeldBy previousInspection previousInspectionDate nextInspectionID
      inspectionRiskAssessment inspectionConstructionDepartures inspectionDesignerDepartures
      inspectionDepartures`),
  },
]
