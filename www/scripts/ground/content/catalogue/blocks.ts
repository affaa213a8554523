import { raw } from '#base'
import { filterType, type PageName } from '#config'
import { getLocalStore, type KeyOf, type StoreName } from '#store'
import { htmlWords, type PhraseKey, phrases, type WordKey } from '#texts'
import type { Feature } from '../engine/features.ts'
import { evCharging, installationCertificates, minorWorks } from '../engine/job-types.ts'
import { forms } from '../forms.ts'
import type { BlockHooks } from './block-hooks.ts'

type BlockType = 'Details' | 'Static' | 'Table' | 'JobTable' | 'OnPage'

/** Further forms drawn below a form: always, for a job type, or for a kind of unit. */
interface AddBlocks {
  filterID?: number
  boardType?: number
  blockList: readonly number[]
}

export interface BlockEntry extends BlockHooks {
  blockID: number
  sBlockType: BlockType
  /** Caption in the side menu. */
  blockTitle: readonly string[]
  altFilterBlockTitle?: readonly { filterID: number; altBlockTitle: string }[]
  blockTitleHighlight?: true
  /** Heading; blocks whose heading is computed have a hook instead. */
  sName?: string
  helpText?: string
  buttonSubMenu?: readonly PageName[]
  tableheaderBreadcrumbLinks?: true
  titleSection?: true
  bBlockDivider?: true
  sFooterHTML?: string
  hideFooter?: true
  displayHelpPopuponLoaded?: string
  addBlocks?: readonly AddBlocks[]
  /** Tables whose records fill the block; the first one decides how the record is found. */
  requiredTables?: readonly number[]
  /** Stores that the page's functions need but the fill does not. */
  downloadStoreCheck?: readonly StoreName[]
  /** Further stores whose records a list names or counts. */
  alsoShows?: readonly StoreName[]
  /** Key with the id of the record on screen, and the field compared with it when named differently. */
  sID?: KeyOf<string | number>
  sFieldKeyID?: string
  /** Where the contact linked to the block is held. */
  sPersonID?: string
  /** Kind of contact section, for copies into and out of it. */
  sNameField?: string
  sStore?: string
  bSaveBlock: boolean
  stickyTableHeader?: true
  stickyHeaderAndTitle?: true
  stickyNameColumn?: 1 | 2
  narrowNameColumn?: number
  styleColCellsAsLink?: number
  groupTableHeaderAndTitles?: true
  subGroupTableHeaderAndTitles?: true
  addTableAddButton?: true
  addTableFilterMenu?: true
  /** Markup made while drawing, in place of a form. */
  htmlBlock?: string
  feature?: Feature
}

type Made = 'blockID' | 'sBlockType' | 'blockTitle' | 'altFilterBlockTitle' | 'sName' | 'helpText' | keyof BlockHooks
type Own = Partial<Omit<BlockEntry, Made>> & Pick<BlockHooks, 'helpTextFunction'>

/** What a block says about itself. Texts are keys: they are looked up when the block is drawn. */
interface Row extends Own {
  title?: PhraseKey
  word?: WordKey
  helpText?: PhraseKey
  /** Captions for some job types. */
  titles?: readonly (readonly [jobTypes: readonly number[], title: PhraseKey])[]
  /** The heading is the caption, unless a hook makes one. */
  heading?: false
}

const jobRecord = { sID: 'inspectionID' } as const
const contactSection = (role: string): Own => ({ ...jobRecord, sNameField: role, sPersonID: `${role}PersonID` })
const ownProfile = { sID: 'userID', sFieldKeyID: 'privateUserID' } as const
const ownCompany = { sID: 'companyID', sFieldKeyID: 'privateCompanyID' } as const
const boardPage = { buttonSubMenu: ['boardDetails'] } as const
const circuitOfBoard = { ...boardPage, sID: 'circuitID', feature: 'installation' } as const
const assetPages = { feature: 'assets' } as const

const testGroup = {
  heading: false,
  requiredTables: [49, 50],
  downloadStoreCheck: ['companyTestGroup', 'companyAtomicTest'],
  feature: 'appliance',
} as const satisfies Row

