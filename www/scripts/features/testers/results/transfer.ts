import type { PlainKeys } from '#store'
import type { ResultReport } from './feedback.ts'

/** One value and its field. The import of the older testers reads the same list; its first element is passed over. */
export type Row = PlainKeys['intStore'][number]

export interface Transfer {
  /** Kept at the end in one go: with every frame the whole list would be written anew. The log has each frame at once. */
  rows: Row[]
  /** Frames that could not be read. */
  unread: number
  /** Frames of which no value has a field in the job, as without a tag. */
  unplaced: number
  /** By the ids of their frames: what the log says once the results are in the job. */
  reports: Map<string, ResultReport>
  /** What the user has to decide before the import. Each tells whether he has. */
  questions: (() => Promise<boolean>)[]
  /** The job that was open when it began. */
  job: string | null
}
