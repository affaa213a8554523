import { late } from '../base/index.ts'

/** What the jobs ask of the rooms above them. */
export const asks = {
  /** Makes the report that a menu entry names: "preview*", the job's id, "*" and the type of report. */
  createReportFromTag: late<(tag: string) => unknown>('createReportFromTag'),
  /** Moves outcomes and observations to the schedule items of another edition. Settles when that is done. */
  checkMapScheduleItems: late<(before: string | null, after: string) => Promise<unknown>>('checkMapScheduleItems'),
}
