/*
 * Keeps one row of settings per job type: its report type, switch flags, columns to show and hide,
 * and words. Rows are assembled from the shared lists and text objects above the table, so a
 * change to one of those reaches each row that spreads it. The table itself stays private; while
 * the module loads it is split into three exported arrays for flags, columns and texts, whose
 * entries carry `filterID` as their key. `jobActionsFor` reads the column array to decide whether
 * copying is offered, and `findReportTypeFromFilter` searches the table directly.
 */
import { phrases } from '#texts'
import { type ReportType, reportType } from './report-types.ts'
import type { ColumnSwitch, FilterFlag } from './switches.ts'

/** Job types, known to the service. There are no 17, 28 and 29; 5 and 6 are reserved. */
export const filterType = {
  iNoFilter: -1,
  iEICRFilter: 0,
  iMEWMultiFilter: 1,
  iEICFilter: 2,
  iELCCFilter: 3,
  iMEWSingleFilter: 4,
  iMasterFilter: 5,
  iSinglePhaseFilter: 6,
  iFDADICFilter: 7,
  iBSBECCFilter: 8,
  iELITCFilter: 9,
  iFDAIRFilter: 10,
  iFMIRFilter: 11,
  iFAVRFilter: 12,
  iSPIRFilter: 13,
  iFAARFilter: 14,
  iFAMRFilter: 15,
  iMEWBasicFilter: 16,
  iFAICFilter: 18,
  iSIFFilter: 19,
  iEVCIRFilter: 20,
  iEVCICFilter: 21,
  iDE01Filter: 22,
  iIEICFilter: 23,
  iIEICRFilter: 24,
  iDCIRFilter: 25,
  iTEICFilter: 26,
  iDVCRFilter: 27,
  iPATFilter: 30,
  iVIRFilter: 31,
  iCoCFilter: 32,
} as const
/**
 * Union of the literal numbers above, which `as const` keeps from widening to `number`; without it
 * a row could carry an unused number such as 17. `iNoFilter` (-1) belongs to the union but has no
 * row in `jobTypes`, so a lookup with it finds nothing.
 */
export type FilterType = (typeof filterType)[keyof typeof filterType]

/** Modes of the appliance-test page's footer menu. */
export const menuPAT = { csPATJob: 'patjob', csTestGroup: 'testgroup' } as const

/** Words that vary with the job type. A missing one gives no text. */
interface JobTypeTexts {
  /** What a change of outcome would change and delete, in its question. */
  sDDLType?: string
  /**
   * Noun for the text of an entry: "Observation" words come from `observation`, "Details" from
   * `deviation`. Both set it together with `sDDLType`.
   */
  sTextType?: string
  /** Title of the job's list of boards or units. */
  sUnitTypeName?: string
  /**
   * Can stand without the other words: `iDCIRFilter` sets only this one.
   */
  sObsSummaryTitle?: string
  /** Class of an observation row added to an open table. */
  tableRowClass?: string
}

/**
 * Only `filterID` is required. `iMasterFilter`, `iSinglePhaseFilter` and `iBSBECCFilter` have
 * nothing else, so they yield empty lists and no report type.
 */
interface JobType {
  /**
   * Must be unique, because `findReportTypeFromFilter` stops at the first match. It compares with
   * `===`, so the string "0" does not find job type 0.
   */
  filterID: FilterType
  /**
   * Not a key back to the job type: `iEICRFilter` and `iEVCIRFilter` share `iEICRReport`, and both
   * `iMEWMultiFilter` and `iMEWSingleFilter` use `iMEWReport`.
   */
  report?: ReportType
  /**
   * Names of the flags that apply; a flag that does not apply is left out, since there is no place
   * for a false value.
   */
  switchFlags?: readonly FilterFlag[]
  /**
   * `ColumnSwitch` covers the "sShow" and the "sHide" names alike, so the compiler does not notice
   * a name put in the wrong one of these two lists.
   */
  showColumns?: readonly ColumnSwitch[]
  /**
   * Also holds switches for buttons. `iTEICFilter` lists `sHideCopyButton` here, so for job type
   * 26 `jobActionsFor` drops the actions marked `makesCopy`, which are copy and change type. The
   * same name in `showColumns` would have no effect there.
   */
  hideColumns?: readonly ColumnSwitch[]
  /**
   * Usually spread together from the shared text objects below. Where two of them set the same
   * key, the one spread last wins.
   */
  texts?: JobTypeTexts
}

