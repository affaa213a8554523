import { findReportTypeFromFilter, type PageName, reportType } from '#config'
import { PATRegs, type PhraseKey, phrases } from '#texts'
import { isOffered } from './offer.ts'

/** A block's place in an order, with the one check that decides whether it is shown. */
export interface NavEntry {
  blockID: number
  /** Stands at the same place: found as the current block, never a target. */
  altBlockID?: number
  authoriserChk?: true
  inspectionSingleSignatureChk?: true
  limitationsChk?: true
  evBoardChk?: true
}

export interface ReportEntry {
  reportType: number
  reportAbbrShort: string
  /** Name of a check that must hold for the report to be offered. */
  checkShowReportOption?: string
  showForRegulations?: readonly string[]
  showForRegions?: readonly number[]
}

export interface JobTypeEntry {
  filterID: number
  /** Place in the lists from which a new job's type is chosen. */
  filterEntrySequence: number
  reportAbbrLong: string
  reportAbbrShort: string
  jobAbbrShort: string
  /** Page on which a job opens. */
  sPage: PageName
  blockNavOrder: readonly NavEntry[]
  /** The first one is the job type's own report. */
  reportTypes: readonly ReportEntry[]
  /** Heading and help text of blocks that are named by the job type. */
  blocks: readonly { blockID: number; header: string; helpText: string }[]
}

const checks = {
  a: 'authoriserChk',
  s: 'inspectionSingleSignatureChk',
  l: 'limitationsChk',
  e: 'evBoardChk',
} as const

/** "14 2l 85/84": blocks in the order of filling in, each with its other block and the letter of its check. */
const blockOrder = (order: string): NavEntry[] =>
  order.split(' ').map((text) => {
    const [, block, other, check] = text.match(/^(\d+)(?:\/(\d+))?([asle]?)$/) ?? []
    return {
      blockID: Number(block),
      ...(other && { altBlockID: Number(other) }),
      ...(check && { [checks[check as keyof typeof checks]]: true as const }),
    }
  })

interface JobType {
  short: PhraseKey
  long: PhraseKey
  report?: PhraseKey
  order: string
  /** Reports besides the job type's own: the report's number and its name. */
  reports?: readonly (readonly [type: keyof typeof reportType, name: PhraseKey])[]
  /** Help text of the schedule of inspections, or of the checklist that takes its place. */
  schedule?: readonly [header: PhraseKey, help: PhraseKey]
}

const condition = '14 0 1 2 3 21 55 85/84 90 97e 98 99 101 113'
const installation = '14 0 1 2l 3 12s 27s 21 55a 85/84 90 97e 98 99 113'
const oneCircuit = '14 0 1 3 21 85/84 132 19 99 113'
const withoutChecklist = (order: string): string => order.replace(' 97e', '')

const boardsAndChart = [
  ['iBoardsReport', 'BoardSchedules'],
  ['iDBChart', 'DBChart'],
] as const
const conditionParts = [
  ['iEICRCert', 'EICRCertificate'],
  ['iISReport', 'InspectionSchedule'],
  ['iObsReport', 'ObservationsReport'],
  ...boardsAndChart,
  ['iElectricalDangerReport', 'ElectricalDangerRepo'],
] as const
const installationParts = [
  ['iEICCert', 'EICCertificate'],
  ['iSOITReport', 'ScheduleOfInspection'],
  ['iObsReport', 'ObservationsReport'],
  ...boardsAndChart,
] as const
const checklistReport = [['iEVChecklist', 'EVChecklist']] as const

const applianceReports = (edition: string, list: number, summary: number, failures: number): ReportEntry[] =>
  [
    [list, phrases.csPATassetTestList],
    [summary, phrases.ApplianceSummary],
    [failures, phrases.csFailureReport],
  ].map(([type, name]) => ({
    reportType: type as number,
    reportAbbrShort: name as string,
    showForRegulations: [edition],
  }))

/** Each edition of the appliance-test regulations has reports of its own. */
const ofAppliances = (): ReportEntry[] => [
  {
    reportType: reportType.iPATreport,
    reportAbbrShort: phrases.PATReport,
    showForRegulations: [PATRegs.HSE],
  },
  ...applianceReports(PATRegs.HSE, 63, 64, 65),
  ...applianceReports(PATRegs.COP, 66, 100, 67),
  ...applianceReports(PATRegs.OVE, 68, 69, 70),
  ...applianceReports(PATRegs.ESTI, 71, 72, 73),
  ...applianceReports(PATRegs.NIV, 74, 75, 76),
  ...applianceReports(PATRegs.DINVDE, 77, 78, 79),
  ...applianceReports(PATRegs.DGUVV3, 80, 81, 82),
  ...applianceReports(PATRegs.EN, 89, 90, 91),
]

