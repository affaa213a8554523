import { decodeHTML, html, parseUpperCase, sort_by, stored } from '#base'
import { appCall, request } from '#cloud'
import { blockID, synchTypeName, TIStatus } from '#config'
import { perform } from '#forms'
import { mayDelete } from '#installation'
import {
  type Board,
  changeboard,
  clearMarker,
  editinspectionLocal,
  editMasterTestInstrumentLocal,
  type MasterTestInstrument,
} from '#records'
import { closeDetailBlock } from '#screens'
import { ask, displayAlertMessage, refreshBlock, setPageLoaded, setPageLoading, setStatus } from '#shell'
import { getIDBStoreFromPrimaryKeyP, getLocalStore, logError, mergeIDBStoreP, setStore } from '#store'
import { synchinspection } from '#sync'
import { readAll, readList, setActiveRowWhenItemDelete } from '#tables'
import {
  csConfirmArchiveTI,
  csDeleteConfirm,
  csDeleteConfirmGeneral,
  csOKButton,
  errAlert,
  fill,
  inEnglish,
  insideSentence,
  phrases,
  toDelete,
  usefulPhrases,
} from '#texts'
import { findInstrument } from './choose.ts'
import { boardLinks, jobLinks, linked, linksTo } from './links.ts'

async function setStatusOf(testInstrumentID: string, statusCode: string): Promise<void> {
  if (!findInstrument(testInstrumentID)) return setPageLoaded()
  setActiveRowWhenItemDelete(getLocalStore('currentBlock'), testInstrumentID)
  await perform('editMasterTestInstrumentLocal', () => editMasterTestInstrumentLocal(testInstrumentID, { statusCode }))
  refreshBlock()
}

/** Boards and jobs keep naming an archived instrument. */
export const archiveTI = (testInstrumentID: string): Promise<void> => setStatusOf(testInstrumentID, TIStatus.csArchived)
export const restoreTI = (testInstrumentID: string): Promise<void> => setStatusOf(testInstrumentID, TIStatus.csActive)

async function unlinkJob(testInstrumentID: string): Promise<void> {
  const inspectionID = getLocalStore('inspectionID')
  if (!inspectionID) return
  const job = await getIDBStoreFromPrimaryKeyP('inspection', inspectionID)
  const fields = job ? linksTo(jobLinks, job, testInstrumentID) : []
  if (fields.length > 0) await editinspectionLocal(inspectionID, linked(fields, clearMarker))
}

async function unlinkBoards(testInstrumentID: string): Promise<void> {
  const fieldsOf = (board: Board) => linksTo(boardLinks, board, testInstrumentID)
  const boards = (await readAll('board')).filter((board) => fieldsOf(board).length > 0)
  const keys = boards.map(({ boardID }) => boardID as string)
  await mergeIDBStoreP('board', keys, (board) =>
    board ? changeboard(board, linked(fieldsOf(board), clearMarker)) : undefined,
  )
}

/** The open job and the boards on the device forget the instrument. It goes even when they cannot be read. */
export async function deleteMasterTestInstrumentLocal(testInstrumentID: string): Promise<void> {
  const log = (error: unknown) => logError('deleteMasterTestInstrumentLocalSub', `Error: ${error}`)
  await Promise.all([
    unlinkJob(testInstrumentID).catch(log),
    unlinkBoards(testInstrumentID).catch(log),
    editMasterTestInstrumentLocal(testInstrumentID, { statusCode: TIStatus.csDeleted }),
  ])
}

/** The first by model, an archived one too. */
export const getFirstTestInstrumentLocal = (): MasterTestInstrument | undefined =>
  [...readList('masterTestInstrument')]
    .sort(sort_by('timodel', false, parseUpperCase))
    .find(({ timodel, statusCode }) => timodel && statusCode !== TIStatus.csDeleted)

async function onTIDeleted(testInstrumentID: string): Promise<void> {
  setActiveRowWhenItemDelete(getLocalStore('currentBlock'), testInstrumentID)
  if (getLocalStore('testInstrumentID') !== testInstrumentID) return refreshBlock()
  const next = getFirstTestInstrumentLocal()
  if (!next) return void (await closeDetailBlock('testInstrumentID'))
  void setStore('testInstrumentID', next.testInstrumentID)
  void setStore('tiName', next.timodel)
  refreshBlock()
}

/** Jobs on other devices may name it: only the service knows, once it has what this device holds. */
async function isFree(testInstrumentID: string): Promise<boolean> {
  setPageLoading()
  if (!(await synchinspection(synchTypeName.csUploadSynchCall, 'TI - delete'))) return false
  const { answer, failure } = await request<{ keyOther: string }>({
    kind: appCall,
    method: 'CheckDeleteMasterTestInstrument',
    params: { testInstrumentID },
    quiet: true,
  })
  setPageLoaded()
  if (!answer) {
    logError('deleteTI', `Error: ${failure}`)
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: fill(errAlert.csAlertActionOnline, toDelete(usefulPhrases.csTestInstrument)),
      sButton: csOKButton,
    })
    return false
  }
  const uses = answer.result.keyOther
  if (!uses || uses === 'NotFound') return true
  await refuse(testInstrumentID, decodeHTML(uses))
  return false
}

async function refuse(testInstrumentID: string, reason: string): Promise<void> {
  if (getLocalStore('currentBlock') !== blockID.iTestInstrumentSummary) {
    displayAlertMessage({ sTitleSpn: errAlert.csAlertTitleError, sMessage: html`${reason}`, sButton: csOKButton })
    return
  }
  if (await ask(errAlert.csAlertTitleSorry, html`${reason} ${csConfirmArchiveTI}`)) await archiveTI(testInstrumentID)
}

/** An instrument that the service has never had is deleted without asking it. */
export async function deleteTI(testInstrumentID: string): Promise<void> {
  const instrument = findInstrument(testInstrumentID)
  if (!instrument || (instrument.clusterID !== -1 && !(await isFree(testInstrumentID)))) return setPageLoaded()
  setStatus(phrases.Deleting, 2000)
  if (await perform('deleteMasterTestInstrumentLocal', () => deleteMasterTestInstrumentLocal(testInstrumentID)))
    await onTIDeleted(testInstrumentID)
}

const noun = (): string => insideSentence(usefulPhrases.csTestInstrument)

/** The delete entry of a row. */
export async function askDeleteTI(testInstrumentID: string, name: string): Promise<void> {
  if (await mayDelete(fill(csDeleteConfirm, noun(), stored(name)))) await deleteTI(testInstrumentID)
}

/** The delete button of the instrument's own page. */
export async function deleteCurrentTI(): Promise<void> {
  if (await mayDelete(fill(csDeleteConfirmGeneral, inEnglish('record', noun()))))
    await deleteTI(getLocalStore('testInstrumentID') ?? '')
}
