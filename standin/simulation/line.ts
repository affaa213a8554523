/** The line between one simulated device and the stand-in service: slow, broken or forgetful as the test wants it. */
import { randomUUID } from 'node:crypto'
import { wait } from '#base'
import {
  csUserRoleAccountManager,
  csUserRoleAddressManager,
  csUserRoleCertificateSignOff,
  csUserRoleUser,
} from '#config'
import type { Row, SynchResult, SynchType, UploadRequest, UploadResult } from '#engines/sync/answers.ts'
import { groupedTables } from '../methods/groups.ts'
import { download, downloadGroup, downloadSome, tickCounts } from '../sync/answer.ts'
import type { Books } from '../sync/books.ts'
import type { Member } from '../sync/members.ts'
import { tableOf, tables } from '../sync/tables.ts'
import { refuse, upload } from '../sync/upload.ts'
import type { Random } from './random.ts'

const roles = [csUserRoleUser, csUserRoleAccountManager, csUserRoleAddressManager, csUserRoleCertificateSignOff]
const copy = <T>(value: T): T => (value === undefined ? value : JSON.parse(JSON.stringify(value)))
const tick = (): Promise<void> => new Promise((resolve) => setImmediate(resolve))

export async function ticks(count: number): Promise<void> {
  for (let i = 0; i < count; i++) await tick()
}

export class NoAnswer extends Error {
  readonly reply = { answered: false }
  readonly logParams = {}
}

export class Line {
  isUp = true
  member: Member = { userID: 'u1', groups: [], roles }
  /** Share of answers that get lost after the service has done the work. */
  loss = 0
  /** Why the service takes no rows; nothing when it does. */
  refusal: SynchType | undefined
  /** A method that gets no answer. */
  failing: string | undefined
  /** The office has given the open job to a group that the user is not in. */
  hidesJob = false
  /** Rows that the service passes over, by what it answers in place of a row. */
  passesOver: (() => SynchType | undefined) | undefined
  /** The most that a way takes, in turns of the event loop. */
  pace = 12
  /** What another service makes of the results of an upload. */
  revise: ((result: UploadResult) => UploadResult) | undefined
  /** What the service says about the user after a login, and about the device. */
  settings: Row | undefined
  /** Seconds that the service works on an upload, and whether it tells so meanwhile. */
  effort = { seconds: 0, isTold: true }
  /** A method that is never answered. */
  silent: string | undefined
  /** The page is gone: nothing answers it any more. */
  isCut = false
  private underWay = 0
  private readonly tasks = new Map<string, UploadResult>()
  private readonly books: Books
  private readonly random: Random
  private readonly onUpload: ((rows: readonly Row[]) => void) | undefined

  constructor(books: Books, random: Random, onUpload?: (rows: readonly Row[]) => void) {
    this.books = books
    this.random = random
    this.onUpload = onUpload
  }

  private upload(request: UploadRequest): UploadResult {
    const { sID } = tableOf(request.oUploadIDs.tableID)
    const passedOver: SynchResult[] = []
    const offlineRows = request.offlineRows.filter((row) => {
      const SynchType = this.passesOver?.()
      if (SynchType) passedOver.push({ SynchType, KeyValue: row[sID] as string })
      return !SynchType
    })
    const result = upload(this.books, this.member, { ...request, offlineRows })
    return { ...result, synchList: [...(result.synchList ?? []), ...passedOver] }
  }

  private serve(method: string, params: Row): unknown {
    const { books, member } = this
    if (method === this.failing) throw new NoAnswer()
    if (method === 'ReturnTickCountTables')
      return tickCounts(books, member, this.hidesJob ? 0 : (params.iInspection as number))
    if (method === 'checkConnection') return this.settings
    if (method === 'ReturnCompTableDetailsByKey') {
      const keys = [params.lstIntKey, params.lstGuidKey].flat().map(String)
      const table = tableOf(params.iTable)
      return downloadSome(books, member, table, (row) => keys.includes(String(row[table.sID])))
    }
    if (method === 'ReturnGroupsForUser')
      return {
        userGroups: member.groups.map((groupID) => ({ groupID })),
        companyTablesGrouped: groupedTables(books),
      }
    if (method.endsWith('ByGroup')) return downloadGroup(books, member, tableOf(params.iTable), String(params.groupID))
    if (method === 'CheckOnlineInspectionFromOfflineID')
      return books.job(books.jobMadeBy(String(params.DeviceIDFromFile), Number(params.OfflineInspectionID)))
    if (tables.some(({ sWSRoutine }) => sWSRoutine === method)) {
      this.onUpload?.(params.offlineRows as Row[])
      const TaskID = randomUUID()
      const request = params as unknown as UploadRequest
      const result = copy(this.refusal ? refuse(request, this.refusal) : this.upload(request))
      this.tasks.set(TaskID, this.revise?.(result) ?? result)
      return { TaskID }
    }
    if (method.startsWith('Return') && params.iTable)
      return download(books, member, tableOf(params.iTable), params.iInspection as number)
    return null
  }

  /** Settles when nothing has been asked for a while: a run reads its tables between two requests. */
  async rest(): Promise<void> {
    for (let still = 0; still < 100; still = this.underWay > 0 ? 0 : still + 1) await tick()
  }

  private async travel<T>(work: () => T): Promise<T> {
    this.underWay += 1
    return this.goAndReturn(work).finally(() => {
      this.underWay -= 1
    })
  }

  /** Half of the way there, half back; edits happen on the way. */
  private async goAndReturn<T>(work: () => T): Promise<T> {
    await ticks(this.random.below(this.pace))
    if (this.isCut) return new Promise(() => {})
    if (!this.isUp) throw new NoAnswer()
    const answer = copy(work())
    await ticks(this.random.below(this.pace))
    if (this.isCut) return new Promise(() => {})
    if (!this.isUp || this.random.chance(this.loss)) throw new NoAnswer()
    return answer
  }

  request = async ({ method, params }: { method: string; params: Row }): Promise<unknown> => {
    const sent = copy(params)
    if (method === this.silent) return new Promise(() => {})
    try {
      return { answer: { sType: 'WS', result: await this.travel(() => this.serve(method, sent)) } }
    } catch (failure) {
      return { failure, told: false }
    }
  }

  /** A lost poll is asked again; after a few the app gives the task up. */
  pollTaskFinished = async (
    taskID: string,
    ...[, , , , onProgress]: (string | (() => void))[]
  ): Promise<{ Result: UploadResult | undefined }> => {
    for (let second = 0; second < this.effort.seconds; second++) {
      await wait(1000)
      if (this.effort.isTold && typeof onProgress === 'function') onProgress()
    }
    for (let poll = 0; poll < 5; poll++)
      try {
        return { Result: await this.travel(() => this.tasks.get(taskID)) }
      } catch {
        await ticks(5)
      }
    throw 'Timeout'
  }
}