/** In the order in which the choice of a new job's type lists them. */
const jobTypes: readonly (readonly [jobType: number, entry: JobType])[] = [
  [
    0,
    {
      short: 'EICR',
      long: 'ElectricalInstallati',
      report: 'FullEICR',
      order: condition,
      reports: [...conditionParts, ...checklistReport],
      schedule: ['EICRInspectionSchedu', 'PThisTableAllowsYou2'],
    },
  ],
  [
    2,
    {
      short: 'EIC',
      long: 'ElectricalInstallati_2',
      report: 'FullEIC',
      order: installation,
      reports: [...installationParts, ...checklistReport],
      schedule: ['ScheduleOfInspection', 'ThisTableAllowsYouTo'],
    },
  ],
  [
    1,
    {
      short: 'MEWM',
      long: 'MinorElectricalWorks',
      report: 'FullMEW',
      order: '14 0 1 3 21 85/84 90 113',
      reports: [['iMEWCert', 'MEWCertificate'], ...boardsAndChart],
    },
  ],
  [4, { short: 'MEWS', long: 'MinorElectricalWorks_2', report: 'FullMEW', order: oneCircuit }],
  [16, { short: 'MEWB', long: 'MinorElectricalWorks_3', report: 'MEW', order: oneCircuit }],
  [
    20,
    {
      short: 'EVCIR',
      long: 'ElectricVehicleCharg',
      report: 'FullEVCIR',
      order: condition,
      reports: [...conditionParts, ...checklistReport],
      schedule: ['EVCIRInspectionSched', 'PThisTableAllowsYou2'],
    },
  ],
  [
    21,
    {
      short: 'EVCIC',
      long: 'ElectricVehicleCharg_2',
      report: 'FullEVCIC',
      order: installation,
      reports: [...installationParts, ...checklistReport],
      schedule: ['ScheduleOfInspection', 'ThisTableAllowsYouTo'],
    },
  ],
  [
    7,
    {
      short: 'FDADIC',
      long: 'DesignInstallationAn',
      report: 'FireAlarmInstallatio',
      order: '14 0 1 61 21 55 98 113',
      schedule: ['DeclarationOfConform', 'ThisTableAllowsYouTo_3'],
    },
  ],
  [
    10,
    {
      short: 'FAIRE',
      long: 'FireDetectionAndAla2',
      report: 'FireAlarmInspection2',
      order: '14 0 1 80 21 98 113',
      schedule: ['Checklist', 'ThisTableAllowsYouTo_6'],
    },
  ],
  [12, { short: 'FAVC', long: 'FireAlarmVerificatio', report: 'FullFAVC', order: '14 0 1 107 21 55 113' }],
  [
    14,
    {
      short: 'FAAC',
      long: 'FireAlarmAcceptanceC',
      report: 'FullFAAC',
      order: '14 0 1 110 21 55 98 113',
      schedule: ['Checklist', 'ThisTableAllowsYouTo_7'],
    },
  ],
  [15, { short: 'FAMC', long: 'FireAlarmModificatio', report: 'FullFAMC', order: '14 0 1 112 21 55 113' }],
  [18, { short: 'FAIC', long: 'FireAlarmInspectionC', report: 'FullFAIC', order: '14 0 1 114 102 103 21 55 113' }],
  [
    3,
    {
      short: 'ELCC',
      long: 'EmergencyLightingCom',
      report: 'FullELCC',
      order: '14 0 1 58 12s 27s 21 98 113',
      schedule: ['DeclarationOfConform', 'ThisTableAllowsYouTo_2'],
    },
  ],
  [
    9,
    {
      short: 'ELITC',
      long: 'EmergencyLightingIns',
      report: 'FullELITC',
      order: '14 0 1 79 21 98 113',
      schedule: ['Checklist', 'ThisTableAllowsYouTo_4'],
    },
  ],
  [
    13,
    {
      short: 'SPIR',
      long: 'SolarPhotovoltaicIns',
      report: 'SolarPhotovoltaicRep',
      order: '14 0 1 108 21 55 85/84 90 98 99 113',
      reports: [
        ['iSolarUnit', 'SolarUnitSheet'],
        ['iSolarVOC', 'SolarVOCSheet'],
        ['iSolarRes', 'SolarResSheet'],
        ['iOriginalSPIR', 'OriginalSPIR'],
        ['iDataCheck', 'DataCheck'],
      ],
      schedule: ['Checklist', 'ThisTableAllowsYouT2'],
    },
  ],
  [
    11,
    {
      short: 'FMIR',
      long: 'FanMaintenanceAndIns',
      report: 'FanMaintenanceReport',
      order: '14 0 1 105 21 98 113',
      schedule: ['Checklist', 'ThisTableAllowsYouTo_5'],
    },
  ],
  [
    22,
    {
      short: 'DE01',
      long: 'KompletterBericht',
      order: withoutChecklist(condition),
      reports: [
        ['iDE_TestReport', 'csDE_TestReport'],
        ['iDE_Handover', 'csDE_Handover'],
        ['iDE_ECheck', 'csDE_ECheck'],
      ],
      schedule: ['InspectionSchedule', 'PThisTableAllowsYou2'],
    },
  ],
  [
    23,
    {
      short: 'IEIC',
      long: 'InternationalElectricalI',
      report: 'FullIEIC',
      order: withoutChecklist(installation),
      reports: [['iIEICCert', 'IEICCertificate'], ['iIEICIS', 'IEICInspectionSchedu'], ...boardsAndChart],
      schedule: ['IEICInspectionSchedu', 'ThisTableAllowsYouTo'],
    },
  ],
  [
    24,
    {
      short: 'IEICR',
      long: 'InternationalElectricalI_2',
      report: 'FullIEICR',
      order: withoutChecklist(condition),
      reports: [['iIEICRCert', 'IEICRCertificate'], ['iIEICRIS', 'IEICRInspectionSchedu'], ...boardsAndChart],
      schedule: ['IEICRInspectionSchedu', 'PThisTableAllowsYou2'],
    },
  ],
  [
    32,
    {
      short: 'AbbrevCoC',
      long: 'CertificateOfCompliance',
      report: 'FullCoC',
      order: installation,
      reports: [
        ['iCoCCert', 'CoCCert'],
        ['iCoCVisualInspectionChecklist', 'VisualInspectionChecklist'],
        ...checklistReport,
      ],
      schedule: ['VisualInspectionChecklist', 'ThisTableAllowsYouTo'],
    },
  ],
  [
    26,
    {
      short: 'TEIC',
      long: 'TemporaryEIC',
      report: 'FullTEIC',
      order: '14 0 1 21 55 86 90 99 113',
      reports: [
        ['iTICECFullReport', 'FullTICEC'],
        ['iTEICObservationReport', 'ObservationsReport'],
      ],
    },
  ],
  [27, { short: 'AbbrevDVCR', long: 'DVCRTitle', order: '14 0 1 3 21 182 99 113' }],
  [
    31,
    {
      short: 'VIR',
      long: 'VisualInspectionReport',
      order: withoutChecklist(condition),
      reports: [
        ['iVisualInspectionReport', 'VisualInspectionReport'],
        ['iVIRCert', 'VisualInspectionCertificate'],
      ],
      schedule: ['InspectionSchedule', 'PThisTableAllowsYou2'],
    },
  ],
  [
    25,
    {
      short: 'DCIR',
      long: 'HVDCInsRep',
      order: '14 0 21 159 99 113',
      reports: [
        ['iDCInsulationResistanceJob', 'HVDCInsRepJD'],
        ['iDCInsulationResistanceAssetTests', 'HVDCInsRepAT'],
      ],
    },
  ],
  [30, { short: 'PAT', long: 'PATReport', order: '14 180 113' }],
  [
    19,
    {
      short: 'SIF',
      long: 'SiteInductionForm',
      order: '14 21 98 113',
      schedule: ['Questions', 'AnswerEachQuestion'],
    },
  ],
  [8, { short: 'BSBECC', long: 'BSBECC', order: '14 0 1 113' }],
]