const details: Readonly<Record<number, Row>> = {
  // Sections of the job
  14: { title: 'JobDetails', ...jobRecord, sPersonID: 'PATJobPersonID', sNameField: 'client' },
  0: { title: 'ClientDetails', ...contactSection('client') },
  1: { title: 'InstallationDetails', ...contactSection('installation'), addBlocks: [{ blockList: [48] }] },
  48: { title: 'PreviousInspectionDe', ...jobRecord },
  2: {
    title: 'Limitations',
    titles: [[installationCertificates, 'AdditionalNotes']],
    ...jobRecord,
  },
  3: {
    title: 'ConditionOfInstallat',
    titles: [[[...installationCertificates, ...minorWorks], 'CommentsOnExistingIn']],
    heading: false,
    ...jobRecord,
  },
  12: { title: 'DesignerDetails', ...contactSection('designer') },
  27: { title: 'ConstructorDetails', ...contactSection('constructor') },
  21: { title: 'InspectorDetails', titles: [[[19], 'SiteInductionDet']], ...contactSection('inspector') },
  55: { title: 'AuthoriserDetails', ...contactSection('authoriser') },
  101: { title: 'ElectricalDangerRepo', ...jobRecord },
  113: { title: 'PreviewReport', heading: false, feature: 'reports' },
  186: { title: 'PreviewReport_2', heading: false, sStore: 'preview report', feature: 'reports' },

  // Emergency lighting, fire alarms, fans, solar arrays
  58: { title: 'EmergencyLightingDet', ...jobRecord },
  79: { title: 'EmergencyLightingIns_2', ...jobRecord },
  61: { title: 'FireAlarmDetails', ...jobRecord },
  80: { title: 'FireDetectionAndAla2', ...jobRecord },
  102: { title: 'FireAlarmTestAndInsp', ...jobRecord },
  103: { title: 'FireAlarmTestReferen', ...jobRecord },
  105: { title: 'FanMaintenanceInspe2', ...jobRecord },
  107: { title: 'FireAlarmVerificatio', ...jobRecord },
  108: { title: 'SolarPhotovoltaicIns', ...jobRecord },
  110: { title: 'FireAlarmAcceptanceR', ...jobRecord },
  112: { title: 'FireAlarmModificati2', ...jobRecord },
  114: { title: 'FireAlarmInspectionC', ...jobRecord },

  // Supplies
  85: {
    title: 'SupplyAndEarthing',
    titles: [[[13], 'TransformerSupply']],
    heading: false,
    sID: 'inspectionJobDataID',
    addBlocks: [{ blockList: [54] }],
    feature: 'installation',
  },
  54: { title: 'MeansOfEarthingDetai', sID: 'inspectionJobDataID' },
  84: { title: 'SupplyAndEarthing', heading: false, sID: 'supplyID', feature: 'installation' },
  86: {
    title: 'SupplyAndEarthing',
    heading: false,
    sID: 'supplyID',
    sPersonID: 'supplyPersonID',
    sNameField: 'supply',
    feature: 'installation',
  },

  // Boards, circuits, RCDs
  129: {
    title: 'BoardDetails',
    heading: false,
    ...boardPage,
    sID: 'boardID',
    sPersonID: 'boardPersonID',
    sNameField: 'board',
    feature: 'installation',
  },
  130: {
    title: 'BoardDetails',
    heading: false,
    ...boardPage,
    sID: 'boardID',
    sPersonID: 'boardPersonID',
    sNameField: 'board',
    feature: 'installation',
  },
  182: {
    title: 'DistributionBoard',
    sID: 'boardID',
    sStore: 'board',
    bBlockDivider: true,
    downloadStoreCheck: ['board', 'supply'],
  },
  132: { title: 'CircuitDetails', heading: false, ...circuitOfBoard },
  137: { title: 'EVChargingPointCircu', heading: false, ...circuitOfBoard },
  146: { title: 'String', heading: false, ...circuitOfBoard },
  126: { title: 'LightingCircuit', heading: false, ...circuitOfBoard },
  127: { title: 'AncillaryCircuit', heading: false, ...circuitOfBoard },
  128: { title: 'ConnectionCircuit', heading: false, ...circuitOfBoard },
  19: {
    title: 'RCDDetails',
    heading: false,
    ...boardPage,
    sID: 'rcdid',
    alsoShows: ['circuit'],
    feature: 'installation',
  },

  // Observations
  60: { title: 'ObservationDetails', heading: false, sID: 'observationGUID', feature: 'observations' },
  59: { title: 'EmergencyLightingDev', sID: 'observationGUID', feature: 'observations' },
  62: { title: 'FireAlarmsObservatio', sID: 'observationGUID', feature: 'observations' },

  // Assets, their tests, appliance tests
  155: { word: 'AssetDetails', heading: false, buttonSubMenu: ['testresults'], sID: 'assetID', ...assetPages },
  157: {
    word: 'TestResults',
    heading: false,
    buttonSubMenu: ['test'],
    sID: 'testID',
    sPersonID: 'personID',
    sNameField: 'test',
    ...assetPages,
  },
  181: { title: 'ApplianceTests', heading: false, requiredTables: [42, 44, 47, 48, 49, 50], feature: 'appliance' },
  184: { ...testGroup, sID: 'companyTestGroupID' },
  185: { ...testGroup, sID: 'companyAtomicTestID' },

  // Address book, instruments, circuit templates
  45: { title: 'ContactDetails', sID: 'personID', feature: 'contacts' },
  47: {
    title: 'TestInstrumentDetai2',
    sID: 'testInstrumentID',
    sPersonID: 'tiissuedToID',
    sNameField: 'masterTestInstrument',
    sStore: 'masterTestInstrument',
    feature: 'register',
  },
  53: { title: 'CircuitTemplateDeta2', sID: 'circuitMasterID', feature: 'installation' },

  // Profiles
  // No help text: the page hides what stands after the sixth child of its frame.
  147: { title: 'ContactDetails', ...ownProfile },
  83: { title: 'ContactDetails', helpText: 'PFillInYourNameSigna', ...ownProfile },
  144: { title: 'AddressDetails', helpText: 'OptionalUserAddressDetailsHelp', ...ownProfile },
  145: { title: 'CompanyProfile', helpText: 'OptionalCompAddressDetailsHelp', ...ownCompany, bSaveBlock: false },
  143: { title: 'CompanyProfile', displayHelpPopuponLoaded: 'companyprofile', ...ownCompany },
  148: { title: 'OptionalPersonalCompanyLogo', helpText: 'OptionalLogoDetailsHelp', ...ownProfile },
  149: { title: 'OptionalPersonalCompanyEmail', heading: false, helpText: 'OptionalEmailDetailsHelp', ...ownProfile },
  150: {
    title: 'OptionalPersonalCompanyPhoneNumber',
    heading: false,
    helpText: 'OptionalPhoneDetailsHelp',
    ...ownProfile,
  },
  151: {
    title: 'OptionalPersonalAccreditiationDetails',
    heading: false,
    helpText: 'OptionalAccrDetailsHelp',
    ...ownProfile,
  },
}

