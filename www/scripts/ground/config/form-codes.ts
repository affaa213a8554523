/** First element of a control id: what saving and filling a block do with the control. */
export const ciNoUpdateRow = 0
export const ciDataRow = 1
export const ciDataUpdateOnlyRow = 2
export const ciHeadingRow = 3
export const ciControlRow = 4

/** Template of a control in the block catalogue and the table-cell editor. */
export const controlTemplate = {
  labelTemp: 0,
  textLgTemp: 1,
  buttonTempA: 2,
  checkBoxListTemp: 3,
  textMLTemp: 4,
  dropLgTemp: 5,
  checkBoxTemp: 6,
  textSmTemp: 8,
  radioListTemp: 10,
  nothingTemp: 11,
  buttonTempB: 12,
  imageTemp: 13,
  dropSmTemp: 14,
  dropSQLLgTemp: 15,
  comboBoxTemp: 16,
  fileTemp: 17,
  dropLoadTemp: 19,
  uploadTemp: 20,
  dropSQLSmTemp: 22,
  dateTemp: 24,
  dropSQLLgOtherTemp: 26,
  textMLTempSmall: 27,
  dropSQLLgShowAllTemp: 28,
  dropSQLSmOtherTemp: 29,
  filledByClient: 30,
  dropMultiLineComboTemp: 31,
  imageNoButtonsTemp: 32,
  siDetailCol: 33,
  siPara: 34,
  narrowTableCol: 35,
  textMLUneditableTemp: 50,
} as const

/** Kind of test-instrument list on a form, told from the field name or the control's class. */
export const iTestInstrumentCont = 0
export const iTestInstrumentInsRes = 1
export const iTestInstrumentLoop = 2
export const iTestInstrumentRCD = 3
export const iTestInstrumentElectrode = 4
export const iTestInstrumentOther = 5

/** Kind of observation table on screen, kept under "obsTable". */
export const generalObsTable = 0
export const boardObsTable = 1
export const obsSummTable = 2
export const mewSingleObsTable = 3
export const testsObsTable = 4
export const assetsObsTable = 5

/** Control type that a save of an observation names for a chosen schedule item. */
export const iObsRefSI = 1

/** `typeID` of a phrase that a user added; 0 marks phrases that the lists leave out. */
export const ciUserphraseType = 1

/** Result data of a high-voltage test that a report prints. */
export const HVPrintResultsDataTable = { iNoData: 0, iSummaryData: 1, iFullData: 2 } as const

/** The installation-type control, whose value "New installation" hides the previous inspection. */
export const sinstallationType = '1*3*installationType*0*14*3'

/** Lists inside dialogs that their openers fill. */
export const sBrdFilterChangeModal = 'board-id-focus'
export const sCctFilterChangeModal = 'circuit-id-focus'
export const sBrdSupplyChangeModal = 'supply-board-id-focus'
export const sCctSupplyChangeModal = 'supply-circuit-id-focus'
export const sTIModelModal = 'ti-model-id-focus'
