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
  /** Stores that the block being filled needs, and how many are still to come. */
  downloadStoreList: string[]
  downloadTotal: number
  downloadCount: number
  /** The same counts for the stores that load in the background. */
  downloadTotalCheck: number
  downloadCountCheck: number
  /** Stores whose download failed once; a second failure gives them up. */
  errorStoreList: string[]

  /** What started the save in progress. */
  callType: SaveCall | undefined
  /** The control being edited; it is saved before navigation, sync and unload. */
  saveCntFocus: HTMLElement | undefined
  /** Markup and template of the edit control in the open table cell. */
  gscntHTML: string
  gicnttypeID: number
  /** True while the page unloads: the last save must leave before the page goes. */
  setSync: boolean
  /** Reopens an edit control after a minute sync. */
  reopenKiteControl: () => void

  /** Safety timer of the wait mask. */
  loadingTimeout: Timer | undefined
  /** Repeating timer that looks for an instrument; page changes clear it. */
  connectBTInterval: Timer | undefined
  checkPATConnectionInterval: Timer | undefined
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
  /** Board default waiting for the user's answer whether the circuits take it. */
  sInsResistance: string

  /** The appliance-test page: messages show at once, and a button's function runs before its dialog closes. */
  PAT_modal: boolean
  PATTestRunning: boolean
  /** Id of the input that the on-screen keypad edits. */
  selectedInputWithKeyboard: string

  /** Import of a tester's exported file. */
  RQM550json: RQM550Json
  RQM550CSVFile: File | undefined
  /** Clients with fewer assets than this are imported on the device, the others by the service. */
  RQM550ImportThreshold: number
}

export const page: PageState = {
  downloadStoreList: [],
  downloadTotal: 0,
  downloadCount: 0,
  downloadTotalCheck: 0,
  downloadCountCheck: 0,
  errorStoreList: [],
  callType: undefined,
  saveCntFocus: undefined,
  gscntHTML: '',
  gicnttypeID: -1,
  setSync: false,
  reopenKiteControl: () => {},
  loadingTimeout: undefined,
  connectBTInterval: undefined,
  checkPATConnectionInterval: undefined,
  timerIDSynch: undefined,
  timerIDUploadLS: undefined,
  timerIDSyncGroups: undefined,
  bRunUploadSaveStorage: true,
  bRunSyncGroups: true,
  bAddGroupingColumn: false,
  displaySaveFileWarning: false,
  bWizardAdd: false,
  sInsResistance: '',
  PAT_modal: false,
  PATTestRunning: false,
  selectedInputWithKeyboard: '',
  RQM550json: {},
  RQM550CSVFile: undefined,
  RQM550ImportThreshold: 0,
}