/**
 * Spread as a pair. `iIEICRFilter` takes only the second flag and therefore names it itself.
 */
const storesOutcomes: FilterFlag[] = ['bAddUpdateScheduleInspOnN', 'bAddUpdateScheduleInspOnNANVYLIM']
/**
 * The pair is for rows that need both; `installationCertificate` takes only `bUpdateObsOnN`, and
 * `conditionReport` takes neither.
 */
const observationFollows: FilterFlag[] = ['bUpdateObsOnN', 'bUpdateObsOnPassNANVYLIM']

/**
 * Reaches four job types: `iDE01Filter` directly, and `iEICRFilter`, `iEVCIRFilter` and
 * `iVIRFilter` through `ukConditionReport`. `iIEICRFilter` spells out its own flags, so a change
 * here does not touch it.
 */
const conditionReport: FilterFlag[] = [
  ...storesOutcomes,
  'bAddObsOnC123FI',
  'bUpdateObsOnC123FI',
  'bConfirmDeleteObsOnN',
  'bConfirmDeleteObsOnPassNANVYLIM',
  'bJobTypeHasBoards',
  'bJobTypeInspection',
  'bShowAddSupply',
  'bShowObsText',
  'bShowZsFailMessage',
  'bSignOffAI',
  'bSITableWithObs',
  'bUseSetDefaultModal',
]
/**
 * Adds 4 flags to the 14 of `conditionReport`. `bUpdateObsOnX` stays out because `iEVCIRFilter`
 * does not carry it; `iEICRFilter` appends it and so ends with 19 flags.
 */
const ukConditionReport: FilterFlag[] = [
  ...conditionReport,
  'bAddObsOnX',
  'bJobTypeDefaultA2',
  'bJobTypeHasAmendment',
  'bPickDefaultsEICR',
]
/**
 * `iEICFilter` uses this very array, and `filterFlags` passes it on without copying, so changing
 * that entry's list in place would change this one. `iEVCICFilter` spreads it into a new array and
 * adds `bJobTypeEV`.
 */
const installationCertificate: FilterFlag[] = [
  ...storesOutcomes,
  'bAddObsOnC123FI',
  'bConfirmDeleteObsOnPassNANVYLIM',
  'bUpdateObsOnN',
  'bJobTypeDefaultA2',
  'bJobTypeHasAmendment',
  'bJobTypeHasBoards',
  'bJobTypeInstallation',
  'bPickDefaultsEIC',
  'bShowAddSupply',
  'bShowObsText',
  'bShowZsFailMessage',
  'bSignOffACID',
  'bUseSetDefaultModal',
]

/**
 * Shown by `iEICRFilter`, `iMEWMultiFilter`, `iEICFilter` and `iCoCFilter`.
 */
const rcdTimes: ColumnSwitch[] = ['sShowRCD5I', 'sShowRCDHalfI']
/**
 * Belongs in `hideColumns`. Three of the four rows that show `rcdTimes` also carry these;
 * `iCoCFilter` does not.
 */
const rcdTimesUntilA2: ColumnSwitch[] = ['sHideRCD5IA2', 'sHideRCDHalfIA2']
/**
 * For rows that need all three switches. Others name single ones, as `iEICFilter` does with
 * `sShowSINo`.
 */
const scheduleWithObservations: ColumnSwitch[] = ['sShowSINo', 'sShowSIObs', 'sShowSIObsDetail']
/**
 * Differs from `installationObservations` only in the outcome switch, "Insp" against "Inst";
 * `sShowObsSI` is in both.
 */
const inspectionObservations: ColumnSwitch[] = ['sShowObsOutcomeInsp', 'sShowObsSI']
/**
 * A row that needs the outcome switch without `sShowObsSI` names it alone, as `iSPIRFilter` does.
 */
const installationObservations: ColumnSwitch[] = ['sShowObsOutcomeInst', 'sShowObsSI']
/**
 * Shared by `iIEICFilter` and `iIEICRFilter`. `iDE01Filter` shows only three of the five and lists
 * them itself.
 */
const internationalReadings: ColumnSwitch[] = [
  'sShowCircuitLeakageCurrentOnCert',
  'sShowRCD2I',
  'sShowRCD5I',
  'sShowRCDRampI',
  'sShowRCDTV',
]

/**
 * The phrases are read once, while this module loads, so `phrases` must hold its texts by then; a
 * later change to it does not reach these objects.
 */
