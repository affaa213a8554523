import { late, type Markup } from '#base'
import type { SaveCall, SynchTypeName } from '#config'

/** A bound control's id and the stored value of its field. */
export interface ControlValue {
  keyName: string
  keyValue: unknown
}

/** What a table is built from. */
export interface TableParams {
  /** The record whose rows are shown; nothing for tables of the company. */
  iID: string | number | null
  iBlock: number
  tableName: string
  tableClass: string
  tableType: string
  /** Block that opens a row's record. */
  iDetailBlock: number | null
}

/** A click on the report buttons and lists of other rooms is theirs; these are the calls that drawing and moving need. */
export const asks = {
  // Forms
  /** Saves the control with the focus. Settles once it is stored; false when a rule refused the value. */
  checkBlockSaved: late<(callType: 'MoveToBlock' | SaveCall | SynchTypeName) => Promise<unknown>>('checkBlockSaved'),
  /** Reads a block's record and delivers the values of its controls, once per set of records. Settles after the last. */
  returnBlockControlDataListLocal: late<
    (iBlock: number, deliver: (values: ControlValue[]) => unknown) => Promise<unknown>
  >('returnBlockControlDataListLocal'),
  /** Writes the values into the page; with `bRefreshDDLs` the data-fill hooks of their blocks follow. */
  onDataReturned:
    late<(values: ControlValue[], bRefreshDDLs: boolean, bRefreshRFCinputs: boolean) => unknown>('onDataReturned'),
  /** Keeps the job's share of the permitted Zs under "supplyMaxZsScale". */
  GetMaxZsScaleForSupply: late<() => unknown>('GetMaxZsScaleForSupply'),
  fillTIDDL: late<(iBlock: number) => unknown>('fillTIDDL'),
  fillContactField: late<(iBlock: number) => unknown>('fillContactField'),
  fillSupplyDDL: late<(iBlock: number, list: string, iInspection: number | null) => Promise<unknown>>('fillSupplyDDL'),
  fillBoardCircuitDDLs:
    late<(iBlock: number, boardList: string, circuitList: string, boardID: string | null) => Promise<unknown>>(
      'fillBoardCircuitDDLs',
    ),
  returnBrdUnitAreaDDLList:
    late<
      (iBlock: number, boards: unknown[], controlID: string, addOther: boolean, addOtherOnDetails: boolean) => unknown
    >('returnBrdUnitAreaDDLList'),
  fillCircuitDesignationDDL: late<(iBlock: number) => unknown>('fillCircuitDesignationDDL'),
  fillCircuitRCDDDL: late<(iBlock: number) => unknown>('fillCircuitRCDDDL'),
  fillSIGroupDDL: late<(iBlock: number) => unknown>('fillSIGroupDDL'),
  InsertItemsToDll: late<(items: [value: string, text: string][], target: string) => unknown>('InsertItemsToDll'),
  ddlMeansOfEarthingChange: late<() => unknown>('ddlMeansOfEarthingChange'),

  // Tables
  /** Settles when the table stands in its block and the block's fill hooks have run. */
  CreateTableListDataFromBlockData: late<(params: TableParams) => Promise<unknown>>('CreateTableListDataFromBlockData'),
  /** Sets the filters of a block's table above it, each time the block is drawn. */
  CreateFilterBarForBlock: late<(iBlock: number) => unknown>('CreateFilterBarForBlock'),
  checkForObservationWarningMessage: late<() => unknown>('checkForObservationWarningMessage'),
  setCurrentActiveRowToStore: late<(iBlock: number, rowID: string | number) => unknown>('setCurrentActiveRowToStore'),
  positionTableToActiveRow: late<(iBlock: number) => unknown>('positionTableToActiveRow'),

  // Jobs
  getAppFilesForUIFileList: late<() => unknown>('getAppFilesForUIFileList'),

  // Installation records
  /** Opens the RCD of a job that has a single circuit. */
  selectOwnRcd: late<() => Promise<void>>('selectOwnRcd'),
  getLastcircuitLocal: late<() => unknown>('getLastcircuitLocal'),
  ddlboardSupplyTypeChange: late<() => unknown>('ddlboardSupplyTypeChange'),
  CreateSupplySelectList: late<(containerID: string, labelID: string) => unknown>('CreateSupplySelectList'),

  // Observations and schedule of inspections
  checklistTypeNotSetModalAppear: late<() => unknown>('checklistTypeNotSetModalAppear'),
  regCompliedWithNotSetModalAppear: late<() => unknown>('regCompliedWithNotSetModalAppear'),
  returnscheduleItemIDLocal: late<(observationGUID: string | null) => unknown>('returnscheduleItemIDLocal'),
  HideObsPlaceHolderText: late<() => unknown>('HideObsPlaceHolderText'),

  // Contacts
  /** Keeps the contact section on screen in the address book. Settles when that is done; false when the user declines. */
  confirmSaveContact: late<(bAutoSave: boolean) => Promise<unknown>>('confirmSaveContact'),

  // Reports
  fillPrintOptionsCheckboxes: late<() => unknown>('fillPrintOptionsCheckboxes'),

  // Assets
  returnObsAssetList: late<() => Promise<[id: string, name: string][]>>('returnObsAssetList'),
  GetAtomicTestsForTestGroup:
    late<(companyTestGroupID: string) => Promise<{ assetClass: string; tests: unknown[] }>>(
      'GetAtomicTestsForTestGroup',
    ),
  /** Whether the job has a test of its own; nothing for a job without a client. */
  CheckClientAndTestForPATJob: late<() => Promise<boolean | undefined>>('CheckClientAndTestForPATJob'),
  /** Opens the import of appliance data. */
  loadPATDataImport: late<() => unknown>('loadPATDataImport'),

  // Appliance tests
  /** Builds the whole page of the current asset and its test, and ends the busy state. */
  createPATTestSectionsPage: late<() => unknown>('createPATTestSectionsPage'),
  GetPATSectionHTML:
    late<
      (
        asset: { assetType: string },
        view: 'DESIGN_VIEW' | 'RUN_VIEW',
        tests: unknown[],
        results: object,
      ) => Markup | Promise<Markup>
    >('GetPATSectionHTML'),
  GetSelectedPATRegCompliedWith: late<() => string | undefined>('GetSelectedPATRegCompliedWith'),

  // Instruments
  /** Marks the tester buttons as connected or not. */
  checkDeviceConnected: late<() => unknown>('checkDeviceConnected'),
  showOhmmeterStatus: late<() => unknown>('showOhmmeterStatus'),
  ReloadTestChartAndSummaryData: late<() => unknown>('ReloadTestChartAndSummaryData'),
}
