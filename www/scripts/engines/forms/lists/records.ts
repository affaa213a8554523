/** The lists of a form that offer records of the job or of the company. */
import { decodeHTML, htmlReplace, numberOf, partOf } from '#base'
import { blockID } from '#config'
import type { Board, Inspection } from '#records'
import { displayAlertMessage, setPageLoaded } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, logError, trace, traced } from '#store'
import { csOKButton, errAlert, fill, phrases, usefulPhrases } from '#texts'
import { FillDDL, setcircuitListFromControl } from './fill.ts'
import { findElementFromClass, findElementIDFromClass } from './find.ts'
import { generateTIList, holderOf, kindOfTest } from './instruments.ts'
import {
  returnBrdUnitAreaList,
  returnboardListLocal,
  returncircuitDefaultListLocal,
  returnRCDListLocal,
  returnSupplyListLocal,
} from './items.ts'
import { setDDLValue } from './select.ts'

const newBoardArea = 'unitAreaDDL'

/** Areas that the job's boards already have, with the way to a new one. */
export function returnBrdUnitAreaDDLList(
  iBlock: number,
  boards: readonly Pick<Board, 'boardArea'>[],
  ddlid: string | null,
  addOther = false,
  addOtherDetailsPage = false,
): Promise<void> {
  const ddlList = returnBrdUnitAreaList(boards).map((area) => ({ keyValue: htmlReplace(area), keyName: area }))
  const ddlType = addOtherDetailsPage ? 'brdareaDetailsOther' : addOther ? 'brdarea' : undefined
  return FillDDL({ ddlid: ddlid ?? newBoardArea, ddlType, ddlList, iBlock })
}

/** A list of boards and the list of the chosen board's circuits. A board cannot be fed by itself: `boardID` is left out. */
export async function fillBoardCircuitDDLs(
  iBlock: number,
  boardSelector: string,
  circuitSelector: string,
  boardID: string | null = null,
): Promise<void> {
  const boardList = findElementFromClass(boardSelector, iBlock)
  if (!boardList) return setPageLoaded()
  const cntChild = findElementFromClass(circuitSelector, iBlock)
  try {
    const ddlList = await returnboardListLocal(getLocalStore('inspectionID'), boardID)
    await FillDDL({ cntParent: boardList, cntChild, ddlType: 'brd', ddlList, iBlock })
  } catch (error) {
    logError('fillBoardCircuitDDLs', `iBlock: ${iBlock} | Error: ${error}`)
  }
}

/** The circuits of the board that a list shows, in the list with this id. */
export async function setcircuitList(boardList: HTMLSelectElement, circuitListID: string): Promise<void> {
  const list = document.getElementById(circuitListID)
  if (list instanceof HTMLSelectElement) await setcircuitListFromControl(boardList, list)
  else setPageLoaded()
}

/** `selector` is a class, or in a dialog the id of the list. */
export async function fillSupplyDDL(
  iBlock: number,
  selector: string,
  iInspection: number | null,
  fillModalDDL = false,
): Promise<void> {
  const ddlid = fillModalDDL ? selector : findElementIDFromClass(selector, iBlock)
  if (!ddlid) return setPageLoaded()
  await FillDDL({ ddlid, ddlType: 'gen', ddlList: await returnSupplyListLocal(iInspection), iBlock })
}

/** Higher numbers are typed in. */
const lastCircuitNumber = 120

/** Without a proposal the list keeps its number. */
export function fillcircuitDDL(ddlid: string, proposed?: number): void {
  const list = document.getElementById(ddlid)
  if (!(list instanceof HTMLSelectElement)) return
  const value = proposed ?? list.value
  list.className = 'otherCctDDL'
  const other = new Option(phrases.OtherValue, '')
  other.className = 'other'
  list.replaceChildren(...Array.from({ length: lastCircuitNumber }, (_, i) => new Option(`${i + 1}`)), other)
  setDDLValue(value, list)
  list.dataset.number = list.value
}

export async function fillCircuitDesignationDDL(iBlock: number): Promise<void> {
  const ddlid = findElementIDFromClass('.circuitDesignationID', iBlock)
  if (ddlid) await FillDDL({ ddlid, ddlList: await returncircuitDefaultListLocal(), iBlock })
}

