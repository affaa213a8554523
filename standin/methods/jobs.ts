import { filterType, tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import { sameText } from '../accounts.ts'
import { within } from '../disk.ts'
import { angles, withAngle } from '../images.ts'
import type { Call, Methods } from '../service.ts'
import { openJob } from '../sync/answer.ts'
import { copyJob } from '../sync/copy-job.ts'
import { mayChangeJob, mayMoveJob } from '../sync/kept.ts'
import { sightOf } from '../sync/members.ts'
import { isLive, jobTable, jobTables, tableOf } from '../sync/tables.ts'
import { seesFile } from './file-rights.ts'

export const jobAsked = (call: Call, field = 'iInspection'): Row | undefined =>
  call.books.job(openJob(call.books, call.user, call.id(field)))

export const rowsOf = ({ books }: Call, job: Row, table: number): Row[] =>
  [...books.shelf(tableOf(table), Number(job.inspectionID)).rows.values()].filter(isLive)

/** All live jobs that the caller may see. */
export function jobsSeen({ books, user }: Call): Row[] {
  const seen = sightOf(books, jobTable, user)
  return [...books.shelf(jobTable).rows.values()].filter((job) => isLive(job) && seen(job))
}

function changeJob(call: Call, job: Row | undefined, changes: Row): boolean {
  if (!job) return false
  call.books.turn(jobTable)
  call.books.put(jobTable, { ...job, ...changes })
  return true
}

const boards = (call: Call, job: Row): Row[] =>
  rowsOf(call, job, tableIdent.ciBoardTable).sort((a, b) => Number(a.boardDisplayOrder) - Number(b.boardDisplayOrder))

const circuits = (call: Call, job: Row, boardID: unknown): Row[] =>
  rowsOf(call, job, tableIdent.ciCircuitTable)
    .filter((circuit) => circuit.boardID === boardID)
    .sort((a, b) => Number(a.circuitNo) - Number(b.circuitNo))

/** The minor-works certificates describe one circuit of one board. */
const isMinorWorks = (filterID: number | null): boolean =>
  filterID === filterType.iMEWSingleFilter || filterID === filterType.iMEWBasicFilter

/** The board and circuit that a job of this type describes, or nothing when the user has to choose. */
function onlyCircuit(call: Call, job: Row): { board?: unknown; circuit?: unknown } | undefined {
  const all = boards(call, job)
  const chosen = all.find(({ boardID }) => boardID === call.value('boardID'))
  const board = chosen ?? (all.length > 1 ? undefined : all[0])
  if (!board) return all.length ? undefined : {}
  const wired = circuits(call, job, board.boardID)
  const circuit = wired.find(({ circuitID }) => circuitID === call.value('circuitID'))
  if (!circuit && !chosen && wired.length > 1) return
  return { board: board.boardID, circuit: (circuit ?? wired[0])?.circuitID }
}

export const jobMethods: Methods = {
  checkDupName: (call) => {
    const name = call.text('dupName')
    const taken = jobsSeen(call).some((job) => sameText(String(job.inspectionName), name))
    return { keyName: name, keyOther: taken ? 'Dup' : '' }
  },

  CheckGroupingUsedForTable: (call) => call.books.isGrouped(tableOf(call.value('tableID'))),

  /** The newest copy of what the device holds of a job, kept for support. */
  UploadLocalStorage: (call) => {
    const backups = within(call.service.disk, `company ${call.company.companyID}/backups`)
    backups.write(`job ${call.id('iInspection') ?? 'none'} of ${call.user.userID}`, call.list('aLocalStorage'))
    return true
  },

  CheckOnlineInspectionFromOfflineID: (call) => {
    const id = call.books.jobMadeBy(call.text('DeviceIDFromFile'), call.id('OfflineInspectionID') ?? 0)
    const job = call.books.job(openJob(call.books, call.user, id))
    return job && isLive(job) ? { inspectionID: id, inspectionName: job.inspectionName } : null
  },

  mewCheckJobBoardExists: (call) => {
    const job = jobAsked(call, 'iID')
    return job !== undefined && boards(call, job).length > 0
  },

  ChangeFieldFilter: (call) => {
    const job = jobAsked(call)
    if (!job) return null
    const filterID = call.id('iFilter')
    const only = isMinorWorks(filterID) ? onlyCircuit(call, job) : {}
    return [only ? 'OK' : 'Ask', job.inspectionID, only?.board ?? null, only?.circuit ?? null, filterID]
  },

  ReturnBoardList: (call) => {
    const job = jobAsked(call)
    return {
      ddlid: call.text('brdDDLID'),
      ddlType: 'brd',
      childDDLID: call.text('cctDDLID'),
      ddlList: job ? boards(call, job).map((row) => ({ keyValue: row.boardID, keyName: row.boardName })) : [],
    }
  },

  ReturnCircuitList: (call) => {
    const boardID = call.value('boardID')
    const job = jobsSeen(call).find((one) => boards(call, one).some((board) => board.boardID === boardID))
    return {
      ddlid: call.text('ddlid'),
      ddlType: 'cct',
      ddlList: (job ? circuits(call, job, boardID) : []).map((row) => ({
        keyValue: row.circuitID,
        keyName: `${row.circuitNo ?? ''}${row.circuitPhase ?? ''}`,
      })),
    }
  },

  ReturnBoardAndCircuitsForInspection: (call) => {
    const job = jobAsked(call, 'inspectionID')
    return job ? boards(call, job).map((board) => ({ ...board, circuits: circuits(call, job, board.boardID) })) : []
  },
}

/** Not for users who only view. */
export const jobChanges: Methods = {
  CopyInspection: (call) => {
    const job = jobAsked(call)
    if (!job) return null
    const id = copyJob(call.books, call.sender, job, {
      name: call.text('sInspection'),
      filterID: call.id('iFilter'),
      withResults: !call.flag('bNoResults'),
      reissue: call.flag('bReIssue'),
      copyFile: (name, copy, newJob) => {
        const owner = { companyID: call.company.companyID, job: newJob }
        // His records may name files of others.
        const isSeen = (container: string, file: string) => seesFile(call, container, file)
        for (const angle of angles)
          call.service.blobs.copy(withAngle(name, angle), withAngle(copy, angle), owner, isSeen)
      },
    })
    return ['OK', call.text('sInspection'), id]
  },

  SetFieldFilter: (call) => {
    const job = jobAsked(call)
    const filterID = call.id('iFilter')
    if (filterID === null || !job || !mayChangeJob(call.user, job)) return false
    const only = isMinorWorks(filterID) && {
      boardID: call.text('boardID') || null,
      circuitID: call.text('circuitID') || null,
    }
    return changeJob(call, job, { filterID, ...only })
  },

  DeleteInspection: (call) => {
    const job = jobAsked(call)
    // Who gives up the copy that he has just made takes it back.
    const isFresh =
      job?.inspectionCreateUserID === call.user.userID &&
      job.updateTicker === job.additionTicker &&
      jobTables.every((table) => call.books.shelf(table, Number(job.inspectionID)).counter <= 1)
    return job && (isFresh || mayMoveJob(call.user, job, 'D')) ? changeJob(call, job, { inspectionStatus: 'D' }) : false
  },
}
