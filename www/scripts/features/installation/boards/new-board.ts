/** The dialog for a new board or another unit. */
import { htmlEscape } from '#base'
import { boardFormTypeAssocType, iSupplyTypeMain, modalIDs } from '#config'
import { mayUseName, perform, returnBrdUnitAreaDDLList } from '#forms'
import { blocksOfUnit, jobTypeHas, RefreshPage } from '#screens'
import { closeEmptyModal, displayAlertMessage, isPellmarLogin, once, openDialog, setStatus } from '#shell'
import { getLocalStore, setStore } from '#store'
import { readAll, setCurrentActiveRowToStore } from '#tables'
import {
  boardFormTypeNameShort,
  buttonText,
  called,
  csOKButton,
  errAlert,
  fill,
  inEnglish,
  phrases,
  usefulPhrases,
} from '#texts'
import { createCircuit } from '../circuits/add.ts'
import { newCircuitsModalClick } from '../circuits/new-circuits.ts'
import { choiceOf, propose, radiosOf, show, textOf } from '../controls.ts'
import { setDefaultBoardName } from '../rules/board-names.ts'
import { addNewboardLocal, type NewBoard } from './add.ts'

const { iDistributionBoard, iEVChargingPoint, iInverter } = boardFormTypeAssocType

export const newboardModalClick = (): Promise<void> =>
  openDialog(modalIDs.newBoardModal, {
    titleTextSubs: [jobTypeHas('bJobTypeSolar') ? phrases.NewUnit : phrases.NewBoard],
    callback: fillNewBoardDialog,
  })

const isSolar = (): boolean => jobTypeHas('bJobTypeSolar') && !isPellmarLogin()

/** The kind of unit that the job is about. */
const usualKind = (): number =>
  isSolar() ? iInverter : jobTypeHas('bJobTypeEV') ? iEVChargingPoint : iDistributionBoard

/** Classes of the choices that a job knows. */
const shownKinds = (): string[] => [
  'jsDistributionBoard',
  ...(isSolar() ? ['jsSolar'] : ['jsDefault']),
  ...(isPellmarLogin() ? ['jsPellmar'] : []),
]

async function fillNewBoardDialog(): Promise<void> {
  const kinds = shownKinds()
  for (const radio of radiosOf('brdunittype')) {
    const line = radio.closest('label')
    show(
      line,
      kinds.some((mark) => line?.classList.contains(mark)),
    )
    radio.checked = Number(radio.value) === usualKind()
  }
  // A job about charging points has no other unit.
  show(document.querySelector('#empty-modal .jsUnitChoice'), !jobTypeHas('bJobTypeEV'))
  await boardUnitTypeChange()
  // This customer has names of its own.
  if (isPellmarLogin()) propose('board-name-focus', '')
}

const chosenKind = (): number =>
  jobTypeHas('bJobTypeEV') ? iEVChargingPoint : Number(choiceOf('brdunittype') ?? iDistributionBoard)

/** Proposes a name of the chosen kind; for a board the dialog is followed by that for its circuits. */
export async function boardUnitTypeChange(): Promise<void> {
  const kind = chosenKind()
  const submit = document.querySelector('.new-board-submit')
  if (submit) submit.textContent = kind === iDistributionBoard ? buttonText.next : buttonText.done
  // Direct current has no phases.
  show(document.getElementById('defaultBrdNoPhases'), !isSolar() || kind === iDistributionBoard)
  const boards = await readAll('board')
  propose('board-name-focus', setDefaultBoardName(boardFormTypeNameShort[kind] ?? '', boards))
  const hasAreas = isPellmarLogin() || jobTypeHas('bJobTypeSolar')
  show(document.getElementById('altBrdAreaType'), hasAreas)
  show(document.getElementById('altBrdAddAreaType'), false)
  if (hasAreas) await returnBrdUnitAreaDDLList(getLocalStore('currentBlock') ?? 0, boards, null, true)
}

function readArea(): string {
  const typed = textOf('add-unit-area-name-focus')
  const chosen = textOf('unitAreaDDL')
  return htmlEscape(typed || (chosen === 'jsAddArea' ? '' : chosen))
}

const readDialog = (): NewBoard => ({
  sboard: htmlEscape(textOf('board-name-focus')),
  iInspection: getLocalStore('inspectionID'),
  iBoardFormTypeAssoc: chosenKind(),
  iSupplyType: iSupplyTypeMain,
  iBoardArea: readArea(),
  iNoPhases: textOf('board-nophase-focus'),
})

export const alertNoName = (): unknown =>
  displayAlertMessage({
    sTitleSpn: errAlert.csAlertTitleError,
    sMessage: fill(errAlert.csAlertBlank, inEnglish('Board name', phrases.Name)),
    sButton: csOKButton,
  })

export const createboardBtnClick = once(async () => {
  const wanted = readDialog()
  if (!wanted.sboard) return void alertNoName()
  const name = { dupName: wanted.sboard, sTable: 'newboard', iParent: wanted.iInspection } as const
  if (await mayUseName(name, called(usefulPhrases.csBoard))) await createboard(wanted)
})

async function createboard(wanted: NewBoard): Promise<void> {
  const kind = wanted.iBoardFormTypeAssoc ?? iDistributionBoard
  const { hasOneCircuit } = blocksOfUnit(kind)
  setStatus(phrases.Adding, 2000)
  const added = await perform('addNewboardLocal', async () => {
    const { keyValue } = await addNewboardLocal(wanted)
    const boardID = String(keyValue)
    void setStore('boardID', boardID)
    void setStore('boardName', wanted.sboard)
    void setStore('boardNoPhases', wanted.iNoPhases ?? '')
    void setStore('boardType', kind || '')
    setCurrentActiveRowToStore(getLocalStore('currentBlock'), boardID, true)
    if (hasOneCircuit) await createCircuit([{ boardID, iCircuitNo: 1 }])
  })
  if (!added) return
  await closeEmptyModal()
  await RefreshPage()
  if (!hasOneCircuit) await newCircuitsModalClick(true)
}
