/** A run brings every table that is ahead on either side into step. */
import { shortDateAndTime } from '#base'
import { getAjaxP, ServiceFailure } from '#cloud'
import { ciLogError, ciLogMonitor, ciLogUpload, page, type SynchTypeName, synchTypeName, tableIdent } from '#config'
import { checkBlockSaved } from '#forms'
import { setPageLoading, setStatus } from '#shell'
import { CreateMessageLogLocal, removeJobFromSavedFileData } from '#store'
import type { Appliers } from './answers.ts'
import type { Counter } from './counters.ts'
import { say, timed } from './log.ts'
import { getStore } from './store.ts'
import { tableStringLookup } from './tables.ts'
import { type Uploads, uploadTable } from './upload.ts'

interface ServiceTick {
  dbTableID: number
  tickCount: number
}

/** Where the service stands with each table. */
interface TickCounts {
  /** Below -1 for a job that the service does not have yet, -1 for none. */
  inspectionID: number
  inspectionTickCount: ServiceTick[]
  companyTickCount?: ServiceTick[]
}

interface Run {
  synchType: SynchTypeName
  /** The job that was open when the run began. */
  iInspection: number | null
  sUserName: string | null
}

const { csMinuteSynchCall, csChangeJobSynchCall, csSimpleSynchCall } = synchTypeName
const { ciInspectionLogTable, ciInspectionTable } = tableIdent

const counterOf = (iTable: number): Counter | undefined =>
  getStore<Counter[]>('tickCountTable')?.find(({ dbTableID }) => dbTableID === iTable)

export function createRuns(older: boolean, uploads: Uploads, appliers: Appliers, downloadCheck: () => void) {
  const logUpload = (run: Run, iTable: number): void => {
    if (older) return
    CreateMessageLogLocal({
      iLogType: ciLogUpload,
      sDetails: run.synchType,
      sDetails2: `Synch table: ${iTable} at: ${shortDateAndTime(new Date())}`,
    })
  }

  function upload(run: Run, iTable: number, bAddAll = false): Promise<unknown> {
    const sent = uploadTable(uploads, appliers, run, iTable, bAddAll)
    logUpload(run, iTable)
    return sent
  }

  /** False: the job is about to be left, and not every table was sent. */
  async function synchTables(run: Run, tablesToSynch: readonly number[]): Promise<boolean> {
    const { synchType, iInspection } = run
    setStatus('Synchronising data ...', 2000)
    if (synchType === csChangeJobSynchCall) setPageLoading()
    say(ciLogUpload, `${synchType} | Synch | Tables: ${tablesToSynch}`)
    const known = tablesToSynch.filter((iTable) => iTable !== ciInspectionLogTable && tableStringLookup(iTable))
    const sent = known.map((iTable) => upload(run, iTable))
    // The activity log goes with every run and holds up none. A failure is logged where it happens.
    upload(run, ciInspectionLogTable, true).catch(() => {})
    if (tablesToSynch.length === 0) return true
    try {
      await timed(`${synchType} Promise time took`, Promise.all(sent))
    } catch {
      const isQuiet = synchType === csSimpleSynchCall || synchType === csMinuteSynchCall
      CreateMessageLogLocal({
        iLogType: isQuiet ? ciLogMonitor : ciLogError,
        sDetails: synchType,
        sDetails2: 'Synch failed',
      })
      return synchType !== csChangeJobSynchCall
    }
    say(ciLogUpload, `${synchType} | Synch complete tables synched`)
    if (synchType === csMinuteSynchCall) {
      const answered = getAjaxP('ReturnAddressPersonDetails', { iInspection })
      page.reopenKiteControl()
      if (!(await answered.catch(() => undefined))) return true
    }
    removeJobFromSavedFileData(iInspection)
    return true
  }

  /** The tables that the device or the service has changed since they last met, in the order of the answer. */
  function choose({ inspectionID, inspectionTickCount, companyTickCount = [] }: TickCounts): number[] {
    const isAhead = ({ dbTableID, tickCount }: ServiceTick): boolean => {
      const counter = counterOf(dbTableID)
      return counter !== undefined && Math.max(counter.browserTicker, tickCount) > counter.serverTicker
    }
    const ids = (ticks: readonly ServiceTick[]): number[] => ticks.filter(isAhead).map(({ dbTableID }) => dbTableID)
    // A job that the service does not have gets its id first, the rest follows under that.
    const ofJob = inspectionID < -1 ? [ciInspectionTable] : inspectionID > -1 ? ids(inspectionTickCount) : []
    return [...ofJob, ...ids(companyTickCount)]
  }

  async function onReturnTickCountTables(run: Run, value: TickCounts): Promise<boolean> {
    const tablesToSynch = choose(value)
    if (!older && tablesToSynch.includes(ciInspectionLogTable) && !counterOf(ciInspectionLogTable)?.synchInProgress)
      uploads.setSynchInProgress(ciInspectionLogTable, true)
    if (run.synchType === csMinuteSynchCall) downloadCheck()
    return synchTables(run, tablesToSynch)
  }

  /** Settles when the run has ended. False: the service could not be asked, or the job cannot be left yet. */
  async function synchinspection(synchType: SynchTypeName, sLocation: string): Promise<boolean> {
    CreateMessageLogLocal({ iLogType: ciLogMonitor, sDetails: synchType, sDetails2: `Synch | ${sLocation}` })
    const iInspection = getStore<number>('inspectionID')
    await checkBlockSaved(synchType)
    const sUserName = getStore<string>('userName')
    let value: TickCounts
    try {
      value = (await getAjaxP<TickCounts>('ReturnTickCountTables', { iInspection, sUserName })).result
    } catch (failure) {
      if (failure instanceof ServiceFailure) CreateMessageLogLocal({ ...failure.logParams, iLogType: ciLogMonitor })
      return false
    }
    return onReturnTickCountTables({ synchType, iInspection, sUserName }, value)
  }

  return { synchinspection, onReturnTickCountTables, synchTables }
}
