/** A control that holds a field of a record saves itself as soon as its value has changed. */
import { partOf } from '#base'
import { blockID, csInputChangeSaveCall } from '#config'
import { formsAsks, ringFaults, saveControlByClass } from '#forms'
import { getLocalStore, setStore } from '#store'
import { saveFaultBox, saveRingReading } from './ring.ts'

type Control = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement
type Save = (control: Control, event: Event) => unknown

const plain: Save = (control, event) => saveControlByClass(control, event, csInputChangeSaveCall)

/** The inspector's own details stand in the profiles too. */
const inspector: Save = (control, event) =>
  saveControlByClass(control, event, csInputChangeSaveCall, () => {
    if (formsAsks.checkUpdateCompanyUserProfiles.answered) formsAsks.checkUpdateCompanyUserProfiles(control)
  })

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

const faultBoxes = new Set(Object.values(ringFaults))

const circuit: Save = (control, event) => {
  const field = partOf(control.id, 'field') ?? ''
  if (field in ringFaults) return saveRingReading(control, field)
  if (faultBoxes.has(field)) return saveFaultBox(control as HTMLInputElement, field)
  return plain(control, event)
}

const testGroup: Save = (control, event) =>
  formsAsks.saveTestGroupControl.answered ? formsAsks.saveTestGroupControl(control, event) : plain(control, event)

const byBlock: Readonly<Record<number, Save>> = {
  [blockID.iinspectorDetails]: inspector,
  [blockID.iclientDetails]: contact,
  [blockID.iinstallationDetails]: contact,
  [blockID.iCircuitDetailsTestResultsRFCWorkDoneDetails]: circuit,
  [blockID.iPATTestGroupDetail]: testGroup,
  [blockID.iPATTestGroupAtomicTests]: testGroup,
}

/** The editor of a table cell waits for Done or Enter: the user may still choose a replacement. */
export function onChange(event: Event, element: HTMLElement): void {
  if (!element.classList.contains('saveControl') || element.classList.contains('kitecontrol')) return
  const save = byBlock[getLocalStore('currentBlock') ?? -1] ?? plain
  void save(element as Control, event)
}