/** Every block of a job type in its order, also those that the page has no room for. */
export const blocksOfJobType = (filterID: number): NavEntry[] => {
  const order = jobTypes.find(([jobType]) => jobType === filterID)?.[1].order
  return order ? blockOrder(order) : []
}

function reportsOf(jobType: number, { long, report, reports = [] }: JobType): ReportEntry[] {
  if (jobType === 30) return ofAppliances()
  const own = findReportTypeFromFilter(jobType)
  return [
    ...(own === undefined ? [] : [{ reportType: own, reportAbbrShort: phrases[report ?? long] }]),
    ...reports.map(([type, name]) => ({
      reportType: reportType[type],
      reportAbbrShort: phrases[name],
      ...(type === 'iEVChecklist' && { checkShowReportOption: 'evBoardChk' }),
    })),
  ]
}

/** Texts are looked up when they are read, and blocks whose feature is not part of the page are left out. */
const entryOf = ([filterID, jobType]: (typeof jobTypes)[number], filterEntrySequence: number): JobTypeEntry => ({
  filterID,
  filterEntrySequence,
  sPage: filterID === 30 ? 'generalpat' : 'general',
  get reportAbbrLong() {
    return phrases[jobType.long]
  },
  get reportAbbrShort() {
    return phrases[jobType.report ?? jobType.long]
  },
  get jobAbbrShort() {
    return phrases[jobType.short]
  },
  get blockNavOrder() {
    return blocksOfJobType(filterID).filter(({ blockID }) => isOffered(blockID))
  },
  get reportTypes() {
    return reportsOf(filterID, jobType)
  },
  get blocks() {
    const [header, help] = jobType.schedule ?? []
    return [
      { blockID: 97, header: phrases.EVChecklist, helpText: phrases.AnswerEachItem },
      ...(header && help ? [{ blockID: 98, header: phrases[header], helpText: phrases[help] }] : []),
    ]
  },
})

/** Every job type: its names, the order of its blocks and the reports it can produce. */
export const reportFilters: JobTypeEntry[] = jobTypes.map(entryOf)
