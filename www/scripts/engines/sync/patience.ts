/** How long a run waits, and for whom. */
import { wait } from '#base'
import { tableIdent } from '#config'
import { filesUnderWay } from '#shell'
import { type CounterRow, getLocalStore } from '#store'
import { unsentWork } from './unsent.ts'
import { currentUploads, type Upload } from './uploads.ts'

const { ciInspectionLogTable } = tableIdent

/** ms: the service tells at least so often that it is at work, and a weak signal carries a row in such a time. */
const [pollTime, rowTime] = [5000, 50]

/** So many rows are on their way, or the service works on them. */
export function noteWork(upload: Upload, rows: number): void {
  upload.atWorkUntil = Date.now() + pollTime + rows * rowTime
}

/** An upload gets on, though it has not ended: no answer is no failure yet. Nobody waits for the activity log. */
const isAtWork = (): boolean =>
  currentUploads().some(({ iTable, atWorkUntil }) => iTable !== ciInspectionLogTable && Date.now() < atWorkUntil)

/** What the last round of a run left. */
export interface Rest {
  /** Rows, or tables with rows, that another round would send; 0 when it has nothing to do. */
  due: number
  /** Another run has some of them in hand. */
  isBusy: boolean
}

/**
 * Who must know that all has arrived asks the rows: a run that ended has not always sent them. Only who leaves loses a
 * file that is still being sent: one that needs the id of a new job waits itself for the run that gives it.
 */
export async function wholeRest({ isBusy }: Rest, isLeaving: boolean): Promise<Rest> {
  const { changes } = await unsentWork()
  const files = filesUnderWay.size
  const isUploading = ({ dbTableID, synchInProgress }: CounterRow) =>
    synchInProgress && dbTableID !== ciInspectionLogTable
  return {
    // A job without an id of the service's is none that it has.
    due: (isLeaving ? changes : changes - files) || Number((getLocalStore('inspectionID') ?? 0) < 0),
    isBusy: isBusy || (isLeaving && files > 0) || (getLocalStore('tickCountTable') ?? []).some(isUploading),
  }
}

/** ms until a table that another run has in hand is looked at again. */
export const otherRunPause = 2000

/** Rounds without progress after which the rows wait for the next run: a service may answer the same for ever. */
const idleRounds = 3

/** Who leaves the job has another way to keep it. When nothing gets on for so long, in ms, sending has failed. */
const patience = 20_000

/** Tells whether a run still gets on, by what each round leaves. Only who leaves gives up what others have in hand. */
export function progress(isLeaving: boolean): (rest: Rest) => boolean {
  const longest = isLeaving ? patience : Number.POSITIVE_INFINITY
  let [least, idle, waited] = [Number.POSITIVE_INFINITY, 0, 0]
  return ({ due, isBusy }) => {
    const isLess = due < least
    least = Math.min(least, due)
    if (isBusy) waited = isLess || isAtWork() ? 0 : waited + otherRunPause
    else idle = isLess ? 0 : idle + 1
    return isBusy ? waited < longest : idle < idleRounds
  }
}

/** For who leaves. Rejects also when the uploads have not got on for too long. They go on. */
export async function inTime<End>(uploads: readonly Promise<End>[]): Promise<End[]> {
  let due = uploads.length
  for (const upload of uploads)
    upload.then(
      () => due--,
      () => {},
    )
  const all = Promise.all(uploads)
  const getsOn = progress(true)
  do {
    const ends = await Promise.race([all, wait(otherRunPause)])
    if (ends) return ends
  } while (getsOn({ due, isBusy: true }))
  throw new Error('No answer in time')
}

/** Settles when another run, which is to give the job its id, has got no further for too long. */
export async function standsStill(): Promise<false> {
  const getsOn = progress(true)
  do await wait(otherRunPause)
  while (getsOn(await wholeRest({ due: 0, isBusy: true }, true)))
  return false
}
