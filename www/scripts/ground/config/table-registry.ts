import { phrases } from '#texts'

/** Table ids, shared with the service (`dbTableID`). Never renumber. Ids 33 and 39 have no store on the device. */
export const tableIdent = {
  ciInspectionTable: 3,
  ciObservationTable: 4,
  ciBoardTable: 6,
  ciCircuitTable: 8,
  ciRCDTable: 12,
  ciMasterPersonTable: 22,
  ciMasterTestInstrumentTable: 23,
  ciCircuitMasterTable: 24,
  ciInspectionLogTable: 29,
  ciScheduleInspectionTable: 31,
  ciphraseTable: 32,
  ciUserGroupTable: 33,
  ciInspectionGroupTable: 34,
  ciMasterTestInstrumentGroupTable: 35,
  ciCircuitMasterGroupTable: 36,
  ciMasterPersonGroupTable: 38,
  ciScheduleItemTable: 39,
  ciSupplyTable: 40,
  ciInspectionJobDataTable: 41,
  ciAssetTable: 42,
  ciAssetGroupTable: 43,
  ciTestTable: 44,
  ciTestDeviceResultTable: 46,
  ciSiteTable: 47,
  ciLocationTable: 48,
  ciCompanyTestGroupTable: 49,
  ciCompanyAtomicTestTable: 50,
} as const
export type TableIdent = (typeof tableIdent)[keyof typeof tableIdent]

/** Store names. The last seven are retired role tables: keys of older local data and prefixes of the job's contact fields. */
export const tableName = {
  csInspectionTable: 'inspection',
  csObservationTable: 'observation',
  csBoardTable: 'board',
  csCircuitTable: 'circuit',
  csRCDTable: 'rcd',
  csMasterPersonTable: 'masterPerson',
  csMasterTestInstrumentTable: 'masterTestInstrument',
  csCircuitMasterTable: 'circuitMaster',
  csInspectionLogTable: 'inspectionLog',
  csScheduleInspectionTable: 'scheduleInspection',
  csphraseTable: 'phrase',
  csInspectionGroupTable: 'inspectionGroup',
  csMasterTestInstrumentGroupTable: 'masterTestInstrumentGroup',
  csCircuitMasterGroupTable: 'circuitMasterGroup',
  csMasterPersonGroupTable: 'masterPersonGroup',
  csScheduleItemTable: 'scheduleItem',
  csSupplyTable: 'supply',
  csInspectionJobDataTable: 'inspectionJobData',
  csAssetTable: 'asset',
  csAssetGroupTable: 'assetGroup',
  csTestTable: 'test',
  csTestDeviceResultTable: 'testDeviceResult',
  csSiteTable: 'site',
  csLocationTable: 'location',
  csCompanyTestGroupTable: 'companyTestGroup',
  csCompanyAtomicTestTable: 'companyAtomicTest',
  csclientTable: 'client',
  csinstallationTable: 'installation',
  csinspectorTable: 'inspector',
  csInspectionResultTable: 'inspectionResult',
  csdesignerTable: 'designer',
  csconstructorTable: 'constructor',
  csauthoriserTable: 'authoriser',
} as const
/** Entries of releases before 4.1 that held the header of the open job. */
export type RetiredTable =
  'client' | 'installation' | 'inspector' | 'inspectionResult' | 'designer' | 'constructor' | 'authoriser'
export type TableName = Exclude<(typeof tableName)[keyof typeof tableName], RetiredTable | 'scheduleItem'>

/** Names for people, in sync progress and errors. */
export const tableHumanName = {
  csInspectionTable: phrases.Inspection,
  csObservationTable: phrases.Observation,
  csBoardTable: phrases.Board,
  csCircuitTable: phrases.Circuit,
  csRCDTable: phrases.RCD,
  csMasterPersonTable: phrases.Contact,
  csMasterTestInstrumentTable: phrases.TestInstrument,
  csCircuitMasterTable: phrases.CircuitTemplate,
  csInspectionLogTable: phrases.InspectionLog,
  csScheduleInspectionTable: phrases.InspectionSchedule,
  csphraseTable: phrases.ScheduleItem,
  csInspectionGroupTable: phrases.InspectionGroup,
  csMasterTestInstrumentGroupTable: phrases.TestInstrumentGroup,
  csCircuitMasterGroupTable: phrases.CircuitTemplateGrp,
  csMasterPersonGroupTable: phrases.ContactGroup,
  csSupplyTable: phrases.Supply,
  csInspectionJobDataTable: phrases.InspectionDetails,
  csAssetTable: phrases.HVAsset,
  csAssetGroupTable: phrases.AssetGroup,
  csTestTable: phrases.Test,
  csTestDeviceResultTable: phrases.TestResult,
  csSiteTable: phrases.PATSecAssetSite,
  csLocationTable: phrases.Location,
  csCompanyTestGroupTable: phrases.TestGroup,
  csCompanyAtomicTestTable: phrases.PATAtomicTest,
}

