/** Copy, re-issue and change of type: the service does the work, the device asks and fetches the result. */
import { htmlEscape, type Markup, stored } from '#base'
import { appCall, isOnline, mediumTimeout, request } from '#cloud'
import { filterFlags, filterObject, filterType, modalIDs, synchTypeName } from '#config'
import { FillDDL, type ListRequest } from '#forms'
import { mayLeaveAnswers } from '#observations'
import type { Inspection } from '#records'
import { RefreshPage, setPageSettings } from '#screens'
import { displayAlertMessage, hideModal, once, openDialog, setPageLoaded, setPageLoading, setStatus } from '#shell'
import { getLocalStore, logError } from '#store'
import { synchinspection } from '#sync'
import { readAll, setCurrentActiveRowToStore } from '#tables'
import { errAlert, fill, inEnglish, modalText, phrases } from '#texts'
import { tellList, whereJobIs } from '../list/tell-list.ts'
import { handOn } from '../open/hand-on.ts'
import { createJobsListHTML } from './job-types.ts'
import { freeName } from './new-job.ts'
import { unusedName } from './unused-name.ts'

const chosenType = (radios: string): string | undefined =>
  document.querySelector<HTMLInputElement>(`[name="${radios}"]:checked`)?.value
/**
 * A missing box counts as not ticked.
 */
const isTicked = (id: string): boolean => (document.getElementById(id) as HTMLInputElement | null)?.checked ?? false

function tell(sTitleSpn: string, sMessage: string): undefined {
  displayAlertMessage({ sTitleSpn, sMessage })
}

/** Undefined when there is no answer; then the user has read why. */
async function call<Result>(
  method: string,
  params: object,
  failure: string,
  timeout?: number,
): Promise<Result | undefined> {
  // The result itself may be null or false, so callers must compare with undefined to recognise a
  // failed call. When `told` is set the user has already read a message, and no second one
  // follows.
  const outcome = await request<Result>({ kind: appCall, method, params: { ...params }, ...(timeout && { timeout }) })
  if (outcome.answer) return outcome.answer.result
  logError(method, `${outcome.failure}`)
  return outcome.told ? undefined : tell(errAlert.csAlertTitleError, failure)
}

const typeFailed = (): string => fill(errAlert.csAlertJobFail, phrases.ChangeJobType)

/** The job that the open dialog is about. */
let job: Inspection | undefined

const isOpenJob = (id: unknown): boolean => id === getLocalStore('inspectionID')

/** The id of the dialog's job, once the service has all of it; nothing when it has not, which the user has read. */
const chosenJob = async (): Promise<number | undefined> => job && handOn(job, 'Before copy of job')

/**
 * With "Mill" and "Mill (2)" already in `inspectionBrief`, the proposal for "Mill" is "Mill (3)".
 */
async function proposal(name: string): Promise<Markup> {
  const jobs = await readAll('inspectionBrief')
  return stored(unusedName(name, new Set(jobs.map(({ inspectionName }) => inspectionName))))
}

/**
 * `job` is set before the dialog opens, because the submit handlers get no argument and find their
 * job there.
 */
export async function displayCopyInspectionModal(chosen: Inspection): Promise<void> {
  job = chosen
  const name = await proposal(`${chosen.inspectionName} - ${phrases.CopyInName}`)
  const types = createJobsListHTML('rblCopyReport', chosen.filterID)
  await openDialog(modalIDs.copyJobModal, { bodyTextSubs: [name, types] })
}

/**
 * Starts from the unchanged name, without the suffix of a copy; when `inspectionBrief` holds the
 * job itself, "Mill" is therefore proposed as "Mill (2)".
 */
export async function displayReissueInspectionModal(chosen: Inspection): Promise<void> {
  job = chosen
  const name = await proposal(`${chosen.inspectionName}`)
  const types = createJobsListHTML('rblCopyReport', chosen.filterID)
  await openDialog(modalIDs.reissueJobModal, { bodyTextSubs: [name, types] })
}

export async function displayChangeTypeInspectionModal(chosen: Inspection): Promise<void> {
  job = chosen
  const types = createJobsListHTML('rblChangeJobType', chosen.filterID)
  await openDialog(modalIDs.changeJobTypeModal, { bodyTextSubs: [stored(chosen.inspectionName), types] })
}

/**
 * The checks run from cheap to costly: a blank name, the connection, handing on the job, its
 * board, then the name. Each one that fails ends the click before anything is copied.
 */
