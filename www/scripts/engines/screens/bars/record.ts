import {
  csClose,
  csDelete,
  csDeleteContact,
  csNew,
  csNewContact,
  csReturnToContactList,
  csReturnTocircuitDefaultList,
  csReturnToList,
  csReturnToTestInstrumentList,
} from '#texts'
import { button, fillSlot } from './button.ts'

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
    ['deletePsn', 'delPsn', csDeleteContact],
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
