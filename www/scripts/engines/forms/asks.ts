import { late } from '#base'
import type { Mark } from '#config'
import type { Circuit, Values } from '#records'

/** A device as the circuit's control shows it. `keyOther` names the circuit when the device is new. */
export interface RcdItem {
  keyValue: string
  keyName: string
  keyOther: string
}

/** What the forms ask of the rooms above them. */
export const asks = {
  // Tables
  /** Puts the focus back on the cell that last had it. */
  addCellFocus: late<() => unknown>('addCellFocus'),
  setCurrentFocusedCellToStore:
    late<(iBlock: number | null, cellID: string) => unknown>('setCurrentFocusedCellToStore'),

  // Sync
  /** Fetches every table of the job that the device lacks. */
  downloadinspectionP: late<(iInspection: number) => Promise<unknown>>('downloadinspectionP'),

  // Installation records
  /** Makes the RCD or RCBO of a circuit, or updates the one it has. Without a name there is none: `keyValue` is empty. */
  addNewRCDLocalForCircuit:
    late<
      (
        device: {
          sType?: 'RCBO' | 'RCD'
          boardID: string | null
          circuitID: string | null
          iInspection: number | null
          rcdbsen?: string
          rcdtypeNo?: string
          rcdrating?: string
        },
        circuit: Circuit,
      ) => RcdItem | Promise<RcdItem>
    >('addNewRCDLocalForCircuit'),

  /**
   * Feeds the open board from the one that the list shows, unless that gets its own supply from it. False when nothing
   * was stored and the user was told.
   */
  selectBoardSupply: late<(list: HTMLSelectElement) => Promise<boolean>>('selectBoardSupply'),

  // Observations and schedule of inspections
  /** Asks when answers would leave the job's checklists with the change. False when they are to stay. */
  mayLeaveAnswers: late<(change: Values) => Promise<boolean>>('mayLeaveAnswers'),
  /** Takes the schedule along to another edition of the regulations. */
  onChangeRegCompliedWith: late<(identifier: Mark) => Promise<void>>('onChangeRegCompliedWith'),
  /** Keeps the schedule item for the earth electrode in step with the means of earthing. */
  setscheduleItem32Local:
    late<(params: { iInspection: number | null; bSet: boolean }) => unknown>('setscheduleItem32Local'),
  /** Stores the schedule item that the open observation's form shows. */
  saveObs: late<(iBlock: number | null, reference: number, callType: string) => unknown>('saveObs'),
  /** Puts a phrase into the observation text. */
  setphrase: late<(list: HTMLElement | null, text: string) => unknown>('setphrase'),
  addphraseLocal: late<(phraseText: string, scheduleItemID: number | null) => Promise<unknown>>('addphraseLocal'),

  // Contacts, instruments, templates
  /** Opens the dialog for a new instrument, which then is the list's value. */
  inspCreateTI: late<(list: HTMLElement) => unknown>('inspCreateTI'),
  /** Whether the user may tick or clear the approval of a signature; he has been told when not. */
  checkStrictSigning: late<(box: HTMLElement) => Promise<boolean>>('checkStrictSigning'),
  /** Carries a change of the inspector's own details into his and the company's contact. */
  checkUpdateCompanyUserProfiles: late<(control: HTMLElement) => unknown>('checkUpdateCompanyUserProfiles'),
  /** Copies a circuit template into a circuit. Settles when the circuit is stored. */
  setMasterDetailsLocal:
    late<
      (request: {
        iMasterID: string | null
        sMasterTable: string
        iSlaveID: string | null
        slaveItem: Circuit | Record<string, never>
        sSlaveTable: string
        iInspection: number | null
      }) => Promise<unknown>
    >('setMasterDetailsLocal'),

  // Assets and appliance tests
  returnObsTestList: late<(assetID: string) => Promise<[id: string, name: string][]>>('returnObsTestList'),
  /** A change on the forms of a test group, whose records are made at their first change. */
  saveTestGroupControl: late<(control: HTMLElement, event?: Event) => Promise<unknown>>('saveTestGroupControl'),
}
