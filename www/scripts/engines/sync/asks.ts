import { late } from '#base'
import type { SaveCall, SynchTypeName } from '#config'
import type { Inspection, Observation, ScheduleInspection, Test } from '#records'

/**
 * Brings what follows from a row in line, once the service's copy and the device's changes are put together. `seen`: the
 * service's copy before both changed; nothing when it had none.
 */
export type Judge<T> = (online: T, merged: T, local: T, seen?: T) => T

/**
 * What a run needs of the page around it. `joinSync` answers; a run without a page goes on without them.
 */
export const asks = {
  /** Stores what the control with the focus holds. */
  checkBlockSaved: late<(callType: SaveCall | SynchTypeName) => Promise<unknown>>('checkBlockSaved'),
  /** A table holds other values than before: the open block may have to show them. */
  tableChanged: late<(iTable: number) => void>('tableChanged'),
  /**
   * What makes the status of a test follow from its results again after they were put together with those of another
   * device. Asked for before the rows are stored: it must not wait while they are.
   */
  judgeMergedTests: late<() => Promise<Judge<Test>>>('judgeMergedTests'),
  /** The same for the code of a finding, and for the answer to an item of the schedule. */
  judgeMergedFindings: late<() => Judge<Observation>>('judgeMergedFindings'),
  judgeMergedAnswers: late<() => Judge<ScheduleInspection>>('judgeMergedAnswers'),
  /** The same for readings of the installation that fail. */
  judgeMergedReadings: late<() => Judge<Readonly<Record<string, unknown>>>>('judgeMergedReadings'),
  /** The same for the overall assessment of a job. */
  judgeMergedJobs: late<() => Judge<Inspection>>('judgeMergedJobs'),
  /** The open appliance test holds other values than before. */
  refillTestPage: late<() => Promise<unknown>>('refillTestPage'),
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
