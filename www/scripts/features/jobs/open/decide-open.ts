/** What becomes of the job on the device, and where the next one comes from. */
export interface Situation {
  isApp: boolean
  isOnline: boolean
  /** Made a moment ago, chosen in a list of jobs, or to be loaded from a file that the user picks. */
  request: 'new' | 'listed' | 'file'
  /** The job on the device; null for none. */
  openJob: number | null
  /** The wanted one; null for a file. */
  wantedJob: number | null
  /** There is a file of the wanted job: the app's own, or a download with work that the service lacks. */
  hasFile: boolean
}

export interface OpenPlan {
  /**
   * - send: the service gets what it lacks; where that fails the job is kept as a file, which the app writes anyway
   * - keep: a file, as there is no connection
   */
  secure?: 'send' | 'keep'
  /**
   * - enter: the job is on the device
   * - switch: empty tables, to be filled by the service or by the records of a new job
   * - load: the app's own file
   * - pick: the user picks a file
   * - offerFile: he decides whether to pick the job's file; there is nothing else to open
   * - offerFileOrCloud: the job's file or the service's copy
   * - refuse: nothing can be opened without a connection
   */
  next: 'enter' | 'switch' | 'load' | 'pick' | 'offerFile' | 'offerFileOrCloud' | 'refuse'
}

function source({ isApp, isOnline, request, wantedJob, hasFile }: Situation): OpenPlan['next'] {
  if (request === 'file') return 'pick'
  if (request === 'new') return 'switch'
  if (isApp && hasFile) return 'load'
  if (!isOnline) return 'refuse'
  if (!hasFile) return 'switch'
  return Number(wantedJob) < 0 ? 'offerFile' : 'offerFileOrCloud'
}

export function decideOpen(situation: Situation): OpenPlan {
  const { isOnline, openJob, wantedJob } = situation
  if (wantedJob !== null && wantedJob === openJob) return { next: 'enter' }
  const next = source(situation)
  if (next === 'refuse' || openJob === null) return { next }
  return { secure: isOnline ? 'send' : 'keep', next }
}