export const copyJobButtonClick = once(async () => {
  const sInspection = (document.getElementById('job-copy-name-focus') as HTMLInputElement | null)?.value.trim()
  if (!sInspection) return tell(errAlert.csAlertTitleError, fill(errAlert.csAlertBlank, errAlert.csAlertCopiedJobName))
  setPageLoading()
  if (!(await isOnline('copyJob')))
    return tell(errAlert.csAlertTitleNoConn, fill(errAlert.csAlertActionOnline, errAlert.csAlertCopyAJob))
  const iFilter = chosenType('rblCopyReport')
  const iInspection = await chosenJob()
  if (!iInspection) return
  const failed = fill(errAlert.csAlertJobFail, errAlert.csAlertCopyJob)
  // This type needs a board in the job that is copied. Undefined means that the question failed
  // and the user knows it; false means that there is no board.
  if (Number(iFilter) === filterType.iMEWSingleFilter) {
    const hasBoard = await call<boolean>('mewCheckJobBoardExists', { iID: iInspection }, failed)
    if (hasBoard === undefined) return
    if (!hasBoard) return tell(errAlert.csAlertTitleSorry, modalText.copyJobNoBoard)
  }
  // The escaped name serves only this check; the copy is sent as typed. Unlike a new job, a copy
  // stops when the check got no answer. No name at all means that the user declined the duplicate.
  const { name, isOnline: isChecked } = await freeName(htmlEscape(sInspection))
  if (!isChecked) return tell(errAlert.csAlertTitleError, failed)
  if (!name) return
  // The ticks are read here, before `copyJob` closes the dialog.
  await copyJob({
    iInspection,
    sInspection,
    bNoResults: !isTicked('copy-test-results'),
    bReIssue: isTicked('copy-as-reissue'),
    iFilter,
  })
})

/**
 * Goes to `CopyInspection` as it stands, so the field names are those the service expects.
 */
interface Copy {
  iInspection: number
  /** As typed: the service escapes it. */
  sInspection: string
  /**
   * The reverse of the tick in the dialog: a ticked "copy results" gives false.
   */
  bNoResults: boolean
  bReIssue: boolean
  iFilter: string | undefined
}

async function copyJob(copy: Copy): Promise<void> {
  setStatus(phrases.CopyingJob, 2000)
  await hideModal()
  setPageLoading()
  const failure = (hint: string): string => fill(errAlert.csAlertSpecifyError, errAlert.csAlertCopyTheJob, hint)
  const answer = await call<unknown[] | null>(
    'CopyInspection',
    copy,
    failure(errAlert.csAlertTryAgainNoConn),
    mediumTimeout,
  )
  if (answer === undefined) return
  // The id of the copy is the third element. A null answer gives NaN and a null element gives 0,
  // and both count as no copy made.
  const copied = Number(answer?.[2])
  if (!copied) {
    logError('copyJob', 'The service made no copy')
    return tell(errAlert.csAlertTitleError, failure(errAlert.csAlertTryAgain))
  }
  // Marks the copy as the active row before `setType`, which ends in a redrawn list.
  setCurrentActiveRowToStore(getLocalStore('currentBlock'), copied, true)
  await setType({ iInspection: copied, iFilter: copy.iFilter, isCopy: true })
}

/**
 * The type is read before the dialog is hidden. The job is handed on before `mayLeaveAnswers`
 * judges which answers the new type would drop.
 */
export async function changeFilterButtonClick(): Promise<void> {
  const iFilter = chosenType('rblChangeJobType')
  if (!iFilter) return
  await hideModal()
  setPageLoading()
  const iInspection = await chosenJob()
  if (!iInspection) return
  // By now the device has what colleagues have answered, too.
  if (!(await mayLeaveAnswers({ filterID: Number(iFilter) }, job))) return setPageLoaded()
  setPageLoading()
  await setType({ iInspection, iFilter, isCopy: false })
}

interface Typing {
  iInspection: number
  iFilter: string | undefined
  /** The job is a fresh copy: without a choice of its board it is of no use. */
  isCopy: boolean
}

/**
 * "Ask" means that a board must be chosen first. "OK" carries the values to store, which `setType`
 * uses in place of those it sent.
 */
type Verdict = [verdict: 'OK' | 'Ask', job: number, board: string | null, circuit: string | null, type: number]