/** Where a table lives: row by row in the record database, or whole under its name in the key-value store. */
type StorageType = 'database' | 'keyValue'

interface TableIndex {
  indexField: string
  unique: boolean
}

export interface TableRow {
  /** None for "previousinspection", which is a single value and no table of the service. */
  iTable?: TableIdent
  sStore: TableName | 'previousinspection'
  /** Member of a download answer that holds the rows. */
  sWebStore: string
  /** Item tables: store of the links between items and user groups. */
  sGroupStore?: TableName
  /** Group-link tables: the table of the linked items. */
  iItemStore?: TableIdent
  sItemStore?: TableName
  /** Name for people. */
  sTable: string
  /** Field that identifies a row; for group links the item's id. */
  sID: string
  sIDType: 'integer' | 'guid'
  /** Key path of the object store. */
  sKey?: string
  lstIndexes?: readonly TableIndex[]
  /** Field with the row's name for people, or "". */
  sName: string
  /** Upload and download routes of the service. */
  sWSRoutine?: string
  sWSDownloadRoutine?: string
  /** Fields that must be filled before a row may be uploaded. */
  lNotNullIDs?: readonly string[]
  bDoNotDownload?: boolean
  sStorageType: StorageType
  /** Whose rows these are: the company's or the open job's. */
  sTableType?: 'company' | 'inspection'
  /** How the sync merges returned rows. */
  sAddType?: 'record' | 'recordIDB' | 'groupIDB' | 'noAdd'
  /** How a download answer becomes the stored value. "tableLocalFormat" rebuilds every row by its constructor. */
  sType?: 'value' | 'table' | 'tableLocalFormat' | 'record' | 'recordLocalFormat' | 'link'
}

const database = { sStorageType: 'database', sAddType: 'recordIDB' } as const
const keyValue = { sStorageType: 'keyValue', sAddType: 'record' } as const
const ofCompany = { sTableType: 'company', sWSDownloadRoutine: 'ReturnCompTableDetails' } as const
const ofJob = { sTableType: 'inspection', sWSDownloadRoutine: 'ReturnInspTableDetails' } as const
const guidKey = (field: string) => ({ sID: field, sIDType: 'guid', sKey: field }) as const
const index = (...fields: string[]): TableIndex[] => fields.map((indexField) => ({ indexField, unique: false }))
const groupLinks = (iItemStore: TableIdent, sItemStore: TableName, itemID: string) =>
  ({
    ...ofCompany,
    sStorageType: 'database',
    sAddType: 'groupIDB',
    sType: 'table',
    iItemStore,
    sItemStore,
    sID: itemID,
    sIDType: 'guid',
    sKey: 'autoincrement',
    sName: '',
    lstIndexes: index(itemID, 'groupID'),
  }) as const

