import { late } from '#base'
import type { SaveCall, SynchTypeName } from '#config'

/**
 * What a run needs of the page around it. `joinSync` answers; a run without a page goes on without them.
 */
export const asks = {
  /** Stores what the control with the focus holds. */
  checkBlockSaved: late<(callType: SaveCall | SynchTypeName) => Promise<unknown>>('checkBlockSaved'),
  /** A table holds other values than before: the open block may have to show them. */
  tableChanged: late<(iTable: number) => void>('tableChanged'),
  /** The open appliance test holds other values than before. */
  refillTestPage: late<() => Promise<unknown>>('refillTestPage'),
  /** Jobs that the user sees no more, with nothing left to send, leave the device. Gives the one that he is in: it stays. */
  leaveJobs: late<(ids: readonly number[]) => Promise<number[]>>('leaveJobs'),
  /** The service does not give the user the tables of the open job. */
  refuseJob: late<() => Promise<void>>('refuseJob'),
  /** Sends the job file, the last resort for rows that the service did not take. */
  uploadLocalStorage: late<() => unknown>('uploadLocalStorage'),
  showSyncModal: late<(tables: number) => void>('showSyncModal'),
  closeSyncModal: late<() => void>('closeSyncModal'),
  setPageLoading: late<() => void>('setPageLoading'),
  /** The job has its first EV charging point: menus and fields show what goes with it. */
  showEVParts: late<() => void>('showEVParts'),
  /** The open page's own help pop-up, which waited for the dialog. */
  checkForHelpPopupOnPageLoad: late<() => void>('checkForHelpPopupOnPageLoad'),
  createphraseListForSearch: late<() => unknown>('createphraseListForSearch'),
  /** Adds an observation for one item of the schedule. */
  addNewObservationLocal:
    late<(params: { iInspection: number | null; ischeduleItem: number }) => unknown>('addNewObservationLocal'),
  saveFileToAppStorageIfCordova: late<() => Promise<unknown>>('saveFileToAppStorageIfCordova'),
}
