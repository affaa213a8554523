/** What each type of report is called, which print options it offers and which sections it is made of. */
import { reportSectionType as kind, type ReportSectionType, reportType } from '#config'
import { dcirPrintOptions, reportSectionName as name, phrases, previewReportOptions } from '#texts'

export interface Section {
  iSection: ReportSectionType
  sSection: string
}

export interface ReportDefinition {
  reportTypeID: number
  reportTitle: string
  /** Classes of the options' boxes. */
  previewOptions: readonly string[]
  /** Without the cover, the contents and the glossary, which are options. */
  sections: readonly Section[]
}

const section = (iSection: ReportSectionType, sSection: string): Section => ({ iSection, sSection })

const extent = section(kind.ciRepExtentLimitations, name.csRepExtentLimitations)
const condition = section(kind.ciRepCondition, name.csRepCondition)
const limitations = section(kind.ciRepExtentLimitationsObs, name.csRepExtentLimitationsObs)
const comments = section(kind.ciRepCommentsOnExisting, name.csRepCommentsOnExisting)
const observations = section(kind.ciRepObservations, name.csRepObservations)
const schedule = section(kind.ciRepinspectionSchedule, name.csRepinspectionSchedule)
const inspections = section(kind.ciRepinspectionSchedule, name.csRepsoIT)
const checklist = section(kind.ciRepinspectionSchedule, name.csChecklist)
const deviations = section(kind.ciRepSchedulesObservations, name.csRepSchedulesObservations)
const evChecklist = section(kind.ciEVChecklist, name.csRepEVChecklist)
const boards = section(kind.ciRepboard, name.csRepboard)
const notes = section(kind.ciRepNotes, name.csRepNotes)
const eic = section(kind.ciRepEIC, name.csRepEIC)
const eicr = section(kind.ciRepEICR, name.csRepEICR)
const mew = section(kind.ciRepMEW, name.csRepMEW)
const ieicSchedule = section(kind.ciRepIEICIS, phrases.IEICInspectionSchedu)
const ieicrSchedule = section(kind.ciRepIEICRIS, phrases.IEICRInspectionSchedu)
const testReport = section(kind.ciRepDE_TestReport, name.csRepDE_TestReport)
const handover = section(kind.ciRepDE_Handover, name.csRepDE_Handover)
const eCheck = section(kind.ciRepDE_ECheck, name.csRepDE_ECheck)
const solar = [section(kind.ciRepSPIR, name.csRepSPIR), section(kind.ciRepSPIRChecklist, name.csRepSPIRChecklist)]
const solarVoltages = section(kind.ciSolarVOC, phrases.SolarVOCSheet)
const solarResistances = section(kind.ciSolarRes, phrases.SolarResSheet)
const solarUnits = section(kind.ciSolarUnit, phrases.SolarUnitSheet)
const insulationJob = section(kind.ciRepDCIRJD, name.csRepDCIRJD)
const insulationTests = section(kind.ciRepDCIRATR, name.csRepDCIRATR)
const ticec = section(kind.ciTICEC, name.csRepTICEC)
const teicCircuits = section(kind.ciTEICScheduleOfCircuits, name.csRepTEICScheduleOfCircuits)
const teic = [
  section(kind.ciTEICSupply, name.csRepTEICSupply),
  section(kind.ciTEICSupplyPDF, name.csRepSupplyPDF),
  teicCircuits,
  observations,
]
const applianceTests = section(kind.ciPATAssetTest, name.csPATassetTestList)
const applianceSummary = section(kind.ciPATTestSummary, name.csPATsummary)
const applianceFailures = section(kind.ciPATFailure, name.csPATFailure)
const visual = section(kind.ciVIRCertificate, name.sVIRCert)
const compliance = section(kind.ciCoC_Certificate, name.csCoCCertificate)
const complianceChecklist = section(kind.ciCoC_VisualInspectionChecklist, name.csCoCVisualInspectionChecklist)

const { Signatures, CoverPage, ContentsPage, GlossaryPage, LandscapeBoards, PATImages } = previewReportOptions
const findings = [previewReportOptions.NumberObservations, previewReportOptions.ObservationsSummary]
const none: string[] = []
const signed = [Signatures]
const ofBoards = [Signatures, LandscapeBoards]
const full = [Signatures, CoverPage, ContentsPage, GlossaryPage, LandscapeBoards, ...findings]
const withFindings = [Signatures, CoverPage, ...findings]
const insulation = [Signatures, ...dcirPrintOptions]
const ofAppliances = [Signatures, CoverPage, PATImages]

/** A report without a title of its own is called like its first section. */
type Row = readonly [options: readonly string[], sections: readonly Section[], title?: string]
const one = (options: readonly string[], iSection: ReportSectionType, sSection: string): Row => [
  options,
  [section(iSection, sSection)],
]

