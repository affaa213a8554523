import type { UploadRequest } from '#engines/sync/answers.ts'
import { idOf, textOf } from '../sent.ts'
import type { Call, Methods } from '../service.ts'
import { download, downloadGroup, downloadSome, openJob, tickCounts } from '../sync/answer.ts'
import { sightOf } from '../sync/members.ts'
import { isLive, jobTable, tableOf, tables } from '../sync/tables.ts'
import { refuse, upload } from '../sync/upload.ts'

/**
 * The device names the company whose records these are: they must not mix with the caller's. A login name can pass to
 * somebody else, so it tells only where the device does not know its company yet.
 */
function isOwner(call: Call, userName: string): boolean {
  const owner = call.id('companyID') ?? call.service.accounts.userNamed(userName)?.companyID
  return owner === undefined || owner === call.company.companyID
}

function requestOf(call: Call, tableID: number): UploadRequest {
  const { inspectionID, userName, deviceID, taskDescription } = call.record('oUploadIDs')
  const { browserTicker, serverTicker } = call.record('offlineTickCount')
  return {
    oUploadIDs: {
      inspectionID: idOf(inspectionID) ?? 0,
      userName: textOf(userName),
      tableID,
      groupID: null,
      deviceID: textOf(deviceID) || null,
      taskDescription: textOf(taskDescription),
    },
    offlineRows: call.records('offlineRows'),
    offlineTickCount: {
      dbTableID: tableID,
      browserTicker: idOf(browserTicker) ?? 0,
      serverTicker: idOf(serverTicker) ?? 0,
    },
  }
}

const receive = (tableID: number) => (call: Call) => {
  const request = requestOf(call, tableID)
  return call.service.tasks.start(() => {
    if (!isOwner(call, request.oUploadIDs.userName)) return refuse(request, 'UserNotDataOwner')
    const result = upload(call.books, call.sender, request)
    call.service.save()
    return result
  })
}

const whole = (call: Call): unknown =>
  download(call.books, call.user, tableOf(call.value('iTable')), call.id('iInspection'))

const ofGroup = (call: Call): unknown =>
  downloadGroup(call.books, call.user, tableOf(call.value('iTable')), call.text('groupID'))

export const tableMethods: Methods = {
  ReturnTickCountTables: (call) => tickCounts(call.books, call.user, call.id('iInspection')),
  ReturnInspectionDetails: whole,
  ReturnCompTableDetails: whole,
  ReturnInspTableDetails: whole,
  ReturnInspectionDetailsByGroup: ofGroup,
  ReturnCompTableDetailsByGroup: ofGroup,

  /** Other jobs of the same client: their results can be compared with the open one's. */
  ReturnPreviousinspectionDetails: (call) => {
    const id = openJob(call.books, call.user, call.id('iInspection'))
    const client = call.books.job(id)?.clientPersonID
    const seen = sightOf(call.books, jobTable, call.user)
    return [...call.books.shelf(jobTable).rows.values()]
      .filter((job) => client && job.clientPersonID === client && job.inspectionID !== id && isLive(job) && seen(job))
      .map((job) => ({ keyValue: job.inspectionID, keyName: job.inspectionName }))
  },

  ReturnCompTableDetailsByKey: (call) => {
    const table = tableOf(call.value('iTable'))
    const keys = new Set([...call.list('lstIntKey'), ...call.list('lstGuidKey')])
    return downloadSome(call.books, call.user, table, (row) => keys.has(String(row[table.sID])))
  },

  ...Object.fromEntries(tables.map(({ sWSRoutine, iTable }) => [sWSRoutine, receive(iTable)])),

  PollUploadFinished: (call) => call.service.tasks.state(call.text('TaskID')),
}
