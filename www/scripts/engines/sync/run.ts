/** Runs bring every table that is ahead on either side into step. */
import { wait } from '#base'
import { ServiceFailure } from '#cloud'
import { ciLogError, ciLogSync, consoleLogType, type SynchTypeName, synchTypeName, tableIdent } from '#config'
import { isApp } from '#platform'
import {
  CreateMessageLogLocal,
  clearLeftFlags,
  editTickCountTable,
  getLocalStore,
  logEntry,
  setStore,
  settleArrived,
  traced,
} from '#store'
import type { TickCountAnswer } from './answers.ts'
import { asks } from './asks.ts'
import { downloadCheck } from './downloads/check.ts'
import { removeSentItems } from './items.ts'
import { finishJobID } from './job-id.ts'
import { inTime, otherRunPause, progress, type Rest, wholeRest } from './patience.ts'
import { hideSyncSection } from './progress/lines.ts'
import { checkGroupTableTickCounts, checkTablesForNegativeTickCounts } from './repairs.ts'
import { chooseTables } from './rules/choose-tables.ts'
import { askService } from './service.ts'
import { countChanges, setSyncState } from './state.ts'
import { scopeOf, syncTable } from './tables.ts'
import { noteFileAsSent } from './unsent.ts'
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

const { csMinuteSynchCall, csChangeJobSynchCall, csWholeJobSynchCall, csSimpleSynchCall } = synchTypeName
/** Whoever is about to leave the job or to wipe the device, to print or to import, must know that all has arrived. */
const mustKnowAll = (synchType: SynchTypeName): boolean =>
  synchType === csChangeJobSynchCall || synchType === csWholeJobSynchCall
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
  const uploads = tables.flatMap((iTable) => {
    const table = syncTable(iTable)
    return table ? uploadTableData(run, table, iTable === ciInspectionLogTable) : []
  })
  return run.synchType === csChangeJobSynchCall ? inTime(uploads) : Promise.all(uploads)
}

/** Who goes on to another job does not wait for the activity log: it is none of his work, and stays on the device. */
function sendLogBeside(run: Run, tables: readonly number[]): number[] {
  if (tables.includes(ciInspectionLogTable))
    synchTables(run, [ciInspectionLogTable]).catch((error) =>
      logEntry('synchTables', `${run.synchType} | Activity log not sent | ${error}`, ciLogSync),
    )
  return tables.filter((iTable) => iTable !== ciInspectionLogTable)
}

async function prepare({ synchType, sLocation }: RunOptions, syncIdentifier: number): Promise<Run> {
  logEntry('startSynchinspection', `${synchType} | ID: ${syncIdentifier} | ${sLocation}`, ciLogSync)
  const iInspection = getLocalStore('inspectionID')
  if (asks.checkBlockSaved.answered) await asks.checkBlockSaved(synchType)
  if (iInspection !== null && iInspection < 0) await finishJobID(iInspection)
  await clearLeftFlags()
  await checkGroupTableTickCounts()
  await checkTablesForNegativeTickCounts()
  return { synchType, iInspection: getLocalStore('inspectionID'), sUserName: getLocalStore('userName') }
}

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
  return !mustKnowAll(synchType)
}

function finish({ synchType }: RunOptions, syncIdentifier: number, all: boolean): boolean {
  if (all && isApp()) void setStore('lsDataNotSaved', false)
  logEntry('synchTables', `${synchType} | ID: ${syncIdentifier} | Synch complete tables synched`, ciLogSync)
  setSyncState({ phase: 'idle', ...(all ? { sentAt: Date.now() } : {}) })
  if (all) noteFileAsSent().catch(() => {})
  // What the service did not take would go with the job's tables.
  return all || !mustKnowAll(synchType)
}

/** What the last round left. */
const restOf = (ends: readonly TableEnd[]): Rest => ({
  due: ends.reduce((sum, { left, hasMerged }) => sum + left + (hasMerged ? 1 : 0), 0),
  isBusy: ends.some(({ busy }) => busy),
})

/** The service does not take some of the rows. The activity log is none of the user's work. */
const hasRefusals = (ends: readonly TableEnd[]): boolean =>
  ends.some(({ hasRefused, iTable }) => hasRefused && iTable !== ciInspectionLogTable)

/**
 * Repeats runs until nothing is left to send. True when the runs have ended, for most kinds also after a table
 * failed: its rows wait for the next run. False when the service could not be asked, or, when the job is about to be
 * left, when the device holds a row that the service has not confirmed.
 */
export async function startSynchinspection(options: RunOptions): Promise<boolean> {
  const { synchType, bShowSyncModal, bFullyCompleteSync } = options
  const mustKnow = mustKnowAll(synchType)
  const isLeaving = synchType === csChangeJobSynchCall
  const getsOn = progress(isLeaving)
  // Runs overlap: in the log their start tells them apart.
  const syncIdentifier = Date.now()
  let showModal = bShowSyncModal
  try {
    for (;;) {
      const run = await prepare(options, syncIdentifier)
      setSyncState({ phase: 'sending' })
      const answer = await serviceCounters(run)
      if (!answer) return false
      const chosen = tablesToSynch(answer, run)
      const tables = mustKnow ? sendLogBeside(run, chosen) : chosen
      if (synchType === csMinuteSynchCall) downloadCheck()
      if (tables.length === 0 && !mustKnow) {
        if (isApp()) void setStore('lsDataNotSaved', true)
        setSyncState({ phase: 'idle', sentAt: Date.now() })
        noteFileAsSent().catch(() => {})
        return true
      }
      if (showModal && tables.length > 0 && asks.showSyncModal.answered) asks.showSyncModal(tables.length)
      // Who prints or imports has a dialog, and may have closed it.
      if (isLeaving && tables.length > 0 && asks.setPageLoading.answered) asks.setPageLoading()
      const ends = await synchTables(run, tables)
      // A colleague's change may decide on records that only this device has.
      const hasFollowed = await settleArrived()
      const rest = mustKnow ? await wholeRest(restOf(ends), isLeaving) : restOf(ends)
      const isRefused = hasRefusals(ends)
      // Rows of others that were joined with the user's go at once, whatever the run wants.
      const isOwed = bFullyCompleteSync || ends.some(({ hasMerged }) => hasMerged)
      const goesOn = hasFollowed || (rest.due > 0 && isOwed)
      if (!goesOn || (isRefused && mustKnow) || !getsOn(rest)) {
        if (!bFullyCompleteSync) hideSyncSection()
        else if (asks.closeSyncModal.answered && bShowSyncModal) asks.closeSyncModal()
        return finish(options, syncIdentifier, rest.due === 0 && !isRefused)
      }
      showModal = false
      if (rest.isBusy) await wait(otherRunPause)
    }
  } catch (error) {
    return fail(options, error)
  } finally {
    // Who is about to leave the job takes the next step with it himself.
    if (!mustKnow) await removeSentItems().catch(traced('removeSentItems'))
    countChanges().catch(() => {})
  }
}
