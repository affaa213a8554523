import type { SaveCall } from './save-calls.ts'

/** A parsed tester export: its clients with their assets and results. The import defines the entries. */
interface RQM550Json {
  filedata?: unknown[]
}

export interface RQM550Codes {
  sFlagTrue: string
  sFlagFalse: string
  sResultPass: string
  sResultFail: string
  sResultSkipped: string
}

type Timer = ReturnType<typeof setTimeout>

/** What the rooms of one document share. It is gone when the document unloads. */
interface PageState {
  /** Stores whose download failed once; a second failure gives them up. */
  errorStoreList: string[]

  /** What started the save in progress. */
  callType: SaveCall | undefined
  /** The control being edited; it is saved before navigation, sync and unload. */
  saveCntFocus: HTMLElement | undefined
  /** Template of the edit control in the open table cell. */
  gicnttypeID: number
  /** True while the page unloads: the last save must leave before the page goes. */
  setSync: boolean

  /** Safety timer of the wait mask. */
  loadingTimeout: Timer | undefined
  /** Minute sync, upload of the local data, check of the group settings. */
  timerIDSynch: Timer | undefined
  timerIDUploadLS: Timer | undefined
  timerIDSyncGroups: Timer | undefined
  bRunUploadSaveStorage: boolean
  bRunSyncGroups: boolean

  /** The jobs tables show their user-group column. */
  bAddGroupingColumn: boolean
  /** The offer to save the job as a file shows from its second call on. */
  displaySaveFileWarning: boolean
  /** Circuits are being added one by one as part of creating a board. */
  bWizardAdd: boolean

  /** The appliance-test page: messages show at once, and a button's function runs before its dialog closes. */
  PAT_modal: boolean
  /** Id of the input that the on-screen keypad edits. */
  selectedInputWithKeyboard: string

  /** Import of a tester's exported file. */
  RQM550json: RQM550Json
  RQM550CSVFile: File | undefined
  /** Clients with fewer assets than this are imported on the device, the others by the service. */
  RQM550ImportThreshold: number

  /** Agreed names that nothing in the app depends on. */
  downloadStoreList: string[]
  downloadTotal: number
  downloadCount: number
  downloadTotalCheck: number
  downloadCountCheck: number
  gscntHTML: string
  reopenKiteControl: () => void
  connectBTInterval: Timer | undefined
  checkPATConnectionInterval: Timer | undefined
  sInsResistance: string
  PATTestRunning: boolean
}

export const page: PageState = {
  errorStoreList: [],
  callType: undefined,
  saveCntFocus: undefined,
  gicnttypeID: -1,
  setSync: false,
  loadingTimeout: undefined,
  timerIDSynch: undefined,
  timerIDUploadLS: undefined,
  timerIDSyncGroups: undefined,
  bRunUploadSaveStorage: true,
  bRunSyncGroups: true,
  bAddGroupingColumn: false,
  displaySaveFileWarning: false,
  bWizardAdd: false,
  PAT_modal: false,
  selectedInputWithKeyboard: '',
  RQM550json: {},
  RQM550CSVFile: undefined,
  RQM550ImportThreshold: 0,
  downloadStoreList: [],
  downloadTotal: 0,
  downloadCount: 0,
  downloadTotalCheck: 0,
  downloadCountCheck: 0,
  gscntHTML: '',
  reopenKiteControl: () => {},
  connectBTInterval: undefined,
  checkPATConnectionInterval: undefined,
  sInsResistance: '',
  PATTestRunning: false,
}