/** Every edition of the appliance-test regulations has these three. */
const tests: Row = [ofAppliances, [applianceTests]]
const summary: Row = [ofAppliances, [applianceSummary]]
const failures: Row = [ofAppliances, [applianceFailures]]

const rows: { readonly [type in keyof typeof reportType]?: Row } = {
  iEICReport: [full, [eic, comments, inspections, evChecklist, boards, notes], phrases.ElectricalInstallati_2],
  iEICRReport: [
    full,
    [eicr, extent, condition, limitations, observations, schedule, evChecklist, boards, notes],
    phrases.ElectricalInstallati,
  ],
  iMEWReport: [ofBoards, [mew, observations, boards, notes], phrases.MinorElectricalInsta],
  iEICCert: [signed, [eic]],
  iEICRCert: [signed, [eicr]],
  iMEWCert: [signed, [mew]],
  iMEWBasicReport: [signed, [section(kind.ciRepMEWBasic, name.csRepMEWB), observations]],
  iSOITReport: [signed, [inspections]],
  iISReport: [signed, [schedule]],
  iEVChecklist: [signed, [evChecklist]],
  iObsReport: [findings, [observations], phrases.ObservationsReport],
  iBoardsReport: [ofBoards, [boards]],
  iDBChart: one(none, kind.ciRepDBChart, name.csRepDBChart),
  iSingleBoard: one(none, kind.ciRepSingleBoard, name.csRepSingleBoard),
  iSingleArea: one(none, kind.ciRepSingleArea, phrases.Area),
  iElectricalDangerReport: one(signed, kind.ciRepElectricalDangerReport, name.csRepElectricalDangerReport),
  iDVCRReport: [signed, [section(kind.ciDVCRCertificate, name.csRepDVCR), observations], phrases.DVCRTitle],
  iVisualInspectionReport: [withFindings, [visual, schedule, observations, boards], name.csVisualIR],
  iVIRCert: [signed, [visual]],

  // Other regions
  iIEICReport: [
    full,
    [section(kind.ciRepIEIC, name.csRepIEIC), extent, comments, ieicSchedule, boards, notes],
    phrases.InternationalElectricalI,
  ],
  iIEICRReport: [
    full,
    [
      section(kind.ciRepIEICR, name.csRepIEICR),
      ...[extent, condition, limitations, observations, ieicrSchedule, boards, notes],
    ],
    phrases.InternationalElectricalI_2,
  ],
  iIEICCert: one(signed, kind.ciRepIEICCert, name.csRepIEIC),
  iIEICRCert: one(signed, kind.ciRepIEICRCert, name.csRepIEICR),
  iIEICIS: [signed, [ieicSchedule]],
  iIEICRIS: [signed, [ieicrSchedule]],
  iDE_FullReport: [full, [testReport, handover, eCheck, schedule, observations, boards], phrases.KompletterBericht],
  iDE_TestReport: [ofBoards, [testReport, schedule, observations, boards]],
  iDE_Handover: [signed, [handover]],
  iDE_ECheck: [ofBoards, [eCheck, schedule, observations, boards]],
  iCoCReport: [
    ofBoards,
    [compliance, complianceChecklist, observations, evChecklist, boards],
    phrases.CertificateOfCompliance,
  ],
  iCoCCert: [signed, [compliance]],
  iCoCVisualInspectionChecklist: [signed, [complianceChecklist]],

  // Emergency lighting, fire alarms, fans, site induction
  iELCCReport: [signed, [section(kind.ciRepELCC, name.csRepELCC), checklist, deviations]],
  iELITCReport: [
    signed,
    [
      section(kind.ciRepLightingTestCertificate, name.csRepELITC),
      section(kind.ciRepELITCConformance, name.csChecklist),
    ],
  ],
  iFDADICReport: [signed, [section(kind.ciRepfireAlarms, name.csRepfireAlarms), checklist, deviations]],
  iFDAIRReport: [
    signed,
    [section(kind.ciRepFDAIR, name.csRepFDAIR), section(kind.ciRepFDAIRConformance, name.csRepFDAIRConformance)],
  ],
  iFAVRReport: one(signed, kind.ciRepFAVR, name.csRepFAVR),
  iFAARReport: [
    signed,
    [section(kind.ciRepFAAR, name.csRepFAAR), section(kind.ciRepFAARChecklist, name.csRepFAARChecklist)],
  ],
  iFAMRReport: one(signed, kind.ciRepFAMR, name.csRepFAMR),
  iFAICReport: one(signed, kind.ciRepFAIC, phrases.FireAlarmInspectionC),
  iFMIRReport: [
    signed,
    [section(kind.ciRepFMIR, name.csRepFMIR), section(kind.ciRepFMIRChecklist, name.csRepFMIRChecklist)],
  ],
  iSIFReport: [
    signed,
    [section(kind.ciRepSIF, name.csRepSIF), section(kind.ciRepSIFQuestions, name.csRepSIFQuestions)],
  ],

  // Solar systems
  iSPIRReport: [withFindings, [...solar, solarVoltages, solarResistances, solarUnits, observations]],
  iOriginalSPIR: [
    withFindings,
    [...solar, section(kind.ciOriginalSolarUnit, phrases.OriginalSolarUnitSheet), observations],
    phrases.OriginalSPIR,
  ],
  iSolarVOC: [signed, [solarVoltages]],
  iSolarRes: [signed, [solarResistances]],
  iSolarUnit: [signed, [solarUnits]],
  iSingleSolar: one(none, kind.ciRepSingleSolar, name.csRepSingleSolar),
  iDataCheck: one(none, kind.ciDataCheck, phrases.DataCheck),

  // Temporary installations
  iTEICReport: [ofBoards, teic, phrases.TemporaryEIC],
  iTEICSingleReport: [ofBoards, teic, phrases.TemporaryEIC],
  iTEICBoardReport: [none, [teicCircuits]],
  iTEICObservationReport: [findings, [observations], phrases.ObservationsReport],
  iTICECReport: [signed, [ticec]],
  iTICECFullReport: [withFindings, [ticec, observations]],

  // Insulation resistance of assets
  iDCInsulationResistance: [
    insulation,
    [section(kind.ciRepDCIR, name.csRepDCIR), insulationJob, insulationTests, observations],
  ],
  iDCInsulationResistanceJob: [signed, [insulationJob]],
  iDCInsulationResistanceAssetTests: [insulation, [insulationTests]],

  // Appliances
  iPATreport: [ofAppliances, [applianceTests, applianceSummary, applianceFailures], phrases.PATReport],
  iPATAssetTestReport: tests,
  iPATAssetTestSummary: summary,
  iPATFailureReport: failures,
  iCOP_ISITEE: one(ofAppliances, kind.ciCOP_ISITEEAsset, name.csCOP_ISITEE),
  iCOP_ISITEE_TestSummary: one(ofAppliances, kind.ciCOP_ISITEE_AssetSummary, name.csPATsummary),
  iCOP_ISITEE_FailureReport: one(ofAppliances, kind.ciCOP_ISITEEFailure, name.csCOP_ISITEEFailureReport),
  iOVE_ONORM_E_TestReport: tests,
  iOVE_ONORM_E_TestSummary: summary,
  iOVE_ONORM_E_FailureReport: failures,
  iESTI_TestReport: tests,
  iESTI_TestSummary: summary,
  iESTI_FailureReport: failures,
  iNIV_TestReport: tests,
  iNIV_TestSummary: summary,
  iNIV_FailureReport: failures,
  iDIN_VDE_TestReport: tests,
  iDIN_VDE_TestSummary: summary,
  iDIN_VDE_FailureReport: failures,
  iDGUV_V3_TestReport: tests,
  iDGUV_V3_TestSummary: summary,
  iDGUV_V3_FailureReport: failures,
  iEN_TestReport: tests,
  iEN_TestSummary: summary,
  iEN_FailureReport: failures,
  iPATTestGroupList: one(none, kind.ciPATTestGroupList, name.csPatTestGroupList),
}

