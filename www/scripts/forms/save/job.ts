import type { SaveCall, SynchTypeName } from '../../config/index.ts'

export type CallType = SaveCall | SynchTypeName | 'MoveToBlock'

/** One save of one control. It is passed along, so that another save that starts meanwhile changes nothing about it. */
export interface SaveJob {
  control: HTMLElement
  callType: CallType
  /** What stood in the control when the save began: the user may type on. */
  typed: string
  /** Runs at the end in place of the focus going back to the table. */
  afterwards?: (() => void) | undefined
}
