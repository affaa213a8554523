/** Runs bring every table that is ahead on either side into step. */
import { wait } from '#base'
import { ServiceFailure } from '#cloud'
import { ciLogError, ciLogSync, consoleLogType, type SynchTypeName, synchTypeName, tableIdent } from '#config'
import { isApp } from '#platform'
import { CreateMessageLogLocal, editTickCountTable, getLocalStore, logEntry, setStore } from '#store'
import type { TickCountAnswer } from './answers.ts'
import { asks } from './asks.ts'
import { downloadCheck } from './downloads/check.ts'
import { finishJobID } from './job-id.ts'
import { hideSyncSection } from './progress/lines.ts'
import { checkGroupTableTickCounts, checkTablesForNegativeTickCounts } from './repairs.ts'
import { chooseTables } from './rules/choose-tables.ts'
import { askService } from './service.ts'
import { countChanges, setSyncState } from './state.ts'
import { scopeOf, syncTable } from './tables.ts'
import { type TableEnd, uploadTableData } from './upload.ts'
import type { Run } from './uploads.ts'

export interface RunOptions {
  synchType: SynchTypeName
  /** What asked for the run, for the log. */
  sLocation: string
  bShowSyncModal: boolean
  /** Repeats until no changed row is left. */
  bFullyCompleteSync: boolean
}

const { csMinuteSynchCall, csChangeJobSynchCall, csSimpleSynchCall } = synchTypeName
const { ciInspectionLogTable } = tableIdent

/** The service's counters; `undefined` when it cannot be reached, which is not told to the user every minute. */
async function serviceCounters({ iInspection, sUserName }: Run): Promise<TickCountAnswer | undefined> {
  try {
    return await askService<TickCountAnswer>('ReturnTickCountTables', { iInspection, sUserName })
  } catch (error) {
    const failure = error instanceof ServiceFailure ? error : undefined
    CreateMessageLogLocal({ sDetails: 'startSynchinspection', ...failure?.logParams, iLogType: ciLogSync })
    setSyncState({ phase: failure && !failure.reply.answered ? 'offline' : 'failed' })
    return undefined
  }
}

function tablesToSynch(answer: TickCountAnswer, { synchType }: Run): number[] {
  const choices = chooseTables(answer, getLocalStore('tickCountTable') ?? [], scopeOf)
  for (const { iTable, isNew, why } of choices) {
    if (isNew) editTickCountTable({ dbTableID: iTable, browserTicker: 1, serverTicker: 0 })
    logEntry('onReturnTickCountTables', `synchType: ${synchType} | ${why}Synch table: ${iTable}`, ciLogSync)
  }
  return choices.map(({ iTable }) => iTable)
}

/** All side by side. Rejects with the first table that fails; the others go on and end by themselves. */
async function synchTables(run: Run, tables: readonly number[]): Promise<TableEnd[]> {
  logEntry('synchTables', `${run.synchType} | Tables: ${tables.join(',')}`, ciLogSync)
  return Promise.all(
    tables.flatMap((iTable) => {
      const table = syncTable(iTable)
      return table ? uploadTableData(run, table, iTable === ciInspectionLogTable) : []
    }),
  )
}

/** Who goes on to another job does not wait for the activity log: it is none of his work, and stays on the device. */
function sendLogBeside(run: Run, tables: readonly number[]): number[] {
  if (tables.includes(ciInspectionLogTable))
    synchTables(run, [ciInspectionLogTable]).catch((error) =>
      logEntry('synchTables', `${run.synchType} | Activity log not sent | ${error}`, ciLogSync),
    )
  return tables.filter((iTable) => iTable !== ciInspectionLogTable)
}

async function prepare({ synchType, sLocation }: RunOptions): Promise<Run> {
  logEntry('startSynchinspection', `${synchType} | ${sLocation}`, ciLogSync)
  const iInspection = getLocalStore('inspectionID')
  if (asks.checkBlockSaved.answered) await asks.checkBlockSaved(synchType)
  if (iInspection !== null && iInspection < 0) await finishJobID(iInspection)
  await checkGroupTableTickCounts()
  await checkTablesForNegativeTickCounts()
  return { synchType, iInspection: getLocalStore('inspectionID'), sUserName: getLocalStore('userName') }
}

/** ms until a table that another run has in hand is looked at again. */
const otherRunPause = 2000

function fail(options: RunOptions, error: unknown): boolean {
  const { synchType } = options
  if (synchType !== csMinuteSynchCall && asks.closeSyncModal.answered) asks.closeSyncModal()
  const isQuiet = synchType === csSimpleSynchCall || synchType === csMinuteSynchCall
  CreateMessageLogLocal({
    iLogType: isQuiet ? ciLogSync : ciLogError,
    iConsoleLogType: consoleLogType.ciLogDebug,
    sDetails: 'synchTables',
    sDetails2: `${synchType} | Synch failed | ${error}`,
  })
  setSyncState({ phase: error instanceof ServiceFailure && !error.reply.answered ? 'offline' : 'failed' })
  // Only who is about to leave the job or to wipe the device must know.
  return synchType !== csChangeJobSynchCall
}

function finish({ synchType }: RunOptions, all: boolean): boolean {
  if (all && isApp()) void setStore('lsDataNotSaved', false)
  logEntry('synchTables', `${synchType} | Synch complete tables synched`, ciLogSync)
  setSyncState({ phase: 'idle', ...(all ? { sentAt: Date.now() } : {}) })
  // What the service refused would go with the job's tables.
  return all || synchType !== csChangeJobSynchCall
}

/**
 * Repeats runs until nothing is left to send. True when the runs have ended, for most kinds also after a table
 * failed: its rows wait for the next run. False when the service could not be asked, or, when the job is about to be
 * left, when not everything was sent.
 */
export async function startSynchinspection(options: RunOptions): Promise<boolean> {
  let showModal = options.bShowSyncModal
  try {
    for (;;) {
      const run = await prepare(options)
      setSyncState({ phase: 'sending' })
      const answer = await serviceCounters(run)
      if (!answer) return false
      const chosen = tablesToSynch(answer, run)
      const tables = options.synchType === csChangeJobSynchCall ? sendLogBeside(run, chosen) : chosen
      if (options.synchType === csMinuteSynchCall) downloadCheck()
      if (tables.length === 0) {
        if (isApp()) void setStore('lsDataNotSaved', true)
        setSyncState({ phase: 'idle', sentAt: Date.now() })
        return true
      }
      if (showModal && asks.showSyncModal.answered) asks.showSyncModal(tables.length)
      if (options.synchType === csChangeJobSynchCall && asks.setPageLoading.answered) asks.setPageLoading()
      const ends = await synchTables(run, tables)
      // What another run has in hand may yet fail: who must know that all has arrived looks again.
      const mustKnow = options.synchType === csChangeJobSynchCall
      const left = ends.filter((end) => end.left > 0 || end.hasMerged || (end.busy && mustKnow))
      if (left.length === 0 || (!options.bFullyCompleteSync && !left.some((end) => end.hasMerged))) {
        if (!options.bFullyCompleteSync) hideSyncSection()
        else if (asks.closeSyncModal.answered && options.bShowSyncModal) asks.closeSyncModal()
        // The activity log is none of the user's work.
        const isRefused = ends.some((end) => end.hasRefused && end.iTable !== ciInspectionLogTable)
        return finish(options, left.length === 0 && !isRefused)
      }
      showModal = false
      if (left.every(({ busy }) => busy)) await wait(otherRunPause)
    }
  } catch (error) {
    return fail(options, error)
  } finally {
    countChanges().catch(() => {})
  }
}