/** The RCDs of the open board; `rcdid` is selected when it is included, else left out. */
export async function fillCircuitRCDDDL(
  iBlock: number,
  rcdid: string | null = null,
  bIncludeSelected = false,
): Promise<void> {
  const ddlid = findElementIDFromClass('.ddlCircuitRCD', iBlock)
  const ddlList = returnRCDListLocal(getLocalStore('boardID'), bIncludeSelected ? null : rcdid)
  if (ddlid) await FillDDL({ ddlid, value: rcdid, ddlType: 'rcd', ddlList, iBlock })
}

const ofUnits: readonly number[] = [blockID.iBoardDetailsandTestResults, blockID.iUnitDetails]

/** The instruments for every kind of test that a block asks for. */
export async function fillTIDDL(iBlock: number): Promise<void> {
  const boardID = getLocalStore('boardID')
  try {
    const [job, board] = await Promise.all([
      getIDBStoreFromPrimaryKeyP('inspection', getLocalStore('inspectionID')),
      boardID ? getIDBStoreFromPrimaryKeyP('board', boardID) : undefined,
    ])
    await fillTIDDLByInspection(iBlock, job, board)
  } catch (error) {
    trace('fillTIDDL', `Error: ${error}`)
  }
}

export async function fillTIDDLByInspection(
  iBlock: number,
  job: Inspection | null | undefined,
  board: Board | null | undefined,
): Promise<void> {
  const holder = holderOf(job, ofUnits.includes(iBlock) ? board : null)
  await Promise.all(
    [...document.querySelectorAll<HTMLElement>('.jsTI')]
      .filter(({ id }) => numberOf(id, 'block') === iBlock)
      .map((list) => returnTIListLocal(list, kindOfTest(partOf(list.id, 'field') ?? ''), holder, iBlock)),
  )
}

const returnTIListLocal = (list: HTMLElement, kind: number | null, holder: string | null, iBlock: number | null) =>
  FillDDL({ cntParent: list, ddlType: 'ti', ddlList: generateTIList(kind, holder), iBlock })

/** The "Show all" box beside a list: instruments of every kind and holder. */
export async function showAllTI(box: HTMLInputElement): Promise<void> {
  const word = [...box.classList].find((name) => kindOfTest(name) !== null)
  const list = [...document.querySelectorAll<HTMLElement>('.jsTI')].findLast(({ id }) => word && id.includes(word))
  if (!list || !word) return
  await returnTIListLocal(list, box.checked ? null : kindOfTest(word), null, getLocalStore('currentBlock'))
}

const applianceTests = 6

export async function fillPATtiList(iBlock: number): Promise<void> {
  const lists = [...document.querySelectorAll<HTMLElement>('.jsPATtis')]
  await Promise.all(lists.map((list) => returnTIListLocal(list, applianceTests, null, iBlock)))
}

/** Shows the name of a contact in place of the id that the record holds. Without `personID` it is the one shown before. */
export async function fillContactField(iBlock: number, personID?: string): Promise<void> {
  const control = findElementFromClass('.conID', iBlock)
  if (!(control instanceof HTMLInputElement)) return
  const contact = personID ?? control.dataset.contact ?? control.value
  control.dataset.contact = contact
  control.disabled = true
  const person = contact
    ? await getIDBStoreFromPrimaryKeyP('masterPerson', contact).catch(traced('fillContactField'))
    : undefined
  // Filled again meanwhile, the control holds another contact.
  if (control.dataset.contact === contact) control.value = decodeHTML(String(person?.name ?? ''))
}

/** An empty list says what to do about it. */
export function alertNoTemplate(list: HTMLElement): void {
  const { csCircuitTemplates } = usefulPhrases
  if (isEmpty(list)) alertEmpty(fill(errAlert.csAlertNoChoice, csCircuitTemplates, csCircuitTemplates))
}

export function alertNoInstrument(list: HTMLElement): void {
  if (isEmpty(list)) alertEmpty(errAlert.csAlertNoTI)
}

const isEmpty = (list: HTMLElement): boolean => list instanceof HTMLSelectElement && list.options.length === 1

const alertEmpty = (sMessage: string) =>
  displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage, sButton: csOKButton })