const circuitTable = {
  title: 'CircuitDetails',
  heading: false,
  requiredTables: [12, 8],
  downloadStoreCheck: ['circuitMaster'],
  alsoShows: ['board', 'inspectionJobData'],
  ...boardPage,
  groupTableHeaderAndTitles: true,
  subGroupTableHeaderAndTitles: true,
  tableheaderBreadcrumbLinks: true,
  stickyTableHeader: true,
  stickyNameColumn: 2,
  narrowNameColumn: 2,
  addTableAddButton: true,
  hideFooter: true,
  feature: 'installation',
} as const satisfies Row
const rcdTable = {
  title: 'RCDDetailsAndTestRes',
  heading: false,
  requiredTables: [12, 8],
  downloadStoreCheck: ['circuitMaster'],
  ...boardPage,
  addTableAddButton: true,
  stickyTableHeader: true,
  stickyNameColumn: 2,
  hideFooter: true,
  feature: 'installation',
} as const satisfies Row
const contactTable = {
  title: 'Contacts',
  requiredTables: [22],
  sID: 'personID',
  addTableAddButton: true,
  addTableFilterMenu: true,
  stickyTableHeader: true,
  stickyNameColumn: 2,
  hideFooter: true,
  feature: 'contacts',
} as const satisfies Row
const instrumentTable = {
  title: 'TestInstruments',
  heading: false,
  requiredTables: [23, 22],
  sID: 'testInstrumentID',
  sPersonID: 'tiissuedToID',
  sNameField: 'masterTestInstrument',
  sStore: 'masterTestInstrument',
  stickyTableHeader: true,
  stickyNameColumn: 2,
  hideFooter: true,
  feature: 'register',
} as const satisfies Row
const scheduleTable = {
  heading: false,
  requiredTables: [3, 41],
  downloadStoreCheck: ['scheduleInspection', 'observation', 'board', 'circuit'],
  sID: 'inspectionID',
  blockTitleHighlight: true,
  stickyTableHeader: true,
  feature: 'observations',
} as const satisfies Row
const assetList = {
  heading: false,
  requiredTables: [],
  downloadStoreCheck: ['asset', 'site', 'location', 'companyTestGroup', 'companyAtomicTest'],
  sID: 'assetID',
  blockTitleHighlight: true,
  addTableFilterMenu: true,
  stickyTableHeader: true,
  stickyNameColumn: 2,
  hideFooter: true,
  bSaveBlock: false,
  feature: 'assets',
} as const satisfies Row