const observation = { sDDLType: phrases.Outcome, sTextType: phrases.Observation, tableRowClass: 'obsSI-link' }
/**
 * Has no `tableRowClass`, because its two users need different ones: `obsLtg-link` for
 * `iELCCFilter` and `obsfire-link` for `iFDADICFilter`.
 */
const deviation = { sDDLType: phrases.DeviationSetting, sTextType: phrases.Details }
const boards = { sUnitTypeName: phrases.Boards }
/**
 * Sets the same key as `boards`, so a row spreads one or the other.
 */
const chargingPoints = { sUnitTypeName: phrases.EVChargingPoints }
const allObservations = { sObsSummaryTitle: phrases.AllObservations }
/**
 * Takes the place of `allObservations`, whose key it shares, in `iEICFilter`, `iEVCICFilter` and
 * `iIEICFilter`.
 */
const validationNotes = { sObsSummaryTitle: phrases.ValidationAndNotes }

/** What sets the job types apart, one row each. */
const jobTypes: readonly JobType[] = [
  {
    filterID: filterType.iEICRFilter,
    report: reportType.iEICRReport,
    switchFlags: [...ukConditionReport, 'bUpdateObsOnX'],
    showColumns: [
      'sShowCircuitAOC',
      'sShowCircuitRFC',
      ...inspectionObservations,
      ...rcdTimes,
      ...scheduleWithObservations,
    ],
    hideColumns: rcdTimesUntilA2,
    texts: { ...observation, ...boards, ...allObservations },
  },
  {
    filterID: filterType.iMEWMultiFilter,
    report: reportType.iMEWReport,
    switchFlags: ['bJobTypeDefaultA2', 'bJobTypeHasAmendment', 'bJobTypeHasBoards', 'bJobTypeMEWM'],
    showColumns: ['sShowBoardCircuitsSelectedOnCert', 'sShowCircuitMEW', 'sShowCircuitRFC', ...rcdTimes],
    hideColumns: ['sHideBoardGoToBoardObservations', 'sHideObsAddObsBtn', 'sHideRCDNoOfPoles', ...rcdTimesUntilA2],
    texts: boards,
  },
  {
    filterID: filterType.iEICFilter,
    report: reportType.iEICReport,
    switchFlags: installationCertificate,
    showColumns: ['sShowCircuitRFC', ...rcdTimes, ...installationObservations, 'sShowSINo'],
    hideColumns: [...rcdTimesUntilA2, 'sHideSINoA2', 'sHideSetDefaultButtonA2'],
    texts: { ...observation, ...boards, ...validationNotes },
  },
  {
    filterID: filterType.iELCCFilter,
    report: reportType.iELCCReport,
    switchFlags: [
      ...storesOutcomes,
      ...observationFollows,
      'bConfirmDeleteObsOnPassNANVYLIM',
      'bJobTypeLighting',
      'bSignOffCID',
    ],
    showColumns: ['sShowSINo', 'sShowSIObs'],
    texts: { ...deviation, tableRowClass: 'obsLtg-link' },
  },
  {
    filterID: filterType.iMEWSingleFilter,
    report: reportType.iMEWReport,
    switchFlags: ['bJobTypeDefaultA2', 'bJobTypeHasAmendment', 'bJobTypeMEWS'],
  },
  { filterID: filterType.iMasterFilter },
  { filterID: filterType.iSinglePhaseFilter },
  {
    filterID: filterType.iFDADICFilter,
    report: reportType.iFDADICReport,
    switchFlags: [
      ...storesOutcomes,
      ...observationFollows,
      'bConfirmDeleteObsOnPassNANVYLIM',
      'bJobTypeFire',
      'bSignOffAI',
    ],
    texts: { ...deviation, tableRowClass: 'obsfire-link' },
  },
  { filterID: filterType.iBSBECCFilter },
  {
    filterID: filterType.iELITCFilter,
    report: reportType.iELITCReport,
    switchFlags: [...storesOutcomes, ...observationFollows, 'bJobTypeLighting'],
    showColumns: ['sShowSINo'],
    texts: { tableRowClass: 'obsLtg-link' },
  },
  {
    filterID: filterType.iFDAIRFilter,
    report: reportType.iFDAIRReport,
    switchFlags: [...storesOutcomes, ...observationFollows, 'bJobTypeFDAIR'],
    showColumns: ['sShowSIObs'],
  },
  {
    filterID: filterType.iFMIRFilter,
    report: reportType.iFMIRReport,
    switchFlags: [
      ...observationFollows,
      'bAddObsOnN',
      'bAddObsOnPassNANVYLIM',
      'bJobTypeFan',
      'bSignOffI',
      'bSITableWithObsAsComments',
    ],
    showColumns: ['sShowSIObs'],
  },
  { filterID: filterType.iFAVRFilter, report: reportType.iFAVRReport, switchFlags: ['bSignOffAI'] },
  {
    filterID: filterType.iSPIRFilter,
    report: reportType.iSPIRReport,
    switchFlags: [
      ...storesOutcomes,
      'bJobTypeDefaultSPIRPlusA1',
      'bJobTypeHasAmendment',
      'bJobTypeSolar',
      'bShowAddSupply',
      'bShowObsText',
      'bSignOffAI',
    ],
    showColumns: ['sShowBoardArea', 'sShowObsOutcomeInst'],
    hideColumns: ['sHideBoardGoToRCDs'],
    texts: { ...allObservations, tableRowClass: 'obsSI-link' },
  },
  {
    filterID: filterType.iFAARFilter,
    report: reportType.iFAARReport,
    switchFlags: [...storesOutcomes, ...observationFollows, 'bJobTypeFAAR', 'bSignOffAI'],
  },
  { filterID: filterType.iFAMRFilter, report: reportType.iFAMRReport, switchFlags: ['bSignOffAI'] },
  {
    filterID: filterType.iMEWBasicFilter,
    report: reportType.iMEWBasicReport,
    switchFlags: ['bJobTypeDefaultA1', 'bJobTypeHasAmendment', 'bJobTypeMEWS'],
  },
  { filterID: filterType.iFAICFilter, report: reportType.iFAICReport, switchFlags: ['bSignOffAI'] },
  {
    filterID: filterType.iSIFFilter,
    report: reportType.iSIFReport,
    switchFlags: [
      ...storesOutcomes,
      ...observationFollows,
      'bJobTypeSIF',
      'bSITableAddObsForComments',
      'bSITableWithObsAsComments',
    ],
    showColumns: ['sShowSIObs'],
  },
  {
    filterID: filterType.iEVCIRFilter,
    report: reportType.iEICRReport,
    switchFlags: [...ukConditionReport, 'bJobTypeEV'],
    showColumns: [...inspectionObservations, ...scheduleWithObservations],
    hideColumns: ['sHideBoardGoToRCDs', 'sHideBoardUnitType'],
    texts: { ...observation, ...chargingPoints, ...allObservations },
  },
  {
    filterID: filterType.iEVCICFilter,
    report: reportType.iEICReport,
    switchFlags: [...installationCertificate, 'bJobTypeEV'],
    showColumns: [...installationObservations, 'sShowSINo'],
    hideColumns: ['sHideBoardUnitType', 'sHideBoardGoToRCDs', 'sHideSINoA2', 'sHideSetDefaultButtonA2'],
    texts: { ...observation, ...chargingPoints, ...validationNotes },
  },
  {
    filterID: filterType.iDE01Filter,
    report: reportType.iDE_FullReport,
    switchFlags: [...conditionReport, 'bJobTypeIsEuropean', 'bPickDefaultsDE'],
    showColumns: [
      'sShowCircuitEEResistance',
      'sShowCircuitZsDetail',
      'sShowRCD5I',
      'sShowRCDRampI',
      'sShowRCDTV',
      ...inspectionObservations,
      ...scheduleWithObservations,
    ],
    hideColumns: [
      'sHideBoardPrintBoard',
      'sHideCircuitPhaseN',
      'sHideCircuitPhaseP',
      'sHideCircuitPolarity',
      'sHideCircuitR1R2',
      'sHideCircuitRFC',
    ],
    texts: { ...observation, ...boards, ...allObservations },
  },
  {
    filterID: filterType.iIEICFilter,
    report: reportType.iIEICReport,
    switchFlags: [
      ...storesOutcomes,
      'bJobTypeHasBoards',
      'bJobTypeInstallation',
      'bJobTypeIsEuropean',
      'bPickDefaultsIEIC',
      'bShowObsText',
      'bSignOffACID',
      'bSITableHasSpecialList',
      'bUseSetDefaultModal',
    ],
    showColumns: [...internationalReadings, ...installationObservations],
    texts: { ...observation, ...boards, ...validationNotes },
  },
  {
    filterID: filterType.iIEICRFilter,
    report: reportType.iIEICRReport,
    switchFlags: [
      'bAddUpdateScheduleInspOnNANVYLIM',
      'bAddObsOnC123FI',
      'bUpdateObsOnC123FI',
      'bConfirmDeleteObsOnPassNANVYLIM',
      'bJobTypeHasBoards',
      'bJobTypeInspection',
      'bJobTypeIsEuropean',
      'bPickDefaultsIEICR',
      'bShowObsText',
      'bSignOffAI',
      'bSITableHasSpecialList',
      'bSITableWithObs',
      'bUseSetDefaultModal',
    ],
    showColumns: ['sShowCircuitAOC', ...internationalReadings, ...inspectionObservations, ...scheduleWithObservations],
    texts: { ...observation, ...boards, ...allObservations },
  },
  {
    filterID: filterType.iDCIRFilter,
    report: reportType.iDCInsulationResistance,
    switchFlags: ['bJobTypeHasAssets'],
    showColumns: ['sShowObsOutcomeInst', 'sShowObsOutcomeInsp'],
    texts: allObservations,
  },
  {
    filterID: filterType.iTEICFilter,
    report: reportType.iTEICReport,
    switchFlags: [
      'bJobTypeDefaultA2',
      'bJobTypeHasAmendment',
      'bJobTypeHasBoards',
      'bJobTypeInstallation',
      'bJobTypeOnlyUsesSupplyTable',
      'bJobTypeTEIC',
      'bShowAddSupply',
      'bSignOffAI',
    ],
    showColumns: ['sShowObsOutcomeInsp'],
    hideColumns: ['sHideCopyButton'],
    texts: { ...boards, ...allObservations },
  },
  {
    filterID: filterType.iDVCRFilter,
    report: reportType.iDVCRReport,
    switchFlags: ['bJobTypeInspection', 'bHasSingleBoard'],
    showColumns: ['sShowObsOutcomeInsp'],
    texts: allObservations,
  },
  {
    filterID: filterType.iPATFilter,
    switchFlags: ['bJobTypeHasAssets', 'bJobTypeDefaultPAT', 'bRegCompliedWithCompanySwitch'],
    showColumns: ['sShowObsOutcomeInst'],
    texts: allObservations,
  },
  {
    filterID: filterType.iVIRFilter,
    switchFlags: [...ukConditionReport, 'bUpdateObsOnX', 'bHideBoardLocation'],
    showColumns: ['sShowObsOutcomeInst'],
    texts: { ...observation, ...allObservations },
  },
  {
    filterID: filterType.iCoCFilter,
    report: reportType.iCoCReport,
    switchFlags: [
      'bAddObsOnPassNANVYLIM',
      'bISObsColumnComments',
      'bJobTypeDefaultAUS_NZ_3000_2018',
      'bJobTypeHasAmendment',
      'bJobTypeHasBoards',
      'bJobTypeInstallation',
      'bShowAddSupply',
      'bShowZsFailMessage',
      'bSignOffACID',
    ],
    showColumns: [...rcdTimes, ...installationObservations, 'sShowSINo', 'sShowSIObs', 'sShowEFLI'],
    hideColumns: ['sHideCircuitRFC', 'sHideCircuitR1R2', 'sHideCircuitR2'],
    texts: { ...observation, ...boards, ...allObservations },
  },
]

/**
 * The default gives each entry an array, so readers need no check for a missing one:
 * `iMasterFilter` becomes `filterID` 5 with an empty list.
 */
export const filterFlags = jobTypes.map(({ filterID, switchFlags = [] }) => ({ filterID, switchFlags }))

/**
 * `jobActionsFor` names `filterID` and `hideColumns` as strings when it searches this array, so a
 * renamed property has to be renamed there too.
 */
export const filterShowHideColumns = jobTypes.map(({ filterID, showColumns = [], hideColumns = [] }) => ({
  filterID,
  showColumns,
  hideColumns,
}))

/**
 * Lays the words beside `filterID` instead of nesting them: job type 9 gives `filterID` 9 and
 * `tableRowClass` "obsLtg-link". Spreading missing texts adds nothing, which leaves such an entry
 * with its `filterID` alone.
 */
export const filterTexts: readonly ({ filterID: FilterType } & JobTypeTexts)[] = jobTypes.map(
  ({ filterID, texts }) => ({ filterID, ...texts }),
)

/** The report type of a job type; some have none. */
export const findReportTypeFromFilter = (jobType: unknown): ReportType | undefined =>
  jobTypes.find((row) => row.filterID === jobType)?.report