/** Every table that is kept on the device or exchanged with the service, in the order in which loops visit them. */
export const tableLookup: readonly TableRow[] = [
  {
    sStore: 'previousinspection',
    sWebStore: 'previousinspection',
    sTable: 'previous inspection',
    sID: '',
    sIDType: 'integer',
    sName: '',
    sStorageType: 'keyValue',
    sTableType: 'inspection',
    sType: 'value',
  },
  {
    ...database,
    iTable: tableIdent.ciInspectionTable,
    sStore: 'inspection',
    sWebStore: 'inspections',
    sGroupStore: 'inspectionGroup',
    sTable: tableHumanName.csInspectionTable,
    sID: 'inspectionID',
    sIDType: 'integer',
    sKey: 'inspectionID',
    sName: 'inspectionName',
    sWSRoutine: 'UploadV7InspectionTableData',
    sWSDownloadRoutine: 'ReturnInspectionDetails',
    sTableType: 'company',
    sType: 'tableLocalFormat',
  },
  {
    ...groupLinks(tableIdent.ciInspectionTable, 'inspection', 'inspectionID'),
    sIDType: 'integer',
    sType: 'tableLocalFormat',
    iTable: tableIdent.ciInspectionGroupTable,
    sStore: 'inspectionGroup',
    sWebStore: 'inspectionGroups',
    sTable: tableHumanName.csInspectionGroupTable,
    sWSRoutine: 'UploadV7InspectionGroupData',
  },
  {
    ...keyValue,
    ...ofJob,
    iTable: tableIdent.ciObservationTable,
    sStore: 'observation',
    sWebStore: 'observations',
    sTable: tableHumanName.csObservationTable,
    sID: 'observationGUID',
    sIDType: 'guid',
    sName: '',
    sWSRoutine: 'UploadV7ObservationData',
    sType: 'table',
  },
  {
    ...database,
    ...ofJob,
    ...guidKey('boardID'),
    iTable: tableIdent.ciBoardTable,
    sStore: 'board',
    sWebStore: 'boards',
    sTable: tableHumanName.csBoardTable,
    sName: 'boardName',
    sWSRoutine: 'UploadV7BoardData',
    sType: 'tableLocalFormat',
  },
  {
    ...database,
    ...ofJob,
    ...guidKey('circuitID'),
    iTable: tableIdent.ciCircuitTable,
    sStore: 'circuit',
    sWebStore: 'circuits',
    sTable: tableHumanName.csCircuitTable,
    sName: '',
    sWSRoutine: 'UploadV7CircuitData',
    lNotNullIDs: ['circuitID', 'boardID'],
    sType: 'tableLocalFormat',
  },
  {
    ...keyValue,
    ...ofJob,
    iTable: tableIdent.ciRCDTable,
    sStore: 'rcd',
    sWebStore: 'rcds',
    sTable: tableHumanName.csRCDTable,
    sID: 'rcdid',
    sIDType: 'guid',
    sName: 'rcdname',
    sWSRoutine: 'UploadV7RCDData',
    sType: 'tableLocalFormat',
  },
  {
    ...database,
    ...ofCompany,
    ...guidKey('personID'),
    iTable: tableIdent.ciMasterPersonTable,
    sStore: 'masterPerson',
    sWebStore: 'masterPersons',
    sGroupStore: 'masterPersonGroup',
    sTable: tableHumanName.csMasterPersonTable,
    sName: 'name',
    sWSRoutine: 'UploadV7MasterPersonData',
    lstIndexes: [
      { indexField: 'privateUserID', unique: true },
      { indexField: 'privateCompanyID', unique: true },
      { indexField: 'uprn', unique: false },
    ],
    sType: 'table',
  },
  {
    ...groupLinks(tableIdent.ciMasterPersonTable, 'masterPerson', 'personID'),
    iTable: tableIdent.ciMasterPersonGroupTable,
    sStore: 'masterPersonGroup',
    sWebStore: 'masterPersonGroups',
    sTable: tableHumanName.csMasterPersonGroupTable,
    sWSRoutine: 'UploadV7MasterPersonGroupData',
  },
  {
    ...keyValue,
    ...ofCompany,
    iTable: tableIdent.ciMasterTestInstrumentTable,
    sStore: 'masterTestInstrument',
    sWebStore: 'masterTestInstruments',
    sGroupStore: 'masterTestInstrumentGroup',
    sTable: tableHumanName.csMasterTestInstrumentTable,
    sID: 'testInstrumentID',
    sIDType: 'guid',
    sName: 'timodel',
    sWSRoutine: 'UploadV7MasterTestInstrumentData',
    sType: 'table',
  },
  {
    ...groupLinks(tableIdent.ciMasterTestInstrumentTable, 'masterTestInstrument', 'testInstrumentID'),
    iTable: tableIdent.ciMasterTestInstrumentGroupTable,
    sStore: 'masterTestInstrumentGroup',
    sWebStore: 'masterTestInstrumentGroups',
    sTable: tableHumanName.csMasterTestInstrumentGroupTable,
    sWSRoutine: 'UploadV7MasterTestInstrumentGroupData',
  },
  {
    ...database,
    ...ofCompany,
    ...guidKey('circuitMasterID'),
    iTable: tableIdent.ciCircuitMasterTable,
    sStore: 'circuitMaster',
    sWebStore: 'circuitMasters',
    sGroupStore: 'circuitMasterGroup',
    sTable: tableHumanName.csCircuitMasterTable,
    sName: 'circuitDefaultRef',
    sWSRoutine: 'UploadV7CircuitMasterData',
    sType: 'table',
  },
  {
    ...groupLinks(tableIdent.ciCircuitMasterTable, 'circuitMaster', 'circuitMasterID'),
    iTable: tableIdent.ciCircuitMasterGroupTable,
    sStore: 'circuitMasterGroup',
    sWebStore: 'circuitMasterGroups',
    sTable: tableHumanName.csCircuitMasterGroupTable,
    sWSRoutine: 'UploadV7CircuitMasterGroupData',
  },
  {
    ...keyValue,
    ...ofJob,
    iTable: tableIdent.ciScheduleInspectionTable,
    sStore: 'scheduleInspection',
    sWebStore: 'scheduleInspections',
    sTable: tableHumanName.csScheduleInspectionTable,
    sID: 'scheduleItemID',
    sIDType: 'integer',
    sName: '',
    sWSRoutine: 'UploadV7ScheduleInspectionData',
    sType: 'table',
  },
  {
    ...keyValue,
    ...ofCompany,
    iTable: tableIdent.ciphraseTable,
    sStore: 'phrase',
    sWebStore: 'phrases',
    sTable: tableHumanName.csphraseTable,
    sID: 'phraseID',
    sIDType: 'guid',
    sName: 'phraseText',
    sWSRoutine: 'UploadV7PhraseData',
    sType: 'table',
  },
  {
    iTable: tableIdent.ciInspectionLogTable,
    sStore: 'inspectionLog',
    sWebStore: 'inspectionLogs',
    sTable: tableHumanName.csInspectionLogTable,
    sID: 'inspectionLogID',
    sIDType: 'guid',
    sName: '',
    sWSRoutine: 'UploadV7InspectionLogGuidData',
    sStorageType: 'keyValue',
    sTableType: 'inspection',
    sAddType: 'noAdd',
    sType: 'table',
  },
  {
    ...database,
    ...ofJob,
    ...guidKey('supplyID'),
    iTable: tableIdent.ciSupplyTable,
    sStore: 'supply',
    sWebStore: 'supplys',
    sTable: tableHumanName.csSupplyTable,
    sName: 'supplyName',
    sWSRoutine: 'UploadV7SupplyData',
    lNotNullIDs: ['inspectionID'],
    sType: 'tableLocalFormat',
  },
  {
    ...database,
    ...ofJob,
    ...guidKey('inspectionJobDataID'),
    iTable: tableIdent.ciInspectionJobDataTable,
    sStore: 'inspectionJobData',
    sWebStore: 'inspectionJobDatas',
    sTable: tableHumanName.csInspectionJobDataTable,
    sName: '',
    sWSRoutine: 'UploadV7InspectionJobDataData',
    sType: 'tableLocalFormat',
  },
  {
    ...database,
    ...ofJob,
    ...guidKey('testID'),
    iTable: tableIdent.ciTestTable,
    sStore: 'test',
    sWebStore: 'tests',
    sTable: tableHumanName.csTestTable,
    sName: 'testName',
    sWSRoutine: 'UploadV7TestData',
    lstIndexes: index('clientID', 'siteID'),
    sType: 'table',
  },
  {
    ...database,
    ...ofCompany,
    ...guidKey('assetID'),
    iTable: tableIdent.ciAssetTable,
    sStore: 'asset',
    sWebStore: 'assets',
    sTable: tableHumanName.csAssetTable,
    sName: 'assetName',
    sWSRoutine: 'UploadV7AssetData',
    lstIndexes: index('clientID', 'siteID'),
    sType: 'table',
  },
  {
    ...groupLinks(tableIdent.ciAssetTable, 'asset', 'assetID'),
    iTable: tableIdent.ciAssetGroupTable,
    sStore: 'assetGroup',
    sWebStore: 'assetGroups',
    sTable: tableHumanName.csAssetGroupTable,
    sWSRoutine: 'UploadV7AssetGroupData',
  },
  {
    ...guidKey('testDeviceResultID'),
    iTable: tableIdent.ciTestDeviceResultTable,
    sStore: 'testDeviceResult',
    sWebStore: 'testDeviceResult',
    sTable: tableHumanName.csTestDeviceResultTable,
    sName: '',
    lstIndexes: index('inspectionID'),
    bDoNotDownload: true,
    sStorageType: 'database',
    sAddType: 'noAdd',
  },
  {
    ...database,
    ...ofCompany,
    ...guidKey('siteID'),
    iTable: tableIdent.ciSiteTable,
    sStore: 'site',
    sWebStore: 'sites',
    sTable: tableHumanName.csSiteTable,
    sName: 'siteName',
    sWSRoutine: 'UploadV7SiteData',
    lstIndexes: index('clientID'),
    sType: 'table',
  },
  {
    ...database,
    ...ofCompany,
    ...guidKey('locationID'),
    iTable: tableIdent.ciLocationTable,
    sStore: 'location',
    sWebStore: 'locations',
    sTable: tableHumanName.csLocationTable,
    sName: 'locationName',
    sWSRoutine: 'UploadV7LocationData',
    lstIndexes: index('clientID'),
    sType: 'table',
  },
  {
    ...database,
    ...ofCompany,
    ...guidKey('companyTestGroupID'),
    iTable: tableIdent.ciCompanyTestGroupTable,
    sStore: 'companyTestGroup',
    sWebStore: 'companyTestGroups',
    sTable: tableHumanName.csCompanyTestGroupTable,
    sName: '',
    sWSRoutine: 'UploadV7CompanyTestGroupData',
    sType: 'table',
  },
  {
    ...database,
    ...ofCompany,
    ...guidKey('companyAtomicTestID'),
    iTable: tableIdent.ciCompanyAtomicTestTable,
    sStore: 'companyAtomicTest',
    sWebStore: 'companyAtomicTests',
    sTable: tableHumanName.csCompanyAtomicTestTable,
    sName: '',
    sWSRoutine: 'UploadV7CompanyAtomicTestData',
    sType: 'table',
  },
]