const tables: Readonly<Record<number, Row>> = {
  90: {
    title: 'Boards',
    titles: [
      [evCharging, 'EVChargingPoints'],
      [[13], 'Units'],
    ],
    heading: false,
    requiredTables: [6],
    downloadStoreCheck: ['supply', 'circuit'],
    alsoShows: ['rcd', 'observation'],
    ...jobRecord,
    blockTitleHighlight: true,
    addTableAddButton: true,
    stickyTableHeader: true,
    displayHelpPopuponLoaded: 'boards',
    feature: 'installation',
  },
  131: {
    ...circuitTable,
    displayHelpPopuponLoaded: 'cct',
    helpTextFunction: () =>
      getLocalStore('filterID') === filterType.iMEWMultiFilter ? raw(phrases.DivClassAlertAlertB3) : '',
  },
  172: circuitTable,
  142: { ...circuitTable, title: 'Strings' },
  39: rcdTable,
  173: rcdTable,
  97: { ...scheduleTable, title: 'EVChecklist' },
  98: {
    ...scheduleTable,
    title: 'InspectionSchedule',
    titles: [
      [[3, 7, 9, 10, 11, 13, 14], 'Checklist'],
      [[19], 'Questions'],
    ],
  },
  99: {
    title: 'AllObservations',
    titles: [[[2, 21, 23], 'ValidationAndNotes']],
    heading: false,
    requiredTables: [4],
    downloadStoreCheck: ['board', 'circuit', 'asset', 'test'],
    ...jobRecord,
    buttonSubMenu: ['boardDetails', 'testresults', 'test'],
    blockTitleHighlight: true,
    addTableAddButton: true,
    stickyTableHeader: true,
    feature: 'observations',
  },
  42: contactTable,
  44: { ...contactTable, title: 'ViewByType' },
  46: { ...instrumentTable, addTableAddButton: true },
  154: instrumentTable,
  52: {
    title: 'CircuitTemplates',
    requiredTables: [24],
    sID: 'circuitMasterID',
    addTableAddButton: true,
    stickyTableHeader: true,
    stickyNameColumn: 2,
    hideFooter: true,
    feature: 'installation',
  },
  156: {
    word: 'TestResults',
    heading: false,
    requiredTables: [44],
    downloadStoreCheck: ['inspection', 'inspectionJobData'],
    alsoShows: ['asset', 'observation'],
    ...jobRecord,
    buttonSubMenu: ['testresults'],
    blockTitleHighlight: true,
    addTableAddButton: true,
    stickyTableHeader: true,
    ...assetPages,
  },
  159: {
    word: 'AssetsAndTests',
    requiredTables: [44],
    downloadStoreCheck: ['inspection', 'inspectionJobData'],
    alsoShows: ['asset', 'observation'],
    ...jobRecord,
    blockTitleHighlight: true,
    addTableAddButton: true,
    stickyTableHeader: true,
    bBlockDivider: true,
    ...assetPages,
  },
  160: assetList,
  161: assetList,
  180: {
    word: 'AppliancesAndTests',
    heading: false,
    requiredTables: [44],
    alsoShows: ['inspection', 'asset', 'site', 'location'],
    ...jobRecord,
    blockTitleHighlight: true,
    titleSection: true,
    addTableAddButton: true,
    addTableFilterMenu: true,
    stickyTableHeader: true,
    stickyNameColumn: 2,
    feature: 'appliance',
  },
  183: {
    heading: false,
    requiredTables: [49, 50],
    sID: 'companyTestGroupID',
    titleSection: true,
    addTableFilterMenu: true,
    stickyTableHeader: true,
    stickyNameColumn: 1,
    feature: 'appliance',
  },
}