const reportDefinitions: readonly ReportDefinition[] = Object.entries(rows).map(
  ([type, [previewOptions, sections, title]]) => ({
    reportTypeID: reportType[type as keyof typeof reportType],
    reportTitle: title ?? sections[0]?.sSection ?? '',
    previewOptions,
    sections,
  }),
)

export const definitionOf = (type: number): ReportDefinition | undefined =>
  reportDefinitions.find(({ reportTypeID }) => reportTypeID === type)

/** Whether the report has the checklist of charging points beside other sections: only a job with one prints it. */
export const mayHaveEVChecklist = ({ sections }: ReportDefinition): boolean =>
  sections.length > 1 && sections.includes(evChecklist)

/** The stored choice is shared by all reports, so a page is added only where the report offers it. */
export function sectionListOf(
  definition: ReportDefinition,
  chosen: Readonly<Record<string, boolean>>,
  hasEVBoard: boolean,
): Section[] {
  const { previewOptions, sections } = definition
  const ifChosen = (option: string, iSection: ReportSectionType, sSection: string): Section[] =>
    chosen[option] && previewOptions.includes(option) ? [section(iSection, sSection)] : []
  return [
    ...ifChosen(CoverPage, kind.ciRepCoverPage, name.csRepCoverPage),
    ...ifChosen(ContentsPage, kind.ciRepContents, name.csRepContents),
    ...sections.filter((each) => each !== evChecklist || hasEVBoard || !mayHaveEVChecklist(definition)),
    ...ifChosen(GlossaryPage, kind.ciRepGlossary, name.csRepGlossary),
  ]
}