/** Certificates for one circuit need to know which. */
async function setType(typing: Typing, boardID: string | null = null, circuitID: string | null = null): Promise<void> {
  const { iInspection, iFilter, isCopy } = typing
  const params = { iInspection, boardID, circuitID, iFilter }
  // Types without this flag need no board or circuit and go straight to `finish`.
  if (!filterObject(filterFlags, 'filterID', iFilter, 'switchFlags').includes('bJobTypeMEWS'))
    return finish(params, isCopy)
  const answer = await call<Verdict | null>('ChangeFieldFilter', params, typeFailed())
  // `chooseBoard` only opens the dialog. Its button calls `setType` again with the chosen ids, so
  // the same question is put to the service a second time.
  if (answer?.[0] === 'Ask') return chooseBoard(typing)
  if (answer?.[0] !== 'OK') return setPageLoaded()
  const [, id, board, circuit, type] = answer
  await finish({ iInspection: id, boardID: board, circuitID: circuit, iFilter: type }, isCopy)
}

/**
 * The sync comes first, so that the page is redrawn with what it fetched.
 */
async function showJobs(): Promise<void> {
  await synchinspection(synchTypeName.csSimpleSynchCall, 'After copy of job')
  await RefreshPage()
}

/**
 * Three outcomes: undefined is a failed call that the user has read about, false a refusal by the
 * service, and otherwise the type is set. The list is fetched again after a refusal too, and the
 * message follows the redraw.
 */
async function finish(params: { iInspection: number; [field: string]: unknown }, isCopy: boolean): Promise<void> {
  const isSet = await call<boolean>('SetFieldFilter', params, typeFailed())
  if (isSet === undefined) return
  // The way back into the open job leads to the pages of its old type.
  if (isOpenJob(params.iInspection)) setPageSettings(true)
  await showJobs()
  // Somebody has approved the job since its menu was drawn.
  if (isSet === false) tell(errAlert.csAlertTitleError, (await whereJobIs(params.iInspection)) || typeFailed())
  else if (isCopy) await tellList(params.iInspection)
}

const list = (id: string): HTMLSelectElement | null => document.getElementById(id) as HTMLSelectElement | null
const noServer = (method: string): string =>
  fill(errAlert.csAlertServerError, inEnglish("Can't contact server.", phrases.TryAgainWhenYouHaveA), method, '')

/**
 * Runs once when the dialog opens and again at each change of board, as it asks for the circuits
 * of the board selected at that moment. After a failed call the list stays as it was.
 */
async function fillCircuits(): Promise<void> {
  const params = { ddlid: 'circuit-id-focus', boardID: list('board-id-focus')?.value, circuitID: null, iBlock: null }
  const circuits = await call<ListRequest>('ReturnCircuitList', params, noServer('ReturnCircuitList'))
  if (circuits) await FillDDL({ ddlid: params.ddlid, ddlList: circuits.ddlList }, true)
}

/**
 * Holds the request while the board dialog is open. Choosing and cancelling both empty it before
 * they go on, so a second click finds nothing to do.
 */
let waiting: Typing | undefined

/**
 * `waiting` is set before the dialog opens, so a cancel during the loading of the lists still
 * finds its job. The boards must be filled before the circuits, which depend on the selected
 * board.
 */
async function chooseBoard(typing: Typing): Promise<void> {
  waiting = typing
  await openDialog(modalIDs.chooseBrdCircuit)
  const lists = { brdDDLID: 'board-id-focus', cctDDLID: 'circuit-id-focus' }
  const params = { ...lists, iInspection: typing.iInspection, boardID: null }
  const boards = await call<ListRequest>('ReturnBoardList', params, noServer('ReturnBoardList'))
  if (!boards) return
  await FillDDL({ ddlid: lists.brdDDLID, ddlList: boards.ddlList }, true)
  list(lists.brdDDLID)?.addEventListener('change', () => void fillCircuits())
  await fillCircuits()
}

/** The dialog is about to close by itself. */
export async function chooseboardButtonClick(): Promise<void> {
  const [board, circuit] = [list('board-id-focus')?.value ?? null, list('circuit-id-focus')?.value ?? '']
  const typing = waiting
  waiting = undefined
  if (!typing) return
  // An empty circuit stays '' for the basic type and becomes null for the others, so the service
  // can tell the two apart.
  const isBasic = Number(typing.iFilter) === filterType.iMEWBasicFilter
  await setType(typing, board, isBasic ? circuit : circuit || null)
}

/** A copy whose board nobody chose goes again, also from the list; a job that was to change its type stays as it is. */
export async function cancelBoardChoice(): Promise<void> {
  const typing = waiting
  waiting = undefined
  if (!typing) return
  // Both cases mark the row; only a fresh copy goes on to be deleted.
  setCurrentActiveRowToStore(getLocalStore('currentBlock'), typing.iInspection, true)
  if (!typing.isCopy) return
  await call('DeleteInspection', { iInspection: typing.iInspection }, typeFailed())
  await showJobs()
}
