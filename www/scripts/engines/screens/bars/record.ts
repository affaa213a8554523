import { csUserRoleAddressManager } from '#config'
import {
  csClose,
  csDelete,
  csDeleteContact,
  csNew,
  csNewContact,
  csReturnToContactList,
  csReturnTocircuitDefaultList,
  csReturnTocircuitList,
  csReturnToList,
  csReturnToRCDList,
  csReturnToTestInstrumentList,
} from '#texts'
import { hasRole } from '../place.ts'
import { button, fillSlot, hasClassicTester, showTesterButtons, testerButton } from './button.ts'

type Row = readonly [id: string, mark: string, text: string, title?: string]

/** Close, New and Delete of a record: the same in the title and below the form. */
function recordButtons(...rows: Row[]): void {
  const at = (place: 'Top' | 'Bot') => rows.map(([id, ...look]) => button(`${id}${place}`, ...look))
  fillSlot('btnDivTop', ...at('Top'))
  fillSlot('btnDivBot', ...at('Bot'))
}

export const ButtonsObsCloseDelete = (): void =>
  recordButtons(['closeObs', 'btn-blue closeObs', csClose, csReturnToList], ['deleteObs', 'delObs', csDelete])

export const ButtonsPsn = (): void =>
  recordButtons(
    ['closePsn', 'btn-blue closePsn', csClose, csReturnToContactList],
    ['newPsn', 'addPsn', csNewContact],
    ...(hasRole(csUserRoleAddressManager) ? [['deletePsn', 'delPsn', csDeleteContact] as const] : []),
  )

export const ButtonsTI = (): void =>
  recordButtons(
    ['closeTI', 'btn-blue closeTI', csClose, csReturnToTestInstrumentList],
    ['newTI', 'addTI', csNew],
    ['deleteTI', 'delTI', csDelete],
  )

export const ButtonscircuitDefault = (): void =>
  recordButtons(
    ['closecircuitDefault', 'btn-blue closeCD', csClose, csReturnTocircuitDefaultList],
    ['newcircuitDefault', 'addCD', csNew],
    ['DeletecircuitMaster', 'delCD', csDelete],
  )

/** For a circuit or an RCD that is opened by itself. On a board's page the board's own buttons lead back. */
function closeBesideTester(id: string, mark: string, title: string): void {
  const close = (place: 'Top' | 'Bot') => button(`${id}${place}`, `btn-blue ${mark}`, csClose, title)
  fillSlot('btnDivTop', close('Top'), testerButton('kzrTop'))
  fillSlot('btnDivBot', close('Bot'))
  showTesterButtons(hasClassicTester())
}

export const Buttonscircuit = (): void => closeBesideTester('closeCctDet', 'closeCct', csReturnTocircuitList)
export const ButtonsRCD = (): void => closeBesideTester('closeRCDDet', 'closeRCD', csReturnToRCDList)
