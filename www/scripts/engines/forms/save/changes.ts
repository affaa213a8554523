/** A control that holds a field of a record saves itself as soon as its value has changed. */
import { partOf } from '#base'
import { blockID, csInputChangeSaveCall } from '#config'
import { getLocalStore, setStore } from '#store'
import { asks } from '../asks.ts'
import { saveControlByClass } from './save.ts'

type Control = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement
type Save = (control: Control, event: Event) => unknown

const plain: Save = (control, event) => saveControlByClass(control, event, csInputChangeSaveCall)

/** The inspector's own details stand in the profiles too. */
const inspector: Save = async (control, event) => {
  const { checkUpdateCompanyUserProfiles: keep } = asks
  if ((await plain(control, event)) && keep.answered) keep(control)
}

const naming: readonly (string | undefined)[] = ['client', 'installation'].flatMap((role) =>
  ['Name', 'TradingTitle', 'Address1'].map((field) => role + field),
)

/** Somebody who is not in the address book yet: leaving the section offers to keep him. */
const contact: Save = (control, event) => {
  const personID = getLocalStore('personID')
  if (naming.includes(partOf(control.id, 'field')) && (!personID || personID === 'null'))
    void setStore('contactEditedNotSaved', true)
  return plain(control, event)
}

const testGroup: Save = (control, event) =>
  asks.saveTestGroupControl.answered ? asks.saveTestGroupControl(control, event) : plain(control, event)

const byBlock: Readonly<Record<number, Save>> = {
  [blockID.iinspectorDetails]: inspector,
  [blockID.iclientDetails]: contact,
  [blockID.iinstallationDetails]: contact,
  [blockID.iPATTestGroupDetail]: testGroup,
  [blockID.iPATTestGroupAtomicTests]: testGroup,
}

/** The editor of a table cell waits for Done or Enter: the user may still choose a replacement. */
export function onChange(event: Event, element: HTMLElement): void {
  if (!element.classList.contains('saveControl') || element.classList.contains('kitecontrol')) return
  const save = byBlock[getLocalStore('currentBlock') ?? -1] ?? plain
  void save(element as Control, event)
}
