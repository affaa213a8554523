import { late } from '#base'

/** What the jobs ask of the rooms above them. */
export const asks = {
  /** Makes the report that a menu entry names: "preview*", the job's id, "*" and the type of report. */
  createReportFromTag: late<(tag: string) => unknown>('createReportFromTag'),
}