const jobList = { alsoShows: ['inspection', 'inspectionGroup'] } as const satisfies Row

const jobLists: Readonly<Record<number, Row>> = {
  56: { ...jobList, title: 'CurrentJobs', addTableAddButton: true },
  57: { ...jobList, title: 'ArchivedJobs' },
  81: { ...jobList, title: 'JobsForApproval' },
  82: { ...jobList, title: 'ApprovedJobs' },
}

const fixed: Readonly<Record<number, Row>> = {
  115: { title: 'ChangePassword', feature: 'admin' },
  116: { title: 'Videos', heading: false },
  117: { title: 'EmailDetails' },
  118: { title: 'PrivacyPolicy' },
  119: { title: 'HowItWorks' },
  120: { title: 'TermsOfService' },
  135: { title: 'PrivacyInformation' },
  136: { title: 'WhatsNew' },
  140: { title: 'AboutUs' },
  152: { word: 'AccountOwner', feature: 'admin' },
  153: { title: 'AppFileStoreManage', feature: 'jobs' },
  158: { title: 'TestInstrumentResultHistory', feature: 'testers' },
}

/** Sections of the administration pages, whose markup is part of the document. */
const onPage: Readonly<Record<number, PhraseKey>> = {
  63: 'UserManagement',
  64: 'CreateUser',
  65: 'DeleteUser',
  66: 'RoleManager',
  67: 'UserGroupManager',
  68: 'UserHistory',
  69: 'CompanyCustomisation',
  71: 'DeleteCompany',
  72: 'JobGroupManager',
  73: 'TestInstrumentGroupM',
  74: 'CircuitTemplateGroup',
  76: 'ContactGroupManager',
  77: 'UserSummary',
  78: 'ToggleGrouping',
  139: 'ViewCompanyDetails',
  141: 'UserJobManagement',
}

function entry(blockID: number, sBlockType: BlockType, row: Row): BlockEntry {
  const { title, word, titles, heading, helpText, ...own } = row
  const caption = (): string => (word ? htmlWords[word] : title ? phrases[title] : '')
  return {
    bSaveBlock: sBlockType === 'Details' || sBlockType === 'Table',
    downloadStoreCheck: [],
    ...own,
    blockID,
    sBlockType,
    get blockTitle() {
      return [caption()]
    },
    get altFilterBlockTitle() {
      return titles?.flatMap(([jobTypes, other]) =>
        jobTypes.map((filterID) => ({ filterID, altBlockTitle: phrases[other] })),
      )
    },
    get sName() {
      if (heading === false) return undefined
      const own = titles?.find(([jobTypes]) => jobTypes.includes(getLocalStore('filterID') ?? -1))?.[1]
      return own ? phrases[own] : caption()
    },
    get helpText() {
      return helpText && phrases[helpText]
    },
    get requiredTables() {
      return own.requiredTables ?? forms[blockID]?.tables
    },
  }
}

const entries = (type: BlockType, rows: Readonly<Record<number, Row>>): BlockEntry[] =>
  Object.entries(rows).map(([id, row]) => entry(Number(id), type, row))

/** Every block by its number. */
export const reportBlocks: readonly BlockEntry[] = [
  ...entries('Details', details),
  ...entries('Table', tables),
  ...entries('JobTable', jobLists),
  ...entries('Static', fixed),
  ...Object.entries(onPage).map(([id, title]) => entry(Number(id), 'OnPage', { title })),
]

export const findBlock = (id: number): BlockEntry | undefined => reportBlocks.find(({ blockID }) => blockID === id)
