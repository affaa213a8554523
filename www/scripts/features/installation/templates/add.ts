/** Templates of the company for circuits that come again and again. */
import { getNextGuid, htmlEscape } from '#base'
import { blockID, modalIDs } from '#config'
import { mayUseName, perform } from '#forms'
import { type CircuitMaster, circuitMaster, type Values } from '#records'
import { MoveToBlock } from '#screens'
import { closeEmptyModal, displayAlertMessage, once, openDialog, setStatus } from '#shell'
import { getLocalStore, setStore } from '#store'
import { setCurrentActiveRowToStore } from '#tables'
import { called, csOKButton, errAlert, fill, inEnglish, phrases, usefulPhrases } from '#texts'
import { choiceOf, isTicked, textOf } from '../controls.ts'
import { ofSpareWay } from '../rules/circuit-fields.ts'

export const newcircuitDefaultModalClick = (): Promise<void> => openDialog(modalIDs.newCircuitDefault)

/** By the value of the radio. Blanks show that nothing is to be measured; an empty field would ask for a reading. */
const marks: Readonly<Record<string, string>> = { 0: '  ', 1: '--', 2: 'N/A', 3: 'N/V', 4: 'LIM' }

function spareWay(choice: string | undefined): Values<CircuitMaster> {
  const mark = marks[choice ?? '']
  return mark ? Object.fromEntries(ofSpareWay.map((field) => [field, mark])) : {}
}

export const createcircuitDefaultBtnClick = once(async () => {
  const circuitDefaultRef = htmlEscape(textOf('circuit-default-name-focus'))
  if (!circuitDefaultRef) {
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: fill(errAlert.csAlertBlank, inEnglish('circuit template reference', phrases.Name)),
      sButton: csOKButton,
    })
    return
  }
  const values = isTicked('circuitForSpareWayCheckbox') ? spareWay(choiceOf('circuit-spare-way')) : {}
  const name = { dupName: circuitDefaultRef, sTable: 'new circuit template' } as const
  if (await mayUseName(name, called(usefulPhrases.csCircuitTemplate))) await createCD({ ...values, circuitDefaultRef })
})

async function createCD(values: Values<CircuitMaster> & { circuitDefaultRef: string }): Promise<void> {
  const circuitMasterID = getNextGuid()
  setStatus(phrases.Adding, 2000)
  const added = await perform('addNewcircuitMasterLocal', () =>
    setStore('circuitMaster', [circuitMaster({ ...values, circuitMasterID })]),
  )
  if (!added) return
  setCurrentActiveRowToStore(getLocalStore('currentBlock'), circuitMasterID, true)
  void setStore('circuitMasterID', circuitMasterID)
  void setStore('circuitDefaultName', values.circuitDefaultRef)
  await closeEmptyModal()
  await MoveToBlock(blockID.iCircuitMasterDetails)
}
