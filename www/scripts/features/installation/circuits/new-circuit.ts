/** The dialog that adds one circuit to the open board, with the next number and phase proposed. */
import { isIntegral } from '#base'
import { modalIDs, page } from '#config'
import {
  FillDDL,
  fillcircuitDDL,
  getcircuitName,
  mayUseName,
  perform,
  returncircuitDefaultListLocal,
  returncircuitListLocal,
  returnRCDListLocal,
  selectedEntry,
  setDDLValue,
} from '#forms'
import { closeEmptyModal, displayAlertMessage, once, openDialog, refreshBlock, setcircuitStatus } from '#shell'
import { getLocalStore, setStore } from '#store'
import { setCurrentActiveRowToStore } from '#tables'
import { called, csOKButton, errAlert, fill, phrases, usefulPhrases } from '#texts'
import { listOf, textOf } from '../controls.ts'
import { nextWay } from '../rules/numbering.ts'
import { addNewcircuitLocal } from './add.ts'
import type { NewCircuit } from './draft.ts'
import { hasStrings } from './strings.ts'

const numbers = 'circuit-no-focus'
const phases = 'circuit-phase-focus'
const examples = 'copy-circuit-id-focus'
const templates = 'circuit-default-focus'
const rcds = 'select-rcd-id-focus'

export const newcircuitModalClick = (): Promise<void> =>
  openDialog(modalIDs.newCircuitModal, { callback: fillNewCircuitDialog })

function setcircuitModalDdls(): void {
  const last = Number.parseInt(String(getLocalStore('circuitLastNo') ?? ''), 10)
  if (Number.isNaN(last)) {
    fillcircuitDDL(numbers)
    return
  }
  const phase = getLocalStore('circuitLastPhase') ?? ''
  const way = hasStrings()
    ? { no: last + 1, phase: '' }
    : nextWay({ no: last, phase }, String(getLocalStore('boardNoPhases') ?? ''))
  fillcircuitDDL(numbers, way.no)
  const phaseList = listOf(phases)
  if (phaseList) setDDLValue(way.phase, phaseList)
}

async function fillNewCircuitDialog(): Promise<void> {
  setcircuitModalDdls()
  const boardID = getLocalStore('boardID')
  void FillDDL({ ddlid: rcds, ddlType: 'rcd', ddlList: returnRCDListLocal(boardID) })
  const [circuits, ofCompany] = await Promise.all([
    returncircuitListLocal(boardID ?? ''),
    returncircuitDefaultListLocal(),
  ])
  void FillDDL({ ddlid: examples, ddlType: 'cct', ddlList: circuits })
  void FillDDL({ ddlid: templates, ddlList: ofCompany })
}

/** What the dialog says: read before a question closes it. */
function readDialog(): NewCircuit {
  const rcdList = listOf(rcds)
  const bAddRCD = Boolean(rcdList && selectedEntry(rcdList)?.classList.contains('jsAddRCD'))
  return {
    boardID: getLocalStore('boardID'),
    iCircuitNo: textOf(numbers),
    scircuitPhase: textOf(phases),
    iCopycircuit: textOf(examples) || null,
    circuitMasterID: textOf(templates) || null,
    rcdid: bAddRCD ? null : textOf(rcds) || null,
    bAddRCD,
  }
}

export const createcircuitBtnClick = once(async () => {
  const wanted = readDialog()
  if (!isIntegral(wanted.iCircuitNo)) {
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: fill(errAlert.csAlertNumber, phrases.CircuitNumber),
      sButton: csOKButton,
    })
    return
  }
  const name = getcircuitName(wanted.iCircuitNo, wanted.scircuitPhase)
  void setStore('circuitName', name)
  if (
    await mayUseName({ dupName: name, sTable: 'newcircuit', iParent: wanted.boardID }, called(usefulPhrases.csCircuit))
  )
    await savecircuit(wanted, name)
})

async function savecircuit(wanted: NewCircuit, name: string): Promise<void> {
  setcircuitStatus(fill(phrases.AddingCircuit, name), 1000)
  const added = await perform('addNewcircuitLocal', async () => {
    const circuitID = String((await addNewcircuitLocal(wanted)).keyValue)
    void setStore('circuitID', circuitID)
    void setStore('circuitLastNo', wanted.iCircuitNo)
    void setStore('circuitLastPhase', wanted.scircuitPhase ?? '')
    setCurrentActiveRowToStore(getLocalStore('currentBlock'), circuitID, true)
  })
  if (!added) return
  if (page.bWizardAdd) return proposeNext()
  await closeEmptyModal()
  refreshBlock()
}

/** While a board is being made, one circuit follows another. A question has closed the dialog. */
async function proposeNext(): Promise<void> {
  const copied = listOf(examples)
  if (!copied) return newcircuitModalClick()
  copied.value = ''
  await fillNewCircuitDialog()
}

/** The user leaves the dialog. */
export function completecircuitAdd(): void {
  if (!page.bWizardAdd) return
  page.bWizardAdd = false
  refreshBlock()
}
